/*
 * Serves the pages behind mailed links: paying for an appointment, leaving a tip and leaving a
 * review. The token stored on the booking stands in for a session, so each route that is given a
 * booking id compares that token before it answers. Money takes two calls: prepare starts a
 * payment of the kind 'price' or 'tip', and the page later posts the payment_intent_id, which goes
 * to report with the same kind.
 */
import type { Context, Hono } from 'hono'
import { DateTime } from 'luxon'
import { type Booking, currencyOf } from '../../business/bookings'
import { calendar } from '../../business/calendar'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { companyBySlug } from '../../core/tenants'
import { canChargeCards } from '../../services/connect/accounts'
import { owed, takesPlace } from '../../services/front_desk/bookingViews'
import { saveReview } from '../../settings/reviews'
import { readJson } from '../bookingRoutes'
import { cardPayments } from './cardPayments'

const INVALID = 'Expired or invalid link.'
const TIPPED = 'You have already left a tip for this visit. Thank you!'

/** What the links in e-mails lead to that ask for money or for words: paying an appointment, tips and reviews. */
export function visitRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const bookings = store.table('bookings')
  const { zoneOf } = calendar(backend)
  const { prepare, report, hasTip } = cardPayments(backend)

  // Finds the booking that a link speaks of. It must belong to the company in the path and carry
  // the same token; an unknown id, a foreign booking and a wrong token end in one and the same
  // 404, so the answer does not tell which of them it was.
  function linked(context: Context, id: unknown, token: unknown): Booking {
    const company = companyBySlug(context, backend)
    const booking = bookings.get(String(id))
    const isValid = booking?.company_id === company.id && booking.token === token
    return isValid ? booking : refuse(404, INVALID)
  }
  // Names for display. A service or provider that is no longer in its table gives undefined, which
  // JSON leaves out.
  const about = (booking: Booking) => ({
    service: store.table('services').get(booking.service_id)?.name,
    provider: store.table('staff').get(booking.provider_id)?.full_name,
  })

  app.get('/public/:slug/payment-link/:id', (context) => {
    const company = companyBySlug(context, backend)
    // In this link the booking's token travels as pi, the name that payLink in the mails gives it.
    const booking = linked(context, context.req.param('id'), context.req.query('pi'))
    if (!takesPlace(booking)) refuse(410, 'This appointment was cancelled or missed. There is nothing to pay.')
    const due = owed(booking)
    const start = DateTime.fromISO(booking.start, { zone: zoneOf(booking) }).setLocale('en')
    const { service, provider } = about(booking)
    // A due sum of 45.5 is sent as 4550 cents. When nothing is due the status reads 'paid',
    // whatever the booking itself says. The fields from prepare are added only if something is due
    // and the company can charge cards; otherwise false is spread, which adds nothing.
    return context.json({
      payment_status: due ? booking.payment_status : 'paid',
      amount_cents: Math.round(due * 100),
      currency: currencyOf(booking, company),
      company_name: company.name,
      service_name: service,
      provider_name: provider,
      when_label: start.toFormat("ccc, d LLL yyyy, h:mm a '('z')'"),
      ...(due > 0 && canChargeCards(backend, company.id) && prepare(booking, 'price', due)),
    })
  })
  app.post('/api/payments/confirm', async (context) =>
    context.json(report((await readJson(context)).payment_intent_id, 'price')),
  )

  app.get('/api/public/postservice/verify', (context) => {
    const { appointment_id = '', t, action } = context.req.query()
    const booking = bookings.get(appointment_id)
    // The path has no slug, so the tenant is found through the booking and its slug is returned. A
    // bad link is answered with ok: false in a normal response, unlike the 404 from linked.
    if (!booking || booking.token !== t) return context.json({ ok: false, error: INVALID })
    if (action === 'tip' && hasTip(booking)) return context.json({ ok: false, error: TIPPED })
    return context.json({ ok: true, slug: store.table('companies').get(booking.company_id)?.slug })
  })

  app.get('/public/:slug/feedback/resolve', (context) => {
    const { appointment_id, token } = context.req.query()
    const company = companyBySlug(context, backend)
    const booking = linked(context, appointment_id, token)
    const { id, country_code } = company
    const currency = currencyOf(booking, company)
    const visit = { ...about(booking), review_redirect_url: store.table('checkout_rules').get(id)?.review_redirect_url }
    return context.json({ ...visit, currency, company: { currency, country_code } })
  })
  app.post('/public/:slug/feedback/review', async (context) => {
    const { appointment_id, token, rating, comment } = await readJson(context)
    const booking = linked(context, appointment_id, token)
    const stars = Number(rating)
    // Written as a negated range so that NaN, from a missing or non-numeric rating, is refused as
    // well.
    if (!(stars >= 1 && stars <= 5)) refuse(400, 'Please choose one to five stars.')
    saveReview(backend, booking, stars, String(comment ?? ''))
    return context.json({ ok: true })
  })
  app.post('/public/:slug/feedback/tip-intent', async (context) => {
    const { appointment_id, token, amount_cents } = await readJson(context)
    const booking = linked(context, appointment_id, token)
    // The page sends cents, but prepare takes main units, as it does for the price: 500 becomes 5.
    // NaN fails the check below along with zero and negative sums.
    const amount = Number(amount_cents) / 100
    if (!(amount > 0)) refuse(400, 'Tip must be greater than 0.')
    // Checked before prepare, so that no second payment is started for a visit that already has a
    // tip.
    if (hasTip(booking)) refuse(409, TIPPED)
    return context.json(prepare(booking, 'tip', amount))
  })
  app.post('/public/:slug/feedback/tip-record', async (context) =>
    context.json(report((await readJson(context)).payment_intent_id, 'tip')),
  )
}
