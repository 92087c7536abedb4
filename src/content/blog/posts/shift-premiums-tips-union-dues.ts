/*
 * Holds the text of one blog post as a list of sections, each a heading with one or more
 * paragraphs. It does no work of its own: the type import is erased at build time, so only the
 * array is left at run time.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The array order is the reading order. `satisfies` checks the shape but keeps the inferred type.
 * Routes named in a paragraph are plain text, so a renamed route must be changed here by hand.
 */
export default [
  {
    heading: 'Why they need their own lines',
    paragraphs: ['An amount that is folded into wages cannot be explained later, to the employee or to an auditor.'],
  },
  {
    heading: 'Shift premiums',
    paragraphs: [
      'A premium for nights or weekends is entered as an earning of its own. It is taxable, and counts toward gross pay.',
    ],
  },
  {
    heading: 'Tips',
    paragraphs: [
      'Tips that are paid through payroll have their own field, and their own account in the accounting export.',
      'How tips must be reported depends on the country and on who controls them. Ask your accountant.',
    ],
  },
  {
    heading: 'Union dues',
    paragraphs: ['Dues are a flat deduction from each payroll. In Canada they are carried to the T4 slip.'],
  },
  {
    heading: 'Garnishments',
    paragraphs: [
      'A garnishment is a flat deduction too. Korvanta does not interpret the order, work out its limits or send the money on: those remain your job.',
    ],
  },
  {
    heading: 'Read on',
    paragraphs: ['See /payroll for the overview and /docs#payroll-coverage for the limits.'],
  },
] satisfies BlogSection[]
