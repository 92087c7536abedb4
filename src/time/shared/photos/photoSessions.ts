// A photo's scan state, and the grouping of photos into sessions: all that one employee took for one shift.
import { readTimestamp } from '@/core/dates/formatInZone'
import { isScanBlocked, isScanPending } from '@/core/files/scanStatus'
import type { FieldPhoto } from '../fieldPhotos'

export interface PhotoSession {
  /**
   * Joins the uploader and the shift, as in `17::log-902`.
   */
  key: string
  /** The newest photo, which is the session's cover. */
  primary: FieldPhoto
  /** Oldest first. */
  photos: FieldPhoto[]
  totalSize: number
  readyCount: number
  /**
   * Counted separately from the ready and blocked photos, so the three counts need not add up to
   * the number of photos.
   */
  waitingCount: number
  blockedCount: number
}

/**
 * `||` lets an empty `scan_status` give way to `download_status` as well.
 */
export const scanStateOf = (photo: FieldPhoto) => photo.scan_status || photo.download_status
export const isScanInProgress = (photo: FieldPhoto) => isScanPending(scanStateOf(photo))
/**
 * Reads `scan_status` alone, unlike the check for a running scan, which also accepts
 * `download_status`.
 */
export const isPhotoBlocked = (photo: FieldPhoto) => isScanBlocked(photo.scan_status)
export const isPhotoReady = (photo: FieldPhoto) => Boolean(photo.is_download_ready)

/**
 * The first id found decides, from the most specific to the least. The prefixes keep a log and an
 * appointment with the same number in different sessions.
 */
function shiftKeyOf({ related_shift_log_id, related_shift_id, shift }: FieldPhoto): string {
  if (related_shift_log_id) return `log-${related_shift_log_id}`
  if (related_shift_id) return `appointment-${related_shift_id}`
  if (shift?.id) return `${shift.type || 'shift'}-${shift.id}`
  // Without an id, photos share a session when date, start and end all agree. Missing times join
  // as empty text, so a photo without any shift gives `date-unknown--`.
  return ['date', shift?.date || 'unknown', shift?.start_time, shift?.end_time].join('-')
}

const sessionKeyOf = (photo: FieldPhoto) =>
  `${photo.uploaded_by_employee_id || photo.uploaded_by || 'employee'}::${shiftKeyOf(photo)}`

/**
 * A photo without a readable time counts as 1970, so it sorts as the oldest and becomes the cover
 * only if no photo in its group has a later time.
 */
const uploadTime = (photo: FieldPhoto) => readTimestamp(photo.created_at)?.getTime() ?? 0

/**
 * Needs at least one photo, because `reduce` has no starting value and would throw on an empty
 * list. `groupPhotosBySession` creates a group only when it has a photo to put in it.
 */
function sessionOf(key: string, photos: FieldPhoto[]): PhotoSession {
  return {
    key,
    primary: photos.reduce((newest, photo) => (uploadTime(photo) > uploadTime(newest) ? photo : newest)),
    photos: [...photos].sort((a, b) => uploadTime(a) - uploadTime(b)),
    totalSize: photos.reduce((total, photo) => total + (Number(photo.file_size) || 0), 0),
    readyCount: photos.filter(isPhotoReady).length,
    waitingCount: photos.filter(isScanInProgress).length,
    blockedCount: photos.filter(isPhotoBlocked).length,
  }
}

/** Newest session first. */
export function groupPhotosBySession(photos: readonly FieldPhoto[] = []): PhotoSession[] {
  const groups = new Map<string, FieldPhoto[]>()
  for (const photo of photos) {
    const key = sessionKeyOf(photo)
    groups.set(key, [...(groups.get(key) ?? []), photo])
  }
  const sessions = [...groups].map(([key, group]) => sessionOf(key, group))
  // Sorting in place is fine here, since `sessions` is a new array and the caller's list stays
  // untouched.
  return sessions.sort((a, b) => uploadTime(b.primary) - uploadTime(a.primary))
}

/**
 * `photos` runs from oldest to newest, so the last ready one is the newest. Undefined means that
 * nothing in the session can be downloaded yet.
 */
export const newestReadyPhoto = ({ primary, photos }: PhotoSession): FieldPhoto | undefined =>
  isPhotoReady(primary) ? primary : photos.filter(isPhotoReady).at(-1)
