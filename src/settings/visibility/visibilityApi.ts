/*
 * Loads and saves two records that live at separate addresses, the visibility flags and the
 * availability permissions, as one pair. A load fills gaps with defaults. A save takes only the
 * changes, loads both records anew, lays the changes over them and posts both.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import {
  type AvailabilityPermissions,
  type BookingVisibilitySettings,
  defaultBookingVisibility,
} from './bookingVisibility'

interface VisibilityRecords {
  /** Keys that this screen does not know stay in it, and go back with the save. */
  visibility: BookingVisibilitySettings
  permissions: AvailabilityPermissions
}

const VISIBILITY = '/admin/artist-visibility-settings'
const PERMISSIONS = '/admin/availability-permissions'

export type VisibilityChanges = { [Key in keyof VisibilityRecords]?: Partial<VisibilityRecords[Key]> }

/**
 * Merges key by key and leaves its arguments untouched. A half that `changes` lacks spreads as
 * undefined, which adds nothing, so that record keeps its values.
 */
export const withChanges = (
  { visibility, permissions }: VisibilityRecords,
  changes: VisibilityChanges,
): VisibilityRecords => ({
  visibility: { ...visibility, ...changes.visibility },
  permissions: { ...permissions, ...changes.permissions },
})

async function loadVisibility(): Promise<VisibilityRecords> {
  const visibility = await apiClient.get<Partial<BookingVisibilitySettings> | null>(VISIBILITY)
  const permissions = await apiClient.get<Partial<AvailabilityPermissions> | null>(PERMISSIONS)
  // A null answer also spreads to nothing and leaves the defaults standing; a stored false still
  // wins over a default of true.
  return {
    visibility: { ...defaultBookingVisibility, ...visibility.data },
    permissions: { can_close_slots: Boolean(permissions.data?.can_close_slots) },
  }
}

export const visibilityQuery = queryOptions({ queryKey: ['booking-visibility'], queryFn: loadVisibility })

/** Both addresses take whole records, which others may have changed since they were loaded. */
export async function saveVisibility(changes: VisibilityChanges): Promise<VisibilityRecords> {
  const records = withChanges(await loadVisibility(), changes)
  await Promise.all([apiClient.post(VISIBILITY, records.visibility), apiClient.post(PERMISSIONS, records.permissions)])
  return records
}
