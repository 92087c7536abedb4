/*
 * Runs the whole app against a sandbox back end and checks what the checkout leaves in the basket,
 * in the browser's storage and in the back end's tables. A typical test opens the page with a
 * basket, fills in the guest, then breaks, delays or changes something on the back end before it
 * presses the button. The clock starts at NOW, from which the hold on a time is counted.
 * Assertions pair what the user reads with the number of bookings or open checkouts, because one
 * purchase must not be made twice.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { act, cleanup, render, screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { describe, expect, test, vi } from 'vitest'
import { App } from '@/app/App'
import { browser } from '@/core/platform/browser'
import { renderApp, type TestBackend } from '@/testing/renderApp'
import { type CartLine, packageCartLine, productCartLine, type ServiceLine } from '../basket/cartLine'
import { persistCart, readCart } from '../basket/cartStore'
import { serviceLine } from './testLines'

const SLUG = 'sunrise-studio'
const SITE = `/public/${SLUG}`
const NOW = '2026-03-02T15:00:00Z'
const MASSAGE = 10
const ELIAS = 2

/**
 * The default visit is on March 6 at 12:00 in Toronto, which is 17:00 UTC as summer time has not
 * begun. The hold starts at NOW, so the time is still held when the page opens; fields given by a
 * test override any of this.
 */
const massage = (fields: Partial<ServiceLine> = {}) =>
  serviceLine({
    id: '10-2026-03-06-12:00',
    service_id: MASSAGE,
    service_name: 'Slow massage',
    artist_id: ELIAS,
    artist_name: 'Elias Berg',
    price: 110,
    date: '2026-03-06',
    start_time: '12:00',
    hold_started_at: NOW,
    ...fields,
  })
/**
 * Two at 24 make 48.00, the sum that the shipping tests add their rate to.
 */
const shampoo = productCartLine({ id: 1, name: 'Everyday shampoo', price: 24 }, 2)

interface Options {
  /**
   * Left out, the visitor is a guest and has to give a name and email.
   */
  as?: 'client'
  /** Online payment; on unless it is false. */
  pays?: boolean
  /**
   * Left out, the sandbox keeps the policy it has.
   */
  policy?: 'deposit' | 'capture'
  prepare?: (sandbox: Sandbox) => void
}

/** The checkout with this basket, on a day on which Elias has nothing to do yet. */
async function open(lines: CartLine[], { as, pays = true, policy, prepare: prepareMore }: Options = {}) {
  // The basket must be in storage before the app renders, because the checkout reads it from
  // there.
  persistCart(SLUG, lines)
  const prepare = (sandbox: Sandbox) => {
    const { store } = sandbox
    prepareMore?.(sandbox)
    // Runs after the test's own preparation, so a booking inserted there would be cleared as well.
    // A time that should be taken has to be blocked once open has returned.
    for (const { id } of store.table('bookings').list()) store.table('bookings').remove(id)
    // Spreading an undefined policy adds no field, so the update leaves the policy alone unless a
    // test names one.
    store.table('checkout_rules').update(1, { enable_stripe_payments: pays, ...(policy && { policy }) })
  }
  const page = await renderApp(`/${SLUG}/checkout`, { as, now: NOW, timezone: 'America/Toronto', prepare })
  await screen.findByRole('heading', { name: 'Checkout' })
  return page
}

async function introduce(user: UserEvent) {
  await user.type(await screen.findByLabelText(/^Your name/), 'Hannah Weiss')
  await user.type(screen.getByLabelText(/^Your email/), 'hannah@clients.test')
}
/**
 * A string has to match the whole name, so 'Book' does not find the 'Pay & Book' button.
 */
const button = (name: string) => screen.findByRole('button', { name })
const bookings = ({ store }: TestBackend) => store.table('bookings').list()
/**
 * Leaves out checkouts with another status, so a payment page that was given up does not count as
 * a second purchase.
 */
const openCheckouts = ({ store }: TestBackend) =>
  store.table('pending_checkouts').list(({ status }) => status === 'open')
/**
 * Takes Elias's time directly in the table, as if another client had been quicker. A start at
 * 17:00:00 ends at 17:59:00; the replacement needs a start on the full hour, as any other would
 * leave the end equal to the start.
 */
const block = (store: Sandbox['store'], start: string) =>
  store.table('bookings').insert({
    ...({ company_id: 1, status: 'booked', addon_ids: [] } as never as object),
    provider_id: ELIAS,
    service_id: MASSAGE,
    start,
    end: start.replace(':00:00', ':59:00'),
    busy_until: start.replace(':00:00', ':59:00'),
  } as never)

