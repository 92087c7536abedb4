/*
 * Shows several appointments booked together, each with its own amounts, followed by what they
 * cost and owe as a group. The heading follows the appointment that the link is about, and only
 * that one gets buttons to change it. Visits that have ended stay in the list but are left out of
 * the joint sums. One money formatter is passed down, so the amounts in both parts turn to dashes
 * while a payment is being confirmed.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { toCents } from '@/core/money/cents'
import { formatMoney } from '@/core/money/formatMoney'
import { canChange } from '../common/canChange'
import { moneyWords, withAmounts } from '../common/visitMoney'
import { Amounts, MoneyBack } from './Amounts'
import { BackToSite } from './BackToSite'
import { type LinkedVisit, linkedVisit, linkedVisits } from './linkedVisit'
import { Outcome } from './Outcome'
import { CONFIRMING, ReceiptSection } from './ReceiptSection'
import { withCheckout } from './useCheckoutReturn'
import { type BookedProps, Changes, ENDINGS } from './VisitOutcome'

/** Several appointments that were booked together, each with its price. */
export function VisitsOutcome(props: BookedProps) {
  const { link, booking, checkout, currency } = props
  const isAwaiting = checkout.state === 'waiting'
  const visits = linkedVisits(booking)
  // The link's own visit sets the heading and look, even when the others have a different fate.
  const { id: ownId, ending } = linkedVisit(booking, link.bookingId)
  const kept = visits.filter((visit) => !visit.ending)
  // The first sentence needs both: the linked visit has ended and at least one other still stands.
  const lead =
    ending && kept.length ? 'What you booked together with it still stands.' : 'We have itemized your booking below.'
  const money = (amount: number) => (isAwaiting ? '—' : formatMoney(amount, currency))

  // An item whose id matches the linked visit gets the buttons, since the link's token goes with
  // that booking. Others that could still be changed get a hint instead, and ended ones get
  // neither.
  return (
    <Outcome
      look={ending ? 'over' : 'done'}
      title={ending ? ENDINGS[ending] : 'Booking Confirmed'}
      lead={<Typography>{isAwaiting ? CONFIRMING : lead}</Typography>}
    >
      <Box component="ul" sx={{ m: 0, p: 0, listStyle: 'none' }}>
        {visits.map((visit, index) => (
          <Box
            component="li"
            key={visit.id || index}
            sx={{ display: 'grid', gap: 1.5, py: 2, borderBottom: 1, borderColor: 'divider' }}
          >
            <Visit visit={visit} money={money} />
            <MoneyBack visit={visit} currency={currency} />
            {visit.id === ownId ? (
              <Changes link={link} booking={booking} />
            ) : (
              canChange(visit) && <Typography variant="body2">To change this one, use its own e-mail.</Typography>
            )}
          </Box>
        ))}
      </Box>
      {kept.length > 0 && <Together {...props} visits={kept} money={money} />}
      <ReceiptSection checkout={checkout} order={booking.product_order} />
      <BackToSite slug={link.slug} variant="contained" sx={{ justifySelf: 'center' }} />
    </Outcome>
  )
}

type Money = (amount: number) => string

/**
 * Used for a single visit and for the group alike. Amounts come in as positive numbers; the minus
 * sign before a discount is added here as text.
 */
const extraRows = ({ discount, tip, tax }: Pick<LinkedVisit, 'discount' | 'tip' | 'tax'>, money: Money) => [
  discount > 0 && { label: 'Discount', text: `-${money(discount)}` },
  tip > 0 && { label: 'Tip', text: money(tip) },
  tax > 0 && { label: 'Tax', text: money(tax) },
]

interface TogetherProps extends BookedProps {
  /** Those that still stand. */
  visits: LinkedVisit[]
  money: Money
}

