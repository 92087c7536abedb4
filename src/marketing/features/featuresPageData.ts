/*
 * Holds the features page's fixed data: the keys that choose and order translated texts, the paths
 * of the guides, and the content that exists in English alone. Sections walk the key lists and
 * look up each text by key, so an entry's place here is its place on the page. The texts
 * themselves are imported as a type, which adds nothing to the running code.
 */
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import LanguageOutlined from '@mui/icons-material/LanguageOutlined'
import PaymentsOutlined from '@mui/icons-material/PaymentsOutlined'
import type { featuresTexts } from '@/core/i18n/resources/en/landing.features'

/**
 * Derived from the English texts, so a key added or removed there changes the type that the
 * sections are checked against.
 */
export type FeaturesTexts = typeof featuresTexts.english

/**
 * The const assertion keeps the keys as literal types, so a key without a highlight card in the
 * texts fails the type check instead of showing an empty card.
 */
export const featureHighlightKeys = [
  { key: 'scheduling', icon: CalendarMonthOutlined },
  { key: 'payroll', icon: PaymentsOutlined },
  { key: 'commerce', icon: LanguageOutlined },
] as const

/**
 * Adding a point takes a key here and its words in the platform map texts.
 */
export const platformMapPointKeys = ['branches', 'analytics', 'templates', 'sync', 'domains'] as const

/**
 * The "domains" key also occurs in the list above, but each list is looked up in its own section's
 * texts, so the two can be worded differently.
 */
export const integrationPointKeys = ['accounting', 'automation', 'stripe', 'domains'] as const

/** In the order of the guides' texts. */
export const guidePaths = [
  '/blog/multi-location-operations',
  '/webinars/payroll-compliance',
  '/blog/category/automation',
]

/**
 * Spread as it stands into FeatureGridSection, so the property names must match that component's
 * props. The icons are plain characters and need no imports.
 */
export const timeTrackingSection = {
  id: 'time-tracking-smart-breaks',
  title: 'Time tracking, smart breaks, and live roster',
  subtitle: 'Policy-aware clocking, break enforcement and manager approvals feed payroll, without a separate time app.',
  features: [
    {
      icon: '⏱',
      title: 'Time Tracking & Compliance',
      description: [
        'Clock-in is tied to the scheduled shift.',
        'Breaks are fixed, windowed or staggered.',
        'A forced clock-out leaves an audit trail.',
        'Each punch carries device and address hints.',
        'Time history exports for your records.',
      ],
    },
    {
      icon: '☕',
      title: 'Smart Breaks',
      description: [
        'Staggered slots keep the floor covered.',
        'Alerts say when a break window is closing.',
        'Unpaid breaks are deducted automatically.',
        'Employees see a countdown of their break.',
        'Managers see a chip for each missed break.',
      ],
    },
    {
      icon: '🧭',
      title: 'Live Roster & Anomaly Flags',
      description: [
        'Live cards show who is working or on break.',
        'Unusual punches are flagged for review.',
        'Break templates apply to many entries at once.',
        'Drill down into anyone’s time history.',
        'Weighing Deputy or Homebase? Ask how hours reach payroll. Here they are already there.',
      ],
    },
  ],
  footer: {
    title: 'Payroll-ready by design',
    description: [
      'Approved hours feed payroll and your accounting exports.',
      'One audit trail runs from the punch to the payslip.',
    ],
  },
}

/**
 * Shown as one checklist, in this order.
 */
export const publicBookingFacts = [
  'Recurring availability is honored live.',
  'Clients see times in their own timezone and in the host’s labeled timezone.',
  'No payment is required, which suits consultations and interviews.',
  'Public bookings appear in Upcoming Meetings with your other appointments.',
]

/** Made up, and marked so on the page. */
export const featuresTestimonials = [
  {
    quote: 'We wanted shifts, payroll, booking and hiring to share one set of records. That is the whole idea.',
    name: 'Imre Caldwell',
    title: 'Founder, Quendrick',
  },
  {
    quote: 'Clients book themselves and the hours are there on payday. I have my Sunday evenings back.',
    name: 'Noor Vasquez',
    title: 'Owner of a beauty studio',
  },
  {
    quote: 'A candidate becomes an employee with a first shift, and I never leave the one workspace.',
    name: 'Tomas Okonkwo',
    title: 'Talent operations manager',
  },
]
