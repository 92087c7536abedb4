/*
 * Wraps the server's Google Calendar endpoints in typed functions, all built on one `get` and
 * `post` pair bound to a single path. The two list readers unwrap the server's envelope, so that
 * callers receive a plain array. Calls that take an owner name the employee by `recruiter_id`, and
 * the two helpers at the end match such ids against the connections that a status answer lists.
 */
import {
  type CalendarTestAnswer,
  calendarRequests,
  type GoogleCalendar,
  type GoogleCalendarConnection,
} from '../shared/calendarConnection'

/** Its own connection fields describe the employee whom `recruiter_id` names. */
export interface GoogleCalendarStatus extends GoogleCalendarConnection {
  /** The server has Google credentials. */
  configured?: boolean
  employees?: { id: number; name?: string; email?: string }[]
  connections?: GoogleCalendarConnection[]
  current_user_id?: number | null
  permissions?: { can_manage_integrations?: boolean }
}

export interface GoogleCalendarActivityItem {
  id: number
  status: string
  operation: string
  object_type: string
  object_id?: number | string | null
  message?: string | null
  created_at?: string | null
}

interface Owner {
  recruiter_id?: number
}

const { get, post } = calendarRequests('/integrations/google-calendar')

export const getGoogleCalendarStatus = (owner: Owner) => get<GoogleCalendarStatus>('status', { ...owner })

/**
 * An answer without `calendars` becomes an empty list, so callers need no check before going
 * through it.
 */
export const listGoogleCalendars = async (owner: Owner) =>
  (await get<{ calendars: GoogleCalendar[] }>('calendars', { ...owner })).calendars ?? []

export const listGoogleCalendarActivity = async (params: { limit: number }) =>
  (await get<{ items: GoogleCalendarActivityItem[] }>('activity', params)).items ?? []

export const connectGoogleCalendar = (owner: Owner) => post<{ url: string }>('connect', owner)
export const disconnectGoogleCalendar = (owner: Owner) => post('disconnect', owner)
export const saveGoogleCalendarSettings = (changes: GoogleCalendarConnection) => post('settings', changes)
export const testGoogleCalendar = (owner: Owner) => post<CalendarTestAnswer>('test', owner)
export const retryGoogleCalendarSync = () => post<{ summary: { synced?: number; failed?: number } }>('retry')

/** Ids are compared as texts: the back end sends them either way. */
export const isSameId = (one: unknown, other: unknown) => String(one ?? '') === String(other ?? '')

/**
 * Gives undefined when the status lists no connections or none for this id. `isSameId` turns a
 * missing id into an empty text, so an absent `id` matches an entry that has no `recruiter_id`
 * either.
 */
export const listedConnection = ({ connections }: GoogleCalendarStatus, id: unknown) =>
  connections?.find(({ recruiter_id }) => isSameId(recruiter_id, id))
