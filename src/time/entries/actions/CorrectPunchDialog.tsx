/*
 * Lets a manager correct the clock-in and clock-out of one time entry, with a reason. The typed
 * times are first checked for problems within the form, then against the stored entries around the
 * shift, which may raise a question before anything is saved. Saving sends the correction, builds
 * the success text and closes the dialog. Two buttons change the times in the form without saving.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQueryClient } from '@tanstack/react-query'
import { useForm } from 'react-hook-form'
import { resolveTimezone } from '@/core/dates/zones'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormText } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { isPlannedEndPast } from '../../common/timeEntryRules'
import { allTimeEntryQueries, correctPunch, entriesAround } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { correctedHoursNote, earlyEndQuestion } from './decidedHours'
import { doubledHours } from './doubledHours'
import {
  type CorrectionForm,
  canRunAgain,
  correctionFormOf,
  correctionOf,
  isRivalPunch,
  lacksClockOut,
  problemIn,
  punchesOf,
  scheduledTimesOf,
  spanText,
  timeOffWithin,
  typedTimes,
} from './punchCorrection'

interface Props {
  entry: TimeEntry
  subtitle: string
  onClose: () => void
}

export function CorrectPunchDialog({ entry, subtitle, onClose }: Props) {
  // The defaults are read once, so a newer `entry` does not overwrite what is being typed. The
  // buttons below call `reset` with the current values spread first, which replaces the times but
  // keeps a reason already entered.
  const { control, handleSubmit, setError, reset, getValues } = useForm({ defaultValues: correctionFormOf(entry) })
  const client = useQueryClient()
  const correction = useAction({
    // One read serves the checks in `questionBefore`: the stored version of this entry, approved
    // time off and hours on other shifts.
    read: () => entriesAround([entry]),
    async mutationFn(form: CorrectionForm) {
      await correctPunch(entry.id, correctionOf(entry, form))
      // Payroll is mentioned only when the form has a clock-out date; otherwise the sentence drops
      // out of the message.
      const use = form.clockOutDate && ' Payroll will use the updated worked times.'
      return `Punch corrected.${use}${await correctedHoursNote(entry)}`
    },
    // The checks run in order and the first that applies returns, so one save raises at most one
    // of these questions. A conflict with the stored punches comes first, because the user has to
    // know about it before weighing the rest.
    questionBefore(form, entries) {
      // `entry` is what the dialog was opened with and may be older than the stored one. If the
      // read does not contain it, the comparison is skipped and the other checks still run.
      const stored = entries.find(({ id }) => id === entry.id)
      const confirmLabel = 'Save my correction'
      if (stored && isRivalPunch(entry, stored, form))
        return { text: `The recorded punches are by now ${punchesOf(stored)}.`, confirmLabel }
      const timeOff = timeOffWithin(form, entries)
      if (timeOff) {
        const text = `${timeOff} is approved time off. Payroll cannot be finalized while hours are worked in it.`
        return { title: 'Worked during time off?', text, confirmLabel }
      }
      // Uses the typed times, since the stored ones are about to be replaced. If several overlaps
      // are found, only the first is named.
      const [doubled] = doubledHours([{ entry, ...typedTimes(form) }], entries)
      if (doubled) {
        const text = `${doubled.hours} is recorded on another shift already, and would be paid twice.`
        return { title: 'Count these hours twice?', text, confirmLabel }
      }
      // Asked only when this correction adds a clock-out to an entry that had none on opening.
      // Changing an existing clock-out, or leaving it blank, raises no such question.
      return form.clockOutDate && !entry.clock_out ? earlyEndQuestion(client, entry) : null
    },
    invalidates: [allTimeEntryQueries],
    successText: (text) => text,
    once: true,
    isRepeatable: true,
  })

  // `handleSubmit` applies the field rules first, such as the required reason, and calls this only
  // when they pass. A problem with the times is then attached to its field and focused, and
  // nothing is sent. The dialog closes on success alone, so a failed save keeps the typed values.
  const save = handleSubmit((form) => {
    const problem = problemIn(entry, form)
    if (problem) setError(problem.field, { message: problem.text }, { shouldFocus: true })
    else correction.run(form, { onSuccess: onClose })
  })

  return (
    <FormDialog
      title="Correct employee punch"
      subtitle={`${subtitle} · ${resolveTimezone(entry.timezone)}`}
      action={correction}
      failureText="Failed to save punch correction."
      submitLabel="Save correction"
      busyLabel="Saving..."
      onSubmit={save}
      onClose={onClose}
    >
      <Typography variant="body2">
        Use this when an employee forgot to clock in/out or the recorded punch time is wrong. Payroll will use the
        corrected times.
      </Typography>
      {lacksClockOut(entry) && isPlannedEndPast(entry) && (
        <Alert role="note" severity="warning">
          Nobody has clocked out of this shift. The clock-out below is the planned end: change it if the employee left
          at another time.
        </Alert>
      )}
      {entry.clock_out && canRunAgain(entry) && (
        <Row justify="between" sx={{ rowGap: 0 }}>
          <Muted>
            Clocked out by mistake? Without a clock-out the shift runs again, and the hours away count as work. To enter
            a lunch as a break, tick the shift once it is over and press “Apply template”.
          </Muted>
          <Button size="small" onClick={() => reset({ ...getValues(), clockOutDate: '', clockOutTime: '' })}>
            Take it back
          </Button>
        </Row>
      )}
      {(entry.scheduled_start || entry.scheduled_end) && (
        <Row justify="between" sx={{ rowGap: 0 }}>
          <Muted>Scheduled: {spanText(entry.timezone, entry.scheduled_start, entry.scheduled_end)}</Muted>
          {!lacksClockOut(entry) && (
            <Button size="small" onClick={() => reset({ ...getValues(), ...scheduledTimesOf(entry) })}>
              Use these times
            </Button>
          )}
        </Row>
      )}
      <AutoGrid>
        <FormDate control={control} name="clockInDate" label="Clock in date" />
        <FormTime control={control} name="clockInTime" label="Clock in time" />
        <FormDate control={control} name="clockOutDate" label="Clock out date" />
        <FormTime control={control} name="clockOutTime" label="Clock out time" />
      </AutoGrid>
      <FormText
        control={control}
        name="reason"
        label="Manager reason / note"
        placeholder="Example: Employee forgot to clock out before leaving."
        helperText="Required for audit history."
        required="Manager reason is required."
        multiline
        minRows={3}
      />
    </FormDialog>
  )
}
