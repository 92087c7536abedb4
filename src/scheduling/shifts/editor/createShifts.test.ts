/*
 * Pins down which dates and times planShifts draws from a form, without sending requests. The
 * first two tables lay fields straight over a new form and check the planned days and the
 * refusals. The last one enters its changes through editNewShift, since the result depends on what
 * is edited after a slot has filled the form.
 */
import { expect, test } from 'vitest'
import { planShifts } from './createShifts'
import { editNewShift, newShiftForm, type ShiftForm } from './shiftForm'

/**
 * A Friday, two days after the start that plan uses.
 */
const slots = [{ id: 5, date: '2024-05-03', start_time: '10:00:00', end_time: '12:00:00' }]

/** From Wednesday, 1 May. */
const plan = (fields: Partial<ShiftForm>, employeeIds = [1]) =>
  planShifts({ ...newShiftForm('2024-05-01'), recurring: true, ...fields }, employeeIds, slots)

// Without an end the plan covers 14 days, 1 to 14 May, so Monday and Wednesday stop at the 13th.
// An until date is itself included, as the 20th shows.
test.each<[Partial<ShiftForm>, string]>([
  [{ recurring: false }, '01'],
  [{ recurringDays: ['Mon', 'Wed'] }, '01 06 08 13'],
  [{ recurringDays: [] }, '01 08'],
  [{ recurringDays: ['Mon'], repeatMode: 'until', repeatUntil: '2024-05-20' }, '06 13 20'],
  [{ recurringDays: ['Mon'], repeatMode: 'until' }, '06 13'],
  [{ slotIds: [5] }, '03'],
])('%j plans the days %s', (fields, days) => {
  expect(plan(fields).map(({ date }) => date.slice(8))).toEqual(days.split(' '))
})

test.each<[Partial<ShiftForm>, number[], string]>([
  [{ date: '' }, [1], 'Please specify a date.'],
  [{}, [], 'Select at least one employee above'],
  [{ repeatMode: 'until', repeatUntil: '2024-04-01' }, [1], 'No dates selected.'],
  [{ slotIds: [5] }, [1, 2], 'Assign availability slots to one employee at a time.'],
  [{ slotIds: [6] }, [1], 'Select at least one availability slot.'],
])('%j for %j is refused: %s', (fields, employeeIds, text) => {
  expect(() => plan(fields, employeeIds)).toThrow(text)
})

// The 4th and the additional 10th show that a new date or a recurrence releases the slot.
test.each<[Partial<ShiftForm>, string]>([
  [{ note: 'Keys are at the desk' }, '3 10:00-12:00'],
  [{ endTime: '12:00' }, '3 10:00-12:00'],
  [{ endTime: '14:00' }, '3 10:00-14:00'],
  [{ date: '2024-05-04' }, '4 10:00-12:00'],
  [{ recurring: true, recurringDays: ['Fri'] }, '3 10:00-12:00, 10 10:00-12:00'],
])('a slot filled the form, then %j was entered: %s', (fields, shifts) => {
  const filled = { slotIds: [5], date: '2024-05-03', startTime: '10:00', endTime: '12:00' }
  const form = editNewShift(editNewShift(newShiftForm('2024-05-01'), filled), fields)
  const planned = planShifts(form, [1], slots).map(({ date, start, end }) => `${Number(date.slice(8))} ${start}-${end}`)
  expect(planned.join(', ')).toBe(shifts)
})
