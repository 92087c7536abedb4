/*
 * Describes the candidate record and holds the rules for reading it where one fact may sit in
 * several places. Almost every field may be missing or null, so cards should go through the
 * helpers here, which settle the order of sources and return plain fallbacks. The helpers change
 * nothing and hold no state. The editable fields are listed once, and both the form's type and its
 * starting values follow from that list.
 */
import type { StatusColor } from '@/core/ui/StatusChip'

type Text = string | null

export interface ResumeVersion {
  filename?: Text
  uploaded_at?: Text
  file_size?: number | null
  scan_status?: Text
  object_key?: Text
  /** Used only when there is no `object_key`. */
  url?: Text
}

export interface CandidateReminder {
  id?: number
  title?: Text
  message?: Text
  notify_at?: Text
  recipients?: string[]
  status?: Text
  sent_at?: Text
  last_error?: Text
}

/** Its date and times are on the wall clock of `timezone`. */
export interface CandidateBookingEntry {
  id?: number
  date?: Text
  start_time?: Text
  /**
   * When missing, the booking counts as ended from its start time on.
   */
  end_time?: Text
  timezone?: Text
  meeting_link?: Text
  meeting_url?: Text
  cancel_link?: Text
  cancellation_token?: Text
  location?: Text
}

export interface IntakeAttachment {
  id?: number
  file_id?: number
  filename?: Text
  original_filename?: Text
  name?: Text
  url?: Text
  scan_status?: Text
  file_size?: number | null
  label?: Text
  key?: Text
}

interface CandidateTimelineEvent {
  type?: Text
  label?: Text
  timestamp?: Text
}

export interface IntakeSection {
  key?: Text
  title?: Text
  description?: Text
  fields?: { key?: Text; label?: Text; value?: unknown }[]
}

export interface IntakeProfileSummary {
  sections?: IntakeSection[]
  booking_summary?: CandidateBookingEntry | null
  attachments?: IntakeAttachment[]
  missing_required?: string[]
  timeline?: CandidateTimelineEvent[]
}

export interface SubmissionHistoryEntry {
  id: number
  template?: { name?: Text } | null
  status?: Text
  profession_key?: Text
  updated_at?: Text
  submitted_at?: Text
}

/** What the public booking form captured. */
type CustomField =
  'first_name' | 'last_name' | 'phone' | 'country' | 'website' | 'client_note' | 'meeting_link' | 'jitsi_link'

/**
 * The single source for CandidateDetailsUpdate, part of Candidate and the values in detailsOf. A
 * field added here reaches all three, and with them the body that saveDetails sends.
 */
export const DETAIL_FIELDS = [
  'name',
  'phone',
  'notes',
  'address',
  'status',
  'linkedin',
  'other_link',
  'job_applied',
] as const

/**
 * Plain strings without null: a missing value is held as an empty string.
 */
export type CandidateDetailsUpdate = Record<(typeof DETAIL_FIELDS)[number], string>

export interface Candidate extends Partial<Record<keyof CandidateDetailsUpdate, Text>> {
  id: number
  email?: Text
  candidate_phone?: Text
  position?: Text
  interview_stage?: Text
  interview_date?: Text
  recruiter_id?: number | null
  meeting_link?: Text
  resume_url?: Text
  resume_filename?: Text
  resume_mime?: Text
  resume_file_size?: number | null
  resume_uploaded_at?: Text
  resume_scan_status?: Text
  resume_versions?: ResumeVersion[] | null
  custom_data?: (Partial<Record<CustomField, Text>> & { resume_versions?: ResumeVersion[] }) | null
  public_history?: CandidateBookingEntry[] | null
  public_meeting_link?: Text
  profile_summary?: IntakeProfileSummary | null
  latest_submission_profile?: IntakeProfileSummary | null
  submission_history?: SubmissionHistoryEntry[] | null
  booking_history?: CandidateBookingEntry[] | null
  timeline?: CandidateTimelineEvent[] | null
  reminder?: CandidateReminder | null
  conversion_status?: Text
  conversion_requested_at?: Text
  conversion_reviewed_at?: Text
  conversion_rejection_reason?: Text
  employee_recruiter_id?: number | null
}

/** What the profile's cards are given. `email` is the one in the page's address, by which the record was found. */
export interface ProfileProps {
  candidate: Candidate
  email: string
}

/**
 * The profile's own summary wins only with at least one section. Otherwise the latest submission
 * is taken, and if there is none, the summary without sections is still returned, since its
 * booking or attachments may be of use.
 */
export const intakeSummaryOf = ({ profile_summary, latest_submission_profile }: Candidate) =>
  profile_summary?.sections?.length ? profile_summary : (latest_submission_profile ?? profile_summary)

/**
 * An empty timeline counts as missing here, unlike an empty list in resumeVersionsOf.
 */
export const timelineOf = (candidate: Candidate) =>
  candidate.timeline?.length ? candidate.timeline : (intakeSummaryOf(candidate)?.timeline ?? [])

/**
 * Only null or undefined leads on to custom_data. An empty resume_versions is an answer in itself
 * and hides older data there. Anything that is not an array becomes an empty list, so callers can
 * map and count freely.
 */
export function resumeVersionsOf({ resume_versions, custom_data }: Candidate): ResumeVersion[] {
  const versions = resume_versions ?? custom_data?.resume_versions
  return Array.isArray(versions) ? versions : []
}

export const withScheme = (link?: Text) => (!link || /^http/i.test(link) ? (link ?? '') : `https://${link}`)

/**
 * The order matters: phone and job_applied come after the spread in order to replace its plain
 * values. With an empty job_applied and the position "Welder", the draft starts with "Welder".
 */
export const detailsOf = (candidate: Candidate): CandidateDetailsUpdate => ({
  ...(Object.fromEntries(DETAIL_FIELDS.map((field) => [field, candidate[field] ?? ''])) as CandidateDetailsUpdate),
  phone: candidate.phone || candidate.candidate_phone || '',
  job_applied: candidate.job_applied || candidate.position || '',
})

interface Conversion {
  line: string
  color: StatusColor
  /**
   * Whether a new request may be made in this state; a rejected candidate can be put forward
   * again.
   */
  canRequest: boolean
}

const NOT_REQUESTED: Conversion = { line: 'Not requested', color: 'warning', canRequest: true }

/**
 * Keys are in lower case, because conversionOf lowers the status before the lookup.
 */
const CONVERSIONS = new Map<string, Conversion>([
  ['none', NOT_REQUESTED],
  ['requested', NOT_REQUESTED],
  ['pending', { line: 'Pending manager approval', color: 'warning', canRequest: false }],
  ['approved', { line: 'Approved', color: 'success', canRequest: false }],
  ['rejected', { line: 'Rejected', color: 'error', canRequest: true }],
])

/**
 * A missing status counts as "none". An unknown one, such as "withdrawn", keeps its name and
 * borrows the line and colour of NOT_REQUESTED, but offers no request.
 */
export function conversionOf({ conversion_status }: Pick<Candidate, 'conversion_status'>) {
  const status = conversion_status?.toLowerCase() || 'none'
  return { status, ...(CONVERSIONS.get(status) ?? { ...NOT_REQUESTED, canRequest: false }) }
}
