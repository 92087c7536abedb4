// The year-end carryover: one calculation behind its preview and its apply, and the history of runs.
import type { CarryoverScope, LeaveCarryoverApplyResult } from '@/leave/reports/leaveReportsApi'
import { leaveTypeLabel } from '@/leave/shared/leaveTypes'
import { addLedgerEntry, hoursIn } from '../../business/leaveLedger'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { groupBy, round } from '../../core/lists'
import { refuse } from '../../core/session'
import type { OfTenant } from '../../core/store'
import { iso } from '../../core/zoneDay'
import { admits } from '../queryFilters'
import {
  accountOf,
  balancesAsOf,
  countWhere,
  cutoffOf,
  employeesIn,
  type Report,
  type ReportRequest,
  scopeOf,
  totalOf,
  WHO_COLUMNS,
} from './reportParts'

type Balance = ReturnType<typeof balancesAsOf>[number]

/**
 * The order matters: an unmanaged type is reported as such whatever its hours. Only "posted" leads
 * to a ledger entry.
 */
function statusOf({ hours, rules }: Balance, forfeited: number) {
  if (!rules.balance_managed) return 'skipped_not_balance_managed'
  if (hours <= 0) return 'skipped_no_positive_balance'
  return forfeited ? 'posted' : 'no_adjustment_needed'
}

/** `takenSince`: what runs for later dates have forfeited already, which must not go a second time. */
function carryoverOf(balance: Balance, takenSince: number) {
  const { who, hours, rate, rules } = balance
  // A null cap means no limit, so everything is carried. With carryover off the cap is 0, and the
  // whole closing balance is forfeited.
  const cap = rules.carryover_enabled ? rules.carryover_limit_hours : 0
  // A negative balance closes as 0, so nothing is forfeited from it, yet `opening_hours` below
  // still takes the debt into the next year.
  const closing = rules.balance_managed ? Math.max(0, hours) : 0
  // With 30 hours, a cap of 10 and 15 hours already taken by a later run, 30 - 10 - 15 = 5 are
  // forfeited and 25 show as carried. The outer maximum keeps a later run that took more than this
  // excess from producing a negative forfeit.
  const forfeited_hours = round(Math.max(0, closing - (cap ?? closing) - takenSince))
  const carried_hours = round(closing - forfeited_hours)
  const why = rules.carryover_enabled ? 'Above the carryover cap' : 'Carryover is off'
  return {
    ...who,
    balance_hours: hours,
    cap_hours: cap,
    carried_hours,
    forfeited_hours,
    opening_hours: round(hours - forfeited_hours),
    payout_amount: round(forfeited_hours * rate),
    payout_review_required: forfeited_hours > 0,
    warning: forfeited_hours ? why : '',
    status: statusOf(balance, forfeited_hours),
  }
}

function carryoverRows(backend: Backend, request: ReportRequest) {
  const cutoff = Date.parse(cutoffOf(request))
  // Carryover entries at or after the cutoff are missing from the balances, which hold only
  // earlier ones. Gathering them here lets a run for an earlier date see what a later one has
  // taken.
  const later = groupBy(
    request.rows(
      'leave_ledger',
      (entry) => entry.source_type === 'carryover' && Date.parse(entry.created_at) >= cutoff,
    ),
    accountOf,
  )
  // Forfeits are stored as negative hours, so the sign is turned to pass a positive amount.
  return balancesAsOf(backend, request).map((balance) =>
    carryoverOf(balance, -hoursIn(later.get(accountOf(balance.who)) ?? [])),
  )
}

/**
 * A saved run keeps its rows as they were calculated. `ledger_entry_id` is present only on rows
 * that were posted.
 */
interface CarryoverRun extends OfTenant, CarryoverScope {
  applied_by: string
  applied_on: string
  rows: (ReturnType<typeof carryoverOf> & { ledger_entry_id?: number })[]
}

/**
 * Adds the table to the store's types by declaration merging, so that `rows`, `find` and `add`
 * accept its name. It has no effect at run time.
 */
declare module '../../core/store' {
  interface Tables {
    carryover_runs: CarryoverRun
  }
}

const isPosted = ({ status }: { status: string }) => status === 'posted'

const HOURS_COLUMNS = {
  ...WHO_COLUMNS,
  balance_hours: 'Balance',
  cap_hours: 'Cap',
  carried_hours: 'Carryover',
  forfeited_hours: 'Forfeited',
  opening_hours: 'Next opening',
  payout_amount: 'Payout estimate',
  payout_review_required: 'Payout review',
}

/**
 * Calculates the same rows as the apply but writes nothing, so it can be repeated freely.
 */
export function carryoverPreview(backend: Backend, request: ReportRequest): Report {
  const rows = carryoverRows(backend, request)
  return {
    columns: { ...HOURS_COLUMNS, warning: 'Warning' },
    rows,
    summary: {
      ...employeesIn(rows),
      rows_included: rows.length,
      total_estimated_carryover_hours: totalOf(rows, 'carried_hours'),
      total_estimated_forfeited_hours: totalOf(rows, 'forfeited_hours'),
      total_estimated_excess_value: totalOf(rows, 'payout_amount'),
      rows_with_warnings: countWhere(rows, (row) => row.warning),
    },
  }
}

