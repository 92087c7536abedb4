import type { FooterSettings, HeaderSettings, NavItem, StoredLogo } from '@/public_site/shared/siteChrome'
import type { NavOverrides, SitePage, ThemeOverrides } from '@/public_site/shared/siteRecords'

/** The four parts of a site's settings that the header and footer panel edits. */
export interface SiteBranding {
  header: HeaderSettings & StoredLogo
  footer: FooterSettings & StoredLogo
  theme_overrides: ThemeOverrides | null
  nav_overrides: NavOverrides | null
}

export type ChromePart = 'header' | 'footer'

/** The empty addresses keep an older logo, and the company's own, from taking the removed one's place. */
export const noLogo = { logo_asset_id: null, logo_asset: null, logo_url: '', logo_asset_url: '' } as const

export const menuSource = (overrides: NavOverrides | null): 'manual' | 'pages' =>
  overrides?.menu_source === 'manual' ? 'manual' : 'pages'

export type MenuPage = Pick<SitePage, 'slug' | 'title' | 'menu_title' | 'show_in_menu' | 'sort_order'>

const orderOf = ({ sort_order }: MenuPage) => (Number.isFinite(Number(sort_order)) ? Number(sort_order) : 0)

export const pageMenuItems = (pages: readonly MenuPage[]): NavItem[] =>
  pages
    .filter((page) => page.show_in_menu !== false)
    .sort((a, b) => orderOf(a) - orderOf(b) || a.slug.localeCompare(b.slug))
    .map(({ slug, title, menu_title }) => ({ label: menu_title || title || slug, href: slug ? `?page=${slug}` : '#' }))
