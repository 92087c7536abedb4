import { apiClient } from '@/core/http/apiClient'
import { errorStatus } from '@/core/http/errorMessage'
import { pathSegment } from '@/core/http/requestParts'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'
import type { FieldPhoto } from '@/time/shared/fieldPhotos'

const PHOTOS = '/employee/field-photos'
const PAGE_SIZE = 12

export async function listMyPhotos(page: number): Promise<PagedListResponse<FieldPhoto>> {
  const params = { page, page_size: PAGE_SIZE }
  return (await apiClient.get<PagedListResponse<FieldPhoto> | null>(PHOTOS, { params })).data || {}
}

/** Empty when the back end names none. */
export async function getMyPhotoUrl(id: number): Promise<string> {
  const { data } = await apiClient.get<{ url?: string } | null>(`${PHOTOS}/${pathSegment(id)}/download`)
  return data?.url ?? ''
}

/** Waits for every deletion. A photo that is gone already is no failure, so that a half-failed attempt can be repeated. */
export async function deleteMyPhotos(photos: readonly FieldPhoto[]) {
  const outcomes = await Promise.allSettled(photos.map(({ id }) => apiClient.delete(`${PHOTOS}/${pathSegment(id)}`)))
  for (const outcome of outcomes)
    if (outcome.status === 'rejected' && errorStatus(outcome.reason) !== 404) throw outcome.reason
}
