/*
 * Ties the reports tab together: filters, messages, summary, table and the carryover dialog all
 * work from the one state of `useLeaveReports`. Chosen filters and the loaded report can drift
 * apart, so the page says when the figures belong to an earlier choice. Applying a carryover runs
 * from the filter card's button through the dialog to `carryover.run`, and its result is then
 * shown above the figures.
 */
import Alert from '@mui/material/Alert'
import CircularProgress from '@mui/material/CircularProgress'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { withReplay } from '../common/withReplay'
import { allLeaveBalanceQueries } from '../shared/leaveBalancesApi'
import { formatLeaveHours } from '../shared/leaveNumbers'
import { ApplyCarryoverDialog } from './ApplyCarryoverDialog'
import { LeaveReportFiltersCard } from './LeaveReportFiltersCard'
import { LeaveReportSummary } from './LeaveReportSummary'
import { LeaveReportTable } from './LeaveReportTable'
import { applyLeaveCarryover, type CarryoverScope, type LeaveCarryoverApplyResult } from './leaveReportsApi'
import { CarryoverHelpDrawer, LeaveReportsHelpDrawer } from './ReportHelpDrawers'
import { carryoverScopeOf } from './reportFilters'
import { leaveReportTypes } from './reportTypes'
import { type LeaveReports, useLeaveReports } from './useLeaveReports'

export function LeaveReportsWorkspace({ canApplyCarryover }: { canApplyCarryover: boolean }) {
  const reports = useLeaveReports()
  const { filters, report, outdatedType } = reports
  // Describes the type chosen now, whereas `report` may still be of the type loaded before. Notes
  // and the empty text follow the choice, the summary and table the loaded report.
  const kind = leaveReportTypes[filters.report_type]
  const [isAsking, setIsAsking] = useState(false)
  const [applied, setApplied] = useState<LeaveCarryoverApplyResult>()

  // Posts the carryover for the scope it is given. Success closes the dialog; after a failure it
  // stays open, since `isAsking` is untouched, and shows the error through `progress`. The
  // invalidated queries bring in balances and a preview from after the posting.
  const carryover = useAction({
    mutationFn: (scope: CarryoverScope) => withReplay(() => applyLeaveCarryover(scope)),
    isRepeatable: true,
    // The preview, and the list of runs.
    invalidates: [{ queryKey: ['leave-accounting-report'] }, allLeaveBalanceQueries],
    once: true,
    // Clears the earlier outcome and any export problem, so that what stands above the figures
    // belongs to this try.
    onMutate() {
      setApplied(undefined)
      reports.setProblem(undefined)
    },
    onSuccess(result) {
      setApplied(result)
      setIsAsking(false)
    },
  })

  // The same action serves each opening of the dialog, so a failure left from the last one is
  // reset before it shows again.
  function askForCarryover() {
    carryover.reset()
    setIsAsking(true)
  }

  // An export problem takes precedence over a failed load, and only the load offers a retry. The
  // dialog also needs `report`, because its figures come from there. The scope is derived from the
  // filters at the moment of confirming, which is why the preview has to match them.
  return (
    <Section
      title="Leave Reports"
      description="Accountant-ready leave activity, balances, ledger movements, accruals, carryover previews, and liability reports."
      actions={
        <>
          {kind.isCarryover && <CarryoverHelpDrawer />}
          <LeaveReportsHelpDrawer />
        </>
      }
    >
      <LeaveReportFiltersCard reports={reports} onApplyCarryover={canApplyCarryover ? askForCarryover : undefined} />
      {reports.problem ? (
        <FailureAlert error={reports.problem} fallback="Unable to export." />
      ) : (
        <FailureAlert error={reports.loadFailure} fallback="Unable to load leave report." onRetry={reports.refresh} />
      )}
      {applied && (
        <CarryoverOutcome result={applied} remaining={Number(report?.summary?.total_estimated_forfeited_hours) || 0} />
      )}
      {outdatedType && (
        <Alert severity="info">
          The filters have changed. The figures below are still those of “{leaveReportTypes[outdatedType].label}” as it
          was loaded. Press “Refresh” for the new ones.
        </Alert>
      )}
      {report && <LeaveReportSummary report={report} />}
      {report?.message && (
        <Alert role="note" severity={filters.report_type === 'liability' ? 'warning' : 'info'} variant="outlined">
          {report.message}
        </Alert>
      )}
      {kind.isCarryover && (
        <Alert role="note" severity="warning" variant="outlined">
          Payroll handoff: carryover apply updates leave balances only. Payout estimates are for accountant review; if
          company policy requires payout, process it separately in payroll. Employees should not keep the same unused
          hours in their leave balance and also be paid for those hours.
        </Alert>
      )}
      <SectionCard
        title="Report table"
        description="Preview the current report before exporting. No actions on this page mutate leave, payroll, balances, or accruals."
      >
        <ReportRows reports={reports} emptyText={kind.emptyText ?? 'No report rows matched the selected filters.'} />
      </SectionCard>
      <Alert role="note" severity="info" variant="outlined">
        {kind.closingNote}
      </Alert>
      {isAsking && report && (
        <ApplyCarryoverDialog
          asOfDate={filters.as_of_date}
          preview={report}
          progress={carryover}
          onConfirm={() => carryover.run(carryoverScopeOf(filters))}
          onClose={() => setIsAsking(false)}
        />
      )}
    </Section>
  )
}

/**
 * Shows one of four states, tested in order: loading, a table, the hint to choose a run, or
 * nothing. In the last case there is neither a report nor a missing run, and a failed load is told
 * by the alert further up.
 */
function ReportRows({
  reports: { isLoading, report, lacksRun },
  emptyText,
}: {
  reports: LeaveReports
  emptyText: string
}) {
  // Comes first, so the spinner replaces the table even when an earlier report is still at hand.
  if (isLoading)
    return (
      <Row role="status" sx={{ py: 3 }}>
        <CircularProgress aria-hidden size={18} />
        <Muted>Loading report...</Muted>
      </Row>
    )
  if (report) return <LeaveReportTable report={report} emptyText={emptyText} />
  return lacksRun && <EmptyState>{emptyText}</EmptyState>
}

/**
 * `remaining` is read from the report currently loaded, not from the posting's result, and is 0
 * when the summary lacks the figure.
 */
interface OutcomeProps {
  result: LeaveCarryoverApplyResult
  /** What the preview shows as forfeited by now. */
  remaining: number
}

/**
 * Tells a fresh posting from a repeat of the same scope. A fresh one gives its counts, as in
 * 'Posted rows: 1; skipped rows: 0', with missing counts shown as 0. A repeat posted nothing, so
 * if 5 hours are still listed as forfeited, the extra sentence explains that they arose later and
 * how to reach them.
 */
function CarryoverOutcome({ result, remaining }: OutcomeProps) {
  const { run_id, idempotent_replay, posted_rows, skipped_rows } = result
  return (
    <Alert severity={idempotent_replay ? 'info' : 'success'} variant="outlined">
      {idempotent_replay
        ? `Carryover was already applied for this exact scope as run #${run_id}. No duplicate ledger entries were posted.`
        : `Carryover apply completed for run #${run_id}. Posted rows: ${posted_rows ?? 0}; skipped rows: ${skipped_rows ?? 0}.`}{' '}
      Payroll was not changed.
      {idempotent_replay &&
        remaining > 0 &&
        ` The ${formatLeaveHours(remaining)} that are still to be forfeited came up since. Choose their employee above to apply them.`}
    </Alert>
  )
}
