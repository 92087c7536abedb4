import { createContext, useContext, useEffect } from 'react'
import { publicWebUrl } from '../hosts/origins'

type Tags = Record<string, string | null | undefined>

export interface SeoHeadProps {
  title?: string
  description?: string
  /** The page's own address without trailing slashes when absent. */
  canonical?: string
  robots?: string
  og?: Tags
  twitter?: Tags
  meta?: Tags
}

const DEFAULT_DESCRIPTION =
  'Korvanta helps service businesses automate scheduling, payroll, and customer communication.'

const pageAddress = () => {
  const { origin, pathname, search } = window.location
  return `${origin}${pathname.replace(/\/+$/, '')}${search}`
}

const findMeta = (attribute: string, key: string) =>
  [...document.head.querySelectorAll('meta')].find((tag) => tag.getAttribute(attribute) === key)

function setMeta(attribute: string, key: string, content: string) {
  const tag = findMeta(attribute, key) ?? document.head.appendChild(document.createElement('meta'))
  tag.setAttribute(attribute, key)
  tag.setAttribute('content', content)
}

/** Points the canonical link at an address and gives back what undoes it. */
function setCanonical(address: string) {
  const existing = document.head.querySelector('link[rel="canonical"]')
  // The one that the build wrote belongs to this page, and leaves with it.
  const before = existing?.hasAttribute('data-prerendered') ? null : existing?.getAttribute('href')
  const link = existing ?? document.head.appendChild(document.createElement('link'))
  link.setAttribute('rel', 'canonical')
  link.setAttribute('href', address)
  return () => (before ? link.setAttribute('href', before) : link.remove())
}

export interface PageHead {
  title: string
  canonical: string
  tags: [attribute: string, key: string, content: string][]
}

/** What a page's head holds; `fallback` fills in for a page that names no title or address. */
export function describePage(page: SeoHeadProps, fallback: { title: string; address: string }): PageHead {
  const { title, description, robots, og, twitter, meta } = page
  const canonical = page.canonical || fallback.address
  const shared = { title: title || fallback.title, description: description || DEFAULT_DESCRIPTION }
  const ogTags: Tags = { ...shared, type: 'website', url: canonical, image: publicWebUrl('/og/default.jpg'), ...og }
  const cardTags: Tags = { card: 'summary_large_image', ...shared, image: ogTags.image, ...twitter }
  const tags = [
    ['name', 'description', shared.description],
    ['name', 'robots', robots],
    ...Object.entries(ogTags).map(([key, value]) => ['property', `og:${key}`, value]),
    ...Object.entries(cardTags).map(([key, value]) => ['name', `twitter:${key}`, value]),
    ...Object.entries(meta ?? {}).map(([key, value]) => ['name', key, value]),
  ].filter((tag): tag is [string, string, string] => Boolean(tag[1] && tag[2]))
  return { title: shared.title, canonical, tags }
}

/** Where the build renders a page there is no document: it gathers the descriptions here. */
export const SeoHeadCollector = createContext<SeoHeadProps[] | null>(null)

/** Describes the screen in the document's head for as long as it is shown. */
export function SeoHead(page: SeoHeadProps) {
  const { title, description, canonical, robots, og, twitter, meta } = page
  useContext(SeoHeadCollector)?.push(page)
  useEffect(() => {
    const titleBefore = document.title
    const head = describePage(
      { title, description, canonical, robots, og, twitter, meta },
      { title: titleBefore, address: pageAddress() },
    )
    document.title = head.title
    const restoreCanonical = setCanonical(head.canonical)
    for (const tag of head.tags) setMeta(...tag)
    return () => {
      document.title = titleBefore
      restoreCanonical()
      for (const [attribute, key] of head.tags) findMeta(attribute, key)?.remove()
    }
  }, [title, description, canonical, robots, og, twitter, meta])
  return null
}
