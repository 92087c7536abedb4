/*
 * Checks what a client sees and what stays in the basket after coming back from the hosted payment
 * page. Some tests run the whole app against a sandbox back end, some mount the hook alone with a
 * mocked status call, and some hand a ready-made checkout to the outcome component or to
 * withCheckout. The basket, the started checkout and the remembered payment pages live in browser
 * storage, so a test fills that storage before it renders. Several expected texts join a label and
 * its amount without a space, because the text of neighbouring elements is compared as one string.
 */
import type { PendingCheckout } from '@sandbox/booking/data'
import type { Booking } from '@sandbox/business/bookings'
import { QueryClientProvider } from '@tanstack/react-query'
import { act, render, renderHook, screen, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { BrowserRouter, MemoryRouter } from 'react-router'
import { afterEach, expect, test, vi } from 'vitest'
import { createQueryClient } from '@/core/http/queryClient'
import { clearSession } from '@/core/session/storedSession'
import { bookGuestFacial } from '@/testing/guestFacial'
import { renderApp } from '@/testing/renderApp'
import { persistCart, readCart } from '../basket/cartStore'
import type { CheckoutSessionStatus } from '../checkout/sending/checkoutSession'
import { hostedCheckoutApi, startedCheckout } from '../checkout/sending/hostedCheckout'
import { productLine, serviceLine } from '../checkout/testLines'
import { clientOrdersApi } from '../client/orders/clientOrdersApi'
import { OrderOutcome } from './OrderOutcome'
import { type CheckoutReturn, useCheckoutReturn, withCheckout } from './useCheckoutReturn'
import { useReturnedSession } from './useReturnedSession'

const SLUG = 'sunrise-studio'
const NOW = '2026-03-02T15:00:00.000Z'

// The spies sit on API objects that the tests share, so one left in place would answer for the
// next test as well.
afterEach(() => vi.restoreAllMocks())

/** Comes back from the payment page; the payment is confirmed at the given moment. */
async function comeBack(path: string, confirmed_at: string, changes: Partial<PendingCheckout> = {}) {
  // The tag "s1" ties a basket line to the checkout. The line is marked as a deposit in deposit
  // mode alone, so that basket and pending checkout agree.
  const sent = { checkout_session: 's1', is_deposit: changes.mode === 'deposit' }
  // One line went along to the payment page and one did not. A basket that is emptied as a whole,
  // or not at all, therefore fails the tests that count its lines.
  persistCart(SLUG, [serviceLine(sent), serviceLine({ id: 'added since' })])
  // These two entries are what startedCheckout reads back. They have to be there before the app
  // renders, as the return page may be opened without an id in its address.
  sessionStorage.setItem('checkout_stripe_session_id', 's1')
  sessionStorage.setItem('checkout_pending_checkout_id', '1')
  return renderApp(path, {
    now: NOW,
    timezone: 'America/Vancouver',
    // The changes are spread last, so a test can override any default of the record. The default
    // total is 95.00 for the visit and 12.35 tax: 9500 + 1235 = 10735 cents.
    prepare: ({ store }) =>
      void store.table('pending_checkouts').insert({
        company_id: 1,
        session_id: 's1',
        status: 'open',
        confirmed_at,
        held_until: '2026-03-02T16:00:00Z',
        account_id: null,
        client_name: 'Vera Guest',
        client_email: 'vera@guests.test',
        mode: 'pay',
        currency: 'CAD',
        appointments: [
          {
            service_id: 8,
            provider_id: 4,
            start: '2026-03-04T15:30:00.000Z',
            addon_ids: [],
            client_package_id: null,
            coupon_code: null,
            tip: 0,
          },
        ],
        goods: [],
        shipping_cents: 0,
        delivery_method: null,
        shipping: null,
        tax_cents: 1235,
        total_cents: 10735,
        return_to: '',
        cancel_to: '',
        order_id: null,
        booking_ids: [],
        ...changes,
      }),
  })
}

/** What the confirmation knows of the checkout "s1". */
function returned() {
  // A new client for each call keeps one mount from answering out of the query cache of another.
  // It is made outside the wrapper, so a rerender keeps the same cache.
  const client = createQueryClient()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  )
  // Gives the live result object. Read result.current again after each step, since a copy of it
  // would keep the old state.
  return renderHook(() => useCheckoutReturn({ slug: SLUG, sessionId: 's1', isNamed: true }), { wrapper }).result
}

