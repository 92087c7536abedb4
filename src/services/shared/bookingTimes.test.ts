import { beforeEach, describe, expect, test, vi } from 'vitest'
import {
  appointmentMoment,
  formatIsoInViewerZone,
  formatIsoMediumWithSeconds,
  formatLongDate,
  formatPickerDate,
  formatSlotInViewerZone,
  formatTimestampInZone,
  formatWallClockInZone,
  momentInZone,
  slotToViewerLocal,
} from './bookingTimes'

const viewerIn = (timeZone: string) =>
  vi
    .spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions')
    .mockReturnValue({ timeZone, locale: 'en-US' } as Intl.ResolvedDateTimeFormatOptions)

describe('a client in Vancouver books a studio in Toronto on the day its clocks change', () => {
  beforeEach(() => void viewerIn('America/Vancouver'))

  test.each([
    ['2026-03-07', '11:00', '2026-03-07T16:00:00.000Z', '08:00'],
    ['2026-03-08', '11:00', '2026-03-08T15:00:00.000Z', '08:00'],
    ['2026-11-01', '11:00', '2026-11-01T16:00:00.000Z', '08:00'],
    // Toronto has already changed its clocks, Vancouver has not.
    ['2026-03-08', '03:30', '2026-03-08T07:30:00.000Z', '23:30'],
  ])('%s at %s is %s, which is %s for the client', (date, start_time, start_utc, viewerTime) => {
    const own = { zone: 'America/Toronto', date, time: start_time }
    const stored = { date, start_time, timezone: 'America/Toronto' }
    expect(appointmentMoment(stored)).toMatchObject(own)
    expect(appointmentMoment({ start_utc, timezone: 'America/Toronto' })).toMatchObject(own)
    expect(momentInZone(start_utc)).toMatchObject({ zone: 'America/Vancouver', time: viewerTime })
    expect(slotToViewerLocal(date, start_time, 'America/Toronto').timeLocal).toBe(viewerTime)
  })

  test('people read the same instant in words', () => {
    const moment = momentInZone('2026-03-08T15:00:00Z', 'America/Toronto')
    expect(moment?.longDate).toBe('Sunday, Mar 8, 2026')
    expect(moment?.clock.replace(/\s/g, ' ')).toBe('11:00 AM')
  })
})

test('a moment without a usable zone is told in the one of the viewer; none is told of no instant', () => {
  viewerIn('Asia/Tokyo')
  expect(momentInZone('2026-03-08T15:00:00Z', 'Nowhere/Land')).toMatchObject({ zone: 'Asia/Tokyo', time: '00:00' })
  expect([momentInZone(''), momentInZone('soon'), appointmentMoment({ date: '2026-03-08' })]).toEqual([
    null,
    null,
    null,
  ])
})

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

test.each([
  ['2025-03-07', '03/07/2025'],
  ['2025-3', '03/01/2025'],
  ['', '—'],
  ['someday', 'someday'],
])('the day "%s" in digits is %s', (day, text) => {
  expect(formatPickerDate(day)).toBe(text)
})

test('a day in words never shifts with the zone of the viewer', () => {
  viewerIn('Pacific/Honolulu')
  expect(formatLongDate('2024-03-10')).toBe('Sunday, Mar 10, 2024')
  expect(formatLongDate('')).toBe('')
})
