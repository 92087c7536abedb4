// @vitest-environment jsdom
import { describe, expect, test } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import type { SiteSeoSettings, SiteSettings } from '@/public_site/shared/websiteSettings'
import { type ImageKind, isMisfit } from './imageChecks'
import { buildLocalBusinessJsonLd, defaultStructuredData } from './localBusiness'
import { addressProblem, type SeoFormValues, savedSettings, seoFormValues, seoPayload } from './seoForm'
import { seoLinks } from './seoLinks'
import { seoSiteOf } from './seoSite'
import { verificationToken } from './verificationToken'

/**
 * Defaults come first in the spread, so a case can replace the host. The second argument plays the
 * company, with the slug and the logo to fall back on.
 */
const siteWith = (settings: SiteSettings) =>
  seoSiteOf({ primary_host: 'korv.test', ...settings }, { slug: 'acme', logo_url: 'https://a.test/company.png' })
/**
 * Both parts matter: the table below shows that another status, or a status without a domain, does
 * not count as verified.
 */
const VERIFIED = { custom_domain: 'www.acme.test', domain_status: 'ssl_active' }
/**
 * A path without a host, as the API serves media; the tests expect it to gain the API's base
 * address.
 */
const MEDIA = '/api/website/media/file/1/a.png'

/**
 * Runs stored settings through the form and out again as a save would. Edits replace top-level
 * values whole, so a case that changes `structured` must pass all of it.
 */
function save(settings: SiteSettings, edits: Partial<SeoFormValues> = {}) {
  const site = siteWith(settings)
  const values = { ...seoFormValues(site), ...edits }
  return { problem: addressProblem(values, site), ...seoPayload(values, site) }
}

describe('the canonical host', () => {
  // The host is null because a save does not name the site's own verified domain, even when that
  // name was stored before.
  const ownDomain = ['custom', null] as const
  // Without a verified domain the mode stays undefined, unless 'slug' was chosen earlier.
  const open = [undefined, null] as const
  test.each<[SiteSettings, SiteSeoSettings, readonly [SiteSeoSettings['canonicalMode'], string | null]]>([
    [VERIFIED, {}, ownDomain],
    [VERIFIED, { canonicalMode: 'custom', canonicalHost: 'www.acme.test' }, ownDomain],
    [{ ...VERIFIED, domain_status: 'ssl_failed' }, {}, open],
    [{ domain_status: 'verified' }, { canonicalMode: 'custom', canonicalHost: 'gone.test' }, open],
    [{}, { canonicalMode: 'slug' }, ['slug', null]],
    [VERIFIED, { canonicalMode: 'slug' }, ['slug', null]],
    [VERIFIED, { canonicalHost: 'Shop.Acme.test:8443' }, ['custom', 'shop.acme.test']],
    [VERIFIED, { canonicalHost: 'https://shop.acme.test/' }, ['custom', 'shop.acme.test']],
  ])('%j with %j is saved as %j', (domain, stored, [canonicalMode, canonicalHost]) => {
    const { problem, seo } = save({ ...domain, seo: stored })
    // The problem is compared as well, so each row also proves that nothing keeps such settings
    // from being saved.
    expect([problem, seo.canonicalMode, seo.canonicalHost]).toEqual([undefined, canonicalMode, canonicalHost])
  })

  test('crawlers’ files lie at the root of the platform, and of a verified domain whatever is canonical', () => {
    // The public address has the path '/acme', yet the files sit directly under the host. With no
    // domain of its own the site has no host preview.
    expect(seoLinks(siteWith({}))).toEqual({
      publicBase: 'https://korv.test/acme',
      sitemap: 'https://korv.test/sitemap.xml',
      robots: 'https://korv.test/robots.txt',
      hostPreview: '',
      slugPreview: `${apiBaseUrl}/__og?slug=acme`,
    })
    // The canonical choice is 'slug' here, but the files follow the verified domain all the same.
    expect(seoLinks(siteWith({ ...VERIFIED, seo: { canonicalMode: 'slug' } }))).toMatchObject({
      sitemap: 'https://www.acme.test/sitemap.xml',
      hostPreview: 'https://www.acme.test/__og',
    })
  })
})

// The first row breaks two rules and expects the image's message, which pins the order of the
// checks. In the fourth, the text starts with the API's base, but after a base without a path the
// '@' makes 'evil.test' the host, so comparing beginnings would not be enough. The unused favicon
// in the sixth row is not checked.
test.each<[Partial<SeoFormValues>, string | undefined]>([
  [{ ogImage: 'http://a.test/a.png', usesLogoFavicon: false, favicon: 'x' }, 'invalidOgImage'],
  [{ ogImage: MEDIA }, undefined],
  [{ ogImage: `${apiBaseUrl}/a.png` }, undefined],
  [{ ogImage: `${apiBaseUrl}@evil.test/a.png` }, 'invalidOgImage'],
  [{ usesLogoFavicon: false, favicon: 'icon.png' }, 'invalidFavicon'],
  [{ usesLogoFavicon: true, favicon: 'icon.png' }, undefined],
  [{ canonicalHost: 'www..acme.test' }, 'invalidCustomDomain'],
])('%j is stopped by %s', (edits, problem) => {
  expect(save(VERIFIED, edits).problem).toBe(problem)
})

