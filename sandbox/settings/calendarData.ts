import type { GoogleCalendarActivityItem } from '@/settings/google_calendar/googleCalendarApi'
import type { GoogleCalendar, GoogleCalendarConnection } from '@/settings/shared/calendarConnection'
import type { StaffMember } from '../business/staff'
import type { Backend } from '../core/backend'
import type { OfTenant } from '../core/store'
import { dayOf, daysLater, zoneDay } from '../core/zoneDay'

/** An employee's connected account. Its row has the staff record's id. */
export interface CalendarConnection
  extends OfTenant,
    Required<Omit<GoogleCalendarConnection, 'recruiter_id' | 'connected' | 'failed_sync_count'>> {
  /** Bookings up to this one have been dealt with. */
  last_booking_id: number
  failed_booking_ids: number[]
}

/** A visit to the consent page that has not ended yet. */
export interface CalendarConsent extends OfTenant {
  token: string
  recruiter_id: number
  return_to: string
}

declare module '../core/store' {
  interface Tables {
    calendar_connections: CalendarConnection
    calendar_consents: CalendarConsent
    calendar_activity: OfTenant & GoogleCalendarActivityItem
  }
}

/** Writing to this one fails, so that failures and retries can be tried. */
export const READ_ONLY_CALENDAR = 'holidays'
export const READ_ONLY_ERROR = 'The selected calendar is read-only.'

/** What every account of the calendar service has. */
export const calendars = [
  { id: 'primary', summary: 'Personal', primary: true },
  { id: 'appointments', summary: 'Appointments' },
  { id: READ_ONLY_CALENDAR, summary: 'Public holidays' },
] satisfies GoogleCalendar[]

export function logCalendarEvent(
  { store, now }: Backend,
  { company_id }: OfTenant,
  event: Omit<GoogleCalendarActivityItem, 'id'>,
) {
  store.table('calendar_activity').insert({ company_id, created_at: now().toISO(), ...event })
}

const bookingsAfter = ({ store }: Backend, providerId: number, lastId: number) =>
  store.table('bookings').list(({ id, provider_id }) => id > lastId && provider_id === providerId)

export function connectCalendar(backend: Backend, member: StaffMember, fields?: Partial<CalendarConnection>) {
  const connection = backend.store.table('calendar_connections').insert({
    id: member.id,
    company_id: member.company_id,
    provider_email: `${member.first_name.toLowerCase()}@calendar.test`,
    selected_calendar_id: 'primary',
    selected_calendar_name: 'Personal',
    sync_enabled: true,
    busy_blocking_enabled: false,
    last_synced_at: null,
    last_error: null,
    last_booking_id: bookingsAfter(backend, member.id, 0).at(-1)?.id ?? 0,
    failed_booking_ids: [],
    ...fields,
  })
  logCalendarEvent(backend, member, {
    status: 'success',
    operation: 'connect',
    object_type: 'employee',
    object_id: member.id,
  })
  return connection
}

/** Writes these bookings into the selected calendar; returns those that failed. */
export function writeBookings(backend: Backend, connection: CalendarConnection, bookingIds: number[]): number[] {
  const isRefused = connection.selected_calendar_id === READ_ONLY_CALENDAR
  const outcome = isRefused
    ? { status: 'failed', message: READ_ONLY_ERROR }
    : { status: 'success', message: `Written to ${connection.selected_calendar_name}.` }
  for (const object_id of bookingIds)
    logCalendarEvent(backend, connection, { ...outcome, operation: 'upsert', object_type: 'booking', object_id })
  const others = connection.failed_booking_ids.filter((id) => !bookingIds.includes(id))
  const failed = isRefused ? bookingIds : []
  backend.store.table('calendar_connections').update(connection.id, {
    failed_booking_ids: [...others, ...failed],
    last_error: isRefused ? READ_ONLY_ERROR : null,
    ...(!isRefused && { last_synced_at: backend.now().toISO() }),
  })
  return failed
}

/** Catches up with the bookings made since anybody last looked. */
export function syncNewBookings(backend: Backend, companyId: number) {
  const connections = backend.store.table('calendar_connections')
  for (const connection of connections.list(({ company_id }) => company_id === companyId)) {
    const ids = bookingsAfter(backend, connection.id, connection.last_booking_id).map(({ id }) => id)
    if (!ids.length) continue
    connections.update(connection.id, { last_booking_id: Math.max(...ids) })
    if (connection.sync_enabled) writeBookings(backend, connection, ids)
  }
}

/** Every account of the calendar service is busy over lunch; that counts where busy times block bookings. */
export function calendarBusyTimes({ store }: Backend, { id, timezone }: StaffMember, from: number, until: number) {
  const times: { from: number; until: number; source: string }[] = []
  if (!store.table('calendar_connections').get(id)?.busy_blocking_enabled) return times
  for (let day = dayOf(from, timezone); day.start < until; day = zoneDay(daysLater(day.date, 1), timezone))
    times.push({ from: day.at('12:00'), until: day.at('13:00'), source: 'calendar' })
  return times
}
