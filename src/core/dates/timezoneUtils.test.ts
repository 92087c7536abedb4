// @vitest-environment jsdom
import { DateTime } from 'luxon'
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { localStore } from '../storage'
import { formatInZone } from './formatInZone'
import { formatLocalDate, formatLocalTime, isoToZonedInput, toZonedIso, zonedInputToUtcIso } from './timezoneUtils'
import { formatTimezoneLabel, isKnownTimezone, normalizeTimezone, resolveTimezone } from './zones'

/**
 * Sets what `getBrowserTimezone` finds; undefined stands for a browser that reports no zone.
 */
const inBrowserOf = (timeZone: string | undefined) =>
  vi
    .spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions')
    .mockReturnValue({ timeZone } as Intl.ResolvedDateTimeFormatOptions)

// `resolveTimezone` falls back to the stored zone, so one left by an earlier test would change the
// result of the next.
beforeEach(() => localStorage.clear())

describe('formatInZone', () => {
  // Text without an offset is read as UTC, so 13:30 becomes 9:30 in Toronto, four hours behind by
  // mid-March. A bare date is midnight UTC, which is still the evening before in Los Angeles.
  test.each([
    ['2024-03-15 13:30:00', 'America/Toronto', 'Mar 15, 2024, 9:30:00 AM'],
    ['2024-03-15T13:30:00Z', 'Toronto (America/Toronto)', 'Mar 15, 2024, 9:30:00 AM'],
    ['2024-03-15T13:30:00.123456+00:00', 'America/Toronto', 'Mar 15, 2024, 9:30:00 AM'],
    ['2024-03-15 13:30:00-04:00', 'America/Toronto', 'Mar 15, 2024, 1:30:00 PM'],
    ['2024-03-15T13:30:00+0530', 'UTC', 'Mar 15, 2024, 8:00:00 AM'],
    ['2024-03-15T13:30:00+00', 'UTC', 'Mar 15, 2024, 1:30:00 PM'],
    ['2024-03-15', 'America/Los_Angeles', 'Mar 14, 2024, 5:00:00 PM'],
    ['', 'UTC', ''],
    [null, 'UTC', ''],
    [0, 'UTC', ''],
  ])('%s in %s reads %s', (value, zone, text) => {
    // Newer locale data puts a narrow no-break space before AM and PM; each kind of space becomes
    // a plain one before comparing.
    expect(formatInZone(value, zone).replace(/\s/g, ' ')).toBe(text)
  })

  test('takes the form that the caller names', () => {
    const moment = '2024-03-15T13:30:00Z'
    expect(formatInZone(moment, 'Asia/Tokyo', DateTime.DATE_FULL)).toBe('March 15, 2024')
    expect(formatInZone(moment, 'Asia/Tokyo', { hour: '2-digit', minute: '2-digit', hour12: false })).toBe('22:30')
  })

  test('is written in the language of the text around it, whatever the browser speaks', () => {
    // A Persian browser locale would show in the result if the format took its language from
    // there. English must come out when no language is passed.
    vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({
      locale: 'fa-IR',
    } as Intl.ResolvedDateTimeFormatOptions)
    const inWords = (language?: string) => formatInZone('2024-03-15', 'UTC', { dateStyle: 'long' }, language)
    expect([inWords(), inWords('ru')]).toEqual(['March 15, 2024', '15 марта 2024 г.'])
  })

  test('leaves what it cannot read, or a zone that is none, to the browser', () => {
    const moment = '2024-03-15T13:30:00Z'
    // The expected text comes from the same browser call, so the test holds in whatever locale and
    // zone it runs.
    expect(formatInZone(moment, 'Mars/Base')).toBe(new Date(moment).toLocaleString())
    expect(formatInZone('Fri, 15 Mar 2024 13:30:00 GMT', 'UTC')).toBe(new Date(moment).toLocaleString())
    expect(formatInZone('soon', 'UTC')).toBe('Invalid Date')
  })
})

