/*
 * Keeps the intake submissions of candidates: opening one, finding it by its token, holding its
 * files and shaping it for display. A submission starts as invited with a token and an expiry, and
 * counts as handed in once its status is submitted or converted. Files go through two states,
 * reserved and then stored, and only stored ones are listed. Booking details are not kept in the
 * responses but read from the interview whenever a view is built.
 */
import type { Context } from 'hono'
import type { FormSubmission, IntakeAnswers, QuestionnaireFile } from '@/recruiting/forms/formSubmission'
import { type StoredFile, scanStatus } from '../business/files'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { settingsOf } from '../settings/data'
import { candidateFor, companyOf, hasExpired, inDays, newToken } from './candidates'
import type { Given, StoredSubmission, StoredSubmissionFile } from './data'
import { cancelLink, interviewOf } from './interviews'

/** Opens an intake for somebody, who becomes a candidate by it. Its link is "/apply/" and its token. */
export function openSubmission(
  backend: Backend,
  fields: Given<StoredSubmission, 'template_id' | 'invite_name' | 'invite_email'>,
) {
  const {
    company_id,
    template_id,
    invite_name: name,
    invite_email: email,
    invite_phone = '',
    recruiter_id = null,
  } = fields
  // Settled before the insert so that updated_at starts out equal to created_at, also when the
  // caller supplies an earlier time.
  const created_at = fields.created_at ?? inDays(backend)
  // The caller's fields are spread last, so a given status, expiry or profession replaces the
  // default above it. Without one, the profession comes from the template, then from the
  // workspace's default, then is 'general'.
  return backend.store.table('form_submissions').insert({
    candidate_id: candidateFor(backend, { company_id, name, email, phone: invite_phone, recruiter_id }).id,
    profession_key:
      backend.store.table('form_templates').get(template_id)?.profession_key ??
      settingsOf(backend, company_id).workspace.default_profession ??
      'general',
    status: 'invited',
    intake_token: newToken(),
    invite_phone,
    recruiter_id,
    booking_required: true,
    document_upload_mode: 'optional',
    questionnaires: [],
    responses: {},
    expires_at: inDays(backend, 30),
    submitted_at: null,
    created_at,
    updated_at: created_at,
    ...fields,
  })
}

/**
 * A converted submission was handed in too, so both statuses lift the expiry and close the intake
 * to changes.
 */
export const isHandedIn = ({ status }: StoredSubmission) => status === 'submitted' || status === 'converted'

/** The submission whose token stands in the path. What has been handed in can be read for ever. */
export function submissionByToken(context: Context, backend: Backend): StoredSubmission {
  // An unknown token gives 404 and an expired one 410. The expiry counts only while nothing has
  // been handed in.
  const token = context.req.param('token')
  const submission = backend.store.table('form_submissions').find(({ intake_token }) => intake_token === token)
  if (!submission) refuse(404, 'This intake link is not valid.')
  if (!isHandedIn(submission) && hasExpired(backend, submission))
    refuse(410, 'This intake link has expired. Please ask for a new invitation.')
  return submission
}

/**
 * Passes the submission through, so it can wrap a lookup in one expression. Callers that change an
 * intake go through it; callers that only read do not.
 */
export const stillOpen = (submission: StoredSubmission) =>
  isHandedIn(submission) ? refuse(409, 'This intake has already been submitted.') : submission

export function submissionFileView(
  backend: Backend,
  { id, field_key, file_id }: StoredSubmissionFile,
): QuestionnaireFile {
  // The cast relies on every submission file pointing to an existing stored file. Name, size and
  // scan status are read from there, not from the submission's own row.
  const file = backend.store.table('stored_files').get(file_id) as StoredFile
  const { name: original_filename, size: file_size, uploaded_at } = file
  return { id, field_key, original_filename, file_size, uploaded_at, scan_status: scanStatus(backend, file) }
}

/**
 * Reservations whose file has not arrived are left out, so they neither show up in a view nor use
 * up the upload limit.
 */
export const submissionFiles = (backend: Backend, { id }: StoredSubmission) =>
  backend.store
    .table('submission_files')
    .list(({ submission_id, is_stored }) => submission_id === id && is_stored)
    .map((row) => submissionFileView(backend, row))

/**
 * Starts with is_stored false. The field's earlier file therefore stays in place until
 * attachSubmissionFile runs for the new one.
 */
export const reserveSubmissionFile = (
  { store }: Backend,
  { id, company_id }: StoredSubmission,
  field_key: string,
  file: StoredFile,
) =>
  store
    .table('submission_files')
    .insert({ company_id, submission_id: id, field_key, file_id: file.id, is_stored: false })

/** A file that has arrived takes the place of its field's earlier one. */
export function attachSubmissionFile({ store }: Backend, { id, submission_id, field_key }: StoredSubmissionFile) {
  const files = store.table('submission_files')
  const earlier = files.list(
    (row) => row.submission_id === submission_id && row.field_key === field_key && row.is_stored,
  )
  // Skipping the row's own id matters when an upload is completed twice: by then it is itself
  // among the stored files of its field and would otherwise be removed.
  for (const row of earlier) if (row.id !== id) files.remove(row.id)
  files.update(id, { is_stored: true })
}

/**
 * Finds the interview by the intake token. Without a booking it returns an empty object, so it
 * adds no booking keys at all.
 */
function bookingAnswers(backend: Backend, { intake_token }: StoredSubmission): IntakeAnswers {
  const booking = interviewOf(backend, intake_token)
  if (!booking) return {}
  return {
    booking_confirmed: true,
    slot_booking_id: booking.availability_id,
    slot_booking_date: booking.date,
    slot_booking_start: booking.start_time,
    slot_booking_end: booking.end_time,
    slot_booking_timezone: booking.timezone,
    slot_booking_meeting_link: booking.meeting_link,
    slot_booking_location: booking.location,
    slot_booking_cancel_link: cancelLink(backend, booking),
  }
}

/** The candidate's own answers: nobody can claim a booking by sending its keys. */
export const withoutBookingKeys = (answers: IntakeAnswers): IntakeAnswers =>
  Object.fromEntries(Object.entries(answers).filter(([key]) => !/^(booking_confirmed$|slot_booking_)/.test(key)))

export function submissionView(backend: Backend, submission: StoredSubmission): FormSubmission {
  // The first three fields are named only to keep them out of the rest object.
  const { company_id: _, candidate_id: __, questionnaires: ___, responses, ...shown } = submission
  // Booking answers are spread after the responses, so the interview on record wins over a stored
  // answer with the same key.
  return {
    ...shown,
    timezone: companyOf(backend, submission).timezone,
    responses: { ...responses, ...bookingAnswers(backend, submission) },
    files: submissionFiles(backend, submission),
  }
}
