import { optionsOf } from '@/core/ui/form/SelectField'
import type { Alignment, SocialPosition } from '@/public_site/shared/siteChrome'
import type { Choice } from '../style_parts/choice'

export const MAX_LABEL_LENGTH = 32
export const MAX_LINKS = 6
export const MAX_COLUMNS = 4

/** Narrower than what the settings may hold; a stored value beyond them stays until its control is moved. */
export const headerRanges = {
  logo_width: { min: 48, max: 320 },
  padding_y: { min: 8, max: 160 },
  scroll_threshold: { min: 0, max: 240 },
  scroll_cta_after: { min: 0, max: 400 },
} as const

export const colorTokenChips: readonly Choice[] = [
  { value: 'var(--brand-color)', label: 'Brand' },
  { value: 'var(--page-secondary-bg, #0f172a)', label: 'Surface' },
  { value: '#ffffff', label: 'White' },
  { value: '#000000', label: 'Black' },
]

export const headerLayoutOptions: readonly Choice[] = [
  { value: 'simple', label: 'Logo + nav inline' },
  { value: 'center', label: 'Centered stack' },
  { value: 'split', label: 'Logo left, nav right' },
]

export const alignmentOptions: readonly Choice<Alignment>[] = [
  { value: 'far-left', label: 'Far left' },
  { value: 'left', label: 'Left' },
  { value: 'center', label: 'Center' },
  { value: 'right', label: 'Right' },
  { value: 'far-right', label: 'Far right' },
]

export const socialPositionOptions: readonly Choice<SocialPosition>[] = [
  { value: 'above', label: 'Above menu' },
  { value: 'inline', label: 'Inline with menu' },
  { value: 'after', label: 'After menu tabs' },
  { value: 'below', label: 'Below menu' },
]

export const menuSourceOptions = optionsOf({ pages: 'Page-driven', manual: 'Manual list' })

export const tokenShadowOptions = optionsOf({ none: 'None', sm: 'Small', md: 'Medium', lg: 'Large' })
