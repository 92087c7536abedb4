/*
 * Lists the signed-in employee's own payslips by period, a page at a time, with a download for
 * each row. The period and the paging feed the query, and its rows go to the table. Downloads run
 * through the shared steps, whose busy flag comes back into the columns and the progress bar.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { useServerPage } from '@/core/ui/table/Pager'
import { EmployeeWorkspaceTabs } from '@/employee/shared/EmployeeWorkspaceTabs'
import { BusyBar } from '../common/BusyBar'
import { type Steps, useSteps } from '../common/useSteps'
import { ANY_PERIOD, PayslipPeriodFields } from './PayslipPeriodFields'
import { payslipAmount } from './payslipAmount'
import { isCorrected, ownPayslipsQuery, type PayslipWithAmounts, savedPayslipsApi } from './savedPayslipsApi'

/**
 * A plain function and not a hook, so the page can memoise its result. It takes the page's one set
 * of steps, which is why a running download disables the button in every row and not just in the
 * one clicked.
 */
function portalColumns({ take, isBusy }: Steps): Column<PayslipWithAmounts>[] {
  const download = (id: number) =>
    take({
      // The name is built from the id, so payslip 42 is saved as payslip-42.pdf.
      send: () => savedPayslipsApi.download(id, `payslip-${id}.pdf`),
      failureText: 'Unable to download the payslip.',
    })
  return [
    {
      label: 'Pay Period',
      cell: (payslip) => (
        <>
          {formatDate(payslip.start_date)} → {formatDate(payslip.end_date)}
          {isCorrected(payslip) && <Muted variant="caption"> Corrected</Muted>}
        </>
      ),
    },
    { label: 'Month', noWrap: true, cell: (payslip) => payslip.month },
    { label: 'Gross', numeric: true, cell: (payslip) => payslipAmount(payslip.gross_pay) },
    { label: 'Net', numeric: true, cell: (payslip) => payslipAmount(payslip.net_pay) },
    {
      label: 'Download',
      isAction: true,
      cell: ({ id }) => (
        <Button size="small" variant="outlined" disabled={isBusy} onClick={() => download(id)}>
          Download
        </Button>
      ),
    },
  ]
}

export function PayslipPortalPage() {
  const [period, setPeriod] = useState(ANY_PERIOD)
  const paging = useServerPage(10, period)
  // The period goes straight into the query, so a changed field asks for new rows by itself. The
  // Filter button repeats the current request.
  const list = useQuery(ownPayslipsQuery(period, { page: paging.page, limit: paging.pageSize }))
  const { take, isBusy } = useSteps()
  // The busy flag must stay among the dependencies: without it the buttons would keep the disabled
  // state of the render that built the columns.
  const columns = useMemo(() => portalColumns({ take, isBusy }), [take, isBusy])

  // Rows are withheld on an error, because React Query may still hold those of an earlier answer
  // and they would stand under the alert as if current. Placeholder rows do stay visible, with the
  // busy bar running above them.
  return (
    <StandalonePage>
      <WorkspacePageHero title="My Payslips" maxWidth={980}>
        <EmployeeWorkspaceTabs localTab="my-payslips" />
        <Stack useFlexGap spacing={2}>
          <FilterBar>
            <PayslipPeriodFields value={period} onChange={setPeriod} />
            <Button variant="outlined" disabled={list.isFetching} onClick={() => list.refetch()}>
              Filter
            </Button>
          </FilterBar>
          <BusyBar isBusy={isBusy || list.isPlaceholderData} />
          {list.isLoading && <LoadingRows label="Loading your payslips..." />}
          <FailureAlert
            of={list}
            fallback="Unable to retrieve payrolls. Please try again later."
            words="fixed"
            onRetry={list.refetch}
          />
          <DataTable
            label="Payslips"
            columns={columns}
            rows={list.error ? undefined : list.data?.rows}
            emptyText="No payslips found."
            paging={{ ...paging, total: list.data?.total ?? 0 }}
          />
        </Stack>
      </WorkspacePageHero>
    </StandalonePage>
  )
}