/** What all of them cost, and what of it is paid. */
function Together({ visits, booking, checkout, isTaxAdded, money }: TogetherProps) {
  const isAwaiting = checkout.state === 'waiting'
  // Each may be paid by itself.
  const parts = visits.map(({ money }) => withAmounts(money))
  // Visits without any amount are kept out of the status comparison. Otherwise a free visit marked
  // unpaid beside a paid one would make the group look mixed.
  const costing = parts.filter(({ total, amount_paid, amount_due }) => total || amount_paid || amount_due)
  const statuses = new Set(costing.map(({ payment_status }) => payment_status))
  // Adds in whole cents and divides once at the end: 0.1 and 0.2 become 30 / 100 = 0.3, where
  // adding the fractions directly would leave a rounding error.
  const sum = (field: 'tax' | 'amount_paid' | 'amount_refunded' | 'amount_due') =>
    parts.reduce((all, part) => all + toCents(part[field]), 0) / 100
  // Discount and tip are taken from the booking as a whole, while tax is added up from the visits
  // that still stand.
  const extras = { discount: booking.discount_total ?? 0, tip: booking.tip_total ?? 0, tax: sum('tax') }
  const amounts = { amount_paid: sum('amount_paid'), amount_refunded: sum('amount_refunded'), tip_amount: extras.tip }
  // One unknown amount makes the whole sum unknown; adding the rest would understate what is owed.
  const amount_due = parts.every((part) => part.amount_due != null) ? sum('amount_due') : null
  // Used when the statuses differ. With 50 paid and 0 due on one visit, and 0 paid and 30 due on
  // another, the sums are 50 and 30, hence 'partially_paid'. An unknown due amount gives no
  // status.
  const mixed = amount_due === null ? '' : !amount_due ? 'paid' : amounts.amount_paid ? 'partially_paid' : 'unpaid'
  // Takes the first element of either the array or the set. One shared status is used as it is; an
  // empty set, or a status that is undefined, falls back to the booking's own. An empty mixed
  // status does not, because defaults replace only undefined.
  const [payment_status = booking.payment_status] = statuses.size > 1 ? [mixed] : statuses
  const all = withCheckout({ total: booking.total, tax: extras.tax, ...amounts, amount_due, payment_status }, checkout)
  const { rows, note } = moneyWords(all, money, isTaxAdded)
  // 'partially_paid' is shown as 'PARTIALLY PAID'. An empty or missing status leaves the row out.
  const said = isAwaiting ? 'Pending confirmation' : all.payment_status?.replaceAll('_', ' ').toUpperCase()
  // The note is dropped while waiting, as the lead at the top already says that the payment is
  // being confirmed.
  return (
    <>
      <Amounts
        rows={[
          { label: 'Subtotal', text: money(booking.subtotal ?? 0) },
          ...extraRows(extras, money),
          ...(isAwaiting ? [{ label: 'Amount pending', text: '—' }] : rows),
          said && { label: 'Payment status:', text: said },
        ]}
      />
      {note && !isAwaiting && <Typography>{note}</Typography>}
    </>
  )
}

/**
 * An ended visit keeps its name and time and states its ending in place of amounts. Without a
 * provider the title is the service alone, with no dash left hanging.
 */
function Visit({ visit, money }: { visit: LinkedVisit; money: Money }) {
  const { service, provider, shown, ending, price, total, addons } = visit
  return (
    <Box sx={{ display: 'grid', gap: 1 }}>
      <div>
        <Typography component="h2" sx={{ fontWeight: 700 }}>
          {[service || 'Service', provider].filter(Boolean).join(' - ')}
        </Typography>
        <Typography>
          <bdi>
            {shown.date} - {shown.time} ({shown.zone})
          </bdi>
        </Typography>
        {ending && <Typography sx={{ fontWeight: 600 }}>{ending}</Typography>}
      </div>
      {!ending && (
        <Amounts
          rows={[
            { label: 'Subtotal', text: money(price) },
            ...extraRows(visit, money),
            { label: 'Line total', text: money(total), isStrong: true },
            ...addons.map((addon) => ({ label: `Add-on: ${addon.name}`, text: money(addon.price) })),
          ]}
        />
      )}
    </Box>
  )
}
