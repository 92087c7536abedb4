import { useParams, useSearchParams } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'

/** What an e-mailed link names: a visit, and the token that opens it without a session. */
export interface VisitLink {
  slug: string
  appointmentId: string
  token: string
}

export function useVisitLink(slugOverride?: string): VisitLink {
  const { appointmentId = '' } = useParams()
  const [query] = useSearchParams()
  return { slug: useTenantSlug(slugOverride), appointmentId, token: query.get('token') || query.get('t') || '' }
}
