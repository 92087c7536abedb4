// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { type CalendarEntry, dayListOf, placeEntries } from './calendarEntries'
import { chipLabel, paymentsText } from './entryTexts'

/**
 * Has no timestamps, so its place comes from the date and the two times alone.
 */
const DAY = { id: 1, recruiter_id: 12, date: '2024-05-01', start_time: '09:00', end_time: '09:30' }
/**
 * Runs an entry through both steps, placing and picking the day, with no bookings loaded.
 */
const listed = (entry: CalendarEntry, zone = 'UTC', date = '2024-05-01') =>
  dayListOf(placeEntries([entry], zone), date, new Map())

test('an entry stands on its own date at its own time, wherever its timestamps lie', () => {
  // The timestamp is 02:00 on May 2 in Berlin, but the entry's own date and start_time win, so it
  // stands at 20:00 on May 1.
  const evening = { ...DAY, start_time: '20:00', end_time: '00:30', start: '2024-05-02T00:00:00Z' }
  expect(listed(evening, 'Europe/Berlin')).toMatchObject([
    { localDate: '2024-05-01', startHH: '20:00', endHH: '00:30' },
  ])
  // An end earlier than the start belongs to the next day: 20:00 to 00:30 lasts four and a half
  // hours.
  expect(listed(evening, 'Europe/Berlin')[0]?.end).toBe('2024-05-02T00:30')
})

test('an entry without them stands where the business’s clock shows it, and one without any time fails the load', () => {
  // The start lacks a zone and is read as UTC like the end. 23:30 is then 19:30 in New York, and
  // 01:30 on May 2 in Berlin, which is why May 1 is empty there.
  const late = { id: 1, start: '2024-05-01T23:30:00', end: '2024-05-01T23:45:00Z' }
  expect(listed(late, 'America/New_York')[0]?.start).toBe('2024-05-01T19:30')
  expect(listed(late, 'Europe/Berlin')).toEqual([])
  expect(listed(late, 'Europe/Berlin', '2024-05-02')).toHaveLength(1)
  expect(() => listed({ id: 1, date: '2024-05-01' })).toThrow()
})

// Appointment ids outrank booking ids, and an empty list counts as none, so a booked entry with
// neither is a meeting. The employee's id stands in for a missing name, and a group of 5 with 2
// booked has 3 left.
test.each<[Partial<CalendarEntry>, string]>([
  [{ start_time: '09:00:00' }, 'Available • 09:00–09:30 • 12'],
  [{ booked: true, appointment_ids: [4], booking_ids: [5] }, 'Client Booking • 09:00–09:30 • 12'],
  [{ booked: true, booking_ids: [5], candidate_name: 'Ida' }, 'Candidate Booking • 09:00–09:30 • 12 • Ida'],
  [{ booked: true, appointment_ids: [], recruiter_label: 'Jun' }, 'Meeting • 09:00–09:30 • Jun'],
  [{ mode: 'group', capacity: 5, booked_count: 2 }, 'Available • 09:00–09:30 • 12 • 2/5 booked • 3 left'],
])('the chip of %j', (fields, label) => {
  expect(listed({ ...DAY, ...fields }).map((entry) => chipLabel(entry, true))).toEqual([label])
})

test('a payment takes its booking’s currency, and a code that is none is shown as sent', () => {
  // The first payment has no currency and takes the booking's euros, the second has no amount and
  // shows only its type. The third has neither status nor type, and "pts1" is not a three-letter
  // code, so it stands behind the plain number.
  const payments = [{ status: 'paid', amount: 5 }, { type: 'tip' }, { amount: 2, currency: 'pts1' }]
  expect(paymentsText({ payments, currency: 'eur' })).toBe('paid €5.00 • tip • txn 2.00 pts1')
})
