/*
 * Shows what a leave request would do to one balance before it is sent. projectionOf merges the
 * projection for the leave's start with the plain balance, and its result is spread into the chip
 * and the notes, so they all judge by the same values. The preview then words the figures by two
 * flags: isStale hides those that belong to earlier input, and isUpperEstimate marks the hours as
 * a limit. It keeps no state and asks for nothing itself.
 */
import Alert from '@mui/material/Alert'
import { formatDate } from '@/core/dates/formatDate'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { expectedAccrualBeforeLeave, type LeaveBalance, workdayHours } from '@/leave/shared/leaveBalances'
import { formatLeaveHours } from '@/leave/shared/leaveNumbers'
import { HourTiles } from './HourTiles'
import { payLabel } from './leaveRequestTexts'

/**
 * Shown for paid leave of a type without a managed balance. Unpaid leave gets the UNPAID text
 * instead, managed or not.
 */
const NOT_MANAGED = 'This leave type is not balance-managed. No balance deduction is planned.'
const UNPAID =
  'Unpaid leave does not deduct from paid entitlement balance. It still creates a leave record, can affect scheduling visibility, and may still require manager approval.'

/**
 * Fills gaps in the projection from the balance itself. With 40 hours and no future_balance,
 * available is 40 and shortage 0, while remaining stays undefined for paid leave. Unpaid leave
 * takes nothing, so its remaining equals available and its shortage is always 0.
 */
function projectionOf({ future_balance, balance_hours, eligible_now }: LeaveBalance, isPaid: boolean) {
  const future = future_balance ?? {}
  const available = future.available_on_leave_start_hours ?? balance_hours
  // Eligibility falls back in steps: the start date's answer, then the projection's for now, then
  // the balance's own.
  const isEligibleNow = future.eligible_now ?? eligible_now
  return {
    future,
    available,
    remaining: isPaid ? future.projected_remaining_hours : available,
    shortage: isPaid ? (future.shortage_hours ?? 0) : 0,
    isEligibleNow,
    isEligibleOnStart: future.eligible_on_leave_start ?? isEligibleNow,
  }
}

type Projection = ReturnType<typeof projectionOf>

/**
 * Being eligible now decides the label first. Someone who is not yet eligible but will be on the
 * start date gets a green "Eligible on start".
 */
function EligibilityChip({ isEligibleNow, isEligibleOnStart }: Projection) {
  const label = isEligibleOnStart ? 'Eligible on start' : 'Eligibility pending'
  return <StatusChip color={isEligibleOnStart ? 'success' : 'warning'} label={isEligibleNow ? 'Eligible now' : label} />
}

/**
 * The alert appears when a waiting period blocks, or when a date is known and the employee is not
 * yet eligible. The back end's message wins over the sentence built from the date.
 */
function EligibilityNotes({ future, isEligibleNow, isEligibleOnStart }: Projection) {
  const date = future.eligibility_date
  return (
    <>
      {(future.waiting_period_blocking || (date && !isEligibleNow)) && (
        <Alert role="note" severity={isEligibleOnStart ? 'info' : 'warning'}>
          {future.waiting_period_message || `You become eligible on ${date ?? NO_VALUE}.`}
        </Alert>
      )}
      {date && isEligibleNow && <Muted variant="caption">Eligibility date: {date}</Muted>}
    </>
  )
}

/**
 * An unknown accrual counts as 0, and without a positive amount the whole note is left out, even
 * if a next date is known.
 */
function AccrualNote({ future }: Projection) {
  const hours = expectedAccrualBeforeLeave(future) ?? 0
  const next = future.next_expected_accrual_date
  if (hours <= 0) return null
  return (
    <Muted>
      Expected accrual before leave starts: {formatLeaveHours(hours)}
      {next && ` · next expected accrual ${formatDate(next)}`}
    </Muted>
  )
}

interface Props {
  balance: LeaveBalance
  hours: number
  isPaid: boolean
  /** The projection is still that of the form before its last change. */
  isStale: boolean
  /** Some of the days may not count, so that the request takes these hours at most. */
  isUpperEstimate: boolean
}

export function LeaveBalancePreview({ balance, hours, isPaid, isStale, isUpperEstimate }: Props) {
  const projection = projectionOf(balance, isPaid)
  // A shortage worked out for earlier input must not raise a warning about the present one.
  const isShort = !isStale && projection.shortage > 0
  const { balance_managed: isManaged, policy_summary: policy } = balance
  // Fewer counted days mean fewer hours taken and more left. With 60 available, a paid request of
  // 40 at most reads "up to" 40 requested and "at least" 20 remaining. For unpaid leave the
  // remainder doesn't depend on the hours, so it gets no prefix.
  const [atMost, atLeast] = isUpperEstimate ? ['up to ', isPaid ? 'at least ' : ''] : ['', '']
  // Only the two projected tiles turn to "…" while stale; the requested hours are handed in
  // separately and stay visible. Zero hours show as no value.
  const tiles = [
    { label: 'Current balance', value: formatLeaveHours(balance.balance_hours) },
    { label: 'Available on start', value: isStale ? '…' : formatLeaveHours(projection.available) },
    { label: 'Requested hours', value: hours ? atMost + formatLeaveHours(hours) : NO_VALUE },
    { label: 'Projected remaining', value: isStale ? '…' : atLeast + formatLeaveHours(projection.remaining), isShort },
  ]

  return (
    <SectionCard
      title="Before you submit"
      description="This is an estimate based on current policy and your selected dates."
      aria-busy={isStale}
      sx={isShort ? { borderColor: 'warning.main' } : undefined}
    >
      <Row>
        <StatusChip label={payLabel(isPaid)} />
        {isManaged ? (
          <StatusChip color="info" label="Balance-managed" />
        ) : (
          <StatusChip color="default" label="Not balance-managed" />
        )}
        <EligibilityChip {...projection} />
      </Row>
      <HourTiles tiles={tiles} />
      {isUpperEstimate && (
        <Muted variant="caption">Weekends and other days off may not count, by your company’s rules.</Muted>
      )}
      <AccrualNote {...projection} />
      {!(isPaid && isManaged) && (
        <Alert role="note" severity="info">
          {isPaid ? NOT_MANAGED : UNPAID}
        </Alert>
      )}
      {isShort && (
        <Alert role="status" severity="warning">
          Estimated shortage: {atMost}
          {formatLeaveHours(projection.shortage)}. You can still submit unless company policy blocks this during review.
        </Alert>
      )}
      <EligibilityNotes {...projection} />
      {policy?.grant_method && (
        <Muted variant="caption">
          Policy: {humanizeCode(policy.grant_method)} · Standard workday: {workdayHours(balance)}h · Payroll formulas
          are separate.
        </Muted>
      )}
    </SectionCard>
  )
}
