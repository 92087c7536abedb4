/*
 * Checks how meeting blocks are read, sorted, written and filtered by day.
 */
import { expect, test } from 'vitest'
import { formatMeetingTimeRange, meetingsBetween, normalizeMeetingBlocks } from './meetingBlocks'

test('wall times are read and written in their own zone, and unreadable blocks are dropped', () => {
  // Block 1 is 01:00 UTC, and block 2 is 09:00 in Tokyo, which is 00:00 UTC. So 2 comes first
  // although its written hour is later. Block 3 has no readable start, and block 4 has a day but
  // no time.
  const meetings = normalizeMeetingBlocks([
    { id: 1, start: '2025-03-10T01:00:00', timezone: 'Asia/Tokyo' },
    { id: 2, date: '2025-03-10', start_time: '09:00', end_time: '09:30', timezone: 'Asia/Tokyo' },
    { id: 3, start: 'soon' },
    { id: 4, date: '2025-03-10' },
  ])
  expect(meetings.map(({ id }) => id)).toEqual([2, 1])
  expect(meetings.map(formatMeetingTimeRange)[0]).toMatch(/9:00.* – 0?9:30.*\(Asia\/Tokyo\)/)
  // A timestamp without an offset is UTC.
  expect(meetings.map(formatMeetingTimeRange)[1]).toMatch(/10:00/)
})

test('a range holds its days from first to last minute', () => {
  // These blocks name no zone, so they are read in the browser's zone, the same one in which the
  // range counts its days. The result therefore does not depend on where the test runs.
  const starts = ['2025-03-09T23:00', '2025-03-10T00:00', '2025-03-10T23:59', '2025-03-11T00:00']
  const meetings = normalizeMeetingBlocks(
    starts.map((start, id) => ({ id, date: start.slice(0, 10), start_time: start.slice(11) })),
  )
  expect(meetingsBetween(meetings, '2025-03-10', '2025-03-10').map(({ id }) => id)).toEqual([1, 2])
})
