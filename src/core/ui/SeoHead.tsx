import { useEffect } from 'react'
import { marketingUrl } from '../hosts/origins'

type Tags = Record<string, string | null | undefined>

interface SeoHeadProps {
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
  const before = existing?.getAttribute('href')
  const link = existing ?? document.head.appendChild(document.createElement('link'))
  link.setAttribute('rel', 'canonical')
  link.setAttribute('href', address)
  return () => (before ? link.setAttribute('href', before) : link.remove())
}

/** Describes the screen in the document's head for as long as it is shown. */
export function SeoHead({ title, description = '', canonical, robots, og, twitter, meta }: SeoHeadProps) {
  useEffect(() => {
    const titleBefore = document.title
    if (title) document.title = title

    const address = canonical || pageAddress()
    const restoreCanonical = setCanonical(address)

    const shared = { title: title || titleBefore, description: description || DEFAULT_DESCRIPTION }
    const ogTags: Tags = { ...shared, type: 'website', url: address, image: marketingUrl('/og/default.jpg'), ...og }
    const cardTags: Tags = { card: 'summary_large_image', ...shared, image: ogTags.image, ...twitter }
    const tags = [
      ['name', 'description', shared.description],
      ['name', 'robots', robots],
      ...Object.entries(ogTags).map(([key, value]) => ['property', `og:${key}`, value]),
      ...Object.entries(cardTags).map(([key, value]) => ['name', `twitter:${key}`, value]),
      ...Object.entries(meta ?? {}).map(([key, value]) => ['name', key, value]),
    ].filter((tag): tag is [string, string, string] => Boolean(tag[1] && tag[2]))
    for (const tag of tags) setMeta(...tag)

    return () => {
      document.title = titleBefore
      restoreCanonical()
      for (const [attribute, key] of tags) findMeta(attribute, key)?.remove()
    }
  }, [title, description, canonical, robots, og, twitter, meta])

  return null
}
