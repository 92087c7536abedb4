import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { SiteThemeChoice } from '../shared/websiteRecords'

/** The id of the site's theme as text, since answers give it as a number or as text; empty without a theme. */
export const currentThemeId = (settings?: SiteSettings): string =>
  String(settings?.theme?.id ?? settings?.theme_id ?? '')

/** The theme after the current one, round the list. A theme that is not listed counts as the first. */
export function nextTheme(themes: readonly SiteThemeChoice[], currentId: string): SiteThemeChoice | undefined {
  const position = themes.findIndex(({ id }) => String(id) === currentId)
  return themes[(Math.max(0, position) + 1) % themes.length]
}

/** A chosen id as the back end stores it. */
export const storedThemeId = (id: string) => (/^\d+$/.test(id) ? Number(id) : id || null)
