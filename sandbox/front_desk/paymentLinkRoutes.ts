/*
 * Makes payment links, lists and refunds them for the staff, and serves the page where a client
 * pays, which is found by the link's token alone. A link can belong to a booking. Paying it then
 * also records a payment for the booking, under a reference made from the link's id, by which
 * holdingOf finds the money again for the status and for refunds. Where no such charge is found,
 * the link counts its refunds itself in refunded_cents.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import { formatCents } from '@/core/money/formatMoney'
import type { ManualPayment, PaymentLinkRequest } from '@/services/payment_links/manualPayment'
import { type Booking, clientFor, type Payment, recordPayment } from '../business/bookings'
import { staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only, toCents } from '../core/lists'
import { refuse } from '../core/session'
import { outsidePage } from '../links/outsidePage'
import { amountDue } from './bookingViews'
import type { PaymentLink } from './data'
import { deskBooking, deskRoutes, positiveCents, requireCardPayments } from './desk'
import { chargesOf, refundFrom } from './refunds'

/**
 * A link with any other reason, or with none, is recorded as a service payment.
 */
const LEDGER_TYPES: Record<string, Payment['type']> = { deposit: 'deposit', no_show: 'no_show' }

/**
 * Link 7 gives pi_link_7. credit writes this reference and holdingOf searches for it, so both must
 * build it the same way.
 */
const referenceOf = ({ id }: PaymentLink) => `pi_link_${id}`

