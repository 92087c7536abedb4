import type { NavStyle, NavVariant } from '@/public_site/shared/navStyle'
import type { Choice } from '../style_parts/choice'

export type NavColors = Pick<NavStyle, 'bg' | 'bg_hover' | 'text' | 'text_hover' | 'active_bg' | 'active_text'>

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
  name: string
  style: Partial<NavStyle>
}

export const navColorFields: readonly { field: keyof NavColors; label: string; placeholder: string }[] = [
  { field: 'bg', label: 'Background color', placeholder: '#6366F1' },
  { field: 'bg_hover', label: 'Hover background', placeholder: '#5A4AD1' },
  { field: 'text', label: 'Text color', placeholder: '#ffffff' },
  { field: 'text_hover', label: 'Hover text color', placeholder: '#ffffff' },
  { field: 'active_bg', label: 'Active background', placeholder: 'rgba(255,255,255,0.18)' },
  { field: 'active_text', label: 'Active text color', placeholder: '#6366F1' },
]

export const navShadowOptions: readonly Choice[] = [
  { value: 'none', label: 'No shadow' },
  { value: '0 16px 32px rgba(15,23,42,0.18)', label: 'Soft float' },
  { value: '0 24px 46px rgba(14,165,233,0.35)', label: 'Bright glow' },
]

export const navVariantOptions: readonly Choice<NavVariant>[] = [
  { value: 'pill', label: 'Pill / Filled' },
  { value: 'button', label: 'Solid Button' },
  { value: 'underline', label: 'Underline' },
  { value: 'overline', label: 'Overline' },
  { value: 'doubleline', label: 'Double Line' },
  { value: 'sideline', label: 'Side Lines (Active)' },
  { value: 'sideline-all', label: 'Side Lines (All)' },
  { value: 'ghost', label: 'Outline / Ghost' },
  { value: 'link', label: 'Link' },
  { value: 'text', label: 'Plain text' },
]

export const navTextTransformOptions: readonly Choice<NavStyle['text_transform']>[] = [
  { value: 'none', label: 'None' },
  { value: 'uppercase', label: 'Uppercase' },
  { value: 'capitalize', label: 'Capitalize' },
  { value: 'lowercase', label: 'Lowercase' },
]

export const brandFontOptions: readonly Choice[] = [
  { value: 'inherit', label: 'Theme default' },
  { value: "'Helvetica Neue', Arial, sans-serif", label: 'Helvetica / Arial' },
  { value: "'Poppins', 'Helvetica Neue', sans-serif", label: 'Poppins' },
  { value: "'Playfair Display', Georgia, serif", label: 'Playfair Display' },
  { value: "'Georgia', serif", label: 'Georgia' },
  { value: "'Courier New', monospace", label: 'Courier' },
]

/** Narrower than what a style may hold; a stored value beyond them stays until its slider is moved. */
export const navSpacingSliders = [
  { field: 'border_radius', name: 'Border radius', unit: 'px', min: 0, max: 200, step: 1 },
  { field: 'font_weight', name: 'Font weight', unit: '', min: 200, max: 800, step: 50 },
  { field: 'padding_x', name: 'Horizontal padding', unit: 'px', min: 0, max: 80, step: 1 },
  { field: 'padding_y', name: 'Vertical padding', unit: 'px', min: 0, max: 48, step: 1 },
  { field: 'item_spacing', name: 'Gap between buttons', unit: 'px', min: 0, max: 40, step: 1 },
] as const
