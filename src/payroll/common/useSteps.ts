import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { useStableCallback } from '@/core/useStableCallback'

/** Something that a button of a list does at once, and how its outcome is told. */
export interface Step {
  send: () => Promise<unknown>
  /** A `UserError` is told in its own words instead. */
  failureText: string
  successText?: string
  reloads?: { queryKey: QueryKey }
}

/** Takes a list's steps one at a time. `take` stays the same, so that the list's columns can. */
export function useSteps() {
  const queryClient = useQueryClient()
  const action = useAction({
    mutationFn: (step: Step) => step.send(),
    onSuccess(_result, { successText, reloads }) {
      if (reloads) void queryClient.invalidateQueries({ queryKey: reloads.queryKey })
      if (successText) notify(successText, { variant: 'success', autoHideDuration: 6000, alone: true })
    },
    onError: (error, { failureText }) =>
      notify(errorMessage(error, failureText, []), { variant: 'error', autoHideDuration: 8000 }),
  })
  const take = useStableCallback((step: Step) => void action.run(step))
  return { take, isBusy: action.isPending }
}

export type Steps = ReturnType<typeof useSteps>
