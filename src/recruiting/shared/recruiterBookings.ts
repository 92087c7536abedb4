/*
 * Fetches an employee's interviews from the `recent_bookings` field of the statistics answer and
 * offers them as a cached query.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'

/** An interview, on the business's clock. */
export interface RecruiterBooking {
  candidate_name: string
  position: string
  date: string
  start_time: string
  end_time: string
  status?: string
}

/** The latest interviews of an employee, coming ones included. */
const listRecruiterBookings = async (id: string | number) =>
  listIn<RecruiterBooking>(
    await bodyOf(apiClient.get(`/manager/recruiter-stats/${pathSegment(id)}`)),
    'recent_bookings',
  )

/**
 * The id becomes text in the key, so 9 and "9" share one cache entry. Invalidating
 * `recruiter-stats` does not reach it.
 */
export const recruiterBookingsQuery = (id: string | number) =>
  queryOptions({
    queryKey: ['recruiter-bookings', String(id)],
    queryFn: () => listRecruiterBookings(id),
  })
