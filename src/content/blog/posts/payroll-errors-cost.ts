/*
 * Holds a short article, as static sections, on the price of payroll errors, their origin and
 * their prevention.
 */
import type { BlogSection } from '../blogPosts'

/**
 * Two counts are written into the text. The three bills are finding the error, correcting it and
 * lost trust; the three steps are reviewing entries, paying approved time and reading the preview.
 */
export default [
  {
    heading: 'Three bills for one mistake',
    paragraphs: [
      'Somebody has to find the error, somebody has to correct the payslip and the books, and an employee begins to check every payslip from then on. The last of these takes longest to pay off.',
    ],
  },
  {
    heading: 'Where errors begin',
    paragraphs: [
      'Few begin in the arithmetic. They begin with a forgotten clock-out, a swap that nobody recorded, or a total typed from one screen into another.',
    ],
  },
  {
    heading: 'How to prevent them',
    paragraphs: [
      'Review time entries during the week, pay only approved time, and read the preview before you finalize. Korvanta keeps those three steps on one record, so nothing is retyped between them.',
    ],
  },
] satisfies BlogSection[]
