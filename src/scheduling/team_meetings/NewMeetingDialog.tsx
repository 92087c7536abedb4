/*
 * Shows the form for a new team meeting and sends it on submit. Form state and save action both
 * belong to the caller and outlive the dialog, so closing it loses neither the typed values nor
 * what the action knows of its last run. The dialog closes itself after a save only when that
 * succeeded; after a failure it stays open with the input in place.
 */
import Close from '@mui/icons-material/Close'
import Button from '@mui/material/Button'
import type { UseFormReturn } from 'react-hook-form'
import { useFieldArray } from 'react-hook-form'
import type { Action } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { FormMultiSelect } from '@/core/ui/form/FormSearchSelect'
import { FormTime } from '@/core/ui/form/FormTime'
import { IconAction } from '@/core/ui/IconAction'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import type { TeamMeetingForm } from './teamMeeting'

interface Props {
  /**
   * Fields bind to it by name, so the names used below have to match the keys of
   * `TeamMeetingForm`.
   */
  form: UseFormReturn<TeamMeetingForm>
  /**
   * Gets the values straight from `getValues()`, not through `handleSubmit`, so no react-hook-form
   * rules run first: a refusal of incomplete input has to come from the action.
   */
  save: Action<unknown, TeamMeetingForm>
  /**
   * `value` is what ends up in `recruiter_ids`. The page also lists people here who are already
   * chosen but hidden by its filter.
   */
  employees: { value: number; label: string }[]
  onClose: () => void
}

export function NewMeetingDialog({ form, save, employees, onClose }: Props) {
  const { control } = form
  // Each row is keyed by the `id` made here, not by its index, so removing the first of three
  // leaves the other two inputs with their own values. The index still builds the field name, as
  // in `attendees.1.email`. The last row cannot be removed, and one left blank does no harm, since
  // saving drops attendees without an email.
  const attendees = useFieldArray({ control, name: 'attendees' })
  return (
    <FormDialog
      title="Schedule New Meeting"
      action={save}
      failureText="Failed to create meeting"
      onSubmit={() => save.run(form.getValues(), { onSuccess: onClose })}
      onClose={onClose}
    >
      <FormText control={control} name="title" label="Title" />
      <FormText control={control} name="description" label="Description" multiline rows={2} />
      <AutoGrid min={150}>
        <FormDate control={control} name="date" label="Date" />
        <FormTime control={control} name="start_time" label="Start Time" />
        <FormTime control={control} name="end_time" label="End Time" />
      </AutoGrid>
      <FormText control={control} name="location" label="Location" />
      <FormText control={control} name="invite_link" label="Invite Link" />
      <Section
        title="Attendees"
        actions={<Button onClick={() => attendees.append({ name: '', email: '' })}>+ Add Attendee</Button>}
      >
        {attendees.fields.map(({ id }, index) => (
          <Row key={id} sx={{ flexWrap: 'nowrap' }}>
            <FormText control={control} name={`attendees.${index}.name`} label="Name" />
            <FormText control={control} name={`attendees.${index}.email`} label="Email" />
            <IconAction
              label={`Remove attendee ${index + 1}`}
              disabled={attendees.fields.length === 1}
              onClick={() => attendees.remove(index)}
            >
              <Close />
            </IconAction>
          </Row>
        ))}
      </Section>
      <FormMultiSelect control={control} name="recruiter_ids" label="Employees" options={employees} />
      <FormSwitch control={control} name="is_online" label="Online meeting (include link)" checkbox />
    </FormDialog>
  )
}
