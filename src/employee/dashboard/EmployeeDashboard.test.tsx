/*
 * Drives the employee dashboard by clicks and browser events against a simulated backend, with the
 * clock and the zone fixed. The tests cover closing a whole day, requests that fail, bookings made
 * behind the page's back, and a page left open past midnight. Some write straight to the backend's
 * store, so that the page holds old slots until something makes it read again. What is free is
 * judged by the delete buttons, since a booked slot has none.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

// The grid is seen in the browser; the actions start from the list beneath it.
vi.mock('@/core/ui/calendar/EventCalendar', () => ({ EventCalendar: () => null }))

/**
 * Returns an empty list where the `getAll` form would throw, so a test can also wait until no free
 * slot is left.
 */
const freeSlots = () => screen.queryAllByLabelText(/^Delete \d/)

/**
 * Waits for the slots first, because the day menu is disabled until they are known. It stops at
 * the open dialog, so that a test can count slots or prepare failures before it clicks Apply.
 */
async function askToCloseDay(path: string) {
  const visit = await renderApp(path, { as: 'employee', now: '2026-03-10T12:00:00Z', timezone: 'America/Toronto' })
  await screen.findAllByLabelText(/^Delete \d/, {}, { timeout: 15_000 })
  await visit.user.click(screen.getByText('Day ▾'))
  await visit.user.click(screen.getByText('Close entire day'))
  return visit
}

test('without HR access the Availability tab gives way to the calendar, where closing a day keeps what is reserved', async () => {
  const { user } = await askToCloseDay('/employee/dashboard?tab=availability')
  // Counted before the change; the same number afterwards shows that no reserved slot went with
  // the free ones.
  const reserved = screen.getAllByText(/^\d\d:\d\d–.* • /).length
  await user.click(screen.getByText('Apply'))
  expect(await screen.findByText('Availability updated ✔')).toBeInTheDocument()
  // The success note does not wait for the reload, so the free slots may still be listed for a
  // moment.
  await waitFor(() => expect(freeSlots()).toEqual([]))
  expect(screen.getAllByText(/^\d\d:\d\d–.* • /)).toHaveLength(reserved)
  expect(screen.queryByText('Set Daily Availability')).toBeNull()
})

test('when every request fails the dialog says so, and nothing reads as updated', async () => {
  const { user, backend } = await askToCloseDay('/employee/dashboard')
  // Closing the day and deleting single slots both have to fail, or part of the change could still
  // get through.
  backend.failNext('POST */availability/close-day', 500, {}, 4)
  backend.failNext('DELETE *', 500, {}, 100)
  await user.click(screen.getByText('Apply'))
  expect(await within(screen.getByRole('dialog')).findByText('Failed to update availability.')).toBeInTheDocument()
  expect(screen.queryByText('Availability updated ✔')).toBeNull()
})

test('what clients have booked meanwhile is not deleted, and shows when the employee comes back to the page', async () => {
  const { user, backend } = await renderApp('/employee/dashboard', {
    as: 'employee',
    now: '2026-03-10T12:00:00Z',
    timezone: 'America/Toronto',
  })
  const [first] = await screen.findAllByLabelText(/^Delete \d/, {}, { timeout: 15_000 })
  const slots = backend.store.table('availability_slots')
  const today = slots.list(({ date }) => date === '2026-03-10')
  // Changes the stored slots without telling the page, as a client's booking would.
  const book = (booked: boolean) => {
    for (const { id } of today) slots.update(id, { booked })
  }
  book(true)
  // This button was drawn before the booking, so the click acts on a slot that only looks free.
  await user.click(first as HTMLElement)
  expect(await screen.findByText('This slot is no longer free.')).toBeVisible()
  await waitFor(() => expect(freeSlots()).toEqual([]))
  expect(backend.seen('DELETE *')).toEqual([])

  book(false)
  // TanStack Query takes this event for the user's return and fetches stale queries again.
  window.dispatchEvent(new Event('visibilitychange'))
  await waitFor(() => expect(freeSlots()).not.toEqual([]))

  await user.click(freeSlots()[0] as HTMLElement)
  const question = within(await screen.findByRole('dialog', { name: 'Delete these bookable hours?' }))
  await user.click(question.getByText('Go back'))
  expect(backend.seen('DELETE *')).toEqual([])

  // The calendar needs both of its requests, so losing this one fails the whole refresh. The older
  // slots stay on screen with a note on their age.
  backend.dropNext('GET /my-availability')
  window.dispatchEvent(new Event('visibilitychange'))
  expect(await screen.findByText(/^This is from Mar 10, 2026, .* could not be refreshed\.$/)).toBeVisible()
  expect(freeSlots()).not.toEqual([])
  book(true)
  // Going offline and online again is the other trigger for a refetch, this time with the slots
  // booked.
  window.dispatchEvent(new Event('offline'))
  window.dispatchEvent(new Event('online'))
  await waitFor(() => expect(freeSlots()).toEqual([]))
})

test('a phone that lay open overnight shows the visits of the new day', async () => {
  // It is 18:00 on March 10 in Toronto; the later time is 08:00 on March 11 there.
  const now = '2026-03-10T22:00:00Z'
  await renderApp('/employee/dashboard', { as: 'employee', now, timezone: 'America/Toronto', width: 390 })
  expect(await screen.findByText(/^Tue, Mar 10 — /, {}, { timeout: 15_000 })).toBeVisible()
  // The clock has to move before the event, since the event is what makes the page look at the day
  // again.
  vi.setSystemTime('2026-03-11T12:00:00Z')
  window.dispatchEvent(new Event('visibilitychange'))
  expect(await screen.findByText(/^Wed, Mar 11 — /)).toBeVisible()
})
