import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { forgetSite, rememberSite } from '@/core/session/storedSession'
import { loadShell } from '../chrome/shellCache'

export const siteShellQuery = (slug: string) => ({
  queryKey: ['public-page-shell', slug],
  queryFn: () => loadShell(slug),
})

/** Its owner has taken the site off line, or never published it. The business is there all the same. */
export const isOffLine = (failure: unknown) => errorBody(failure).error === 'website_unpublished'
const isGone = (failure: unknown) => errorStatus(failure) === 404 && !isOffLine(failure)

/** A site is remembered once it has loaded, and forgotten when it no longer exists: its business may have renamed it. */
export function useRememberedSite(slug: string, site: unknown, failure: unknown) {
  const isKnown = Boolean(site)
  const isMissing = isGone(failure)
  useEffect(() => {
    if (isMissing) forgetSite(slug)
    else if (isKnown) rememberSite(slug)
  }, [slug, isKnown, isMissing])
}

/** The slug, unless there is no such site. */
export function useExistingSite(slug: string): string {
  const { data, error } = useQuery({ ...siteShellQuery(slug), enabled: slug !== '' })
  useRememberedSite(slug, data, error)
  return isGone(error) ? '' : slug
}
