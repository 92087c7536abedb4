/*
 * Serves a company's public job pages: a filtered list of its published jobs, one job in full, and
 * the endpoint that takes an application. The routes find the company by the slug in the path and
 * reach jobs through the same published-only lookup, so a draft or closed job cannot be read or
 * applied for. An application passes from the checked request body to `addApplication`, which
 * opens the intake form, files the application and ties the candidate to it. The demo seeding
 * calls `addApplication` too, with a date in the past.
 */
import type { Context, Hono } from 'hono'
import type { PublicJob } from '@/recruiting/careers/publicJob'
import type { JobApplicationBody } from '@/recruiting/careers/publicJobsApi'
import { jsonBody } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { mentions, only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import { companyBySlug } from '../core/tenants'
import { dayOf } from '../core/zoneDay'
import { candidateByEmail, companyOf, inDays, isEmail, jobName, pageOrigin } from './candidates'
import type { StoredCandidate, StoredJobApplication, StoredJobOpening, StoredSubmission } from './data'
import { openSubmission } from './submissions'

/** The ranking's rubric and the staff's own notes are not among them. */
const PUBLIC_FIELDS = [
  'id',
  'slug',
  'title',
  'summary',
  'description',
  'responsibilities',
  'requirements',
  'role_details',
  'key_requirements',
  'benefits',
  'location',
  'country',
  'region',
  'city',
  'work_arrangement',
  'employment_type',
  'job_category',
  'seniority',
  'pay_min',
  'pay_max',
  'pay_currency',
  'published_at',
  'apply_deadline',
] as const

/**
 * What `addApplication` needs to know about a person. From a request it comes out of
 * `applicantIn`, which has checked it; other callers build it themselves.
 */
interface Applicant {
  name: string
  email: string
  phone: string
  source: string
}

/** Records an application and opens its intake form, for which no interview has to be booked. */
export function addApplication(
  backend: Backend,
  job: StoredJobOpening,
  { name, email, phone, source }: Applicant,
  applied_at = inDays(backend),
): StoredJobApplication {
  // The job's own form wins over the most recently updated active template; with neither, the
  // submission gets a null template.
  const { store } = backend
  const { company_id, recruiter_id } = job
  const [latest] = store
    .table('form_templates')
    .list((template) => template.company_id === company_id && template.status === 'active')
    .sort((a, b) => b.updated_at.localeCompare(a.updated_at))
  // This must come first: it yields the candidate and the submission whose ids the application
  // stores.
  const { id: submission_id, candidate_id } = openSubmission(backend, {
    company_id,
    recruiter_id,
    template_id: job.apply_form_id ?? latest?.id ?? null,
    invite_name: name,
    invite_email: email,
    invite_phone: phone,
    booking_required: false,
    responses: { candidate_position: job.title, job_title: job.title, source_job_opening_id: job.id },
    created_at: applied_at,
  })
  const fields = { company_id, job_opening_id: job.id, candidate_id, submission_id, source, applied_at }
  const application = store.table('job_applications').insert({ ...fields, stage: 'Applied', stage_changed_at: null })
  const candidates = store.table('candidates')
  // The candidate has one stage, which belongs to one application. A rejected candidate starts
  // again at "Applied" with this application. One without an application gets this one but keeps a
  // job already named. For anybody else nothing changes, so a second application does not disturb
  // the stage of the first.
  const { status, application_id, job_applied } = candidates.get(candidate_id) as StoredCandidate
  const title = jobName(backend, job)
  if (status === 'Rejected')
    candidates.update(candidate_id, { status: 'Applied', application_id: application.id, job_applied: title })
  else if (!application_id)
    candidates.update(candidate_id, { application_id: application.id, job_applied: job_applied || title })
  return application
}

/**
 * Relies on `refuse` not returning, so the applicant at the end has passed each check. Consent
 * must be exactly `true`; the name is trimmed for the check alone and handed on as typed.
 */
function applicantIn(body: Partial<JobApplicationBody>): Applicant {
  const { name = '', email = '', phone = '', source = 'public_jobs' } = body
  if (body.website) refuse(400, 'This application could not be accepted.')
  if (!name.trim() || body.consent !== true) refuse(400, 'Your name and your consent are required.')
  if (!isEmail(email)) refuse(400, 'Please enter a valid email address.')
  // Texts and numbers both work: "7" matches 3 and 4. A missing value becomes NaN, which equals
  // nothing, so it is refused as well.
  if (Number(body.challenge_answer) !== Number(body.challenge_a) + Number(body.challenge_b))
    refuse(400, 'The answer to the security check is not right.')
  return { name, email, phone, source }
}

export function careersRoutes(app: Hono, backend: Backend) {
  const { store } = backend

  // The status is tested here, so both the list and `jobOf` leave out drafts, closed and deleted
  // jobs.
  function publishedJobs(context: Context) {
    const { id } = companyBySlug(context, backend)
    return store.table('job_openings').list(({ company_id, status }) => company_id === id && status === 'published')
  }

  const jobOf = (context: Context) =>
    publishedJobs(context).find(({ slug }) => slug === context.req.param('job')) ??
    refuse(404, 'This job is not open any more.')

  app.get('/api/public/:slug/jobs', (context) => {
    const query = context.req.query()
    // A filter that is absent lets a job pass; otherwise commas separate the alternatives, so
    // `country=CA,US` keeps a job in CA.
    const isAmong = (name: string, value: unknown) => !query[name] || query[name].split(',').includes(String(value))
    const since = query.posted_within_days ? inDays(backend, -Number(query.posted_within_days) || 0) : ''
    // The whole result is filtered and sorted, newest first, before `pageOf` cuts it; paging
    // earlier would give wrong totals and an unstable order.
    const found = publishedJobs(context)
      .filter(
        (job) => mentions(query.q, job.title, job.slug, job.summary, job.description) && mentions(query.city, job.city),
      )
      .filter((job) =>
        (['country', 'region', 'work_arrangement', 'employment_type', 'job_category'] as const).every((name) =>
          isAmong(name, job[name]),
        ),
      )
      .filter((job) => String(job.published_at) >= since)
      .sort((a, b) => String(b.published_at).localeCompare(String(a.published_at)))
    const { items, pagination } = pageOf(found, query)
    return context.json({ results: items.map((job) => only(job, PUBLIC_FIELDS)), ...pagination })
  })

  app.get('/public/:slug/jobs/:job', (context) => {
    const job = jobOf(context)
    // The recruiter is looked up only if the job allows it, and no more than name and email leave
    // the server. Otherwise the value is undefined, which JSON drops.
    const owner = job.show_recruiter ? store.table('staff').get(job.recruiter_id) : undefined
    const recruiter = owner && { name: owner.full_name, email: owner.email }
    return context.json({ ...only(job, PUBLIC_FIELDS), recruiter } satisfies PublicJob)
  })

  app.post('/public/:slug/jobs/:job/apply', async (context) => {
    const applicant = applicantIn(await jsonBody<JobApplicationBody>(context))
    const job = jobOf(context)
    const company = companyOf(backend, job)
    // The deadline counts by whole days in the company's time zone: one of 2027-03-01 still admits
    // applications throughout that day there and refuses them from 2027-03-02.
    const today = dayOf(backend.now().toMillis(), company.timezone).date
    if (job.apply_deadline && job.apply_deadline.slice(0, 10) < today)
      refuse(410, 'The deadline for this job has passed.')

    // Looked up before `addApplication`, so that `known` means somebody who was here before this
    // request. For a newcomer the id is undefined and matches no application.
    const known = candidateByEmail(backend, company.id, applicant.email)
    const earlier = store
      .table('job_applications')
      .find((row) => row.job_opening_id === job.id && row.candidate_id === known?.id)
    // A repeated application reuses the earlier submission, so no second row or form comes into
    // being.
    const { submission_id } = earlier ?? addApplication(backend, job, applicant)
    const { intake_token } = store.table('form_submissions').get(submission_id) as StoredSubmission
    const intake_url = `${pageOrigin(context, backend)}/apply/${intake_token}`
    // Sent before the refusal below, since somebody who applies twice gets the link by mail alone.
    // It goes to the address on the candidate's record, which may differ from the one just typed.
    backend.outbox.send({
      to: known?.email ?? applicant.email,
      subject: `Your application: ${job.title}`,
      text: `Thank you for applying to ${company.name}. This link leads back to your form at any time.`,
      links: [{ label: 'Open your application', href: intake_url }],
    })
    // Knowing somebody's address must not open what they have handed in.
    if (earlier) refuse(409, 'You have already applied for this job. We have emailed you the link to your application.')
    return context.json({ intake_url })
  })
}
