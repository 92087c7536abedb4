/*
 * Draws the buttons for the steps open to a swap and runs the chosen one through a single shared
 * action. The step object supplies the request, any question beforehand and the texts. A status
 * that comes back is written into the cached swap lists, which changes the swap in place without a
 * refetch.
 */
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { saySuccess } from '../frame/messages'
import { allMyShiftQueries } from '../my_time/shifts/myShiftsApi'
import type { ShiftSwapRequest } from './shiftSwap'
import { allSwapQueries, storedSwap } from './shiftSwapsApi'
import type { SwapStep } from './swapSteps'

interface Props {
  swap: ShiftSwapRequest
  steps: readonly SwapStep[]
  /** Loads the lists anew after a step. Without it the swap stays in sight, with its new status, until the next load. */
  reloads?: boolean
}

export function SwapButtons({ swap, steps, reloads }: Props) {
  const client = useQueryClient()
  const action = useAction({
    mutationFn: (step: SwapStep) => step.send(swap.id),
    questionBefore: async (step) => step.questionBefore?.(swap, client),
    // Tells from the stored swap whether the step has already taken effect. A step without
    // `leadsTo` cannot be recognized this way and gives `null` without a lookup.
    async findDone({ leadsTo }) {
      const status = leadsTo && (await storedSwap(swap.id))?.status
      return status && leadsTo.includes(status) ? status : null
    },
    invalidates: reloads ? [allMyShiftQueries, allSwapQueries] : [allMyShiftQueries],
    once: true,
    onSuccess(status, step) {
      saySuccess(step.successText)
      // Patches each cached swap list, since the same swap may stand in several. A list with no
      // data yet stays `undefined`, and new objects are made because cached data must not be
      // mutated.
      if (status)
        client.setQueriesData<ShiftSwapRequest[]>(allSwapQueries, (swaps) =>
          swaps?.map((listed) => (listed.id === swap.id ? { ...listed, status } : listed)),
        )
    },
  })
  // Must stay below the hooks: the steps can become empty when the status changes, and React needs
  // the same hooks on every render.
  if (!steps.length) return null

  // A step that leaves the status as it is may be taken again.
  const take = (step: SwapStep) => action.run(step, { onSuccess: (status) => status || action.reset() })

  // All buttons are disabled while a step runs, but only the pressed one shows as loading. It is
  // found by identity, so `steps` must hold the same step objects from one render to the next.
  return (
    <>
      <Row>
        {steps.map((step) => (
          <Button
            key={step.label}
            {...step.look}
            disabled={action.isPending}
            loading={action.isPending && action.variables === step}
            onClick={() => take(step)}
          >
            {step.label}
          </Button>
        ))}
      </Row>
      <FailureAlert of={action} fallback={action.variables?.failureText ?? ''} />
    </>
  )
}
