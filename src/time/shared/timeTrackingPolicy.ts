// The company's clock-in policy, at its two addresses: the settings' own and the one that the shift page reads.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'

export type PunchLocationMode = 'off' | 'optional'

export interface TimeTrackingPolicy {
  enable_time_tracking: boolean
  require_manager_approval: boolean
  enable_shift_attestations: boolean
  require_injury_free_attestation: boolean
  punch_location_mode: PunchLocationMode
  allow_early_clock_in_minutes: number
  allow_late_clock_in_minutes: number
  allow_late_clock_out_minutes: number
  attestation_early_clock_out_threshold_minutes: number
  rounding_minutes: number
  unpaid_break_minutes_over_6h: number
}

/** An answer may lack any key. */
export type StoredTimeTrackingPolicy = Partial<TimeTrackingPolicy>

/**
 * The settings may come wrapped under a policy key or lie flat in the answer itself, so both
 * shapes are allowed for here.
 */
interface PolicyAnswer extends StoredTimeTrackingPolicy {
  policy?: StoredTimeTrackingPolicy | null
}

const SETTINGS = '/admin/time-tracking-settings'

export async function getTimeTrackingPolicy(): Promise<StoredTimeTrackingPolicy> {
  const { data } = await apiClient.get<PolicyAnswer | null>(SETTINGS)
  // A wrapped policy wins over a flat one, and a null body ends as {}, so callers get an object to
  // read keys from.
  return data?.policy || data || {}
}

export const saveTimeTrackingPolicy = (policy: TimeTrackingPolicy) => bodyOf(apiClient.post(SETTINGS, policy))

export const timeTrackingPolicyQuery = queryOptions({
  queryKey: ['time-tracking-policy'],
  queryFn: getTimeTrackingPolicy,
})

async function getManagerTimeTrackingPolicy(): Promise<StoredTimeTrackingPolicy | null> {
  const { data } = await apiClient.get<PolicyAnswer | null>('/manager/time-tracking-policy')
  // Only the wrapped shape counts here. A flat or null answer gives null and not undefined, which
  // TanStack Query refuses as a query's data.
  return data?.policy ?? null
}

/**
 * The key begins with the settings' key. TanStack Query matches keys by prefix, so invalidating
 * ['time-tracking-policy'] marks this entry stale as well.
 */
export const managerTimeTrackingPolicyQuery = queryOptions({
  queryKey: [...timeTrackingPolicyQuery.queryKey, 'manager'],
  queryFn: getManagerTimeTrackingPolicy,
})
