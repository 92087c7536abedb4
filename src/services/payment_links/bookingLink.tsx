// The payment link for one booking, as both collect-payment dialogs make it.
import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import { UserError } from '@/core/http/errorMessage'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { type Amounts, bookingCurrency } from '../bookings/amountBuilder'
import { requireSameMoney } from '../bookings/presentAmounts'
import { onboardingLinkOf, SendFailure } from '../payments/SendFailure'
import { changedBooking, MONEY_MATTERS } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'
import { readIntoList } from '../shared/managerBookingsApi'
import { LINK_UNKNOWN, recipientOf } from './manualPayment'
import { announceLink, createPaymentLink } from './paymentLinksApi'

/** `total` is what the screen asks for, in cents; `noAmountText` is said when there is nothing to invoice. */
export function useBookingLink(booking: ManagerBooking, total: number, noAmountText: string) {
  const link = useMoneyAction({
    subject: `link:${booking.id}`,
    read: (_, client) => readIntoList(client, booking.id),
    async mutationFn({ cents, description }: { cents: number; description: string }) {
      const recipient = recipientOf(booking)
      if (!recipient) throw new UserError('Missing client info: need client ID or email to create payment link.')
      if (cents <= 0) throw new UserError(noAmountText)
      const currency = bookingCurrency(booking)
      return createPaymentLink({ appointment_id: booking.id, amount_cents: cents, currency, description, ...recipient })
    },
    questionBefore(_, stored) {
      requireSameMoney(booking, stored)
      return changedBooking(booking, stored, { question: { confirmLabel: 'Create link' }, matters: MONEY_MATTERS })
    },
    onSuccess: (created) => announceLink(created, 'Payment link created.'),
  })
  // Beside another total, the client would be sent a link over the one before.
  return { ...link, data: link.variables?.cents === total ? link.data : undefined }
}

export const BookingLinkFailure = ({ action }: { action: ReturnType<typeof useBookingLink> }) => (
  <SendFailure
    action={action}
    fallback="Failed to create payment link."
    unknownText={LINK_UNKNOWN}
    onboardingText={
      onboardingLinkOf(action.error) && 'Stripe onboarding incomplete. Finish setup to create payment links.'
    }
  />
)

/** The request carries one sum. */
export const LinkTipNote = ({ amounts }: { amounts: Amounts | null }) =>
  amounts && amounts.tip > 0 ? (
    <Alert severity="info">
      In a payment link the tip counts as part of the price. Only the other card payments record it as a tip.
    </Alert>
  ) : null

/** Takes the focus when it appears, which also brings it into view at the foot of a long dialog. */
export const LinkField = ({ label, url }: { label: string; url: string }) => (
  <TextField fullWidth autoFocus label={label} value={url} slotProps={{ htmlInput: { readOnly: true, dir: 'ltr' } }} />
)
