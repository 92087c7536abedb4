import { SwapPanel } from './SwapPanel'
import { canAnswerSwap, isOwnSwap, type ShiftSwapRequest } from './shiftSwap'
import { mySwapsQuery } from './shiftSwapsApi'
import { SWAP_STEPS } from './swapSteps'

const TEXTS = {
  failure: 'Unable to fetch swap requests.',
  empty: 'No active swap requests.',
  emptyHistory: 'No swap history.',
}

/** A colleague waits for the answer, so this list is asked for more often than the others. */
const query = (showHistory: boolean) => ({ ...mySwapsQuery(showHistory), refetchInterval: 30_000 })

const { accept, decline, resend } = SWAP_STEPS

const stepsOf = (swap: ShiftSwapRequest) => (canAnswerSwap(swap) ? [accept, decline, resend] : [])

/** The swaps that colleagues have asked the employee for. */
export const ShiftSwapRequestsPanel = () => (
  <SwapPanel
    title="Shift-Swap Requests"
    query={query}
    texts={TEXTS}
    stepsOf={stepsOf}
    isListed={(swap) => !isOwnSwap(swap)}
  />
)
