import { queryOptions } from '@tanstack/react-query'
import { apiClient, companyIdHeader } from '@/core/http/apiClient'
import { type CompanyProfile, companyProfileQuery } from '@/settings/shared/companyProfile'
import { loadedOnce } from '../shared/websiteSettingsQuery'

/** Older records call the logo's address `logo`. */
type WebsiteProfile = CompanyProfile & { logo?: string | null }

/** The profile of the company whose site is edited, which during a support session is not the caller's own. */
export const websiteProfileQuery = (companyId: number) =>
  queryOptions({
    queryKey: [...companyProfileQuery.queryKey, 'website', companyId],
    async queryFn(): Promise<WebsiteProfile> {
      const options = { ...companyIdHeader(companyId), params: { company_id: companyId } }
      const { data } = await apiClient.get<WebsiteProfile | null>('/admin/company-profile', options)
      return { ...data }
    },
    ...loadedOnce,
  })
