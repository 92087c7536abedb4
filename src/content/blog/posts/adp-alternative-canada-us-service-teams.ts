/*
 * Holds a comparison article as static sections. It first asks where payday goes wrong, then
 * states what the product covers, and then tests three invented teams against that coverage.
 * Questions for each vendor and a few site paths close it. The examples take their verdicts from
 * the coverage section, so that section has to come before them.
 */
import type { BlogSection } from '../blogPosts'

/**
 * Each verdict can be traced from the coverage rule. Ontario and Alberta are in Canada outside
 * Québec, and Florida and Texas have no state income tax on wages, so the first two teams fit.
 * Québec is excluded by name and New York taxes wages, so the third team can use only scheduling,
 * approval and exported hours. If the coverage changes, work through all three examples again,
 * because nothing computes them.
 */
export default [
  {
    heading: 'Two kinds of product',
    paragraphs: [
      'A payroll provider is chosen for what happens once the hours are known. An operations platform is chosen for how the hours come about.',
      'Which matters more depends on where your payday goes wrong.',
    ],
  },
  {
    heading: 'What Korvanta brings',
    paragraphs: [
      'Bookings, shifts, clock-ins, leave and payroll share one record, so approved time reaches the payroll without an export.',
    ],
  },
  {
    heading: 'Where its coverage ends',
    paragraphs: [
      'Korvanta finalizes payroll in Canada outside Québec, and in the U.S. states without an income tax on wages. It does not calculate local taxes, and garnishments are flat deductions without a workflow.',
    ],
  },
  {
    heading: 'Example: a spa in Ontario and Florida',
    paragraphs: [
      'An invented spa has a location in each country, with tips and weekly swaps in both. Each employee is paid under their own region, from the same approval routine. Both regions can be finalized, so Korvanta fits.',
    ],
  },
  {
    heading: 'Example: a support center in Alberta and Texas',
    paragraphs: [
      'An invented support center runs nights. Its trouble is missed breaks and premiums added from memory. Break rules on the shift and a premium line on the payslip address the cause, so Korvanta fits here too.',
    ],
  },
  {
    heading: 'Example: a clinic in Québec and New York',
    paragraphs: [
      'An invented clinic has staff in Montréal and Buffalo. Korvanta can finalize payroll in neither place.',
      'It could still schedule the staff and approve their time, and hand the exported hours to a payroll provider.',
    ],
  },
  {
    heading: 'What to ask ADP',
    paragraphs: [
      'Ask how both countries are handled under your contract, how hours get in, who files and remits, and what the whole service costs for a team of your size.',
    ],
  },
  {
    heading: 'What to ask us',
    paragraphs: [
      'Give us your provinces and states, and one difficult pay period. We will tell you plainly whether Korvanta can run it.',
    ],
  },
  {
    heading: 'Read on',
    paragraphs: [
      'Start at /payroll, then see /payroll/canada and /payroll/usa.',
      'To talk it through, write to us at /contact.',
    ],
  },
] satisfies BlogSection[]
