// What a request does to the balance: today, and on the day on which the leave starts.

import Alert from '@mui/material/Alert'
import Typography from '@mui/material/Typography'
import { formatDate } from '@/core/dates/formatDate'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { expectedAccrualBeforeLeave, type LeaveBalance } from '../../shared/leaveBalances'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { type LeaveBalanceImpact, leaveImpactTone } from '../../shared/leaveRequest'
import { leavePolicyActionLabel } from './reviewTexts'

/**
 * The tiles appear in the order in which the caller writes the entries, and the label doubles as
 * the key. A missing figure keeps its tile, because null and undefined are passed on to the
 * formatter instead of being skipped.
 */
const HoursTiles = ({ hours }: { hours: Record<string, number | null | undefined> }) => (
  <StatGrid min={140}>
    {Object.entries(hours).map(([label, value]) => (
      <StatCard key={label} label={label} value={formatLeaveHours(value)} />
    ))}
  </StatGrid>
)

/**
 * Shows the figures as the server sent them and calculates none. The line on suggested handling
 * appears when either suggestion is a non-zero figure, and its unpaid part only when that is above
 * zero: 8 paid and 0 unpaid name the paid use alone, 4 and 4 name both.
 */
export function BalanceImpact({ impact }: { impact: LeaveBalanceImpact }) {
  // One tone colours both the policy chip and the message, so the two agree.
  const tone = leaveImpactTone(impact)
  const { paid_hours_suggested: paid, unpaid_hours_suggested: unpaid } = impact
  return (
    <SectionCard
      title="Balance impact"
      description="Approval recalculates this from the latest employee balance. Payroll formulas remain separate."
      actions={<StatusChip label={leavePolicyActionLabel(impact.policy_action)} color={tone} />}
    >
      <HoursTiles
        hours={{
          Current: impact.current_balance_hours,
          Requested: impact.requested_hours,
          Projected: impact.projected_balance_hours,
          Insufficient: impact.insufficient_hours,
        }}
      />
      {Boolean(paid || unpaid) && (
        <Typography variant="body2">
          Suggested handling: {formatLeaveHours(paid)} paid balance use
          {Number(unpaid) > 0 && `, ${formatLeaveHours(unpaid)} unpaid overage`}
        </Typography>
      )}
      {impact.message && (
        <Alert severity={tone} variant="outlined">
          {impact.message}
        </Alert>
      )}
    </SectionCard>
  )
}

/**
 * Puts today's balance beside the one expected when the leave starts. Whether the leave is paid
 * comes from the caller and not from the balance, and it decides only on the closing note; the
 * tiles stay the same either way.
 */
export function DecisionBalanceContext({ balance, isPaid }: { balance: LeaveBalance; isPaid: boolean }) {
  // Without a forecast, the empty object lets the lines below fall back one by one. A balance of
  // 24 hours then shows 24 as both usable now and available on start, while the projected
  // remainder stays without a value and the notes on eligibility and waiting period are absent. A
  // forecast of 0 hours is kept, because only null and undefined fall back.
  const future = balance.future_balance ?? {}
  return (
    <SectionCard
      title="Decision balance context"
      description="Uses the leave start date as the decision date. Balances are HR tracking, not payroll formulas."
    >
      <HoursTiles
        hours={{
          'Usable now': future.usable_now_hours ?? balance.balance_hours,
          'Expected before leave': expectedAccrualBeforeLeave(future),
          'Available on start': future.available_on_leave_start_hours ?? balance.balance_hours,
          'Projected remaining': future.projected_remaining_hours,
        }}
      />
      {future.eligibility_date && (
        <Typography variant="body2">
          Eligibility date: {formatDate(future.eligibility_date)} ·{' '}
          {future.eligible_on_leave_start ? 'Eligible on leave start' : 'Not eligible on leave start'}
        </Typography>
      )}
      {future.waiting_period_blocking && (
        <Alert severity="warning" variant="outlined">
          {future.waiting_period_message}
        </Alert>
      )}
      {!isPaid && (
        <Alert role="note" severity="info">
          This is unpaid leave. It does not deduct from paid entitlement balance, but it can still affect scheduling and
          approval records.
        </Alert>
      )}
    </SectionCard>
  )
}
