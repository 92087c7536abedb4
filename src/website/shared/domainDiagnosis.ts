type DnsCheck = boolean | { ok?: boolean | null } | null

/** What the back end reports when it has tested a tenant's domain. An answer carries any part of it. */
export interface DomainDiagnosis {
  status?: string | null
  domain_status?: string | null
  verified_at?: string | null
  domain_verified_at?: string | null
  ssl_status?: string | null
  ssl_error?: string | null
  cdn_provider?: string | null
  checked_at?: string | null
  last_checked?: string | null
  dns?: { txt?: DnsCheck; cname?: DnsCheck; txt_ok?: boolean | null; cname_ok?: boolean | null } | null
}

/** Whether a DNS record was found; undefined while it was not looked for. */
export function dnsResult({ dns }: DomainDiagnosis, record: 'txt' | 'cname'): boolean | undefined {
  const check = dns?.[record]
  return (typeof check === 'boolean' ? check : check?.ok) ?? dns?.[`${record}_ok`] ?? undefined
}

export const domainState = ({ status, domain_status }: DomainDiagnosis) => status ?? domain_status

export const isVerifiedState = (state: string | null | undefined) => state === 'verified' || state === 'ssl_active'

/** The DNS records are in place, whether or not the certificate is. */
export const hasPassedDns = (state: string | null | undefined) =>
  isVerifiedState(state) || state === 'verified_dns' || state === 'provisioning_ssl'

export const isDomainVerified = (domain: DomainDiagnosis) =>
  isVerifiedState(domainState(domain)) || Boolean(domain.verified_at || domain.domain_verified_at)

/** Only this CDN can be asked for a certificate again. */
export const canRetrySsl = (domain: DomainDiagnosis) =>
  domain.cdn_provider === 'cloudflare' && isDomainVerified(domain) && domain.ssl_status === 'error'
