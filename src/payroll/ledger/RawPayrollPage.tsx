/*
 * Lets an accountant filter, page through, inspect and export payroll rows. Two copies of the
 * filters drive it: `choice` follows the form as it is edited, and `asked` is what was last
 * loaded. The table query depends on `asked` and the page, so typing does not fetch, while exports
 * send `choice`. Clicking a row puts it in `opened`, which mounts the details drawer.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { isCompleteRange } from '@/core/dates/dateRange'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DataTable } from '@/core/ui/table/DataTable'
import { BusyBar } from '../common/BusyBar'
import { firstColumnStays } from '../common/firstColumnStays'
import { ALL_STAFF } from '../common/StaffFields'
import type { FinalizedPayrollRow } from './finalizedPayrollRow'
import { type LedgerChoice, LedgerFilters } from './LedgerFilters'
import { exportRawPayroll, LEDGER_PAGE_SIZE, ledgerQuery } from './ledgerApi'
import { ledgerColumns } from './ledgerColumns'
import { PayrollDetailsDrawer } from './PayrollDetailsDrawer'

const FIRST_CHOICE: LedgerChoice = { ...ALL_STAFF, finalizedOnly: true, region: '', from: '', to: '', month: '' }
const EXPORTS = [
  { format: 'csv', label: 'Export CSV' },
  { format: 'xlsx', label: 'Export Excel' },
] as const

export function RawPayrollPage() {
  const [choice, setChoice] = useState(FIRST_CHOICE)
  // Null until the first load, and the table shows its empty text until then.
  const [asked, setAsked] = useState<LedgerChoice | null>(null)
  const [page, setPage] = useState(1)
  const [opened, setOpened] = useState<FinalizedPayrollRow | null>(null)
  const ledger = useQuery(ledgerQuery(asked, page))
  // Exports the filters as they stand in the form, even if they have not been loaded into the
  // table.
  const exporting = useAction({ mutationFn: (format: 'csv' | 'xlsx') => exportRawPayroll(choice, format) })
  // The empty dependency list is sound because React keeps the identity of a state setter, so the
  // columns are built once.
  const columns = useMemo(() => ledgerColumns(setOpened), [])
  // Preview rows keep their warning for as long as they are shown.
  const isPreview = !choice.finalizedOnly || asked?.finalizedOnly === false

  // Runs in one event, so `page` and `asked` below are still the values of the current render,
  // whatever the setters do.
  function load() {
    exporting.reset()
    // With the same filters on page 1 the query would not change and nothing would be fetched, so
    // pressing the button again has to refetch explicitly. On the first load `asked` is null and
    // never matches; coming from page 3, the change of page alters the query by itself.
    if (page === 1 && JSON.stringify(asked) === JSON.stringify(choice)) void ledger.refetch()
    setAsked(choice)
    // The new filters may match fewer rows, and the old page number could lie past their end.
    setPage(1)
  }

  // The table receives the query with its error blanked, because the alert above it already
  // reports the failure and offers the retry.
  return (
    <WorkspacePageHero
      title="Payroll Detail / Raw Data"
      subtitle="Accountant view: finalized rows show payroll truth; preview rows are for review only. Paid and unpaid leave hours are informational columns for reconciliation and do not change formulas here."
      headerActions={EXPORTS.map(({ format, label }) => (
        <Button
          key={format}
          variant="outlined"
          size="small"
          disabled={!isCompleteRange(choice) || exporting.isPending}
          onClick={() => exporting.run(format)}
        >
          {label}
        </Button>
      ))}
    >
      <Stack useFlexGap spacing={2}>
        {isPreview && (
          <Alert severity="warning">
            Raw preview ledger only. Estimated leave may appear for review, but it is not finalized paystub truth.
          </Alert>
        )}
        <FailureAlert of={exporting} fallback="Payroll export failed." retryLabel="Close" onRetry={exporting.reset} />
        <LedgerFilters value={choice} onChange={setChoice} onLoad={load} />
        <BusyBar isBusy={ledger.isFetching || exporting.isPending} />
        <FailureAlert of={ledger} fallback="Raw payroll fetch failed." onRetry={ledger.refetch} />
        <Box sx={firstColumnStays}>
          <DataTable
            label="Payroll rows"
            noCards
            maxHeight="70vh"
            columns={columns}
            rows={asked ? ledger.data?.rows : []}
            query={{ ...ledger, error: null }}
            emptyText="No payroll rows match the selected filters. Pick a period, choose finalized or preview mode, then click “Load data”."
            paging={{ page, pageSize: LEDGER_PAGE_SIZE, total: ledger.data?.total ?? 0, onPageChange: setPage }}
            onRowClick={setOpened}
          />
        </Box>
      </Stack>
      {opened && <PayrollDetailsDrawer row={opened} onClose={() => setOpened(null)} />}
    </WorkspacePageHero>
  )
}

export const RawPayrollRoute = () => (
  <StandalonePage>
    <RawPayrollPage />
  </StandalonePage>
)
