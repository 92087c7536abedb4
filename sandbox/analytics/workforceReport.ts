/*
 * Reports what the work and paid leave of a team cost in a window, and who is near or over the
 * weekly hours. Shifts and leave both become Cost rows, one for each shift or day of leave, which
 * a single function sums for whatever grouping is asked. Shifts are read from the Monday before
 * the window, because overtime depends on the whole week, and the rows are cut to the window
 * afterwards. The same shifts and leave then go to leaveReadiness.
 */
import type { WorkforceAnalytics } from '@/analytics/shared/workforce'
import { countedDays, leaveHoursIn, type StoredLeave, type StoredShift, workedHours } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { holidayCountry, isHoliday, overtimeHours, WEEKLY_HOURS } from '../business/timeRecords'
import { groupBy, round, sum } from '../core/lists'
import { mondayOf } from '../core/zoneDay'
import { signalFinder } from '../time/signals'
import { isPaidLeave, leaveReadiness } from './leaveReadiness'
import { type Team, teamOf } from './team'
import { highestFirst } from './trade'
import { windowOf } from './window'

/** Of overtime, and of work on a holiday. */
const PREMIUM = 1.5
/** From this share of the weekly hours on, somebody is close to overtime. */
const CLOSE = 0.9

/** A worked shift or a paid leave, and what it costs. */
interface Cost {
  recruiter_id: number
  date: string
  /**
   * 1 for a shift and 0 for a day of leave, so that a plain sum counts the shifts.
   */
  shifts: number
  hours: number
  /**
   * A part of hours, not an addition to them.
   */
  overtime: number
  leave: number
  rate: number
  /** What an ordinary hour costs, in hours' pay. */
  factor: number
}

function shiftCosts(shifts: StoredShift[], { staff }: Team): Cost[] {
  return [...groupBy(shifts, ({ recruiter_id }) => recruiter_id ?? 0)].flatMap(([recruiter_id, own]) => {
    const member = staff.get(recruiter_id)
    const country = holidayCountry(member)
    // Worked out over all shifts of the person at once, since a single shift does not show how
    // full its week is.
    const overtime = overtimeHours(country, own)
    return own.map((shift) => ({
      recruiter_id,
      date: shift.date,
      shifts: 1,
      hours: workedHours(shift),
      overtime: overtime.get(shift.id) ?? 0,
      leave: 0,
      rate: member?.hourly_rate ?? 0,
      factor: isHoliday(country, shift) ? PREMIUM : 1,
    }))
  })
}

/**
 * Spreads the leave's hours evenly over its counted days, so that cutting to the window keeps the
 * right share: 24 hours over 3 days give 8 a day. Without counted days there are no rows, and
 * nothing is divided by zero.
 */
function leaveCosts(leave: StoredLeave, { staff }: Team): Cost[] {
  const days = countedDays(leave)
  return days.map((date) => ({
    recruiter_id: leave.recruiter_id,
    date,
    shifts: 0,
    hours: 0,
    overtime: 0,
    leave: leaveHoursIn(leave) / days.length,
    rate: staff.get(leave.recruiter_id)?.hourly_rate ?? 0,
    factor: 1,
  }))
}

function totalsOf(costs: Cost[]) {
  const total = (of: (cost: Cost) => number) => round(sum(costs, of))
  // Overtime is taken out of the ordinary hours before it is paid at the premium. At a rate of 20,
  // 10 hours with 2 of overtime cost 8 × 20 + 2 × 20 × 1.5 = 220. The holiday factor applies to
  // the ordinary hours only, so the two premiums do not multiply.
  const pay = {
    regular_pay: total(({ hours, overtime, rate, factor }) => (hours - overtime) * rate * factor),
    overtime_pay: total(({ overtime, rate }) => overtime * rate * PREMIUM),
    paid_leave_cost: total(({ leave, rate }) => leave * rate),
  }
  return {
    ...pay,
    total_cost: round(pay.regular_pay + pay.overtime_pay + pay.paid_leave_cost),
    worked_hours: total(({ hours }) => hours),
    worked_shifts: total(({ shifts }) => shifts),
    overtime_hours: total(({ overtime }) => overtime),
    paid_leave_hours: total(({ leave }) => leave),
    employees: new Set(costs.filter(({ shifts }) => shifts).map(({ recruiter_id }) => recruiter_id)).size,
  }
}

