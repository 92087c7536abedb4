/*
 * Builds the query for a list of employees from optional filters. The same `params` object is sent
 * to the back end and put in the cache key, so each combination is cached apart, while the shared
 * first part of the key lets one invalidation reach them all.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import type { Employee } from './employee'

interface Filter {
  departmentId?: number | '' | null
  includeArchived?: boolean
  activeOnly?: boolean
  /** A part of a name or an e-mail address. */
  search?: string
}

/** For `invalidates`: every list of employees. */
export const allEmployeeQueries = { queryKey: ['employees'] }

export const employeesQuery = ({ departmentId, includeArchived, activeOnly, search }: Filter = {}) => {
  // Empty filters become `undefined`, which is left out when the key is hashed, so `{}` and `{
  // search: '' }` share one cache entry.
  const params = {
    department_id: departmentId || undefined,
    include_archived: includeArchived ? 1 : undefined,
    active: activeOnly || undefined,
    q: search || undefined,
  }
  return queryOptions({
    queryKey: [...allEmployeeQueries.queryKey, params],
    queryFn: async () => listIn<Employee>((await apiClient.get('/manager/recruiters', { params })).data, 'recruiters'),
  })
}
