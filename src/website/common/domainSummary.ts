import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { isVerifiedState } from '../shared/domainDiagnosis'

/** What the rest of the website manager needs to know of the custom domain. */
interface DomainSummary {
  status: string
  domain: string
  verifiedAt: string | null
}

/** The domain as the site's settings tell it. Older records have no status, which then follows from the rest. */
export function domainSummaryOf(settings?: SiteSettings | null): DomainSummary {
  const domain = settings?.custom_domain ?? ''
  const verifiedAt = settings?.domain_verified_at ?? null
  const stated = settings?.domain_status
  if (stated && stated !== 'none') return { status: stated, domain, verifiedAt }
  if (!domain) return { status: 'none', domain, verifiedAt }
  return { status: verifiedAt ? 'verified' : 'pending_dns', domain, verifiedAt }
}

/** The domain card's report, for `useMergeSettings`. It replaces all three fields, so no verification is inherited. */
export const domainReportFields = ({ status, domain, verifiedAt }: DomainSummary): SiteSettings => ({
  custom_domain: domain,
  domain_status: verifiedAt ? 'verified' : status,
  domain_verified_at: verifiedAt,
})

const UNDER_WAY = ['pending_dns', 'verified_dns', 'provisioning_ssl', 'ssl_failed']

/** The domain's seven states as the three that a chip tells apart. */
export function domainStage({ status, verifiedAt }: DomainSummary) {
  if (verifiedAt || isVerifiedState(status)) return 'verified'
  return UNDER_WAY.includes(status) ? 'pending' : 'none'
}
