import { queryOptions } from '@tanstack/react-query'
import { allPages } from '@/core/http/allPages'
import { apiClient } from '@/core/http/apiClient'
import { toList } from '@/core/toList'
import type { LeaveRequestStatus } from '../shared/leaveRequest'
import { buildLeaveRequestQuery, defaultLeaveRequestFilters } from './leaveRequestFilters'
import { leaveIdOf, type ManagedLeave } from './managedLeave'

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

const STATUSES: LeaveRequestStatus[] = ['pending', 'approved', 'rejected', 'cancelled', 'withdrawn']

/** A request as it stands now, whatever was decided about it; null when it is gone. */
export const leaveRequestQuery = ({ recruiter_id, start_date, end_date, ...row }: ManagedLeave) =>
  queryOptions({
    queryKey: [...allLeaveRequestQueries.queryKey, 'one', leaveIdOf(row)],
    async queryFn() {
      const days = { start_date: start_date ?? '', end_date: end_date ?? start_date ?? '' }
      const filters = { ...defaultLeaveRequestFilters, ...days, employeeId: recruiter_id ?? null }
      const lists = await Promise.all(
        STATUSES.map((status) => loadLeaveRequests(buildLeaveRequestQuery({ ...filters, status }, 1, 100))),
      )
      return lists.flatMap(({ rows }) => rows).find((one) => leaveIdOf(one) === leaveIdOf(row)) ?? null
    },
  })

/** The last day that any pending request asks for; empty without one. */
export const latestPendingDayQuery = queryOptions({
  queryKey: ['latest-pending-leave-day'],
  async queryFn() {
    const load = (page: number) => loadLeaveRequests(buildLeaveRequestQuery(defaultLeaveRequestFilters, page, 100))
    const pages = await allPages(load, ({ pagination }) => pagination.total_pages)
    const days = pages.flatMap(({ rows }) => rows.map(({ start_date, end_date }) => end_date || start_date || ''))
    return days.sort().at(-1) ?? ''
  },
})

export const leaveRequestsQuery = (params: Record<string, string>) =>
  queryOptions({ queryKey: [...allLeaveRequestQueries.queryKey, params], queryFn: () => loadLeaveRequests(params) })
