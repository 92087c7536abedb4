// A swap of one employee's shift for another's: answered by the other employee, then decided by a manager.
import type { EntryChip } from '@/time/shared/timeEntryChips'
import { formatShiftDay, shiftDateOf, shiftHoursLabel } from '../my_time/shifts/myShifts'

export interface SwappedShift {
  clock_in?: string | null
  clock_out?: string | null
  timezone?: string | null
}

export interface ShiftSwapRequest {
  id: number
  status: string
  /** The shift that the requester gives away. */
  from_shift_id: number
  target_shift_id: number
  from_shift?: SwappedShift | null
  target_shift?: SwappedShift | null
  requester_name?: string
  /** Who held the target shift when the swap was asked for. */
  target_name?: string
  message?: string | null
  created_at?: string
  is_requester?: boolean
  is_target?: boolean
}

export interface SwappableShift {
  id: number
  clock_in: string
  clock_out: string
  recruiter_name: string
}

export const swapStatusTable: Record<string, EntryChip> = {
  pending: { label: 'Pending', color: 'warning' },
  peer_accepted: { label: 'Awaiting manager', color: 'info' },
  approved: { label: 'Approved', color: 'success' },
  executed: { label: 'Swapped', color: 'success' },
  denied: { label: 'Denied', color: 'error' },
  rejected: { label: 'Rejected', color: 'error' },
  cancelled: { label: 'Cancelled', color: 'default' },
}

/** "Wed, Jun 2, 12:00 – 20:00" */
export const whenOf = (shift: SwappedShift) =>
  `${formatShiftDay(shiftDateOf(shift.clock_in, shift.timezone))}, ${shiftHoursLabel(shift)}`

export const isOwnSwap = ({ is_requester }: ShiftSwapRequest) => Boolean(is_requester)

/** The colleague or a manager has yet to answer. */
export const isUndecidedSwap = ({ status }: ShiftSwapRequest) => status === 'pending' || status === 'peer_accepted'

export const canCancelSwap = ({ status, is_requester }: ShiftSwapRequest) => status === 'pending' && is_requester

export const canAnswerSwap = ({ status, is_target }: ShiftSwapRequest) => status === 'pending' && is_target
