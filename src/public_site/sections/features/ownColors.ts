import { isRecord } from '@/core/isRecord'
import { cssValue } from '@/core/safety/css'

/** A color as the site gives it, as it is without the site, and the settings that may replace the latter. */
export type Swatch = readonly [site: string, own: string, ...settings: string[]]

/** The colors of a section that either follows the site or has colors of its own in its `card` record. */
export function sectionColors<Role extends string>(
  swatches: Record<Role, Swatch>,
  followSiteTheme: unknown,
  card: unknown,
): Record<Role, string> {
  const stored = isRecord(card) ? card : {}
  const colors = Object.entries<Swatch>(swatches).map(([role, [site, own, ...settings]]) => {
    const chosen = settings.map((name) => cssValue(stored[name])).find(Boolean)
    return [role, followSiteTheme === false ? (chosen ?? own) : site]
  })
  return Object.fromEntries(colors)
}

/** A trace of the site's accent over the card, be it light or dark. */
export const tint = (percent: number) => `color-mix(in srgb, var(--page-link-color, #2563eb) ${percent}%, transparent)`
