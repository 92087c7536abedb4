/*
 * Reads the log of exports to accounting systems, narrowed by a filter whose blank form is also
 * its starting state.
 */
import { apiClient } from '@/core/http/apiClient'

/** One export to an accounting system. */
export interface IntegrationActivityEntry {
  id: number
  created_at: string
  provider: string
  object_type: string
  status: string
  external_id?: string | null
  triggered_by?: { name?: string | null } | null
  error_message?: string | null
}

/** An empty value means all. */
export const unfilteredActivity = { provider: '', object_type: '', status: '', start_date: '', end_date: '' }
export type ActivityFilter = typeof unfilteredActivity

/**
 * Takes the whole filter, blanks included. A null body, or one without `results`, counts as an
 * empty list.
 */
export async function listIntegrationActivity(params: ActivityFilter & { limit: number }) {
  const { data } = await apiClient.get<{ results?: IntegrationActivityEntry[] } | null>('/integrations/activity', {
    params,
  })
  return data?.results ?? []
}
