import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'

/** After a request that changed what visitors see: this browser then reads the site anew, in every tab. */
export function refreshPublicSite(slug: string, publishedAt?: string | null) {
  if (publishedAt) publicSiteApi.setVersion(slug, publishedAt)
  publicSiteApi.invalidate(slug)
}
