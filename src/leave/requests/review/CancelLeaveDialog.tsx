/*
 * Asks for a reason, and where a shift is linked also whether to restore it, and then cancels the
 * leave. Both answers go through buildLeaveCancelPayload into one action, which posts them,
 * reports failures in the form and marks the data that a leave changes as outdated. After a
 * success the dialog closes and hands the updated request to the review that opened it. The review
 * object supplies the request and the reactions to a refusal or a success, so the dialog itself
 * keeps only what has been entered.
 */
import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { toList } from '@/core/toList'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SwitchField, type SwitchFieldProps } from '@/core/ui/form/SwitchField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { changedByLeave } from '../../page/leaveChanges'
import type { LinkedShiftRestoration } from '../managedLeave'
import { RestorationBlockers, RestorationChip } from './LinkedShiftRestorationPanel'
import { postLeaveReview } from './leaveReviewApi'
import { buildLeaveCancelPayload, type LeaveCancelPayload } from './leaveReviewPayload'
import { cancelLabel, originalShiftLabel } from './reviewTexts'
import type { LeaveReview } from './useLeaveReview'

export function CancelLeaveDialog({ review, onClose }: { review: LeaveReview; onClose: () => void }) {
  const [reason, setReason] = useState('')
  const [wantsShiftBack, setWantsShiftBack] = useState(false)
  const cancellation = useAction({
    async mutationFn(payload: LeaveCancelPayload) {
      // The check stands inside the action, so a missing reason is reported in the same place as a
      // refusal by the server, and nothing is posted.
      if (!payload.cancel_reason) throw new UserError('Cancellation reason is required.')
      return postLeaveReview(payload)
    },
    findDone: review.findCancelled,
    onError: review.onCancelRefused,
    invalidates: changedByLeave,
    // The note on the shift is added only when the shift was taken off the schedule and the
    // payload did not ask for it back. It reads the payload that was sent, not the switch, so it
    // describes what was really requested. Parts that do not apply are false or undefined and are
    // filtered out before joining.
    successText: ({ message }, { restore_linked_shift }) =>
      [
        message || 'Leave request cancelled.',
        review.request.shift_restoration?.removed_from_schedule &&
          !restore_linked_shift &&
          'The original shift stays off the schedule.',
      ]
        .filter(Boolean)
        .join(' '),
    once: true,
    isRepeatable: true,
  })
  const { start_date, end_date } = review.request
  // Whatever is no longer undecided counts as approved here, and so gets the warning about
  // scheduling and payroll.
  const isApproved = !review.isUndecided
  // True for approved leave of several days that has already begun. The dates compare as text,
  // year first. Leave from 2026-03-10 to 2026-03-12 gets the warning from 2026-03-10 onwards;
  // leave of a single day never does, since its start is not before its end.
  const isTaken = isApproved && start_date && end_date && start_date < end_date && start_date <= todayIn()
  const restoration = review.request.shift_restoration
  // The manager's wish counts only while the request has a linked shift that can be restored. If
  // newer data says that it cannot, the switch, the submit label and the payload all fall back to
  // a plain cancellation together, because all three read this value and not the raw state.
  const restoresShift = wantsShiftBack && Boolean(restoration?.has_linked_shift && restoration.restorable)

  const cancelLeaveRequest = () =>
    cancellation.run(buildLeaveCancelPayload(review.request, reason, restoresShift), {
      onSuccess({ request }) {
        onClose()
        review.onCancelled(request)
      },
    })

  return (
    <FormDialog
      title={cancelLabel(review.request)}
      cancelLabel="Keep leave"
      submitLabel={restoresShift ? 'Cancel leave and restore shift' : cancelLabel(review.request)}
      isDangerous
      action={cancellation}
      failureText="Failed to cancel leave request."
      onSubmit={cancelLeaveRequest}
      onClose={onClose}
    >
      {isApproved && (
        <Alert role="note" severity="warning">
          Cancelling approved leave may affect scheduling and payroll preview. If this leave was already used in
          finalized payroll, the backend will block cancellation. If it does, delete that payroll under “Payroll”,
          “History” first, and finalize it again afterwards.
        </Alert>
      )}
      {isTaken && (
        <Alert role="note" severity="warning">
          All of this leave is cancelled, also the days that were already taken: those need a new request with their own
          dates.
        </Alert>
      )}
      {restoration?.has_linked_shift && (
        <RestorationChoice
          restoration={restoration}
          value={restoresShift}
          disabled={!restoration.restorable || cancellation.isPending}
          onChange={(isOn) => {
            // A changed choice clears the outcome of the last attempt, so that an old error does
            // not stand beside new input. Typing a reason does the same.
            setWantsShiftBack(isOn)
            cancellation.reset()
          }}
        />
      )}
      <TextField
        label="Cancellation reason"
        placeholder="Explain why this leave is being cancelled."
        multiline
        minRows={3}
        value={reason}
        disabled={cancellation.isPending}
        onChange={({ target }) => {
          setReason(target.value)
          cancellation.reset()
        }}
      />
    </FormDialog>
  )
}

/**
 * The label is left out because the component sets it; value, disabled and onChange are passed
 * through to the switch.
 */
interface ChoiceProps extends Omit<SwitchFieldProps, 'label'> {
  restoration: LinkedShiftRestoration
}

/**
 * The switch is shown even when the shift cannot come back: the caller then disables it, and the
 * blockers below say why.
 */
function RestorationChoice({ restoration, ...choice }: ChoiceProps) {
  // A blocker without a message still gets a line, with a general sentence in its place.
  const blockers = toList(restoration.blockers).map(({ message }) => message || 'Original shift cannot be restored.')
  return (
    <SectionCard
      title="Original shift"
      description={restoration.message || 'This leave is linked to a shift that was removed from the active schedule.'}
      actions={<RestorationChip restoration={restoration} />}
    >
      {restoration.original_shift && <Typography variant="body2">{originalShiftLabel(restoration)}</Typography>}
      <SwitchField
        {...choice}
        label="Cancel leave and restore original shift"
        helperText="Leave cancellation only is the default. Restore the original shift only when you want it returned to the active schedule."
      />
      {!restoration.restorable && <RestorationBlockers lines={blockers} />}
    </SectionCard>
  )
}
