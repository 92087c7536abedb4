import { apiClient } from '@/core/http/apiClient'

/** One employee's connection to their Google account. */
export interface GoogleCalendarConnection {
  recruiter_id?: number | null
  connected?: boolean
  provider_email?: string | null
  /** The calendar that bookings are written to. */
  selected_calendar_id?: string | null
  selected_calendar_name?: string | null
  sync_enabled?: boolean
  /** Times that Google reports busy are hidden from the employee's public availability. */
  busy_blocking_enabled?: boolean
  last_synced_at?: string | null
  last_error?: string | null
  failed_sync_count?: number
}

export interface GoogleCalendar {
  id: string
  summary?: string | null
  primary?: boolean
}

export type CalendarChoice = Pick<GoogleCalendarConnection, 'selected_calendar_id' | 'selected_calendar_name'>

export interface CalendarTestAnswer extends CalendarChoice {
  message?: string | null
}

/** The requests under one prefix: the company's and the employee's own are the same but for that. */
export const calendarRequests = (prefix: string) => ({
  get: async <Answer extends object>(
    name: string,
    params?: Record<string, number | undefined>,
  ): Promise<Partial<Answer>> => (await apiClient.get<Answer | null>(`${prefix}/${name}`, { params })).data || {},
  post: async <Answer extends object>(name: string, body: object = {}): Promise<Partial<Answer>> =>
    (await apiClient.post<Answer | null>(`${prefix}/${name}`, body)).data || {},
})