function runCarryover(backend: Backend, request: ReportRequest, scope: CarryoverScope) {
  const { me, company, now, today } = request
  // The scope arrives in the body, while `cutoffOf` and `scopeOf` read the query, so it is put in
  // the query's place.
  const scoped = { ...request, query: { ...scope } }
  // Entered in the year that it closes, so that a wider run for the same date finds nothing left to forfeit.
  const created_at = iso(Math.min(Date.parse(now), Date.parse(cutoffOf(scoped)) - 1))
  // All rows are calculated before the first entry is written, so no posting affects another row.
  // Applied on January 4 for December 31, the entries are dated one millisecond before the cutoff;
  // applied before the cutoff, they carry the current time.
  const rows = carryoverRows(backend, scoped).map((row) => {
    if (!isPosted(row)) return row
    const entry = addLedgerEntry(backend, {
      company_id: company.id,
      recruiter_id: row.recruiter_id,
      leave_type: row.leave_type,
      delta_hours: -row.forfeited_hours,
      reason: `Not carried over after ${scope.as_of_date}`,
      source_type: 'carryover',
      created_by: me.id,
      created_by_name: me.full_name,
      created_at,
    })
    return { ...row, ledger_entry_id: entry.id }
  })
  // Saved last, so that the stored rows include the ids of their ledger entries.
  return request.add('carryover_runs', { ...scope, applied_by: me.full_name, applied_on: today, rows })
}

export function applyCarryover(backend: Backend, request: StaffRequest<CarryoverScope>): LeaveCarryoverApplyResult {
  const { as_of_date, leave_type, department_id, recruiter_id } = request.body
  const scope = {
    as_of_date: as_of_date || refuse(400, 'Choose an as-of date.'),
    leave_type,
    department_id,
    recruiter_id,
  }
  // A run counts as the same only if all four fields are strictly equal, including those left
  // undefined. A repeated request then gets the saved result, even if the balances have changed
  // since, and posts nothing. A wider or narrower scope is a new run.
  const [earlier] = request.rows('carryover_runs', (run) =>
    Object.entries(scope).every(([field, value]) => run[field as keyof CarryoverScope] === value),
  )
  const { id, rows } = earlier ?? runCarryover(backend, request, scope)
  const posted_rows = countWhere(rows, isPosted)
  return { run_id: id, idempotent_replay: Boolean(earlier), posted_rows, skipped_rows: rows.length - posted_rows }
}

export function carryoverRuns(_backend: Backend, { rows: rowsOf, query }: ReportRequest): Report {
  // A run without a leave type covered all of them, so it is listed under any leave type filter.
  const rows = rowsOf('carryover_runs', ({ leave_type }) => !leave_type || admits(query.leave_type, leave_type))
    .reverse()
    .map((run) => ({
      run_id: run.id,
      as_of_date: run.as_of_date,
      leave_type: leaveTypeLabel(run.leave_type) || 'All',
      status: run.rows.some(isPosted) ? 'posted' : 'no_adjustment_needed',
      total_carried_hours: totalOf(run.rows, 'carried_hours'),
      total_forfeited_hours: totalOf(run.rows, 'forfeited_hours'),
      payout_amount: totalOf(run.rows, 'payout_amount'),
      applied_by: run.applied_by,
      applied_on: run.applied_on,
    }))
    .filter(({ status }) => admits(query.status, status))
  // The status is derived from a run's rows: one posted row makes the whole run "posted". That is
  // why its filter comes after the mapping above.
  return {
    columns: {
      run_id: 'Run',
      as_of_date: 'As of',
      leave_type: 'Leave type',
      status: 'Status',
      total_carried_hours: 'Carried',
      total_forfeited_hours: 'Forfeited',
      payout_amount: 'Payout estimate',
      applied_by: 'Applied by',
      applied_on: 'Applied on',
    },
    rows,
    summary: {
      runs_included: rows.length,
      posted_runs: countWhere(rows, isPosted),
      total_carried_hours: totalOf(rows, 'total_carried_hours'),
      total_forfeited_hours: totalOf(rows, 'total_forfeited_hours'),
      total_payout_estimate_amount: totalOf(rows, 'payout_amount'),
    },
  }
}

export function carryoverRunRows(_backend: Backend, request: ReportRequest): Report {
  const { run_id, status } = request.query
  const scope = scopeOf(request)
  // Reads the saved rows, so hours and payouts stay as applied, while the scope decides by the
  // team as it is now which of them are shown.
  const rows = request
    .find('carryover_runs', run_id)
    .rows.filter((row) => scope.holds(row) && admits(status, row.status))
  return {
    columns: { ...HOURS_COLUMNS, status: 'Status', ledger_entry_id: 'Ledger entry' },
    rows,
    summary: {
      ...employeesIn(rows),
      rows_included: rows.length,
      posted_rows: countWhere(rows, isPosted),
      skipped_rows: countWhere(rows, (row) => !isPosted(row)),
      total_forfeited_hours: totalOf(rows, 'forfeited_hours'),
      total_payout_estimate_amount: totalOf(rows, 'payout_amount'),
    },
  }
}
