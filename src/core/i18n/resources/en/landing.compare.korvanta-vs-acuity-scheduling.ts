/*
 * Words the comparison with appointment scheduling software in English, addressed to practices
 * that grow from one person into a team.
 */
import { section } from '../../section'

/**
 * The key takes the long "vs" form, where the other vendors use the bare product name. A key built
 * from the product name alone would not match it.
 */
export const vendorTexts = section('landing.compare.korvanta-vs-acuity-scheduling', {
  kind: 'Online appointment scheduling software',
  heroSubtitle: 'From a calendar that clients can book to a business that employs people.',
  intro: [
    'Acuity Scheduling is online appointment scheduling software. Korvanta offers online booking together with the shifts, time tracking and payroll of the people who are booked.',
    'The more staff you have, the more that second half matters.',
  ],
  scenarios: [
    'Employing providers who work shifts and earn tips',
    'After a website, a shop and campaigns beside your bookings',
    'Working alone, and shopping for an appointment calendar only',
  ],
  conclusion:
    'A solo practice may need no more than a calendar. Once you have a team, try Korvanta with one real week.',
})
