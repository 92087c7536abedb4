/*
 * Tests booking from the outside: requests go to a complete sandbox, and results are read from its
 * answers, its store and its outbox. Each test opens a sandbox with a clock that it can move, so
 * expiry and cancellation limits are reached without waiting. Times are first asked for and then
 * booked, which keeps the tests free of fixed opening hours. The second half drives the payment
 * page by pressing its buttons and checks what that leaves behind.
 */
import { describe, expect, test } from 'vitest'
import type { PublicAvailabilitySlot } from '@/booking/shared/slot_picker/slotRules'
import { SUNRISE_ID } from '../business/companies'
import { issueToken } from '../core/session'
import { createSandbox, type Sandbox } from '../createSandbox'

/**
 * These ids, and the prices expected further down, come from the sandbox's starting data and have
 * to change with it.
 */
const HAIRCUT = 1
const FREE_TALK = 7
const FACIAL = 8
const PILATES = 12
const MAYA = 1
const SOFIA = 3
const AMIRA = 4
const JUN = 5
const PRIYA = 6
const SCALP_MASSAGE = 1
const SITE = '/public/sunrise-studio'
const guest = { client_name: 'Vera Guest', client_email: 'vera@guests.test' }

function open(now = '2026-03-02T15:00:00Z') {
  // An object rather than a number, because the sandbox reads it through a function: setting
  // clock.now in a test changes the time for the running sandbox.
  const clock = { now: Date.parse(now) }
  const sandbox = createSandbox({ now: () => clock.now })
  const ask = async (path: string, body?: unknown, headers: Record<string, string> = {}) => {
    // The body decides the method: leaving it out sends a GET, while an empty object sends a POST,
    // as the cancel calls do.
    const init = body === undefined ? {} : { method: 'POST', body: JSON.stringify(body) }
    const answer = await sandbox.fetch(new Request(`http://sandbox${path}`, { ...init, headers }))
    // An answer that is not JSON gives a null body instead of failing the test here.
    return { status: answer.status, body: await answer.json().catch(() => null) }
  }
  const times = async (service_id: number, artist_id: number, date: string): Promise<PublicAvailabilitySlot[]> => {
    const query = new URLSearchParams({ service_id: String(service_id), artist_id: String(artist_id), date })
    return (await ask(`${SITE}/availability?${query}`)).body.slots
  }
  // Builds the part of a request that names a time. If the day has no slots, date and start_time
  // are undefined, and the test fails later at its own expectations.
  const first = async (service_id: number, artist_id: number, date: string) => {
    const [slot] = await times(service_id, artist_id, date)
    return { service_id, artist_id, date: slot?.date, start_time: slot?.start_time }
  }
  /** Presses a button of the payment page. */
  const press = async (url: string, action: string) => {
    const form = new URLSearchParams({ action })
    const answer = await sandbox.fetch(new Request(url, { method: 'POST', body: form }))
    // A redirect gives its target and anything else gives the page's text, so tests can compare an
    // address or look for a message.
    return answer.headers.get('Location') ?? (await answer.text())
  }
  return { ...sandbox, clock, ask, times, first, press }
}

/**
 * Signs a client in without the login form, by issuing a token for the stored account.
 */
const clientToken = (sandbox: Sandbox, address = 'client@demo.test') => {
  const client = sandbox.store.table('accounts').find(({ email }) => email === address)
  return { Authorization: `Bearer ${issueToken(client as never, sandbox)}` }
}

test('the studio opens at the same time of day before and after its clocks change', async () => {
  const { times } = open('2026-02-27T15:00:00Z')
  // The two Sundays lie on either side of the change: the first is still in winter time, and the
  // clocks go forward on the second.
  const openings = await Promise.all(['2026-03-01', '2026-03-08'].map((date) => times(FACIAL, AMIRA, date)))
  // Each slot is reduced to its UTC date and the hours between UTC and local time. A slot at 10:00
  // that starts at 15:00 UTC gives 5, and after the change the same hour gives 4.
  const zones = openings.flat().map(({ start_time, start_utc }) => {
    const utcHour = Number(start_utc?.slice(11, 13))
    return [start_utc?.slice(0, 10), utcHour - Number(start_time?.slice(0, 2))].join(' ')
  })
  // One value per day shows that all slots of a day use the same offset.
  expect(new Set(zones)).toEqual(new Set(['2026-03-01 5', '2026-03-08 4']))
})

