/*
 * Holds an article, as static sections, on what happens to payroll figures after finalizing. It
 * names two routes, gives each a section, and ends by saying when to use which. The opening
 * promise of two ways out is met by the two sections after it, so a third route would need changes
 * in both places.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The event names payroll.finalized and payroll.details are typed into the prose, so the type
 * check cannot notice if they stop matching the events that are sent. The journal section goes
 * from mapping to preview to posting, which is the order a reader has to follow.
 */
export default [
  {
    heading: 'The step after payroll',
    paragraphs: [
      'Finalizing a payroll settles what each person is owed. The books still have to hear of it, and in many businesses that means somebody retyping totals.',
      'Korvanta offers two ways out of that: a journal for your ledger, and an event for everything else.',
    ],
  },
  {
    heading: 'Journals for QuickBooks and Xero',
    paragraphs: [
      'Connect your accounting system once, then choose an account for each payroll category: wages, vacation, tips, commission, the taxes withheld and net pay.',
      'The mapping status names any category that still lacks an account, and a preview shows the debits and credits before anything is posted.',
      'Departments can be mapped to classes and locations in QuickBooks, or to tracking options in Xero, so that cost reports need no second pass.',
    ],
  },
  {
    heading: 'Events for Zapier',
    paragraphs: [
      'When a payroll is finalized, Korvanta can call a hook of yours with the event payroll.finalized.',
      'The event payroll.details carries one row for each employee, with hours, gross pay, taxes and net pay. It suits a spreadsheet or a reporting tool.',
      'Give the hook a secret and its payloads are signed, so the receiver can check who sent them.',
    ],
  },
  {
    heading: 'Which one to use',
    paragraphs: [
      'Post ledgers with the built-in accounting exports: they balance, and they respect the date before which your books are locked.',
      'Use Zapier for what surrounds the ledger, such as a message to your bookkeeper or a row in a dashboard. The two work side by side.',
    ],
  },
] satisfies BlogSection[]
