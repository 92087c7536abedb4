/*
 * Lets a candidate answer a request for documents, known only by the token in the path. Reading a
 * request returns it with the staff's attachments kept apart from the candidate's own uploads;
 * uploading checks every file by itself, stores the ones that pass and marks the request as
 * returned. Both routes look the request up by token and ask canUpload, so what the page offers
 * and what the upload accepts follow one rule. The exported helpers create requests, link stored
 * files to them and list those links.
 */
import type { Context, Hono } from 'hono'
import type {
  CandidateDocument,
  DocumentRequestView,
  DocumentUploadError,
} from '@/recruiting/document_request/documentRequest'
import { fileUrl, type StoredFile, scanStatus, storeUpload } from '../business/files'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { companyOf, hasExpired, inDays, newToken } from './candidates'
import type { Given, StoredDocumentRequest } from './data'

const REQUEST = '/api/document-requests/:token'
const MAX_MB = 25

/** Its link is "/document-request/" and its token. */
export const addDocumentRequest = (backend: Backend, fields: Given<StoredDocumentRequest, 'candidate_id'>) =>
  backend.store.table('document_requests').insert({
    subject: '',
    message: '',
    status: 'sent',
    token: newToken(),
    created_at: inDays(backend),
    returned_at: null,
    expires_at: inDays(backend, 14),
    ...fields,
  })

/**
 * The file must be in the store already, as this adds just the row that links it to the request.
 * `uploaded_by` later decides on which side of the page it is listed.
 */
export const attachDocument = (
  { store }: Backend,
  { id, company_id }: StoredDocumentRequest,
  file: StoredFile,
  uploaded_by: 'staff' | 'candidate',
) => store.table('candidate_documents').insert({ company_id, request_id: id, file_id: file.id, uploaded_by })

export const documentsOf = (backend: Backend, request: StoredDocumentRequest): CandidateDocument[] =>
  backend.store
    .table('candidate_documents')
    .list(({ request_id }) => request_id === request.id)
    .map(({ id, file_id, uploaded_by }) => {
      const file = backend.store.table('stored_files').get(file_id) as StoredFile
      const scan_status = scanStatus(backend, file)
      // A link needs both a staff file and a 'clean' scan. A candidate's own upload is listed with
      // its scan status but a null link, whatever the scan says.
      const download_url = uploaded_by === 'staff' && scan_status === 'clean' ? fileUrl(backend, file) : null
      return { id, filename: file.name, uploaded_by, uploaded_at: file.uploaded_at, scan_status, download_url }
    })

/**
 * A 'returned' request still takes files until it expires, so a candidate can add one they forgot.
 */
export const canUpload = (backend: Backend, request: StoredDocumentRequest) =>
  request.status !== 'closed' && !hasExpired(backend, request)

/** Why a document cannot be kept; null when it can. */
export function documentProblem({ name, size }: File): string | null {
  // Goes by the end of the name, in any letter case: `CV.PDF` passes, `cv.pdf.zip` does not.
  if (!/\.(pdf|docx?|png|jpe?g)$/i.test(name))
    return 'This file type is not accepted. Please use PDF, DOC, DOCX, PNG or JPG.'
  return size > MAX_MB * 1024 * 1024 ? `This file is larger than ${MAX_MB}MB.` : null
}

export function documentRequestRoutes(app: Hono, backend: Backend) {
  const requests = backend.store.table('document_requests')
  const requestOf = (context: Context) =>
    requests.find(({ token }) => token === context.req.param('token')) ?? refuse(404, 'This upload link is not valid.')

  app.get(REQUEST, (context) => {
    const request = requestOf(context)
    const { id, subject, message, status, expires_at } = request
    const { name: company_name, slug: company_slug } = companyOf(backend, request)
    const [expired, can_upload] = [hasExpired(backend, request), canUpload(backend, request)]
    const documents = documentsOf(backend, request)
    return context.json({
      request: { id, subject, message, status, expires_at, expired, can_upload, company_name, company_slug },
      attachments: documents.filter(({ uploaded_by }) => uploaded_by === 'staff'),
      uploads: documents.filter(({ uploaded_by }) => uploaded_by !== 'staff'),
    } satisfies DocumentRequestView)
  })

  app.post(`${REQUEST}/upload`, async (context) => {
    const files = (await context.req.formData()).getAll('documents').filter((part) => typeof part !== 'string')
    // Looked up after the body has arrived, so that status and expiry are judged as they stand
    // then and not when a slow upload began.
    const request = requestOf(context)
    if (!canUpload(backend, request)) refuse(410, 'This request does not take uploads any more.')
    if (files.length === 0) refuse(400, 'No file was sent.')
    const errors: DocumentUploadError[] = []
    for (const file of files) {
      const error = documentProblem(file)
      if (error) errors.push({ filename: file.name, error })
      else attachDocument(backend, request, await storeUpload(backend, request.company_id, file), 'candidate')
    }
    // One stored file is enough. With three sent and two refused, 2 < 3 marks the request as
    // returned; with all three refused it keeps its status, and the reply carries the three
    // errors.
    if (errors.length < files.length) requests.update(request.id, { status: 'returned', returned_at: inDays(backend) })
    return context.json({ errors })
  })
}
