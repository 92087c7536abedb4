/*
 * Shows attendance figures for the entries of a list that the caller owns, so filters changed here
 * act on that same list. The controls are drawn in every state of the query, whereas the figures
 * appear only once the list is loaded. From the entries, the roster and the current time it
 * derives rows by day, rows by employee and totals. Those are then turned into bars for the
 * panels.
 */
import Stack from '@mui/material/Stack'
import { useMemo } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { FilterSummary, InsightBarPanel, InsightPanel, WideAndNarrow } from '@/scheduling/shared/InsightWidgets'
import { EntryStatusSelect } from '../entries/EntryStatusSelect'
import type { TimeEntriesState } from '../entries/useTimeEntries'
import { RefreshButton } from '../filters/RefreshButton'
import { TimeFilterBar } from '../filters/TimeFilterBar'
import { AttendanceMetrics } from './AttendanceMetrics'
import { approvalBars, breakBars, employeeBars, leaveBars, riskBars, rosterBars } from './attendanceBars'
import { attendanceTotals, dayRows, employeeRows } from './attendanceFigures'
import { DailyHoursChart } from './DailyHoursChart'

interface Props {
  list: TimeEntriesState
}

export function AttendanceAnalyticsTab({ list }: Props) {
  // The query is used for refreshing, retrying and the loading state; the entries themselves are
  // read from the list further down.
  const { filters, query, status } = list
  const { range, employeeId, departmentId } = filters.value
  // The controls stay usable after a failure, so another range can be tried as well as a retry. In
  // the summary, underscores of a status become spaces: "in_progress" would read "in progress".
  // Employee and department are only reported as chosen or not, without their names.
  return (
    <Stack spacing={2}>
      <SectionCard
        title="Time insight controls"
        description="Read-only attendance analytics using the current approvals range, employee, department, and status filters."
        actions={<RefreshButton query={query} />}
      >
        <TimeFilterBar filters={filters} before={<EntryStatusSelect list={list} />} archivedLabel="Archived" isTerse />
        <FilterSummary
          texts={[
            `${range.from} to ${range.to}`,
            status === 'all' ? 'All statuses' : status.replaceAll('_', ' '),
            employeeId ? '1 employee' : 'All employees',
            departmentId ? 'Department filtered' : 'All departments',
          ]}
        />
      </SectionCard>
      <FailureAlert of={query} fallback="Failed to load time entries." onRetry={query.refetch} />
      {query.isLoading && <LoadingRows label="Loading time insights" height={96} />}
      {list.isLoaded && <Insights list={list} />}
    </Stack>
  )
}

/**
 * A component of its own, so that the figures are computed only once the list is loaded; hooks
 * could not be placed behind that condition inside the tab.
 */
function Insights({ list: { entries, roster, filters } }: Props) {
  // Recomputed only when the entries are replaced, so the list must hand over a new array instead
  // of altering the old one.
  const days = useMemo(() => dayRows(entries), [entries])
  // The map of employees is memoized in useTimeFilters, which lets this memo hold between renders.
  const employees = useMemo(() => employeeRows(entries, filters.employeesById), [entries, filters.employeesById])
  // Not memoized, because the current time is one of its inputs. There is no timer here, so the
  // figures move on only when something renders again.
  const totals = attendanceTotals(entries, roster, Date.now())
  // Marks both the hours trend and the approval panel, and sets the latter's tone.
  const hasPending = totals.pending > 0
  // The attention marks come from the totals, while the break bars are built from the employee
  // rows and the risk bars from the entries. A change to what counts as an issue has to reach both
  // sides, or a panel could be marked while its bars are empty.
  return (
    <>
      <AttendanceMetrics totals={totals} />
      <WideAndNarrow>
        <InsightPanel
          title="Worked hours trend"
          description="Worked, approved, PTO, and issue signals by day in the selected range."
          needsAttention={hasPending}
        >
          <DailyHoursChart rows={days} />
        </InsightPanel>
        <InsightBarPanel
          title="Approval pressure summary"
          description="Manager review pressure for the selected range."
          needsAttention={hasPending}
          bars={approvalBars(totals)}
          tone={hasPending ? 'warning' : 'success'}
        />
      </WideAndNarrow>
      <AutoGrid min={280}>
        <InsightBarPanel
          title="Break compliance summary"
          description="Break issues and employees with recurring break signals."
          needsAttention={totals.breakIssues > 0}
          bars={breakBars(employees)}
          tone="warning"
          emptyText="No break issues in this range."
        />
        <InsightBarPanel
          title="Risk / anomaly summary"
          description="Fraud and location signals already present on time entries."
          needsAttention={totals.anomalies > 0}
          bars={riskBars(entries)}
          tone="error"
          emptyText="No anomaly signals in this range."
        />
        <InsightBarPanel
          title="Live roster health"
          description="Current active sessions and break state."
          needsAttention={totals.onBreak > 0}
          bars={rosterBars(totals)}
          tone="info"
        />
      </AutoGrid>
      <WideAndNarrow>
        <InsightBarPanel
          title="Employee time summary"
          description="Ranked by total worked hours in the selected range."
          bars={employeeBars(employees)}
          tone="info"
          emptyText="No employee time rows in this range."
        />
        <InsightBarPanel
          title="PTO / leave interaction"
          description="Leave rows currently visible in the time tracking range."
          bars={leaveBars(totals)}
          tone="default"
        />
      </WideAndNarrow>
    </>
  )
}
