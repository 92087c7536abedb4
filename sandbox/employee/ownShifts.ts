import { breakMinutesTaken, type StoredShift } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { within } from '../core/lists'
import { refuse } from '../core/session'

/** The caller's shifts of a range of dates, in their order, also those that were cancelled. */
export const allOwnShifts = ({ rows, me }: StaffRequest<unknown>, from?: string, to?: string) =>
  rows('shifts', (shift) => shift.recruiter_id === me.id && within(shift.date, from, to)).sort((a, b) =>
    a.start.localeCompare(b.start),
  )

export const ownShifts = (...range: Parameters<typeof allOwnShifts>) =>
  allOwnShifts(...range).filter(({ status }) => status !== 'cancelled')

/** Somebody else's shift does not exist. */
export function ownShift({ rows, me }: StaffRequest<unknown>, id: unknown): StoredShift {
  const [shift] = rows('shifts', (one) => one.id === Number(id) && one.recruiter_id === me.id)
  return shift ?? refuse(404, 'This shift is no longer on your schedule.')
}

/** Planned, and neither begun nor replaced by leave. */
export const isAhead = ({ status, punch_in, leave_id, is_locked }: StoredShift) =>
  ['assigned', 'accepted', 'pending'].includes(status) && !punch_in && !leave_id && !is_locked

/** From the clock-in on, a shift's times and break fields tell what happened instead of what was planned. */
export function timesOf(shift: StoredShift) {
  const { punch_in, punch_out, start, end, break_start, break_end, break_minutes } = shift
  if (!punch_in) return { clock_source: 'schedule' as const, start, end, break_start, break_end, break_minutes }
  const latest = shift.breaks.at(-1)
  return {
    clock_source: 'clock' as const,
    start: punch_in.at,
    end: punch_out?.at ?? end,
    break_start: latest?.start ?? null,
    break_end: latest?.end ?? null,
    break_minutes: breakMinutesTaken(shift),
  }
}
