/*
 * Measures the table of 3,000 service assignments: paging, sorting, narrowing to a department and
 * opening a row. The last two go on until the page has answered with new text, so they cover more
 * than the clicks.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const rows = (page: Page) => page.locator('table[aria-label=Assignments] tbody tr')

export const cases: BenchCase[] = [
  {
    name: '3,000 service assignments',
    path: '/manager/advanced-management',
    open: (page) => page.locator('button', { hasText: 'Assign Services' }).click(),
    shows: rows,
    interactions: {
      'next page': (page) => page.locator('[aria-label="Go to next page"]').click(),
      'sort by employee': (page) => page.locator('th').getByText('Employee').click(),
      'choose a department': async (page) => {
        await page.getByText('All Departments').click()
        // Counting starts at 0, so this takes the third option.
        await page.locator('[role=option]').nth(2).click()
        // The employee field's placeholder marks that the chosen department has reached the rest
        // of the form.
        await page.getByPlaceholder('All in Department').waitFor()
      },
      'open an assignment': async (page) => {
        await rows(page).first().locator('button').first().click()
        await page.getByText('Edit Assignment').waitFor()
      },
    },
  },
]
