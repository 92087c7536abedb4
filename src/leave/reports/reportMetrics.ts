// The cards above each report, and those of the question before a carryover.
import type { LeaveReportType } from './leaveReportsApi'

/** A field that ends in "_hours" is shown as hours, one in "_amount" or "_value" as money. `warns`: unless it is 0. */
export type ReportMetric = readonly [label: string, field: string, caption: string, tone?: 'warns' | 'plain']

/**
 * Cards used by several reports are named once, so their label and caption cannot drift apart. The
 * field is a plain string, so the compiler does not notice a misspelt one.
 */
const EMPLOYEES: ReportMetric = ['Employees included', 'employees_included', 'Filtered employee scope']
/**
 * Both accrual reports show this card, the list of runs and the rows of one run, with the same
 * field for the total.
 */
const POSTED_HOURS: ReportMetric = ['Posted hours', 'total_posted_hours', 'Total posted accruals']
/**
 * For applied runs only. The preview has an estimate under another field,
 * total_estimated_forfeited_hours, and therefore its own entry.
 */
const FORFEITED: ReportMetric = ['Forfeited hours', 'total_forfeited_hours', 'Hours removed from balance', 'warns']
/**
 * The "_amount" ending makes this money, and 0 leaves it without a warning. It belongs to applied
 * runs.
 */
const PAYOUT: ReportMetric = ['Payout estimate', 'total_payout_estimate_amount', 'Manual payroll review only', 'warns']
/**
 * The counterpart of PAYOUT before anything is applied, used by the preview and by the
 * confirmation. Its field ends in "_value", which also reads as money.
 */
const PAYOUT_REVIEW: ReportMetric = [
  'Payout review',
  'total_estimated_excess_value',
  'Manual payroll review only',
  'warns',
]

/**
 * The ending of a field picks its format, so renaming one can change how it is shown:
 * total_capped_hours reads as hours, while missing_rate_count and rows_included are bare counts.
 * With "warns", 3 missing rates stand out and 0 do not. Skipped rows warn in the accrual reports
 * but are plain in carryover_run_rows, where a row may lack an adjustment simply because none was
 * needed.
 */
export const REPORT_METRICS: Record<LeaveReportType, readonly ReportMetric[]> = {
  activity: [
    EMPLOYEES,
    ['Leave rows', 'leave_rows', 'Requests in selected range'],
    ['Paid leave hours', 'total_paid_leave_hours', 'Computed from leave truth'],
    ['Unpaid leave hours', 'total_unpaid_leave_hours', 'Tracked separately', 'plain'],
    ['Ready for payroll', 'payroll_ready_rows', 'Approved payroll-ready rows'],
  ],
  balance: [
    EMPLOYEES,
    ['Balance rows', 'balance_rows', 'Employee and leave type rows'],
    ['Current balance', 'total_current_balance_hours', 'Ledger-derived total'],
    ['Managed rows', 'balance_managed_rows', 'Balance-managed policies', 'plain'],
  ],
  ledger: [
    EMPLOYEES,
    ['Ledger entries', 'ledger_entries', 'Balance movements'],
    ['Net movement', 'total_delta_hours', 'Sum of deltas'],
  ],
  liability: [
    EMPLOYEES,
    ['Liability rows', 'liability_rows', 'Employee and leave type rows'],
    ['Payable hours', 'total_payable_balance_hours', 'Positive balances only'],
    ['Estimated liability', 'total_estimated_liability_amount', 'Accounting estimate'],
    ['Missing rates', 'missing_rate_count', 'Rows needing rate review', 'warns'],
  ],
  accrual_runs: [
    ['Runs included', 'runs_included', 'Saved accrual runs'],
    POSTED_HOURS,
    ['Employees posted', 'total_employees_posted', 'Rows that posted accrual'],
    ['Skipped rows', 'total_skipped_rows', 'Rows skipped by policy', 'warns'],
  ],
  accrual_run_rows: [
    EMPLOYEES,
    ['Rows included', 'rows_included', 'Accrual run detail rows'],
    ['Posted rows', 'posted_rows', 'Rows that posted accrual'],
    ['Skipped rows', 'skipped_rows', 'Rows skipped by policy', 'warns'],
    POSTED_HOURS,
    ['Capped hours', 'total_capped_hours', 'Accrual capped by max balance', 'plain'],
  ],
  carryover_preview: [
    EMPLOYEES,
    ['Rows included', 'rows_included', 'Employee and leave type rows'],
    ['Estimated carryover', 'total_estimated_carryover_hours', 'Opening balance estimate'],
    ['Estimated forfeited', 'total_estimated_forfeited_hours', 'Hours above policy carryover', 'warns'],
    PAYOUT_REVIEW,
    ['Warnings', 'rows_with_warnings', 'Rows needing policy review', 'warns'],
  ],
  carryover_runs: [
    ['Runs included', 'runs_included', 'Applied carryover runs'],
    ['Posted runs', 'posted_runs', 'Runs with ledger adjustments'],
    ['Carried hours', 'total_carried_hours', 'Hours retained'],
    FORFEITED,
    PAYOUT,
  ],
  carryover_run_rows: [
    EMPLOYEES,
    ['Rows included', 'rows_included', 'Carryover detail rows'],
    ['Posted rows', 'posted_rows', 'Rows with ledger adjustments'],
    ['Skipped rows', 'skipped_rows', 'Rows without ledger adjustments', 'plain'],
    FORFEITED,
    PAYOUT,
  ],
}

/**
 * The question comes before a run exists, so these cards use the estimated fields of the preview,
 * not total_forfeited_hours or the other totals of applied runs. A field renamed under
 * carryover_preview has to be renamed here too.
 */
export const CARRYOVER_METRICS: readonly ReportMetric[] = [
  ['Rows', 'rows_included', 'Preview rows in scope'],
  ['Carryover', 'total_estimated_carryover_hours', 'Hours retained'],
  ['Forfeited', 'total_estimated_forfeited_hours', 'Hours removed from balance', 'warns'],
  ['Warnings', 'rows_with_warnings', 'Rows needing review', 'warns'],
  PAYOUT_REVIEW,
]
