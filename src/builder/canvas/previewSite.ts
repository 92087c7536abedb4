import type { PublicSiteShell, SitePage } from '@/public_site/shared/siteRecords'
import { settingOf } from '../draft/chrome'
import type { BuilderState } from '../state/builderState'
import { draftOf, workingPages } from '../state/selectors'
import { previewSlug } from '../state/siteAddresses'

/** The pages that visitors will get, as far as a menu needs them. */
export const pagesMeta = (state: BuilderState): SitePage[] =>
  workingPages(state)
    .filter(({ published }) => published)
    .map(({ id, slug, title, menu_title, show_in_menu, sort_order, is_homepage }) => ({
      id,
      slug,
      title: title || slug,
      menu_title,
      show_in_menu,
      sort_order,
      is_homepage,
    }))

function standInPage(state: BuilderState): SitePage {
  const { slug, title, menu_title } = draftOf(state)
  const names = { slug: slug || 'preview', title: title || 'Preview', menu_title: menu_title || title || 'Preview' }
  return { ...names, show_in_menu: true, sort_order: 0, is_homepage: true }
}

/** The record from which the canvas draws header, menu and footer: the site as it will be once it is published. */
export function buildPreviewSite(state: BuilderState, companyId: number): PublicSiteShell {
  const { settings, chrome } = state
  const { site_theme, ...look } = chrome
  return {
    ...look,
    site_title: settingOf(settings, 'site_title'),
    pages: state.pages.length ? pagesMeta(state) : [standInPage(state)],
    company: {
      id: settings.company?.id ?? settings.company_id ?? companyId,
      name: settings.company?.name || 'Preview Company',
      slug: previewSlug(state, companyId),
      logo_url: settings.company?.logo_url ?? null,
    },
  }
}
