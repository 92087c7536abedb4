/*
 * Lists the candidates' pages and the public job pages. The job pages come from two helpers that
 * take just the path, since each stands at two addresses, one under '/public' and one under the
 * tenant's slug.
 */
import { ofTenant, type RouteEntry, screen } from './entries'

/**
 * The screen name stays the same for every path, so both addresses share one cached component.
 */
export const jobsPage = (path: string) =>
  screen(path, 'PublicJobsPage', () => import('@/recruiting/careers/PublicJobsPage'), ofTenant)
export const jobPage = (path: string) =>
  screen(path, 'PublicJobDetailPage', () => import('@/recruiting/careers/PublicJobDetailPage'), ofTenant)

/** Pages that candidates reach through links with a token, and the public job pages. */
export const candidateRoutes: RouteEntry[] = [
  screen('/apply/:token', 'CandidateIntakePage', () => import('@/recruiting/intake/CandidateIntakePage')),
  screen(
    '/document-request/:token',
    'DocumentRequestPage',
    () => import('@/recruiting/document_request/DocumentRequestPage'),
  ),
  screen(
    '/candidate/login/:token',
    'CandidateMagicLinkPage',
    () => import('@/recruiting/portal/CandidateMagicLinkPage'),
  ),
  screen('/candidate/dashboard', 'CandidateDashboardPage', () => import('@/recruiting/portal/CandidateDashboardPage')),
  jobsPage('/public/:companySlug/jobs'),
  jobsPage('/:slug/jobs'),
  jobPage('/public/:companySlug/jobs/:jobSlug'),
  jobPage('/:slug/jobs/:jobSlug'),
]
