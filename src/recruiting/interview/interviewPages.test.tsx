/*
 * Runs the booking, cancelling and calendar pages inside the whole app, with the clock fixed at
 * `now`. The tests act through visible labels and texts as a user would; the two guest tests then
 * read the backend's tables to see what was really stored.
 */
import { screen, waitFor } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

/** A Monday, before the office opens in Toronto. */
const now = '2027-06-07T11:00:00Z'

/**
 * `findByLabelText` waits for the field, so the first call also covers the loading of the page.
 * The click gives the field focus, which is where `paste` puts the text.
 */
async function fill(user: UserEvent, values: Record<string, string>) {
  for (const [label, value] of Object.entries(values)) {
    await user.click(await screen.findByLabelText(label))
    await user.paste(value)
  }
}

test('a guest in another zone books the stored time; a slot that was taken meanwhile keeps the form', async () => {
  // The browser's zone is set apart from the office's: 09:30 in Toronto would be 22:30 in Tokyo,
  // so finding "09:30 - 10:00" shows that the guest's own zone is not used.
  const { user, backend } = await renderApp('/book-slot/9/demo-interview', { now, timezone: 'Asia/Tokyo' })
  await user.click(await screen.findByText('09:30 - 10:00'))
  await user.click(screen.getByText('Confirm Booking'))
  expect(await screen.findByText('Please enter your name, email, phone, and position.')).toBeVisible()

  await fill(user, {
    'Your Name': 'Rosa',
    'Your Email': 'rosa@a.test',
    'Your Phone Number': '1',
    'Position Applied For': 'Stylist',
  })
  const slots = backend.store.table('availability_slots')
  const taken = slots.find(({ recruiter_id, date }) => recruiter_id === 9 && date === '2027-06-07')
  // Books the slot directly in the store. The page is not told, still offers it, and learns of it
  // only from the refusal.
  slots.update(taken?.id ?? 0, { booked: true })
  await user.click(screen.getByText('Confirm Booking'))
  expect(await screen.findByText(/no longer available/)).toBeVisible()

  // Nothing is filled in again before this second attempt, which proves that the details outlived
  // the failure.
  await user.click(screen.getByText('10:30 - 11:00'))
  await user.click(screen.getByText('Confirm Booking'))
  expect(await screen.findByText(/Your interview is booked/)).toBeVisible()
  // A string matches an element's whole text, so the longer success notice that also contains
  // these times does not count.
  await waitFor(() => expect(screen.queryByText('10:30 - 11:00')).toBeNull())
  const booking = backend.store.table('interview_bookings').find(({ candidate_name }) => candidate_name === 'Rosa')
  // The stored time is the one on the button, not 23:30 as a Tokyo clock would have it.
  expect(booking).toMatchObject({ date: '2027-06-07', start_time: '10:30' })
})

test('cancelling takes its token from the query and opens the slot again', async () => {
  const { user, backend } = await renderApp('/cancel-booking?token=demo-interview-booked', { now })
  // The page title has the same text, so the selector narrows the search to the button.
  const press = () => user.click(screen.getByText('Cancel Booking', { selector: 'button' }))
  await fill(user, { 'Your Name': 'Marcus' })
  await press()
  // The token is already there from the query, and only the email is missing.
  expect(await screen.findByText('Candidate name, email, and invitation token are required.')).toBeVisible()

  await fill(user, { 'Your Email': 'marcus.reid@example.test' })
  await press()
  expect(await screen.findByText('Your booking has been cancelled.')).toBeVisible()
  expect(screen.queryByText(/are required/)).toBeNull()
  const booking = backend.store
    .table('interview_bookings')
    .find(({ candidate_name }) => candidate_name === 'Marcus Reid')
  // Cancelling must reach beyond the booking: its slot is open again and the candidate's status is
  // back at "Applied".
  expect(backend.store.table('availability_slots').get(booking?.availability_id)?.booked).toBe(false)
  expect(backend.store.table('candidates').find(({ name }) => name === 'Marcus Reid')?.status).toBe('Applied')
})

test('an employee sees booked and open slots on the calendar', async () => {
  await renderApp('/calendar', { as: 'hr@demo.test', now })
  // `findAllByText` waits for the calendar to load; after that the open slots can be read without
  // waiting.
  expect((await screen.findAllByText('Booked')).length).toBeGreaterThan(0)
  expect(screen.getAllByText('Available').length).toBeGreaterThan(0)
})
