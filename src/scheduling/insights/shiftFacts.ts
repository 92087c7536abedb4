// What both insight tabs need to know of each shift.
import { period } from '@/core/dates/dateRange'
import type { Department } from '@/manager/shared/departmentsQuery'
import { type DecoratedShift, entryLocalDate } from '../common/decorateShift'
import { isTimeOffShift, shiftStatus } from '../shared/shift'
import { scheduledHours, shiftHours } from '../shared/shiftTimes'
import { type ShiftFilters, startsWithin } from '../shifts/shiftFilters'
import type { TeamById } from '../shifts/teamQuery'

export interface InsightInput {
  /** Of whole weeks. */
  shifts: readonly DecoratedShift[]
  filters: Pick<ShiftFilters, 'range'>
  team: TeamById
  departments: readonly Department[]
}

const OPEN_STATUSES = ['open', 'unassigned', 'pending']

/** Leaves out the deleted ones. */
export function shiftFacts({ shifts, filters, team, departments }: InsightInput) {
  const isInRange = startsWithin(filters.range)
  const departmentNames = new Map(departments.map(({ id, name }) => [id, name]))
  return shifts
    .filter((shift) => shift.status !== 'deleted')
    .map((shift) => {
      const status = shiftStatus(shift)
      const employee = team.get(shift.recruiter_id)
      const name =
        employee?.name || shift.recruiter_name || (shift.recruiter_id ? `Employee ${shift.recruiter_id}` : 'Unassigned')
      const departmentId = shift.department_id || employee?.department_id || 0
      return {
        shift,
        isInRange: isInRange(shift),
        status,
        employee,
        date: entryLocalDate(shift) || 'Unscheduled',
        hours: shiftHours(shift),
        isCancelled: status === 'cancelled',
        isTimeOff: isTimeOffShift(shift),
        isOpen: !shift.recruiter_id || OPEN_STATUSES.includes(status),
        employeeKey: String(shift.recruiter_id || name),
        employeeName: name,
        departmentKey: String(departmentId || 'unassigned'),
        departmentName:
          shift.department_name || departmentNames.get(departmentId) || employee?.department_name || 'Unassigned',
      }
    })
}

export type ShiftFact = ReturnType<typeof shiftFacts>[number]

/** One row for each key, in the order in which the keys first occur. Facts without a key are left out. */
export function rowsBy<Fact, Row>(
  facts: readonly Fact[],
  keyOf: (fact: Fact) => string,
  rowOf: (group: [Fact, ...Fact[]], key: string) => Row,
) {
  const groups = new Map<string, [Fact, ...Fact[]]>()
  for (const fact of facts) {
    const key = keyOf(fact)
    const group = groups.get(key)
    if (group) group.push(fact)
    else if (key) groups.set(key, [fact])
  }
  return [...groups].map(([key, group]) => rowOf(group, key))
}

const FULL_WEEK = 40

/** Where an employee has more than a full week's hours between a Monday and the Sunday after it. */
export function longWeeks<Fact extends ShiftFact>(facts: readonly Fact[]) {
  const weeks = new Map(
    rowsBy(
      facts,
      ({ date }) => date,
      (_, date) => [date, period('week')(date).from] as const,
    ),
  )
  return rowsBy(
    facts,
    ({ shift, date }) => (shift.recruiter_id ? `${shift.recruiter_id} ${weeks.get(date)}` : ''),
    (group) => {
      const hours = total(group, ({ shift }) => scheduledHours(shift))
      // To the minute: a sum of thirds is never quite 40.
      const overtime = Math.round((hours - FULL_WEEK) * 60) / 60
      return { group, hours, overtime, name: group[0].employeeName, week: weeks.get(group[0].date) }
    },
  ).filter(({ overtime }) => overtime > 0)
}

/** Adds up numbers, or counts the rows of which something is true. */
export const total = <Row>(rows: readonly Row[], of: (row: Row) => number | boolean) =>
  rows.reduce((sum, row) => sum + Number(of(row)), 0)

export const byDate = (a: { date: string }, b: { date: string }) => (a.date < b.date ? -1 : 1)
