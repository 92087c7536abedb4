import { type NavStyle, normalizeNavStyle } from '@/public_site/shared/navStyle'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { navColorFields } from './navChoices'
import { navColorPalettes } from './navColorPalettes'
import { navStylePresets } from './navStylePresets'

export type NavStyleSource = Pick<SiteSettings, 'nav_style' | 'settings'>

export const navStyleOf = (source: NavStyleSource | null | undefined) =>
  normalizeNavStyle(source?.nav_style ?? source?.settings?.nav_style)

/** A blank text clears its field; left to the normalizer, it would bring the default back. */
export function withNavFields(style: NavStyle, fields: Partial<NavStyle>): NavStyle {
  const isBlank = (value: unknown) => typeof value === 'string' && !value.trim()
  const entries = Object.entries(fields).map(([field, value]) => [field, isBlank(value) ? null : value])
  return normalizeNavStyle({ ...style, ...Object.fromEntries(entries) })
}

/** Equal for equal styles: the normalizer writes all fields, and in one order. */
export const navStyleText = (style: Partial<NavStyle>) => JSON.stringify(normalizeNavStyle(style))

export const matchingNavPreset = (style: NavStyle) =>
  navStylePresets.find((preset) => navStyleText(preset.style) === navStyleText(style))

export const matchingNavPalette = (style: NavStyle) =>
  navColorPalettes.find(({ colors }) => navColorFields.every(({ field }) => colors[field] === style[field]))