/** What can go wrong with the one request that books or pays; each time the second attempt must do it exactly once. */
const faults: [string, (backend: TestBackend, route: string) => void, RegExp][] = [
  ['no answer', (backend, route) => backend.dropNext(route), /try again/i],
  ['a lost answer', (backend, route) => backend.loseAnswer(route), /try again/i],
  [
    'a success that says nothing',
    (backend, route) => backend.failNext(route, 200, {}),
    /try again|No charge was made/i,
  ],
  ['a broken back end', (backend, route) => backend.failNext(route, 500, {}), /try again/i],
  [
    'a refusal',
    (backend, route) => backend.failNext(route, 409, { error: 'We are closed that day.' }),
    /closed that day/,
  ],
  ['an expired session', (backend, route) => backend.failNext(route, 401, {}), /session has ended, and nothing was/],
]

// Both ways of finishing go through the same tests: booking at once, and opening a payment page.
// The route is the one request that the faults are aimed at.
describe.each([
  ['Book', false, `POST ${SITE}/book`],
  ['Pay & Book', true, `POST ${SITE}/checkout/session`],
])('"%s"', (label, pays, route) => {
  test.each(faults)('after %s nothing is lost, and nothing done twice', async (_, fail, message) => {
    // The tip is there to show that a choice made on the line survives the failure, not only the
    // line itself.
    const { user, backend } = await open([massage({ tip_amount: 10, tip_mode: 'amount' })], { pays })
    await introduce(user)
    // The fault is planned for one request on this route, so the second press below meets a
    // working back end.
    fail(backend, route)
    await user.click(await button(label))
    const alert = await screen.findByText(message)
    // The message may sit deeper inside the alert, so the focus is checked on the alert around it.
    // Without that focus a keyboard or screen reader user could miss that the attempt failed.
    expect(alert.closest('[role=alert]')).toHaveFocus()
    expect(screen.queryByText('Order confirmed')).toBeNull()
    expect(readCart(SLUG)).toMatchObject([{ tip_amount: 10 }])
    expect(screen.getByLabelText(/^Your name/)).toHaveValue('Hannah Weiss')

    await user.click(await button(label))
    if (pays) {
      await waitFor(() => expect(browser.open).toHaveBeenCalledOnce())
      // One open checkout and no booking: before the payment is made, nothing may stand in the
      // calendar.
      expect([openCheckouts(backend).length, bookings(backend).length]).toEqual([1, 0])
    } else {
      expect(await screen.findByRole('heading', { name: 'Order confirmed' })).toHaveFocus()
      // Label and amount touch in the text content because only the layout parts them. The sum is
      // the price of 110 without the tip of 10.
      expect(document.body).toHaveTextContent(/To be paid at the appointments, before taxCA\$110\.00/)
      // After a lost answer the first request had already booked, so a count of 1 shows that the
      // second did not book again. The basket is emptied only now that success is known.
      expect([bookings(backend).length, readCart(SLUG)]).toEqual([1, []])
    }
  })

  // The back end has carried out the first request, and the corrected name makes the second one
  // differ from it. If the two were taken for strangers, the guest's own booking would block the
  // time they ask for.
  test('a guest who corrects their name after a lost answer does not meet their own booking', async () => {
    const { user, backend } = await open([massage()], { pays })
    await introduce(user)
    backend.loseAnswer(route)
    await user.click(await button(label))
    await screen.findByText(/try again/i)
    // Typing goes on at the end of the field, so Weiss becomes Weissmann.
    await user.type(screen.getByLabelText(/^Your name/), 'mann')
    await user.click(await button(label))
    if (pays) {
      await waitFor(() => expect(browser.open).toHaveBeenCalledOnce())
      // A single open checkout, with the corrected name: the earlier one no longer counts.
      expect(openCheckouts(backend)).toMatchObject([{ client_name: 'Hannah Weissmann' }])
    } else {
      expect(await screen.findByRole('heading', { name: 'Order confirmed' })).toBeVisible()
      expect(bookings(backend)).toHaveLength(1)
    }
  })

  test('a slow answer and a double click make one request', async () => {
    const { user, backend } = await open([massage()], { pays })
    await introduce(user)
    // Holds the answer back until release is called, which keeps the page in its waiting state for
    // as long as the test looks at it.
    const release = backend.holdNext(route)
    await user.dblClick(await button(label))
    // Matched as a pattern, so that anything the button adds to its name while it waits does not
    // matter.
    expect(screen.getByRole('button', { name: new RegExp(label) })).toBeDisabled()
    release()
    await waitFor(() => expect(pays ? openCheckouts(backend) : bookings(backend)).toHaveLength(1))
    // Counts requests and not only results, since a back end that recognises repeats would hide a
    // second one.
    expect(backend.seen(route)).toHaveLength(1)
  })

  test('a time that somebody else has taken is changed for another, and all else stays', async () => {
    const addons = [{ id: 7, name: 'Hot stones', base_price: 20 }]
    const { user, backend } = await open([massage({ addons, addon_ids: [7] })], { pays })
    await introduce(user)
    // Must come after open, which clears the bookings. 17:00 UTC is the 12:00 in Toronto that the
    // basket holds.
    block(backend.store, '2026-03-06T17:00:00.000Z')
    await user.click(await button(label))
    expect(await screen.findByText(/no longer available/)).toBeVisible()
    await user.click(await button('Choose another time'))
    const dialog = within(await screen.findByRole('dialog', { name: 'Choose another time for Slow massage' }))
    // The dot accepts any blank before PM, as newer locale data puts a narrow no-break space there
    // instead of a plain one.
    await user.click(await dialog.findByRole('button', { name: /^3:00.PM/ }))
    await user.click(await dialog.findByRole('button', { name: 'Select Elias Berg' }))
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
    // Only the time has moved; the add-on and the provider are those of the old line.
    expect(readCart(SLUG)).toMatchObject([{ date: '2026-03-06', start_time: '15:00', addons, artist_id: ELIAS }])
    expect(screen.queryByText(/no longer available/)).toBeNull()

    // The focus must land on the button again when the dialog is gone, so that Enter alone can
    // finish the purchase.
    await waitFor(() => expect(screen.getByRole('button', { name: label })).toHaveFocus())
    await user.keyboard('{Enter}')
    // The first booking is the one that block inserted, so it is skipped when the guest's own is
    // counted.
    await waitFor(() => expect(pays ? openCheckouts(backend) : bookings(backend).slice(1)).toHaveLength(1))
  })
})

