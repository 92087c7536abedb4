// @vitest-environment jsdom
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { recordRequests } from '@/testing/recordRequests'
import { type CartLine, isServiceLine, packageCartLine } from '../basket/cartLine'
import { addServiceToCart, persistCart, readCart, updateCart } from '../basket/cartStore'
import { deriveCheckoutSettings } from './checkoutSettings'
import { newDeliveryForm } from './delivery/delivery'
import { movedServiceLine } from './pricing'
import { buildCheckoutPayload, type CheckoutOrder } from './sending/checkoutPayload'
import { isCheckoutDone, readCheckoutSession } from './sending/checkoutSession'
import { conflictText, directBookingRequest } from './sending/directBooking'
import { finishHostedCheckout, linesPaidOn, releasePendingCheckout, startedCheckout } from './sending/hostedCheckout'
import { checkoutPaymentMode, submitRefusal, submitWay } from './sending/submission'
import { submitCheckout } from './sending/submitCheckout'
import { submitErrorText } from './sending/submitErrorText'
import { takenLines } from './sending/takenTimes'
import { productLine, serviceLine } from './testLines'

/**
 * The default customer for the request bodies and confirmations below. One case further down swaps
 * just the email, which is enough to make the buyer somebody else.
 */
const client = { name: 'Clara Novak', email: 'clara@example.test' }
/**
 * The currency is padded and in lower case on purpose: bodies built from it are expected to say
 * `CAD`, so they also check trimming and upper-casing. `more` is spread last, so a case can
 * replace a default such as `tipsOffered`.
 */
const order = (lines: CartLine[], more: Partial<CheckoutOrder> = {}): CheckoutOrder => ({
  lines,
  mode: 'pay',
  currency: ' cad ',
  tipsOffered: true,
  client,
  ...more,
})
/**
 * Built by the basket's own function, so that it has the shape of a real line. Cases share it, so
 * a case that needs a broken one spreads it into a copy instead of changing it.
 */
const packageLine = packageCartLine({
  id: 9,
  name: 'Ten',
  service_id: 12,
  session_qty: 10,
  price: 400,
  expires_in: null,
})
/**
 * A JSON round trip drops keys whose value is undefined, as sending the body would. Without it
 * `not.toHaveProperty` would fail on a key that is present but undefined.
 */
const onlyDefined = (value: unknown) => JSON.parse(JSON.stringify(value))

let open: ReturnType<typeof vi.spyOn>
beforeEach(() => {
  // Stands in for leaving the page: jsdom goes nowhere, and the tests read from the spy which
  // address the client would have been sent to.
  open = vi.spyOn(browser, 'open').mockImplementation(() => undefined)
})

describe('the tenant settings', () => {
  const key = { stripe_publishable_key: 'pk' }
  // Rows name just the fields they decide, since they are compared with `toMatchObject`. Saving a
  // card needs both the publishable key and a capture policy in whatever case, and gives way to
  // online payments. Tax stays open when prices exclude it and nothing is paid online. A display
  // currency is tidied to `EUR`, the country `CA` leads to `CAD`, and with neither the result is
  // `USD`. A hold of '15' becomes 15, while -5 counts as no hold.
  test.each([
    [{}, null, { paymentsEnabled: false, cardOnFileEnabled: false, holdMinutes: null, currency: 'USD' }],
    [
      { ...key, enable_stripe_payments: true },
      { mode: 'capture' },
      { paymentsEnabled: true, cardOnFileEnabled: false },
    ],
    [key, { mode: 'CAPTURE' }, { paymentsEnabled: false, cardOnFileEnabled: true }],
    [{ allow_card_on_file: true }, { mode: 'capture' }, { cardOnFileEnabled: false }],
    [{ prices_include_tax: false }, null, { isTaxOpen: true }],
    [{ prices_include_tax: false, enable_stripe_payments: true }, null, { isTaxOpen: false }],
    [{ booking_hold_minutes: '15', display_currency: ' eur ' }, null, { holdMinutes: 15, currency: 'EUR' }],
    [{ booking_hold_minutes: -5, tax_country_code: 'CA' }, null, { holdMinutes: null, currency: 'CAD' }],
  ])('%j with the policy %j', (info, policy, expected) => {
    expect(deriveCheckoutSettings(info, policy, null)).toMatchObject(expected)
  })

  // A setting that is missing or null counts as offered; an explicit false is what turns tips off.
  test.each([
    [undefined, true],
    [null, true],
    [false, false],
  ])('tips with include_tip_checkout %s: %s', (include_tip_checkout, offered) => {
    const info = { enable_stripe_payments: true }
    expect(deriveCheckoutSettings(info, null, { include_tip_checkout }).tipsOffered).toBe(offered)
    // Without online payments there is nothing to add a tip to, so the setting makes no
    // difference.
    expect(deriveCheckoutSettings({}, null, { include_tip_checkout }).tipsOffered).toBe(false)
  })
})

