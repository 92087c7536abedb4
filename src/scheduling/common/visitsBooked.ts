import type { Question } from '@/core/ui/ask'
import { type Span, visitLine, visitsWithin } from '@/services/shared/bookedVisits'
import { listManagerBookings } from '@/services/shared/managerBookingsApi'
import type { Shift } from '../shared/shift'
import { isoWallDate, isoWallTime, plannedSpan, shiftSpan, type WallSpan } from '../shared/shiftTimes'

type Hours = readonly [employeeId: number | null | undefined, span: Span]

const MOST_LISTED = 12

export const uncheckedText = (during: string) => `It could not be checked whether visits are booked during ${during}.`

/** What to say of the visits that lie in coming hours which nobody will work; empty for none. */
async function visitsDuring(hours: readonly Hours[], during: string): Promise<string[]> {
  const staffed = hours.filter(([employeeId, [, until]]) => employeeId && until > Date.now())
  if (!staffed.length) return []
  const answer = await listManagerBookings().catch(() => null)
  if (!answer) return [uncheckedText(during)]
  const found = staffed.flatMap(([employeeId, span]) => visitsWithin(answer.bookings, employeeId, span))
  const visits = [...new Set(found)]
  if (!visits.length) return []
  const more = visits.length - MOST_LISTED
  return [
    `These visits are booked during ${during}:`,
    ...visits.slice(0, MOST_LISTED).map(visitLine),
    ...(more > 0 ? [`and ${more} more.`] : []),
    'They stay booked: move them, or give them to somebody else.',
  ]
}

export const visitsBooked = (employeeId: Hours[0], span: Span, during: string) =>
  visitsDuring([[employeeId, span]], during)

export const visitsInShift = (shift: Shift) => visitsBooked(shift.recruiter_id, shiftSpan(shift), 'this shift')

export const visitsInShifts = (shifts: readonly Shift[]) =>
  visitsDuring(
    shifts.map((shift) => [shift.recruiter_id, shiftSpan(shift)]),
    'these shifts',
  )

/** Asked before a shift gets other hours, on its own clock; null when no visit is booked in those that it loses. */
export async function newHoursQuestion(shift: Shift, { start, end }: WallSpan): Promise<Partial<Question> | null> {
  const planned = plannedSpan(isoWallDate(start), isoWallTime(start), isoWallTime(end), shift.timezone)
  if (!planned) return null
  const [from, until] = shiftSpan(shift)
  const lost: Span[] = [
    [from, Math.min(until, planned.start)],
    [Math.max(from, planned.end), until],
  ]
  const lines = await visitsDuring(
    lost.filter(([first, last]) => first < last).map((span) => [shift.recruiter_id, span]),
    'the hours that this shift loses',
  )
  return lines.length
    ? { title: 'Change the hours of this shift?', confirmLabel: 'Change', text: lines.join('\n') }
    : null
}
