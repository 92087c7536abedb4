// What the signed-in user may see and do on the leave page.
import { type StaffAccessFlags, useCurrentUser } from '@/core/session/useCurrentUser'
import { localStore } from '@/core/storage'

function leaveRightsOf(access: Partial<StaffAccessFlags>, storedRole?: string | null) {
  const manager = Boolean(access.is_manager) || storedRole?.toLowerCase() === 'manager'
  const hr = Boolean(access.can_manage_onboarding)
  const payroll = Boolean(access.can_manage_payroll)
  const shifts = Boolean(access.can_manage_shifts)
  return {
    canSeeSettings: manager || hr,
    canSeeReports: manager || hr || payroll,
    canAdjustBalances: manager || hr || payroll,
    canApplyCarryover: manager || payroll,
    canOpenPayroll: manager || payroll,
    canSetHours: manager,
    /** Whoever has payroll access alone reads requests, but decides none. */
    canDecide: manager || hr || shifts || !payroll,
    canSeeVisits: manager || shifts,
  }
}

export type LeaveRights = ReturnType<typeof leaveRightsOf>

export const useLeaveRights = (): LeaveRights => leaveRightsOf(useCurrentUser().access, localStore.get('role'))
