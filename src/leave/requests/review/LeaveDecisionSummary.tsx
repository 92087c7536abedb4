/*
 * Sums up in chips and cards what a decision on a leave request rests on or has led to: pay,
 * hours, balance, conflicts and payroll state. Balance figures are taken from the impact in the
 * review first and from the employee's balance where the impact is silent. Projection and shortage
 * appear only while the request is undecided, approved hours only afterwards. All of it is derived
 * from the review and the readiness handed in; nothing is loaded or changed here.
 */
import { FigureChips } from '@/analytics/shared/Chips'
import { NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { StatusColor } from '@/core/ui/StatusChip'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import type { LeaveReadiness } from '../../shared/leaveReadiness'
import { statedHours } from './LeaveRecord'
import type { LeaveReview } from './useLeaveReview'

/** What the employee has and, until it is decided, what the request would leave of it. */
function BalanceCards({ review: { isUndecided, impact, balance, balances } }: { review: LeaveReview }) {
  const future = balance?.future_balance
  // The fallback uses ?? so that a balance of 0 counts as an answer: 0 in the impact and 16 in the
  // balance show 0, not 16.
  const current = impact?.current_balance_hours ?? future?.usable_now_hours ?? balance?.balance_hours
  const projected = impact?.projected_balance_hours ?? future?.projected_remaining_hours
  // Above 0 the card turns to the error tone. A missing shortage becomes NaN or 0 in that
  // comparison, which fails, so the tone stays at its default.
  const shortage = impact?.insufficient_hours ?? future?.shortage_hours

  /** A figure is 0 only once the balances have said nothing else. */
  const figure = (hours: number | null | undefined, tone?: StatusColor) =>
    typeof hours === 'number' || balances.isSuccess
      ? { value: formatLeaveHours(hours), tone }
      : { value: balances.isLoading ? '…' : NO_VALUE }

  return (
    <>
      <StatCard label="Current balance" {...figure(current)} />
      {isUndecided && (
        <>
          <StatCard label="Projected balance" {...figure(projected, Number(projected) < 0 ? 'warning' : 'default')} />
          <StatCard label="Shortage" {...figure(shortage, Number(shortage) > 0 ? 'error' : 'default')} />
        </>
      )}
    </>
  )
}

export function LeaveDecisionSummary({ review, readiness }: { review: LeaveReview; readiness: LeaveReadiness }) {
  const { request, isUndecided, impact, balance, balances, conflict, openAvailability } = review
  const isManaged = impact?.balance_managed || balance?.balance_managed
  // Until the impact or the balances are there, neither balance chip is shown. Otherwise a request
  // would read "Not balance-managed" merely because its balance is still loading.
  const isKnown = Boolean(impact) || balances.isSuccess
  // A warning kept on the request itself counts as much as the one in the review, so the chip can
  // appear when openAvailability is empty.
  const isAvailabilityOpen = Boolean(
    openAvailability || request.availability_warning || request.availability_warning_message,
  )

  return (
    <SectionCard
      title="Decision summary"
      description="Review the operational impact before changing approval status."
      sx={conflict && { borderColor: 'error.main' }}
    >
      <FigureChips
        items={[
          readiness.payLabel,
          isKnown && (isManaged ? ['Balance-managed', 'info'] : 'Not balance-managed'),
          Boolean(conflict) && ['Booked appointment conflict', 'error'],
          isAvailabilityOpen && ['Availability still open', 'warning'],
        ]}
      />
      <StatGrid min={200}>
        <StatCard label="Requested hours" value={statedHours(readiness.requestedHours)} />
        {!isUndecided && (
          <StatCard
            label="Approved hours"
            value={statedHours(readiness.approvedHours)}
            tone={readiness.approvedHours ? 'success' : 'warning'}
          />
        )}
        <BalanceCards review={review} />
        {readiness.status === 'approved' && (
          <StatCard
            label="Payroll readiness"
            value={<span style={{ fontSize: '0.875rem' }}>{readiness.payrollLabel}</span>}
            tone={readiness.payrollColor}
          />
        )}
      </StatGrid>
    </SectionCard>
  )
}
