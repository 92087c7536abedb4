/*
 * Runs `shiftConflictWarnings` on one plan per row. Each row gives a date, the times, the parts of
 * the context that matter and the expected text, where '' means that the plan passes; what a row
 * leaves out is filled with empty defaults.
 */
import { expect, test } from 'vitest'
import { decorateShift } from '../common/decorateShift'
import { type PlanningContext, shiftConflictWarnings } from './plannerChecks'

const zone = 'America/Toronto'
const availability = { days: ['Mon'], time: '09:00-17:00' }
/**
 * The start has no offset and is read as 05:00 in Toronto; the end, 14:00Z, is 09:00 there.
 */
const leave = [{ id: 1, from: '2024-12-30T05:00', to: '2024-12-30T14:00:00Z' }]
/** 32 hours in the week of Monday, 30 December, which is the first of 2025. */
const shifts = ['02', '03', '04', '05'].map((day, id) =>
  decorateShift({ id, timezone: zone, clock_in: `2025-01-${day}T14:00`, clock_out: `2025-01-${day}T22:00` }),
)

// The first row touches every limit without crossing one: it starts as the leave ends, fills the
// available window and brings the week to 32 + 8 = 40 hours. Half an hour more fails, as does the
// night from 21:00 to 06:00 with 32 + 9 = 41.
test.each<[string, string, Partial<PlanningContext>, string]>([
  ['2024-12-30', '09:00-17:00', { availability, leave, shifts }, ''],
  ['2024-12-30', '08:59-17:00', { availability, leave }, '⛔ Employee not available during selected hours.'],
  ['2024-12-30', '16:00-02:00', { availability }, '⛔ Employee not available during selected hours.'],
  ['2024-12-31', '09:00-17:00', { availability }, '⛔ Employee not available during selected hours.'],
  ['2024-12-29', '22:00-06:00', { leave }, ''],
  ['2024-12-30', '04:00-02:00', { leave }, '⚠️ Shift overlaps with approved leave.'],
  ['2024-12-30', '09:00-17:30', { shifts }, '⚠️ Weekly hour limit exceeded.'],
  ['2024-12-30', '21:00-06:00', { shifts }, '⚠️ Weekly hour limit exceeded.'],
  ['2025-01-06', '09:00-21:00', { shifts }, ''],
])('%s %s', (date, times, context, warning) => {
  const plan = { date, startTime: times.slice(0, 5), endTime: times.slice(6) }
  expect(shiftConflictWarnings([plan], { zone, leave: [], shifts: [], ...context })).toBe(warning)
})
