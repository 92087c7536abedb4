import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import {
  type AvailabilityPermissions,
  type BookingVisibilitySettings,
  defaultBookingVisibility,
} from './bookingVisibility'

export interface VisibilityRecords {
  /** Keys that this screen does not know stay in it, and go back with the save. */
  visibility: BookingVisibilitySettings
  permissions: AvailabilityPermissions
}

const VISIBILITY = '/admin/artist-visibility-settings'
const PERMISSIONS = '/admin/availability-permissions'

export const visibilityQuery = queryOptions({
  queryKey: ['booking-visibility'],
  queryFn: async (): Promise<VisibilityRecords> => {
    const visibility = await apiClient.get<Partial<BookingVisibilitySettings> | null>(VISIBILITY)
    const permissions = await apiClient.get<Partial<AvailabilityPermissions> | null>(PERMISSIONS)
    return {
      visibility: { ...defaultBookingVisibility, ...visibility.data },
      permissions: { can_close_slots: Boolean(permissions.data?.can_close_slots) },
    }
  },
})

export async function saveVisibility({ visibility, permissions }: VisibilityRecords) {
  await Promise.all([apiClient.post(VISIBILITY, visibility), apiClient.post(PERMISSIONS, permissions)])
}
