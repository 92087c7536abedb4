// The two reports that are read from the saved accrual runs.
import { humanizeCode } from '@/core/format'
import { leaveTypeLabel } from '@/leave/shared/leaveTypes'
import type { Backend } from '../../core/backend'
import { admits } from '../queryFilters'
import { countWhere, employeesIn, type Report, type ReportRequest, scopeOf, totalOf, WHO_COLUMNS } from './reportParts'

/**
 * Each name serves both as a query parameter and as a field of the run, which lets one loop apply
 * them all.
 */
const FILTERS = ['leave_type', 'status', 'trigger_type'] as const

/**
 * Lists the runs that pass the filters, with the last one in the table first. A run without a
 * summary shows zeros but still counts in `runs_included`.
 */
export function accrualRuns(_backend: Backend, { rows: rowsOf, query }: ReportRequest): Report {
  const rows = rowsOf('leave_accrual_runs', (run) => FILTERS.every((field) => admits(query[field], run[field])))
    .reverse()
    .map((run) => ({
      run_id: run.id,
      leave_type: leaveTypeLabel(run.leave_type),
      period_start: run.period_start,
      period_end: run.period_end,
      status: run.status,
      trigger: humanizeCode(run.trigger_type),
      posted_hours: run.summary?.total_posted_accrual_hours ?? 0,
      employees_posted: run.summary?.employees_posted ?? 0,
      skipped_rows: run.summary?.employees_skipped ?? 0,
      error: run.error_message,
    }))
  return {
    columns: {
      run_id: 'Run',
      leave_type: 'Leave type',
      period_start: 'Period start',
      period_end: 'Period end',
      status: 'Status',
      trigger: 'Trigger',
      posted_hours: 'Posted hours',
      employees_posted: 'Employees posted',
      skipped_rows: 'Skipped rows',
      error: 'Error',
    },
    rows,
    summary: {
      runs_included: rows.length,
      total_posted_hours: totalOf(rows, 'posted_hours'),
      total_employees_posted: totalOf(rows, 'employees_posted'),
      total_skipped_rows: totalOf(rows, 'skipped_rows'),
    },
  }
}

/**
 * Shows the saved rows of one run, so the hours are those recorded by the run and not a new
 * calculation.
 */
export function accrualRunRows(_backend: Backend, request: ReportRequest): Report {
  const scope = scopeOf(request)
  const run = request.find('leave_accrual_runs', request.query.run_id)
  // The filter has to follow the mapping. The leave type is stored on the run and not on its rows,
  // and `admits` compares text, so a missing `skipped` must first become false to match a query of
  // "false". This also means that `scope.who` is called for employees outside the scope.
  const rows = (run.rows ?? [])
    .map((row) => ({
      ...scope.who({ recruiter_id: row.recruiter_id, leave_type: run.leave_type ?? '' }),
      status: row.skipped ? 'skipped' : 'posted',
      skipped: Boolean(row.skipped),
      posted_hours: row.posted_accrual_hours ?? 0,
      capped_hours: row.capped_amount ?? 0,
      skip_reason: humanizeCode(row.skip_reason),
      ledger_entry_id: row.ledger_entry_id ?? row.created_ledger_entry_id,
    }))
    .filter((row) => scope.holds(row) && admits(request.query.skipped, row.skipped))
  // `skipped` stays in the rows for the filter and the counts, but has no column because `status`
  // already shows it.
  return {
    columns: {
      ...WHO_COLUMNS,
      status: 'Status',
      posted_hours: 'Posted hours',
      capped_hours: 'Capped hours',
      skip_reason: 'Skip reason',
      ledger_entry_id: 'Ledger entry',
    },
    rows,
    summary: {
      ...employeesIn(rows),
      rows_included: rows.length,
      posted_rows: countWhere(rows, (row) => !row.skipped),
      skipped_rows: countWhere(rows, (row) => row.skipped),
      total_posted_hours: totalOf(rows, 'posted_hours'),
      total_capped_hours: totalOf(rows, 'capped_hours'),
    },
  }
}
