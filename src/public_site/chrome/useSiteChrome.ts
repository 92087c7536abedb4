import { useLocation } from 'react-router'
import type { NavStyle } from '../shared/navStyle'
import { type SiteAddress, siteAddress } from '../shared/siteAddress'
import { brandText, footerLogo, headerLogo, siteFavicon, siteTitle } from '../shared/siteBrand'
import {
  type FooterSettings,
  type HeaderSettings,
  type NavItem,
  normalizeHeaderSettings,
  type StoredLogo,
} from '../shared/siteChrome'
import {
  siteCompany,
  siteFooter,
  siteHeader,
  siteNavOverrides,
  siteNavStyle,
  sitePages,
  siteThemeOverrides,
} from '../shared/siteReaders'
import type { PublicSiteShell, SitePage, ThemeOverrides } from '../shared/siteRecords'
import { canEditSite } from '../site/siteEditor'
import { leadsToPage, resolveNavHref } from './siteLinks'
import { type MenuItem, siteMenu } from './siteMenu'
import { useIsSignedIn } from './siteSession'

interface ChromeSource {
  /** The tenant's site as it was loaded; its shell is enough. */
  site: PublicSiteShell | null
  slug: string
  /** What a manager is working on comes before what is published. */
  managerSettings?: PublicSiteShell | null
  /** The site's pages when the caller keeps a list of its own. */
  pages?: SitePage[]
  /** The page's slug or its menu key; the address decides without it. */
  activeKey?: string
  /** Custom properties and background of the page, for colors that depend on them. */
  pageVars?: Record<string, unknown>
  pageBackground?: string
  /** Shows the frame as a stranger sees it, whoever is signed in. */
  asStranger?: boolean
}

/** All that the header, the menu and the footer of a site show, worked out of its records. */
export interface SiteChrome extends Pick<ChromeSource, 'pageVars' | 'pageBackground'> {
  address: SiteAddress
  title: string
  brand: string
  logo: string
  favicon: string
  header: HeaderSettings & StoredLogo
  /** Somebody has set the header up. */
  hasHeader: boolean
  navStyle: NavStyle
  themeOverrides: ThemeOverrides
  items: MenuItem[]
  account: MenuItem[]
  footer: (FooterSettings & StoredLogo) | null
  footerLogo: string
  copyrightName: { company: string; slug: string }
  /** Where a configured link leads. */
  hrefOf: (link: unknown) => string
  /** The links that lead to something that exists. */
  usable: (links: NavItem[]) => NavItem[]
}

export function useSiteChrome({ site, slug, managerSettings = null, ...source }: ChromeSource): SiteChrome {
  const isSignedIn = useIsSignedIn() && !source.asStranger
  const { pathname, search } = useLocation()
  const address = siteAddress(slug)
  const company = siteCompany(site)
  const named = { company, siteSlug: slug }
  const stored = siteHeader(managerSettings, site)
  const header = stored ?? normalizeHeaderSettings()
  const footer = siteFooter(managerSettings, site)
  const pages = source.pages ?? sitePages(site)
  const nav = siteNavOverrides(managerSettings, site)
  const title = siteTitle(site, managerSettings, named)
  const logo = headerLogo(header, company)
  const hrefOf = (link: unknown) => resolveNavHref(link, address, pages)

  return {
    ...siteMenu({
      address,
      pages,
      nav,
      header,
      visitor: { isSignedIn, isManager: isSignedIn && canEditSite(company) },
      current: source.activeKey ?? pathname + search,
    }),
    address,
    title,
    brand: brandText(header, title, named),
    logo,
    favicon: siteFavicon(site, logo),
    header,
    hasHeader: stored !== null,
    navStyle: siteNavStyle(managerSettings, site),
    themeOverrides: siteThemeOverrides(managerSettings, site) ?? {},
    footer,
    footerLogo: footerLogo(footer, company),
    copyrightName: { company: title, slug },
    hrefOf,
    usable: (links) => links.filter(({ href }) => leadsToPage(hrefOf(href), pages)),
    pageVars: source.pageVars,
    pageBackground: source.pageBackground,
  }
}
