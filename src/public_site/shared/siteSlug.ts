import { createContext, use } from 'react'
import { useLocation } from 'react-router'
import { siteSlugOrNull } from '@/core/hosts/paths'

/** Whose site is being shown. Everything that draws a tenant's pages sets it: the site, its page frame, the builder. */
export const SiteSlugContext = createContext('')

/** The slug of the site being shown; where nobody told it, the one that the address names, or "". */
export function useSiteSlug(): string {
  const shown = use(SiteSlugContext)
  const { search, pathname } = useLocation()
  if (shown) return shown
  const query = new URLSearchParams(search)
  const segment = pathname.split('/').find((part) => part && part !== 'public')
  return siteSlugOrNull(query.get('site') || query.get('slug') || segment) ?? ''
}
