import { type NavStyle, normalizeNavStyle } from '@/public_site/shared/navStyle'
import {
  type FooterSettings,
  type HeaderSettings,
  normalizeFooterSettings,
  normalizeHeaderSettings,
} from '@/public_site/shared/siteChrome'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import { defaultBuilderThemeOverrides, type SiteTheme } from '@/public_site/shared/websiteSettings'
import type { HeaderModePreset, ThemePreset } from './presetRecords'

/** What presets change besides the page, under the names that the site's settings give it. */
export interface ChromeLook {
  header: HeaderSettings
  footer: FooterSettings
  nav_style: NavStyle
  theme_overrides: ThemeOverrides | null
  site_theme: SiteTheme
}

const DARK_PAGE = '#111113'

function shadowLevel(cardShadow: string | null) {
  if (cardShadow?.includes('60px')) return 'lg'
  return cardShadow?.includes('36px') ? 'sm' : 'md'
}

/** The site's tokens in a theme's look, but for `header` and `footer`, which only `withThemedChrome` touches. */
function themeOverridesFromPreset({ accent, pageStyle }: ThemePreset, current: ThemeOverrides | null) {
  return {
    ...current,
    brandColor: accent,
    surface: pageStyle.backgroundColor === DARK_PAGE ? 'dark' : 'light',
    radius: pageStyle.cardRadius ?? current?.radius ?? defaultBuilderThemeOverrides.radius,
    shadow: shadowLevel(pageStyle.cardShadow),
  } satisfies ThemeOverrides
}

/** Header, footer, menu and all tokens in a theme's colors. Their texts, links and sizes stay. */
export function withThemedChrome<Chrome extends ChromeLook>(
  chrome: Chrome,
  theme: ThemePreset,
  headerMode?: HeaderModePreset,
): Chrome {
  const tokens = themeOverridesFromPreset(theme, chrome.theme_overrides)
  return {
    ...chrome,
    header: normalizeHeaderSettings({ ...chrome.header, ...theme.header, ...headerMode?.values }),
    footer: normalizeFooterSettings({ ...chrome.footer, ...theme.footer }),
    nav_style: normalizeNavStyle({ ...chrome.nav_style, ...theme.navStyle }),
    theme_overrides: {
      ...tokens,
      header: { ...tokens.header, background: theme.header.bg, text: theme.header.text_color },
      footer: { ...tokens.footer, background: theme.footer.bg, text: theme.footer.text_color },
    },
  }
}

/** A newly chosen theme: it reaches header, footer and menu only while their owner keeps them synced. */
export function withTheme<Chrome extends ChromeLook>(
  chrome: Chrome,
  theme: ThemePreset,
  headerMode?: HeaderModePreset,
): Chrome {
  if (chrome.site_theme.syncChrome) return withThemedChrome(chrome, theme, headerMode)
  return { ...chrome, theme_overrides: themeOverridesFromPreset(theme, chrome.theme_overrides) }
}

export const withSiteTheme = <Chrome extends ChromeLook>(chrome: Chrome, fields: Partial<SiteTheme>): Chrome => ({
  ...chrome,
  site_theme: { ...chrome.site_theme, ...fields },
})
