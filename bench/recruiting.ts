/*
 * Measures a search among 5,000 candidates and a master calendar of 5,000 events. The candidates
 * appear after the form is submitted, while the calendar needs no opening step.
 */
import type { BenchCase } from '../scripts/benchCase'

const ROWS = 'table[aria-label=Candidates] tbody tr'
/**
 * Skips events that are in the DOM but not displayed.
 */
const EVENTS = '[data-tooltip]:visible'

export const cases: BenchCase[] = [
  {
    name: 'searching 5,000 candidates',
    path: '/employee/candidate-search',
    open: (page) => page.locator('form[aria-label="Search candidates"] [type=submit]').click(),
    shows: (page) => page.locator(ROWS).first(),
    interactions: {
      'type a name': (page) => page.getByLabel('Name or email').pressSequentially('an'),
      'turn the page': async (page) => {
        await page.locator('[aria-label="Go to next page"]').click()
        // With 25 rows a page, this range marks the second page; the total after it is left open.
        await page.getByText(/^26–50 of/).waitFor()
      },
    },
  },
  {
    name: 'the master calendar of 5,000 events',
    path: '/manager/master-calendar',
    shows: (page) => page.locator(EVENTS).first(),
    interactions: {
      'look for a recruiter': (page) =>
        page.getByRole('combobox', { name: 'Filter by Recruiter' }).pressSequentially('an'),
    },
  },
]
