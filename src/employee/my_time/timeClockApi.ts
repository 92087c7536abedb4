// The employee's own clock: punches, breaks, attestations, the week's summary and the time history.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { keptFresh } from '@/core/http/keptFresh'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import type { ShiftAttestation } from '@/time/shared/attestations'
import type { LocationEvidence } from '@/time/shared/punchLocations'
import type { TimeHistory } from '@/time/shared/timeEntry'
import type { PunchLocationMode } from '@/time/shared/timeTrackingPolicy'

/**
 * The shared answer of the punches, the breaks and both attestation calls, so a caller can handle
 * follow-up questions in one way whichever step raised them.
 */
export interface ClockAnswer {
  /** The questions that the employee now has to answer. */
  pending_attestations?: ShiftAttestation[]
}

export interface AttestationAnswer {
  response_value: string
  comment: string
}

/** The current week. */
export interface TimeSummary {
  /**
   * Each level is optional, so readers have to allow for a missing group as well as for a missing
   * number within it.
   */
  policy?: {
    target_weekly_hours?: number | null
    required_break_minutes?: number | null
    punch_location_mode?: PunchLocationMode
  }
  hours?: { worked?: number; overtime?: number }
  breaks?: { taken?: number; missed?: number; minutes?: number }
  shifts?: { count?: number }
}

interface MyTimeHistoryParams {
  start_date?: string
  end_date?: string
  /** Undefined for all. */
  status?: string
}

/** A connection that never answers must not keep the clock's buttons waiting for good. */
export const withDeadline = () => ({ signal: AbortSignal.timeout(20_000) })

/** A punch that was on its way when the page was closed or reloaded still arrives. */
const onItsWay = () => ({ ...withDeadline(), keepalive: true })

/**
 * The common start of the paths for punches, breaks and pending attestations; the id goes through
 * pathSegment before it becomes part of the address.
 */
const shift = (id: number) => `/employee/shifts/${pathSegment(id)}`

/**
 * Without evidence an empty object is posted, so the punch does not depend on a location being
 * known. The request may outlive the page, yet is still given up after 20 seconds.
 */
export const clockIn = (shiftId: number, evidence: LocationEvidence = {}) =>
  bodyOf(apiClient.post<ClockAnswer>(`${shift(shiftId)}/clock-in`, evidence, onItsWay()))

export const clockOut = (shiftId: number, evidence: LocationEvidence = {}) =>
  bodyOf(apiClient.post<ClockAnswer>(`${shift(shiftId)}/clock-out`, evidence, onItsWay()))

/**
 * Unlike the punches, a break request has the deadline but no keepalive, so leaving the page may
 * cut it off.
 */
export const startBreak = (shiftId: number) =>
  bodyOf(apiClient.post<ClockAnswer>(`${shift(shiftId)}/break-start`, {}, withDeadline()))

export const endBreak = (shiftId: number) =>
  bodyOf(apiClient.post<ClockAnswer>(`${shift(shiftId)}/break-end`, {}, withDeadline()))

export const getPendingAttestations = (shiftId: number) =>
  bodyOf(apiClient.get<ClockAnswer>(`${shift(shiftId)}/attestations/pending`))

/**
 * The id is that of the attestation, not of the shift. The body may be null, so callers cannot
 * count on pending_attestations being there.
 */
export const submitShiftAttestation = (id: number, answer: AttestationAnswer) =>
  bodyOf(apiClient.post<ClockAnswer | null>(`/employee/shift-attestations/${pathSegment(id)}/submit`, answer))

const getMyTimeSummary = () => bodyOf(apiClient.get<TimeSummary>('/employee/time-summary', withDeadline()))

/**
 * Fills the gaps of a partial or null body: the entries go through toList and a missing summary
 * becomes null, so readers of the query get both fields.
 */
async function getMyTimeHistory(params: MyTimeHistoryParams = {}): Promise<TimeHistory> {
  const { data } = await apiClient.get<Partial<TimeHistory> | null>('/employee/time-history', { params })
  return { entries: toList(data?.entries), summary: data?.summary ?? null }
}

/**
 * Uses the same address as the history, with format=csv added to the filters. The answer is read
 * as a Blob, which keeps the file out of JSON parsing, and it is fetched on demand rather than
 * through a cached query.
 */
export const getMyTimeHistoryCsv = (params: MyTimeHistoryParams) =>
  bodyOf(apiClient.get<Blob>('/employee/time-history', { params: { ...params, format: 'csv' }, responseType: 'blob' }))

/** All the queries below, for `invalidates`. */
export const allMyTimeQueries = { queryKey: ['my-time'] }

export const myTimeSummaryQuery = queryOptions({
  queryKey: [...allMyTimeQueries.queryKey, 'summary'],
  queryFn: getMyTimeSummary,
  ...keptFresh,
})

/**
 * The filters are part of the key, so each combination has its own cache entry, and all of them
 * fall under the my-time prefix.
 */
export const myTimeHistoryQuery = (params: MyTimeHistoryParams) =>
  queryOptions({
    queryKey: [...allMyTimeQueries.queryKey, 'history', params],
    // Wrapped in a function because React Query calls queryFn with its own context object, which
    // would otherwise be taken for the filters.
    queryFn: () => getMyTimeHistory(params),
    ...keptFresh,
  })
