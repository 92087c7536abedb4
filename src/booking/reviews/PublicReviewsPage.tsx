/*
 * Shows a tenant's reviews with their average and count, a prompt for the outside review site, and
 * a review form for signed-in clients. PublicReviewsPage settles which tenant is meant and whether
 * the public shell goes around the content; Reviews loads the list and the settings side by side
 * and draws whatever has arrived. A client's new review has the list loaded again, and the figures
 * follow because they are worked out from that list at each render.
 */
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Container from '@mui/material/Container'
import Rating from '@mui/material/Rating'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { clientToken } from '@/core/session/storedSession'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { PublicPageShell } from '@/public_site/shared/PublicPageShell'
import { useIsClient } from '../client/clientRole'
import { reviewsSettingsQuery } from '../shared/publicSettings'
import { GoogleReviewPrompt } from './GoogleReviewPrompt'
import { ReviewCard } from './ReviewCard'
import { averageRating, reviewsApi } from './reviews'
import { VisitReview } from './VisitReview'

interface Props {
  slug?: string
  slugOverride?: string
  /** How many reviews are asked for. */
  limit?: number
  /** Shows the reviews alone, inside a page of the site. */
  disableShell?: boolean
}

/** What clients say about the tenant; a signed-in client adds a review of a recent visit. */
export function PublicReviewsPage({ slug, slugOverride, limit = 20, disableShell = false }: Props) {
  // The override wins over slug, and an empty override counts as none. While no tenant is known,
  // the reviews are left out and nothing is requested.
  const tenant = useTenantSlug(slugOverride || slug)
  // The key mounts the reviews anew for another tenant, so that no state of the former one, such
  // as a dismissed prompt, is carried over. Inside another page the heading steps down to h2, as
  // that page has its own h1.
  const page = tenant && <Reviews key={tenant} slug={tenant} limit={limit} heading={disableShell ? 'h2' : 'h1'} />
  if (disableShell) return <Container maxWidth="lg">{page}</Container>
  return (
    <PublicPageShell activeKey="__reviews" slugOverride={tenant}>
      {page}
    </PublicPageShell>
  )
}

interface ReviewsProps {
  slug: string
  limit: number
  heading: 'h1' | 'h2'
}

function Reviews({ slug, limit, heading }: ReviewsProps) {
  // The limit is part of the key because lists of different lengths are different answers and must
  // not share a cache entry.
  const load = useQuery({ queryKey: ['reviews', slug, limit], queryFn: () => reviewsApi.list(slug, limit) })
  const settings = useQuery(reviewsSettingsQuery(slug))
  const { isClient } = useIsClient(clientToken())
  // The empty default serves the figures and the list, which stay hidden or empty without reviews.
  // The text for no reviews looks at load.data instead, so it does not show while loading or after
  // a failed first load.
  const reviews = load.data ?? []
  const average = averageRating(reviews)
  // A full list may have been cut off at the limit: 20 reviews of 20 show as 20+, while 7 show as
  // 7. The average covers the loaded reviews alone.
  const count = reviews.length === limit ? `${limit}+` : reviews.length
  // Until the settings arrive these are undefined. The prompt is then allowed, since only an
  // explicit false turns it off, but draws nothing because it has no address.
  const { review_redirect_url, google_review_page_cta_enabled, google_review_cta_text } = settings.data ?? {}

  return (
    <Box sx={{ display: 'grid', gap: { xs: 3, md: 4 }, py: { xs: 3, md: 5 } }}>
      <div>
        <Typography variant="overline">Verified Reviews</Typography>
        <Typography component={heading} variant="h3">
          What clients are saying
        </Typography>
        {reviews.length > 0 && (
          <Typography sx={{ mt: 1 }}>
            Flexible, transparent service experiences built on {count} live reviews.
          </Typography>
        )}
      </div>
      {google_review_page_cta_enabled !== false && (
        <GoogleReviewPrompt reviewUrl={review_redirect_url} text={google_review_cta_text} />
      )}
      {reviews.length > 0 && (
        <Box sx={{ display: 'grid', gap: 2, gridTemplateColumns: { sm: '1fr 1fr' } }}>
          <Figure title="Average Rating" number={average.toFixed(1)} unit="/ 5">
            <Rating value={average} precision={0.5} readOnly />
          </Figure>
          <Figure title="Total Reviews" number={count}>
            <Typography variant="body2">Real customers sharing real feedback.</Typography>
          </Figure>
        </Box>
      )}
      <FailureAlert of={load} fallback="Failed to load reviews." onRetry={load.refetch} />
      {load.isLoading && <LoadingRows label="Loading reviews" rows={3} height={140} />}
      {load.data?.length === 0 && <Typography>No reviews yet.</Typography>}
      <Box
        component="ul"
        sx={{
          display: 'grid',
          gap: 2,
          gridTemplateColumns: { sm: 'repeat(2, minmax(0, 1fr))', lg: 'repeat(3, minmax(0, 1fr))' },
          m: 0,
          p: 0,
          listStyle: 'none',
        }}
      >
        {reviews.map((review) => (
          <ReviewCard key={review.id} review={review} />
        ))}
      </Box>
      {isClient && <VisitReview slug={slug} onReviewed={load.refetch} />}
    </Box>
  )
}

interface FigureProps {
  title: string
  number: ReactNode
  unit?: string
  children: ReactNode
}

/**
 * The number may be text as well, as with 20+. The space before the unit is written out because
 * JSX drops the line break between them.
 */
const Figure = ({ title, number, unit, children }: FigureProps) => (
  <Card sx={{ p: 3 }}>
    <Typography>{title}</Typography>
    <Typography sx={{ fontSize: '2.5rem', fontWeight: 800, lineHeight: 1.2 }}>
      {number}{' '}
      {unit && (
        <Box component="span" sx={{ fontSize: '1.25rem', fontWeight: 500 }}>
          {unit}
        </Box>
      )}
    </Typography>
    {children}
  </Card>
)
