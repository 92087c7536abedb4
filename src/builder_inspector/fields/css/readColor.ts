import { normalizeHexColor, parseColorWithOpacity } from '@/public_site/shared/colorOpacity'
import { toHexColor } from '@/public_site/shared/siteColors'

const NOTATION =
  /^(#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|rgba?\((\s*\d+\s*,){2}\s*\d+\s*(,\s*[\d.]+\s*)?\)|transparent)$/i

/** A complete color as six digits and an opacity; undefined for half a color, a variable or any other text. */
export function readColor(text: string): { hex: string; opacity: number } | undefined {
  if (NOTATION.test(text.trim())) return parseColorWithOpacity(text)
  const named = /^\s*(#|rgba?\()/i.test(text) ? null : toHexColor(text)
  return named ? { hex: normalizeHexColor(named), opacity: 1 } : undefined
}

/** The color and opacity of a shadow or gradient stop; one without an alpha is opaque. */
export function colorParts(text: string): { color: string; opacity: number } {
  const { hex, opacity } = readColor(text) ?? parseColorWithOpacity(text)
  return { color: hex, opacity: Number(opacity.toFixed(3)) }
}
