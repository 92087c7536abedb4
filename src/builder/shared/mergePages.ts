import { merged } from '@/core/merge/merged'
import { labPageSections, withLabPageSections } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'

/**
 * Joins two people's changes when `sent`, made of the base, was saved without an answer. Whether it has arrived or not, theirs
 * came later: it holds over `sent`, but not over what has been edited since.
 */
export const mergedSince = <Value>(base: unknown, sent: Value, ours: Value, theirs: Value): Value =>
  merged(sent, ours, merged(base, theirs, sent))

type AnyPage = Partial<Pick<SitePage, 'content' | 'layout'>>

/** For a page that is read again: its sections without ids get those that they were given the first time. */
export function withKnownIds<Page extends AnyPage>(page: Page, known: AnyPage): Page {
  const sections = labPageSections(page).map((section, index) => {
    const former = labPageSections(known)[index]
    return !section.id && former?.type === section.type ? { ...section, id: former.id } : section
  })
  return withLabPageSections(page, sections)
}
