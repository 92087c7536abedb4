import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import { queryOptions, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { toCents } from '@/core/money/cents'
import { formatMoney } from '@/core/money/formatMoney'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { bookingCurrency } from '../bookings/amountBuilder'
import { amountOffline, derivePaymentStatus, paymentStatusLabel } from '../common/bookingPayment'
import { OpenLinks } from '../payment_links/OpenLinks'
import { changedMoney } from '../payments/changedMoney'
import { MoneyDialog } from '../payments/MoneyDialog'
import { visitTime } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'
import { managerBookingsApi, type OfflinePayment, readIntoList, refreshBooking } from '../shared/managerBookingsApi'
import { clientName, isPaid, serviceName } from './bookingEvents'

interface Props {
  booking: ManagerBooking
  /** What was typed in all, in cents. */
  total: number
  method: OfflinePayment['method']
  onMethodChange: (method: OfflinePayment['method']) => void
  onPaid: () => void
  onClose: () => void
}

const METHODS = optionsOf({ cash: 'Cash', terminal: 'Terminal', etransfer: 'E-transfer', other: 'Other' })

export function MarkPaidDialog({ booking, total, method, onMethodChange, onPaid, onClose }: Props) {
  const [note, setNote] = useState('')
  const amount = amountOffline(booking)
  const recorded = formatMoney(amount ?? 0, bookingCurrency(booking))
  const sum = [amount && recorded, clientName(booking)].filter(Boolean).join(', ')
  const look = queryOptions({
    queryKey: ['manager-booking', booking.id],
    queryFn: ({ client }) => readIntoList(client, booking.id),
  })
  const marking = useMoneyAction({
    subject: `offline:${booking.id}`,
    evidence: look,
    read: (_, client) => readIntoList(client, booking.id),
    mutationFn: () => managerBookingsApi.markPaid(booking.id, { method, note }),
    questionBefore: (_, stored) => changedMoney(booking, stored, { confirmLabel: 'Record the payment' }),
    successText: `Marked paid (offline): ${sum}.`,
    once: true,
    ...refreshBooking(booking.id),
  })
  useQuery({ ...look, enabled: marking.isUnknown })
  return (
    <MoneyDialog
      title="Mark as paid"
      subtitle={[sum, serviceName(booking), visitTime(booking)].filter(Boolean).join(' • ')}
      maxWidth="xs"
      action={marking}
      closeLabel="Cancel"
      sendLabel="Confirm paid"
      disabled={isPaid(booking)}
      onSend={() => marking.run(undefined, { onSuccess: onPaid })}
      fallback="Failed to mark paid."
      unknownText={`The payment may have been recorded: check the booking's payment status (now "${paymentStatusLabel(derivePaymentStatus(booking).status)}") before recording it again.`}
      onClose={onClose}
    >
      <SelectField label="Method" options={METHODS} value={method} onChange={onMethodChange} />
      <TextField
        label="Note (optional)"
        multiline
        minRows={2}
        value={note}
        onChange={({ target }) => setNote(target.value)}
      />
      <OpenLinks booking={booking} />
      {total > toCents(amount) && (
        <Alert severity="info" role="note">
          Only {recorded} is recorded with an offline payment. Add the rest to the note to keep it.
        </Alert>
      )}
      {total > 0 && total < toCents(amount) && (
        <Alert severity="warning" role="note">
          All that is owed, {recorded}, is recorded with an offline payment. Only a card or a payment link can take a
          part of it. Refund a discount afterwards.
        </Alert>
      )}
    </MoneyDialog>
  )
}
