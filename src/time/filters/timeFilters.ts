// The department, employee and dates by which every page of time tracking is narrowed.
import type { DateRange } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { getBrowserTimezone } from '@/core/dates/zones'
import type { Department } from '@/manager/shared/departmentsQuery'
import type { Employee } from '@/manager/shared/employee'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import type { TimeEntryParams } from '../shared/timeEntriesApi'

export interface TimeFilters extends StaffChoice {
  range: DateRange
}

export interface ListedEmployee extends Employee {
  departmentId?: number | null
  department_name?: string | null
}

export const localToday = () => todayIn(getBrowserTimezone())

export const belongsTo = (employee: ListedEmployee, departmentId: number | null) =>
  !departmentId || String(employee.department_id ?? employee.departmentId) === String(departmentId)

/** What is offered when the list of departments is empty or failed to load. */
export function departmentsNamedBy(employees: readonly ListedEmployee[]): Department[] {
  const names = new Map<number, string>()
  for (const { department_id, department_name } of employees)
    if (department_id && department_name) names.set(department_id, department_name)
  return [...names].map(([id, name]) => ({ id, name }))
}

/** The chosen employee stays chosen only if the new department is theirs, or is none. */
export function withDepartment(
  filters: TimeFilters,
  departmentId: number | null,
  employees: readonly ListedEmployee[],
) {
  const chosen = employees.find(({ id }) => id === filters.employeeId)
  const stays = !departmentId || (chosen && belongsTo(chosen, departmentId))
  return { ...filters, departmentId, employeeId: stays ? filters.employeeId : null }
}

export const paramsOf = ({ employeeId, departmentId, range }: TimeFilters): TimeEntryParams => ({
  recruiter_id: employeeId ?? undefined,
  department_id: departmentId ?? undefined,
  start_date: range.from || undefined,
  end_date: range.to || undefined,
})

/** A select's "all" is no parameter. */
export const unlessAll = <Value extends string>(value: Value | 'all') =>
  value === 'all' ? undefined : (value as Value)
