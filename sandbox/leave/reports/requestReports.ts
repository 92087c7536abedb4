// The four reports that are read from requests, the ledger and the employees' rates.
import { humanizeCode } from '@/core/format'
import { leaveHoursIn, type StoredLeave } from '../../business/schedule'
import type { Backend } from '../../core/backend'
import { isOn, round } from '../../core/lists'
import { dayOf } from '../../core/zoneDay'
import { admits, touchesRange } from '../queryFilters'
import {
  accountOf,
  balancesAsOf,
  countWhere,
  employeesIn,
  entriesUntilCutoff,
  type Report,
  type ReportRequest,
  scopeOf,
  totalOf,
  WHO_COLUMNS,
} from './reportParts'

/**
 * Lists the leave requests that pass every filter, sorted by start date. The dates are compared as
 * text, which for ISO dates is the order of time. The backend goes unused, but keeps the signature
 * that the table of reports calls.
 */
export function activityReport(_backend: Backend, request: ReportRequest): Report {
  const { query } = request
  const scope = scopeOf(request)
  // A status that was asked for wins outright: status=cancelled shows cancelled leave even without
  // include_cancelled. With no status, cancelled and withdrawn leave stays out unless
  // include_cancelled is on.
  const hasStatus = ({ status }: StoredLeave) =>
    query.status
      ? status === query.status
      : isOn(query.include_cancelled) || !['cancelled', 'withdrawn'].includes(status)
  const rows = request
    .rows(
      'leave_requests',
      (leave) =>
        scope.holds(leave) &&
        hasStatus(leave) &&
        touchesRange(query, leave.start_date, leave.end_date) &&
        admits(query.paid, leave.is_paid_leave) &&
        admits(query.payroll_ready, leave.payroll_ready),
    )
    .sort((a, b) => a.start_date.localeCompare(b.start_date))
    .map((leave) => {
      const { start_date, end_date, status, is_paid_leave, payroll_ready } = leave
      // Counted for the range of the query, so these can differ from the requested hours of a
      // leave that reaches beyond it.
      const hours = leaveHoursIn(leave, query.start_date, query.end_date)
      return { ...scope.who(leave), start_date, end_date, status, hours, is_paid_leave, payroll_ready }
    })
  // Pending and rejected leave is listed but not totalled: approved paid rows of 8 and 4 hours
  // beside a pending one of 8 give 12.
  const approvedHours = (isPaid: boolean) =>
    totalOf(
      rows.filter(({ status, is_paid_leave }) => status === 'approved' && is_paid_leave === isPaid),
      'hours',
    )
  return {
    columns: {
      ...WHO_COLUMNS,
      start_date: 'Start',
      end_date: 'End',
      status: 'Status',
      hours: 'Hours in range',
      is_paid_leave: 'Paid',
      payroll_ready: 'Payroll ready',
    },
    rows,
    summary: {
      ...employeesIn(rows),
      leave_rows: rows.length,
      total_paid_leave_hours: approvedHours(true),
      total_unpaid_leave_hours: approvedHours(false),
      payroll_ready_rows: countWhere(rows, (row) => row.payroll_ready),
    },
  }
}

/**
 * Starts from the same balancesAsOf as the liability report, but drops nothing: zero and negative
 * balances stay in the rows and count in the total.
 */
export function balanceReport(backend: Backend, request: ReportRequest): Report {
  const rows = balancesAsOf(backend, request).map(({ who, hours, rules }) => ({
    ...who,
    hours,
    balance_managed: rules.balance_managed,
    grant_method: humanizeCode(rules.grant_method),
  }))
  return {
    columns: {
      ...WHO_COLUMNS,
      hours: 'Balance hours',
      balance_managed: 'Balance-managed',
      grant_method: 'Grant method',
    },
    rows,
    summary: {
      ...employeesIn(rows),
      balance_rows: rows.length,
      total_current_balance_hours: totalOf(rows, 'hours'),
      balance_managed_rows: countWhere(rows, (row) => row.balance_managed),
    },
  }
}

/**
 * Works out running balances over the entries up to the cutoff, and cuts to the asked range last.
 * With +8 in January and -2 in February, a February report shows one row with a running balance of
 * 6, while total_delta_hours is -2. Filtering earlier would make that balance -2.
 */
export function ledgerReport(_backend: Backend, request: ReportRequest): Report {
  const scope = scopeOf(request)
  // The balance so far of each account. The mapping below updates it as it goes, so it has to run
  // after the sort, oldest entry first.
  const balances = new Map<string, number>()
  // Begins with the day of instant 0, so that the first later entry moves it on. After that a day
  // is looked up only when an entry lies at or past the end of the current one. An entry out of
  // order would be given too late a date.
  let day = dayOf(0, request.company.timezone)
  const rows = entriesUntilCutoff(request)
    .map((entry) => ({ entry, at: Date.parse(entry.created_at) }))
    .sort((a, b) => a.at - b.at)
    .map(({ entry, at }) => {
      // Finding an instant's day is slow, and entries come in their order.
      if (at >= day.end) day = dayOf(at, day.zone)
      const { delta_hours, reason, created_by_name } = entry
      // Rounding at every step keeps the small errors of binary fractions from adding up over a
      // long ledger.
      const running_balance = round((balances.get(accountOf(entry)) ?? 0) + delta_hours)
      balances.set(accountOf(entry), running_balance)
      const source = humanizeCode(entry.source_type)
      return { ...scope.who(entry), date: day.date, delta_hours, running_balance, source, reason, created_by_name }
    })
    .filter(({ date }) => touchesRange(request.query, date, date))
  return {
    columns: {
      date: 'Date',
      ...WHO_COLUMNS,
      delta_hours: 'Delta hours',
      running_balance: 'Running balance',
      source: 'Source',
      reason: 'Reason',
      created_by_name: 'Created by',
    },
    rows,
    summary: { ...employeesIn(rows), ledger_entries: rows.length, total_delta_hours: totalOf(rows, 'delta_hours') },
  }
}

/**
 * Values what the company would owe for unused leave. Negative balances are left out rather than
 * set off against what others are owed.
 */
export function liabilityReport(backend: Backend, request: ReportRequest): Report {
  // A balance without a rate stays in the list instead of vanishing from the estimate: 12 hours at
  // 25 give 300, while 12 hours at 0 give a null rate, an amount of 0 and lacks_rate.
  const rows = balancesAsOf(backend, request)
    .filter(({ hours }) => hours > 0)
    .map(({ who, hours, rate }) => ({
      ...who,
      hours,
      rate: rate || null,
      amount: round(hours * rate),
      lacks_rate: !rate,
    }))
  // The total adds the amounts as already rounded, so it agrees with the column above it.
  // missing_rate_count tells how many rows added nothing to it for want of a rate.
  return {
    columns: {
      ...WHO_COLUMNS,
      hours: 'Payable hours',
      rate: 'Hourly rate',
      amount: 'Estimated liability',
      lacks_rate: 'Missing rate',
    },
    rows,
    summary: {
      ...employeesIn(rows),
      liability_rows: rows.length,
      total_payable_balance_hours: totalOf(rows, 'hours'),
      total_estimated_liability_amount: totalOf(rows, 'amount'),
      missing_rate_count: countWhere(rows, (row) => row.lacks_rate),
    },
    message: 'An estimate at current hourly rates, for accounting review. It is no payroll amount.',
  }
}
