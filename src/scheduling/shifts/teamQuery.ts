/*
 * Loads all employees of a department, page by page, and gives each the name and role to display.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { allEmployeeQueries } from '@/manager/shared/employeesQuery'

export interface TeamMember extends Employee {
  name: string
  display_role: string
  avatar?: string | null
  department_name?: string | null
}

/**
 * Accepts null and undefined as keys, so a shift's missing employee can be looked up without a
 * check.
 */
export type TeamById = ReadonlyMap<number | null | undefined, TeamMember>

/**
 * A manager is shown as 'Manager' whatever the role says; the role 'recruiter' or an empty one
 * reads 'Employee'.
 */
export const toTeamMember = (employee: Employee): TeamMember => ({
  ...employee,
  name: employee.name || employeeName(employee),
  display_role: employee.is_manager ? 'Manager' : (employee.role !== 'recruiter' && employee.role) || 'Employee',
})

/** The employees whose shifts the page plans. */
export function teamQuery(departmentId: number | null, includeArchived: boolean) {
  const params = {
    per_page: 500,
    department_id: departmentId ?? undefined,
    include_archived: includeArchived ? 1 : undefined,
  }
  // The parameters are part of the key, so each department and archive choice is cached
  // separately.
  return queryOptions({
    queryKey: [...allEmployeeQueries.queryKey, params],
    async queryFn() {
      const team: TeamMember[] = []
      for (let page = 1; ; page++) {
        const { data } = await apiClient.get<{ total?: number } | null>('/manager/recruiters', {
          params: { page, ...params },
        })
        const members = listIn<Employee>(data, 'recruiters')
        team.push(...members.map(toTeamMember))
        // With a total of 1200 and full pages of 500, it returns after the third. An empty page
        // also ends the loop, as does a missing total after the first.
        if (!members.length || team.length >= (data?.total ?? 0)) return team
      }
    },
  })
}
