import { useServerPage } from '@/core/ui/table/Pager'
import { usePolledLists } from '../files/usePolledLists'
import { type ListFilters, type ListName, listQuery, type TrainingList } from './trainingApi'

interface Options<Name extends ListName> {
  /** It loads whenever its tab opens, and remembers its page meanwhile. */
  isShown: boolean
  pageSize: number
  filters?: ListFilters
  /** The milliseconds after which it is to be read again, if at all; the same function between renders. */
  pollAfter?: (list: TrainingList<Name>) => number | false
}

const never = () => false as const

/** One of the lists that the back end pages. */
export function useTrainingList<Name extends ListName>(name: Name, options: Options<Name>) {
  const { isShown, filters, pollAfter = never } = options
  const paging = useServerPage(options.pageSize, filters)
  const params = { ...filters, page: paging.page, page_size: paging.pageSize }
  const query = usePolledLists({ ...listQuery(name, params), enabled: isShown }, { pollAfter })
  return { query, paging, isShown }
}

export type PagedTrainingList<Name extends ListName = ListName> = ReturnType<typeof useTrainingList<Name>>
