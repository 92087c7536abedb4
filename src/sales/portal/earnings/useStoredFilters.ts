import { useState } from 'react'
import { localStore } from '@/core/storage'

const KEYS = ['sales_customers_filters', 'sales_deals_filters'] as const

/** The next rep at this browser would find their own list filtered by another's search. */
export function forgetStoredFilters() {
  for (const key of KEYS) localStore.remove(key)
}

/** A page's filters, kept for the next visit. Of what is stored only texts are taken. */
export function useStoredFilters<Filters extends Record<string, string>>(key: (typeof KEYS)[number], initial: Filters) {
  const [filters, setFilters] = useState(() => {
    const stored = localStore.getJson<Record<string, unknown>>(key)
    const restored = Object.entries(initial).map(([name, value]) => [
      name,
      typeof stored?.[name] === 'string' ? stored[name] : value,
    ])
    return Object.fromEntries(restored) as Filters
  })

  function change(changes: Partial<Filters>) {
    const next = { ...filters, ...changes }
    setFilters(next)
    localStore.set(key, JSON.stringify(next))
  }

  return [filters, change] as const
}
