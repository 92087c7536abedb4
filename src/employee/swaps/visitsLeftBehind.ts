// The booked visits that a swap would leave without their employee.
import type { QueryClient } from '@tanstack/react-query'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import type { Shift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { shiftSpan } from '@/scheduling/shared/shiftTimes'
import { listVisits, type Span, type Visit, visitLine, visitSpan, visitsWithin } from '@/services/shared/bookedVisits'
import { shiftDateOf } from '../my_time/shifts/myShifts'
import type { ShiftSwapRequest } from './shiftSwap'

const covers = ([start, end]: Span, visit: Span) => start <= visit[0] && visit[1] <= end

async function visitsLeftBehind(swap: ShiftSwapRequest, client: QueryClient): Promise<Visit[]> {
  const days = [swap.from_shift, swap.target_shift].flatMap(
    (shift) => shiftDateOf(shift?.clock_in, shift?.timezone) ?? [],
  )
  const recruiter_ids = (await client.fetchQuery(employeesQuery())).map(({ id }) => id)
  const lists = await Promise.all(
    [...new Set(days)].map((day) => listShifts({ start_date: day, end_date: day, recruiter_ids })),
  )
  const shifts = lists.flat()
  const [from, target] = [swap.from_shift_id, swap.target_shift_id].map((id) => shifts.find((shift) => shift.id === id))
  if (!from || !target) return []
  const visits = await listVisits([from.recruiter_id, target.recruiter_id])

  const leftBy = (given: Shift, taken: Shift) => {
    const others = shifts.filter(({ id, recruiter_id }) => recruiter_id === given.recruiter_id && id !== given.id)
    const newHours = [taken, ...others].map(shiftSpan)
    return visitsWithin(visits, given.recruiter_id, shiftSpan(given)).filter(
      (visit) => !newHours.some((span) => covers(span, visitSpan(visit))),
    )
  }
  return [...leftBy(from, target), ...leftBy(target, from)]
}

/** What to say of them; empty when every visit keeps its employee. */
export async function leftBehindLines(swap: ShiftSwapRequest, client: QueryClient): Promise<string[]> {
  const visits = await visitsLeftBehind(swap, client).catch(() => null)
  if (!visits) return ['It could not be checked whether booked visits lie outside the new hours.']
  if (!visits.length) return []
  const lines = ['These visits would lie outside the new hours of their employee:', ...visits.map(visitLine)]
  return [...lines, 'They stay booked: move them, or give them to somebody else.']
}
