/*
 * Holds a short article, as static sections, that moves from a double-booked afternoon to its
 * remedy.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The Thursday conflict in the first section is what the second one answers, so they belong in
 * this order. The satisfies check reports a wrong section shape in this module.
 */
export default [
  {
    heading: 'The open slot that was not open',
    paragraphs: [
      'A client books Thursday at three. The provider asked for Thursday off last week, in another tool.',
      'Both tools did their job, and the client still gets an apology.',
    ],
  },
  {
    heading: 'Book against real availability',
    paragraphs: [
      "In Korvanta the times that a client sees come from each provider's own availability, and a time that is taken is no longer offered.",
    ],
  },
  {
    heading: 'Let bookings inform the schedule',
    paragraphs: [
      'With bookings and shifts in one place, you can see a full Saturday coming and staff it, or see a quiet Tuesday and offer it to clients.',
    ],
  },
] satisfies BlogSection[]
