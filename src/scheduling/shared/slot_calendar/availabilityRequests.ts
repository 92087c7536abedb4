import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { bookingDetails } from '@/services/shared/managerBookingsApi'

interface AvailabilityPermissions {
  can_close_slots?: boolean
  can_edit_availability?: boolean
}

/** Grants nothing when the request fails. */
export async function loadAvailabilityPermissions(): Promise<AvailabilityPermissions> {
  const request = apiClient.get<AvailabilityPermissions | null>('/api/employee/permissions')
  return (await bodyOf(request).catch(() => null)) ?? {}
}

/** Asked only for a booking whose meeting link is not known yet. */
export const appointmentDetailsQuery = (id: number | undefined, knownLink: unknown) =>
  queryOptions({
    queryKey: ['appointment-details', id],
    queryFn: () => bookingDetails(id ?? 0),
    enabled: Boolean(id) && !knownLink,
  })
