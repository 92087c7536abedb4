/*
 * Words the comparison with a payments company's appointment software in English, starting from
 * what a team needs after the client has paid.
 */
import { section } from '../../section'

/**
 * The exported name is the same in each vendor's module, so an importer tells them apart by path,
 * and gathering several in one module requires renaming them.
 */
export const vendorTexts = section('landing.compare.square-appointments', {
  kind: 'Appointment software from a payments company',
  heroSubtitle: 'What do you need once the appointment has been paid for?',
  intro: [
    'Square Appointments is appointment software from a payments company. Korvanta takes bookings and card payments too, through Stripe, and goes on to shifts, time and payroll.',
    'Ask for the price of everything that you would use, card fees included, and compare the totals.',
  ],
  scenarios: [
    'Growing from a few providers into a team with shifts',
    'After a full website, bookings and payroll in one account',
    'Already taking payments with Square, and want appointments from the same vendor',
  ],
  testimonial: {
    quote: 'Hiring our fifth person was when the calendar alone stopped being enough.',
    role: 'barbershop owner',
  },
  conclusion:
    'Choose for the team that you will have next year. Korvanta earns its place when there are shifts to plan and people to pay.',
})
