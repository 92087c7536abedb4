/*
 * Checks when planned hours count as falling into leave, including nights, leave for part of a
 * day, and hours that only touch.
 */
import { expect, test } from 'vitest'
import { isDuringLeave } from './plans'

// In the second row the night of 9 March is cut at 24:00, exactly where the leave begins, so they
// touch without overlapping.
test.each([
  [{ start: '09:00', end: '17:00' }, {}, true],
  [{ start: '22:00', end: '06:00', date: '2025-03-09' }, {}, false],
  [{ start: '22:00', end: '06:00' }, {}, true],
  [{ start: '09:00', end: '12:00' }, { start_time: '12:00', end_time: '17:00' }, false],
  [{ start: '17:00', end: '20:00' }, { start_time: '12:00:00', end_time: '17:00:00' }, false],
  [{ start: '09:00', end: '17:00', date: '2025-03-12' }, { end_date: '2025-03-12' }, true],
  [{ start: '09:00', end: '17:00' }, { recruiter_id: 8 }, false],
])('%j in the leave of 10 March with %j: %s', (plan, fields, isIn) => {
  // The row's fields come last, so `recruiter_id: 8` turns this into somebody else's leave.
  const leave = { recruiter_id: 7, start_date: '2025-03-10', ...fields }
  expect(isDuringLeave({ employeeId: 7, date: '2025-03-10', ...plan }, [leave])).toBe(isIn)
})
