/*
 * Gathers the requests with which a manager changes employees and settles conversion requests, and
 * the query for those still pending. The methods hand back the client's promise untouched, so
 * reporting a failure and refreshing the lists is left to the caller, as `useEmployeeChange` does
 * for `change`.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import type { Employee } from '../shared/employee'

/** A candidate who waits for a manager to make them an employee. */
export interface ConversionRequest {
  id: number
  name?: string
  email?: string
  conversion_requested_at?: string | null
}

export const employeesApi = {
  // Sends just the fields in `changes`: `{ role: 'manager' }` goes out as that one field.
  change: (id: number, changes: Partial<Employee>) => apiClient.patch(`/manager/recruiters/${id}`, changes),
  archive: (id: number) => apiClient.patch(`/manager/recruiters/${id}/archive`, {}),
  resetPassword: (id: number) => apiClient.post(`/manager/recruiters/${id}/reset-password`, {}),
  approveConversion: (id: number) => apiClient.post(`/manager/candidates/${id}/approve-conversion`, {}),
  rejectConversion: (id: number, reason: string) =>
    apiClient.post(`/manager/candidates/${id}/reject-conversion`, { reason }),
}

export const pendingConversionsQuery = queryOptions({
  queryKey: ['conversion-requests'],
  async queryFn() {
    const { data } = await apiClient.get('/manager/candidates/conversion-requests', { params: { status: 'pending' } })
    return listIn<ConversionRequest>(data, 'results')
  },
})
