import Refresh from '@mui/icons-material/Refresh'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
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
  const query = useQuery(manualPaymentsQuery)
  const invoices = query.isError ? undefined : query.data
  const counts = invoices && countInvoices(invoices)
  const [chosen, setChosen] = useState<ManualPayment>()
  // As the list has it now, so that the dialog learns of a refund whose answer was lost.
  const refunded = chosen && (invoices?.find(({ id }) => id === chosen.id) ?? chosen)
  const columns = useMemo(() => invoiceColumns(setChosen), [])

  const reload = (label: string) => (
    <IconAction label={label} hint="Reload" disabled={query.isFetching} onClick={() => void query.refetch()}>
      <Refresh fontSize="small" />
    </IconAction>
  )

  return (
    <Stack useFlexGap spacing={2}>
      <Row justify="between">
        <Row>
          {counts && (
            <>
              <StatusChip color="success" label={`Paid: ${counts.paid}`} />
              <StatusChip color={ifAny(counts.pending, 'warning')} label={`Pending/Open: ${counts.pending}`} />
              <StatusChip color="info" label={`Refunded/Void: ${counts.refunded}`} />
            </>
          )}
        </Row>
        {reload('Reload manual payments')}
      </Row>
      <NewInvoiceCard />
      <SectionCard title="Recent manual invoices" actions={reload('Reload')}>
        <DataTable
          label="Manual payments"
          columns={columns}
          rows={invoices}
          query={query}
          emptyText="No manual invoices yet."
        />
      </SectionCard>
      {refunded && <InvoiceRefundDialog invoice={refunded} onClose={() => setChosen(undefined)} />}
    </Stack>
  )
}
