/*
 * Takes in questionnaire documents by first reserving a place and then receiving the bytes.
 * Reserving checks the request and creates a stored file plus a submission file that is not yet
 * marked as stored. Once the bytes are there, completing attaches the file to the submission and
 * replaces the field's earlier one. Candidates are identified by the token in the path and staff
 * by their session, but both run through the same inner functions.
 */
import type { Context, Hono } from 'hono'
import type { UploadReservation } from '@/recruiting/forms/fileUploadsApi'
import {
  fileUrl,
  fillFile,
  reserveFile,
  type StoredFile,
  scanStatus,
  storedFileAnswer,
  uploadedFile,
  uploadTarget,
} from '../business/files'
import { jsonBody, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { StoredSubmission, StoredSubmissionFile } from './data'
import {
  attachSubmissionFile,
  reserveSubmissionFile,
  stillOpen,
  submissionByToken,
  submissionFiles,
  submissionFileView,
} from './submissions'

/**
 * Checked when a place is reserved. A megabyte here is 1024 * 1024 bytes, so the limit is
 * 10,485,760 bytes and a file of exactly that size still passes.
 */
export const UPLOAD_LIMITS = {
  max_files: 10,
  max_file_mb: 10,
  allowed_mime: ['application/pdf', 'image/jpeg', 'image/png', 'image/heic'],
}

const BY_STAFF = '/api/questionnaires/uploads'
const BY_CANDIDATE = '/api/candidate-form-submissions/:token/uploads'

/** The two-step upload of a submission's questionnaire documents, for the candidate and for staff. */
export function uploadRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const fileOf = ({ file_id }: StoredSubmissionFile) => store.table('stored_files').get(file_id) as StoredFile

  // The defaults make an incomplete request fail in a plain way: an empty field_key matches no
  // questionnaire and an empty content_type is not on the list. Nothing is stored until the four
  // checks have passed.
  function reserve(
    submission: StoredSubmission,
    { field_key = '', filename = 'upload', content_type = '', size = 0 }: Partial<UploadReservation>,
  ) {
    const { max_files, max_file_mb, allowed_mime } = UPLOAD_LIMITS
    // Files of the same field are not counted, since the new one will replace them. With ten
    // stored files, a new version of one sees nine others and passes, while a file for an eleventh
    // field is refused.
    const others = submissionFiles(backend, submission).filter((file) => file.field_key !== field_key)
    // The key must belong to a questionnaire attached to this submission: template 5 allows
    // questionnaire_5.
    if (!submission.questionnaires.some(({ template_id }) => field_key === `questionnaire_${template_id}`))
      refuse(400, 'This intake does not ask for that document.')
    if (!allowed_mime.includes(content_type)) refuse(400, 'File type is not allowed')
    if (size > max_file_mb * 1024 * 1024) refuse(400, `File exceeds ${max_file_mb}MB limit`)
    if (others.length >= max_files) refuse(400, `Maximum of ${max_files} files reached.`)

    const file = reserveFile(backend, { company_id: submission.company_id, name: filename, content_type, size })
    const reserved = reserveSubmissionFile(backend, submission, field_key, file)
    // A candidate has no session: the reservation's own secret opens the local upload.
    const upload = { ...uploadTarget(backend, file, `${BY_STAFF}/local`), fields: { key: file.token } }
    return { file: submissionFileView(backend, reserved), upload }
  }

  // Attaches only a file whose bytes are present. Calling it again for the same upload changes
  // nothing, because attachSubmissionFile spares the row's own id.
  function complete(upload: StoredSubmissionFile) {
    if (!fileOf(upload).bytes) refuse(409, 'The file has not arrived.')
    attachSubmissionFile(backend, upload)
    return { file: submissionFileView(backend, upload) }
  }

  /** What lies in the object store is named by its address; all else is handed out. */
  function download(upload: StoredSubmissionFile) {
    const file = fileOf(upload)
    // Only a PDF whose scan came out clean gets an address, as JSON. Images and files with another
    // scan status are answered by storedFileAnswer, so callers must handle both kinds of reply.
    const isLinked = file.content_type === 'application/pdf' && scanStatus(backend, file) === 'clean'
    return isLinked ? Response.json({ download: { url: fileUrl(backend, file) } }) : storedFileAnswer(backend, file)
  }

  app.post(`${BY_STAFF}/local`, async (context) => {
    const bytes = await uploadedFile(context)
    const form = await context.req.formData()
    // The form's file_id is the id of the submission file, not of the stored file behind it.
    const upload = store.table('submission_files').get(String(form.get('file_id')))
    // An unknown id, a reservation already used and a wrong key get the same 404. This has to come
    // before fillFile, which would otherwise write to the file.
    if (!upload || upload.is_stored || fileOf(upload).token !== form.get('key'))
      refuse(404, 'There is no such reservation.')
    // Must finish first, because complete refuses a file without bytes.
    await fillFile(backend, upload.file_id, bytes)
    return context.json(complete(upload))
  })

  // The id must belong to the submission of the token in the path; another submission's file is
  // answered as if it did not exist.
  function candidateUpload(context: Context, submission: StoredSubmission) {
    const upload = store.table('submission_files').get(context.req.param('id'))
    return upload?.submission_id === submission.id ? upload : refuse(404, 'There is no such file.')
  }

  const openIntake = (context: Context) => stillOpen(submissionByToken(context, backend))
  // The intake is checked before the body is read, so a closed or expired one is refused first.
  app.post(BY_CANDIDATE, async (context) => context.json(reserve(openIntake(context), await jsonBody(context))))
  app.post(`${BY_CANDIDATE}/:id/complete`, (context) =>
    context.json(complete(candidateUpload(context, openIntake(context)))),
  )
  // Reads through submissionByToken without stillOpen, so a candidate can fetch documents after
  // handing in.
  app.get(`${BY_CANDIDATE}/:id/download`, (context) =>
    download(candidateUpload(context, submissionByToken(context, backend))),
  )

  const employee = staffRoutes(app, backend, 'employee')
  // Staff name the submission by id and pass neither the expiry nor the stillOpen check, so they
  // can add documents to an intake that is already handed in.
  employee.post<UploadReservation>(BY_STAFF, ({ find, body }) =>
    reserve(find('form_submissions', body.submission_id), body),
  )
  employee.post(`${BY_STAFF}/:id/complete`, ({ find, params }) => complete(find('submission_files', params.id)))
  employee.get(`${BY_STAFF}/:id/download`, ({ find, params }) => download(find('submission_files', params.id)))
}
