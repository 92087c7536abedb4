// The photos that employees take on a shift, as a manager reads them: the record, one shift's list, a photo's address.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'

export interface PhotoLocation {
  label?: string | null
  has_location?: boolean
  accuracy_m?: number | null
  captured_at?: string | null
  maps_url?: string | null
}

export interface FieldPhoto {
  id: number
  shift?: { id?: number; type?: string; date?: string; start_time?: string; end_time?: string } | null
  related_shift_id?: number | null
  related_shift_log_id?: number | null
  /** The employee's name. */
  uploaded_by?: string
  uploaded_by_employee_id?: number
  department?: { name?: string } | null
  created_at?: string
  file_name?: string
  original_filename?: string
  file_size?: number
  note?: string | null
  location?: PhotoLocation | null
  shift_location?: { clock_in?: PhotoLocation | null; clock_out?: PhotoLocation | null } | null
  /** The file passed its security scan. */
  is_download_ready?: boolean
  scan_status?: string | null
  download_status?: string | null
  security_status_label?: string | null
  is_archived?: boolean
}

export interface ShiftPhotos {
  count: number
  items: FieldPhoto[]
}

async function listShiftPhotos(shiftId: number): Promise<ShiftPhotos> {
  const { data } = await apiClient.get<Partial<ShiftPhotos> | null>(
    `/manager/shifts/${pathSegment(shiftId)}/field-photos`,
  )
  return { count: data?.count ?? 0, items: toList(data?.items) }
}

/** Empty when the back end names none; pass it through `core/safety` before showing it. */
export async function getFieldPhotoUrl(photoId: number): Promise<string> {
  const { data } = await apiClient.get<{ url?: string } | null>(
    `/manager/field-photos/${pathSegment(photoId)}/download`,
  )
  return data?.url ?? ''
}

export const shiftPhotosQuery = (shiftId: number) =>
  queryOptions({ queryKey: ['field-photos', 'shift', shiftId], queryFn: () => listShiftPhotos(shiftId) })

export const fieldPhotoUrlQuery = (photoId: number) =>
  queryOptions({ queryKey: ['field-photo-url', photoId], queryFn: () => getFieldPhotoUrl(photoId) })
