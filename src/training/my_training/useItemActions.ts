import { useState } from 'react'
import { useFetchedTab } from '@/core/files/useFetchedTab'
import { errorStatus } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { isTracked } from '../content/asset'
import { isCompleted } from '../content/progress'
import { ACTION_FAILURE, type AssignedItem, myTrainingApi, type QuizAttempt } from './myTrainingApi'
import { useApplyAnswer, useLatestItem } from './useMyTraining'

/** A video in the player, or, with an attempt, a quiz. */
export interface OpenItem extends AssignedItem {
  attempt?: QuizAttempt
}

/** What the buttons of one item do. One runs at a time. */
export function useItemActions(target: AssignedItem, onOpen: (open: OpenItem) => void) {
  const apply = useApplyAnswer()
  const readLatest = useLatestItem()
  const [latest, setLatest] = useState<'step' | 'opening'>('step')
  const step = useAction({
    mutationFn: (name: 'start' | 'confirm' | 'startQuiz') => myTrainingApi[name](target),
    onMutate: () => setLatest('step'),
    // What is confirmed stays so, and an attempt counts once it is submitted.
    isRepeatable: true,
    async findDone(name) {
      const item = name === 'confirm' && (await readLatest(target))
      return item && isCompleted(item) && { message: 'Training item completed.' }
    },
    onSuccess: apply,
    onSettled(answer, error, name) {
      if (name === 'startQuiz' && answer?.attempt) onOpen({ ...target, attempt: answer.attempt })
      // The video can be watched even when its start could not be recorded, but one that was taken out would never count.
      const isGone = errorStatus(error) === 404
      const item = answer?.assignment?.items?.find(({ id }) => id === target.item.id) ?? target.item
      if (name === 'start' && !isGone && item.item_type === 'video' && isTracked(item.asset))
        onOpen({ ...target, item })
    },
  })
  const opening = useFetchedTab(async () => {
    setLatest('opening')
    const answer = await myTrainingApi.document(target)
    apply(answer)
    return answer.url
  }, ACTION_FAILURE)

  return {
    run: step.run,
    openDocument: opening.open,
    isBusy: step.isPending || opening.isPending,
    latest: { step, opening }[latest],
  }
}

export type ItemActions = ReturnType<typeof useItemActions>
