/*
 * Lists the payment transactions of one booking in a dialog. The query is keyed to the booking's
 * id, `Loaded` deals with waiting and failure, and a finished list is turned into cards by
 * `movement`, or into an empty notice if it has no entries. Codes from the back end are put into
 * the reader's language on the way.
 */
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { formatIsoInViewerZone } from '@/core/dates/datePatterns'
import { humanizeCode } from '@/core/format'
import { localizedDollars } from '@/core/i18n/localizedMoney'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Muted } from '@/core/ui/Muted'
import { paymentStatusLabel } from '../common/bookingPayment'
import { wordOf } from '../payments/paymentRows'
import { transactionsQuery } from '../payments/paymentsApi'
import { transactionTime } from '../payments/transactions'
import type { PaymentTransaction } from '../shared/paymentTransaction'
import type { BookingDialogProps } from './bookingRows'

export function BookingPaymentsDialog({ booking, onClose }: BookingDialogProps) {
  // Texts come from several resources: the dialog's own words, the shared close button, payment
  // statuses, and the codes for type and method.
  const { payments: texts } = useTexts(bookingsTexts)
  const { close } = useReadyTexts(kitTexts)
  const statusTexts = useTexts(paymentStatusTexts)
  const { codes } = useTexts(paymentTexts)
  const transactions = useQuery(transactionsQuery(booking.id))

  // Builds the card of one transaction. It is handed straight to `map`, so `place` is the index in
  // the list.
  function movement(transaction: PaymentTransaction, place: number) {
    const { id, status, type, amount, currency, method, note } = transaction
    const timestamp = transactionTime(transaction)
    // One line of status, type, amount and method. Type and method fall back to a humanized form
    // of their code if there is no translation, and the booking's currency is used when the
    // transaction has none.
    const parts = [
      status && paymentStatusLabel(status, statusTexts),
      wordOf(type, codes, humanizeCode(type)),
      localizedDollars(amount, currency || booking.currency),
      wordOf(method, codes, humanizeCode(method)),
    ]
    // The index is the key only for a transaction without an id. Empty parts are filtered out
    // before joining, so an absent method does not leave a dash at the end.
    return (
      <Card key={id ?? place} variant="outlined" sx={{ p: 1.75 }}>
        <Typography variant="subtitle2" component="div">
          {parts.filter(Boolean).join(' - ')}
        </Typography>
        <Muted>{timeInLanguage(formatIsoInViewerZone(timestamp), timestamp)}</Muted>
        {note && <Typography variant="body2">{note}</Typography>}
      </Card>
    )
  }

  // `movement` runs only when the list has entries; an empty list is a normal result and gets its
  // own text, apart from the failure text.
  return (
    <DetailDialog title={texts.title} actions={<Button onClick={onClose}>{close}</Button>} onClose={onClose}>
      <Loaded query={transactions} what={texts.title.toLowerCase()} failureText={texts.failed}>
        {(list) => (list.length ? list.map(movement) : <EmptyState>{texts.empty}</EmptyState>)}
      </Loaded>
    </DetailDialog>
  )
}
