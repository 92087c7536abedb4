import { useQuery, useQueryClient } from '@tanstack/react-query'
import type { SiteSettings } from '../shared/websiteSettings'

const settingsKey = (companyId: number | undefined) => ['site-settings', companyId]

/** The site as its manager is working on it; null for everybody else and until it has come. */
export function useManagerSettings(companyId: number | undefined, isManager: boolean) {
  const queries = useQueryClient()
  const { data } = useQuery({
    queryKey: settingsKey(companyId),
    enabled: isManager,
    queryFn: async () => (await import('./managerSettings')).loadManagerSettings(companyId),
  })
  return {
    settings: (isManager && data) || null,
    setSettings: (settings: SiteSettings) => void queries.setQueryData(settingsKey(companyId), settings),
  }
}
