/*
 * Creates a shift template or edits one, in a dialog over local form state. For an edit, saving
 * first reads the stored template again, joins the changes made here with what is stored by then,
 * and patches the result. For a new template nothing is read, and the form is sent as it stands.
 * The dialog closes after a save only if that succeeded.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { TimeField } from '@/core/dates/TimeField'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { textField } from '../fields/textField'
import { type ShiftTemplate, templateDayName, templateDayNumbers } from '../shared/shiftTemplate'
import {
  createShiftTemplate,
  patchShiftTemplate,
  reloadShiftTemplate,
  shiftTemplatesQuery,
} from '../shared/shiftTemplatesApi'
import { WeekdayChecks } from '../shared/WeekdayChecks'

interface Props {
  /** None for a new template. */
  initial?: ShiftTemplate
  onClose: () => void
}

const TYPES = ['private', 'team', 'default'].map((value) => ({ value, label: value }))

/**
 * Builds the starting form and also both unedited sides of the join, so all three have the same
 * keys and defaults: a role that is missing and one left blank are both '' and do not count as a
 * change. `??` replaces only null and undefined, so an empty name stays empty.
 */
const formOf = (template?: ShiftTemplate) => ({
  name: template?.name ?? '',
  start_time: template?.start_time ?? '08:00',
  end_time: template?.end_time ?? '12:00',
  days: template?.days ?? [],
  role: template?.role ?? '',
  template_type: template?.template_type ?? 'private',
})

/** The hub's editor. What it does not show, such as the break rule, goes back as it came. */
export function ShiftTemplateEditor({ initial, onClose }: Props) {
  // Read once on mounting; another `initial` passed later does not refill the fields.
  const [form, setForm] = useState(() => formOf(initial))
  const change = (fields: Partial<typeof form>) => setForm((current) => ({ ...current, ...fields }))
  const save = useAction({
    // Gives undefined for a new template, without any request.
    read: async () => initial && reloadShiftTemplate(initial),
    async mutationFn(_, stored) {
      // Also narrows both values, so that the join below can rely on them.
      if (!initial || !stored) return createShiftTemplate(form)
      // Compares the template as opened, as edited here and as stored now. If the role was changed
      // here and the name elsewhere meanwhile, both changes are kept. `stored` is spread first so
      // that the joined fields win over it.
      return patchShiftTemplate({ ...stored, ...(await joinEdits(formOf(initial), form, formOf(stored))) })
    },
    invalidates: [shiftTemplatesQuery],
    once: true,
  })
  // `form.days` holds numbers, as the template does, while the weekday checks work with names, so
  // the days are converted on the way in and back.
  return (
    <FormDialog
      title={initial ? 'Edit Template' : 'New Template'}
      action={save}
      failureText="Error saving template."
      onSubmit={() => save.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      <TextField label="Name" {...textField(form, change, 'name')} />
      <AutoGrid min={150}>
        <TimeField label="Start" {...textField(form, change, 'start_time')} />
        <TimeField label="End" {...textField(form, change, 'end_time')} />
      </AutoGrid>
      <WeekdayChecks
        label="Days"
        value={form.days.map(templateDayName)}
        onChange={(names) => change({ days: templateDayNumbers(names) })}
      />
      <AutoGrid>
        <TextField label="Role (optional)" {...textField(form, change, 'role')} />
        <SelectField
          label="Template type"
          options={TYPES}
          value={form.template_type}
          onChange={(template_type) => change({ template_type })}
        />
      </AutoGrid>
    </FormDialog>
  )
}
