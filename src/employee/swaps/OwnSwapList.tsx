/*
 * Shows the employee's own swap requests as cards with number, status and shifts, or a hint on how
 * to ask when there are none.
 */
import { EmptyState } from '@/core/ui/EmptyState'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { RecordCard } from '../frame/RecordCard'
import { SwapButtons } from './SwapButtons'
import { SwapShifts } from './SwapShifts'
import { SwapStateChip } from './SwapStatusChip'
import { canCancelSwap, type ShiftSwapRequest } from './shiftSwap'
import { SWAP_STEPS } from './swapSteps'

/** The swaps that the employee has asked for. */
export function OwnSwapList({ swaps }: { swaps: readonly ShiftSwapRequest[] }) {
  if (!swaps.length)
    return <EmptyState title="No swap requests yet.">“Request Swap” on one of your shifts asks a colleague.</EmptyState>
  // A swap that can no longer be cancelled gets an empty list of steps, for which `SwapButtons`
  // draws nothing; the card itself stays. `reloads` makes a step refetch the swap lists as well as
  // the shifts.
  return swaps.map((swap) => (
    <RecordCard key={swap.id} aria-label={`Swap #${swap.id}`}>
      <Row justify="between">
        <Muted>#{swap.id}</Muted>
        <SwapStateChip status={swap.status} />
      </Row>
      <SwapShifts swap={swap} />
      <SwapButtons reloads swap={swap} steps={canCancelSwap(swap) ? [SWAP_STEPS.cancelOwn, SWAP_STEPS.resend] : []} />
    </RecordCard>
  ))
}
