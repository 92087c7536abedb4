/*
 * Supplies the English wording for the comparison with a second payroll and HR provider, and
 * allows that a team may keep both.
 */
import { section } from '../../section'

/**
 * The intro has three paragraphs where the other vendors have two. The scenario that suits the
 * other provider stands second, not last, so a scenario's position does not tell whom it favors.
 */
export const vendorTexts = section('landing.compare.paychex', {
  kind: 'A provider of payroll and HR services',
  heroSubtitle: 'A payroll provider and an operations platform answer different needs, and some teams have both.',
  intro: [
    'Paychex provides payroll and HR services. Korvanta runs the bookings, shifts and time approvals that come before a payroll, and can prepare the payroll in the regions that it supports.',
    'Begin by listing what you want done for you, and what you want to do yourselves.',
    'Then put the questions in the tables to Paychex. Its own answers are the only ones worth relying on.',
  ],
  scenarios: [
    'A shift-based team in supported regions that runs its own payroll',
    'Looking for payroll and HR as a service',
    'Content with your payroll provider, but not with how hours reach it',
  ],
  testimonial: {
    quote: 'We kept our payroll provider and fixed the part before it. The hours we send are approved now.',
    role: 'agency owner',
  },
  conclusion: 'You need not replace a payroll service to improve your scheduling. Start where the errors start.',
})
