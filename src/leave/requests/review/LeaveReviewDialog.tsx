/*
 * Shows one leave request in a dialog and lets those with the right to do so decide on it or
 * cancel it. A single call of useLeaveReview supplies the request, its balances, the clashes and
 * the state of the decision, and that one review object is passed down to the parts. A decision
 * made in the form therefore shows its conflict or failure elsewhere in the dialog without further
 * wiring. The page consists of a summary, an optional decision column and the details, in that
 * order.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { StatusChip } from '@/core/ui/StatusChip'
import { LeaveBalancesCard } from '../../balances/LeaveBalancesCard'
import { useLeaveRights } from '../../page/leaveRights'
import { summarizeLeaveRequestReadiness } from '../../shared/leaveReadiness'
import { isActiveLeave } from '../../shared/leaveRequest'
import { LeavePayChip, LeaveReadinessChip, LeaveStatusChip, LeaveWarnings } from '../LeaveChips'
import { LeaveReviewGuide } from '../LeaveReviewGuide'
import { leaveDateRangeLabel, leaveRequestEmployeeName } from '../managedLeave'
import { BalanceImpact, DecisionBalanceContext } from './BalanceFigures'
import { LeaveCancellation } from './LeaveCancellation'
import { LeaveBookingConflicts, LeaveClashes, LeaveOpenAvailabilityList } from './LeaveConflicts'
import { LeaveDecisionSummary } from './LeaveDecisionSummary'
import { LeaveFacts, ReviewRecord, SupportingDocument } from './LeaveRecord'
import { LinkedShiftRestorationPanel } from './LinkedShiftRestorationPanel'
import { DECISION_FAILED, ManagerReviewForm } from './ManagerReviewForm'
import { type LeaveReview, type ReviewedLeave, useLeaveReview } from './useLeaveReview'

/** On a phone one below the other: what it is about, the decision, the rest. */
const columnsSx = {
  display: 'grid',
  gap: 2,
  width: '100%',
  maxWidth: 1320,
  justifySelf: 'center',
  gridTemplateColumns: 'minmax(0, 1fr)',
  '&:has(> .decision)': { gridTemplateColumns: { md: 'minmax(0, 1fr) 340px' }, gridTemplateRows: { md: 'auto 1fr' } },
}

/** Beside the details the decision stays in sight, and scrolls by itself in a low window. */
const decisionSx = {
  gridColumn: { md: 2 },
  gridRow: { md: '1 / span 2' },
  alignSelf: 'start',
  position: { md: 'sticky' },
  top: 0,
  maxHeight: { md: 'calc(100dvh - 185px)' },
  overflowY: { md: 'auto' },
  '& > *': { flex: 'none' },
}

export function LeaveReviewDialog(props: ReviewedLeave) {
  // Called once for the whole dialog. A second call further down could hold a decision state of
  // its own, and the parts would no longer agree on what is pending or has failed.
  const review = useLeaveReview(props)
  const { request, isUndecided, decision } = review
  const { canDecide } = useLeaveRights()
  const isNarrow = useIsNarrow('md')
  // The form also goes away as soon as a decision has succeeded, even if the request at hand still
  // reads as undecided, so it cannot be sent twice. While the form is shown it reports failures
  // beside its own buttons; without it the alert at the top of the dialog does, so the same
  // failure never appears twice.
  const canReview = canDecide && isUndecided && !decision.isSuccess
  // Matters only on wide screens: a narrow one is always full screen and does not offer the
  // button.
  const [isFullScreen, setIsFullScreen] = useState(false)

  // The three children of the grid stand in the order a phone shows them. On wide screens the
  // decision moves to the second column and spans both rows. That column exists only if a direct
  // child has the class "decision", which columnsSx looks for, so renaming or wrapping it would
  // break the layout. The column stays for an active leave that is already decided, but then holds
  // only the cancellation.
  return (
    <DetailDialog
      title="Leave details"
      subtitle={
        <>
          {leaveRequestEmployeeName(request)} ·{' '}
          <span style={{ whiteSpace: 'nowrap' }}>{leaveDateRangeLabel(request)}</span>
        </>
      }
      closeLabel="Close leave details"
      maxWidth="lg"
      fullScreen={isNarrow || isFullScreen}
      isBusy={decision.isPending}
      onClose={props.onClose}
      headerActions={
        <>
          {!isNarrow && (
            <Button size="small" onClick={() => setIsFullScreen(!isFullScreen)}>
              {isFullScreen ? 'Standard view' : 'Full screen'}
            </Button>
          )}
          <LeaveReviewGuide label="Help" />
        </>
      }
    >
      <Box sx={columnsSx}>
        <Stack useFlexGap spacing={2}>
          {!canReview && <FailureAlert of={decision} fallback={DECISION_FAILED} />}
          <RequestSummary review={review} />
        </Stack>
        {canDecide && isActiveLeave(request) && (
          <Stack className="decision" spacing={2} sx={decisionSx}>
            {canReview && <ManagerReviewForm review={review} />}
            <LeaveCancellation review={review} />
          </Stack>
        )}
        <RequestDetails review={review} />
      </Box>
    </DetailDialog>
  )
}

