/*
 * Turns shifts and clock data into coverage figures: a summary, rows per day, department,
 * employee, leave type and template, and a short list of what presses most. Shifts in range get
 * extra flags and are then grouped several ways through one tally. Long weeks are instead found
 * among all the shifts given, so that a week cut by the range keeps its full hours. The list of
 * pressures reuses the sorted departments, weeks and days, so it depends on their order.
 */
import { formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { hoursText } from '../shared/insightTexts'
import { isOvertimeRisk, shiftTemplateName } from '../shared/shift'
import { scheduledHours } from '../shared/shiftTimes'
import type { ClockData } from '../shifts/useShiftSchedule'
import { byDate, type InsightInput, longWeeks, rowsBy, type ShiftFact, shiftFacts, total } from './shiftFacts'

/**
 * Assigned goes by the status alone here, while the cost figures take a shift as assigned when it
 * is neither open nor cancelled.
 */
const COVERED_STATUSES = ['assigned', 'accepted', 'in_progress', 'completed']
const MOST_PRESSURE_ROWS = 8

interface PressureRow {
  label: string
  value: number
  text: string
  help: string
}

/**
 * Joins a shift with its clock data by the id as a string, since both maps have string keys. A
 * shift without an entry still gets its flags from its own fields, and it is in progress as soon
 * as one of the three sources says so.
 */
function withSignals(fact: ShiftFact, clock: ClockData) {
  const { shift, status } = fact
  const entry = clock.entries.get(String(shift.id))
  return {
    ...fact,
    isAssigned: COVERED_STATUSES.includes(status),
    missesBreak: Boolean(entry?.break_non_compliant || entry?.break_missing_minutes || shift.break_missing_minutes),
    isInProgress: [clock.roster.get(String(shift.id))?.status, entry?.status, status].includes('in_progress'),
    isRestorable: Boolean(shift.shift_restoration?.restorable || shift.restored_from_leave),
  }
}

type Fact = ReturnType<typeof withSignals>

/** A shift can count in several of these. */
const tally = (facts: readonly Fact[]) => ({
  scheduled: facts.length,
  hours: total(facts, (fact) => scheduledHours(fact.shift)),
  timeOffHours: total(facts, (fact) => fact.isTimeOff && fact.hours),
  assigned: total(facts, (fact) => fact.isAssigned),
  open: total(facts, (fact) => fact.isOpen),
  cancelled: total(facts, (fact) => fact.isCancelled),
  timeOff: total(facts, (fact) => fact.isTimeOff),
  cancelledOrTimeOff: total(facts, (fact) => fact.isCancelled || fact.isTimeOff),
  overtimeRisk: total(facts, (fact) => isOvertimeRisk(fact.shift)),
  missingBreak: total(facts, (fact) => fact.missesBreak),
  inProgress: total(facts, (fact) => fact.isInProgress),
  restoredOrRestorable: total(facts, (fact) => fact.isRestorable),
})

type NamedTally = ReturnType<typeof tally> & { name: string }
type LongWeek = ReturnType<typeof longWeeks>[number]

const mostShiftsFirst = (a: NamedTally, b: NamedTally) => b.scheduled - a.scheduled

/**
 * The empty label makes rowsBy leave out shifts that are not time off.
 */
const leaveLabel = ({ isTimeOff, shift }: Fact) =>
  isTimeOff ? shift.leave_display_label || shift.leave_type || 'Time off' : ''

/**
 * Each kind keeps the order it comes in: departments with the most shifts first, then the longest
 * weeks, then the earliest days.
 */
function pressureOf(departments: NamedTally[], weeks: LongWeek[], days: NamedTally[]): PressureRow[] {
  const uncovered = (rows: NamedTally[], text: (open: number) => string, help: string) =>
    rows
      .filter(({ open }) => open > 0)
      .map(({ name, open }): PressureRow => ({ label: name, value: open, text: text(open), help }))
  const overloaded = weeks.map(
    ({ name, week, hours }): PressureRow => ({
      label: name,
      value: hours,
      text: hoursText(hours),
      help: `High scheduled workload in the week of ${formatDate(week)}.`,
    }),
  )
  // The cut comes after joining, so the kinds at the front win: with 6 departments and 3 long
  // weeks, two weeks are shown and no day.
  return [
    ...uncovered(departments, (open) => countOf(open, 'open shift'), 'Department has uncovered scheduling work.'),
    ...overloaded,
    ...uncovered(days, (open) => `${open} open`, 'Day has uncovered shifts.'),
  ].slice(0, MOST_PRESSURE_ROWS)
}

/** Coverage, workload and warning signals of the shifts that the page shows. */
export function computeShiftInsights(input: InsightInput, clock: ClockData) {
  const ofWeeks = shiftFacts(input)
  const facts = ofWeeks.filter((fact) => fact.isInRange).map((fact) => withSignals(fact, clock))
  // Groups by the key but shows the name of the group's first shift, so two departments of the
  // same name stay apart. Without nameOf the key itself is the name.
  const rows = (keyOf: (fact: Fact) => string, nameOf = keyOf): NamedTally[] =>
    rowsBy(facts, keyOf, (group) => ({ name: nameOf(group[0]), ...tally(group) }))

  // The date is kept as the name as well, because pressureOf labels its rows by name.
  const trend = rows((fact) => fact.date)
    .map((row) => ({ ...row, date: row.name }))
    .sort(byDate)
  const departmentsRows = rows(
    (fact) => fact.departmentKey,
    (fact) => fact.departmentName,
  ).sort(mostShiftsFirst)
  const employeeRows = rows(
    (fact) => fact.employeeKey,
    (fact) => fact.employeeName,
  ).sort((a, b) => b.hours - a.hours)
  // Takes the shifts from before the range filter; the filtered ones would make a week at the edge
  // look shorter than it is.
  const overtimeWeeks = longWeeks(ofWeeks).sort((a, b) => b.hours - a.hours)
  return {
    summary: tally(facts),
    trend,
    departmentsRows,
    employeeRows,
    overtimeWeeks,
    leaveRows: rows(leaveLabel).sort(mostShiftsFirst),
    templateRows: rows(({ shift }) => shiftTemplateName(shift)).sort(mostShiftsFirst),
    pressureRows: pressureOf(departmentsRows, overtimeWeeks, trend),
  }
}

export type ShiftInsights = ReturnType<typeof computeShiftInsights>
