import { isFileBlocked, isFileReady, type ScannedFile } from '../files/scannedFile'
import { providerVideoOf } from './videoLinks'

export const ASSET_TYPE_LABELS = { video_link: 'External video', document: 'Document', video_hosted: 'Hosted video' }

export type TrainingAssetType = keyof typeof ASSET_TYPE_LABELS

/** A reusable piece of content in the library. */
export interface TrainingAsset extends ScannedFile {
  id: number
  asset_type: TrainingAssetType
  title?: string
  description?: string
  category?: string
  /** False once it is archived. */
  is_active?: boolean
  external_url?: string
  video_provider?: string | null
  /** "tracked_embed", "hosted_future", or anything else for a video that can only be viewed. */
  tracking_mode?: string | null
  duration_seconds?: number | null
  duration_label?: string
  has_file?: boolean
  file_name?: string
  mime_type?: string
}

type MaybeAsset = Partial<TrainingAsset> | null | undefined

export const assetTypeLabel = (type: string | undefined) =>
  ASSET_TYPE_LABELS[type as TrainingAssetType] ?? (type || 'Asset')

export const isDocument = (asset: MaybeAsset) => asset?.asset_type === 'document'

export const isTracked = (asset: MaybeAsset) => asset?.tracking_mode === 'tracked_embed'

/** Nobody can tell whether such a video was watched: it plays elsewhere, or its link leads to a list or a channel. */
export const isViewOnly = (asset: MaybeAsset) =>
  asset?.asset_type === 'video_link' && !(isTracked(asset) && providerVideoOf(asset.external_url))

/** There is a file, and its scan lets it be previewed and downloaded. */
export const isDocumentDownloadReady = (asset: MaybeAsset) => Boolean(asset?.has_file && isFileReady(asset))

export function documentReadinessLabel(asset: Partial<TrainingAsset>): string {
  if (!asset.has_file) return ''
  if (isFileBlocked(asset)) return 'Blocked'
  const state = (asset.download_status || asset.scan_status)?.toLowerCase()
  return isFileReady(asset) || state === 'ready' || state === 'clean' ? 'Ready' : 'Security check'
}

export type DocumentKind = 'pdf' | 'image' | 'document'

export function documentKindOf(asset: MaybeAsset, { contentType = '', title = '' } = {}): DocumentKind {
  const type = (contentType || asset?.mime_type || '').toLowerCase()
  const name = (asset?.file_name || title).toLowerCase()
  if (type.includes('pdf') || name.endsWith('.pdf')) return 'pdf'
  return type.startsWith('image/') || /\.(png|jpe?g)$/.test(name) ? 'image' : 'document'
}

export function fileExtensionLabel({ file_name, external_url }: TrainingAsset): string {
  const [name = ''] = (file_name || external_url || '').split('?')
  return name.match(/\.([^.]*)$/)?.[1]?.toUpperCase() ?? ''
}

export const secondsToMinutes = (seconds: number | null | undefined) => (seconds ? Math.round(seconds / 60) : null)
