import { useLocation } from 'react-router'

/** The support session in which this page was opened; null for the tenant's own managers. */
export const useSupportSession = () => new URLSearchParams(useLocation().search).get('support_session') || null

/** What a link to another website tool carries during a support session, from its "?" on; else nothing. */
function supportQuerySuffix(search: string, companyId?: number | null): string {
  const query = new URLSearchParams(search)
  const session = query.get('support_session')
  if (!session) return ''
  const company = query.get('company_id') || query.get('cid') || companyId
  return `?${new URLSearchParams({ support_session: session, ...(company && { company_id: String(company) }) })}`
}

export const useSupportQuerySuffix = (companyId?: number | null) => supportQuerySuffix(useLocation().search, companyId)
