import type { DomainConnectSession, DomainStage } from '@/website/domain/domainStatus'
import type { Backend } from '../core/backend'
import type { Row } from '../core/store'

/** The domain that a tenant asked for. Its id is the company's, whose `custom_domain` is set only while it serves. */
export interface StoredDomain extends Row {
  requested: string
  host: string
  token: string
  status: Exclude<DomainStage, 'none'>
  verified_at: string | null
  /** When the platform takes the next step by itself, in milliseconds. */
  due_at: number | null
  /** Until when another verification is refused, in milliseconds. */
  retry_at: number
  /** The domain that serves the site until this one does. */
  replaced: StoredDomain | null
  session: (DomainConnectSession & { id: string; return_to: string }) | null
}

/** What the world outside holds for a name: its DNS records, and the CDN's route. It outlives the tenant's request. */
export interface DnsZone extends Row {
  name: string
  txt: string
  cname: string
  forward: string
  forbids_certificates: boolean
  has_route: boolean
}

declare module '../core/store' {
  interface Tables {
    domains: StoredDomain
    dns_zones: DnsZone
  }
}

declare module '../business/companies' {
  interface Company {
    notify_domain_live?: boolean
  }
}

export const CNAME_TARGET = 'sites.korvanta.test'

const CERTIFICATE_REFUSED = 'The DNS records of this domain do not allow a certificate to be issued.'

/** Only names under ".test" lead to this machine, so only they have a registrar here. */
export const isAtRegistrar = (name: string) => name.endsWith('.test')

export const hasCertificate = ({ status }: StoredDomain) => status === 'ssl_active' || status === 'verified'

export function zoneOf({ store }: Backend, name: string): Omit<DnsZone, 'id'> & Partial<Row> {
  const empty = { name, txt: '', cname: '', forward: '', forbids_certificates: false, has_route: false }
  return store.table('dns_zones').find((zone) => zone.name === name) ?? empty
}

export function lookUpRecords(backend: Backend, { requested, token }: StoredDomain) {
  const { txt, cname } = zoneOf(backend, requested)
  return { txt: txt === token, cname: cname === CNAME_TARGET }
}

export function certificateOf(domain: StoredDomain) {
  if (domain.status === 'ssl_failed') return { ssl_status: 'error', ssl_error: CERTIFICATE_REFUSED }
  const unissued = domain.status === 'provisioning_ssl' ? 'pending' : null
  return { ssl_status: hasCertificate(domain) ? 'active' : unissued, ssl_error: null }
}

/** The domain as the site's settings tell it. */
export function domainSettingsOf({ store }: Pick<Backend, 'store'>, companyId: number) {
  const domain = store.table('domains').get(companyId)
  return {
    custom_domain: domain?.host ?? null,
    domain_status: domain?.status ?? 'none',
    domain_verified_at: domain?.verified_at ?? null,
    ...(domain && certificateOf(domain)),
  }
}
