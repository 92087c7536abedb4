/*
 * Drives the service page as a visitor would, from the address through the calendar to the booking
 * step, with the app rendered by renderApp against a backend whose answers the tests can hold,
 * fail or prepare. Most tests open the list of times with checkAvailability, pick a day with
 * openDay, and then judge by the address, the focus, the cart or the visible text. Faults and held
 * answers are set before the step that sends the request. Several tests go back and forth in the
 * browser's history, because the open list is part of it.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { beforeEach, expect, test, vi } from 'vitest'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { renderApp } from '@/testing/renderApp'
import { readCart } from '../basket/cartStore'
// Loads with the page; here before it, so that no test waits for it.
import './AvailabilityDialog'

const SLUG = 'sunrise-studio'
const DAY = 'GET /public/sunrise-studio/*availability'
/** The evening before the clocks change in Toronto, where it is a Saturday. */
const opened = { now: '2026-03-07T23:00:00Z', timezone: 'America/Vancouver' }

// publicSiteApi is one object shared by all tests here, so it is invalidated before each, lest one
// test's answers reach the next.
beforeEach(() => publicSiteApi.invalidate())

/**
 * A function, since the address has to be read anew after each navigation.
 */
const address = () => new URL(window.location.href)
/**
 * Waits for the page's content first, then for the dialog, and hands the dialog back so that a
 * test can search inside it.
 */
const checkAvailability = async (user: UserEvent) => {
  await user.click(await screen.findByRole('button', { name: /Check Availability/ }))
  return screen.findByRole('dialog', { name: 'Select a Time Slot' })
}
/**
 * Needs the calendar to be open. A pattern that ends in "times available" also waits until the day
 * has been marked as having free times.
 */
const openDay = async (user: UserEvent, name: RegExp) => user.click(await screen.findByRole('gridcell', { name }))

// 1:30 PM in Toronto on March 9 is 17:30 UTC, which is 10:30 AM in Vancouver. With the offset of
// the evening before, five hours instead of four, it would read 12:30 PM. So 13:30 below proves
// both the right zone and the right side of the clock change.
test('a visitor in Vancouver books in Toronto, on the day after the clocks have changed', async () => {
  const { user } = await renderApp(`/${SLUG}/services/2?department_id=1&embed=1&primary=%23006644`, opened)
  await checkAvailability(user)
  expect(screen.getByText('TZ: America/Toronto')).toBeVisible()
  await openDay(user, /Mar 9, 2026, times available/)
  expect(await screen.findByText('Showing: Monday, Mar 9, 2026')).toBeVisible()
  await user.click(await screen.findByRole('button', { name: /^1:30.PM/ }))
  expect(address().pathname).toBe(`/${SLUG}/book`)
  // toEqual compares the whole set, so a parameter that is lost or added on the way fails the
  // test. The colour was given encoded as %23006644 and must arrive as #006644.
  expect(Object.fromEntries(address().searchParams)).toEqual({
    employee_id: '3',
    service_id: '2',
    date: '2026-03-09',
    start_time: '13:30',
    timezone: 'America/Toronto',
    department_id: '1',
    embed: '1',
    primary: '#006644',
    text: 'light',
  })
})

test('the first free time is chosen with those who offer it; the keyboard goes to the times, then to them', async () => {
  // Here the tenant is known by its host, so the addresses carry no slug: /services/2 and later
  // /book.
  const { user } = await renderApp('/services/2', { ...opened, host: 'sunrise-studio.test' })
  await checkAvailability(user)
  await openDay(user, /Mar 10, 2026/)
  const providers = await screen.findByRole('region', { name: 'Providers' })
  expect(within(providers).getByRole('heading')).toHaveTextContent(/^Choose a Provider — Tuesday, Mar 10, 2026 · /)
  // No time was clicked yet: the pressed button is the preselected one, and the focus must have
  // moved to it by itself.
  await waitFor(() => expect(screen.getByRole('button', { name: /[AP]M/, pressed: true })).toHaveFocus())
  // With two providers free the time alone does not settle the booking, so the page must stay
  // where it is and move the focus on to the providers.
  await user.click(screen.getAllByRole('button', { name: / • 2 providers$/ })[0] as HTMLElement)
  expect(address().pathname).toBe('/services/2')
  // Accepts the focus on any of the Select buttons, not on a particular provider.
  await waitFor(() =>
    expect(within(providers).getAllByRole('button', { name: /^Select/ })).toContain(document.activeElement),
  )
  await user.keyboard('{Enter}')
  expect(address().pathname).toBe('/book')
})

