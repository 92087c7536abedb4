/*
 * Builds the profile that the staff see of one candidate from rows in several tables. The main
 * function gathers the candidate's submissions, booked interviews, document requests and reminder,
 * then leaves the résumé and the chosen submission to helpers. The helpers turn stored answers and
 * file ids into labels, links and scan states. Nothing is written here, so each call reflects the
 * tables as they stand.
 */
import type {
  Candidate,
  CandidateBookingEntry,
  IntakeProfileSummary,
  IntakeSection,
} from '@/recruiting/candidate_profile/candidate'
import type { FormField } from '@/recruiting/forms/formTemplate'
import { fileUrl, scanStatus } from '../../business/files'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { groupBy, only } from '../../core/lists'
import { answerUnder } from '../answerChecks'
import type { StoredCandidate, StoredInterviewBooking, StoredSubmission } from '../data'
import { cancelLink, interviewOf } from '../interviews'
import { isHandedIn, submissionFiles } from '../submissions'

const bookingEntry = (backend: Backend, booking: StoredInterviewBooking): CandidateBookingEntry => ({
  ...only(booking, ['id', 'date', 'start_time', 'end_time', 'timezone', 'meeting_link', 'location']),
  cancel_link: cancelLink(backend, booking),
  cancellation_token: booking.invitation_token,
})

/** An answer in the words that the candidate saw. */
function answerTo({ config }: Partial<FormField>, answer: unknown) {
  if (typeof answer === 'boolean') return answer ? 'Yes' : 'No'
  // Plain string options have no separate label, so their answers are shown as stored.
  const options = (config?.options ?? []).filter((option) => typeof option !== 'string')
  // Wrapping and flattening lets one answer, several and none take the same path. With an option
  // of value "am" and label "Morning", ["am", "x"] becomes "Morning, x", and a missing answer
  // becomes an empty string.
  return [answer ?? []]
    .flat()
    .map((value) => options.find((option) => option.value === value)?.label ?? value)
    .join(', ')
}

/**
 * Sums up one submission by the sections of its template as it is now, with the interview booked
 * under the same token.
 */
function intakeSummary(backend: Backend, submission: StoredSubmission): IntakeProfileSummary {
  const { responses, template_id, intake_token } = submission
  // File questions are left out because the attachments are listed separately. If the template no
  // longer exists there are no questions, and the answers move to the further ones below.
  const questions = (backend.store.table('form_templates').get(template_id)?.fields ?? []).filter(
    (field) => (field.type ?? field.field_type) !== 'file' && !field.config?.hidden,
  )
  const answered = questions.map((field) => ({
    ...field,
    value: answerTo(field, answerUnder(field.key ?? '', responses)),
  }))
  // Collects the answers that match none of the questions above, so they are not lost from the
  // profile. Empty ones and the id of the source job are dropped.
  const further = Object.entries(responses)
    .filter(
      ([key, answer]) => answer && key !== 'source_job_opening_id' && !questions.some((field) => field.key === key),
    )
    .map(([key, answer]) => ({ key, value: answerTo({}, answer) }))
  // Questions without a section are gathered under "Questions". Sections that end up without
  // fields are removed on return.
  const sections: IntakeSection[] = [
    { title: 'About the candidate', fields: further },
    ...[...groupBy(answered, ({ section }) => section || 'Questions')].map(([title, fields]) => ({
      title,
      fields: fields.map((field) => only(field, ['key', 'label', 'value'])),
    })),
  ]
  const booking = interviewOf(backend, intake_token)
  // A submission that is still only an invitation shows no sections, not even a list of blank
  // questions.
  const hasBegun = submission.status !== 'invited'
  return {
    sections: hasBegun ? sections.filter(({ fields }) => fields?.length) : [],
    // Its template may ask for more by now than when it was handed in.
    missing_required:
      submission.status === 'in_progress'
        ? answered.filter((field) => field.is_required && !field.value).map(({ key = '' }) => key)
        : [],
    booking_summary: booking && bookingEntry(backend, booking),
    attachments: submissionFiles(backend, submission).map((file) => ({ ...file, key: file.field_key })),
  }
}

