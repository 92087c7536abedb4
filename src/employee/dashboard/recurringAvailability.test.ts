// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { firstRecurringValues, type RecurringValues, recurringBodies } from './recurringAvailability'

/**
 * The first values leave both times empty, which recurringBodies refuses, so they are filled here.
 * The changes are spread last and win over them.
 */
const bodies = (changes: Partial<RecurringValues>) =>
  recurringBodies({ ...firstRecurringValues('2025-03-03'), start_time: '09:00', end_time: '12:00', ...changes })

test('no date after the optional end is sent, and a break only with both its times', () => {
  const day = { start_time: '09:00', end_time: '12:00', duration: 60, cooling_time: 0 }
  // The last date lets Monday the 3rd and Tuesday the 4th through and cuts the rest. A break start
  // without an end adds no break keys, and toEqual would fail on an extra one.
  expect(bodies({ lastDate: '2025-03-04', breakStart: '10:00' })).toEqual([
    { start_date: '2025-03-03', end_date: '2025-03-03', ...day },
    { start_date: '2025-03-04', end_date: '2025-03-04', ...day },
  ])
  // Two weeks of five weekdays make ten bodies, so index 9 is the last.
  expect(bodies({ breakStart: '10:00', breakEnd: '10:30' })[9]).toMatchObject({ break_end_time: '10:30' })
})

test.each<[Partial<RecurringValues>, string]>([
  [{ duration: null }, 'Start date, time, and duration are required.'],
  [{ repeatMode: 'until', repeatUntil: '' }, 'End date is required'],
  [{ repeatMode: 'until', repeatUntil: '2025-03-01' }, 'No dates selected.'],
])('%j is refused', (changes, words) => {
  // The call is wrapped so that expect can catch the throw. A string given to toThrow matches part
  // of the message, so the start of a longer one is enough.
  expect(() => bodies(changes)).toThrow(words)
})
