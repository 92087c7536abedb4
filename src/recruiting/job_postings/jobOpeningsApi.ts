/*
 * Wraps the HTTP calls for postings, their applications and their AI rankings, and offers the
 * reading ones to screens as query options. Paged lists go through `getPage`, which reduces an
 * answer to rows and a total. Listing has a side effect: the ids are kept in a module-wide set,
 * which `saveJob` hands on when it creates a posting. Query keys of one group begin with the same
 * part, so the group can be addressed by that part alone.
 */
import { queryOptions } from '@tanstack/react-query'
import { allPages } from '@/core/http/allPages'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { joinEdits } from '@/core/merge/joinEdits'
import type { AiRanking, AiRankings, JobApplication, StageUpdate } from '../job_applications/jobApplication'
import type { PageRequest } from '../staff/useSearchedPage'
import { bodyOfDraft, draftOf, type JobDraft } from './jobDraft'
import type { JobOpening, JobOpeningBody, JobStatusChange } from './jobOpening'

export const JOBS_PER_PAGE = 25
export const APPLICATIONS_PER_PAGE = 20

const JOBS = '/manager/job-openings'
const job = (id: number) => `${JOBS}/${pathSegment(id)}`

export interface ResultPage<Row> {
  results: Row[]
  total: number
}

async function getPage<Row>(
  path: string,
  params: Record<string, string | number | undefined>,
): Promise<ResultPage<Row>> {
  const { data } = await apiClient.get<{ total?: number } | null>(path, { params })
  // `Number(undefined)` is NaN, so a missing or unreadable total becomes 0. `everyJob` computes
  // its page count from this number.
  return { results: listIn<Row>(data, 'results'), total: Number(data?.total) || 0 }
}

/**
 * The POST that ranks and the GET that reads rankings share this reader, so callers get the same
 * shape from both.
 */
const readRankings = (body: unknown): AiRankings => ({
  results: listIn<AiRanking>(body, 'results'),
  errors: listIn(body, 'errors'),
})

/** The ids of all postings that were listed: none of them is one that is created afterwards. */
const listedIds = new Set<number>()

export const jobOpeningsApi = {
  async list({ page, q }: Pick<PageRequest, 'page' | 'q'>, status: string) {
    // An empty status or search is passed as undefined, not as an empty filter.
    const params = { page, page_size: JOBS_PER_PAGE, status: status || undefined, q: q || undefined }
    const jobs = await getPage<JobOpening>(JOBS, params)
    for (const { id } of jobs.results) listedIds.add(id)
    return jobs
  },
  detail: (id: number) => bodyOf(apiClient.get<JobOpening>(job(id))),
  create: (body: JobOpeningBody) => apiClient.post(JOBS, body),
  update: (id: number, body: JobOpeningBody) => apiClient.put(job(id), body),
  publish: (id: number) => apiClient.post(`${job(id)}/publish`, {}),
  close: (id: number) => apiClient.post(`${job(id)}/close`, {}),
  remove: (id: number) => apiClient.delete(job(id)),
  statusHistory: async (id: number) =>
    listIn<JobStatusChange>(await bodyOf(apiClient.get(`${job(id)}/status-history`)), 'results'),
  applications: (id: number, { page, q }: Pick<PageRequest, 'page' | 'q'>) =>
    getPage<JobApplication>(`${job(id)}/applications`, { page, page_size: APPLICATIONS_PER_PAGE, q: q || undefined }),
  aiRank: async (id: number, body: { top_n: number; force: boolean }) =>
    readRankings(await bodyOf(apiClient.post(`${job(id)}/ai-rank`, body))),
  aiRankings: async (id: number, top_n: number) =>
    readRankings(await bodyOf(apiClient.get(`${job(id)}/ai-rankings`, { params: { top_n } }))),
  exportApplications: (id: number, q: string) =>
    apiClient.get<Blob>(`${job(id)}/applications/export`, { params: { q: q || undefined }, responseType: 'blob' }),
  // An answer without a body becomes an empty object, so callers can read its fields without a
  // null check.
  updateApplication: async (id: number, stage: string) =>
    (await bodyOf(apiClient.patch<StageUpdate | null>(`/manager/job-applications/${pathSegment(id)}`, { stage }))) ??
    {},
}

/** An application as it is by now. The back end gives them in lists only. */
export const latestApplication = async (jobId: number, { application_id, email }: JobApplication) =>
  (await jobOpeningsApi.applications(jobId, { page: 1, q: email ?? '' })).results.find(
    (row) => row.application_id === application_id,
  )

