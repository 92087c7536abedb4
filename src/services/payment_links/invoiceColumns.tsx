/*
 * Builds the columns of the payment link table from the texts and a callback for refunds. The
 * cells hold no state: each derives what it shows from its invoice, with a placeholder where most
 * optional values are missing. The refund button passes the whole invoice to `onRefund`, and the
 * caller decides what opens.
 */
import Button from '@mui/material/Button'
import { formatIsoMediumWithSeconds } from '@/core/dates/datePatterns'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import type { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill } from '@/core/i18n/useTexts'
import { Muted } from '@/core/ui/Muted'
import { PersonName } from '@/core/ui/PersonName'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { manualInvoiceStatusColor } from '../common/bookingPayment'
import { wordOf } from '../payments/paymentRows'
import { CopyLinkButton } from './CopyLinkButton'
import { invoiceAmount, invoiceCurrency, isRefundableInvoice, type ManualPayment } from './manualPayment'

export const invoiceColumns = (
  { columns: texts, statuses, reasons }: typeof paymentLinkTexts.english,
  onRefund: (invoice: ManualPayment) => void,
): Column<ManualPayment>[] => [
  { label: '#', cell: ({ id }) => id },
  {
    label: texts.client,
    isHeadline: true,
    // `||` instead of `??` lets an empty string fall through too, so a blank `client_name` gives
    // way to the names of the linked client.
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
    label: texts.amount,
    numeric: true,
    // `Boolean` matters here: React would print a bare 0 for an invoice with nothing refunded. The
    // refunded sum is in cents, so 1250 is shown as 12.50 under the full amount.
    cell: (invoice) => (
      <>
        {localizedMoney(invoiceAmount(invoice), invoiceCurrency(invoice))}
        {Boolean(invoice.refunded_cents) && (
          <Muted variant="caption" component="div">
            {fill(texts.refunded, {
              amount: localizedMoney(Number(invoice.refunded_cents) / 100, invoiceCurrency(invoice)),
            })}
          </Muted>
        )}
      </>
    ),
  },
  {
    label: texts.status,
    // An invoice without a status is worded as pending, which agrees with `countInvoices`, where
    // it falls into the pending rest.
    cell: ({ status }) => (
      <StatusChip
        color={manualInvoiceStatusColor(status)}
        label={wordOf(status || 'pending', statuses, status ?? '')}
      />
    ),
  },
  {
    label: texts.reason,
    // The reason comes first, with a humanized code for one that the texts may not know; the free
    // description stands in only when that leaves nothing.
    cell: ({ reason, description }) => wordOf(reason, reasons, humanizeCode(reason)) || description || NO_VALUE,
  },
  { label: texts.booking, cell: ({ appointment_id }) => (appointment_id ? `#${appointment_id}` : NO_VALUE) },
  {
    label: texts.created,
    cell: ({ created_at }) => timeInLanguage(formatIsoMediumWithSeconds(created_at), created_at),
  },
  {
    label: texts.link,
    cell({ id, checkout_url, hosted_invoice_url }) {
      // The checkout page takes precedence; the hosted invoice page serves when that is null,
      // missing or empty.
      const url = checkout_url || hosted_invoice_url
      return url ? <CopyLinkButton url={url} invoiceId={id} /> : NO_VALUE
    },
  },
  {
    label: texts.actions,
    isAction: true,
    // Any status but paid or partly refunded gives `false`, which renders as nothing. The label
    // names the invoice number because the visible word is the same in every row.
    cell: (invoice) =>
      isRefundableInvoice(invoice) && (
        <Button
          size="small"
          variant="outlined"
          aria-label={fill(texts.refundOf, { id: invoice.id })}
          onClick={() => onRefund(invoice)}
        >
          {texts.refund}
        </Button>
      ),
  },
]
