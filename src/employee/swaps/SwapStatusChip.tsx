/*
 * Turns a swap's status code into a chip, for a swap itself or for a shift that takes part in one.
 */
import { humanizeCode } from '@/core/format'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Shift } from '@/scheduling/shared/shift'
import type { EntryChip } from '@/time/shared/timeEntryChips'
import { swapStatusTable } from './shiftSwap'

/**
 * A code missing from the table still gets a label made from the code itself, but no colour of its
 * own.
 */
const chipOf = (status: string): Pick<EntryChip, 'label'> & Partial<EntryChip> =>
  swapStatusTable[status] ?? { label: humanizeCode(status) }

export const SwapStateChip = ({ status }: { status: string }) => <StatusChip {...chipOf(status)} />

/** Of a shift that is part of a swap. */
export function SwapStatusChip({ shift: { swap_status } }: { shift: Shift }) {
  if (!swap_status) return null
  const { label, color } = chipOf(swap_status)
  return (
    <span title={label}>
      <StatusChip color={color} label={`Swap: ${label}`} />
    </span>
  )
}
