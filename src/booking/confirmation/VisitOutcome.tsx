/*
 * Shows a single appointment after booking or payment: its state, charges, receipt, possible
 * changes and past payments. The linked visit is derived from the booking, and its ending and pay
 * link together decide title, look and main button. Checkout results are merged into the money
 * before it is put into words, and amounts still being confirmed are held back. Changes and the
 * ending titles also serve the page for several appointments.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Link, useLocation } from 'react-router'
import { withWords } from '@/core/format'
import { embedQuery, useEmbedParams, withEmbedQuery } from '@/core/hosts/embed'
import { formatMoney } from '@/core/money/formatMoney'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { canChange } from '../common/canChange'
import { moneyWords } from '../common/visitMoney'
import { Amounts, MoneyBack } from './Amounts'
import type { AppointmentLink, BookingPayment } from './appointmentLinkApi'
import type { PublicBookingConfirmation } from './bookingRecords'
import { type LinkedVisit, linkedVisit } from './linkedVisit'
import { Outcome } from './Outcome'
import { CONFIRMING, ReceiptSection } from './ReceiptSection'
import { type CheckoutReturn, withCheckout } from './useCheckoutReturn'
import { VisitPanel } from './VisitPanel'

export interface BookedProps {
  link: AppointmentLink
  booking: PublicBookingConfirmation
  payments: BookingPayment[]
  checkout: CheckoutReturn
  currency: string
  isTaxAdded: boolean
}

export const ENDINGS = { Cancelled: 'Booking cancelled', Missed: 'Appointment missed' }

/** One appointment, what it costs, and the ways to change it. */
export function VisitOutcome(props: BookedProps) {
  const { link, booking, payments, checkout, currency } = props
  const { search } = useLocation()
  const visit = linkedVisit(booking, link.bookingId)
  // An ended visit drops its pay link even if the money still carries one. The title, the look and
  // the button below all follow this order: ending first, then pay link, then confirmed. A missed
  // visit with a link thus reads 'Appointment missed' and offers Done, not Pay now.
  const payLink = visit.ending ? null : visit.money.payment_link
  const title = visit.ending ? ENDINGS[visit.ending] : payLink ? 'Payment awaited' : 'Booking Confirmed'
  const look = visit.ending ? 'over' : payLink ? 'open' : 'done'
  return (
    <Outcome
      look={look}
      title={title}
      lead={
        <VisitPanel title={`${visit.service || 'Appointment'} with ${visit.provider || 'Provider'}`} {...visit.shown} />
      }
    >
      <MoneyBack visit={visit} currency={currency} />
      {look === 'done' && <Alert severity="success">Confirmation #{visit.id || link.bookingId}</Alert>}
      {!visit.ending && <Charges visit={visit} {...props} />}
      <ReceiptSection checkout={checkout} order={booking.product_order} />
      <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1.5 }}>
        {payLink ? (
          <Button variant="contained" component={SiteLink} to={ownPath(payLink)}>
            Pay now
          </Button>
        ) : (
          <Button variant="contained" component={Link} to={`${siteAddress(link.slug).homeHref}${embedQuery(search)}`}>
            Done
          </Button>
        )}
        <Changes link={link} booking={booking} />
      </Box>
      <PaymentHistory payments={payments} currency={currency} />
    </Outcome>
  )
}

/**
 * While the checkout is waiting, the price and its parts stay visible, but the payment rows give
 * way to one pending row and the note to the confirming text. Discount, tip and tax appear only
 * above zero.
 */