describe('which way a basket goes', () => {
  const online = { paymentsEnabled: true, cardOnFileEnabled: false, policyMode: 'deposit' } as const
  const offline = { paymentsEnabled: false, cardOnFileEnabled: false, policyMode: 'pay' } as const
  // The policy mode stays `pay` here, so the way `capture` expected below must come from the
  // card-on-file flag and not from the mode.
  const capture = { ...offline, cardOnFileEnabled: true }

  // The last two columns are the way and the start of the refusal. A basket that is refused still
  // gets a way: products without online payment come out as `book` and are then turned down. A
  // total of 0 turns services into `book`, but products stay `pay` and are refused because nothing
  // is due.
  test.each([
    ['services with a deposit', online, [serviceLine()], 100, 'deposit', ''],
    ['products are paid in full', online, [productLine()], 12.5, 'pay', ''],
    ['a free service is booked at once', online, [serviceLine({ price: 0 })], 0, 'book', ''],
    ['no card is saved for a free service', capture, [serviceLine({ price: 0 })], 0, 'book', ''],
    ['a card is saved for later', capture, [serviceLine()], 100, 'capture', ''],
    ['without online payment', offline, [serviceLine()], 100, 'book', ''],
    [
      'products need online payment',
      capture,
      [productLine()],
      12.5,
      'book',
      'Online payments are disabled for this company.',
    ],
    ['so do packages', offline, [packageLine], 400, 'book', 'Package purchases require online payment.'],
    ['free goods have no way', online, [productLine()], 0, 'pay', 'No payment is due.'],
    [
      'kinds do not mix',
      online,
      [serviceLine(), packageLine],
      500,
      'pay',
      'Services and packages must be checked out separately.',
    ],
    ['nothing', online, [], 0, 'deposit', 'Your cart is empty.'],
  ])('%s', (_, settings, lines, total, way, refusal) => {
    // Two steps: settings and lines give a payment mode, then lines and total turn that mode into
    // the way. The refusal is judged last because it needs the way.
    const chosen = submitWay(checkoutPaymentMode(settings, lines), lines, total)
    expect(chosen).toBe(way)
    const text = submitRefusal({ way: chosen, lines, total, paymentsEnabled: settings.paymentsEnabled })
    // Any text starts with an empty prefix, so `startsWith` alone would let an unexpected refusal
    // through. Comparing the two as booleans makes a row without a refusal demand that there is
    // none.
    expect(text.startsWith(refusal) && Boolean(text) === Boolean(refusal)).toBe(true)
  })

  // The appointment is covered by a package credit, so the tip is weighed against the total. 9.50
  // of 9.50 leaves nothing to take a deposit on, so it is paid in full; 34.50 leaves 25.00 besides
  // the tip, so the deposit stands.
  test.each([
    [9.5, 'pay'],
    [34.5, 'deposit'],
  ])('a tip of 9.50 within %s is paid as a %s', (total, way) => {
    expect(submitWay('deposit', [serviceLine({ client_package_id: 5 })], total, 9.5)).toBe(way)
  })
})

