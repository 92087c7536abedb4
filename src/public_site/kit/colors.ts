import { isRecord } from '@/core/isRecord'
import { colorWithOpacity } from '../shared/colorOpacity'

/** A hex color with an opacity; any other color unchanged, nothing without one. */
export function hexToRgba(color: string | null | undefined, alpha: unknown): string | undefined {
  if (!color) return undefined
  const [, digits] = color.trim().match(/^#?([\da-f]{3}|[\da-f]{6})$/i) ?? []
  const opacity = typeof alpha === 'number' && !Number.isNaN(alpha) ? alpha : 1
  return digits ? (colorWithOpacity(`#${digits}`, opacity) ?? color) : color
}

/** Style keys that contain one of these speak of a section's buttons. */
const ctaColorKeys = ['pricing-logo-cta', 'logo-cloud-card-cta', 'zig-cta', '.cta']

const HEADING = /var\(--page-heading-color[^)]*\)/g

/** A copy of a style object in which buttons take the page's button colors where they named the heading's. */
export function rewriteCtaColors<T>(styles: T, isInCta = false): T {
  if (Array.isArray(styles)) return styles.map((entry) => rewriteCtaColors(entry, isInCta)) as T
  if (!isRecord(styles)) return styles
  const rewritten = Object.entries(styles).map(([key, value]) => {
    const isCta = isInCta || ctaColorKeys.some((part) => key.includes(part))
    if (typeof value !== 'string') return [key, rewriteCtaColors(value, isCta)]
    if (!isCta || !value.includes('var(--page-heading-color')) return [key, value]
    if (key === 'color') return [key, 'var(--page-btn-color, #fff)']
    return [key, value.replace(HEADING, 'var(--page-btn-bg, var(--korv-primary))')]
  })
  return Object.fromEntries(rewritten) as T
}