export function workforceReport(request: StaffRequest): WorkforceAnalytics {
  const window = windowOf(request)
  const team = teamOf(request)
  // Shifts without a punch_out or with the status rejected are left out, as are those of people
  // outside the team.
  const sinceMonday = request.rows(
    'shifts',
    ({ recruiter_id, date, status, punch_out }) =>
      punch_out &&
      status !== 'rejected' &&
      team.staff.has(recruiter_id ?? 0) &&
      date >= mondayOf(window.from) &&
      date <= window.to,
  )
  const worked = sinceMonday.filter(({ date }) => window.holdsDate(date))
  // Any overlap with the window is enough, and each status is kept because the readiness figures
  // also count pending and cancelled leave.
  const leave = request.rows(
    'leave_requests',
    (one) => team.staff.has(one.recruiter_id) && one.start_date <= window.to && one.end_date >= window.from,
  )
  const ofWeeks = shiftCosts(sinceMonday, team)
  const ofLeave = leave.filter(isPaidLeave).flatMap((one) => leaveCosts(one, team))
  const costs = [...ofWeeks, ...ofLeave].filter(({ date }) => window.holdsDate(date))

  const totals = totalsOf(costs)
  const byBucket = window.bucketed(costs, ({ date }) => date)
  const signalsOf = signalFinder(request, { start_date: window.from, end_date: window.to })
  // Uses the rows from before the cut, so the first week is judged with its days ahead of the
  // window.
  const weeks = [...groupBy(ofWeeks, ({ recruiter_id, date }) => `${recruiter_id} ${mondayOf(date)}`)].map(
    ([key, some]) => {
      const [id, monday] = key.split(' ')
      // Holidays lead to no overtime.
      const hours = totalsOf(some.filter(({ factor }) => factor === 1)).worked_hours
      // "close" holds only once overtime_risk has dropped the weeks under 90% of the threshold.
      // Exactly the threshold is still "close".
      return {
        ...team.who(Number(id)),
        week: `Week of ${monday}`,
        hours,
        threshold: WEEKLY_HOURS,
        status: hours > WEEKLY_HOURS ? 'overtime' : 'close',
      }
    },
  )
  const dearestFirst = <Row extends { total_cost: number }>(rows: Row[]) =>
    highestFirst(rows, ({ total_cost }) => total_cost)

  return {
    kpis: { ...totals, estimated_labor_cost: totals.total_cost, employees_worked: totals.employees },
    payroll_readiness: {
      pending_time_approvals: worked.filter(({ status }) => status === 'completed').length,
      pending_leave_requests: leave.filter(({ status }) => status === 'pending').length,
      anomaly_count: worked.filter((shift) => Object.values(signalsOf(shift)).includes(true)).length,
    },
    series: (costs.length ? window.buckets : []).map((bucket) => {
      // An empty bucket gives zeros, so the chart has no gaps, but without any costs the whole
      // series stays empty.
      const { total_cost, ...figures } = totalsOf(byBucket.get(bucket.bucket_start) ?? [])
      return { ...bucket, ...figures, labor_cost: total_cost }
    }),
    overtime_risk: highestFirst(
      weeks.filter(({ hours }) => hours >= WEEKLY_HOURS * CLOSE),
      ({ hours }) => hours,
    ),
    department_breakdown: dearestFirst(
      [...groupBy(costs, (cost) => team.who(cost.recruiter_id).department_id)].map(([id, some]) => ({
        ...team.department(id),
        ...totalsOf(some),
      })),
    ),
    employee_breakdown: dearestFirst(
      [...groupBy(costs, (cost) => cost.recruiter_id)].map(([id, some]) => ({
        ...team.who(id),
        ...totalsOf(some),
        hourly_rate: some[0]?.rate,
      })),
    ),
    leave_readiness: leaveReadiness(leave, worked, team, window, request),
  }
}
