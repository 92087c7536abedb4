import { useSearchParams } from 'react-router'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { visitedSite } from '@/core/session/storedSession'
import { referrerSite } from './referrerSite'

/**
 * The tenant for whom somebody signs in or registers, and whether they come from its site: by a link of the site, on its own
 * domain, or straight from one of its pages. Whoever is on the way to another page may have left the site as its manager.
 */
export function useSignInSite(slugOverride?: string): { site: string; isVisitor: boolean } {
  const [query] = useSearchParams()
  const named = siteSlugOrNull(slugOverride) || siteSlugOrNull(query.get('site'))
  const left = named || (query.has('next') ? '' : referrerSite())
  return { site: left || visitedSite() || referrerSite(), isVisitor: left !== '' }
}
