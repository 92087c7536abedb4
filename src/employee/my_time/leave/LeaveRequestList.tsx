/*
 * Lists the employee's leave requests as cards, with a drawer for the details of one of them. The
 * list receives the whole query result and turns it into loading rows, a failure, an empty notice
 * or the cards. Each card runs its own withdrawal, while the list holds which request is open. A
 * card only reports that its details are wanted, and closing the drawer clears that choice.
 */
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import type { UseQueryResult } from '@tanstack/react-query'
import { useState } from 'react'
import { humanizeCode } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { leaveAttachmentLabel } from '@/leave/shared/leaveAttachment'
import { formatLeaveHours } from '@/leave/shared/leaveNumbers'
import { isActiveLeave, isWithdrawableLeave, type LeaveRequest, leaveDurationLabel } from '@/leave/shared/leaveRequest'
import { RecordCard } from '../../frame/RecordCard'
import { timeStatusColor } from '../timeStatusColor'
import { LeaveDetailsDrawer } from './LeaveDetailsDrawer'
import { impactChipOf, leaveDates, leaveHoursCaption, leaveKind, payLabel } from './leaveRequestTexts'
import type { MyLeave } from './myLeave'
import { useLeaveWithdrawal, WITHDRAWAL_FAILED } from './useLeaveWithdrawal'

/**
 * The withdrawal belongs to the card and not to the list, so progress or a failure on one request
 * leaves the buttons of the others alone.
 */
function LeaveRequestCard({ request, onDetails }: { request: LeaveRequest; onDetails: () => void }) {
  // The button stays disabled after a success too, so the same request cannot be withdrawn again
  // from this card while the list still shows its old status.
  const withdrawal = useLeaveWithdrawal()
  // A request that is no longer active shows no projected balance, even if it still carries an
  // impact.
  const impact = isActiveLeave(request) ? request.balance_impact : null
  return (
    <RecordCard aria-label={`${leaveKind(request)}, ${leaveDates(request)}`}>
      <Row>
        <Typography sx={{ flex: 1, fontWeight: 700 }}>{leaveKind(request)}</Typography>
        <StatusChip color={timeStatusColor(request.status)} label={humanizeCode(request.status)} />
        <StatusChip label={payLabel(request.is_paid_leave)} />
      </Row>
      <div>
        <Muted>
          Dates: {leaveDates(request)} · Duration: {leaveDurationLabel(request.duration_mode)}
        </Muted>
        <Muted>{leaveHoursCaption(request)}</Muted>
      </div>
      {impact?.balance_managed && (
        <Row>
          <StatusChip {...impactChipOf(impact)} />
          <Muted variant="caption">Projected balance: {formatLeaveHours(impact.projected_balance_hours)}</Muted>
        </Row>
      )}
      <Chip
        size="small"
        icon={<DescriptionOutlined />}
        label={leaveAttachmentLabel(request.attachment)}
        sx={{ justifySelf: 'start', minWidth: 0 }}
      />
      {request.review_comment && <Muted>Manager comment: {request.review_comment}</Muted>}
      <FailureAlert of={withdrawal} fallback={WITHDRAWAL_FAILED} />
      <Row justify="between">
        <Button variant="outlined" onClick={onDetails}>
          Details
        </Button>
        {isWithdrawableLeave(request) && (
          <Button
            color="error"
            loading={withdrawal.isPending}
            disabled={withdrawal.isSuccess}
            onClick={() => withdrawal.run(request.id)}
          >
            Withdraw
          </Button>
        )}
      </Row>
    </RecordCard>
  )
}

/**
 * A request without an id is keyed by its place in the list, so such cards keep their state by
 * position.
 */
export function LeaveRequestList({ leave }: { leave: UseQueryResult<MyLeave> }) {
  // Holds the request as it was when clicked, not its id: a later reload of the list does not
  // change what the drawer is given.
  const [opened, setOpened] = useState<LeaveRequest>()
  // Missing before anything has loaded, but also when the leave came in one of the shapes that
  // give only blocks. The alert below then gets an error although the query itself succeeded.
  const requests = leave.data?.requests
  // True only for a first load; a later refetch leaves the cards on the screen.
  if (leave.isLoading) return <LoadingRows label="Loading your leave requests" rows={3} height={120} />

  return (
    <>
      <FailureAlert
        error={leave.error || !requests}
        fallback="Failed to load your leave requests."
        onRetry={leave.refetch}
      />
      {requests?.length === 0 && (
        <EmptyState title="No leave requests yet.">
          Submitted time-off requests will appear here with status, approved hours, manager comments, and any supporting
          document.
        </EmptyState>
      )}
      {requests?.map((request, place) => (
        <LeaveRequestCard key={request.id ?? `at-${place}`} request={request} onDetails={() => setOpened(request)} />
      ))}
      {opened && <LeaveDetailsDrawer listed={opened} onClose={() => setOpened(undefined)} />}
    </>
  )
}
