/*
 * Looks up the staff and departments that a report may cover and puts names to their ids. Somebody
 * outside the query's choice is missing from staff, so who gives them no name or department.
 */
import type { StaffRequest } from '../business/staffRoutes'
import { byId } from '../core/lists'

/** The staff of the department, or the one employee, that a report's query names. */
export function teamOf({ rows, query }: Pick<StaffRequest, 'rows' | 'query'>) {
  // A missing or non-numeric id becomes NaN, which is falsy and therefore narrows nothing.
  const employeeId = Number(query.provider_id ?? query.employee_id ?? query.recruiter_id)
  const departmentId = Number(query.department_id)
  const staff = byId(
    rows(
      'staff',
      ({ id, department_id }) =>
        (!employeeId || id === employeeId) && (!departmentId || department_id === departmentId),
    ),
  )
  const departments = byId(rows('departments'))
  const department = (department_id?: number | null) => ({
    department_id,
    department_name: departments.get(department_id ?? 0)?.name,
  })
  const who = (recruiter_id: number) => ({
    recruiter_id,
    employee: staff.get(recruiter_id)?.full_name,
    ...department(staff.get(recruiter_id)?.department_id),
  })
  return { staff, isNarrowed: Boolean(employeeId || departmentId), department, who }
}

export type Team = ReturnType<typeof teamOf>