test('a visitor who is still busy with the calendar is not led away from it', async () => {
  const { user, backend } = await renderApp(`/${SLUG}/services/1`, { now: '2026-03-09T13:00:00Z' })
  // Has to be set before the dialog opens. The answer is then withheld until release is called,
  // which leaves time to move about in the calendar.
  const release = backend.holdNext(`GET /public/${SLUG}/availability`)
  const dialog = await checkAvailability(user)
  // The clock stands at 9 AM in Toronto on March 9, so one step to the right from the selected day
  // lands on March 10.
  within(dialog).getByRole('gridcell', { selected: true }).focus()
  await user.keyboard('{ArrowRight}')
  release()
  await screen.findByRole('region', { name: 'Providers' })
  // That something does not happen cannot be awaited. The pause gives a late move of the focus its
  // chance before the check that the focus is still on the day.
  await new Promise((resolve) => setTimeout(resolve, 300))
  expect(screen.getByRole('gridcell', { name: /Mar 10, 2026/ })).toHaveFocus()
})

test('a session for several clients tells its seats', async () => {
  const { user } = await renderApp(`/${SLUG}/services/12`, opened)
  await checkAvailability(user)
  await openDay(user, /Mar 9, 2026/)
  // Pressed without a click on any time: the day's first free time is preselected, and its label
  // tells the seats left.
  expect(await screen.findByRole('button', { name: /^7:00.AM • \d left$/, pressed: true })).toBeVisible()
  expect(screen.getByText(/^Seats left: \d$|Seats left: \d/)).toBeVisible()
})

test('a day whose times did not load is no empty day', async () => {
  const { user, backend } = await renderApp(`/${SLUG}/services/12`, opened)
  // Two separate failures are set up, one for the day's times and one for the marks in the
  // calendar, since each has its own message to show.
  backend.failNext(DAY, 500, {}, 2)
  backend.failNext(`GET /public/${SLUG}/availability-by-service/12`)
  await checkAvailability(user)
  expect(await screen.findByText('Unable to load availability.')).toBeVisible()
  expect(screen.getByText('The days with free times could not be marked.')).toBeVisible()
  // None of the wordings for an empty day may appear while the answer is unknown; a visitor would
  // take them for a fully booked day.
  expect(screen.queryByText(/No (available )?times available|No available times|^0 times/)).toBeNull()
  // The buttons are collected once, before the first click, so both retries are pressed even if
  // one disappears meanwhile.
  for (const retry of screen.getAllByRole('button', { name: 'Try again' })) await user.click(retry)
  // Only now is the day known to be empty, so the sentence that was forbidden above becomes the
  // right one.
  expect(await screen.findByText('No available times for this date. Choose another day.')).toBeVisible()
  expect(screen.getByRole('gridcell', { name: /Mar 9, 2026, times available/ })).toBeVisible()
})

