import { isValidHostname, normalizeHost } from '@/core/hosts/hosts'
import { isRecord } from '@/core/isRecord'
import { hasChanges } from '@/core/ui/form/changedFields'
import type { SiteSeoSettings, SiteSettings } from '@/public_site/shared/websiteSettings'
import { type CanonicalChoice, canonicalOf } from './seoLinks'
import type { SeoSite } from './seoSite'
import { type StructuredDataValues, savedStructuredData, structuredDataValues } from './structuredData'
import { verificationToken } from './verificationToken'
import { imageAddress, isInsecureImage } from './webAddresses'

export interface SeoFormValues extends CanonicalChoice {
  metaTitle: string
  metaDescription: string
  metaKeywords: string
  ogTitle: string
  ogDescription: string
  ogImage: string
  googleSiteVerification: string
  googleDnsVerification: string
  usesLogoFavicon: boolean
  favicon: string
  structured: StructuredDataValues
}

type SeoPayload = { seo: SiteSeoSettings; favicon_url: string | null }

export function seoFormValues(site: SeoSite): SeoFormValues {
  const { seo, favicon } = site
  const choice = { canonicalMode: seo.canonicalMode ?? null, canonicalHost: seo.canonicalHost || null }
  return {
    metaTitle: seo.metaTitle ?? '',
    metaDescription: seo.metaDescription ?? '',
    metaKeywords: seo.metaKeywords ?? '',
    ogTitle: seo.ogTitle ?? '',
    ogDescription: seo.ogDescription ?? '',
    ogImage: seo.ogImage ?? '',
    googleSiteVerification: verificationToken(seo.googleSiteVerification ?? ''),
    googleDnsVerification: verificationToken(seo.googleDnsVerification ?? ''),
    usesLogoFavicon: !favicon,
    favicon,
    ...choice,
    structured: structuredDataValues(seo, {
      name: site.title || site.slug,
      url: canonicalOf(choice, site).url,
      logo: imageAddress(site.companyLogo),
    }),
  }
}

/** The first address that keeps the form from being saved, as the name of its message. */
export function addressProblem(values: SeoFormValues, site: SeoSite) {
  if (isInsecureImage(values.ogImage)) return 'invalidOgImage'
  if (!values.usesLogoFavicon && isInsecureImage(values.favicon)) return 'invalidFavicon'
  const { mode, host } = canonicalOf(values, site)
  return mode === 'custom' && !isValidHostname(host) ? 'invalidCustomDomain' : undefined
}

/** A stored record that nobody edited goes back as it came. While it is switched off it waits to be switched on again. */
function structuredDataToSave(edited: StructuredDataValues, site: SeoSite, siteUrl: string) {
  const { isEnabled } = edited
  const isEdited = isEnabled && hasChanges({ ...seoFormValues(site).structured, isEnabled }, edited)
  return (!isEdited && site.seo.structuredData) || savedStructuredData(edited, siteUrl)
}

/**
 * The site's own domain is not named: it may be replaced later, and shared links would still lead to the old one. Until it has one,
 * the mode is left open, unless the platform's address was chosen before, so that the first domain needs no further save.
 */
function canonicalToSave({ mode, host }: ReturnType<typeof canonicalOf>, { verifiedDomain, seo }: SeoSite) {
  const isOpen = !verifiedDomain && seo.canonicalMode !== 'slug'
  return {
    canonicalMode: isOpen ? undefined : mode,
    canonicalHost: host === normalizeHost(verifiedDomain) ? null : host,
  }
}

export function seoPayload(values: SeoFormValues, site: SeoSite): SeoPayload {
  const { usesLogoFavicon, favicon, structured, ...texts } = values
  const canonical = canonicalOf(values, site)
  return {
    seo: {
      ...texts,
      ...canonicalToSave(canonical, site),
      googleSiteVerification: values.googleSiteVerification || null,
      googleDnsVerification: values.googleDnsVerification || null,
      structuredDataEnabled: structured.isEnabled,
      structuredData: structuredDataToSave(structured, site, canonical.url),
    },
    favicon_url: (!usesLogoFavicon && favicon) || null,
  }
}

/** What a save changed of the held settings. An answer without `seo` leaves that to what was sent. */
export function savedSettings(held: SiteSettings, sent: SeoPayload, answer: SiteSettings | null): SiteSettings {
  const saved = { ...sent, seo: { ...(held.seo ?? held.settings?.seo), ...sent.seo } }
  const everyCopy = {
    ...saved,
    settings: { ...held.settings, ...saved },
    website: { ...(isRecord(held.website) && held.website), ...saved },
  }
  return answer?.seo ? { ...everyCopy, ...answer } : { ...answer, ...everyCopy }
}
