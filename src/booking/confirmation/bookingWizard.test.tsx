/*
 * Walks from an address that preselects an employee, a service and a time through the booking page
 * and the checkout to the confirmation, against a sandbox back end. Between the pages the choice
 * lives in the stored basket, so the tests check readCart beside the page and the requests. They
 * guard above all that one choice stays one appointment: after editing, a double click, the
 * browser's Back or a lost answer.
 */
import { screen, waitFor } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { persistCart, readCart } from '../basket/cartStore'
import { BOOKING_UNHEARD } from '../checkout/sending/submitErrorText'
import { serviceLine } from '../checkout/testLines'

const SLUG = 'sunrise-studio'
// Amira works on this Thursday, four days after the clocks of the studio have changed.
const CHOICE = 'service_id=8&date=2026-03-12&start_time=10:00&timezone=America/Toronto'
/**
 * Waits for the button, so a click may directly follow a step that changes the page.
 */
const click = async (user: Awaited<ReturnType<typeof renderApp>>['user'], name: string | RegExp) =>
  user.click(await screen.findByRole('button', { name }))

async function openWizard(path: string, host?: string) {
  return renderApp(path, {
    now: '2026-03-02T15:00:00Z',
    timezone: 'America/Vancouver',
    host,
    prepare({ store }) {
      // Without card payments, "Book" completes the booking at once and no payment step comes
      // between.
      store.table('checkout_rules').update(1, { enable_stripe_payments: false })
      const bookings = store.table('bookings')
      // Frees Amira's whole calendar, so that 10:00 AM and 2:30 PM are on offer.
      for (const { id } of bookings.list(({ provider_id }) => provider_id === 4)) bookings.remove(id)
    },
  })
}

// The test page keeps the history of the test before.
beforeEach(() => window.history.replaceState(null, ''))

test.each([
  ["the platform's host", undefined, `/${SLUG}`],
  ["the tenant's own domain", 'sunrise-studio.test', ''],
])('on %s a changed choice stays one appointment, which is booked once', async (_, host, base) => {
  const heard = vi.fn()
  window.addEventListener('booking:changed', heard)
  const { user, backend } = await openWizard(`${base}/book?artist_id=4&${CHOICE}`, host)
  // A line without a start time gives false here, so it would show up in the comparison and not
  // vanish.
  const startTimes = () => readCart(SLUG).map((line) => 'start_time' in line && line.start_time)

  expect(await screen.findByText(/^10:00 AM –/)).toBeVisible()
  expect(screen.getByText('Times are shown in America/Toronto')).toBeVisible()
  await click(user, 'Confirm & Continue')
  await screen.findByRole('heading', { name: 'Checkout' })
  // The line is awaited before going back, since the edit below has to replace a line that is
  // really in the basket.
  await waitFor(() => expect(startTimes()).toEqual(['10:00']))
  await click(user, 'Back')

  await click(user, 'Edit time')
  expect(await screen.findByRole('gridcell', { name: /Mar 12/, selected: true })).toBeVisible()
  // The chosen time must come back marked, or the user could not tell what is being changed.
  expect(await screen.findByRole('button', { name: '10:00 AM' })).toHaveAttribute('aria-pressed', 'true')
  await click(user, '2:30 PM')
  await click(user, 'Continue')
  expect(await screen.findByText(/^2:30 PM –/)).toBeVisible()
  await click(user, 'Confirm & Continue')
  await user.type(await screen.findByLabelText(/Your name/), 'Vera Guest')
  await user.type(screen.getByLabelText(/Your email/), 'vera@guests.test')
  // 14:30 has taken the place of 10:00. Two entries would mean that the edit had added a second
  // appointment.
  expect(startTimes()).toEqual(['14:30'])

  await user.dblClick(screen.getByRole('button', { name: 'Book' }))
  expect(await screen.findByRole('heading', { name: 'Booking Confirmed' })).toBeVisible()
  expect(document.body).toHaveTextContent('Thursday, Mar 12, 2026 - 2:30 PM')
  // The confirmation's path holds the slug on both hosts, even though the tenant's own domain
  // opened the page without it.
  expect(window.location.pathname).toMatch(new RegExp(`^/${SLUG}/booking-confirmation/\\d+$`))
  // One request, one event and an emptied basket: the double click booked once, and nothing
  // remains to be bought again.
  expect([backend.seen('POST /public/*/book').length, heard.mock.calls.length, startTimes()]).toEqual([1, 1, []])
  window.removeEventListener('booking:changed', heard)
})

