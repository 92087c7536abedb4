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
export const listMyGoogleCalendars = async () =>
  (await get<{ calendars: GoogleCalendar[] }>('calendars')).calendars ?? []
export const connectMyGoogleCalendar = () => post<{ url: string }>('connect')
export const disconnectMyGoogleCalendar = () => post('disconnect')
export const saveMyGoogleCalendarSettings = (choice: CalendarChoice) => post('settings', choice)
export const testMyGoogleCalendar = () => post<CalendarTestAnswer>('test')
