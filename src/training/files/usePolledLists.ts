import useEventCallback from '@mui/utils/useEventCallback'
import { keepPreviousData, type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'

export interface ListsQuery<Data> {
  queryKey: QueryKey
  queryFn: () => Promise<Data>
  enabled?: boolean
}

interface Options<Data> {
  /** The milliseconds after which these lists are to be read again, if at all. A new function is asked anew. */
  pollAfter: (data: Data) => number | false
  /** Leaves the previous page or filter's lists standing until the next have come. */
  keepsPrevious?: boolean
}

/**
 * Lists that are read again quietly while a file of theirs is being scanned. Nobody asked for such a load, so it shows
 * no progress, and its failure only ends the polling. Any other failure leaves the last lists beside its error.
 */
export function usePolledLists<Data extends object>(lists: ListsQuery<Data>, options: Options<Data>) {
  const { pollAfter, keepsPrevious } = options
  const queryClient = useQueryClient()
  const { data, error, isLoading, isFetching, refetch } = useQuery({
    ...lists,
    placeholderData: keepsPrevious ? keepPreviousData : undefined,
  })
  const [lastShown, setLastShown] = useState(data)
  if (data && data !== lastShown) setLastShown(data)

  const load = useEventCallback(lists.queryFn)
  const store = useEventCallback((fresh: Data) => queryClient.setQueryData(lists.queryKey, fresh))

  useEffect(() => {
    if (!data || isFetching) return
    let timer: number | undefined
    let isOvertaken = false

    function planAfter(shown: Data) {
      const pause = pollAfter(shown)
      if (pause) timer = window.setTimeout(lookAgain, pause)
    }

    async function lookAgain() {
      const fresh = await load().catch(() => undefined)
      if (!fresh || isOvertaken) return
      store(fresh)
      planAfter(fresh)
    }

    planAfter(data)
    return () => {
      isOvertaken = true
      window.clearTimeout(timer)
    }
  }, [data, isFetching, pollAfter, load, store])

  return { data: data ?? (error ? lastShown : undefined), error, isLoading, isFetching, refetch }
}

export type PolledLists<Data extends object> = ReturnType<typeof usePolledLists<Data>>
