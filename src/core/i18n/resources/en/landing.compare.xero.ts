/*
 * Supplies the English wording for the Xero comparison, which presents the two products as
 * partners more than rivals.
 */
import { section } from '../../section'

/**
 * The conclusion sends readers to the Xero onboarding guide, whose text sits under
 * accountingGuides in the docs page section, so renaming or dropping that guide means changing
 * this sentence too.
 */
export const vendorTexts = section('landing.compare.xero', {
  kind: 'Accounting software',
  heroSubtitle: 'Your ledger in one, your working day in the other.',
  intro: [
    'Xero is accounting software. Korvanta does not replace it: it runs bookings, shifts and payroll, and posts balanced journals to your Xero organization.',
    'Departments map to tracking options, so your reports by location keep working.',
  ],
  scenarios: [
    'Looking for booking, scheduling and payroll',
    'Looking for a ledger and financial statements',
    'A service business that wants its daily figures posted to its books',
  ],
  testimonial: {
    quote: 'I mapped the accounts once. Since then month-end has been reading instead of typing.',
    role: 'accountant',
  },
  conclusion:
    'Most service businesses need both kinds of product. The Xero onboarding guide in our documentation shows how to join them.',
})
