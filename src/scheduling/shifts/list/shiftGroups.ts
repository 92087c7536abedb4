import { byStart, type PlacedShift, placeShift } from '../../calendar/placedShift'
import { type DecoratedShift, entryLocalDate } from '../../common/decorateShift'
import type { TeamById } from '../teamQuery'

/** One employee's shifts, the earliest first. */
export interface ShiftGroup {
  employeeId: number | null
  name: string
  rows: PlacedShift[]
}

/** In the order in which the employees first occur. */
export function groupByEmployee(shifts: readonly DecoratedShift[], team: TeamById): ShiftGroup[] {
  const groups = new Map<number | null, ShiftGroup>()
  for (const shift of shifts) {
    const employeeId = shift.recruiter_id ?? null
    const name = team.get(employeeId)?.name ?? String(employeeId ?? 'Unassigned')
    const group = groups.get(employeeId) ?? { employeeId, name, rows: [] }
    group.rows.push(placeShift(shift))
    groups.set(employeeId, group)
  }
  for (const { rows } of groups.values()) rows.sort(byStart)
  return [...groups.values()]
}

/** Keeps the rows whose employee, date, status or note holds the text. */
export function searchGroups(groups: ShiftGroup[], search: string): ShiftGroup[] {
  const text = search.trim().toLowerCase()
  if (!text) return groups
  const holds = (field?: string | null) => field?.toLowerCase().includes(text)
  const matches = ({ shift }: PlacedShift) => holds(entryLocalDate(shift)) || holds(shift.status) || holds(shift.note)
  return groups
    .map((group) => (holds(group.name) ? group : { ...group, rows: group.rows.filter(matches) }))
    .filter(({ rows }) => rows.length > 0)
}

export const shiftIdsOf = (groups: readonly ShiftGroup[]) =>
  groups.flatMap(({ rows }) => rows.map(({ shift }) => shift.id))
