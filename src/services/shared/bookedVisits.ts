// Which booked visits lie in an employee's hours, so that nobody changes those unawares.
import { visitTime } from './changedBooking'
import { bookingEmployeeId, bookingZone, isStillBooked, type ManagerBooking } from './managerBooking'
import { listManagerBookings } from './managerBookingsApi'
import { startMillis } from './startMillis'

/** Two instants. */
export type Span = readonly [start: number, end: number]

export function visitSpan(visit: ManagerBooking): Span {
  const [start, end] = [visit.start_time, visit.end_time].map((time) =>
    startMillis(visit.date, time, bookingZone(visit)),
  )
  return [start ?? 0, end ?? 0]
}

/** The visits that an employee is still to give at some time of the span, the earliest first. */
export const visitsWithin = (visits: readonly ManagerBooking[], employeeId: unknown, [start, end]: Span) =>
  visits
    .filter((visit) => {
      if (bookingEmployeeId(visit) !== employeeId || !isStillBooked(visit)) return false
      const [from, until] = visitSpan(visit)
      return from < end && Math.max(start, Date.now()) < until
    })
    .sort((one, other) => visitSpan(one)[0] - visitSpan(other)[0])

export const visitLine = (visit: ManagerBooking) =>
  [visit.recruiter?.full_name, visitTime(visit), visit.client?.full_name, visit.service?.name]
    .filter(Boolean)
    .join(' • ')

export type EmployeeHours = readonly [employeeId: number | null | undefined, span: Span]

const MOST_LISTED = 12

export const uncheckedText = (during: string) => `It could not be checked whether visits are booked during ${during}.`

/** What to say of the visits that lie in coming hours which nobody will work; empty for none. */
export async function visitsDuring(hours: readonly EmployeeHours[], during: string): Promise<string[]> {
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

export const visitsBooked = (employeeId: EmployeeHours[0], span: Span, during: string) =>
  visitsDuring([[employeeId, span]], during)
