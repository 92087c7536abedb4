import { buildTenantSiteUrl } from '@/core/hosts/hosts'
import { isRecord } from '@/core/isRecord'
import { headerLogo } from '@/public_site/shared/siteBrand'
import { siteHeader } from '@/public_site/shared/siteReaders'
import type { SiteSeoSettings, SiteSettings } from '@/public_site/shared/websiteSettings'
import { domainSummaryOf } from '../common/domainSummary'
import { hasPassedDns } from '../shared/domainDiagnosis'
import { settingsSlug } from '../shared/websiteSettingsQuery'

export interface SeoProfile {
  slug?: string | null
  logo_url?: string | null
  logo?: string | null
}

function storedFavicon({ favicon_url, settings, website }: SiteSettings): string {
  const address = favicon_url || settings?.favicon_url || (isRecord(website) && website.favicon_url)
  return typeof address === 'string' ? address : ''
}

/** What the SEO card knows of a site: what is stored, and where the site is found. */
export function seoSiteOf(settings: SiteSettings, profile: SeoProfile = {}) {
  const seo: SiteSeoSettings = settings.seo ?? settings.settings?.seo ?? {}
  const { domain, status, verifiedAt } = domainSummaryOf(settings)
  const slug = profile.slug?.trim() || settingsSlug(settings)
  const platformHost = settings.primary_host ?? ''
  const companyLogo = profile.logo_url || profile.logo || ''
  const header = siteHeader({ header: settings.header, settings: { header: settings.settings?.header } })
  return {
    seo,
    favicon: storedFavicon(settings),
    title: settings.site_title ?? '',
    slug,
    platformHost,
    slugBaseUrl: seo.slugBaseUrl || buildTenantSiteUrl({ slug, primaryHost: platformHost }),
    /** Empty without a custom domain, and until it is verified. */
    verifiedDomain: verifiedAt || hasPassedDns(status) ? domain : '',
    companyLogo,
    /** What browser tabs show while the site has no favicon. */
    logoFallback: headerLogo(header, { id: settings.company_id, logo_url: companyLogo }),
  }
}

export type SeoSite = ReturnType<typeof seoSiteOf>
