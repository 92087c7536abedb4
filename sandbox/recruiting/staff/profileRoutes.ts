/*
 * Serves the candidate profile and the files that belong to it: search, details, conversion
 * requests, résumés, their retention policy and requests for signed documents. Profile paths name
 * the candidate by email within the employee's company, while most other paths use an id. Reads
 * hand over to the profile view, and downloads of both kinds pass one check of the scan status.
 * Changes to a candidate's status are carried over to the job application that it stands for.
 */
import { type CandidateDetailsUpdate, DETAIL_FIELDS } from '@/recruiting/candidate_profile/candidate'
import { DEFAULT_RETENTION, RETENTION_LIMITS, type ResumePolicy } from '@/recruiting/candidate_profile/resumePolicy'
import { fileUrl, type StoredFile, scanStatus, storeUpload } from '../../business/files'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { mentions, only } from '../../core/lists'
import { refuse } from '../../core/session'
import { candidateByEmail, jobName } from '../candidates'
import { addDocumentRequest, attachDocument, documentProblem, documentsOf } from '../documentRequestRoutes'
import type { HiringRoutes } from './access'
import { profileView, resumeFields } from './profileView'
import { sendDueReminders } from './reminderRoutes'

const PROFILE = '/api/candidates/:email'
const POLICY = '/manager/candidates/resume-policy'
const REQUESTS = '/manager/candidates/:id/document-requests'
const DOCUMENT = '/manager/candidate-documents/:id'

/**
 * Gives out a link only once the scan status is clean. A blocked file answers 403 and one in any
 * other state 409, with the kind in the error code, such as resume_scan_pending.
 */
function downloadLink(backend: Backend, file: StoredFile, kind: 'resume' | 'document') {
  const status = scanStatus(backend, file)
  if (status === 'blocked') refuse(403, `${kind}_blocked_by_scan`)
  if (status !== 'clean') refuse(409, `${kind}_scan_pending`)
  return { url: fileUrl(backend, file) }
}

export function profileRoutes({ employee, hr, fullHr, manager }: HiringRoutes, backend: Backend) {
  const named = ({ company, params }: StaffRequest<unknown>) =>
    candidateByEmail(backend, company.id, params.email ?? '') ?? refuse(404, 'Candidate not found.')

  // The filters must all match. Status is compared without regard to case or to spaces around the
  // query, and it is skipped when missing, as is the recruiter.
  hr.get('/manager/candidate-search', ({ rows, query }) => ({
    candidates: rows(
      'candidates',
      (row) =>
        mentions(query.q, row.name, row.email) &&
        mentions(query.job_applied, row.job_applied) &&
        (!query.status || row.status.toLowerCase() === query.status.trim().toLowerCase()) &&
        (!query.recruiter_id || row.recruiter_id === Number(query.recruiter_id)),
    ).map((row) => ({
      ...only(row, ['id', 'name', 'email', 'job_applied', 'status', 'conversion_status']),
      ...only(resumeFields(backend, row), ['resume_url', 'resume_filename']),
    })),
  }))

  // Due reminders go out before the view is built, so the profile already shows its own reminder
  // as sent.
  employee.get(PROFILE, (request) => {
    sendDueReminders(backend, request)
    return profileView(backend, request, named(request))
  })

  fullHr.put<CandidateDetailsUpdate>(PROFILE, (request) => {
    const { body, change, find, now, rows } = request
    // The old values are taken out before anything is written, because the steps below compare the
    // body with them.
    const { id, job_applied, ...before } = named(request)
    if (!body.name?.trim()) refuse(400, 'A name is required.')
    change('candidates', id, only(body, DETAIL_FIELDS))
    // A status equal to the old one does not count as set, so saving an unchanged form leaves the
    // application's stage and its date alone.
    const isSet = Boolean(body.status) && body.status !== before.status
    // The status is for the job beside it, which may now be another one that they have applied for.
    const [other] = rows(
      'job_applications',
      (row) =>
        body.job_applied !== job_applied &&
        row.candidate_id === id &&
        jobName(backend, find('job_openings', row.job_opening_id)) === body.job_applied,
    )
    // Without a switch to another job, the status belongs to the application that the candidate
    // already had.
    const application_id = other?.id ?? before.application_id
    // After a switch the candidate takes over the stage of the other application, unless the same
    // save sets a new status. If the old job stood at "Offer" and the other one at "New", changing
    // just the job leaves the candidate at "New".
    if (other) change('candidates', id, { application_id, status: isSet ? body.status : other.stage })
    if (application_id && isSet)
      change('job_applications', application_id, { stage: body.status, stage_changed_at: now })
  })

  // A rejected conversion can be requested again, so the date and reason of the earlier decision
  // are cleared. A pending or approved one is refused with 409.
  employee.post('/recruiter/candidates/:id/request-conversion', ({ find, change, params, now }) => {
    const { id, conversion_status } = find('candidates', params.id)
    if (conversion_status === 'pending' || conversion_status === 'approved')
      refuse(409, `The conversion is already ${conversion_status}.`)
    change('candidates', id, {
      conversion_status: 'pending',
      conversion_requested_at: now,
      conversion_reviewed_at: null,
      conversion_rejection_reason: null,
    })
  })

  employee.get(`${PROFILE}/resume-url`, (request) => {
    const { object_key } = request.query
    // Without a key this picks the first id, which is the current résumé. A key is searched only
    // among the candidate's own files, as text, so the id of another candidate's file ends in 404.
    const fileId = named(request).resume_file_ids.find((id) => !object_key || String(id) === object_key)
    return downloadLink(
      backend,
      request.find('stored_files', fileId ?? refuse(404, 'There is no such resume.')),
      'resume',
    )
  })

  manager.get(
    POLICY,
    ({ company }): ResumePolicy => ({ retention_limit: company.resume_retention_limit ?? DEFAULT_RETENTION }),
  )
  // Accepts only the limits on offer. Saving one does not shorten the version lists already
  // stored.
  manager.put<ResumePolicy>(POLICY, ({ company, body }): ResumePolicy => {
    const retention_limit =
      RETENTION_LIMITS.find((limit) => limit === body.retention_limit) ?? refuse(400, 'This limit is not offered.')
    backend.store.table('companies').update(company.id, { resume_retention_limit: retention_limit })
    return { retention_limit }
  })
  // The first id is the current résumé, so only the earlier versions leave the list: [9, 7, 4]
  // becomes [9]. An empty list stays empty. The stored files themselves are not touched here.
  manager.post('/manager/candidates/:id/resume-versions/cleanup', ({ find, change, params }) => {
    change('candidates', params.id, { resume_file_ids: find('candidates', params.id).resume_file_ids.slice(0, 1) })
  })
}

