/*
 * Edits, snoozes and cancels the one reminder that a candidate can have here. Times are typed in
 * the user's zone and turned into UTC on the way out. The form is filled once and then left to the
 * user, while a ref remembers which reminder it was last in step with; a save joins the form's
 * edits with the latest reminder on that basis. Each of the three actions ends in show, which
 * updates the ref and patches the candidate.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { useForm } from 'react-hook-form'
import { formatInZone } from '@/core/dates/formatInZone'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { Fact, Facts } from '@/core/ui/Facts'
import { FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useHiringAccess } from '../staff/useHiringAccess'
import { OutcomeAlert, useOutcome } from '../staff/useOutcome'
import type { CandidateReminder, ProfileProps } from './candidate'
import { candidateApi, candidateQuery, useCandidatePatch } from './candidateApi'
import { notifyAtInUtc, reminderDraft, reminderFailure, reminderStatusText } from './reminderDraft'

/** Give it the zone as its key too: the time in its field is that zone's. */
export function FollowUpReminder({ candidate: { id, reminder }, email, zone }: ProfileProps & { zone: string }) {
  const { hasFullAccess } = useHiringAccess()
  const queryClient = useQueryClient()
  const patch = useCandidatePatch(email)
  const { outcome, reporting } = useOutcome()
  /** What the form began from: the profile is read again while the form keeps what is typed. */
  const shown = useRef(reminderDraft(reminder, zone))
  // The default values count only for the first render, so reading the profile again does not wipe
  // what is being typed.
  const { control, getValues, reset, setValue } = useForm({ defaultValues: reminderDraft(reminder, zone) })

  // Must be called after every change that the server accepted. If the ref were left behind, the
  // next save would compare the form with an outdated reminder.
  function show(changed: CandidateReminder | null) {
    shown.current = reminderDraft(changed, zone)
    patch({ reminder: changed })
  }

  const saving = useAction({
    // Reads the candidate afresh and puts the reminder into draft form in the same zone, so that
    // it can be compared field by field with the ref and the form.
    read: async () => reminderDraft((await queryClient.fetchQuery(candidateQuery(email))).reminder, zone),
    async mutationFn(_, latest) {
      // The values are taken from the form at this point, after the read, and not handed over by
      // the button; that is why run is called without arguments.
      const { notifyAt, ...texts } = await joinEdits(shown.current, getValues(), latest)
      show(await candidateApi.saveReminder(id, { ...texts, notify_at: notifyAtInUtc(notifyAt, zone) }))
      // Comes after show, which has just put the saved reminder into the ref. In the other order
      // the form would be reset to the reminder from before the save.
      reset(shown.current)
    },
    ...reporting({ success: 'Reminder saved.', failure: reminderFailure }),
  })
  const snoozing = useAction({
    async mutationFn(reminderId: number) {
      // Snoozing moves the reminder to the time now in the "Notify at" field; there is no fixed
      // delay.
      show(await candidateApi.snoozeReminder(id, reminderId, notifyAtInUtc(getValues('notifyAt'), zone)))
      // Only the time is written back, so a title or message that is typed but not yet saved stays
      // in the form.
      setValue('notifyAt', shown.current.notifyAt)
    },
    ...reporting({ success: 'Reminder snoozed.', failure: 'Failed to snooze reminder.' }),
  })
  const canceling = useAction({
    async mutationFn(reminderId: number) {
      await candidateApi.cancelReminder(id, reminderId)
      // The status is set on a copy of the reminder shown, as the answer to the cancellation is
      // not used. The form keeps its text, since nothing resets it here.
      show({ ...reminder, status: 'cancelled' })
    },
    ...reporting({ success: 'Reminder cancelled.', failure: 'Failed to cancel reminder.' }),
  })

  // One running action locks all three buttons, so that a save and a cancellation can't overlap.
  const isLocked = !hasFullAccess || saving.isPending || snoozing.isPending || canceling.isPending
  // Builds the button props for snoozing and canceling, which both need the id of an existing
  // reminder. Until one has been saved, they stay disabled and only "Save reminder" works.
  const changing = ({ run }: typeof snoozing) => ({
    disabled: isLocked || !reminder?.id,
    onClick: () => reminder?.id && run(reminder.id),
  })
  const field = { control, disabled: !hasFullAccess }
  return (
    <SectionCard title="Reminder" description={`Notify at (your timezone: ${zone})`}>
      <AutoGrid>
        <FormText {...field} name="title" label="Title" />
        <FormText
          {...field}
          name="notifyAt"
          label="Notify at"
          type="datetime-local"
          slotProps={{ inputLabel: { shrink: true } }}
        />
      </AutoGrid>
      <FormText
        {...field}
        name="recipients"
        label="Recipients (optional)"
        multiline
        placeholder="ana@example.com, ben@example.com"
        helperText="Comma or newline separated. Managers + recruiter are included by default."
      />
      <FormText {...field} name="message" label="Message (optional)" multiline minRows={2} />
      {reminder && (
        <Facts>
          <Fact label="Status:">{reminderStatusText(reminder)}</Fact>
          <Fact label="Sent:">{formatInZone(reminder.sent_at, zone)}</Fact>
        </Facts>
      )}
      {reminder?.last_error && <Alert severity="warning">{reminder.last_error}</Alert>}
      <OutcomeAlert outcome={outcome} />
      <Row>
        <Button variant="contained" disabled={isLocked} onClick={() => saving.run()}>
          {saving.isPending ? 'Saving...' : 'Save reminder'}
        </Button>
        <Button variant="outlined" {...changing(snoozing)}>
          Snooze
        </Button>
        <Button color="error" {...changing(canceling)}>
          Cancel
        </Button>
      </Row>
    </SectionCard>
  )
}
