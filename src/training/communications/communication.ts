/*
 * Defines the shape of announcements and shared files and the small rules for displaying them.
 * Both kinds travel as one type tagged with kind, and the helpers use that tag to pick the right
 * fields. The rest turns file, publishing and priority state into labels and tones, so that the
 * cards and the editor word them alike.
 */
import { compareNames } from '@/core/i18n/compareNames'
import type { StatusColor } from '@/core/ui/StatusChip'
import type { AudienceChoices } from '../audience/AudiencePicker'
import { isFileBlocked, isFileReady, isScanInProgress, type ScannedFile } from '../files/scannedFile'

export type CommunicationKind = 'announcement' | 'file'

export interface CommunicationFile extends ScannedFile {
  id: number
  file_name?: string
  original_filename?: string
  file_size?: number
  content_type?: string
  created_at?: string | null
}

interface Published {
  id: number
  title?: string
  departments?: { id: number; name: string }[]
  employees?: { id: number; name?: string; email?: string }[]
  is_published?: boolean
  is_archived?: boolean
  status?: string
  audience_summary?: string
  targeted_employee_count?: number
  created_by?: string
  created_at?: string
  updated_at?: string
  /** What an employee is told in place of author and dates. */
  shared_by?: string
  shared_date?: string
}

export interface Announcement extends Published {
  body?: string
  priority?: string
  attachment_file_id?: number | null
  attachment_file?: CommunicationFile | null
}

export interface SharedFile extends Published {
  description?: string
  category?: string
  file_id?: number | null
  file?: CommunicationFile | null
}

/** Either of the two, with the kind of the list that it came in. */
export type Communication = Announcement & SharedFile & { kind: CommunicationKind }

export interface CommunicationsContext extends AudienceChoices {
  categories?: string[]
}

export type CommunicationsSummary = Partial<
  Record<'total_announcements' | 'total_shared_files' | 'pending_scan_files' | 'blocked_files', number>
>

/**
 * The combined type allows the fields of both kinds on any row, so the tag decides which one
 * counts. A missing text becomes an empty string, which callers can shorten or edit directly.
 */
export const textOf = (row: Communication) => (row.kind === 'announcement' ? row.body : row.description) ?? ''

/**
 * Folds undefined into null, the one value that the file summary and the form use for no file.
 */
export const fileOf = (row: Communication) => (row.kind === 'announcement' ? row.attachment_file : row.file) ?? null

/**
 * An empty name is skipped like a missing one.
 */
export const fileDisplayName = (file: CommunicationFile, fallback = 'Uploaded file') =>
  file.file_name || file.original_filename || fallback

/**
 * Ready is tested first and blocked second. A file that is neither counts as still being checked,
 * so an unknown state is never presented as ready.
 */
export function fileReadinessLabel(file: CommunicationFile) {
  if (isFileReady(file)) return 'Ready'
  return isFileBlocked(file) ? 'Blocked' : 'Security check in progress'
}

/** The employee's words for the same. */
export function fileDownloadStateLabel(file: CommunicationFile) {
  // Blocked has to come first, so that it wins over a download status that still says processing.
  // That status is compared without regard to case.
  if (isFileBlocked(file)) return 'Blocked by scan'
  return isScanInProgress(file) || file.download_status?.toLowerCase() === 'processing' ? 'Security check' : 'Download'
}

/**
 * Archived outranks published: a row with both flags gets the default tone, not the success one.
 */
export function communicationStatusTone({ is_archived, is_published }: Published): StatusColor {
  if (is_archived) return 'default'
  return is_published ? 'success' : 'warning'
}

export const priorityLabels = { normal: 'Normal', important: 'Important', urgent: 'Urgent' }

const PRIORITY_TONES: Record<string, StatusColor> = { urgent: 'error', important: 'warning' }

/**
 * Normal, missing and unknown priorities all fall back to the info tone.
 */
export const announcementPriorityTone = (priority = ''): StatusColor => PRIORITY_TONES[priority] ?? 'info'

/**
 * The set drops duplicates, and spreading it makes a new array, so sorting leaves the context's
 * own list untouched. ['Safety', 'Forms', 'Safety'] becomes ['Forms', 'Safety'].
 */
export const knownCategories = ({ categories = [] }: CommunicationsContext) =>
  [...new Set(categories)].sort(compareNames)
