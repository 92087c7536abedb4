/*
 * Holds the help texts on retirement plans as plain data. The examples are written once and used
 * twice, beside the form and as the last section of the guide, while the help topics are a
 * separate list with a shape of their own.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The figures follow from the rules they illustrate: 6% of $2,000 is $120, and the smaller of $200
 * left and $300 desired is $200. At 5%, a limit of $23,000 is reached after $460,000 of gross. The
 * 5% and $23,000 repeat RECOMMENDED_DEFAULTS in planForm, so change them together.
 */
export const PLAN_EXAMPLES = [
  'With a 5% default and a $23,000 limit, an employee without an election has 5% of gross withheld in each pay run until the limit is reached.',
  'An employee elects 6% from January 1: $2,000 of gross becomes a $120 deferral. With $200 of cap left and $300 desired, $200 is applied, and contributions resume next year.',
  'An employer match is optional. It is tracked for reporting and does not reduce net pay.',
]

/**
 * The first section has steps and no title, the second a title and points. The order of the steps
 * matters: the country decides whether the plan defaults apply at all.
 */
export const PLAN_GUIDE: GuideSection[] = [
  {
    steps: [
      'Check the country in Company Profile: U.S. payroll is always in Enterprise mode.',
      'Set the plan defaults here: a percent or a flat amount, the annual limit and, if you offer one, an employer match.',
      'Employees may make their own election. A blank election means the plan default.',
      'Payroll preview and finalize apply the election or the default and stop at the annual cap. W-2 Box 12 D is filled from finalized payrolls.',
    ],
  },
  { title: 'Real-world scenario', points: PLAN_EXAMPLES },
]

/**
 * These topics state the same rules as the guide in other words, so a change to how elections,
 * caps or W-2 boxes are described has to be made in both.
 */
export const retirementHelpTopics = [
  {
    title: 'Who this is for',
    items: [
      'U.S. payroll uses enterprise retirement and its 401(k) automatically.',
      'Canadian payroll keeps the standard RRSP handling.',
    ],
  },
  {
    title: 'What Enterprise Retirement Does',
    items: [
      'Calculates 401(k) contributions from the plan defaults and each employee’s election.',
      'Enforces the annual IRS limit.',
      'Updates the W-2 wage bases and Box 12 code D.',
    ],
  },
  {
    title: 'What You Need to Set Up',
    items: [
      'Check the country in the company profile: it decides whether the 401(k) applies.',
      'Create a plan at <code>/manager/payroll/retirement</code>.',
      'Optionally, collect your employees’ elections.',
    ],
  },
  {
    title: 'How Contributions Are Calculated',
    items: [
      'An employee’s election comes first; without one, the plan default applies.',
      'Contributions are capped at the annual employee limit.',
      'The employer match is tracked for reporting and does not reduce net pay.',
    ],
  },
  {
    title: 'Why Contributions Stop',
    items: [
      'Once the annual limit is reached, contributions pause until next year.',
      'The payroll preview shows a cap warning when that happens.',
    ],
  },
  {
    title: 'W-2 Reporting',
    items: [
      'Box 1 is reduced by the deferrals.',
      'Boxes 3 and 5 are not reduced.',
      'Box 12 D holds the year’s total deferral.',
    ],
  },
]