/**
 * The whole request and the status are in the key, so each combination of page, search and status
 * is cached on its own. `jobsWithFormQuery` begins with the same 'job-openings', so invalidating
 * that prefix reaches both.
 */
export const jobOpeningsQuery = (request: PageRequest, status: string) =>
  queryOptions({ queryKey: ['job-openings', request, status], queryFn: () => jobOpeningsApi.list(request, status) })

/**
 * The page count follows from the total: 60 postings at 25 a page give ceil(60 / 25) = 3 pages. It
 * holds only while `list` asks for the same `JOBS_PER_PAGE`.
 */
async function everyJob(status: string) {
  const load = (page: number) => jobOpeningsApi.list({ page, q: '' }, status)
  const pages = await allPages(load, ({ total }) => Math.ceil(total / JOBS_PER_PAGE))
  return pages.flatMap(({ results }) => results)
}

/** The published jobs whose applicants fill in a form. */
export const jobsWithFormQuery = (formId: number) =>
  queryOptions({
    queryKey: ['job-openings', 'with-form', formId],
    // The form is matched here and not by the request, so all published pages are loaded first. A
    // posting whose `apply_form_id` is null or missing never matches, because the comparison is
    // strict.
    queryFn: async () => (await everyJob('published')).filter((job) => job.apply_form_id === formId),
  })

/** Saves a posting as it was typed; of a stored one, only what was edited. */
export async function saveJob(stored: JobOpening | undefined, typed: JobDraft) {
  if (!stored) {
    // The body is built once, so the comparison below uses the very texts that were sent. A title
    // typed as ' Barber ' is looked for as 'Barber'.
    const body = bodyOfDraft(typed)
    return createOrFind(
      () => jobOpeningsApi.create(body),
      () => everyJob('draft'),
      ({ title, description }) => title === body.title && description === body.description,
      listedIds,
    )
  }
  // The order of the three versions matters: the posting before editing, as it was typed, and as
  // the server has it now. The last is fetched right before the update because the PUT carries a
  // whole body, and older values would otherwise overwrite what changed in the meantime.
  const latest = await joinEdits(draftOf(stored), typed, draftOf(await jobOpeningsApi.detail(stored.id)))
  return jobOpeningsApi.update(stored.id, bodyOfDraft(latest))
}

export const statusHistoryQuery = (id: number) =>
  queryOptions({ queryKey: ['job-status-history', id], queryFn: () => jobOpeningsApi.statusHistory(id) })

/**
 * TanStack Query matches keys by prefix, so this filter reaches the application queries of all
 * jobs, both the paged lists and those for one e-mail.
 */
export const allApplicationQueries = { queryKey: ['job-applications'] }

export const applicationsQuery = (id: number, request: PageRequest) =>
  queryOptions({
    queryKey: [...allApplicationQueries.queryKey, id, request],
    queryFn: () => jobOpeningsApi.applications(id, request),
  })

/** What somebody has applied for on the list of one job. */
export const applicationQuery = (id: number, email: string) =>
  queryOptions({
    queryKey: [...allApplicationQueries.queryKey, id, email],
    // The two requests run one after the other, and a failure of either fails the whole query.
    // `enabled` keeps an id of 0 from being requested.
    queryFn: async () => ({
      ...(await jobOpeningsApi.applications(id, { page: 1, q: email })),
      job: await jobOpeningsApi.detail(id),
    }),
    enabled: id > 0,
  })

export const allRankingQueries = { queryKey: ['ai-rankings'] }

/**
 * `topN` is part of the key, so the first 10 and the first 20 are cached apart.
 */
export const rankingsQuery = (id: number, topN: number) =>
  queryOptions({
    queryKey: [...allRankingQueries.queryKey, id, topN],
    queryFn: () => jobOpeningsApi.aiRankings(id, topN),
  })

interface NamesSlug {
  slug?: string
  company?: { slug?: string }
}

export const companySlugQuery = queryOptions({
  queryKey: ['own-company-slug'],
  // The slug may sit in four places, and the first that is not empty wins, hence `||` and not
  // `??`. The last fallback keeps the result from being undefined, which TanStack Query does not
  // accept from a query function.
  async queryFn() {
    const body = await bodyOf(apiClient.get<(NamesSlug & { settings?: NamesSlug }) | null>('/api/company/me'))
    return body?.slug || body?.company?.slug || body?.settings?.slug || body?.settings?.company?.slug || ''
  },
})
