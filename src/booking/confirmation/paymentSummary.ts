import { formatMoney } from '@/core/money/formatMoney'
import { paymentClass } from '../common/paymentStatus'
import type { LinkedVisit } from './linkedVisit'
import type { CheckoutReturn } from './useCheckoutReturn'

const NOTES = {
  paid: '',
  package: 'This booking was covered by your package credits.',
  card_saved: 'A card has been stored securely with Stripe. The business may charge it later.',
  part: 'A part has been paid. The rest is due at the appointment.',
  unpaid: 'No online payment was collected. Please pay at the appointment.',
  unclear: '',
}

/** Says that something was paid, or that nothing was, only when the status says so. */
function classOf(status: string): keyof typeof NOTES {
  const known = paymentClass(status)
  if (known) return known
  if (/deposit|partially_paid/i.test(status)) return 'part'
  return !status || /refund|process/i.test(status) ? 'unclear' : 'unpaid'
}

/** In major units. */
export function paymentSummary(status: string, total: number, paid = 0, currency = '', isTaxOpen = false) {
  const payment = classOf(status)
  const note = payment === 'unpaid' && !total ? '' : NOTES[payment]
  if (payment === 'package') return { label: 'Covered by package', amount: 0, note }
  if (payment === 'paid') return { label: 'Amount paid', amount: paid || total, note }
  if (payment === 'part' && paid && paid < total) {
    const rest = formatMoney(total - paid, currency)
    return { label: 'Amount paid', amount: paid, note: `The rest, ${rest}, is due at the appointment.` }
  }
  const isDue = payment === 'unpaid' || payment === 'card_saved'
  const due = isTaxOpen && total ? 'Amount due before tax' : 'Amount due'
  return { label: isDue ? due : 'Total', amount: total, note }
}

/** The status of visits that were booked together: `told` is often that of one, and each may be paid by itself. */
export function statusTogether(visits: LinkedVisit[], told: string): string {
  const statuses = visits.filter(({ total }) => total > 0).map(({ paymentStatus }) => paymentStatus)
  if (new Set(statuses).size < 2) return statuses[0] ?? told
  const classes = statuses.map(classOf)
  const unclear = statuses.find((status) => classOf(status) === 'unclear')
  if (unclear !== undefined) return /refund/i.test(unclear) ? 'partially_refunded' : unclear
  if (classes.every((one) => one === 'paid' || one === 'package')) return 'paid'
  return classes.some((one) => one === 'paid' || one === 'part') ? 'partially_paid' : 'unpaid'
}

/** A booking's payment status; what the payment page has just confirmed may not have reached the booking yet. */
export function latestStatus(stored: string | null | undefined, { state, session }: CheckoutReturn): string {
  if (state !== 'confirmed' || paymentClass(stored)) return stored ?? ''
  return session?.payment_status || 'paid'
}

/** "CARD ON FILE" for "card_on_file". */
export const statusText = (status: string): string => status.replaceAll('_', ' ').toUpperCase()