test('the basket and what was typed are there after a reload, and when the browser comes back from the payment page', async () => {
  const { user, backend } = await open([massage()])
  await introduce(user)
  await user.click(await button('Pay & Book'))
  await waitFor(() => expect(browser.open).toHaveBeenCalledOnce())
  // Stays disabled while the browser is on its way to the payment page, or a further press would
  // start another checkout.
  expect(screen.getByRole('button', { name: /Pay & Book/ })).toBeDisabled()
  // Imitates a return through the back button, where the browser restores the page from memory
  // exactly as it was left. Nothing is loaded anew then, so only this event can tell the page to
  // enable its button again.
  window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
  expect(await button('Pay & Book')).toBeEnabled()
  await user.click(await button('Pay & Book'))
  await waitFor(() => expect(browser.open).toHaveBeenCalledTimes(2))
  expect(openCheckouts(backend), 'the earlier payment page is given up').toHaveLength(1)

  cleanup()
  sessionStorage.removeItem('checkout_stripe_session_id')
  // Passes on what storage holds after the unmount, so the basket is found again only if it was
  // kept there.
  await open(readCart(SLUG))
  expect(await screen.findByLabelText(/^Your email/)).toHaveValue('hannah@clients.test')
  expect(screen.getByText(/Slow massage/)).toBeVisible()
})

test('who leaves before the answer still hears that the visit is booked', async () => {
  const { user, backend } = await open([massage()], { pays: false })
  await introduce(user)
  const release = backend.holdNext(`POST ${SITE}/book`)
  await user.click(await button('Book'))
  // Leaving must happen while the request is under way. Without this wait the link could be
  // followed before anything was sent, and the test would prove nothing.
  await waitFor(() => expect(backend.seen(`POST ${SITE}/book`)).toHaveLength(1))
  await user.click(screen.getAllByRole('link', { name: 'Team' })[0] as HTMLElement)
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Checkout' })).toBeNull())
  release()
  // The checkout is no longer on the screen, so the message has to come from an alert outside it.
  expect(await screen.findByRole('alert')).toHaveTextContent('Order confirmed. We sent a confirmation to hannah@')
})

// The counterpart with payment: a late answer must not pull the visitor away from the page they
// have moved on to. As nothing was paid, the basket keeps its line.
test('who leaves before the payment page comes is not led to it', async () => {
  const { user, backend } = await open([massage()])
  await introduce(user)
  const release = backend.holdNext(`POST ${SITE}/checkout/session`)
  await user.click(await button('Pay & Book'))
  await waitFor(() => expect(backend.seen(`POST ${SITE}/checkout/session`)).toHaveLength(1))
  await user.click(screen.getAllByRole('link', { name: 'Team' })[0] as HTMLElement)
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Checkout' })).toBeNull())
  release()
  expect(await screen.findByText(/nothing was booked or charged/)).toBeVisible()
  expect(browser.open).not.toHaveBeenCalled()
  expect(readCart(SLUG)).toHaveLength(1)
})

