// Reading leave balances: the employee's own, and any employee's for a manager.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { type LeaveBalancesAnswer, normalizeLeaveBalances } from './leaveBalances'

/** With a planned request named, each balance carries its `future_balance`. */
export interface PlannedLeaveParams {
  leave_start_date?: string
  leave_type?: string
  requested_hours?: number
}

/** Every loaded balance, for `invalidates`. */
export const allLeaveBalanceQueries = { queryKey: ['leave-balances'] }

const getBalances = (path: string, params: PlannedLeaveParams) =>
  bodyOf(apiClient.get<LeaveBalancesAnswer>(path, { params })).then(normalizeLeaveBalances)

export const myLeaveBalancesQuery = (planned: PlannedLeaveParams = {}) =>
  queryOptions({
    queryKey: [...allLeaveBalanceQueries.queryKey, 'mine', planned],
    queryFn: () => getBalances('/employee/leave-balances', planned),
  })

export const employeeLeaveBalancesQuery = (employeeId: number | string, planned: PlannedLeaveParams = {}) =>
  queryOptions({
    queryKey: [...allLeaveBalanceQueries.queryKey, String(employeeId), planned],
    queryFn: () => getBalances(`/manager/recruiters/${pathSegment(employeeId)}/leave-balances`, planned),
  })
