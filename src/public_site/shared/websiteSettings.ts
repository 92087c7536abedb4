import { type NavStyle, normalizeNavStyle } from './navStyle'
import type { PageStyle } from './pageStyle'
import type { FooterSettings, HeaderSettings } from './siteChrome'
import type { NavOverrides, SiteCompany, ThemeOverrides } from './siteRecords'

/** What search engines and shared links show of the site, where a page does not say it itself. */
export interface SiteSeoSettings {
  metaTitle?: string
  metaDescription?: string
  metaKeywords?: string
  ogTitle?: string
  ogDescription?: string
  ogImage?: string
  googleSiteVerification?: string | null
  googleDnsVerification?: string | null
  canonicalMode?: 'slug' | 'custom'
  canonicalHost?: string | null
  structuredDataEnabled?: boolean
  /** Older records hold it as JSON text. */
  structuredData?: unknown
  /** The site's address on the platform; only the back end writes it. */
  slugBaseUrl?: string
  /** Where the site is at home; only the back end writes it. */
  canonicalUrl?: string
}

/** Which presets shape the site. */
export interface SiteTheme {
  /** When off, applying a preset leaves header, footer and menu alone. */
  syncChrome: boolean
  themePresetKey: string
  industryStarterPackKey: string
  headerModeKey: string
  buttonStylePresetKey: string
  [key: string]: unknown
}

interface SharedSettings {
  site_title?: string | null
  favicon_url?: string | null
  seo?: SiteSeoSettings | null
  header?: Partial<HeaderSettings> | null
  footer?: Partial<FooterSettings> | null
  nav_style?: Partial<NavStyle> | null
  nav_overrides?: NavOverrides | null
  theme_overrides?: ThemeOverrides | null
  theme_id?: number | string | null
  site_theme?: Partial<SiteTheme> | null
  template_key?: string | null
  /** The look of pages that have none of their own; both spellings are in use. */
  pageStyleDefault?: PageStyle | null
  page_style_default?: PageStyle | null
  is_live?: boolean | null
}

/** The site-wide record that the website tools edit. The same value may stand at the top and in `settings`. */
export interface SiteSettings extends SharedSettings {
  settings?: (SharedSettings & Record<string, unknown>) | null
  theme?: { id?: number | string; name?: string } | null
  company?: (SiteCompany & { contact_email?: string }) | null
  company_id?: number
  company_slug?: string
  slug?: string
  custom_domain?: string | null
  domain_status?: string | null
  domain_verified_at?: string | null
  primary_host?: string | null
  /** The draft differs from what visitors see. */
  has_unpublished_changes?: boolean
  branding_published_at?: string | null
  [key: string]: unknown
}

const defaultSiteTheme: SiteTheme = {
  syncChrome: true,
  themePresetKey: '',
  industryStarterPackKey: '',
  headerModeKey: '',
  buttonStylePresetKey: '',
}

type ThemedSettings = Pick<SiteSettings, 'site_theme' | 'settings'>

export function normalizeSiteTheme(settings?: ThemedSettings | null): SiteTheme {
  const stored = settings?.site_theme ?? settings?.settings?.site_theme ?? {}
  const { syncChrome = true } = stored
  return { ...defaultSiteTheme, ...stored, syncChrome: Boolean(syncChrome) }
}

/** The colors that the builder starts from on a site without its own. */
export const defaultBuilderThemeOverrides = {
  brandColor: '#6366F1',
  surface: 'light',
  header: { background: '#111827', text: '#ffffff' },
  footer: { background: '#0f172a', text: '#e2e8f0' },
  radius: 20,
  shadow: 'md',
} satisfies ThemeOverrides

type StoredNavStyle = Partial<NavStyle> | null | undefined

/** The settings with an edited menu style in both places that readers look at. */
export function mergeNavStyleIntoSettings<S extends SiteSettings>(
  settings: S | null | undefined,
  { nav_style }: { nav_style?: StoredNavStyle },
): S | null | undefined {
  if (!nav_style) return settings
  const style = normalizeNavStyle(nav_style)
  return { ...settings, nav_style: style, settings: { ...settings?.settings, nav_style: style } } as unknown as S
}
