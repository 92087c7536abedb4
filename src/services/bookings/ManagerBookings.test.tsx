/*
 * Runs the bookings list and its dialogs against a sandbox backend and checks both what the user
 * reads and what is requested or stored. The open helper renders the list with one prepared
 * booking, and tests then often change that booking directly in the store to play a colleague at
 * another desk. Such a change has to come after the dialog is opened, since the dialogs compare
 * what they showed with what is stored later. The viewer sits in Berlin and the booking is in
 * Toronto, so the same visit has different clock times on screen and in requests.
 */
import type { StoredService } from '@sandbox/booking/data'
import { BLANK_ID } from '@sandbox/business/companies'
import { addLeave } from '@sandbox/business/schedule'
import { DESK_BOOKING, DESK_NOW, MASSAGE, NINA, OMAR, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { bookingChange, editOf } from './bookingEdit'
// Loads with the first dialog; here before it, so that no test waits for it.
import './BookingRowDialog'
import { typeOver } from '@/testing/typeOver'
import { ManagerBookings } from './ManagerBookings'

/**
 * The same key names the request when its bodies are read back and when a failure is planned for
 * it.
 */
const PATCH = `PATCH /api/manager/bookings/${DESK_BOOKING}`

/**
 * The fields passed in adjust the prepared booking, such as its status or price. Without them it
 * is a booked visit from 19:30 to 20:30 UTC, priced at 80.00.
 */
async function open(booking = {}) {
  const visit = await renderControl(<ManagerBookings />, {
    as: 'blank',
    now: DESK_NOW,
    timezone: 'Europe/Berlin',
    prepare: (sandbox) => void smallDesk(sandbox, booking),
  })
  // Looks for the entry inside the menu, because words such as "Reassign" or "Mark No-Show" also
  // appear in the dialogs.
  async function choose(entry: string) {
    await visit.user.click(await screen.findByLabelText(`Actions #${DESK_BOOKING}`))
    await visit.user.click(within(screen.getByRole('menu')).getByText(entry))
  }
  // A function rather than a value, so that each call reads the booking as it is at that moment.
  return { ...visit, choose, stored: () => visit.backend.store.table('bookings').get(DESK_BOOKING) }
}

// 19:30 UTC is 20:30 in Berlin and 14:30 in Toronto in early March. The list must show the first
// and the request carry the second; sending the viewer's time unconverted would move the visit by
// six hours.
test("an edit is shown on the viewer's clock and sent on the booking's, so that saving moves nothing", async () => {
  const { user, backend, choose, stored } = await open()
  // The save has to announce itself on the window too, which the last check of this part relies
  // on.
  const onRefresh = vi.fn()
  window.addEventListener('slots:refresh', onRefresh, { once: true })
  await screen.findByText(/^2026-03-02 - 20:30/)
  expect(screen.queryByText(/Stripe/)).toBeNull()
  await choose('Edit')
  // The hint about changing the service belongs to a changed service and must be absent on
  // opening.
  expect(screen.queryByText(/^Changing service/)).toBeNull()
  await user.click(await screen.findByText('Save'))
  await screen.findByText('Booking updated.')
  expect(backend.seen(PATCH)[0]?.body).toMatchObject({ date: '2026-03-02', start_time: '14:30', end_time: '15:30' })
  expect(stored()?.start).toBe('2026-03-02T19:30:00.000Z')
  expect(onRefresh).toHaveBeenCalled()

  // Checks the conversion directly, without the screen. 23:30 to 00:30 in Berlin is 22:30 to 23:30
  // UTC and 17:30 to 18:30 in Toronto, so an end past the viewer's midnight still falls on the
  // same Toronto day.
  const booking = { id: 1, date: '2026-03-02', start_time: '14:30', end_time: '15:30', timezone: 'America/Toronto' }
  const overMidnight = { ...editOf(booking), start: '23:30', end: '00:30' }
  expect(bookingChange(booking, overMidnight)).toMatchObject({
    date: '2026-03-02',
    start_time: '17:30',
    end_time: '18:30',
  })
})

test('a note leaves the booking where another desk has moved it since', async () => {
  const { user, backend, choose } = await open()
  await choose('Edit')
  // Half an hour later than the form shows: 20:00 UTC is 15:00 in Toronto. The form was never
  // told, yet the request must carry the new time beside the note.
  const later = { start: '2026-03-02T20:00:00.000Z', end: '2026-03-02T21:00:00.000Z' }
  backend.store.table('bookings').update(DESK_BOOKING, later)
  await user.type(screen.getByLabelText('Manager Note'), 'Likes tea')
  await user.click(screen.getByText('Save'))
  await waitFor(() => expect(backend.seen(PATCH)).toHaveLength(1))
  expect(backend.seen(PATCH)[0]?.body).toMatchObject({ start_time: '15:00', end_time: '16:00', notes: 'Likes tea' })
})

test('another time is asked about first where another desk has moved the booking since', async () => {
  const { user, backend, choose, stored } = await open()
  await choose('Edit')
  // Moved by two days, while the form still holds March 2. Since the user types another start as
  // well, both sides have changed the time and a choice is needed.
  const later = { start: '2026-03-04T20:00:00.000Z', end: '2026-03-04T21:00:00.000Z' }
  backend.store.table('bookings').update(DESK_BOOKING, later)
  await typeOver(user, screen.getByLabelText(/^Start Time/), '6:30 PM')
  await user.click(screen.getByText('Save'))
  await screen.findByText(/Theirs: Mar 4, 2026, .*Yours: Mar 2, 2026, /s)
  // Keeping theirs still finishes the save, but the stored start and end must remain the
  // colleague's.
  await user.click(screen.getByText('Keep theirs'))
  await screen.findByText(/^Booking updated .* Mar 4, 2026, /)
  expect(stored()).toMatchObject(later)
})

test.each([
  ['20:30', '13:30'],
  // Another desk has made the visit longer while the form was open.
  ['21:00', '14:00'],
])('another start takes the end along: one at %s UTC becomes %s', async (end, end_time) => {
  // 18:30 in Berlin is 17:30 UTC and 12:30 in Toronto, two hours before the old start. An end of
  // 20:30 UTC moves along to 18:30 UTC, which is 13:30 in Toronto; with the longer visit, 21:00
  // UTC becomes 19:00 UTC, which is 14:00. The length comes from the stored booking, not from the
  // form.
  const { user, backend, choose } = await open()
  await choose('Edit')
  backend.store.table('bookings').update(DESK_BOOKING, { end: `2026-03-02T${end}:00.000Z` })
  // 20:30 to 21:30 becomes 18:30 to 19:30.
  await typeOver(user, screen.getByLabelText(/^Start Time/), '6:30 PM')
  await user.click(screen.getByText('Save'))
  await waitFor(() => expect(backend.seen(PATCH)).toHaveLength(1))
  expect(backend.seen(PATCH)[0]?.body).toMatchObject({ start_time: '12:30', end_time })
})

test('an edit outside the hours is sent again only after a yes', async () => {
  const { user, backend, choose } = await open()
  const suggested_availability = { date: '2026-03-02', start_time: '18:00', end_time: '19:00' }
  const refusal = { error_code: 'OUTSIDE_AVAILABILITY', provider_timezone: 'America/Toronto', suggested_availability }
  // Two refusals are planned, one for each round of the loop below; the third request goes
  // through.
  backend.failNext(PATCH, 409, refusal, 2)
  await choose('Edit')
  // After "No" the form is still open, so it can be saved again and refused a second time. "Yes"
  // then sends the third request by itself, without another press of Save.
  for (const answer of ['No', 'Yes']) {
    await user.click(screen.getByText('Save'))
    await screen.findByText(/has no bookable hours on 2026-03-02, 18:00–19:00 \(America\/Toronto\)/)
    await user.click(screen.getByText(answer))
  }
  await screen.findByText('Booking updated (availability published).')
  // Object() keeps the check for the key from throwing if a body is null or missing. The flag may
  // be present in the last request alone.
  expect(backend.seen(PATCH).map(({ body }) => 'ensure_availability' in Object(body))).toEqual([false, false, true])
  // A question is no reason to read all bookings again.
  expect(backend.seen('GET /api/manager/bookings')).toHaveLength(1)
})

test('a booking is reassigned, marked a no-show after a question, and then offers to be marked a show', async () => {
  const { user, backend, choose, stored } = await open({ payment_status: 'paid', paid: 80 })
  // These hours surround the visit, which runs from 14:30 to 15:30 in Toronto, so the new employee
  // is available for it.
  const hours = { date: '2026-03-02', start_time: '14:00', end_time: '16:00' }
  backend.store.table('availability_slots').insert({ company_id: BLANK_ID, recruiter_id: OMAR, ...hours })
  await choose('Reassign')
  const dialog = within(screen.getByRole('dialog'))
  // Nothing can be sent before an employee has been chosen.
  expect(dialog.getByText('Reassign')).toBeDisabled()
  await user.click(dialog.getByLabelText('Employee'))
  await user.click(await screen.findByText('Omar Vale'))
  await user.click(dialog.getByText('Reassign'))
  await screen.findByText(/^Booking reassigned. Clients can book Nina Vale at this time again./)
  await choose('Mark No-Show')
  await screen.findByText('$80.00 has been paid for it. The money stays with you until you refund it.')
  // Opening the question must not change the status yet.
  expect(stored()).toMatchObject({ provider_id: OMAR, status: 'booked' })
  // The answer to the next request gets lost. The dialog still has to report success, which it can
  // do by finding the booking already marked as a no-show.
  backend.loseAnswer(`POST /api/manager/bookings/${DESK_BOOKING}/no-show`)
  await user.click(screen.getByText('Mark No-Show'))
  await screen.findByText('Marked no-show')
  await screen.findByText('No-show')
  expect(stored()).toMatchObject({ provider_id: OMAR, status: 'no_show' })
  // The menu now offers the way back, and that step runs without a dialog.
  await choose('Mark Show')
  await waitFor(() => expect(stored()?.status).toBe('booked'))
})

test.each([
  ['2026-03-02', false],
  ['2026-03-03', true],
])('a visit on %s is completed only after a question: %s', async (day, isAsked) => {
  // The desk's clock stands on March 2, so the first visit is completed at once and the second, a
  // day ahead, brings up the question. Its status must stay booked until that is answered.
  const { user, choose, stored } = await open({ start: `${day}T19:30:00.000Z`, end: `${day}T20:30:00.000Z` })
  await choose('Mark Completed')
  if (isAsked) {
    await screen.findByText('Complete this visit before its day?')
    expect(stored()?.status).toBe('booked')
    await user.click(screen.getByText('Go on'))
  }
  await screen.findByText('Booking marked completed')
})

test('a visit never goes to somebody who has an interview then', async () => {
  const { user, backend, choose, stored } = await open()
  // The same hours as in the successful reassignment above, but already booked; that flag alone
  // turns the move into a refusal.
  const hours = { date: '2026-03-02', start_time: '14:00', end_time: '16:00', booked: true }
  backend.store.table('availability_slots').insert({ company_id: BLANK_ID, recruiter_id: OMAR, ...hours })
  const before = stored()
  await choose('Reassign')
  const dialog = within(screen.getByRole('dialog'))
  await user.click(dialog.getByLabelText('Employee'))
  await user.click(await screen.findByText('Omar Vale'))
  await user.click(dialog.getByText('Reassign'))
  await screen.findByText('Omar Vale has a meeting or an interview at this time.')
  // Compares the whole booking, so a refused move may not leave even a partial change behind.
  expect(stored()).toEqual(before)
})

// The three texts inform and do not block: in each case the reassignment goes through afterwards,
// even while the colleague is on leave.
test.each([
  ['off', /^The employee is not at work then/],
  ['at work', 'The employee works at this time.'],
  ['on leave', 'The employee is on approved leave at this time.'],
])('a visit goes to a colleague of whom one knows whether they work then: %s', async (where, says) => {
  const { user, backend, choose, stored } = await open()
  const day = { company_id: BLANK_ID, recruiter_id: OMAR }
  // Being off is the absence of a slot. The leave case has working hours as well, which shows that
  // the leave is named in preference to them.
  if (where !== 'off') {
    const hours = { date: '2026-03-02', start_time: '09:00', end_time: '17:00' }
    backend.store.table('availability_slots').insert({ ...day, ...hours })
  }
  if (where === 'on leave')
    addLeave(backend, {
      ...day,
      ...{ leave_type: 'sick', start_date: '2026-03-02', requested_hours: 8, status: 'approved' },
    })
  await choose('Reassign')
  const dialog = within(screen.getByRole('dialog'))
  await user.click(dialog.getByLabelText('Employee'))
  await user.click(await screen.findByText('Omar Vale'))
  await dialog.findByText(says)
  await user.click(dialog.getByText('Reassign'))
  await screen.findByText(/^Booking reassigned/)
  expect(stored()?.provider_id).toBe(OMAR)
})

test("a finished booking gets a link in the tenant's currency, but none for a mistyped amount", async () => {
  const { user, backend, choose } = await open({ status: 'completed', discount: 10 })
  await choose('Collect payment')
  // The second character is the letter o, so the amount is not a number and no request may go out.
  await user.type(screen.getByLabelText('Extra amount'), '3o')
  await user.click(screen.getByText('Pay on client phone'))
  await screen.findByText('Enter a valid amount.')
  await user.type(screen.getByLabelText('Extra amount'), '30')
  await user.click(screen.getByText('15%'))
  // The double click checks that one link is created, not two. The list of bodies must match in
  // length as well, so the mistyped attempt counts against it too.
  await user.dblClick(screen.getByText('Pay on client phone'))
  await screen.findByLabelText('Hosted invoice link')
  // 80.00 less the discount of 10.00, plus the extra 30.00, is 100.00; the tip of 15% makes it
  // 115.00, or 11_500 cents.
  expect(backend.seen('POST /api/manager/manual-payments').map(({ body }) => body)).toMatchObject([
    { amount_cents: 11_500, currency: 'USD', appointment_id: DESK_BOOKING, description: 'Service payment' },
  ])
})

test.each([
  // Tax that was added online goes along with the price; the visit keeps the price at which it was booked.
  [
    'dearer',
    150,
    { payment_status: 'paid', paid: 90.4, tax: 10.4 },
    /from \$90.40 to \$169.50. \$79.10 is left to pay./,
  ],
  ['cheaper', 50, { payment_status: 'paid', paid: 80 }, /from \$80.00 to \$50.00. \$30.00 more has been paid than/],
  ['paid in place of a free', 150, { price: 0 }, /from \$0.00 to \$150.00. \$150.00 is left to pay./],
  [
    'dearer, which a package pays,',
    150,
    { price: 0, payment_status: 'covered_by_package', client_package_id: 1 },
    null,
  ],
] as const)(
  'an edit to a %s service says what that has done to the money',
  async (_case, base_price, booking, words) => {
    const { user, backend, choose } = await open(booking)
    const { store } = backend
    const massage = store.table('services').get(MASSAGE) as StoredService
    // A copy of the existing service with its id cleared, so that the store assigns a new one and
    // only the name and price differ.
    const { id } = store.table('services').insert({ ...massage, id: undefined, name: 'Other massage', base_price })
    // The employee has to offer both services, or the new one would not be among the choices.
    store.table('staff').update(NINA, { service_ids: [MASSAGE, id] })
    // The list price rises after the booking was made. The messages must still start from 80.00,
    // the price at which the visit was booked, and not from 95.00.
    store.table('services').update(MASSAGE, { base_price: 95 })
    await choose('Edit')
    await user.click(await screen.findByRole('combobox', { name: 'Service' }))
    await user.click(await screen.findByRole('option', { name: 'Other massage' }))
    await user.click(screen.getByText('Save'))
    await screen.findByText(/^Booking updated/)
    // Waits for the refreshed list before looking for the price message. Without this, the check
    // that no message appears could pass before one had the chance to.
    await within(screen.getByRole('table')).findByText('Other massage')
    if (words) await screen.findByText(words)
    else expect(screen.queryByText(/The price has changed/)).toBeNull()
  },
)

test('a visit that a colleague has moved and given to somebody else is not cancelled unasked', async () => {
  const { user, backend, choose, stored } = await open()
  await choose('Cancel')
  // Waiting for this line makes sure that the dialog has shown the old time and employee before
  // the booking is changed behind it.
  await screen.findByText(`#${DESK_BOOKING} • Pia Holm • Massage • Monday, Mar 2, 2026, 2:30 PM (America/Toronto)`)
  // Toronto's clocks go forward on March 8, so 18:30 UTC is again 14:30 there: the visit moves by
  // exactly a week and also changes hands.
  const later = { start: '2026-03-09T18:30:00.000Z', end: '2026-03-09T19:30:00.000Z', provider_id: OMAR }
  backend.store.table('bookings').update(DESK_BOOKING, later)
  await user.click(screen.getByText('Cancel booking'))
  await screen.findByText(/It was moved to Monday, Mar 9, 2026, .* It is now with Omar Vale\./)
  // The question alone must leave the booking as it is; nobody has confirmed the cancellation of
  // the moved visit.
  expect(stored()?.status).toBe('booked')
})

test('a visit that a colleague has cancelled is not cancelled again', async () => {
  const { user, backend, choose } = await open()
  await choose('Cancel')
  await screen.findByText(/^#/)
  backend.store.table('bookings').update(DESK_BOOKING, { status: 'cancelled' })
  await user.click(screen.getByText('Cancel booking'))
  const question = (await screen.findByText(/Its status is now "Cancelled"/)).closest('[role=dialog]') as HTMLElement
  // A single button means that the user can acknowledge the new status but has no way to go on
  // with the cancellation.
  expect(within(question).getAllByRole('button')).toHaveLength(1)
  await user.click(within(question).getByText('Close'))
  // Closing the notice must also close the cancel dialog underneath it.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  expect(backend.seen(`POST /api/manager/bookings/${DESK_BOOKING}/cancel`)).toEqual([])
})
