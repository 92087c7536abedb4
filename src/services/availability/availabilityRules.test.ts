import { expect, test } from 'vitest'
import { type DailyForm, dailyRequests, firstForms, normalizeTime } from './availabilityForms'
import { blockDetails, seatsOf } from './availabilityRow'
import { availabilityErrorMessage, LEAVE_OVERLAP_CODE, leaveConflictLines } from './leaveConflict'
import { shiftHealth } from './shiftHealth'

const WEDNESDAY = '2026-06-10'
const requests = (fields: Partial<DailyForm>) =>
  dailyRequests({ ...firstForms(WEDNESDAY).daily, startTime: '09:00', endTime: '17:00', ...fields }, 2)

test.each<[Partial<DailyForm>, number[]]>([
  [{ endDate: '2026-06-14' }, [10, 11, 12, 13, 14]],
  [{ isRecurring: true, recurringDays: [] }, [10, 17]],
  [{ isRecurring: true, startDate: '2026-06-13', repeatWeeks: 1 }, [15, 16, 17, 18, 19]],
  [{ isRecurring: true, repeatMode: 'until', repeatUntil: '2026-06-15' }, [10, 11, 12, 15]],
])('%j gives the days %j', (fields, days) => {
  expect(requests(fields).map(({ date }) => Number(date.slice(-2)))).toEqual(days)
})

test('a window is one slot unless fixed slots are generated', () => {
  const lengths = { duration: 45, cooling: 15 }
  expect(requests(lengths)).toMatchObject([{ duration: 480, cooling_time: 0 }])
  expect(requests({ ...lengths, hasFixedSlots: true })).toMatchObject([{ duration: 45, cooling_time: 15 }])
  expect(['9:5', '09:00:00'].map(normalizeTime)).toEqual(['09:05', '09:00'])
})

test.each<[Partial<DailyForm>, string]>([
  [{ endTime: '' }, 'Fill start date and times.'],
  [{ startTime: '17:00', endTime: '09:00' }, 'Start time must be earlier than end time.'],
  [{ isRecurring: true, repeatMode: 'until' }, 'repeat until date'],
  [{ isRecurring: true, repeatMode: 'until', repeatUntil: '2026-06-01' }, 'No dates selected.'],
  [{ hasFixedSlots: true, duration: null }, 'Slot duration required'],
  [{ hasFixedSlots: true, cooling: Number.NaN }, 'must be a number'],
])('%j is refused', (fields, words) => {
  expect(() => requests(fields)).toThrow(words)
})

test('a refusal for leave without words of its own has the fixed text, and four lines at most', () => {
  const data = {
    error_code: LEAVE_OVERLAP_CODE,
    error: 'code',
    leave_conflicts: Array(5).fill({ overlap_minutes: 59.6 }),
  }
  expect(availabilityErrorMessage({ response: { data } }, 'Save failed.')).toMatch(
    /^This employee has approved time off/,
  )
  expect(leaveConflictLines({ response: { data } })).toEqual(
    Array(4).fill('Leave #— · leave · approved · 60 min overlap'),
  )
})

test('seats and leave details of a row', () => {
  const row = { id: 1, date: WEDNESDAY, start_time: '09:00', end_time: '10:00' }
  expect(seatsOf(row)).toBeUndefined()
  expect(seatsOf({ ...row, mode: 'group', capacity: 4, booked_count: 1 })).toEqual({ total: 4, left: 3 })
  expect(seatsOf({ ...row, mode: 'group', booked: true })).toEqual({ total: 1, left: 0 })
  expect(blockDetails(row)).toBe('Blocked by approved leave')
  expect(blockDetails({ ...row, leave_id: 7, leave_overlap_minutes: 60 })).toBe('Leave #7 · 60 min overlap')
})

test('nine hours are an overtime risk, and any break field counts as a break', () => {
  const clock_in = '2026-06-10T09:00:00'
  const shifts = [
    { clock_in, clock_out: '2026-06-10T18:00:00', break_minutes: 0, status: 'in_progress' as const },
    { clock_in, clock_out: '2026-06-10T17:59:00', breakMinutes: 30 },
    { clock_in, clock_out: 'late', break_start: '12:00' },
  ]
  expect(shiftHealth(shifts)).toEqual({ scheduled: 3, inProgress: 1, overtime: 1, withoutBreak: 1 })
})
