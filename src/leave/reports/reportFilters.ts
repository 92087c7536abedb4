// The filters of the reports: how they change, what is sent of them, and what they allow.
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import type { CarryoverScope, LeaveReportFilter, LeaveReportParams, LeaveReportType } from './leaveReportsApi'
import { leaveReportTypes, type ReportSelect } from './reportTypes'

export interface LeaveReportFilters extends Record<LeaveReportFilter, string> {
  report_type: LeaveReportType
}

const UNSET_SELECTS: Record<ReportSelect, string> = {
  department_id: '',
  recruiter_id: '',
  leave_type: '',
  status: '',
  paid: '',
  payroll_ready: '',
  include_cancelled: 'false',
  trigger_type: '',
  skipped: '',
  run_id: '',
}

export const defaultLeaveReportFilters = (today = todayIn()): LeaveReportFilters => ({
  report_type: 'activity',
  start_date: period('month')(today).from,
  end_date: today,
  as_of_date: today,
  ...UNSET_SELECTS,
})

/** Drops the choices that mean nothing, or something else, in the other report. */
export function withReportType(filters: LeaveReportFilters, report_type: LeaveReportType): LeaveReportFilters {
  const { statuses = [], rowsOf } = leaveReportTypes[report_type]
  return {
    ...filters,
    report_type,
    run_id: '',
    status: statuses.some(({ value }) => value === filters.status) ? filters.status : '',
    ...(!rowsOf && { skipped: '' }),
    ...(report_type !== 'accrual_runs' && { trigger_type: '' }),
    ...(report_type === 'carryover_preview' && { paid: '', payroll_ready: '', include_cancelled: 'false' }),
  }
}

/** A select that the report does not show narrows nothing. */
export function buildLeaveReportParams(
  filters: LeaveReportFilters,
  format: LeaveReportParams['format'] = 'json',
): LeaveReportParams {
  const { report_type, start_date, end_date, as_of_date } = filters
  const shown = Object.fromEntries(leaveReportTypes[report_type].selects.map((name) => [name, filters[name]]))
  const query = { start_date, end_date, as_of_date, ...UNSET_SELECTS, ...shown }
  return { report_type, format, ...Object.fromEntries(Object.entries(query).filter(([, value]) => value)) }
}

/** Why a report of one run's rows cannot be asked for yet; nothing when it can. */
export function missingRunMessage({ report_type, run_id }: LeaveReportFilters, doing: 'loading' | 'exporting') {
  const { rowsOf } = leaveReportTypes[report_type]
  if (!rowsOf || run_id) return undefined
  return `Select ${rowsOf === 'accrual' ? 'an' : 'a'} ${rowsOf} run before ${doing} row-level ${rowsOf} details.`
}

export const carryoverScopeOf = (filters: LeaveReportFilters): CarryoverScope => ({
  as_of_date: filters.as_of_date,
  leave_type: filters.leave_type || undefined,
  department_id: filters.department_id || undefined,
  recruiter_id: filters.recruiter_id || undefined,
})

/** Whether a report made with some filters is the preview of what the present ones would apply. */
export const previewsCarryover = (madeWith: LeaveReportFilters, present: LeaveReportFilters) =>
  madeWith.report_type === 'carryover_preview' &&
  JSON.stringify(carryoverScopeOf(madeWith)) === JSON.stringify(carryoverScopeOf(present))