test('on a telephone the times come after a day was tapped, and the providers after a time was', async () => {
  vi.spyOn(window, 'matchMedia').mockImplementation((media) => {
    // Acts as a screen 360 pixels wide. "(max-width:599.95px)" gives 599.95 and matches; a query
    // without max-width gives 0 and does not.
    const max = Number(media.match(/max-width:\s*([\d.]+)px/)?.[1] ?? 0)
    return { matches: max >= 360, media, addEventListener() {}, removeEventListener() {} } as never
  })
  const { user } = await renderApp(`/${SLUG}/services/2`, opened)
  // Returns the text of the open sheets rather than the elements, so that a failed comparison
  // shows what was open.
  const sheets = () => screen.queryAllByRole('dialog', { name: /^Choose a/ }).map((sheet) => sheet.textContent)
  await checkAvailability(user)
  const day = await screen.findByRole('gridcell', { name: /Mar 10, 2026, times available/ })
  // The day is already marked by now, so the absence of a sheet is not just a matter of slow
  // loading.
  expect(sheets()).toEqual([])
  await user.click(day)
  const times = await screen.findByRole('dialog', { name: 'Choose a time' })
  expect(sheets()).toHaveLength(1)
  await user.click(within(times).getByRole('button', { name: /^3:30.PM • 2/ }))
  const providers = await screen.findByRole('dialog', { name: 'Choose a provider' })
  expect(within(providers).getByRole('heading', { name: /3:30.PM/ })).toBeVisible()
  // The sheet of times may still be on its way out when the one of providers appears, hence the
  // wait until one is left.
  await waitFor(() => expect(sheets()).toHaveLength(1))
})

test('Back closes the list of times, and comes back to it, and to the chosen time, from the next page', async () => {
  const { user } = await renderApp(`/${SLUG}/services/2`, opened)
  const dialog = { name: 'Select a Time Slot' }
  await checkAvailability(user)
  // Opening the list added a history entry: going back removes the dialog and leaves the path
  // unchanged.
  window.history.back()
  await waitFor(() => expect(screen.queryByRole('dialog', dialog)).toBeNull())
  expect(address().pathname).toBe(`/${SLUG}/services/2`)

  await checkAvailability(user)
  await openDay(user, /Mar 9, 2026, times available/)
  await user.click(await screen.findByRole('button', { name: /^1:30.PM/ }))
  expect(address().pathname).toBe(`/${SLUG}/book`)
  window.history.back()
  // Coming back from the booking step must reopen the list without a click, with the same day and
  // the same time pressed.
  const times = await screen.findByRole('dialog', dialog)
  expect(await within(times).findByText('Showing: Monday, Mar 9, 2026')).toBeVisible()
  expect(await within(times).findByRole('button', { name: /^1:30.PM/, pressed: true })).toBeVisible()
  const cancel = within(times).getByRole('button', { name: 'Cancel' })
  // The spy still calls the real method, so the dialog does close; it merely counts the calls.
  const go = vi.spyOn(window.history, 'go')
  // On a slow phone, both taps of a hasty finger come before the first has closed it.
  fireEvent.click(cancel)
  // fireEvent is synchronous, so nothing is awaited between the two clicks. If both went back in
  // history, the second would leave the service page, which the count and the path below rule out.
  fireEvent.click(cancel)
  await waitFor(() => expect(screen.queryByRole('dialog', dialog)).toBeNull())
  expect(go).toHaveBeenCalledOnce()
  expect(address().pathname).toBe(`/${SLUG}/services/2`)
})

test('a second press closes the list of times where the first went back in the website around it', async () => {
  const { user } = await renderApp(`/${SLUG}/services/2`, opened)
  const times = () => screen.queryByRole('dialog', { name: 'Select a Time Slot' })
  await checkAvailability(user)
  // A press in that website's own menu.
  window.history.pushState(window.history.state, '')
  // The listener is in place before the click, since the step back finishes later and its event
  // could otherwise be missed.
  const isBack = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))
  await user.click(screen.getByRole('button', { name: 'Cancel' }))
  await isBack
  // The first press used up the foreign entry, so the list is still open; the second must close it
  // nonetheless.
  expect(times()).toBeVisible()
  await user.click(screen.getByRole('button', { name: 'Cancel' }))
  expect(times()).toBeNull()
  expect(address().pathname).toBe(`/${SLUG}/services/2`)
})