test('a class booked with the last credit is not paid for as well, after a lost answer and a reload', async () => {
  const seat = massage({ service_id: 12, artist_id: 6, start_time: '07:00', allow_packages: true })
  // Leaves the client exactly one credit for service 12: whatever they owned goes, and one package
  // sold for that service comes in with 1 remaining.
  const prepare = ({ store }: Sandbox) => {
    const owned = store.table('client_packages')
    for (const { id } of owned.list()) owned.remove(id)
    const sold = store.table('service_packages').find(({ service_id }) => service_id === 12)
    owned.insert({ company_id: 1, account_id: 3, package_id: Number(sold?.id), remaining: 1, expires_at: null })
  }
  const { user, backend } = await open([seat], { as: 'client', prepare })
  // The booking is made and uses up the credit, but the page does not hear of it.
  backend.loseAnswer(`POST ${SITE}/book`)
  await user.click(await button('Confirm booking'))
  await screen.findByText(/could not hear whether your booking was made/)

  cleanup()
  // Renders the app again instead of calling open, which would clear the bookings and with them
  // the one that this test is about.
  render(<App />)
  expect(await screen.findByText('Your booking may already have been made')).toBeVisible()
  // With the credit gone the visit looks unpaid, yet the button must still confirm the earlier
  // booking and not ask for money.
  await screen.findByText('No active packages available for this service.')
  await user.click(await button('Confirm booking'))
  expect(await screen.findByRole('heading', { name: 'Order confirmed' })).toBeVisible()
  // One booking and no open checkout: the repeated request found the seat that was already taken
  // with the credit.
  expect([bookings(backend).length, openCheckouts(backend).length]).toEqual([1, 0])
})

test.each([
  ['payments-policy', 500],
  ['company-info', 200],
])(
  'when %s is answered with an empty %i nothing can be bought, and the settings can be asked for again',
  async (name, status) => {
    // An empty object counts as a failure even with status 200, because prices and payment cannot
    // be settled without the settings.
    persistCart(SLUG, [massage()])
    const { user } = await renderApp(`/${SLUG}/checkout`, {
      now: NOW,
      // Planned before the first render, as the settings are requested then. It fails once, so the
      // retry gets a real answer.
      prepare: ({ faults: planned }) => planned.failNext(`GET ${SITE}/${name}`, status, {}),
    })
    const retry = await button('Try again')
    expect(screen.queryByRole('button', { name: /Book/ })).toBeNull()
    await user.click(retry)
    expect(await button('Pay & Book')).toBeVisible()
  },
)

// A hold lasts 15 minutes. Begun at 14:45:01 it ends at 15:00:01, which leaves one second at NOW;
// moving the clock to 15:00:02 puts it in the past.
test('a time that is held no longer leaves the basket, and what was reserved for it is given back', async () => {
  // The stored id stands for a checkout that was begun earlier, so there is something to give back
  // when the line goes.
  sessionStorage.setItem('checkout_pending_checkout_id', '1')
  const { backend } = await open([massage({ hold_started_at: '2026-03-02T14:45:01Z' })])
  expect(await screen.findByRole('timer')).toHaveTextContent('00:01')
  vi.setSystemTime('2026-03-02T15:00:02Z')
  expect(await screen.findByText(/^The hold window expired/)).toBeVisible()
  expect(readCart(SLUG)).toEqual([])
  await waitFor(() => expect(backend.seen(`POST ${SITE}/checkout/cancel`)).toHaveLength(1))
})

// Each row gives a basket, the options, the label that the button must then carry, and fields of
// the one open checkout. Only the listed fields are compared, but array lengths must agree, so two
// empty objects demand exactly two appointments.
test.each([
  ['a deposit', [massage()], { policy: 'deposit' }, 'Pay Deposit & Book', { mode: 'deposit' }],
  [
    'later, with a saved card',
    [massage()],
    { pays: false, policy: 'capture' },
    'Save Card & Book',
    { mode: 'capture' },
  ],
  [
    'a seat in a class',
    [massage({ service_id: 12, artist_id: 6, start_time: '07:00', price: 24 })],
    {},
    'Pay & Book',
    { appointments: [{ service_id: 12 }] },
  ],
  [
    'two services',
    [massage(), massage({ id: 'second', start_time: '14:00' })],
    {},
    'Pay & Book',
    { appointments: [{}, {}] },
  ],
  [
    'a package',
    [packageCartLine({ id: 3, name: 'Five slow hours', service_id: 10, session_qty: 5, price: 495, expires_in: null })],
    {},
    'Pay now',
    { goods: [{ type: 'package' }] },
  ],
] as const)('paying for %s', async (_, lines, options, label, expected) => {
  const { user, backend } = await open([...lines], options)
  await introduce(user)
  await user.click(await button(label))
  await waitFor(() => expect(openCheckouts(backend)).toMatchObject([expected]))
})

