import { normalizeHost, primaryHost } from '@/core/hosts/hosts'
import type { MediaItem } from '@/core/http/endpoints/mediaItem'
import { parseUrl } from '@/core/parseUrl'

export interface NavItem {
  label: string
  href: string
}
export interface SocialLink extends NavItem {
  /** The key of the network. */
  icon: string
}
export interface FooterColumn {
  title: string
  links: NavItem[]
}

/**
 * The entries must stay in lower case, because `oneOf` lowers the stored value before it compares.
 */
export const alignments = ['far-left', 'left', 'center', 'right', 'far-right'] as const
const socialPositions = ['inline', 'above', 'below', 'after'] as const
export type Alignment = (typeof alignments)[number]
export type SocialPosition = (typeof socialPositions)[number]

export interface HeaderSettings {
  logo_asset_id: number | string | null
  logo_asset: MediaItem | null
  /** "simple", "center" or "split"; any other text looks like "simple". */
  layout: string
  sticky: boolean
  overlay_hero: boolean
  transparent_on_top: boolean
  transparent_bg: string
  scrolled_bg: string
  scrolled_text_color: string
  scrolled_shadow: boolean
  scroll_threshold: number
  scroll_cta_enabled: boolean
  scroll_cta_label: string
  scroll_cta_href: string
  scroll_cta_after: number
  full_width: boolean
  bg: string
  text_color: string
  text: string
  nav_items: NavItem[]
  social_links: SocialLink[]
  logo_width: number
  /**
   * Null means that no height is set; a number lies between 20 and 200.
   */
  logo_height: number | null
  logo_alignment: Alignment
  nav_alignment: Alignment
  social_alignment: Alignment
  social_position: SocialPosition
  padding_y: number
  show_brand_text: boolean
}

export interface FooterSettings {
  logo_asset_id: number | string | null
  logo_asset: MediaItem | null
  bg: string
  text_color: string
  link_color: string
  text: string
  columns: FooterColumn[]
  legal_links: NavItem[]
  social_links: SocialLink[]
  show_copyright: boolean
  copyright_text: string
}

/** Keys that older sites store beside the settings; they pass through unchanged. */
export interface StoredLogo {
  logo_url?: string | null
  logo_asset_url?: string | null
  logo?: string | null
  link_color?: string | null
}

export const MAX_HEADER_ITEMS = 10
/**
 * Used when no template is stored, and by `fillCopyright` also for a blank one.
 */
const COPYRIGHT = '© {{year}} {{company}}. All rights reserved.'

/**
 * Numbers count as text, so a label stored as 24 becomes "24". Null, booleans and objects become
 * an empty text.
 */
const words = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '')
/**
 * Stricter than `words`: a number is dropped too, so a `scrolled_bg` of 5 becomes an empty text.
 */
const textOnly = (value: unknown) => (typeof value === 'string' ? value : '')
/**
 * The check for truth comes first because `typeof null` is also "object". What is left can be
 * destructured without throwing.
 */
const records = (list: unknown) =>
  (Array.isArray(list) ? list : []).filter((entry) => entry && typeof entry === 'object') as Record<string, unknown>[]

/** The value as a number within the bounds, or the fallback when it is none. */
export function clampOrDefault<T>(value: unknown, low: number, high: number, fallback: T): number | T {
  // `Number` makes 0 of null and of an empty text, so these end at the lower bound and not at the
  // fallback: a `padding_y` of null gives 4, not 20. Undefined and "far" give NaN and so the
  // fallback.
  const number = Number(value)
  return Number.isFinite(number) ? Math.min(high, Math.max(low, number)) : fallback
}

/** The known word that the value is, however it is written. */
export const oneOf = <T extends string>(known: readonly T[], value: unknown, fallback: T): T =>
  known.find((entry) => entry === words(value).trim().toLowerCase()) ?? fallback

const normalizeAlignment = (value: unknown, fallback: Alignment = 'left') => oneOf(alignments, value, fallback)
const normalizeSocialPosition = (value: unknown, fallback: SocialPosition = 'inline') =>
  oneOf(socialPositions, value, fallback)

