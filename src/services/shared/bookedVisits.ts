// Which booked visits lie in an employee's hours, so that nobody changes those unawares.
import { visitTime } from './changedBooking'
import { bookingEmployeeId, bookingZone, isStillBooked, type ManagerBooking } from './managerBooking'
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
