import { useQueryClient } from '@tanstack/react-query'
import { websiteProfileQuery } from '../common/websiteProfileQuery'
import { refreshPublicSite } from '../shared/refreshPublicSite'
import { settingsSlug, websiteSettingsQuery } from '../shared/websiteSettingsQuery'

/** `refreshPublicSite` for a screen that knows only the company. It never fails: the change itself has been made. */
export function useRefreshPublicSite(companyId: number) {
  const queryClient = useQueryClient()

  async function findSlug() {
    const settings = await queryClient.ensureQueryData(websiteSettingsQuery(companyId)).catch(() => null)
    if (settingsSlug(settings)) return settingsSlug(settings)
    const profile = await queryClient.ensureQueryData(websiteProfileQuery(companyId)).catch(() => null)
    return profile?.slug?.trim()
  }

  return async (publishedAt?: string | null) => {
    const slug = await findSlug()
    if (slug) refreshPublicSite(slug, publishedAt)
  }
}
