/*
 * Takes a cart through online payment and creates what was bought. `openSession` checks and prices
 * the cart and stores it as a pending checkout, which all later steps read and update. The hosted
 * page then settles it at once or, for a slow payment, notes when the money will count as
 * received. No timer runs for that: `settled` completes a due payment when the status or the
 * cancel route next looks at it. `settle` marks the checkout as done before it creates bookings,
 * order and packages, and must run only once for each checkout.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import type { CheckoutSessionRequest } from '@/booking/checkout/sending/checkoutPayload'
import type {
  CheckoutSessionAnswer,
  CheckoutSessionStatus,
  PublicProductOrder,
} from '@/booking/checkout/sending/checkoutSession'
import { CARD, clientFor } from '../business/bookings'
import { wantedFrom } from '../business/calendar'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import { sum, toCents } from '../core/lists'
import { refuse, requireAccount } from '../core/session'
import { companyBySlug } from '../core/tenants'
import { iso, minutes } from '../core/zoneDay'
import { canChargeCards } from '../services/connect/accounts'
import { owed } from '../services/front_desk/bookingViews'
import { advance, needsDecision, orderPaid, progressOf } from '../shop/orders'
import { type Buyer, booker } from './booker'
import { buyerOf, byKey, readJson } from './bookingRoutes'
import type { PendingCheckout, PricedGoods, WantedGoods } from './data'
import { bookingMails } from './mails'
import { paymentPage } from './paymentPage'
import { siteBase } from './siteBase'

/**
 * How long an opened checkout holds its appointments and its payment page accepts a payment.
 */
const HELD_MINUTES = 30
/**
 * The delay after which a payment sent with the `slow` action counts as received.
 */
const SLOW_SECONDS = 4

/** A line of a receipt. */
const goodsLine = ({ id: product_id, name, quantity, unit_price }: PricedGoods) => ({
  product_id,
  name,
  quantity,
  unit_price,
})

/**
 * A service yields an empty list because it becomes an appointment and not goods; `flatMap` then
 * drops it.
 */
function goodsIn(item: NonNullable<CheckoutSessionRequest['items']>[number]): WantedGoods[] {
  if (item.type === 'product') return [{ type: 'product', id: item.product_id, quantity: item.quantity }]
  return item.type === 'package' ? [{ type: 'package', id: item.package_template_id, quantity: item.quantity }] : []
}