test('a price and a length that the business has changed meanwhile are seen before anything is charged', async () => {
  const { user, backend } = await open([massage({ duration: 60 })])
  await introduce(user)
  // Changed after the page has loaded, so the basket still shows 110 and 60 minutes when the
  // button is pressed.
  backend.store.table('services').update(MASSAGE, { base_price: 130, duration: 75 })
  await user.click(await button('Pay & Book'))
  expect(
    await screen.findByText(/now takes 75 minutes instead of 60\. Slow massage now costs CA\$130\.00/),
  ).toBeVisible()
  // The first press only reports the change; it takes a second one, with the new price in view, to
  // go on.
  expect(openCheckouts(backend)).toEqual([])
  await user.click(await button('Pay & Book'))
  // 14690 cents are 130.00 and 13 percent on top, 16.90. The old price of 110 would have come to
  // 12430.
  await waitFor(() => expect(openCheckouts(backend)).toMatchObject([{ total_cents: 146_90 }]))
})

test('an add-on that the business has withdrawn meanwhile is no longer counted on', async () => {
  const { user, backend } = await open([
    massage({ addons: [{ id: 7, name: 'Hot stones', base_price: 20 }], addon_ids: [7] }),
  ])
  await introduce(user)
  // With the add-on of 20 gone, the message names the bare 110.00.
  backend.store.table('service_addons').update(7, { is_active: false })
  await user.click(await button('Pay & Book'))
  expect(await screen.findByText(/Hot stones is no longer offered\. Slow massage now costs CA\$110\.00/)).toBeVisible()
  // Both fields have to be emptied: an id left behind would still ask for the add-on that the line
  // no longer shows.
  expect(readCart(SLUG)).toMatchObject([{ addons: [], addon_ids: [] }])
})

test('a package that holds less by now is seen before it is charged', async () => {
  const { user, backend } = await open([
    packageCartLine({ id: 3, name: 'Five slow hours', service_id: 10, session_qty: 5, price: 495, expires_in: null }),
  ])
  await introduce(user)
  // In April Toronto is four hours behind UTC, so 13:00 reads as 9:00 in the message below.
  const spring = { booking_window_start: '2027-04-01T13:00:00Z', booking_window_timezone: 'America/Toronto' }
  // The price stays at 495, so this shows that a change in what the money buys stops the purchase
  // as well.
  backend.store.table('service_packages').update(3, { session_qty: 4, expires_in: 90, ...spring })
  await user.click(await button('Pay now'))
  await screen.findByText(
    /^Five slow hours now holds 4 sessions of Slow massage\.\sExpires in 90 days\. For visits from Apr 1, 2027, 9:00/,
  )
  expect(openCheckouts(backend)).toEqual([])
  expect(screen.getByText('4 sessions')).toBeVisible()
  await user.click(await button('Pay now'))
  await waitFor(() => expect(openCheckouts(backend)).toHaveLength(1))
})

test('a coupon that the business has withdrawn meanwhile is no longer counted on', async () => {
  const { user, backend } = await open([massage()], { pays: false })
  await introduce(user)
  // The digits are Persian ones. The field has to read them as 10, and the coupon is then shown as
  // SUNRISE10.
  await user.type(screen.getByLabelText('Coupon code'), 'SUNRISE۱۰')
  await user.click(await button('Apply'))
  await screen.findByText('Coupon: SUNRISE10')
  backend.store.table('coupons').update(1, { is_active: false })
  await user.click(await button('Book'))
  // The coupon had taken 11.00 off 110.00. Losing it is reported like a rise in price, and nothing
  // is booked by this press.
  expect(await screen.findByText(/Slow massage now costs CA\$110\.00 instead of CA\$99\.00/)).toBeVisible()
  expect([bookings(backend), screen.queryByText('Coupon: SUNRISE10')]).toEqual([[], null])
})

// Two changes follow one another here, and each costs one press that only reports it.
test('another currency, and another way of paying, is taken up before anything is booked', async () => {
  const { user, backend } = await open([massage()])
  await introduce(user)
  backend.store.table('companies').update(1, { currency: 'USD' })
  await user.click(await button('Pay & Book'))
  expect(await screen.findByText(/^The prices are in USD now, no longer in CAD/)).toBeVisible()
  await screen.findAllByText('$110.00')

  // The press on 'Pay & Book' must not turn silently into a booking to be paid later; the guest
  // has to press the new 'Book' button for that.
  backend.store.table('checkout_rules').update(1, { enable_stripe_payments: false })
  await user.click(await button('Pay & Book'))
  await screen.findByText('This business takes no online payments.')
  await user.click(await button('Book'))
  await waitFor(() => expect(bookings(backend)).toMatchObject([{ payment_status: 'unpaid' }]))
})

