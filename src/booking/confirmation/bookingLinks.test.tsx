/*
 * Drives the pages behind a booking's links through the rendered app against a sandbox back end.
 * openLink stores one facial as booking 9000, lets a test alter the sandbox, and only then opens
 * the address; what the user does on the page is then checked in the page's text, the stored
 * booking, the requests seen and the mails sent. Faults and changes from elsewhere are mostly set
 * after the page has loaded, so that they meet the user's action and not the first reading. The
 * viewer sits in Vancouver and the studio in Toronto, which makes a mix-up of zones show as a
 * wrong hour.
 */
import { type Booking, recordPayment } from '@sandbox/business/bookings'
import type { Sandbox } from '@sandbox/createSandbox'
import { siteKeeper } from '@sandbox/public_site/sites'
import { act, screen, waitFor, within } from '@testing-library/react'
import { describe, expect, test, vi } from 'vitest'
import { bookGuestFacial } from '@/testing/guestFacial'
import { renderApp } from '@/testing/renderApp'

const SITE = '/sunrise-studio'
const PAGE = 'appointment-reschedule/9000?token=secret'

/** A facial with Amira on the Sunday on which the clocks change: at 11 in Toronto, at 8 in Vancouver. */
function bookFacial(sandbox: Sandbox) {
  const bookings = sandbox.store.table('bookings')
  // Other bookings of Amira would take times that the rescheduling tests expect to be free.
  for (const { id } of bookings.list(({ provider_id }) => provider_id === 4)) bookings.remove(id)
  bookGuestFacial(sandbox, {
    start: '2026-03-08T15:00:00.000Z',
    end: '2026-03-08T16:00:00.000Z',
    status: 'booked',
    created_at: '2026-03-01T15:00:00.000Z',
  })
}

/**
 * `now` is six days before the visit, so it is still ahead and can be cancelled or moved.
 */
async function openLink(path: string, prepare?: (sandbox: Sandbox) => void) {
  const opened = await renderApp(path, {
    now: '2026-03-02T15:00:00Z',
    timezone: 'America/Vancouver',
    prepare(sandbox) {
      // Comes before the test's own preparation, which may update booking 9000 and needs it to
      // exist.
      bookFacial(sandbox)
      prepare?.(sandbox)
    },
  })
  // Looks the record up at each call, so a test sees the state after the user's action and not a
  // copy from the start.
  const booking = () => opened.backend.store.table('bookings').get(9000)
  return { ...opened, booking }
}

// The last address names no timezone. loadChoice then takes the provider's before the viewer's, so
// Toronto must still appear, and 11:00 must not turn into a Vancouver time.
test.each([
  'booking-confirmation/9000?token=secret',
  'cancel-booking/9000?token=secret',
  PAGE,
  'book?artist_id=4&service_id=8&date=2026-03-08&start_time=11:00&timezone=America/Toronto',
  'book?employee_id=4&service_id=8&date=2026-03-08&start_time=11:00',
])('%s names the moment in the zone that it writes beside it', async (page) => {
  await openLink(`${SITE}/${page}`)
  const heading = await screen.findByRole('heading', { level: 1, name: /Booking|Reschedule/ })
  // Looks only into the card around the heading, so that a time and a zone standing in different
  // parts of the page do not pass as one statement.
  expect(heading.closest('.MuiCard-root')).toHaveTextContent(
    /Sunday, Mar 8, 2026( |•|-|Time:)+11:00 AM.*\(.*America\/Toronto\)/,
  )
})

// Whoever holds a link must still reach the booking, the review or the meeting page when the
// public site has been taken down.
test.each([
  ['booking-confirmation/9000?token=secret', 'Booking Confirmed'],
  ['cancel-booking/9000?token=secret', 'Cancel Booking'],
  [PAGE, /^Reschedule/],
  ['review/9000?token=secret', 'Leave a review'],
  ['meet/meet-maya', 'Maya Okafor'],
])('%s opens while the site is off line', async (page, title) => {
  await openLink(`${SITE}/${page}`, (sandbox) => siteKeeper(sandbox).takeOffline(1))
  expect(await screen.findByRole('heading', { name: title })).toBeVisible()
})

