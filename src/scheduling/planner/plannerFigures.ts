// The planner's counts and its export, over every loaded shift.
import { saveWorkbook } from '@/core/files/saveWorkbook'
import type { Employee } from '@/manager/shared/employee'
import { type DecoratedShift, entryLocalDate, entryLocalEndTime, entryLocalStartTime } from '../common/decorateShift'
import { rowsBy, total } from '../insights/shiftFacts'
import { weekdayOf } from '../shared/weekdays'

type Shifts = readonly DecoratedShift[]

/**
 * The hours 0 to 23; in the lists built from it, the index is the hour.
 */
const HOURS = Array.from({ length: 24 }, (_, hour) => hour)
/**
 * Parsing stops at the colon, so "09:45" gives 9.
 */
const startHour = (shift: DecoratedShift) => Number.parseInt(entryLocalStartTime(shift), 10)
const endHour = (shift: DecoratedShift) => Number.parseInt(entryLocalEndTime(shift), 10)

/**
 * Gives one row per distinct key, with the number of shifts that share it.
 */
const countsBy = (shifts: Shifts, keyOf: (shift: DecoratedShift) => string) =>
  rowsBy(shifts, keyOf, (group, key) => ({ key, count: group.length }))

/**
 * A shift counts on the weekday of its local start date.
 */
export const weekdayShiftCounts = (shifts: Shifts) => countsBy(shifts, (shift) => weekdayOf(entryLocalDate(shift)))

/** The three most frequent times, as "09:00-17:00". */
export const suggestedShiftWindows = (shifts: Shifts) =>
  countsBy(shifts, (shift) =>
    shift.clock_in && shift.clock_out ? `${entryLocalStartTime(shift)}-${entryLocalEndTime(shift)}` : '',
  )
    .sort((a, b) => b.count - a.count)
    .slice(0, 3)
    .map(({ key }) => key)

/**
 * The end hour is exclusive: a shift from 09:00 to 17:00 counts in the hours 9 to 16.
 */
export const hourlyShiftCoverage = (shifts: Shifts) =>
  HOURS.map((hour) => total(shifts, (shift) => startHour(shift) <= hour && hour < endHour(shift)))

/**
 * Each shift counts once, in the hour it starts: 09:45 adds one to hour 9.
 */
export const shiftStartHotZones = (shifts: Shifts) =>
  HOURS.map((hour) => total(shifts, (shift) => startHour(shift) === hour))

/**
 * Cells match the header by position alone, so both lists must change together. The clock fields
 * go out as stored, not as local times. Without an employee the file is named
 * "Shifts__employee.xlsx".
 */
export const exportEmployeeShiftsXlsx = (shifts: Shifts, employee: Employee | undefined) =>
  saveWorkbook(
    `Shifts_${employee?.first_name || ''}_${employee?.last_name || 'employee'}.xlsx`,
    [
      ['Date', 'ClockIn', 'ClockOut', 'Location', 'Note', 'Status', 'Role'],
      ...shifts.map(({ date, clock_in, clock_out, location, note, status, role }) => [
        date,
        clock_in,
        clock_out,
        location,
        note,
        status,
        role,
      ]),
    ],
    'Employee_Shifts',
  )
