/*
 * Takes wall-clock readings to instants and back, around clock changes and in zones on either side
 * of UTC.
 */
import { expect, test } from 'vitest'
import { instantOnClock, zonedTimestamp } from './wallClock'

// For the skipped 02:30, neither -05:00 nor -04:00 fits its own instant, so the offset of the day
// before is used: 07:30 UTC, which the clock shows as 03:30. For the repeated 01:30, that earlier
// offset fits at once and gives the first of the two.
test.each([
  ['the hour before the clock jumps', '2026-03-08T01:30', 'America/Toronto', '2026-03-08T01:30:00.000-05:00'],
  ['a skipped time', '2026-03-08T02:30', 'America/Toronto', '2026-03-08T03:30:00.000-04:00'],
  ['the hour after the jump', '2026-03-08T03:00', 'America/Toronto', '2026-03-08T03:00:00.000-04:00'],
  ['a time that comes twice', '2026-11-01T01:30', 'America/Toronto', '2026-11-01T01:30:00.000-04:00'],
  ['the hour after the repeated one', '2026-11-01T02:00', 'America/Toronto', '2026-11-01T02:00:00.000-05:00'],
  ['a change east of Greenwich', '2026-10-04T09:00', 'Australia/Adelaide', '2026-10-04T09:00:00.000+10:30'],
  ['a half-hour zone in the west', '2026-01-10T23:45', 'America/St_Johns', '2026-01-10T23:45:00.000-03:30'],
  ['a zone at no offset', '2026-01-10T08:00', 'Europe/London', '2026-01-10T08:00:00.000+00:00'],
  ['the end of a day', '2026-01-10T24:00', 'UTC', '2026-01-11T00:00:00.000Z'],
])('%s is read and written back', (_, reading, zone, timestamp) => {
  const moment = instantOnClock(reading, zone) as Date
  expect(moment).toEqual(new Date(timestamp))
  expect(zonedTimestamp(moment, zone)).toBe(timestamp)
})
