import { type MediaItem, normalizeMediaItem } from '@/core/http/endpoints/mediaItem'
import { safeMediaUrl } from '@/core/safety/links'
import type { StoredLogo } from './siteChrome'
import type { PublicSiteShell, SiteCompany } from './siteRecords'

/** Titles that a site got before anybody gave it one. */
const placeholderSiteTitles = ['FE Save Test', 'FE Preview', 'FE Test Site']

/** An older default text that names the platform instead of the business. */
const namesPlatform = (text: string) => /korvanta/i.test(text)
const ownText = (text: string | null | undefined) => (text && !namesPlatform(text) ? text.trim() : '')
const readableSlug = (slug: string | null | undefined) => (slug ?? '').replace(/[-_\s]+/g, ' ').trim()

interface Named {
  company?: SiteCompany | null
  siteSlug: string
}

export function siteTitle(site: PublicSiteShell | null, managerSettings: PublicSiteShell | null, named: Named): string {
  const { company, siteSlug } = named
  const titles = [managerSettings?.site_title, site?.settings?.site_title, site?.site_title]
  const title = [...titles, company?.name, company?.slug].find((text) => typeof text === 'string') ?? siteSlug
  const spaced = (text: string) => text.replaceAll('-', ' ')
  if (!title.trim() || placeholderSiteTitles.includes(title.trim()))
    return spaced(company?.name || siteSlug || 'Our Business')
  return title.trim() === (company?.slug || siteSlug) ? spaced(title.trim()) : title.trim()
}

interface BrandSettings extends StoredLogo {
  show_brand_text?: boolean
  text?: string
  logo_asset?: MediaItem | null
}

/** The name beside the logo; empty when the site shows its logo alone. */
export function brandText(header: BrandSettings | null, title: string, { company, siteSlug }: Named): string {
  if (header?.show_brand_text === false) return ''
  return ownText(header?.text) || company?.name || title || readableSlug(company?.slug || siteSlug) || 'Brand'
}

/** The footer's own words, unless they speak of the platform. */
export const footerText = (text: string | null | undefined) => ownText(text)

/** Where a picture of the media library is served, else the fallback; empty without either. */
const resolveSiteAssetUrl = (asset?: MediaItem | null, fallback?: string | null, companyId?: number): string =>
  safeMediaUrl(normalizeMediaItem(asset, companyId)?.url || fallback?.trim())

/** The icon of the browser's tab: the site's own, else its logo. */
export const siteFavicon = (site: PublicSiteShell | null, logo: string): string =>
  safeMediaUrl(site?.favicon_url || site?.website_setting?.favicon_url || site?.settings?.favicon_url) ||
  logo ||
  '/favicon.ico'

/** Whoever clears the logo in the builder leaves an empty address behind. */
const isCleared = (settings: BrandSettings | null) => settings?.logo_url === '' && !settings.logo_asset

export function headerLogo(header: BrandSettings | null, company?: SiteCompany | null): string {
  if (isCleared(header)) return ''
  const stored = header?.logo_url || header?.logo_asset_url || header?.logo
  return resolveSiteAssetUrl(header?.logo_asset, stored || company?.logo_url, company?.id)
}

export function footerLogo(footer: BrandSettings | null, company?: SiteCompany | null): string {
  if (isCleared(footer)) return ''
  const stored = footer?.logo_url || footer?.logo_asset_url
  return resolveSiteAssetUrl(footer?.logo_asset, stored || company?.logo_url, company?.id)
}
