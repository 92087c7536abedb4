import Alert from '@mui/material/Alert'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { formatMoney } from '@/core/money/formatMoney'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { MoneyField } from '@/core/ui/form/NumberField'
import { MoneyDialog } from '../payments/MoneyDialog'
import { refundCents } from './invoiceForm'
import { invoiceAmount, invoiceCurrency, isRefundableInvoice, type ManualPayment, refundedSince } from './manualPayment'
import { manualPaymentsQuery, refundManualPayment } from './paymentLinksApi'

export function InvoiceRefundDialog({ invoice, onClose }: { invoice: ManualPayment; onClose: () => void }) {
  const [amount, setAmount] = useState<number | null>(null)
  const currency = invoiceCurrency(invoice)
  const queryClient = useQueryClient()
  const refund = useMoneyAction({
    subject: `invoice-refund:${invoice.id}`,
    evidence: manualPaymentsQuery,
    mutationFn: async () => refundManualPayment(invoice.id, refundCents(amount)),
    questionBefore: async () => refundedSince(invoice, await queryClient.fetchQuery(manualPaymentsQuery)),
    invalidates: [manualPaymentsQuery],
    successText: (answer) => answer?.message || 'Refund processed.',
    once: true,
  })
  const about = [
    `Invoice #${invoice.id}`,
    formatMoney(invoiceAmount(invoice), currency),
    invoice.refunded_cents && `${formatMoney(invoice.refunded_cents / 100, currency)} refunded`,
    invoice.client_name || invoice.client_email,
  ]

  return (
    <MoneyDialog
      title="Refund manual invoice"
      subtitle={about.filter(Boolean).join(' — ')}
      action={refund}
      sendLabel="Issue refund"
      disabled={!isRefundableInvoice(invoice)}
      onSend={() => refund.run(undefined, { onSuccess: onClose })}
      fallback="Refund failed."
      unknownText={`The refund may have been issued: check the invoice's status (now "${invoice.status}") before sending it again.`}
      onClose={onClose}
    >
      <Alert severity="info" role="note">
        Leave blank to refund {invoice.refunded_cents ? 'the rest' : 'the full amount'}. Set a smaller amount for a
        partial refund.
      </Alert>
      <MoneyField
        label={`Refund amount (${currency})`}
        placeholder="Leave blank for full refund"
        currency={currency}
        value={amount}
        onChange={setAmount}
      />
    </MoneyDialog>
  )
}
