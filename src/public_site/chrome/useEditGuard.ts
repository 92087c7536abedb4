import { useEffect } from 'react'
import { classifyHost } from '@/core/hosts/hosts'
import { firstSegmentSlug } from '@/core/hosts/paths'
import { browser } from '@/core/platform/browser'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { fetchShell } from './shellCache'

/** A link to edit the site leads a visitor without a session to the sign-in page, and back. */
export function useEditGuard(slug: string) {
  // Judged by the address with which the page was opened, once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const segment = firstSegmentSlug(window.location.pathname)
    const isEditing = new URLSearchParams(window.location.search).get('edit') === '1'
    // The company of a signed-in user never changes by a link.
    if (isEditing && segment && !sessionToken()) void sendToSignIn(segment, slug)
  }, [])
}

async function sendToSignIn(segment: string, slug: string) {
  const site = classifyHost() === 'custom' ? slug : segment
  try {
    const shell = await fetchShell(site)
    const companyId = shell?.company_id ?? shell?.company?.id
    if (companyId) localStore.set('company_id', String(companyId))
  } catch (error) {
    console.error('[PublicPageShell] edit guard failed to resolve company', (error as Error).message)
    return
  }
  const back = `/${encodeURIComponent(segment)}?edit=1&site=${encodeURIComponent(site)}`
  browser.open(`/login?next=${encodeURIComponent(back)}`)
}
