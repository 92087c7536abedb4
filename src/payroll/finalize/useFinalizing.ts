import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'

const FINALIZING = { mutationKey: ['finalize-payroll'] }
const MAYBE_DONE = 'It may have been finalized all the same: look at the history before you try again.'

export const useIsFinalizing = () => useIsMutating(FINALIZING) > 0

/** Whose pay, and for when; nothing without both dates. */
export const runLine = ({ employee_name, start_date, end_date }: PayrollRecord) =>
  start_date && end_date && [employee_name, `${start_date} → ${end_date}`].filter(Boolean).join(', ')

interface Options<Input> extends Pick<ActionOptions<unknown, Input>, 'mutationFn' | 'successText'> {
  failureText: (error: unknown) => string
}

/** An action that finalizes. While one runs, no other can start, whichever button it belongs to. */
export function useFinalizing<Input extends { record: PayrollRecord }>({ failureText, ...options }: Options<Input>) {
  const queryClient = useQueryClient()
  const action = useAction({
    ...options,
    ...FINALIZING,
    invalidates: [allPayrollQueries],
    onError(error, { record }) {
      const isUnknown = isOutcomeUnknown(error)
      if (isUnknown) void queryClient.invalidateQueries(allPayrollQueries)
      // The run is named, since another may be on screen by now.
      const lines = [failureText(error), runLine(record), isUnknown && MAYBE_DONE]
      notify(lines.filter(Boolean).join('\n'), { variant: 'error', autoHideDuration: 10_000 })
    },
  })
  return {
    isBusy: useIsFinalizing(),
    /** What this action is sending at the moment. */
    sending: action.isPending ? action.variables : undefined,
    run: (input: Input) => !queryClient.isMutating(FINALIZING) && action.run(input),
  }
}