test('a phone that was typed for a parcel does not go along with an appointment', async () => {
  // A phone left in storage by an earlier purchase of goods. An appointment shows no delivery
  // form, so the guest would not see that it was sent along.
  localStorage.setItem('checkout_product_delivery_prefill', JSON.stringify({ shipping: { phone: '416 555 0100' } }))
  const { user, backend } = await open([massage()])
  await introduce(user)
  await user.click(await button('Pay & Book'))
  await waitFor(() => expect(browser.open).toHaveBeenCalled())
  expect(backend.seen(`POST ${SITE}/checkout/session`)[0]?.body).not.toHaveProperty('client_phone')
})

test('what a guest has typed for a delivery does not wait for the next guest at the device', async () => {
  const { user } = await open([shampoo])
  await introduce(user)
  await user.click(await button('Pay now'))
  await waitFor(() => expect(browser.open).toHaveBeenCalled())
  // For a guest the delivery details must be gone once the payment page opens; those of a
  // signed-in client are kept, as the shipping test below shows.
  expect(localStorage.getItem('checkout_product_delivery_prefill')).toBeNull()
})

test('what a guest has typed goes with the last line of a basket that is given up', async () => {
  const { user } = await open([shampoo])
  await introduce(user)
  await user.click(await button('Remove Everyday shampoo'))
  // The unmount drops whatever the page held in memory, so a name that showed up afterwards could
  // only come from storage.
  cleanup()
  persistCart(SLUG, [massage()])
  render(<App />)
  expect(await screen.findByLabelText(/^Your name/)).toHaveValue('')
  expect(screen.getByLabelText(/^Your email/)).toHaveValue('')
})

// In the second row the hold began at 15:00 and the clock reads 15:16, one minute past its 15. The
// basket empties by itself there, while the first row removes the line by hand.
test.each([
  ['is emptied', NOW, (user: UserEvent) => button('Remove Slow massage').then(user.click)],
  ['was left until its time ran out', '2026-03-02T15:16:00Z', () => screen.findByText(/^The hold window expired/)],
])('nor does it wait for whoever goes on in the same checkout after the basket %s', async (_case, now, giveUp) => {
  const { user } = await open([massage()])
  await introduce(user)
  cleanup()
  vi.setSystemTime(now)
  render(<App />)
  await giveUp(user)
  // The new line joins while the page stays open, so the fields must have been cleared in memory
  // too. It has no hold, since one begun at NOW would already have run out in the second row.
  act(() => persistCart(SLUG, [massage({ hold_started_at: undefined })]))
  expect(await screen.findByLabelText(/^Your name/)).toHaveValue('')
  expect(screen.getByLabelText(/^Your email/)).toHaveValue('')
})

test('a guest reads what is wrong with the address, that nothing is sent, and is offered no service beside goods', async () => {
  const { user } = await open([shampoo])
  const pay = await button('Pay now')
  // The button's description says why it cannot be pressed, so a screen reader gives the reason
  // together with the button.
  expect(pay).toHaveAccessibleDescription('Please enter your name and email.')
  await user.type(screen.getByLabelText(/^Your name/), 'Hannah Weiss')
  // Without an ending after the domain the address is refused; the next typing adds .test to it
  // and makes it complete.
  await user.type(screen.getByLabelText(/^Your email/), 'hannah@clients')
  expect(pay).toHaveAccessibleDescription(/^Please check your email address/)
  await user.type(screen.getByLabelText(/^Your email/), '.test')
  expect(pay).toBeEnabled()
  expect(await screen.findByText('Nothing is sent: you collect it at the business.')).toBeVisible()
  expect(screen.queryByRole('button', { name: 'Add Another Service' })).toBeNull()
})

test('a product that has left the shop meanwhile is named', async () => {
  const { user, backend } = await open([shampoo, productCartLine({ id: 8, name: 'Harbour candle', price: 29 })])
  await introduce(user)
  // Only the candle goes, so the message has to name it among two products.
  backend.store.table('products').remove(8)
  await user.click(await button('Pay now'))
  expect(await screen.findByText(/^Harbour candle is no longer sold/)).toBeVisible()
})

