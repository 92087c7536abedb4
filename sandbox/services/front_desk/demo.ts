/*
 * Fills one demo company with saved cards, desk visits and payment links in various states. Emails
 * are derived from names, so a seeded card belongs to the same client as a visit under that name.
 * Visits and links are dated back from the backend's clock and so look recent whenever the seed
 * runs. Refunds and the money of paid links are entered as payments of their own, after the
 * booking or link they belong to.
 */
import { addBooking, type Booking, clientFor, recordPayment } from '../../business/bookings'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../core/zoneDay'
import type { PaymentLink } from './data'
import { enterLinkMoney } from './linkMoney'
import { DECLINED_LAST4 } from './moneyRoutes'

const company_id = SUNRISE_ID
const ZONE = 'America/Toronto'
/**
 * Ids of the service and the employee of every visit below. If the service is missing, the visits
 * get a price of 0.
 */
const [CUT, JUN] = [1, 5]

/**
 * Only the first word of the name counts, so two clients with the same first name would share an
 * address and with it their cards.
 */
const emailOf = (name: string) => `${name.split(' ')[0]?.toLowerCase()}@clients.test`

/** Regulars who have left a card; Owen's is always declined. */
export function seedCards({ store, now }: Backend) {
  const cards = [
    ['Hannah Weiss', 'visa', '4242'],
    ['Hannah Weiss', 'amex', '8431'],
    ['Marcus Dube', 'mastercard', '4444'],
    ['Leila Karimi', 'visa', '1881'],
    ['Owen Price', 'visa', DECLINED_LAST4],
  ] as const
  // The index spreads the expiry months over 2, 4, 6, 8 and 10. A sixth card would get 12, and a
  // seventh would leave the calendar.
  for (const [index, [name, brand, last4]] of cards.entries())
    store.table('saved_cards').insert({
      company_id,
      account_id: null,
      client_email: emailOf(name),
      brand,
      last4,
      exp_month: 2 + index * 2,
      exp_year: now().year + 2,
      checkout_id: null,
      is_removed: false,
    })
}

/** One visit in each state that the desk meets. They lie before opening time, so that they take nobody's slot. */
export function seedDeskVisits(backend: Backend) {
  const present = backend.now().toMillis()
  // The date is taken in the company's zone, since late in the evening there it is already the
  // next day in UTC.
  const today = dayOf(present, ZONE).date
  const price = backend.store.table('services').get(CUT)?.base_price ?? 0

  // Makes a completed, unpaid visit from 07:00 to 07:45; fields come last in the object and so
  // replace any of these defaults. created_at lies 20 hours before the visit or before now,
  // whichever is earlier: seeded at 05:00, today's visit was created at 09:00 the day before.
  function visit(daysAgo: number, name: string, fields: Partial<Booking>) {
    const start = zoneDay(daysLater(today, -daysAgo), ZONE).at('07:00')
    const end = iso(start + minutes(45))
    return addBooking(backend, {
      company_id,
      service_id: CUT,
      provider_id: JUN,
      account_id: null,
      client_name: name,
      client_email: emailOf(name),
      start: iso(start),
      end,
      busy_until: end,
      status: 'completed',
      payment_status: 'unpaid',
      price,
      token: `demo-desk-${daysAgo}`,
      created_at: iso(Math.min(present, start) - minutes(20 * 60)),
      ...fields,
    })
  }

  // Amounts here are in currency units: a price of 50 makes 62 paid. The refund below is in cents,
  // so its 1200 is exactly this tip of 12, and the price itself stays paid.
  const withTip = { payment_status: 'paid', tip: 12, paid: price + 12 } as const
  const sameCharge = ({ id }: Booking) => ({ provider_ref: `pi_sandbox_${id}` })
  visit(0, 'Hannah Weiss', { status: 'booked', manager_note: 'Likes the chair by the window.' })
  visit(1, 'Marcus Dube', {})
  visit(2, 'Leila Karimi', { status: 'no_show' })
  const partly = visit(3, 'Yuki Mori', withTip)
  recordPayment(backend, partly, { ...sameCharge(partly), type: 'refund', bucket: 'tip', amount_cents: 1200 })
  visit(4, 'Greta Lund', { status: 'cancelled', payment_status: 'refunded' })
}

export function seedPaymentLinks(backend: Backend) {
  // An entry without a status is open. The last number is the refund in cents: one link is
  // refunded in full, 9500 of 9500, another in part, 2000 of 12,000.
  const links: [
    name: string,
    cents: number,
    reason: string,
    description: string,
    PaymentLink['status']?,
    refunded?: number,
  ][] = [
    ['Paolo Ricci', 4000, 'deposit', 'Deposit for a color appointment', 'void'],
    ['Ada Nowak', 9500, 'custom', 'Gift voucher', 'paid', 9500],
    ['Tariq Aziz', 12_000, 'balance', 'Wedding party, the rest', 'paid', 2000],
    ['Kofi Mensah', 2500, 'no_show', 'Missed appointment', 'failed'],
    ['Mei Chen', 15_000, 'deposit', 'Bridal trial', 'paid'],
    ['Ines Duarte', 6000, 'deposit', 'Deposit for Saturday'],
  ]
  for (const [index, [full_name, amount_cents, reason, description, status = 'open', refunded]] of links.entries()) {
    // Links are 41 hours apart, oldest first: with six of them, the first was made 246 hours and
    // 17 minutes ago, the last 41 hours and 17 minutes ago.
    const link = backend.store.table('payment_links').insert({
      company_id,
      token: `demo-link-${index + 1}`,
      client_id: clientFor(backend, { company_id, full_name, email: emailOf(full_name) }).id,
      appointment_id: null,
      amount_cents,
      currency: 'CAD',
      reason,
      description,
      status,
      created_at: iso(backend.now().toMillis() - minutes((links.length - index) * 41 * 60 + 17)),
    })
    const { created_at } = link
    // The payment is entered before the refund that draws on it, and both carry the link's own
    // time.
    if (status === 'paid') enterLinkMoney(backend, link, { type: 'service', amount_cents, created_at })
    if (refunded)
      enterLinkMoney(backend, link, { type: 'refund', bucket: 'service', amount_cents: refunded, created_at })
  }
}
