// What a period earns each employee: one calculation behind the dry run and the posting.
import { daysBetween } from '@/core/dates/formatDate'
import type { AccrualScope } from '@/leave/common/leaveAccrualsApi'
import type { AccrualFrequency } from '@/leave/settings/policies/balancePolicy'
import { type BalancePolicy, leavePoliciesOf } from '../../business/leavePolicies'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { round } from '../../core/lists'
import { refuse } from '../../core/session'
import {
  type Account,
  accountRow,
  accountsIn,
  calendarDay,
  leaveTypeOf,
  optionalDate,
  type Period,
  periodUntil,
} from './postingScope'

/**
 * Used to count how many cycles a period holds, not to split a yearly amount.
 */
const CYCLES_A_YEAR = { none: 0, weekly: 52, biweekly: 26, semimonthly: 24, monthly: 12, annually: 1 }
/**
 * Weeks therefore begin on Mondays, and two-week cycles are counted from this very day. Moving it
 * by one week would shift every biweekly period.
 */
const A_MONDAY = '2024-01-01'

/** The accrual period in which a date lies. */
export function cycleOf(frequency: AccrualFrequency, date: string): Period {
  const day = calendarDay(date)
  const [month, year] = [day.startOf('month'), day.startOf('year')]
  if (frequency === 'weekly' || frequency === 'biweekly') {
    const days = frequency === 'weekly' ? 7 : 14
    // 17 January 2024 is 16 days on: floor(16 / 14) x 14 = 14, so its biweekly cycle starts on the
    // 15th. Rounding down also serves earlier dates: 31 December 2023 is at -1, which gives -14
    // and a start on 18 December.
    const start = calendarDay(A_MONDAY).plus({ days: Math.floor(daysBetween(A_MONDAY, date) / days) * days })
    return periodUntil(start, start.plus({ days }))
  }
  if (frequency === 'annually') return periodUntil(year, year.plus({ years: 1 }))
  const [middle, next] = [month.set({ day: 16 }), month.plus({ months: 1 })]
  // Monthly ends up here, and so does "none", which still needs some period to show although it
  // earns nothing.
  if (frequency !== 'semimonthly') return periodUntil(month, next)
  // The 15th belongs to the first half, the 16th opens the second.
  return day < middle ? periodUntil(month, middle) : periodUntil(middle, next)
}

function periodAskedFor({ body, today }: StaffRequest<AccrualScope>, frequency: AccrualFrequency): Period {
  const [start, end, asOf] = [body.period_start, body.period_end, body.as_of_date].map(optionalDate)
  // The first date given picks the cycle, and the cycle fills in whichever end is missing. On a
  // monthly policy, a start of 10 March alone gives 10 to 31 March. The refusal below can thus
  // arise only when both ends were sent.
  const cycle = cycleOf(frequency, start ?? end ?? asOf ?? today)
  const period = { period_start: start ?? cycle.period_start, period_end: end ?? cycle.period_end }
  return period.period_start <= period.period_end ? period : refuse(400, 'The period cannot end before it starts.')
}

/**
 * Returns the first reason that applies, so the order decides what the employee's row shows: the
 * policy's own settings, then the hire date, then earlier postings. Someone hired on the last day
 * of the period still earns it.
 */
function obstacleOf(policy: BalancePolicy, { member, entries }: Account, period: Period) {
  if (!policy.accrual_enabled) return 'accrual_disabled'
  if (policy.accrual_frequency === 'none') return 'accrual_frequency_none'
  if (!policy.accrual_rate) return 'accrual_rate_zero'
  if (member.hire_date > period.period_end) return 'no_current_period_entitlement'
  // Under another key too: a department's month is not earned again when everybody's is posted.
  const isPosted = entries.some(
    ({ source_type, period_start = '', period_end = '' }) =>
      source_type === 'accrual' && period_start <= period.period_end && period.period_start <= period_end,
  )
  // Any overlap counts, not just equal periods: once all of March is posted, 10 to 31 March is
  // refused as well.
  return isPosted ? 'already_posted' : null
}

export function accrualRow(policy: BalancePolicy, account: Account, period: Period) {
  // Both ends count, hence the added day: 1 to 31 March is 31 days.
  const days = daysBetween(period.period_start, period.period_end) + 1
  // On a monthly policy, 31 days give 31 x 12 / 365 = 1.02, so 1 cycle, and 90 days give 2.96, so
  // 3. A single week gives 0.23 and would round to 0, but is raised to one full cycle.
  const cycles = Math.max(1, Math.round((days * CYCLES_A_YEAR[policy.accrual_frequency]) / 365))
  const obstacle = obstacleOf(policy, account, period)
  const earned = obstacle ? 0 : round(policy.accrual_rate * cycles)
  // Without a maximum the room is unlimited. A balance already above it has room 0, so nothing is
  // added and nothing taken away.
  const room = Math.max(0, (policy.max_balance_hours ?? Number.POSITIVE_INFINITY) - account.hours)
  // With a maximum of 40, a balance of 38 and 4 hours earned, the room is 2: 2 hours are proposed,
  // 2 are capped, and the projected balance is 40.
  const proposed = round(Math.min(earned, room))
  // A row that adds nothing is kept and says why. Without an obstacle, the reason given is the
  // cap.
  return {
    ...accountRow(account, policy.leave_type),
    proposed_accrual_hours: proposed,
    projected_balance_hours: round(account.hours + proposed),
    max_balance_hours: policy.max_balance_hours,
    max_balance_applied: proposed < earned,
    capped_amount: round(earned - proposed),
    skipped: !proposed,
    skip_reason: proposed ? null : (obstacle ?? 'cap_already_reached'),
  }
}

export type AccrualRow = ReturnType<typeof accrualRow>

/**
 * Reads one policy and one period for the whole company and applies them to each account in scope.
 * It writes nothing; posting the rows is up to the caller.
 */
export function accrualsFor(backend: Backend, request: StaffRequest<AccrualScope>) {
  const leave_type = leaveTypeOf(request.body)
  const policy = leavePoliciesOf(backend, request.company.id, leave_type).balance
  const period = periodAskedFor(request, policy.accrual_frequency)
  return { leave_type, ...period, rows: accountsIn(request).map((account) => accrualRow(policy, account, period)) }
}
