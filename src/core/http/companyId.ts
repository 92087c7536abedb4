import { isDevelopmentHost } from '../hosts/hosts'
import { browser } from '../platform/browser'
import { decodeJwtPayload } from '../session/jwtPayload'
import { sessionToken } from '../session/storedSession'
import { localStore } from '../storage'

/** The value as a company id; null when it is none. */
export const asId = (value: unknown) => {
  const id = Number(value)
  return Number.isFinite(id) && id > 0 ? id : null
}

function idFromQuery(): number | null {
  const query = new URLSearchParams(globalThis.location?.search ?? '')
  return asId(query.get('company_id') || query.get('cid'))
}

function idFromToken(): number | null {
  const payload = decodeJwtPayload(sessionToken())
  const company = payload.company as { id?: unknown } | undefined
  return asId(payload.company_id ?? payload.companyId ?? company?.id ?? payload.cid)
}

interface CompanyIdOptions {
  allowQuery?: boolean
  preferCache?: boolean
  preferJwt?: boolean
  devDefault?: number | null
}

/** The tenant that requests speak for: from the address, the browser's memory, the token, or 1 on a developer's machine. */
export function getCompanyId({
  allowQuery = true,
  preferCache = true,
  preferJwt = true,
  devDefault = 1,
}: CompanyIdOptions = {}): number | null {
  return (
    (allowQuery ? idFromQuery() : null) ??
    (preferCache ? asId(localStore.get('company_id')) : null) ??
    (preferJwt ? idFromToken() : null) ??
    (isDevelopmentHost() ? devDefault : null)
  )
}

export function setCompanyId(id: unknown) {
  const company = asId(id)
  if (company) localStore.set('company_id', String(company))
}

/** Forgets a number that the back end has refused. Where the address names it, the page loads anew without it. */
export function dropCompanyId(refused: string | null) {
  localStore.remove('company_id')
  const { href } = window.location
  const address = new URL(href)
  for (const name of ['company_id', 'cid'])
    if (refused && address.searchParams.get(name) === refused) address.searchParams.delete(name)
  if (address.href !== href) browser.replace(address.href)
}
