/*
 * Words the comparison with a payroll product tied to accounting software in English, asking
 * whether payroll belongs beside the ledger or the schedule.
 */
import { section } from '../../section'

/**
 * Its key begins with the whole key of the comparison for the accounting software itself, so a
 * lookup by prefix would confuse the two; compare full keys.
 */
export const vendorTexts = section('landing.compare.quickbooks-payroll', {
  kind: 'A payroll product that accompanies accounting software',
  heroSubtitle: 'Should payroll sit beside your ledger, or beside your schedule?',
  intro: [
    'QuickBooks Payroll is a payroll product that accompanies accounting software. Korvanta puts payroll beside the shifts that it pays for, and sends the journal to QuickBooks Online.',
    'Your books can stay where they are in either case. What differs is the road that the hours take.',
  ],
  scenarios: [
    'Paying hours that change with every week’s bookings',
    'Keen to keep QuickBooks Online for the books and stop retyping hours',
    'Paying fixed salaries, and want payroll from your accounting vendor',
  ],
  testimonial: { quote: 'The journal arrives split by department, and I never typed an hour.', role: 'bookkeeper' },
  conclusion: 'Put payroll next to whatever changes most. In a shift-based business that is usually the schedule.',
})
