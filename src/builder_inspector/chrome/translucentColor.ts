import { colorWithOpacity, parseColorWithOpacity } from '@/public_site/shared/colorOpacity'
import { hexColorOr } from '@/public_site/shared/siteColors'

const WHITE = '#ffffff'

/** A stored color as the two values that its field edits apart. */
export function parseTranslucentColor(value: string | undefined, defaultOpacity: number) {
  const text = value?.trim() ?? ''
  if (!text) return { hex: WHITE, opacity: defaultOpacity }
  if (text.toLowerCase() === 'transparent') return { hex: WHITE, opacity: 0 }
  return /^(#|rgba?\()/i.test(text) ? parseColorWithOpacity(text) : { hex: hexColorOr(text), opacity: 1 }
}

/** A hex color at this opacity; any other notation says its own, and stays as typed. */
export function translucentColor(typed: string, opacity: number): string {
  const color = typed.trim() || WHITE
  return (color.startsWith('#') && colorWithOpacity(color, opacity)) || color
}
