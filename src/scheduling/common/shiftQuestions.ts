import type { QueryClient } from '@tanstack/react-query'
import { HOURS_STAY } from '@/busy/shared/hoursStay'
import { plansDuringLeave } from '@/busy/shared/plans'
import type { EmployeeHours, Span } from '@/busy/shared/span'
import { visitsDuring } from '@/busy/shared/visits'
import { formatDate } from '@/core/dates/formatDate'
import type { StepQuestion } from '@/core/ui/ask'
import { placeShift } from '../calendar/placedShift'
import { isWorkedShift, type Shift } from '../shared/shift'
import { isoWallDate, isoWallTime, plannedSpan, shiftSpan, type WallSpan } from '../shared/shiftTimes'
import type { DecoratedShift } from './decorateShift'

export const hoursOf = (shift: Pick<Shift, 'recruiter_id' | 'clock_in' | 'clock_out'>): EmployeeHours => [
  shift.recruiter_id,
  shiftSpan(shift),
]

const keepsHours = (shift: DecoratedShift, { start, end }: WallSpan) => {
  const before = placeShift(shift)
  return start === before.start && end === before.end
}

/** The words of a saved shift. */
export const savedText = (text: string, shift: DecoratedShift, hours: WallSpan) =>
  keepsHours(shift, hours) ? text : `${text} ${HOURS_STAY}`

/** Asked before a shift gets other hours; null when neither leave nor a visit stands in their way. */
export async function newHoursQuestion(
  client: QueryClient,
  shift: DecoratedShift,
  stored: DecoratedShift,
  hours: WallSpan,
): Promise<StepQuestion | null> {
  const plan = {
    employeeId: shift.recruiter_id ?? 0,
    date: isoWallDate(hours.start),
    start: isoWallTime(hours.start),
    end: isoWallTime(hours.end),
  }
  const planned = plannedSpan(plan.date, plan.start, plan.end, shift.timezone)
  if (!planned || keepsHours(shift, hours)) return null
  const [start, end] = shiftSpan(shift)
  const lost: Span[] = [
    [start, Math.min(end, planned.start)],
    [Math.max(start, planned.end), end],
  ]
  const lostHours = lost.filter(([from, until]) => from < until).map((span) => [shift.recruiter_id, span] as const)
  const [onLeave, visits] = await Promise.all([
    plansDuringLeave([plan]),
    visitsDuring(client, lostHours, 'the hours that this shift loses'),
  ])
  const isTakenAlong = isWorkedShift(stored) && plan.date !== isoWallDate(placeShift(shift).start)
  const lines = [
    ...(isTakenAlong ? [`Hours were clocked on this shift. Payroll will count them on ${formatDate(plan.date)}.`] : []),
    ...(onLeave.length ? ['The employee is on approved leave during the new hours.'] : []),
    ...visits,
  ]
  return lines.length
    ? { title: 'Change the hours of this shift?', confirmLabel: 'Change', text: lines.join('\n') }
    : null
}
