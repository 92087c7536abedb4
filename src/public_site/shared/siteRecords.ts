import type { NavStyle } from './navStyle'
import type { FooterSettings, HeaderSettings } from './siteChrome'

/** One block of a page as the website builder stores it. */
export interface SiteSection {
  id?: string
  type: string
  props?: Record<string, unknown> | null
  sx?: Record<string, unknown> | null
}

export interface SitePage {
  id?: number | string
  slug: string
  title?: string | null
  menu_title?: string | null
  show_in_menu?: boolean | null
  sort_order?: number | null
  is_homepage?: boolean | null
  page_style?: Record<string, unknown> | null
  layout?: string | null
  path?: string | null
  canonical_path?: string | null
  noindex?: boolean | null
  seo_title?: string | null
  seo_description?: string | null
  seo_keywords?: string | null
  og_title?: string | null
  og_description?: string | null
  og_image_url?: string | null
  /** Absent in the lists that carry only the outline of each page. */
  content?: { sections?: SiteSection[] | null; meta?: Record<string, unknown> | null } | null
}

export interface SiteCompany {
  id?: number
  name?: string | null
  slug?: string | null
  logo_url?: string | null
  theme_overrides?: ThemeOverrides | null
  theme?: ThemeOverrides | null
}

/** A fragment of a theme of the control kit, and the colors of the site's own header and footer. */
export interface ThemeOverrides {
  palette?: {
    mode?: string
    primary?: { main?: string }
    secondary?: { main?: string }
    background?: { default?: string }
  }
  shape?: { borderRadius?: number }
  typography?: { fontFamily?: string }
  header?: { background?: string; text?: string }
  footer?: { background?: string; text?: string }
  [key: string]: unknown
}

type Tab = 'products' | 'jobs' | 'basket'

/** The switches of the site's menu. */
export interface NavOverrides
  extends Partial<Record<`${Tab | 'services'}_page_slug` | `${Tab}_tab_target`, string | null>>,
    Partial<Record<`${Tab | 'reviews' | 'login' | 'mybookings' | 'logout'}_tab_label`, string | null>>,
    Partial<Record<`show_${Tab | 'reviews' | 'logout'}_tab`, boolean | number | string | null>> {
  /** "manual" lists the header's own links instead of the pages. */
  menu_source?: string | null
}

interface SiteLook {
  nav_overrides?: NavOverrides | null
  nav_style?: Partial<NavStyle> | null
  theme_overrides?: ThemeOverrides | null
  header?: Partial<HeaderSettings> | null
  footer?: Partial<FooterSettings> | null
  site_title?: string | null
  favicon_url?: string | null
}

/** What every page of a tenant's site needs to draw its frame. Older records keep the same value in other places. */
export interface PublicSiteShell extends SiteLook {
  company?: SiteCompany | null
  company_id?: number | null
  pages?: SitePage[] | null
  pages_meta?: SitePage[] | null
  settings?: (SiteLook & { nav?: NavOverrides | null; [key: string]: unknown }) | null
  theme?: ThemeOverrides | null
  website_setting?: { settings?: SiteLook | null; favicon_url?: string | null; [key: string]: unknown } | null
  website?: { nav_style?: Partial<NavStyle> | null } | null
  preview?: { hero?: { image?: string | null } | null } | null
}
