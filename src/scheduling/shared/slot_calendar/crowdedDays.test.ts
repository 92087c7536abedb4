/*
 * Checks which items `crowdedDays` puts on which day of a range, and how many it draws in each
 * view.
 */
import { expect, test } from 'vitest'
import { crowdedDays } from './crowdedDays'

const item = (start: string, end: string) => ({ startMs: Date.parse(`${start}Z`), endMs: Date.parse(`${end}Z`) })
/**
 * Seven items start on March 10. The one from March 1 runs into the range and counts on its first
 * day, March 8. The last two touch the range without entering it: one ends at the very moment it
 * begins, the other starts at the midnight after it.
 */
const items = [
  ...Array.from({ length: 6 }, () => item('2026-03-10T09:00', '2026-03-10T10:00')),
  item('2026-03-10T10:00', '2026-03-10T11:00'),
  item('2026-03-01T00:00', '2026-03-10T00:00'),
  item('2026-03-07T09:00', '2026-03-08T00:00'),
  item('2026-03-15T00:00', '2026-03-15T01:00'),
]

// In the week, three lanes take three of the six items at 09:00, and the one at 10:00 fits below
// them, which makes 4.
test.each([
  ['dayGridMonth', 4],
  ['timeGridWeek', 4],
  ['timeGridDay', 7],
] as const)('%s draws what fits, counts the rest, and keeps what runs into the range', (view, drawn) => {
  const days = crowdedDays(items, { from: '2026-03-08', to: '2026-03-14', view })
  // Days come in the order in which the items first name them, not by date.
  expect(days.map((day) => [day.date, day.drawn.length, day.hiddenCount])).toEqual([
    ['2026-03-10', drawn, 7 - drawn],
    ['2026-03-08', 1, 0],
  ])
})
