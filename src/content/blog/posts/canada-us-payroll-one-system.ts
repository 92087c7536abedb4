/*
 * Holds an article, as static sections, that gives the shared payroll routine first and then what
 * differs between the two countries.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The rule that the employee's region decides the calculation explains why the country sections
 * follow it. The limits on Québec, on states and on local taxes are repeated as plain text in
 * several other posts, with no shared constant, so a change in coverage has to be made in each of
 * them.
 */
export default [
  {
    heading: 'One routine',
    paragraphs: [
      "In both countries you approve time, preview the payroll and finalize it. The employee's region decides what is calculated.",
    ],
  },
  {
    heading: 'In Canada',
    paragraphs: [
      'Korvanta calculates federal and provincial income tax, CPP, EI, vacation pay and statutory holiday pay, and prepares T4 slips and Records of Employment. Québec payroll is not supported.',
    ],
  },
  {
    heading: 'In the United States',
    paragraphs: [
      'It calculates federal income tax, Social Security and Medicare, reports FUTA and SUTA, and prepares W-2 forms.',
      'Finalizing is limited to the states without an income tax on wages, and local taxes are not calculated.',
    ],
  },
  {
    heading: 'Check your regions first',
    paragraphs: [
      'List where each employee works before you move. If somebody falls outside the coverage, their approved hours can be exported for another provider.',
    ],
  },
  {
    heading: 'Read on',
    paragraphs: ['See /payroll for the overview, and /payroll/canada and /payroll/usa for each country.'],
  },
] satisfies BlogSection[]
