/*
 * Gathers all that the Google Calendar settings panel shows and does into one hook. The status
 * query comes first and settles which employee is being looked at; the calendar list and the
 * activity then follow for that owner. The actions go through `run` from `useCalendarStep`, each
 * with its own failure text, and the panel reads the outcome from `notice` and `isBusy`.
 */
import { useIsFetching, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { calendarConnectionTexts } from '@/core/i18n/resources/en/settings.calendarConnection'
import { googleCalendarTexts } from '@/core/i18n/resources/en/settings.googleCalendar'
import { fill, useTexts } from '@/core/i18n/useTexts'
import type { GoogleCalendarConnection } from '../shared/calendarConnection'
import { connectStep, disconnectStep, useCalendarStep } from '../shared/useCalendarStep'
import {
  connectGoogleCalendar,
  disconnectGoogleCalendar,
  getGoogleCalendarStatus,
  isSameId,
  listedConnection,
  listGoogleCalendarActivity,
  listGoogleCalendars,
  retryGoogleCalendarSync,
  saveGoogleCalendarSettings,
  testGoogleCalendar,
} from './googleCalendarApi'

/**
 * Starts the keys of the status and activity queries, so that both are counted and invalidated
 * together. The calendar list has a key of its own outside this prefix.
 */
const queryKey = ['google-calendar']

/** The staff's connections, and the employee whose connection is being looked at. */
function useCalendarOwner() {
  // Stays undefined until the server's answer names an employee or the user picks one.
  const [chosenId, chooseOwner] = useState<number>()
  const statusQuery = useQuery({
    queryKey: [...queryKey, 'status', chosenId],
    queryFn: () => getGoogleCalendarStatus({ recruiter_id: chosenId }),
  })
  // The last answer stays while the next owner's is awaited, and when that fails: it lists everybody's connection.
  const { data: status } = useLastLoaded(statusQuery.data)
  // Set while rendering, so that React renders again at once with the employee the server answered
  // for; `!chosenId` ends the repetition. A missing or null id becomes NaN or 0, both falsy, and
  // chooses nobody.
  if (!chosenId && Number(status?.recruiter_id)) chooseOwner(Number(status?.recruiter_id))

  // Until somebody is chosen, the first listed employee stands in; `|| undefined` keeps NaN and 0
  // from passing as an id.
  const ownerId = chosenId ?? (Number(status?.employees?.[0]?.id) || undefined)
  // The kept answer may still describe the previous owner. Its own connection fields therefore
  // count only when its id matches, and only after the listed connections were searched; otherwise
  // the connection is empty.
  const isOwnersAnswer = isSameId(status?.recruiter_id, ownerId)
  const connection: GoogleCalendarConnection =
    (status && (listedConnection(status, ownerId) ?? (isOwnersAnswer && status))) || {}
  // The flags and times come from the current request, while `data` may be an earlier answer.
  return { status: { ...statusQuery, data: status }, ownerId, chooseOwner, connection }
}

export function useGoogleCalendarSettings() {
  const texts = useTexts(googleCalendarTexts)
  const connectionTexts = useTexts(calendarConnectionTexts)
  const { status, ownerId, chooseOwner, connection } = useCalendarOwner()
  const owner = { recruiter_id: ownerId }
  // Asked after each status and not beside it: an account that was just disconnected has no calendars to list.
  const calendars = useQuery({
    queryKey: ['google-calendar-list', ownerId, status.dataUpdatedAt],
    queryFn: () => listGoogleCalendars(owner),
    enabled: status.dataUpdatedAt > 0 && Boolean(connection.connected),
    // While the same owner's list is asked for again, the former one stays visible. Index 1 of the
    // key is the owner's id, so a list never shows under another employee.
    placeholderData: (listed, earlier) => (earlier?.queryKey[1] === ownerId ? listed : undefined),
  })
  const activity = useQuery({
    queryKey: [...queryKey, 'activity', ownerId],
    queryFn: () => listGoogleCalendarActivity({ limit: 8 }),
    enabled: Boolean(status.data),
  })
  const queryClient = useQueryClient()
  const { run, isBusy, notice } = useCalendarStep(queryKey)

  async function test() {
    const { message, selected_calendar_name } = await testGoogleCalendar(owner)
    return message || fill(texts.verified, { calendar: selected_calendar_name || texts.someCalendar })
  }

  async function retry() {
    const { summary } = await retryGoogleCalendarSync()
    // A missing summary, or a missing count in it, is reported as 0.
    return fill(texts.retried, { synced: summary?.synced ?? 0, failed: summary?.failed ?? 0 })
  }

  return {
    status,
    calendars,
    activity,
    ownerId,
    chooseOwner,
    connection,
    notice,
    isBusy,
    isLoading: useIsFetching({ queryKey }) > 0 || calendars.isFetching,
    isLocked: isBusy || status.data?.permissions?.can_manage_integrations === false,
    isOwnCalendar: isSameId(ownerId, status.data?.current_user_id),
    // Reaches the calendar list indirectly: a fresh status brings a new `dataUpdatedAt`, which is
    // part of that list's key, and so it is asked for again if the account is connected.
    refresh: () => void queryClient.invalidateQueries({ queryKey }),
    connect: () => run(connectStep(() => connectGoogleCalendar(owner), connectionTexts)),
    disconnect: () => run(disconnectStep(() => disconnectGoogleCalendar(owner), connectionTexts)),
    test: () => run({ send: test, failureText: texts.testFailed }),
    retry: () => run({ send: retry, failureText: texts.retryFailed }),
    change: (changes: GoogleCalendarConnection) =>
      run({
        // Sends the owner along with the changed fields only. `changes` is spread last, so a
        // `recruiter_id` in it would win.
        send: () => saveGoogleCalendarSettings({ ...owner, ...changes }).then(() => texts.updated),
        failureText: texts.updateFailed,
      }),
  }
}

export type GoogleCalendarPanel = ReturnType<typeof useGoogleCalendarSettings>
