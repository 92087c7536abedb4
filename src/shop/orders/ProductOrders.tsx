/*
 * Shows the shop's orders a page at a time, with search, filters, CSV export and import, and a
 * dialog for one order. The typed filters pass through a debounce into the query, and the query's
 * answer supplies the rows, the total and the currency that the table, the export and the dialog
 * share. An import runs as its own action, names the order queries as outdated and leaves its
 * result on the page until the report is closed. In app mode a notice with a web path takes the
 * place of all this.
 */
import Download from '@mui/icons-material/FileDownloadOutlined'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useDeferredValue, useMemo, useState } from 'react'
import { FileButton } from '@/core/files/FileButton'
import { inUtf8 } from '@/core/files/inUtf8'
import { formatNumber } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { getDisplayCurrency } from '@/core/money/currency'
import { isAppMode } from '@/core/platform/nativeShell'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { notify } from '@/core/ui/notify'
import { DataTable } from '@/core/ui/table/DataTable'
import { useServerPage } from '@/core/ui/table/Pager'
import { WebOnlyNotice } from '@/core/ui/WebOnlyNotice'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { managerViewPath } from '@/manager/shared/managerViews'
import { ConnectBanner } from '@/services/shared/ConnectBanner'
import { OrderDialog } from '../order_detail/OrderDialog'
import { ImportReport } from './ImportReport'
import { OrderFilterBar } from './OrderFilterBar'
import { defaultOrderFilters } from './orderCodes'
import { orderColumns } from './orderColumns'
import { ordersGuide } from './orderHelp'
import { allOrders, ordersQuery } from './ordersApi'
import { exportOrdersCsv, importFulfillmentCsv } from './ordersCsv'

/**
 * The mode is checked in a component of its own because hooks may not follow an early return.
 * OrderList holds the hooks, so in app mode neither its state nor its request ever comes into
 * being.
 */
export function ProductOrders() {
  if (isAppMode())
    return (
      <WebOnlyNotice
        title="Product order payments are web-only in mobile app mode"
        webPath={managerViewPath('advanced-management')}
      />
    )
  return (
    <>
      <ConnectBanner />
      <OrderList />
    </>
  )
}

function OrderList() {
  const [typed, setTyped] = useState(defaultOrderFilters)
  const settledSearch = useDebouncedValue(typed.search)
  // Typing waits for the debounced text, but clearing the field counts at once: with "ida" still
  // settled and the field emptied, the empty string wins and the full list is asked for without
  // delay.
  const filters = { ...typed, search: typed.search && settledSearch }
  const pages = useServerPage(25, filters)
  const list = useQuery(ordersQuery(filters, pages.page, pages.pageSize))
  // Until the first answer arrives, orders stays undefined rather than an empty list, which keeps
  // the export button disabled and lets exportPage return early.
  const { orders, total = 0, currency = getDisplayCurrency() } = list.data ?? {}
  // Undefined means that no dialog is open. The render compares with undefined instead of testing
  // for truth, so an id of 0 would still open one.
  const [openId, setOpenId] = useState<number>()
  // React keeps setOpenId the same between renders, so a change of currency is the one thing that
  // rebuilds the columns.
  const columns = useMemo(() => orderColumns(currency, setOpenId), [currency])

  // Blob.text() decodes as UTF-8 whatever the file's encoding, so the file goes through inUtf8
  // before its text is read.
  const importing = useAction({
    mutationFn: async (file: File) => importFulfillmentCsv(await (await inUtf8(file)).text()),
    invalidates: [allOrders],
  })

  // Exports the rows already loaded and asks the server for nothing more. With 25 rows of 1240
  // loaded, the file holds 25 and the notice says so; when the page is the whole result, no notice
  // appears.
  function exportPage() {
    if (!orders) return
    exportOrdersCsv(orders, currency)
    if (orders.length < total)
      notify(`The file holds the ${orders.length} orders on this page, of ${formatNumber(total)}.`, { variant: 'info' })
  }

  return (
    <SectionCard
      title="Product Orders"
      actions={
        <>
          <HelpButton title="Product Orders Help" width={520} sections={ordersGuide} closeText="Close" />
          <Button variant="outlined" startIcon={<Download />} disabled={!orders?.length} onClick={exportPage}>
            Export CSV
          </Button>
          <FileButton
            label="Import CSV"
            accept=".csv"
            loading={importing.isPending}
            onFiles={([file]) => importing.run(file)}
          />
        </>
      }
    >
      <OrderFilterBar
        filters={typed}
        onChange={setTyped}
        isLoading={list.isFetching}
        onRefresh={() => list.refetch()}
      />
      <FailureAlert of={importing} fallback="Unable to import CSV" />
      {importing.data && <ImportReport {...importing.data} onClose={importing.reset} />}
      <DataTable
        label="Product orders"
        columns={columns}
        // A hundred new rows are drawn without holding up the field that asked for them.
        rows={useDeferredValue(orders)}
        query={list}
        failureText="Unable to load product orders"
        emptyText="No orders found."
        paging={list.data && { ...pages, total }}
      />
      {openId !== undefined && (
        <OrderDialog id={openId} workspaceCurrency={currency} onClose={() => setOpenId(undefined)} />
      )}
    </SectionCard>
  )
}