/**
 * Handles requests for signed documents from the staff's side: sending them with attachments,
 * listing, closing and deleting them, and downloading or removing single documents.
 */
export function candidateDocumentRoutes({ hr, fullHr }: HiringRoutes, backend: Backend) {
  hr.get(REQUESTS, ({ find, rows, params }) => {
    const { id } = find('candidates', params.id)
    const requests = rows('document_requests', ({ candidate_id }) => candidate_id === id).sort((a, b) =>
      b.created_at.localeCompare(a.created_at),
    )
    return { results: requests.map((request) => ({ ...request, files: documentsOf(backend, request) })) }
  })

  fullHr.post(REQUESTS, async ({ find, params, company, context }) => {
    const { id: candidate_id, name, email } = find('candidates', params.id)
    // A body that cannot be read as a form counts as an empty one, which still sends a request
    // with the default subject and no attachments.
    const form = await context.req.formData().catch(() => new FormData())
    const files = form.getAll('attachments').filter((part) => typeof part !== 'string')
    // Every file is checked before anything is stored, so one bad attachment does not leave half a
    // request behind.
    for (const file of files) if (documentProblem(file)) refuse(400, `${file.name}: ${documentProblem(file)}`)

    const subject = String(form.get('subject') ?? `Document signing request by ${company.name}`)
    const message = String(form.get('message') ?? '')
    const request = addDocumentRequest(backend, { company_id: company.id, candidate_id, subject, message })
    // Files are stored and attached one after the other, which keeps their order, and the mail
    // leaves only when all are in place.
    for (const file of files) attachDocument(backend, request, await storeUpload(backend, company.id, file), 'staff')
    backend.outbox.send({
      to: email,
      subject,
      text: message || `Hello ${name},\n\nPlease send us your signed documents.`,
      links: [{ label: 'Upload documents', href: `${backend.appOrigin}/document-request/${request.token}` }],
    })
  })

  fullHr.post('/manager/candidate-document-requests/:id/close', ({ change, params }) => {
    change('document_requests', params.id, { status: 'closed' })
  })
  fullHr.delete(`${REQUESTS}/:requestId`, ({ find, rows, remove, params }) => {
    const { id, candidate_id } = find('document_requests', params.requestId)
    // The request must belong to the candidate in the path, or a mismatched pair of ids would
    // delete another candidate's request.
    if (candidate_id !== Number(params.id)) refuse(404, 'Not found.')
    // The documents go first, so that none is left pointing at a request that is gone.
    for (const file of rows('candidate_documents', ({ request_id }) => request_id === id))
      remove('candidate_documents', file.id)
    remove('document_requests', id)
  })

  // The id is that of the document row, which leads to the stored file whose scan status decides.
  hr.get(`${DOCUMENT}/download`, ({ find, params }) =>
    downloadLink(backend, find('stored_files', find('candidate_documents', params.id).file_id), 'document'),
  )
  fullHr.delete(DOCUMENT, ({ remove, params }) => void remove('candidate_documents', params.id))
}
