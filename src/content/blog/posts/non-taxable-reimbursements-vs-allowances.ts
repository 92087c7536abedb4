/*
 * Holds an article, as static sections, that defines two kinds of payment and then shows how
 * payroll treats each.
 */
import type { BlogSection } from '../blogPosts'

/**
 * With wages of 1,000, a taxable extra of 100 makes gross pay 1,100 and deductions apply to all of
 * it. A reimbursement of 100 leaves gross pay at 1,000 and adds 100 after the deductions.
 */
export default [
  {
    heading: 'A reimbursement repays a receipt',
    paragraphs: [
      'The employee bought something for the business and gets that amount back. It is generally not treated as income.',
    ],
  },
  {
    heading: 'An allowance is paid regardless',
    paragraphs: [
      'A fixed monthly amount for a phone or for travel is paid whatever was spent. It is often taxable, with exceptions that differ by country.',
    ],
  },
  {
    heading: 'How Korvanta treats them',
    paragraphs: [
      'Taxable extras are added to gross pay before deductions. A non-taxable reimbursement is added after them, so it raises net pay and leaves the taxes alone.',
    ],
  },
  {
    heading: 'Keep the paper',
    paragraphs: [
      'Store the receipt for every reimbursement. If you are unsure which kind a payment is, ask your accountant before you finalize.',
    ],
  },
  {
    heading: 'Links',
    paragraphs: ['See /payroll and /docs#payroll-coverage.'],
  },
] satisfies BlogSection[]
