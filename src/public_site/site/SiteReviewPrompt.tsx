import { useQuery } from '@tanstack/react-query'
import { GoogleReviewPrompt } from '@/booking/shared/clientScreens'
import { publicSettingsApi } from '@/booking/shared/publicSettings'

/** Floats over the site's pages and asks for a public review, when the tenant wants it. */
export function SiteReviewPrompt({ siteSlug }: { siteSlug: string }) {
  const settings = useQuery({
    queryKey: ['reviews-settings', siteSlug],
    queryFn: () => publicSettingsApi.reviewsSettings(siteSlug),
  })
  const { review_redirect_url, google_review_cta_enabled } = settings.data ?? {}
  if (google_review_cta_enabled !== true) return null
  return <GoogleReviewPrompt reviewUrl={review_redirect_url} variant="floating" />
}
