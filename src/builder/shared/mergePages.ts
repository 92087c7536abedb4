import { isRecord } from '@/core/isRecord'
import { labPageSections, withLabPageSections } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { isSame } from '../draft/isSame'

// Three-way merges. `base` is what was loaded, `ours` what the manager made of it, and `theirs` what another tab or tool
// has stored since. The changes of both sides stay; where both changed the same value, ours holds.

/** Records are merged field by field, lists entry by entry; any other value is taken whole from one side. */
export function merged<Value>(base: unknown, ours: Value, theirs: Value): Value {
  if (isSame(base, theirs)) return ours
  if (isSame(base, ours)) return theirs
  if (Array.isArray(ours) && Array.isArray(theirs))
    return mergedList(Array.isArray(base) ? base : [], ours, theirs) as Value
  if (!isRecord(ours) || !isRecord(theirs)) return ours
  const baseFields = isRecord(base) ? base : {}
  const names = Object.keys({ ...ours, ...theirs })
  const fields = names.map((name) => [name, merged(baseFields[name], ours[name], theirs[name])])
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined))
}

/**
 * The same when `sent`, made of the base, was saved without an answer. Whether it has arrived or not, theirs came later: it
 * holds over `sent`, but not over what has been edited since.
 */
export const mergedSince = <Value>(base: unknown, sent: Value, ours: Value, theirs: Value): Value =>
  merged(sent, ours, merged(base, theirs, sent))

type Identified = { id?: unknown }
type List<Entry = Identified> = readonly Entry[]

const idsOf = (list: List) => list.map(({ id }) => id)
const twinOf = <Entry extends Identified>(entry: Entry, list: List<Entry>) => list.find(({ id }) => id === entry.id)
const hasUniqueIds = (list: List) => new Set(idsOf(list)).size === list.length
const sharedIds = (list: List, other: List) => idsOf(list.filter((entry) => twinOf(entry, other)))
/** Whether entries have moved. Those that were added or deleted move no others. */
const isRearranged = (base: List, list: List) => !isSame(sharedIds(base, list), sharedIds(list, base))

/** The leading side's entries in its order, and each that only the other side has after the one that it follows there. */
function interleaved<Entry extends Identified>(leading: List<Entry>, other: List<Entry>): Entry[] {
  const all = [...leading]
  for (const [index, entry] of other.entries()) {
    if (twinOf(entry, leading)) continue
    const before = other[index - 1]
    all.splice(before ? idsOf(all).indexOf(before.id) + 1 : 0, 0, entry)
  }
  return all
}

/** Where the ids do not tell the entries apart, the list is taken whole from one side. */
function mergedById<Entry extends Identified>(base: List<Entry>, ours: List<Entry>, theirs: List<Entry>): Entry[] {
  if (![base, ours, theirs].every(hasUniqueIds)) return [...(isSame(base, ours) ? theirs : ours)]
  const onlyTheyRearranged = isRearranged(base, theirs) && !isRearranged(base, ours)
  const all = onlyTheyRearranged ? interleaved(theirs, ours) : interleaved(ours, theirs)
  return all.flatMap((entry) => {
    const [was, our, their] = [base, ours, theirs].map((side) => twinOf(entry, side))
    if (our && their) return merged(was, our, their)
    // One side deleted it. It goes, unless the other side has worked on it.
    return was && isSame(was, entry) ? [] : entry
  })
}

/** How many fields say the same in both; none where most of them differ, or where one is no record. */
function likeness(entry: unknown, former: unknown) {
  if (!isRecord(entry) || !isRecord(former)) return 0
  const filled = Object.entries(entry).filter(([, value]) => value)
  const kept = filled.filter(([name, value]) => isSame(value, former[name])).length
  return kept * 2 >= filled.length ? kept : 0
}

/**
 * Posts, links, pictures and the like have no ids. One that was there before is known again when it is unchanged, or by the
 * most that it still has in common with it; a new one by all that it holds, and by how many there are of it.
 */
function identified(list: List<unknown>, base: List<unknown>) {
  const unclaimed = new Set(base.keys())
  const claim = (index = -1) => (unclaimed.delete(index) ? index : null)
  function claimAlike(entry: unknown) {
    const alike = (index: number) => likeness(entry, base[index])
    return claim([...unclaimed].filter(alike).sort((a, b) => alike(b) - alike(a))[0])
  }
  const unchanged = list.map((entry) => claim([...unclaimed].find((index) => isSame(base[index], entry))))
  return list.map((entry, place) => {
    const copies = list.slice(0, place).filter((other) => isSame(other, entry)).length
    return { id: unchanged[place] ?? claimAlike(entry) ?? JSON.stringify([entry, copies]), entry }
  })
}

const mergedList = (base: List<unknown>, ours: List<unknown>, theirs: List<unknown>) =>
  mergedById(identified(base, base), identified(ours, base), identified(theirs, base)).map(({ entry }) => entry)

type AnyPage = Partial<Pick<SitePage, 'content' | 'layout'>>

/** For a page that is read again: its sections without ids get those that they were given the first time. */
export function withKnownIds<Page extends AnyPage>(page: Page, known: AnyPage): Page {
  const sections = labPageSections(page).map((section, index) => {
    const former = labPageSections(known)[index]
    return !section.id && former?.type === section.type ? { ...section, id: former.id } : section
  })
  return withLabPageSections(page, sections)
}

export function mergedPage<Page extends AnyPage>(base: Page, ours: Page, theirs: Page): Page {
  const sections = mergedById(labPageSections(base), labPageSections(ours), labPageSections(theirs))
  return withLabPageSections(merged(base, ours, theirs), sections)
}
