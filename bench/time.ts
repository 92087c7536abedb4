/*
 * Measures three tables of time tracking: entries, anomalies and punch locations. The first and
 * last switch to the previous week before their rows are looked for, and each table is found by
 * its label.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const rowsOf = (label: string) => (page: Page) => page.locator(`table[aria-label="${label}"] tbody tr`)
/**
 * Looks inside the main content, so the same words in a menu outside it aren't clicked.
 */
const openLastWeek = (page: Page) => page.locator('main').getByText('Last week').click()

export const cases: BenchCase[] = [
  {
    name: 'a week of 2,500 time entries',
    path: '/manager/time-tracking',
    open: openLastWeek,
    shows: rowsOf('Time entries'),
    interactions: {
      'tick them all': async (page) => {
        await page.locator('input[aria-label="Select all"]').click()
        // The bulk action's appearance shows that the page has taken in the selection.
        await page.getByText('Approve selected').waitFor()
      },
      'untick one': (page) => page.locator('td.tick input').first().uncheck(),
    },
  },
  { name: 'a month of anomalies', path: '/manager/time-tracking-fraud', shows: rowsOf('Anomaly events') },
  {
    name: 'a week of punch locations',
    path: '/manager/time-tracking-locations',
    open: openLastWeek,
    shows: rowsOf('Punch locations'),
  },
]
