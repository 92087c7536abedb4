import { absoluteMediaUrl, isMediaPath } from '../http/endpoints/mediaItem'
import { latinDigits } from '../latinDigits'

/** Judges relative addresses alike wherever the page runs; the native shell has a scheme of its own. */
const SOMEWHERE = 'https://somewhere.invalid'

/**
 * The address as the browser's own parser reads it, with the text to use. Blanks go first: the parser would judge
 * " javascript:" with a no-break space as a path, and whoever trims the text later would bring the scheme back.
 */
function parse(address: unknown): { text: string; url: URL } | null {
  const text = typeof address === 'string' ? address.trim() : ''
  try {
    return text ? { text, url: new URL(text, SOMEWHERE) } : null
  } catch {
    return null
  }
}

const LINKED = ['http:', 'https:', 'mailto:', 'tel:']

export const isSafeLink = (link: unknown): link is string => LINKED.includes(parse(link)?.url.protocol ?? '')

/** The link as it may stand in a page; "#" in place of one that is missing or may not be opened. */
export function safeHref(link: unknown): string {
  if (!isSafeLink(link)) return '#'
  const href = link.trim()
  return isMediaPath(href) ? absoluteMediaUrl(href) : href
}

const HOST_NAME = /^([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}(:\d+)?([/?#]|$)/i
const FILE_NAME = /^[^/?#]+\.(html?|php|pdf|docx?|xlsx?|png|jpe?g|gif|webp|svg)([?#]|$)/i

const E_MAIL = /^[^\s@:/?#]+@[^\s@:/?#]+\.[^\s@:/?#]+$/
const PHONE = /^\+?[\d\s().-]{7,}$/

/** The link with its scheme where somebody has typed a website, an e-mail address or a telephone number without it. */
export function withScheme(link: string): string {
  if (E_MAIL.test(link)) return `mailto:${link}`
  const digits = latinDigits(link)
  if (PHONE.test(digits)) return `tel:${digits.replace(/[^\d+]/g, '')}`
  return HOST_NAME.test(link) && !FILE_NAME.test(link) ? `https://${link}` : link
}

/** A path or query of this application, which opens without loading the page anew. */
export function isInsideApp(href: string): boolean {
  return /^[/?]/.test(href) && parse(href)?.url.origin === SOMEWHERE
}

/** The address of a picture, video or poster from a record; empty for one that is missing or may not be loaded. */
export function safeMediaUrl(address: unknown): string {
  const parsed = parse(address)
  if (!parsed) return ''
  const { text, url } = parsed
  if (text.startsWith('/') && url.origin === SOMEWHERE) return absoluteMediaUrl(text)
  const isAllowed = ['http:', 'https:', 'blob:'].includes(url.protocol) || /^data:(image|video)\//i.test(url.href)
  return isAllowed ? text : ''
}