test('the favicon falls back to the header’s logo, else the company’s, never the footer’s', () => {
  const logo = (settings: SiteSettings) => siteWith(settings).logoFallback
  expect(logo({ header: { logo_asset: { url: MEDIA } } })).toBe(`${apiBaseUrl}${MEDIA}`)
  expect(logo({ footer: { logo_asset: { url: MEDIA } } })).toBe('https://a.test/company.png')
})

// The held settings carry the old favicon in two places, and both must be overwritten, or reading
// them again would bring it back. `slugBaseUrl` was not sent and survives, because the sent record
// is laid over the held one.
test('an answer without the SEO record leaves no old copy behind', () => {
  const held = { settings: { seo: { slugBaseUrl: 'kept' }, favicon_url: 'old' }, website: { favicon_url: 'old' } }
  const changes = savedSettings(held, { seo: { metaTitle: 'New' }, favicon_url: null }, { is_live: true })
  expect(siteWith({ ...held, ...changes })).toMatchObject({
    favicon: '',
    seo: { metaTitle: 'New', slugBaseUrl: 'kept' },
  })
})

// 1000 × 500 sits exactly on both minimums. A size of 0 × 0 means unknown and gives no warning.
// For a favicon the longer side counts, so 65 × 32 is too large.
test.each<[ImageKind, number, number, boolean]>([
  ['sharing', 1200, 630, false],
  ['sharing', 1000, 500, false],
  ['sharing', 999, 600, true],
  ['sharing', 2000, 2000, true],
  ['sharing', 0, 0, false],
  ['favicon', 64, 64, false],
  ['favicon', 65, 32, true],
])('a picture for %s of %d × %d pixels warns: %s', (kind, width, height, warns) => {
  expect(isMisfit(kind, width, height)).toBe(warns)
})

// The bare token, the full tag and the DNS form must all give the same token, including its final
// '='.
test.each([
  ' AbC_1-x= ',
  '<meta name="google-site-verification" content="AbC_1-x=" />',
  'google-site-verification=AbC_1-x=',
])('the verification token in %j', (pasted) => {
  expect(verificationToken(pasted)).toBe('AbC_1-x=')
})

describe('structured data', () => {
  test('the form writes what it holds, in order, and nothing empty', () => {
    // The city is filled in while `hasAddress` is false, so no address may be written; the empty
    // type falls back to the default.
    const form = { ...defaultStructuredData, name: 'Acme', type: '', logo: MEDIA, city: 'Oslo' }
    // Entries are compared as a list because that also checks their order. The links are split at
    // commas and trimmed, the blank one is dropped, and only the one without a scheme gains https.
    expect(Object.entries(buildLocalBusinessJsonLd({ ...form, sameAs: ' a.test , ,http://b.test' }))).toEqual([
      ['@context', 'https://schema.org'],
      ['@type', 'LocalBusiness'],
      ['name', 'Acme'],
      ['logo', `${apiBaseUrl}${MEDIA}`],
      ['sameAs', ['https://a.test', 'http://b.test']],
    ])
    expect(buildLocalBusinessJsonLd({ ...form, hasAddress: true }).address).toEqual({
      '@type': 'PostalAddress',
      addressLocality: 'Oslo',
    })
    // An address with no lines left is dropped whole, rather than written as a bare type.
    expect(buildLocalBusinessJsonLd({ ...form, hasAddress: true, city: '' })).not.toHaveProperty('address')
  })

  // True means the form would lose something. In the first row 'b.test' would only gain its
  // scheme, which is no loss. The map link contains a comma, so the form's list would cut it in
  // two and it has to open raw.
  test.each<[unknown, boolean]>([
    [{ name: 'Acme', sameAs: ['https://a.test', 'b.test'], address: { addressLocality: 'Oslo' } }, false],
    ['{"@type":"Spa","sameAs":"https://a.test"}', false],
    [{ name: 'Acme', openingHours: 'Mo 09:00-17:00' }, true],
    [{ address: { postOfficeBoxNumber: '7' } }, true],
    [{ address: '1 Main St' }, true],
    [{ '@type': ['Spa', 'Store'] }, true],
    [{ logo: { url: 'https://a.test/l.png' } }, true],
    [{ sameAs: ['https://maps.test/@1,2'] }, true],
    [{ '@graph': [{ name: 'Acme' }] }, true],
    [[{ name: 'Acme' }], true],
    [7, true],
  ])('%j opens raw: %s, and goes back as it came', (structuredData, isRaw) => {
    expect(seoFormValues(siteWith({ seo: { structuredData } })).structured.isRaw).toBe(isRaw)
    // An unedited record must return exactly as stored, a JSON string still as a string, whether
    // it is switched on or off.
    for (const structuredDataEnabled of [true, false])
      expect(save({ seo: { structuredData, structuredDataEnabled } }).seo.structuredData).toEqual(structuredData)
  })

  test.each([
    { name: 'Acme', openingHours: 'Mo 09:00-17:00' },
    { name: 'Acme', logo: 'a.test/l.png' },
  ])('switched off and on again, %j is as it was', (structuredData) => {
    const switched = (seo: SiteSeoSettings, isEnabled: boolean) =>
      save({ seo }, { structured: { ...seoFormValues(siteWith({ seo })).structured, isEnabled } }).seo
    const off = switched({ structuredDataEnabled: true, structuredData }, false)
    expect(off).toMatchObject({ structuredDataEnabled: false, structuredData })
    // The result of the first save serves as the stored settings of the second, as it would after
    // a reload.
    expect(switched(off, true)).toMatchObject({ structuredDataEnabled: true, structuredData })
    expect(switched({}, false).structuredData).toBeNull()
  })
})
