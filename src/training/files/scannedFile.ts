import { isScanBlocked, isScanPending } from '@/core/files/scanStatus'

/** What any uploaded file tells of its security scan. */
export interface ScannedFile {
  scan_status?: string | null
  download_status?: string | null
  is_download_ready?: boolean
}

export const isScanInProgress = (file: ScannedFile | null | undefined) =>
  isScanPending(file?.scan_status || file?.download_status)

export const isFileBlocked = (file: ScannedFile) =>
  isScanBlocked(file.download_status) || isScanBlocked(file.scan_status)

/** A blocked file never is, whatever else its record says. */
export const isFileReady = (file: ScannedFile) =>
  !isFileBlocked(file) && (Boolean(file.is_download_ready) || file.download_status?.toLowerCase() === 'ready')

export function scanStatusTone(file: ScannedFile) {
  if (isFileBlocked(file)) return 'error'
  return isFileReady(file) || file.scan_status?.toLowerCase() === 'clean' ? 'success' : 'warning'
}

export const SCAN_RUNNING_NOTE = 'Uploaded. Security check in progress. Available after scan completes.'

const TYPES_BY_ENDING: Record<string, string> = {
  pdf: 'application/pdf',
  txt: 'text/plain',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  webp: 'image/webp',
}
const UNKNOWN_TYPE = 'application/octet-stream'

export function guessContentType({ name, type }: Pick<File, 'name' | 'type'>): string {
  if (type && type !== UNKNOWN_TYPE) return type
  return TYPES_BY_ENDING[name.toLowerCase().match(/\.(\w+)$/)?.[1] ?? ''] ?? UNKNOWN_TYPE
}

/** How often a list is read again while one of its files is being scanned, and for how long. */
export const SCAN_POLL_MS = 7000
export const SCAN_WATCH_MS = 120_000
