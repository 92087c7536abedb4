import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { defaultDomainState } from './customDomainState'
import { customDomainQuery, domainActions } from './domainActions'

type ActionKey = 'request' | 'verify' | 'diagnose' | 'ssl_retry' | 'notify_opt_in' | 'connect_start' | 'connect_resume'

interface Step<Result> {
  key: ActionKey
  send: () => Promise<Result>
  /** Not called once the card is gone. */
  onDone: (result: Result) => void
  failureText: string
}

/** One company's domain: its state, and one action at a time on it. */
export function useCustomDomain(companyId: number) {
  const actions = domainActions(useQueryClient(), companyId)
  const status = useQuery(customDomainQuery(companyId))
  const running = useAction({
    mutationFn: ({ send }: Omit<Step<unknown>, 'onDone'>) => send(),
    failureText: (_, { failureText }) => failureText,
    // Each of them leaves what stands already as it is.
    isRepeatable: true,
  })
  const [dismissed, setDismissed] = useState<unknown>()
  const failure = running.error ?? status.error

  return {
    ...actions,
    state: status.data ?? defaultDomainState,
    /** Until then `state` says nothing: it must not pass for "no domain". */
    isLoaded: status.data !== undefined,
    refreshing: status.isFetching,
    action: running.isPending ? running.variables.key : null,
    processing: running.isPending,
    error: failure === dismissed ? null : failure,
    clearError: () => setDismissed(failure),

    perform<Result>({ onDone, ...step }: Step<Result>) {
      running.run(step, { onSuccess: (result) => onDone(result as Result) })
    },

    async refresh({ doneText, failureText }: { doneText: string; failureText: string }) {
      running.reset()
      const { error } = await status.refetch()
      if (error) notify(errorMessage(error, failureText), { variant: 'error' })
      else notify(doneText, { variant: 'info' })
    },
  }
}

export type CustomDomain = ReturnType<typeof useCustomDomain>
