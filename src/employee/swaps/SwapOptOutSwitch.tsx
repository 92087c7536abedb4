/*
 * Shows whether the employee's shifts are kept out of swap offers and saves a change at once;
 * while a save runs, the switch shows the value being sent, otherwise the loaded one.
 */
import { type UseQueryResult, useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { saveSwapOptOut, swapOptOutQuery } from './shiftSwapsApi'

export function SwapOptOutSwitch({ optOut }: { optOut: UseQueryResult<boolean> }) {
  const client = useQueryClient()
  const saving = useAction({
    mutationFn: saveSwapOptOut,
    // Puts the saved value straight into the cache, so that readers of swapOptOutQuery get it
    // without another request.
    onSuccess: (_, isOut) => client.setQueryData(swapOptOutQuery.queryKey, isOut),
  })
  return (
    <>
      <SwitchField
        label="Hide my shifts from swap offers"
        value={saving.isPending ? saving.variables : optOut.data}
        disabled={optOut.data === undefined}
        onChange={(isOut) => saving.run(isOut)}
      />
      <FailureAlert of={optOut} fallback="Failed to load your swap preference." onRetry={optOut.refetch} />
      <FailureAlert of={saving} fallback="Failed to save preference." words="fixed" />
    </>
  )
}
