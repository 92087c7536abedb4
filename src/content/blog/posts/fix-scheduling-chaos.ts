/*
 * Holds an article, as static sections, that goes from the cause of scattered schedules to the
 * signs, the order of moving and the result.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The signs finish the sentence begun by "if:", which is why they start in lower case and end in
 * semicolons, with a full stop on the last. A sign added at the end has to take over that full
 * stop.
 */
export default [
  {
    heading: 'How it happens',
    paragraphs: ['Nobody chooses five schedules. Each one was a quick fix on a busy day, and each stayed.'],
  },
  {
    heading: 'The signs',
    paragraphs: [
      'You have more than one schedule if:',
      '- staff ask which version is current;',
      '- swaps are agreed in a chat and never written down;',
      '- clients are booked with somebody who is on leave;',
      '- payroll begins with a round of phone calls.',
    ],
  },
  {
    heading: 'Move in order',
    paragraphs: [
      'Put the shifts in one place first. Then bring in availability and leave, so that the schedule knows who cannot work.',
      'Move swaps last, and agree that a swap counts only when it is approved there.',
    ],
  },
  {
    heading: 'What you get back',
    paragraphs: [
      'In Korvanta the same shift is what the employee sees, what they clock in to and what the manager approves. There is nothing left to reconcile.',
    ],
  },
] satisfies BlogSection[]
