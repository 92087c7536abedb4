/*
 * Turns the flat list of shifts into one group per employee, narrows the groups by a search and
 * collects the ids left in them.
 */
import { matchesSearch } from '@/core/search'
import { byStart, type PlacedShift, placeShift } from '../../calendar/placedShift'
import { type DecoratedShift, entryLocalDate } from '../../common/decorateShift'
import type { TeamById } from '../teamQuery'

/** One employee's shifts, the earliest first. */
export interface ShiftGroup {
  /**
   * Null for the shifts that have no employee.
   */
  employeeId: number | null
  name: string
  rows: PlacedShift[]
}

/** In the order in which the employees first occur. */
export function groupByEmployee(shifts: readonly DecoratedShift[], team: TeamById): ShiftGroup[] {
  const groups = new Map<number | null, ShiftGroup>()
  for (const shift of shifts) {
    // Undefined becomes null, so that both share one group.
    const employeeId = shift.recruiter_id ?? null
    // An employee missing from the team is named by the id, as "42".
    const name = team.get(employeeId)?.name ?? String(employeeId ?? 'Unassigned')
    const group = groups.get(employeeId) ?? { employeeId, name, rows: [] }
    group.rows.push(placeShift(shift))
    groups.set(employeeId, group)
  }
  // Sorted once at the end, when each group is complete.
  for (const { rows } of groups.values()) rows.sort(byStart)
  return [...groups.values()]
}

/** Keeps the rows whose employee, date, status and note hold what is searched. */
export function searchGroups(groups: ShiftGroup[], search: string): ShiftGroup[] {
  const matches = (name: string, { shift }: PlacedShift) =>
    matchesSearch(search, name, entryLocalDate(shift), shift.status, shift.note)
  // Builds new groups, as the caller keeps the unsearched ones for the next search; emptied ones
  // drop out.
  return groups
    .map((group) => ({ ...group, rows: group.rows.filter((row) => matches(group.name, row)) }))
    .filter(({ rows }) => rows.length > 0)
}

export const shiftIdsOf = (groups: readonly ShiftGroup[]) =>
  groups.flatMap(({ rows }) => rows.map(({ shift }) => shift.id))