function Charges({ visit, currency, isTaxAdded, checkout }: BookedProps & { visit: LinkedVisit }) {
  const isAwaiting = checkout.state === 'waiting'
  const money = (amount: number) => formatMoney(amount, currency)
  const { price, discount, tip, tax, addons } = visit
  // The checkout is merged in first, so the rows and the note both speak of the same payment
  // state.
  const { rows, note } = moneyWords(withCheckout(visit.money, checkout), money, isTaxAdded)
  const words = isAwaiting ? CONFIRMING : note
  // Rewords by matching text: 'Amount paid' becomes 'Total Paid:', and other labels just gain a
  // colon. If moneyWords changes that label, the rewording silently stops.
  const paid = rows.map((row) => ({ ...row, label: `${row.label.replace('Amount paid', 'Total Paid')}:` }))
  return (
    <Box component="section" sx={{ display: 'grid', gap: 1 }}>
      <Typography component="h2" variant="h6">
        Charges
      </Typography>
      <Amounts
        rows={[
          { label: 'Service:', text: money(price) },
          ...addons.map((addon) => ({ label: `Add-on: ${addon.name}`, text: money(addon.price) })),
          discount > 0 && { label: 'Discount:', text: `-${money(discount)}` },
          tip > 0 && { label: 'Tip:', text: money(tip) },
          tax > 0 && { label: 'Tax:', text: money(tax) },
          ...(isAwaiting ? [{ label: 'Amount pending', text: '—' }] : paid),
        ]}
      />
      {words && <Typography>{words}</Typography>}
    </Box>
  )
}

/** A link of this very site opens in place, and keeps the look of an embedded page. */
function ownPath(link: string): string {
  const { origin } = window.location
  // The slash in the test makes sure that the whole origin matched and that the rest begins as a
  // path: the origin followed by /pay/7 becomes /pay/7. Other links are returned unchanged.
  return link.startsWith(`${origin}/`) ? link.slice(origin.length) : link
}

/** The ways to change the visit that the link is about, as long as it can be changed. */
export function Changes({ link: { slug, bookingId, token }, booking }: Pick<BookedProps, 'link' | 'booking'>) {
  const embed = useEmbedParams()
  // Stands after the hook, which has to run on each render whether or not there is anything to
  // show.
  if (!canChange(linkedVisit(booking, bookingId))) return null
  // Built from the link itself, so cancelling is possible even when the booking brings no address
  // for it. The id and token are escaped because they become parts of a URL.
  const own = `${siteAddress(slug).basePath}/cancel-booking/${encodeURIComponent(bookingId)}?${withEmbedQuery(`token=${encodeURIComponent(token)}`, embed)}`
  // Empty strings are passed over too: the booking's link comes first, then the appointment's,
  // then the one built here.
  const cancelLink = booking.cancel_link || booking.appointment?.cancel_link || own
  // This one has no fallback; without a link from the booking the button is left out.
  const rescheduleLink = booking.reschedule_link || booking.appointment?.reschedule_link
  return (
    <Box sx={{ display: 'flex', gap: 1.5 }}>
      {rescheduleLink && (
        <Button variant="outlined" component={SiteLink} to={ownPath(rescheduleLink)}>
          Reschedule
        </Button>
      )}
      <Button color="error" component={SiteLink} to={ownPath(cancelLink)}>
        Cancel
      </Button>
    </Box>
  )
}

/**
 * Each payment is written in its own currency if it has one, otherwise in the page's. The list
 * position serves as key only for a payment without an id. The status is compared in lower case,
 * so 'Refunded' and 'refunded' look alike.
 */
function PaymentHistory({ payments, currency }: Pick<BookedProps, 'payments' | 'currency'>) {
  if (!payments.length) return null
  return (
    <Box component="section" sx={{ display: 'grid', gap: 1 }}>
      <Typography component="h2" variant="h6">
        Payment History
      </Typography>
      {payments.map(({ id, type, amount, currency: own, status }, index) => (
        <Alert key={id ?? index} severity={status?.toLowerCase() === 'refunded' ? 'warning' : 'success'}>
          {withWords(type ?? '')} — {formatMoney(amount, own || currency)} ({withWords(status ?? '')})
        </Alert>
      ))}
    </Box>
  )
}
