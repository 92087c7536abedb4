/*
 * Runs the kiosk's payment and success pages through renderApp against a simulated back end and
 * checks what they show, what they ask for and what becomes of a staff session. Answers are queued
 * per route with failNext, which serves successes as well as failures, and must be in place before
 * the page sends its request; those needed at opening go into prepare. Requests are then counted
 * with backend.seen, while browser.open and browser.reload are watched instead of followed.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { chooseDeviceCode, sessionPutAway, takeSessionBack } from '@/core/session/handedOver'
import { renderApp } from '@/testing/renderApp'

const SESSION = 'POST /api/kiosk/checkout-session'
const STATUS = 'GET /api/kiosk/status'
const tokenOf = (more = {}) => {
  const amounts = { base_cents: 5000, extra_cents: 1000, currency: 'cad', ...more }
  // The amounts stand before the dot as JSON in base64url; what follows the dot is plain text
  // here. Entries in more are spread last, so they replace or extend the defaults.
  return `${Buffer.from(JSON.stringify(amounts)).toString('base64url')}.signature`
}
const TOKEN = tokenOf()

test('the payment page opens once, with the chosen tip, however often it has failed before', async () => {
  const { user, backend } = await renderApp(`/kiosk/pay/${TOKEN}`, {
    // The last argument is how many requests get this answer: up to four status questions hear
    // that the visit is unpaid, so paying stays possible.
    prepare: ({ faults }) => faults.failNext(STATUS, 200, { paid: false }, 4),
  })
  await user.click(await screen.findByRole('button', { name: '15%' }))
  expect(screen.getByText('69.00 CAD')).toBeVisible()
  const pay = screen.getByRole('button', { name: 'Pay by card' })
  // A refusal with its own error text is shown as it came, and one without gets a general text.
  // The third answer succeeds, but its address is neither http nor https, so kioskApi.start turns
  // it into an empty string.
  for (const [status, body, text] of [
    [409, { error: 'This visit has already been paid.' }, 'This visit has already been paid.'],
    [500, {}, 'Unable to start checkout.'],
    [200, { url: 'javascript:alert(1)' }, 'Checkout link unavailable.'],
  ] as const) {
    backend.failNext(SESSION, status, body)
    await user.click(pay)
    expect(await screen.findByText(text)).toBeVisible()
  }
  backend.failNext(SESSION, 200, { url: 'https://pay.test/1' })
  await user.dblClick(pay)
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith('https://pay.test/1'))
  // Three failed attempts and one double click make four requests, so the second click sent
  // nothing. The tip is 15% of 5000 + 1000, which is 900 cents.
  expect(backend.seen(SESSION).map(({ body }) => body)).toEqual(Array(4).fill({ token: TOKEN, tip_cents: 900 }))
})

test('whoever opens the payment page leaves no staff signed in, and it asks for no tip where the checkout does not', async () => {
  await renderApp(`/kiosk/pay/${tokenOf({ include_tip_checkout: false })}`, { as: 'manager' })
  await waitFor(() => expect(browser.reload).toHaveBeenCalled())
  expect(localStorage.getItem('token')).toBeNull()
  expect(screen.getByRole('link', { name: 'Return to manager' })).toBeVisible()
  expect(document.body).not.toHaveTextContent(/tip/i)
})

test('staff who have signed in elsewhere are put away once the client’s page is seen, and not before', async () => {
  localStorage.setItem('token', 'T0KEN')
  // The code is chosen while the token is still stored; the token is removed afterwards so that
  // the page opens with nobody signed in.
  await chooseDeviceCode('4711')
  localStorage.removeItem('token')
  const address = `/kiosk/pay/${TOKEN}`
  await renderApp(address)
  await screen.findByText('Pay by card')
  expect(await takeSessionBack('4711')).toBe(true)
  // Browsers send this event to other tabs when storage changes, so it is sent by hand here. The
  // token must survive it; the focus event below is what puts the session away.
  window.dispatchEvent(new Event('storage'))
  expect(localStorage.getItem('token')).toBe('T0KEN')
  window.dispatchEvent(new Event('focus'))
  expect(browser.reload).toHaveBeenCalled()
  expect(sessionPutAway()?.page).toBe(address)
})

test('a payment that is over leaves the staff signed in who come upon its page', async () => {
  const prepare = ({ faults }: Sandbox) => faults.failNext(STATUS, 200, { paid: true })
  await renderApp(`/kiosk/success?token=${TOKEN}`, { as: 'manager', prepare })
  await screen.findByText('Payment complete')
  window.dispatchEvent(new Event('focus'))
  expect(localStorage.getItem('token')).not.toBeNull()
})

test('a payment that is confirmed late is told in the end', async () => {
  // Just the interval functions are faked. setTimeout stays real, and laterShows relies on that
  // for its short pause in which answers can arrive.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'], shouldAdvanceTime: true })
  let release = () => {}
  const { backend } = await renderApp(`/kiosk/success?token=${TOKEN}`, {
    prepare({ faults }) {
      faults.failNext(STATUS, 500, {}, 2)
      faults.failNext(STATUS, 200, { paid: false }, 13)
      // Queued behind 2 failures and 13 unpaid answers, so the question after those 15 hangs until
      // release is called.
      release = faults.holdNext(STATUS)
      faults.failNext(STATUS, 200, { paid: true })
    },
  })
  /** Lets two seconds pass, time and again, until the page says it. */
  async function laterShows(text: string | RegExp) {
    while (!screen.queryByText(text)) {
      await vi.advanceTimersByTimeAsync(2000)
      await new Promise((goOn) => setTimeout(goOn, 5))
    }
  }
  expect(await screen.findByText('Please wait while we confirm your payment.')).toBeVisible()
  await laterShows(/Payment is still processing/)
  expect(backend.seen(STATUS).length).toBeGreaterThanOrEqual(15)
  release()
  await laterShows('Payment complete')
  // Ten seconds would be five more rounds of two. The count stays at 2 + 13 + 1 held + 1 paid =
  // 17, so the questions have stopped.
  await vi.advanceTimersByTimeAsync(10_000)
  expect(backend.seen(STATUS)).toHaveLength(17)
})

test('without a token nothing is asked', async () => {
  const { backend } = await renderApp('/kiosk/success')
  expect(await screen.findByText('Missing payment token.')).toBeVisible()
  expect(backend.seen(STATUS)).toHaveLength(0)
})
