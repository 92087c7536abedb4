import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { allPayrollQueries } from '../shared/payrollQueries'

const FINALIZING = { mutationKey: ['finalize-payroll'] }

/** An action that finalizes. While one runs, no other can start, whichever button it belongs to. */
export function useFinalizing<Input>(options: ActionOptions<unknown, Input>) {
  const queryClient = useQueryClient()
  const action = useAction({ ...options, ...FINALIZING, invalidates: [allPayrollQueries] })
  return {
    isBusy: useIsMutating(FINALIZING) > 0,
    /** What this action is sending at the moment. */
    sending: action.isPending ? action.variables : undefined,
    run: (input: Input) => !queryClient.isMutating(FINALIZING) && action.run(input),
  }
}
