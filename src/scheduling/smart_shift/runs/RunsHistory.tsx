/*
 * Lists past planner runs page by page, with filters, and lets the manager open or delete them.
 * Filters, page and ticks are local state; the rows come from `runsQuery`, whose key holds the
 * filter, so a changed filter fetches its own result. Opening and deleting are left to the
 * planner, because a deleted run may be the one under review. Both delete buttons only fill
 * `deleting`, which opens the confirmation dialog, and the request goes out when that is
 * confirmed.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { countOf, humanizeCode } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SearchField } from '@/core/ui/form/SearchField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { useServerPage } from '@/core/ui/table/Pager'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import type { SmartShiftRun } from '../../shared/smartShiftRecords'
import { runsQuery } from '../smartShiftQueries'
import type { Planner } from '../usePlanner'

/**
 * The keys double as the allowed values of the `status` state, whose type is derived from this
 * list.
 */
const STATUSES = optionsOf({ all: 'All', preview: 'Preview', applied: 'Applied', failed: 'Failed' })
const ROWS = [10, 20, 50].map((value) => ({ value, label: value }))

/**
 * One line of text for a run, used both as the table cell and as the label of its selection box.
 * The id is cut to ten characters, so the dates and the status help to tell runs apart.
 */
const runLine = ({ run_id, status, range_start_date, range_end_date, timezone }: SmartShiftRun) =>
  `${run_id.slice(0, 10)}... • ${humanizeCode(status)} • ${formatDate(range_start_date)} to ${formatDate(range_end_date)} (${timezone || 'UTC'})`

/**
 * Describes a deletion for the one confirmation dialog that both kinds share. It has the same
 * shape as the result of `deletingMany`, from which the type of the state is taken, so a new field
 * must go into both.
 */
const deletingOne = (runId: string) => ({
  ids: [runId],
  question: 'Delete this run?',
  done: 'Run deleted.',
  failed: 'Failed to delete run.',
  returnsToFirstPage: true,
})
/**
 * The wording is fixed when the button is pressed. The dialog therefore keeps the number first
 * asked about, even if the list reloads behind it.
 */
const deletingMany = (ids: string[]) => ({
  ids,
  question: `Delete ${countOf(ids.length, 'run')}?`,
  done: `Deleted ${countOf(ids.length, 'run')}.`,
  failed: 'Failed to delete selected runs.',
  returnsToFirstPage: false,
})

/**
 * Needs the whole planner: `isBusy` locks buttons while an operation runs, `runsVersion` marks new
 * runs, and `activeRun` feeds the summary at the bottom.
 */
