/*
 * Lets staff hand a finished booking to a device at the counter, which then pays without a login.
 * The desk gets a signed ticket that holds the amounts; the device exchanges it for a payment row
 * and is sent to a card page, which sets the time of confirmation. The device then asks for the
 * status, and that request is what counts a confirmed payment for the booking. Since the booking
 * can change after the ticket was made, the amount owed is compared again at each step.
 */
import { createHmac, randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import { formatCents } from '@/core/money/formatMoney'
import { currencyOf } from '../../business/bookings'
import { requireStaff } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { toCents } from '../../core/lists'
import { refuse } from '../../core/session'
import { iso } from '../../core/zoneDay'
import { amountDue, owed } from '../../services/front_desk/bookingViews'
import { DESK_RIGHTS, handles } from '../../services/front_desk/desk'
import { checkoutRulesOf } from '../../settings/data'
import { readJson } from '../bookingRoutes'
import { kioskPayments } from './kioskPayments'
import { outsidePage } from './outsidePage'

/**
 * How far ahead a late payment's confirmation is set. Until that instant settled returns false, so
 * the device goes on waiting.
 */
const SLOW_SECONDS = 6

/**
 * This travels inside the token as readable JSON. The signature keeps it from being changed but
 * does not hide it, so nothing secret belongs here.
 */
interface Ticket {
  booking_id: number
  /**
   * What was owed when the ticket was made; outdated compares it with what is owed now.
   */
  base_cents: number
  extra_cents: number
  currency: string
  include_tip_checkout: boolean
  /** Makes each ticket another one. */
  nonce: string
}

const PAID = 'This visit has already been paid.'

/** Paying for a finished booking on a device at the counter. */
export function kioskRoutes(app: Hono, backend: Backend) {
  const { store, now, signingKey, appOrigin, apiOrigin } = backend
  const bookings = store.table('bookings')
  const payments = store.table('kiosk_payments')
  const { settled } = kioskPayments(backend)
  // The word in front ties the signature to this use, so one made with the same key for a text
  // without it does not fit a ticket.
  const sign = (text: string) => createHmac('sha256', signingKey).update(`kiosk ${text}`).digest('base64url')

  app.post('/api/manager/bookings/:id/kiosk-token', async (context) => {
    const me = requireStaff(context, backend, ...DESK_RIGHTS)
    const booking = bookings.get(context.req.param('id'))
    if (!booking || !handles(me, booking)) return refuse(404, 'Not found')
    // The extra amount may lower the sum but not below zero: with 8000 cents due, -3000 leaves
    // 5000 to pay, and -9000 is held at -8000. Something that is not a number counts as 0.
    const due = owed(booking)
    const ticket: Ticket = {
      booking_id: booking.id,
      base_cents: toCents(due),
      // With a negative one only a part is paid.
      extra_cents: Math.max(-toCents(due), Number((await readJson(context)).extra_amount_cents) || 0),
      currency: currencyOf(booking, store.table('companies').get(booking.company_id)) ?? 'USD',
      include_tip_checkout: checkoutRulesOf(backend, booking.company_id).include_tip_checkout,
      nonce: randomUUID(),
    }
    const text = Buffer.from(JSON.stringify(ticket)).toString('base64url')
    return context.json({ token: `${text}.${sign(text)}` })
  })

  function ticketOf(token: unknown): Ticket {
    const [text = '', signature] = String(token).split('.')
    // Checked before the text is decoded, so only JSON signed here is parsed. A missing token has
    // no signature and ends here as well.
    if (signature !== sign(text)) return refuse(401, 'Invalid or expired checkout link.')
    return JSON.parse(Buffer.from(text, 'base64url').toString()) as Ticket
  }

  /** Why the device that was handed over asks for too much by now. */
  function outdated({ booking_id, base_cents }: Ticket) {
    // An empty string means that the ticket still holds. If 8000 was asked and 5000 is owed, the
    // desk has to start again; if nothing is due, or the booking is gone, the answer is PAID,
    // which the status route compares with.
    const booking = bookings.get(booking_id)
    if (booking && toCents(owed(booking)) >= base_cents) return ''
    return booking && amountDue(booking) ? 'The amount has changed. Please start again at the desk.' : PAID
  }
  // One ticket can have several rows, as each start of the checkout adds one.
  const ofTicket = (token: unknown) => payments.list((row) => row.token === token)

  app.post('/api/kiosk/checkout-session', async (context) => {
    const { token, tip_cents } = await readJson(context)
    const ticket = ticketOf(token)
    const { booking_id, base_cents, extra_cents } = ticket
    // A late payment blocks a second one from the moment it is made, even though its confirmation
    // is still to come.
    if (ofTicket(token).some(({ confirmed_at }) => confirmed_at)) refuse(409, PAID)
    const problem = outdated(ticket)
    if (problem) refuse(409, problem)
    const tip = Math.max(0, Number(tip_cents) || 0)
    const total_cents = base_cents + extra_cents + tip
    // Reached when a negative extra cancels the whole base and no tip is added.
    if (!total_cents) refuse(400, 'There is nothing to pay.')
    const origin = context.req.header('Origin') ?? appOrigin
    const payment = payments.insert({
      token: String(token),
      booking_id,
      tip_cents: tip,
      total_cents,
      confirmed_at: null,
      is_recorded: false,
      return_to: `${origin}/kiosk/success?token=${encodeURIComponent(String(token))}`,
      cancel_to: `${origin}/kiosk/pay/${token}`,
    })
    return context.json({ url: `${apiOrigin}/kiosk-checkout/${payment.id}` })
  })

  app.get('/api/kiosk/status', (context) => {
    const token = context.req.query('token')
    const ticket = ticketOf(token)
    // Asking has an effect: settled records a confirmed payment the first time it sees it. A visit
    // that was paid in another way also counts as paid.
    return context.json({ paid: ofTicket(token).some(settled) || outdated(ticket) === PAID })
  })

  function page(context: Context, message = '') {
    const { total_cents, token } = payments.get(context.req.param('id') ?? '') ?? refuse(404, 'Not found')
    const total = formatCents(total_cents, ticketOf(token).currency)
    const buttons = { pay: `Pay ${total}`, slow: 'Pay, confirmed late', refuse: 'Card refused', cancel: 'Go back' }
    return context.html(outsidePage('Payment by card', `Due today: ${total}`, buttons, message))
  }
  app.get('/kiosk-checkout/:id', (context) => page(context))
  app.post('/kiosk-checkout/:id', async (context) => {
    const payment = payments.get(context.req.param('id')) ?? refuse(404, 'Not found')
    const { action } = await context.req.parseBody()
    // Nothing is stored for a refused card, so the same page can be tried again.
    if (action === 'refuse') return page(context, 'Your card was declined. Please try another card.')
    const problem = outdated(ticketOf(payment.token))
    // Going back stays possible when the amount is out of date; only paying is stopped.
    if (problem && action !== 'cancel') return page(context, problem)
    if (action === 'cancel') return context.redirect(payment.cancel_to, 303)
    const delay = action === 'slow' ? SLOW_SECONDS * 1000 : 0
    // A second press keeps the first instant, so it cannot put off a confirmation or bring it
    // forward.
    if (!payment.confirmed_at) payments.update(payment.id, { confirmed_at: iso(now().toMillis() + delay) })
    return context.redirect(payment.return_to, 303)
  })
}
