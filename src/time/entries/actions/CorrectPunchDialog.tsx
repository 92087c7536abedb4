import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { resolveTimezone } from '@/core/dates/zones'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { formatShortPunchTime } from '../../shared/punchTimes'
import { allTimeEntryQueries, correctPunch } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { type CorrectionForm, correctionFormOf, correctionOf, scheduledTimesOf } from './punchCorrection'

interface Props {
  entry: TimeEntry
  subtitle: string
  onClose: () => void
}

const scheduledText = ({ scheduled_start, scheduled_end, timezone }: TimeEntry) =>
  `Scheduled: ${formatShortPunchTime(scheduled_start, timezone)} - ${formatShortPunchTime(scheduled_end, timezone)}`

export function CorrectPunchDialog({ entry, subtitle, onClose }: Props) {
  const [form, setForm] = useState(() => correctionFormOf(entry))
  const correction = useAction({
    mutationFn: async () => correctPunch(entry.id, correctionOf(entry, form)),
    invalidates: [allTimeEntryQueries],
    successText: 'Punch corrected. Payroll will use the updated worked times.',
    once: true,
    isRepeatable: true,
  })

  function edit(changes: Partial<CorrectionForm>) {
    setForm({ ...form, ...changes })
    correction.reset()
  }

  const field = (name: keyof CorrectionForm) => ({
    value: form[name],
    onChange: ({ target }: { target: { value: string } }) => edit({ [name]: target.value }),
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
      {(entry.scheduled_start || entry.scheduled_end) && (
        <Row justify="between" sx={{ rowGap: 0 }}>
          <Muted>{scheduledText(entry)}</Muted>
          <Button size="small" onClick={() => edit(scheduledTimesOf(entry))}>
            Use these times
          </Button>
        </Row>
      )}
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
