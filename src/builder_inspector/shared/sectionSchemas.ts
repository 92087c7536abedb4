import type { SiteSection } from '@/public_site/shared/siteRecords'
import { readCarriedSchema } from '../schemas/carriedSchema'
import { contactSchemas } from '../schemas/contactSchemas'
import { contentSchemas } from '../schemas/contentSchemas'
import { featureSchemas } from '../schemas/featureSchemas'
import { writeField } from '../schemas/fieldValues'
import { heroSchemas } from '../schemas/heroSchemas'
import { mediaSchemas } from '../schemas/mediaSchemas'
import { offerSchemas } from '../schemas/offerSchemas'
import { pageStyleSchemas } from '../schemas/pageStyleSchemas'
import type { SchemaField, SectionSchema, Values } from '../schemas/sectionSchema'
import { teamSchemas } from '../schemas/teamSchemas'
import { testimonialSchemas } from '../schemas/testimonialSchemas'

export type { SchemaField, SectionSchema }

const schemas = {
  ...heroSchemas,
  ...offerSchemas,
  ...testimonialSchemas,
  ...teamSchemas,
  ...featureSchemas,
  ...mediaSchemas,
  ...contentSchemas,
  ...contactSchemas,
  ...pageStyleSchemas,
}

/** Which props the builder offers for each type of section, and how. */
export const sectionSchemas: Readonly<Record<string, SectionSchema>> = schemas

const looseKey = (type: string) => type.toLowerCase().replace(/[^a-z\d]/g, '')
const byLooseKey = new Map(Object.entries(sectionSchemas).map(([type, schema]) => [looseKey(type), schema]))

/** The schema of a section's type, however that is spelled; else the one that the section brings along. */
export const resolveSectionSchema = (section: SiteSection & { schema?: unknown }): SectionSchema | undefined =>
  byLooseKey.get(looseKey(String(section.type))) ?? readCarriedSchema(section.schema)

function initialValue(field: SchemaField): unknown {
  if (field.default !== undefined) return structuredClone(field.default)
  if (field.type === 'object') return initialPropsFromSchema({ fields: field.fields ?? [] })
  if (field.type === 'boolean') return false
  if (field.type === 'number') return 0
  return ['arrayOfStrings', 'objectArray', 'imageArray'].includes(field.type) ? [] : ''
}

/** The props of a new section. They have no `gutterX`, since a stored 0 takes away the page's side margins. */
export function initialPropsFromSchema(schema: Pick<SectionSchema, 'fields'> | undefined): Values {
  const fields = schema?.fields.filter(({ name }) => name !== 'gutterX') ?? []
  return fields.reduce<Values>((props, field) => writeField(props, field, initialValue(field)), {})
}
