/*
 * Records that a booking was paid offline, by a chosen method and with an optional note. The
 * amount is worked out from the booking and shown, not sent; the total typed at the desk only
 * serves for a notice when the two differ. The booking is read again before sending, to be
 * compared with the one on screen. If the outcome stays unknown, a query reads it once more and
 * the dialog tells its payment status.
 */
import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import { queryOptions, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { bookingCurrency } from '../bookings/amountBuilder'
import { amountOffline, derivePaymentStatus, paymentStatusLabel } from '../common/bookingPayment'
import { OpenLinks } from '../payment_links/OpenLinks'
import { changedMoney } from '../payments/changedMoney'
import { MoneyDialog } from '../payments/MoneyDialog'
import { useChangedTexts, visitTime } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'
import { managerBookingsApi, type OfflinePayment, readIntoList, refreshBooking } from '../shared/managerBookingsApi'
import { clientName, isPaid, serviceName } from './bookingEvents'

interface Props {
  booking: ManagerBooking
  /** What was typed in all, in cents. */
  total: number
  /**
   * Held by the caller, so the choice can outlast this dialog, while the note is local state and
   * starts empty with each mount.
   */
  method: OfflinePayment['method']
  onMethodChange: (method: OfflinePayment['method']) => void
  onPaid: () => void
  onClose: () => void
}

export function MarkPaidDialog({ booking, total, method, onMethodChange, onPaid, onClose }: Props) {
  const { offline: texts } = useTexts(checkoutTexts)
  const statuses = useTexts(paymentStatusTexts)
  const { charge } = useTexts(paymentTexts)
  const changed = useChangedTexts()
  const { cancel } = useReadyTexts(kitTexts)
  const [note, setNote] = useState('')
  // In major units, or null with nothing to record. With a price of 80 and 30 paid towards it,
  // this is (8000 - 3000) / 100 = 50.
  const amount = amountOffline(booking)
  const recorded = localizedMoney(amount ?? 0, bookingCurrency(booking))
  // An absent amount is filtered out, so the text is then the client's name alone rather than a
  // formatted zero.
  const sum = [amount && recorded, clientName(booking)].filter(Boolean).join(', ')
  // Shared by the action's `evidence` and the query below, so that both use one cache key and one
  // way of reading.
  const look = queryOptions({
    queryKey: ['manager-booking', booking.id],
    queryFn: ({ client }) => readIntoList(client, booking.id),
  })
  const marking = useMoneyAction({
    subject: `offline:${booking.id}`,
    evidence: look,
    read: (_, client) => readIntoList(client, booking.id),
    mutationFn: () => managerBookingsApi.markPaid(booking.id, { method, note }),
    // The spread replaces the whole `question` object of the shared texts, so nothing else that it
    // held reaches `changedMoney`.
    questionBefore: (_, stored) =>
      changedMoney(booking, stored, { ...changed, question: { confirmLabel: texts.anyway } }, charge.refusals),
    successText: fill(texts.done, { sum }),
    once: true,
    ...refreshBooking(booking.id),
  })
  // Idle until the outcome is unknown. Its result is not used here: the status in `unknownText`
  // comes from the `booking` prop.
  useQuery({ ...look, enabled: marking.isUnknown })
  // Both notices at the end compare cents. With 50 to record, a typed total of 6000 shows the
  // first, 4000 the second and 5000 neither. A total of 0 is kept from the second, since nothing
  // typed is no shortfall.
  return (
    <MoneyDialog
      title={texts.title}
      subtitle={[sum, serviceName(booking), visitTime(booking)].filter(Boolean).join(' • ')}
      maxWidth="xs"
      action={marking}
      closeLabel={cancel}
      sendLabel={texts.send}
      disabled={isPaid(booking)}
      onSend={() => marking.run(undefined, { onSuccess: onPaid })}
      fallback={texts.failed}
      unknownText={fill(texts.unknown, {
        status: paymentStatusLabel(derivePaymentStatus(booking).status, statuses),
      })}
      onClose={onClose}
    >
      <SelectField label={texts.method} options={optionsOf(texts.methods)} value={method} onChange={onMethodChange} />
      <TextField
        label={texts.note}
        multiline
        minRows={2}
        value={note}
        onChange={({ target }) => setNote(target.value)}
      />
      <OpenLinks booking={booking} />
      {total > toCents(amount) && (
        <Alert severity="info" role="note">
          {fill(texts.more, { amount: recorded })}
        </Alert>
      )}
      {total > 0 && total < toCents(amount) && (
        <Alert severity="warning" role="note">
          {fill(texts.less, { amount: recorded })}
        </Alert>
      )}
    </MoneyDialog>
  )
}
