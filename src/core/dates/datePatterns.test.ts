/*
 * Checks how stored dates, slots and timestamps are written for viewers in different zones. The
 * viewer's zone is faked, so results do not depend on the machine. Slots and timestamps move
 * between clocks, while a bare calendar day must stay the same day everywhere.
 */
import { expect, test, vi } from 'vitest'
import {
  formatIsoInViewerZone,
  formatIsoMediumWithSeconds,
  formatPickerDate,
  formatSlotInViewerZone,
  formatTimestampInZone,
  formatWallClockInZone,
} from './datePatterns'
import { formatLongDate } from './zonedMoment'

const viewerIn = (timeZone: string) =>
  vi
    .spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions')
    .mockReturnValue({ timeZone, locale: 'en-US' } as Intl.ResolvedDateTimeFormatOptions)

// Rows hold functions because the table is built before the viewer's zone is faked; finished
// strings would carry the machine's zone. On 7 March Toronto is five hours behind UTC and Berlin
// one ahead, so 14:30 becomes 20:30. Late evening in Los Angeles is already the next day in Tokyo.
test.each([
  [
    'Europe/Berlin',
    () => formatSlotInViewerZone('2025-03-07', '14:30', 'America/Toronto'),
    /^2025-03-07 - 20:30 \(.+\)$/,
  ],
  ['Europe/Berlin', () => formatSlotInViewerZone('2025-03-07', '14:30'), /^2025-03-07 - 15:30/],
  ['Asia/Tokyo', () => formatSlotInViewerZone('2025-03-07', '23:30', 'America/Los_Angeles'), /^2025-03-08 - 16:30/],
  ['Asia/Tokyo', () => formatSlotInViewerZone('2025-03-07', ''), /^-$/],
  [
    'Asia/Tokyo',
    () => formatWallClockInZone('2025-03-07', '14:30', 'America/Toronto'),
    /^Fri, Mar 7, 2025 - 02:30 PM \(America\/Toronto\)$/,
  ],
  ['Asia/Tokyo', () => formatWallClockInZone('2025-03-07', '14:30'), /02:30 PM \(Asia\/Tokyo\)$/],
  ['Asia/Tokyo', () => formatWallClockInZone('', '14:30'), /^$/],
  ['Asia/Tokyo', () => formatIsoInViewerZone('2025-03-07T14:30:00Z'), /^2025-03-07 23:30 \(.+\)$/],
  // The back end's timestamps are UTC unless they say otherwise.
  ['Asia/Tokyo', () => formatIsoInViewerZone('2025-03-07 14:30:00'), /^2025-03-07 23:30 /],
  ['Asia/Tokyo', () => formatIsoInViewerZone(''), /^$/],
  ['Asia/Tokyo', () => formatIsoMediumWithSeconds('2025-03-07T14:30:05Z'), /^Mar 7, 2025, 11:30:05.PM$/],
  ['Asia/Tokyo', () => formatIsoMediumWithSeconds('someday'), /^someday$/],
  [
    'Asia/Tokyo',
    () => formatTimestampInZone('2025-03-07T14:30:00-05:00', undefined, 'America/Toronto'),
    /^2025-03-07 02:30 PM \(America\/Toronto\)$/,
  ],
])('a viewer in %s reads %s as %s', (zone, text, expected) => {
  viewerIn(zone)
  expect(text()).toMatch(expected)
})

// A missing day counts as the first, and unreadable text comes back unchanged.
test.each([
  ['2025-03-07', '03/07/2025'],
  ['2025-3', '03/01/2025'],
  ['', '—'],
  ['someday', 'someday'],
])('the day "%s" in digits is %s', (day, text) => {
  expect(formatPickerDate(day)).toBe(text)
})

test('a day in words never shifts with the zone of the viewer', () => {
  // Honolulu is behind UTC, so midnight UTC shown there would fall on Saturday, 9 March.
  viewerIn('Pacific/Honolulu')
  expect(formatLongDate('2024-03-10')).toBe('Sunday, Mar 10, 2024')
  expect(formatLongDate('')).toBe('')
})
