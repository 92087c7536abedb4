/*
 * Holds a comparison article as static sections: the reader's own payday comes first, then the
 * product's scope, questions for the other vendor, and a way to use both.
 */
import type { BlogSection } from '../blogPosts'

/**
 * Facts about the other vendor are put as questions, so the text makes no claim about its coverage
 * or plans that could go out of date. The section on using both relies on the regional limits
 * given in the second section.
 */
export default [
  {
    heading: 'Start with your last payday',
    paragraphs: [
      'Write down what took the time. If it was filings and benefits, you are shopping for a payroll product. If it was finding out who worked when, you are shopping for operations.',
    ],
  },
  {
    heading: 'What Korvanta does',
    paragraphs: [
      'It joins booking, scheduling, time tracking and leave to payroll, in Canada outside Québec and in the U.S. states without an income tax on wages.',
    ],
  },
  {
    heading: 'What to ask Gusto',
    paragraphs: [
      'Ask which of your regions it covers, how hours and tips get in, what it files for you, and which plan you would need. Its own answers will be more current than ours.',
    ],
  },
  {
    heading: 'You may want both',
    paragraphs: [
      "A team outside Korvanta's payroll coverage can still schedule and approve time here, and export the hours for its payroll provider.",
    ],
  },
  {
    heading: 'Links',
    paragraphs: ['The side-by-side guide is at /compare/gusto, and our payroll overview is at /payroll.'],
  },
] satisfies BlogSection[]
