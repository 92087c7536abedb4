import type { StaffAccessFlags } from '@/core/session/useCurrentUser'

type Flag = Exclude<keyof StaffAccessFlags, 'is_manager'>

export interface AccessSwitch {
  flag: Flag
  /** The flag that switching this one on switches off. */
  excludes?: Flag
  /** The flag under which this one cannot be switched. */
  disabledBy?: Flag
}

export const accessSwitches: AccessSwitch[] = [
  { flag: 'can_manage_onboarding', excludes: 'can_manage_onboarding_limited' },
  {
    flag: 'can_manage_onboarding_limited',
    excludes: 'can_manage_onboarding',
    disabledBy: 'can_manage_onboarding',
  },
  { flag: 'can_manage_shifts' },
  { flag: 'can_collect_payments_self' },
  { flag: 'can_manage_payroll' },
]

/** What a switch changes, on the card and in the request. */
export const accessChange = ({ flag, excludes }: AccessSwitch, isOn: boolean): Partial<StaffAccessFlags> => ({
  [flag]: isOn,
  ...(isOn && excludes && { [excludes]: false }),
})
