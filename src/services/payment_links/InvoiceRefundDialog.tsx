import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { formatMoney } from '@/core/money/formatMoney'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { MoneyField } from '@/core/ui/form/NumberField'
import { SendButton, SendFailure } from '../payments/MoneyAction'
import { refundCents } from './invoiceForm'
import { invoiceAmount, invoiceCurrency, type ManualPayment } from './manualPayment'
import { manualPaymentsQuery, refundManualPayment } from './paymentLinksApi'

export function InvoiceRefundDialog({ invoice, onClose }: { invoice: ManualPayment; onClose: () => void }) {
  const queryClient = useQueryClient()
  const [amount, setAmount] = useState<number | null>(null)
  const currency = invoiceCurrency(invoice)
  const refund = useAction({
    mutationFn: async () => refundManualPayment(invoice.id, refundCents(amount)),
    invalidates: [manualPaymentsQuery],
    successText: (answer) => answer?.message || 'Refund processed.',
    onError(error) {
      if (isOutcomeUnknown(error)) void queryClient.invalidateQueries({ queryKey: manualPaymentsQuery.queryKey })
    },
    once: true,
  })
  const about = [
    `Invoice #${invoice.id}`,
    formatMoney(invoiceAmount(invoice), currency),
    invoice.client_name || invoice.client_email,
  ]

  return (
    <DetailDialog
      title="Refund manual invoice"
      subtitle={about.filter(Boolean).join(' — ')}
      isBusy={refund.isPending}
      notice={
        <SendFailure
          action={refund}
          fallback="Refund failed."
          unknownText="The refund may have been issued: check the invoice's status before sending it again."
        />
      }
      actions={
        <>
          <Button disabled={refund.isPending} onClick={onClose}>
            Close
          </Button>
          <SendButton action={refund} onSend={() => refund.run(undefined, { onSuccess: onClose })}>
            Issue refund
          </SendButton>
        </>
      }
      onClose={onClose}
    >
      <Alert severity="info" role="note">
        Leave blank to refund the full amount. Set a smaller amount for a partial refund.
      </Alert>
      <MoneyField
        label={`Refund amount (${currency})`}
        placeholder="Leave blank for full refund"
        currency={currency}
        value={amount}
        onChange={setAmount}
      />
    </DetailDialog>
  )
}