test('a confirmation says that the business adds the tax and, left open, where the visit was moved', async () => {
  const { backend } = await openLink(`${SITE}/booking-confirmation/9000?token=secret`, ({ store }) =>
    store.table('checkout_rules').update(1, { enable_stripe_payments: false }),
  )
  expect(await screen.findByText(/- 11:00 AM/)).toBeVisible()
  expect(await screen.findByText('Amount due before tax:')).toBeVisible()
  // 17:00 UTC is 1:00 PM in Toronto, where summer time (UTC-4) began that morning.
  backend.store.table('bookings').update(9000, { start: '2026-03-08T17:00:00.000Z', end: '2026-03-08T18:00:00.000Z' })
  // TanStack Query listens for this event on the window and reads stale queries again, as when a
  // user comes back to the tab. Without it the open page would keep showing 11:00 AM.
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  expect(await screen.findByText(/- 1:00 PM/)).toBeVisible()
})

test('a visit that must be paid first says so, and after its end what was paid and what came back', async () => {
  const { backend, booking } = await openLink(`${SITE}/booking-confirmation/9000?token=secret`, ({ store }) =>
    store.table('bookings').update(9000, { awaits_payment: true }),
  )
  expect(await screen.findByRole('heading', { name: 'Payment awaited' })).toBeVisible()
  // The payment page gets the link's token under the name `pi`.
  expect(screen.getByRole('link', { name: 'Pay now' })).toHaveAttribute('href', `${SITE}/pay/9000?pi=secret`)
  // While the payment is awaited, the page must neither promise the visit nor offer to settle it
  // on the spot.
  expect(document.body).not.toHaveTextContent(/booking confirmed|pay at the appointment/i)

  const visit = booking() as Booking
  // Payments are stored in cents and shown in major units: 9500 becomes CA$95.00 and 6000 becomes
  // CA$60.00. The refund stands beside the payment and is not subtracted from it.
  recordPayment(backend, visit, { type: 'service', amount_cents: 9500 })
  recordPayment(backend, visit, { type: 'refund', amount_cents: 6000 })
  backend.store.table('bookings').update(9000, { status: 'cancelled' })
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  await screen.findByRole('heading', { name: 'Booking cancelled' })
  expect(document.body).toHaveTextContent('Amount paidCA$95.00RefundedCA$60.00')
})

test('an embedded confirmation leads to embedded pages', async () => {
  const { backend } = await openLink(`${SITE}/booking-confirmation/9000?token=secret&embed=1&primary=%23006644`)
  await screen.findByRole('heading', { name: 'Booking Confirmed' })
  // Reads the attribute as written, so the encoded "#" (%23) in the colour is checked too;
  // decoded, it would cut off the rest of the address as a fragment.
  const leadsTo = (name: string) => screen.getByRole('link', { name }).getAttribute('href')
  const look = 'embed=1&primary=%23006644'
  expect(leadsTo('Done')).toBe(`${SITE}?${look}`)
  // The links to the booking's own pages keep the token in front of the look and also carry
  // `text=light`, which the link back to the site does not.
  expect(leadsTo('Reschedule')).toBe(`${SITE}/appointment-reschedule/9000?token=secret&${look}&text=light`)
  expect(leadsTo('Cancel')).toBe(`${SITE}/cancel-booking/9000?token=secret&${look}&text=light`)
  // Nobody is signed in who might see them.
  expect(backend.seen('GET /api/payments/list/*')).toEqual([])
})

