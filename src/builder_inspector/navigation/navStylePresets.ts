/*
 * Holds the general nav presets, from filled pills to plain links, as data. NavPresetGroups draws
 * a chip for each, completes the chosen one with `normalizeNavStyle` and compares the style with
 * the list to find the pressed chip. The line-like presets share `lineStyle` and override parts of
 * it; the others spell out their own shape. Since names are chip labels and React keys, they must
 * differ from each other.
 */
import { defaultNavStyle } from '@/public_site/shared/navStyle'
import { type NavPreset, navColors } from './navChoices'

/**
 * A color in its own right, unlike null, which stands for a color that is not set.
 */
const CLEAR = 'transparent'
// The site's own colors, with what stands in for them on a site that has none.
const PRIMARY = 'var(--korv-primary, #6366F1)'
/**
 * The three inks differ only in their fallback: where `--korv-text` is set, they all give that one
 * color.
 */
const SOFT_INK = 'var(--korv-text, #1f2937)'
const INK = 'var(--korv-text, #111827)'
const DEEP_INK = 'var(--korv-text, #0f172a)'

/**
 * Spread into a preset after its `variant`, so a `variant` added here would overwrite the one of
 * every preset that uses it. Keys written after the spread win: 'Side Lines (All)' ends with
 * `padding_x` 14 and `text_transform` 'none', but keeps `padding_y` 6 from here.
 */
const lineStyle: NavPreset['style'] = {
  font_weight: 600,
  text_transform: 'uppercase',
  padding_x: 12,
  padding_y: 6,
  item_spacing: 16,
  border_radius: 0,
  shadow: 'none',
  ...navColors([CLEAR, SOFT_INK], [CLEAR, 'var(--korv-primary)'], ['var(--korv-primary)', 'var(--korv-primary)']),
}

/**
 * Holds all six colors, so in 'Contrast Link', where it follows `lineStyle`, none of the line
 * colors remain: the ground for the open page goes from the primary color to transparent, and the
 * resting text's fallback from '#1f2937' to '#0f172a'. Placed before `lineStyle` it would have no
 * effect.
 */
const linkColors = navColors([CLEAR, DEEP_INK], [CLEAR, PRIMARY], [CLEAR, PRIMARY])

/** Each replaces the whole style: what it leaves out returns to its default. */
export const navStylePresets: readonly NavPreset[] = [
  { name: 'Brand Pill', style: defaultNavStyle },
  { name: 'Classic Underline', style: { variant: 'underline', ...lineStyle } },
  { name: 'Overline Classic', style: { variant: 'overline', ...lineStyle } },
  { name: 'Double Line', style: { variant: 'doubleline', ...lineStyle } },
  { name: 'Side Lines (Active)', style: { variant: 'sideline', ...lineStyle, padding_x: 14 } },
  { name: 'Side Lines (All)', style: { variant: 'sideline-all', ...lineStyle, padding_x: 14, text_transform: 'none' } },
  {
    name: 'Ink Underline',
    style: {
      variant: 'underline',
      font_weight: 500,
      text_transform: 'none',
      padding_x: 10,
      padding_y: 4,
      item_spacing: 14,
      border_radius: 0,
      shadow: 'none',
      ...navColors([CLEAR, DEEP_INK], [CLEAR, PRIMARY], [PRIMARY, PRIMARY]),
    },
  },
  {
    name: 'Soft Ghost',
    style: {
      variant: 'ghost',
      font_weight: 500,
      text_transform: 'none',
      padding_x: 16,
      padding_y: 8,
      item_spacing: 12,
      border_radius: 14,
      shadow: 'none',
      ...navColors(
        ['rgba(255,255,255,0.0)', SOFT_INK],
        ['rgba(148,163,184,0.16)', SOFT_INK],
        ['rgba(15,23,42,0.08)', SOFT_INK],
      ),
    },
  },
  {
    name: 'Glass Outline',
    style: {
      variant: 'ghost',
      font_weight: 600,
      text_transform: 'uppercase',
      padding_x: 18,
      padding_y: 10,
      item_spacing: 14,
      border_radius: 999,
      shadow: '0 12px 24px rgba(15,23,42,0.20)',
      ...navColors(
        ['rgba(255,255,255,0.08)', '#ffffff'],
        ['rgba(255,255,255,0.18)', '#ffffff'],
        ['rgba(255,255,255,0.28)', '#ffffff'],
      ),
    },
  },
  {
    name: 'Line Tab',
    style: {
      variant: 'underline',
      font_weight: 600,
      text_transform: 'none',
      padding_x: 8,
      padding_y: 4,
      item_spacing: 12,
      border_radius: 0,
      shadow: 'none',
      ...navColors([CLEAR, INK], [CLEAR, PRIMARY], [PRIMARY, PRIMARY]),
    },
  },
  {
    name: 'Soft Pill',
    style: {
      variant: 'pill',
      font_weight: 600,
      text_transform: 'none',
      padding_x: 18,
      padding_y: 8,
      item_spacing: 14,
      border_radius: 999,
      shadow: 'none',
      ...navColors(['rgba(15,23,42,0.06)', INK], ['rgba(15,23,42,0.12)', INK], ['rgba(15,23,42,0.18)', INK]),
    },
  },
  { name: 'Contrast Link', style: { variant: 'link', ...lineStyle, padding_x: 10, ...linkColors } },
  {
    name: 'Glass Ghost',
    style: {
      variant: 'ghost',
      font_weight: 600,
      text_transform: 'none',
      padding_x: 18,
      padding_y: 10,
      item_spacing: 14,
      border_radius: 18,
      shadow: '0 16px 32px rgba(15,23,42,0.28)',
      ...navColors(
        ['rgba(255,255,255,0.08)', '#ffffff'],
        ['rgba(255,255,255,0.16)', '#ffffff'],
        ['rgba(255,255,255,0.22)', '#ffffff'],
      ),
    },
  },
  {
    name: 'Solid Button',
    style: {
      variant: 'button',
      font_weight: 600,
      text_transform: 'none',
      padding_x: 18,
      padding_y: 12,
      item_spacing: 14,
      border_radius: 10,
      shadow: '0 14px 28px rgba(15,23,42,0.20)',
      divider: 'rgba(255,255,255,0.2)',
      ...navColors([PRIMARY, '#ffffff'], ['#4F46E5', '#ffffff'], ['#4338CA', '#ffffff']),
    },
  },
  {
    name: 'Minimal Link',
    style: {
      variant: 'link',
      font_weight: 500,
      text_transform: 'none',
      padding_x: 12,
      padding_y: 6,
      item_spacing: 18,
      border_radius: 4,
      shadow: 'none',
      ...linkColors,
    },
  },
]
