/*
 * Edits, moves, adds, removes and copies the sections of a page. The functions read the list with
 * `labPageSections`, work on a copy of it and build a new page with `withLabPageSections`.
 * Sections are named by key, which `succeeding` and `withKeysOf` carry over to replaced objects.
 */
import { isRecord } from '@/core/isRecord'
import { type EditedPage, labPageSections, makeShortId, withLabPageSections } from '@/public_site/shared/sitePages'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { ownPageStyle, withPageStyle } from '../presets/pageLook'
import { type SectionKey, sectionIndex, succeeding, withKeysOf } from './sectionKeys'

export type SectionChange = (section: SiteSection) => SiteSection
export type Direction = 'up' | 'down'

export const isPageStyle = ({ type }: SiteSection) => type === 'pageStyle'

/** The sections that the canvas frames and the side panel lists. */
export const visibleSections = (page: EditedPage) => labPageSections(page).filter((section) => !isPageStyle(section))

export const mergingProps =
  (changes: Record<string, unknown>): SectionChange =>
  (section) => ({ ...section, props: { ...section.props, ...changes } })

/** The page with one section changed; the same page when it has no such section. */
export function withChangedSection(page: EditedPage, key: SectionKey, change: SectionChange): EditedPage {
  const sections = labPageSections(page)
  const index = sectionIndex(page, key)
  const section = sections[index]
  const changed = section && change(section)
  // A change that returns its argument means "nothing to do", and callers can tell this by getting
  // the same page back.
  if (!section || !changed || changed === section) return page
  const next = withLabPageSections(page, sections.with(index, succeeding(section, changed)))
  // Only the first page style section stands for the page's look. `withPageStyle` may rebuild
  // sections as new objects without keys, so `withKeysOf` must follow it.
  const carriesLook = index === sections.findIndex(isPageStyle)
  return carriesLook ? withKeysOf(next, withPageStyle(next, changed.props ?? {})) : next
}

/** The section changes places with its visible neighbor. */
export function withMovedSection(page: EditedPage, key: SectionKey, direction: Direction): EditedPage {
  const sections = labPageSections(page)
  const visible = visibleSections(page)
  const index = sectionIndex(page, key)
  const section = sections[index]
  // Counting in the visible list skips the page style. In [hero, pageStyle, faq], moving faq up
  // gives visible place 1 - 1 = 0, the hero, and places 2 and 0 are exchanged. Past either end the
  // lookup is undefined.
  const neighbor = section && visible[visible.indexOf(section) + (direction === 'up' ? -1 : 1)]
  if (!section || !neighbor) return page
  return withLabPageSections(page, sections.with(index, neighbor).with(sections.indexOf(neighbor), section))
}

/** The page with a new section after another one, or at its end. */
export function withAddedSection(page: EditedPage, section: SiteSection, after?: SectionKey): EditedPage {
  const sections = labPageSections(page)
  const index = after === undefined ? sections.length : sectionIndex(page, after) + 1
  return withLabPageSections(page, sections.toSpliced(index, 0, section))
}

export function withoutSection(page: EditedPage, key: SectionKey): EditedPage {
  const index = sectionIndex(page, key)
  // Without the check, an index of -1 would make `toSpliced` remove the last section.
  return index < 0 ? page : withLabPageSections(page, labPageSections(page).toSpliced(index, 1))
}

/** A copy without what ties a section to its place or holds what it has loaded. */
export function copyOfSection(section: SiteSection): SiteSection {
  // Everything below works on a deep clone, so the original keeps its data source and props.
  const { runtime, _cache, ...copy } = structuredClone(section) as SiteSection & Record<string, unknown>
  const { bindId, blockId, sectionId, anchor, ...props } = copy.props ?? {}
  if (isRecord(props.dataSource)) props.dataSource = { url: props.dataSource.url, pick: props.dataSource.pick }
  const id = makeShortId()
  // An id shorter than four characters is replaced by the type plus another short id, as in "faq-"
  // followed by that id.
  return { ...copy, id: id.length < 4 ? `${copy.type}-${makeShortId()}` : id, props }
}

const FIRST_PAGE_STYLE = {
  backgroundColor: '#f6f7fb',
  secondaryBackground: '',
  backgroundImage: '',
  backgroundRepeat: 'no-repeat',
  backgroundSize: 'cover',
  backgroundPosition: 'center',
  backgroundAttachment: 'fixed',
  overlayColor: '#000000',
  overlayOpacity: 0,
  contentMaxWidth: 'lg',
  gutterX: 24,
}

/**
 * The page's own values are spread last and win: an own `gutterX` of 40 replaces the 24.
 */
export const ensurePageStyleSection = (page: EditedPage): EditedPage =>
  labPageSections(page).some(isPageStyle) ? page : withPageStyle(page, { ...FIRST_PAGE_STYLE, ...ownPageStyle(page) })
