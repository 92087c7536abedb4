/*
 * Finds the booked visits that stand in the way of rejecting or changing shifts, and words the
 * questions about them. For changed hours, lostHours cuts the new spans out of the old one, and
 * visits are sought only in what remains. The question functions return null when there is nothing
 * to ask.
 */
import { formatDate } from '@/core/dates/formatDate'
import type { Question } from '@/core/ui/ask'
import { type EmployeeHours, type Span, visitsBooked, visitsDuring } from '@/services/shared/bookedVisits'
import { placeShift, timesOf } from '../calendar/placedShift'
import { isWorkedShift, type Shift } from '../shared/shift'
import { isoWallDate, isoWallTime, plannedSpan, shiftSpan, type WallSpan } from '../shared/shiftTimes'
import { plansDuringLeave } from '../shifts/shiftConflict'
import { type DecoratedShift, reloadDecorated } from './decorateShift'

export const visitsInShift = (shift: Shift) => visitsBooked(shift.recruiter_id, shiftSpan(shift), 'this shift')

/** Asked before a shift is rejected, which nobody works then; null when no visit is booked in it. */
export async function rejectionQuestion(shift: Shift): Promise<Partial<Question> | null> {
  // The hint about bookable hours is added only when a visit is booked; without visits, no
  // question is asked at all.
  const lines = await visitsInShift(shift)
  if (!lines.length) return null
  const text = [...lines, ...stillBookable([shift])].join('\n')
  return { title: 'Reject this shift?', confirmLabel: 'Reject', text }
}

export const visitsInShifts = (shifts: readonly Shift[]) =>
  visitsDuring(
    shifts.map((shift) => [shift.recruiter_id, shiftSpan(shift)]),
    'these shifts',
  )

/** Clients book by the hours that are published, whatever becomes of the shifts. */
export const stillBookable = (shifts: readonly Shift[]) =>
  shifts.some((shift) => shiftSpan(shift)[1] > Date.now())
    ? ['Hours that clients can book stay open: close them under “Available Slots”.']
    : []

interface ChangedShift {
  shift: Shift
  /** What takes the place of its hours, on its own clock. */
  newHours: readonly WallSpan[]
}

/**
 * Turns wall-clock hours into instants in the shift's own zone. Hours that make no span are
 * skipped by lostHours and end newHoursQuestion early.
 */
const instantsOf = ({ start, end }: WallSpan, zone: Shift['timezone']) =>
  plannedSpan(isoWallDate(start), isoWallTime(start), isoWallTime(end), zone)

function lostHours({ shift, newHours }: ChangedShift): EmployeeHours[] {
  // Starts with the whole shift and takes each new span out of every piece left so far. With 9–17
  // and new hours 10–12 and 13–18, the first pass leaves 9–10 and 12–17, the second 9–10 and
  // 12–13. Without new hours the whole shift is lost.
  let lost: Span[] = [shiftSpan(shift)]
  for (const { start, end } of newHours.flatMap((hours) => instantsOf(hours, shift.timezone) ?? []))
    lost = lost
      .flatMap(([from, until]): Span[] => [
        [from, Math.min(until, start)],
        [Math.max(from, end), until],
      ])
      .filter(([from, until]) => from < until)
  return lost.map((span) => [shift.recruiter_id, span])
}

export const visitsLost = (changes: readonly ChangedShift[], during: string) =>
  visitsDuring(changes.flatMap(lostHours), during)

/** Asked before a shift gets other hours; null when no clocked hours, leave or visit stand in their way. */
export async function newHoursQuestion(shift: DecoratedShift, hours: WallSpan): Promise<Partial<Question> | null> {
  const before = placeShift(shift)
  const isSame = hours.start === before.start && hours.end === before.end
  if (isSame || !instantsOf(hours, shift.timezone)) return null
  const planOf = ({ start, end }: WallSpan) => ({
    employeeId: shift.recruiter_id ?? 0,
    date: isoWallDate(start),
    start: isoWallTime(start),
    end: isoWallTime(end),
  })
  // These two objects are told apart by identity below: the includes calls work only because the
  // leave lookup is expected to hand back the very plans it was given.
  const [planned, held] = [planOf(hours), planOf(before)]
  // A shift without a start date has no present plan to check for leave, and its stored state is
  // not reloaded.
  const [onLeave, visits, stored] = await Promise.all([
    plansDuringLeave([planned, held].filter(({ date }) => date)),
    visitsLost([{ shift, newHours: [hours] }], 'the hours that this shift loses'),
    held.date ? reloadDecorated(shift) : null,
  ])
  // All three are texts of times. Somebody else's change is mentioned only when they all differ:
  // shown 9–17, wanted 10–18 and stored 8–16 asks, but stored 10–18 does not, since it is already
  // what is wanted. Without a reload, the shown times stand in for the stored ones.
  const [shown, wanted, now] = [before, hours, stored ? placeShift(stored) : before].map((span) => timesOf(span))
  // Leave that the shift touches already is known of.
  const isOntoLeave = onLeave.includes(planned) && !onLeave.includes(held)
  const lines = [
    ...(wanted !== shown && now !== shown && now !== wanted
      ? [`Somebody else has set this shift to ${now} meanwhile. Make it ${wanted}?`]
      : []),
    ...(stored && planned.date !== held.date && isWorkedShift(stored)
      ? [
          `Hours were clocked on this shift already. Payroll will count them on ${formatDate(planned.date)}.`,
          'Nobody can clock in for it again: for more work on that day, assign a new shift instead.',
        ]
      : []),
    ...(isOntoLeave ? ['The employee is on approved leave during the new hours.'] : []),
    ...visits,
  ]
  return lines.length
    ? { title: 'Change the hours of this shift?', confirmLabel: 'Change', text: lines.join('\n') }
    : null
}
