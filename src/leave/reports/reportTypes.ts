// The nine reports: what each is called, which selects it takes, and what is said around its table.
import type { ChipText } from '@/analytics/shared/Chips'
import { type Option, optionsOf } from '@/core/ui/form/SelectField'
import type { LeaveReportFilter, LeaveReportType } from './leaveReportsApi'

/**
 * The dates are left out because they are sent with each report, whereas a select counts only
 * where the report lists it.
 */
export type ReportSelect = Exclude<LeaveReportFilter, 'start_date' | 'end_date' | 'as_of_date'>

/**
 * One entry steers several steps: selects decides what buildLeaveReportParams sends, statuses what
 * withReportType keeps, and rowsOf whether a run must be chosen first.
 */
interface ReportKind {
  label: string
  description: string
  /**
   * A filter not listed here goes out with its unset value even if the user chose one earlier, so
   * a hidden choice cannot narrow the report. For include_cancelled that value is "false"; the
   * others are empty and dropped.
   */
  selects: readonly ReportSelect[]
  /**
   * Without this list, withReportType finds no match and clears the status.
   */
  statuses?: readonly Option[]
  /** Of a report that lists the rows of one run: the kind of run. */
  rowsOf?: 'accrual' | 'carryover'
  /**
   * Also picks the export note on the guide card.
   */
  hasPdf?: boolean
  isCarryover?: boolean
  /** Says where its figures come from. */
  sourceChip?: ChipText
  emptyText?: string
  closingNote: string
}

/**
 * The const assertion keeps the literal names; as plain strings they would not fit ReportSelect
 * when spread into selects.
 */
const SCOPE = ['department_id', 'recruiter_id', 'leave_type'] as const

/**
 * With satisfies the shape is checked but the exact type is kept, so the compiler knows that
 * selects and closingNote are present and the spreads below need not repeat them. A Partial
 * annotation would make them possibly undefined. The four reports built on this share their
 * statuses, so a chosen one survives a switch between them.
 */
const OF_REQUESTS = {
  selects: [...SCOPE, 'status', 'paid', 'payroll_ready', 'include_cancelled'],
  statuses: optionsOf({
    '': 'All active statuses',
    pending: 'Pending',
    approved: 'Approved',
    rejected: 'Rejected',
    cancelled: 'Cancelled',
  }),
  closingNote:
    'Reports are read-only and generated from leave requests, leave balance ledger entries, and current employee profile rates. They do not finalize payroll or change payroll formulas.',
} satisfies Partial<ReportKind>

/**
 * The two accrual reports take different selects, so each entry must give its own; ReportKind
 * requires them.
 */
const OF_ACCRUALS = {
  sourceChip: ['Generated from saved accrual runs', 'info'],
  closingNote:
    'Accrual reports are read-only and generated from saved accrual run history and row-level accrual results. They do not post accruals or change payroll formulas.',
} satisfies Partial<ReportKind>

/**
 * Runs and run rows share these statuses, so "posted" is kept when switching between them. It is
 * also kept when coming from accrual runs, which know it too, while "failed" is cleared.
 */
const OF_CARRYOVER_RUNS = {
  isCarryover: true,
  statuses: optionsOf({
    '': 'All carryover statuses',
    posted: 'Posted',
    no_adjustment_needed: 'No adjustment needed',
    skipped_not_balance_managed: 'Skipped: not balance-managed',
    skipped_no_positive_balance: 'Skipped: no positive balance',
  }),
  sourceChip: ['Generated from applied carryover runs', 'success'],
  closingNote:
    'Carryover run reports are read-only and generated from applied carryover history. They do not pay employees or change payroll formulas.',
} satisfies Partial<ReportKind>

/**
 * The selects of carryover_preview, with the as-of date, must cover the same fields as
 * carryoverScopeOf: one added only here would narrow the preview but not what is applied. For the
 * two reports with rowsOf, run_id comes first in selects, and their query stays off until it is
 * set. withReportType clears it on each change, since the id of an accrual run means nothing among
 * carryover runs.
 */
export const leaveReportTypes: Record<LeaveReportType, ReportKind> = {
  activity: {
    ...OF_REQUESTS,
    label: 'Activity',
    description: 'Leave request history and payroll-readiness context.',
    hasPdf: true,
  },
  balance: {
    ...OF_REQUESTS,
    label: 'Balance',
    description: 'Current leave balance position by employee and leave type.',
  },
  ledger: { ...OF_REQUESTS, label: 'Ledger', description: 'Audit trail for leave balance movements.' },
  liability: {
    ...OF_REQUESTS,
    label: 'Liability',
    description: 'Estimated accounting liability from current balances and employee rates.',
    hasPdf: true,
    sourceChip: ['Estimated liability only', 'warning'],
  },
  accrual_runs: {
    ...OF_ACCRUALS,
    label: 'Accrual runs',
    description: 'Saved accrual posting run history for accounting review.',
    selects: ['leave_type', 'status', 'trigger_type'],
    statuses: optionsOf({
      '': 'All run statuses',
      posted: 'Posted',
      partial: 'Partial',
      skipped: 'Skipped',
      failed: 'Failed',
    }),
  },
  accrual_run_rows: {
    ...OF_ACCRUALS,
    label: 'Accrual run rows',
    description: 'Employee-level detail rows inside a saved accrual run.',
    selects: ['run_id', ...SCOPE, 'skipped'],
    rowsOf: 'accrual',
    emptyText: 'Select an accrual run or adjust filters to see employee-level accrual results.',
  },
  carryover_preview: {
    label: 'Carryover preview',
    description: 'Read-only year-end carryover, cap, and forfeiture estimate.',
    selects: SCOPE,
    isCarryover: true,
    sourceChip: ['Read-only preview until confirmed apply', 'success'],
    emptyText:
      'No carryover preview rows matched the selected filters. Check the as-of date, leave type, employee, or department scope.',
    closingNote:
      'Carryover preview is read-only and shows estimated year-end carryover and forfeiture based on current balance truth and saved policy settings. Ledger changes happen only through the explicit Apply Carryover confirmation, and payroll formulas are not changed.',
  },
  carryover_runs: {
    ...OF_CARRYOVER_RUNS,
    label: 'Carryover runs',
    description: 'Applied carryover run history and year-end close audit.',
    selects: ['leave_type', 'status'],
    emptyText: 'No carryover apply runs matched the selected filters yet.',
  },
  carryover_run_rows: {
    ...OF_CARRYOVER_RUNS,
    label: 'Carryover run rows',
    description: 'Employee-level rows inside an applied carryover run.',
    selects: ['run_id', ...SCOPE, 'status'],
    rowsOf: 'carryover',
    emptyText: 'Select a carryover run or adjust filters to see employee-level carryover results.',
  },
}
