import { SwapPanel } from './SwapPanel'
import type { ShiftSwapRequest } from './shiftSwap'
import { swapsToDecideQuery } from './shiftSwapsApi'
import { SWAP_STEPS } from './swapSteps'

const TEXTS = {
  failure: 'Unable to fetch shift-swap requests.',
  empty: 'No swaps awaiting manager decision.',
  emptyHistory: 'No shift-swap history.',
}

const stepsOf = ({ status }: ShiftSwapRequest) =>
  status === 'peer_accepted' ? [SWAP_STEPS.approve, SWAP_STEPS.deny, SWAP_STEPS.resend] : []

/** The swaps that two employees have agreed on, for a manager to decide. */
export const ShiftSwapApprovalsPanel = () => (
  <SwapPanel title="Shift-Swap Approvals" query={swapsToDecideQuery} texts={TEXTS} stepsOf={stepsOf} />
)