test('a client signs in at the checkout, and a package credit then pays', async () => {
  const { user, backend } = await open([massage({ allow_packages: true })])
  // Inserted once the page is open, while the visitor is still a guest. It belongs to account 3,
  // so it comes into play with the login.
  backend.store
    .table('client_packages')
    .insert({ company_id: 1, account_id: 3, package_id: 3, remaining: 2, expires_at: null })
  expect(screen.getByText('Prepaid sessions? Log in below to use them.')).toBeVisible()
  await user.click(await button('Already have an account? Log in'))
  const dialog = within(await screen.findByRole('dialog', { name: 'Client Login' }))
  await user.type(dialog.getByLabelText(/^Email/), 'client@demo.test')
  await user.type(dialog.getByLabelText(/^Password/), 'demo-password')
  // Set up before the login, because the packages are requested right after it and the loading
  // state would otherwise pass too quickly to be seen.
  const release = backend.holdNext('GET /me/packages')
  await user.click(dialog.getByRole('button', { name: 'Login' }))
  await screen.findByText('Loading packages…')
  // While the credits are unknown nothing can be paid, or the client might pay for a visit that a
  // package covers.
  expect(screen.getByRole('button', { name: /Pay & Book/ })).toBeDisabled()
  release()

  expect(await screen.findByText('Package applied. Service price covered.')).toBeVisible()
  expect(screen.queryByText(/^Prepaid sessions/)).toBeNull()
  await user.click(await button('Confirm booking'))
  expect(await screen.findByText('Slow massage with Elias Berg')).toBeVisible()
  // The booking belongs to the account that signed in halfway, not to a guest.
  expect(bookings(backend)).toMatchObject([{ payment_status: 'covered_by_package', account_id: 3 }])
  expect(localStorage.getItem('clientToken')).toBe(localStorage.getItem('token'))
})

describe('products', () => {
  const choose = async (user: UserEvent, field: string, option: string | RegExp) => {
    // Matches the beginning of the name only, as a label may go on with a mark for required
    // fields.
    await user.click(await screen.findByRole('combobox', { name: new RegExp(`^${field}`) }))
    await user.click(await screen.findByRole('option', { name: option }))
  }

  test('are shipped for the live rate that the client chose, and the address is remembered until the sign-out', async () => {
    const { user, backend } = await open([shampoo], { as: 'client' })
    // A line that breaks once does not make the shipping free.
    backend.dropNext(`POST ${SITE}/shipping/rates`)
    await choose(user, 'Delivery method', 'Shipping')
    expect(await screen.findByLabelText('Full name *')).toHaveValue('Clara Novak')
    expect(screen.getByText('Address line 1 is required for shipping.')).toBeVisible()
    expect(await button('Pay now')).toBeDisabled()
    await user.type(screen.getByLabelText(/^Address line 1/), '12 Maple Street')
    await user.type(screen.getByLabelText(/^City/), 'Toronto')
    await user.type(screen.getByLabelText(/^State/), 'ON')
    await choose(user, 'Country', 'Canada')
    // One character short of a Canadian postal code. The 6 typed below completes it to M5V 2T6.
    await user.type(screen.getByLabelText(/^Postal/), 'M5V 2T')
    expect(screen.getByText('Enter a valid Canadian postal code.')).toBeVisible()
    await user.type(screen.getByLabelText(/^Postal/), '6')
    expect(await button('Pay now')).toBeDisabled()
    await choose(user, 'Shipping option', /Express/)
    // 48.00 for the goods and 20.20 for the express rate, the same 2020 cents that the checkout
    // must carry.
    expect(screen.getByText(/^Total:/)).toHaveTextContent('CA$68.20')
    await user.click(await button('Pay now'))
    await waitFor(() =>
      expect(openCheckouts(backend)).toMatchObject([{ shipping_cents: 2020, shipping: { city: 'Toronto' } }]),
    )
    // The dropped request and its repeat. More would mean that rates were also asked for with an
    // unfinished address.
    expect(backend.seen(`POST ${SITE}/shipping/rates`)).toHaveLength(2)
    expect(localStorage.getItem('checkout_product_delivery_prefill')).toContain('12 Maple Street')
  })

  test('go out without a live rate where there is none, and none is charged', async () => {
    const { user, backend } = await open([shampoo], { as: 'client' })
    // Nor does a server that fails once tell that there is none.
    backend.failNext(`POST ${SITE}/shipping/rates`)
    await choose(user, 'Delivery method', 'Local delivery')
    // The pattern takes the label that begins with the word but does not end in 'optional)', so a
    // second, optional address line is not filled by mistake.
    for (const [label, text] of Object.entries({
      Address: '1 Ice Road',
      City: 'Iqaluit',
      State: 'NU',
      Postal: 'X0A 0H0',
    }))
      await user.type(await screen.findByLabelText(new RegExp(`^${label}.*(?<!optional\\))$`)), text)
    await choose(user, 'Country', 'Canada')
    expect(await screen.findByText(/We will confirm the shipping cost by e-mail/)).toBeVisible()
    // Still the bare 48.00: a missing rate adds nothing to the total, and the notes around it say
    // that shipping is yet to be settled.
    expect(screen.getByText(/^Total:/)).toHaveTextContent('CA$48.00')
    expect(screen.getByText(/^Shipping is not included/)).toBeVisible()
    expect(await button('Pay now')).toBeEnabled()
  })

  test('that are downloads are not delivered anywhere', async () => {
    // The override without any method would stop a product that has to be delivered, as the next
    // test shows. A download needs no method, so it must pass.
    const { user, backend } = await open([{ ...shampoo, is_digital: true, delivery_methods_override_enabled: true }])
    await introduce(user)
    expect(screen.getByText('Digital')).toBeVisible()
    expect(screen.queryByRole('combobox', { name: /Delivery method/ })).toBeNull()
    await user.click(await button('Pay now'))
    await waitFor(() => expect(openCheckouts(backend)).toMatchObject([{ delivery_method: null, goods: [{ id: 1 }] }]))
  })

  test('that cannot be delivered at all cannot be bought', async () => {
    // The override is switched on but names no method, which leaves none to choose from.
    await open([{ ...shampoo, delivery_methods_override_enabled: true }], { as: 'client' })
    expect(await screen.findByText('No delivery methods are currently available for these products.')).toBeVisible()
    expect(await button('Pay now')).toBeDisabled()
  })
})

