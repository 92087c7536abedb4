import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { formatMoney } from '@/core/money/formatMoney'
import { canChange } from '../common/canChange'
import { Amounts, MoneyBack } from './Amounts'
import { BackToSite } from './BackToSite'
import { type LinkedVisit, linkedVisit, linkedVisits } from './linkedVisit'
import { Outcome } from './Outcome'
import { latestStatus, paymentSummary, statusText, statusTogether } from './paymentSummary'
import { CONFIRMING, ReceiptSection } from './ReceiptSection'
import { type BookedProps, Changes } from './VisitOutcome'

/** Several appointments that were booked together, each with its price. */
export function VisitsOutcome(props: BookedProps) {
  const { link, booking, checkout, currency } = props
  const isAwaiting = checkout.state === 'waiting'
  const visits = linkedVisits(booking)
  const { id: ownId, isCancelled } = linkedVisit(booking, link.bookingId)
  const kept = visits.filter((visit) => !visit.isCancelled)
  const lead =
    isCancelled && kept.length
      ? 'What you booked together with it still stands.'
      : 'We have itemized your booking below.'
  const money = (amount: number) => (isAwaiting ? '—' : formatMoney(amount, currency))

  return (
    <Outcome
      look={isCancelled ? 'over' : 'done'}
      title={isCancelled ? 'Booking cancelled' : 'Booking Confirmed'}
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
function Together({ visits, booking, checkout, currency, isTaxOpen, money }: TogetherProps) {
  const isAwaiting = checkout.state === 'waiting'
  const sum = (field: 'tax' | 'paid') => visits.reduce((total, visit) => total + visit[field], 0)
  const status = latestStatus(statusTogether(visits, booking.payment_status ?? ''), checkout)
  const total = Number(booking.total ?? 0)
  const { label, amount, note } = paymentSummary(status, total, sum('paid'), currency, isTaxOpen)
  const said = isAwaiting ? 'Pending confirmation' : statusText(status)
  const extras = { discount: booking.discount_total ?? 0, tip: booking.tip_total ?? 0, tax: sum('tax') }
  return (
    <>
      <Amounts
        rows={[
          { label: 'Subtotal', text: money(booking.subtotal ?? 0) },
          ...extraRows(extras, money),
          { label: isAwaiting ? 'Amount pending' : label, text: money(amount), isStrong: true },
          said && { label: 'Payment status:', text: said },
        ]}
      />
      {note && !isAwaiting && <Typography>{note}</Typography>}
    </>
  )
}

function Visit({ visit, money }: { visit: LinkedVisit; money: Money }) {
  const { service, provider, shown, isCancelled, price, total, addons } = visit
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
        {isCancelled && <Typography sx={{ fontWeight: 600 }}>Cancelled</Typography>}
      </div>
      {!isCancelled && (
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
