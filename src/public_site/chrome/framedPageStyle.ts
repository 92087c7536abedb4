import type { CSSProperties } from 'react'
import { type PageCssVars, type PageStyle, pageBackgroundStyle } from '../shared/pageStyle'
import { readablePageVars } from '../shared/readablePageVars'
import { labPageMeta, pageStyleOf } from '../shared/sitePages'
import type { NavOverrides, SitePage } from '../shared/siteRecords'
import { homePage, pageNamer, servicesPageSlug } from './builtInPages'

const isStyle = (style: unknown): style is PageStyle =>
  Boolean(style) && typeof style === 'object' && !Array.isArray(style)
const isFilled = (style: unknown): style is PageStyle => isStyle(style) && Object.keys(style).length > 0

/** A copy of the look that a page has, wherever its record keeps it. */
export function extractPageStyle(page: SitePage | null | undefined): PageStyle | null {
  const style = isStyle(page?.page_style)
    ? page.page_style
    : [pageStyleOf(page), labPageMeta(page).pageStyle].find(isFilled)
  return style ? structuredClone(style) : null
}

export interface FramedPageStyle {
  /** Background and text color that the framed page adds to the site's own. */
  background?: CSSProperties
  vars: PageCssVars
  /** Where they come from. */
  style?: PageStyle
}

/**
 * The look of a page that the site's owner did not write: services and jobs take that of the site's own page of the
 * same kind; where there is none, and everywhere else, the home page's colors.
 */
export function framedPageStyle(pages: SitePage[], nav: NavOverrides, activeKey?: string): FramedPageStyle {
  const name = pageNamer(nav, pages)(activeKey)
  const slugs = {
    services: [servicesPageSlug(nav, pages), 'services-classic', 'services'],
    jobs: [nav.jobs_page_slug || 'jobs', 'jobs', 'careers', 'career'],
  }
  const styleOf = (wanted: string) =>
    extractPageStyle(pages.find(({ slug }) => slug.toLowerCase() === wanted.toLowerCase()))
  const own = name === 'services' || name === 'jobs' ? slugs[name].map(styleOf).find(isFilled) : undefined
  const style = [own, extractPageStyle(homePage(pages) ?? pages[0])].find(isFilled)
  return { background: own && pageBackgroundStyle(own), vars: style ? readablePageVars(style) : {}, style }
}
