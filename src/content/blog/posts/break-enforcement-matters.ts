/*
 * Holds a short article, as static sections, on planning breaks, from the problem to the weekly
 * check.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The list entries are ordinary paragraphs that start with "- ", and they need the lead-in line
 * directly above them. The last one introduces the flag that the closing section tells managers to
 * read.
 */
export default [
  {
    heading: 'An unplanned break happens badly or not at all',
    paragraphs: [
      'Left to chance, everybody goes at noon or nobody goes. The first empties the floor, and the second wears people out and may break the law where you work.',
    ],
  },
  {
    heading: 'Put the break on the shift',
    paragraphs: [
      'In Korvanta a break is part of the plan:',
      '- A fixed break starts at a set time.',
      '- A window lets the employee choose within limits.',
      '- Staggered breaks keep colleagues from leaving together.',
      '- A missed break is flagged on the time entry.',
    ],
  },
  {
    heading: 'Read the flags weekly',
    paragraphs: [
      'One missed break is a busy day. The same one every Saturday is a staffing gap, and the schedule is the place to close it.',
    ],
  },
] satisfies BlogSection[]
