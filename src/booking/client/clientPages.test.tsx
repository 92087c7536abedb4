/*
 * Opens the client's pages in the running app against a simulated back end, and checks what the
 * client sees, which requests went out and what the store holds. Several tests order a failure
 * with `failNext`, act, and then repeat the same action, which has to succeed. The failure must be
 * ordered before the action that sends the request, and it hits only one request, so the second
 * try gets a real answer.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const signedIn = { now: '2026-03-02T15:00:00Z', as: 'client' } as const
const SITE = '?site=sunrise-studio'
const button = (name: string | RegExp) => screen.findByRole('button', { name })

test.each(['bookings', 'payments', 'packages', 'profile', 'reviews', 'support'])(
  'the page /client/%s is for signed-in clients, who come back to it',
  async (name) => {
    // Without `signedIn` the app starts with nobody signed in, so the page has to lead to the
    // sign-in.
    await renderApp(`/client/${name}${SITE}`)
    await waitFor(() => expect(window.location.pathname).toBe('/login'))
    // Path and query come back together, for example `/client/bookings?site=sunrise-studio`;
    // without the query the client would return to a page that has lost its tenant.
    expect(new URLSearchParams(window.location.search).get('next')).toBe(`/client/${name}${SITE}`)
  },
)

test('the history shows what was paid for a booking, and says when that could not be loaded', async () => {
  const { user, backend } = await renderApp(`/client/bookings${SITE}`, signedIn)
  const [visit] = (await screen.findAllByRole('row')).filter((row) => row.textContent?.includes('Daylight facial'))
  // Ordered before the click, because opening the booking is what loads its payments.
  backend.failNext('GET /api/payments/list/*', 500)
  await user.click(within(visit as HTMLElement).getByRole('button', { name: /^View/ }))
  expect(await screen.findByText('⚠️ Failed to load payment history.')).toBeVisible()
  // A failed load must not look like an empty history, or a client who has paid would read that
  // there is no payment.
  expect(screen.queryByText(/No payment records/)).toBeNull()
  await user.click(await button('Try again'))
  const payments = await screen.findByRole('table', { name: 'Payment History' })
  expect(within(payments).getByText('CA$95.00')).toBeVisible()
})

test('an invoice is saved under its number', async () => {
  const { user, backend } = await renderApp(`/client/bookings${SITE}`, signedIn)
  const saved: string[] = []
  // The test browser cannot download, so the click on the link is caught and its file name noted.
  // It takes a `function`, since an arrow function would not receive the clicked link as `this`.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    saved.push(this.download)
  })
  // jsdom lacks this method; the address it returns is never opened here.
  URL.createObjectURL = () => 'blob:invoice'
  const [download] = await screen.findAllByRole('button', { name: /^Download the invoice/ })
  backend.failNext('GET /invoices/*', 404)
  await user.click(download as HTMLElement)
  expect(await screen.findByText('Invoice download failed.')).toBeVisible()
  expect(saved).toEqual([])
  await user.click(download as HTMLElement)
  // Two clicks, but one name: the first click failed before anything was saved. The number may be
  // any, only the form of the name is fixed.
  await waitFor(() => expect(saved).toEqual([expect.stringMatching(/^invoice-\d+\.pdf$/)]))
})

test('a card is saved on the payment page in a new tab, and is there on the way back', async () => {
  const { user, backend } = await renderApp(`/client/payments${SITE}`, signedIn)
  // A function, because each call has to search the page anew after the list has changed.
  const cards = () => screen.findAllByRole('button', { name: /^Remove the card/ })
  expect(await cards()).toHaveLength(2)
  // A browser that refuses the new tab still has to lead there.
  vi.spyOn(window, 'open').mockReturnValue(null)
  // Holding back the answer keeps the first click's request open during the second click, which is
  // when a double request could slip out.
  const release = backend.holdNext('POST /public/sunrise-studio/checkout/session')
  await user.dblClick(await button('Add Card (Secure via Stripe)'))
  release()
  const link = await screen.findByRole('link', { name: 'Open it here' })
  const requests = backend.seen('POST /public/sunrise-studio/checkout/session')
  // Exactly one body in the list proves that the double click started one checkout. It has no
  // items, since a card is saved without buying anything.
  expect(requests.map(({ body }) => body)).toEqual([{ policy: { mode: 'capture' }, items: [] }])

  // Plays the client's part on the payment page, by sending its form to the address that the link
  // offers.
  const body = new URLSearchParams({ action: 'pay' })
  await backend.fetch(new Request(link.getAttribute('href') ?? '', { method: 'POST', body }))
  // Stands for the return to this tab; after it the list has to show the third card without a
  // reload of the page.
  window.dispatchEvent(new Event('focus'))
  await waitFor(async () => expect(await cards()).toHaveLength(3))
})

test('a card that could not be removed stays in the list', async () => {
  const { user, backend } = await renderApp(`/client/payments${SITE}`, signedIn)
  const remove = await button('Remove the card that ends in 4242')
  backend.failNext('DELETE /payments/*', 500)
  // The same button element is clicked again below, so a failed removal must leave the card's row
  // in place and usable.
  await user.click(remove)
  expect(await screen.findByText('Could not remove card. Please try again.')).toBeVisible()
  await user.click(remove)
  await waitFor(() => expect(screen.queryByText(/4242/)).toBeNull())
})

test('without a business nothing is opened and nobody is asked for a card', async () => {
  const { user, backend } = await renderApp('/client/payments', signedIn)
  vi.spyOn(window, 'open')
  await user.click(await button('Add Card (Secure via Stripe)'))
  expect(await screen.findByText(/Open your provider's public site first/)).toBeVisible()
  expect(window.open).not.toHaveBeenCalled()
  // The one request is the page's own load of the cards; the refused click must not cause another.
  expect(backend.seen('GET /payments')).toHaveLength(1)
})

test('profile settings can be saved only once they are loaded, and go back whole', async () => {
  const { user, backend } = await renderApp(`/client/profile${SITE}`, {
    ...signedIn,
    // The page asks for the profile as soon as it is shown, so the failure has to be in place
    // before rendering.
    prepare: ({ faults }) => faults.failNext('GET /profile', 500),
  })
  expect(await screen.findByText("We couldn't load your profile details just now.")).toBeVisible()
  // Saving sends the whole profile, so a form that never received its values must not offer it.
  expect(screen.queryByRole('button', { name: 'Save Changes' })).toBeNull()
  await user.click(await button('Try again'))
  // Typing appends to the loaded text, which turns "Clara" into "Clara Maria".
  await user.type(await screen.findByRole('textbox', { name: 'First Name' }), ' Maria')
  await user.click(await button('Save Changes'))
  expect(await screen.findByText('Profile updated.')).toBeVisible()
  // Nobody touched the time zone, yet it has to be in the request.
  expect(backend.seen('PUT /profile')[0]?.body).toMatchObject({
    first_name: 'Clara Maria',
    timezone: 'America/Toronto',
  })
})

test.each([
  [`/client/profile${SITE}`, 'Last Name'],
  [`/dashboard${SITE}#profile`, /Full Name/],
])('a save on %s leaves alone what another page has changed', async (path, field) => {
  const { user, backend } = await renderApp(path, signedIn)
  const accounts = backend.store.table('accounts')
  // Looked up at each call, so that it tells the record as it is after the latest update.
  const account = () => accounts.find(({ email }) => email === 'client@demo.test')
  await user.type(await screen.findByRole('textbox', { name: field }), '-Hale')
  // Changes the phone in the store after the form has loaded the old one. A save that sent the
  // form's stale phone along would overwrite it.
  accounts.update(account()?.id ?? 0, { phone: '+1 416 555 0999' })
  await user.click(await button('Save Changes'))
  await waitFor(() => expect(account()).toMatchObject({ last_name: 'Novak-Hale', phone: '+1 416 555 0999' }))
  // The form has to take over the new phone as well, or the next save could start from the old
  // one.
  expect(await screen.findByRole('textbox', { name: 'Phone' })).toHaveValue('+1 416 555 0999')
})

test('a review by number is kept until the back end has taken it', async () => {
  const { user, backend } = await renderApp(`/client/reviews${SITE}`, signedIn)
  await user.click(await button('Submit Review'))
  expect(await screen.findByText('Appointment and rating required.')).toBeVisible()
  const visit = backend.store
    .table('bookings')
    .find(({ account_id, status }) => account_id !== null && status === 'completed')
  const number = await screen.findByRole('textbox', { name: 'Appointment ID' })
  await user.type(number, String(visit?.id))
  // The test page has no layout by which a mouse could tell one star from another.
  fireEvent.click(screen.getByRole('radio', { name: '4 Stars' }))
  backend.failNext('POST /client/sunrise-studio/feedback/review', 500)
  await user.click(await button('Submit Review'))
  expect(await screen.findByText('Submit failed.')).toBeVisible()
  // After a failure the number stays, so the client can send again without typing it; only success
  // empties the field.
  expect(number).toHaveValue(String(visit?.id))
  await user.click(await button('Submit Review'))
  expect(await screen.findByText('Thank you for your review!')).toBeVisible()
  expect(number).toHaveValue('')
})

test('the help centre leads managers to their own pages', async () => {
  await renderApp('/client/support', { as: 'manager' })
  // The address stays as it is, because `actionHref` adds the tenant to the client's own pages and
  // the dashboard only.
  const reports = await screen.findByRole('link', { name: 'Go there: Review Reports' })
  expect(reports).toHaveAttribute('href', '/manager/analytics')
})

test('the help centre leads on with the client’s business', async () => {
  const { user } = await renderApp(`/client/support${SITE}`, signedIn)
  expect(await screen.findByRole('link', { name: 'Go there: Manage Bookings' })).toHaveAttribute(
    'href',
    '/client/bookings?site=sunrise-studio',
  )
  // This action lies outside `/client/`, so a client does not get to see it.
  expect(screen.queryByText('Review Reports')).toBeNull()
  expect(screen.getByRole('link', { name: 'Move or cancel a visit' })).toHaveAttribute(
    'href',
    '/dashboard?site=sunrise-studio',
  )
  await user.type(screen.getByRole('searchbox', { name: 'Search the help center' }), 'domain')
  expect(await screen.findByText('Results for “domain”')).toBeVisible()
  expect(screen.getByRole('link', { name: 'Custom domain walkthrough' })).toBeVisible()
})
