/*
 * Prepares stored pages for editing and derives from them changed pages, the settings to compare,
 * the page to open first and duplicates. `readyPage` comes first: the other functions call string
 * methods on fields such as `slug` without checking them. Results are new objects, and the page
 * passed in is not written to.
 */
import { type EditedPage, ensureSectionIds, normalizePage, withPageLayout } from '@/public_site/shared/sitePages'

export type PageId = NonNullable<EditedPage['id']>
export type PageChange = (page: EditedPage) => EditedPage

/** A stored page as the builder edits it. */
export const readyPage = (stored: unknown): EditedPage => ensureSectionIds(normalizePage(stored))

/** The fields whose change shows the "Unsaved page settings" bar. */
export function pageSettingsOf(page: EditedPage) {
  const { slug, title, menu_title, sort_order, layout, show_in_menu, published, is_homepage, canonical_path } = page
  // An unset `autosave` reads as true, so storing an explicit true does not look like a change.
  const flags = { show_in_menu, published, is_homepage, autosave: page.autosave ?? true }
  return { slug, title, menu_title, sort_order, layout, canonical_path, ...flags }
}

export function withPageFields(page: EditedPage, fields: Partial<EditedPage>): EditedPage {
  const changed = { ...page, ...fields }
  // Trimming works on the merged page, and the layout step comes last so that it sees a changed
  // `layout`.
  return withPageLayout({ ...changed, slug: changed.slug.trim(), canonical_path: changed.canonical_path.trim() })
}

export const firstPageToOpen = (pages: readonly EditedPage[]): EditedPage | undefined =>
  pages.find(({ is_homepage }) => is_homepage) ??
  pages.find(({ slug }) => slug.toLowerCase() === 'home') ??
  pages.find(({ sort_order }) => sort_order === 0) ??
  pages[0]

/**
 * "Our Team!" becomes "our-team-", then "our-team", then "duplicatedour-team". If that is taken,
 * "-2" is tried, then "-3". Runs are already collapsed, so one hyphen at each end is all there is
 * to strip.
 */
function uniqueDuplicateSlug(source: string, usedSlugs: readonly string[]): string {
  const cleaned = source
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
  const base = `duplicated${cleaned || 'page'}`
  const used = new Set(usedSlugs.map((slug) => slug.toLowerCase()))
  let slug = base
  for (let count = 2; used.has(slug); count++) slug = `${base}-${count}`
  return slug
}

const duplicateTitle = (text: string) => `Duplicated ${text.trim() || 'Page'}`

/** A page that is ready to be created. It is never the homepage, and visitors do not see it yet. */
export function copyOfPage(source: EditedPage, usedSlugs: readonly string[]): EditedPage {
  // The deep clone keeps nested content from being shared with the source.
  const { id, ...copy } = structuredClone(source)
  const { slug, title, menu_title, seo_title, og_title } = copy
  return ensureSectionIds({
    ...copy,
    slug: uniqueDuplicateSlug(slug || title, usedSlugs),
    title: duplicateTitle(title || slug),
    menu_title: menu_title && duplicateTitle(menu_title),
    seo_title: seo_title && duplicateTitle(seo_title),
    og_title: og_title && duplicateTitle(og_title),
    canonical_path: '',
    is_homepage: false,
    published: false,
  })
}