describe('cancelling', () => {
  const PATH = 'POST /public/sunrise-studio/appointment/9000/cancel'
  const cancelNow = () => screen.findByRole('button', { name: 'Cancel Now' })

  // The short link spells its parameters `appointment_id` and `t`, and the id ends in an encoded
  // space that must be trimmed. It names no site, so the slug in the final address has to come
  // from the check of the link.
  test('once, however often the button is pressed, and nothing is left to cancel afterwards', async () => {
    const heard = vi.fn()
    window.addEventListener('booking:changed', heard)
    // Days before the visit, there is no fee to ask about.
    const { user, backend, booking } = await openLink('/client/cancel?appointment_id=9000%20&t=secret', ({ store }) =>
      store.table('checkout_rules').update(1, { cancellation_fee: 20 }),
    )
    recordPayment(backend, booking() as Booking, { type: 'service', amount_cents: 9500, provider: 'stripe' })
    // Both presses come before the answer can redraw the page, so the page itself must hold back
    // the second one.
    await user.dblClick(await cancelNow())
    expect(await screen.findByText(/^Booking cancelled successfully\./)).toBeVisible()
    // The refund shows up only once the payments have been read after the cancellation, hence the
    // wait.
    await waitFor(() => expect(document.body).toHaveTextContent('Amount paidCA$95.00RefundedCA$95.00'))
    expect(window.location.pathname).toBe(`${SITE}/appointment-cancel/9000`)
    // One request, one `booking:changed` event and one mail together prove that the double click
    // had a single effect.
    expect([booking()?.status, backend.seen(PATH).length, heard.mock.calls.length]).toEqual(['cancelled', 1, 1])
    expect(backend.outbox.to('vera@guests.test')).toHaveLength(1)
    // The window outlives the test, so the listener has to go with it.
    window.removeEventListener('booking:changed', heard)
  })

  // A status that rules out a change must be explained in words, and no control may be left that
  // would still try it.
  test.each([
    ['cancel-booking', 'cancelled', 'This booking has already been cancelled.'],
    ['appointment-reschedule', 'cancelled', 'This booking has been cancelled.'],
    ['booking-confirmation', 'cancelled', 'Booking cancelled'],
    ['booking-confirmation', 'no_show', 'Appointment missed'],
    ['cancel-booking', 'completed', /^This visit is over/],
    ['appointment-reschedule', 'completed', /^This visit is over/],
  ] as const)('the link to %s of a %s booking says so', async (page, status, says) => {
    await openLink(`${SITE}/${page}/9000?token=secret`, ({ store }) => store.table('bookings').update(9000, { status }))
    // Awaited first, because the checks for absence below would also pass on a page that is still
    // loading.
    expect(await screen.findByText(says)).toBeVisible()
    expect(screen.queryByRole('button', { name: /Cancel|Confirm/ })).toBeNull()
    expect(screen.queryByRole('link', { name: 'Cancel' })).toBeNull()
    expect(document.body).not.toHaveTextContent('Amount due')
  })

  // Each row gives the fault, the text that must follow and whether "Try again" is offered. A lost
  // answer and a faster tab both end in success, since the booking is found cancelled; a refusal
  // by the policy offers no retry, as the same request would be refused again.
  test.each<[string, (backend: Awaited<ReturnType<typeof openLink>>['backend']) => void, RegExp, boolean]>([
    ['the answer gets lost', (backend) => backend.loseAnswer(PATH), /cancelled successfully/, false],
    ['nobody answers', (backend) => backend.dropNext(PATH), /may or may not have been done/, true],
    ['the back end breaks', (backend) => backend.failNext(PATH, 500), /Cancellation failed/, true],
    [
      'the policy forbids it',
      (backend) => backend.failNext(PATH, 403, { policy_message: 'Too late, please call us.' }),
      /Too late/,
      false,
    ],
    [
      'another tab was faster',
      ({ store }) => store.table('bookings').update(9000, { status: 'cancelled' }),
      /cancelled successfully/,
      false,
    ],
  ])('when %s', async (_, fail, says, canRetry) => {
    const { user, backend, booking } = await openLink(`/client/cancel-booking/9000?site=sunrise-studio&token=secret`)
    // The button must be there before the fault is set. A booking cancelled by another tab any
    // earlier would open as already cancelled, with nothing to press.
    const button = await cancelNow()
    fail(backend)
    await user.click(button)
    expect(await screen.findByText(says)).toBeVisible()
    const retry = screen.queryByRole('button', { name: 'Try again' })
    expect(Boolean(retry)).toBe(canRetry)
    // The rows without a retry end here; the others go on to show that a second attempt works.
    if (!retry) return
    await user.click(retry)
    // "Try again" sends nothing by itself but leads back to the button, which has to be pressed
    // once more. The fault was meant for one request only, so this one gets through.
    await user.click(await cancelNow())
    expect(await screen.findByText('Booking cancelled successfully.')).toBeVisible()
    expect(booking()?.status).toBe('cancelled')
  })

  // The page has loaded the old time and no fee when both change, so pressing the button must
  // compare what was shown with what is true now before anything is sent.
  test('a visit that was moved meanwhile, and now costs a fee, is cancelled only by who knows both', async () => {
    const { user, backend } = await openLink(`${SITE}/cancel-booking/9000?token=secret`)
    const button = await cancelNow()
    const moved = { start: '2026-03-09T15:00:00.000Z', end: '2026-03-09T16:00:00.000Z' }
    backend.store.table('bookings').update(9000, moved)
    // Without a window in hours the fee applies however far off the visit is; with the studio's
    // usual window, a visit days ahead costs nothing.
    backend.store.table('checkout_rules').update(1, { cancellation_fee: 20, cancellation_window_hours: null })
    await user.click(button)
    const dialog = within(await screen.findByRole('dialog'))
    // 15:00 UTC on 9 March is 11:00 AM in Toronto. The new time and the fee have to stand in the
    // same element, as one question.
    expect(dialog.getByText(/It is now on Monday, Mar 9, 2026, 11:00 AM \(America\/Toronto\)/)).toHaveTextContent(
      'A fee of CA$20.00 may apply. Continue to cancel?',
    )
    // Nothing may reach the back end before the dialog is confirmed.
    expect(backend.seen(PATH)).toEqual([])
    await user.click(dialog.getByRole('button', { name: 'Cancel Booking' }))
    expect(await screen.findByText('Booking cancelled successfully.')).toBeVisible()
  })

  test('a fee is asked about first, and the policy names what it knows', async () => {
    const { user, backend } = await openLink(`${SITE}/cancel-booking/9000?token=secret`, ({ store }) =>
      store.table('checkout_rules').update(1, { cancellation_fee: 20, cancellation_window_hours: null }),
    )
    await user.click(await cancelNow())
    // The open dialog hides the page behind it from assistive technology, so the policy's list is
    // found only with `hidden`.
    expect(screen.getAllByRole('listitem', { hidden: true }).map(({ textContent }) => textContent)).toEqual(
      expect.arrayContaining(['Max cancels / month: 3', 'Cancellation fee: CA$20.00']),
    )
    // With no window set there is no period of free cancellation to name.
    expect(screen.queryByText(/Free cancellation/)).toBeNull()
    const dialog = within(await screen.findByRole('dialog'))
    expect(dialog.getByText('A fee of CA$20.00 may apply. Continue to cancel?')).toBeVisible()
    await user.click(dialog.getByRole('button', { name: 'Keep booking' }))
    expect(backend.seen(PATH)).toEqual([])
  })
})

