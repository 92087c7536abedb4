import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { listIn } from '@/core/http/listIn'
import { notify } from '@/core/ui/notify'
import { catalogApi } from '../shared/catalogApi'
import { type CategoryEntry, categoriesOf } from '../shared/categories'
import { categoriesApi } from './catalogWrites'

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
  const listed = useQuery({ queryKey: ['catalog', 'service-categories'], queryFn: categoriesApi.list })

  const own = categoriesOf(all)
  const counted = (name: string) => ({
    name,
    count: own.find((entry) => entry.name.toLowerCase() === name.trim().toLowerCase())?.count ?? 0,
  })
  const categories = listed.error
    ? own
    : listIn<CategoryEntry | string>(listed.data, 'categories').map((entry) =>
        typeof entry === 'string' ? counted(entry) : entry,
      )

  function moved(from: string, to: string, count = 0) {
    if (filter === from) setFilter(to)
    void queryClient.invalidateQueries({ queryKey: ['catalog'] })
    notify(`${count} services moved to ${to || 'Uncategorized'}.`, { variant: 'success' })
  }

  return {
    all,
    shown,
    filter,
    setFilter,
    categories,
    onRename: (name: string, typed: string) =>
      categoriesApi
        .rename(name, typed)
        .then((answer) => moved(name, answer?.new_name || typed, answer?.affected_count)),
    onRemove: (name: string) => categoriesApi.remove(name).then((answer) => moved(name, '', answer?.affected_count)),
  }
}
