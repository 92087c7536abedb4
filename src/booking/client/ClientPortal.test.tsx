/*
 * Runs the whole app at an address against a simulated back end and checks what a client sees and
 * what the back end has received or stored. Each test opens the portal through renderApp, often
 * with prepared data, and then acts as the user would. Many make one request fail, hang or lose
 * its answer, to show that the page claims only what has been done and that a second try works.
 * Tests that depend on what is coming up share one fixed time.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'
import { watchNewTab } from '@/testing/watchNewTab'

/**
 * Fixes the clock, so that which bookings are coming up does not depend on the day of the run.
 */
const MONDAY = { now: '2026-03-02T15:00:00Z' }
const DASHBOARD = '/dashboard?site=sunrise-studio'
const tab = (name: string) => screen.findByRole('tab', { name })
const button = (name: string | RegExp) => screen.findByRole('button', { name })

test('who is not signed in signs in first and comes back to the same tab', async () => {
  await renderApp(`${DASHBOARD}#packages`)
  await waitFor(() => expect(window.location.pathname).toBe('/login'))
  const query = new URLSearchParams(window.location.search)
  // The hash travels within next; without it the client would come back to the first tab.
  expect([query.get('site'), query.get('next')]).toEqual(['sunrise-studio', `${DASHBOARD}#packages`])
  expect(localStorage.getItem('site')).toBe('sunrise-studio')
})

test('a manager is sent to the manager workspace, whatever role the browser remembers', async () => {
  // The stored role contradicts the session on purpose: the session has to decide.
  await renderApp(DASHBOARD, { as: 'manager', prepare: () => localStorage.setItem('role', 'client') })
  await waitFor(() => expect(window.location.pathname).toBe('/manager/dashboard'))
})

test('on a tenant’s own domain its clients see its bookings, whatever the address says', async () => {
  const { backend } = await renderApp('/dashboard?site=blank-studio', {
    ...MONDAY,
    as: 'client',
    host: 'sunrise-studio.test',
  })
  expect(await screen.findByText('With: Elias Berg')).toBeVisible()
  // The address names another tenant, yet the bookings are asked for once, and for the domain's
  // own.
  expect(backend.seen('GET /api/client/bookings').map(({ query }) => query.slug)).toEqual(['sunrise-studio'])
})

test('the portal stands in the tenant’s own site, and signing out leaves nothing of the session', async () => {
  const { user } = await renderApp('/sunrise-studio?page=my-bookings', { ...MONDAY, as: 'client' })
  // A second token beside the session's, which signing out has to remove too.
  localStorage.setItem('clientToken', 'old')
  expect(await screen.findByText('With: Elias Berg')).toBeVisible()
  await user.click(await tab('Logout'))
  expect(browser.open).toHaveBeenCalledWith('/dashboard?site=sunrise-studio&page=my-bookings')
  expect(['token', 'clientToken', 'role'].map((key) => localStorage.getItem(key))).toEqual([null, null, null])
})

test('a failed load of the bookings is no empty list, and can be tried again', async () => {
  const { user } = await renderApp(DASHBOARD, {
    ...MONDAY,
    as: 'client',
    // Only the next request fails, so the retry below gets through.
    prepare: ({ faults }) => faults.failNext('GET /api/client/bookings', 500),
  })
  expect(await screen.findByText('Could not load your bookings.')).toBeVisible()
  expect(screen.queryByText('No upcoming bookings')).toBeNull()
  await user.click(await button('Try again'))
  expect(await screen.findByText('With: Elias Berg')).toBeVisible()
})

test('a cancelled visit does not look as if it were coming up', async () => {
  await renderApp(DASHBOARD, {
    ...MONDAY,
    as: 'client',
    // Cancels every booked visit, so that none is coming up and the latest one takes its place.
    prepare({ store }) {
      const bookings = store.table('bookings')
      for (const { id } of bookings.list(({ status }) => status === 'booked'))
        bookings.update(id, { status: 'cancelled' })
    },
  })
  expect(await screen.findByText('Most recent booking')).toBeVisible()
  expect(screen.getByText('Cancelled')).toBeVisible()
})

