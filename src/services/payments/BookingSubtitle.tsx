import { type PaymentRow, whenLabel } from './paymentRows'

/** What the dialogs of the payments page have in common. */
export interface PaymentDialogProps {
  row: PaymentRow
  /** For a booking that names no currency, and whose transactions do not either. */
  fallbackCurrency: string
  onClose: () => void
}

export const BookingSubtitle = ({ row }: { row: PaymentRow }) => (
  <>
    <strong>Booking #{row.booking.id}</strong>
    <div>{whenLabel(row)}</div>
  </>
)
