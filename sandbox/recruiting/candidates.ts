import { randomBytes } from 'node:crypto'
import type { Context } from 'hono'
import { DEFAULT_RETENTION } from '@/recruiting/candidate_profile/resumePolicy'
import type { Company } from '../business/companies'
import { storeUpload } from '../business/files'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { OfTenant } from '../core/store'
import { iso, minutes } from '../core/zoneDay'
import type { Given, StoredCandidate, StoredJobOpening } from './data'

export const newToken = () => randomBytes(16).toString('hex')

/** An instant so many days from now; in the past for a negative number. */
export const inDays = ({ now }: Backend, days = 0) => iso(now().toMillis() + minutes(days * 24 * 60))

export const hasExpired = (backend: Backend, { expires_at }: { expires_at: string }) => expires_at < inDays(backend)

export const companyOf = ({ store }: Backend, { company_id }: Pick<OfTenant, 'company_id'>) =>
  store.table('companies').get(company_id) as Company

/** How a profile names a job: with its address where another one has the same title. */
export function jobName({ store }: Backend, { id, company_id, title, slug }: StoredJobOpening) {
  const isTwin = (job: StoredJobOpening) => job.id !== id && job.company_id === company_id && job.title === title
  return store.table('job_openings').find(isTwin) ? `${title} (${slug})` : title
}

/** Links lead back to the host from which the request came, which may be the tenant's own. */
export const pageOrigin = (context: Context, { appOrigin }: Backend) => context.req.header('Origin') ?? appOrigin

export const isEmail = (text: unknown) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(String(text).trim())

/** By the address that they use now, else by one under which they were invited or have applied. */
export function candidateByEmail({ store }: Backend, company_id: number, email: string) {
  const address = email.trim().toLowerCase()
  const candidates = store.table('candidates')
  const isFrom = (row: OfTenant, used: string) => row.company_id === company_id && used.trim().toLowerCase() === address
  return (
    candidates.find((row) => isFrom(row, row.email)) ??
    candidates.get(store.table('form_submissions').find((row) => isFrom(row, row.invite_email))?.candidate_id)
  )
}

export const addCandidate = (backend: Backend, fields: Given<StoredCandidate, 'email' | 'name'>) =>
  backend.store.table('candidates').insert({
    phone: '',
    address: '',
    status: 'Applied',
    application_id: null,
    job_applied: '',
    notes: '',
    linkedin: '',
    other_link: '',
    recruiter_id: null,
    resume_file_ids: [],
    conversion_status: 'none',
    conversion_requested_at: null,
    conversion_reviewed_at: null,
    conversion_rejection_reason: null,
    employee_recruiter_id: null,
    created_at: inDays(backend),
    ...fields,
    email: fields.email.trim().toLowerCase(),
  })

/** The candidate with this address; a new one when there is none. */
export const candidateFor = (backend: Backend, fields: Given<StoredCandidate, 'email' | 'name'>) =>
  candidateByEmail(backend, fields.company_id, fields.email) ?? addCandidate(backend, fields)

/**
 * Takes what a candidate says about themselves; what they leave empty stays as it was. So does an address that is somebody
 * else's, and the job of an applicant: the status beside it is that application's.
 */
export function tellAboutCandidate(
  backend: Backend,
  id: number,
  { job_applied, email = '', ...details }: Partial<StoredCandidate>,
) {
  const candidates = backend.store.table('candidates')
  const { company_id } = candidates.get(id) as StoredCandidate
  const isTheirs = isEmail(email) && [undefined, id].includes(candidateByEmail(backend, company_id, email)?.id)
  const hasApplied = backend.store.table('job_applications').find(({ candidate_id }) => candidate_id === id)
  const told = Object.entries({
    ...details,
    email: isTheirs && email.trim().toLowerCase(),
    job_applied: !hasApplied && job_applied,
  })
  candidates.update(id, Object.fromEntries(told.filter(([, value]) => value)))
}

const RESUME_MB = 10

/** The resume of a multipart request, if it has one; refuses one that could not be kept. */
export function resumeIn(form: FormData): File | undefined {
  const resume = form.get('resume')
  if (!resume || typeof resume === 'string') return undefined
  if (!/\.(pdf|docx?|txt)$/i.test(resume.name)) refuse(400, 'The resume must be a PDF, DOC, DOCX or TXT file.')
  if (resume.size > RESUME_MB * 1024 * 1024) refuse(400, `The resume exceeds the ${RESUME_MB}MB limit.`)
  return resume
}

/** Stores a candidate's newest resume; the earlier ones stay as its versions. */
export async function keepResume(backend: Backend, candidateId: number, resume: File) {
  const candidates = backend.store.table('candidates')
  const { company_id, resume_file_ids } = candidates.get(candidateId) as StoredCandidate
  const file = await storeUpload(backend, company_id, resume)
  const versions = companyOf(backend, file).resume_retention_limit ?? DEFAULT_RETENTION
  candidates.update(candidateId, { resume_file_ids: [file.id, ...resume_file_ids.slice(0, versions)] })
  return file
}
