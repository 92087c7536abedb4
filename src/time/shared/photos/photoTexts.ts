// How a photo's shift, time, size and state are worded.
import { dayIn, formatDate, formatDateTime } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { isScanBlocked, isScanReady } from '@/core/files/scanStatus'
import { NO_VALUE } from '@/core/format'
import type { ChipFacts } from '@/core/ui/Chips'
import type { FieldPhoto } from '../fieldPhotos'
import { isScanInProgress, type PhotoSession, scanStateOf } from './photoSessions'

const KB = 1024
const MB = KB * KB
/**
 * Moves a shift's end to the following day in `photoTimingChip`.
 */
const DAY_MS = 86_400_000
const WAITING = 'Security check in progress'

export const formatPhotoTime = (timestamp?: string | null) =>
  readTimestamp(timestamp) ? formatDateTime(timestamp) : NO_VALUE

export function formatPhotoSize(bytes?: number | null): string {
  const size = Number(bytes)
  // Catches zero, null, undefined and text that is no number, since `Number` turns these into 0 or
  // NaN.
  if (!size) return NO_VALUE
  if (size < KB) return `${size} B`
  // Megabytes are the largest unit: 1536 bytes read "1.5 KB", and 5 GB read "5120.0 MB".
  return size < MB ? `${(size / KB).toFixed(1)} KB` : `${(size / MB).toFixed(1)} MB`
}

/** "Mar 10, 2025 · 09:00-17:00" */
export function formatShiftWindow({ shift }: FieldPhoto): string {
  if (!shift?.date) return 'Shift'
  // An unreadable date becomes the placeholder, but the times after it are still shown.
  const date = readTimestamp(shift.date) ? formatDate(shift.date) : NO_VALUE
  if (!shift.start_time) return date
  return `${date} · ${shift.start_time}${shift.end_time ? `-${shift.end_time}` : ''}`
}

const OUTSIDE_SHIFT: ChipFacts = { label: 'Uploaded outside shift', color: 'warning' }

/** A photo's shift names no zone: "outside" is said only of what is so on the reader's clock and on the business's. */
export function photoTimingChip({ created_at, shift }: FieldPhoto, businessZone?: string): ChipFacts {
  const uploaded = readTimestamp(created_at)
  if (!uploaded || !shift?.date) return { label: 'Shift-linked' }
  const { date, start_time, end_time } = shift
  // Undefined stands for the reader's own clock. Without a business zone both items are the same
  // clock, which changes nothing in the result.
  const clocks = [undefined, businessZone]
  // A time that cannot be placed on the date becomes NaN instead of throwing.
  const instantOf = (time?: string, zone?: string) => Date.parse(toZonedIso(date, time, zone) ?? '')
  // NaN survives the addition, so one test covers a missing start, a missing end or both. The
  // upload is then compared by calendar day, on either clock.
  if (Number.isNaN(instantOf(start_time) + instantOf(end_time)))
    return clocks.some((zone) => dayIn(uploaded, zone) === date)
      ? { label: 'Uploaded on shift date', color: 'success' }
      : OUTSIDE_SHIFT
  // Start and end are placed anew for each clock, because the same wall-clock hours are different
  // instants in different zones. One match is enough.
  const isDuring = clocks.some((zone) => {
    const [start, end] = [instantOf(start_time, zone), instantOf(end_time, zone)]
    // Both ends count as inside. For 22:00-06:00 the end falls 16 hours before the start on the
    // same date, and a day more makes it an eight-hour window. Equal times span a full day.
    return start <= uploaded.getTime() && uploaded.getTime() <= (end > start ? end : end + DAY_MS)
  })
  return isDuring ? { label: 'Uploaded during shift', color: 'success' } : OUTSIDE_SHIFT
}

/**
 * A label from the server wins over the rest. Otherwise a photo that is neither ready nor being
 * scanned reads "Blocked", even if it has no state at all.
 */
function photoSecurityLabel(photo: FieldPhoto): string {
  if (photo.security_status_label) return photo.security_status_label
  if (photo.is_download_ready) return 'Ready'
  return isScanInProgress(photo) ? WAITING : 'Blocked'
}

/**
 * The color comes from the photo's state and not from its label, so a label from the server leaves
 * the color as it is.
 */
export function photoSecurityChip(photo: FieldPhoto): ChipFacts {
  const label = photoSecurityLabel(photo)
  if (photo.is_download_ready || isScanReady(scanStateOf(photo))) return { label, color: 'success' }
  return { label, color: isScanBlocked(scanStateOf(photo)) ? 'error' : 'warning' }
}

/**
 * One blocked photo outweighs any number of waiting ones. "Ready" means that both counts are zero;
 * `readyCount` is not consulted.
 */
export function sessionStateChip({ blockedCount, waitingCount }: PhotoSession): ChipFacts {
  if (blockedCount) return { label: 'Blocked', color: 'error' }
  return waitingCount ? { label: WAITING, color: 'warning' } : { label: 'Ready', color: 'success' }
}
