/*
 * Keeps the texts of the category pages in one object keyed by slug, and finds the right block for
 * an address. `BlogCategoryPage` passes the slug from the router to `blogCategoryOf` and lays out
 * whatever comes back. A slug that matches no key gets the automation block, so callers need no
 * case for a missing category. The next steps at the end are shared by the categories.
 */
import type { TopicCard } from './blogIcons'

interface BlogCategoryConfig {
  /**
   * Also goes into the badge as `${name} insights`, so 'Payroll operations' reads there as
   * 'Payroll operations insights'.
   */
  name: string
  /**
   * Two parts of one heading that read on from each other, as in 'Automation playbooks' and 'for
   * service teams'. The tuple makes a missing or a third part a type error.
   */
  title: [string, string]
  subtitle: string
  /**
   * Spread into `PageMeta` as it stands. `path` is written by hand and has to end in the entry's
   * own key, because nothing derives one from the other.
   */
  meta: { title: string; description: string; path: string }
  /**
   * Icons are given by name; `withIcons` swaps them for elements when the page renders.
   */
  highlights: TopicCard[]
  paragraphs: string[]
}

/**
 * The keys are the slugs, compared exactly and with case. `satisfies` checks each entry against
 * the interface but keeps the literal keys, so the compiler knows that `automation`, the fallback,
 * exists; renaming it fails to compile instead of yielding undefined. The lookup goes through
 * `Object.entries`, which lists own keys, so a slug such as 'constructor' finds nothing and falls
 * back, where plain indexing would return an inherited function.
 */
const blogCategoryConfigs = {
  automation: {
    name: 'Automation',
    title: ['Automation playbooks', 'for service teams'],
    subtitle: 'Keep campaigns, analytics and client messages in step with what is on the calendar.',
    meta: {
      title: 'Automation Guides | Korvanta Blog',
      description:
        'Guides to automating campaigns, analytics and accounting with Korvanta, Zapier, QuickBooks and Xero.',
      path: '/blog/category/automation',
    },
    highlights: [
      {
        title: 'Connect booking with marketing',
        description: 'Let a client’s visits decide which campaign they receive.',
        icon: 'blogMark',
      },
      {
        title: 'Surface analytics automatically',
        description: 'Read segments and churn risk from the bookings that you already take.',
        icon: 'analytics',
      },
      {
        title: 'Publish once, syndicate everywhere',
        description: 'Change a service once, and your site and your booking embed both show it.',
        icon: 'website',
      },
    ],
    paragraphs: [
      'Automation works when it starts from facts that you record anyway. A booking, a no-show or a finished shift can each set off the next step without anybody keeping a list.',
      'In Korvanta, campaigns and analytics read the same bookings as your calendar. Zapier carries events to your other tools, and the QuickBooks and Xero exports carry the money to your ledger.',
    ],
  },
  payroll: {
    name: 'Payroll operations',
    title: ['Payroll and compliance,', 'from shift to payslip'],
    subtitle: 'Practical routines for paying service teams in the United States and Canada.',
    meta: {
      title: 'Payroll Operations | Korvanta Blog',
      description: 'Guides to U.S. and Canadian payroll, year-end forms, tips and checkout tax for service businesses.',
      path: '/blog/category/payroll',
    },
    highlights: [
      {
        title: 'Federal and regional coverage',
        description: 'Know what is calculated in your province or state, and what is left to you.',
        icon: 'tax',
      },
      {
        title: 'Scheduling → payroll handoff',
        description: 'Approve time during the week, and begin payday with agreed hours.',
        icon: 'payroll',
      },
      {
        title: 'Card-on-file and tax tips',
        description: 'Keep deposits, tips, refunds and sales tax apart from the first charge.',
        icon: 'website',
      },
    ],
    paragraphs: [
      'Korvanta prepares payroll for Canada outside Québec and for the U.S. states without an income tax on wages, with Records of Employment, T4 slips and W-2 forms.',
      'The money that comes in needs the same care. With automatic tax at checkout, and deposits, tips, refunds and card-on-file charges recorded on the booking, there is less to reconcile at month-end.',
    ],
  },
} satisfies Record<string, BlogCategoryConfig>

/** Any other address under the categories shows the automation page. */
export const blogCategoryOf = (slug?: string): BlogCategoryConfig =>
  Object.entries(blogCategoryConfigs).find(([key]) => key === slug)?.[1] ?? blogCategoryConfigs.automation

/**
 * Shown in this order under each category. `to` doubles as the React key of its card, so two steps
 * must not share an address.
 */
export const blogNextSteps = [
  {
    label: 'Review pricing',
    description: 'See which plan brings the marketing, payroll and automation features.',
    to: '/pricing',
  },
  {
    label: 'Dive into payroll tools',
    description: 'See how T4 slips, Records of Employment and W-2 forms are prepared.',
    to: '/payroll/tools/t4',
  },
  {
    label: 'Read the product docs',
    description: 'Follow step-by-step guides to scheduling, marketing and payroll.',
    to: '/docs',
  },
  {
    label: 'Create your account',
    description: 'Start free, and connect your booking, website and payroll.',
    to: '/register',
  },
]
