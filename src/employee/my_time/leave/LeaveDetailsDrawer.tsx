/*
 * Shows one leave request in a drawer, with its hours, balance impact, document and review, and
 * offers to withdraw it. The details query and the listed row are merged into a single `request`,
 * from which all the parts below read, so they change over together. One withdrawal action drives
 * the button, the busy state and the failure notice. Whether the request is still active decides
 * if payroll and balance parts appear.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { resolveTimezone } from '@/core/dates/zones'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { formatLeaveHours, type Hours } from '@/leave/shared/leaveNumbers'
import {
  isActiveLeave,
  isWithdrawableLeave,
  type LeaveBalanceImpact,
  type LeaveRequest,
  leaveDurationLabel,
  leaveImpactTone,
} from '@/leave/shared/leaveRequest'
import { timeStatusColor } from '../timeStatusColor'
import { HourTiles } from './HourTiles'
import { LeaveDocumentCard } from './LeaveDocumentCard'
import { impactChipOf, leaveDates, leaveKind, payLabel } from './leaveRequestTexts'
import { leaveDetailsQuery } from './myLeaveApi'
import { useLeaveWithdrawal, WITHDRAWAL_FAILED } from './useLeaveWithdrawal'

const factsSx = { typography: 'body2' }

/**
 * Zero, null and text that is no number all show as no value. The original is printed rather than
 * the number, so "8.00" stays "8.00h".
 */
const hoursOrNone = (hours?: Hours | null) => (Number(hours) ? `${hours}h` : NO_VALUE)
/**
 * Turns the date-and-time form of an input into readable text: "2024-05-01T09:30" becomes
 * "2024-05-01 09:30". A missing result becomes NO_VALUE, so this never gives an empty text.
 */
const moment = (timestamp?: string | null) =>
  isoToZonedInput(timestamp, resolveTimezone()).replace('T', ' ') || NO_VALUE

/**
 * Zero approved hours are treated like missing ones: both show no value and bring up the caption
 * below the facts.
 */
function RequestFacts({ request }: { request: LeaveRequest }) {
  const { start_time, end_time, approved_hours } = request
  // One known time is enough for the line, and the other side then shows NO_VALUE. With neither
  // time, the fact gets no text of its own.
  return (
    <SectionCard sx={factsSx}>
      <Facts>
        <Fact label="Dates:">{leaveDates(request)}</Fact>
        <Fact label="Duration:">{leaveDurationLabel(request.duration_mode)}</Fact>
        <Fact label="Time:">{(start_time || end_time) && `${start_time ?? NO_VALUE} – ${end_time ?? NO_VALUE}`}</Fact>
        <Fact label="Requested hours:">{hoursOrNone(request.requested_hours)}</Fact>
        <Fact label="Approved hours:">{hoursOrNone(approved_hours)}</Fact>
        <Fact label="Reason:">{request.reason || NO_VALUE}</Fact>
      </Facts>
      {!Number(approved_hours) && (
        <Muted variant="caption">Approved hours may stay blank until a manager reviews or confirms the request.</Muted>
      )}
    </SectionCard>
  )
}

/**
 * The insufficient hours go through Number(), so null or a missing value shows no line and only a
 * positive amount does. The message is independent of that and takes its severity from the impact
 * as a whole.
 */
const ImpactCard = ({ impact }: { impact: LeaveBalanceImpact }) => (
  <SectionCard
    title="Balance impact"
    description="This is HR balance tracking only. Payroll status is handled separately by manager review."
    actions={<StatusChip {...impactChipOf(impact)} />}
  >
    <HourTiles
      tiles={[
        { label: 'Current balance', value: formatLeaveHours(impact.current_balance_hours) },
        { label: 'Requested', value: formatLeaveHours(impact.requested_hours) },
        { label: 'Projected', value: formatLeaveHours(impact.projected_balance_hours) },
      ]}
    />
    {Number(impact.insufficient_hours) > 0 && (
      <Muted>Insufficient balance: {formatLeaveHours(impact.insufficient_hours)}</Muted>
    )}
    {impact.message && (
      <Alert role="note" severity={leaveImpactTone(impact)}>
        {impact.message}
      </Alert>
    )}
  </SectionCard>
)

/**
 * The first four facts show a placeholder when empty. Withdrawal and cancellation pass their empty
 * value on instead, which is why they are tested before `moment`: it would turn a missing
 * timestamp into NO_VALUE.
 */
const ReviewFacts = ({ request }: { request: LeaveRequest }) => (
  <SectionCard sx={factsSx}>
    <Facts>
      <Fact label="Manager comment:">{request.review_comment || NO_VALUE}</Fact>
      <Fact label="Reviewed by:">{request.reviewer_name || NO_VALUE}</Fact>
      <Fact label="Reviewed at:">{moment(request.reviewed_at)}</Fact>
      <Fact label="Submitted:">{moment(request.created_at)}</Fact>
      <Fact label="Withdrawn:">{request.withdrawn_at && moment(request.withdrawn_at)}</Fact>
      <Fact label="Cancelled:">{request.cancelled_at && moment(request.cancelled_at)}</Fact>
      <Fact label="Cancel reason:">{request.cancel_reason}</Fact>
    </Facts>
  </SectionCard>
)

/** Shows the list's row at once, and the back end's fuller one when it comes. */
export function LeaveDetailsDrawer({ listed, onClose }: { listed: LeaveRequest; onClose: () => void }) {
  // The listed row also stays when the details can't be loaded; no error is shown for that.
  const request = useQuery(leaveDetailsQuery(listed.id)).data ?? listed
  // On success the drawer closes through onClose. On failure it stays open, shows the notice and
  // leaves the button there for another try.
  const withdrawal = useLeaveWithdrawal()
  // Guards the payroll chip, the payroll note and the impact card, so that a request which is no
  // longer active doesn't show them even if its fields are still filled.
  const isActive = isActiveLeave(request)
  return (
    <DetailDrawer
      title="Leave request details"
      subtitle={leaveKind(request)}
      width={420}
      closeLabel="Close leave details"
      isBusy={withdrawal.isPending}
      onClose={onClose}
      notice={<FailureAlert of={withdrawal} fallback={WITHDRAWAL_FAILED} />}
      actions={
        isWithdrawableLeave(request) && (
          <Button
            fullWidth
            size="large"
            variant="outlined"
            color="error"
            loading={withdrawal.isPending}
            onClick={() => withdrawal.run(request.id, { onSuccess: onClose })}
          >
            Withdraw request
          </Button>
        )
      }
    >
      <Row>
        <StatusChip color={timeStatusColor(request.status)} label={humanizeCode(request.status)} />
        <StatusChip label={payLabel(request.is_paid_leave)} />
        {isActive && request.payroll_ready && <StatusChip color="success" label="Ready for payroll" />}
      </Row>
      {isActive && (
        <Alert role="note" severity="info">
          Ready for payroll means your manager has confirmed the approved hours for payroll. Uploading a supporting
          document does not change approval or payroll status.
        </Alert>
      )}
      <RequestFacts request={request} />
      {isActive && request.balance_impact && <ImpactCard impact={request.balance_impact} />}
      <LeaveDocumentCard request={request} />
      <ReviewFacts request={request} />
    </DetailDrawer>
  )
}
