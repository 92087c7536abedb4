import Container from '@mui/material/Container'
import { useMemo } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { PageRenderer } from '../shared/PageRenderer'
import type { PageStyle } from '../shared/pageStyle'
import { pageLayout } from '../shared/sitePages'
import type { SitePage, SiteSection } from '../shared/siteRecords'
import { hostedScreens } from './hostedScreens'
import { groupSections } from './sectionGroups'

interface Props {
  page: SitePage
  sections: SiteSection[]
  style: PageStyle | null
  siteSlug: string
  isLoading: boolean
  error: unknown
  onRetry: () => void
}

/** The sections of a page that the site's owner wrote. */
export function SitePageBody({ page, sections, style, siteSlug, isLoading, error, onRetry }: Props) {
  const { body, afterReviews, footer } = useMemo(() => groupSections(sections, style), [sections, style])
  const { PublicReviewsPage } = hostedScreens
  const isReviews = page.slug.toLowerCase() === 'reviews'
  const layout = pageLayout(page)

  if (isLoading) return <LoadingPage />
  // The reviews are there whether or not somebody wrote something around them.
  if (error && !isReviews)
    return (
      <Container maxWidth="sm" sx={{ py: 8 }}>
        <FailureAlert error={error} fallback="This page could not be loaded." onRetry={onRetry} />
      </Container>
    )
  return (
    <>
      {body && <PageRenderer hasPageTitle sections={body} layout={layout} />}
      {PublicReviewsPage && isReviews && <PublicReviewsPage slug={siteSlug} disableShell compact />}
      {afterReviews && <PageRenderer sections={afterReviews} layout={layout} />}
      {footer && <PageRenderer sections={footer} layout={layout} />}
    </>
  )
}
