import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { StatusChip } from '@/core/ui/StatusChip'
import { LeaveBalancesCard } from '../../balances/LeaveBalancesCard'
import { useLeaveRights } from '../../page/leaveRights'
import { summarizeLeaveRequestReadiness } from '../../shared/leaveReadiness'
import { isActiveLeave, isWithdrawableLeave } from '../../shared/leaveRequest'
import { LeavePayChip, LeaveReadinessChip, LeaveStatusChip, LeaveWarnings } from '../LeaveChips'
import { LeaveReviewGuide } from '../LeaveReviewGuide'
import { leaveDateRangeLabel, leaveRequestEmployeeName } from '../managedLeave'
import { BalanceImpact, DecisionBalanceContext } from './BalanceFigures'
import { LeaveCancellation } from './LeaveCancellation'
import { LeaveBookingConflicts, LeaveOpenAvailabilityList } from './LeaveConflicts'
import { LeaveDecisionSummary } from './LeaveDecisionSummary'
import { LeaveFacts, ReviewRecord, SupportingDocument } from './LeaveRecord'
import { LinkedShiftRestorationPanel } from './LinkedShiftRestorationPanel'
import { ManagerReviewForm } from './ManagerReviewForm'
import { type LeaveReview, type ReviewedLeave, useLeaveReview } from './useLeaveReview'

const columnsSx = {
  display: 'flex',
  flexDirection: { xs: 'column', md: 'row' },
  alignItems: { md: 'flex-start' },
  gap: 2,
  width: '100%',
  maxWidth: 1320,
  alignSelf: 'center',
}

/** Beside the details the decision stays in sight, and scrolls by itself in a low window. */
const decisionSx = {
  flex: 'none',
  width: { md: 340 },
  position: { md: 'sticky' },
  top: 0,
  maxHeight: { md: 'calc(100dvh - 185px)' },
  overflowY: { md: 'auto' },
  '& > *': { flex: 'none' },
}

export function LeaveReviewDialog(props: ReviewedLeave) {
  const review = useLeaveReview(props)
  const { request, decision } = review
  const { canDecide } = useLeaveRights()
  const isNarrow = useIsNarrow('md')
  const [isFullScreen, setIsFullScreen] = useState(false)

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
        <RequestDetails review={review} />
        {canDecide && isActiveLeave(request) && (
          <Stack spacing={2} sx={decisionSx}>
            {isWithdrawableLeave(request) && !decision.isSuccess && <ManagerReviewForm review={review} />}
            <LeaveCancellation review={review} />
          </Stack>
        )}
      </Box>
    </DetailDialog>
  )
}

/** All that the decision depends on. */
function RequestDetails({ review }: { review: LeaveReview }) {
  const { request, balance, conflict, openAvailability } = review
  const readiness = summarizeLeaveRequestReadiness(request)
  return (
    <Stack useFlexGap spacing={2} sx={{ flex: 1, minWidth: 0 }}>
      <Row>
        <LeaveStatusChip row={request} />
        <LeavePayChip readiness={readiness} />
        <LeaveReadinessChip readiness={readiness} />
        {readiness.estimated && <StatusChip color="warning" label="Estimated hours" />}
      </Row>
      <Alert role="note" severity={readiness.actionNeeded ? 'warning' : 'info'}>
        {readiness.actionNeeded
          ? 'This request still needs manager confirmation before it is safe for finalized payroll.'
          : 'Ready for payroll means the approved hours are confirmed for payroll inputs. Estimated leave remains visible for review but is not finalized payroll truth.'}
      </Alert>
      <LeaveDecisionSummary review={review} readiness={readiness} />
      {conflict && <LeaveBookingConflicts conflict={conflict} />}
      {openAvailability && <LeaveOpenAvailabilityList warning={openAvailability} />}
      <LeaveWarnings readiness={readiness} />
      <LinkedShiftRestorationPanel restoration={request.shift_restoration} />
      <LeaveFacts request={request} readiness={readiness} />
      {request.balance_impact && <BalanceImpact impact={request.balance_impact} />}
      {balance && <DecisionBalanceContext balance={balance} isPaid={readiness.isPaid} />}
      {request.recruiter_id ? (
        <LeaveBalancesCard
          employeeId={request.recruiter_id}
          balances={review.balances}
          onAdjusted={review.onAdjusted}
        />
      ) : null}
      <SupportingDocument request={request} />
      <ReviewRecord request={request} />
    </Stack>
  )
}