describe('the request for a payment page', () => {
  // Amounts are rounded to cents, so 4.999 is sent as 5. Of the add-on ids `[3, 0, '4']` the zero
  // is dropped and the text becomes a number, and the separate `addons` list with id 9 is ignored
  // once ids are given. A package credit brings the line price to 0 and suppresses the coupon.
  test.each<[string, Partial<Parameters<typeof serviceLine>[0]>, object]>([
    ['plain', {}, { line_price: 100, tip_amount: 0 }],
    ['tip in whole cents', { tip_amount: 4.999 }, { line_price: 100, tip_amount: 5 }],
    [
      'add-ons by their ids',
      { addon_ids: [3, 0, '4' as never], addons: [{ id: 9, name: 'Other' }] },
      { line_price: 100, tip_amount: 0, addon_ids: [3, 4] },
    ],
    [
      'coupon',
      { couponApplied: true, coupon: { code: ' SPRING ' } },
      { line_price: 100, tip_amount: 0, coupon_code: 'SPRING' },
    ],
    [
      'credit, which takes no coupon',
      { client_package_id: 5, couponApplied: true, coupon: { code: 'SPRING' } },
      { line_price: 0, tip_amount: 0, client_package_id: 5 },
    ],
  ])('of a service: %s', (_, fields, expected) => {
    // Items and the rest of the body are compared apart but both with `toEqual`, so an extra
    // field, such as a coupon code beside a credit, fails the case.
    const { items, ...body } = onlyDefined(buildCheckoutPayload(order([serviceLine(fields)])))
    expect(items).toEqual([
      { type: 'service', service_id: 12, artist_id: 7, date: '2026-03-04', start_time: '09:30', ...expected },
    ])
    expect(body).toEqual({
      policy: { mode: 'pay' },
      currency: 'CAD',
      client_name: client.name,
      client_email: client.email,
      metadata: { source: 'checkout', flow: 'pay' },
    })
  })

  // The line still carries a tip of 9, perhaps from before tips were switched off; the builder
  // must zero it, or the client would be charged for something the page does not show.
  test('a tip that is not offered is 0', () => {
    expect(buildCheckoutPayload(order([serviceLine({ tip_amount: 9 })], { tipsOffered: false })).items).toMatchObject([
      { tip_amount: 0 },
    ])
  })

  test('of products: where they go, and for how much', () => {
    const shipping = { ...newDeliveryForm.shipping, name: ' Clara ', country: 'Canada' }
    // The form keeps what was typed for the other delivery method. The payload has to pick by
    // `delivery_method`, so the leftover pickup instructions must not travel with a shipped order.
    const delivery = {
      ...newDeliveryForm,
      delivery_method: 'shipping' as const,
      pickup_instructions: 'Of an earlier order',
      shipping,
    }
    const shippingRate = { id: 'r1', carrier: 'Post', amount: 7.5, currency: 'cad', delivery_days: '3' }
    // With `product_id` gone the payload is still expected to name product 42, so the number has
    // to be recovered from another part of the line.
    const nameless = { ...productLine(2), product_id: undefined as never }
    const sent = onlyDefined(buildCheckoutPayload(order([nameless], { delivery, shippingRate })))
    expect(sent).not.toHaveProperty('pickup_instructions')
    // The same form the other way round: the filled-in shipping address must stay out of a pickup
    // order.
    const pickup = { ...delivery, delivery_method: 'pickup' as const }
    expect(onlyDefined(buildCheckoutPayload(order([nameless], { delivery: pickup })))).not.toHaveProperty('shipping')
    // The country name is sent as its code, the rate of 7.5 also as 750 cents, and the delivery
    // days '3' as a number.
    expect(sent).toMatchObject({
      items: [{ type: 'product', product_id: 42, quantity: 2 }],
      delivery_method: 'shipping',
      shipping: { name: 'Clara', country: 'CA' },
      selected_shipping_rate_snapshot: {
        rate_id: 'r1',
        carrier: 'Post',
        amount_cents: 750,
        amount: 7.5,
        currency: 'CAD',
        delivery_days: 3,
      },
    })
    // A rate without an id and with an amount of 0 is no choice of shipping, so no snapshot is
    // sent for it.
    expect(
      buildCheckoutPayload(order([nameless], { delivery, shippingRate: { amount: 0 } }))
        .selected_shipping_rate_snapshot,
    ).toBeUndefined()
    // Services are not delivered, whatever the form holds. This one is checked without
    // `onlyDefined`, so the key itself must be absent.
    expect(buildCheckoutPayload(order([serviceLine()], { delivery, shippingRate }))).not.toHaveProperty('shipping')
  })

  // These throw while the payload is built. `submitCheckout` does that before it looks for an
  // earlier checkout, so a basket like this fails before a request goes out.
  test.each([
    [[serviceLine({ artist_id: '' })], 'Service items must include service, provider, date, and start time.'],
    [[{ ...productLine(), product_id: 0, id: 'product-' }], 'Invalid product entry in cart.'],
    [[{ ...packageLine, package_template_id: 0 }], 'Invalid package entry in cart.'],
    [[packageLine, productLine()], 'Packages and retail products must be checked out separately.'],
    [[], 'Cart is empty.'],
  ])('is refused for a basket that cannot be sold', (lines, text) => {
    expect(() => buildCheckoutPayload(order(lines as CartLine[]))).toThrow(text)
  })
})

// The ids and the address are accepted flat, nested under `session` and `pending`, or under other
// names, and a null id falls through to the nested one. Numbers become text, what is absent
// becomes an empty string, and a `javascript:` address is read as no address.
test.each([
  [
    { id: 's1', url: 'https://pay.test/s1', pending_checkout_id: 8, order_id: 3 },
    ['s1', '8', '3', 'https://pay.test/s1'],
  ],
  [
    { id: null, session: { id: 's1', url: 'https://pay.test/s1' }, pending: { id: 8 } },
    ['s1', '8', '', 'https://pay.test/s1'],
  ],
  [{ session_id: 's1', checkout_url: 'https://pay.test/s1' }, ['s1', '', '', 'https://pay.test/s1']],
  [{ id: 's1', url: 'javascript:alert(1)' }, ['s1', '', '', '']],
])('the payment page of %j', (answer, [sessionId, pendingCheckoutId, productOrderId, url]) => {
  expect(readCheckoutSession(answer)).toEqual({ sessionId, pendingCheckoutId, productOrderId, url })
})

