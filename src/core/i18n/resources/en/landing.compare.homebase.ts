/*
 * Carries the English wording for the comparison with a scheduling and time-tracking product,
 * aimed at hourly teams whose clients book.
 */
import { section } from '../../section'

/**
 * There is no testimonial, and there are four scenarios where the other vendors have three. Code
 * that shows these texts has to accept both an absent quote and a longer list.
 */
export const vendorTexts = section('landing.compare.homebase', {
  kind: 'A scheduling and time-tracking product for hourly teams',
  heroSubtitle: 'Scheduling an hourly team whose clients also book appointments.',
  intro: [
    'Homebase is a scheduling and time-tracking product for hourly teams. Korvanta schedules and tracks time as well, in the same system that takes your clients’ bookings.',
    'Test both with a difficult day: a swap, a missed break and a forgotten clock-out.',
  ],
  scenarios: [
    'An hourly team whose clients book online',
    'Paying staff in supported regions of Canada and the United States',
    'After hiring, training and scheduling in one place',
    'A walk-in business that is shopping for shifts and a time clock only',
  ],
  conclusion:
    'Compare the two on the shift itself, then ask what else you would have to buy. Korvanta brings booking, a website and payroll with it.',
})
