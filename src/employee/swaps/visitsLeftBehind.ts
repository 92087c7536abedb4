// The booked visits that a swap would leave without their employee.
import type { QueryClient } from '@tanstack/react-query'
import type { Question } from '@/core/ui/ask'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import type { Shift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { utcMillis } from '@/scheduling/shared/shiftTimes'
import { visitTime } from '@/services/shared/changedBooking'
import { bookingEmployeeId, bookingZone, isStillBooked, type ManagerBooking } from '@/services/shared/managerBooking'
import { listManagerBookings } from '@/services/shared/managerBookingsApi'
import { startMillis } from '@/services/shared/startMillis'
import { shiftDateOf } from '../my_time/shifts/myShifts'
import type { ShiftSwapRequest } from './shiftSwap'

type Span = readonly [start: number, end: number]

const hoursOf = ({ clock_in, clock_out }: Shift): Span => [utcMillis(clock_in) ?? 0, utcMillis(clock_out) ?? 0]

function timeOf(visit: ManagerBooking): Span {
  const [start, end] = [visit.start_time, visit.end_time].map((time) =>
    startMillis(visit.date, time, bookingZone(visit)),
  )
  return [start ?? 0, end ?? 0]
}

const overlap = ([start, end]: Span, other: Span) => start < other[1] && other[0] < end
const covers = ([start, end]: Span, visit: Span) => start <= visit[0] && visit[1] <= end

const visitLine = (visit: ManagerBooking) =>
  [visit.recruiter?.full_name, visitTime(visit), visit.client?.full_name, visit.service?.name]
    .filter(Boolean)
    .join(' • ')

async function visitsLeftBehind(swap: ShiftSwapRequest, client: QueryClient): Promise<ManagerBooking[]> {
  const days = [swap.from_shift, swap.target_shift].flatMap(
    (shift) => shiftDateOf(shift?.clock_in, shift?.timezone) ?? [],
  )
  const recruiter_ids = (await client.fetchQuery(employeesQuery())).map(({ id }) => id)
  const [{ bookings }, ...lists] = await Promise.all([
    listManagerBookings(),
    ...[...new Set(days)].map((day) => listShifts({ start_date: day, end_date: day, recruiter_ids })),
  ])
  const shifts = lists.flat()
  const [from, target] = [swap.from_shift_id, swap.target_shift_id].map((id) => shifts.find((shift) => shift.id === id))
  if (!from || !target) return []

  const leftBy = (given: Shift, taken: Shift) => {
    const others = shifts.filter(({ id, recruiter_id }) => recruiter_id === given.recruiter_id && id !== given.id)
    const newHours = [taken, ...others].map(hoursOf)
    return bookings.filter(
      (visit) =>
        bookingEmployeeId(visit) === given.recruiter_id &&
        isStillBooked(visit) &&
        overlap(timeOf(visit), hoursOf(given)) &&
        !newHours.some((span) => covers(span, timeOf(visit))),
    )
  }
  return [...leftBy(from, target), ...leftBy(target, from)]
}

/** Asked before a swap is approved; null when every visit keeps its employee. */
export async function leftBehindQuestion(
  swap: ShiftSwapRequest,
  client: QueryClient,
): Promise<Partial<Question> | null> {
  const question = { title: 'Approve this swap?', confirmLabel: 'Approve anyway' }
  const visits = await visitsLeftBehind(swap, client).catch(() => null)
  if (!visits) return { ...question, text: 'It could not be checked whether booked visits lie outside the new hours.' }
  if (!visits.length) return null
  const lines = ['These visits would lie outside the new hours of their employee:', ...visits.map(visitLine)]
  return { ...question, text: [...lines, 'They stay booked: move them, or give them to somebody else.'].join('\n') }
}
