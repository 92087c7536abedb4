import { isRecord } from '@/core/isRecord'
import type { PageStyle } from './pageStyle'
import type { SitePage, SiteSection } from './siteRecords'

export type PageLayout = 'boxed' | 'full'

interface PageContent {
  sections?: SiteSection[] | null
  meta?: Record<string, unknown> | null
  /** A further copy of the page style. */
  style?: PageStyle | null
}

/** A page with every field present, as the website tools edit it and send it back. */
export interface EditedPage extends SitePage {
  title: string
  menu_title: string
  show_in_menu: boolean
  sort_order: number
  published: boolean
  is_homepage: boolean
  seo_title: string
  seo_description: string
  seo_keywords: string
  og_title: string
  og_description: string
  og_image_url: string
  canonical_path: string
  noindex: boolean
  /** False on a page that is only ever saved by hand. */
  autosave?: boolean
  content: PageContent
}

interface StoredPage extends Partial<Omit<EditedPage, 'content'>> {
  /** The older name of `sort_order`. */
  order?: unknown
  content?: unknown
}

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

const textFields = [
  'title',
  'menu_title',
  'seo_title',
  'seo_description',
  'seo_keywords',
  'og_title',
  'og_description',
  'og_image_url',
  'canonical_path',
] as const

/** A stored page with what it lacks filled in, and without fields that no page has. */
export function normalizePage(stored: unknown = {}): EditedPage {
  const page: StoredPage = isObject(stored) ? stored : {}
  const { id, autosave, layout, content } = page
  const texts = Object.fromEntries(textFields.map((field) => [field, page[field] || '']))
  return {
    ...(id != null && { id }),
    ...(texts as Record<(typeof textFields)[number], string>),
    slug: String(page.slug ?? '').trim(),
    show_in_menu: Boolean(page.show_in_menu ?? true),
    sort_order: Number('sort_order' in page ? page.sort_order : page.order) || 0,
    published: Boolean(page.published ?? true),
    is_homepage: Boolean(page.is_homepage),
    noindex: Boolean(page.noindex),
    ...(autosave != null && { autosave: Boolean(autosave) }),
    ...(layout && { layout }),
    content: isObject(content) ? content : { sections: [] },
  }
}

type Titles = Pick<EditedPage, 'title' | 'menu_title' | 'is_homepage'>

/**
 * A page after an edit. The menu follows its new title, unless it had a menu title of its own: one that only repeats the stored
 * title was once filled in by these tools. The home page keeps it, since without one it is called "Home".
 */
export function withFollowingMenu<P extends Titles>(page: P, stored: Titles): P {
  const isRepeated = [stored.menu_title, page.menu_title].every((name) => name === stored.title)
  return isRepeated && page.title !== stored.title && !page.is_homepage ? { ...page, menu_title: '' } : page
}

/** What the website tools start from on a site without pages. */
export const blankPage = (): EditedPage => normalizePage({ title: 'New Page', slug: 'new-page' })

/** Pages that show a screen of the site's own, whatever sections they hold. */
export const screenSlugs: readonly string[] = ['services-classic', 'products', 'basket', 'jobs']

type AnyPage = Partial<Pick<SitePage, 'slug' | 'content' | 'layout'>>

export function labPageSections(page: AnyPage | null | undefined): SiteSection[] {
  const sections = page?.content?.sections
  if (!Array.isArray(sections)) return []
  return sections.every(isRecord) ? sections : sections.filter(isRecord)
}

export const labPageMeta = (page: AnyPage | null | undefined): Record<string, unknown> => page?.content?.meta ?? {}

export const withLabPageMeta = <P extends AnyPage>(page: P, fields: Record<string, unknown>): P => ({
  ...page,
  content: { ...page.content, meta: { ...labPageMeta(page), ...fields } },
})

export const withLabPageSections = <P extends AnyPage>(page: P, sections: SiteSection[]): P => ({
  ...page,
  content: { ...page.content, sections },
})

/** For a page that is read again: its sections without ids get those that they were given the first time. */
export function withKnownIds<P extends AnyPage>(page: P, known: AnyPage): P {
  const sections = labPageSections(page).map((section, index) => {
    const former = labPageSections(known)[index]
    return !section.id && former?.type === section.type ? { ...section, id: former.id } : section
  })
  return withLabPageSections(page, sections)
}

/** "full" for sections as wide as the window. */
export const pageLayout = (page: AnyPage): 'full' | 'boxed' =>
  (page.layout || labPageMeta(page).layout) === 'full' ? 'full' : 'boxed'

/** The page with its layout written in both places that readers look at. */
export function withPageLayout<P extends AnyPage>(page: P): P {
  const layout = page.layout || labPageMeta(page).layout || 'boxed'
  return { ...withLabPageMeta(page, { layout }), layout }
}

function withSectionIds<P extends AnyPage>(page: P, makeId: (section: SiteSection, index: number) => string): P {
  const sections = labPageSections(page).map((section, index) =>
    section.id ? section : { ...section, id: makeId(section, index) },
  )
  return withPageLayout(withLabPageSections(page, sections))
}

/** The page as it is saved: every section can be told from the others. */
export const ensureSectionIds = <P extends AnyPage>(page: P): P => withSectionIds(page, makeLongId)

export const withLabSectionIds = <P extends AnyPage>(page: P): P =>
  withSectionIds(page, ({ type }, index) => `${type || 'section'}-${index}-${Date.now()}`)

const isPageStyle = ({ type }: SiteSection) => type === 'pageStyle'

/** A copy of the look that the page sets for itself; null when it sets none. */
export function pageStyleOf(page: AnyPage | null | undefined): PageStyle | null {
  const style = labPageSections(page).find(isPageStyle)?.props
  return style ? structuredClone(style) : null
}

/** The page's own look, unless it is empty. */
export function pageStyleFromSections(page: AnyPage | null | undefined): PageStyle | null {
  const styles = [pageStyleOf(page), labPageMeta(page).pageStyle]
  const style = styles.find((entry) => isObject(entry) && Object.keys(entry).length > 0)
  return style ? structuredClone(style as PageStyle) : null
}

/** The page with this look, which takes the place of the one it had. Its other sections stay the same objects. */
export function withPageStyleSection<P extends AnyPage>(page: P, style: PageStyle): P {
  const sections = labPageSections(page)
  const index = sections.findIndex(isPageStyle)
  const old = sections[index]
  const section = { id: old?.id || makeRandomId(8), type: 'pageStyle', props: { ...style }, sx: old?.sx || { py: 0 } }
  return withLabPageSections(page, old ? sections.with(index, section) : [section, ...sections])
}

const ID_LETTERS = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ_-'

const makeRandomId = (length = 21): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(length)), (byte) => ID_LETTERS[byte & 63]).join('')

const randomDigits = () => Math.random().toString(36).slice(2)

export const makeShortId = (): string => randomDigits().slice(0, 8)
export const makeLongId = (): string => `${randomDigits()}${Date.now().toString(36)}`
