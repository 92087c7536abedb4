import { SwapPanel } from './SwapPanel'
import { canAnswerSwap, type ShiftSwapRequest } from './shiftSwap'
import { incomingSwapsQuery } from './shiftSwapsApi'
import { SWAP_STEPS } from './swapSteps'

const TEXTS = {
  failure: 'Unable to fetch swap requests.',
  empty: 'No active swap requests.',
  emptyHistory: 'No swap history.',
}

const { accept, decline, resend } = SWAP_STEPS

const stepsOf = (swap: ShiftSwapRequest) => (canAnswerSwap(swap) ? [accept, decline, resend] : [])

/** The swaps that colleagues have asked the employee for. A manager's answer also holds those between others. */
export const ShiftSwapRequestsPanel = () => (
  <SwapPanel
    title="Shift-Swap Requests"
    query={incomingSwapsQuery}
    texts={TEXTS}
    stepsOf={stepsOf}
    isListed={({ is_target }) => Boolean(is_target)}
  />
)
