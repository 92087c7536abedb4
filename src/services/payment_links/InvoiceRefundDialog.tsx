/*
 * Asks for the amount to refund on one invoice and sends it as a money action. Before sending, the
 * list of payments is read afresh and compared with the invoice that the dialog was opened with,
 * which may raise a question first. The dialog closes once the refund has succeeded, and the list
 * is then refreshed.
 */
import Alert from '@mui/material/Alert'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { MoneyField } from '@/core/ui/form/NumberField'
import { MoneyDialog } from '../payments/MoneyDialog'
import { wordOf } from '../payments/paymentRows'
import { moneyMovedText } from '../shared/paymentTransaction'
import { refundCents } from './invoiceForm'
import { invoiceAmount, invoiceCurrency, isRefundableInvoice, type ManualPayment, refundedSince } from './manualPayment'
import { manualPaymentsQuery, refundManualPayment } from './paymentLinksApi'

export function InvoiceRefundDialog({ invoice, onClose }: { invoice: ManualPayment; onClose: () => void }) {
  const words = useTexts(paymentLinkTexts)
  const { refund: texts, columns, statuses } = words
  // Null means that no amount has been entered, which differs from a typed zero.
  const [amount, setAmount] = useState<number | null>(null)
  const currency = invoiceCurrency(invoice)
  const queryClient = useQueryClient()
  const refund = useMoneyAction({
    subject: `invoice-refund:${invoice.id}`,
    evidence: manualPaymentsQuery,
    // The amount is turned into cents only when the refund is sent, so the field can hold an
    // unfinished entry until then.
    mutationFn: async () => refundManualPayment(invoice.id, refundCents(amount, words)),
    // The invoice in the props may be older than the server's: if $5.00 of $30.00 was refunded
    // after the dialog opened, the user is asked before more is sent.
    questionBefore: async () => refundedSince(invoice, await queryClient.fetchQuery(manualPaymentsQuery), words),
    invalidates: [manualPaymentsQuery],
    successText: (answer) => moneyMovedText(answer, texts.done),
    once: true,
  })
  // Parts that are missing, or a refunded sum of 0, are falsy and get filtered out of the
  // subtitle. Refunds are held in cents, so 500 is divided by 100 and shown as 5.
  const about = [
    fill(words.invoice, { id: invoice.id }),
    localizedMoney(invoiceAmount(invoice), currency),
    invoice.refunded_cents &&
      fill(columns.refunded, { amount: localizedMoney(invoice.refunded_cents / 100, currency) }),
    invoice.client_name || invoice.client_email,
  ]

  // An invoice that cannot be refunded still opens the dialog, but with sending disabled. The note
  // differs once part of the money has gone back.
  return (
    <MoneyDialog
      title={texts.title}
      subtitle={about.filter(Boolean).join(' — ')}
      action={refund}
      sendLabel={texts.send}
      disabled={!isRefundableInvoice(invoice)}
      onSend={() => refund.run(undefined, { onSuccess: onClose })}
      fallback={texts.failed}
      unknownText={fill(texts.unknown, { status: wordOf(invoice.status, statuses, invoice.status ?? '') })}
      onClose={onClose}
    >
      <Alert severity="info" role="note">
        {invoice.refunded_cents ? texts.rest : texts.whole}
      </Alert>
      <MoneyField
        label={fill(texts.amount, { currency })}
        placeholder={texts.placeholder}
        currency={currency}
        value={amount}
        onChange={setAmount}
      />
    </MoneyDialog>
  )
}
