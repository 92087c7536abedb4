import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { siteSlugParams } from '../clientSite'

/** The signed-in account as far as its profile shows it. */
export interface ClientAccount {
  name?: string | null
  email?: string | null
  phone?: string | null
}

/** The signed-in user's profile record; fields that no form shows go back as they came. */
export interface ClientProfile {
  first_name?: string | null
  last_name?: string | null
  email?: string | null
  phone?: string | null
  [field: string]: unknown
}

export const profileApi = {
  account: async () => (await bodyOf(apiClient.get<ClientAccount | null>('/me'))) ?? {},
  async saveAccount(changes: { name: string; phone: string }) {
    await apiClient.put('/me', changes)
  },
  profile: async (slug: string) =>
    (await bodyOf(apiClient.get<ClientProfile | null>('/profile', { params: siteSlugParams(slug) }))) ?? {},
  async saveProfile(slug: string, profile: ClientProfile) {
    await apiClient.put('/profile', profile, { params: siteSlugParams(slug) })
  },
}