// The id comes as session_id, as sid, or not in the address at all, in which case what comeBack
// stored has to supply it. A deposit of 32.21 on 107.35 leaves 75.14 due. A card that is merely
// stored has paid nothing, so the full 95.00 is still due.
test.each<[string, Partial<PendingCheckout>, string[]]>([
  ['?session_id=s1', {}, ['Amount paidCA$107.35', 'Payment status:PAID', 'Daylight facial x1']],
  ['?sid=s1', { mode: 'deposit', total_cents: 3221 }, ['Amount paidCA$32.21', 'DEPOSIT PAID', 'Amount dueCA$75.14']],
  ['', { mode: 'capture', total_cents: 0 }, ['Amount dueCA$95.00', 'CARD ON FILE', 'A card has been stored securely']],
])('back with %s and %j', async (query, changes, says) => {
  await comeBack(`/${SLUG}/checkout/return${query}`, NOW, changes)
  const heading = await screen.findByRole('heading', { name: 'Order confirmed' })
  // Narrows the checks to the order's card, as the page also lists what is still in the basket,
  // and that text must not satisfy them.
  const card = heading.closest('.MuiCard-root')
  // Name and time are those of the basket line, not of the pending record: 15:30 UTC would be
  // 10:30 AM in Toronto on that day.
  const appointment = 'Massage with AdaWednesday, Mar 4, 2026 - 9:30 AM(America/Toronto)'
  for (const part of [...says, appointment, 'vera@guests.test']) expect(card).toHaveTextContent(part)
  // The line tagged "s1" has left the basket; the untagged one stays to be paid for.
  expect(readCart(SLUG).map(({ id }) => id)).toEqual(['added since'])
  // The button may have been pressed for it too.
  expect(screen.getByText('Still in your basket, not confirmed yet').parentElement).toHaveTextContent(/yetMassage, Wed/)
  // A confirmed checkout is also forgotten as the started one, so a later visit to the return page
  // without an id does not find it again.
  expect([startedCheckout().sessionId, startedCheckout().pendingCheckoutId]).toEqual(['', ''])
})

test('the order opens again from the history of its tab, until its client has signed out', async () => {
  await comeBack(`/${SLUG}/checkout/return?session_id=s1&embed=1`, NOW)
  await screen.findByRole('heading', { name: 'Order confirmed' })
  // The session id is taken out of the address, while a parameter that has nothing to do with it
  // is kept.
  expect(window.location.search).toBe('?embed=1')
  // BrowserRouter reads the real window history that the app has just written to. A MemoryRouter
  // would start with a history of its own and find nothing.
  const openAgain = () => renderHook(useReturnedSession, { wrapper: BrowserRouter }).result.current
  expect(openAgain()).toBe('s1')
  clearSession()
  expect(openAgain()).toBe('')
})

test('a payment that is confirmed late is waited for, and claimed only then', async () => {
  // The payment is confirmed four seconds after the app's clock starts, so the first answer cannot
  // be a confirmed one.
  await comeBack(`/${SLUG}/checkout/return?session_id=s1`, '2026-03-02T15:00:04.000Z')
  expect(await screen.findByRole('heading', { name: 'Confirming your payment' })).toBeVisible()
  expect(document.body).not.toHaveTextContent(/order confirmed|amount paid|still in your basket/i)
  // Nothing leaves the basket while the payment is open, otherwise a payment that fails would cost
  // the client the selection.
  expect(readCart(SLUG)).toHaveLength(2)
  // Moves the clock one second past the confirmation. Nothing is rendered anew, so the page has to
  // find out by asking again.
  vi.setSystemTime('2026-03-02T15:00:05Z')
  expect(await screen.findByRole('heading', { name: 'Order confirmed' })).toBeVisible()
  expect(readCart(SLUG)).toHaveLength(1)
})

test("a booking's own page neither waits for a checkout that was merely started, nor empties the basket", async () => {
  const { backend } = await comeBack(`/${SLUG}/booking-confirmation/1?token=guess`, NOW)
  // Waiting for this message first lets the page settle; the two checks below would pass trivially
  // on a page that has not loaded yet.
  expect(await screen.findByText(/This link is not valid/)).toBeVisible()
  expect(backend.seen('GET /public/*/checkout-session/*')).toEqual([])
  expect(readCart(SLUG)).toHaveLength(2)
})

test('opened again, the confirmation vouches for no time that may have been changed since', async () => {
  vi.spyOn(hostedCheckoutApi, 'status').mockResolvedValue({ paid: true })
  persistCart(SLUG, [serviceLine({ checkout_session: 's1' })])
  // The basket is filled once, before both rounds, and each round has a new query client. The
  // second round still has to name the visit, and to report that it was opened before.
  for (const isReopened of [false, true]) {
    const result = returned()
    await waitFor(() => expect(result.current.state).toBe('confirmed'))
    expect(result.current).toMatchObject({ bought: [{ service_name: 'Massage' }], isReopened })
  }
})