describe('rescheduling', () => {
  const PATH = 'POST /public/sunrise-studio/appointment/9000/reschedule'
  const choose = async (user: Awaited<ReturnType<typeof openLink>>['user'], time: string) =>
    user.click(await screen.findByRole('button', { name: time }))
  // Does not wait, unlike `choose`: a test calls it only after the times have appeared.
  const confirm = () => screen.getByRole('button', { name: 'Confirm new slot' })

  // This short link spells its parameters `appt` and `token`, the other pair of names that is
  // understood.
  test('from the short link to the new time, with one mail', async () => {
    const { user, backend, booking } = await openLink('/client/reschedule?appt=9000&token=secret')
    await screen.findByRole('button', { name: '1:00 PM' })
    expect(screen.getByText(/^Amount due/)).toBeVisible()
    // No time is chosen yet, so the press must give a hint and send nothing; the single request
    // checked at the end covers this press too.
    await user.click(confirm())
    expect(screen.getByText('Pick a date & time first.')).toBeVisible()

    await user.click(screen.getByRole('gridcell', { name: /Mar 9/ }))
    expect(screen.getByText('Showing: Monday, Mar 9, 2026')).toBeVisible()
    await choose(user, '3:00 PM')
    await user.dblClick(confirm())
    await waitFor(() => expect(document.body).toHaveTextContent('Monday, Mar 9, 2026 - 3:00 PM'))
    expect(window.location.pathname).toBe(`${SITE}/booking-confirmation/9000`)
    // 3:00 PM in Toronto at UTC-4 is 19:00 UTC.
    expect(booking()?.start).toBe('2026-03-09T19:00:00.000Z')
    // The request carries the studio's wall clock without a zone, in 24-hour form, and goes out
    // once despite the double click.
    expect(backend.seen(PATH).map(({ body }) => body)).toEqual([{ date: '2026-03-09', start_time: '15:00' }])
    expect(backend.outbox.to('vera@guests.test').map(({ text }) => text)).toEqual([
      'Daylight facial with Amira Haddad\nMonday, 9 March 2026, 3:00 PM (America/Toronto)',
    ])
  })

  // The add-on makes the visit 90 minutes long. In a slot from 10:30 to 13:00 the last start is
  // therefore 11:30; by the facial's hour alone, 12:00 would be offered as well.
  test('by half an hour, to a time at which it also ends with its add-ons', async () => {
    await openLink(`${SITE}/${PAGE}`, ({ store }) => {
      const slots = store.table('availability_slots')
      const ofDay = slots.list(({ recruiter_id, date }) => recruiter_id === 4 && date === '2026-03-08')
      for (const { id } of ofDay) slots.remove(id)
      slots.insert({ company_id: 1, recruiter_id: 4, date: '2026-03-08', start_time: '10:30', end_time: '13:00' })
      const addon = store.table('service_addons').update(1, { duration: 30 })
      store.table('bookings').update(9000, { addon_ids: [addon?.id ?? 0] })
    })
    await screen.findByRole('button', { name: '11:30 AM' })
    const times = screen.getAllByRole('button', { name: /\d [AP]M/ }).map(({ textContent }) => textContent)
    // 10:30 overlaps the visit's present time from 11:00 and is still offered, because a booking
    // does not stand in its own way. Its present time stays listed but is marked.
    expect(times).toEqual(['10:30 AM', '11:00 AM • booked', '11:30 AM'])
  })

  // After a lost answer, moveBooking reads the booking again and finds the date and "13:00" that
  // were asked for, so the page shows the new time. The other rows must end in a message.
  test.each<[string, (backend: Awaited<ReturnType<typeof openLink>>['backend']) => void, RegExp]>([
    ['the answer gets lost', (backend) => backend.loseAnswer(PATH), /Mar 8, 2026 - 1:00 PM/],
    ['nobody answers', (backend) => backend.dropNext(PATH), /may or may not have been done/],
    ['the time is taken', (backend) => backend.failNext(PATH, 409, { error: 'Just taken.' }), /Just taken/],
    ['the back end breaks', (backend) => backend.failNext(PATH, 500), /Reschedule failed/],
  ])('when %s', async (_, fail, says) => {
    const { user, backend } = await openLink(`${SITE}/${PAGE}`)
    await choose(user, '1:00 PM')
    fail(backend)
    await user.click(confirm())
    await waitFor(() => expect(document.body).toHaveTextContent(says))
  })

  test('times that could not be loaded are no empty day, and the booking may be known at another address', async () => {
    const { user, backend } = await openLink(`${SITE}/${PAGE}`, ({ faults }) => {
      // This is the first address that readForMove tries; the 404 makes it go on to
      // `appointment-reschedule`.
      faults.failNext('GET /public/sunrise-studio/appointment/9000', 404)
      faults.failNext('GET /public/sunrise-studio/*availability', 500, {}, 2)
    })
    // The button appears instead of a day without times, which would wrongly tell the user that
    // nothing is free.
    await user.click(await screen.findByRole('button', { name: 'Try again' }))
    expect(await screen.findByRole('button', { name: '1:00 PM' })).toBeVisible()
    // One reading there is enough: the loop stops at the first address that answers with a
    // booking.
    expect(backend.seen('GET /public/sunrise-studio/appointment-reschedule/9000')).toHaveLength(1)
  })
})

// Links without a token are turned away with a text that fits their page, while a guessed token is
// refused only after the back end has been asked.
test.each([
  ['/client/cancel?appt=9000', 'Missing appointment details in the link.'],
  ['/client/cancel?appt=9000&token=guess', 'Expired or invalid link.'],
  [`${SITE}/cancel-booking/9000`, 'Invalid cancellation link.'],
  [`${SITE}/appointment-reschedule/9000`, 'Invalid reschedule link.'],
  [`${SITE}/booking-confirmation/9000`, 'Invalid confirmation link.'],
  [`${SITE}/booking-confirmation/9000?token=guess`, /This link is not valid/],
])('%s is refused', async (path, says) => {
  await openLink(path)
  expect(await screen.findByText(says)).toBeVisible()
})
