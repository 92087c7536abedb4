/*
 * Holds the planner's help as plain data for the help drawer: an ordered list of sections, each
 * with a title and either numbered steps or one paragraph.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The order of the list is the order of reading, and the numbers are typed into the titles by
 * hand, so a section added in the middle means renumbering those after it. The texts quote button
 * captions and describe rules kept elsewhere, for example that an empty choice of employees means
 * everyone in the filter, or that seeding spares those with availability on file. Nothing ties
 * these strings to that code, so a change to a caption or a rule has to be repeated here.
 */
export const smartShiftGuide: GuideSection[] = [
  {
    title: '1) Quick workflow',
    steps: [
      'Set the planning range and the department.',
      'Choose the employees.',
      'Describe the cover in coverage rows.',
      'Click "Generate Suggestions" and review them.',
      'Click "Apply Selected".',
    ],
  },
  {
    title: '2) Department and employee picker',
    text: 'The department filter narrows the pool. With no employee chosen, everyone in the filter takes part.',
  },
  {
    title: '3) Headcount vs selected employees',
    text: 'Headcount is the number of seats in each coverage slot; the selected employees are only the pool to choose from. With a team of 20, a headcount of 10 fills ten seats a day, and a headcount of 1 fills one.',
  },
  {
    title: '4) New employees with no availability',
    text: '"Seed default availability" creates Monday to Friday, 09:00 to 17:00, for the selected employees who have none on file, and resets the coverage to the same default.',
  },
  {
    title: '5) Range health chips',
    text: 'The chips are computed for the selected range. "Select below target" and "Select unscheduled" pick the employees that they count.',
  },
  {
    title: '6) Availability-only mode',
    text: '"Apply only employees with submitted availability" leaves out everyone who has neither rules nor exceptions.',
  },
  {
    title: '7) Suggestions panel controls',
    text: 'Group by week, day or employee, and narrow the list by week, employee, selection or warnings. Filters never change what is selected.',
  },
  { title: '8) Runs history', text: 'Every preview and apply is kept as a run, which you can open again.' },
  {
    title: '9) Manager policy: hide employee availability tab',
    text: 'This switch stops employees from keeping their own availability. Your own tools stay as they are.',
  },
  {
    title: '10) Employee access overrides (bulk)',
    text: 'While the tab is hidden, the buttons of the availability report grant or revoke an exception for many employees at once.',
  },
  {
    title: '11) What this does not change',
    text: 'Applied suggestions are normal shifts: payroll, leave, overlap checks and swaps work on them as on any other.',
  },
]
