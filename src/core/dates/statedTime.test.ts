/*
 * Checks how the offset a timestamp states is weighed against the browser's zone data, first
 * through the input text for Vancouver, then through the full timestamp and a zone that does not
 * exist.
 */
import { expect, test } from 'vitest'
import { statedTimestamp, statedWallTime } from './statedTime'

test.each([
  ['a browser that knows newer or older rules than the server', '2026-01-15T10:00:00-07:00', '2026-01-15T10:00'],
  ['an offset that both know', '2026-01-15 10:00:00.5-0800', '2026-01-15T10:00'],
  ['an offset of another place', '2026-01-15T10:00:00-05:00', '2026-01-15T07:00'],
  ['UTC', '2026-01-15T18:00:00Z', '2026-01-15T10:00'],
  ['UTC as an offset', '2026-01-15T18:00:00+00:00', '2026-01-15T10:00'],
  ['UTC without a word', '2026-01-15T18:00:00', '2026-01-15T10:00'],
  ['a bare date', '2026-01-15', '2026-01-14T16:00'],
  ['no time', 'soon', ''],
])('%s: %s reads %s in Vancouver', (_, timestamp, wallTime) => {
  expect(statedWallTime(timestamp, 'America/Vancouver')).toBe(wallTime)
})

test('the offset is kept, and a zone that is none has no clock', () => {
  // With January at -08:00 in the zone data, 17:00 UTC would read 09:00. Half a year away the zone
  // has -07:00, so the stated 10:00 stands.
  expect(statedTimestamp('2026-01-15T10:00:00-07:00', 'America/Vancouver')).toBe('2026-01-15T10:00:00.000-07:00')
  expect(statedTimestamp('2026-01-15T10:00:00-07:00', 'Mars/Base')).toBeNull()
})
