import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useSearchParams } from 'react-router'
import { useServerPage } from '@/core/ui/table/Pager'
import { buildLeaveRequestQuery, defaultLeaveRequestFilters, type LeaveRequestFilters } from './leaveRequestFilters'
import { leaveRequestsQuery } from './leaveRequestsApi'

/** The list with its filters and its page. It loads anew when it comes back into view: other tabs change balances. */
export function useLeaveRequestList(isShown: boolean) {
  const [address] = useSearchParams()
  const [filters, setFilters] = useState(() => ({
    ...defaultLeaveRequestFilters,
    status: address.get('status') ?? defaultLeaveRequestFilters.status,
    employeeId: Number(address.get('employee_id')) || null,
  }))
  const paging = useServerPage(25, filters)
  const params = buildLeaveRequestQuery(filters, paging.page, paging.pageSize)
  const query = useQuery({ ...leaveRequestsQuery(params), enabled: isShown })
  const loaded = query.error ? undefined : query.data

  // The last request of the last page has been decided.
  if (loaded && paging.page > loaded.pagination.total_pages) paging.onPageChange(loaded.pagination.total_pages)

  return {
    ...loaded,
    query,
    filters,
    page: paging.page,
    pageSize: paging.pageSize,
    setPage: paging.onPageChange,
    changeFilters: (changes: Partial<LeaveRequestFilters>) => setFilters((before) => ({ ...before, ...changes })),
    setPageSize(size: number) {
      paging.onPageSizeChange(size)
      paging.onPageChange(1)
    },
    reset() {
      setFilters(defaultLeaveRequestFilters)
      paging.onPageChange(1)
    },
  }
}

export type LeaveRequestList = ReturnType<typeof useLeaveRequestList>
