import { noLogo, type SiteBranding } from '@/builder_inspector/shared/branding'
import { normalizeNavStyle } from '@/public_site/shared/navStyle'
import type { FooterItem } from '@/public_site/shared/SitePreview'
import {
  defaultFooterColumns,
  defaultLegalLinks,
  normalizeFooterSettings,
  normalizeHeaderSettings,
} from '@/public_site/shared/siteChrome'
import {
  defaultBuilderThemeOverrides,
  normalizeSiteTheme,
  type SiteSettings,
} from '@/public_site/shared/websiteSettings'
import type { ChromeLook } from '../presets/chromeLook'

/** All that the builder edits besides pages, under the names that the site's settings give it. */
export interface Chrome extends SiteBranding, Pick<ChromeLook, 'nav_style' | 'site_theme'> {}

/** What a branding save stores. The menu style has a request of its own. */
export const BRANDING_PARTS = ['header', 'footer', 'theme_overrides', 'nav_overrides', 'site_theme'] as const

/** A setting from the top of the record, else from its nested copy. */
export const settingOf = <Name extends keyof SiteSettings & string>(settings: SiteSettings, name: Name) =>
  (settings[name] ?? settings.settings?.[name]) as SiteSettings[Name]

export function chromeOf(settings: SiteSettings): Chrome {
  const menu = settingOf(settings, 'nav_overrides')
  return {
    header: normalizeHeaderSettings(settingOf(settings, 'header')),
    footer: normalizeFooterSettings(settingOf(settings, 'footer')),
    theme_overrides: settingOf(settings, 'theme_overrides') ?? defaultBuilderThemeOverrides,
    nav_overrides: { ...menu, menu_source: menu?.menu_source || 'pages' },
    nav_style: normalizeNavStyle(settingOf(settings, 'nav_style')),
    site_theme: normalizeSiteTheme(settings),
  }
}

export const partsOf = (chrome: Chrome, parts: readonly (keyof Chrome)[]): Partial<Chrome> =>
  Object.fromEntries(parts.map((part) => [part, chrome[part]]))

/** The parts of the branding that the settings carry. */
export function brandingOf(settings: SiteSettings) {
  const carried = BRANDING_PARTS.filter((part) => settingOf(settings, part))
  return partsOf(chromeOf(settings), carried)
}

function footerChange(footer: Chrome['footer'], item: FooterItem): Partial<Chrome['footer']> {
  // A footer without lists of its own shows the fallback lists, and those are what was clicked on.
  const columns = footer.columns.length ? footer.columns : defaultFooterColumns()
  const legalLinks = footer.legal_links.length ? footer.legal_links : defaultLegalLinks()
  switch (item.type) {
    case 'logo':
      return noLogo
    case 'text':
      return { text: '' }
    case 'legal':
      return { legal_links: legalLinks.toSpliced(item.index, 1) }
    case 'column':
      return { columns: columns.toSpliced(item.columnIndex, 1) }
    case 'column-link': {
      const column = columns[item.columnIndex]
      if (!column) return {}
      return {
        columns: columns.with(item.columnIndex, { ...column, links: column.links.toSpliced(item.linkIndex, 1) }),
      }
    }
  }
}

export const withoutFooterItem = (chrome: Chrome, item: FooterItem): Chrome => ({
  ...chrome,
  footer: normalizeFooterSettings({ ...chrome.footer, ...footerChange(chrome.footer, item) }),
})
