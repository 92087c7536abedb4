/*
 * Joins the connection status, the list of calendars and four write actions into one object for
 * the calendar settings. The status is asked first: its answer enables the list, and its time of
 * arrival is part of the list's key, so a fresh status brings a fresh list. The writes share one
 * step runner, which also supplies the busy flag and the notice.
 */
import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query'
import type { CalendarChoice } from '@/settings/shared/calendarConnection'
import { connectStep, disconnectStep, useCalendarStep } from '@/settings/shared/useCalendarStep'
import {
  connectMyGoogleCalendar,
  disconnectMyGoogleCalendar,
  getMyGoogleCalendarStatus,
  listMyGoogleCalendars,
  saveMyGoogleCalendarSettings,
  testMyGoogleCalendar,
} from './myGoogleCalendarApi'

const queryKey = ['my-google-calendar']

export function useMyGoogleCalendar() {
  const queryClient = useQueryClient()
  const status = useQuery({ queryKey: [...queryKey, 'status'], queryFn: getMyGoogleCalendarStatus })
  const calendars = useQuery({
    // Asked after each status and not beside it, since a connection that has just ended has no calendars.
    queryKey: ['my-google-calendars', status.dataUpdatedAt],
    placeholderData: keepPreviousData,
    queryFn: listMyGoogleCalendars,
    enabled: Boolean(status.data?.connected),
  })
  const { run, isBusy, notice } = useCalendarStep(queryKey)

  return {
    status,
    calendars,
    isBusy,
    notice,
    // The key is a prefix that matches the status query but not the list. The list still follows,
    // because the refetched status has a new dataUpdatedAt and so gives the list a new key.
    refresh: () => void queryClient.invalidateQueries({ queryKey }),
    connect: () => run(connectStep(connectMyGoogleCalendar)),
    disconnect: () => run(disconnectStep(disconnectMyGoogleCalendar)),
    test: () =>
      run({
        send: async () => (await testMyGoogleCalendar()).message || 'Google Calendar access verified.',
        failureText: 'Unable to verify Google Calendar access.',
      }),
    choose: (choice: CalendarChoice) =>
      run({
        send: () => saveMyGoogleCalendarSettings(choice).then(() => 'Selected calendar updated.'),
        failureText: 'Unable to update selected calendar.',
      }),
  }
}
