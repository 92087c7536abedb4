import { useLocation, useParams } from 'react-router'
import { visitedSite } from './storedSession'

interface SlugSources {
  /** The tenant that the page was given; on a tenant's own domain the route table gives the domain's, which then wins. */
  slugOverride?: string | null
  routeSlug?: string | null
  /** The page's query. */
  search?: string
}

/** The tenant whose page this is; empty when nothing names one. */
export const tenantSlug = ({ slugOverride, routeSlug, search }: SlugSources): string =>
  visitedSite(slugOverride, routeSlug, new URLSearchParams(search).get('site'))

export function useTenantSlug(slugOverride?: string | null): string {
  const { slug: routeSlug } = useParams()
  const { search } = useLocation()
  return tenantSlug({ slugOverride, routeSlug, search })
}
