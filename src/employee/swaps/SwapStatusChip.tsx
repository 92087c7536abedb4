import { StatusChip } from '@/core/ui/StatusChip'
import type { Shift } from '@/scheduling/shared/shift'
import { swapStatusTable } from './shiftSwap'

export function SwapStatusChip({ shift: { swap_status } }: { shift: Shift }) {
  if (!swap_status) return null
  const { label = swap_status, color } = swapStatusTable[swap_status] ?? {}
  return (
    <span title={label}>
      <StatusChip color={color} label={`Swap: ${label}`} />
    </span>
  )
}
