/*
 * Holds the wording of a guide that helps a manager choose access toggles for a team member. The
 * sections are typed with the shape that the help drawer's module declares, and the exported
 * object puts the title, subtitle and close label around them. It is plain data: nothing here
 * grants or checks a right, so an edit changes what managers read and not what employees may do.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The toggles are explained before "Common setups" combines them, so the order of the sections
 * matters to a reader. Toggle names recur as plain text: "HR onboarding access" stands under
 * "Access toggles", "Availability & slots" and "Common setups", and a new name has to be entered
 * in each of them.
 */
const sections: GuideSection[] = [
  {
    title: 'Quick summary',
    points: [
      'Managers have full access to payroll, scheduling, settings, and the service catalog.',
      'Employees are limited by the toggles you enable below.',
      'Full HR, Supervisor, and Payroll access are intentionally separate so companies can split HR policy, operational approval, and accounting work.',
    ],
  },
  {
    title: 'Role basics',
    points: [
      'Employee: core staff tools (schedule, bookings, time clock).',
      'Manager: full admin access across settings, payroll, and catalog.',
    ],
  },
  {
    title: 'Access toggles',
    points: [
      'HR onboarding access: full HR tools, employee/profile edits, Leave Settings, leave balance adjustments, Leave Reports, and accrual preview/posting. It does not grant payroll runs or carryover apply.',
      'Limited HR onboarding: HR tabs and read-only candidate profiles only. No employee profile edits, leave admin, reports, balances, accruals, or carryover.',
      'Supervisor access: operational shift/time tools and leave approve/reject/cancel. No Leave Settings, Leave Reports, balance adjustments, accrual posting, or carryover apply.',
      "Collect payments (self only): allows booking checkout for the employee's own clients.",
      'Payroll access: payroll runs, tax forms, ROE, T4/W-2, invoices, Leave Reports, leave balance corrections, accrual posting, and carryover apply. It does not grant Leave Settings or leave approval.',
    ],
  },
  {
    title: 'Availability & slots',
    points: [
      'Employees can edit their own availability only when HR onboarding access is enabled and workspace settings allow it.',
      'Team availability views and assigning slots for other employees require manager access.',
    ],
  },
  {
    title: 'Common setups',
    points: [
      'HR coordinator: Employee + HR onboarding access.',
      'Team lead: Employee + Supervisor access.',
      'Payroll admin: Employee + Payroll access.',
      'HR/payroll hybrid: Employee + HR onboarding access + Payroll access.',
    ],
  },
]

export const employeeAccessGuideText = {
  title: 'Employee Access Guide',
  subtitle: 'Use this to decide which access toggles to enable for each team member.',
  sections,
  closeText: 'Close guide',
}
