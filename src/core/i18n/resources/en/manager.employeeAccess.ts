import { section } from '../../section'

/** The cards of Employee Management with what opens from them, and the guide to access. */
export const employeeAccessTexts = section('manager.employeeAccess', {
  list: {
    what: 'employees',
    loading: 'Loading employees',
    loadFailed: 'Failed to fetch employees.',
    departmentsFailed: 'Failed to fetch departments.',
    empty: 'No employees to show.',
  },
  archived: 'Archived',
  roles: { recruiter: 'Employee', manager: 'Manager' },
  roleLine: 'Role: {{role}}',
  role: {
    label: 'Role',
    helpLabel: 'Role help',
    help: 'Employee: standard staff account (calendar, shifts, time). Manager: full admin access across payroll, scheduling, and settings.',
    failed: 'Failed to update role.',
  },
  ownAccount:
    'This is your own account. You would lose the manager’s workspace at once, and only another manager can give it back.',
  leaving: {
    title: 'Give up your own access as a manager?',
    text: 'To take visits and shifts yourself you need not change it: managers can be booked and scheduled too.',
    confirmLabel: 'Become an employee',
  },
  switches: {
    can_manage_onboarding: {
      label: 'HR onboarding access',
      helpLabel: 'HR onboarding access help',
      help: 'Full HR access: employee profiles, onboarding documents, candidate profile edits, Leave Settings, leave balance adjustments, Leave Reports, and accrual preview/posting. Does not grant payroll runs, catalog settings, or carryover apply.',
      successText: 'Onboarding access updated.',
      failureText: 'Failed to update onboarding access.',
    },
    can_manage_onboarding_limited: {
      label: 'Limited HR onboarding access',
      helpLabel: 'Limited HR onboarding access help',
      help: 'Limited HR access: HR tabs and read-only candidate profiles only. No employee profile edits, Leave Settings, Leave Reports, balance adjustments, accrual posting, or carryover apply.',
      successText: 'Limited onboarding access updated.',
      failureText: 'Failed to update onboarding access.',
    },
    can_manage_shifts: {
      label: 'Supervisor access',
      helpLabel: 'Supervisor access help',
      help: 'Supervisor access: operational scheduling, time tracking, fraud/anomaly review, swap approvals, master calendar, and leave approve/reject/cancel. No Leave Settings, Leave Reports, balance adjustments, accrual posting, or carryover apply.',
      successText: 'Supervisor access updated.',
      failureText: 'Failed to update supervisor access.',
    },
    can_collect_payments_self: {
      label: 'Collect payments (self only)',
      helpLabel: 'Collect payments access help',
      help: 'Allow this employee to collect payments for their own bookings only. This does not grant payroll, leave settings, reports, or company-wide checkout access.',
      successText: 'Payment access updated.',
      failureText: 'Failed to update payment access.',
    },
    can_manage_payroll: {
      label: 'Payroll access',
      helpLabel: 'Payroll access help',
      help: 'Payroll access: payroll runs, saved payrolls, tax forms, ROE, T4/W-2, invoices, Leave Reports, leave balance corrections, accrual posting, and carryover apply. Does not grant Leave Settings or leave approval.',
      successText: 'Payroll access updated.',
      failureText: 'Failed to update payroll access.',
    },
  },
  included: 'Included in HR onboarding access.',
  password: {
    button: 'Reset Password',
    successText: 'Temporary password sent.',
    failureText: 'Failed to reset password.',
  },
  stats: 'View Stats',
  restoring: {
    button: 'Restore',
    successText: 'Employee restored. Any bookable hours of theirs are open to clients again.',
    failureText: 'Restore failed.',
  },
  archiving: {
    button: 'Archive',
    title: 'Are you sure you want to archive this employee?',
    text: '<strong>{{name}}</strong> can then no longer sign in, not even to see payslips.',
    done: 'Employee archived.',
    failed: 'Archive failed.',
  },
  conversions: {
    loadFailed: 'Failed to load conversion requests.',
    approved:
      'Conversion approved. {{name}} has no department yet: choose one in the profile, until then no training reaches them.',
    openProfile: 'Open the profile',
    approveFailed: 'Failed to approve conversion.',
    rejected: 'Conversion rejected.',
    rejectFailed: 'Failed to reject conversion.',
    question: {
      title: 'Make {{name}} an employee?',
      text: '{{name}} has been rejected. An approval opens an account for them and e-mails them a password.',
      textWithJob:
        '{{name}} has been rejected for {{job}}. An approval opens an account for them and e-mails them a password.',
      confirmLabel: 'Approve all the same',
    },
  },
  guide: {
    title: 'Employee Access Guide',
    subtitle: 'Use this to decide which access toggles to enable for each team member.',
    closeText: 'Close guide',
    sections: [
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
    ],
  },
})
