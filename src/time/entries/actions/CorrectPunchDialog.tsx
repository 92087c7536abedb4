import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { resolveTimezone } from '@/core/dates/zones'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { formatShortPunchTime } from '../../shared/punchTimes'
import { allTimeEntryQueries, correctPunch } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { type CorrectionForm, correctionFormOf, correctionOf } from './punchCorrection'

interface Props {
  entry: TimeEntry
  subtitle: string
  onClose: () => void
}

/** The form opens on the planned times, so the punches that it replaces stand beside it. */
const recordedText = ({ clock_in, clock_out, timezone }: TimeEntry) =>
  `Recorded: in ${formatShortPunchTime(clock_in, timezone)}, out ${formatShortPunchTime(clock_out, timezone)}`

export function CorrectPunchDialog({ entry, subtitle, onClose }: Props) {
  const [form, setForm] = useState(() => correctionFormOf(entry))
  const correction = useAction({
    mutationFn: async () => correctPunch(entry.id, correctionOf(form)),
    invalidates: [allTimeEntryQueries],
    successText: 'Punch corrected. Payroll will use the updated worked times.',
    once: true,
  })
  const field = (name: keyof CorrectionForm) => ({
    value: form[name],
    onChange({ target }: { target: { value: string } }) {
      setForm({ ...form, [name]: target.value })
      correction.reset()
    },
  })

  return (
    <FormDialog
      title="Correct employee punch"
      subtitle={`${subtitle} · ${resolveTimezone(entry.timezone)}`}
      action={correction}
      failureText="Failed to save punch correction."
      submitLabel="Save correction"
      busyLabel="Saving..."
      onSubmit={() => correction.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      <Typography variant="body2">
        Use this when an employee forgot to clock in/out or the recorded punch time is wrong. Payroll will use the
        corrected times.
      </Typography>
      {entry.clock_in && <Muted>{recordedText(entry)}</Muted>}
      <AutoGrid>
        <DateField label="Clock in date" {...field('clockInDate')} />
        <TimeField label="Clock in time" {...field('clockInTime')} />
        <DateField label="Clock out date" {...field('clockOutDate')} />
        <TimeField label="Clock out time" {...field('clockOutTime')} />
      </AutoGrid>
      <TextField
        label="Manager reason / note"
        placeholder="Example: Employee forgot to clock out before leaving."
        helperText="Required for audit history."
        required
        multiline
        minRows={3}
        {...field('reason')}
      />
    </FormDialog>
  )
}
