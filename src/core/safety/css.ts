import { safeMediaUrl } from './links'

const QUOTED = String.raw`"(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*'`
const ADDRESS_OR_QUOTED = new RegExp(String.raw`\burl\(\s*(${QUOTED}|[^\s"'()\\{}<>]*)\s*\)|${QUOTED}`, 'gi')

function isBalanced(text: string): boolean {
  const open: string[] = []
  for (const character of text) {
    if (character === '(' || character === '[') open.push(character)
    else if (character === ')' && open.pop() !== '(') return false
    else if (character === ']' && open.pop() !== '[') return false
  }
  return open.length === 0
}

/**
 * A style value from a record, or nothing when it could end its own declaration and begin another, or load something
 * that is no picture.
 */
export function cssValue(value: unknown): string | undefined {
  const text = typeof value === 'string' ? value.trim().replace(/\s+/g, ' ') : ''
  let hasBadAddress = false
  const bare = text.replace(ADDRESS_OR_QUOTED, (_, address?: string) => {
    if (address && !safeMediaUrl(address.replace(/^["']|["']$/g, ''))) hasBadAddress = true
    return ''
  })
  const isOneValue = !/[;{}<>\\"'@\p{Cc}]|\/\*|\b(url|expression)\(/iu.test(bare) && isBalanced(bare)
  return text && !hasBadAddress && isOneValue ? text : undefined
}

/** A length from a record: a number counts as pixels, a text is taken as written. */
export function cssLength(value: unknown): string | undefined {
  return typeof value === 'number' && Number.isFinite(value) ? `${value}px` : cssValue(value)
}

/** A picture's address as a CSS image; nothing without one. */
export function cssImage(address: unknown): string | undefined {
  const url = safeMediaUrl(address)
  return url ? `url("${url.replace(/["\\<>\s\p{Cc}]/gu, encodeURIComponent)}")` : undefined
}

/** An object with one of these members is taken for one of the styling library's own, and printed as it stands. */
const RESERVED = ['anim', 'styles', '__emotion_styles']

const isProperty = (key: string) => /^[\w-]+$/.test(key)

/** A selector that reaches nothing outside the styled element: "&" stands for it, and may only come first. */
function staysInside(selector: string): boolean {
  if (/[{};\\\p{Cc}]|\/\*/u.test(selector)) return false
  if (selector.startsWith('@')) return /^@(media|supports|container)\b/.test(selector)
  return selector.split(',').every((part) => part.trim().lastIndexOf('&') <= 0)
}

export type SafeStyles = { [key: string]: string | number | SafeStyles | (string | number)[] }

/** A style object from a record, with selectors and responsive values at any depth, without what `cssValue` refuses. */
export function safeStyles(styles: unknown): SafeStyles {
  const safe: SafeStyles = {}
  if (!styles || typeof styles !== 'object' || Array.isArray(styles)) return safe
  for (const [key, value] of Object.entries(styles)) {
    const isAllowed = !RESERVED.includes(key) && (isProperty(key) || staysInside(key))
    const kept = isAllowed ? safeStyle(value) : undefined
    if (kept !== undefined) safe[key] = kept
  }
  return safe
}

function safeStyle(value: unknown): SafeStyles[string] | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined
  if (Array.isArray(value)) return value.map((entry) => (typeof entry === 'number' ? entry : (cssValue(entry) ?? '')))
  return value && typeof value === 'object' ? safeStyles(value) : cssValue(value)
}
