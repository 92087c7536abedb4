import { compareNames } from '@/core/i18n/compareNames'

/** A category with the number of items that carry it. Categories are plain text on each item; no list of them is kept. */
export interface CategoryEntry {
  name: string
  count?: number | null
}

const QUICK_CHIPS = 6
const DUPLICATE_HINTS = 3

const byName = (a: CategoryEntry, b: CategoryEntry) => compareNames(a.name, b.name)

/** What the picker offers: names that differ only in case are one, spelled as they first appear. */
export function categorySuggestions(entries: readonly CategoryEntry[]): CategoryEntry[] {
  const merged = new Map<string, CategoryEntry>()
  for (const entry of entries) {
    const key = entry.name.toLowerCase()
    const earlier = merged.get(key)
    const count = (earlier?.count ?? 0) + (entry.count ?? 0) || entry.count
    merged.set(key, { name: earlier?.name ?? entry.name, count })
  }
  return [...merged.values()].sort(byName)
}

export const quickCategories = (suggestions: readonly CategoryEntry[], current: string) =>
  suggestions.filter(({ name }) => name.toLowerCase() !== current.trim().toLowerCase()).slice(0, QUICK_CHIPS)

export interface CategoryRow {
  name: string
  count: number
}

/** Every spelling has its own row, since each is renamed by itself. */
export const categoryRows = (entries: readonly CategoryEntry[]): CategoryRow[] =>
  entries
    .filter(({ name }) => name)
    .map(({ name, count }) => ({ name, count: Number(count) || 0 }))
    .sort(byName)

const titleCase = (name: string) =>
  name.replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())

/** Names that differ only in case or spacing, each group with a spelling to settle on. */
export function nearDuplicates(rows: readonly CategoryEntry[]): { names: string[]; suggestion: string }[] {
  const groups = new Map<string, Set<string>>()
  for (const { name } of rows) {
    const key = name.toLowerCase().replace(/\s+/g, ' ')
    groups.set(key, (groups.get(key) ?? new Set<string>()).add(name))
  }
  return [...groups.values()]
    .filter(({ size }) => size > 1)
    .slice(0, DUPLICATE_HINTS)
    .map(([first = '', ...others]) => ({ names: [first, ...others], suggestion: titleCase(first) }))
}

/** The categories that items carry, for when the back end cannot list them. The last spelling of a name stands. */
export function categoriesOf(items: readonly { category?: string | null }[]): CategoryRow[] {
  const groups = new Map<string, CategoryRow>()
  for (const item of items) {
    const name = item.category?.trim()
    if (name) groups.set(name.toLowerCase(), { name, count: (groups.get(name.toLowerCase())?.count ?? 0) + 1 })
  }
  return [...groups.values()]
}
