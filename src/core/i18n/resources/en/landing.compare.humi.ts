/*
 * Supplies the English wording for the comparison with an HR and payroll product for Canadian
 * employers.
 */
import { section } from '../../section'

/**
 * Unlike its siblings, this intro names the province that payroll leaves out. The shared payroll
 * topic, feature list and context block name it too, so all of them have to change together if
 * coverage does.
 */
export const vendorTexts = section('landing.compare.humi', {
  kind: 'An HR and payroll product for Canadian employers',
  heroSubtitle: 'For Canadian teams: an HR system, or one that also serves your clients?',
  intro: [
    'Humi is an HR and payroll product for Canadian employers. Korvanta is built around a service business’s day, from the client’s booking to the employee’s payslip.',
    'Korvanta does not support Québec payroll. If you employ people there, make that your first question to any vendor.',
  ],
  scenarios: [
    'A Canadian service business with appointments and shifts',
    'Employing people in Canada and in a supported U.S. state',
    'An office team that is shopping for HR software and takes no bookings',
  ],
  testimonial: {
    quote: 'Vacation pay, holiday pay and the Saturday shifts finally come from the same place.',
    role: 'clinic administrator',
  },
  conclusion:
    'If clients book your people’s time, choose a system that knows about the bookings. If they do not, compare on HR alone.',
})
