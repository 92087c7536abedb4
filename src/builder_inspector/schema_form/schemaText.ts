import { recordOf, textOf } from '../schemas/fieldValues'
import type { SchemaTextKey } from '../schemas/sectionSchema'

/** The text under a schema's dotted key. */
export const schemaText = (texts: object, key: SchemaTextKey): string =>
  textOf(key.split('.').reduce<unknown>((group, name) => recordOf(group)[name], texts))