// `complete` alone is not enough: with `unpaid` the money may still be on its way. It counts
// together with `no_payment_required`. The status of a product order is looked at too, and null is
// a valid, unfinished answer.
test.each([
  [{ paid: true }, true],
  [{ payment_status: 'PAID' }, true],
  [{ status: 'complete', payment_status: 'no_payment_required' }, true],
  [{ status: 'complete', payment_status: 'unpaid' }, false],
  [{ product_order: { id: 1, payment_status: 'succeeded' } }, true],
  [{ status: 'open' }, false],
  [null, false],
])('a checkout with %j is done: %s', (session, isDone) => {
  expect(isCheckoutDone(session)).toBe(isDone)
})

describe('on the way to the payment page and back', () => {
  // Submits as a client who pays 100 in full; `more` can replace any field, including the client.
  const submit = (lines: CartLine[], more = {}) =>
    submitCheckout({ slug: 'acme', way: 'pay', lines, currency: 'CAD', tipsOffered: true, client, total: 100, ...more })
  const session = { id: 's1', url: 'https://pay.test/s1', pending_checkout_id: 8 }

  test('the basket stays until the purchase is known to be made, and keeps what came later', async () => {
    recordRequests(() => ({ status: 200, data: session }))
    persistCart('acme', [serviceLine()])
    await submit(readCart('acme'))
    expect(open).toHaveBeenCalledWith('https://pay.test/s1')
    expect(startedCheckout()).toEqual({ sessionId: 's1', pendingCheckoutId: '8', productOrderId: '' })

    // Added after the payment page was opened, so it is not part of that purchase and has to
    // survive the clean-up.
    addServiceToCart('acme', serviceLine({ id: 'later' }))
    // A session this tab did not start must not empty its basket, so both lines are still there
    // afterwards.
    finishHostedCheckout('acme', 'of another tab')
    expect(readCart('acme')).toHaveLength(2)
    finishHostedCheckout('acme', 's1')
    // The return page may be loaded again. Finishing twice must do no more than finishing once.
    finishHostedCheckout('acme', 's1')
    expect(readCart('acme').map(({ id }) => id)).toEqual(['later'])
    expect(startedCheckout().sessionId).toBe('')
  })

  test('a time that took the place of the paid one is neither called paid nor lost', async () => {
    recordRequests(() => ({ status: 200, data: session }))
    persistCart('acme', [serviceLine()])
    await submit(readCart('acme'))
    // The line is moved to 11:00 after the 09:30 was sent for payment. What was paid is reported
    // as it was sent, and finishing must leave the 11:00 in the basket, because nobody has paid
    // for that time.
    const later = serviceLine({ id: 'later', start_time: '11:00' })
    updateCart('acme', (lines) => lines.filter(isServiceLine).map((line) => movedServiceLine(line, later)))
    expect(linesPaidOn('acme', 's1')).toMatchObject([{ start_time: '09:30' }])
    finishHostedCheckout('acme', 's1')
    expect(readCart('acme')).toMatchObject([{ start_time: '11:00' }])
  })

  // The columns after the name are the answer to the release, the answer to the status request,
  // and where the client ends up. A release that is granted, or a checkout unknown to both
  // requests, frees the way to a new payment page. One that is paid, or complete with the payment
  // still running, leads to the return page of `s0` instead, so that nothing is paid twice. If the
  // release itself says `paid`, the 429 for the status does not matter.
  test.each([
    ['given back', { status: 200, data: { released: true } }, {}, 'https://pay.test/s1'],
    ['that the back end does not know', { status: 404 }, { status: 404 }, 'https://pay.test/s1'],
    ['that is still open', { status: 500 }, { status: 200, data: { payment_status: 'unpaid' } }, 'https://pay.test/s1'],
    [
      'that its release calls paid',
      { status: 200, data: { released: false, status: 'paid' } },
      { status: 429 },
      '/acme/checkout/return?session_id=s0',
    ],
    [
      'that is just being paid',
      { status: 200, data: { released: false } },
      { status: 200, data: { status: 'complete', payment_status: 'unpaid' } },
      '/acme/checkout/return?session_id=s0',
    ],
    [
      'that was paid after all',
      { status: 200, data: { released: false } },
      { status: 200, data: { paid: true } },
      '/acme/checkout/return?session_id=s0',
    ],
  ])('an earlier checkout %s', async (_, release, status, leadsTo) => {
    // Plays an earlier checkout that this tab remembers: the session to ask about and the pending
    // checkout to release.
    sessionStorage.setItem('checkout_stripe_session_id', 's0')
    sessionStorage.setItem('checkout_pending_checkout_id', '7')
    const requests = recordRequests((line) => {
      if (line.includes('/checkout/cancel')) return release
      // Mind the hyphen: `/checkout-session/` asks for the status of an existing session, while
      // `/checkout/session` starts a new one.
      return line.includes('/checkout-session/') ? status : { status: 200, data: session }
    })
    await submit([serviceLine()])
    expect(open).toHaveBeenCalledExactlyOnceWith(leadsTo)
    // A new session is requested exactly when the client is sent to an https address; on the way
    // to the return page no second one may be created.
    expect(requests.some(({ line }) => line.endsWith('/checkout/session'))).toBe(leadsTo.startsWith('https'))
  })

  test('an earlier payment that may have gone through is not asked for again, whatever the site has forgotten', async () => {
    const requests = recordRequests(() => ({ status: 500 }))
    // The session is known from the basket line alone, as nothing is put into the tab's storage
    // for it. The line's mark has to be enough to make the submit ask first.
    persistCart('acme', [serviceLine({ checkout_session: 's0' })])
    // A submit that went through would give null here and fail the match, so this also checks that
    // it rejects.
    expect(await submit(readCart('acme')).catch((error) => submitErrorText('pay', error))).toMatch(
      /^We could not find out whether your earlier payment went through/,
    )
    expect(requests.map(({ line }) => line)).toEqual(['GET /public/acme/checkout-session/s0'])
  })

  test('the payment page of a basket that was changed altogether is given up, whatever the site has forgotten', async () => {
    recordRequests(() => ({ status: 200, data: session }))
    persistCart('acme', [productLine()])
    await submit(readCart('acme'))
    // The session id is forgotten and the new basket holds no line of the old one, yet the old
    // page could still be paid. It has to be released, and before the new session is requested.
    sessionStorage.removeItem('checkout_stripe_session_id')
    persistCart('acme', [serviceLine()])
    const requests = recordRequests((line) => ({
      status: 200,
      data: line.includes('/checkout/cancel') ? { released: true } : { id: 's2', url: 'https://pay.test/s2' },
    }))
    await submit(readCart('acme'))
    expect(requests.map(({ line }) => line)).toEqual([
      'POST /public/acme/checkout/cancel',
      'POST /public/acme/checkout/session',
    ])
  })

  // None of these answers tells whether the money moved, and the release was not granted. A 404
  // for the status settles nothing here, unlike in the earlier case where the release was answered
  // with 404 as well. Stopping with an error is the choice that cannot charge twice.
  test.each([
    { status: 429 },
    { status: 401 },
    { status: 404 },
    { status: 200, data: {} },
    { status: 200, data: { payment_status: 'pending' } },
  ])('an earlier checkout whose status is answered with %j opens no second payment page', async (status) => {
    sessionStorage.setItem('checkout_stripe_session_id', 's0')
    sessionStorage.setItem('checkout_pending_checkout_id', '7')
    recordRequests((line) => {
      if (line.includes('/checkout/cancel')) return { status: 200, data: { released: false } }
      return line.includes('/checkout-session/') ? status : { status: 200, data: session }
    })
    await expect(submit([serviceLine()])).rejects.toThrow(/^We could not find out whether your earlier payment/)
    expect(open).not.toHaveBeenCalled()
  })

  test.each([
    ['gives it up first', { status: 200, data: { released: true } }, 'https://pay.test/s2'],
    [
      'follows it when it was paid',
      { status: 200, data: { released: false, status: 'paid' } },
      '/acme/checkout/return?session_id=s1',
    ],
    ['waits while it cannot be given up', { status: 503 }, 'https://pay.test/s1'],
  ])('a copied tab finds the payment page of the first, and %s', async (_, release, lastOpened) => {
    recordRequests(() => ({ status: 200, data: session }))
    persistCart('acme', [serviceLine()])
    // Copied before the submit, so it holds no sign of the payment page. Clearing the storage and
    // putting this back plays a duplicated tab, which must learn of checkout 8 from outside
    // `sessionStorage`.
    const copy = sessionStorage.getItem('booking_cart') ?? ''
    await submit(readCart('acme'))

    sessionStorage.clear()
    sessionStorage.setItem('booking_cart', copy)
    const requests = recordRequests((line) => {
      if (line.includes('/checkout/cancel')) return release
      return {
        status: 200,
        data: line.startsWith('GET') ? { status: 'open' } : { id: 's2', url: 'https://pay.test/s2' },
      }
    })
    // In the last row the submit rejects because the first page cannot be given up, and the last
    // address opened is still that of the first tab. The other rows resolve and skip this check.
    await submit(readCart('acme')).catch((error) => expect(error.message).toMatch(/still open in another tab/))
    expect(requests[0]?.body).toMatchObject({ pending_checkout_id: '8' })
    expect(open).toHaveBeenLastCalledWith(lastOpened)
  })

  // The tab's storage is gone, and the new line differs in `added_at` and time, so this is a fresh
  // basket and not a copy. The earlier session is asked about, and if it was paid the same client
  // sees its confirmation first. Another client, told apart by email, goes straight to a new page.
  test.each([
    ['its client sees the confirmation first', {}, { paid: true }, '/acme/checkout/return?session_id=s1'],
    [
      'another client does not',
      { client: { ...client, email: 'mia@example.test' } },
      { paid: true },
      'https://pay.test/s2',
    ],
    ['one that was not paid stays open', {}, { payment_status: 'unpaid' }, 'https://pay.test/s2'],
  ])('after a payment in a tab that was closed on the way back: %s', async (_, more, status, leadsTo) => {
    recordRequests(() => ({ status: 200, data: session }))
    await submit([serviceLine({ added_at: 'then' })])
    sessionStorage.clear()

    const requests = recordRequests((line) => ({
      status: 200,
      data: line.startsWith('GET') ? status : { id: 's2', url: 'https://pay.test/s2' },
    }))
    await submit([serviceLine({ added_at: 'now', start_time: '11:00' })], more)
    expect(open).toHaveBeenLastCalledWith(leadsTo)
    // Unlike with a copied tab, the earlier checkout is left alone here and not released.
    expect(requests.some(({ line }) => line.includes('/checkout/cancel'))).toBe(false)
  })

  test('a lost answer is asked for again with the same key, and a copied tab learns what was bought', async () => {
    // An answer without a status plays a connection that broke: the request may or may not have
    // arrived.
    const requests = recordRequests(() => ({}))
    persistCart('acme', [serviceLine()])
    const copy = sessionStorage.getItem('booking_cart') ?? ''
    for (const _ of [1, 2])
      expect(await submit(readCart('acme')).catch((error) => submitErrorText('pay', error))).toMatch(
        /Nothing was charged/,
      )
    // Two attempts but one distinct key, which lets the server recognise the second as a repeat of
    // the first.
    expect(new Set(requests.map(({ headers }) => headers.get('Idempotency-Key'))).size).toBe(1)

    recordRequests(() => ({ status: 200, data: session }))
    await submit(readCart('acme'))
    finishHostedCheckout('acme', 's1')
    // Puts back the basket from before the purchase, as a copied tab would still have it. Reading
    // it must leave out what has been bought since.
    sessionStorage.setItem('booking_cart', copy)
    expect(readCart('acme')).toEqual([])
    // Moves the clock on so that the same service, added again, is later than the purchase and
    // counts as new. The memory of what was bought must not block buying it once more.
    vi.setSystemTime(Date.now() + 1000)
    addServiceToCart('acme', serviceLine())
    expect(readCart('acme')).toHaveLength(1)
  })

  test('without an address nothing is remembered', async () => {
    recordRequests(() => ({ status: 200, data: { id: 's1' } }))
    const failure = await submit([serviceLine()]).catch((error) => submitErrorText('pay', error))
    // The error has no HTTP request attached, so `submitErrorText` passes its own message on
    // instead of the general text.
    expect(failure).toBe('Stripe Checkout URL unavailable. No charge was made.')
    expect([startedCheckout().sessionId, open.mock.calls.length]).toEqual(['', 0])
  })

  test.each([
    ['', 200, 'missing_id', 0],
    ['7', 500, 'error', 1],
    ['7', 200, undefined, 1],
  ])('releasing the checkout "%s" that is answered with %i', async (pending, status, said, sent) => {
    if (pending) sessionStorage.setItem('checkout_pending_checkout_id', pending)
    const requests = recordRequests(() => ({ status, data: { released: true } }))
    const release = await releasePendingCheckout('acme')
    expect([release.status, requests.length]).toEqual([said, sent])
    // After a 500 the pending id is kept so that the release can be tried again; a release that
    // succeeds forgets it. Without an id no request is sent at all.
    expect(startedCheckout().pendingCheckoutId).toBe(status === 500 ? '7' : '')
    if (sent) expect(requests[0]?.body).toEqual({ pending_checkout_id: '7', reason: 'user_cancelled' })
  })
})

