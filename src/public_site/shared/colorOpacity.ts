import { clampNumber } from '../kit/clampNumber'

export const clampUnit = (value: unknown): number =>
  Number.isFinite(Number(value)) ? clampNumber(Number(value), 0, 1) : 0

const toHexByte = (value: unknown): string =>
  clampNumber(Math.round(Number(value)) || 0, 0, 255)
    .toString(16)
    .padStart(2, '0')

/** A hex color with six digits; any other text as it is. */
export function normalizeHexColor(color: unknown): string {
  const text = typeof color === 'string' ? color.trim() : ''
  if (!text.startsWith('#')) return text
  const digits = text.slice(1)
  const long = digits.length === 3 || digits.length === 4 ? [...digits.slice(0, 3)].map((d) => d + d).join('') : digits
  return `#${long.slice(0, 6).padEnd(6, '0').toLowerCase()}`
}

/** The opacity that a hex color's own last digits give, if it has them. */
function hexOpacity(color: string): number | undefined {
  const digits = color.slice(1)
  if (digits.length === 4) return Number.parseInt(digits.slice(3).repeat(2), 16) / 255
  return digits.length === 8 ? Number.parseInt(digits.slice(6), 16) / 255 : undefined
}

const RGB = /^rgba?\(\s*(\d+)\s*,\s*(\d+)\s*,\s*(\d+)\s*(?:,\s*([\d.]+)\s*)?\)$/i

function readColor(color: unknown, opacity: number): { hex: string; opacity: number } | undefined {
  const text = typeof color === 'string' ? color.trim() : ''
  if (text.toLowerCase() === 'transparent') return { hex: '#000000', opacity: 0 }
  const rgb = text.match(RGB)
  if (rgb) {
    const hex = `#${rgb.slice(1, 4).map(toHexByte).join('')}`
    return { hex, opacity: clampUnit(rgb[4] ?? opacity) }
  }
  if (!text.startsWith('#')) return undefined
  return { hex: normalizeHexColor(text), opacity: clampUnit(hexOpacity(text) ?? opacity) }
}

export const parseColorWithOpacity = (color: unknown, opacity = 1) =>
  readColor(color, opacity) ?? { hex: '#ffffff', opacity: clampUnit(opacity) }

/** The color with an opacity of its own or the given one; a name, gradient or variable stays as it is. */
export function colorWithOpacity(color: unknown, opacity?: number): string | null {
  if (typeof color !== 'string' || !color.trim()) return null
  const read = readColor(color, 1)
  if (!read) return color
  const channels = read.hex.slice(1).match(/../g) ?? []
  const alpha = opacity === undefined ? read.opacity : clampUnit(opacity)
  return `rgba(${[...channels.map((pair) => Number.parseInt(pair, 16) || 0), alpha].join(', ')})`
}
