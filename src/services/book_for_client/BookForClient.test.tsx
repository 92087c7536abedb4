/*
 * Drives the client booking form by its labels and texts against a sandbox back end whose clock
 * stands at DESK_NOW. `prepare` lays out staff, services and hours before the form is rendered;
 * later steps change the same store behind the form's back, as another desk would. The booking
 * tests make the back end refuse, lose or hold an answer, then check which words appear and, in
 * the first test, what was stored. The last test covers the steps that must come before a booking.
 */
import type { StoredService } from '@sandbox/booking/data'
import { BLANK_ID } from '@sandbox/business/companies'
import { DESK_BOOKING, DESK_NOW, MASSAGE, NINA, OMAR, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { BookForClient } from './BookForClient'

test('a caller loses one time, takes another, and gets a link for it though an answer is lost', async () => {
  const { user, backend } = await renderControl(<BookForClient />, {
    as: 'blank',
    now: DESK_NOW,
    timezone: 'America/Toronto',
    prepare(sandbox) {
      smallDesk(sandbox)
      // The employee's own price has to win over the service's: 92.5 here shows up as "92.50 USD"
      // on the link checkbox and as "Base $92.50" in the picker.
      const service_terms = { [MASSAGE]: { price_override: 92.5 } }
      sandbox.store.table('staff').update(NINA, { service_terms })
      sandbox.store.table('staff').update(OMAR, { service_ids: [] })
      const wednesday = { date: '2026-03-04', start_time: '10:00', end_time: '17:00' }
      sandbox.store.table('availability_slots').insert({ company_id: BLANK_ID, recruiter_id: NINA, ...wednesday })
    },
  })
  await user.click(await screen.findByLabelText('Service'))
  await user.click(await screen.findByText('Massage'))
  await user.click(screen.getByLabelText('Employee'))
  expect(screen.queryByText('Omar Vale')).toBeNull()
  await user.click(await screen.findByText('Nina Vale'))
  await user.click(screen.getByLabelText('Client Name'))
  await user.paste('Ravi Shah')
  await user.click(screen.getByLabelText('Client Email'))
  await user.paste('ravi@desk.test')
  // Payment is required at the start, and the link checkbox exists only once this one is unticked.
  await user.click(screen.getByLabelText('Require payment before confirming booking'))
  expect(screen.getByLabelText('Create hosted payment link after booking (92.50 USD)')).toBeChecked()

  // The words matter as much as the status: `create` rewrites a 409 only if it says exactly this.
  // Nothing is stored, so its lookup finds no booking of Ravi's and the refusal stands.
  backend.failNext('POST /api/manager/book-client', 409, { error: 'Slot already booked' })
  await screen.findByText('Base $92.50')
  await user.click(await screen.findByLabelText(/^Wednesday, Mar 4, 2026/))
  await user.click(await screen.findByText(/^10:00/))
  await user.click(screen.getByText('Create Booking'))
  await screen.findByText('That time was just taken. Choose another available slot.')
  // No day is clicked again: after a 409 the picker reopens on the day of the lost time. The next
  // click replaces 12:00 with 11:00, which is the time booked below.
  await user.click(await screen.findByText(/^12:00/))
  await user.click(screen.getByText(/^11:00/))
  // Another manager raises the price while the caller is on the line.
  backend.store.table('staff').update(NINA, { service_terms: { [MASSAGE]: { price_override: 95 } } })
  // The booking is stored but its answer never arrives, so `create` must find the id in the
  // booking list before a link can be made.
  backend.loseAnswer('POST /api/manager/book-client')
  // A double click must still leave one booking and one payment request; both lists below are
  // compared with exactly one entry.
  await user.dblClick(screen.getByText('Create Booking'))
  await screen.findByText('Booking created and hosted payment link is ready. It asks for $95.00.')
  await screen.findByText('Ravi Shah • Massage • Wednesday, Mar 4, 2026, 11:00 AM')

  // 11:00 in Toronto is 16:00 UTC, as winter time, five hours behind, still holds on March 4.
  expect(backend.store.table('bookings').list(({ client_name }) => client_name === 'Ravi Shah')).toMatchObject([
    { start: '2026-03-04T16:00:00.000Z', provider_id: NINA },
  ])
  // The link asks for the stored price, 95.00 or 9500 cents, and not for the 92.50 that the page
  // had loaded.
  expect(backend.seen('POST /api/manager/manual-payments')).toMatchObject([
    { body: { amount_cents: 9500, currency: 'USD', client_email: 'ravi@desk.test' } },
  ])
  expect(screen.getByLabelText('Client Name')).toHaveValue('')

  // Success clears the employee but keeps the service, so the next caller's booking starts here.
  await user.click(screen.getByLabelText('Employee'))
  await user.click(await screen.findByText('Nina Vale'))
  await user.click(await screen.findByLabelText(/^Wednesday, Mar 4, 2026/))
  await user.click(await screen.findByText(/^12:00/))
  expect(screen.queryByText(/^Ravi Shah/), 'beside the next caller’s time').toBeNull()
})

/** Pia Holm has the time by then; the answer waits for `release`. */
async function bookTakenTime(email: string, name = 'Pia Holm') {
  const app = await renderControl(<BookForClient />, {
    as: 'blank',
    now: DESK_NOW,
    timezone: 'America/Toronto',
    prepare: (sandbox) => void smallDesk(sandbox, { status: 'cancelled' }),
  })
  const { user, backend } = app
  await user.click(await screen.findByLabelText('Service'))
  await user.click(await screen.findByText('Massage'))
  await user.click(screen.getByLabelText('Employee'))
  await user.click(await screen.findByText('Nina Vale'))
  await user.type(screen.getByLabelText('Client Name'), name)
  await user.type(screen.getByLabelText('Client Email'), email)
  await user.click(await screen.findByText(/^2:30/))
  // The slot was free while the form was filled in, as its booking was cancelled. Reviving it
  // after the choice makes the back end refuse the request.
  backend.store.table('bookings').update(DESK_BOOKING, { status: 'booked' })
  const release = backend.holdNext('POST /api/manager/book-client')
  await user.click(screen.getByText('Create Booking'))
  return { ...app, release }
}

// The refusal leads to a lookup that finds Pia's own visit. The capital in the address checks that
// letter case is ignored.
test('a time that is taken by this very booking, which the browser has sent twice, is no refusal', async () => {
  const { release } = await bookTakenTime('Pia@desk.test')
  release()
  await screen.findByText('Pia Holm • Massage • Monday, Mar 2, 2026, 2:30 PM')
  expect(screen.queryByText(/just taken/)).toBeNull()
})

// Address, time, employee and service all agree with the stored visit; the name alone tells the
// two apart.
test('the next of a family, who share an address, is not booked by the visit of the first', async () => {
  const { release } = await bookTakenTime('pia@desk.test', 'Ida Holm')
  release()
  await screen.findByText('That time was just taken. Choose another available slot.')
  expect(screen.queryByText(/^Ida Holm •/)).toBeNull()
})

// BookForClient is gone when the answer comes, so the words have to be shown from outside it.
test('who has left reads that the time was taken, in the same words', async () => {
  const { release, rerender } = await bookTakenTime('ravi@desk.test')
  rerender(<p>Next page</p>)
  release()
  await screen.findByText('That time was just taken. Choose another available slot.')
})

test('before anything can be booked, the first missing step is named, with the way there', async () => {
  const { user } = await renderControl(<BookForClient />, {
    as: 'blank',
    now: DESK_NOW,
    prepare(sandbox) {
      smallDesk(sandbox)
      // With both employees on massage only, the added facial has nobody. Its `id` is emptied so
      // that the copy does not carry the id of massage.
      for (const id of [NINA, OMAR]) sandbox.store.table('staff').update(id, { service_ids: [MASSAGE] })
      const massage = sandbox.store.table('services').get(MASSAGE)
      sandbox.store.table('services').insert({ ...(massage as StoredService), id: undefined, name: 'Facial' })
    },
  })
  const choose = async (field: string, option: string) => {
    await user.click(await screen.findByLabelText(field))
    await user.click(await screen.findByText(option))
  }
  const leadsTo = (name: string) => screen.getByRole('link', { name }).getAttribute('href')
  await choose('Service', 'Facial')
  expect(await screen.findByText('Nobody gives this service yet.')).toBeVisible()
  expect(leadsTo('Assign it')).toMatch(/panel=assignServices$/)
  await choose('Service', 'Massage')
  await choose('Employee', 'Omar Vale')
  expect(await screen.findByText('This employee has no free bookable hours.')).toBeVisible()
  expect(leadsTo('Add some')).toMatch(/panel=employeeAvailability$/)
})
