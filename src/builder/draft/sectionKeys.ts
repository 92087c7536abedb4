import { type EditedPage, labPageSections } from '@/public_site/shared/sitePages'
import type { SiteSection } from '@/public_site/shared/siteRecords'

/**
 * Names one section of one page for as long as the builder holds it, through every edit, move and undo. Its `id` cannot
 * do that: the manager may change or clear it, and two pages may use the same.
 */
export type SectionKey = number

const keys = new WeakMap<SiteSection, SectionKey>()
let lastKey = 0

export function keyOf(section: SiteSection): SectionKey {
  const key = keys.get(section) ?? ++lastKey
  keys.set(section, key)
  return key
}

/** Marks `next` as a later version of `section`. */
export function succeeding(section: SiteSection, next: SiteSection): SiteSection {
  keys.set(next, keyOf(section))
  return next
}

/** For a page whose sections were rebuilt by code that knows no keys: each takes the key of the one that it replaces. */
export function withKeysOf(before: EditedPage, page: EditedPage): EditedPage {
  const sections = labPageSections(page)
  const replaced = labPageSections(before).filter((old) => !sections.includes(old))
  for (const section of sections.filter((entry) => !keys.has(entry))) {
    const index = replaced.findIndex(({ id, type }) => type === section.type && (!id || id === section.id))
    const [old] = index < 0 ? [] : replaced.splice(index, 1)
    if (old) succeeding(old, section)
  }
  return page
}

export const sectionIndex = (page: EditedPage, key: SectionKey | null): number =>
  labPageSections(page).findIndex((section) => keyOf(section) === key)

export const sectionOf = (page: EditedPage, key: SectionKey | null): SiteSection | undefined =>
  labPageSections(page)[sectionIndex(page, key)]
