/*
 * Shows the payment links in a table under a card that makes new ones, with counts of paid,
 * pending and refunded links on top. One query feeds the counts, the table and the refund dialog,
 * so a reload updates all three together. Pressing refund in a row stores that invoice in
 * `chosen`, which opens the dialog; closing it clears the state.
 */
import Refresh from '@mui/icons-material/Refresh'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useMemo, useState } from 'react'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { DataTable } from '@/core/ui/table/DataTable'
import { InvoiceRefundDialog } from './InvoiceRefundDialog'
import { invoiceColumns } from './invoiceColumns'
import { countInvoices, type ManualPayment } from './manualPayment'
import { NewInvoiceCard } from './NewInvoiceCard'
import { manualPaymentsQuery } from './paymentLinksApi'

/** Payment links: making one, following them, refunding a paid one. The hub's dialog gives it its heading. */
export function ManualInvoices() {
  const texts = useTexts(paymentLinkTexts)
  const { list } = texts
  const query = useQuery(manualPaymentsQuery)
  // A failed reload can leave the previous data in the query. Dropping it hides the counts and
  // hands the table no rows, so old figures do not stand beside the failure.
  const invoices = query.isError ? undefined : query.data
  // Pending is whatever is neither paid nor refunded: of 10 invoices with 4 paid and 1 refunded, 5
  // count as pending. An empty list still gives counts of zero, so the chips show.
  const counts = invoices && countInvoices(invoices)
  const [chosen, setChosen] = useState<ManualPayment>()
  // As the list has it now, so that the dialog learns of a refund whose answer was lost.
  const refunded = chosen && (invoices?.find(({ id }) => id === chosen.id) ?? chosen)
  // `setChosen` keeps its identity between renders, so the columns are rebuilt only when the texts
  // change.
  const columns = useMemo(() => invoiceColumns(texts, setChosen), [texts])

  const reload = (label: string) => (
    <IconAction label={label} hint={list.reload} disabled={query.isFetching} onClick={() => void query.refetch()}>
      <Refresh fontSize="small" />
    </IconAction>
  )

  return (
    <Stack useFlexGap spacing={2}>
      <Row justify="between">
        <Row>
          {counts && (
            <>
              <StatusChip color="success" label={fill(list.paid, { count: counts.paid })} />
              <StatusChip
                color={ifAny(counts.pending, 'warning')}
                label={fill(list.pending, { count: counts.pending })}
              />
              <StatusChip color="info" label={fill(list.refunded, { count: counts.refunded })} />
            </>
          )}
        </Row>
        {reload(list.reloadAll)}
      </Row>
      <NewInvoiceCard />
      <SectionCard title={list.title} actions={reload(list.reload)}>
        <DataTable
          label={list.label}
          columns={columns}
          rows={invoices}
          query={query}
          failureText={list.failed}
          emptyText={list.empty}
        />
      </SectionCard>
      <Suspense>{refunded && <InvoiceRefundDialog invoice={refunded} onClose={() => setChosen(undefined)} />}</Suspense>
    </Stack>
  )
}
