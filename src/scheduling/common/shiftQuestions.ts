import type { QueryClient } from '@tanstack/react-query'
import { plansDuringLeave } from '@/busy/shared/plans'
import type { EmployeeHours, Span } from '@/busy/shared/span'
import { knownTeamTime, leftBehind, visitsDuring } from '@/busy/shared/visits'
import { formatDate } from '@/core/dates/formatDate'
import type { Change } from '@/core/ui/ask'
import { placeShift } from '../calendar/placedShift'
import { isWorkedShift, type Shift } from '../shared/shift'
import { isoWallDate, isoWallTime, plannedSpan, shiftSpan, type WallSpan } from '../shared/shiftTimes'
import type { DecoratedShift } from './decorateShift'

export const hoursOf = (shift: Pick<Shift, 'recruiter_id' | 'clock_in' | 'clock_out'>): EmployeeHours => [
  shift.recruiter_id,
  shiftSpan(shift),
]

/** Asked before a shift is rejected, which nobody works then; null when nothing is booked in it. */
export async function rejectionQuestion(client: QueryClient, shift: Shift): Promise<Change | null> {
  const lines = await leftBehind(await knownTeamTime(client), [hoursOf(shift)], 'this shift')
  return lines.length ? { title: 'Reject this shift?', confirmLabel: 'Reject', text: lines.join('\n') } : null
}

interface ChangedShift {
  shift: Shift
  /** What takes the place of its hours, on its own clock. */
  newHours: readonly WallSpan[]
}

const instantsOf = ({ start, end }: WallSpan, zone: Shift['timezone']) =>
  plannedSpan(isoWallDate(start), isoWallTime(start), isoWallTime(end), zone)

/** The hours of a shift that its employee would no longer work. */
export function lostHours({ shift, newHours }: ChangedShift): EmployeeHours[] {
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

/** Asked before a shift gets other hours; null when no clocked hours, leave or visit stand in their way. */
export async function newHoursQuestion(
  client: QueryClient,
  shown: DecoratedShift,
  stored: DecoratedShift,
  hours: WallSpan,
): Promise<Change | null> {
  const before = placeShift(shown)
  const isSame = hours.start === before.start && hours.end === before.end
  if (isSame || !instantsOf(hours, shown.timezone)) return null
  const planOf = ({ start, end }: WallSpan) => ({
    employeeId: shown.recruiter_id ?? 0,
    date: isoWallDate(start),
    start: isoWallTime(start),
    end: isoWallTime(end),
  })
  const [planned, held] = [planOf(hours), planOf(before)]
  const [onLeave, visits] = await Promise.all([
    plansDuringLeave([planned, held].filter(({ date }) => date)),
    knownTeamTime(client).then((times) =>
      visitsDuring(times, lostHours({ shift: shown, newHours: [hours] }), 'the hours that this shift loses'),
    ),
  ])
  // Leave that the shift touches already is known of.
  const isOntoLeave = onLeave.includes(planned) && !onLeave.includes(held)
  const lines = [
    ...(planned.date !== held.date && isWorkedShift(stored)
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
