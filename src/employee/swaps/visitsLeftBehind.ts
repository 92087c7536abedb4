// The booked visits that a swap would leave without their employee.
import type { QueryClient } from '@tanstack/react-query'
import type { Span } from '@/busy/shared/span'
import { visitLines, visitsWithin } from '@/busy/shared/visits'
import type { StepQuestion } from '@/core/ui/ask'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import type { Shift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { shiftSpan } from '@/scheduling/shared/shiftTimes'
import { shiftDateOf } from '../my_time/shifts/myShifts'
import type { ShiftSwapRequest } from './shiftSwap'

/**
 * Ends that touch count as inside: hours of 9 to 17 cover a visit from 16 to 17, but not one from
 * 16:30 to 17:30.
 */
const covers = ([start, end]: Span, visit: Span) => start <= visit[0] && visit[1] <= end

/** Asked before a swap is approved; null when every visit keeps its employee. */
export async function approvalQuestion(swap: ShiftSwapRequest, client: QueryClient): Promise<StepQuestion | null> {
  // A shift without a date adds no day.
  const days = [swap.from_shift, swap.target_shift].flatMap(
    (shift) => shiftDateOf(shift?.clock_in, shift?.timezone) ?? [],
  )
  const recruiter_ids = (await client.ensureQueryData(employeesQuery())).map(({ id }) => id)
  // Two shifts on one day need one request, hence the Set.
  const lists = await Promise.all(
    [...new Set(days)].map((day) => listShifts({ start_date: day, end_date: day, recruiter_ids })),
  )
  const shifts = lists.flat()
  const [from, target] = [swap.from_shift_id, swap.target_shift_id].map((id) => shifts.find((shift) => shift.id === id))
  if (!from || !target) return null

  // Who gives 8–16 and takes 12–20 leaves a visit at 9–10 behind, unless another of their shifts
  // on the loaded days covers it. The given shift is kept out of the others, as its hours are
  // lost.
  const leftBy = async (given: Shift, taken: Shift) => {
    const others = shifts.filter(({ id, recruiter_id }) => recruiter_id === given.recruiter_id && id !== given.id)
    const newHours = [taken, ...others].map(shiftSpan)
    const visits = await visitsWithin(client, [[given.recruiter_id, shiftSpan(given)]])
    return visits.filter((visit) => !newHours.some((span) => covers(span, visit.span)))
  }
  // Each employee loses one shift and gains the other, so the check runs both ways.
  const visits = (await Promise.all([leftBy(from, target), leftBy(target, from)])).flat()
  if (!visits.length) return null
  const lines = ['These visits would lie outside the new hours of their employee:', ...visitLines(visits)]
  return { title: 'Approve this swap?', text: lines.join('\n'), confirmLabel: 'Approve anyway' }
}
