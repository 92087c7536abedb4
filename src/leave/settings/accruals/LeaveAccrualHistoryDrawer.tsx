/*
 * Shows the recent accrual runs in a wide drawer as a table, with a button that refreshes them and
 * a second drawer for the details of one run. The query result is handed in as a prop, so this
 * component sets up no query of its own and only calls refetch on the one it gets. The View button
 * of a row puts that run in local state, which mounts the details drawer inside this one. Closing
 * the details clears the state and leaves the list open.
 */
import Button from '@mui/material/Button'
import type { UseQueryResult } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import type { LeaveAccrualRun } from '../../common/leaveAccrualsApi'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { leaveTypeLabel } from '../../shared/leaveTypes'
import { periodOf } from '../postings/postingRows'
import { formatRunTime } from '../settingsFormats'
import { Note } from '../settingsParts'
import { accrualRunChip, HISTORY_FAILURE, HISTORY_TITLE, HOW_RUNS_COME, triggerTypeLabel } from './accrualRunLabels'
import { LeaveAccrualRunDrawer } from './LeaveAccrualRunDrawer'

/**
 * A function rather than a constant, because the last column needs a callback from the component.
 */
const runColumns = (openAccrualRunDetails: (run: LeaveAccrualRun) => void): Column<LeaveAccrualRun>[] => [
  { label: 'Leave type', cell: (run) => leaveTypeLabel(run.leave_type) },
  { label: 'Period', cell: periodOf },
  { label: 'Trigger', cell: (run) => triggerTypeLabel(run.trigger_type) },
  { label: 'Status', cell: (run) => <StatusChip {...accrualRunChip(run)} /> },
  { label: 'Posted hours', numeric: true, cell: (run) => formatLeaveHours(run.summary?.total_posted_accrual_hours) },
  { label: 'Skipped rows', numeric: true, cell: (run) => run.summary?.employees_skipped ?? NO_VALUE },
  { label: 'Started', cell: (run) => formatRunTime(run.started_at) },
  { label: 'Completed', cell: (run) => formatRunTime(run.completed_at) },
  {
    label: 'Details',
    isAction: true,
    // The details are fetched by run id, so the button is disabled for a run that has none. The id
    // in the aria-label tells apart buttons that all read View.
    cell: (run) => (
      <Button
        size="small"
        aria-label={`View run ${run.id}`}
        disabled={!run.id}
        onClick={() => openAccrualRunDetails(run)}
      >
        View
      </Button>
    ),
  },
]

interface Props {
  runs: UseQueryResult<LeaveAccrualRun[]>
  onClose: () => void
}

export function LeaveAccrualHistoryDrawer({ runs, onClose }: Props) {
  // Keeps the row object and not its id, so a refresh of the list does not change what an open
  // details drawer was given.
  const [selected, select] = useState<LeaveAccrualRun>()
  // A state setter keeps its identity between renders, so the empty dependency list holds and the
  // table gets the same columns array each time.
  const columns = useMemo(() => runColumns(select), [])
  // isFetching is true during a refresh as well as the first load, so the loading rows replace the
  // table in both cases. The count above it stays during a refresh, since the query keeps its
  // earlier data until the new answer is in.
  return (
    <DetailDrawer
      width={960}
      title={HISTORY_TITLE}
      subtitle="Manual posting and scheduled automation records. Payroll formulas are not affected."
      onClose={onClose}
    >
      <Note>
        This shows accrual posting records from manual posting and scheduled automation. It does not change payroll
        formulas.
      </Note>
      <FailureAlert of={runs} fallback={HISTORY_FAILURE} />
      <Row justify="between">
        <Muted>{runs.data && `Showing the most recent ${runs.data.length} accrual run(s).`}</Muted>
        <Button size="small" variant="outlined" disabled={runs.isFetching} onClick={() => runs.refetch()}>
          {runs.isFetching ? 'Refreshing...' : 'Refresh history'}
        </Button>
      </Row>
      {runs.isFetching ? (
        <LoadingRows label="Loading accrual runs" />
      ) : (
        <DataTable
          label="Accrual runs"
          columns={columns}
          rows={runs.data}
          emptyText={`No accrual posting runs have been recorded yet. ${HOW_RUNS_COME}`}
        />
      )}
      {selected && <LeaveAccrualRunDrawer listed={selected} onClose={() => select(undefined)} />}
    </DetailDrawer>
  )
}
