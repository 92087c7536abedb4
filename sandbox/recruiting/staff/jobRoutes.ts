/*
 * Serves the job openings to the staff: listing, reading, saving and moving them between statuses.
 * Saves go through one function that checks the body and settles the slug, while publishing,
 * closing and deleting share another that records the change in the job's history. A new job
 * starts as a draft, and a later save leaves its status alone. Deleting is a status as well, so
 * the row stays in the table.
 */
import { JOB_NUMBER_FIELDS, JOB_TEXT_FIELDS, type JobOpeningBody } from '@/recruiting/job_postings/jobOpening'
import type { StaffRequest } from '../../business/staffRoutes'
import { groupBy, mentions, pageOf } from '../../core/lists'
import { refuse } from '../../core/session'
import type { StoredJobOpening } from '../data'
import type { HiringRoutes } from './access'

const JOBS = '/manager/job-openings'
export const JOB = `${JOBS}/:id{[0-9]+}`
const MAX_SLUG = 160

/**
 * NFKD splits an accented letter into its base and a mark, so dropping the marks keeps the letter:
 * "Café & Bar" becomes "cafe-bar". Text without Latin letters or digits comes out empty.
 */
const slugOf = (text: string) =>
  text
    .normalize('NFKD')
    .toLowerCase()
    .replace(/\p{M}/gu, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')

/**
 * A slug that was typed in is refused when taken, while one made from the title is numbered until
 * it is free. The job's own row is left out through ownId, so saving it again keeps its slug.
 * Deleted jobs still count as taken, since their rows remain.
 */
function freeSlug({ body, rows }: StaffRequest<JobOpeningBody>, ownId?: number) {
  const taken = new Set(rows('job_openings', ({ id }) => id !== ownId).map(({ slug }) => slug))
  const wanted = slugOf(body.slug || body.title || '') || 'job'
  if (wanted.length > MAX_SLUG) refuse(400, `The slug may have at most ${MAX_SLUG} characters.`)
  if (body.slug && taken.has(wanted)) refuse(409, 'Another job already uses this slug.')
  let slug = wanted
  // With "stylist" and "stylist-2" taken, the loop ends at "stylist-3".
  for (let number = 2; taken.has(slug); number++) slug = `${wanted}-${number}`
  return slug
}

/** A save carries the whole posting: what it leaves out has been cleared. */
function postingIn(request: StaffRequest<JobOpeningBody>, ownId?: number) {
  const { body, rows } = request
  const { title, description, apply_form_id = null, apply_deadline } = body
  if (!title || !description) refuse(400, 'A title and a description are required.')
  // The pattern insists on a leading year, month and day, and Date.parse then rejects impossible
  // ones: "2026-13-01" fits the pattern but gives NaN, which counts as false.
  if (apply_deadline && !(/^\d{4}-\d\d-\d\d/.test(apply_deadline) && Date.parse(apply_deadline)))
    refuse(400, 'The deadline must be an ISO date, such as 2026-01-31T23:59:00.')
  if (apply_form_id !== null && rows('form_templates', ({ id }) => id === apply_form_id).length === 0)
    refuse(400, 'There is no form template with this id.')
  // The checked and computed values follow the spread so that they win over the raw fields of the
  // body.
  return {
    ...Object.fromEntries([...JOB_TEXT_FIELDS, ...JOB_NUMBER_FIELDS].map((field) => [field, body[field]])),
    title,
    description,
    apply_form_id,
    slug: freeSlug(request, ownId),
    show_recruiter: Boolean(body.show_recruiter),
  }
}

/** Demo jobs have no recorded changes: theirs follow from their dates. */
const historyOf = ({ status_history, status, published_at, created_at, recruiter_id }: StoredJobOpening) =>
  status_history ??
  (status === 'draft'
    ? []
    : [{ status_from: 'draft', status_to: status, timestamp: published_at ?? created_at, user_id: recruiter_id }])

/**
 * Puts a job into another status and refuses the one it already has, so the history gains no empty
 * steps. Publishing a closed job again renews its publication date.
 */
function moveTo(status: StoredJobOpening['status'], { find, change, params, me, now }: StaffRequest) {
  const job = find('job_openings', params.id)
  if (job.status === status) refuse(409, `This job is already ${status}.`)
  // The newest entry comes first. Going through historyOf also saves the derived entry of a demo
  // job: closing a published one stores published to closed, followed by draft to published.
  const status_history = [
    { status_from: job.status, status_to: status, timestamp: now, user_id: me.id },
    ...historyOf(job),
  ]
  return change('job_openings', job.id, {
    status,
    status_history,
    ...(status === 'published' && { published_at: now }),
  })
}

export function jobRoutes({ hr, fullHr }: HiringRoutes) {
  // Deleted jobs appear only when the query asks for that status. The applications are grouped
  // once, so counting them for each job needs no further search.
  hr.get(JOBS, ({ rows, query }) => {
    const applications = groupBy(rows('job_applications'), ({ job_opening_id }) => job_opening_id)
    const found = rows(
      'job_openings',
      ({ status, title, slug }) =>
        (query.status ? status === query.status : status !== 'deleted') && mentions(query.q, title, slug),
    ).sort((a, b) => b.created_at.localeCompare(a.created_at))
    const { items, pagination } = pageOf(found, query)
    const results = items.map((job) => ({
      ...job,
      published_at: job.status === 'draft' ? null : job.published_at,
      application_count: applications.get(job.id)?.length ?? 0,
    }))
    return { results, ...pagination }
  })
  hr.get(JOB, ({ find, params }) => find('job_openings', params.id))
  hr.get(`${JOB}/status-history`, ({ find, params }) => ({ results: historyOf(find('job_openings', params.id)) }))

  fullHr.post<JobOpeningBody>(JOBS, (request) =>
    request.add('job_openings', {
      ...postingIn(request),
      status: 'draft',
      recruiter_id: request.me.id,
      created_at: request.now,
    }),
  )
  // The id from the path is text. It is turned into a number because freeSlug compares strictly,
  // and would otherwise take the job's own slug for somebody else's.
  fullHr.put<JobOpeningBody>(JOB, (request) =>
    request.change('job_openings', request.params.id, postingIn(request, Number(request.params.id))),
  )
  fullHr.post(`${JOB}/publish`, (request) => moveTo('published', request))
  fullHr.post(`${JOB}/close`, (request) => moveTo('closed', request))
  // The draft must have no applications, because they refer to the job by its id. The row only
  // changes its status, through the same history as other moves.
  fullHr.delete(JOB, (request) => {
    const { id, status } = request.find('job_openings', request.params.id)
    if (
      status !== 'draft' ||
      request.rows('job_applications', ({ job_opening_id }) => job_opening_id === id).length > 0
    )
      refuse(409, 'Only a draft without applications can be deleted.')
    moveTo('deleted', request)
  })
}
