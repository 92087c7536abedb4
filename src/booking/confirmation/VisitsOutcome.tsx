import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { formatMoney } from '@/core/money/formatMoney'
import { canChange } from '../common/canChange'
import { type AmountRow, Amounts } from './Amounts'
import type { AppointmentLink } from './appointmentLinkApi'
import { BackToSite } from './BackToSite'
import type { PublicBookingConfirmation } from './bookingRecords'
import { type LinkedVisit, linkedVisit, linkedVisits } from './linkedVisit'
import { Outcome } from './Outcome'
import { latestStatus, paymentSummary, statusText, statusTogether } from './paymentSummary'
import { CONFIRMING, ReceiptSection } from './ReceiptSection'
import type { CheckoutReturn } from './useCheckoutReturn'
import { Changes } from './VisitOutcome'

interface Props {
  link: AppointmentLink
  booking: PublicBookingConfirmation
  checkout: CheckoutReturn
  currency: string
}

/** Several appointments that were booked together, each with its price. */
export function VisitsOutcome({ link, booking, checkout, currency }: Props) {
  const isAwaiting = checkout.state === 'waiting'
  const visits = linkedVisits(booking)
  const { id: ownId, isCancelled } = linkedVisit(booking, link.bookingId)
  const isAnyKept = visits.some((visit) => !visit.isCancelled)
  const lead =
    isCancelled && isAnyKept ? 'What you booked together with it still stands.' : 'We have itemized your booking below.'
  const money = (amount: number | null | undefined) => (isAwaiting ? '—' : formatMoney(amount ?? 0, currency))
  const { subtotal, discount_total, tip_total, total } = booking
  const counted = visits.filter((visit) => !isAnyKept || !visit.isCancelled)
  const tax = counted.reduce((sum, visit) => sum + visit.tax, 0)
  const paid = counted.reduce((sum, visit) => sum + visit.paid, 0)
  const status = latestStatus(statusTogether(counted, booking.payment_status ?? ''), checkout)
  const { label, amount, note } = paymentSummary(status, Number(total ?? 0), paid)
  const isNothingOwed = !isAnyKept && label === 'Amount due'
  const said = isAwaiting ? 'Pending confirmation' : statusText(status)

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
            {visit.id === ownId ? (
              <Changes link={link} booking={booking} />
            ) : (
              canChange(visit) && <Typography variant="body2">To change this one, use its own e-mail.</Typography>
            )}
          </Box>
        ))}
      </Box>
      {!isNothingOwed && (
        <Amounts
          rows={[
            { label: 'Subtotal', text: money(subtotal) },
            ...(discount_total ? [{ label: 'Discount', text: `-${money(discount_total)}` }] : []),
            ...(tip_total ? [{ label: 'Tip', text: money(tip_total) }] : []),
            ...(tax > 0 ? [{ label: 'Tax', text: money(tax) }] : []),
            { label: isAwaiting ? 'Amount pending' : label, text: money(amount), isStrong: true },
            ...(said ? [{ label: 'Payment status:', text: said }] : []),
          ]}
        />
      )}
      {note && isAnyKept && !isAwaiting && <Typography>{note}</Typography>}
      <ReceiptSection checkout={checkout} order={booking.product_order} />
      <BackToSite slug={link.slug} variant="contained" sx={{ justifySelf: 'center' }} />
    </Outcome>
  )
}

function Visit({ visit, money }: { visit: LinkedVisit; money: (amount: number) => string }) {
  const { service, provider, shown, isCancelled, price, discount, tip, tax, total, addons } = visit
  const rows: AmountRow[] = [
    { label: 'Subtotal', text: money(price) },
    ...(discount > 0 ? [{ label: 'Discount', text: `-${money(discount)}` }] : []),
    ...(tip > 0 ? [{ label: 'Tip', text: money(tip) }] : []),
    ...(tax > 0 ? [{ label: 'Tax', text: money(tax) }] : []),
    { label: 'Line total', text: money(total), isStrong: true },
    ...addons.map((addon) => ({ label: `Add-on: ${addon.name}`, text: money(addon.price) })),
  ]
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
      {!isCancelled && <Amounts rows={rows} />}
    </Box>
  )
}
