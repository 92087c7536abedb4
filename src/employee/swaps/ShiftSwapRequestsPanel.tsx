import { SwapPanel } from './SwapPanel'
import { canAnswerSwap, canCancelSwap, type ShiftSwapRequest } from './shiftSwap'
import { mySwapsQuery } from './shiftSwapsApi'
import { SWAP_STEPS } from './swapSteps'

const TEXTS = {
  failure: 'Unable to fetch swap requests.',
  empty: 'No active swap requests.',
  emptyHistory: 'No swap history.',
}

/** A colleague waits for the answer, so this list is asked for more often than the others. */
const query = (showHistory: boolean) => ({ ...mySwapsQuery(showHistory), refetchInterval: 30_000 })

function stepsOf(swap: ShiftSwapRequest) {
  const { accept, decline, cancel, resend } = SWAP_STEPS
  if (canAnswerSwap(swap)) return [accept, decline, resend]
  return canCancelSwap(swap) ? [cancel, resend] : []
}

/** The swaps that the employee was offered, and those that they offered. */
export const ShiftSwapRequestsPanel = () => (
  <SwapPanel title="Shift-Swap Requests" query={query} texts={TEXTS} stepsOf={stepsOf} />
)
