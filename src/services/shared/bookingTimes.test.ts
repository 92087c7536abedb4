/*
 * Checks that an appointment's own clock, its UTC instant and the viewer's clock agree, above all
 * around clock changes. The viewer's zone is faked, so the outcome does not depend on the machine
 * that runs the tests.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { slotToViewerLocal } from '@/core/dates/datePatterns'
import { momentInZone } from '@/core/dates/zonedMoment'
import { appointmentMoment } from './bookingTimes'

/**
 * Replaces the answer of every formatter, including those made for an explicit zone.
 */
const viewerIn = (timeZone: string) =>
  vi
    .spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions')
    .mockReturnValue({ timeZone, locale: 'en-US' } as Intl.ResolvedDateTimeFormatOptions)

describe('a client in Vancouver books a studio in Toronto on the day its clocks change', () => {
  // `void` matters: Vitest runs a function returned from `beforeEach` as cleanup, and the spy is
  // itself a function.
  beforeEach(() => void viewerIn('America/Vancouver'))

  // 11:00 in Toronto is 16:00 UTC at five hours behind and 15:00 at four. In the last row 07:30
  // UTC is still the evening before in Vancouver, eight hours behind.
  test.each([
    ['2026-03-07', '11:00', '2026-03-07T16:00:00.000Z', '08:00'],
    ['2026-03-08', '11:00', '2026-03-08T15:00:00.000Z', '08:00'],
    ['2026-11-01', '11:00', '2026-11-01T16:00:00.000Z', '08:00'],
    // Toronto has already changed its clocks, Vancouver has not.
    ['2026-03-08', '03:30', '2026-03-08T07:30:00.000Z', '23:30'],
  ])('%s at %s is %s, which is %s for the client', (date, start_time, start_utc, viewerTime) => {
    const own = { zone: 'America/Toronto', date, time: start_time }
    const stored = { date, start_time, timezone: 'America/Toronto' }
    // With date, time and zone given, the moment is told as stored; the next line has to reach the
    // same one from the instant alone.
    expect(appointmentMoment(stored)).toMatchObject(own)
    expect(appointmentMoment({ start_utc, timezone: 'America/Toronto' })).toMatchObject(own)
    expect(momentInZone(start_utc)).toMatchObject({ zone: 'America/Vancouver', time: viewerTime })
    expect(slotToViewerLocal(date, start_time, 'America/Toronto').timeLocal).toBe(viewerTime)
  })

  test('people read the same instant in words', () => {
    const moment = momentInZone('2026-03-08T15:00:00Z', 'America/Toronto')
    expect(moment?.longDate).toBe('Sunday, Mar 8, 2026')
    // Some versions of Intl put a narrow no-break space before AM, so any white space is made
    // plain first.
    expect(moment?.clock.replace(/\s/g, ' ')).toBe('11:00 AM')
  })
})

test('a moment without a usable zone is told in the one of the viewer; none is told of no instant', () => {
  viewerIn('Asia/Tokyo')
  // 15:00 UTC is midnight in Tokyo, nine hours ahead.
  expect(momentInZone('2026-03-08T15:00:00Z', 'Nowhere/Land')).toMatchObject({ zone: 'Asia/Tokyo', time: '00:00' })
  expect([momentInZone(''), momentInZone('soon'), appointmentMoment({ date: '2026-03-08' })]).toEqual([
    null,
    null,
    null,
  ])
})
