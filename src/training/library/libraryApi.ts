/*
 * Converts assets to form values and back, and makes the library's requests. Saving has two paths:
 * a new asset is created or found again, while a stored one has the user's edits joined with the
 * latest version before sending. Fetching a document brings both kinds of answer, a file or JSON,
 * into one shape.
 */
import { formOf } from '@/core/files/upload'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind } from '@/core/http/createOrFind'
import { joinEdits } from '@/core/merge/joinEdits'
import { withScheme } from '@/core/safety/links'
import { everyPageOf, overviewQuery, pickerQuery, saveRecord, TRAINING } from '../admin/trainingApi'
import { secondsToMinutes, type TrainingAsset } from '../content/asset'

/**
 * Without an id the asset starts active; with one, a missing flag counts as inactive.
 */
export const assetFormOf = (asset: Partial<TrainingAsset>) => ({
  asset_type: asset.asset_type ?? 'video_link',
  title: asset.title ?? '',
  description: asset.description ?? '',
  external_url: asset.external_url ?? '',
  duration_minutes: secondsToMinutes(asset.duration_seconds),
  category: asset.category ?? '',
  is_active: asset.id ? Boolean(asset.is_active) : true,
})

export type AssetForm = ReturnType<typeof assetFormOf>

/** The file itself, or where it is to be had. */
interface FetchedDocument {
  contentType: string
  bytes?: Blob
  url?: string
  error?: string
}

export const afterAssetChange = [overviewQuery, everyPageOf('assets')]

export const libraryApi = {
  /** `stored` is the asset as the editor got it; a new one has no id. */
  async save(stored: Partial<TrainingAsset>, form: AssetForm) {
    // A colleague may have renamed it, so it is not searched for by its title.
    const list = async () => (await pickerQuery('assets').queryFn()).items
    // Both paths send through here, so links are always trimmed and given a scheme, and an unset
    // duration goes out as blank text.
    const send = (asset: AssetForm) =>
      saveRecord('assets', stored.id, {
        ...asset,
        external_url: withScheme(asset.external_url.trim()),
        duration_minutes: asset.duration_minutes ?? '',
      })
    // The match prepares the link just as `send` does; otherwise an address typed without a scheme
    // would never equal its stored form.
    if (!stored.id)
      return createOrFind(
        () => send(form),
        list,
        ({ title, external_url }) =>
          title === form.title.trim() && (external_url ?? '') === withScheme(form.external_url.trim()),
      )
    // Falls back to the asset as the editor got it when the list no longer holds its id.
    const latest = async () => assetFormOf((await list()).find(({ id }) => id === stored.id) ?? stored)
    return send(await joinEdits(assetFormOf(stored), form, latest()))
  },

  upload: (id: number, file: File) => apiClient.post(`${TRAINING}/assets/${id}/upload-document`, formOf({ file })),

  async fetchDocument({ id, mime_type = '' }: TrainingAsset): Promise<FetchedDocument> {
    const { data, headers } = await apiClient.get<Blob>(`${TRAINING}/assets/${id}/download`, { responseType: 'blob' })
    const contentType = headers['content-type'] || mime_type
    if (!contentType?.includes('application/json')) return { contentType, bytes: data }
    // The request asks for a Blob, so even JSON arrives as one and is read as text first. An empty
    // body becomes an empty object, leaving `url` and `error` undefined for the caller to handle.
    const { url, content_type, error } = JSON.parse((await data.text()) || '{}') as Record<string, string | undefined>
    return { contentType: content_type || mime_type, url, error }
  },
}
