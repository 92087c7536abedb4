import { type QueryKey, type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { notify } from '../ui/notify'
import type { ApiError } from './apiClient'
import { errorStatus, isOutcomeUnknown } from './errorMessage'

export interface ActionOptions<Result, Input> extends UseMutationOptions<Result, ApiError, Input> {
  /** Queries to load anew after a success; a key matches every query that begins with it. */
  invalidates?: readonly { queryKey: QueryKey }[]
  /** Queries to load anew when no answer came, or when the record is no longer as the screen shows it (409). */
  rechecks?: readonly { queryKey: QueryKey }[]
  /** Said in the notification queue after a success. */
  successText?: string | ((result: Result, input: Input) => string)
  /** A step that cannot be repeated: after a success, further calls are ignored until `reset`. */
  once?: boolean
}

/** A mutation that is never sent twice: the second half of a double click comes before the button is disabled. */
export function useAction<Result, Input = void>(options: ActionOptions<Result, Input>) {
  const { invalidates = [], rechecks = [], successText, once, ...mutationOptions } = options
  const queryClient = useQueryClient()
  const isTaken = useRef(false)
  const { mutate, mutateAsync, reset, ...state } = useMutation({
    ...mutationOptions,
    onSuccess(result, input, ...rest) {
      // Not awaited: a reload that fails is the list's failure, never the save's.
      for (const { queryKey } of invalidates) void queryClient.invalidateQueries({ queryKey })
      const text = typeof successText === 'function' ? successText(result, input) : successText
      if (text) notify(text, { variant: 'success' })
      return options.onSuccess?.(result, input, ...rest)
    },
    onSettled(result, error, ...rest) {
      isTaken.current = Boolean(once) && !error
      if (isOutcomeUnknown(error) || errorStatus(error) === 409)
        for (const { queryKey } of rechecks) void queryClient.invalidateQueries({ queryKey })
      return options.onSettled?.(result, error, ...rest)
    },
  })

  return {
    ...state,
    /** False when the call is ignored. `onSuccess` is called after this call alone, while the screen is still there. */
    run(input: Input, { onSuccess }: { onSuccess?: (result: Result) => void } = {}): boolean {
      if (isTaken.current) return false
      isTaken.current = true
      mutate(input, { onSuccess: (result) => onSuccess?.(result) })
      return true
    },
    /** Forgets the last outcome, unless a request is under way. */
    reset() {
      if (state.isPending) return
      isTaken.current = false
      reset()
    },
  }
}

export type Action<Result = unknown, Input = void> = ReturnType<typeof useAction<Result, Input>>

/** What a control needs to know of an action or a query: whether to wait, and what to say. */
export interface Progress {
  isPending: boolean
  error: unknown
}