export function RunsHistory({ planner }: { planner: Planner }) {
  const { activeRun } = planner
  const [status, setStatus] = useState<(typeof STATUSES)[number]['value']>('all')
  const [search, setSearch] = useState('')
  const [pageSize, setPageSize] = useState(20)
  // Ticks are kept by run id and are not cleared when the page or a filter changes. What may be
  // deleted is narrowed in `selectedIds`.
  const [ticked, setTicked] = useState<ReadonlySet<string>>(new Set())
  // Undefined while no confirmation is open.
  const [deleting, setDeleting] = useState<ReturnType<typeof deletingMany>>()
  // The query uses this delayed copy of the search text, so that typing a word does not send a
  // request for each letter. The field itself shows `search` at once.
  const q = useDebouncedValue(search, 250)
  // The listed values are those that return the table to its first page. Without them, a shorter
  // result could leave the table on a page that no longer exists.
  const { page, onPageChange } = useServerPage(pageSize, [status, q, pageSize, planner.runsVersion])
  // The server counts rows, not pages: page 3 with 20 rows starts at offset 40.
  const list = useQuery(runsQuery({ limit: pageSize, offset: (page - 1) * pageSize, status, q }))
  const { runs, total = 0 } = list.data ?? {}
  // Of all ticked runs, those among the loaded rows count. With 5 ticked and 2 of them on this
  // page, the chip says 2 and the button deletes 2, so nothing out of sight is removed.
  const selectedIds = (runs ?? []).map(({ run_id }) => run_id).filter((id) => ticked.has(id))

  const columns: Column<SmartShiftRun>[] = [
    { label: 'Run', cell: runLine },
    {
      label: 'Actions',
      isAction: true,
      // Opening is locked while the planner is busy because it replaces the suggestions and the
      // selection that the running operation works with.
      cell: ({ run_id }) => (
        <>
          <Button size="small" disabled={planner.isBusy} onClick={() => planner.openRun(run_id)}>
            Open
          </Button>
          <Button size="small" color="error" onClick={() => setDeleting(deletingOne(run_id))}>
            Delete
          </Button>
        </>
      ),
    },
  ]

  return (
    <FoldedSection
      title={
        <Row component="span">
          <span>Runs history</span>
          {list.data && <StatusChip label={countOf(total, 'total run')} />}
          {/* The section may be closed, with the failure and its retry inside. */}
          {list.error && <StatusChip color="error" label="Failed to load runs." />}
          <StatusChip label={`Page ${page}`} />
          {activeRun && <StatusChip color="primary" label="Active run loaded" />}
        </Row>
      }
    >
      <FilterBar
        actions={
          <>
            <Button disabled={list.isFetching} onClick={() => list.refetch()}>
              Refresh Runs
            </Button>
            <Button
              color="error"
              disabled={planner.isBusy || !selectedIds.length}
              onClick={() => setDeleting(deletingMany(selectedIds))}
            >
              Delete selected runs
            </Button>
          </>
        }
      >
        <SelectField label="Status" options={STATUSES} value={status} onChange={setStatus} />
        <SearchField label="Search run" placeholder="run id, status, timezone" value={search} onChange={setSearch} />
        <SelectField label="Rows" options={ROWS} value={pageSize} onChange={setPageSize} />
      </FilterBar>
      <Row>
        <StatusChip label={`Showing ${runs?.length ?? 0} of ${total}`} />
        <StatusChip color={selectedIds.length ? 'warning' : 'default'} label={`Selected: ${selectedIds.length}`} />
      </Row>
      <DataTable
        label="Runs"
        columns={columns}
        rows={runs}
        rowKey={({ run_id }) => run_id}
        query={list}
        emptyText="No runs yet."
        selection={{ selected: ticked, onChange: setTicked, label: runLine }}
        paging={{ page, pageSize, total, onPageChange }}
      />
      {total > pageSize && (
        <Muted variant="caption">
          Closed by default to keep the planner focused. Open this section when you need past preview/apply runs.
        </Muted>
      )}
      {activeRun && (
        <Alert severity="info">
          <div>Active run: {activeRun.run_id}</div>
          suggested {activeRun.suggested_count ?? 0} • applied {activeRun.applied_count ?? 0} • failed{' '}
          {activeRun.failed_count ?? 0}
        </Alert>
      )}
      {deleting && (
        <ConfirmAction
          isDangerous
          title={deleting.question}
          // After a partial failure, another try is for the runs that are left.
          action={{
            // `deleteRuns` reloads the list even when it fails, so ids that have gone from it drop
            // out here. If 3 of 5 deletions succeed, the next confirmation sends the other 2.
            mutationFn: () =>
              planner.deleteRuns(deleting.ids.filter((id) => runs?.some(({ run_id }) => run_id === id))),
            successText: deleting.done,
            // Runs after success alone. A failed deletion leaves the page where it is, and the
            // dialog can be confirmed again.
            onSuccess: () => deleting.returnsToFirstPage && onPageChange(1),
          }}
          failureText={deleting.failed}
          onClose={() => setDeleting(undefined)}
        >
          This removes suggestion history only. Real shifts will not be deleted.
        </ConfirmAction>
      )}
    </FoldedSection>
  )
}