test('a booking is cancelled once, and only when the back end did it', async () => {
  const { user, backend } = await renderApp(`${DASHBOARD}#bookings`, {
    ...MONDAY,
    as: 'client',
    // A fee without a window: the dialog has to announce it all the same.
    prepare: ({ store }) =>
      store.table('checkout_rules').update(1, { cancellation_fee: 20, cancellation_window_hours: null }),
  })
  const [cancel] = await screen.findAllByRole('button', { name: /^Cancel booking/ })
  // Held from the start, so that the status can be read in the same row while the dialog is open
  // and after it.
  const row = (cancel as HTMLElement).closest('tr') as HTMLElement
  await user.click(cancel as HTMLElement)
  expect(await screen.findByText(/A fee of CA\$20\.00 may apply/)).toBeVisible()

  backend.failNext('POST /api/client/bookings/*/cancel', 500)
  await user.click(await button('Cancel Booking'))
  expect(await screen.findByText('Failed to cancel booking. Please try again.')).toBeVisible()
  // The refused cancellation must leave the row as it was.
  expect(within(row).getByText('booked')).toBeInTheDocument()

  // Now the answer gets lost and the button is pressed twice. The row must still turn to
  // cancelled, and the single mail shows that the visit was cancelled once.
  backend.loseAnswer('POST /api/client/bookings/*/cancel')
  await user.dblClick(await button('Cancel Booking'))
  await waitFor(() => expect(within(row).getByText('cancelled')).toBeInTheDocument())
  expect(backend.outbox.to('client@demo.test').filter(({ subject }) => subject.includes('cancelled'))).toHaveLength(1)
  await user.click(within(row).getByRole('button', { name: /^View/ }))
  expect(await screen.findByText('Company Info:')).toBeVisible()
  // A cancelled visit offers neither moving nor cancelling.
  expect(screen.queryByRole('link', { name: /^(Reschedule|Cancel)$/ })).toBeNull()
})

test('the first button of the portal leads to moving or cancelling the next visit', async () => {
  const { user } = await renderApp(DASHBOARD, { ...MONDAY, as: 'client' })
  await user.click(await button('View Details'))
  expect(await screen.findByRole('link', { name: 'Reschedule' })).toHaveAttribute(
    'href',
    expect.stringContaining('/appointment-reschedule/'),
  )
  // Cancelling is a button that asks first, so there must be no plain link for it beside it.
  expect(screen.queryByRole('link', { name: 'Cancel' })).toBeNull()
  await user.click(await button('Cancel Booking'))
  // The details and the confirmation both have a button of this name, so the search is kept to the
  // confirmation.
  await user.click(within(await screen.findByRole('dialog', { name: /^Cancel this/ })).getByText('Cancel Booking'))
  expect(await screen.findByText(/^Booking cancelled/)).toBeVisible()
  await waitFor(() => expect(screen.queryByText('With: Elias Berg')).toBeNull())
})

test('a visit that the business has cancelled meanwhile is told as cancelled', async () => {
  const { user, backend } = await renderApp(DASHBOARD, { ...MONDAY, as: 'client' })
  await user.click(await button('View Details'))
  await user.click(await button('Cancel Booking'))
  const bookings = backend.store.table('bookings')
  // Changes the store behind the page's back, while the confirmation is already open.
  for (const { id } of bookings.list(({ status }) => status === 'booked')) bookings.update(id, { status: 'cancelled' })
  await user.click(within(await screen.findByRole('dialog', { name: /^Cancel this/ })).getByText('Cancel Booking'))
  expect(await screen.findByText('Booking cancelled.')).toBeVisible()
  // The page has to learn of the change before it sends anything, since no cancellation may reach
  // the back end.
  expect(backend.seen('POST /api/client/bookings/*/cancel')).toHaveLength(0)
})

test('a booking names its service, and shows its new time after it was moved in another tab', async () => {
  const { backend } = await renderApp(`${DASHBOARD}#bookings`, { ...MONDAY, as: 'client' })
  const [row] = (await screen.findAllByRole('row')).filter(({ textContent }) => textContent?.includes('Colour talk'))
  const moved = backend.store
    .table('bookings')
    .find(({ service_id, account_id }) => service_id === 7 && account_id !== null)
  // 23:45 UTC on this day is 7:45 PM at four hours behind UTC, the time that the row must show.
  backend.store.table('bookings').update(moved?.id ?? 0, { start: '2026-03-20T23:45:00.000Z' })
  // Coming back to the tab is what makes the page load the bookings again.
  window.dispatchEvent(new Event('focus'))
  await waitFor(() => expect(row).toHaveTextContent(/Fri, Mar 20, 2026.*7:45.PM/))
})

test('a note stays with its booking until it is sent', async () => {
  const { user, backend } = await renderApp(`${DASHBOARD}#bookings`, { ...MONDAY, as: 'client' })
  const open = async (index: number) =>
    user.click((await screen.findAllByRole('button', { name: /^View booking/ }))[index] as HTMLElement)
  // Looked up anew each time, because every opened booking brings its own field.
  const field = () => screen.findByRole('textbox', { name: 'Send a note to your provider' })

  await open(0)
  await user.type(await field(), 'Window seat, please')
  backend.failNext('POST /api/client/bookings/*/note', 500)
  await user.click(await button('Send Note'))
  expect(await screen.findByText('Failed to send note. Please try again.')).toBeVisible()

  await user.click(await button('Close'))
  await open(1)
  // The other booking must not show the draft, and the first one must have it back when reopened.
  expect(await field()).toHaveValue('')
  await user.click(await button('Close'))
  await open(0)
  expect(await field()).toHaveValue('Window seat, please')
  await user.click(await button('Send Note'))
  expect(await screen.findByText('Note sent successfully!')).toBeVisible()
  // Only a note that was sent empties the field.
  expect(await field()).toHaveValue('')
})

