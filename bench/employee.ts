/*
 * Measures two of an employee's own pages under load: a calendar of 8,000 slots and a time history
 * of 2,000 rows. The history gets a wider date range before its rows are looked for.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const rows = (page: Page) => page.locator('table[aria-label="Time history"] tbody tr')

export const cases: BenchCase[] = [
  {
    name: 'an employee’s calendar of 8,000 slots',
    path: '/employee/dashboard?tab=calendar',
    shows: (page) => page.locator('.slot-event'),
    interactions: {
      // A booked slot opens its dialog.
      'select a day': (page) => page.locator('.slot-event:has(.slot-tag)').first().click(),
      'go back a month': (page) => page.locator('[aria-label=Previous]').click(),
      'show the week': (page) => page.locator('button:text-is("Week")').click(),
    },
  },
  {
    name: 'an employee’s time history of 2,000 rows',
    path: '/employee/my-time',
    async open(page) {
      // The early start date lets years of old entries into the list.
      await page.getByRole('textbox', { name: 'From', exact: true }).fill('2015-01-01')
    },
    shows: rows,
    interactions: {
      scroll: (page) => page.mouse.wheel(0, 20_000),
      'collapse the shift card': async (page) => {
        await page.locator('[aria-label="Collapse shift card"]').click()
        // The button's label turns from Collapse to Expand, so finding the new label proves that
        // the card has closed.
        await page.locator('[aria-label="Expand shift card"]').waitFor()
      },
    },
  },
]
