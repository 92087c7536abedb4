/*
 * Runs the manager's page of available slots in the whole app against a test backend, and checks
 * both what is shown and which requests were sent. The cases cover closing hours, differences
 * between roles, partial failures, refused or lost answers, and slots changed by somebody else.
 * Each test starts with its own visit and makes the backend fail or change at a chosen moment.
 * Many steps wait for loaded data first, since an early check could pass on an empty page.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

// The grid is seen in the browser; the actions start from the list beneath it.
vi.mock('@/core/ui/calendar/EventCalendar', () => ({ EventCalendar: () => null }))

/**
 * The clock stands at noon UTC on Tuesday, March 10, which is 08:00 in Toronto, so the day's later
 * slots are still ahead.
 */
const visit = (as = 'manager') =>
  renderApp('/manager/available-slots', { as, now: '2026-03-10T12:00:00Z', timezone: 'America/Toronto' })
/**
 * The query variant returns an empty array when nothing matches, which lets a test assert that no
 * such chip is left.
 */
const chips = (start: RegExp) => within(screen.getByLabelText('Slots of the day')).queryAllByText(start)

test('an afternoon is closed for everybody, and its bookings stay', async () => {
  const { user, backend } = await visit()
  await screen.findByText('Close day', {}, { timeout: 15_000 })
  // Makes sure that there are free afternoon slots to begin with; otherwise their absence at the
  // end would prove nothing.
  await waitFor(() => expect(chips(/^Available • 1[3-9]/)).not.toEqual([]))
  // Counted before the change, to be compared with the number afterwards.
  const booked = chips(/^Client Booking/).length

  await user.click(screen.getByText('Day'))
  // The dialog suggests 13:00, and the test leaves it at that, which is why chips from 13 to 19
  // o'clock are the ones expected to go.
  await user.click(screen.getByText('Close rest of day…'))
  // A double click must not run the action twice: the requests seen would then outnumber the
  // employees named in the summary.
  await user.dblClick(screen.getByText('Apply'))

  // The pattern demands a count other than zero, so a run that changed nothing does not pass.
  const summary = await screen.findByText(/^Day availability updated: [1-9]\d* free .* kept, across/)
  expect(summary).toHaveTextContent(`across ${backend.seen('POST /manager/availability/close-after').length} employee`)
  await waitFor(() => expect(chips(/^Available • 1[3-9]/)).toEqual([]))
  // Morning slots must remain, or closing the entire day would pass as well.
  expect(chips(/^Available/)).not.toEqual([])
  expect(chips(/^Client Booking/)).toHaveLength(booked)
  await user.click(screen.getByLabelText('Show archived employees'))
  // The summary spoke of the employees visible before, so changing the filter has to remove it.
  expect(summary, 'said of other employees').not.toBeInTheDocument()
})

test.each([
  ['manager', 1],
  ['supervisor', 0],
])('a %s is led to the opening hours: %i', async (as, count) => {
  await visit(as)
  // Without waiting for the slots, the supervisor's expected 0 would already hold on a page that
  // is still loading.
  await screen.findByLabelText('Slots of the day', {}, { timeout: 15_000 })
  await waitFor(() => expect(screen.queryAllByText(/^Set opening hours/)).toHaveLength(count))
})

test('a day that could not be closed for one employee is not passed off as closed', async () => {
  const { user, backend } = await visit()
  // Both paths fail once, because a refusal on the first leads to a try on the second. One
  // employee therefore fails for good while the others go through.
  backend.failNext('POST /manager/availability/close-day')
  backend.failNext('POST /api/manager/availability/close-day')
  async function closeDay() {
    await user.click(await screen.findByText('Close day', {}, { timeout: 15_000 }))
    // The button on the page and the one in the dialog read the same, so the search is confined to
    // the dialog.
    await user.click(
      within(await screen.findByRole('dialog', { name: /^Close Tue, Mar 10 for \d+ employees/ })).getByText(
        'Close day',
      ),
    )
  }
  await closeDay()

  expect(await screen.findByText('Failed to update day availability.')).toBeVisible()
  const asked = backend.seen('POST /manager/availability/close-day')
  expect(asked[0]?.body).toEqual({ recruiter_id: '1', date: '2026-03-10' })
  // One employee failed, so the summary names one fewer than were asked: 5 requests give "across 4
  // employee(s)".
  expect(screen.getByText(/^Close day applied/)).toHaveTextContent(
    `across ${asked.length - 1} employee(s) on Tue, Mar 10.`,
  )

  // Unlike a refusal, a lost answer leaves open whether the day was closed, so nothing may be
  // tried in its place. The single request on the other path is the one from the first round.
  backend.loseAnswer('POST /manager/availability/close-day')
  await closeDay()
  expect(await screen.findByText(/^No answer came/)).toBeVisible()
  // It was sent to no other path, and no slot was deleted in its place.
  expect(backend.seen('POST /api/manager/availability/close-day')).toHaveLength(1)
  expect(backend.seen('DELETE *')).toEqual([])
})

