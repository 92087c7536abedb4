// A shift with its dates and times as its own zone's clock shows them.
import type { Shift } from '../shared/shift'
import { movedError, readAround } from '../shared/shiftsApi'
import { employeeZone, isoWallDate, isoWallTime, toZoneIso, type ZonedEmployee } from '../shared/shiftTimes'

type Moment = 'clock_in' | 'clock_out' | 'break_start' | 'break_end'
type Edge = 'clock_in' | 'clock_out'

export interface DecoratedShift
  extends Shift,
    Record<`${Moment}_display`, string | null>,
    Record<`${Moment}_local_time` | `${Edge}_local_date`, string> {
  timezone: string
}

export function decorateShift(shift: Shift, employees: readonly ZonedEmployee[] = []): DecoratedShift {
  const timezone = shift.timezone || employeeZone(shift.recruiter_id, employees)
  const start = toZoneIso(shift.clock_in, timezone)
  const end = toZoneIso(shift.clock_out, timezone)
  const breakStart = toZoneIso(shift.break_start, timezone)
  const breakEnd = toZoneIso(shift.break_end, timezone)
  return {
    ...shift,
    timezone,
    clock_in_display: start,
    clock_out_display: end,
    break_start_display: breakStart,
    break_end_display: breakEnd,
    clock_in_local_time: isoWallTime(start),
    clock_out_local_time: isoWallTime(end),
    break_start_local_time: isoWallTime(breakStart),
    break_end_local_time: isoWallTime(breakEnd),
    clock_in_local_date: isoWallDate(start),
    clock_out_local_date: isoWallDate(end),
  }
}

export interface StoredShift {
  shift: DecoratedShift
  /** Its employee's others on the days next to it. */
  around: Shift[]
}

/** For `read`: a loaded shift as it is stored by now, on the same clock. `date` is the day that a save moves it to. */
export async function readShift(loaded: DecoratedShift, date?: string): Promise<StoredShift> {
  const { shift, around } = await readAround(loaded, date)
  if (!shift) throw movedError('This shift has')
  return { shift: decorateShift({ ...shift, timezone: loaded.timezone }), around }
}

const dateOf = (edge: Edge) => (shift: Partial<DecoratedShift>) =>
  shift[`${edge}_local_date`] || isoWallDate(shift[`${edge}_display`]) || shift.date || ''

const timeOf = (edge: Edge) => (shift: Partial<DecoratedShift>) =>
  shift[`${edge}_local_time`] || isoWallTime(shift[`${edge}_display`]) || isoWallTime(shift[edge])

/** The one day on which a shift is listed, overnight or not. */
export const entryLocalDate = dateOf('clock_in')
export const entryLocalEndDate = dateOf('clock_out')
export const entryLocalStartTime = timeOf('clock_in')
export const entryLocalEndTime = timeOf('clock_out')
