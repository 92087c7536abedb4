import { isRecord } from '@/core/isRecord'
import { labPageSections, withLabPageSections } from '@/public_site/shared/sitePages'
import type { SitePage, SiteSection } from '@/public_site/shared/siteRecords'
import { isSame } from '../draft/isSame'

// Three-way merges. `base` is what was loaded, `ours` what the manager made of it, and `theirs` what another tab or tool
// has stored since. The changes of both sides stay; where both changed the same value, ours holds.

/** Records are merged field by field; any other value, a list too, is taken whole from one side. */
export function merged<Value>(base: unknown, ours: Value, theirs: Value): Value {
  if (isSame(base, theirs)) return ours
  if (isSame(base, ours)) return theirs
  if (!isRecord(ours) || !isRecord(theirs)) return ours
  const baseFields = isRecord(base) ? base : {}
  const names = Object.keys({ ...ours, ...theirs })
  const fields = names.map((name) => [name, merged(baseFields[name], ours[name], theirs[name])])
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined))
}

type AnyPage = Partial<Pick<SitePage, 'content' | 'layout'>>
type Sections = readonly SiteSection[]

const idsOf = (sections: Sections) => sections.map(({ id }) => id)
const twinOf = (section: SiteSection, sections: Sections) => sections.find(({ id }) => id === section.id)
const hasUniqueIds = (sections: Sections) => new Set(idsOf(sections)).size === sections.length

/** The leading side's sections in its order, and each that only the other side has after the one that it follows there. */
function interleaved(leading: Sections, other: Sections): SiteSection[] {
  const all = [...leading]
  for (const [index, section] of other.entries()) {
    if (twinOf(section, leading)) continue
    const before = other[index - 1]
    all.splice(before ? idsOf(all).indexOf(before.id) + 1 : 0, 0, section)
  }
  return all
}

function mergedSections(base: Sections, ours: Sections, theirs: Sections): SiteSection[] {
  if (![base, ours, theirs].every(hasUniqueIds)) return [...merged(base, ours, theirs)]
  const weRearranged = !isSame(idsOf(base), idsOf(ours))
  const all = weRearranged ? interleaved(ours, theirs) : interleaved(theirs, ours)
  return all.flatMap((section) => {
    const [was, our, their] = [base, ours, theirs].map((side) => twinOf(section, side))
    if (our && their) return merged(was, our, their)
    // One side deleted it. It goes, unless the other side has worked on it.
    return was && isSame(was, section) ? [] : section
  })
}

/** For a page that is read again: its sections without ids get those that they were given the first time. */
export function withKnownIds<Page extends AnyPage>(page: Page, known: AnyPage): Page {
  const sections = labPageSections(page).map((section, index) => {
    const former = labPageSections(known)[index]
    return !section.id && former?.type === section.type ? { ...section, id: former.id } : section
  })
  return withLabPageSections(page, sections)
}

export function mergedPage<Page extends AnyPage>(base: Page, ours: Page, theirs: Page): Page {
  const sections = mergedSections(labPageSections(base), labPageSections(ours), labPageSections(theirs))
  return withLabPageSections(merged(base, ours, theirs), sections)
}
