import useEventCallback from '@mui/utils/useEventCallback'
import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import type { Question } from '@/core/ui/ask'
import { PAYROLL_NOTICE } from './say'

/** Something that a button of a list does at once and that does no harm twice, and how its outcome is told. */
export interface Step {
  send: () => Promise<unknown>
  failureText: string
  successText?: string
  reloads?: { queryKey: QueryKey }
  /** What to ask before it is sent, as `useAction` has it. */
  questionBefore?: () => Promise<Question | null>
}

/**
 * Takes a list's steps one at a time. A step lasts until its list is read again, so that no button acts on a row as it was.
 * `take` stays the same, so that the list's columns can.
 */
export function useSteps() {
  const queryClient = useQueryClient()
  const action = useAction({
    mutationFn: (step: Step) => step.send(),
    successText: (_, { successText = '' }) => successText,
    questionBefore: async (step) => step.questionBefore?.(),
    failureText: (_, { failureText }) => failureText,
    notice: PAYROLL_NOTICE,
    isRepeatable: true,
    onSuccess: (_, { reloads }) => reloads && queryClient.invalidateQueries({ queryKey: reloads.queryKey }),
  })
  const take = useEventCallback((step: Step) => void action.run(step))
  return { take, isBusy: action.isPending }
}

export type Steps = ReturnType<typeof useSteps>
