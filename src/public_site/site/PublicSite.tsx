/*
 * Turns the address of a tenant's site into what the visitor sees. The address and the `page`
 * value of the query go into one content hook, and its result is then tested in a fixed order: a
 * payment session to hand on, an open editor, loading, a site that is off line or empty, a
 * failure, and last the site itself. The hooks stand above the first return, as React needs them
 * to run on every render. Closing the editor reloads the content, so that saved work shows.
 */
import { lazy, Suspense, useEffect, useMemo, useState } from 'react'
import { Navigate, useParams, useSearchParams } from 'react-router'
import { sessionStore } from '@/core/storage'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { isOffLine, useRememberedSite } from '../shared/knownSite'
import { siteAddress } from '../shared/siteAddress'
import { siteCompany } from '../shared/siteReaders'
import { SiteSlugContext } from '../shared/siteSlug'
import { useCampaignCoupon } from '../shared/useCampaignCoupon'
import { ShownSite } from './ShownSite'
import { EmptySite, FailedSite } from './SiteNotice'
import { canEditSite } from './siteEditor'
import { useSiteContent } from './useSiteContent'

const OffLineBookings = lazy(async () => ({ default: (await import('./OffLineBookings')).OffLineBookings }))
const SiteEditorDialog = lazyDialog(async () => (await import('./SiteEditorDialog')).SiteEditorDialog)

/** A tenant's public website, at its slug or on its own domain. */
export function PublicSite({ slugOverride }: { slugOverride?: string }) {
  const { slug } = useParams()
  const [query] = useSearchParams()
  // The slug from the prop wins over the one in the route, and an empty prop falls through to the
  // route.
  const address = useMemo(() => siteAddress(slugOverride || slug), [slugOverride, slug])
  const { siteSlug, basePath } = address
  const pageName = query.get('page')?.trim() ?? ''
  const content = useSiteContent(address, pageName)
  const company = siteCompany(content.website)
  // With `?edit=1` the editor waits in 'asked for' until the loaded company shows that this person
  // may edit. The query is read on the first render only, so a later change of it opens nothing.
  const [editor, setEditor] = useState<'asked for' | 'open' | 'closed'>(
    query.get('edit') === '1' ? 'asked for' : 'closed',
  )
  // Once open, the editor stays, also when the session ends in another tab: it may hold unsaved work.
  if (editor === 'asked for' && canEditSite(company)) setEditor('open')

  function closeEditor() {
    setEditor('closed')
    void content.reload()
  }

  useCampaignCoupon()
  useRememberedSite(siteSlug, content.website, content.error)

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes back to the site has left the checkout
  useEffect(() => sessionStore.remove('checkout_stripe_session_id'), [query])

  // The redirect replaces the entry in the history, or the Back button would land here and be sent
  // on again.
  const checkout = query.get('session_id') || query.get('sid')
  if (checkout)
    return <Navigate replace to={`${basePath}/checkout/return?session_id=${encodeURIComponent(checkout)}`} />

  // In place of the site, whose look is written on the whole document and would reach into the editor.
  if (editor === 'open')
    return (
      <Suspense fallback={<LoadingPage label="Loading site editor…" />}>
        <SiteEditorDialog company={company} onClose={closeEditor} />
      </Suspense>
    )
  if (content.isLoading) return <LoadingPage label="Loading website" />
  // An error counts as "no site" only if it means off line; other errors go on to the notice that
  // offers a retry.
  const hasNoSite = content.error ? isOffLine(content.error) : !content.pages.length
  // Matches `my-bookings` and `MyBookings`, so clients still reach their bookings when the site
  // has no pages to show.
  if (hasNoSite && /^my-?bookings$/i.test(pageName))
    return (
      <Suspense fallback={<LoadingPage />}>
        <OffLineBookings siteSlug={siteSlug} homeHref={address.homeHref} />
      </Suspense>
    )
  if (content.error) return <FailedSite error={content.error} homeHref={address.homeHref} onRetry={content.reload} />
  if (!content.website || !content.pages.length) return <EmptySite company={content.website?.company} />
  return (
    <SiteSlugContext value={siteSlug}>
      <ShownSite
        address={address}
        content={{ ...content, website: content.website }}
        onEdit={() => setEditor('open')}
      />
    </SiteSlugContext>
  )
}
