/*
 * Supplies the English wording for the comparison with accounting software, which is presented as
 * a companion to the product more than a replacement.
 */
import { section } from '../../section'

/**
 * The statement that the product keeps no ledger carries the whole argument, from subtitle to
 * conclusion. The shared differentiator about the ledger says the same, so the two must stay in
 * agreement.
 */
export const vendorTexts = section('landing.compare.quickbooks', {
  kind: 'Accounting software',
  heroSubtitle: 'One keeps the books. The other runs the day that the books describe.',
  intro: [
    'QuickBooks is accounting software. Korvanta keeps no ledger: it runs bookings, shifts, time and payroll, and posts the results to QuickBooks Online as journals.',
    'So the question is which work belongs where. The tables show Korvanta’s part, and what to ask about the rest.',
  ],
  scenarios: [
    'Running appointments and shifts from spreadsheets beside your ledger',
    'Retyping payroll and revenue totals into your books',
    'Looking for a ledger and financial statements',
  ],
  testimonial: {
    quote: 'Our bookkeeper kept her ledger. She just stopped asking me what each deposit was made of.',
    role: 'studio manager',
  },
  conclusion:
    'Keep your accounts in accounting software. Add Korvanta when the work before the ledger is what takes your time.',
})
