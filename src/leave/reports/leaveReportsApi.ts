// The leave accounting reports and the year-end carryover.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'

/**
 * Each name is sent as report_type and also keys the tables of kinds, guide texts and metrics, so
 * a new one fails type checking until each table has its entry.
 */
export type LeaveReportType =
  | 'activity'
  | 'balance'
  | 'ledger'
  | 'liability'
  | 'accrual_runs'
  | 'accrual_run_rows'
  | 'carryover_preview'
  | 'carryover_runs'
  | 'carryover_run_rows'

/**
 * These are the query parameter names as sent. A new one that is not a date also needs an unset
 * value in UNSET_SELECTS.
 */
export type LeaveReportFilter =
  | 'start_date'
  | 'end_date'
  | 'as_of_date'
  | 'department_id'
  | 'recruiter_id'
  | 'leave_type'
  | 'status'
  | 'paid'
  | 'payroll_ready'
  | 'include_cancelled'
  | 'trigger_type'
  | 'skipped'
  | 'run_id'

/**
 * Values are strings even for flags and ids. The filters are optional because
 * buildLeaveReportParams drops empty ones instead of sending them.
 */
export interface LeaveReportParams extends Partial<Record<LeaveReportFilter, string>> {
  report_type: LeaveReportType
  format?: 'json' | 'csv' | 'pdf'
}

/** The back end decides the columns and the totals of each type of report. */
export interface LeaveAccountingReport {
  report_type?: LeaveReportType
  columns: { key: string; label: string }[]
  rows: Record<string, unknown>[]
  summary?: Record<string, unknown>
  message?: string | null
}

/** The back end recognizes a scope that was applied before, so it takes no key. */
export interface CarryoverScope {
  as_of_date: string
  /**
   * carryoverScopeOf turns an empty choice into undefined here and in the two ids below;
   * JSON.stringify then omits the key when two scopes are compared.
   */
  leave_type?: string
  department_id?: string
  recruiter_id?: string
}

export interface LeaveCarryoverApplyResult {
  run_id?: number
  idempotent_replay?: boolean
  posted_rows?: number
  skipped_rows?: number
}

async function getLeaveAccountingReport(params: LeaveReportParams): Promise<LeaveAccountingReport> {
  const { data } = await apiClient.get<Partial<LeaveAccountingReport> | null>('/manager/leave-accounting-report', {
    params,
  })
  // Spreading null adds nothing, so an empty answer still gives a report. The lists come after the
  // spread to replace the raw ones, since useLeaveReports reads rows.length unchecked.
  return { ...data, columns: toList(data?.columns), rows: toList(data?.rows) }
}

/**
 * The params are part of the key, so each distinct set of filters has its own cache entry.
 */
export const leaveAccountingReportQuery = (params: LeaveReportParams) =>
  queryOptions({ queryKey: ['leave-accounting-report', params], queryFn: () => getLeaveAccountingReport(params) })

export const applyLeaveCarryover = (scope: CarryoverScope) =>
  bodyOf(apiClient.post<LeaveCarryoverApplyResult>('/manager/leave-carryover/apply', scope))
