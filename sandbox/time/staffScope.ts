/*
 * Narrows records to the employees a request asks about and pairs each with its staff member for a
 * view.
 */
import type { StaffMember } from '../business/staff'
import type { StaffRequest } from '../business/staffRoutes'
import { byId } from '../core/lists'

/** Gives the views of those records whose employee passes the request's employee and department filters. */
export function staffScope({ query, rows }: StaffRequest) {
  // A missing filter becomes NaN, which is falsy like 0 and so lets everyone pass.
  const employeeId = Number(query.recruiter_id ?? query.employee_id)
  const departmentId = Number(query.department_id)
  const staff = byId(
    rows(
      'staff',
      (one) => (!employeeId || one.id === employeeId) && (!departmentId || one.department_id === departmentId),
    ),
  )
  return <Row extends { recruiter_id: number | null }, View>(
    records: Row[],
    view: (row: Row, member: StaffMember) => View,
  ) =>
    records.flatMap((row) => {
      // Rows without an employee look up id 0; whatever finds nobody is dropped.
      const member = staff.get(row.recruiter_id ?? 0)
      return member ? [view(row, member)] : []
    })
}
