import Typography from '@mui/material/Typography'
import { EmptyState } from '@/core/ui/EmptyState'
import { Row } from '@/core/ui/layout/Row'
import { RecordCard } from '../frame/RecordCard'
import { SwapButtons } from './SwapButtons'
import { canCancelSwap, type ShiftSwapRequest } from './shiftSwap'
import { SWAP_STEPS } from './swapSteps'

/** The employee's swaps, one line each. */
export function OwnSwapList({ swaps }: { swaps: readonly ShiftSwapRequest[] }) {
  if (!swaps.length) return <EmptyState>No swap requests yet.</EmptyState>
  return swaps.map((swap) => (
    <RecordCard key={swap.id} sx={{ py: 0.5 }}>
      <Row justify="between" sx={{ minHeight: 40 }}>
        <Typography variant="body2">
          #{swap.id} → Shift&nbsp;{swap.target_shift_id} ({swap.status})
        </Typography>
        <SwapButtons reloads swapId={swap.id} steps={canCancelSwap(swap) ? [SWAP_STEPS.cancelOwn] : []} />
      </Row>
    </RecordCard>
  ))
}
