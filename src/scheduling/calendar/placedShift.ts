import {
  type DecoratedShift,
  entryLocalDate,
  entryLocalEndDate,
  entryLocalEndTime,
  entryLocalStartTime,
} from '../common/decorateShift'
import type { ShiftTimes } from '../fields/ShiftTimeFields'
import { type ShiftBody, shiftTimeFields } from '../shared/shiftsApi'
import { isoWallDate, isoWallTime, toZoneIso, type WallSpan } from '../shared/shiftTimes'

/** A shift where a calendar draws it. */
export interface PlacedShift extends WallSpan {
  shift: DecoratedShift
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
export const timesOf = ({ start, end }: WallSpan, dash = '–') =>
  [start, end].map(isoWallTime).filter(Boolean).join(dash)

/**
 * The times that a change of a loaded shift sends, as they were entered and in no other zone. A time that nobody edited
 * is left out, and so stays the instant that it is, whatever rules the browser knows for the zone.
 */
export function editedTimeFields(loaded: DecoratedShift, { start, end }: WallSpan): ShiftBody {
  const { date, clock_in, clock_out } = shiftTimeFields(isoWallDate(start), isoWallTime(start), isoWallTime(end))
  const before = placeShift(loaded)
  const edited = { ...(start !== before.start && { clock_in }), ...(end !== before.end && { clock_out }) }
  return Object.keys(edited).length ? { date, ...edited } : {}
}

/** The start and the end of two people could make a shift that lasts until the next day. */
export const SHIFT_HOURS = { together: [['startTime', 'endTime']] } as const

/** Where a calendar draws a shift, as the form of a change. */
export const timesForm = ({ start, end }: WallSpan): ShiftTimes => ({
  date: isoWallDate(start),
  startTime: isoWallTime(start),
  endTime: isoWallTime(end),
})

/** What saves a moved shift, as it is stored by now. */
export const moveBody = ({ shift, ...hours }: PlacedShift): ShiftBody => ({
  ...editedTimeFields(shift, hours),
  location: shift.location,
  note: shift.note,
  status: shift.status || undefined,
})
