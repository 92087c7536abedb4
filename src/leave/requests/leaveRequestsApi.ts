/*
 * Loads leave requests from the server for the list, for the check on a single request, and for
 * the span of days that pending requests cover. All of them go through one loader, which turns an
 * absent list or absent paging figures into usable values, so callers need no checks of their own.
 */
import { queryOptions } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { allPages } from '@/core/http/allPages'
import { apiClient } from '@/core/http/apiClient'
import { toList } from '@/core/toList'
import type { LeaveRequestStatus } from '../shared/leaveRequest'
import { buildLeaveRequestQuery, defaultLeaveRequestFilters } from './leaveRequestFilters'
import { leaveIdOf, type ManagedLeave } from './managedLeave'

type LeavePagination = Record<'page' | 'total' | 'total_pages', number>

export interface LeaveRequestsAnswer {
  requests?: ManagedLeave[]
  pagination?: Partial<LeavePagination> | null
}

/**
 * Missing, zero or unreadable figures become page 1 of 1 with a total of 0, and on a total of 0
 * the tab shows no pager.
 */
const normalizeLeavePagination = (sent: LeaveRequestsAnswer['pagination']): LeavePagination => ({
  page: Number(sent?.page) || 1,
  total: Number(sent?.total) || 0,
  total_pages: Number(sent?.total_pages) || 1,
})

async function loadLeaveRequests(params: Record<string, string>) {
  const { data } = await apiClient.get<LeaveRequestsAnswer | null>('/manager/leave-requests', { params })
  return { rows: toList(data?.requests), pagination: normalizeLeavePagination(data?.pagination) }
}

/**
 * The list queries put this key first, so that refreshing or counting by it reaches them under all
 * filters and pages.
 */
export const allLeaveRequestQueries = { queryKey: ['manager-leave-requests'] }

/** A request, if it stands under this status by now. */
export async function findLeaveRequest(
  { recruiter_id, start_date, end_date, ...row }: ManagedLeave,
  status: LeaveRequestStatus,
) {
  // A request without an end date is looked for on its start date alone. Dates, status and
  // employee together narrow the answer, of which one page of up to 100 rows is read.
  const days = { start_date: start_date ?? '', end_date: end_date ?? start_date ?? '' }
  const filters = { ...defaultLeaveRequestFilters, ...days, status, employeeId: recruiter_id ?? null }
  const { rows } = await loadLeaveRequests(buildLeaveRequestQuery(filters, 1, 100))
  return rows.find((one) => leaveIdOf(one) === leaveIdOf(row))
}

/** From the first to the last day that any pending request asks for; empty without one. */
export const pendingDaysQuery = queryOptions({
  queryKey: ['pending-leave-days'],
  // The default filters mean pending requests of everybody. All pages are loaded, because the
  // earliest or latest day may stand on any of them.
  async queryFn(): Promise<DateRange> {
    const load = (page: number) => loadLeaveRequests(buildLeaveRequestQuery(defaultLeaveRequestFilters, page, 100))
    const pages = await allPages(load, ({ pagination }) => pagination.total_pages)
    const days = pages.flatMap(({ rows }) => rows.flatMap(({ start_date, end_date }) => [start_date, end_date]))
    // Dates written year first sort correctly as text. From 2026-03-12, a missing end and
    // 2026-03-10, the span runs from 2026-03-10 to 2026-03-12.
    const asked = days.filter(Boolean).sort()
    return { from: asked[0] ?? '', to: asked.at(-1) ?? '' }
  },
})

/**
 * The parameters are part of the key, so each combination of filters, page and page size is cached
 * separately.
 */
export const leaveRequestsQuery = (params: Record<string, string>) =>
  queryOptions({ queryKey: [...allLeaveRequestQueries.queryKey, params], queryFn: () => loadLeaveRequests(params) })