test('a time that was booked is offered to nobody else, and the refusal says what stands in the way', async () => {
  const { ask, times, first, outbox } = open()
  const wanted = await first(FREE_TALK, MAYA, '2026-03-04')
  const booked = await ask(`${SITE}/book`, { ...wanted, ...guest })
  expect(booked).toMatchObject({ status: 201, body: { success: true, start_time: wanted.start_time } })
  // The time has to be gone from the list as well, not only refused when booked.
  expect((await times(FREE_TALK, MAYA, '2026-03-04')).map(({ start_time }) => start_time)).not.toContain(
    wanted.start_time,
  )

  const [mail] = outbox.to(guest.client_email)
  expect(mail?.links.map(({ label }) => label)).toEqual(['See your booking', 'Choose another time', 'Cancel'])
  // Sends the same time through the batch path, which has to see a booking made through the single
  // one.
  const again = await ask(`${SITE}/book-batch`, { ...guest, items: [wanted] })
  expect(again).toMatchObject({
    status: 409,
    body: { conflicts: [{ source: 'booking', busy_start_local: `2026-03-04 ${wanted.start_time}` }] },
  })
})

test('a request that arrives twice with its key books once', async () => {
  const { ask, first, store } = open()
  const body = { ...(await first(FREE_TALK, MAYA, '2026-03-04')), ...guest }
  const key = { 'Idempotency-Key': 'a-key' }
  // The second request starts only after the first is answered, so this covers a repeat and not
  // two at once.
  const answers = [await ask(`${SITE}/book`, body, key), await ask(`${SITE}/book`, body, key)]
  // The whole answer is compared, so the repeat returns the first booking and not just another
  // success.
  expect(answers[0]).toEqual(answers[1])
  expect(store.table('bookings').list(({ client_email }) => client_email === guest.client_email)).toHaveLength(1)
  // A key belongs to its exact body; a different name under the same key is an error, not a
  // repeat.
  expect(await ask(`${SITE}/book`, { ...body, client_name: 'Other' }, key)).toMatchObject({ status: 422 })
})

test('a class takes clients until its mats are gone', async () => {
  const { ask, times, store } = open()
  // The class is booked directly here, without a payment page, so online payment is switched off.
  store.table('checkout_rules').update(SUNRISE_ID, { enable_stripe_payments: false })
  const [lesson] = await times(PILATES, PRIYA, '2026-03-05')
  const item = { service_id: PILATES, artist_id: PRIYA, date: '2026-03-05', start_time: lesson?.start_time }
  const items = Array.from({ length: Number(lesson?.seats_left) }, () => item)
  // One item more than there are seats refuses the whole order. The next line fills every seat,
  // which proves that the refused order took none.
  expect(await ask(`${SITE}/book-batch`, { ...guest, items: [...items, item] })).toMatchObject({ status: 409 })
  expect(await ask(`${SITE}/book-batch`, { ...guest, items })).toMatchObject({ status: 201 })
  // A full class stays in the list with no seats, while a single visit disappears.
  expect((await times(PILATES, PRIYA, '2026-03-05'))[0]).toMatchObject({ seats_left: 0, type: 'booked' })
})

test('nobody gives a class while they have a visit', async () => {
  const { ask, first, store } = open()
  // Maya needs both services, since the test is about one person's time being shared between them.
  store.table('staff').update(MAYA, { service_ids: [FREE_TALK, PILATES] })
  const lesson = await first(PILATES, MAYA, '2026-03-04')
  // The service id comes last and replaces the class in the spread, so a visit is booked at the
  // time of the class.
  expect(await ask(`${SITE}/book`, { ...lesson, ...guest, service_id: FREE_TALK })).toMatchObject({ status: 201 })
  expect((await first(PILATES, MAYA, '2026-03-04')).start_time).not.toBe(lesson.start_time)
  // The list no longer offers this time, and asking for it directly must fail too.
  expect(await ask(`${SITE}/book`, { ...lesson, ...guest })).toMatchObject({ status: 409 })
})

