/*
 * Words the comparison with a payroll and HR product in English, arguing from the steps that come
 * before payday.
 */
import { section } from '../../section'

/**
 * Regions stay general here, as in "a supported U.S. state", while the shared payroll topic says
 * which ones are covered. Support for one more state therefore needs no edit in these lines.
 */
export const vendorTexts = section('landing.compare.gusto', {
  kind: 'A payroll and HR product',
  heroSubtitle: 'Does your payday go wrong in the payroll, or before it?',
  intro: [
    'Gusto is a payroll and HR product. Korvanta is an operations platform in which payroll is the last step after booking, scheduling and time approval.',
    'This guide says what Korvanta covers and where it stops, and what to ask Gusto so that you compare like with like.',
  ],
  scenarios: [
    'An hourly team whose hours come from bookings and shifts',
    'Paying staff in both Canada and a supported U.S. state',
    'Shopping for U.S. payroll alone, in states that Korvanta cannot finalize',
  ],
  testimonial: { quote: 'By payday the hours are already agreed. That was always the slow part.', role: 'spa manager' },
  conclusion:
    'Check your regions first. Where Korvanta covers them, choose by whether you want scheduling and payroll in one system.',
})
