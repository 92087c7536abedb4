/*
 * Runs the provider pages in the whole app against a simulated backend: from choosing a day and
 * time to the booking address, and through failures, time zones, meeting links and the team
 * search. Each test starts the app with renderApp at an address, often with a fixed clock and
 * visitor time zone, and then acts through roles and visible texts. Faults and canned answers have
 * to be set before the action that triggers the request.
 */
import { screen, waitFor } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { renderApp } from '@/testing/renderApp'
import { meetingLink } from '../shared/meetingLink'
// Loads with the page; here before it, so that no test waits for it.
import '../shared/slot_picker/SlotPickerPanel'

const SLUG = 'sunrise-studio'
/**
 * This is 15:00 on March 7 in Vancouver and 18:00 in Toronto, the zone the page shows, so March 9
 * lies ahead in both.
 */
const opened = { now: '2026-03-07T23:00:00Z', timezone: 'America/Vancouver' }

// Keeps public data loaded by one test from carrying over into the next.
beforeEach(() => publicSiteApi.invalidate())

const address = () => new URL(window.location.href)
/**
 * Matches the accessible name of a calendar cell, which also says whether the day has times.
 */
const day = (name: RegExp) => screen.findByRole('gridcell', { name })

test('a time on a provider’s page leads to the booking, embedded as before', async () => {
  // The # of the colour is written as %23, or it would begin the fragment and cut off the rest of
  // the query.
  const query = '?embed=1&primary=%23006644&cardbg=white&department_id=1'
  const { user, backend } = await renderApp(`/${SLUG}/services/1/employees/3${query}`, opened)
  await user.click(await day(/Mar 9, 2026, times available/))
  await user.click(await screen.findByRole('button', { name: '2:00 PM' }))
  expect(screen.getByText('TZ: America/Toronto')).toBeVisible()
  await user.click(screen.getByRole('button', { name: 'Continue' }))
  expect(address().pathname).toBe(`/${SLUG}/book`)
  // Comparing the spread entries checks their order and that nothing else is there: department_id
  // is gone from the booking address. The 2:00 PM button becomes 14:00 in the business's zone, not
  // the visitor's.
  expect([...address().searchParams]).toEqual([
    ['embed', '1'],
    ['primary', '#006644'],
    ['cardbg', 'white'],
    ['employee_id', '3'],
    ['service_id', '1'],
    ['date', '2026-03-09'],
    ['start_time', '14:00'],
    ['timezone', 'America/Toronto'],
  ])
  // The department still has to reach the availability request; toMatchObject leaves other
  // parameters open.
  const asked = backend.seen(`GET /public/${SLUG}/availability`).at(-1)
  expect(asked?.query).toMatchObject({ artist_id: '3', date: '2026-03-09', department_id: '1', cart: '[]' })
})

test('the first free time is chosen, never one that the client has booked', async () => {
  // Both bookings are for the service and provider of this page and differ in time and status:
  // only the booked one at 07:00 may block its slot, so the cancelled 08:00 is the first free
  // time.
  const own = { service_id: 12, recruiter_id: 6, date: '2026-03-09' }
  const bookings = [
    { ...own, start_time: '07:00', status: 'booked' },
    { ...own, start_time: '08:00', status: 'cancelled' },
  ]
  const { user } = await renderApp(`/${SLUG}/services/12/employees/6`, {
    ...opened,
    as: 'client',
    // With status 200, failNext serves the given body instead of a failure.
    prepare: ({ faults }) => faults.failNext('GET /api/client/bookings', 200, { bookings }),
  })
  await user.click(await day(/Mar 9, 2026/))
  expect(await screen.findByRole('button', { name: /^7:00 AM • \d left • booked$/ })).toBeDisabled()
  // No time has been clicked, so a pressed button here proves that the page chose it. Focus may
  // follow later, hence the waitFor below.
  const chosen = screen.getByRole('button', { name: /^8:00 AM • \d left$/, pressed: true })
  await waitFor(() => expect(chosen).toHaveFocus())
})

test('a day whose times did not load is no empty day, and a day without times loses its mark', async () => {
  const { user, backend } = await renderApp(`/${SLUG}/services/1/employees/3`, opened)
  await day(/Mar 9, 2026, times available/)
  // The same pattern serves both phases: first the requests fail, then they succeed with no slots,
  // and the page must tell these apart.
  const days = 'GET /public/sunrise-studio/*availability'
  backend.failNext(days, 500, {}, 2)
  await user.click(await day(/Mar 9, 2026/))
  expect(await screen.findByText('Unable to load availability.')).toBeVisible()
  // Comes after the awaited error message; checked earlier, it would pass simply because nothing
  // had been rendered.
  expect(screen.queryByText(/^No (free )?slots/)).toBeNull()
  backend.failNext(days, 200, { slots: [] }, 2)
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  expect(await screen.findByText('No free slots for this day.')).toBeVisible()
  // The $ matters: the name must now end with the date, without the "times available" it had at
  // the start.
  expect(await day(/Mar 9, 2026$/)).toBeVisible()
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled()
})

test('where it is already tomorrow, the calendar begins with the business’s day', async () => {
  // At this moment it is 00:30 on March 10 in Tokyo but 11:30 on March 9 in Toronto, so the
  // selected cell shows whose day counts.
  await renderApp(`/${SLUG}/services/1/employees/3`, { now: '2026-03-09T15:30:00Z', timezone: 'Asia/Tokyo' })
  expect(await screen.findByRole('gridcell', { name: /Mar 9, 2026/, selected: true })).toBeEnabled()
  expect(await screen.findByRole('button', { name: /^\d+:\d\d [AP]M$/, pressed: true })).toBeEnabled()
})

test('a provider who did not load is said to be missing', async () => {
  const { user } = await renderApp(`/${SLUG}/services/1/employees/3`, {
    // Set up before the page loads, so the first request for the provider fails and "Try again"
    // gets the regular answer.
    prepare: ({ faults }) => faults.failNext(`GET /public/${SLUG}/artists/3`),
  })
  expect(await screen.findByText('Failed to load employee profile.')).toBeVisible()
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  expect(await screen.findByRole('heading', { name: 'Sofia Marin' })).toBeVisible()
  expect(screen.queryByText('Public booking link')).toBeNull()
})

test('the link to a provider’s meetings works where the page stands', async () => {
  const provider = { id: 1, public_meet_token: 'meet-maya', company: { slug: 'other' } }
  // The provider's own company slug wins over the one passed in.
  expect(meetingLink(provider, SLUG)).toBe(`${window.location.origin}/other/meet/meet-maya`)
  await renderApp('/services/2/employees/1', { host: 'sunrise-studio.test' })
  const link = await screen.findByRole('textbox', { name: 'Public booking link' })
  // On the business's own host the link carries no slug.
  expect(link).toHaveValue('http://sunrise-studio.test/meet/meet-maya')
})

test('the team can be searched, and its profiles keep the department', async () => {
  const { user } = await renderApp(`/${SLUG}/services/1/employees?department_id=1`)
  // The search word is in capitals and is not part of the name found, so the search must ignore
  // case and look beyond names.
  await user.type(await screen.findByRole('searchbox', { name: 'Search' }), 'LISBON')
  await waitFor(() => expect(screen.getAllByRole('link', { name: /^View Profile/ })).toHaveLength(1))
  await user.click(screen.getByRole('link', { name: 'View Profile of Sofia Marin' }))
  expect(address().pathname + address().search).toBe(`/${SLUG}/services/1/employees/3?department_id=1`)
})
