/*
 * Turns shifts into cost figures: one summary, a trend over time, and rows per department and per
 * employee. Each shift first gets a rate, a cost and flags, then the chosen slice is taken, and
 * only then are shifts outside the range dropped. That order matters because overtime is judged on
 * whole weeks, which may begin before the range. The summary and the rows share one tally, so
 * their figures are comparable.
 */
import { period } from '@/core/dates/dateRange'
import { isCalendarDate } from '@/core/dates/formatDate'
import type { CostSettings } from './costSettings'
import { employeeHourlyRate } from './employeeHourlyRate'
import { byDate, type InsightInput, longWeeks, rowsBy, type ShiftFact, shiftFacts, total } from './shiftFacts'

/** A cancelled shift is neither worked nor paid; it is summed only where it, or the time off in its place, is asked for. */
const SLICES_OF_CANCELLED: readonly CostSettings['costSlice'][] = ['cancelled', 'time_off']

/**
 * The slice already matters here, before sliceOf: a cancelled shift of 12 hours at a rate of 20
 * adds 240 to the cost under 'cancelled', but nothing under 'all'. A shift without a recruiter_id
 * also has rate 0, yet it is not counted as missing one.
 */
function withCost(fact: ShiftFact, slice: CostSettings['costSlice']) {
  const rate = employeeHourlyRate(fact.employee)
  return {
    ...fact,
    rate,
    isScheduled: !fact.isCancelled || SLICES_OF_CANCELLED.includes(slice),
    cost: fact.hours * rate,
    isAssigned: !fact.isOpen && !fact.isCancelled,
    missesRate: Boolean(fact.shift.recruiter_id) && rate === 0,
  }
}

type Fact = ReturnType<typeof withCost>

const hoursOf = (facts: readonly Fact[]) => total(facts, (fact) => fact.hours)
const costOf = (facts: readonly Fact[]) => total(facts, (fact) => fact.cost)

/**
 * The parts overlap and need not add up to the cost. Cancelled shifts still count in shiftCount,
 * and a cancelled shift that is time off is in both cancelledCost and timeOffCost.
 */
function tally(facts: readonly Fact[]) {
  const scheduled = facts.filter((fact) => fact.isScheduled)
  const assigned = facts.filter((fact) => fact.isAssigned)
  const timeOff = facts.filter((fact) => fact.isTimeOff)
  return {
    shiftCount: facts.length,
    cost: costOf(scheduled),
    hours: hoursOf(scheduled),
    assignedCost: costOf(assigned),
    assignedHours: hoursOf(assigned),
    timeOffCost: costOf(timeOff),
    timeOffHours: hoursOf(timeOff),
    cancelledCost: costOf(facts.filter((fact) => fact.isCancelled)),
    openHours: hoursOf(scheduled.filter((fact) => fact.isOpen)),
    missingRateShifts: total(facts, (fact) => fact.missesRate),
  }
}

const SLICE_FLAGS = {
  assigned: 'isAssigned',
  time_off: 'isTimeOff',
  cancelled: 'isCancelled',
  open: 'isOpen',
  missing_rates: 'missesRate',
} as const

/**
 * The two early returns leave just the slices that SLICE_FLAGS has a flag for.
 */
function sliceOf(facts: Fact[], slice: CostSettings['costSlice']) {
  if (slice === 'all') return facts
  if (slice === 'overtime_exposure') return longWeeks(facts).flatMap(({ group }) => group)
  return facts.filter((fact) => fact[SLICE_FLAGS[slice]])
}

/**
 * Finds the first day of the period once per distinct date, then groups by it. A date that is no
 * calendar date, such as 'Unscheduled', stays its own group and sorts after the real dates.
 */
function trendOf(facts: readonly Fact[], groupBy: CostSettings['groupBy']) {
  const firstDayOf = (date: string) => (isCalendarDate(date) && period(groupBy)(date).from) || date
  const periods = new Map(
    rowsBy(
      facts,
      (fact) => fact.date,
      (_, date) => [date, firstDayOf(date)] as const,
    ),
  )
  return rowsBy(
    facts,
    (fact) => periods.get(fact.date) ?? '',
    (group, date) => ({ date, ...tally(group) }),
  ).sort(byDate)
}

/**
 * Rows without a rate all cost 0, so the hours decide their order.
 */
const dearestFirst = (a: ReturnType<typeof tally>, b: ReturnType<typeof tally>) => b.cost - a.cost || b.hours - a.hours

/** Scheduled hours times the employees' hourly rates: an estimate, not payroll. */
export function computeScheduleCostInsights(input: InsightInput, { groupBy, costSlice }: Omit<CostSettings, 'viewBy'>) {
  const ofWeeks = sliceOf(
    shiftFacts(input).map((fact) => withCost(fact, costSlice)),
    costSlice,
  )
  const facts = ofWeeks.filter((fact) => fact.isInRange)
  const employeeRows = rowsBy(
    facts,
    (fact) => fact.employeeKey,
    (group) => ({ name: group[0].employeeName, rate: group[0].rate, ...tally(group) }),
  )
  const departmentsRows = rowsBy(
    facts,
    (fact) => fact.departmentKey,
    (group) => ({ name: group[0].departmentName, ...tally(group) }),
  )
  // Uses the slice before the range is applied: if just the last 11 hours of a 43-hour week are in
  // range, this is still 3.
  const overtimeExposureHours = total(longWeeks(ofWeeks), ({ overtime }) => overtime)
  return {
    summary: { ...tally(facts), overtimeExposureHours },
    trend: trendOf(facts, groupBy),
    departmentsRows: departmentsRows.sort(dearestFirst),
    employeeRows: employeeRows.sort(dearestFirst),
  }
}

export type ScheduleCostInsights = ReturnType<typeof computeScheduleCostInsights>
