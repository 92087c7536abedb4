import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { toList } from '@/core/toList'
import type { ManagedLeave } from './managedLeave'

export type LeavePagination = Record<'page' | 'page_size' | 'total' | 'total_pages', number>

export interface LeaveRequestsAnswer {
  requests?: ManagedLeave[]
  pagination?: Partial<LeavePagination> | null
}

const normalizeLeavePagination = (sent: LeaveRequestsAnswer['pagination']): LeavePagination => ({
  page: Number(sent?.page) || 1,
  page_size: Number(sent?.page_size) || 25,
  total: Number(sent?.total) || 0,
  total_pages: Number(sent?.total_pages) || 1,
})

async function loadLeaveRequests(params: Record<string, string>) {
  const { data } = await apiClient.get<LeaveRequestsAnswer | null>('/manager/leave-requests', { params })
  return { rows: toList(data?.requests), pagination: normalizeLeavePagination(data?.pagination) }
}

export const allLeaveRequestQueries = { queryKey: ['manager-leave-requests'] }

export const leaveRequestsQuery = (params: Record<string, string>) =>
  queryOptions({ queryKey: [...allLeaveRequestQueries.queryKey, params], queryFn: () => loadLeaveRequests(params) })
