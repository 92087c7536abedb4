import { type RouteEntry, unbuilt } from './entries'

/** Pages that candidates reach through links with a token, and the public job pages. */
export const candidateRoutes: RouteEntry[] = [
  unbuilt('/apply/:token', 'CandidateIntakePage'),
  unbuilt('/document-request/:token', 'DocumentRequestPage'),
  unbuilt('/candidate/login/:token', 'CandidateMagicLinkPage'),
  unbuilt('/candidate/dashboard', 'CandidateDashboardPage'),
  unbuilt('/public/:companySlug/jobs', 'PublicJobsPage'),
  unbuilt('/:slug/jobs', 'PublicJobsPage'),
  unbuilt('/public/:companySlug/jobs/:jobSlug', 'PublicJobDetailPage'),
  unbuilt('/:slug/jobs/:jobSlug', 'PublicJobDetailPage'),
]
