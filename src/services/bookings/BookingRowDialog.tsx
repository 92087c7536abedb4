/*
 * Turns the kind of an opened dialog into its component and passes the remaining props on.
 * ManagerBookings imports this module lazily, so the dialogs imported here load apart from the
 * list.
 */
import { CancelBookingDialog, NoShowDialog } from '../shared/EndBookingDialog'
import { BookingPaymentsDialog } from './BookingPaymentsDialog'
import type { BookingDialog } from './BookingRowActions'
import type { BookingDialogProps } from './bookingRows'
import { CollectPaymentDialog } from './CollectPaymentDialog'
import { EditBookingDialog } from './EditBookingDialog'
import { ReassignDialog } from './ReassignDialog'

/**
 * A kind added to BookingDialog needs a key here, or the lookup by kind no longer type-checks.
 */
const DIALOGS = {
  edit: EditBookingDialog,
  cancel: CancelBookingDialog,
  noShow: NoShowDialog,
  reassign: ReassignDialog,
  payments: BookingPaymentsDialog,
  collect: CollectPaymentDialog,
}

/** What can be done to one booking of the list. */
export function BookingRowDialog({ kind, ...dialog }: BookingDialogProps & Pick<BookingDialog, 'kind'>) {
  const Dialog = DIALOGS[kind]
  return <Dialog {...dialog} />
}