describe('booking without a payment page', () => {
  const booking = (lines = [serviceLine()], total = 100) => ({ lines, client, tipsOffered: false, total })
  // The way `book` makes `submitCheckout` skip the payment payload and, once no earlier session
  // needs attention, book directly.
  const submit = (lines = [serviceLine()]) =>
    submitCheckout({ slug: 'acme', way: 'book', lines, currency: 'CAD', tipsOffered: false, client, total: 0 })
  const key = ({ headers }: { headers: Headers }) => headers.get('Idempotency-Key')

  // The appointment is sent twice, flat and as the single entry of `cart`. The tip of 9 becomes 0
  // since tips are not offered, and the cart entry has no tip field.
  test('one appointment', () => {
    const line = serviceLine({ tip_amount: 9, client_package_id: 5 })
    expect(onlyDefined(directBookingRequest(booking([line])))).toEqual({
      name: 'book',
      body: {
        service_id: 12,
        artist_id: 7,
        date: '2026-03-04',
        start_time: '09:30',
        addon_ids: [],
        client_name: client.name,
        client_email: client.email,
        client_package_id: 5,
        tip_amount: 0,
        cart: [
          {
            service_id: 12,
            artist_id: 7,
            date: '2026-03-04',
            start_time: '09:30',
            addon_ids: [],
            client_package_id: 5,
          },
        ],
      },
    })
  })

  // `allow_unpaid` is set just for a total of 0; with 100 due the field stays undefined. Both
  // lines must be among the items, as the array lengths have to match.
  test.each([
    [100, undefined],
    [0, true],
  ])('several appointments for %i are sent together', (total, allow_unpaid) => {
    const { name, body } = directBookingRequest(booking([serviceLine(), serviceLine()], total))
    expect([name, body]).toMatchObject([
      'book-batch',
      { allow_unpaid, send_email: true, items: [{ tip_amount: 0 }, {}] },
    ])
  })

  test('what was booked leaves the basket, and everybody hears of it once', async () => {
    recordRequests(() => ({ status: 201, data: { success: true, appointment_id: 31, cancel_token: 't' } }))
    const heard = vi.fn()
    window.addEventListener('booking:changed', heard, { once: true })
    persistCart('acme', [serviceLine()])
    // Bought lines are taken out by id, so submitting a freshly made line also removes the stored
    // one.
    expect(await submit()).toMatchObject({ customer: client, serviceResults: [{ appointment_id: 31 }] })
    expect([readCart('acme'), heard.mock.calls.length]).toEqual([[], 1])
  })

  // A 200 without appointment ids proves no booking, but does not rule one out either, so the text
  // speaks of not knowing instead of failure.
  test.each([[{}], [{ appointment_ids: [] }]])('the answer %j books none of several', async (data) => {
    recordRequests(() => ({ status: 200, data }))
    const text = await submit([serviceLine(), serviceLine()]).catch((error) => submitErrorText('book', error))
    expect(text).toMatch(/^We could not hear whether/)
  })

  test.each([
    [409, ['09:30', '09:30', '10:00']],
    [429, ['09:30', '09:30']],
    [401, ['09:30', '09:30']],
  ])('when the repeat of an unanswered booking gets a %i, the times sent are %j', async (status, times) => {
    // The first request gets no answer, later ones the status. The second submit wants 10:00 but
    // first repeats the open 09:30. A 409 settles that one as not booked, so 10:00 follows; 429
    // and 401 say nothing about the booking, so 10:00 is held back.
    const requests = recordRequests(() => (requests.length > 1 ? { status } : {}))
    await expect(submit()).rejects.toThrow()
    await expect(submit([serviceLine({ start_time: '10:00' })])).rejects.toThrow()
    expect(requests.map(({ body }) => body)).toMatchObject(times.map((start_time) => ({ start_time })))
  })

  // Wanting the same service again looks like a retry of the unanswered booking, so its 09:30 is
  // repeated, and its success ends the submit without sending 11:00. Service 13 is a different
  // wish and is sent at once.
  test.each([
    ['the same service', 12, '09:30'],
    ['another service', 13, '11:00'],
  ])(
    'after an unanswered booking in a tab that is gone, who wants %s sends first',
    async (_, service_id, start_time) => {
      recordRequests(() => ({}))
      await expect(submit([serviceLine({ added_at: 'then' })])).rejects.toThrow()
      sessionStorage.clear()
      const requests = recordRequests(() => ({ status: 200, data: { success: true, appointment_id: 31 } }))
      await submit([serviceLine({ added_at: 'now', service_id, start_time: '11:00' })])
      expect(requests.map(({ body }) => body)).toMatchObject([{ start_time }])
    },
  )

  // The answer lists bare ids, so names and the use of a package have to be taken from the line at
  // the same position.
  test('several ids come back in the order of the lines', async () => {
    recordRequests(() => ({ status: 201, data: { appointment_ids: [31, 32], payment_status: 'unpaid' } }))
    const confirmation = await submit([serviceLine(), serviceLine({ client_package_id: 5, service_name: 'Facial' })])
    expect(confirmation?.serviceResults).toMatchObject([
      { appointment_id: 31, service_name: 'Massage', artist_name: 'Ada', paid_via: null, payment_status: 'unpaid' },
      { appointment_id: 32, service_name: 'Facial', paid_via: 'package' },
    ])
  })

  // The key belongs to a request whose outcome is unknown: a lost answer, a 504 or a 200 without
  // an appointment could each hide a booking. A clear refusal, even one sent with status 200, ends
  // that request, and the next attempt gets a new key.
  test.each([
    ['a lost answer', {}, true],
    ['a gateway that gave up', { status: 504 }, true],
    ['an answer that names no appointment', { status: 200, data: {} }, true],
    ['a refusal', { status: 409, data: {} }, false],
    ['a failure told as a success', { status: 200, data: { success: false, error: 'Closed' } }, false],
  ])('the same request after %s keeps its key: %s', async (_, answer, keepsKey) => {
    const requests = recordRequests(() => answer)
    persistCart('acme', [serviceLine()])
    await expect(submit()).rejects.toThrow()
    await expect(submit()).rejects.toThrow()
    expect(readCart('acme')).toHaveLength(1)
    const [first, second] = requests.map(key)
    // The form of a random version 4 UUID: a 4 opens the third group, and one of 8, 9, a or b the
    // fourth.
    expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)
    expect(first === second).toBe(keepsKey)
    await expect(submit([serviceLine({ start_time: '10:00' })])).rejects.toThrow()
    // The third submit asks for 10:00. While the first request is open that one is repeated
    // instead, under its key; after a refusal the new time goes out under a key of its own.
    expect(key(requests[2] as never) === second, 'nothing else is sent before it is answered').toBe(keepsKey)
    expect(requests).toHaveLength(3)
  })

  test.each([
    [{ status: 409, data: { error: 'Taken', requested_start_local: '09:30' } }, 'Taken'],
    [{ status: 400, data: { error: 'Unknown service' } }, 'Unknown service'],
    [{ status: 200, data: { success: false } }, 'Booking failed'],
    [{}, 'We could not hear whether your booking was made. Please try again: it will not be made twice.'],
  ])('the client reads of %j: %s', async (answer, text) => {
    recordRequests(() => answer)
    expect(await submit().catch((error) => submitErrorText('book', error))).toBe(text)
  })
})

