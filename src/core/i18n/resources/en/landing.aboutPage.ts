/*
 * Holds the English copy of the page that presents the company, from the metadata for search and
 * sharing through hero, values, timeline, mission and leadership to offices and contact. The whole
 * tree goes to section under the key landing.aboutPage. Names that can vary are left as
 * placeholders in double braces: company in the metadata and the hero subtitle, city in the first
 * office heading, email in the contact line. The product's own name is written out, so renaming it
 * means editing these strings one by one.
 */
import { section } from '../../section'

/**
 * The intro subtitle says "Six values", and values has exactly six members, so adding or removing
 * one means changing that word as well. The hero title is a list of two pieces, and a translation
 * has to split its sentence in the same way. A timeline year is a string because it may be a span,
 * as in "2024–2025". The stats are finished text too: "10,000" already has its English separator
 * and will not adapt to another locale. Both calls to action hold a label and no destination. The
 * payroll regions in globalPresence are also described in the comparison texts, so a change of
 * coverage touches both.
 */
export const aboutPageTexts = section('landing.aboutPage', {
  meta: {
    title: 'About {{company}} | Makers of Korvanta',
    description: 'How {{company}} built Korvanta as one operating system for creative teams.',
    og: {
      title: 'About {{company}}',
      description: 'The story, the values and the people behind Korvanta.',
    },
  },
  hero: {
    eyebrow: 'Our story',
    title: ['The people behind', 'Korvanta.'],
    subtitle:
      'Korvanta began inside {{company}} as the platform that our own creative staff needed to get through the week.',
    badge: { overline: 'Team first', title: 'Made for people who work with people' },
    primaryCta: { label: 'Meet the team' },
    secondaryCta: { label: 'Join our mission' },
    mediaAlt: 'A collage of a team and its working week',
  },
  intro: {
    eyebrow: 'Why we built Korvanta',
    title: 'Less administration, more of the work you chose',
    subtitle: 'Six values decide what we build and what we leave out.',
    values: {
      design: {
        title: 'Design for busy creatives',
        description: 'A screen should make sense in the two minutes between one client and the next.',
      },
      unify: {
        title: 'Unify the toolset',
        description: 'A booking, a shift and a payslip describe the same hour, so it is entered once.',
      },
      trust: {
        title: 'Earn trust every payday',
        description: 'You see every figure before it is final, and we say plainly what we do not calculate.',
      },
      global: {
        title: 'Build for global teams',
        description: 'Time zones, currencies and languages are part of the design from the start.',
      },
      secure: {
        title: 'Keep data secure',
        description: 'People see what their role needs, and uploaded documents are scanned before anyone opens them.',
      },
      partner: {
        title: 'Partner with your team',
        description: 'We help with the set-up, and edit your site only when you have approved it.',
      },
    },
  },
  example: 'Example',
  timeline: {
    title: 'Our timeline',
    items: [
      { year: '2022', description: 'We replace our own studio’s spreadsheets with a shared booking calendar.' },
      { year: '2023', description: 'Shifts, clock-ins and leave join the calendar, and other teams ask to use it.' },
      { year: '2024–2025', description: 'Payroll, websites and accounting exports make it one platform.' },
    ],
  },
  mission: {
    title: 'Mission',
    body: 'A service business should be able to take a booking, staff it and pay for the work without typing anything twice. We build the one system in which that happens, so that owners spend their evenings elsewhere and their staff can trust every payslip.',
  },
  leadership: {
    title: 'Leadership',
    people: [
      { name: 'Imogen Varga-Reyes', title: 'Chief executive' },
      { name: 'Tobias Okonkwo-Lind', title: 'Head of engineering' },
      { name: 'Noor Castellane', title: 'Head of customer success' },
    ],
  },
  coreValues: { title: 'Core values' },
  globalPresence: {
    title: 'Global operations and support',
    intro:
      'Booking, scheduling and websites work across regions, while payroll is limited to Canada and the United States.',
    offices: [
      { heading: '{{city}} · Product', body: 'Our headquarters, where Korvanta is designed and built.' },
      { heading: 'Austin · Rollouts', body: 'The team that helps new customers set up and move in.' },
      { heading: 'Lisbon · Support', body: 'The team that answers tickets while North America sleeps.' },
    ],
    stats: [
      { label: 'Active customers', value: '100 teams' },
      { label: 'Monthly bookings', value: '10,000' },
      { label: 'Average response', value: '2 hours' },
    ],
  },
  contact: { title: 'Contact', details: 'Email: {{email}}' },
})
