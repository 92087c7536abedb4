// The manager's requests on time entries: the list with its roster, an employee's history, and the decisions.
import { queryOptions } from '@tanstack/react-query'
import { addDays } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import type { RosterEntry, TimeEntry, TimeHistory } from './timeEntry'

/** Sent as given: leave a key undefined for "all". */
export interface TimeEntryParams {
  start_date?: string
  end_date?: string
  recruiter_id?: number | string
  department_id?: number | string
  status?: string
}

export interface TimeEntryList {
  time_entries: TimeEntry[]
  roster: RosterEntry[]
}

export interface PunchCorrection {
  /** Wall-clock texts of the entry's zone, without an offset; a punch that is left out stays as it is. */
  clock_in?: string
  /** Null takes the clock-out back. */
  clock_out?: string | null
  manager_note: string
}

export interface BreakAdjustment {
  shift_ids: TimeEntry['id'][]
  template_id?: number
  break_minutes?: number
  break_paid: boolean
}

const ENTRIES = '/manager/time-entries'
const entry = (id: TimeEntry['id']) => `${ENTRIES}/${pathSegment(id)}`

export async function listTimeEntries(params: TimeEntryParams = {}): Promise<TimeEntryList> {
  const { data } = await apiClient.get<Partial<TimeEntryList> | null>(ENTRIES, { params })
  return { time_entries: toList(data?.time_entries), roster: toList(data?.roster) }
}

async function getTimeEntryHistory(params: TimeEntryParams = {}): Promise<TimeHistory> {
  const { data } = await apiClient.get<Partial<TimeHistory> | null>(`${ENTRIES}/history`, { params })
  return { entries: toList(data?.entries), summary: data?.summary ?? null }
}

export const getTimeEntryHistoryPdf = ({ status, ...params }: TimeEntryParams) =>
  apiClient.get<Blob>(`${ENTRIES}/history`, { params: { ...params, format: 'pdf', status }, responseType: 'blob' })

/** Every loaded list, history, attestation list and location list, for `invalidates`. */
export const allTimeEntryQueries = { queryKey: ['time-entries'] }

export const timeEntriesQuery = (params: TimeEntryParams) =>
  queryOptions({ queryKey: [...allTimeEntryQueries.queryKey, 'list', params], queryFn: () => listTimeEntries(params) })

/** From here on one long list arrives sooner than many short ones. */
const MANY_PEOPLE = 30

/** What the people of these entries have recorded by now. Nights reach into the next day, and so does a forgotten clock-out. */
export async function entriesAround(entries: readonly TimeEntry[]): Promise<TimeEntry[]> {
  const dates = entries.flatMap(({ date }) => date ?? []).sort()
  const [first, last] = [dates[0], dates.at(-1)]
  const days = { start_date: first && addDays(first, -1), end_date: last && addDays(last, 1) }
  const people = [...new Set(entries.map(({ recruiter_id }) => recruiter_id))]
  const scopes = people.length < MANY_PEOPLE ? people : [undefined]
  const lists = await Promise.all(scopes.map((recruiter_id) => listTimeEntries({ ...days, recruiter_id })))
  return lists.flatMap(({ time_entries }) => time_entries)
}

/** Loaded entries as they are stored by now, whatever the page's filters show. */
export async function storedEntries(loaded: readonly TimeEntry[]): Promise<TimeEntry[]> {
  const ids = new Set(loaded.map(({ id }) => id))
  return (await entriesAround(loaded)).filter(({ id }) => ids.has(id))
}

export const timeEntryHistoryQuery = (params: TimeEntryParams) =>
  queryOptions({
    queryKey: [...allTimeEntryQueries.queryKey, 'history', params],
    queryFn: () => getTimeEntryHistory(params),
  })

export const approveTimeEntry = (id: TimeEntry['id']) => bodyOf(apiClient.post(`${entry(id)}/approve`, {}))

export const rejectTimeEntry = (id: TimeEntry['id'], payload: { reason?: string } = {}) =>
  bodyOf(apiClient.post(`${entry(id)}/reject`, payload))

export const correctPunch = (id: TimeEntry['id'], correction: PunchCorrection) =>
  bodyOf(apiClient.post(`${entry(id)}/correct-punch`, correction))

export const forceClockOut = (id: TimeEntry['id']) => bodyOf(apiClient.post(`${entry(id)}/force-clock-out`, {}))

export const deleteTimeEntry = (id: TimeEntry['id']) => bodyOf(apiClient.delete(entry(id)))

export const bulkAdjustTimeEntries = (adjustment: BreakAdjustment) =>
  bodyOf(apiClient.post(`${ENTRIES}/bulk-adjust`, adjustment))
