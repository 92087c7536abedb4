import { isRecord } from '@/core/isRecord'
import {
  type EditedPage,
  labPageMeta,
  pageStyleOf,
  withLabPageMeta,
  withPageLayout,
  withPageStyleSection,
} from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import type { PresetPageStyle } from './presetRecords'

export type StyledPage = Pick<EditedPage, 'content' | 'layout'>

const asStyle = (stored: unknown): PresetPageStyle | null => (isRecord(stored) ? stored : null)

/** The look that "Apply to all pages" copies; null on a page that has none of its own. */
export const ownPageStyle = (page: StyledPage): PresetPageStyle | null =>
  pageStyleOf(page) ?? asStyle(labPageMeta(page).pageStyle)

/** The look that the editors show and change. */
export const currentPageStyle = (page: StyledPage): PresetPageStyle =>
  ownPageStyle(page) ?? asStyle(page.content.style) ?? {}

/** The page with this look in all three places that readers look at. */
export function withPageStyle<Page extends StyledPage>(page: Page, style: PresetPageStyle): Page {
  const content = { ...page.content, style: { ...page.content.style, ...style } }
  const withCopies = withLabPageMeta({ ...page, content }, { pageStyle: style })
  return withPageLayout(withPageStyleSection(withCopies, style))
}

export const updatePageStyle = <Page extends StyledPage>(
  page: Page,
  update: (style: PresetPageStyle) => PresetPageStyle,
): Page => withPageStyle(page, update(currentPageStyle(page)))

/** The look of pages without their own; empty on a site that has saved none. */
export function siteDefaultPageStyle(settings: SiteSettings | null | undefined): PresetPageStyle {
  const stored = [settings, settings?.settings].flatMap((place) => [place?.pageStyleDefault, place?.page_style_default])
  return stored.map(asStyle).find(Boolean) ?? {}
}
