/*
 * Holds the copy of the staffing formulas guide in two parts: the formula groups, which the
 * guide's page lays out as a grid with icons, and the Resource object, from which the shared frame
 * draws everything around that grid. The formulas are sentences for people to read, and nothing
 * calculates them. The two parts are tied together by their wording, since the resource text
 * counts the formulas and mentions several by name, so an edit to one part often calls for an edit
 * to the other.
 */
import { bookDemo, type Resource, seePricing, watchDemo } from './resource'

/**
 * Four groups of four items make sixteen formulas, a number that the introduction and one FAQ
 * answer below spell out; adding or removing an item means correcting both. The as const at the
 * end keeps each key as a literal type such as 'coverage' instead of string, which lets the page
 * look up an icon by key under strict checking. It also makes the arrays readonly to the compiler,
 * so code that receives the items must accept a readonly array.
 */
export const staffingFormulaGroups = [
  {
    key: 'coverage',
    title: 'Coverage + capacity planning',
    items: [
      'Daily coverage: people scheduled ÷ people that demand requires',
      'Service capacity per role: staffed hours ÷ average length of a service',
      'Booking coverage: booked hours ÷ staffed hours',
      'Peak-hour staffing: people on shift at the peak, against the demand that you expect',
    ],
  },
  {
    key: 'cost',
    title: 'Labor cost + payroll readiness',
    items: [
      'Labor cost share: labor cost ÷ revenue',
      'Overtime exposure by role: scheduled overtime hours × the overtime rate',
      'Premium and tip allocation: premiums and tips ÷ hours, for each type of shift',
      'Payroll-ready hours: approved hours ÷ total hours',
    ],
  },
  {
    key: 'compliance',
    title: 'Operational compliance checks',
    items: [
      'Break compliance: breaks taken ÷ breaks required',
      'Late approvals: entries still open at the cut-off ÷ all entries',
      'Schedule churn: shifts edited after publishing ÷ shifts published that week',
      'Missing punches: shifts without a clock event ÷ shifts scheduled',
    ],
  },
  {
    key: 'agencies',
    title: 'Insights for staffing agencies',
    items: [
      'Fill rate: positions filled ÷ positions requested, by client and role',
      'Time-to-fill: days from the job post to the acceptance',
      'Cohort retention: people still placed ÷ people placed in the same month',
      'Billing gap: billable hours against paid hours',
    ],
  },
] as const

/**
 * Names such as payroll-ready hours, late approvals, missing punches, fill rate and time-to-fill
 * are repeated from the groups above as plain text, so renaming a formula there leaves the old
 * name here without a compile error. The first card has a checklist and no buttons, the second the
 * reverse, and the frame skips whichever block is absent. In the second card, "See pricing" comes
 * first and is therefore the filled button. The path stands only in meta, and the frame builds the
 * structured data URL from it.
 */
export const staffingFormulas: Resource = {
  meta: {
    title: 'Staffing Formulas & Workforce Planning Guide | Korvanta',
    description:
      'Formulas that balance coverage, labor costs, compliance and payroll readiness, for service teams and staffing agencies.',
    path: '/resources/staffing-formulas',
    og: {
      title: 'Staffing Formulas & Workforce Planning Guide',
      description: 'A practical checklist of staffing formulas that keeps schedules, payroll and compliance aligned.',
    },
  },
  webPage: {
    name: 'Staffing Formulas & Planning Guide',
    description:
      'A concise guide to formulas for coverage, labor cost, compliance and payroll readiness, for service teams and staffing agencies.',
  },
  hero: {
    eyebrow: 'Resource guide',
    title: 'Staffing formulas that keep schedules and payroll aligned',
    subtitle:
      'Forecast coverage, measure labor efficiency and keep payroll-ready hours clean. Written for service teams and staffing agencies in the US and Canada.',
    primaryCTA: seePricing,
    secondaryCTA: bookDemo,
  },
  introduction: {
    title: 'Why staffing formulas matter',
    paragraphs: [
      'A week can feel busy and still lose money. A few ratios, taken from clean records of shifts and bookings, tell you whether to add a shift or move one.',
      'These sixteen suit businesses whose costs follow their schedule. Read some weekly and the rest monthly, and watch their direction more than any single figure.',
    ],
  },
  cards: [
    {
      title: 'How to apply the formulas every week',
      paragraphs: [
        'Begin the week with coverage and capacity, while you can still change it. Look at breaks and schedule edits midweek. End it with payroll-ready hours and overtime.',
        'Agencies add one more round after each client cycle: fill rate, time-to-fill, and billable against paid hours.',
      ],
      checklist: {
        title: 'Data checklist before you calculate',
        items: [
          'Published schedules, with shift templates and break rules',
          'Approved time entries',
          'Overtime and premium flags by role or location',
          'Tips or incentives, tied to their shifts',
          'Exports grouped by client, department or job',
        ],
      },
    },
    {
      title: 'How Korvanta puts these formulas to work',
      paragraphs: [
        'Korvanta links scheduling, time tracking, approvals and payroll exports, so the two halves of each ratio come from the same records.',
        'Every shift and punch is recorded in one form from the start. You can export the figures and calculate, without cleaning them up first.',
      ],
      buttons: [seePricing, watchDemo],
    },
  ],
  faq: {
    title: 'Staffing formulas FAQ',
    entries: [
      {
        question: 'Which formulas matter most for payroll accuracy?',
        answer:
          'Payroll-ready hours, late approvals and missing punches. Together they say how much of the coming payroll is still a guess.',
      },
      {
        question: 'How often should we review them?',
        answer:
          'Look at coverage, breaks and approvals every week. Labor cost and retention move slowly, so once a month is enough.',
      },
      {
        question: 'Do we need a separate analytics tool?',
        answer:
          'No. An export and a spreadsheet will do for all sixteen. What matters is that the hours behind them are approved.',
      },
      {
        question: 'How do they help with hiring decisions?',
        answer:
          'High booking coverage together with steady overtime in one role suggests that you need another person. If only the peak is short, try moving shifts first.',
      },
    ],
  },
  closing: {
    eyebrow: 'Ready to put formulas into action?',
    title: 'Keep staffing, compliance and payroll in sync',
    description:
      'Korvanta links schedules, time tracking, approvals and exports, so that your staffing plan matches what payroll pays.',
  },
}
