import { useState } from 'react'
import { useFetchedTab } from '@/core/files/useFetchedTab'
import { errorStatus } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { isTracked } from '../content/asset'
import type { TrainingItem } from '../content/item'
import { isCompleted } from '../content/progress'
import { ACTION_FAILURE, type AssignedItem, myTrainingApi, type QuizAttempt } from './myTrainingApi'
import { useApplyAnswer, useLatestItem } from './useMyTraining'

/** A video in the player, or, with an attempt, a quiz. */
export interface OpenItem extends AssignedItem {
  attempt?: QuizAttempt
}

const contentOf = ({ item_type, acknowledgement_text, asset }: TrainingItem) =>
  [item_type, acknowledgement_text, asset?.id, asset?.file_name].join()

/** Nobody confirms a text or a document that they have not seen. */
function changedContent(shown: TrainingItem, latest: TrainingItem | undefined) {
  if (!latest || contentOf(latest) === contentOf(shown)) return undefined
  const document = latest.asset?.file_name || latest.display_title
  return {
    text: latest.acknowledgement_text || `The document is now “${document}”. Open it before you confirm.`,
    confirmLabel: 'Confirm',
  }
}

/** What the buttons of one item do. One runs at a time. */
export function useItemActions(target: AssignedItem, onOpen: (open: OpenItem) => void) {
  const apply = useApplyAnswer()
  const readLatest = useLatestItem()
  const [latest, setLatest] = useState<'step' | 'opening'>('step')
  const step = useAction({
    read: async (name: 'start' | 'confirm' | 'startQuiz') => (name === 'confirm' ? readLatest(target) : undefined),
    mutationFn: (name) => myTrainingApi[name](target),
    onMutate: () => setLatest('step'),
    // What is confirmed stays so, and an attempt counts once it is submitted.
    isRepeatable: true,
    changedMeanwhile: (_, latest) => changedContent(target.item, latest),
    findDone: (_, latest) => latest && isCompleted(latest) && { message: 'Training item completed.' },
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
