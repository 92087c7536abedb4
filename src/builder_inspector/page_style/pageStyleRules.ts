import {
  clampUnit,
  colorWithOpacity,
  normalizeHexColor,
  parseColorWithOpacity,
} from '@/public_site/shared/colorOpacity'
import type { PageStyle } from '@/public_site/shared/pageStyle'

/** What the renderer gives cards on a page that says nothing of them. */
const DEFAULT_CARD_OPACITY = 0.92
export const DEFAULT_SECONDARY_COLOR = '#1d4ed8'

export const gradientExamples = [
  { label: 'Sapphire → Teal', value: 'linear-gradient(135deg, #1d4ed8 0%, #14b8a6 100%)' },
  { label: 'Midnight Slate', value: 'linear-gradient(120deg, #0f172a 0%, #1f2937 100%)' },
  { label: 'Amber Sunrise', value: 'linear-gradient(135deg, #f97316 0%, #fde68a 100%)' },
  { label: 'Violet Glass', value: 'linear-gradient(135deg, #7c3aed 0%, #a78bfa 100%)' },
] as const

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '')

/** A background that a color field cannot hold. */
export function isCustomCssBackground(value: unknown): boolean {
  const text = trimmed(value)
  return text !== '' && !/^(#|rgb)/i.test(text)
}

export const secondaryColor = (value: unknown): string =>
  /^(#|rgba?\()/i.test(trimmed(value)) ? parseColorWithOpacity(value).hex : DEFAULT_SECONDARY_COLOR

interface CardPaint {
  color: string
  opacity: number
}

/** Older records hold only the finished `cardBg`. */
export function cardPaint({ cardColor, cardBg, cardOpacity }: PageStyle): CardPaint {
  const isOnlyFinished = cardBg && !cardColor
  const parsed = parseColorWithOpacity(cardColor || cardBg, isOnlyFinished ? 1 : DEFAULT_CARD_OPACITY)
  return { color: normalizeHexColor(cardColor) || parsed.hex, opacity: clampUnit(cardOpacity ?? parsed.opacity) }
}

/** The three card fields change together: the renderer reads `cardBg` first. */
export function withCardPaint(style: PageStyle, paint: Partial<CardPaint>): PageStyle {
  const shown = cardPaint(style)
  const cardColor = normalizeHexColor(paint.color) || shown.color
  const cardOpacity = clampUnit(paint.opacity ?? shown.opacity)
  return { ...style, cardColor, cardOpacity, cardBg: colorWithOpacity(cardColor, cardOpacity) ?? '' }
}
