import { hashKey, type QueryKey } from '@tanstack/react-query'
import { allPayrollQueries } from './payrollQueries'

/** The key of one page of a payroll list. The page before it stays while it loads, but never one of other filters. */
export function pageOfList(name: string, filters: object, page: object) {
  const list = [...allPayrollQueries.queryKey, name, filters]
  return {
    queryKey: [...list, page],
    placeholderData: <Data>(shown: Data | undefined, query?: { queryKey: QueryKey }) =>
      query && hashKey(query.queryKey.slice(0, -1)) === hashKey(list) ? shown : undefined,
  }
}

/** The filters that are set: an empty one is not sent. */
export const setFilters = (filters: Record<string, string | number | null>) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => value))

/** A page of the ledger or of its audit. */
export interface RowsPage<Row> {
  rows: Row[]
  total: number
}

export const readRowsPage = <Row>(body: { rows?: Row[]; total_rows?: number } | null): RowsPage<Row> => ({
  rows: body?.rows ?? [],
  total: body?.total_rows ?? 0,
})
