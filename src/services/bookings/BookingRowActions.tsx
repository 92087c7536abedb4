/*
 * Builds the menu of one row in the bookings table and decides, from the booking's status, its
 * payment status and the card on file, which entries the row offers. Entries work in three ways:
 * some hand a dialog kind and the booking to the table through onOpen, some run a status step on
 * the spot, and the refund and the card charges navigate to another address. An entry that does
 * not apply stands in the list as a falsy value instead of an object.
 */
import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { useTexts } from '@/core/i18n/useTexts'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import { bookingStep } from '../shared/bookingStep'
import { useChangedTexts } from '../shared/changedBooking'
import { bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'
import type { BookingRow } from './bookingRows'
import { chargeAddress, noShowFeeAddress, refundAddress } from './paymentsAddress'

/**
 * The kind selects the component in BookingRowDialog. The booking is the one the row had at the
 * click; ManagerBookings looks up the newer one by its id while the dialog is open.
 */
export interface BookingDialog {
  kind: 'edit' | 'cancel' | 'noShow' | 'reassign' | 'payments' | 'collect'
  booking: ManagerBooking
}

/** What every row's menu needs of its table. */
export interface RowContext {
  chargesReady: boolean
  collectLabel: string
  profile: CompanyProfile | undefined
  onOpen: (dialog: BookingDialog) => void
}

export function BookingRowActions({
  row,
  chargesReady,
  collectLabel,
  profile,
  onOpen,
}: RowContext & { row: BookingRow }) {
  const { menu, done, columns } = useTexts(bookingsTexts)
  const words = useChangedTexts()
  const navigate = useNavigate()
  const { booking, paymentStatus, hasCardOnFile } = row
  const status = bookingStatusCode(booking.status)
  const isMissed = status === 'no_show'
  // One action serves both directions, because a row offers one of them at a time: a no_show can
  // be marked a show, and the entry for completing is left out for that status.
  const step = useAction({
    ...bookingStep(booking, isMissed ? 'mark-show' : 'complete', words),
    successText: isMissed ? done.show : done.completed,
    failureText: done.failed,
  })
  const runsStep = (label: string) => ({ label, disabled: step.isPending, onClick: () => void step.run() })
  // A completed booking can be collected until it is paid. Before that, a part payment is needed:
  // a booked visit with partly_paid qualifies, an unpaid one does not. A cancelled booking fails
  // both halves.
  const isCollectable =
    (status === 'completed' && paymentStatus !== 'paid') || (status !== 'cancelled' && paymentStatus === 'partly_paid')
  const opens = (label: string, kind: BookingDialog['kind']) => ({ label, onClick: () => onOpen({ kind, booking }) })
  // Without a card on file the entry is missing; with one, but before charges are ready, it is
  // there and disabled.
  const charges = (label: string, onClick: () => void) => hasCardOnFile && { label, disabled: !chargesReady, onClick }

  return (
    <RowMenu
      label={`${columns.actions} #${booking.id}`}
      actions={[
        opens(menu.edit, 'edit'),
        { ...opens(menu.cancel, 'cancel'), isDangerous: true },
        isMissed ? runsStep(menu.markShow) : opens(menu.markNoShow, 'noShow'),
        !['completed', 'cancelled', 'no_show'].includes(status) && runsStep(menu.markCompleted),
        opens(menu.reassign, 'reassign'),
        { label: menu.refund, onClick: () => void navigate(refundAddress(booking)) },
        opens(menu.payments, 'payments'),
        isCollectable && opens(collectLabel, 'collect'),
        charges(menu.chargeSavedCard, () => void navigate(chargeAddress(booking))),
        charges(menu.chargeNoShowFee, () => void navigate(noShowFeeAddress(booking, profile))),
      ]}
    />
  )
}