test('a digital good opens with a fresh link; when there is none, the goods stay and say so', async () => {
  const { user, backend } = await renderApp(`${DASHBOARD}#bookings`, { ...MONDAY, as: 'client' })
  await user.click(await tab('Orders'))
  // The order is not on the first page of the table.
  await user.click(await button('Go to next page'))
  await user.click(await button('View order SUN-1011'))
  const [download] = await screen.findAllByRole('button', { name: 'Open / Download' })
  const { tab: newTab, shown } = watchNewTab()

  backend.failNext('POST /api/client/digital-access/*/refresh', 500)
  await user.click(download as HTMLElement)
  expect(await screen.findByText(/No link is available right now/)).toBeVisible()
  // The tab is opened before the link is known, so it has to be closed when none comes. What the
  // client already holds stays in view.
  expect(newTab.close).toHaveBeenCalled()
  expect(screen.getByText('PRIYA-7F2K-99')).toBeVisible()

  const release = backend.holdNext('POST /api/client/digital-access/*/refresh')
  await user.click(download as HTMLElement)
  // Checked while the answer is still held back: the tab must open with the click itself, because
  // browsers tend to block one that opens later.
  expect(window.open).toHaveBeenCalledTimes(2)
  release()
  await waitFor(() => expect(shown()).toMatch(/\/downloads\/1\?key=/))
  // The new tab gets no handle on the page that opened it.
  expect(newTab.opener).toBeNull()
})

test('a site that was renamed is forgotten, and its bookings still show', async () => {
  await renderApp('/dashboard', {
    ...MONDAY,
    as: 'client',
    // The address names no site, so the remembered slug is the one tried, and it no longer exists.
    prepare: () => localStorage.setItem('site', 'sunrise-before'),
  })
  expect(await screen.findByText('With: Elias Berg')).toBeVisible()
  expect(localStorage.getItem('site')).toBeNull()
})

test('a profile that was not saved keeps what was typed', async () => {
  const { user, backend } = await renderApp(`${DASHBOARD}#profile`, { ...MONDAY, as: 'client' })
  const name = await screen.findByRole('textbox', { name: /Full Name/ })
  expect(name).toHaveValue('Clara Novak')
  fireEvent.change(name, { target: { value: 'Clara Berg' } })
  // The request gets no answer, so the page cannot know whether the profile was saved, and has to
  // say just that.
  backend.dropNext('PUT /me')
  await user.click(await button('Save Changes'))
  expect(await screen.findByText(/may or may not have been done/)).toBeVisible()
  expect(name).toHaveValue('Clara Berg')
  await user.click(await button('Save Changes'))
  expect(await screen.findByText('Profile updated!')).toBeVisible()
  // The form has one field for the name, while the account keeps the last name apart: 'Clara Berg'
  // gives 'Berg'.
  expect(backend.store.table('accounts').find(({ email }) => email === 'client@demo.test')?.last_name).toBe('Berg')
})

test('notifications are filtered, and change only when the back end has changed them', async () => {
  const { user, backend } = await renderApp(`${DASHBOARD}#notifications`, { ...MONDAY, as: 'client' })
  // Each notification has one such button, so counting them counts the notifications.
  const actions = () => screen.findAllByRole('button', { name: /^Actions for/ })
  expect(await actions()).toHaveLength(7)
  await user.click(await button('Unread'))
  await waitFor(async () => expect(await actions()).toHaveLength(3))

  const archive = async () => {
    await user.click((await actions())[0] as HTMLElement)
    await user.click(await screen.findByRole('menuitem', { name: 'Archive' }))
  }
  // The failed archiving must leave all three unread ones in the list; the second try brings them
  // to two.
  backend.failNext('PATCH /notifications/*/archive', 500)
  await archive()
  expect(await screen.findByText('Failed to archive')).toBeVisible()
  expect(await actions()).toHaveLength(3)
  await archive()
  await waitFor(async () => expect(await actions()).toHaveLength(2))
})

test('a session that has ended leads to the sign-in, not to an empty account', async () => {
  const { user } = await renderApp(DASHBOARD, { ...MONDAY, as: 'client' })
  await screen.findByText('With: Elias Berg')
  // Spoils the token while the page is open, so that the next load is refused as from an ended
  // session.
  localStorage.setItem('token', `${localStorage.getItem('token')}-expired`)
  await user.click(await tab('Packages'))
  expect(await screen.findByText(/^You are no longer signed in/)).toBeVisible()
  // The refusal must not pass for an account without packages.
  expect(screen.queryByText('No packages found.')).toBeNull()
  expect(await screen.findByRole('link', { name: 'Sign in' })).toHaveAttribute(
    'href',
    expect.stringMatching(/^\/login\?site=sunrise-studio&next=%2Fdashboard/),
  )
})
