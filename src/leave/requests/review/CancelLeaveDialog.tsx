import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { errorBody, errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { toList } from '@/core/toList'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SwitchField, type SwitchFieldProps } from '@/core/ui/form/SwitchField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { notify } from '@/core/ui/notify'
import { changedByLeave, useReloadInDoubt } from '../../page/leaveChanges'
import type { LinkedShiftRestoration } from '../managedLeave'
import { RestorationBlockers, RestorationChip } from './LinkedShiftRestorationPanel'
import { postLeaveReview } from './leaveReviewApi'
import { buildLeaveCancelPayload, type LeaveCancelPayload } from './leaveReviewPayload'
import { originalShiftLabel } from './reviewTexts'
import type { LeaveReview } from './useLeaveReview'

const FAILURE = 'Failed to cancel leave request.'

export function CancelLeaveDialog({ review, onClose }: { review: LeaveReview; onClose: () => void }) {
  const restoration = review.request.shift_restoration
  const [reason, setReason] = useState('')
  const [wantsShiftBack, setWantsShiftBack] = useState(false)
  const [problem, setProblem] = useState('')
  const restoresShift = wantsShiftBack && Boolean(restoration?.has_linked_shift && restoration.restorable)

  const reloadInDoubt = useReloadInDoubt()
  const cancellation = useAction({
    mutationFn: (payload: LeaveCancelPayload) => postLeaveReview(payload),
    invalidates: changedByLeave,
    successText: ({ message }) => message || 'Leave request cancelled.',
    once: true,
    onError(error) {
      reloadInDoubt(error)
      const text = errorMessage(error, FAILURE, ['message', 'error'])
      setProblem(text)
      notify(text, { variant: 'error' })
      const { shift_restoration } = errorBody(error)
      if (shift_restoration) review.onRestorationChange(shift_restoration as LinkedShiftRestoration)
    },
  })

  function cancelLeaveRequest() {
    const payload = buildLeaveCancelPayload(review.request, reason, restoresShift)
    if (!payload.cancel_reason) return setProblem('Cancellation reason is required.')
    setProblem('')
    cancellation.run(payload, {
      onSuccess({ request }) {
        onClose()
        review.onCancelled(request)
      },
    })
  }

  return (
    <FormDialog
      title="Cancel approved leave"
      cancelLabel="Keep leave"
      submitLabel={restoresShift ? 'Cancel leave and restore shift' : 'Cancel approved leave'}
      isDangerous
      action={{ isPending: cancellation.isPending, error: problem && new UserError(problem) }}
      failureText={FAILURE}
      onSubmit={cancelLeaveRequest}
      onClose={onClose}
    >
      <Alert role="note" severity="warning">
        Cancelling approved leave may affect scheduling and payroll preview. If this leave was already used in finalized
        payroll, the backend will block cancellation.
      </Alert>
      {restoration?.has_linked_shift && (
        <RestorationChoice
          restoration={restoration}
          value={restoresShift}
          disabled={!restoration.restorable || cancellation.isPending}
          onChange={(isOn) => {
            setWantsShiftBack(isOn)
            setProblem('')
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
          setProblem('')
        }}
      />
    </FormDialog>
  )
}

interface ChoiceProps extends Omit<SwitchFieldProps, 'label'> {
  restoration: LinkedShiftRestoration
}

function RestorationChoice({ restoration, ...choice }: ChoiceProps) {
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
