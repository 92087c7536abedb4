/*
 * Rewrites the head's sharing tags on a custom domain. The host's own address and name are set at
 * once; then one request finds the tenant's slug and a second, built from it, fetches the site's
 * preview. Title, description and image follow only if the application has not described the page
 * meanwhile. A failed request ends the work quietly.
 */
import { classifyHost } from '@/core/hosts/hosts'

interface SitePreview {
  title?: string
  company_name?: string
  preview?: { hero?: { heading?: string; subheading?: string; image?: string } }
}

function setTag(attribute: 'name' | 'property', key: string, content: string | undefined) {
  // An empty value leaves an existing tag as it was instead of blanking it.
  if (!content) return
  let tag = [...document.head.querySelectorAll('meta')].find((meta) => meta.getAttribute(attribute) === key)
  if (!tag) {
    tag = document.createElement('meta')
    tag.setAttribute(attribute, key)
    document.head.append(tag)
  }
  tag.content = content
}

async function fetchJson<T>(path: string): Promise<T | null> {
  const answer = await fetch(path, { cache: 'no-store' })
  // An error status becomes null, while a network failure or malformed JSON rejects and ends in
  // the caller's catch.
  return answer.ok ? ((await answer.json()) as T) : null
}

/**
 * Full http addresses stay as they are, and one that starts with two slashes gets the page's
 * protocol. Anything else is resolved from the root of the origin, so "media/a.jpg" and
 * "/media/a.jpg" give the same result.
 */
function absoluteImage(image: string, { origin, protocol }: Location): string {
  if (/^https?:\/\//.test(image)) return image
  return image.startsWith('//') ? `${protocol}${image}` : new URL(image.replace(/^\//, ''), `${origin}/`).href
}

/** The application, which knows the very page, has been quicker: only it writes a canonical link. */
const isDescribed = () => Boolean(document.head.querySelector('link[rel="canonical"]'))

/** On a tenant's own domain, link previews show the tenant before the application has even loaded. */
export async function tenantMetaBootstrap(primaryHost: string) {
  const { hostname, origin } = window.location
  if (classifyHost(hostname, primaryHost) !== 'custom') return
  // These two need no answer from the server, so they stay even when the lookups below fail.
  setTag('property', 'og:url', `${origin.replace(/\/$/, '')}/`)
  setTag('property', 'og:site_name', hostname)
  try {
    const tenant = await fetchJson<{ ok?: boolean; slug?: string }>('/public/tenant')
    if (tenant?.ok !== true || !tenant.slug) return
    const site = await fetchJson<SitePreview>(`/api/public/${encodeURIComponent(tenant.slug)}/website?fields=preview`)
    // Has to be asked after the last await: nothing can come between this check and the writes
    // below.
    if (!site || isDescribed()) return
    // Empty strings fall through as well, down to the hostname, so the title is never blank.
    const name = site.title || site.company_name || hostname
    const hero = site.preview?.hero
    const description = hero?.subheading || hero?.heading || `Visit ${name}.`
    document.title = name
    setTag('name', 'description', description)
    setTag('property', 'og:title', name)
    setTag('property', 'og:description', description)
    if (hero?.image) setTag('property', 'og:image', absoluteImage(hero.image, window.location))
  } catch {
    // The page keeps the platform's own tags.
  }
}