test('whoever comes back from the checkout for another time has one appointment, unasked', async () => {
  const { user } = await renderApp(`/${SLUG}/services/2`, opened)
  // Takes a time and confirms it at the next step, which is what puts the appointment in the cart.
  const choose = async (time: RegExp) => {
    await user.click(await screen.findByRole('button', { name: time }))
    await user.click(await screen.findByText('Confirm & Continue'))
  }
  await checkAvailability(user)
  await openDay(user, /Mar 9, 2026, times available/)
  await choose(/^1:30.PM/)
  // toMatchObject also compares the length of an array, so this demands exactly one appointment.
  await waitFor(() => expect(readCart(SLUG)).toMatchObject([{ start_time: '13:30' }]))
  window.history.back()
  await screen.findByText('Confirm & Continue')
  // The second step back leads from the booking step to the list of times, where another time is
  // taken.
  window.history.back()
  await choose(/^2:30.PM/)
  // Still one entry, now at 14:30: the new time has replaced the 13:30 one instead of joining it.
  await waitFor(() => expect(readCart(SLUG)).toMatchObject([{ start_time: '14:30' }]))
  expect(screen.queryByText('Is this a second appointment?')).toBeNull()
})

test('whoever looks at the employees once more may keep the time', async () => {
  const { user } = await renderApp(`/${SLUG}/services/2`, opened)
  const time = { name: /^1:30.PM/ }
  await checkAvailability(user)
  await openDay(user, /Mar 9, 2026, times available/)
  await user.click(await screen.findByRole('button', time))
  await user.click(await screen.findByRole('button', { name: 'Edit employee' }))
  await checkAvailability(user)
  // No day is picked this time: the list must open on March 9 again for this button to be found.
  await user.click(await screen.findByRole('button', time))
  expect(await screen.findByText('Confirm & Continue')).toBeVisible()
})

test('a time at which one of two providers is still free leads straight on with that one', async () => {
  // 19:30 UTC is 3:30 PM in Toronto on March 10, at four hours' offset; the visit lasts one hour.
  const [start, end] = ['2026-03-10T19:30:00Z', '2026-03-10T20:30:00Z']
  const { user } = await renderApp(`/${SLUG}/services/2`, {
    ...opened,
    prepare({ store }) {
      // Any booked visit will do. It is moved to provider 3 at that hour, which leaves one
      // provider free.
      const visit = store.table('bookings').find(({ status }) => status === 'booked')
      store.table('bookings').update(visit?.id ?? 0, { provider_id: 3, start, end, busy_until: end })
    },
  })
  await checkAvailability(user)
  await openDay(user, /Mar 10, 2026, times available/)
  // The pattern ends after PM, so a label that still counts two providers would not match. Without
  // the moved visit, the telephone test finds "• 2" at this very time.
  await user.click(await screen.findByRole('button', { name: /^3:30.PM$/ }))
  expect(address().searchParams.get('employee_id')).toBe('1')
})

// The page needs both answers, the service and its employees. Whichever fails, the same message
// appears and one retry brings the whole page.
test.each([['GET /public/sunrise-studio/service/1'], ['GET /public/sunrise-studio/service/1/employees']])(
  '%s fails, and works the next time',
  async (route) => {
    // The fault is set in prepare, so that it is in place before the page sends its first request.
    const { user } = await renderApp(`/${SLUG}/services/1`, { prepare: ({ faults }) => faults.failNext(route) })
    expect(await screen.findByText('Failed to load service information.')).toBeVisible()
    await user.click(screen.getByRole('button', { name: 'Try again' }))
    expect(await screen.findByRole('heading', { name: 'Cut and finish' })).toBeVisible()
    expect(screen.getByText('Price: CA$68.00')).toBeVisible()
  },
)

test('a service that nobody performs cannot be booked', async () => {
  // Department 3 has nobody for this service, so the page loads normally but has an empty list of
  // providers.
  await renderApp(`/${SLUG}/services/1?department_id=3`)
  expect(await screen.findByText('No providers available for this service.')).toBeVisible()
  expect(screen.getByRole('button', { name: /Check Availability/ })).toBeDisabled()
})
