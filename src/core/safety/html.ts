import createDOMPurify from 'dompurify'
import { FRAME_PERMISSIONS, safeFrameUrl } from './frames'
import { isSafeLink, safeMediaUrl } from './links'

/**
 * Styles would reach the whole page. Fields could catch what the browser fills in by itself, and send it away.
 * Their words stay; a style element goes with its content.
 */
const FORBIDDEN = 'style form fieldset input textarea select optgroup option datalist button'.split(' ')

/** What an embedded frame's own style may say: its size and edge, not where it lies or how well it is seen. */
const FRAME_STYLE = /^((min|max)-)?(width|height)$|^(aspect-ratio|display|overflow|margin|border|background-color)\b/

const inline = createCleaner()
const rich = createCleaner()

/** Clean HTML for running text. */
export const sanitizeInlineHtml = (html: unknown = ''): string =>
  inline.sanitize(textOf(html), { USE_PROFILES: { html: true }, FORBID_TAGS: FORBIDDEN })

/** Clean HTML that may hold embedded frames. */
export const sanitizeRichHtml = (html: unknown = ''): string =>
  rich.sanitize(textOf(html), {
    USE_PROFILES: { html: true },
    FORBID_TAGS: FORBIDDEN,
    ADD_TAGS: ['iframe'],
    ADD_ATTR: ['allow', 'allowfullscreen', 'frameborder'],
  })

const textOf = (html: unknown) => String(html ?? '')

/** An instance of its own, because rules added to one hold for every call that goes through it. */
function createCleaner() {
  const cleaner = createDOMPurify(window)
  cleaner.addHook('afterSanitizeAttributes', (element) => {
    if (element.tagName === 'IFRAME') return cleanFrame(element as HTMLIFrameElement)
    keepAlignment(element)
    if (element.hasAttribute('href') && !isSafeLink(element.getAttribute('href'))) element.removeAttribute('href')
    const source = element.getAttribute('src')
    if (source) element.setAttribute('src', safeMediaUrl(source))
  })
  return cleaner
}

function keepAlignment(element: Element) {
  const style = element.getAttribute('style')
  if (style === null) return
  const alignment = style.match(/(?:^|;)\s*text-align\s*:\s*(left|center|right|justify)\s*(?:;|$)/i)?.[1]
  if (alignment) element.setAttribute('style', `text-align:${alignment.toLowerCase()}`)
  else element.removeAttribute('style')
}

function cleanFrame(frame: HTMLIFrameElement) {
  if (!safeFrameUrl(frame.getAttribute('src'))) return frame.remove()
  const asked = frame.getAttribute('allow')?.split(';') ?? []
  const allowed = asked
    .map((entry) => entry.trim().split(/\s/)[0] ?? '')
    .filter((name) => FRAME_PERMISSIONS.includes(name))
  if (asked.length) frame.setAttribute('allow', allowed.join('; '))
  for (const property of [...frame.style]) if (!FRAME_STYLE.test(property)) frame.style.removeProperty(property)
}
