/*
 * Checks how confirmation answers of differing shapes are read into one form of visit. The table
 * covers answers about a single appointment; the last test covers a list of appointments booked
 * together, where the id in the link picks one.
 */
import { expect, test } from 'vitest'
import type { PublicBookingConfirmation } from './bookingRecords'
import { linkedVisit, linkedVisits } from './linkedVisit'

const ZONE = 'America/Vancouver'
const shown = { date: 'Sunday, Mar 8, 2026', time: '11:00 AM', zone: ZONE }
const day = { date: '2026-03-08', time: '11:00' }

// Only the fields named in a row are compared. With discount and tip, 90 - 10 + 5 = 85 is due, and
// a told total of 95.40 leaves 10.40 as tax. Under a credit, the price of 15 falls away, and tip
// 5, tax 1.95 and add-on 15 make 21.95.
test.each<[string, PublicBookingConfirmation, object]>([
  [
    'the record inside the answer',
    { appointment: { id: 5, date: '2026-03-08', start_time: '11:00', timezone: ZONE, service_name: 'Cut' } },
    { id: '5', service: 'Cut', shown, ...day },
  ],
  [
    'the answer itself, with ids of its own',
    { service_id: 3, recruiter_id: 7, date: '2026-03-08', start_time: '11:00:00', timezone: ZONE, total: 40 },
    { serviceId: '3', providerId: '7', shown, ...day, total: 40 },
  ],
  [
    "the service's time before the record's",
    {
      date: '2026-03-01',
      start_time: '09:00',
      service: { id: 3, name: 'Cut', date: '2026-03-08', start_time: '11:00', timezone: ZONE },
    },
    { serviceId: '3', service: 'Cut', shown, ...day },
  ],
  [
    'texts that are ready to be shown, beside a date for the calendar',
    { ...day, start_time: '11:00', timezone: ZONE, local_date: 'March 8', local_time: '11 in the morning' },
    { ...day, shown: { date: 'March 8', time: '11 in the morning', zone: ZONE } },
  ],
  [
    'a local date of the usual form in place of a missing one',
    { local_date: '2026-03-08', local_start_time: '11:00', tz: ZONE },
    { ...day, shown },
  ],
  ['a credit that covers the price', { paid_via: 'Package', service: { base_price: 90 } }, { price: 0, total: 0 }],
  [
    'what was added to a visit that a credit covers, with its tax',
    {
      paid_via: 'package',
      service: { base_price: 15 },
      total: 21.95,
      tip_amount: 5,
      addons: [{ name: 'Massage', price: 15 }],
    },
    { price: 0, tax: 1.95, total: 21.95, addons: [{ name: 'Massage', price: 15 }] },
  ],
  [
    'a price with discount and tip',
    { service: { price: 90 }, discount_amount: 10, tip_amount: 5 },
    { price: 90, tax: 0, total: 85 },
  ],
  [
    'a total that holds the tax as well',
    { service: { price: 90 }, discount_amount: 10, tip_amount: 5, total: 95.4 },
    { price: 90, tax: 10.4, total: 95.4 },
  ],
  ['nothing at all', {}, { service: '', date: '', shown: { date: '—', time: '—' } }],
])('reads %s', (_, body, visit) => {
  // An answer without a list yields one visit, which is returned whether or not its id is "5".
  expect(linkedVisit(body, '5')).toMatchObject(visit)
})

test('of several appointments the link is about its own, whose time is never that of another', () => {
  // The local texts beside the list describe the first appointment. Shown for the second, they
  // would give it a wrong time.
  const body: PublicBookingConfirmation = {
    timezone: ZONE,
    local_date: 'March 1',
    local_time: 'noon',
    payment_status: 'paid',
    services: [
      { id: 3, appointment_id: 5, service_name: 'Cut', date: '2026-03-01', time: '12:00' },
      { id: 4, appointment_id: 6, name: 'Colour', date: '2026-03-08', start_time: '11:00', tz: ZONE, subtotal: 90 },
    ],
  }
  expect(linkedVisit(body, '6')).toMatchObject({ serviceId: '4', service: 'Colour', shown, total: 90 })
  // An id that matches no appointment falls back to the first in the list.
  expect(linkedVisit(body, 'other').service).toBe('Cut')
  // Neither line has a payment status, so both take the one beside the list.
  expect(linkedVisits(body).map(({ money }) => money.payment_status)).toEqual(['paid', 'paid'])
})
