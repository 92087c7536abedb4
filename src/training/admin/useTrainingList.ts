import { useQuery } from '@tanstack/react-query'
import { useServerPage } from '@/core/ui/table/Pager'
import { type ListFilters, type ListName, listQuery, type TrainingRecords } from './trainingApi'

interface Options<Name extends ListName> {
  /** It loads whenever its tab opens, and remembers its page meanwhile. */
  isShown: boolean
  pageSize: number
  filters?: ListFilters
  /** The milliseconds after which these records are to be read again, if at all. */
  pollAfter?: (items: TrainingRecords[Name][]) => number | false
}

/** One of the lists that the back end pages. */
export function useTrainingList<Name extends ListName>(name: Name, options: Options<Name>) {
  const { isShown, filters, pollAfter } = options
  const paging = useServerPage(options.pageSize, filters)
  const query = useQuery({
    ...listQuery(name, { ...filters, page: paging.page, page_size: paging.pageSize }),
    enabled: isShown,
    refetchInterval: ({ state }) => (!state.error && pollAfter?.(state.data?.items ?? [])) || false,
  })
  return { query, paging }
}

export type PagedTrainingList<Name extends ListName = ListName> = ReturnType<typeof useTrainingList<Name>>