/**
 * Keys are in lower case to match the lowered path. A Map has no inherited names, so a link such
 * as "constructor" finds nothing, as it should.
 */
const policyPages = new Map(
  Object.entries({
    '/terms': 'terms',
    '/terms-of-service': 'terms',
    '/privacy': 'privacy',
    '/privacy-policy': 'privacy',
    '/policies': 'policies',
    '/policy': 'policies',
    '/cookies': 'cookies',
    '/cookie-policy': 'cookies',
  }),
)

/** Turns links to the platform's own policies into the site's. */
export function normalizeSiteHref<T>(href: T): T | string {
  // Undefined, null and an empty text come back as they are, so callers may pass an optional link.
  if (typeof href !== 'string' || !href) return href
  const link = href.trim()
  const address = parseUrl(link)
  const isPlatform = address && normalizeHost(address.host).replace(/^www\./, '') === normalizeHost(primaryHost)
  const page = policyPages.get((isPlatform ? address.pathname : link).toLowerCase())
  return page ? `?page=${page}` : link
}

const navItem = ({ label, href }: Record<string, unknown>): NavItem => ({
  label: words(label).trim(),
  href: normalizeSiteHref(words(href)),
})

/**
 * A label or an address alone is enough to keep an entry. Filtering before the cut keeps blank
 * rows from using up places.
 */
export const normalizeNavItems = (list: unknown, max = 8): NavItem[] =>
  records(list)
    .map(navItem)
    .filter(({ label, href }) => label || href)
    .slice(0, max)

/** Rows once began with "https://", and some were left so. */
const isUnfilled = (href: string) => /^(https?:\/\/)?$/i.test(href)

/**
 * Unlike menu links, these need both an icon and an address, and the address does not go through
 * `normalizeSiteHref`.
 */
export const normalizeSocialLinks = (list: unknown, max = 8): SocialLink[] =>
  records(list)
    .map(({ icon, href, label }) => ({
      icon: words(icon).trim().toLowerCase(),
      href: words(href).trim(),
      label: words(label).trim(),
    }))
    .filter(({ icon, href }) => icon && !isUnfilled(href))
    .slice(0, max)

/**
 * The links are cleaned before the column is judged, so a column without a title whose links are
 * all blank counts as empty.
 */
export const normalizeFooterColumns = (list: unknown, max = 4, maxLinks = 6): FooterColumn[] =>
  records(list)
    .map(({ title, links }) => ({ title: words(title).trim(), links: normalizeNavItems(links, maxLinks) }))
    .filter(({ title, links }) => title || links.length)
    .slice(0, max)

/**
 * A field added to the settings without a rule in the table fails to compile.
 */
type Rules<T> = { [Field in keyof T]: (stored: unknown) => T[Field] }

/**
 * Just undefined turns into null; 0 and an empty text stay.
 */
const kept = <T>(value: unknown) => (value ?? null) as T | null
/**
 * The default holds for a missing key alone. A stored null is false, even for `sticky`, whose
 * default is true.
 */
const flag = (absent: boolean) => (value: unknown) => (value === undefined ? absent : Boolean(value))
const pixels = (low: number, high: number, absent: number) => (value: unknown) =>
  clampOrDefault(value, low, high, absent)