test('the confirmation names what was taken along to the payment page, whatever the basket has become since', () => {
  vi.spyOn(hostedCheckoutApi, 'status').mockResolvedValue({ paid: true })
  // "second" is in this stored page but not in the basket, and "later" is in the basket but not in
  // the page, so the result shows which of the two was read.
  const page = { id: 's1', slug: SLUG, lines: [serviceLine(), serviceLine({ id: 'second' })], at: Date.now() }
  localStorage.setItem('checkout_payment_pages', JSON.stringify([page]))
  persistCart(SLUG, [serviceLine({ checkout_session: 's1' }), serviceLine({ id: 'later', start_time: '11:00' })])
  // Read right after the first render, without waiting for the status call: the bought lines do
  // not depend on its answer.
  expect(returned().current.bought.map(({ id }) => id)).toEqual([serviceLine().id, 'second'])
})

test('a session is asked for five times, ever more slowly, and again when the client wants it', async () => {
  // Has to come before the hook is mounted, so that its timers run on the fake clock. Date.now()
  // follows the same clock, which makes the gaps below exact.
  vi.useFakeTimers()
  const asked: number[] = []
  const status = vi.spyOn(hostedCheckoutApi, 'status').mockImplementation(async () => {
    asked.push(Date.now())
    return { payment_status: 'unpaid' }
  })
  const result = returned()
  expect(result.current.state).toBe('waiting')
  // The five questions are over after 1.5 + 3 + 4.5 + 6 = 15 seconds. Running on to 60 would bring
  // a sixth to light.
  await act(() => vi.advanceTimersByTimeAsync(60_000))
  // After slice(1), asked[index] is the question before the current one. Four gaps therefore stand
  // for five questions, each gap 1.5 seconds longer than the last.
  expect(asked.slice(1).map((time, index) => time - (asked[index] ?? 0))).toEqual([1500, 3000, 4500, 6000])
  expect(result.current.state).toBe('unconfirmed')

  status.mockResolvedValue({ paid: true })
  act(() => result.current.retry())
  // Ten milliseconds are enough for the mocked answer to arrive, so the retry has to ask at once
  // and not after one of the pauses.
  await act(() => vi.advanceTimersByTimeAsync(10))
  expect(result.current.state).toBe('confirmed')
})

// A page that is complete may have taken the money although it still says unpaid, so its lines go.
// One that is still open has not been completed, and its lines stay to be paid.
test.each([
  ['complete', 0],
  ['open', 1],
])(
  'once nobody waits any more, a payment page that is %s leaves %i of its appointments to be paid',
  async (status, left) => {
    vi.useFakeTimers()
    vi.spyOn(hostedCheckoutApi, 'status').mockResolvedValue({ status, payment_status: 'unpaid' })
    persistCart(SLUG, [serviceLine({ checkout_session: 's1' })])
    const result = returned()
    // Questions go out at 0, 1.5, 4.5 and 9 seconds, and the last at 15. At 10 seconds the hook is
    // still waiting, so the basket must be untouched.
    await act(() => vi.advanceTimersByTimeAsync(10_000))
    expect(readCart(SLUG)).toHaveLength(1)
    await act(() => vi.advanceTimersByTimeAsync(50_000))
    expect(result.current).toMatchObject({ state: 'unconfirmed', bought: [{ service_name: 'Massage' }] })
    expect(readCart(SLUG)).toHaveLength(left)
  },
)

// The first two rows leave the client free to go back and pay. In the last two a payment may be
// under way or has arrived, so the link to the basket is withheld to prevent paying twice.
test.each<[CheckoutSessionStatus | null, Partial<CheckoutReturn>, RegExp, boolean]>([
  [{ status: 'open' }, {}, /you can return to your basket/, true],
  [null, { error: { response: { data: { error: 'There is no such checkout.' } } } }, /no such checkout/, true],
  [{ status: 'complete', payment_status: 'unpaid' }, { isSent: true }, /Please do not pay again/, false],
  [{ payment_received: true }, { isSent: true }, /do not place another order/, false],
])('not confirmed after all, with %j', (session, changes, says, canReturn) => {
  const checkout: CheckoutReturn = {
    state: 'unconfirmed',
    session,
    error: null,
    isSent: false,
    bought: [],
    retry: () => undefined,
    ...changes,
  }
  render(<OrderOutcome slug="acme" checkout={checkout} />, { wrapper: MemoryRouter })
  expect(screen.getByRole('alert')).toHaveTextContent(says)
  expect(screen.getByRole('button', { name: 'Check again' })).toBeVisible()
  expect(Boolean(screen.queryByRole('link', { name: 'Return to basket' }))).toBe(canReturn)
  // The word "status" is ruled out too, so no payment status row may appear for an order that is
  // not confirmed.
  expect(document.body).not.toHaveTextContent(/order confirmed|amount paid|status/i)
})

