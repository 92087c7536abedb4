/*
 * Turns the state of a returned checkout into one of four views: waiting, not confirmed, refunded
 * or confirmed. OrderOutcome checks them in that order, and each check relies on those before it.
 * The lines in `bought` feed the appointments, the deposit check and the notices on shipping and
 * downloads, while the session feeds the amounts and the e-mail address. Payment passes its
 * figures through moneyWords, so that they read as they do for a visit. The smaller parts return
 * null where they have nothing to say.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Link, useLocation } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { formatMoney } from '@/core/money/formatMoney'
import { sessionToken } from '@/core/session/storedSession'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { type CartLine, isProductLine, isServiceLine } from '../basket/cartLine'
import { SHIPPING_OPEN } from '../checkout/delivery/delivery'
import type { CheckoutSessionStatus } from '../checkout/sending/checkoutSession'
import { digitalAccessQuery } from '../client/orders/clientOrdersApi'
import { paymentClass } from '../common/paymentStatus'
import { moneyWords } from '../common/visitMoney'
import { Amounts } from './Amounts'
import { BackToSite } from './BackToSite'
import { shownTime } from './linkedVisit'
import { Outcome } from './Outcome'
import { CONFIRMING, NotConfirmedNotice, ReceiptSection } from './ReceiptSection'
import { readReceipt } from './receipt'
import type { CheckoutReturn } from './useCheckoutReturn'
import { VisitPanel } from './VisitPanel'

interface Props {
  slug: string
  checkout: CheckoutReturn
  isTaxAdded?: boolean
}

/** What has become of a purchase on the payment page. */
export function OrderOutcome({ slug, checkout, isTaxAdded }: Props) {
  const { basePath, homeHref } = siteAddress(slug)
  // Begins with "?" where it follows a bare path. The account's address has a query already, so
  // there the "?" becomes "&".
  const embed = embedQuery(useLocation().search)
  const { state, session, bought, isReopened, isSent } = checkout
  // Made once for all four views; it shows nothing when no bought line is a service.
  const appointments = <Appointments lines={bought} isReopened={isReopened} />
  // Another browser does not know what was bought.
  const isDeposit = Boolean(session?.amount_due) || bought.some((line) => line.is_deposit)

  if (state === 'waiting')
    return (
      <Outcome look="waiting" title="Confirming your payment" lead={<Typography>{CONFIRMING}</Typography>}>
        {appointments}
      </Outcome>
    )
  // A confirmed state without a session lands here too, so everything below can rely on the
  // session.
  if (state !== 'confirmed' || !session)
    return (
      <Outcome look="open" title="Payment not confirmed yet" lead={null}>
        <NotConfirmedNotice checkout={checkout} order={session?.product_order} />
        {appointments}
        <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1.5 }}>
          {!isSent && (
            <Button variant="contained" component={Link} to={`${basePath}/basket${embed}`}>
              Return to basket
            </Button>
          )}
          <BackToSite slug={slug} />
        </Box>
      </Outcome>
    )

  // May be missing even when the payment is confirmed, hence the optional reads below. Without an
  // order id, the downloads get 0, which keeps their query from running.
  const order = session.product_order
  // The payment page stays "paid". Whoever was told to wait for news of a sold-out order comes back to this page.
  if (order?.payment_status === 'refunded')
    return (
      <Outcome
        look="over"
        title="Order refunded"
        lead={<Typography>Everything that you paid has been refunded.{order.id && ` Order #${order.id}`}</Typography>}
      >
        {appointments}
        <ReceiptSection checkout={checkout} order={order} />
        <BackToSite slug={slug} />
      </Outcome>
    )
  // Only the exact status "refunded" has been dealt with above; an order with any other status is
  // shown as confirmed.
  return (
    <Outcome
      look="done"
      title="Order confirmed"
      lead={
        <Typography>
          We sent a confirmation to {emailOf(session)}.{order?.id && ` Order #${order.id}`}
        </Typography>
      }
    >
      <UnderReview session={session} />
      {appointments}
      <Payment {...{ session, isDeposit, isTaxAdded }} />
      <ReceiptSection checkout={checkout} order={order} />
      {bought.some((line) => line.is_shipping_open) && <Alert severity="info">{SHIPPING_OPEN}</Alert>}
      {bought.some((line) => isProductLine(line) && line.is_digital) && (
        <Downloads
          slug={slug}
          orderId={order?.id ?? 0}
          account={`${homeHref}?page=my-bookings${embed.replace('?', '&')}#bookings`}
        />
      )}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1.5 }}>
        <BackToSite slug={slug} variant="contained" />
        <Button variant="outlined" component={Link} to={`${basePath}/products${embed}`}>
          Continue shopping
        </Button>
      </Box>
    </Outcome>
  )
}

/**
 * Takes the first address that is not empty, the session's before the order's. `find(Boolean)`
 * skips empty strings as well, which a chain of `??` would not. The last resort completes the
 * sentence: "We sent a confirmation to your inbox."
 */
