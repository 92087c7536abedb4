import {
  type DecoratedShift,
  entryLocalDate,
  entryLocalEndDate,
  entryLocalEndTime,
  entryLocalStartTime,
} from '../common/decorateShift'
import type { Shift } from '../shared/shift'
import { type ShiftBody, shiftTimeFields } from '../shared/shiftsApi'
import { isoWallDate, isoWallTime, toZoneIso } from '../shared/shiftTimes'

/** A shift where a calendar draws it. Start and end are wall-clock texts: "2025-03-10T09:00". */
export interface PlacedShift {
  shift: DecoratedShift
  start: string
  end: string
}

export function placeShift(shift: DecoratedShift): PlacedShift {
  const at = (date: string, time: string, planned?: string | null) =>
    date && time ? `${date}T${time}` : (toZoneIso(planned, shift.timezone)?.slice(0, 16) ?? '')
  return {
    shift,
    start: at(entryLocalDate(shift), entryLocalStartTime(shift), shift.scheduled_clock_in),
    end: at(entryLocalEndDate(shift), entryLocalEndTime(shift), shift.scheduled_clock_out),
  }
}

export const byStart = (a: PlacedShift, b: PlacedShift) => Number(a.start > b.start) - Number(a.start < b.start)

/** "09:00–17:00" */
export const timesOf = ({ start, end }: Pick<PlacedShift, 'start' | 'end'>, dash = '–') =>
  [start, end].map(isoWallTime).filter(Boolean).join(dash)

/** What saves a moved shift: the very times at which it was dropped, in no other zone. */
export const moveBody = (shift: Shift, { start, end }: Pick<PlacedShift, 'start' | 'end'>): ShiftBody => ({
  ...shiftTimeFields(isoWallDate(start), isoWallTime(start), isoWallTime(end)),
  location: shift.location,
  note: shift.note,
  status: shift.status || undefined,
})
