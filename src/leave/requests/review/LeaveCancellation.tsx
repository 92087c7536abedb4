import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { CancelLeaveDialog } from './CancelLeaveDialog'
import type { LeaveReview } from './useLeaveReview'

export function LeaveCancellation({ review }: { review: LeaveReview }) {
  const [isAsking, setIsAsking] = useState(false)
  return (
    <SectionCard title="Cancellation">
      <Alert role="note" severity="warning">
        Cancelling approved leave may affect scheduling and payroll preview.
        {review.request.shift_restoration?.has_linked_shift &&
          ' This leave is linked to an original shift; restoration is optional during cancellation.'}
      </Alert>
      <Button variant="outlined" color="error" disabled={review.decision.isPending} onClick={() => setIsAsking(true)}>
        Cancel approved leave
      </Button>
      {isAsking && <CancelLeaveDialog review={review} onClose={() => setIsAsking(false)} />}
    </SectionCard>
  )
}
