import Button from '@mui/material/Button'
import { formatIsoMediumWithSeconds } from '@/core/dates/datePatterns'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { formatMoney } from '@/core/money/formatMoney'
import { Muted } from '@/core/ui/Muted'
import { PersonName } from '@/core/ui/PersonName'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { manualInvoiceStatusColor } from '../common/bookingPayment'
import { CopyLinkButton } from './CopyLinkButton'
import { REASONS } from './invoiceForm'
import { invoiceAmount, invoiceCurrency, isRefundableInvoice, type ManualPayment } from './manualPayment'

export const invoiceColumns = (onRefund: (invoice: ManualPayment) => void): Column<ManualPayment>[] => [
  { label: '#', cell: ({ id }) => id },
  {
    label: 'Client',
    isHeadline: true,
    cell: ({ client_name, client_email, client }) => (
      <>
        <PersonName>{client_name || client?.full_name || client?.name || NO_VALUE}</PersonName>
        <Muted variant="caption" component="div">
          {client_email || client?.email}
        </Muted>
      </>
    ),
  },
  {
    label: 'Amount',
    numeric: true,
    cell: (invoice) => (
      <>
        {formatMoney(invoiceAmount(invoice), invoiceCurrency(invoice))}
        {Boolean(invoice.refunded_cents) && (
          <Muted variant="caption" component="div">
            {formatMoney(Number(invoice.refunded_cents) / 100, invoiceCurrency(invoice))} refunded
          </Muted>
        )}
      </>
    ),
  },
  {
    label: 'Status',
    cell: ({ status }) => <StatusChip color={manualInvoiceStatusColor(status)} label={status || 'pending'} />,
  },
  {
    label: 'Reason',
    cell: ({ reason, description }) =>
      REASONS[reason as keyof typeof REASONS] || humanizeCode(reason) || description || NO_VALUE,
  },
  { label: 'Booking', cell: ({ appointment_id }) => (appointment_id ? `#${appointment_id}` : NO_VALUE) },
  { label: 'Created', cell: ({ created_at }) => formatIsoMediumWithSeconds(created_at) },
  {
    label: 'Link',
    cell({ id, checkout_url, hosted_invoice_url }) {
      const url = checkout_url || hosted_invoice_url
      return url ? <CopyLinkButton url={url} invoiceId={id} /> : NO_VALUE
    },
  },
  {
    label: 'Actions',
    isAction: true,
    cell: (invoice) =>
      isRefundableInvoice(invoice) && (
        <Button
          size="small"
          variant="outlined"
          aria-label={`Refund invoice #${invoice.id}`}
          onClick={() => onRefund(invoice)}
        >
          Refund
        </Button>
      ),
  },
]
