/*
 * Supplies the English wording for the page that compares Korvanta with When I Work.
 */
import { section } from '../../section'

/**
 * No testimonial is given here, unlike the Vagaro and Xero texts, so code that shows these objects
 * has to allow for its absence.
 */
export const vendorTexts = section('landing.compare.when-i-work', {
  kind: 'An employee scheduling product',
  heroSubtitle: 'A schedule is the start. What should happen to it next?',
  intro: [
    'When I Work is an employee scheduling product. In Korvanta the schedule is one part of a system that also holds bookings, leave and payroll.',
    'Ask how a published shift becomes a paid hour, and count the steps that somebody does by hand.',
  ],
  scenarios: [
    'Planning shifts around client appointments',
    'Keen to pay approved hours without an export',
    'Shopping for staff scheduling alone',
  ],
  conclusion:
    'If scheduling is your only gap, compare on scheduling. If it is one of several, a single system saves the hand-overs.',
})
