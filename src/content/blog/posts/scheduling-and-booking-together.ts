/*
 * Holds a short article, as static sections, on the cost of two calendars and the effect of having
 * one.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The first and last sections describe the same work before and after, with the shared system
 * between them as the cause. Reordering them would put the benefit before its reason.
 */
export default [
  {
    heading: 'Two calendars, one person',
    paragraphs: [
      'When booking and staff scheduling are separate tools, each employee has two calendars, and somebody has to change both every time plans change.',
    ],
  },
  {
    heading: 'One place for availability',
    paragraphs: [
      "In Korvanta an employee's bookable times, shifts and leave are kept in one system. The manager who plans the week can see the appointments that are already promised.",
    ],
  },
  {
    heading: 'What changes day to day',
    paragraphs: [
      'The front desk stops checking a second screen before it says yes, and clients can book at midnight without anybody confirming in the morning.',
    ],
  },
] satisfies BlogSection[]
