/*
 * Answers questions about the product by looking for words in them. The table is built once, on
 * loading, from the same plans and features as the landing page, so both tell the same prices.
 */
import { features, plans } from '@/marketing/home/homeLandingData'

/**
 * The first match wins, so narrow patterns stand above broad ones. "overtime" contains "time" and
 * must come before the shifts; "What does it cost?" contains "what" and must reach the prices
 * before the last entry. Patterns are written in lower case, as the message is lowered first. They
 * carry no g flag, with which test would remember its position between calls.
 */
const answers: [RegExp, string][] = [
  [
    /pric|plan|cost/,
    plans
      .map(({ name, price, desc }) => `${name} (${price === 'Custom' ? 'on request' : `${price} a month`}): ${desc}`)
      .join('\n'),
  ],
  [
    /overtime/,
    'Hours beyond the limit of the province or state count as overtime, by day or by week, and are paid at its rate.',
  ],
  [
    /compare/,
    'Korvanta covers bookings, shifts and payroll. Your books stay in QuickBooks: approved pay runs arrive there.',
  ],
  [/quickbooks|xero|export/, 'Approve the pay run, then send it to QuickBooks or Xero with one click.'],
  [
    /payroll|payslip/,
    'Approved hours become payslips with taxes for Canada and the United States. Each line can be opened to see how it came about.',
  ],
  [
    /attendance/,
    'Clock-ins are compared with the schedule, so that late starts and missed breaks stand out each morning.',
  ],
  [
    /onboard|setup|checklist/,
    'Add your services, invite your team, publish your page. Most businesses take their first booking within a day.',
  ],
  [
    /website/,
    'Describe your business, choose a template, and the assistant drafts the pages. You change whatever you like.',
  ],
  [
    /schedul|shift|time/,
    'Drag shifts onto the week. Bookings, breaks and time off stand on the same calendar, so nobody is promised twice.',
  ],
  [/feature|problem|what/, features.map(({ title, body }) => `${title}: ${body}`).join('\n')],
]

/** What the platform's own assistant says about the product. */
export const answerForPlatform = (message: string): string =>
  answers.find(([words]) => words.test(message.toLowerCase()))?.[1] ??
  'I can tell you about scheduling, bookings, payroll and prices. Which of them would help you most?'