const headerRules: Rules<HeaderSettings> = {
  logo_asset_id: kept,
  logo_asset: kept,
  // Neither trimmed nor checked against the known layouts; an empty text becomes "simple".
  layout: (value) => words(value) || 'simple',
  sticky: flag(true),
  overlay_hero: flag(false),
  transparent_on_top: flag(false),
  transparent_bg: textOnly,
  scrolled_bg: textOnly,
  scrolled_text_color: textOnly,
  scrolled_shadow: flag(true),
  scroll_threshold: pixels(0, 400, 64),
  scroll_cta_enabled: flag(false),
  scroll_cta_label: textOnly,
  scroll_cta_href: (value) => normalizeSiteHref(textOnly(value)),
  scroll_cta_after: pixels(0, 600, 120),
  full_width: flag(true),
  bg: words,
  text_color: words,
  text: words,
  nav_items: (value) => normalizeNavItems(value, MAX_HEADER_ITEMS),
  social_links: (value) => normalizeSocialLinks(value, 6),
  logo_width: pixels(40, 360, 140),
  // Null must be caught before the clamp, which would read it as 0 and raise it to 20.
  logo_height: (value) => (value === null ? null : clampOrDefault(value, 20, 200, null)),
  logo_alignment: (value) => normalizeAlignment(value),
  nav_alignment: (value) => normalizeAlignment(value, 'right'),
  social_alignment: (value) => normalizeAlignment(value, 'right'),
  social_position: (value) => normalizeSocialPosition(value),
  padding_y: pixels(4, 160, 20),
  show_brand_text: flag(true),
}

const footerRules: Rules<FooterSettings> = {
  logo_asset_id: kept,
  logo_asset: kept,
  bg: words,
  text_color: words,
  link_color: words,
  text: words,
  columns: (value) => normalizeFooterColumns(value),
  legal_links: (value) => normalizeNavItems(value, 6),
  social_links: (value) => normalizeSocialLinks(value, 6),
  show_copyright: flag(true),
  // An empty text is kept as stored, so that "left blank" differs from "never set" in the record.
  copyright_text: (value) => (typeof value === 'string' ? value : COPYRIGHT),
}

/**
 * Anything that is no object is read as an empty record, so each rule sees undefined and gives its
 * default. In the result, the first spread of `record` fixes the place of the known keys, `given`
 * adds the others, and the last spread puts the cleaned values back over the raw ones.
 */
function complete<T extends object>(rules: Rules<T>, stored: unknown): T & StoredLogo {
  const given = (stored && typeof stored === 'object' ? stored : {}) as Record<string, unknown>
  const fields = Object.entries(rules) as [string, (value: unknown) => unknown][]
  const record = Object.fromEntries(fields.map(([field, rule]) => [field, rule(given[field])]))
  // Known fields stand first and in one order, so that the texts of two equal records are equal.
  return { ...record, ...given, ...record } as T & StoredLogo
}

export const normalizeHeaderSettings = (stored?: unknown) => complete(headerRules, stored)
export const normalizeFooterSettings = (stored?: unknown) => complete(footerRules, stored)
export const defaultFooterSettings = () => normalizeFooterSettings()

const link = (label: string, href: string): NavItem => ({ label, href })

/** What a footer without columns of its own shows. */
export const defaultFooterColumns = (): FooterColumn[] => [
  {
    title: 'Company',
    links: [
      link('About', '?page=about'),
      link('Team', '?page=team'),
      link('Careers', '?page=careers'),
      link('Contact', '/contact'),
    ],
  },
  {
    title: 'Services',
    links: [
      link('Book online', '/services'),
      link('Reviews', '?page=reviews'),
      link('Pricing', '?page=pricing'),
      link('FAQ', '?page=faq'),
    ],
  },
  {
    title: 'Resources',
    links: [link('Blog', '?page=blog'), link('Support', '?page=support'), link('Client portal', '/dashboard')],
  },
]

/**
 * Builds new objects on each call, so a caller that changes its list does not alter another's.
 */
export const defaultLegalLinks = (): NavItem[] => [
  link('Privacy Policy', '?page=privacy'),
  link('Terms of Service', '?page=terms'),
  link('Cookie Policy', '?page=cookies'),
]

/** The copyright line of a site. */
export function fillCopyright(template: unknown, { company, slug }: { company?: string | null; slug?: string | null }) {
  // The replacements are functions so that a `$` in a company's name is taken literally. The year
  // is filled in first, so "{{year}}" inside a name stays as it is. An empty name falls through to
  // the slug, because `||` is used and not `??`.
  return (words(template).trim() || COPYRIGHT)
    .replace(/\{\{year\}\}/gi, () => String(new Date().getFullYear()))
    .replace(/\{\{company\}\}/gi, () => company || slug || 'Your company')
}
