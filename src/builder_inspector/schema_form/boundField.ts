import { readField, updateField, writeField } from '../schemas/fieldValues'
import type { FormScope, SchemaField, Values } from '../schemas/sectionSchema'
import type { Update } from '../shared/sectionEditor'

/** A record that a form edits: a section's props, or a record or list entry within them. */
export interface EditedRecord {
  values: Values
  onUpdate: Update<Values>
  scope: FormScope
}

/** What the control of one field of such a record gets. */
export interface BoundField {
  field: SchemaField
  label: string
  value: unknown
  onChange: (value: unknown) => void
  /** For lists and records, whose other parts may have changed by the time one is written. */
  onUpdate: Update<unknown>
}

export const bindField = ({ values, onUpdate, scope }: EditedRecord, field: SchemaField): BoundField => ({
  field,
  label: field.label,
  value: readField(values, field, scope),
  onChange: (value) => onUpdate((current) => writeField(current, field, value)),
  onUpdate: (change) => onUpdate((current) => updateField(current, field, change)),
})