export function checkoutRoutes(app: Hono, backend: Backend) {
  const { store, now, apiOrigin } = backend
  const checkouts = store.table('pending_checkouts')
  const {
    rulesOf,
    dueCents,
    priceOf,
    withoutSmallCoupons,
    taxCents,
    includedTaxCents,
    appointmentTaxCents,
    depositCents,
    checkAppointments,
    checkGoods,
    pricedGoods,
    book,
  } = booker(backend)
  const mails = bookingMails(backend)
  // `later(0)` is the present moment. The results are compared as strings further down, so `iso`
  // has to write every instant in one format and zone.
  const later = (milliseconds: number) => iso(now().toMillis() + milliseconds)

  /** A signed-in client may save a card without buying anything. */
  function cardOwner(context: Context, { id: company_id }: Company) {
    // With an empty cart the buyer is the signed-in client, whose name and address come from the
    // account and not from the request.
    const { id, email, first_name, last_name } = requireAccount(context, backend, 'client')
    return { company_id, account_id: id, client_name: `${first_name} ${last_name}`, client_email: email }
  }

  function dueOf(bookingId: number) {
    // A booking that no longer exists owes nothing.
    const booking = store.table('bookings').get(bookingId)
    return booking ? toCents(owed(booking)) : 0
  }

  // The unit price is turned into cents before it is multiplied, so 3 × 19.99 is exactly 5997,
  // without floating-point remainders.
  const goodsCents = (goods: PricedGoods[]) => sum(goods, ({ unit_price, quantity }) => toCents(unit_price) * quantity)

  // Asks only for the three fields it needs, so it works on a cart that is still being priced as
  // well as on a stored checkout. Shipping and tax are not part of the sum.
  const subtotalCents = ({
    company_id,
    appointments,
    goods,
  }: Pick<PendingCheckout, 'company_id' | 'appointments' | 'goods'>) =>
    sum(appointments, (one) => dueCents(company_id, one)) + goodsCents(goods)

  const openSession = (context: Context, request: CheckoutSessionRequest): CheckoutSessionAnswer => {
    const company = companyBySlug(context, backend)
    const { items = [], policy, selected_shipping_rate_snapshot: rate } = request
    const mode = policy?.mode ?? 'pay'
    const rules = rulesOf(company.id)
    // Saving a card is possible where online payment is switched off, but the next check still
    // demands that the business can charge cards at all.
    if (mode !== 'capture' && !rules.enable_stripe_payments) refuse(403, 'This business takes no online payments.')
    if (!canChargeCards(backend, company.id)) refuse(412, 'This business cannot take cards yet. Please call us.')
    // Only saving a card works without items. Every other mode needs something to pay for.
    if (!items.length && mode !== 'capture') refuse(400, 'Cart is empty.')
    if (request.delivery_method && !rules.delivery_methods.includes(request.delivery_method))
      refuse(409, 'This delivery method is no longer offered. Please choose another one.')

    const buyer = items.length ? buyerOf(context, backend, { ...request }) : cardOwner(context, company)
    // Price and tax are recorded with each appointment as `agreed`, so the stored checkout keeps
    // the terms that held when the buyer opened it.
    const appointments = withoutSmallCoupons(
      company.id,
      items.flatMap((item) => (item.type === 'service' ? [wantedFrom({ ...item }, company.timezone)] : [])),
    ).map((one) => ({
      ...one,
      agreed: { ...priceOf(company.id, one), taxCents: appointmentTaxCents(company.id, one) },
    }))
    const wanted = items.flatMap(goodsIn)
    // Appointments and goods are checked before the checkout is stored, so a refusal here leaves
    // no held slot behind.
    checkAppointments(buyer, appointments)
    wanted.forEach(checkGoods)
    const goods = wanted.map(pricedGoods)

    const shipping_cents = rate?.amount_cents ?? 0
    const untaxed = subtotalCents({ company_id: company.id, appointments, goods }) + shipping_cents
    // Appointments are taxed one by one, goods and shipping together as one sum.
    const tax =
      sum(appointments, (one) => appointmentTaxCents(company.id, one)) +
      taxCents(company.id, goodsCents(goods) + shipping_cents)
    // The part of the tax, and outside deposits of the total, that is charged now. With a deposit
    // of 20 percent the share is 0.2, and saving a card charges nothing.
    const share = { pay: 1, deposit: rules.deposit_percent / 100, capture: 0 }[mode]
    const session_id = `cs_sandbox_${randomUUID().replaceAll('-', '')}`
    const base = siteBase(context, backend, company)
    // Who only saves a card has bought nothing that a confirmation could show.
    const cards = items.length ? null : new URL(`/client/payments?site=${company.slug}`, base).href
    // With 10000 cents before tax and 1300 tax, paying in full stores 11300 and 1300, while saving
    // a card stores 0 and 0. A deposit of 20 percent stores 260 as tax, and its total is the sum
    // of `depositCents` over the appointments instead of the share.
    const pending = checkouts.insert({
      ...buyer,
      session_id,
      status: 'open',
      confirmed_at: null,
      held_until: later(minutes(HELD_MINUTES)),
      mode,
      appointments,
      goods,
      shipping_cents,
      shipping_service: rate?.service,
      delivery_method: request.delivery_method ?? null,
      pickup_instructions: request.pickup_instructions,
      shipping: request.shipping ?? null,
      tax_cents: Math.round(tax * share),
      total_cents:
        mode === 'deposit'
          ? sum(appointments, (one) => depositCents(company.id, one))
          : Math.round((untaxed + tax) * share),
      currency: company.currency,
      return_to: cards ?? `${base}/checkout/return?session_id=${session_id}`,
      cancel_to: cards ?? `${base}/basket?canceled=1`,
      order_id: null,
      booking_ids: [],
    })
    return { id: session_id, url: `${apiOrigin}/hosted-checkout/${session_id}`, pending_checkout_id: pending.id }
  }
  // This is a key memory of its own: a repeated request gets the first session again instead of a
  // second hold.
  const once = byKey()
  app.post('/public/:slug/checkout/session', (context) =>
    once(context, (body) => openSession(context, body as unknown as CheckoutSessionRequest)),
  )

  app.post('/public/:slug/checkout/cancel', async (context) => {
    const company = companyBySlug(context, backend)
    const { pending_checkout_id } = await readJson(context)
    const pending = checkouts.get(String(pending_checkout_id))
    if (!pending || pending.company_id !== company.id) return refuse(404, 'There is no such checkout.')
    // `settled` runs first, so a slow payment that has come due is completed and reported as paid
    // instead of being cancelled.
    if (settled(pending).status === 'done') return context.json({ released: false, status: 'paid' })
    // A payment under way but not yet due cannot be withdrawn. Cancelling here would drop a
    // purchase whose money is about to arrive.
    if (pending.confirmed_at) return context.json({ released: false, status: 'processing' })
    // Repeating the request is harmless: an already cancelled checkout gets the same answer again.
    checkouts.update(pending.id, { status: 'cancelled' })
    return context.json({ released: true, status: 'cancelled' })
  })

  function placeOrder(pending: PendingCheckout, buyer: Buyer, products: PricedGoods[]): number {
    // A `tax_cents` of 0 means that nothing was added on top, so the tax contained in the total is
    // recorded instead. Later answers read the figure from the order.
    const order = store.table('product_orders').insert({
      ...buyer,
      status: 'processing',
      payment_status: 'paid',
      session_id: pending.session_id,
      items: products.map(goodsLine),
      shipping_cents: pending.shipping_cents,
      shipping_service: pending.shipping_service,
      tax_cents: pending.tax_cents || includedTaxCents(buyer.company_id, pending.total_cents),
      total_cents: pending.total_cents,
      currency: pending.currency,
      delivery_method: pending.delivery_method,
      shipping: pending.shipping,
      created_at: later(0),
    })
    // The order is advanced and `orderPaid` is called before the mail goes out, so the client
    // hears of it last.
    advance(backend, order, { pickup_instructions: pending.pickup_instructions })
    orderPaid(backend, order)
    mails.ordered(order)
    return order.id
  }

  function sellPackages({ session_id, currency, total_cents }: PendingCheckout, buyer: Buyer, packages: PricedGoods[]) {
    const { company_id, account_id, client_name, client_email } = buyer
    const client = clientFor(backend, { company_id, account_id, full_name: client_name, email: client_email })
    // The session id serves as the payment's reference and connects it with the checkout.
    // `booking_id` is null because a package belongs to no single appointment.
    const sale = { company_id, client_id: client.id, booking_id: null, provider_ref: session_id, created_at: later(0) }
    store.table('payments').insert({ ...CARD, ...sale, currency, type: 'product', amount_cents: total_cents })
    mails.packagesSold({ ...buyer, items: packages.map(goodsLine) })
    for (const { id: package_id, quantity, offer: bought } of packages) {
      if (!bought) continue
      // `expires_in` counts days: 30 becomes 24 × 60 × 30 = 43200 minutes. With 0 or no value the
      // package does not expire.
      const expires_at = bought.expires_in ? later(minutes(24 * 60 * bought.expires_in)) : null
      // `bought` keeps the offer as it was sold, which is what the client's package list shows
      // later.
      const owned = {
        company_id,
        account_id,
        client_email,
        package_id,
        bought,
        remaining: bought.session_qty,
        expires_at,
      }
      // Each piece gets a row of its own: two packages of 10 sessions become two rows with 10
      // remaining, not one with 20, and each is used up separately.
      for (let index = 0; index < quantity; index++) store.table('client_packages').insert(owned)
    }
  }

  /** Makes what was paid for. */
  function settle(pending: PendingCheckout): PendingCheckout {
    // Does not look at the status itself, so callers must rule out a finished or cancelled
    // checkout first. A second run would book and sell everything again.
    const { company_id, account_id, client_name, client_email, mode, appointments, goods } = pending
    const buyer = { company_id, account_id, client_name, client_email }
    // Its own hold must not stand in the way.
    checkouts.update(pending.id, { status: 'done' })
    // A saved card still books the appointments, with `card_on_file` as their payment status.
    const payment = { pay: 'paid', deposit: 'deposit_paid', capture: 'card_on_file' } as const
    const bookings = appointments.length ? book(buyer, appointments, payment[mode]) : []

    const products = goods.filter(({ type }) => type === 'product')
    // Only products make an order. A cart of services or packages leaves `order_id` null.
    const order_id = products.length ? placeOrder(pending, buyer, products) : null
    const packages = goods.filter(({ type }) => type === 'package')
    if (packages.length) sellPackages(pending, buyer, packages)
    const done = { booking_ids: bookings.map(({ id }) => id), order_id }
    // Callers must go on with the returned row, since the bookings' and the order's ids are not on
    // the one they passed in.
    return checkouts.update(pending.id, done) as PendingCheckout
  }

  /** The checkout as it is now: a slow payment may have come in since. */
  function settled(pending: PendingCheckout): PendingCheckout {
    // A payment confirmed for 10:00:04 is still open at 10:00:03 and gets settled by the first
    // look from 10:00:04 on. Since `settle` sets the status to `done`, later looks leave it alone.
    const isDue = pending.status === 'open' && pending.confirmed_at !== null && pending.confirmed_at <= later(0)
    return isDue ? settle(pending) : pending
  }

  function publicOrder(id: number | null): PublicProductOrder | undefined {
    const order = id ? store.table('product_orders').get(id) : undefined
    // Without an order the result is undefined, and JSON then leaves the field out of the answer.
    if (!order) return undefined
    const { items, total_cents, tax_cents, client_email, payment_status, status, session_id } = order
    // Items are numbered from 1 by their position, as the stored lines have no id of their own.
    // The subtotal is the total less tax, so shipping is included: 11300 − 1300 = 10000.
    return {
      id: order.id,
      payment_status,
      status,
      stripe_session_id: session_id,
      items: items.map((item, index) => ({ id: index + 1, ...item, total_price: item.unit_price * item.quantity })),
      currency: order.currency,
      stripe_subtotal_cents: total_cents - tax_cents,
      stripe_tax_cents: tax_cents,
      stripe_total_cents: total_cents,
      total_amount: total_cents / 100,
      client_email,
      inventory_action_required: needsDecision(order, progressOf(backend, order)),
    }
  }

  const bySession = (id: string) => checkouts.find(({ session_id }) => session_id === id)

  /** What the payment page asks for: of a deposit only its share of each price. */
  function receiptLines({ company_id, appointments, goods, shipping_cents, mode }: PendingCheckout) {
    const isDeposit = mode === 'deposit'
    // The share applies to price and discount, while a tip is asked for in full. At 20 percent, a
    // price of 80 with a discount of 10 and a tip of 5 gives lines of 1600, −200 and 500 cents.
    const share = isDeposit ? rulesOf(company_id).deposit_percent / 100 : 1
    const services = appointments.flatMap((one) => {
      const { price, discount, tip } = priceOf(company_id, one)
      // An amount of 0 yields no line, so a receipt without coupon or tip does not mention them.
      const part = (description: string, amount: number) =>
        amount ? [{ description, quantity: 1, amount_total: toCents(amount) }] : []
      return [
        {
          description: `${isDeposit ? 'Deposit: ' : ''}${store.table('services').get(one.service_id)?.name}`,
          quantity: 1,
          amount_total: Math.round(toCents(price) * share),
        },
        ...part(`Coupon ${one.coupon_code?.toUpperCase()}`, -discount * share),
        ...part(`Tip for ${store.table('staff').get(one.provider_id)?.full_name}`, tip),
      ]
    })
    const others = goods.map(({ name, quantity, unit_price }) => ({
      description: name,
      quantity,
      amount_total: Math.round(unit_price * 100) * quantity,
    }))
    const shipping = shipping_cents ? [{ description: 'Shipping', quantity: 1, amount_total: shipping_cents }] : []
    // Subtotal and total of a line are equal because tax is not spread over the lines; the payment
    // page gets it separately.
    return [...services, ...others, ...shipping].map((line) => ({ ...line, amount_subtotal: line.amount_total }))
  }

  app.get('/public/:slug/checkout-session/:id', (context) => {
    const company = companyBySlug(context, backend)
    const found = bySession(context.req.param('id'))
    if (!found || found.company_id !== company.id) return refuse(404, 'There is no such checkout.')
    // Asking for the status is what completes a due payment, so a page that repeats this request
    // sees it turn from unpaid to paid.
    const pending = settled(found)
    const isDone = pending.status === 'done'
    // A saved card finishes the checkout without any money received, so it is done but never paid.
    const isPaid = isDone && pending.mode !== 'capture'
    // A saved card is charged later, and then for everything.
    const amount_total = pending.mode === 'capture' ? subtotalCents(pending) : pending.total_cents
    // Tips are taken out before the included tax is worked out, so no tax is reported on them.
    const tips = sum(pending.appointments, ({ tip }) => toCents(tip))
    const product_order = publicOrder(pending.order_id)
    // What an order has recorded stays, also when the tax setting changes.
    const tax =
      product_order?.stripe_tax_cents ?? (pending.tax_cents || includedTaxCents(company.id, amount_total - tips))
    // `complete` together with `unpaid` means that a slow payment is on its way. `amount_due` is
    // given for deposits only and adds up what the created bookings still owe.
    return context.json({
      paid: isPaid,
      payment_status: isPaid ? 'paid' : isDone ? 'card_on_file' : 'unpaid',
      status: isDone || pending.confirmed_at ? 'complete' : 'open',
      payment_received: isPaid,
      currency: pending.currency.toLowerCase(),
      amount_subtotal: amount_total - tax,
      amount_tax: tax,
      amount_total,
      amount_due: pending.mode === 'deposit' ? sum(pending.booking_ids, dueOf) : undefined,
      line_items: receiptLines(pending),
      customer_details: { email: pending.client_email },
      product_order,
    } satisfies CheckoutSessionStatus)
  })

  const openPage = (context: Context) => {
    // The address carries no slug, so the session id alone finds the checkout, and the business
    // follows from it.
    const pending = bySession(context.req.param('id') ?? '') ?? refuse(404, 'There is no such payment page.')
    return { pending, company: store.table('companies').get(pending.company_id) as Company }
  }
  // Shows the page again with a message above it, so the buyer can retry in the same session.
  const show = (context: Context, message = '') => {
    const { pending, company } = openPage(context)
    return context.html(
      paymentPage({ pending, company, lines: receiptLines(pending), taxCents: pending.tax_cents, message }),
    )
  }

  app.get('/hosted-checkout/:id', (context) => show(context))
  app.post('/hosted-checkout/:id', async (context) => {
    const { pending } = openPage(context)
    const { action } = await context.req.parseBody()
    // This comes first, so that submitting the page twice leads to the result instead of settling
    // again.
    if (pending.status === 'done') return context.redirect(pending.return_to, 303)
    // Only leads back to the shop. The checkout stays open, and the buyer can return to the page
    // until the hold ends.
    if (action === 'cancel') return context.redirect(pending.cancel_to, 303)
    // What was held for it may have been given to somebody else.
    if (pending.status === 'cancelled' || pending.held_until <= later(0))
      return show(context, 'This payment page has expired. Please go back to the shop.')
    // A declined card changes nothing in the checkout, so another attempt can follow at once.
    if (action === 'refuse') return show(context, 'Your card was declined. Please try another card.')
    // Notes an instant four seconds ahead and leaves the status open. The return page is reached
    // before the money counts as received, and the status route does the settling.
    if (action === 'slow') checkouts.update(pending.id, { confirmed_at: later(SLOW_SECONDS * 1000) })
    else settle(pending)
    // Status 303 makes the browser load the next page with GET, so reloading it does not send the
    // payment again.
    return context.redirect(pending.return_to, 303)
  })
}
