import { withEdits } from '@/core/http/overLatest'
import {
  type DecoratedShift,
  entryLocalDate,
  entryLocalEndDate,
  entryLocalEndTime,
  entryLocalStartTime,
} from '../common/decorateShift'
import type { ShiftTimes } from '../fields/ShiftTimeFields'
import { type ShiftBody, shiftTimeFields } from '../shared/shiftsApi'
import { isoWallDate, isoWallTime, toZoneIso, type WallSpan, wallSpan } from '../shared/shiftTimes'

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

const partsOf = ({ start, end }: WallSpan) => ({
  date: isoWallDate(start),
  startTime: isoWallTime(start),
  endTime: isoWallTime(end),
})

/**
 * What is stored by now with only what was edited laid over it. A start and an end are one choice: those of two people could
 * make a shift that lasts until the next day.
 */
export function shiftOver<Form extends ShiftTimes>(latest: Form, shown: Form, edited: Form): Form {
  const { startTime, endTime } = edited
  const hasNewHours = startTime !== shown.startTime || endTime !== shown.endTime
  return { ...withEdits(latest, shown, edited), ...(hasNewHours && { startTime, endTime }) }
}

/** A colleague may have changed the hours since the shift was loaded: they stay when it only goes to another day. */
export function moveOver(stored: DecoratedShift, move: PlacedShift): PlacedShift {
  const shown = placeShift(move.shift)
  const { date, startTime, endTime } = shiftOver(partsOf(placeShift(stored)), partsOf(shown), partsOf(move))
  return { shift: stored, ...wallSpan(date, startTime, endTime) }
}

/** What saves a moved shift, as it is stored by now. */
export const moveBody = ({ shift, ...hours }: PlacedShift): ShiftBody => ({
  ...editedTimeFields(shift, hours),
  location: shift.location,
  note: shift.note,
  status: shift.status || undefined,
})
