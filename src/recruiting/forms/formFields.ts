import { isRecord } from '@/core/isRecord'
import type { FormField } from './formTemplate'

/** A text as an answer key: "Years of exp. (total)" gives "years_of_exp_total". Punctuation alone gives no key. */
export const toFieldKey = (text: unknown, fallback = 'field'): string =>
  String(text || fallback)
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '')

/** Any field-like value as the editors hold it. Unlike on the candidate's page, a field is required unless it says no. */
export function normalizeFormField(value: unknown, index = 0): FormField {
  const field = (isRecord(value) ? value : {}) as Partial<FormField>
  const key = toFieldKey(field.key, `field_${index + 1}`)
  return {
    id: field.id ?? null,
    section: field.section ?? null,
    key,
    label: String(field.label || key),
    type: field.type || field.field_type || 'text',
    field_type: field.field_type || field.type || 'text',
    is_required: field.is_required !== false,
    order_index: Number.isFinite(field.order_index) ? Number(field.order_index) : index,
    config: isRecord(field.config) ? field.config : {},
  }
}

export type FieldsByKey = ReadonlyMap<string, FormField>

interface ParsedFormFields {
  fields: FormField[]
  error: Error | null
  map?: FieldsByKey
}

/** A list of fields, or its JSON text, in canonical form. `known` gives back the ids that editing the text has lost. */
export function parseFormFields(input: unknown, known: FieldsByKey = new Map()): ParsedFormFields {
  if (input === undefined || input === null || input === '') return { fields: [], error: null }
  let value: unknown
  try {
    value = typeof input === 'string' ? JSON.parse(input) : input
  } catch (error) {
    console.error('Failed to parse questionnaire fields', error)
    return { fields: [], error: error as Error, map: known }
  }
  if (!Array.isArray(value)) return { fields: [], error: new Error('Invalid fields definition'), map: known }

  const fields = value.map((entry, index) => {
    const field = normalizeFormField(entry, index)
    const stored = known.get(field.key)
    return { ...field, id: stored ? stored.id : field.id, order_index: index }
  })
  return { fields, error: null, map: new Map(fields.map((field) => [field.key, field])) }
}

/** The template editor compares these texts to tell whether anything changed, so key order and indentation count. */
export function serializeFormFields(fields: readonly Partial<FormField>[] = []): string {
  const written = fields.map((field, index) => ({
    ...normalizeFormField(field, index),
    key: field.key,
    label: field.label,
    order_index: index,
  }))
  return JSON.stringify(written, null, 2)
}
