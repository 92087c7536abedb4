/*
 * Creates payment links, lists and refunds them, and serves the page on which a client pays one.
 * Staff and client both see a link through current, which works out the amount anew from what the
 * booking owes and stores nothing. Paying fixes that amount on the link and enters it in the
 * ledger under the link's reference. From then on the ledger tells how much of it is left to
 * refund.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import { formatCents } from '@/core/money/formatMoney'
import type { ManualPayment, PaymentLinkRequest } from '@/services/payment_links/manualPayment'
import { outsidePage } from '../../booking/links/outsidePage'
import { clientFor, currencyOf, type Payment, recordPayment } from '../../business/bookings'
import { staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { only, toCents } from '../../core/lists'
import { refuse } from '../../core/session'
import { owed } from './bookingViews'
import type { PaymentLink } from './data'
import { deskBooking, deskRoutes, positiveCents, requireCardPayments } from './desk'
import { enterLinkMoney, heldOf, referenceOf } from './linkMoney'
import { recordSale } from './sales'

/**
 * Any other reason, or none, is entered as a service payment.
 */
const LEDGER_TYPES: Record<string, Payment['type']> = { deposit: 'deposit', no_show: 'no_show' }

/** Payment links, and the provider's page on which they are paid. */
export function paymentLinkRoutes(app: Hono, backend: Backend) {
  const { store, apiOrigin } = backend
  const links = store.table('payment_links')
  const manager = staffRoutes(app, backend)
  const bookingOf = ({ appointment_id }: PaymentLink) => store.table('bookings').get(appointment_id)

  /** Until it is paid, a link follows what its booking owes; a fee and a custom amount stand by themselves. */
  function current(link: PaymentLink): PaymentLink {
    const booking = bookingOf(link)
    // Paid links must stay out of the recalculation: their booking owes less because of them,
    // which would void them.
    if (!booking || !['open', 'failed'].includes(link.status) || /no_show|custom/.test(link.reason ?? '')) return link
    const due = toCents(owed(booking))
    // A link without a stored due_cents is measured against today's debt, so its amount stays
    // unless nothing is owed.
    const { amount_cents, due_cents = due } = link
    // Made when nothing was owed, it asks for an extra.
    if (due_cents === 0) return link
    // Several people may each have got a link for their part.
    const isPart = link.reason === 'deposit' || amount_cents < due_cents
    // A part is only capped: 3000 of 8000 becomes 2000 once just 2000 is owed. A link for the
    // whole follows the debt and keeps its extra: 10000 asked when 8000 was due becomes 7000 when
    // 5000 is due.
    const asked = isPart ? Math.min(amount_cents, due) : amount_cents + due - due_cents
    // The void status is only worked out here, not saved, so a link can open again if its booking
    // owes money later.
    return due && asked > 0 ? { ...link, amount_cents: asked } : { ...link, status: 'void' }
  }

  /** A booking's money can also be refunded from the payments page, so the ledger has the last word. */
  function refundsOf(link: PaymentLink): Pick<ManualPayment, 'status' | 'refunded_cents'> {
    // An unpaid link has no money in the ledger yet. Taking its own amount as held keeps it from
    // looking refunded.
    const held = link.status === 'paid' ? heldOf(backend, link) : link.amount_cents
    if (held === link.amount_cents) return { status: link.status }
    // Of 8000 paid, 5000 still held gives a partial refund of 3000; nothing held gives a full one.
    return { status: held ? 'partial_refund' : 'refunded', refunded_cents: link.amount_cents - held }
  }

  function view(stored: PaymentLink): ManualPayment {
    const link = current(stored)
    const client = store.table('clients').get(link.client_id)
    return {
      ...only(link, ['id', 'amount_cents', 'currency', 'reason', 'description', 'appointment_id', 'created_at']),
      ...refundsOf(link),
      client_name: client?.full_name,
      client_email: client?.email,
      hosted_invoice_url: `${apiOrigin}/hosted-invoice/${link.token}`,
    }
  }

  manager.get('/api/manager/clients', ({ rows }) => ({
    items: rows('clients').map((client) => only(client, ['id', 'full_name', 'email'])),
  }))

  // Reversing before the cut keeps the rows at the end of the table. A limit that is missing, zero
  // or not a number means 100.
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
    const billed = booking ? currencyOf(booking, company) : company.currency
    const currency = body.currency ?? billed ?? ''
    if (booking && currency !== billed) refuse(400, `This booking is billed in ${billed}.`)
    const email = body.client_email ?? ''
    // An email is needed only when no existing client is named, as the client is then looked up or
    // made from it.
    if (!body.client_id && !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'A valid client email is required.')
    const client = body.client_id
      ? request.find('clients', body.client_id)
      : clientFor(backend, { company_id: company.id, full_name: body.client_name ?? email, email })
    // due_cents records the debt at this moment, against which current later tells a part from the
    // whole. Without a booking it stays undefined.
    const invoice = view(
      request.add('payment_links', {
        token: randomUUID(),
        client_id: client.id,
        appointment_id: booking?.id ?? null,
        amount_cents,
        due_cents: booking && toCents(owed(booking)),
        currency,
        reason: body.reason ?? null,
        description: body.description ?? '',
        status: 'open',
        created_at: request.now,
      }),
    )
    return { invoice, checkout_url: invoice.hosted_invoice_url }
  })

  manager.post('/api/manager/manual-payments/:id/refund', ({ find, params, body }) => {
    const link = find('payment_links', params.id)
    // Counted from the ledger, so refunds entered elsewhere under this link's reference reduce
    // what can be given back here.
    const held = heldOf(backend, link)
    if (link.status !== 'paid' || !held) refuse(409, 'There is nothing to refund on this invoice.')
    const cents = body.amount_cents === undefined ? held : positiveCents(body.amount_cents)
    if (cents > held) refuse(400, 'This is more than is left to refund.')
    // The refund must carry the link's own reference, or heldOf would not subtract it and the same
    // money could be refunded again.
    const refund = { type: 'refund', bucket: 'service', amount_cents: cents, provider_ref: referenceOf(link) } as const
    const booking = bookingOf(link)
    if (booking) recordPayment(backend, booking, refund)
    else enterLinkMoney(backend, link, refund)
    return { message: `Refunded ${formatCents(cents, link.currency)}.` }
  })

  // The token in the address is all that identifies the link here; no staff session is involved.
  const opened = (context: Context) =>
    current(links.find(({ token }) => token === context.req.param('token')) ?? refuse(404, 'There is no such invoice.'))

  function page(context: Context, message = '') {
    const link = opened(context)
    const title = `${store.table('companies').get(link.company_id)?.name}: invoice #${link.id}`
    const amount = formatCents(link.amount_cents, link.currency)
    if (link.status === 'paid') return context.html(outsidePage(title, `${amount} paid. Thank you.`, {}))
    if (link.status === 'void') return context.html(outsidePage(title, 'This invoice was withdrawn.', {}))
    const buttons = { pay: `Pay ${amount}`, refuse: 'Card refused' }
    return context.html(outsidePage(title, link.description || `Due: ${amount}`, buttons, message))
  }

  app.get('/hosted-invoice/:token', (context) => page(context))
  app.post('/hosted-invoice/:token', async (context) => {
    const { action } = await context.req.parseBody()
    const link = opened(context)
    if (action !== 'pay') return page(context, 'Your card was declined. Please try another card.')
    // A form sent twice finds the link paid and goes straight to the redirect, so the money is
    // entered once.
    if (link.status === 'open' || link.status === 'failed') {
      // Saves the amount the client was shown, which may differ from the stored one. It is read
      // before recordSale changes what the booking owes.
      links.update(link.id, { status: 'paid', amount_cents: link.amount_cents })
      const booking = bookingOf(link)
      const type = LEDGER_TYPES[link.reason ?? ''] ?? 'service'
      if (booking)
        recordSale(backend, booking, { type, amount_cents: link.amount_cents, provider_ref: referenceOf(link) })
      else enterLinkMoney(backend, link, { type: 'service', amount_cents: link.amount_cents })
    }
    // Status 303 makes the browser fetch the page with GET, so reloading it does not send the
    // payment again.
    return context.redirect(context.req.path, 303)
  })
}
