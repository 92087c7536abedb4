import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { useStableCallback } from '@/core/useStableCallback'
import { tell } from './tell'

/** Something that a button of a list does at once, and how its outcome is told. */
export interface Step {
  send: () => Promise<unknown>
  /** A `UserError` is told in its own words instead. */
  failureText: string
  successText?: string
  reloads?: { queryKey: QueryKey }
}

/**
 * Takes a list's steps one at a time. A step lasts until its list is read again, so that no button acts on a row as it was.
 * `take` stays the same, so that the list's columns can. With `quotesBackEnd` a refusal is told in the back end's words.
 */
export function useSteps({ quotesBackEnd = false } = {}) {
  const queryClient = useQueryClient()
  const reload = ({ reloads }: Step) => reloads && queryClient.invalidateQueries({ queryKey: reloads.queryKey })
  const action = useAction({
    mutationFn: (step: Step) => step.send(),
    async onSuccess(_result, step) {
      if (step.successText) tell(step.successText, 'success')
      await reload(step)
    },
    onError(error, step) {
      tell(errorMessage(error, step.failureText, quotesBackEnd ? undefined : []), 'error')
      if (isOutcomeUnknown(error)) void reload(step)
    },
  })
  const take = useStableCallback((step: Step) => void action.run(step))
  return { take, isBusy: action.isPending }
}

export type Steps = ReturnType<typeof useSteps>
