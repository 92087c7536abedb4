import type { CSSObject } from '@mui/material/styles'

const navVariants = [
  'pill',
  'button',
  'underline',
  'overline',
  'doubleline',
  'sideline',
  'sideline-all',
  'ghost',
  'link',
  'text',
] as const
const navTextTransforms = ['none', 'uppercase', 'capitalize', 'lowercase'] as const

export type NavVariant = (typeof navVariants)[number]

/** How the menu buttons of a tenant's site look. Null means that the field was cleared on purpose. */
export interface NavStyle {
  variant: NavVariant
  font_weight: number
  text_transform: (typeof navTextTransforms)[number]
  item_spacing: number
  padding_x: number
  padding_y: number
  border_radius: number
  bg: string | null
  bg_hover: string | null
  text: string | null
  text_hover: string | null
  active_bg: string | null
  active_text: string | null
  shadow: string | null
  divider: string | null
  brand_font_family: string | null
  brand_font_size: number
}

const LINK_COLOUR = 'var(--page-link-color, var(--korv-primary, #6366F1))'

export const defaultNavStyle: Readonly<NavStyle> = Object.freeze({
  variant: 'pill',
  font_weight: 600,
  text_transform: 'none',
  item_spacing: 12,
  padding_x: 20,
  padding_y: 10,
  border_radius: 999,
  bg: LINK_COLOUR,
  bg_hover: LINK_COLOUR,
  text: '#ffffff',
  text_hover: '#ffffff',
  active_bg: 'rgba(255,255,255,0.18)',
  active_text: LINK_COLOUR,
  shadow: '0 20px 34px rgba(15,23,42,0.18)',
  divider: null,
  brand_font_family: 'inherit',
  brand_font_size: 20,
})

const ranges = {
  font_weight: [100, 900],
  item_spacing: [0, 160],
  padding_x: [0, 200],
  padding_y: [0, 200],
  border_radius: [0, 9999],
  brand_font_size: [10, 64],
} as const

const textFields = [
  'bg',
  'bg_hover',
  'text',
  'text_hover',
  'active_bg',
  'active_text',
  'shadow',
  'divider',
  'brand_font_family',
] as const

const oneOf = <T extends string>(known: readonly T[], value: unknown, fallback: T): T => {
  const word = String(value || fallback)
    .trim()
    .toLowerCase()
  return known.find((entry) => entry === word) ?? fallback
}

/** A complete nav style from whatever is stored. */
export function normalizeNavStyle(stored?: unknown): NavStyle {
  const given = (stored && typeof stored === 'object' ? stored : {}) as Record<string, unknown>
  const style: NavStyle = {
    ...defaultNavStyle,
    variant: oneOf(navVariants, given.variant, defaultNavStyle.variant),
    text_transform: oneOf(navTextTransforms, given.text_transform, defaultNavStyle.text_transform),
  }
  for (const field of textFields) {
    const value = given[field]
    if (value === null) style[field] = null
    else if (typeof value === 'string' && value.trim()) style[field] = value.trim()
  }
  for (const field of Object.keys(ranges) as (keyof typeof ranges)[]) {
    const number = given[field] === null || given[field] === '' ? Number.NaN : Number(given[field])
    const [low, high] = ranges[field]
    if (!Number.isNaN(number)) style[field] = Math.round(Math.min(high, Math.max(low, number)))
  }
  return style
}

/** The nav style as CSS custom properties; null where the style has no value. */
export function navStyleCssVars(stored?: unknown): Record<`--nav-${string}`, string | number | null> {
  const style = normalizeNavStyle(stored)
  return {
    '--nav-btn-variant': style.variant,
    '--nav-btn-font-weight': style.font_weight,
    '--nav-btn-text-transform': style.text_transform,
    '--nav-btn-item-spacing': `${style.item_spacing}px`,
    '--nav-btn-padding-x': `${style.padding_x}px`,
    '--nav-btn-padding-y': `${style.padding_y}px`,
    '--nav-btn-border-radius': `${style.border_radius}px`,
    '--nav-btn-bg': style.bg,
    '--nav-btn-bg-hover': style.bg_hover,
    '--nav-btn-text': style.text,
    '--nav-btn-text-hover': style.text_hover,
    '--nav-btn-active-bg': style.active_bg,
    '--nav-btn-active-text': style.active_text,
    '--nav-btn-shadow': style.shadow,
    '--nav-btn-divider': style.divider,
    '--nav-brand-font-family': style.brand_font_family ?? 'inherit',
    '--nav-brand-font-size': `${style.brand_font_size}px`,
  }
}

