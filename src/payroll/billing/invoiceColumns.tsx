/*
 * Defines the columns of the invoice table and the buttons in each row. Cells are worked out from
 * the invoice record alone, with fallbacks for fields that may be missing. Actions go back to the
 * page through the panel: editing and deleting merely report the invoice or its id, while the PDF
 * download runs here as a step.
 */
import Button from '@mui/material/Button'
import { formatDate } from '@/core/dates/formatDate'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { twoDecimals } from '../common/payrollFormat'
import type { Steps } from '../common/useSteps'
import { downloadInvoicePdf } from './billingApi'
import { invoiceStatusColor, type PayrollBillingInvoice, recipientName } from './billingRecords'

interface Panel extends Steps {
  onEdit: (invoice: PayrollBillingInvoice) => void
  onDelete: (id: number) => void
}

/**
 * A period is shown for automatic invoices with both dates. A simple invoice gets the empty mark
 * even if it has dates stored.
 */
const periodOf = ({ auto_from_payroll, period_start, period_end }: PayrollBillingInvoice) =>
  auto_from_payroll && period_start && period_end ? `${formatDate(period_start)} → ${formatDate(period_end)}` : NO_VALUE

/**
 * Delete is enabled for the status "draft" in any case of letters. A missing status disables it.
 */
function InvoiceActions({ invoice, take, isBusy, onEdit, onDelete }: Panel & { invoice: PayrollBillingInvoice }) {
  // All rows share one `isBusy`, so a running download disables the PDF button in each of them.
  const download = () => take({ send: () => downloadInvoicePdf(invoice.id), failureText: 'Failed to download PDF.' })
  return (
    <Row sx={{ gap: 0.5 }}>
      <Button size="small" disabled={isBusy} onClick={download}>
        PDF
      </Button>
      <Button size="small" onClick={() => onEdit(invoice)}>
        Edit
      </Button>
      <Button
        size="small"
        color="error"
        disabled={invoice.status?.toLowerCase() !== 'draft'}
        onClick={() => onDelete(invoice.id)}
      >
        Delete
      </Button>
    </Row>
  )
}

/**
 * The panel is built into the cells, so a change of `isBusy` takes effect through a newly built
 * array.
 */
export const invoiceColumns = (panel: Panel): Column<PayrollBillingInvoice>[] => [
  { label: 'Invoice #', noWrap: true, cell: (invoice) => invoice.invoice_number || invoice.id || NO_VALUE },
  {
    label: 'Client',
    isHeadline: true,
    // The name comes from the snapshot on the invoice, not from the list of recipients.
    cell: ({ billing_snapshot: client }) => (
      <>
        {recipientName(client) || 'Unknown'}
        {client?.email && (
          <Muted variant="caption" component="div">
            {client.email}
          </Muted>
        )}
      </>
    ),
  },
  { label: 'Period', noWrap: true, cell: periodOf },
  {
    label: 'Status',
    cell: ({ status }) => <StatusChip label={humanizeCode(status || 'unknown')} color={invoiceStatusColor(status)} />,
  },
  {
    label: 'Total',
    numeric: true,
    // `??` keeps a total of 0 from being replaced by `amount`.
    cell: ({ currency, total, amount }) => `${currency ?? ''} ${twoDecimals(total ?? amount)}`,
  },
  {
    label: 'Issued',
    noWrap: true,
    // Without an issue date, the date of creation is shown in its place.
    cell: (invoice) => formatDate(invoice.issue_date || invoice.created_at || invoice.created),
  },
  { label: 'Due', noWrap: true, cell: (invoice) => formatDate(invoice.due_date) },
  { label: 'Actions', isAction: true, cell: (invoice) => <InvoiceActions invoice={invoice} {...panel} /> },
]
