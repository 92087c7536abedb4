/*
 * Turns a page or blog post, together with the site's search settings, into head values, sharing
 * tags and structured data. Candidates are tried from the most specific to the most general
 * through firstText, so a blank field falls through to the next one. The finished title and
 * description then serve as the last resort for the shared ones, and one canonical address is used
 * for both the canonical link and the shared url.
 */
import { safeMediaUrl } from '@/core/safety/links'
import { stripHtmlTags } from '../shared/richText'
import type { SiteAddress } from '../shared/siteAddress'
import { labPageSections } from '../shared/sitePages'
import type { SitePage, SiteSection } from '../shared/siteRecords'
import type { SiteSeoSettings } from '../shared/websiteSettings'
import { type BlogPost, blogPostSlug } from './blogPosts'

interface Described {
  page: SitePage | null
  post: BlogPost | null
  seo: SiteSeoSettings
  siteTitle: string
  logo: string
  /** The first picture of the home page. */
  heroImage?: string | null
  /** What the page shows; its first words describe it where nobody did. */
  sections: SiteSection[]
  address: SiteAddress
  origin: string
}

const text = (value: unknown) => (typeof value === 'string' ? value.trim() : '')
/**
 * Blank strings and values of other types are skipped, so callers may put a condition in the list:
 * firstText(false, ' ', 'Acme') gives 'Acme'.
 */
const firstText = (...values: unknown[]) => values.map(text).find(Boolean) ?? ''
const isWebAddress = (path: string) => /^https?:\/\//i.test(path)

/** The first words of the page's own that say something, without their markup. */
function sectionSummaryText(sections: SiteSection[]): string {
  // Sections are the outer loop: a body in the first section wins over a subheading in the second.
  for (const { props } of sections)
    for (const field of ['subheading', 'description', 'body', 'copy']) {
      const words = stripHtmlTags(props?.[field])
      if (words) return words
    }
  return ''
}

/**
 * A page with an empty slug counts as home too, since there would be no name to put into its
 * address.
 */
const isHome = ({ slug, is_homepage }: SitePage) => is_homepage || !slug || slug.toLowerCase() === 'home'

function canonicalBase({ seo, address, origin }: Described): string {
  const { siteSlug, isCustomDomain } = address
  // On a custom domain the host already tells the site; elsewhere the slug is the first part of
  // the path, so acme gives the origin plus /acme.
  const here = siteSlug && !isCustomDomain ? `${origin}/${encodeURIComponent(siteSlug)}` : origin
  // Trailing slashes go because the callers add their own slash or query to the base.
  return firstText(seo.canonicalUrl, seo.slugBaseUrl, here).replace(/\/+$/, '')
}

const withQuery = (base: string, query: string) => `${base}${base.includes('?') ? '&' : '?'}${query}`

function canonicalAddress(described: Described): string {
  const { page, post } = described
  const base = canonicalBase(described)
  if (post) {
    const path = firstText(post.canonical_path, post.canonicalPath)
    if (isWebAddress(path)) return path
    // A post's path counts here only with a leading / or ?. Anything else, an empty one included,
    // gives the query form, such as /acme?page=blog&post=welcome.
    return /^[/?]/.test(path)
      ? base + path
      : withQuery(base, `page=blog&post=${encodeURIComponent(blogPostSlug(post))}`)
  }
  const path = text(page?.canonical_path)
  if (isWebAddress(path)) return path
  // Unlike a post's, a page's path without a leading sign is kept: "team" is added as "/team".
  if (path) return /^[/?]/.test(path) ? base + path : `${base}/${path}`
  if (!page || isHome(page)) return base
  if (page.path) return `${base}/${page.path.replace(/^\/+/, '')}`
  return withQuery(base, `page=${encodeURIComponent(page.slug)}`)
}

/** Older records hold the structured data as JSON text; a text that cannot be read describes nothing. */
function structuredData({ structuredDataEnabled, structuredData: stored }: SiteSeoSettings): unknown {
  // Switched off, the result is null whatever is stored; a stored value that is not text passes
  // through without parsing.
  if (!structuredDataEnabled || typeof stored !== 'string') return structuredDataEnabled ? stored : null
  try {
    return JSON.parse(stored)
  } catch {
    return null
  }
}

/** How the page introduces itself to search engines and in shared links. */
export function pageMetadata(described: Described) {
  const { page, post, seo, siteTitle, logo, heroImage, sections } = described
  const named = (title: unknown) => (text(title) ? `${text(title)} — ${siteTitle}` : '')
  // The site's own titles introduce its home page; every other page has one by which people find it.
  const isFirst = !post && (!page || isHome(page))
  // The site's metaTitle stands in two places: before the page's title on the home page, after it
  // elsewhere. Thus a page "Team" becomes "Team — Acme", and one without a title still gets
  // metaTitle.
  const title = firstText(
    ...(post ? [post.seo_title, post.seoTitle, named(post.title)] : []),
    page?.seo_title,
    isFirst && seo.metaTitle,
    named(page?.title),
    seo.metaTitle,
    siteTitle,
  ).replace(/\s+/g, ' ')
  // Sections given by the caller go before the page's stored ones, and the closing sentence keeps
  // the description from being empty.
  const description = firstText(
    post?.seo_description,
    post?.seoDescription,
    stripHtmlTags(post?.excerpt),
    page?.seo_description,
    seo.metaDescription,
    sectionSummaryText(sections.length ? sections : labPageSections(page)),
    `Explore services from ${siteTitle}.`,
  )
  // The site's ogDescription and ogImage reach inner pages too; only its ogTitle is held to the
  // home page.
  const shared = {
    title: firstText(post?.og_title, post?.ogTitle, page?.og_title, isFirst && seo.ogTitle, title),
    description: firstText(
      post?.og_description,
      post?.ogDescription,
      page?.og_description,
      seo.ogDescription,
      description,
    ),
    image: safeMediaUrl(
      firstText(
        post?.og_image_url,
        post?.ogImageUrl,
        post?.coverImage,
        post?.image,
        page?.og_image_url,
        seo.ogImage,
        heroImage,
        logo,
      ),
    ),
  }
  const canonical = canonicalAddress(described)
  return {
    head: {
      title,
      description,
      canonical,
      robots: page?.noindex ? 'noindex, nofollow' : undefined,
      og: { ...shared, url: canonical },
      twitter: shared,
      meta: {
        keywords: firstText(page?.seo_keywords, seo.metaKeywords),
        'google-site-verification': text(seo.googleSiteVerification),
      },
    },
    structuredData: structuredData(seo),
  }
}
