/*
 * Wraps the back end's requests for the employee's own Google Calendar connection. One shared
 * prefix serves them all, so 'status' asks for /employee/integrations/google-calendar/status.
 */
import { isSafeLink } from '@/core/safety/links'
import {
  type CalendarChoice,
  type CalendarTestAnswer,
  calendarRequests,
  type GoogleCalendar,
  type GoogleCalendarConnection,
} from '@/settings/shared/calendarConnection'

export interface MyGoogleCalendarStatus extends GoogleCalendarConnection {
  /** The company has Google Calendar set up. */
  configured?: boolean
}

const { get, post } = calendarRequests('/employee/integrations/google-calendar')

export const getMyGoogleCalendarStatus = () => get<MyGoogleCalendarStatus>('status')
/**
 * An answer without calendars becomes an empty list.
 */
export const listMyGoogleCalendars = async () =>
  (await get<{ calendars: GoogleCalendar[] }>('calendars')).calendars ?? []
export const disconnectMyGoogleCalendar = () => post('disconnect')
export const saveMyGoogleCalendarSettings = (choice: CalendarChoice) => post('settings', choice)
export const testMyGoogleCalendar = () => post<CalendarTestAnswer>('test')

export async function connectMyGoogleCalendar() {
  const { url } = await post<{ url: string }>('connect')
  // The browser is sent to this address, so it is checked before it is returned. A missing url
  // ends here too.
  if (!isSafeLink(url)) throw new Error('The back end named no consent page.')
  return { url }
}
