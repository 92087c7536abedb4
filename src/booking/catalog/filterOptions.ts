import { UNCATEGORIZED } from '@/services/shared/catalog'

export interface FilterOption {
  value: string
  label: string
  count?: number | null
}

/** An option as callers have it: a text, or a record that calls its value or its label by its name. */
export type GivenOption = string | (Partial<FilterOption> & { name?: string | null })

export function readFilterOptions(given: GivenOption[]): FilterOption[] {
  return given
    .map((option) => {
      if (typeof option === 'string') return { value: option, label: option }
      const { value, name, label, count } = option
      return { value: value ?? name ?? '', label: label ?? name ?? value ?? '', count }
    })
    .filter(({ value }) => value)
}

interface Categorized {
  category?: string | null
}

export const categoryOf = ({ category }: Categorized): string => category?.trim() || UNCATEGORIZED

/** The categories in use with their number of entries, in the order of the alphabet; what has none comes last. */
export function categoryOptions(entries: Categorized[]): FilterOption[] {
  const counts = new Map<string, number>()
  for (const entry of entries) counts.set(categoryOf(entry), (counts.get(categoryOf(entry)) ?? 0) + 1)
  const without = counts.get(UNCATEGORIZED)
  counts.delete(UNCATEGORIZED)
  const named = [...counts]
    .map(([name, count]) => ({ value: name, label: name, count }))
    .sort((a, b) => a.label.localeCompare(b.label))
  return without ? [...named, { value: UNCATEGORIZED, label: 'Uncategorized', count: without }] : named
}
