import { addDays } from '@/core/dates/formatDate'
import type { Employee } from '@/manager/shared/employee'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import type { MasterEvent } from './widgetsApi'

/** The events of the chosen employee, else of the chosen department's employees, else all. */
export function eventsOfStaff(
  events: MasterEvent[],
  { departmentId, employeeId }: StaffChoice,
  employees: Pick<Employee, 'id' | 'department_id'>[],
) {
  if (!departmentId && !employeeId) return events
  const members = employees.filter(({ department_id }) => String(department_id) === String(departmentId))
  const ids = new Set((employeeId ? [employeeId] : members.map(({ id }) => id)).map(String))
  return events.filter(({ recruiter_id }) => ids.has(String(recruiter_id)))
}

/** The calendar lays out whatever it is given, so it gets only the days on screen; a day more covers every zone. */
export function eventsNear(events: MasterEvent[], range: { from: string; to: string }) {
  const [first, last] = [addDays(range.from, -1), addDays(range.to, 1)]
  return events.filter(({ start, end }) => start?.slice(0, 10) <= last && (end || start).slice(0, 10) >= first)
}