// A missing date and time become "nullTundefined", which fails the pattern. The 31st of February
// passes the pattern and is turned down only by the calendar check in `instantOnClock`.
test.each([
  ['2024-03-15', '09:30', 'America/Toronto', '2024-03-15T09:30:00.000-04:00'],
  ['2024-01-15', '09:30:15', 'Toronto (America/Toronto)', '2024-01-15T09:30:15.000-05:00'],
  ['2024-02-31', '09:30', 'UTC', null],
  ['', '09:30', 'UTC', null],
  [null, undefined, 'UTC', null],
  ['2024-03-15', '09:30', 'Mars/Base', null],
])('toZonedIso of %s %s in %s is %s', (date, time, zone, iso) => {
  expect(toZonedIso(date, time, zone)).toBe(iso)
})

test('toZonedIso reads the browser clock without a zone', () => {
  const iso = toZonedIso('2024-03-15', '09:30') as string
  // The offset depends on the machine that runs the test, so the result is read back through the
  // local clock instead of being compared with a fixed timestamp.
  expect([formatLocalDate(new Date(iso)), formatLocalTime(new Date(iso))]).toEqual(['2024-03-15', '09:30'])
})

test.each([
  ['2024-03-15T13:30:00Z', 'Asia/Tokyo', '2024-03-15T22:30'],
  ['2024-03-15 13:30:00', undefined, '2024-03-15T13:30'],
  ['2024-03-15T13:30:00Z', 'Mars/Base', ''],
  ['soon', 'UTC', ''],
  [null, 'UTC', ''],
])('isoToZonedInput of %s in %s is "%s"', (timestamp, zone, input) => {
  expect(isoToZonedInput(timestamp, zone)).toBe(input)
})

// Seconds are refused here although `toZonedIso` takes them. An empty zone does not trigger the
// parameter's default; it becomes UTC after normalizing.
test.each([
  [' 2024-03-15T09:30 ', 'America/Toronto', '2024-03-15T13:30:00.000Z'],
  ['2024-03-15T09:30', '', '2024-03-15T09:30:00.000Z'],
  ['2024-03-15T09:30:00', 'UTC', null],
  ['2024-02-31T09:30', 'UTC', null],
  ['2024-03-15T09:30', 'Mars/Base', null],
  ['', 'UTC', null],
])('zonedInputToUtcIso of "%s" in "%s" is %s', (input, zone, iso) => {
  expect(zonedInputToUtcIso(input, zone)).toBe(iso)
})

test.each([
  ['America/Argentina/Buenos_Aires', 'Buenos Aires (America/Argentina/Buenos_Aires)'],
  ['Pacific/Honolulu', 'Honolulu (Pacific/Honolulu)'],
  ['UTC', 'UTC (UTC)'],
  ['', ''],
])('the label of "%s" is "%s" and leads back to it', (zone, label) => {
  expect(formatTimezoneLabel(zone)).toBe(label)
  // The added space must be trimmed first, as the pattern for labels is tied to the end of the
  // text. "UTC (UTC)" has no slash and is recognized by its repeated word.
  expect(normalizeTimezone(`${label} `)).toBe(zone)
})

test('a zone is resolved from the preferred one, the browser, the stored one, and UTC', async () => {
  inBrowserOf('Europe/Paris')
  localStore.set('timezone', 'America/Toronto')
  expect(resolveTimezone('Tokyo (Asia/Tokyo)')).toBe('Asia/Tokyo')
  expect(resolveTimezone()).toBe('Europe/Paris')
  // The call above queued a microtask that forgets Europe/Paris. It runs before the test resumes
  // from its wait, so the next call meets this new answer.
  inBrowserOf(undefined)
  // Within one task the browser is asked once.
  await null
  expect(resolveTimezone(null)).toBe('America/Toronto')
  localStorage.clear()
  expect(resolveTimezone()).toBe('UTC')
})

test('only zones of the platform are known', () => {
  expect(['Asia/Tokyo', 'UTC', 'US/Eastern'].filter(isKnownTimezone)).toHaveLength(3)
  // The offset is turned down for not starting with a letter, before `Intl` is asked, since some
  // engines accept offsets as zones.
  expect(['', null, 'Tokyo', 'Mars/Base', '+02:00'].filter(isKnownTimezone)).toEqual([])
})
