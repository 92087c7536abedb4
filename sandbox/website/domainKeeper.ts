import { randomBytes } from 'node:crypto'
import { normalizeDomainInput } from '@/website/domain/domainFormats'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { type DnsZone, hasCertificate, lookUpRecords, type StoredDomain, zoneOf } from './domainRecords'

/** How long each state lasts before the platform looks again, in milliseconds. */
const WAITS = { pending_dns: 120_000, verified_dns: 4000, provisioning_ssl: 8000, ssl_active: 60_000 }
const VERIFY_PAUSE = 10_000

const DOMAIN_NAME = /^([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/

/** A domain's way from the request over DNS and the certificate to the live site. */
export function domainKeeper(backend: Backend) {
  const domains = backend.store.table('domains')
  const zones = backend.store.table('dns_zones')
  const companies = backend.store.table('companies')
  const now = () => backend.now().toMillis()

  const domainOf = (companyId: number) => domains.get(companyId) ?? refuse(409, 'Add a domain first.')

  /** The site is served on the host while it has a certificate and its CNAME leads here. */
  const isServed = (domain: StoredDomain) => hasCertificate(domain) && lookUpRecords(backend, domain).cname

  /** The former domain, while it serves in place of the one that replaces it. */
  const servingInstead = (domain?: StoredDomain) =>
    domain?.replaced && !isServed(domain) && isServed(domain.replaced) ? domain.replaced : null

  function change(id: number, changes: Partial<StoredDomain>): StoredDomain {
    const domain = domains.update(id, changes) as StoredDomain
    const serving = isServed(domain) ? domain : servingInstead(domain)
    companies.update(id, { custom_domain: serving?.host ?? null })
    return domain
  }

  const enter = (id: number, status: keyof typeof WAITS, at: number) =>
    change(id, { status, due_at: at + WAITS[status] })

  function announce({ id, host }: StoredDomain) {
    const company = companies.get(id)
    if (!company?.notify_domain_live) return
    backend.outbox.send({ to: company.email, subject: `${host} is live`, text: `SSL is active for ${host}.` })
  }

  function takeNextStep(domain: StoredDomain, at: number): StoredDomain {
    const { id, status, requested } = domain
    const found = lookUpRecords(backend, domain)
    switch (status) {
      case 'pending_dns':
        if (!found.txt || !found.cname) return enter(id, 'pending_dns', now())
        change(id, { verified_at: new Date(at).toISOString(), retry_at: 0 })
        return enter(id, 'verified_dns', at)
      case 'verified_dns':
        return enter(id, 'provisioning_ssl', at)
      case 'provisioning_ssl':
        if (!found.cname || zoneOf(backend, requested).forbids_certificates)
          return change(id, { status: 'ssl_failed', due_at: null })
        announce(domain)
        return enter(id, 'ssl_active', at)
      case 'ssl_active':
        return found.cname ? change(id, { status: 'verified', due_at: null }) : enter(id, 'ssl_active', now())
      default:
        return change(id, { due_at: null })
    }
  }

  return {
    /** Takes every step whose time has come. */
    catchUp() {
      for (let domain of domains.list(({ due_at }) => due_at))
        while (domain.due_at && domain.due_at <= now()) domain = takeNextStep(domain, domain.due_at)
    },

    /**
     * Asking again for the same domain changes nothing; another one starts from the beginning, and leaves the one that
     * serves in its place until it can.
     */
    request(companyId: number, typed: unknown): StoredDomain {
      const requested = normalizeDomainInput(String(typed ?? ''))
      if (!DOMAIN_NAME.test(requested)) refuse(422, 'This is not a domain name.')
      const known = domains.find((domain) => domain.requested === requested)
      if (known) return known.id === companyId ? known : refuse(409, 'This domain belongs to another business.')
      const current = domains.get(companyId)
      const replaced = current && !isServed(current) ? current.replaced : (current ?? null)
      if (replaced?.requested === requested) {
        domains.insert(replaced)
        return change(companyId, {})
      }
      domains.insert({
        id: companyId,
        requested,
        host: `www.${requested}`,
        token: `korvanta-verify-${randomBytes(8).toString('hex')}`,
        status: 'pending_dns',
        verified_at: null,
        due_at: null,
        retry_at: 0,
        replaced,
        session: null,
      })
      return enter(companyId, 'pending_dns', now())
    },

    verify(companyId: number): StoredDomain {
      const domain = domainOf(companyId)
      if (domain.status !== 'pending_dns') return domain
      if (domain.retry_at > now()) refuse(429, 'Please wait a moment before verifying again.')
      return takeNextStep(change(companyId, { retry_at: now() + VERIFY_PAUSE }), now())
    },

    /** Probes the live host now, instead of in a minute. */
    probe(companyId: number) {
      const domain = domains.get(companyId)
      if (domain?.status === 'ssl_active') takeNextStep(domain, now())
    },

    retryCertificate(companyId: number) {
      if (domainOf(companyId).status !== 'ssl_failed') refuse(409, 'No certificate has failed for this domain.')
      enter(companyId, 'provisioning_ssl', now())
    },

    /** Before a new domain can serve, only the request for it is taken back. */
    remove(companyId: number) {
      const former = servingInstead(domains.get(companyId))
      domains.remove(companyId)
      if (former) domains.insert(former)
      companies.update(companyId, { custom_domain: former?.host ?? null })
    },

    changeZone({ id, requested }: StoredDomain, changes: Partial<DnsZone>) {
      zones.insert({ ...zoneOf(backend, requested), ...changes })
      change(id, {})
    },
  }
}
