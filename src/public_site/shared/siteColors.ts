import { decomposeColor, getContrastRatio } from '@mui/material/styles'
import { resolveColor } from '@/core/theme/resolveColor'
import { normalizeHexColor, parseColorWithOpacity } from './colorOpacity'

interface Rgb {
  r: number
  g: number
  b: number
}

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '')
const isShortOrLongHex = (text: string) => /^#([\da-f]{3}|[\da-f]{6})$/i.test(text)

/** The color as a hex text; null for one that is translucent, a reference or no color at all. */
export function toHexColor(value: unknown): string | null {
  const text = trimmed(value)
  if (isShortOrLongHex(text)) return text.toLowerCase()
  if (!text || /^(var\(|(inherit|transparent|currentcolor)$)/.test(text)) return null
  const hex = resolveColor(text)
  return isShortOrLongHex(hex) ? hex.toLowerCase() : null
}

export const hexColorOr = (value: unknown, fallback = '#000000'): string => toHexColor(value) ?? fallback

/** The parts between the brackets of an rgb or rgba notation. */
const rgbParts = (value: unknown) =>
  trimmed(value)
    .match(/^rgba?\(([^()]*)\)$/i)?.[1]
    ?.split(',')
    .map((part) => part.trim())

export function parseRgbColor(value: unknown): Rgb | null {
  const parts = rgbParts(value)
  if (parts) {
    const channels = parts.map((part) =>
      part.endsWith('%') ? Number(part.slice(0, -1)) * 2.55 : Number(part || 'none'),
    )
    const [r, g, b] = channels
    return channels.length < 3 || channels.some(Number.isNaN)
      ? null
      : { r: r as number, g: g as number, b: b as number }
  }
  const hex = toHexColor(value)
  if (!hex) return null
  const [r, g, b] = decomposeColor(hex).values
  return { r: r as number, g: g as number, b: b as number }
}

const luminance = ({ r, g, b }: Rgb) => (0.2126 * r + 0.7152 * g + 0.0722 * b) / 255

export function colorLuminance(value: unknown): number | null {
  const color = parseRgbColor(value)
  return color && luminance(color)
}

/** A dark or a light color, whichever suits text on the background. */
export function contrastTextColor(background: unknown, { light = '#ffffff', dark = '#0f172a' } = {}): string {
  const brightness = colorLuminance(background)
  return brightness === null || brightness > 0.6 ? dark : light
}

const rgbText = ({ r, g, b }: Rgb) => `rgb(${[r, g, b].map(Math.round).join(', ')})`

/** The opaque color that shows where `color` lies over `below`; `below` itself when the color cannot be read. */
export function colorOver(color: unknown, below: string): string {
  const { opacity } = parseColorWithOpacity(color)
  const [top, ground] = [parseRgbColor(normalizeHexColor(color)), parseRgbColor(below)]
  if (!top || !ground || opacity === 0) return below
  const mix = (channel: keyof Rgb) => top[channel] * opacity + ground[channel] * (1 - opacity)
  return rgbText({ r: mix('r'), g: mix('g'), b: mix('b') })
}

/** Whether text of one color can be read on the other. Colors that are no plain colors are taken on trust. */
export const isReadable = (text: string, background: string): boolean => readableColor(text, background) === text

/**
 * The wanted text color when it can be read on the background, else the dark or light one that can. Owners of sites pick
 * text and background apart from each other, and either may change later.
 */
export function readableColor(wanted: string, background: string): string {
  const [text, ground] = [parseRgbColor(wanted), parseRgbColor(background)]
  if (!text || !ground) return wanted
  const contrast = (color: Rgb) => getContrastRatio(rgbText(color), rgbText(ground))
  if (Math.abs(luminance(text) - luminance(ground)) >= 0.45 && contrast(text) >= 4.5) return wanted
  const automatic = contrastTextColor(background)
  const others = [automatic, '#ffffff', '#0f172a', '#000000'].map((color) => ({
    color,
    ratio: contrast(parseRgbColor(color) as Rgb),
  }))
  const best = others.find(({ ratio }) => ratio >= 4.5) ?? others.sort((a, b) => b.ratio - a.ratio)[0]
  return best && best.ratio > contrast(text) ? best.color : wanted
}
