/*
 * Asks for a last confirmation before a year-end carryover is posted. It shows the figures of the
 * loaded preview next to the consequences, and warns when the cutoff date is unusual. It keeps no
 * state and posts nothing itself: submitting calls `onConfirm`, and the caller's action comes back
 * through `progress` to drive the busy and failure display.
 */
import Alert from '@mui/material/Alert'
import { todayIn } from '@/core/dates/formatDate'
import type { Progress } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { ReportMetricCards } from './LeaveReportSummary'
import type { LeaveAccountingReport } from './leaveReportsApi'
import { CARRYOVER_METRICS } from './reportMetrics'

/**
 * Shown to the user as a promise about what applying does, so this wording has to change together
 * with the posting.
 */
const CONSEQUENCES = [
  {
    title: 'Before you apply',
    text: 'Decide every request for leave in the year that closes. Leave entered afterwards finds its hours gone, and is taken from the new year.',
  },
  {
    title: 'This will',
    text: 'Update leave balances through ledger entries, carry eligible hours into the next policy year, remove hours above carryover caps from leave balances, and create an audit run.',
  },
  {
    title: 'This will not',
    text: 'Pay employees, finalize payroll, change payroll formulas, or change leave request status.',
  },
  {
    title: 'If payout is required',
    text: 'Process payout separately in payroll after review. Do not leave the same unused hours in the employee balance and also pay those hours.',
  },
]

interface Props {
  asOfDate: string
  /**
   * Supplies the carryover and forfeited figures, so it must be the preview for the same scope
   * that `onConfirm` will post.
   */
  preview: LeaveAccountingReport
  progress: Progress
  onConfirm: () => void
  onClose: () => void
}

/**
 * Dates are compared as text, which works because they are written year first. With today at
 * 2026-06-12, an `asOfDate` of 2026-06-12 brings up the first warning only, and 2026-12-31 the
 * second only. Neither warning holds back the submit.
 */
export const ApplyCarryoverDialog = ({ asOfDate, preview, progress, onConfirm, onClose }: Props) => (
  <FormDialog
    title="Apply carryover for year-end"
    submitLabel="Apply carryover"
    busyLabel="Applying..."
    action={progress}
    failureText="Unable to apply carryover."
    onSubmit={onConfirm}
    onClose={onClose}
  >
    <Alert role="note" severity="warning" variant="outlined">
      This will post leave balance ledger adjustments only. It will not pay employees, finalize payroll, change payroll
      formulas, or approve/reject leave requests.
    </Alert>
    {!asOfDate.endsWith('-12-31') && (
      <Alert role="note" severity="error">
        {asOfDate} is not the last day of a calendar year. Unless your leave year ends on it, allowances that were
        already granted for the new year are cut too. To close a year, choose its last day as “As of”.
      </Alert>
    )}
    {asOfDate > todayIn() && (
      <Alert role="note" severity="error">
        {asOfDate} is still to come, but the forfeited hours go at once. Whoever is ill or away until then will lack
        them.
      </Alert>
    )}
    <StatGrid min={160}>
      <StatCard label="As of" value={asOfDate || '-'} hint="Balance cutoff date" tone="primary" />
      <ReportMetricCards report={preview} metrics={CARRYOVER_METRICS} />
    </StatGrid>
    <Guide sections={CONSEQUENCES} />
  </FormDialog>
)
