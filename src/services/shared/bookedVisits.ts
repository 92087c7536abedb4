// Which booked visits and interviews lie in an employee's hours, so that nobody changes those unawares.
import { addDays } from '@/core/dates/formatDate'
import { resolveTimezone } from '@/core/dates/zones'
import { errorStatus } from '@/core/http/errorMessage'
import { readCurrentUser } from '@/core/session/useCurrentUser'
import { listRecruiterBookings } from '@/recruiting/shared/recruiterBookings'
import { visitTime } from './changedBooking'
import { bookingEmployeeId, bookingZone, isStillBooked, type ManagerBooking } from './managerBooking'
import { listManagerBookings } from './managerBookingsApi'
import { startMillis } from './startMillis'

/** Two instants. */
export type Span = readonly [start: number, end: number]

/** A client's booking, or an interview. */
export type Visit = Partial<ManagerBooking>

type EmployeeId = number | null | undefined

/** The interviews of these employees; none for those who plan shifts but may not read them. */
export async function listInterviews(employeeIds: readonly EmployeeId[]): Promise<Visit[]> {
  const ids = [...new Set(employeeIds)].filter((id) => typeof id === 'number')
  const lists = await Promise.all(
    ids.map(async (recruiter_id) => {
      const interviews = await listRecruiterBookings(recruiter_id).catch((error: unknown) => {
        if (errorStatus(error) === 403) return []
        throw error
      })
      return interviews.map(({ candidate_name, position: _, ...times }) => ({
        ...times,
        recruiter_id,
        client: { full_name: candidate_name },
        service: { name: 'Interview' },
      }))
    }),
  )
  const interviews = lists.flat()
  if (!interviews.length) return []
  const timezone = resolveTimezone((await readCurrentUser()).company?.timezone)
  return interviews.map((interview) => ({ ...interview, timezone }))
}

/** All that clients have booked, and the interviews of these employees. */
export async function listVisits(employeeIds: readonly EmployeeId[]): Promise<Visit[]> {
  const [{ bookings }, interviews] = await Promise.all([listManagerBookings(), listInterviews(employeeIds)])
  return [...bookings, ...interviews]
}

export function visitSpan(visit: Visit): Span {
  const [start, end] = [visit.start_time, visit.end_time].map((time) =>
    startMillis(visit.date, time, bookingZone(visit)),
  )
  return [start ?? 0, end ?? 0]
}

/** The visits that an employee is still to give at some time of the span, the earliest first. */
export const visitsWithin = (visits: readonly Visit[], employeeId: unknown, [start, end]: Span) =>
  visits
    .filter((visit) => {
      if (bookingEmployeeId(visit) !== employeeId || !isStillBooked(visit)) return false
      const [from, until] = visitSpan(visit)
      return from < end && Math.max(start, Date.now()) < until
    })
    .sort((one, other) => visitSpan(one)[0] - visitSpan(other)[0])

export const visitLine = (visit: Visit) =>
  [visit.recruiter?.full_name, visitTime(visit), visit.client?.full_name, visit.service?.name]
    .filter(Boolean)
    .join(' • ')

export type EmployeeHours = readonly [employeeId: EmployeeId, span: Span]

const MOST_LISTED = 12

export const uncheckedText = (during: string) => `It could not be checked whether visits are booked during ${during}.`

/** What to say of the visits that lie in coming hours which nobody will work; empty for none. */
export async function visitsDuring(
  hours: readonly EmployeeHours[],
  during: string,
  list = listVisits,
): Promise<string[]> {
  const staffed = hours.filter(([employeeId, [, until]]) => employeeId && until > Date.now())
  if (!staffed.length) return []
  const booked = await list(staffed.map(([employeeId]) => employeeId)).catch(() => null)
  if (!booked) return [uncheckedText(during)]
  const visits = [...new Set(staffed.flatMap(([employeeId, span]) => visitsWithin(booked, employeeId, span)))]
  if (!visits.length) return []
  const more = visits.length - MOST_LISTED
  return [
    `These visits are booked during ${during}:`,
    ...visits.slice(0, MOST_LISTED).map(visitLine),
    ...(more > 0 ? [`and ${more} more.`] : []),
    'They stay booked: move them, or give them to somebody else.',
  ]
}

export const visitsBooked = (employeeId: EmployeeId, span: Span, during: string, list = listVisits) =>
  visitsDuring([[employeeId, span]], during, list)

/** Clients also book hours outside of shifts: who is away for a shift may not come for those either. */
export const visitsBesideShift = (employeeId: EmployeeId, date: string, zone: string, [start, end]: Span) =>
  visitsDuring(
    [
      [employeeId, [startMillis(date, '00:00', zone), start]],
      [employeeId, [end, startMillis(addDays(date, 1), '00:00', zone)]],
    ],
    'the rest of that day',
  )
