/*
 * Makes sure that nobody books or pays twice, whatever happens between the browser and the back
 * end: Back and reload, a lost answer, a copied tab, a payment that never reported back, or two
 * tabs at once. The tests fill a basket or book directly, disturb one step through routes or a
 * second tab, and then count what is left: mails to a fresh address, sessions that were paid, or
 * confirmations sent. Helpers above the tests cover the shared steps, and each disturbance has to
 * be in place before the click that it is meant to hit.
 */
import { expect, type Page, test } from '@playwright/test'
import { copyTab, freeTime, hold, massage, SITE, sessionOf, statusOf, talk } from './basket'
import { enterAsClient } from './enterAsClient'
import { expectSound } from './expectSound'
import { mailsTo } from './mailsTo'

// Pages for programs have no card form.
test.use({
  userAgent: 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0 Safari/537.36',
})

/**
 * Playwright ignores exact when the name is a pattern, so a pattern needs its own anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const confirmed = (page: Page) => page.getByRole('heading', { name: 'Order confirmed' })

/**
 * The address is made from the test's id and the time and handed back, so that bookings can be
 * counted by it later.
 */
async function introduce(page: Page): Promise<string> {
  const email = `${test.info().testId}-${Date.now()}@journeys.test`
  await page.getByLabel('Your name').fill('Hannah Weiss')
  await page.getByLabel('Your email').fill(email)
  return email
}

async function openPaymentPage(page: Page) {
  await button(page, 'Pay & Book').click()
  await expect(page.getByText('Due today')).toBeVisible()
}

/**
 * Counts mails in place of bookings, which works only with an address that nothing else writes to.
 */
async function bookingsOf(page: Page, email: string): Promise<number> {
  return (await mailsTo(page, email)).length
}

/** The next booking is carried out, and its answer never arrives. */
async function loseBookingAnswer(page: Page) {
  // Lasts for one request. The booking must really have been made, hence the 201, before the
  // connection is broken; a repeat gets its answer.
  await page.route(
    `${process.env.SANDBOX_URL}/public/*/book`,
    async (route) => {
      expect((await route.fetch()).status()).toBe(201)
      await route.abort()
    },
    { times: 1 },
  )
}

test('what was paid in the wizard comes back neither with Back nor with a reload', async ({ page }) => {
  const { date, start_time } = await freeTime(page, 6)
  await page.goto(
    `${SITE}/book?service_id=${massage.service_id}&artist_id=${massage.artist_id}&date=${date}&start_time=${start_time}`,
  )
  await button(page, 'Confirm & Continue').click()
  await introduce(page)
  await openPaymentPage(page)
  await button(page, /^Pay CA/).click()
  await expect(confirmed(page)).toBeVisible()

  // Runs after going back, after a reload and after confirming the same time once more, since any
  // of these could put the paid time into the basket again.
  const expectNothingToPay = async () => {
    await expect(page.getByText(/^You have already booked this time/)).toBeVisible()
    await expect(page.getByText('Your cart is empty.')).toBeVisible()
  }
  await page.goBack()
  await page.goBack()
  await expectNothingToPay()
  await page.reload()
  await expectNothingToPay()
  await page.goBack()
  await button(page, 'Confirm & Continue').click()
  await expectNothingToPay()
})

test('a booking with the last credit whose answer got lost is completed after a reload, not paid for', async ({
  page,
}) => {
  await enterAsClient(page)
  const yoga = {
    service_id: 12,
    service_name: 'Yoga',
    artist_id: 6,
    artist_name: 'Teacher',
    price: 22,
    allow_packages: true,
  }
  await hold(page, 6, yoga)
  await page.goto(`${SITE}/checkout`)
  // Collects the key of every POST to a public path, and a missing one as undefined, which the
  // comparison at the end would refuse.
  const keys: unknown[] = []
  page.on(
    'request',
    (request) =>
      request.method() === 'POST' &&
      request.url().includes('/public/') &&
      keys.push(request.headers()['idempotency-key']),
  )
  await loseBookingAnswer(page)
  await button(page, 'Confirm booking').click()
  await expect(page.getByText(/^We could not hear whether/)).toBeVisible()

  // The real request still goes out, but the page is told that no packages are left, as if the
  // booking had already used the last credit.
  await page.route('**/me/packages', async (route) => route.fulfill({ response: await route.fetch(), json: [] }))
  await page.reload()
  await expect(page.getByText('No active packages available for this service.')).toBeVisible()
  await expect(page.getByText('Your booking may already have been made')).toBeVisible()
  await expectSound(page)
  await button(page, 'Confirm booking').click()
  await expect(confirmed(page)).toBeVisible()
  // Exactly two attempts, and the second carries the key of the first even after a reload, so both
  // can be known as one booking.
  expect(keys).toEqual([expect.any(String), keys[0]])
})

