/*
 * Lets the user filter, page through and inspect the finalizations of payroll periods. The staff
 * and filter choices form one filter object, which feeds both the paging and the audit query; the
 * rows that come back already carry their "latest" mark. A single download action serves the
 * table's PDF buttons and the snapshot dialog, so its pending state and its failure are shared,
 * and it is reset whenever the dialog opens or closes.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DataTable } from '@/core/ui/table/DataTable'
import { useServerPage } from '@/core/ui/table/Pager'
import { BusyBar } from '../common/BusyBar'
import { ALL_STAFF, StaffFields, useEmployeeDirectory } from '../common/StaffFields'
import { AuditPager } from './AuditPager'
import { auditColumns } from './auditColumns'
import { downloadPayrollAuditPdf, type PayrollAuditEntry, payrollAuditQuery } from './payrollAuditApi'
import { SnapshotDialog } from './SnapshotDialog'

const REGIONS = optionsOf<string>({ '': 'All', ca: 'Canada', qc: 'Québec', us: 'United States', other: 'Other' })

export function PayrollAuditPage() {
  const [staff, setStaff] = useState(ALL_STAFF)
  const [choice, setChoice] = useState({ region: '', from: '', to: '', overwritesOnly: false })
  // Merges into the choice of the current render. Fields that change together must therefore come
  // in one call, as a second call in the same event would undo the first.
  const change = (changes: Partial<typeof choice>) => setChoice({ ...choice, ...changes })
  const filter = { ...choice, employeeId: staff.employeeId }
  const paging = useServerPage(50, filter)
  // Filter, page and page size all go into the query, so a change of any asks for other rows.
  const audit = useQuery(payrollAuditQuery(filter, { page: paging.page, page_size: paging.pageSize }))

  const [viewed, setViewed] = useState<PayrollAuditEntry | null>(null)
  const download = useAction({ mutationFn: downloadPayrollAuditPdf })
  // Keeps one identity across renders, which spares the columns a rebuild. The id is that of the
  // audit entry, not of the employee.
  const downloadPdf = useEventCallback((id: number) => void download.run(id))
  // Takes null to close the dialog. The reset comes with either step, so that a failed download of
  // one entry is not reported in the dialog of the next, or on the page after closing.
  const view = useEventCallback((entry: PayrollAuditEntry | null) => {
    download.reset()
    setViewed(entry)
  })
  const isDownloading = download.isPending
  // Asks for archived employees too, whatever the staff filter says, since old entries may belong
  // to people who have been archived since and would otherwise show a bare id.
  const { directory } = useEmployeeDirectory({ ...ALL_STAFF, includeArchived: true })
  // In practice rebuilt when the directory arrives or a download starts or ends, because the two
  // callbacks are stable.
  const columns = useMemo(
    () => auditColumns({ directory, view, downloadPdf, isDownloading }),
    [directory, view, downloadPdf, isDownloading],
  )

  // The download failure shows here only while no dialog is open, as the dialog has its own alert
  // for it. The table gets the audit query with its error blanked, because the alert above it
  // already reports that with a retry. "Refresh" refetches on page 1; from page 3, say, it goes to
  // page 1 instead, where the newest entries are.
  return (
    <WorkspacePageHero
      title="Payroll Finalization Audit"
      subtitle="Shows who finalized or overwrote a payroll period. Latest entry is the authoritative snapshot."
    >
      <Stack useFlexGap spacing={2}>
        {!viewed && (
          <FailureAlert of={download} fallback="PDF download failed." retryLabel="Close" onRetry={download.reset} />
        )}
        <FilterBar>
          <StaffFields value={staff} onChange={setStaff} allDepartments="All" allEmployees="All Employees" />
        </FilterBar>
        <FilterBar>
          <SelectField
            label="Region"
            options={REGIONS}
            value={choice.region}
            onChange={(region) => change({ region })}
          />
          <DateRangeField fromLabel="Start date" toLabel="End date" value={choice} onChange={change} />
          <SwitchField
            label="Overwrites only"
            value={choice.overwritesOnly}
            onChange={(overwritesOnly) => change({ overwritesOnly })}
          />
          <Button variant="outlined" onClick={() => (paging.page === 1 ? audit.refetch() : paging.onPageChange(1))}>
            Refresh
          </Button>
        </FilterBar>
        <BusyBar isBusy={audit.isFetching} />
        <FailureAlert of={audit} fallback="Payroll audit fetch failed." onRetry={audit.refetch} />
        <DataTable
          label="Audit entries"
          columns={columns}
          rows={audit.data?.rows}
          query={{ ...audit, error: null }}
          emptyText="No audit entries yet."
        />
        {audit.data && <AuditPager {...paging} total={audit.data.total} />}
      </Stack>
      {viewed && <SnapshotDialog entry={viewed} download={download} onClose={() => view(null)} />}
    </WorkspacePageHero>
  )
}

export const PayrollAuditRoute = () => (
  <StandalonePage>
    <PayrollAuditPage />
  </StandalonePage>
)
