/*
 * Covers a candidate's sign-in from the emailed link to the dashboard. A link is asked for by
 * email, its token is traded for a `PortalSignIn`, and the token given to `getDashboard` travels
 * in the `X-Candidate-Token` header. These requests spread or pass `asVisitor`, so they go out
 * with `noAuth` set.
 */
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { DocumentRequest } from '../document_request/documentRequest'

export interface PortalCandidate {
  name?: string
  email?: string
  phone?: string | null
  resume_filename?: string | null
  resume_scan_status?: string | null
}

export interface PortalApplication {
  application_id: number
  job_title?: string
  applied_at?: string | null
  stage?: string | null
  company_slug?: string
  job_slug?: string
}

export interface CandidatePortalDashboard {
  company?: { slug?: string }
  candidate?: PortalCandidate
  applications?: PortalApplication[]
  document_requests?: DocumentRequest[]
}

export interface PortalSignIn {
  token?: string
  expires_at?: string
  candidate?: PortalCandidate
}

const asVisitor = { noAuth: true }

export const candidateLoginApi = {
  /** `converted` says that the candidate has become an employee, and signs in as one. */
  requestMagicLink: async (slug: string, email: string) =>
    bodyOf(
      apiClient.post<{ converted?: boolean }>(`/api/public/${pathSegment(slug)}/candidate-login`, { email }, asVisitor),
    ),
  async exchangeToken(token: string) {
    // The token is split at its slashes, so that they stay path separators and `pathSegment` sees
    // one piece at a time: `a/b` becomes `a` and `b`, then `a/b` again.
    const path = token.split('/').map(pathSegment).join('/')
    return bodyOf(apiClient.get<PortalSignIn>(`/api/public/candidate-login/${path}`, asVisitor))
  },
  getDashboard: (token: string) =>
    bodyOf(
      apiClient.get<CandidatePortalDashboard>('/api/candidate-portal/dashboard', {
        ...asVisitor,
        headers: { 'X-Candidate-Token': token },
      }),
    ),
}

export const convertedCandidateText =
  'Your profile is now managed as an employee. Please log in using your staff account.'