test('a copied tab, with a corrected name, completes the booking whose answer the first has lost', async ({ page }) => {
  await hold(page, 6, talk)
  await page.goto(`${SITE}/checkout`)
  const email = await introduce(page)
  // Copied after the name and address are in and before anything is sent, so both tabs start from
  // the same order.
  const copy = await copyTab(page)
  // The route belongs to the first tab alone; the copy gets its answers.
  await loseBookingAnswer(page)
  await button(page, 'Book').click()
  await expect(page.getByText(/^We could not hear whether/)).toBeVisible()
  await copy.getByLabel('Your name').fill('Hannah Weissmann')
  await button(copy, 'Book').click()
  await expect(confirmed(copy)).toBeVisible()
  // The first tab has to notice by itself that the order is done, as nothing is clicked or
  // reloaded there.
  await expect(page.getByText('Your cart is empty.')).toBeVisible()
  expect(await bookingsOf(page, email)).toBe(1)
})

test('a payment whose way back was lost is not asked for again while the back end turns questions away', async ({
  page,
}) => {
  await hold(page, 7)
  await page.goto(`${SITE}/checkout`)
  await introduce(page)
  await openPaymentPage(page)
  // Pays at the address of the payment page without following the redirect, so the money is taken
  // and the shop's page hears nothing of it.
  await page.request.post(page.url(), { form: { action: 'pay' }, maxRedirects: 0 })
  await page.goBack()

  // Lets the request reach the back end and replaces only the status and body of the answer.
  const turnAway = (path: string, status: number) =>
    page.route(path, async (route) => route.fulfill({ response: await route.fetch(), status, json: {} }))
  await turnAway('**/checkout/cancel', 429)
  for (const status of [429, 401]) {
    // The route added last wins, so in the second round 401 takes the place of 429.
    await turnAway('**/checkout-session/*', status)
    await page.reload()
    await button(page, 'Pay & Book').click()
    await expect(page.getByText(/^We could not find out whether your earlier payment/)).toBeVisible()
  }
  // Only cancelling is answered again, while the question about the session still gets 401. That
  // must be enough to find the payment and lead to the return page rather than to a new one.
  await page.unroute('**/checkout/cancel')
  await button(page, 'Pay & Book').click()
  await expect(page).toHaveURL(/\/checkout\/return$/)
})

for (const [weeks, when] of [
  [1, 'one after the other'],
  [2, 'at the same moment'],
] as const)
  test(`a basket that two tabs take to the payment page ${when} is charged once`, async ({ page }) => {
    await hold(page, weeks)
    await page.goto(`${SITE}/checkout`)
    const email = await introduce(page)
    const tabs = [page, await copyTab(page)]
    // The copy must be ready to click, or the two presses would not fall together.
    await expect(button(tabs[1] as Page, 'Pay & Book')).toBeEnabled()
    if (when === 'at the same moment') await Promise.all(tabs.map((tab) => button(tab, 'Pay & Book').click()))
    else for (const tab of tabs) await openPaymentPage(tab)

    for (const tab of tabs) await tab.waitForURL('**/hosted-checkout/*')
    // The tabs may have got the same session or one each. Doubles are dropped, so that a shared
    // session counts once.
    const sessions = [...new Set(tabs.map(sessionOf))]
    // Tries to pay in both tabs, whether or not they share a session.
    for (const tab of tabs) await page.request.post(tab.url(), { form: { action: 'pay' }, maxRedirects: 0 })
    const states = await Promise.all(sessions.map((session) => statusOf(page, session)))
    // One session paid and one mail sent, in either case. Two sessions that both took money would
    // give 2 in the first place.
    expect([states.filter(({ paid }) => paid).length, await bookingsOf(page, email)]).toEqual([1, 1])
  })

test('a tip that two tabs have prepared is charged once, also when both press at the same moment', async ({
  page,
  context,
}) => {
  // Booked by a direct request, because only the appointment's number and token are needed for the
  // tip page.
  const { date, start_time } = await freeTime(page, 7, talk)
  const data = { ...talk, date, start_time, client_name: 'Hannah Weiss', client_email: 'tips@journeys.test' }
  const booked = await (await page.request.post(`${process.env.SANDBOX_URL}/public${SITE}/book`, { data })).json()
  const tabs = [page, await context.newPage()]
  let charges = 0
  // Listens on the context and so hears both tabs.
  context.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/card-payments/confirm')) charges++
  })
  for (const [index, tab] of tabs.entries()) {
    await tab.goto(`${SITE}/tip/${booked.appointment_id}?token=${booked.cancel_token}`)
    // Different amounts, CA$5.00 in the first tab and CA$10.00 in the second, and both are
    // prepared to the last step before either is paid.
    await button(tab, index ? 'CA$10.00' : 'CA$5.00').click()
    await button(tab, 'Continue to Payment').click()
    await button(tab, 'Accepted').click()
  }
  await Promise.all(tabs.map((tab) => button(tab, 'Pay Tip').click()))
  // Both tabs must end with thanks, including the one whose tip was not charged.
  for (const tab of tabs) await expect(tab.getByText('Thanks! Your tip was recorded.')).toBeVisible()
  expect(charges).toBe(1)
})
