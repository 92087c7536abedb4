import type { StaffAccessFlags } from '@/core/session/useCurrentUser'

type Flag = Exclude<keyof StaffAccessFlags, 'is_manager'>

export interface AccessSwitch {
  flag: Flag
  label: string
  /** The name of its question mark, where that is not the label and "help". */
  helpLabel?: string
  help: string
  /** The flag that switching this one on switches off. */
  excludes?: Flag
  /** The flag under which this one cannot be switched. */
  disabledBy?: Flag
  successText: string
  failureText: string
}

export const roleHelp =
  'Employee: standard staff account (calendar, shifts, time). Manager: full admin access across payroll, scheduling, and settings.'

export const accessSwitches: AccessSwitch[] = [
  {
    flag: 'can_manage_onboarding',
    label: 'HR onboarding access',
    help: 'Full HR access: employee profiles, onboarding documents, candidate profile edits, Leave Settings, leave balance adjustments, Leave Reports, and accrual preview/posting. Does not grant payroll runs, catalog settings, or carryover apply.',
    excludes: 'can_manage_onboarding_limited',
    successText: 'Onboarding access updated.',
    failureText: 'Failed to update onboarding access.',
  },
  {
    flag: 'can_manage_onboarding_limited',
    label: 'Limited HR onboarding access',
    help: 'Limited HR access: HR tabs and read-only candidate profiles only. No employee profile edits, Leave Settings, Leave Reports, balance adjustments, accrual posting, or carryover apply.',
    excludes: 'can_manage_onboarding',
    disabledBy: 'can_manage_onboarding',
    successText: 'Limited onboarding access updated.',
    failureText: 'Failed to update onboarding access.',
  },
  {
    flag: 'can_manage_shifts',
    label: 'Supervisor access',
    help: 'Supervisor access: operational scheduling, time tracking, fraud/anomaly review, swap approvals, master calendar, and leave approve/reject/cancel. No Leave Settings, Leave Reports, balance adjustments, accrual posting, or carryover apply.',
    successText: 'Supervisor access updated.',
    failureText: 'Failed to update supervisor access.',
  },
  {
    flag: 'can_collect_payments_self',
    label: 'Collect payments (self only)',
    helpLabel: 'Collect payments access help',
    help: 'Allow this employee to collect payments for their own bookings only. This does not grant payroll, leave settings, reports, or company-wide checkout access.',
    successText: 'Payment access updated.',
    failureText: 'Failed to update payment access.',
  },
  {
    flag: 'can_manage_payroll',
    label: 'Payroll access',
    help: 'Payroll access: payroll runs, saved payrolls, tax forms, ROE, T4/W-2, invoices, Leave Reports, leave balance corrections, accrual posting, and carryover apply. Does not grant Leave Settings or leave approval.',
    successText: 'Payroll access updated.',
    failureText: 'Failed to update payroll access.',
  },
]

/** What a switch changes, on the card and in the request. */
export const accessChange = ({ flag, excludes }: AccessSwitch, isOn: boolean): Partial<StaffAccessFlags> => ({
  [flag]: isOn,
  ...(isOn && excludes && { [excludes]: false }),
})
