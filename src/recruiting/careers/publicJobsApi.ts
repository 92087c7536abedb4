/*
 * Talks to the public job endpoints on behalf of visitors: a company's list, a single job and the
 * start of an application. The list's answer is brought into a fixed shape, so its readers need no
 * checks for missing fields. The query builders below wrap the two reads for the query cache.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { PublicJob } from './publicJob'

export interface PublicJobsPage {
  results: PublicJob[]
  total: number
  total_pages: number
}

export interface JobApplicationBody {
  name: string
  email: string
  phone: string
  source: string
  consent: boolean
  consent_version: string
  /** The honeypot: only robots fill it. */
  website: string
  /**
   * Both numbers go along with the answer, so the back end can check the sum from the request
   * itself.
   */
  challenge_a: number
  challenge_b: number
  challenge_answer: string
}

type ListParams = Record<string, string | number>

const asVisitor = { noAuth: true }
const job = (slug: string, jobSlug: string) => `/public/${pathSegment(slug)}/jobs/${pathSegment(jobSlug)}`

export const publicJobsApi = {
  // An empty or malformed body gives no results and totals of 0, so it looks the same as a company
  // without jobs.
  async list(slug: string, params: ListParams = {}): Promise<PublicJobsPage> {
    const path = `/api/public/${pathSegment(slug)}/jobs`
    const { data } = await apiClient.get<Partial<PublicJobsPage> | null>(path, { ...asVisitor, params })
    return {
      results: Array.isArray(data?.results) ? data.results : [],
      total: Number(data?.total) || 0,
      total_pages: Number(data?.total_pages) || 0,
    }
  },
  // An empty body becomes null, because a query function must not give undefined.
  async detail(slug: string, jobSlug: string): Promise<PublicJob | null> {
    const { data } = await apiClient.get<PublicJob | null>(job(slug, jobSlug), asVisitor)
    return data || null
  },
  apply: async (slug: string, jobSlug: string, body: Partial<JobApplicationBody> = {}) =>
    bodyOf(apiClient.post<{ intake_url?: string }>(`${job(slug, jobSlug)}/apply`, body, asVisitor)),
}

/**
 * The parameters are part of the key, so each set of filters and each page is cached on its own.
 */
export const publicJobsQuery = (slug: string, params: ListParams) =>
  queryOptions({ queryKey: ['public-jobs', slug, params], queryFn: () => publicJobsApi.list(slug, params) })

/**
 * The first part of the key differs from that of the lists, so invalidating `public-jobs` leaves
 * single jobs untouched.
 */
export const publicJobQuery = (slug: string, jobSlug: string) =>
  queryOptions({ queryKey: ['public-job', slug, jobSlug], queryFn: () => publicJobsApi.detail(slug, jobSlug) })