test('the last use of a coupon counts for every service of its order', async () => {
  const { ask, first, store } = open()
  store.table('checkout_rules').update(SUNRISE_ID, { enable_stripe_payments: false })
  // Only one use is allowed, and both services of the order carry the code.
  store.table('coupons').update(1, { code: 'ONCE', max_uses: 1 })
  const items = [await first(HAIRCUT, JUN, '2026-03-05'), await first(FACIAL, AMIRA, '2026-03-05')]
  await ask(`${SITE}/book-batch`, { ...guest, items: items.map((item) => ({ ...item, coupon_code: 'ONCE' })) })
  const booked = store.table('bookings').list(({ client_email }) => client_email === guest.client_email)
  // Both get their ten percent, 6.80 of 68 and 9.50 of 95, although the coupon allows a single
  // use.
  expect(booked.map(({ discount }) => discount)).toEqual([6.8, 9.5])
  // The order has counted once, not once per service.
  expect(store.table('coupons').get(1)?.used_count).toBe(1)
})

test('the links of a booking move it and cancel it, until it is too late', async () => {
  const { ask, first, clock } = open()
  const { body: made } = await ask(`${SITE}/book`, { ...(await first(FREE_TALK, MAYA, '2026-03-04')), ...guest })
  const path = `${SITE}/appointment/${made.appointment_id}`
  const token = `token=${made.cancel_token}`
  // The new time is two days later, which leaves room to test the limit on both sides.
  const { date, start_time } = await first(FREE_TALK, MAYA, '2026-03-06')
  expect(await ask(`${path}/reschedule?${token}`, { date, start_time })).toMatchObject({ status: 200 })
  expect(await ask(`${path}?${token}`)).toMatchObject({ body: { appointment: { date, start_time, status: 'booked' } } })
  // A wrong token answers like an unknown booking.
  expect(await ask(`${path}?token=guess`)).toMatchObject({ status: 404 })
  // This address has no company in its path, so the answer has to say which site the booking
  // belongs to.
  const verify = `/public/postservice/verify?appointment_id=${made.appointment_id}&action=cancel`
  expect(await ask(`${verify}&${token}`)).toMatchObject({ body: { ok: true, slug: 'sunrise-studio' } })

  // The visit is now on 6 March, so this moment falls inside the 24 hours that the policy message
  // names.
  clock.now = Date.parse('2026-03-05T20:00:00Z')
  expect(await ask(`${path}/cancel?${token}`, {})).toMatchObject({
    status: 403,
    body: { policy_message: expect.stringMatching(/24 hours/) },
  })
  // The clock goes back to two days before the visit, where cancelling is allowed again.
  clock.now = Date.parse('2026-03-04T12:00:00Z')
  expect(await ask(`${path}/cancel?${token}`, {})).toMatchObject({ status: 200 })
  // A cancelled visit cannot be cancelled a second time.
  expect(await ask(`${path}/cancel?${token}`, {})).toMatchObject({ status: 409 })
})

test('a cancelled visit gives back what a card has paid; cash waits at the desk', async () => {
  const sandbox = open()
  const bookings = sandbox.store.table('bookings')
  const manager = sandbox.store.table('accounts').find(({ email }) => email === 'manager@demo.test')
  // Marking a visit as paid is work for the desk, so it needs a manager's token and the company
  // that the manager is acting for.
  const atDesk = {
    'Content-Type': 'application/json',
    Authorization: `Bearer ${issueToken(manager as never, sandbox)}`,
    'X-Company-Id': String(SUNRISE_ID),
  }
  // Picks an existing visit by its payment state. Free ones are left out because there would be
  // nothing to give back.
  const coming = (payment: string) =>
    bookings.find(
      ({ client_email, status, payment_status, price }) =>
        client_email === 'client@demo.test' && status === 'booked' && payment_status === payment && price > 0,
    )
  const cancel = async (visit: ReturnType<typeof coming>) =>
    (await sandbox.ask(`${SITE}/appointment/${visit?.id}/cancel?token=${visit?.token}`, {})).body.message

  const byCard = coming('deposit_paid')
  expect(await cancel(byCard)).toMatch(/^We are refunding CA\$43\.50/)
  // The refund brings paid back to 0 and changes the payment status as well.
  expect(bookings.get(byCard?.id)).toMatchObject({ paid: 0, payment_status: 'refunded' })

  const inCash = coming('unpaid')
  // The cash has to be recorded first; otherwise the visit would be cancelled unpaid and the
  // message could not name an amount.
  await sandbox.ask(`/api/manager/bookings/${inCash?.id}/mark-paid`, { method: 'cash' }, atDesk)
  expect(await cancel(inCash)).toMatch(/^You paid CA\$110\.00 at our front desk/)
  // Cancelling leaves the recorded cash alone, since the money is returned by people and not by
  // the card service.
  expect(bookings.get(inCash?.id)).toMatchObject({ paid: 110, payment_status: 'paid' })
})