export function resumeFields(backend: Backend, { resume_file_ids }: StoredCandidate): Partial<Candidate> {
  // Ids whose file no longer exists are skipped, and the first one left counts as current: for [9,
  // 7, 4] with 9 missing, 7 is current and 4 is the only earlier version.
  const [current, ...earlier] = resume_file_ids.flatMap((id) => backend.store.table('stored_files').get(id) ?? [])
  if (!current) return {}
  const resume_scan_status = scanStatus(backend, current)
  // The link is withheld until the scan is clean, but name, size and status are still given, so
  // the screen can tell that a résumé exists. An earlier version carries its id as object_key,
  // which the resume-url route takes back.
  return {
    resume_url: resume_scan_status === 'clean' ? fileUrl(backend, current) : null,
    resume_filename: current.name,
    resume_mime: current.content_type,
    resume_file_size: current.size,
    resume_uploaded_at: current.uploaded_at,
    resume_scan_status,
    resume_versions: earlier.map((file) => ({
      filename: file.name,
      uploaded_at: file.uploaded_at,
      file_size: file.size,
      scan_status: scanStatus(backend, file),
      object_key: String(file.id),
    })),
  }
}

/**
 * Joins everything about the candidate into one object. Submissions, document requests and
 * reminders are found by candidate id, but interviews by email.
 */
export function profileView(backend: Backend, { rows }: StaffRequest, candidate: StoredCandidate): Candidate {
  const isTheirs = ({ candidate_id }: { candidate_id: number }) => candidate_id === candidate.id
  const submissions = rows('form_submissions', isTheirs).sort((a, b) => b.updated_at.localeCompare(a.updated_at))
  const bookings = rows(
    'interview_bookings',
    (row) => row.candidate_email === candidate.email && row.status === 'booked',
  )
  // An interview booked through an intake form shares that form's token. Those with no such form
  // are listed again as public history.
  const withoutForm = bookings.filter(
    ({ invitation_token }) => !submissions.some(({ intake_token }) => intake_token === invitation_token),
  )
  // Submissions are sorted by latest update, so this is the newest one handed in, or else the
  // newest of any status. With no submissions it is undefined, and so is the summary.
  const shown = submissions.find(isHandedIn) ?? submissions[0]
  const templateName = ({ template_id }: StoredSubmission) =>
    backend.store.table('form_templates').get(template_id)?.name

  // Each submission yields two events. One not yet submitted has no time for the second, and the
  // filter on return removes it before sorting.
  const timeline = [
    ...submissions.flatMap((row) => [
      { type: 'form_opened', label: templateName(row) ?? 'Intake', timestamp: row.created_at },
      { type: 'form_submitted', label: templateName(row) ?? 'Intake', timestamp: row.submitted_at },
    ]),
    ...bookings.map((row) => ({
      type: 'interview_booked',
      label: `${row.date} at ${row.start_time}`,
      timestamp: row.created_at,
    })),
    ...rows('document_requests', isTheirs).map((row) => ({
      type: 'documents_requested',
      label: row.subject,
      timestamp: row.created_at,
    })),
  ]

  // The company and the raw file ids stay out of the answer; resumeFields supplies what the screen
  // needs in place of the ids.
  const { company_id: _, resume_file_ids: __, ...details } = candidate
  return {
    ...details,
    ...resumeFields(backend, candidate),
    interview_stage: bookings.length > 0 ? candidate.status : null,
    profile_summary: shown && intakeSummary(backend, shown),
    submission_history: submissions.map((row) => ({
      ...only(row, ['id', 'status', 'profession_key', 'updated_at', 'submitted_at']),
      template: { name: templateName(row) },
    })),
    booking_history: bookings.map((booking) => bookingEntry(backend, booking)),
    public_history: withoutForm.map((booking) => bookingEntry(backend, booking)),
    timeline: timeline
      .filter(({ timestamp }) => timestamp)
      .sort((a, b) => String(b.timestamp).localeCompare(String(a.timestamp))),
    reminder: rows('candidate_reminders', isTheirs)[0] ?? null,
  }
}
