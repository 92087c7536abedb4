/*
 * Measures three long lists of the platform's administration: tenants, audit entries and ledger
 * entries. They run under one account and share the row locator, and the first two share the
 * paging step as well.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

/** The sandbox makes its thousands of tenants and entries for this account alone. */
const as = 'fleet@demo.test'

const rows = (page: Page) => page.locator('tbody tr')

async function turnPage(page: Page) {
  await page.locator('[aria-label="Go to next page"]').click()
  // Pages hold ten rows, so this range is the second page; the step fits a list that stands on its
  // first.
  await page.locator('text=/^11–20 of/').waitFor()
}

export const cases: BenchCase[] = [
  {
    name: '5,000 tenants',
    as,
    path: '/admin/search',
    // Submits the search form as it stands, with nothing typed, to bring up the rows.
    open: (page) => page.locator('button[type=submit]').click(),
    shows: rows,
    interactions: {
      'turn the page': turnPage,
      type: (page) => page.locator('input[type=search]').pressSequentially('maple'),
    },
  },
  {
    name: '10,000 audit entries',
    as,
    path: '/admin/audit-logs',
    shows: rows,
    interactions: {
      'turn the page': turnPage,
      async search(page) {
        await page.locator('input[type=search]').pressSequentially('ticket')
        // Waits for a listed entry, as the word typed into the input is no text of the page.
        await page.locator('text=ticket.create').first().waitFor()
      },
    },
  },
  {
    name: '10,000 ledger entries',
    as,
    path: '/admin/sales/ledger',
    shows: rows,
    interactions: { scroll: (page) => page.mouse.wheel(0, 20_000) },
  },
]
