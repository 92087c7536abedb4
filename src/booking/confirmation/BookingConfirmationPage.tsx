import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { currencyFromRecord } from '@/core/money/currency'
import { sessionToken } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StillInBasket } from '../basket/StillInBasket'
import { startedCheckout } from '../checkout/sending/hostedCheckout'
import { useIsTaxAdded } from '../shared/publicSettings'
import { type AppointmentLink, bookingPaymentsQuery, linkedBookingQuery } from './appointmentLinkApi'
import type { PublicBookingConfirmation } from './bookingRecords'
import { LinkedPage } from './LinkedPage'
import { isSeveral } from './linkedVisit'
import { OrderOutcome } from './OrderOutcome'
import { isCompleteLink, useAppointmentLink } from './useAppointmentLink'
import { useCheckoutReturn } from './useCheckoutReturn'
import { useReturnedSession } from './useReturnedSession'
import { VisitOutcome } from './VisitOutcome'
import { VisitsOutcome } from './VisitsOutcome'
import { Waiting } from './Waiting'

/** What has come of a booking or a purchase: after it, from its e-mail, and on the way back from the payment page. */
export function BookingConfirmationPage({ slugOverride }: { slugOverride?: string }) {
  const link = useAppointmentLink(slugOverride)
  const named = useReturnedSession()
  return (
    <LinkedPage slug={link.slug} title="Your booking">
      <Confirmation key={[link.slug, link.bookingId, link.token, named].join(' ')} link={link} named={named} />
    </LinkedPage>
  )
}

/** `named` is the payment page's session that the address names, or has named. */
function Confirmation({ link, named }: { link: AppointmentLink; named: string }) {
  const { slug, bookingId } = link
  const hasBooking = isCompleteLink(link)
  // The page stays open on phones, and the visit may be moved or cancelled meanwhile.
  const details = useQuery({ ...linkedBookingQuery(link), refetchOnWindowFocus: true })
  const booking = details.data
  const isTaxAdded = useIsTaxAdded(slug)
  const payments = useQuery({
    ...bookingPaymentsQuery(bookingId),
    // The booking's link opens the booking only; its payments are for who is signed in.
    enabled: Boolean(booking && sessionToken()),
    refetchOnWindowFocus: true,
  })
  // A booking's own page has nothing to do with a checkout that this tab has merely started.
  const [started] = useState(() => (hasBooking ? '' : startedCheckout().sessionId))
  const sessionId = named || started || booking?.product_order?.stripe_session_id || ''
  const checkout = useCheckoutReturn({ slug, sessionId, isNamed: Boolean(named) })

  if (details.isLoading) return <Waiting>Loading details...</Waiting>
  // While a payment is being confirmed, what it is for is in the basket still.
  const isSettled =
    checkout.state === 'confirmed' ||
    (checkout.state === 'unconfirmed' && checkout.isSent) ||
    (booking && checkout.state === 'none')
  const rest = isSettled && <StillInBasket slug={slug} bought={checkout.bought} />
  if (booking) {
    const Booked = isSeveral(booking) ? VisitsOutcome : VisitOutcome
    const shared = { link, booking, checkout, currency: currencyOf(booking), isTaxAdded }
    return (
      <>
        {rest}
        <Booked payments={payments.data ?? []} {...shared} />
      </>
    )
  }
  if (slug && sessionId)
    return (
      <>
        {rest}
        <OrderOutcome slug={slug} checkout={checkout} isTaxAdded={isTaxAdded} />
      </>
    )
  if (!hasBooking) return <Alert severity="error">Invalid confirmation link.</Alert>
  return <FailureAlert of={details} fallback="Could not load booking details." onRetry={details.refetch} />
}

const currencyOf = ({ appointment, product_order, company, ...body }: PublicBookingConfirmation): string =>
  [appointment, body, product_order, company].map(currencyFromRecord).find(Boolean) ?? ''
