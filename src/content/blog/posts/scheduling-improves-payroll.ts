/*
 * Holds a short article, as static sections, on using the schedule as the yardstick for recorded
 * time.
 */
import type { BlogSection } from '../blogPosts'

/**
 * In the example a clock-in at 9:40 is 40 minutes late against 9:00 but 10 minutes late against
 * 9:30. Change these times together, or the contrast is lost.
 */
export default [
  {
    heading: 'The schedule is what you check against',
    paragraphs: [
      'A clock-in at 9:40 means nothing alone. Beside a shift that began at 9:00 it is a question, and beside one that was moved to 9:30 it is hardly one.',
    ],
  },
  {
    heading: 'Keep it true as the week changes',
    paragraphs: [
      'Record every swap, late start and sick day on the schedule itself. An outdated plan makes correct entries look wrong and hides the wrong ones among them.',
    ],
  },
  {
    heading: 'Approve as you go',
    paragraphs: [
      'Settle the exceptions each day or two. Korvanta hands approved time to payroll, so payday starts with hours that somebody has already agreed to.',
    ],
  },
] satisfies BlogSection[]
