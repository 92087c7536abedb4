/*
 * Holds a short blog post as three sections that go from counting copied data, through counting
 * logins, to merging the tools that share data. The list is constant, and `satisfies` checks it
 * against the section type without widening it.
 */
import type { BlogSection } from '../blogPosts'

export default [
  {
    heading: 'Count the hand-overs',
    paragraphs: [
      'List every place where somebody copies a name, an hour or an amount from one tool to another. Each is a recurring job, and a chance to be wrong.',
    ],
  },
  {
    heading: 'Count the accounts',
    paragraphs: [
      'Every new employee needs a login to each tool, and every leaver has to be removed from each. The one that is forgotten still holds your client list.',
    ],
  },
  {
    heading: 'Merge what shares data',
    paragraphs: [
      'Booking, scheduling, time and payroll describe the same people and the same hours, so they gain most from being one system. Your ledger can stay where it is and receive journals.',
    ],
  },
] satisfies BlogSection[]
