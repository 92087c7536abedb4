import { isRecord } from '@/core/isRecord'
import { numberOr, parseJsonArray } from '@/public_site/shared/sectionValues'
import type { SchemaField, SectionSchema, Values } from './sectionSchema'

const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined)
const number = (value: unknown) => (typeof value === 'number' ? value : undefined)

function readFields(stored: unknown): SchemaField[] {
  return parseJsonArray(stored)
    .filter(isRecord)
    .filter(({ name }) => text(name))
    .map(readField)
}

/** A kind or builder that no control knows is edited as plain text, so those words need no check. */
function readField(field: Values): SchemaField {
  const isMultiline = field.type === 'multiline'
  return {
    name: String(field.name),
    type: (isMultiline ? 'text' : (text(field.type) ?? 'string')) as SchemaField['type'],
    label: text(field.label) ?? String(field.name),
    default: field.default,
    options: parseJsonArray(field.options ?? field.enum).map(String),
    min: number(field.min),
    max: number(field.max),
    step: number(field.step),
    minRows: isMultiline ? numberOr(field.minRows, 3) : number(field.minRows),
    help: text(field.help),
    ui: text(field.ui) as SchemaField['ui'],
    shadowType: field.shadowType === 'text' ? 'text' : 'box',
    render: (field.slider === true ? 'slider' : text(field.render)) as SchemaField['render'],
    fields: readFields(field.fields),
  }
}

/** The schema that a section of an unknown type may bring along. It is stored data, and may hold anything. */
export function readCarriedSchema(stored: unknown): SectionSchema | undefined {
  if (!isRecord(stored)) return undefined
  return { title: text(stored.title) ?? '', note: text(stored.note), fields: readFields(stored.fields) }
}