test.each([
  ['has the time, it stays chosen', '09:00', '10:00 AM'],
  ['has other times, none is chosen', '14:00', undefined],
])('whoever changes the employee keeps the day; where the new one %s', async (_, start_time, chosen) => {
  const { user, backend } = await openWizard(`/${SLUG}/book?artist_id=4&${CHOICE}`)
  const { store } = backend
  const sofia = { company_id: 1, recruiter_id: 3, date: '2026-03-12' }
  // Lets Sofia give the chosen service; without it she could not be picked for this booking.
  store.table('staff').update(3, { service_ids: [8] })
  const slots = store.table('availability_slots')
  for (const { id } of slots.list(({ recruiter_id }) => recruiter_id === 3)) slots.remove(id)
  for (const { id } of store.table('bookings').list(({ provider_id }) => provider_id === 3))
    store.table('bookings').remove(id)
  // From 09:00 her slot contains the chosen 10:00, from 14:00 it does not. Both contain 2:00 PM,
  // which therefore serves as the sign that her times have loaded.
  slots.insert({ ...sofia, start_time, end_time: '17:00' })

  await click(user, 'Edit employee')
  await user.click(await screen.findByRole('link', { name: 'View & Book Sofia Marin' }))
  expect(await screen.findByRole('button', { name: '2:00 PM' })).toBeVisible()
  expect(screen.getByRole('gridcell', { name: /Mar 12/, selected: true })).toBeVisible()
  expect(screen.queryByRole('button', { pressed: true })?.textContent).toBe(chosen)
  // The hint that 10:00 is not free belongs only to the case in which the choice was dropped. The
  // dot in the pattern accepts any kind of space before AM.
  expect(Boolean(screen.queryByText(/^10:00.AM is not free/))).toBe(!chosen)
})

test('what was bought does not come back into the basket with the browser’s Back', async () => {
  const { user } = await openWizard(`/${SLUG}/book?artist_id=4&${CHOICE}`)
  await click(user, 'Confirm & Continue')
  await user.type(await screen.findByLabelText(/Your name/), 'Vera Guest')
  await user.type(screen.getByLabelText(/Your email/), 'vera@guests.test')
  await click(user, 'Book')
  await screen.findByRole('heading', { name: 'Booking Confirmed' })
  // Back returns to the page with the same preselection, from which the appointment could be put
  // into the basket anew.
  window.history.back()
  await click(user, 'Confirm & Continue')
  expect(await screen.findByText(/^You have already booked this time/)).toBeVisible()
  expect(readCart(SLUG)).toEqual([])
})

test('an earlier appointment is given up neither by Escape nor by the browser’s Back', async () => {
  const { user } = await openWizard(`/${SLUG}/book?artist_id=4&${CHOICE}`)
  // The same service on the next day is already in the basket, so it is unclear whether the new
  // choice replaces it or is a second visit.
  persistCart(SLUG, [serviceLine({ service_id: 8, date: '2026-03-13' })])
  await click(user, 'Confirm & Continue')
  const question = await screen.findByRole('dialog', { name: 'Is this a second appointment?' })
  await user.keyboard('{Escape}')
  expect(question).toBeVisible()
  window.history.back()
  // Back closes the question without an answer, and that counts as no decision: the basket keeps
  // its one line of 13 March and gains none.
  await waitFor(() => expect(question).not.toBeInTheDocument())
  expect(readCart(SLUG)).toMatchObject([{ date: '2026-03-13' }])
})

test('a booking whose answer got lost is said to be unheard of, as long as the page stands', async () => {
  const { user, backend } = await openWizard(`/${SLUG}/book?artist_id=4&${CHOICE}`)
  await click(user, 'Confirm & Continue')
  await user.type(await screen.findByLabelText(/Your name/), 'Vera Guest')
  await user.type(screen.getByLabelText(/Your email/), 'vera@guests.test')
  backend.loseAnswer('POST /public/*/book')
  // All that the page shows is read again, which must not take the message away.
  const release = backend.holdNext('GET /public/*/service/8')
  await click(user, 'Book')
  await waitFor(() => expect(backend.seen('GET /public/*/service/8')).toHaveLength(2))
  await user.tab()
  expect(screen.getByText(BOOKING_UNHEARD)).toBeVisible()
  release()
})

test('a choice that cannot be loaded leads to the start', async () => {
  const { user } = await openWizard(`/book?employee_id=404&${CHOICE}`, 'sunrise-studio.test')
  // No employee has this id, so loadChoice fails and the page offers a way out instead of a
  // half-filled booking.
  expect(await screen.findByText('Unable to pre-fill booking. Please choose manually.')).toBeVisible()
  await click(user, 'Start Over')
  expect(await screen.findByRole('heading', { name: 'Available Services' })).toBeVisible()
})

// The first address has its ids in the path, where readPreselection does not look. The second
// names the date twice, and URLSearchParams gives the first, "xx", which is no date.
test.each([`/book/4/8?${CHOICE}`, `/book?artist_id=4&date=xx&${CHOICE}`])(
  'the incomplete choice %s is none',
  async (path) => {
    const { backend } = await openWizard(path, 'sunrise-studio.test')
    expect(await screen.findByRole('heading', { name: 'Available Services' })).toBeVisible()
    // Without a complete choice the query stays disabled, so the service is not even asked for.
    expect(backend.seen('GET /public/*/service/8')).toEqual([])
  },
)

test("a campaign's link brings its coupon to the services", async () => {
  await openWizard(`/${SLUG}/vip?coupon=%20SUNRISE10%20`)
  // The coupon leaves the address and is kept for the session, trimmed of the encoded spaces
  // around it.
  await waitFor(() => expect(window.location.search).toBe('?page=services-classic'))
  expect([window.location.pathname, sessionStorage.getItem('preselected_coupon')]).toEqual([`/${SLUG}`, 'SUNRISE10'])
})