/** Payment links, and the provider's page on which they are paid. */
export function paymentLinkRoutes(app: Hono, backend: Backend) {
  const { store, apiOrigin } = backend
  const links = store.table('payment_links')
  const manager = staffRoutes(app, backend)
  const bookingOf = ({ appointment_id }: PaymentLink) => store.table('bookings').get(appointment_id)

  /** A booking's money can also be refunded from the payments page, so the ledger has the last word. */
  function holdingOf(link: PaymentLink) {
    // Only a paid link can have a charge, so for others the booking isn't looked up and the link's
    // own figures count.
    const booking = link.status === 'paid' ? bookingOf(link) : undefined
    const charge = booking && chargesOf(backend, booking).find(({ provider_ref }) => provider_ref === referenceOf(link))
    return { booking, charge, cents: charge ? charge.held.service : link.amount_cents - link.refunded_cents }
  }

  // The status is derived from what is still held: of 10,000 cents, 6,000 left reads
  // partial_refund and 0 reads refunded. With the full amount held, the stored status stands,
  // which covers unpaid links as well.
  function statusOf(link: PaymentLink) {
    const { cents } = holdingOf(link)
    if (cents === link.amount_cents) return link.status
    return cents ? 'partial_refund' : 'refunded'
  }

  function view(link: PaymentLink): ManualPayment {
    const client = store.table('clients').get(link.client_id)
    return {
      ...only(link, ['id', 'amount_cents', 'currency', 'reason', 'description', 'appointment_id', 'created_at']),
      status: statusOf(link),
      client_name: client?.full_name,
      client_email: client?.email,
      hosted_invoice_url: `${apiOrigin}/hosted-invoice/${link.token}`,
    }
  }

  manager.get('/api/manager/clients', ({ rows }) => ({
    items: rows('clients').map((client) => only(client, ['id', 'full_name', 'email'])),
  }))

  // The list is reversed before it is cut, so the latest links are kept. A limit that is missing,
  // 0 or not a number falls back to 100.
  manager.get('/api/manager/manual-payments', ({ rows, query }) => ({
    items: rows('payment_links')
      .reverse()
      .slice(0, Number(query.limit) || 100)
      .map(view),
  }))

  deskRoutes(app, backend).post<PaymentLinkRequest>('/api/manager/manual-payments', (request) => {
    const { body, company } = request
    requireCardPayments(backend, company.id)
    const amount_cents = positiveCents(body.amount_cents)
    const booking = body.appointment_id ? deskBooking(request, body.appointment_id) : undefined
    const currency = body.currency ?? company.currency
    // Only a link without a booking may use a currency other than the company's.
    if (booking && currency !== company.currency) refuse(400, `This booking is billed in ${company.currency}.`)
    const email = body.client_email ?? ''
    if (!body.client_id && !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'A valid client email is required.')
    const client = body.client_id
      ? request.find('clients', body.client_id)
      : clientFor(backend, { company_id: company.id, full_name: body.client_name ?? email, email })
    const invoice = view(
      request.add('payment_links', {
        token: randomUUID(),
        client_id: client.id,
        appointment_id: booking?.id ?? null,
        amount_cents,
        refunded_cents: 0,
        currency,
        reason: body.reason ?? null,
        description: body.description ?? '',
        status: 'open',
        created_at: request.now,
      }),
    )
    return { invoice, checkout_url: invoice.hosted_invoice_url }
  })

  manager.post('/api/manager/manual-payments/:id/refund', ({ find, change, params, body }) => {
    const link = find('payment_links', params.id)
    // What is held is worked out afresh for each refund, so money given back elsewhere is already
    // taken off.
    const { booking, charge, cents: held } = holdingOf(link)
    if (link.status !== 'paid' || !held) refuse(409, 'There is nothing to refund on this invoice.')
    // Without an amount, everything that is left is refunded.
    const cents = body.amount_cents === undefined ? held : positiveCents(body.amount_cents)
    if (cents > held) refuse(400, 'This is more than is left to refund.')
    // A refund is booked in one place only: on the charge if there is one, otherwise on the link.
    // holdingOf reads the same place, so the next refund starts from the right rest.
    if (booking && charge) refundFrom(backend, booking, [charge], { bucket: 'service', cents })
    else change('payment_links', link.id, { refunded_cents: link.refunded_cents + cents })
    return { message: `Refunded ${formatCents(cents, link.currency)}.` }
  })

  /** A no-show fee settles its booking, and so does a link from its checkout, which names no reason. Others may leave a rest. */
  function credit(booking: Booking, link: PaymentLink) {
    const type = LEDGER_TYPES[link.reason ?? ''] ?? 'service'
    // Worked out before the payment is recorded, to compare with what was due until then. With
    // 8,000 cents due, a deposit link of 2,000 leaves a rest and the booking becomes deposit_paid;
    // the same link without a reason makes it paid.
    const leavesRest = link.reason && type !== 'no_show' && link.amount_cents < toCents(amountDue(booking))
    recordPayment(backend, booking, { type, amount_cents: link.amount_cents, provider_ref: referenceOf(link) })
    store.table('bookings').update(booking.id, { payment_status: leavesRest ? 'deposit_paid' : 'paid' })
  }

  const opened = (context: Context) =>
    links.find(({ token }) => token === context.req.param('token')) ?? refuse(404, 'There is no such invoice.')

  function page(context: Context, message = '') {
    const link = opened(context)
    const title = `${store.table('companies').get(link.company_id)?.name}: invoice #${link.id}`
    const amount = formatCents(link.amount_cents, link.currency)
    // Paid and withdrawn links get a page without buttons. A failed one keeps them, so that the
    // client can try again.
    if (link.status === 'paid') return context.html(outsidePage(title, `${amount} paid. Thank you.`, {}))
    if (link.status === 'void') return context.html(outsidePage(title, 'This invoice was withdrawn.', {}))
    const buttons = { pay: `Pay ${amount}`, refuse: 'Card refused' }
    return context.html(outsidePage(title, link.description || `Due: ${amount}`, buttons, message))
  }

  app.get('/hosted-invoice/:token', (context) => page(context))
  app.post('/hosted-invoice/:token', async (context) => {
    const { action } = await context.req.parseBody()
    const link = opened(context)
    // Anything but "pay" counts as a refused card and leaves the link as it was.
    if (action !== 'pay') return page(context, 'Your card was declined. Please try another card.')
    // Sending the form again for a paid link skips this block, so the booking is credited once. A
    // withdrawn link can't be paid either.
    if (link.status === 'open' || link.status === 'failed') {
      links.update(link.id, { status: 'paid' })
      const booking = bookingOf(link)
      if (booking) credit(booking, link)
    }
    // Status 303 makes the browser fetch the page with GET, so reloading it doesn't send the
    // payment form again.
    return context.redirect(context.req.path, 303)
  })
}
