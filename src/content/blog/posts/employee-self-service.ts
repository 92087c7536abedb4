/*
 * Holds a short article, as static sections, on moving routine staff questions from the manager to
 * the employee.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The third section limits the second: leave and swaps are requests that a manager still decides.
 * Keep that distinction when adding an entry to the list of what employees can do.
 */
export default [
  {
    heading: 'The manager as a help desk',
    paragraphs: [
      'When do I work? How much leave is left? Can you send my payslip again? Each takes two minutes, and each interrupts something else.',
    ],
  },
  {
    heading: 'What employees can do themselves',
    paragraphs: [
      '- See their shifts, and clock in and out.',
      '- Set their availability and share their own booking link.',
      '- Ask for leave, and see their balance.',
      '- Offer a shift swap to a colleague.',
    ],
  },
  {
    heading: 'The manager still decides',
    paragraphs: [
      'Leave and swaps arrive as requests, with the facts beside them. What goes away is the carrying of messages.',
    ],
  },
] satisfies BlogSection[]
