/*
 * Builds one confirmation for two endings of a booking, cancelling and a missed visit. The action
 * picks the wording and the step that confirming runs; the money held for the booking picks the
 * lines that explain what happens to it. The two exported dialogs differ only in the action that
 * they fix.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { localizedCents } from '@/core/i18n/localizedMoney'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { getDisplayCurrency } from '@/core/money/currency'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { derivePaymentStatus } from '../common/bookingPayment'
import { OpenLinks } from '../payment_links/OpenLinks'
import { bookingStep } from './bookingStep'
import { heldFor, useChangedTexts, visitTime } from './changedBooking'
import type { ManagerBooking } from './managerBooking'

interface Props {
  /**
   * Only the id is certain, so each other field has to be read as possibly absent.
   */
  booking: Partial<ManagerBooking> & { id: number }
  /** In place of the usual notification. */
  onEnded?: () => void
  onClose: () => void
}

/** Asks before a booking ends without its visit, and says what becomes of the money. */
function EndBooking({ booking, action, onEnded, onClose }: Props & { action: 'cancel' | 'no-show' }) {
  const { ending, menu, done } = useTexts(bookingsTexts)
  const words = useChangedTexts()
  const isCancelling = action === 'cancel'
  // Used twice, in the step's question and on the dialog itself, so that both carry the same
  // words.
  const labels = { confirmLabel: isCancelling ? ending.cancel : menu.markNoShow, cancelLabel: ending.keep }
  const step = bookingStep(booking, action, { ...words, question: { ...labels, isDangerous: true } })
  const successText = isCancelling ? done.cancelled : done.noShow
  // In cents. Above 0 it brings up the line with the amount, and when cancelling also the one that
  // says the money can be moved.
  const held = heldFor(booking)
  const amount = localizedCents(held, booking.currency || getDisplayCurrency())
  // Parts that are missing are filtered out before joining, so a booking known by its id alone
  // reads just "#12".
  const about = [`#${booking.id}`, booking.client?.full_name, booking.service?.name, visitTime(booking)]
  // A visit can also be paid without a payment of its own, by a package; some screens know nothing of the money.
  const isUnpaid = held <= 0 && booking.payment_status && derivePaymentStatus(booking).status !== 'paid'
  // With `onEnded` the caller's handler takes the place of any `onSuccess` in the step, and no
  // success text is passed; without it the step stays whole and gets the text.
  return (
    <ConfirmAction
      title={isCancelling ? ending.cancelTitle : ending.noShowTitle}
      {...labels}
      isDangerous
      action={onEnded ? { ...step, onSuccess: onEnded } : { ...step, successText }}
      failureText={done.failed}
      onClose={onClose}
    >
      <DialogContentText sx={{ fontWeight: 600 }}>{about.filter(Boolean).join(' • ')}</DialogContentText>
      <DialogContentText>{isCancelling ? ending.cancelText : ending.noShowText}</DialogContentText>
      {held > 0 && <DialogContentText>{fill(ending.held, { amount })}</DialogContentText>}
      {held > 0 && isCancelling && <DialogContentText>{ending.movable}</DialogContentText>}
      {isUnpaid && <DialogContentText>{ending.unpaid}</DialogContentText>}
      <OpenLinks booking={booking} />
    </ConfirmAction>
  )
}

/**
 * `action` stands after the spread, so nothing in the props can override it.
 */
export const CancelBookingDialog = (props: Props) => <EndBooking {...props} action="cancel" />
export const NoShowDialog = (props: Props) => <EndBooking {...props} action="no-show" />
