// The payment link for one booking, as both collect-payment dialogs make it.
import Alert from '@mui/material/Alert'
import TextField from '@mui/material/TextField'
import { UserError } from '@/core/http/errorMessage'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { useTexts } from '@/core/i18n/useTexts'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { type Amounts, bookingCurrency } from '../bookings/amountBuilder'
import { requireSameMoney } from '../bookings/presentAmounts'
import { onboardingLinkOf, SendFailure } from '../payments/SendFailure'
import { changedBooking, MONEY_MATTERS, useChangedTexts } from '../shared/changedBooking'
import type { ManagerBooking } from '../shared/managerBooking'
import { readIntoList } from '../shared/managerBookingsApi'
import { recipientOf } from './manualPayment'
import { announceLink, createPaymentLink } from './paymentLinksApi'

/** `total` is what the screen asks for, in cents; `noAmountText` is said when there is nothing to invoice. */
export function useBookingLink(booking: ManagerBooking, total: number, noAmountText?: string) {
  const { link: texts, refusals } = useTexts(paymentLinkTexts)
  const collecting = useTexts(collectTexts)
  const changed = useChangedTexts()
  const link = useMoneyAction({
    subject: `link:${booking.id}`,
    read: (_, client) => readIntoList(client, booking.id),
    async mutationFn({ cents, description }: { cents: number; description: string }) {
      const recipient = recipientOf(booking)
      if (!recipient) throw new UserError(texts.noClient)
      if (cents <= 0) throw new UserError(noAmountText ?? refusals.noAmount)
      const currency = bookingCurrency(booking)
      return createPaymentLink({ appointment_id: booking.id, amount_cents: cents, currency, description, ...recipient })
    },
    questionBefore(_, stored) {
      requireSameMoney(booking, stored, collecting)
      return changedBooking(booking, stored, {
        ...changed,
        question: { confirmLabel: texts.create },
        matters: MONEY_MATTERS,
      })
    },
    onSuccess: (created) => announceLink(created, texts.created, texts.missing),
  })
  // Beside another total, the client would be sent a link over the one before.
  return { ...link, data: link.variables?.cents === total ? link.data : undefined }
}

export function BookingLinkFailure({ action }: { action: ReturnType<typeof useBookingLink> }) {
  const { link: texts } = useTexts(paymentLinkTexts)
  return (
    <SendFailure
      action={action}
      fallback={texts.failed}
      unknownText={texts.unknown}
      onboarding={onboardingLinkOf(action.error) ? { text: texts.onboarding, finish: texts.finishSetup } : undefined}
    />
  )
}

/** The request carries one sum. */
export function LinkTipNote({ amounts }: { amounts: Amounts | null }) {
  const { link: texts } = useTexts(paymentLinkTexts)
  return amounts && amounts.tip > 0 ? <Alert severity="info">{texts.tipNote}</Alert> : null
}

/** Takes the focus when it appears, which also brings it into view at the foot of a long dialog. */
export const LinkField = ({ label, url }: { label: string; url: string }) => (
  <TextField fullWidth autoFocus label={label} value={url} slotProps={{ htmlInput: { readOnly: true, dir: 'ltr' } }} />
)
