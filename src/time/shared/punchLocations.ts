// Where a punch was made: the location that is captured with it, and the manager's list of these.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { toList } from '@/core/toList'
import { allTimeEntryQueries, type TimeEntryParams } from './timeEntriesApi'
import type { TimeEntryEmployee } from './timeEntry'
import type { PunchLocationMode } from './timeTrackingPolicy'

export interface PunchLocation {
  /**
   * The one required field: a punch without coordinates can still say why, as in `denied` or
   * `timeout`.
   */
  permission_state: 'granted' | 'weak_accuracy' | 'prompt' | 'denied' | 'unavailable' | 'timeout' | 'unsupported'
  lat?: number
  lng?: number
  accuracy_m?: number
  captured_at?: string
  capture_delay_ms?: number
}

/** The body of a punch; empty while the policy asks for no location. */
export interface LocationEvidence {
  location?: PunchLocation
}

/**
 * `Partial` makes even `permission_state` optional, so readers of a stored location must cope with
 * any field being absent.
 */
export interface StoredPunchLocation extends Partial<PunchLocation> {
  has_location?: boolean
}

export interface PunchLocationRow {
  shift_id: number
  employee?: TimeEntryEmployee | null
  date?: string
  timezone?: string | null
  clock_in?: string | null
  clock_out?: string | null
  /**
   * Clock-in and clock-out each carry their own location, and either can be missing without the
   * other.
   */
  clock_in_location?: StoredPunchLocation | null
  clock_out_location?: StoredPunchLocation | null
}

export interface PunchLocationList {
  items: PunchLocationRow[]
  summary: { with_location?: number; missing_location?: number; permission_denied?: number } | null
  policy: { punch_location_mode?: PunchLocationMode } | null
}

async function listPunchLocations(params: TimeEntryParams = {}): Promise<PunchLocationList> {
  // The type argument is not checked at run time. `Partial` and `null` make the compiler insist
  // that each key is handled as possibly absent.
  const { data } = await apiClient.get<Partial<PunchLocationList> | null>('/manager/time-entries/locations', { params })
  // Fills the gaps so that callers get all three keys: an empty answer gives null for `summary`
  // and `policy`, and `items` still goes through `toList`.
  return { items: toList(data?.items), summary: data?.summary ?? null, policy: data?.policy ?? null }
}

/**
 * The key starts with that of the time entries, so invalidating `allTimeEntryQueries` also reloads
 * this list. With `params` in the key, each set of filters is cached separately.
 */
export const punchLocationsQuery = (params: TimeEntryParams) =>
  queryOptions({
    queryKey: [...allTimeEntryQueries.queryKey, 'locations', params],
    queryFn: () => listPunchLocations(params),
  })