test('a code that stands in its field is never passed over', async () => {
  const { user, backend } = await open([massage()])
  await introduce(user)
  // Typed but not applied. Paying without it would charge the full price to someone who believes
  // the code counts.
  await user.type(screen.getByLabelText('Coupon code'), 'NONE')
  await user.click(await button('Pay & Book'))
  expect(await screen.findByText(/^This code cannot be used. Nothing was booked yet/)).toBeVisible()
  expect(browser.open).not.toHaveBeenCalled()

  await user.clear(screen.getByLabelText('Coupon code'))
  await user.type(screen.getByLabelText('Coupon code'), 'SUNRISE10')
  await user.click(await button('Pay & Book'))
  await waitFor(() => expect(browser.open).toHaveBeenCalledOnce())
  // The list has one entry, so the press with the refused code sent no session request. The second
  // press took the code along without 'Apply' being used.
  expect(backend.seen(`POST ${SITE}/checkout/session`)).toMatchObject([
    { body: { items: [{ coupon_code: 'SUNRISE10' }] } },
  ])
})

test('a code counts for the service that joins later, too', async () => {
  const { user } = await open([massage()])
  await user.type(await screen.findByLabelText('Coupon code'), 'SUNRISE10')
  await user.click(await button('Apply'))
  await screen.findByText('Coupon: SUNRISE10')
  expect(await screen.findByRole('alert')).toHaveTextContent('Coupon SUNRISE10 is applied')
  // The focus comes back to the button once the code is applied, so a keyboard user keeps their
  // place.
  await waitFor(async () => expect(await button('Apply')).toHaveFocus())
  // The basket changes from outside the page, and the coupon must reach the new line without being
  // entered again.
  act(() => persistCart(SLUG, [...readCart(SLUG), massage({ id: 'later', start_time: '14:00' })]))
  await waitFor(() => expect(screen.getAllByText('Coupon: SUNRISE10')).toHaveLength(2))
})

test('the code of a link waits through a purchase of products, and is applied to services by itself', async () => {
  // The code is put where one from a link waits. It must not be used up by a purchase that it
  // cannot count for.
  sessionStorage.setItem('preselected_coupon', 'SUNRISE10')
  await open([shampoo])
  expect(await screen.findByText(/^Coupon SUNRISE10 counts only for services/)).toBeVisible()
  expect(screen.queryByLabelText('Coupon code')).toBeNull()
  cleanup()
  await open([massage()])
  expect(await screen.findByText('Coupon: SUNRISE10')).toBeVisible()
})

test('a tip is read with either decimal sign, and asked about when it is above the price', async () => {
  const { user } = await open([massage()])
  await introduce(user)
  await user.click(await button('Custom CAD'))
  const tip = screen.getByLabelText('Custom tip (CAD)')
  await user.type(tip, '12,50')
  // The comma is read as the decimal sign: 12,50 becomes 12.5 and not 1250.
  expect(readCart(SLUG)).toMatchObject([{ tip_amount: 12.5 }])
  // The field now holds 12,50x, which is no amount. The press leads back to the field instead of
  // charging some other tip.
  await user.type(tip, 'x')
  await user.click(await button('Pay & Book'))
  expect(tip).toHaveFocus()
  await user.clear(tip)
  // 1250 is what 12,50 becomes when the sign is forgotten. It is far above the price of 110, so
  // the page asks first and opens no payment page.
  await user.type(tip, '1250')
  await user.click(await button('Pay & Book'))
  await user.click(await button('Change the tip'))
  expect(browser.open).not.toHaveBeenCalled()
})
