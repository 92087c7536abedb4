import { isActive, type StaffMember } from './staff'
import type { StaffRequest } from './staffRoutes'

/** Whom something is meant for: whole departments, single employees, or both. */
export interface StoredAudience {
  department_ids: number[]
  employee_ids: number[]
}

export const reaches = ({ department_ids, employee_ids }: StoredAudience, { id, department_id }: StaffMember) =>
  employee_ids.includes(id) || department_ids.includes(department_id ?? 0)

export const audienceType = ({ department_ids, employee_ids }: StoredAudience) =>
  !employee_ids.length ? 'department' : department_ids.length ? 'mixed' : 'employee'

const memberView = ({ id, full_name, email, department_id }: StaffMember) => ({
  id,
  name: full_name,
  email,
  department_id,
})

/** The tenant's departments and working staff, to choose an audience from and to describe one with. */
export function audiences({ rows }: Pick<StaffRequest, 'rows'>) {
  const everybody = rows('staff')
  const staff = everybody.filter(isActive)
  const choices = {
    departments: rows('departments').map(({ id, name }) => ({ id, name })),
    employees: staff.map(memberView),
  }

  function describe(audience: StoredAudience) {
    const departments = choices.departments.filter(({ id }) => audience.department_ids.includes(id))
    // Whoever has left is still named: an editor sends back what it was given, and would drop them unseen.
    const employees = everybody.filter(({ id }) => audience.employee_ids.includes(id)).map(memberView)
    const names = [...departments, ...employees].map(({ name }) => name)
    const audience_summary = names.length > 2 ? `${names[0]} and ${names.length - 1} more` : names.join(', ')
    return {
      departments,
      employees,
      audience_summary,
      targeted_employee_count: staff.filter((member) => reaches(audience, member)).length,
    }
  }

  return { choices, describe }
}
