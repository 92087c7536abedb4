import { section } from '../../section'

/** What stands around the views of the manager's workspace, and its first page on a phone. */
export const workspaceTexts = section('manager.workspace', {
  menu: 'Menu',
  menuLabel: 'Workspace menu',
  navigation: 'manager navigation',
  collapse: 'Collapse menu',
  expand: 'Expand menu',
  /** By the names that the menu's entries have in `manager.menu`. */
  tooltips: {
    employeeManagement: 'Employee Management: team roster, profiles, roles, and access.',
    advancedPayroll: 'Payroll tools: payroll runs, taxes, ROE, T4/W2, and invoices.',
    websitePages: 'Website & Pages: site builder, pages, SEO, and publish.',
  },
  loading: 'Loading your workspace',
  dashboard: 'Manager Dashboard',
  gettingStarted: 'Getting started',
  access: {
    loading: 'Loading your access rights',
    loadFailed: 'Could not load your access rights.',
    none: 'Your account has no access to this page.',
    askManager: 'If you need it for your work, ask a manager to give you access.',
    ownPages: 'Go to your own pages',
  },
  home: {
    greetings: { morning: 'Good morning', afternoon: 'Good afternoon', evening: 'Good evening' },
    nameless: 'Manager',
    title: 'Manager Home',
    employeeView: 'Employee View',
    shortcuts: {
      shifts: { label: 'Shifts Today', value: 'Open' },
      checkedIn: { label: 'Checked In', value: 'View' },
      leaves: { label: 'Pending Leaves', value: 'Review' },
      swaps: { label: 'Open Swaps', value: 'View' },
    },
    quickActions: 'Quick actions',
    more: 'More',
    employees: 'Employees',
  },
})
