/*
 * Defines the shared query for booked interviews, its row type and its failure words. Callers that
 * use the same options share one cache entry.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'

/** A booked interview; all of it is shown as it is sent. */
export interface RecentBooking {
  id: number
  candidate_name?: string
  candidate_email?: string
  candidate_position?: string
  date?: string
  start_time?: string
  end_time?: string
  recruiter?: string
  meeting_link?: string | null
}

export const recentBookingsQuery = queryOptions({
  queryKey: ['recent-bookings'],
  async queryFn() {
    const { data } = await apiClient.get<{ recent_bookings?: RecentBooking[] } | null>('/manager/activity-feed')
    // A null body, a missing field or anything but an array becomes an empty list, so a successful
    // query always gives rows to count.
    return Array.isArray(data?.recent_bookings) ? data.recent_bookings : []
  },
})

export const FEED_FAILURE = 'Failed to load activity feed.'