// Times come with a blank or a `T` after the date, or without a date, in which case the clock time
// stands alone. An end on the same day is shortened to its time, and a conflict without a source
// is called `busy`. Blank lines part the blocks, single breaks the conflicts.
test.each([
  [{}, 'Selected time is no longer available.'],
  [
    {
      error: 'Not free',
      requested_start_local: '2026-03-04 09:30',
      requested_end_local: '2026-03-04 10:45',
      cooling_minutes_applied: 15,
      conflicts: [
        { source: 'booking', busy_start_local: '2026-03-04T10:00:00', busy_end_local: '2026-03-04T11:00:00' },
        { busy_start_local: '10:30', busy_end_local: '12:00' },
      ],
    },
    [
      'Not free',
      'Requested: Wednesday, Mar 4, 2026, 9:30 AM – 10:45 AM',
      'Includes 15 min cooling',
      'Conflicts:\n  booking: Wednesday, Mar 4, 2026, 10:00 AM – 11:00 AM\n  busy: 10:30 AM – 12:00 PM',
    ].join('\n\n'),
  ],
])('the conflict %j in words', (conflict, text) => {
  expect(conflictText(conflict)).toBe(text)
})

// The time in the answer, 09:30, matches the first appointment and leaves the 11:00 alone. A 409
// that names no time could mean either, so both services are marked. The product has no time and
// is left out, and a 400 is not about times at all.
test.each([
  ['names its time', 409, { requested_start_local: '2026-03-04T09:30:00' }, ['early']],
  ['names none', 409, {}, ['early', 'late']],
  ['is none of a time', 400, {}, []],
])('a refusal that %s points at the appointments to move', (_, status, data, expected) => {
  const lines = [serviceLine({ id: 'early' }), serviceLine({ id: 'late', start_time: '11:00' }), productLine()]
  expect(takenLines({ response: { status, data } }, lines)).toEqual(expected)
})
