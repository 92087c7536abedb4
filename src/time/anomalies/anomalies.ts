// The back end's findings about unusual punches: the records, their request, and their chips.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { toList } from '@/core/toList'
import type { ChipFacts } from '@/core/ui/Chips'
import { allTimeEntryQueries, type TimeEntryParams } from '../shared/timeEntriesApi'

/**
 * The back end's own names, used as keys in `counts` and `flags`.
 */
export type AnomalyFlag = 'device_new' | 'location_new' | 'multi_ip_same_day' | 'outside_trusted'
/**
 * A flag may be missing; readers take that as 0.
 */
export type AnomalyCounts = Partial<Record<AnomalyFlag, number>>

interface RiskyDay {
  date: string
  count?: number
  avg_risk?: number | null
}

/**
 * With every field optional, `{}` is a valid summary, which the query relies on when the answer
 * has none.
 */
export interface AnomalySummary {
  total_events?: number
  total_shifts?: number
  anomaly_percent?: number
  counts?: AnomalyCounts | null
  top_days?: RiskyDay[] | null
}

export interface AnomalyOffender {
  /**
   * Serves as the row key of the offenders' table, so an employee may appear only once in a
   * report.
   */
  recruiter_id: number
  employee_name?: string
  avatar?: string
  counts?: AnomalyCounts | null
  max_risk?: number
  last_anomaly_at?: string | null
  last_ip?: string | null
  last_device?: string | null
}

export interface PunchDevice {
  display?: string
  fingerprint?: string
}

export interface AnomalyEvent {
  id: number
  date?: string
  employee_name?: string
  clock_in?: string | null
  clock_out?: string | null
  risk_score?: number
  /**
   * Keyed by any string rather than `AnomalyFlag`, so a flag that this code does not know still
   * gets a chip. A false entry counts as not set.
   */
  flags?: Record<string, boolean> | null
  device_in?: PunchDevice | null
  device_out?: PunchDevice | null
  clock_in_ip?: string | null
  clock_out_ip?: string | null
}

/**
 * What the query hands out: all three parts are present, though the answer itself may lack them.
 */
export interface AnomalyReport {
  summary: AnomalySummary
  offenders: AnomalyOffender[]
  events: AnomalyEvent[]
}

export const anomaliesQuery = (
  { start_date, end_date, department_id, recruiter_id }: TimeEntryParams,
  type: string,
) => {
  // One object serves both the key and the request, so whatever changes the request also changes
  // the cache entry.
  const params = { start_date, end_date, type, department_id, recruiter_id }
  // The key begins with that of all time entry queries, so invalidating those by prefix reloads
  // this report too.
  return queryOptions({
    queryKey: [...allTimeEntryQueries.queryKey, 'anomalies', params],
    // An answer of null, or one with parts missing, becomes an empty report, so the page needs no
    // checks of its own for them.
    async queryFn(): Promise<AnomalyReport> {
      const { data } = await apiClient.get<Partial<AnomalyReport> | null>('/manager/time-entries/anomalies', { params })
      return { summary: data?.summary ?? {}, offenders: toList(data?.offenders), events: toList(data?.events) }
    },
  })
}

/** `type` is how the request asks for the flag. */
export const anomalySignals = [
  { flag: 'device_new', type: 'device', label: 'New device', color: 'primary' },
  { flag: 'location_new', type: 'location', label: 'New location', color: 'primary' },
  { flag: 'multi_ip_same_day', type: 'multi_ip', label: 'Multi-IP same day', color: 'warning' },
  { flag: 'outside_trusted', type: 'outside_trusted', label: 'Outside trusted IP', color: 'error' },
] as const

/**
 * Chips follow the order of the keys in `flags`. For example, `{ device_new: true,
 * outside_trusted: false, other: true }` gives "New device" and "other".
 */
export const anomalyFlagChips = (flags: AnomalyEvent['flags']): ChipFacts[] =>
  Object.entries(flags ?? {})
    .filter(([, isSet]) => isSet)
    .map(([key]) => {
      // An unknown flag finds no signal and shows its raw key in the primary colour.
      const signal = anomalySignals.find(({ flag }) => flag === key)
      return { label: signal?.label ?? key, color: signal?.color ?? 'primary' }
    })

/**
 * Both limits belong to the higher level: 60 is an error, 59 and 30 are warnings, 29 is a success.
 */
const HIGH_RISK = 60
const MEDIUM_RISK = 30

/**
 * A missing score counts as 0, and so shows a "0" in the success colour.
 */
export function riskScoreChip(score?: number | null): ChipFacts {
  const risk = score ?? 0
  if (risk >= HIGH_RISK) return { label: String(risk), color: 'error' }
  return { label: String(risk), color: risk >= MEDIUM_RISK ? 'warning' : 'success' }
}
