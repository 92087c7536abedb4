/*
 * Lists a form's fields in order and lets the user add, edit, move and delete them. The parent
 * owns the fields: each change builds a new array from the sorted list, renumbers it and reports
 * it through onChange, and the rows change when the parent passes it back. The only local state is
 * which field the dialog is open for. Fields are addressed by order_index rather than by key,
 * since keys may repeat.
 */
import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import useEventCallback from '@mui/utils/useEventCallback'
import { useState } from 'react'
import { ask } from '@/core/ui/ask'
import { EmptyState } from '@/core/ui/EmptyState'
import { Section } from '@/core/ui/layout/SectionCard'
import type { FormField } from '../forms/formTemplate'
import { FieldDialog } from './FieldDialog'
import { FieldRow } from './FieldRow'
import { renumbered, sortFormFields } from './fieldDraft'
import { type Step, withMoved } from './withMoved'

interface Props {
  fields: FormField[]
  onChange: (fields: FormField[]) => void
  /** Keys that a field may not take unless it had one already. */
  reservedKeys?: string[]
}

/** A row keeps its identity when it moves. Only typed JSON can repeat a key, and the repeats go by their place. */
const rowKey = ({ key }: FormField, index: number, fields: FormField[]) =>
  fields.findIndex((field) => field.key === key) === index ? key : `${key} ${index}`

export function FormFieldEditor({ fields, onChange, reservedKeys = [] }: Props) {
  // Undefined while the dialog is closed, "new" while adding, otherwise the field being edited.
  const [editing, setEditing] = useState<FormField | 'new'>()
  // The code below uses order_index as the index into this array, so the two must agree.
  const shown = sortFormFields(fields)
  const edited = editing === 'new' ? undefined : editing
  // Compares places, so deleting one of two fields with the same key leaves the other. Called
  // without a field it compares with undefined and returns them all, as adding requires.
  const others = (field?: FormField) => shown.filter(({ order_index }) => order_index !== field?.order_index)
  // Removing from the middle leaves a gap: 0, 1, 2 without the second is 0, 2. Renumbering closes
  // it before the parent sees the list.
  const report = (next: FormField[]) => onChange(renumbered(next))
  // useEventCallback keeps one identity while calling the latest closure. The memoized rows are
  // thus not all rendered again, yet a move works on the current list.
  const move = useEventCallback((field: FormField, step: Step) => report(withMoved(shown, field.order_index, step)))

  function save(field: FormField) {
    // An edited field takes the place it had, on a copy of the array; a new one goes to the end.
    report(edited ? shown.with(edited.order_index, field) : [...shown, field])
    setEditing(undefined)
  }

  const remove = useEventCallback(async (field: FormField) => {
    const text = `Delete field "${field.label || field.key}"?`
    // Nothing is reported unless the question is confirmed.
    if (await ask({ title: 'Delete field', text, isDangerous: true })) report(others(field))
  })

  return (
    <Section
      title="Fields"
      actions={
        <Button variant="outlined" size="small" startIcon={<Add />} onClick={() => setEditing('new')}>
          Add Field
        </Button>
      }
    >
      {shown.length === 0 ? (
        <EmptyState>No fields yet. Click "Add Field" to create one.</EmptyState>
      ) : (
        <Card variant="outlined" component="ol" aria-label="Fields" sx={{ m: 0, p: 0 }}>
          {shown.map((field, index) => (
            <FieldRow
              key={rowKey(field, index, shown)}
              field={field}
              isLast={index === shown.length - 1}
              onMove={move}
              onEdit={setEditing}
              onDelete={remove}
            />
          ))}
        </Card>
      )}
      {editing && (
        <FieldDialog
          field={edited}
          otherKeys={others(edited).map(({ key }) => key)}
          reservedKeys={reservedKeys}
          onSave={save}
          onClose={() => setEditing(undefined)}
        />
      )}
    </Section>
  )
}
