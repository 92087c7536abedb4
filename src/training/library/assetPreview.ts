/*
 * Decides how an asset can be previewed and returns either something to embed or the reason there
 * is nothing. Links are checked without a request; documents are fetched only after passing the
 * readiness checks. What comes back is either bytes, which are wrapped under a fixed or checked
 * type, or an address, which goes through the same check as a link.
 */
import { apiBaseUrl } from '@/core/http/apiClient'
import { parseUrl } from '@/core/parseUrl'
import { safeFrameUrl } from '@/core/safety/frames'
import { documentKindOf, isDocument, isDocumentDownloadReady, type TrainingAsset } from '../content/asset'
import { videoEmbedUrl } from '../content/videoLinks'
import { libraryApi } from './libraryApi'

export type ShownPreview = { kind: 'video' | 'pdf' | 'image'; source: string | Blob }
export type PreviewNotice = 'disabled' | 'missing' | 'download' | 'unavailable'
type AssetPreview = ShownPreview | { kind: PreviewNotice }

/** Only encrypted addresses and the back end's own: "javascript:" and its like would run as this application. */
function mayBeShown(address: string): boolean {
  const url = parseUrl(address)
  if (!url || !['http:', 'https:'].includes(url.protocol)) return false
  // The base may be relative: "/api" resolves to the page's own origin. A match allows plain http
  // too, and skips the frame check.
  const isBackEnd = url.origin === parseUrl(apiBaseUrl, window.location.href)?.origin
  return isBackEnd || (url.protocol === 'https:' && Boolean(safeFrameUrl(address)))
}

const previewAt = (kind: ShownPreview['kind'], address: string): AssetPreview =>
  mayBeShown(address) ? { kind, source: address } : { kind: 'unavailable' }

/** A file in memory shares the application's origin, so it never gets a type that can hold a script. */
function previewOfBytes(kind: 'pdf' | 'image', bytes: Blob, contentType: string): AssetPreview {
  if (kind === 'pdf') return { kind, source: new Blob([bytes], { type: 'application/pdf' }) }
  if (/svg/i.test(contentType)) return { kind: 'download' }
  // "image/png" is kept, but a type with parameters or a hyphen fails the pattern and becomes
  // generic bytes.
  const type = /^image\/\w+$/.test(contentType) ? contentType : 'application/octet-stream'
  return { kind, source: new Blob([bytes], { type }) }
}

export async function prepareAssetPreview(asset: TrainingAsset): Promise<AssetPreview> {
  if (asset.asset_type === 'video_link') return previewAt('video', videoEmbedUrl(asset.external_url))
  if (asset.asset_type === 'video_hosted') return { kind: 'disabled' }
  // Asked before readiness, so that a document without a file gets the hint to upload one.
  if (isDocument(asset) && !asset.has_file) return { kind: 'missing' }
  if (!isDocument(asset) || !isDocumentDownloadReady(asset)) return { kind: 'unavailable' }

  const { contentType, bytes, url } = await libraryApi.fetchDocument(asset)
  const kind = documentKindOf(asset, { contentType })
  if (kind === 'document') return { kind: 'download' }
  if (bytes) return previewOfBytes(kind, bytes, contentType)
  return url ? previewAt(kind, url) : { kind: 'download' }
}
