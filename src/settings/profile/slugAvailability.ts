import { MARKETING_PATHS, siteSlugOrNull } from '@/core/hosts/paths'
import { apiClient } from '@/core/http/apiClient'

/** A slug that is one of the application's own paths would never lead to the tenant's site. */
const canOpenSite = (slug: string) =>
  Boolean(siteSlugOrNull(slug)) && !MARKETING_PATHS.has(`/${slug.trim().toLowerCase()}`)

export async function checkSlugAvailability(slug: string): Promise<boolean> {
  if (!canOpenSite(slug)) return false
  const { data } = await apiClient.get<{ available?: boolean } | null>('/api/company/check-slug', { params: { slug } })
  return data?.available === true
}
