/*
 * Holds the choices that the nav style panels offer, and the types shared by presets and palettes.
 */
import type { NavStyle } from '@/public_site/shared/navStyle'
import type { Choice } from '../style_parts/choice'

export type NavColors = Pick<NavStyle, 'bg' | 'bg_hover' | 'text' | 'text_hover' | 'active_bg' | 'active_text'>

/**
 * Both places are plain strings, so a swapped pair still compiles: ['#F97316', '#ffffff'] is white
 * text on orange.
 */
type Look = [ground: string, text: string]

/** The colors of a menu's buttons: at rest, under the pointer, and for the page that is open. */
export const navColors = (
  [bg, text]: Look,
  [bg_hover, text_hover]: Look,
  [active_bg, active_text]: Look,
): NavColors => ({
  bg,
  bg_hover,
  text,
  text_hover,
  active_bg,
  active_text,
})

export interface NavPreset {
  /**
   * Shown as the label and used as the React key, so it must be unique within its list.
   */
  name: string
  /**
   * Completed by `normalizeNavStyle` before use.
   */
  style: Partial<NavStyle>
}

export const navColorFields: readonly { field: keyof NavColors; placeholder: string }[] = [
  { field: 'bg', placeholder: '#6366F1' },
  { field: 'bg_hover', placeholder: '#5A4AD1' },
  { field: 'text', placeholder: '#ffffff' },
  { field: 'text_hover', placeholder: '#ffffff' },
  { field: 'active_bg', placeholder: 'rgba(255,255,255,0.18)' },
  { field: 'active_text', placeholder: '#6366F1' },
]

/**
 * Values are compared with the stored shadow letter for letter, so a changed one no longer marks
 * styles saved with the old text. 'none' must stay, as a missing shadow is shown by it. Each
 * `name` is also a key of the translated shadow texts.
 */
export const navShadows = [
  { value: 'none', name: 'none' },
  { value: '0 16px 32px rgba(15,23,42,0.18)', name: 'soft' },
  { value: '0 24px 46px rgba(14,165,233,0.35)', name: 'glow' },
] as const

/**
 * The whole font stack is the stored value. NavFieldGroups puts 'inherit' in front of these.
 */
export const brandFontOptions: readonly Choice[] = [
  { value: "'Helvetica Neue', Arial, sans-serif", label: 'Helvetica / Arial' },
  { value: "'Poppins', 'Helvetica Neue', sans-serif", label: 'Poppins' },
  { value: "'Playfair Display', Georgia, serif", label: 'Playfair Display' },
  { value: "'Georgia', serif", label: 'Georgia' },
  { value: "'Courier New', monospace", label: 'Courier' },
]

/** Narrower than what a style may hold; a stored value beyond them stays until its slider is moved. */
export const navSpacingSliders = [
  { field: 'border_radius', unit: 'px', min: 0, max: 200, step: 1 },
  { field: 'font_weight', unit: '', min: 200, max: 800, step: 50 },
  { field: 'padding_x', unit: 'px', min: 0, max: 80, step: 1 },
  { field: 'padding_y', unit: 'px', min: 0, max: 48, step: 1 },
  { field: 'item_spacing', unit: 'px', min: 0, max: 40, step: 1 },
] as const
