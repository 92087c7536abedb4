/*
 * Supplies the English wording for the page that compares Korvanta with Vagaro, registered through
 * section under a dotted key.
 */
import { section } from '../../section'

/**
 * Scenarios hold only the reader's need, with no verdict beside it: the first two lean to
 * Korvanta, the third to Vagaro. Keep that order when rewording. Apostrophes are typographic
 * because a straight one would end the single-quoted string.
 */
export const vendorTexts = section('landing.compare.vagaro', {
  kind: 'Booking software for salons, spas and fitness businesses',
  heroSubtitle: 'Choosing software for a salon or spa that has a team to schedule and pay.',
  intro: [
    'Vagaro is booking software for salons, spas and fitness businesses. Korvanta also begins with a booking, and follows it to the shift, the time entry and the payslip.',
    'Below is what Korvanta does, beside the questions worth putting to Vagaro. Bring one real week, with its swaps and tips, to both demos.',
  ],
  scenarios: [
    'A salon with hourly staff, tips and commission to pay',
    'A spa that wants its website, bookings and shifts in one system',
    'Looking for a product made for your trade alone, and satisfied with Vagaro’s answers',
  ],
  testimonial: {
    quote:
      'I used to copy the week from the appointment book into a spreadsheet. Now I approve the hours and read the preview.',
    role: 'salon owner',
  },
  conclusion:
    'If your work ends when the client has paid, compare the two on booking alone. If it goes on to shifts and payroll, try that whole road in each.',
})
