import type { OfTenant } from '../core/store'

export interface StoredSwap extends OfTenant {
  status: 'pending' | 'peer_accepted' | 'denied' | 'cancelled' | 'executed'
  from_shift_id: number
  target_shift_id: number
  /** The two employees, as they held the shifts when the swap was asked for. */
  requester_id: number
  target_id: number
  message: string
  created_at: string
}

declare module '../core/store' {
  interface Tables {
    shift_swaps: StoredSwap
  }
}

declare module '../business/staff' {
  interface StaffMember {
    /** Their shifts are not offered to colleagues who want to swap. */
    swap_opt_out?: boolean
  }
}

export const isUndecided = ({ status }: StoredSwap) => status === 'pending' || status === 'peer_accepted'

export const concerns = (swap: StoredSwap, shiftId: number) =>
  swap.from_shift_id === shiftId || swap.target_shift_id === shiftId

/** The status of a shift's latest swap that is under way or carried out. */
export const swapStatusOf = (swaps: StoredSwap[], shiftId: number) =>
  swaps.findLast((swap) => concerns(swap, shiftId) && (isUndecided(swap) || swap.status === 'executed'))?.status
