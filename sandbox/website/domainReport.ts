/*
 * Composes the status report of a company's domain from the stored domain, its DNS zone and the
 * company's row, and changes none of them. The main function hands parts of these to helpers that
 * word the next step and judge the root redirect and the worker route. A company without a domain
 * gets only the status 'none' and the time of the check. Whether the site is served depends on the
 * company's custom_domain being equal to the domain's host, not on the status.
 */
import { comparableUrl } from '@/website/domain/domainFormats'
import type { DnsInstructions, DomainStatus } from '@/website/domain/domainStatus'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import {
  CNAME_TARGET,
  certificateOf,
  hasCertificate,
  isAtRegistrar,
  lookUpRecords,
  type StoredDomain,
  zoneOf,
} from './domainRecords'
import { consentPageUrl, dnsPageUrl } from './domainRegistrar'

export const instructionsOf = ({ requested, host, token }: StoredDomain): DnsInstructions => ({
  TXT: { host: '_korvanta', value: token },
  CNAME: { host: host === requested ? '@' : 'www', value: CNAME_TARGET },
})

/**
 * The order of the tests decides the advice: a lost CNAME is told before a refused certificate,
 * and the last answer is reached only with a matching CNAME and an active certificate.
 */
function guidanceOf(backend: Backend, domain: StoredDomain): DomainStatus['guidance'] {
  const say = (next_step: string, next_step_detail: string) => ({ next_step, next_step_detail })
  const { txt, cname } = lookUpRecords(backend, domain)
  const whereDnsIs = isAtRegistrar(domain.requested)
    ? `The sandbox plays your DNS provider at ${dnsPageUrl(backend, domain)}`
    : 'The sandbox can reach only names that end in ".test".'

  if (domain.status === 'pending_dns')
    return txt && cname
      ? say('Your DNS records are in place.', 'Click Verify DNS, or wait for the next automatic check.')
      : say('Add the TXT and CNAME records, then click Verify DNS.', whereDnsIs)
  // From here on only the CNAME counts; a TXT record removed after the first stage does not change
  // the advice.
  if (!cname) return say(`Point the CNAME record to ${CNAME_TARGET} again.`, whereDnsIs)
  if (domain.status === 'ssl_failed') return say('Allow certificates in your DNS, then click Retry SSL.', whereDnsIs)
  if (!hasCertificate(domain)) return say('Wait for the SSL certificate.', 'Click Refresh in a few seconds.')
  const { protocol, port } = new URL(backend.appOrigin)
  return say('Nothing more to do.', `The sandbox serves your site at ${protocol}//${domain.host}${port && `:${port}`}`)
}

/**
 * The forward is compared in its comparable form but reported as stored. An empty one is 'missing'
 * and has neither a location nor a status code.
 */
function rootRedirectOf(forward: string, host: string, checked_at: string): DomainStatus['root_redirect'] {
  const expected_target = `https://${host}`
  const ok = comparableUrl(forward) === expected_target
  const check = { ok, expected_target, checked_at, checked_scheme: 'https' }
  if (!forward) return { ...check, state: 'missing', observed_location: null, status_code: null }
  return { ...check, state: ok ? 'detected' : 'wrong_target', observed_location: forward, status_code: 301 }
}

/**
 * Until the host is served, the stored route is not consulted, and the answer carries no time or
 * mode of detection.
 */
function workerRouteOf(host: string, isServed: boolean, isAdded: boolean, checked_at: string) {
  const route = { required_pattern: `${host}/*`, worker_name: 'korvanta-edge-router' }
  if (!isServed) return { ...route, state: 'manual_required' }
  return { ...route, state: isAdded ? 'detected' : 'missing', checked_at, detection_mode: 'probe' }
}

/** All that is known of a tenant's domain, looked up at this moment. */
export function domainReport(backend: Backend, companyId: number): DomainStatus {
  const domain = backend.store.table('domains').get(companyId)
  const company = backend.store.table('companies').get(companyId) as Company
  const checked_at = backend.now().toISO() ?? ''
  if (!domain) return { status: 'none', checked_at }

  const { status, requested, host, verified_at, session } = domain
  const zone = zoneOf(backend, requested)
  const found = lookUpRecords(backend, domain)
  const certificate = certificateOf(domain)
  const isServed = company.custom_domain === host
  // A CNAME that does not match is normal progress before verification, and needs attention only
  // once verified_at is set.
  const needsAttention = status === 'ssl_failed' || (verified_at && !found.cname)
  const unfinished = needsAttention ? 'needs_attention' : 'in_progress'
  // Stays null until verification, then takes the last eight characters of the token: one ending
  // in 1a2b3c4d gives host_1a2b3c4d.
  const hostname_id = verified_at && `host_${domain.token.slice(-8)}`
  const hostnameState = hasCertificate(domain) ? 'active' : 'pending'

  // The retry time is rounded up and stops at zero: 1,200 ms left gives 2 seconds, a moment
  // already past gives 0.
  return {
    status,
    domain: host,
    verified_at,
    checked_at,
    ...certificate,
    registrar_hint: isAtRegistrar(requested) ? 'godaddy' : null,
    notify_email_enabled: Boolean(company.notify_domain_live),
    cdn_provider: 'cloudflare',
    cname_target: CNAME_TARGET,
    cname_matches: found.cname,
    cname_warning: zone.cname && !found.cname ? `Your CNAME points to ${zone.cname} instead of our target` : null,
    dns: { txt_ok: found.txt, cname_ok: found.cname },
    next_retry_seconds: Math.max(0, Math.ceil((domain.retry_at - backend.now().toMillis()) / 1000)),
    instructions: instructionsOf(domain),
    domain_connect_session: session,
    authorization_url: session?.state === 'pending' ? consentPageUrl(backend, session.id) : null,
    connection_summary: isServed ? 'connected' : unfinished,
    guidance: guidanceOf(backend, domain),
    serving_domain: company.custom_domain === host ? null : company.custom_domain,
    domain_details: { requested, canonical: host, verified_at, cloudflare_hostname_id: hostname_id },
    cloudflare: { hostname_status: verified_at && hostnameState, hostname_id, ...certificate },
    bootstrap: { ok: isServed, slug: isServed ? company.slug : null },
    // The record cannot empty what an earlier answer told; the flat fields can.
    root_redirect_observed_location: null,
    root_redirect_status_code: null,
    root_redirect: rootRedirectOf(zone.forward, host, checked_at),
    worker_route: workerRouteOf(host, isServed, zone.has_route, checked_at),
  }
}
