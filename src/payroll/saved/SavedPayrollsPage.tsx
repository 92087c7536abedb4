/*
 * The manager's list of saved payslips: filter, tick, then download, delete or e-mail what is
 * ticked. Period and staff filters feed one paged query, and the ticks are tied to the answer that
 * query gave. Deleting goes through a confirmation with its own copy of the ids, while downloads
 * share one busy flag with the row actions.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { countOf, shortList } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { IconAction } from '@/core/ui/IconAction'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { DataTable } from '@/core/ui/table/DataTable'
import { useServerPage } from '@/core/ui/table/Pager'
import { DeletionNote } from '../accounting/DeletionNote'
import { BusyBar } from '../common/BusyBar'
import { allPayrollQueries } from '../common/payrollQueries'
import { ALL_STAFF, StaffFields } from '../common/StaffFields'
import { say } from '../common/say'
import { type Steps, useSteps } from '../common/useSteps'
import { PayslipNoticeButton } from './PayslipNoticeButton'
import { ANY_PERIOD, PayslipPeriodFields } from './PayslipPeriodFields'
import { payslipName, savedPayslipColumns } from './savedPayslipColumns'
import { savedPayslipsApi, savedPayslipsQuery } from './savedPayslipsApi'

export function SavedPayrollsPage() {
  const [period, setPeriod] = useState(ANY_PERIOD)
  const [staff, setStaff] = useState(ALL_STAFF)
  const paging = useServerPage(10, [period, staff])
  // Both filters are merged into one object for the server. They take effect as soon as they
  // change; Apply Filters asks again with the same values.
  const list = useQuery(savedPayslipsQuery({ ...period, ...staff }, { page: paging.page, limit: paging.pageSize }))
  const { take, isBusy } = useSteps()
  const columns = useMemo(() => savedPayslipColumns({ take, isBusy }), [take, isBusy])

  // A selection never outlives the answer that it was made on.
  const [ticked, setTicked] = useState({ ids: new Set<number>(), rows: list.data, at: 0 })
  // Both tests are needed. React Query keeps the same data object when a refetch brings equal
  // content, so the object alone would not show that a new answer came. Ticks made at 1000 lapse
  // when equal rows arrive at 5000, because 1000 is not 5000.
  const isCurrent = ticked.rows === list.data && ticked.at === list.dataUpdatedAt
  // Worked out while rendering, so there is no render in which old ticks are offered with new
  // rows. The lapsed ids stay in state unused until the next tick replaces them.
  const selected = isCurrent ? ticked.ids : new Set<number>()
  const ids = [...selected]
  // A copy of the ids to be deleted, null while nothing is being asked. A refetch behind the open
  // dialog clears the ticks but not this, so what is confirmed is what was ticked.
  const [doomed, setDoomed] = useState<readonly number[] | null>(null)
  // Serves the names in the dialog and nothing else. A payslip that has left the current rows
  // loses its name there, but its id is still sent with the deletion.
  const doomedPayslips = (list.data?.rows ?? []).filter(({ id }) => doomed?.includes(id))

  return (
    <WorkspacePageHero title="Saved Payrolls" subtitle="Search, email or export saved payroll runs.">
      <Stack useFlexGap spacing={2}>
        <FilterBar>
          <PayslipPeriodFields value={period} onChange={setPeriod} />
          <StaffFields value={staff} onChange={setStaff} allEmployees="All Recruiters" />
          <Button variant="outlined" onClick={() => list.refetch()}>
            Apply Filters
          </Button>
        </FilterBar>
        <Row sx={{ minHeight: 34 }}>
          {list.data && (
            <Muted>
              {ids.length ? `${ids.length} selected, on this page only` : countOf(list.data.total, 'payslip')}
            </Muted>
          )}
          {ids.length > 0 && <SelectionActions ids={ids} take={take} isBusy={isBusy} onDelete={() => setDoomed(ids)} />}
          <PayslipNoticeButton selectedIds={ids} />
        </Row>
        <BusyBar isBusy={isBusy || list.isPlaceholderData} />
        <DataTable
          label="Saved payrolls"
          columns={columns}
          rows={list.data?.rows}
          query={list}
          emptyText="No saved payrolls match these filters."
          paging={{ ...paging, total: list.data?.total ?? 0 }}
          selection={{
            selected,
            // The answer is stored along with the ticks. Without its object and time the new
            // selection would count as lapsed at once.
            onChange: (next) => setTicked({ ids: next, rows: list.data, at: list.dataUpdatedAt }),
            label: (payslip) => `Select ${payslipName(payslip)}`,
          }}
        />
      </Stack>
      {doomed && (
        <ConfirmAction
          title={`Delete ${countOf(doomed.length, 'payslip')}?`}
          isDangerous
          action={{
            // Every payroll query is marked stale afterwards, not just this list, since other
            // payroll views may show the deleted payslips.
            mutationFn: () => savedPayslipsApi.remove(doomed),
            invalidates: [allPayrollQueries],
            onSuccess: () => say(`${countOf(doomed.length, 'payslip')} deleted.`, 'success'),
          }}
          failureText="Failed to delete the payslips."
          onClose={() => setDoomed(null)}
        >
          <DialogContentText>
            {shortList(doomedPayslips.map((one) => `${one.recruiter_name} (${formatDate(one.start_date)})`))}
          </DialogContentText>
          <DeletionNote />
        </ConfirmAction>
      )}
    </WorkspacePageHero>
  )
}

/**
 * Rendered while something is ticked. Deleting merely opens the confirmation through the callback;
 * the bundle download starts at once and takes the page's shared step.
 */
function SelectionActions({ ids, take, isBusy, onDelete }: Steps & { ids: readonly number[]; onDelete: () => void }) {
  const download = () =>
    take({ send: () => savedPayslipsApi.downloadBundle(ids), failureText: 'Failed to download the payslips.' })
  return (
    <>
      <IconAction label="Delete selected payslips" color="error" disabled={isBusy} onClick={onDelete}>
        <Delete fontSize="small" />
      </IconAction>
      <Button size="small" variant="outlined" disabled={isBusy} onClick={download}>
        Download Selected
      </Button>
    </>
  )
}
