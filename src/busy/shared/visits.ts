// Who is booked when: clients' visits, interviews, and the hours that clients can still book.
import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query'
import { formatDateTime } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { readBooking } from '@/services/shared/managerBookingsApi'
import { type EmployeeHours, overlap, type Span, TEAM_TIME } from './span'

/** A visit or a class, an interview, a meeting, or hours that clients can book. */
interface TeamTime {
  recruiter_id?: number
  recruiter_label?: string
  recruiter?: string
  start: string
  end: string
  /** The same start on the business's clock. */
  date?: string
  start_time?: string
  booked?: boolean
  appointment_ids?: number[] | null
  booking_ids?: number[] | null
  service_name?: string
  candidate_name?: string
}

/** A dialog whose press may be asked about reads this when it opens. */
export const teamTimeQuery = queryOptions({
  queryKey: TEAM_TIME,
  queryFn: async () => listIn<TeamTime>((await apiClient.get('/manager/calendar')).data, 'events'),
  staleTime: 60_000,
  gcTime: 60_000,
  structuralSharing: false,
})

const PATIENCE_MS = 1500

/** For a question at a press, which waits for nothing: empty where this may not be read, or is not there soon. */
export const knownTeamTime = (client: QueryClient): Promise<readonly TeamTime[]> =>
  Promise.race([
    client.ensureQueryData(teamTimeQuery).catch(() => []),
    new Promise<[]>((resolve) => setTimeout(resolve, PATIENCE_MS, [])),
  ])

export const timeSpan = ({ start, end }: TeamTime): Span => [Date.parse(start), Date.parse(end)]

/** All that lies in those of these hours that are still to come, the earliest first. */
function timeWithin(times: readonly TeamTime[], hours: readonly EmployeeHours[]) {
  const now = Date.now()
  const spans = new Map<number, Span[]>()
  for (const [employeeId, [start, end]] of hours)
    if (employeeId && end > now) spans.set(employeeId, [...(spans.get(employeeId) ?? []), [Math.max(start, now), end]])
  return times
    .filter((time) => spans.get(time.recruiter_id ?? 0)?.some((span) => overlap(timeSpan(time), span)))
    .sort((one, other) => timeSpan(one)[0] - timeSpan(other)[0])
}

export const visitsWithin = (times: readonly TeamTime[], hours: readonly EmployeeHours[]) =>
  timeWithin(times, hours).filter(({ appointment_ids, booking_ids }) => appointment_ids?.length || booking_ids?.length)

async function visitLine({ appointment_ids, date, start_time, start, ...visit }: TeamTime) {
  const [id, ...others] = appointment_ids ?? []
  const client = id && !others.length ? (await readBooking(id).catch(() => null))?.client?.full_name : ''
  const parts = [
    visit.recruiter_label || visit.recruiter,
    date && start_time ? formatDateTime(`${date}T${start_time}`, 'UTC') : formatDateTime(start),
    client || visit.candidate_name,
    id ? visit.service_name : 'Interview',
    others.length > 0 && countOf(others.length + 1, 'client'),
  ]
  return parts.filter(Boolean).join(' • ')
}

const MOST_LISTED = 12

export async function visitLines(visits: readonly TeamTime[]) {
  const more = visits.length - MOST_LISTED
  const lines = await Promise.all(visits.slice(0, MOST_LISTED).map(visitLine))
  return [
    ...lines,
    ...(more > 0 ? [`and ${more} more.`] : []),
    'They stay booked: move them, or give them to somebody else.',
  ]
}

/** What to say of the visits that lie in coming hours which nobody will work; empty for none. */
export async function visitsDuring(times: readonly TeamTime[], hours: readonly EmployeeHours[], during: string) {
  const visits = visitsWithin(times, hours)
  return visits.length ? [`These visits are booked during ${during}:`, ...(await visitLines(visits))] : []
}

/** The same, with the hours that clients can still book, whatever becomes of the shifts. */
async function leftBehind(times: readonly TeamTime[], hours: readonly EmployeeHours[], during: string) {
  const isOpen = timeWithin(times, hours).some(({ booked }) => !booked)
  return [
    ...(await visitsDuring(times, hours, during)),
    ...(isOpen ? ['Hours that clients can book stay open: close them under “Available Slots”.'] : []),
  ]
}

/** For a dialog that asks before hours go. */
export function useLeftBehind(hours: readonly EmployeeHours[], during: string): string[] {
  const { data, isError } = useQuery({
    queryKey: ['left-behind', hours],
    queryFn: async ({ client }) => leftBehind(await client.fetchQuery(teamTimeQuery), hours, during),
  })
  if (data) return data
  return [
    isError ? `It could not be checked whether visits are booked during ${during}.` : 'Looking for booked visits…',
  ]
}
