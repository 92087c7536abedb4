/*
 * Wraps the manager's requests for field photos: one reads a page under the current filters, the
 * others archive or delete a single photo by its id.
 */
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'
import type { FieldPhoto } from '../shared/fieldPhotos'
import type { photoParams } from './photoFilters'

/** What the filters offer. */
interface PhotoContext {
  departments?: { id: number; name: string }[]
  employees?: { id: number; name: string; department_id?: number | null }[]
}

export interface PhotoStorage {
  storage_used_bytes?: number
  storage_quota_bytes?: number
  retention_days?: number
}

export type ManagerPhotoPage = PagedListResponse<FieldPhoto, PhotoContext, PhotoStorage>

const PHOTOS = '/manager/field-photos'

/**
 * The parameter type is derived from photoParams, so a filter added there is accepted here without
 * a second declaration.
 */
export async function listFieldPhotos(params: ReturnType<typeof photoParams> & { page: number }) {
  const { data } = await apiClient.get<ManagerPhotoPage | null>(PHOTOS, { params })
  // An empty body becomes an empty object, so a successful request never hands null to the caller.
  return data || {}
}

/**
 * The flag gives the direction, so one path serves both archiving and restoring.
 */
export const setPhotoArchived = (id: number, archived: boolean) =>
  bodyOf(apiClient.post(`${PHOTOS}/${pathSegment(id)}/archive`, { archived }))

export const deleteFieldPhoto = (id: number) => bodyOf(apiClient.delete(`${PHOTOS}/${pathSegment(id)}`))
