/*
 * Checks the calendar's rules on plain data, without rendering: what a moved shift sends, which
 * shifts of a crowded day are drawn, which days are asked for beside a loaded range, and which
 * problems a shift shows. Stored times go in as UTC, while placed times are expected on the
 * shift's own wall clock.
 */
import { expect, test } from 'vitest'
import { isCompleteRange } from '@/core/dates/dateRange'
import { decorateShift } from '../common/decorateShift'
import type { Shift } from '../shared/shift'
import { problemsOf, toCalendarEvent } from '../shifts/events/shiftEvent'
import { fitToView } from './fitToView'
import { moveBody, placeShift } from './placedShift'
import { daysOutside } from './useRangeShifts'

/**
 * Toronto is five hours behind UTC on this day, so the default shift stands at 09:00 to 17:00.
 */
const placed = (fields: Partial<Shift> = {}) =>
  placeShift(
    decorateShift({
      id: 1,
      timezone: 'America/Toronto',
      clock_in: '2026-03-02T14:00',
      clock_out: '2026-03-02T22:00',
      ...fields,
    }),
  )

test('a move is saved with the wall clock at which it was dropped, both times on its first day', () => {
  // Both times differ from the stored ones, so both are sent; an unchanged one would be left out
  // of the body.
  const move = { ...placed({ status: 'accepted' }), start: '2026-03-07T22:00', end: '2026-03-08T06:00' }
  expect(moveBody(move)).toMatchObject({
    date: '2026-03-07',
    clock_in: '2026-03-07T22:00',
    clock_out: '2026-03-07T06:00',
    status: 'accepted',
  })
})

test('a full day draws what fits side by side, and always the shift that is being moved', () => {
  const crowd = Array.from({ length: 30 }, (_, id) => placed({ id }))
  const evening = placed({ id: 50, clock_in: '2026-03-02T22:00', clock_out: '2026-03-03T02:00' })
  const nightBefore = placed({ id: 51, clock_in: '2026-03-01T03:00', clock_out: '2026-03-01T11:00' })
  const nextWeek = placed({ id: 52, clock_in: '2026-03-08T14:00', clock_out: '2026-03-08T22:00' })
  const days = fitToView(
    [evening, ...crowd, nightBefore, nextWeek],
    { from: '2026-03-01', to: '2026-03-07', view: 'timeGridWeek' },
    29,
  )
  // A week's day has four lanes. Ids 0 to 3 fill them until 17:00, when 50 starts and finds room,
  // since an end equal to the next start is no overlap. Id 29 is added as the kept one. Id 51
  // starts at 22:00 on 28 February and counts because it ends within the first shown day.
  expect(days.map(({ drawn }) => drawn.map(({ shift }) => shift.id))).toEqual([[0, 1, 2, 3, 50, 29], [51]])
  expect(days[0]?.shifts).toHaveLength(31)
})

test.each([
  ['2026-03-12', '2026-03-18', []],
  ['2026-03-08', '2026-03-22', ['2026-03-07 2026-03-09', '2026-03-21 2026-03-22']],
  ['2026-05-03', '2026-05-09', ['2026-05-02 2026-05-09']],
  ['2026-01-04', '2026-01-10', ['2026-01-03 2026-01-10']],
])('showing %s to %s beside a loaded 10 to 20 March asks for %j', (from, to, asked) => {
  // Parts that are not needed come out reversed and are dropped here: 12 to 18 March gives 11 to 9
  // March before and 21 to 18 March after.
  const parts = daysOutside({ from: '2026-03-10', to: '2026-03-20' }, { from, to }).filter(isCompleteRange)
  expect(parts.map((part) => `${part.from} ${part.to}`)).toEqual(asked)
})

const unpunched = { clock_in: null, scheduled_clock_in: '2026-03-02T14:00' }

// The ten minutes of grace decide when a missing punch is reported: not yet at 14:09, but at
// 14:11. A punch 7 minutes and 40 seconds late shows as 8 even within them, and an early one shows
// nothing.
test.each([
  [{}, { clock_in: '2026-03-02T14:07:40Z', break_missing_minutes: 15 }, '15:00', ['Break missing 15m', 'Late +8m']],
  [{}, { clock_in: '2026-03-02T13:55:00Z' }, '15:00', []],
  [{}, {}, '15:00', []],
  [unpunched, {}, '14:09', []],
  [unpunched, {}, '14:11', ['Missed clock-in']],
])('a shift %j with the entry %j has at %s the problems %j', (shift, entry, time, problems) => {
  const clock = { entries: new Map([['1', { id: 1, ...entry }]]), roster: new Map() }
  const now = Date.parse(`2026-03-02T${time}Z`)
  const item = toCalendarEvent(placed(shift), { team: new Map(), clock, graceMinutes: 10, showTimeOff: false, now })
  expect([item.start, ...problemsOf(item)]).toEqual(['2026-03-02T09:00', ...problems])
})
