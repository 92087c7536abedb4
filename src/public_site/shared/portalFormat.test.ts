/*
 * Checks how the client portal reads booking times, shipment statuses and address hashes, mostly
 * from incomplete or untidy records.
 */
import { expect, test } from 'vitest'
import { bookingLocalParts, bookingStartInstant, clientPortalHashTabs, shipmentStatusColor } from './portalFormat'

// start_utc wins whenever it is filled, so 'soon' gives no start even though the date and time
// beside it are usable.
test.each([
  [{ start_utc: '2026-03-02T15:00:00Z', date: '2026-01-01', start_time: '08:00' }, '2026-03-02T15:00:00.000Z'],
  [{ date: '2026-03-02', start_time: '08:00' }, '2026-03-02T08:00:00.000Z'],
  [{ date: '2026-03-02', start_time: '08:00:30' }, '2026-03-02T08:00:30.000Z'],
  [{ start_utc: 'soon', date: '2026-03-02', start_time: '08:00' }, undefined],
  [{ date: '2026-03-02' }, undefined],
  [null, undefined],
])('the booking %j starts at %s', (booking, start) => {
  expect(bookingStartInstant(booking)?.toISOString()).toBe(start)
})

test('a booking is shown in its own local time where the record has it', () => {
  // An empty local_date counts as missing and falls back to date; an end found nowhere becomes ''.
  expect(
    bookingLocalParts({ local_date: '', date: '2026-03-02', start_time: '15:00', local_start_time: '07:00' }),
  ).toEqual({ date: '2026-03-02', start: '07:00', end: '' })
})

test.each([
  [' DELIVERED ', 'success'],
  ['returning', 'warning'],
  ['lost', 'default'],
])('the shipment status %s is %s', (status, color) => expect(shipmentStatusColor(status)).toBe(color))

test('only pages of the portal have a hash', () => {
  expect([clientPortalHashTabs['#profile'], clientPortalHashTabs['#logout']]).toEqual([4, undefined])
})
