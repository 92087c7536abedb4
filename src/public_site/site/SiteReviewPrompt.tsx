import { useQuery } from '@tanstack/react-query'
import { GoogleReviewPrompt } from '@/booking/shared/clientScreens'
import { reviewsSettingsQuery } from '@/booking/shared/publicSettings'

/** Floats over the site's pages and asks for a public review, when the tenant wants it. */
export function SiteReviewPrompt({ siteSlug }: { siteSlug: string }) {
  const settings = useQuery(reviewsSettingsQuery(siteSlug))
  const { review_redirect_url, google_review_cta_enabled } = settings.data ?? {}
  if (google_review_cta_enabled !== true) return null
  return <GoogleReviewPrompt reviewUrl={review_redirect_url} variant="floating" />
}
