// A shift with its dates and times as its own zone's clock shows them.
import type { Shift } from '../shared/shift'
import { movedError, readAround } from '../shared/shiftsApi'
import { employeeZone, isoWallDate, isoWallTime, toZoneIso, type ZonedEmployee } from '../shared/shiftTimes'

type Edge = 'clock_in' | 'clock_out'

export interface DecoratedShift extends Shift, Record<`${Edge | 'break_start' | 'break_end'}_display`, string | null> {
  timezone: string
}

export function decorateShift(shift: Shift, employees: readonly ZonedEmployee[] = []): DecoratedShift {
  const timezone = shift.timezone || employeeZone(shift.recruiter_id, employees)
  return {
    ...shift,
    timezone,
    clock_in_display: toZoneIso(shift.clock_in, timezone),
    clock_out_display: toZoneIso(shift.clock_out, timezone),
    break_start_display: toZoneIso(shift.break_start, timezone),
    break_end_display: toZoneIso(shift.break_end, timezone),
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
  isoWallDate(shift[`${edge}_display`]) || shift.date || ''

const timeOf = (edge: Edge) => (shift: Partial<DecoratedShift>) => isoWallTime(shift[`${edge}_display`] || shift[edge])

/** The one day on which a shift is listed, overnight or not. */
export const entryLocalDate = dateOf('clock_in')
export const entryLocalEndDate = dateOf('clock_out')
export const entryLocalStartTime = timeOf('clock_in')
export const entryLocalEndTime = timeOf('clock_out')