function emailOf({ customer_details, customer_email, product_order: order }: CheckoutSessionStatus): string {
  const known = [customer_details?.email, customer_email, order?.client_email, order?.customer_email, order?.email]
  return known.find(Boolean) ?? 'your inbox'
}

/**
 * The session's words go before the order's. Both users of this are rendered only after the
 * checkout was confirmed, so "paid" stands in where no status is named.
 */
const statusOf = ({ payment_status, status, product_order }: CheckoutSessionStatus): string =>
  [payment_status, status, product_order?.payment_status, product_order?.status].find(Boolean) ?? 'paid'

/**
 * Describes the payment in the shape that moneyWords reads. The status row shows the status as
 * found, with "deposit_paid" turned into "DEPOSIT PAID", even where the amounts are reckoned with
 * another.
 */
function Payment(props: { session: CheckoutSessionStatus; isDeposit: boolean; isTaxAdded?: boolean }) {
  const { session, isDeposit, isTaxAdded } = props
  const receipt = readReceipt(session.product_order, session)
  // The payment provider calls its page paid, whatever share of the price it asked for.
  const status = isDeposit ? 'deposit_paid' : statusOf(session)
  // What the receipt names as its total, taken here as the amount paid; 0 without a receipt.
  const paid = receipt?.total ?? 0
  // A status that paymentClass does not know is reckoned as paid. Otherwise withAmounts could take
  // it for an unpaid one and show the whole total as due.
  const payment_status = isDeposit || paymentClass(status) ? status : 'paid'
  // The session counts in hundredths: 4500 becomes 45. Null must stay null and not become 0, since
  // withAmounts takes any number as the final word and works out the due amount from the status
  // only without one.
  const amount_due = session.amount_due == null ? null : session.amount_due / 100
  // Total and paid are the same number, so no rest can come from their difference. A deposit of 60
  // with 45 still due gives the rows "Amount paid" 60 and "Amount due" 45.
  const money = { payment_status, total: paid, tax: receipt?.tax, amount_paid: paid, amount_due }
  const { rows, note } = moneyWords(money, (amount) => formatMoney(amount, receipt?.currency), isTaxAdded)
  return (
    <div>
      <Amounts rows={[...rows, { label: 'Payment status:', text: status.replaceAll('_', ' ').toUpperCase() }]} />
      {note && <Typography sx={{ mt: 1 }}>{note}</Typography>}
    </div>
  )
}

/**
 * Tells a client who has paid that the order is still being checked. A flag on the session or the
 * order proves the payment, and so does a status of the class "paid" or "package".
 */
function UnderReview({ session }: { session: CheckoutSessionStatus }) {
  const order = session.product_order
  const isReceived =
    session.payment_received ||
    order?.payment_received ||
    ['paid', 'package'].includes(paymentClass(statusOf(session)) ?? '')
  // The order's `customer_status` is read only where the session has none. A required inventory
  // action is enough by itself, whatever that status says.
  const isOpen =
    (session.customer_status || order?.customer_status) === 'under_review' || order?.inventory_action_required
  // Both are needed: without a received payment the first sentence would be untrue, and without an
  // open check there is nothing to wait for.
  if (!isReceived || !isOpen) return null
  return (
    <Alert severity="info">
      <strong>Your payment was received and your order is under final confirmation.</strong>
      <br />
      No action is needed right now. Please do not place another order. We will update you shortly.
    </Alert>
  )
}

/** Where to find what was bought to be downloaded. In the account it is said to be only when it is. */
function Downloads({ slug, orderId, account }: { slug: string; orderId: number; account: string }) {
  // Runs only with an order id and a session token. A query that is switched off does not count as
  // loading, so a guest reads the sentence about the e-mail at once, and so does anyone whose
  // request failed.
  const access = useQuery({ ...digitalAccessQuery(slug, orderId), enabled: Boolean(orderId && sessionToken()) })
  // Nothing is shown until the answer is there, so that the text does not switch from e-mail to
  // account before the reader's eyes.
  if (access.isLoading) return null
  return (
    <Alert severity="info">
      {access.data?.has_digital_access ? (
        <>
          Your download is in your account, under <Link to={account}>Bookings</Link> in "Orders".
        </>
      ) : (
        'The link to your download comes by e-mail.'
      )}
    </Alert>
  )
}

/** The appointments that this tab took along to the payment page. */
function Appointments({ lines, isReopened }: { lines: CartLine[]; isReopened?: boolean }) {
  const services = lines.filter(isServiceLine)
  // Without this, a purchase of products alone would show a heading with nothing below it.
  if (!services.length) return null
  return (
    <Box component="section" sx={{ display: 'grid', gap: 1.5 }}>
      <Typography component="h2" variant="h6">
        Appointments
      </Typography>
      {isReopened && (
        <Typography variant="body2">
          As you booked them. If one has been moved or cancelled since, its latest e-mail counts.
        </Typography>
      )}
      {services.map((line) => (
        <VisitPanel key={line.id} title={`${line.service_name} with ${line.artist_name}`} {...shownTime(line)} />
      ))}
    </Box>
  )
}
