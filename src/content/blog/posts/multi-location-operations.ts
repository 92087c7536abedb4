/*
 * Holds a short article, as static sections, on running several locations under one set of rules.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The first section equates a location with a department. The last one depends on that when it
 * says that the same departments sort costs in the ledger, so a change to one needs a change to
 * the other.
 */
export default [
  {
    heading: 'Give each location its place',
    paragraphs: [
      'In Korvanta a location is a department. Employees, services and bookings belong to one, and most manager screens can be filtered by it.',
    ],
  },
  {
    heading: 'Keep the rules the same',
    paragraphs: [
      'Use the same shift templates, break rules and approval routine everywhere. Staff can then cover for each other, and a difference in the figures means something.',
    ],
  },
  {
    heading: 'Look at the whole, then the part',
    paragraphs: [
      'Begin the week with every location in view, and narrow to the one that is short of people. At payday the same departments sort your costs in QuickBooks or Xero.',
    ],
  },
] satisfies BlogSection[]
