/*
 * Serves a candidate's intake form under its token: reading it, saving a draft, submitting it and
 * booking an interview from within it. The writing routes read the request body first, then pass
 * the submission through stillOpen before they change anything, and end in save. That function
 * stores the answers and hands the contact details among them on to the candidate's record.
 * Submitting and booking also share attachResume, while a draft leaves a sent resume aside.
 */
import type { Context, Hono } from 'hono'
import { isRecord } from '@/core/isRecord'
import type { IntakeBookingReply } from '@/recruiting/forms/candidateIntakeApi'
import type { IntakeAnswers } from '@/recruiting/forms/formSubmission'
import { jsonBody } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { answerProblems } from './answerChecks'
import { companyOf, inDays, keepResume, resumeIn, tellAboutCandidate } from './candidates'
import type { StoredSubmission } from './data'
import { bookInterview, cancelLink, guestIn, interviewOf, markInterviewScheduled } from './interviews'
import {
  attachSubmissionFile,
  reserveSubmissionFile,
  stillOpen,
  submissionByToken,
  submissionFiles,
  submissionView,
  withoutBookingKeys,
} from './submissions'
import { UPLOAD_LIMITS } from './uploadRoutes'

const INTAKE = '/api/candidate-forms/intake/:token'

/** The answers of a save or a submit, which come as JSON or, beside a resume, as a form. */
async function answersIn(context: Context): Promise<{ answers: IntakeAnswers; resume?: File }> {
  const form = context.req.header('Content-Type')?.includes('multipart') ? await context.req.formData() : null
  // In a multipart form the answers are JSON text in the `responses` part. If that part is absent,
  // `String(null)` parses to null, so the gap reaches the isRecord check as a value and not as a
  // parse error.
  const answers: unknown = form ? JSON.parse(String(form.get('responses'))) : (await jsonBody(context)).responses
  if (!isRecord(answers)) refuse(400, 'The answers are missing.')
  return { answers: withoutBookingKeys(answers), resume: form ? resumeIn(form) : undefined }
}