/** What the decision depends on first of all. */
function RequestSummary({ review }: { review: LeaveReview }) {
  // Once the review has a conflict, the clashes known beforehand give way to it, lines about lost
  // shifts included. The conflict and the open availability each scroll into view when they
  // appear, so a manager who pressed a button further down gets to see them.
  const { request, conflict, openAvailability } = review
  // For an approved leave the note below tests worked hours first, because they hold up payroll
  // for a reason of their own. Only then does it ask whether a confirmation is missing.
  const readiness = summarizeLeaveRequestReadiness(request)
  return (
    <>
      <Row>
        <LeaveStatusChip row={request} />
        <LeavePayChip readiness={readiness} />
        <LeaveReadinessChip readiness={readiness} />
        {readiness.estimated && <StatusChip color="warning" label="Estimated hours" />}
      </Row>
      {!conflict && <LeaveClashes review={review} />}
      {readiness.status === 'approved' && (
        <Alert role="note" severity={readiness.actionNeeded ? 'warning' : 'info'}>
          {readiness.hasWorkedOverlap
            ? 'Hours were worked during this leave. Payroll cannot be finalized until it is cancelled or the punches are corrected.'
            : readiness.actionNeeded
              ? 'This request still needs manager confirmation before it is safe for finalized payroll.'
              : 'Ready for payroll means the approved hours are confirmed for payroll inputs. Estimated leave remains visible for review but is not finalized payroll truth.'}
        </Alert>
      )}
      <LeaveDecisionSummary review={review} readiness={readiness} />
      {conflict && <LeaveBookingConflicts conflict={conflict} employeeId={request.recruiter_id} />}
      {openAvailability && <LeaveOpenAvailabilityList warning={openAvailability} />}
    </>
  )
}

function RequestDetails({ review }: { review: LeaveReview }) {
  // The impact is shown in any state if there is one, but the balance context only while a
  // decision is still open.
  const { request, isUndecided, impact, balance } = review
  // Worked out from the same request as in RequestSummary, so both halves of the dialog have to go
  // on using the same function. Further down, the balances card is chosen with a ternary because
  // React would print a recruiter_id of 0 if it were tested with &&. The zero minimum width lets
  // wide content shrink with its column instead of stretching the grid.
  const readiness = summarizeLeaveRequestReadiness(request)
  return (
    <Stack useFlexGap spacing={2} sx={{ minWidth: 0 }}>
      <LeaveWarnings readiness={readiness} />
      <LinkedShiftRestorationPanel restoration={request.shift_restoration} />
      <LeaveFacts request={request} readiness={readiness} />
      {impact && <BalanceImpact impact={impact} />}
      {isUndecided && balance && <DecisionBalanceContext balance={balance} isPaid={readiness.isPaid} />}
      {request.recruiter_id ? (
        <LeaveBalancesCard
          employeeId={request.recruiter_id}
          leaveType={request.leave_type}
          balances={review.balances}
        />
      ) : null}
      <SupportingDocument request={request} />
      <ReviewRecord request={request} />
    </Stack>
  )
}
