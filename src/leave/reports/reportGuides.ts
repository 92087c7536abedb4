// The texts of the two help drawers.
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import type { LeaveReportType } from './leaveReportsApi'
import { leaveReportTypes } from './reportTypes'

/**
 * The order of the keys is the order of the cards in the drawer, because leaveReportGuides walks
 * the entries as they stand. The positions in each pair matter too: the second text is shown after
 * "Best use: " and has to read well behind it. The two reports of run rows say "Select a run
 * first" because missingRunMessage holds back both loading and exporting until run_id is set.
 */
const EXPLANATIONS: Record<LeaveReportType, [purpose: string, use: string]> = {
  activity: [
    'Lists the leave requests of a date range with their status, pay and payroll readiness.',
    'Before a payroll or month-end close, to see which leave was taken and what still needs a decision.',
  ],
  balance: [
    'Shows the ledger-derived balance of each employee and leave type, with its policy context.',
    'To answer how many hours somebody had left on the as-of date.',
  ],
  ledger: [
    'Lists every balance movement with its running balance, its source and who made it.',
    'For audits, and to explain why a balance rose or fell.',
  ],
  liability: [
    'Estimates the value of positive balances at the current employee rates.',
    'For month-end and year-end accruals. Review the rows with a missing rate first.',
  ],
  accrual_runs: [
    'Lists saved accrual postings with their status, trigger, posted hours and skipped rows.',
    'To confirm that every period was posted, and to find runs that failed.',
  ],
  accrual_run_rows: [
    'Shows what one accrual run posted, capped or skipped for each employee.',
    'Select a run first. Use it to explain why somebody received fewer hours, or none.',
  ],
  carryover_preview: [
    'Estimates what each balance carries into the next policy year, and what it forfeits.',
    'At year-end, before applying carryover. The preview is read-only: balances change only when a manager applies carryover and confirms.',
  ],
  carryover_runs: [
    'Lists the carryover runs that were applied, with their totals.',
    'To confirm that the year was closed, for whom and by whom.',
  ],
  carryover_run_rows: [
    'Shows the employee rows of one applied carryover run, with ledger entries and payout review amounts.',
    'Select a run first. Use it to hand forfeited hours and their estimated value to payroll.',
  ],
}

/**
 * Built once when the module loads, so each render of the drawer maps over the same array.
 */
export const leaveReportGuides = Object.entries(EXPLANATIONS).map(([type, [purpose, use]]) => {
  // Object.entries widens the keys to string. The cast is sound because EXPLANATIONS is keyed by
  // LeaveReportType, and taking the label from there gives the card the same name as the report.
  const { label, hasPdf } = leaveReportTypes[type as LeaveReportType]
  // Activity and Liability set hasPdf and get the text with the PDF summary; for the other types
  // it is undefined, which selects the CSV text.
  return {
    title: label,
    purpose,
    use,
    export: hasPdf ? 'CSV and PDF summary are available.' : 'CSV export is available.',
  }
})

/**
 * The PDF reports are named by hand here, while the cards derive theirs from hasPdf. A change of
 * that flag has to be repeated in this text.
 */
export const WHAT_MANAGERS_CAN_DO: GuideSection = {
  title: 'What managers can do here',
  text: [
    'Choose a report type and its filters, then Refresh to preview the report.',
    'Download a CSV for your accountant; Activity and Liability also offer a PDF summary.',
    'Use the warnings, such as missing rates or capped carryover, before an accounting close.',
    'Apply year-end carryover by hand from the Carryover preview. It posts ledger adjustments only.',
  ],
}

/**
 * Refresh is a step of its own because editing a filter loads nothing: useLeaveReports queries
 * with the filters as they stood at the last refresh. The three dates are sent with each report
 * type, whichever of them it depends on, so the step on dates is where a user learns which reports
 * go by the as-of date.
 */
export const EXPORTING: GuideSection[] = [
  {
    title: 'Export workflow',
    steps: [
      'Select the report type.',
      'Set the dates. Liability, Balance, Ledger and Carryover Preview depend on the as-of date.',
      'Set the filters that the report shows.',
      'Choose Refresh and check the table.',
      'Choose Download CSV, or PDF where it is offered.',
    ],
  },
  {
    title: 'Why this helps',
    text: [
      'Accountants get leave activity, balances and liability from one source.',
      'Managers can answer questions about leave without running payroll.',
      'Every report can be previewed before it is exported.',
    ],
  },
]

/**
 * The sections follow the order of the work, from settings to history, and the last one repeats it
 * as short steps. In the example the cap limits what is kept: of 15h, 10h carry and 15 - 10 = 5h
 * are removed by a ledger adjustment; with a blank cap all 15h would carry. Report names such as
 * "Carryover preview" are typed out here, so a label renamed in leaveReportTypes must be renamed
 * in these texts as well.
 */
export const CARRYOVER_GUIDE: GuideSection[] = [
  {
    title: 'Configure carryover',
    text: "Open Leave Settings, then Leave allowances & balance rules. The carryover switch and its cap are in the leave type's Year-end carryover box; a blank cap carries the whole balance.",
  },
  {
    title: 'Review year-end preview',
    text: 'Choose Carryover preview, with the as-of date at the end of the policy year. Review the balances, the carried and forfeited hours, the warnings and the payout estimate.',
  },
  {
    title: 'Apply carryover',
    text: [
      'Apply only after that review. The confirmation shows the scope and its totals.',
      'Applying posts ledger adjustments that remove the hours which do not carry, and records a run. Applying the same scope again returns the existing run and posts nothing.',
    ],
  },
  {
    title: 'Payroll payout note',
    text: 'A payout of unused leave is made separately, in payroll. The same hours must not be both kept in the balance and paid.',
  },
  {
    title: 'Review history',
    text: 'Carryover runs lists each applied run with its totals. Carryover run rows shows one run employee by employee, with ledger entries and payout review amounts.',
  },
  {
    title: 'Simple example',
    text: 'A balance of <strong>15h</strong> under a cap of <strong>10h</strong> carries 10h and does not carry <strong>5h</strong>; the next period opens at an estimated 10h. If company policy pays unused leave, the 5h are paid in payroll.',
  },
  {
    title: 'Recommended year-end workflow',
    steps: [
      'Configure carryover for each leave type.',
      'Run the Carryover preview as of the last day of the policy year.',
      'Review the warnings and the payout estimate.',
      'Apply carryover after the confirmation.',
      'Handle a payout in payroll, if one is required.',
      'Review Carryover runs and Carryover run rows.',
    ],
  },
]
