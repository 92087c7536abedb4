/*
 * Holds a short article, as static sections, on keeping amounts separate so that bookkeeping needs
 * no untangling later.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The middle section answers the mixed deposits and payments of the first. Its "- " entries
 * explain the phrase "the export can say so:", so that line has to stay directly above them.
 */
export default [
  {
    heading: 'Where cleanup comes from',
    paragraphs: [
      'A deposit in the bank mixes service revenue, product sales, tax and tips. A payroll payment hides wages, vacation pay and withholdings.',
      "Taking those apart again is much of a bookkeeper's month-end.",
    ],
  },
  {
    heading: 'Keep them apart from the start',
    paragraphs: [
      'Korvanta knows what each amount is, so the export can say so:',
      '- Every payroll and revenue category has an account of your choice.',
      '- Departments map to classes and locations, or to tracking options.',
      '- A lock date keeps exports out of periods that you have closed.',
    ],
  },
  {
    heading: 'Check the first one',
    paragraphs: [
      'Preview a payroll journal with your accountant before you post it. Once the mapping is right, later periods follow it.',
    ],
  },
] satisfies BlogSection[]
