/*
 * Holds an article, as static sections, on salon pay, going from irregular hours to approved time,
 * separate pay fields and regional limits.
 */
import type { BlogSection } from '../blogPosts'

/**
 * Commission has its own field for a reason: at a rate of 20, a commission of 60 entered as time
 * would appear as 3 hours that nobody worked. The regional limits repeat those in other posts and
 * have to change with them.
 */
export default [
  {
    heading: 'No two weeks are alike',
    paragraphs: [
      'A colorist stays late, a therapist covers a Sunday, and the front desk splits a shift. Salon payroll is hard because the hours keep moving.',
    ],
  },
  {
    heading: 'Start from approved time',
    paragraphs: [
      'Have everybody clock in, including those who earn mostly commission. Approve the entries during the week, while the late evening is still remembered.',
    ],
  },
  {
    heading: 'Keep the parts of pay apart',
    paragraphs: [
      'Enter commission and tips in their own fields, never as extra hours.',
      'The employee can then read the payslip, and your ledger gets each amount in its own account.',
    ],
  },
  {
    heading: 'Know your region',
    paragraphs: [
      'Korvanta finalizes payroll in Canada outside Québec and in the U.S. states without an income tax on wages. People who rent a chair may not be employees at all, so ask your accountant about them.',
    ],
  },
  {
    heading: 'Read on',
    paragraphs: ['The overview is at /payroll.'],
  },
] satisfies BlogSection[]
