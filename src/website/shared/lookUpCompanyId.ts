/*
 * Finds a company's id by two lookups that run side by side: one resolves the site named in the
 * address, the other asks the session's endpoints in turn. A lookup that finds no id rejects,
 * which makes `Promise.any` wait for the other. The answer carries its `source`, so a caller can
 * treat a linked company differently from the user's own.
 */
import { decodeText } from '@/core/decodeText'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { apiClient } from '@/core/http/apiClient'
import { asId } from '@/core/http/companyId'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { bodyOf } from '@/core/http/requestParts'

interface NamesCompany {
  id?: unknown
  company_id?: unknown
  company?: { id?: unknown } | null
  profile?: { company_id?: unknown } | null
}

interface FoundCompany {
  id: number
  source: 'site' | 'session'
}

type Address = Pick<Location, 'pathname' | 'search'>

/** The only answer whose bare `id` is the company's; in the others it is the user's. */
const COMPANY_PATH = '/api/company/me'

async function bySite({ pathname, search }: Address): Promise<FoundCompany> {
  const query = new URLSearchParams(search)
  // `||` lets an empty parameter fall through to the next candidate. `/acme/team` splits into an
  // empty string, `acme` and `team`, hence index 1.
  const slug = siteSlugOrNull(query.get('site') || query.get('slug') || decodeText(pathname.split('/')[1] ?? ''))
  const site = slug ? await publicSiteApi.getBySlug<NamesCompany | null>(slug) : null
  const id = asId(site?.company_id ?? site?.company?.id)
  if (!id) throw new Error('The address names no site.')
  return { id, source: 'site' }
}

async function bySession(): Promise<FoundCompany> {
  for (const path of ['/auth/me', '/manager/profile', COMPANY_PATH]) {
    // A failed request counts as an empty answer, so the loop goes on to the next path.
    const body = await bodyOf(apiClient.get<NamesCompany | null>(path)).catch(() => null)
    const bareId = path === COMPANY_PATH ? body?.id : null
    const id = asId(body?.company_id ?? body?.company?.id ?? body?.profile?.company_id ?? bareId)
    if (id) return { id, source: 'session' }
  }
  throw new Error('The session names no company.')
}

/** Asks the site that the address names and the session at once; the first id wins. Never rejects. */
export function lookUpCompanyId(sources: { location: Address | null; backendFallback: boolean }) {
  // A source that is switched off leaves null or false, which the filter drops. With none left,
  // `Promise.any` rejects at once and the result is null.
  const lookups = [sources.location && bySite(sources.location), sources.backendFallback && bySession()]
  return Promise.any(lookups.filter((lookup) => lookup instanceof Promise)).catch(() => null)
}
