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

/** The tenant's departments and working staff, to choose an audience from and to describe one with. */
export function audiences({ rows }: Pick<StaffRequest, 'rows'>) {
  const staff = rows('staff', isActive)
  const choices = {
    departments: rows('departments').map(({ id, name }) => ({ id, name })),
    employees: staff.map(({ id, full_name, email, department_id }) => ({ id, name: full_name, email, department_id })),
  }

  function describe(audience: StoredAudience) {
    const departments = choices.departments.filter(({ id }) => audience.department_ids.includes(id))
    const employees = choices.employees.filter(({ id }) => audience.employee_ids.includes(id))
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