// Both rows come to 59.60, which is 48.00 for the brushes and 11.60 for shipping. In the second
// the tax is part of that: 52.74 + 6.86 = 59.60.
test.each([
  [59.6, 0],
  [52.74, 6.86],
])(
  'an order of products for %d and a tax of %d names them, what else was charged, and what still happens to it',
  (subtotal, tax) => {
    // The order's unit price is in major units while the session's line items are in cents: 2 x 24
    // here is 4800 below.
    const order = { id: 7, items: [{ product_id: 3, name: 'Boar brush', quantity: 2, unit_price: 24 }] }
    const line_items = [
      { description: 'Boar brush', quantity: 2, amount_total: 4800 },
      { description: 'Shipping', quantity: 1, amount_total: 1160 },
    ]
    const amounts = { currency: 'cad', amount_subtotal: subtotal * 100, amount_tax: tax * 100, amount_total: 5960 }
    const session = { paid: true, payment_status: 'paid', line_items, ...amounts }
    const checkout: CheckoutReturn = {
      state: 'confirmed',
      session: { ...session, customer_status: 'under_review', product_order: order },
      error: null,
      isSent: true,
      bought: [],
      retry: () => undefined,
    }
    const { container } = render(<OrderOutcome slug="acme" checkout={checkout} />, { wrapper: MemoryRouter })
    for (const part of ['your inbox. Order #7', 'under final confirmation', 'Boar brush x2', 'Products totalCA$59.60'])
      expect(container).toHaveTextContent(part)
    // Checks the order of the rows as well. Without tax, the subtotal is followed directly by the
    // products total, so a tax of zero gets no row.
    expect(container).toHaveTextContent(
      `ShippingCA$11.60SubtotalCA$${subtotal.toFixed(2)}${tax ? 'Tax' : 'Products total'}`,
    )
    // Shipping arrives as a line item like the goods, but has to be shown as a charge and not as a
    // product with a quantity.
    expect(container).not.toHaveTextContent('Shipping x1')
  },
)

test.each([true, false])('a download is said to be in the account when one was released: %s', async (isReleased) => {
  localStorage.setItem('token', 'client')
  vi.spyOn(clientOrdersApi, 'digitalAccess').mockResolvedValue({ has_digital_access: isReleased })
  // A single line that is both a download and open on shipping, so both notes have to appear
  // together.
  const film = { ...productLine(), is_digital: true, is_shipping_open: true }
  const session = { paid: true, payment_status: 'paid', product_order: { id: 7 } }
  const checkout = { state: 'confirmed' as const, session, error: null, isSent: true, bought: [film], retry() {} }
  // This outcome needs a query client to ask about the download. The other direct renders have
  // none, so a query hook that ran for every outcome would throw there.
  render(
    <QueryClientProvider client={createQueryClient()}>
      <OrderOutcome slug="acme" checkout={checkout} />
    </QueryClientProvider>,
    { wrapper: MemoryRouter },
  )
  const place = isReleased ? /^Your download is in your account/ : 'The link to your download comes by e-mail.'
  expect(await screen.findByText(place)).toBeVisible()
  expect(screen.getByText(/^Shipping is not included/)).toBeVisible()
})

const deposit = serviceLine({ is_deposit: true })

// 32.21 paid and 75.14 left make up 107.35. The session's amount_due decides: it is enough without
// the bought lines, and at zero it outweighs a line that is marked as a deposit.
test.each([
  [7514, [deposit], /Amount paidCA\$32\.21Amount dueCA\$75\.14.*DEPOSIT PAID.*Please pay at the appointment/],
  // Another browser does not know what was bought.
  [7514, [], /Amount paidCA\$32\.21Amount dueCA\$75\.14.*DEPOSIT PAID.*Please pay at the appointment/],
  [0, [deposit], /Amount paidCA\$32\.21Payment status/],
])('a deposit with %i cents left to pay asks for no more than that', (amount_due, bought, says) => {
  const session = { paid: true, payment_status: 'paid', currency: 'cad', amount_total: 3221, amount_due }
  const checkout = { state: 'confirmed' as const, session, error: null, isSent: true, bought, retry() {} }
  const { container } = render(<OrderOutcome slug="acme" checkout={checkout} />, { wrapper: MemoryRouter })
  expect(container).toHaveTextContent(says)
  expect(Boolean(screen.queryByText(/at the appointment/))).toBe(amount_due > 0)
})

