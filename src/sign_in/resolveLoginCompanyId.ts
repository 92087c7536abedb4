/*
 * Finds the company id by trying the login answer, two endpoints and the tenant's site in turn.
 * The sources are functions, so a request goes out only when those before it gave nothing.
 */
import { apiClient } from '@/core/http/apiClient'
import { localStore } from '@/core/storage'

interface NamesCompany {
  company_id?: number | string
  company?: { id?: number | string }
  profile?: { company_id?: number | string }
}

/** Learns and stores the company of the user who has just signed in. Never rejects. */
export async function resolveLoginCompanyId(answered: unknown, site = ''): Promise<string | null> {
  const ownCompany = (path: string) => async () => {
    const { data } = await apiClient.get<NamesCompany>(path)
    return data.company_id || data.company?.id || data.profile?.company_id
  }
  const companyOfSite = async () => {
    if (!site) return null
    const { publicSiteApi } = await import('@/core/http/endpoints/publicSiteApi')
    const shell = await publicSiteApi.getWebsiteShell<NamesCompany>(site)
    return shell.company_id || shell.company?.id
  }
  for (const ask of [
    async () => answered,
    ownCompany('/manager/profile'),
    ownCompany('/api/company/me'),
    companyOfSite,
  ]) {
    // A failed request counts as no answer, and so do 0 and an empty text; the loop then goes on.
    const id = await ask().catch(() => null)
    if (!id) continue
    localStore.set('company_id', String(id))
    return String(id)
  }
  // Whatever was stored before stays untouched in this case.
  return null
}
