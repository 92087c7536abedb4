/*
 * Holds the English text of the platform features page, running from metadata and hero through
 * highlight cards, a showcase, a platform map, integrations and reading tips to the closing call
 * to action. The same capabilities come up at several depths: a short point on a highlight card, a
 * fuller line in the showcase, and often another mention under integrations. A change to what the
 * product offers therefore has to be followed through all of those branches. Cards and points that
 * are addressed by name are keyed objects, while showcase features and reading tips are ordered
 * lists.
 */
import { section } from '../../section'

/**
 * The shape differs from the contact and docs texts: sharing metadata is flat (ogTitle,
 * ogDescription) instead of nested under og, and the hero title has line1 and line2 instead of an
 * array, so code written for one shape cannot read the other. Payroll coverage, Canada outside
 * Québec and nine U.S. states, is written out in both highlightCards.payroll and the showcase, and
 * the docs FAQ describes the same limits in other words. The T4, ROE and W-2 forms are named three
 * times here. Each of the ten showcase features has four description lines, so a new one should
 * match.
 */
export const featuresTexts = section('landing.features', {
  meta: {
    title: 'Korvanta Platform Features | Scheduling, Payroll, and Online Sales Unified',
    description:
      'A tour of Korvanta: online booking, shift scheduling, time tracking, payroll, websites, a shop, hiring and analytics for service businesses.',
    ogTitle: 'Korvanta Platform Features',
    ogDescription: 'Booking, shifts, payroll, websites and hiring, in one workspace.',
  },
  hero: {
    eyebrow: 'Platform Highlights',
    title: { line1: 'Run the whole day', line2: 'from one workspace' },
    subtitle:
      'A booking fills the calendar, a shift becomes hours, and hours become a payslip. Korvanta carries each step into the next.',
    badge: { title: 'Korvanta OS', subtitle: 'Unified command center' },
    primaryCta: { label: 'Start Free Trial', supporting: 'No card required' },
    secondaryCta: { label: 'Compare Plans' },
    mediaAlt: 'The manager’s dashboard with today’s bookings and the team’s shifts',
    banner: {
      title: 'New:',
      body: 'Put your site on your own domain, with guided verification and automatic SSL certificates.',
      ctaLabel: 'Connect your domain',
    },
    featureCard: {
      eyebrow: 'Why teams upgrade',
      title: 'A single source of truth for operations',
      subtitle: 'One list of clients, one list of staff and one calendar, whichever screen you open.',
    },
  },
  highlightCards: {
    scheduling: {
      title: 'Smarter Scheduling & Booking',
      description: 'Clients book the times that your team really has.',
      points: [
        'Live availability by provider',
        'Shift templates and suggestions',
        'Swaps and leave requests',
        'Group classes and packages',
      ],
    },
    payroll: {
      title: 'Payroll & Compliance',
      description: 'Approved hours turn into payslips.',
      points: [
        'Canada outside Québec, and nine U.S. states',
        'Break policies and approvals',
        'T4, ROE and W-2 forms',
        'QuickBooks and Xero exports',
      ],
    },
    commerce: {
      title: 'Commerce, Analytics, and Marketing',
      description: 'Sell online, and see what it brings.',
      points: [
        'A website with booking built in',
        'Products, coupons and tips',
        'Revenue and client analytics',
        'Ready-made email campaigns',
      ],
    },
  },
  featureShowcase: {
    eyebrow: 'Platform Pillars',
    title: 'Features that work together',
    subtitle: 'Choose a capability to see what it does.',
    features: [
      {
        title: 'Unified Booking & Scheduling',
        description: [
          'Clients book a service, a provider and an open time.',
          'Managers plan shifts on a calendar, with templates and suggestions.',
          'Employees set availability, swap shifts and ask for leave.',
          'Confirmations carry links to cancel or reschedule.',
        ],
      },
      {
        title: 'Powerful Payroll & HR',
        description: [
          'Approved time and leave load into each pay run.',
          'Deductions for Canada outside Québec and for nine U.S. states.',
          'Payslips wait in each employee’s portal.',
          'T4, ROE and W-2 forms draw on finalized payroll.',
        ],
      },
      {
        title: 'Website Builder & Online Presence',
        description: [
          'Build pages from blocks, starting with a template.',
          'Connect your own domain, with automatic SSL.',
          'Set search and sharing details for each page.',
          'Keep drafts private, and restore a checkpoint.',
        ],
      },
      {
        title: 'eCommerce & Product Sales',
        description: [
          'Sell products and digital goods beside your services.',
          'Offer pickup, shipping or local delivery.',
          'Follow stock, orders and refunds.',
          'Take payment through your own Stripe account.',
        ],
      },
      {
        title: 'Smart Analytics & Reporting',
        description: [
          'Follow bookings, revenue, tips and labor cost.',
          'Rank staff by the measure that matters to you.',
          'See client segments and who is at risk of leaving.',
          'Export your client list as CSV or Excel.',
        ],
      },
      {
        title: 'Automation & Integrations',
        description: [
          'Send booking, shift and payroll events to Zapier.',
          'Export payroll to QuickBooks or Xero.',
          'Connect Google Calendar.',
          'Run email campaigns from booking history.',
        ],
      },
      {
        title: 'Security, Compliance & Scale',
        description: [
          'Give each person only the permissions that they need.',
          'Confirm sign-in with a one-time code.',
          'See who finalized payroll or changed a year-end form.',
          'Organize locations and teams as departments.',
        ],
      },
      {
        title: 'Time Tracking & Break Compliance',
        description: [
          'Employees clock in against their scheduled shift.',
          'Breaks are fixed, within a window or staggered.',
          'Missed breaks and unusual punches are flagged.',
          'Managers approve hours before payroll.',
        ],
      },
      {
        title: 'Payroll-Linked Invoicing',
        description: [
          'Bill client companies for the staff that you place.',
          'Build invoices from payroll figures.',
          'Edit the lines before the invoice goes out.',
          'Keep invoices beside the payroll that they came from.',
        ],
      },
      {
        title: 'Hiring, Resume Uploads, and Onboarding',
        description: [
          'Post jobs on your own careers page.',
          'Candidates apply, upload resumes and book interviews.',
          'Collect forms and documents through personal links.',
          'Assign training to new team members.',
        ],
      },
    ],
  },
  platformMap: {
    title: 'One platform behind every location',
    subtitle: 'Add people, services and places without adding tools.',
    points: {
      branches: 'Departments for each branch or team',
      analytics: 'Analytics by department or employee',
      templates: 'Shift templates that you reuse',
      sync: 'Calendars that stay in sync',
      domains: 'A site on your own domain',
    },
    primaryCta: { label: 'Talk to our team' },
    secondaryCta: { label: 'Explore docs' },
    mediaAlt: 'Booking, shifts, time, payroll, the website and analytics, joined in one workspace',
  },
  integrations: {
    title: 'Connected to the tools you keep',
    subtitle: 'Payments, books and automations are fed from the same records.',
    points: {
      accounting: 'Export payroll to QuickBooks and Xero.',
      automation: 'Start a Zapier workflow from a booking, a shift or a pay run.',
      stripe: 'Take card payments through your own Stripe account.',
      domains: 'Verify your domain and get its certificate automatically.',
    },
    mediaAlt: 'A booking that sets off a payment, a confirmation and an automation',
    blocks: {
      payments: {
        title: 'Payments & payouts',
        items: ['Deposits, tips and cards on file', 'Payouts to your bank through Stripe'],
      },
      compliance: { title: 'Compliance', items: ['Audit trails for payroll', 'T4, ROE and W-2 forms'] },
    },
  },
  insight: {
    eyebrow: 'From the operations desk',
    title: 'Guides to level up your team',
    subtitle: 'Practical reading for the people who plan the week.',
    items: [
      {
        tag: 'Playbook',
        headline: 'Design a multi-location staffing strategy',
        description: 'How to keep schedules, staff and standards in step across locations.',
        ctaLabel: 'Read the guide',
      },
      {
        tag: 'Webinar',
        headline: 'Payroll deep dive for creative teams',
        description: 'Breaks, approvals and audit logs on the way to a clean pay run.',
        ctaLabel: 'Watch on demand',
      },
      {
        tag: 'Checklist',
        headline: 'Automation kickoff worksheet',
        description: 'Where to begin when you want to stop copying things by hand.',
        ctaLabel: 'Read the guide',
      },
    ],
  },
  testimonials: { title: 'Teams scaling with Korvanta' },
  cta: {
    eyebrow: 'Ready to streamline?',
    title: 'Put your whole operation in one place',
    description: 'Start with booking or with shifts, and add the rest when you need it.',
    primaryCta: { label: 'Start free' },
    secondaryCta: { label: 'Talk to sales' },
  },
})
