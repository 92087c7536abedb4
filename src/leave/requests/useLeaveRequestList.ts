import { useQuery } from '@tanstack/react-query'
import { useServerPage } from '@/core/ui/table/Pager'
import { useStateUnder } from '@/core/useStateUnder'
import { buildLeaveRequestQuery, defaultLeaveRequestFilters, type LeaveRequestFilters } from './leaveRequestFilters'
import { leaveRequestsQuery } from './leaveRequestsApi'

/**
 * The list with its page and its filters, which begin with those `asked` for. It loads anew when it comes back into view: other
 * tabs change balances.
 */
export function useLeaveRequestList(isShown: boolean, asked: LeaveRequestFilters) {
  const [filters, setFilters] = useStateUnder(asked, asked)
  const paging = useServerPage(25, filters)
  const params = buildLeaveRequestQuery(filters, paging.page, paging.pageSize)
  const query = useQuery({ ...leaveRequestsQuery(params), enabled: isShown })
  const loaded = query.error ? undefined : query.data

  // The last request of the last page has been decided.
  if (loaded && paging.page > loaded.pagination.total_pages) paging.onPageChange(loaded.pagination.total_pages)

  return {
    ...loaded,
    query,
    asked,
    filters,
    page: paging.page,
    pageSize: paging.pageSize,
    setPage: paging.onPageChange,
    changeFilters: (changes: Partial<LeaveRequestFilters>) => setFilters({ ...filters, ...changes }),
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
