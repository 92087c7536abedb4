import type { Employee } from '@/manager/shared/employee'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import { placeOnClock } from '@/scheduling/shared/slot_calendar/slotDay'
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

/** The events whose start can be read, with their places on the calendar. */
export const timedEvents = (events: MasterEvent[], zone: string) =>
  events.map((event) => ({ ...event, ...placeOnClock(event, zone) })).filter(({ startMs }) => startMs)
