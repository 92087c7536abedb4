/*
 * Works out what has to be asked or told when a shift gets other hours. outlookOf compares old and
 * new hours, then gathers approved leave, clocked hours and the slots in the time that is given
 * up. useNewHours keeps that result between its two calls: question comes first and is awaited,
 * and sayOpen then announces what the question did not have to ask.
 */
import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { plansDuringLeave } from '@/busy/shared/plans'
import type { EmployeeHours, Span } from '@/busy/shared/span'
import { linesAbout, openLines, slotsOfAll } from '@/busy/shared/visits'
import { formatDate } from '@/core/dates/formatDate'
import type { StepQuestion } from '@/core/ui/ask'
import { notify } from '@/core/ui/notify'
import { placeShift } from '../calendar/placedShift'
import { isWorkedShift, type Shift } from '../shared/shift'
import { isoWallDate, isoWallTime, plannedSpan, shiftSpan, type WallSpan } from '../shared/shiftTimes'
import type { DecoratedShift } from './decorateShift'

export const hoursOf = (shift: Pick<Shift, 'recruiter_id' | 'clock_in' | 'clock_out'>): EmployeeHours => [
  shift.recruiter_id,
  shiftSpan(shift),
]

interface Outlook {
  question?: StepQuestion
  /** Hours that stay open to clients, where nothing is asked. */
  open?: string[]
}

async function outlookOf(
  client: QueryClient,
  shift: DecoratedShift,
  stored: DecoratedShift,
  hours: WallSpan,
): Promise<Outlook> {
  const before = placeShift(shift)
  const plan = {
    employeeId: shift.recruiter_id ?? 0,
    date: isoWallDate(hours.start),
    start: isoWallTime(hours.start),
    end: isoWallTime(hours.end),
  }
  const planned = plannedSpan(plan.date, plan.start, plan.end, shift.timezone)
  // Hours that make no span, or that equal the present ones, need no lookup and raise no question.
  if (!planned || (hours.start === before.start && hours.end === before.end)) return {}
  const [start, end] = shiftSpan(shift)
  // What remains of the old span before and after the new one. From 9–17 to 11–15 this gives 9–11
  // and 15–17; from 9–17 to 10–18 it gives 9–10 and the reversed pair 18–17, which the filter
  // below drops.
  const lost: Span[] = [
    [start, Math.min(end, planned.start)],
    [Math.max(start, planned.end), end],
  ]
  const lostHours = lost.filter(([from, until]) => from < until).map((span) => [shift.recruiter_id, span] as const)
  // A failed slot lookup counts as no slots, but a failed leave lookup rejects the whole outlook.
  const [onLeave, slots] = await Promise.all([plansDuringLeave([plan]), slotsOfAll(client, lostHours).catch(() => [])])
  const isTakenAlong = isWorkedShift(stored) && plan.date !== isoWallDate(before.start)
  const lines = [
    ...(isTakenAlong ? [`Hours were clocked on this shift. Payroll will count them on ${formatDate(plan.date)}.`] : []),
    ...(onLeave.length ? ['The employee is on approved leave during the new hours.'] : []),
    ...linesAbout(slots, 'the hours that this shift loses'),
  ]
  const open = openLines(slots)
  // Open hours alone are no reason to ask; with any other line they become part of the question's
  // text.
  if (!lines.length) return { open }
  const text = [...lines, ...open].join('\n')
  return { question: { title: 'Change the hours of this shift?', confirmLabel: 'Change', text } }
}

/** For a step that gives a shift other hours. Where only open hours stay behind, it asks nothing and says so afterwards. */
export function useNewHours() {
  const client = useQueryClient()
  // A ref, because nothing on screen depends on the outlook and a new one need not cause a render.
  const outlook = useRef<Outlook>({})
  return {
    async question(shift: DecoratedShift, stored: DecoratedShift, hours: WallSpan) {
      outlook.current = await outlookOf(client, shift, stored, hours)
      return outlook.current.question
    },
    sayOpen() {
      for (const text of outlook.current.open ?? []) notify(text, { variant: 'info' })
    },
  }
}
