/*
 * Turns the raw directory answer into the data of a public listing page: companies, filter, links,
 * card looks and search-engine metadata. An unknown body goes through readDirectory first, and the
 * other functions work on the companies it returns. cardLook joins one company with an optional
 * preview of its site. directorySchema builds on industryDirectorySeo and sitePath, so the
 * structured data carries the same title, canonical address and links as the page.
 */
import { publicWebOrigin } from '@/core/hosts/origins'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { listIn } from '@/core/http/listIn'
import { isRecord } from '@/core/isRecord'
import { cssImage, cssValue } from '@/core/safety/css'
import { htmlToPlainText } from '@/public_site/shared/richText'
import { professionLabel } from '@/recruiting/shared/professions'

export const ALL_INDUSTRIES = 'all'

export interface DirectoryCompany {
  slug: string
  name?: string | null
  industry?: string | null
  tagline?: string | null
  logo_url?: string | null
}

type Picture = string | Partial<Record<'url' | 'url_public' | 'href' | 'src', string | null>>

/** The little of a tenant's site that its card shows. */
export interface DirectoryPreview {
  hero?: { image?: Picture | null; heading?: string | null } | null
  page_style?: { linkColor?: string | null } | null
  primary_color?: string | null
}

/** The listed companies, without those whose slug would lead anywhere but to a tenant's site. */
export const readDirectory = (body: unknown): DirectoryCompany[] =>
  listIn<DirectoryCompany | null>(isRecord(body) ? body : {}, 'companies').flatMap((company) => {
    // The slug that passed the check replaces the received one, so later links are built from the
    // checked form. The optional chaining lets a null entry reach the check instead of throwing.
    const slug = siteSlugOrNull(company?.slug)
    return slug ? [{ ...company, slug }] : []
  })

export const industryLabel = (value?: string | null) => professionLabel(value) ?? 'General'

/**
 * A company with a missing or empty industry counts as 'general', so it is found under that
 * choice. The comparison is exact, including case.
 */
export const ofIndustry = (companies: readonly DirectoryCompany[], industry: string) =>
  companies.filter((company) => industry === ALL_INDUSTRIES || (company.industry || 'general') === industry)

export const sitePath = ({ slug }: DirectoryCompany) => `/${encodeURIComponent(slug)}`

/**
 * The chain skips empty strings as well as null: { url: '', href: '/a.png' } gives '/a.png'.
 */
const addressOf = (image?: Picture | null) =>
  typeof image === 'string' ? image : image?.url || image?.url_public || image?.href || image?.src

/**
 * The whole value must be one color: '#1a2b3c', 'teal' and 'rgb(1, 2, 3)' match, while 'red; top:
 * 0' gives undefined. Null becomes an empty string and fails too. That undefined is what lets
 * cardLook go on to the next color.
 */
const colorOrNothing = (value: unknown) =>
  /^(#[\da-f]{3,8}|[a-z]+|(rgb|hsl)a?\([^()]*\))$/i.test(String(value ?? '').trim()) ? cssValue(value) : undefined

/** What a card shows of a site. All of it comes from the tenant, so all of it is guarded. */
export function cardLook(company: DirectoryCompany, preview?: DirectoryPreview | null) {
  return {
    image: cssImage(addressOf(preview?.hero?.image) || company.logo_url),
    accent: colorOrNothing(preview?.page_style?.linkColor) ?? colorOrNothing(preview?.primary_color),
    headline: htmlToPlainText(preview?.hero?.heading || company.tagline || company.name),
  }
}

/** The build writes the page without a window. */
export const pageOrigin = () => globalThis.location?.origin ?? publicWebOrigin

export const industryDirectorySeo = (origin: string) => ({
  title: 'Industry Directory | Korvanta booking sites by industry',
  description:
    'Browse Korvanta-powered booking sites by industry. Discover salons, clinics, fitness studios, legal services, and more using unified scheduling, payroll, and commerce.',
  canonical: `${origin}/industries`,
  og: {
    title: 'Industry Directory | Korvanta',
    description: 'Find businesses using Korvanta across beauty, health, fitness, legal, finance, education, and more.',
    image: `${origin}/og/industries.jpg`,
  },
})

/**
 * Limits the structured list alone; the companies passed in are not shortened for other uses.
 */
const MOST_STRUCTURED = 25

export function directorySchema(origin: string, companies: readonly DirectoryCompany[]) {
  const { title, description, canonical } = industryDirectorySeo(origin)
  const itemListElement = companies.slice(0, MOST_STRUCTURED).map((company, index) => ({
    '@type': 'ListItem',
    position: index + 1,
    name: company.name,
    url: `${origin}${sitePath(company)}`,
  }))
  // Spreading false adds no key, so an empty directory has no mainEntity rather than an empty
  // list.
  return {
    '@context': 'https://schema.org',
    '@type': 'CollectionPage',
    name: title,
    description,
    url: canonical,
    ...(companies.length > 0 && { mainEntity: { '@type': 'ItemList', itemListElement } }),
  }
}
