/*
 * Turns whatever is stored about a tenant's menu into a complete nav style, then into CSS in two
 * ways. normalizeNavStyle fills gaps from the frozen defaults and is the first step of both
 * outputs. navStyleCssVars exposes the result as custom properties and passes cleared colors on as
 * null. makeNavButtonSx instead replaces cleared colors through withAllColors, then lays the rules
 * of the chosen variant over a common base. It returns a function that needs only the active state
 * of each button.
 */
import type { CSSObject } from '@mui/material/styles'
import { clampOrDefault, oneOf } from './siteChrome'

/**
 * A variant with neither an entry in lineVariants nor a branch in variantSx gets the plain base
 * look, as 'link' and 'text' do.
 */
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
  /**
   * Also colors the lines of the line variants and the focus outline of every button.
   */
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

/**
 * Lowest and highest value of each number. normalizeNavStyle loops over these keys, so a numeric
 * field without an entry here would keep its default whatever is stored.
 */
const ranges = {
  font_weight: [100, 900],
  item_spacing: [0, 160],
  padding_x: [0, 200],
  padding_y: [0, 200],
  border_radius: [0, 9999],
  brand_font_size: [10, 64],
} as const

/**
 * Each field listed here must accept null, because normalizeNavStyle stores a null as it comes.
 */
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

/** A complete nav style from whatever is stored. */
export function normalizeNavStyle(stored?: unknown): NavStyle {
  // Anything but an object counts as empty and yields the defaults. A JSON string is not parsed.
  const given = (stored && typeof stored === 'object' ? stored : {}) as Record<string, unknown>
  // The spread makes a fresh, writable copy. The loops below assign to it, which the frozen
  // defaults would not allow.
  const style: NavStyle = {
    ...defaultNavStyle,
    variant: oneOf(navVariants, given.variant, defaultNavStyle.variant),
    text_transform: oneOf(navTextTransforms, given.text_transform, defaultNavStyle.text_transform),
  }
  for (const field of textFields) {
    const value = given[field]
    // Null survives as "cleared", while a missing, blank or non-string value leaves the default.
    // So ' #fff ' becomes '#fff', and '  ' changes nothing.
    if (value === null) style[field] = null
    else if (typeof value === 'string' && value.trim()) style[field] = value.trim()
  }
  for (const field of Object.keys(ranges) as (keyof typeof ranges)[]) {
    const value = given[field]
    const [low, high] = ranges[field]
    // A number cannot be cleared: null and '' keep the default. Rounding comes after clamping and
    // cannot leave the range, since the bounds are whole numbers.
    if (value !== null && value !== '') style[field] = Math.round(clampOrDefault(value, low, high, style[field]))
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

interface Lines {
  sides: ('Top' | 'Bottom' | 'Left' | 'Right')[]
  /** Of an item that is not the current one, in pixels. */
  width: number
  /** On every item, not only on the current one. */
  always?: boolean
}

/** Variants that mark their items by lines. Above and below the text, the lines take a little more room. */
const lineVariants: Partial<Record<NavVariant, Lines>> = {
  underline: { sides: ['Bottom'], width: 3 },
  overline: { sides: ['Top'], width: 3 },
  doubleline: { sides: ['Top', 'Bottom'], width: 2, always: true },
  sideline: { sides: ['Left', 'Right'], width: 2 },
  'sideline-all': { sides: ['Left', 'Right'], width: 2, always: true },
}

/** The style with another of its colors where one was cleared. */
function withAllColors(style: NavStyle) {
  // Hover and active colors fall back to the resting ones, so these two must be settled first.
  // With bg and bg_hover both null, the hover background is transparent.
  const bg = style.bg ?? TRANSPARENT
  const text = style.text ?? 'inherit'
  return {
    ...style,
    bg,
    text,
    bg_hover: style.bg_hover ?? bg,
    text_hover: style.text_hover ?? text,
    active_bg: style.active_bg ?? bg,
    active_text: style.active_text ?? text,
  }
}

type ShownStyle = ReturnType<typeof withAllColors>

function linedSx({ sides, width, always }: Lines, style: ShownStyle, isActive: boolean): CSSObject {
  // An underline that is not current keeps a transparent 3px line, so its text does not move when
  // it becomes current. A doubleline shows 2px in active_bg at rest and 3px when current.
  const line = `${isActive ? 3 : width}px solid ${isActive || always ? style.active_bg : TRANSPARENT}`
  const onSides = (property: string, value: string) => Object.fromEntries(sides.map((side) => [property + side, value]))
  // With padding_y 10, an underline gets 12px below and keeps 10px above. Left and right lines
  // skip this, as it would overwrite padding_x with a vertical value. The hover block replaces the
  // base one whole, because the spread is shallow, so it has to set the text color again.
  return {
    borderRadius: 0,
    ...onSides('border', line),
    ...(!sides.includes('Left') && onSides('padding', `${style.padding_y + 2}px`)),
    '&:hover': {
      backgroundColor: TRANSPARENT,
      color: style.text_hover,
      ...onSides('border', `3px solid ${style.bg_hover}`),
    },
  }
}

function variantSx(style: ShownStyle, isActive: boolean): CSSObject {
  const { variant, bg, active_bg } = style
  const lines = lineVariants[variant]
  if (lines) return linedSx(lines, style, isActive)
  const filled = { backgroundColor: isActive ? active_bg : bg, boxShadow: style.shadow ?? 'none' }
  if (variant === 'pill') return filled
  // The border takes the fill color. A cleared bg has already become 'transparent' here, and a
  // translucent grey then keeps the button's edge visible.
  if (variant === 'button')
    return { ...filled, border: `1px solid ${bg === TRANSPARENT ? 'rgba(148,163,184,0.45)' : bg}` }
  // A ghost uses bg for its outline only and is filled just while active, without the style's
  // shadow.
  if (variant === 'ghost') return { backgroundColor: isActive ? active_bg : TRANSPARENT, border: `1px solid ${bg}` }
  return {}
}

/** The look of one menu button. Build it once a style, then call it for each button with its active state. */
export function makeNavButtonSx(stored?: unknown): (isActive: boolean) => CSSObject {
  const style = withAllColors(normalizeNavStyle(stored))
  // The variant's rules are spread last so that they win over the base, and single sides such as
  // borderBottom must follow the border shorthand. Sizes are strings with px because MUI's sx
  // would multiply bare numbers by theme units.
  return (isActive) => ({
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
    backgroundColor: TRANSPARENT,
    color: isActive ? style.active_text : style.text,
    '&:hover': { backgroundColor: style.bg_hover, color: style.text_hover },
    '&:focus-visible': { outline: `2px solid ${style.active_bg}`, outlineOffset: '2px' },
    ...variantSx(style, isActive),
  })
}
