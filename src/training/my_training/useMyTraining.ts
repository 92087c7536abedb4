import { useQueryClient } from '@tanstack/react-query'
import { useCallback, useRef, useState } from 'react'
import { notify } from '@/core/ui/notify'
import { isDocument } from '../content/asset'
import type { TrainingProgressStatus } from '../content/item'
import { isScanInProgress, SCAN_POLL_MS, SCAN_WATCH_MS } from '../files/scannedFile'
import { usePolledLists } from '../files/usePolledLists'
import {
  type AssignedItem,
  allMyTraining,
  type ItemAnswer,
  type MyAssignment,
  type MyTraining,
  type MyTrainingList,
  myTrainingQuery,
} from './myTrainingApi'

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

/** The page's figures, after one assignment has gone from one status to another. */
function recounted(summary: MyTrainingList['summary'], from?: TrainingProgressStatus, to?: TrainingProgressStatus) {
  if (!from || !to || from === to) return summary
  return { ...summary, [from]: Math.max(0, (summary?.[from] ?? 0) - 1), [to]: (summary?.[to] ?? 0) + 1 }
}

/** Gives the function that reads the lists again, and finds an item as it is by now. */
export function useLatestItem() {
  const queryClient = useQueryClient()
  return async ({ assignmentId, item }: AssignedItem) => {
    const shown = { ...allMyTraining, type: 'active' } as const
    await queryClient.refetchQueries(shown, { throwOnError: true })
    return queryClient
      .getQueriesData<MyTraining>(shown)
      .flatMap(([, lists]) => lists?.training.items ?? [])
      .find(({ assignment_id }) => assignment_id === assignmentId)
      ?.items?.find(({ id }) => id === item.id)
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
      const { items, summary } = lists.training
      const isFresh = ({ assignment_id }: MyAssignment) => assignment_id === fresh.assignment_id
      const training = {
        ...lists.training,
        items: items.map((listed) => (isFresh(listed) ? fresh : listed)),
        summary: recounted(summary, items.find(isFresh)?.status, fresh.status),
      }
      return { ...lists, training }
    })
    // A load that began before the action would bring the older assignment back; one that failed left no list to put it in.
    void queryClient.invalidateQueries({
      ...allMyTraining,
      predicate: ({ state }) => state.fetchStatus === 'fetching' || !state.data,
    })
  }
}
