/*
 * Reads the first shadow of a CSS text into numbers, a color and an opacity, and writes such parts
 * back as one shadow. The shadow type picks the defaults for unreadable text and decides whether a
 * spread is written.
 */
import { colorWithOpacity } from '@/public_site/shared/colorOpacity'
import { colorParts } from './readColor'
import { splitCss } from './splitCss'

export type ShadowType = 'box' | 'text'

export interface ShadowParts {
  x: number
  y: number
  blur: number
  /** Text shadows have none. */
  spread: number
  color: string
  opacity: number
}

export const shadowPresets = [
  { key: 'none', value: '' },
  { key: 'soft', value: '0 8px 24px rgba(0,0,0,0.12)' },
  { key: 'medium', value: '0 12px 32px rgba(0,0,0,0.18)' },
  { key: 'strong', value: '0 18px 48px rgba(0,0,0,0.24)' },
  { key: 'glass', value: '0 12px 32px rgba(15,23,42,0.28)' },
] as const

const DEFAULT_PARTS: Record<ShadowType, ShadowParts> = {
  box: { x: 0, y: 12, blur: 32, spread: 0, color: '#000000', opacity: 0.18 },
  text: { x: 0, y: 6, blur: 18, spread: 0, color: '#000000', opacity: 0.25 },
}

const SIZE = String.raw`(?:\d+(?:\.\d+)?px|0)`
/**
 * The start is not anchored to the text, so a leading `inset` is skipped. Offsets and spread may
 * be negative, blur may not. In `0 8px 24px rgba(0,0,0,0.12)` no fourth length matches, so the
 * spread becomes 0.
 */
const SHADOW = new RegExp(String.raw`(?:^|\s)(-?${SIZE})\s+(-?${SIZE})\s+(${SIZE})(?:\s+(-?${SIZE}))?\s+(\S.*)$`, 'i')

/** The parts of the first shadow in a text; the usual ones when it cannot be read. */
export function parseShadowCss(text: string, type: ShadowType): ShadowParts {
  const [first = ''] = splitCss(text, /,/)
  const [, x, y, blur, spread = '0', color] = first.match(SHADOW) ?? []
  // The captures are still strings, so a length of `0` is truthy and passes.
  if (!x || !y || !blur || !color) return DEFAULT_PARTS[type]
  return {
    x: Number.parseFloat(x),
    y: Number.parseFloat(y),
    blur: Number.parseFloat(blur),
    spread: Number.parseFloat(spread),
    ...colorParts(color),
  }
}

export function buildShadowCss({ x, y, blur, spread, color, opacity }: ShadowParts, type: ShadowType): string {
  const lengths = type === 'box' ? [x, y, blur, spread] : [x, y, blur]
  return [...lengths.map((length) => `${length}px`), colorWithOpacity(color, opacity)].join(' ')
}

export const isLikelyCssShadow = (text: string): boolean => !text || /-?\d+px\s+-?\d+px|rgba?\(|#/i.test(text)
