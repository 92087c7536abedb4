import { cssValue } from '@/core/safety/css'
import { clampNumber } from '../kit/clampNumber'
import { parseColorWithOpacity } from '../shared/colorOpacity'
import { resolveCssVar } from '../shared/cssVars'
import type { NavStyle } from '../shared/navStyle'
import { type Alignment, clampOrDefault, type HeaderSettings } from '../shared/siteChrome'
import { colorOver, contrastTextColor, readableColor } from '../shared/siteColors'
import type { SiteSection } from '../shared/siteRecords'

/** The colors that stand around the header, as colors and not as references. */
export interface Surroundings {
  /** What the theme designer chose for the header. */
  background?: string
  text?: string
  page: string
  pageText: string
  /** Values of the custom properties that a nav style may refer to. */
  vars: Record<string, unknown>
}

interface HeaderPlace {
  scrollY: number
  /** The page begins with a picture that the header may lie over. */
  hasHero: boolean
}

export interface HeaderLook {
  isScrolled: boolean
  isSeeThrough: boolean
  /** Only the brand and the call to action are left. */
  isCompact: boolean
  showsButton: boolean
  isTranslucent: boolean
  hasShadow: boolean
  background: string
  text: string
  /** The opaque color on which the header's texts stand. */
  ground: string
  paddingY: number
  /** How far the page lies under the header, in pixels. */
  overlap: number
  logoWidth: number
  logoHeight: number | null
}

const heroSectionTypes = ['hero', 'herocarousel', 'herosplit']

/** Whether a page opens with a section that the header may lie over: a hero as wide as the window. */
export function startsWithHero(sections: SiteSection[] | null | undefined, layout?: string | null): boolean {
  const first = sections?.find(({ type }) => type !== 'pageStyle')
  if ((first?.props?.layoutOverride || layout) !== 'full') return false
  return heroSectionTypes.includes((first?.type ?? '').toLowerCase().replace(/[\s_-]/g, ''))
}

const restingPadding = (header: HeaderSettings, overHero: boolean) =>
  overHero ? Math.max(10, Math.round(0.62 * header.padding_y)) : header.padding_y

/**
 * How far the page lies under its header, in pixels: "--site-header-overlap" for the sections. It does not depend on
 * scrolling, or the page would jump.
 */
export function headerOverlap(header: HeaderSettings, hasHero: boolean): number {
  if (!header.overlay_hero || !hasHero) return 0
  const content = header.layout.toLowerCase() === 'center' ? 112 : 76
  return clampNumber(2 * restingPadding(header, true) + content, 72, 240)
}

/** How the header looks at this place of the page. */
export function headerLook(
  header: HeaderSettings,
  around: Surroundings,
  { scrollY, hasHero }: HeaderPlace,
): HeaderLook {
  const isScrolled = scrollY > header.scroll_threshold
  const hasButton = header.scroll_cta_enabled && Boolean(header.scroll_cta_label.trim() && header.scroll_cta_href)
  const showsButton = hasButton && scrollY > header.scroll_cta_after
  const isCompact = showsButton && isScrolled
  const overHero = header.overlay_hero && hasHero
  const isSeeThrough = overHero && header.transparent_on_top && !isScrolled

  const logoHeight = header.logo_height && clampOrDefault(header.logo_height, 24, 200, null)

  return {
    isScrolled,
    isSeeThrough,
    isCompact,
    showsButton,
    hasShadow: isScrolled && header.scrolled_shadow,
    paddingY: isCompact ? clampNumber(Math.round(0.22 * header.padding_y), 4, 6) : restingPadding(header, overHero),
    overlap: headerOverlap(header, hasHero),
    logoWidth: isCompact ? clampNumber(Math.round(0.44 * header.logo_width), 32, 96) : header.logo_width,
    logoHeight: isCompact && logoHeight ? clampNumber(Math.round(0.44 * logoHeight), 18, 56) : logoHeight,
    ...headerColors(header, around, isSeeThrough, isScrolled),
  }
}

function headerColors(header: HeaderSettings, around: Surroundings, isSeeThrough: boolean, isScrolled: boolean) {
  const own = cssValue(header.text_color) || cssValue(around.text)
  if (isSeeThrough) {
    // Nobody knows the picture beneath. The header's veil is light behind dark texts and dark behind light ones.
    const text = own ?? around.pageText
    const background = cssValue(header.transparent_bg) ?? 'rgba(255,255,255,0.18)'
    return { background, text, ground: contrastTextColor(text), isTranslucent: true }
  }
  const chosen = cssValue(header.scrolled_bg) || cssValue(header.bg) || cssValue(around.background) || 'transparent'
  // Without a color of its own a header that stays in view would let the page's text run through its own.
  const background = chosen === 'transparent' && isScrolled ? veil(around.page) : chosen
  const ground = colorOver(resolveCssVar(chosen, around.vars), around.page)
  const text = cssValue(header.scrolled_text_color) || own || around.pageText
  return {
    background,
    text: readableColor(text, ground),
    ground,
    isTranslucent: background !== chosen || parseColorWithOpacity(background).opacity < 1,
  }
}

const veil = (color: string) => `color-mix(in srgb, ${color} 88%, transparent)`

/** The start for "left" and "far-left", which mirrors with the page. */
export const alignmentToJustify = (alignment: Alignment): 'flex-start' | 'center' | 'flex-end' => {
  if (alignment === 'center') return 'center'
  return alignment === 'right' || alignment === 'far-right' ? 'flex-end' : 'flex-start'
}

/** From which window width on the menu stands in the header: a long one needs more room before it leaves the drawer. */
export function menuBreakpoint(labels: string[], { padding_x, item_spacing }: NavStyle, brandWidth: number): number {
  const items = labels.map((label) => label.length * 8.5 + 2 * padding_x + item_spacing)
  return Math.round(clampNumber(brandWidth + items.reduce((sum, width) => sum + width, 0), 900, 1200))
}
