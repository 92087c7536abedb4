/*
 * Offers the button for cancelling a leave request and, once the request is decided, a warning
 * about what that may disturb. The button sends nothing by itself: it opens a dialog that works on
 * the same review object.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { CancelLeaveDialog } from './CancelLeaveDialog'
import { cancelLabel } from './reviewTexts'
import type { LeaveReview } from './useLeaveReview'

export function LeaveCancellation({ review }: { review: LeaveReview }) {
  const { request, isUndecided, decision } = review
  // The dialog is mounted only while this is true, so state of its own starts afresh at each
  // opening.
  const [isAsking, setIsAsking] = useState(false)
  return (
    <SectionCard title="Cancellation">
      {!isUndecided && (
        <Alert role="note" severity="warning">
          Cancelling approved leave may affect scheduling and payroll preview.
          {request.shift_restoration?.has_linked_shift &&
            ' This leave is linked to an original shift; restoration is optional during cancellation.'}
        </Alert>
      )}
      <Button variant="outlined" color="error" disabled={decision.isPending} onClick={() => setIsAsking(true)}>
        {cancelLabel(request)}
      </Button>
      {isAsking && <CancelLeaveDialog review={review} onClose={() => setIsAsking(false)} />}
    </SectionCard>
  )
}
