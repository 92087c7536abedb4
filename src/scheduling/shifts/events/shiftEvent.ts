// What the calendar says about a shift: whose it is, how its clock stands, and what is wrong with it.
import { type PlacedShift, timesOf } from '../../calendar/placedShift'
import { type Shift, type ShiftStatus, shiftStatus } from '../../shared/shift'
import { utcMillis } from '../../shared/shiftTimes'
import type { TeamById } from '../teamQuery'
import type { ClockData } from '../useShiftSchedule'

/**
 * A placed shift with everything the calendar shows worked out beforehand, so that drawing needs
 * neither the team nor the clock data.
 */
export interface ShiftCalendarEvent extends PlacedShift {
  status: ShiftStatus
  name: string
  picture: string | null
  isTimeOff: boolean
  isClockedIn: boolean
  isOnBreak: boolean
  lateMinutes: number
  missedClockIn: boolean
  breakMissingMinutes: number
  isBreakNonCompliant: boolean
}

interface EventContext {
  team: TeamById
  clock: ClockData
  graceMinutes: number
  showTimeOff: boolean
  now: number
}

const MINUTE = 60_000

/**
 * With `showTimeOff` off, a shift on leave is treated like any other.
 */
export const isTimeOffItem = (shift: Shift, showTimeOff: boolean) => showTimeOff && shift.on_leave === true

/**
 * Someone missing from the team shows as "Emp 7", for id 7; a shift without an owner shows as
 * "Unassigned".
 */
export const shiftOwnerName = ({ recruiter_id }: Shift, team: TeamById) =>
  team.get(recruiter_id)?.name ?? (recruiter_id ? `Emp ${recruiter_id}` : 'Unassigned')

export const timeOffLabel = (shift: Shift) => shift.leave_display_label || 'Time off'

/**
 * Only an explicit false means unpaid: a missing value reads as "Paid".
 */
export const paidLabel = (shift: Shift) => (shift.leave_paid === false ? 'Unpaid' : 'Paid')

/** Just after the last clock-in that was due by `now`. No shift becomes a missed one between the two. */
export function lastMissedAt(shifts: readonly Shift[], graceMinutes: number, now: number): number {
  // Stays 0 while nothing is missed yet. The result changes only when a further clock-in passes
  // its grace, so it can stand in for `now` without changing every minute.
  let last = 0
  for (const { clock_in, scheduled_clock_in } of shifts) {
    const due = clock_in ? null : utcMillis(scheduled_clock_in)
    // The extra millisecond is needed because toCalendarEvent asks for `now` to be strictly later
    // than the end of the grace. Due at 09:00 with 5 minutes of grace, a shift counts from
    // 09:05:00.001. Clocked-in shifts and those without a scheduled time give 0, which never
    // raises `last`.
    const moment = due === null ? 0 : due + graceMinutes * MINUTE + 1
    if (moment <= now) last = Math.max(last, moment)
  }
  return last
}

/**
 * Joins a placed shift with its employee, its clock entry and its roster row. Any of the three may
 * be absent: the name then falls back, the picture is null, and the clock flags and break minutes
 * are false or 0.
 */
export function toCalendarEvent(placed: PlacedShift, context: EventContext): ShiftCalendarEvent {
  const { shift } = placed
  const { team, clock, graceMinutes, showTimeOff, now } = context
  const employee = team.get(shift.recruiter_id)
  // Both maps are keyed by the id as text; a lookup by number would find nothing.
  const entry = clock.entries.get(String(shift.id))
  const rosterRow = clock.roster.get(String(shift.id))
  // Without a scheduled time the shift's own clock-in stands in, so that it does not count as late
  // against itself.
  const scheduled = utcMillis(shift.scheduled_clock_in || shift.clock_in)
  // The clock entry's time goes before the one on the shift. Either is enough to rule out a missed
  // clock-in.
  const actual = utcMillis(entry?.clock_in || shift.clock_in)
  // Lateness is rounded to whole minutes and an early start counts as 0: scheduled at 09:00 and
  // clocked in at 09:07:40 gives 8. It ignores the grace, which matters only for a missed
  // clock-in.
  return {
    ...placed,
    status: shiftStatus(shift),
    name: shiftOwnerName(shift, team),
    picture: employee?.profile_image_url || employee?.avatar || null,
    isTimeOff: isTimeOffItem(shift, showTimeOff),
    isClockedIn: rosterRow?.status === 'in_progress' || entry?.status === 'in_progress',
    isOnBreak: Boolean(rosterRow?.break_in_progress),
    lateMinutes: scheduled === null || actual === null ? 0 : Math.max(0, Math.round((actual - scheduled) / MINUTE)),
    missedClockIn: scheduled !== null && actual === null && now > scheduled + graceMinutes * MINUTE,
    breakMissingMinutes: entry?.break_missing_minutes || 0,
    isBreakNonCompliant: Boolean(entry?.break_non_compliant),
  }
}

/** The gravest first. */
export const problemsOf = (item: ShiftCalendarEvent): string[] =>
  [
    item.breakMissingMinutes > 0 && `Break missing ${item.breakMissingMinutes}m`,
    item.isBreakNonCompliant && 'Break non-compliant',
    item.missedClockIn && 'Missed clock-in',
    item.lateMinutes > 0 && `Late +${item.lateMinutes}m`,
  ].filter((problem) => problem !== false)

export function tooltipOf(item: ShiftCalendarEvent): string {
  const { shift, name } = item
  // Optional lines may come out as false, null or empty, and the filter below drops them. The
  // approved hours are tested by type, so that 0 hours are still stated.
  const lines = item.isTimeOff
    ? [
        name,
        `${timeOffLabel(shift)} (${paidLabel(shift)})`,
        timesOf(item),
        typeof shift.leave_approved_hours === 'number' && `Approved hours: ${shift.leave_approved_hours}`,
        shift.leave_reason && `Reason: ${shift.leave_reason}`,
      ]
    : [name, timesOf(item), shift.location && `Location: ${shift.location}`, shift.note && `Note: ${shift.note}`]
  return lines.filter(Boolean).join('\n')
}
