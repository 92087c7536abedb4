/*
 * Supplies the services list with the active services, those under the chosen category, and the
 * categories with their counts. The unfiltered query is the base of the counts; with no filter
 * both queries share one cache entry.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { catalogApi } from '../shared/catalogApi'
import { categoriesOf } from '../shared/categories'
import { serviceCategoriesApi } from './catalogWrites'

const activeServicesQuery = (category = '') => ({
  queryKey: ['catalog', 'active-services', category],
  queryFn: () => catalogApi.services({ active: 'true', category: category || undefined }),
})

/** The active services under a category filter. Counts cover all of them, whatever the filter. */
export function useServiceList() {
  const queryClient = useQueryClient()
  const [filter, setFilter] = useState('')
  const all = useQuery(activeServicesQuery()).data ?? []
  const shown = useQuery(activeServicesQuery(filter))
  const listed = useQuery({ queryKey: ['catalog', 'service-categories'], queryFn: serviceCategoriesApi.list })

  const own = categoriesOf(all)
  // Case and outer blanks of the listed name are ignored, so " Hair " counts the services under
  // "hair"; a name without services gets 0.
  const counted = (name: string) => ({
    name,
    count: own.find((entry) => entry.name.toLowerCase() === name.trim().toLowerCase())?.count ?? 0,
  })
  // If the category list fails, the categories are taken from the services themselves.
  const categories = listed.error
    ? own
    : (listed.data ?? []).map((entry) => (typeof entry === 'string' ? counted(entry) : entry))

  return {
    all,
    shown,
    filter,
    setFilter,
    categories,
    followCategory(from: string, to: string) {
      // Keeps the view on a category whose name has changed; another filter is left alone.
      if (filter === from) setFilter(to)
      void queryClient.invalidateQueries({ queryKey: ['catalog'] })
    },
  }
}
