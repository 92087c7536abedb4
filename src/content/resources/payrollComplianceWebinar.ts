/*
 * Holds the copy of the payroll webinar page, with no logic of its own. The main object follows
 * the common Resource shape and is drawn by the shared frame, while the topics and the audience
 * are exported separately because Resource has no field for them; the webinar page renders those
 * two itself. Button targets come from shared constants, so a moved pricing or demo page is
 * changed in one place.
 */
import { bookDemo, type Resource, seePricing, watchDemo } from './resource'

/**
 * Shown as a bullet list in the page's first card. The checklist in the resource below covers much
 * of the same ground in other words, so a change to what the session teaches usually concerns
 * both.
 */
export const webinarTopics = [
  'How break rules and shift templates prevent payroll disputes',
  'Approving time, and what the audit trail keeps',
  'Overtime, premiums and tips from real shift data',
  'Exports to QuickBooks or Xero, and the W-2, T4 and ROE forms',
  'Common pitfalls in staffing compliance',
]

/**
 * Each entry becomes one tag and is its own React key, so a repeated sentence would produce
 * duplicate keys. The texts are whole sentences with a full stop, unlike the topics above.
 */
export const webinarAudience = [
  'Service teams with hourly payroll and shift schedules.',
  'Staffing agencies that place people with several clients.',
  'HR leaders who answer for time approvals and payroll accuracy.',
  'Operations managers who need workflows that stand up to an audit.',
]

/**
 * The Resource annotation makes a missing or misspelled field a compile error. The webPage part
 * has no url, because the frame adds it from meta.path; changing the path therefore also changes
 * the address in the structured data, but the route that serves the page must match it. The hero
 * offers the demo first and pricing second, while the closing band, fixed by the frame, has them
 * the other way round. Each FAQ entry appears on the page and in the structured data, so an answer
 * must read well as plain text by itself.
 */
export const payrollComplianceWebinar: Resource = {
  meta: {
    title: 'Payroll Compliance Webinar | Korvanta',
    description:
      'A payroll compliance webinar for service teams: break enforcement, audit logs, approvals and payroll-ready exports.',
    path: '/webinars/payroll-compliance',
    og: {
      title: 'Payroll Compliance Webinar',
      description: 'Break compliance, approvals, audit logs and payroll exports in one workflow.',
    },
  },
  webPage: {
    name: 'Payroll Compliance Webinar',
    description:
      'An on-demand walkthrough of payroll compliance for service businesses: break rules, approvals, audit logs and payroll-ready exports.',
  },
  hero: {
    eyebrow: 'On-demand webinar',
    title: 'Payroll compliance for service teams, end to end',
    subtitle: 'See how Korvanta keeps time tracking, break enforcement, approvals and payroll exports aligned.',
    primaryCTA: bookDemo,
    secondaryCTA: seePricing,
  },
  introduction: {
    title: 'Why payroll compliance breaks down',
    paragraphs: [
      'The failure shows on a payslip, but it begins days earlier: a shift changed at the last minute, a break that nobody took, forty entries approved in one go.',
      'The remedy is to record every shift, break and premium once, and to check it while somebody still remembers the day.',
    ],
  },
  cards: [
    {
      title: 'Why this matters',
      paragraphs: [
        'By payday it is too late to give somebody their break. Only the schedule and the time clock can prevent what payroll can merely report.',
        'The session follows one week in Korvanta: shift templates that carry break rules, approvals as the days go by, the audit log, the QuickBooks and Xero exports, and the forms.',
      ],
      checklist: {
        title: 'Compliance checklist covered in the webinar',
        items: [
          'Breaks are enforced at the time of the shift',
          'Approvals are complete before payroll is processed',
          'Edits, approvals and exceptions are logged',
          'Overtime, premiums and tips come from actual shifts',
          'Exports are grouped by location, client or department',
        ],
      },
      buttons: [watchDemo, seePricing],
    },
  ],
  faq: {
    title: 'Payroll compliance FAQ',
    entries: [
      {
        question: 'Is this webinar only for payroll admins?',
        answer: 'No. Most of it concerns the people who plan shifts and approve time.',
      },
      {
        question: 'Does it cover Canadian and US payroll compliance?',
        answer:
          'Yes. It covers Canada outside Québec and the U.S. states in which Korvanta finalizes payroll. It is not legal advice.',
      },
      {
        question: 'Does it show the real product workflows?',
        answer: 'Yes. You can repeat each step yourself in the demo account.',
      },
      {
        question: 'Can staffing agencies use the same workflow?',
        answer:
          'Absolutely. Agencies approve and finalize in the same way, and can then invoice each client from the finalized payroll.',
      },
    ],
  },
  closing: {
    eyebrow: 'Keep payroll compliant',
    title: 'Audit-ready approvals, enforced breaks and clean exports',
    description: 'Korvanta connects the daily work that drives payroll, so that your records keep up with it.',
  },
}
