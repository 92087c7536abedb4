// Joins what two people have made of one record. `base` is what was loaded, `ours` what was made of it here, and `theirs` what
// is stored by now.
import { replaceEqualDeep } from '@tanstack/react-query'
import { diff3Merge } from 'node-diff3'
import { isRecord } from '../isRecord'

/** Whether two JSON values say the same. What they share is not looked into, so this is quick for drafts. */
export const isSame = (a: unknown, b: unknown): boolean => Object.is(replaceEqualDeep(a, b), a)

/** Both sides have changed one value. */
export interface Clash {
  /** The names of the fields that lead to it. */
  path: readonly string[]
  ours: unknown
  theirs: unknown
}

/** Gives the value that holds. */
export type Settle = (clash: Clash) => unknown

interface Place {
  path: readonly string[]
  settle: Settle
}

/**
 * What only one side has changed is that side's, as it stands. Records are joined field by field, lists entry by entry, and
 * long texts line by line; all else that both have changed is a clash, in which ours holds unless `settle` says otherwise.
 */
export const merged = <Value>(
  base: unknown,
  ours: Value,
  theirs: Value,
  settle: Settle = (clash) => clash.ours,
): Value => mergedAt({ path: [], settle }, base, ours, theirs) as Value

function mergedAt(place: Place, base: unknown, ours: unknown, theirs: unknown): unknown {
  if (isSame(base, theirs) || isSame(ours, theirs)) return ours
  if (isSame(base, ours)) return theirs
  if (isRecord(ours) && isRecord(theirs)) return mergedRecord(place, base, ours, theirs)
  if (Array.isArray(ours) && Array.isArray(theirs)) {
    const joined = mergedList(place, base, ours, theirs)
    // "None" may stand for "all": that is chosen by somebody, and never what is left of two people's choices.
    if (ours.length && theirs.length && joined.length) return joined
  }
  return mergedText(base ?? '', ours, theirs) ?? place.settle({ path: place.path, ours, theirs })
}

function mergedRecord(place: Place, base: unknown, ours: Fields, theirs: Fields) {
  const before = isRecord(base) ? base : {}
  const fields = Object.keys({ ...ours, ...theirs }).map((name) => {
    const field = { ...place, path: [...place.path, name] }
    return [name, mergedAt(field, before[name], ours[name], theirs[name])] as const
  })
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined))
}

/** Undefined for what is no text or has but one line, and where both have rewritten the same lines. */
function mergedText(base: unknown, ours: unknown, theirs: unknown): string | undefined {
  const texts = [ours, base, theirs]
  if (!texts.every((text) => typeof text === 'string')) return undefined
  const isHtml = /<\/(p|li|h\d)>/.test(`${ours}${theirs}`)
  const linesOf = (text: string) =>
    (isHtml ? text.match(/[\s\S]*?<\/(?:p|li|h\d)>|[\s\S]+$/g) : text ? text.split('\n') : null) ?? []
  const sides = texts.map(linesOf) as [string[], string[], string[]]
  if (sides.every(({ length }) => length < 2)) return undefined
  const parts = diff3Merge(...sides).map(({ ok, conflict }) => {
    if (ok) return ok
    const { a = [], o = [], b = [] } = conflict ?? {}
    // Both have added something here, or one has, after a line that the other has changed.
    if (!o.length) return [...b, ...a.filter((line) => !b.includes(line))]
    const addedTo = (side: string[]) => (o.every((line, place) => side[place] === line) ? side.slice(o.length) : null)
    const [ours, theirs] = [addedTo(a), addedTo(b)]
    return theirs ? [...a, ...theirs] : ours ? [...b, ...ours] : undefined
  })
  return parts.includes(undefined) ? undefined : parts.flat().join(isHtml ? '' : '\n')
}

type Fields = Record<string, unknown>

interface Entry {
  key: unknown
  value: unknown
}
type List = readonly Entry[]

const keysOf = (list: List) => list.map(({ key }) => key)
const twinOf = ({ key }: Entry, list: List) => list.find((entry) => entry.key === key)
const sharedKeys = (list: List, other: List) => keysOf(list.filter((entry) => twinOf(entry, other)))
/** Whether entries have moved. Those that were added or deleted move no others. */
const isRearranged = (base: List, list: List) => !isSame(sharedKeys(base, list), sharedKeys(list, base))

/** The leading side's entries in its order, and each that only the other side has after the one that it follows there. */
function interleaved(leading: List, other: List): Entry[] {
  const all = [...leading]
  for (const [index, entry] of other.entries()) {
    if (twinOf(entry, leading)) continue
    const before = other[index - 1]
    all.splice(before ? keysOf(all).indexOf(before.key) + 1 : 0, 0, entry)
  }
  return all
}

function mergedList(place: Place, baseList: unknown, ourList: unknown[], theirList: unknown[]): unknown[] {
  const before = Array.isArray(baseList) ? baseList : []
  const [base, ours, theirs] = [identified(before, before), identified(ourList, before), identified(theirList, before)]
  const onlyTheyRearranged = isRearranged(base, theirs) && !isRearranged(base, ours)
  const all = onlyTheyRearranged ? interleaved(theirs, ours) : interleaved(ours, theirs)
  return all.flatMap((entry) => {
    const [was, our, their] = [base, ours, theirs].map((side) => twinOf(entry, side))
    if (our && their) return [mergedAt(place, was?.value, our.value, their.value)]
    // One side deleted it. It goes, unless the other side has worked on it.
    return was && isSame(was.value, entry.value) ? [] : [entry.value]
  })
}

/** How many fields say the same in both; none where most of them differ, or where one is no record. */
function likeness(entry: unknown, former: unknown) {
  if (!isRecord(entry) || !isRecord(former)) return 0
  const filled = Object.entries(entry).filter(([, value]) => value)
  const kept = filled.filter(([name, value]) => isSame(value, former[name])).length
  return kept * 2 >= filled.length ? kept : 0
}

const idOf = (entry: unknown) => (isRecord(entry) ? entry.id : undefined)

/**
 * Entries are known again by their id. Posts, links, pictures and the like have none: one that was there before is known when it
 * is unchanged, or by the most that it still has in common with it; a new one by all that it holds. Of several that are alike,
 * each counts.
 */
function identified(list: readonly unknown[], base: readonly unknown[]): Entry[] {
  const unclaimed = new Set([...base.keys()].filter((index) => !idOf(base[index])))
  const claim = (index = -1) => (unclaimed.delete(index) ? index : undefined)
  function claimAlike(value: unknown) {
    const alike = (index: number) => likeness(value, base[index])
    return claim([...unclaimed].filter(alike).sort((a, b) => alike(b) - alike(a))[0])
  }
  const unchanged = list.map((value) => claim([...unclaimed].find((index) => isSame(base[index], value))))
  return list.map((value, place) => {
    const sign = idOf(value) ?? value
    const copies = list.slice(0, place).filter((other) => isSame(idOf(other) ?? other, sign)).length
    const known = unchanged[place] ?? (idOf(value) ? undefined : claimAlike(value))
    return { key: known ?? JSON.stringify([sign, copies]), value }
  })
}