const TRANSPARENT = 'transparent'

/** The look of one menu button. Build it once a style, then call it for each button with its active state. */
export function makeNavButtonSx(stored?: unknown): (isActive: boolean) => CSSObject {
  const style = normalizeNavStyle(stored)
  const background = style.bg ?? TRANSPARENT
  const hoverBackground = style.bg_hover ?? background
  const text = style.text ?? 'inherit'
  const hoverText = style.text_hover ?? text
  const activeBackground = style.active_bg ?? background
  const activeText = style.active_text ?? text
  const linePadding = `${style.padding_y + 2}px`

  const base: CSSObject = {
    fontWeight: style.font_weight,
    textTransform: style.text_transform,
    paddingLeft: `${style.padding_x}px`,
    paddingRight: `${style.padding_x}px`,
    paddingTop: `${style.padding_y}px`,
    paddingBottom: `${style.padding_y}px`,
    borderRadius: `${style.border_radius}px`,
    transition: 'all 0.2s ease',
    minHeight: 0,
    lineHeight: 1.2,
    boxShadow: 'none',
    border: `1px solid ${TRANSPARENT}`,
    '&:focus-visible': { outline: `2px solid ${activeBackground}`, outlineOffset: '2px' },
  }
  const filledHover: CSSObject = { backgroundColor: hoverBackground, color: hoverText }

  /** Lines on two sides or one, as wide on hover as on the current item. */
  const lined = (sides: ('Top' | 'Bottom' | 'Left' | 'Right')[], line: string, isPadded: boolean): CSSObject => {
    const rule: CSSObject = { borderRadius: 0 }
    const hover: CSSObject = { backgroundColor: TRANSPARENT, color: hoverText }
    for (const side of sides) {
      rule[`border${side}`] = line
      hover[`border${side}`] = `3px solid ${hoverBackground}`
      if (isPadded) rule[`padding${side}`] = linePadding
    }
    return { ...rule, '&:hover': hover }
  }

  const variantSx = (isActive: boolean): CSSObject => {
    const filled = { backgroundColor: isActive ? activeBackground : background, boxShadow: style.shadow ?? 'none' }
    const width = isActive ? '3px' : '2px'
    switch (style.variant) {
      case 'pill':
        return { ...filled, '&:hover': filledHover }
      case 'button': {
        const edge = background === TRANSPARENT ? 'rgba(148,163,184,0.45)' : background
        return { ...filled, border: `1px solid ${edge}`, '&:hover': filledHover }
      }
      case 'ghost':
        return {
          backgroundColor: isActive ? activeBackground : TRANSPARENT,
          border: `1px solid ${background}`,
          '&:hover': filledHover,
        }
      case 'underline':
        return lined(['Bottom'], `3px solid ${isActive ? activeBackground : TRANSPARENT}`, true)
      case 'overline':
        return lined(['Top'], `3px solid ${isActive ? activeBackground : TRANSPARENT}`, true)
      case 'doubleline':
        return lined(['Top', 'Bottom'], `${width} solid ${activeBackground}`, true)
      case 'sideline':
        return lined(['Left', 'Right'], `${width} solid ${isActive ? activeBackground : TRANSPARENT}`, false)
      case 'sideline-all':
        return lined(['Left', 'Right'], `${width} solid ${activeBackground}`, false)
      default:
        return { '&:hover': filledHover }
    }
  }

  return (isActive) => ({
    ...base,
    backgroundColor: TRANSPARENT,
    color: isActive ? activeText : text,
    ...variantSx(isActive),
  })
}