describe('the payment page', () => {
  // Opens a payment page for one discounted facial with a tip and stops before paying. The
  // returned functions look things up anew on each call, so a test can compare before and after.
  async function checkOut(mode = 'pay', now?: string) {
    const sandbox = open(now)
    const wanted = await sandbox.first(FACIAL, AMIRA, '2026-03-04')
    const items = [{ type: 'service', ...wanted, tip_amount: 10, coupon_code: 'SUNRISE10' }]
    const { body } = await sandbox.ask(`${SITE}/checkout/session`, { items, policy: { mode }, ...guest })
    const status = async () => (await sandbox.ask(`${SITE}/checkout-session/${body.id}`)).body
    const bookings = () =>
      sandbox.store.table('bookings').list(({ client_email }) => client_email === guest.client_email)
    // The time is free when it is the first one offered again; while it is held, a later one takes
    // its place.
    const isFree = async () => (await sandbox.first(FACIAL, AMIRA, '2026-03-04')).start_time === wanted.start_time
    return { ...sandbox, session: body, status, bookings, isFree }
  }

  // The facial costs 95, less 9.50, plus 11.12 tax and a tip of 10, which makes 106.62. The
  // deposit is 28.99 and the whole tip, and a card that is only kept on file brings in nothing.
  test.each([
    ['pay', 'paid', 106.62, true],
    ['deposit', 'deposit_paid', 38.99, true],
    ['capture', 'card_on_file', 0, false],
  ])('in the mode %s', async (mode, payment_status, paid, isPaid) => {
    const { session, press, status, bookings, isFree } = await checkOut(mode)
    // The time is already held while there is no booking yet, as the next line shows.
    expect(await isFree()).toBe(false)
    expect([await status(), bookings()]).toMatchObject([{ paid: false, payment_status: 'unpaid' }, []])
    expect(await press(session.url, 'pay')).toBe(
      `http://localhost:3000/sunrise-studio/checkout/return?session_id=${session.id}`,
    )
    // Pressing twice must not book twice; the list below has to hold exactly one visit.
    await press(session.url, 'pay')
    expect(bookings()).toMatchObject([{ payment_status, paid, discount: 9.5, tip: 10 }])
    // Complete and paid are separate: a card on file completes the session without any payment.
    expect(await status()).toMatchObject({ paid: isPaid, status: 'complete' })
  })

  test('a guest who opens an account later sees what was paid before', async () => {
    const sandbox = await checkOut()
    const { ask, press, session, bookings } = sandbox
    await press(session.url, 'pay')
    const account = { email: guest.client_email, password: 'Long-enough-1', role: 'client' }
    // The account is opened after paying, with the same email address as the guest used, and that
    // is what connects the two.
    await ask('/register', { ...account, first_name: 'Vera', last_name: 'Guest', agreed_to_terms: true })
    const payments = `/api/payments/list/${bookings()[0]?.id}`
    const { body } = await ask(payments, undefined, clientToken(sandbox, guest.client_email))
    // The tip is listed apart from the service: 85.50 with 11.12 tax, and then 10.
    expect(body.transactions).toMatchObject([{ amount: 96.62 }, { amount: 10 }])
    // Another client gets 404 for these payments.
    expect(await ask(payments, undefined, clientToken(sandbox))).toMatchObject({ status: 404 })
  })

  test('a refused card leaves everything as it was; who goes back frees the time', async () => {
    const { session, press, ask, bookings, isFree } = await checkOut()
    // The refusal stays on the page as text instead of redirecting, so the client can try another
    // card.
    expect(await press(session.url, 'refuse')).toContain('Your card was declined.')
    expect(await press(session.url, 'cancel')).toBe('http://localhost:3000/sunrise-studio/basket?canceled=1')
    const release = { pending_checkout_id: String(session.pending_checkout_id) }
    // Going back only leads to the basket; this separate call is what the test uses to give the
    // time up.
    expect(await ask(`${SITE}/checkout/cancel`, release)).toMatchObject({ body: { released: true } })
    expect([bookings(), await isFree()]).toEqual([[], true])
    // A page left open in another tab can no longer take money after the release.
    expect(await press(session.url, 'pay')).toContain('has expired')
  })

  test('a payment page takes no money for a time that is no longer held', async () => {
    const { session, press, clock, bookings, isFree } = await checkOut()
    // Just over half an hour is enough for the hold to run out.
    clock.now += 31 * 60_000
    expect(await isFree()).toBe(true)
    // The expired page refuses by itself, with no release sent beforehand.
    expect(await press(session.url, 'pay')).toContain('has expired')
    expect(bookings()).toEqual([])
  })

  test('a slow payment comes in after the client is back, and can no longer be released', async () => {
    const { session, press, ask, clock, status, bookings } = await checkOut()
    // The client returns at once while the money is still on its way.
    await press(session.url, 'slow')
    const release = { pending_checkout_id: session.pending_checkout_id }
    // The session is complete but not yet paid, which is why the release below has to be refused.
    expect(await status()).toMatchObject({ paid: false, status: 'complete' })
    expect(await ask(`${SITE}/checkout/cancel`, release)).toMatchObject({ body: { released: false } })
    // Five seconds later the payment has come in, and the booking appears without another press.
    clock.now += 5000
    expect(await ask(`${SITE}/checkout/cancel`, release)).toMatchObject({ body: { released: false } })
    expect([await status(), bookings()]).toMatchObject([{ paid: true }, [{ payment_status: 'paid' }]])
  })

  test('a visit keeps the tax and the add-on prices that its client was asked for', async () => {
    const { ask, press, first, store } = open()
    const times = [await first(HAIRCUT, JUN, '2026-03-04'), await first(HAIRCUT, SOFIA, '2026-03-06')]
    const items = times.map((wanted) => ({ type: 'service', ...wanted, addon_ids: [SCALP_MASSAGE] }))
    const { body } = await ask(`${SITE}/checkout/session`, { items, policy: { mode: 'pay' }, ...guest })
    // Both changes fall between opening the page and paying, so the booking shows whether it uses
    // the agreed amounts or the new ones.
    store.table('companies').update(SUNRISE_ID, { prices_include_tax: true })
    store.table('service_addons').update(SCALP_MASSAGE, { base_price: 20 })
    await press(body.url, 'pay')

    const visit = store.table('bookings').find(({ client_email }) => client_email === guest.client_email)
    // The cut at 68 and the massage at 15 make 83; 13 percent is 10.79, and 93.79 in all. With the
    // new settings the add-on would cost 20 and no tax would be added.
    expect(visit).toMatchObject({ price: 83, service_price: 68, tax: 10.79, paid: 93.79 })
    const confirmation = await ask(`${SITE}/appointment/${visit?.id}?token=${visit?.token}`)
    // The confirmation shows the add-on at its old price too, so it is read from the booking and
    // not from the current list.
    expect(confirmation.body.services[0].addons).toEqual([{ id: SCALP_MASSAGE, name: 'Scalp massage', price: 15 }])
  })

  test('sells products from stock and packages to signed-in clients', async () => {
    const sandbox = open()
    const { ask, press, store } = sandbox
    // Pays only when the answer holds a payment address, so a refused item can go through the same
    // helper.
    const buy = async (item: object) => {
      const answer = await ask(`${SITE}/checkout/session`, { items: [item], ...guest }, clientToken(sandbox))
      if (answer.body.url) await press(answer.body.url, 'pay')
      return answer
    }
    // Two are in stock. Asking for three fails and takes nothing, because the next purchase still
    // gets both.
    expect(await buy({ type: 'product', product_id: 3, quantity: 3 })).toMatchObject({ status: 409 })
    const { body } = await buy({ type: 'product', product_id: 3, quantity: 2 })
    expect(store.table('products').get(3)?.qty_on_hand).toBe(0)
    // Two brushes at 48 each make 96.
    const order = { items: [{ name: 'Boar brush', quantity: 2, total_price: 96 }], payment_status: 'paid' }
    expect(await ask(`${SITE}/checkout-session/${body.id}`)).toMatchObject({ body: { product_order: order } })

    await buy({ type: 'package', package_template_id: 3, quantity: 1 })
    const { body: packages } = await ask('/me/packages', undefined, clientToken(sandbox))
    // The package just bought is the last in the list, with all five credits unused and no end
    // date.
    expect(packages.at(-1)).toMatchObject({ remaining: 5, template: { service_id: 10 }, expires_at: null })
  })
})
