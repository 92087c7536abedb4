// Who is booked when, as the employee's own slots tell it: clients' visits, interviews, and the hours still open to clients.
import { type QueryClient, useQuery } from '@tanstack/react-query'
import { addDays, formatDateTime } from '@/core/dates/formatDate'
import { startMillis } from '@/core/dates/startMillis'
import { currentUserQuery } from '@/core/session/useCurrentUser'
import { type AvailabilitySlot, listEmployeeAvailability } from '@/scheduling/shared/availabilitySlots'
import { timeOfDay } from '@/scheduling/shared/shiftTimes'
import { type EmployeeHours, overlap, type Span } from './span'

interface Slot extends AvailabilitySlot {
  span: Span
}

/** A zone's day is never more than one off from UTC's. */
const dayAround = (instant: number, days: number) => addDays(new Date(instant).toISOString().slice(0, 10), days)

/** The slots in those of an employee's hours that are still to come. */
export async function slotsWithin(client: QueryClient, [employeeId, [start, end]]: EmployeeHours): Promise<Slot[]> {
  const coming = [Math.max(start, Date.now()), end] as const
  if (!employeeId || coming[0] >= end) return []
  const days = { start_date: dayAround(coming[0], -1), end_date: dayAround(end, 1) }
  const [user, slots] = await Promise.all([
    client.ensureQueryData(currentUserQuery()),
    listEmployeeAvailability(employeeId, days),
  ])
  return slots
    .map((slot) => {
      const instantOf = (time: string) =>
        startMillis(slot.date, timeOfDay(time), slot.timezone || user.company?.timezone || 'UTC')
      return { ...slot, span: [instantOf(slot.start_time), instantOf(slot.end_time)] as const }
    })
    .filter(({ span }) => overlap(span, coming))
}

export const slotsOfAll = async (client: QueryClient, hours: readonly EmployeeHours[]) =>
  (await Promise.all(hours.map((one) => slotsWithin(client, one)))).flat()

const isVisit = ({ booked, created_by_manager }: Slot) => booked && !created_by_manager

export const visitsWithin = async (client: QueryClient, hours: readonly EmployeeHours[]) =>
  (await slotsOfAll(client, hours)).filter(isVisit)

const MOST_LISTED = 12

const THEY_STAY = 'They stay booked: move them, or give them to somebody else.'

export function visitLines(visits: readonly Slot[], advice = THEY_STAY) {
  const more = visits.length - MOST_LISTED
  return [
    ...visits
      .slice(0, MOST_LISTED)
      .map(({ date, start_time }) => formatDateTime(`${date}T${timeOfDay(start_time)}`, 'UTC')),
    ...(more > 0 ? [`and ${more} more.`] : []),
    `${advice} “Available Slots” shows whose they are.`,
  ]
}

export function linesAbout(slots: readonly Slot[], during: string, advice?: string) {
  const visits = slots.filter(isVisit)
  return visits.length ? [`These visits are booked during ${during}:`, ...visitLines(visits, advice)] : []
}

/** What to say of the visits that lie in coming hours which nobody will work; empty for none, or where they may not be read. */
export const visitsDuring = async (
  client: QueryClient,
  hours: readonly EmployeeHours[],
  during: string,
  advice?: string,
) => linesAbout(await slotsOfAll(client, hours).catch(() => []), during, advice)

/** Clients can still book some of these hours, whatever becomes of the shift. */
export const openLines = (slots: readonly Slot[]) =>
  slots.some(({ booked }) => !booked)
    ? ['Hours that clients can book stay open: close them under “Available Slots”.']
    : []

/** For a dialog that asks before a shift goes: also the hours that clients can still book, whatever becomes of it. */
export function useLeftBehind(hours: EmployeeHours, during: string): string[] {
  const { data, isError } = useQuery({
    queryKey: ['left-behind', hours],
    queryFn: ({ client }) => slotsWithin(client, hours),
  })
  if (data) return [...linesAbout(data, during), ...openLines(data)]
  return [
    isError ? `It could not be checked whether visits are booked during ${during}.` : 'Looking for booked visits…',
  ]
}
