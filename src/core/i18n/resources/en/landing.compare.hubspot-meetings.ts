/*
 * Words the comparison with a meeting scheduler in English, built on the difference between
 * booking a call and booking a paid service.
 */
import { section } from '../../section'

/**
 * The last part of the key contains a hyphen, so as a property name it needs quotes or brackets.
 * No testimonial is given here.
 */
export const vendorTexts = section('landing.compare.hubspot-meetings', {
  kind: 'A meeting scheduler that belongs to a CRM',
  heroSubtitle: 'Are people booking a conversation, or a service?',
  intro: [
    'HubSpot Meetings is a meeting scheduler that belongs to a CRM. Korvanta books services, which have a price, a provider and sometimes a room or a number of seats.',
    'Each provider in Korvanta has a meeting link too, but the product is built for the paid visit and the staff behind it.',
  ],
  scenarios: [
    'Selling appointments, classes or packages',
    'Scheduling and paying the people who deliver them',
    'A sales team that books calls and works in HubSpot’s CRM',
  ],
  conclusion: 'If a booking is a step toward a sale, look at sales tools. If the booking is the sale, try Korvanta.',
})
