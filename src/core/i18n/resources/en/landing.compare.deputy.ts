/*
 * Gives the comparison with a workforce management product its own English wording, while topics,
 * features and table headers come from the shared comparison texts.
 */
import { section } from '../../section'

/**
 * What is said here of breaks, approved time and payroll also stands in the shared topics and
 * differentiators, so a change in the product has to reach both places.
 */
export const vendorTexts = section('landing.compare.deputy', {
  kind: 'A workforce management product for shift work',
  heroSubtitle: 'Workforce management alone, or together with your clients’ bookings?',
  intro: [
    'Deputy is a workforce management product for shift work. Korvanta plans shifts, enforces break rules and approves time, and joins them to bookings and payroll.',
    'Labor rules differ by place. Ask any vendor, us included, exactly which of yours it checks and which remain your job.',
  ],
  scenarios: [
    'A service business that staffs to its bookings',
    'Keen to go from break rules to payslips in one system',
    'Shopping for workforce management only, with payroll settled elsewhere',
  ],
  testimonial: {
    quote: 'I see a missed break the same afternoon now, while I can still ask what happened.',
    role: 'floor supervisor',
  },
  conclusion:
    'Choose by what surrounds your shifts. Where they begin with a booking and end in a payroll that we cover, Korvanta holds the whole of it.',
})
