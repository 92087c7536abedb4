import { useQueryClient } from '@tanstack/react-query'
import { useCallback, useRef, useState } from 'react'
import { notify } from '@/core/ui/notify'
import { isDocument } from '../content/asset'
import { isScanInProgress, SCAN_POLL_MS, SCAN_WATCH_MS } from '../files/scannedFile'
import { usePolledLists } from '../files/usePolledLists'
import { allMyTraining, type ItemAnswer, type MyTraining, myTrainingQuery } from './myTrainingApi'

const hasRunningScan = ({ training, resources }: MyTraining) =>
  [...training.items.flatMap(({ items }) => items ?? []), ...resources.items].some(
    ({ asset }) => isDocument(asset) && isScanInProgress(asset),
  )

/** The employee's two lists. While a listed file is being scanned they are read again, for two minutes a visit. */
export function useMyTraining() {
  const [pages, setPages] = useState({ training: 1, resources: 1 })
  const pollDeadline = useRef(0)
  const pollAfter = useCallback((data: MyTraining) => {
    if (!hasRunningScan(data)) return false
    pollDeadline.current ||= Date.now() + SCAN_WATCH_MS
    return Date.now() <= pollDeadline.current && SCAN_POLL_MS
  }, [])
  const lists = usePolledLists(myTrainingQuery(pages), { pollAfter })
  return {
    lists,
    turnPage: (list: keyof MyTraining, page: number) => page !== pages[list] && setPages({ ...pages, [list]: page }),
  }
}

/** Gives the function that puts an answer's assignment into the list, and says its message. */
export function useApplyAnswer() {
  const queryClient = useQueryClient()
  return ({ assignment, message }: ItemAnswer) => {
    if (message) notify(message, { variant: 'success' })
    if (!assignment?.assignment_id) return
    const fresh = { ...assignment, description: assignment.training_set_description ?? assignment.description }
    queryClient.setQueriesData<MyTraining>(allMyTraining, (lists) => {
      if (!lists) return lists
      const items = lists.training.items.map((listed) =>
        listed.assignment_id === fresh.assignment_id ? fresh : listed,
      )
      return { ...lists, training: { ...lists.training, items } }
    })
    // A load that began before the action would bring the older assignment back; one that failed left no list to put it in.
    void queryClient.invalidateQueries({
      ...allMyTraining,
      predicate: ({ state }) => state.fetchStatus === 'fetching' || !state.data,
    })
  }
}