test('what the payment page confirms counts until the visit tells of its money itself, also of what came back', () => {
  const session = { paid: true, payment_status: 'paid' }
  const checkout = { state: 'confirmed' as const, session, error: null, isSent: true, bought: [], retry() {} }
  // The booking may still say unpaid just after the payment, so the confirmed session overrides
  // it.
  expect(withCheckout({ total: 95, payment_status: 'unpaid', amount_due: 95 }, checkout)).toMatchObject({
    payment_status: 'paid',
  })
  // A refund is news from the booking itself and later than the session's "paid", so the record
  // has to come back unchanged.
  const refunded = { total: 95, payment_status: 'refunded', amount_paid: 0, amount_refunded: 95, amount_due: 0 }
  expect(withCheckout(refunded, checkout)).toEqual(refunded)
})

test('an order that was sold out, and paid back, is no longer called confirmed', () => {
  // The session goes on saying paid after the money went back; the status on the product order has
  // to win.
  const checkout: CheckoutReturn = {
    state: 'confirmed',
    session: { paid: true, payment_status: 'paid', product_order: { id: 7, payment_status: 'refunded' } },
    error: null,
    isSent: true,
    bought: [],
    retry: () => undefined,
  }
  render(<OrderOutcome slug="acme" checkout={checkout} />, { wrapper: MemoryRouter })
  expect(screen.getByRole('heading', { name: 'Order refunded' })).toBeVisible()
  expect(document.body).toHaveTextContent('has been refunded. Order #7')
  expect(document.body).not.toHaveTextContent(/order confirmed|amount paid|status/i)
})

test('of visits that were booked together, one that is paid does not make the others so, nor is a cancelled one owed', async () => {
  const { backend } = await renderApp('/sunrise-studio/booking-confirmation/9000?token=secret', {
    prepare(sandbox) {
      const times = { start: '2026-03-08T15:00:00.000Z', end: '2026-03-08T16:00:00.000Z' }
      bookGuestFacial(sandbox, { ...times, status: 'booked', created_at: '2026-03-01T15:00:00.000Z' })
      const bookings = sandbox.store.table('bookings')
      // The copy is taken before the first booking is marked as paid, otherwise the second would
      // be paid too. Its id is dropped so that it can be stored as 9001.
      const { id: _, ...first } = bookings.update(9000, { group: 'family' }) as Booking
      bookings.insert({ ...first, id: 9001, price: 50 })
      bookings.update(9000, { payment_status: 'paid', paid: 95 })
    },
  })
  expect(await screen.findByText('PARTIALLY PAID')).toBeVisible()
  expect(document.body).toHaveTextContent(/Amount paidCA\$95\.00Amount dueCA\$50\.00.*Please pay at the appointment/)
  // The link and its token belong to booking 9000, so the visit booked with it gets no links for
  // rescheduling or cancelling.
  expect(
    screen.getAllByRole('link', { name: /^(Reschedule|Cancel)$/ }).map((link) => link.getAttribute('href')),
  ).toEqual([`/${SLUG}/appointment-reschedule/9000?token=secret`, `/${SLUG}/cancel-booking/9000?token=secret`])

  // A package pays for the second, but not for its add-on.
  backend.store.table('bookings').update(9001, { client_package_id: 1, price: 20 })
  // The store was changed behind the page's back. This event makes React Query treat the window as
  // focused again and fetch anew.
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  await waitFor(() => expect(document.body).toHaveTextContent('Amount dueCA$20.00Payment status:PARTIALLY PAID'))

  // The second has become dearer since it was paid.
  backend.store.table('bookings').update(9001, { client_package_id: null, price: 50, payment_status: 'paid', paid: 40 })
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  // What was really paid is added up, 95 + 40 = 135, and not the second visit's present price of
  // 50.
  await waitFor(() => expect(document.body).toHaveTextContent('Amount paidCA$135.00'))

  // Both visits lose their payment as well, so an amount due could come from nothing but their
  // prices, which a cancelled visit no longer owes.
  for (const id of [9000, 9001])
    backend.store.table('bookings').update(id, { status: 'cancelled', payment_status: 'unpaid', paid: 0 })
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  await screen.findByText('Booking cancelled')
  expect(document.body).not.toHaveTextContent(/amount due|pay at the appointment/i)
})
