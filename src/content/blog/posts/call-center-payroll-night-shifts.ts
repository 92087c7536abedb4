/*
 * Holds an article on paying night and remote teams as static sections, one for each source of
 * trouble, with the coverage pages named at the end.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The ten-to-six example is eight hours that cross midnight, which is why it is described as one
 * shift: cut at midnight it becomes two hours and six. The advice on remote agents depends on the
 * coverage limits that other posts spell out.
 */
export default [
  {
    heading: 'Schedule the night as one shift',
    paragraphs: [
      'A shift from ten to six is one piece of work with one set of breaks. Split across two rows of a spreadsheet, it is easily counted twice or half.',
    ],
  },
  {
    heading: 'Watch overtime before it happens',
    paragraphs: [
      "Covering for a colleague is how overtime begins. Look at the week's hours when you approve a swap, and enter night premiums on their own line.",
    ],
  },
  {
    heading: 'Stagger the breaks',
    paragraphs: [
      'A queue does not pause for lunch. Staggered break rules keep agents on the line, and missed breaks are flagged for review.',
    ],
  },
  {
    heading: 'Know where remote agents work',
    paragraphs: [
      "An agent's province or state can decide which rules apply. Keep it current in their profile, and check that it is a region that Korvanta can finalize.",
    ],
  },
  {
    heading: 'Links',
    paragraphs: ['Coverage is described at /payroll/usa and /payroll/canada.'],
  },
] satisfies BlogSection[]
