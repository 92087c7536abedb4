/*
 * Exercises the pure rules for forms, rows, leave refusals and shift counts with plain objects, so
 * nothing is rendered or sent. The dates are fixed and today is passed in, which makes the results
 * independent of the day of the run. Small builders supply valid forms and rows, and each case
 * changes only what it is about.
 */
import { expect, test } from 'vitest'
import { type DailyForm, dailyRequests, firstForms, normalizeTime, prolonging, startingOn } from './availabilityForms'
import { blockDetails, seatsOf } from './availabilityRow'
import { availabilityErrorMessage, LEAVE_OVERLAP_CODE, leaveConflictLines } from './leaveConflict'
import { shiftHealth } from './shiftHealth'

/**
 * Stands for today. The weekend after it falls on 13 and 14 June, which the expected days below
 * depend on.
 */
const WEDNESDAY = '2026-06-10'
/**
 * A valid daily form from nine to five, with the case's fields laid over it; 2 is the employee's
 * id.
 */
const requests = (fields: Partial<DailyForm>) =>
  dailyRequests({ ...firstForms(WEDNESDAY).daily, startTime: '09:00', endTime: '17:00', ...fields }, 2)

// A plain range includes the weekend. With no weekday chosen, the start's own weekday is used,
// twice because firstForms repeats for two weeks. One week from Saturday the 13th gives the next
// Monday to Friday. An until date is itself included.
test.each<[Partial<DailyForm>, number[]]>([
  [{ endDate: '2026-06-14' }, [10, 11, 12, 13, 14]],
  [{ isRecurring: true, recurringDays: [] }, [10, 17]],
  [{ isRecurring: true, startDate: '2026-06-13', repeatWeeks: 1 }, [15, 16, 17, 18, 19]],
  [{ isRecurring: true, repeatMode: 'until', repeatUntil: '2026-06-15' }, [10, 11, 12, 15]],
])('%j gives the days %j', (fields, days) => {
  // Compares the day of the month alone: the last two characters of 2026-06-10 give 10.
  expect(requests(fields).map(({ date }) => Number(date.slice(-2)))).toEqual(days)
})

test('a window is one slot unless fixed slots are generated', () => {
  const lengths = { duration: 45, cooling: 15 }
  // The 45 and 15 are set aside, as the window is 17 - 9 = 8 hours, or 480 minutes. Matching
  // against an array also fixes its length, so exactly one request is expected.
  expect(requests(lengths)).toMatchObject([{ duration: 480, cooling_time: 0 }])
  expect(requests({ ...lengths, hasFixedSlots: true })).toMatchObject([{ duration: 45, cooling_time: 15 }])
  expect(['9:5', '09:00:00'].map(normalizeTime)).toEqual(['09:05', '09:00'])
})

/**
 * All rows share one id, since the rules tested with them do not read it.
 */
const hours = (date: string, start_time: string, end_time: string) => ({ id: 1, date, start_time, end_time })
const MORNING = hours('2026-06-26', '09:00:00', '12:30:00')

// The first two rows lie on the same day as the morning and decide whether it is undivided. The
// meeting and the class are later, on 1 July, but must be passed over, so 26 June stays the last
// day and the morning gives the times.
test.each([
  ['afternoon that follows at once', hours('2026-06-26', '12:30:00', '17:00:00'), '09:00', '17:00'],
  ['afternoon after a break', hours('2026-06-26', '13:30:00', '17:00:00'), '', ''],
  ['meeting', { ...hours('2026-07-01', '07:30', '08:00'), booked: true, created_by_manager: true }, '09:00', '12:30'],
  ['class', { ...hours('2026-07-01', '07:30', '08:00'), service_id: 12, mode: 'group' }, '09:00', '12:30'],
])('more hours go on after the last day that has any: with one %s', (_what, other, startTime, endTime) => {
  const forms = firstForms(WEDNESDAY)
  // Not in date order, so the outcome relies on the sort in prolonging.
  const rows = [other, MORNING, hours('2026-06-10', '07:00', '08:00')]
  const days = { startDate: '2026-06-27', endDate: '2026-06-27' }
  const { daily, recurring } = prolonging(forms, rows, WEDNESDAY)
  expect(daily).toMatchObject({ ...days, startTime, endTime })
  expect(recurring).toMatchObject(days)

  // A start after today and a time already filled in both survive: 15 June does not become 27
  // June, nor 13:00 the found start.
  const chosen = { ...forms, daily: { ...forms.daily, startDate: '2026-06-15', startTime: '13:00' } }
  expect(prolonging(chosen, rows, WEDNESDAY).daily).toMatchObject({ startDate: '2026-06-15', startTime: '13:00' })
})

test('an end that only followed the start follows its correction; one further on stays', () => {
  const form = firstForms(WEDNESDAY).daily
  // The end equals the start in a first form, so both move to 20 July.
  const mistyped = { ...form, ...startingOn(form, '2026-07-20') }
  expect(startingOn(mistyped, '2026-06-20').endDate).toBe('2026-06-20')
  // An end eleven days after the start stands by itself and is not moved.
  expect(startingOn({ ...mistyped, endDate: '2026-07-31' }, '2026-06-20').endDate).toBe('2026-07-31')
})

// Each case breaks one rule of a form that is otherwise valid. toThrow looks for the words within
// the message, so a part of it is enough.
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
  // There is no message field, so the fixed text must appear and not the word in error. Five
  // conflicts exceed the limit by one, and each has only its minutes, so the other parts show
  // their substitutes.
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
  // Without capacity or count, a group has one seat, and the booked flag takes it.
  expect(seatsOf({ ...row, mode: 'group', booked: true })).toEqual({ total: 1, left: 0 })
  expect(blockDetails(row)).toBe('Blocked by approved leave')
  expect(blockDetails({ ...row, leave_id: 7, leave_overlap_minutes: 60 })).toBe('Leave #7 · 60 min overlap')
})

test('nine hours are an overtime risk, and any break field counts as a break', () => {
  const clock_in = '2026-06-10T09:00:00'
  // The first shift lasts exactly nine hours, which counts, and its 0 minutes are no break. The
  // second is a minute short. The third has an unreadable end, so it has no length, but its break
  // start counts.
  const shifts = [
    { clock_in, clock_out: '2026-06-10T18:00:00', break_minutes: 0, status: 'in_progress' as const },
    { clock_in, clock_out: '2026-06-10T17:59:00', breakMinutes: 30 },
    { clock_in, clock_out: 'late', break_start: '12:00' },
  ]
  expect(shiftHealth(shifts)).toEqual({ scheduled: 3, inProgress: 1, overtime: 1, withoutBreak: 1 })
})