test('a refused cancellation is said in its dialog, and can be tried again', async () => {
  const { user, backend } = await visit()
  const [chip] = await screen.findAllByText(/^Client Booking • 1[0-6]/, {}, { timeout: 15_000 })
  await user.click(chip as HTMLElement)
  const details = within(await screen.findByRole('dialog'))
  // The button stays disabled until the booking's details have loaded, and a click before that
  // would do nothing.
  await waitFor(() => expect(details.getByText('Cancel booking')).toBeEnabled())
  await user.click(details.getByText('Cancel booking'))
  const dialog = within(await screen.findByRole('dialog', { name: 'Cancel this booking?' }))
  // Only the next request is refused, so the second click in the same dialog succeeds. The text
  // shown comes from the body of the answer.
  backend.failNext('POST /api/manager/bookings/*/cancel', 409, { error: 'Too late' })
  await user.click(dialog.getByText('Cancel booking'))
  expect(await dialog.findByText('Too late')).toBeVisible()

  await user.click(dialog.getByText('Cancel booking'))
  expect(await screen.findByText(/^Booking cancelled/)).toBeVisible()
  await waitFor(() => expect(chip).not.toBeInTheDocument())
})

test('a free slot that a colleague has made longer is neither edited nor deleted unasked', async () => {
  const { user, backend } = await visit()
  const [menu] = await screen.findAllByLabelText(/^Actions for Available/, {}, { timeout: 15_000 })
  await user.click(menu as HTMLElement)
  await user.click(screen.getByText('Edit slot…'))
  const slots = backend.store.table('availability_slots')
  // Changes all slots of the day directly in the store, so it does not matter which of them the
  // page offers first, and the page itself is not told.
  const startAll = (start_time: string) => {
    for (const { id } of slots.list(({ date }) => date === '2026-03-10')) slots.update(id, { start_time })
  }
  // Happens after the edit form has opened, so the form still holds the former start.
  startAll('06:30')
  await user.click(screen.getByText('Save'))
  const question = within(await screen.findByRole('dialog', { name: 'This has changed meanwhile' }))
  expect(question.getByText(/^Free by now: Tue, Mar 10, 06:30–/)).toBeVisible()
  await user.click(question.getByText('Go back'))
  await user.click(within(await screen.findByRole('dialog')).getByText('Cancel'))

  const [chip] = await screen.findAllByLabelText(/^Delete Available/)
  // A different time from before, so the question for deleting shows that the slot was read afresh
  // and not remembered from the edit.
  startAll('06:00')
  await user.click(chip as HTMLElement)
  expect(await screen.findByText(/^Free by now: Tue, Mar 10, 06:00–/)).toBeVisible()
  // Covers both halves of the test: neither the edit nor the deletion may have been sent without
  // consent.
  expect([...backend.seen('PUT *'), ...backend.seen('DELETE *')]).toEqual([])
})

test('deleted hours are named, and can be taken back, also after a lost answer', async () => {
  const { user, backend } = await visit()
  const [chip] = await screen.findAllByLabelText(/^Delete Available/, {}, { timeout: 15_000 })
  // The label identifies the slot across the deletion, as the chip that returns need not be the
  // same element.
  const label = chip?.getAttribute('aria-label') ?? ''
  // The deletion is carried out but its answer never arrives, so the page has to find out by
  // itself that the slot is gone.
  backend.loseAnswer('DELETE *')
  await user.click(chip as HTMLElement)
  expect(await screen.findByText(/^Bookable hours deleted: \w+ \w+, Tue, Mar 10, \d/)).toBeVisible()
  await waitFor(() => expect(screen.queryByLabelText(label)).toBeNull())
  await user.click(screen.getByText('Take it back'))
  expect(await screen.findByLabelText(label)).toBeVisible()
  // A second request would mean that the deletion was blindly repeated after the lost answer.
  expect(backend.seen('DELETE *')).toHaveLength(1)
})
