/*
 * Draws a page made of stored sections. They are split into three groups, so that the hosted
 * reviews can stand between the body and whatever follows them, with the footer last. Loading and
 * failure matter only while there are no sections: those already at hand stay on screen.
 */
import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { useMemo } from 'react'
import { PublicReviewsPage } from '@/booking/shared/clientScreens'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { PageRenderer } from '../shared/PageRenderer'
import { pageLayout } from '../shared/sitePages'
import { groupSections } from './sectionGroups'
import type { ShownPage } from './useShownPage'
import type { useSiteContent } from './useSiteContent'

interface Props {
  shown: ShownPage
  /** For a page of which no section has a title. */
  title: string | null | undefined
  siteSlug: string
  content: Pick<ReturnType<typeof useSiteContent>, 'isPageLoading' | 'pageError' | 'reloadPage'>
}

/** A page that the site's owner wrote. */
export function SitePageBody({ shown, title, siteSlug, content }: Props) {
  const { page, sections, style } = shown
  // Grouping runs again only when the sections or the style change.
  const { body, afterReviews, footer } = useMemo(() => groupSections(sections, style), [sections, style])
  const isReviews = page.slug.toLowerCase() === 'reviews'
  const layout = pageLayout(page)
  // Without sections the page is loading, failed or really empty, and the tests below tell these
  // apart in that order.
  const isMissing = !sections.length

  if (isMissing && content.isPageLoading) return <LoadingPage />
  // The hidden heading gives the page an h1 for screen readers; the `:has` rule removes it once
  // something inside `.page-scope` has its own.
  return (
    <>
      <Box component="h1" sx={[visuallyHidden, { 'main:has(.page-scope h1) > &': { display: 'none' } }]}>
        {title}
      </Box>
      {/* The reviews are there whether or not somebody wrote something around them. */}
      {isMissing && content.pageError && !isReviews && (
        <Container maxWidth="sm" sx={{ py: 8 }}>
          <FailureAlert
            error={content.pageError}
            fallback="This page could not be loaded."
            onRetry={content.reloadPage}
          />
        </Container>
      )}
      {body && <PageRenderer hasPageTitle sections={body} layout={layout} />}
      {isReviews && <PublicReviewsPage slug={siteSlug} disableShell />}
      {afterReviews && <PageRenderer sections={afterReviews} layout={layout} />}
      {footer && <PageRenderer sections={footer} layout={layout} />}
    </>
  )
}
