/*
 * Measures turning the pages of a leave ledger of 10,000 rows, by one page and then to the last.
 * The report is chosen and fetched while the case opens.
 */
import type { BenchCase } from '../scripts/benchCase'

export const cases: BenchCase[] = [
  {
    name: 'a leave report of 10,000 rows',
    path: '/manager/leaves',
    async open(page) {
      await page.getByRole('tab', { name: 'Leave Reports' }).click()
      await page.getByRole('combobox', { name: 'Report type' }).click()
      await page.getByRole('option', { name: 'Ledger' }).click()
      await page.getByRole('button', { name: 'Refresh', exact: true }).click()
    },
    // The heading of this column tells that the ledger has taken its place on the page.
    shows: (page) => page.locator('th', { hasText: 'Running balance' }),
    interactions: {
      'next page': (page) => page.locator('[aria-label="Go to next page"]:visible').click(),
      'last page': (page) => page.locator('[aria-label="Go to last page"]:visible').click(),
    },
  },
]