export function intakeRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const templateOf = ({ template_id }: StoredSubmission) => store.table('form_templates').get(template_id)
  // A resume counts under any scan status but 'blocked', so the candidate need not wait for the
  // scan. Questionnaires are held to more: refuseIfIncomplete wants theirs 'clean'.
  const hasResume = (submission: StoredSubmission) =>
    submissionFiles(backend, submission).some(
      ({ field_key, scan_status }) => field_key === 'resume' && scan_status !== 'blocked',
    )
  const questionnairesOf = ({ questionnaires }: StoredSubmission) =>
    questionnaires.map((entry) => ({ ...entry, template: store.table('questionnaires').get(entry.template_id) }))

  function save(
    { id, candidate_id }: StoredSubmission,
    responses: IntakeAnswers,
    changes: Partial<StoredSubmission> = {},
  ) {
    // A missing answer becomes an empty string. A draft holding just `full_name: ' Ada '` gives
    // the name 'Ada' and four empty details.
    const text = (key: string) => String(responses[key] ?? '').trim()
    const details = {
      email: text('email'),
      name: text('full_name'),
      phone: text('phone'),
      job_applied: text('candidate_position'),
      linkedin: text('linkedin'),
    }
    tellAboutCandidate(backend, candidate_id, details)
    // `changes` comes last so that the 'submitted' of a submit wins over 'in_progress'. The
    // answers are not merged with the earlier ones here; a caller that wants to keep those must
    // pass them in, as the booking route does.
    const saved = { responses, status: 'in_progress', updated_at: inDays(backend), ...changes } as const
    return submissionView(backend, store.table('form_submissions').update(id, saved) as StoredSubmission)
  }

  async function attachResume(submission: StoredSubmission, resume?: File) {
    if (!resume) return
    const file = await keepResume(backend, submission.candidate_id, resume)
    attachSubmissionFile(backend, reserveSubmissionFile(backend, submission, 'resume', file))
  }

  // Runs before the resume is stored or an answer saved, so a refusal leaves the form as it was.
  // The first gap found ends the request, and the order of the checks decides which message the
  // candidate sees.
  function refuseIfIncomplete(submission: StoredSubmission, answers: IntakeAnswers, resume?: File) {
    const { booking_required, intake_token, questionnaires, document_upload_mode } = submission
    const files = submissionFiles(backend, submission)
    // Files are matched by field key: the questionnaire with template id 7 needs a file under
    // `questionnaire_7`.
    const isClean = (id: number) =>
      files.some(({ field_key, scan_status }) => field_key === `questionnaire_${id}` && scan_status === 'clean')
    if (booking_required && !interviewOf(backend, intake_token)) refuse(400, 'An interview has to be booked first.')
    // An entry that leaves `required` undefined counts as required; just an explicit false lifts
    // it.
    if (questionnaires.some(({ required, template_id }) => required !== false && !isClean(template_id)))
      refuse(400, 'A required questionnaire is missing.')
    if (document_upload_mode === 'required' && !resume && !hasResume(submission)) refuse(400, 'A document is required.')
    // A form sent without a template has no fields to check, hence the empty list.
    const fields = answerProblems(templateOf(submission)?.fields ?? [], answers)
    if (Object.keys(fields).length > 0) refuse(400, { error: 'Some answers are missing or not valid.', fields })
  }

  app.get(INTAKE, (context) => {
    const submission = submissionByToken(context, backend)
    return context.json({
      template: templateOf(submission),
      submission: submissionView(backend, submission),
      questionnaires: questionnairesOf(submission),
      storage: UPLOAD_LIMITS,
      company: { slug: companyOf(backend, submission).slug },
      document_upload_mode: submission.document_upload_mode,
      has_existing_document: hasResume(submission),
    })
  })

  app.patch(INTAKE, async (context) => {
    // A draft may be incomplete, so refuseIfIncomplete is not asked here.
    const { answers } = await answersIn(context)
    return context.json({ responses: save(stillOpen(submissionByToken(context, backend)), answers).responses })
  })

  app.post(`${INTAKE}/submit`, async (context) => {
    const { answers, resume } = await answersIn(context)
    const submission = stillOpen(submissionByToken(context, backend))
    refuseIfIncomplete(submission, answers, resume)
    await attachResume(submission, resume)
    // The status changes last: if storing the resume fails, the form stays open and can be
    // submitted again.
    const submitted = save(submission, answers, { status: 'submitted', submitted_at: inDays(backend) })
    return context.json({ submission: submitted, questionnaires: questionnairesOf(submission) })
  })

  app.post(`${INTAKE}/book-slot`, async (context) => {
    const form = await context.req.formData()
    const submission = stillOpen(submissionByToken(context, backend))
    const guest = guestIn(form)
    const resume = resumeIn(form)
    const { intake_token: token, recruiter_id: recruiterId } = submission
    // The guest's details and the resume are read before this, so that a form with a blank field
    // is refused while the slot is still free. The upload waits until after it, since the slot
    // should be held before anything is awaited.
    const booking = bookInterview(backend, { token, recruiterId, slotId: form.get('availability_id'), guest })
    markInterviewScheduled(backend, submission.candidate_id, submission.id)
    await attachResume(submission, resume)
    // Earlier answers stay, and the guest's details replace those under the same keys. `linkedin`
    // is replaced only if the form has that part. The form remains 'in_progress' and still has to
    // be submitted.
    const { responses } = save(submission, {
      ...submission.responses,
      full_name: guest.candidate_name,
      email: guest.candidate_email,
      phone: guest.candidate_phone,
      candidate_position: guest.candidate_position,
      ...(form.has('linkedin') && { linkedin: form.get('linkedin') }),
    })
    const { availability_id: id, date, start_time, end_time, timezone, meeting_link, location } = booking
    return context.json({
      message: 'Your interview is booked. A confirmation is on its way by email.',
      booking_confirmed: true,
      responses,
      slot: { id, date, start_time, end_time, timezone, meeting_link, location },
      cancellation_link: cancelLink(backend, booking),
    } satisfies IntakeBookingReply)
  })
}
