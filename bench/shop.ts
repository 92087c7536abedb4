/*
 * Measures the shop's two large tables, products and orders, which are tabs of the same management
 * page. Both cases share the paging and search steps and open a row through its first button. The
 * orders are set to 100 a page before anything is measured on them.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const HUB = '/manager/advanced-management'
/**
 * The exact match takes the tab with this very name, not one that merely contains it.
 */
const panel = (page: Page, name: string) => page.locator('[role=tab]').getByText(name, { exact: true }).click()
const products = (page: Page) => page.locator('table[aria-label=Products] tbody tr')
const orders = (page: Page) => page.locator('table[aria-label="Product orders"] tbody tr')
const nextPage = (page: Page) => page.locator('[aria-label="Go to next page"]').click()
/**
 * Builds a search step for the given text. It types into the last search input, as the page may
 * hold more than one.
 */
const search = (text: string) => (page: Page) => page.locator('input[type=search]').last().pressSequentially(text)

export const cases: BenchCase[] = [
  {
    name: 'the shop with 2,000 products',
    path: HUB,
    open: (page) => panel(page, 'Products'),
    shows: products,
    interactions: {
      'next page': nextPage,
      'sort by name': (page) => page.locator('th').getByText('Name').click(),
      search: search('fig'),
      'open the editor': async (page) => {
        await products(page).first().locator('button').first().click()
        await page.getByText('Core details').waitFor()
      },
    },
  },
  {
    name: 'the shop’s orders, 100 a page',
    path: HUB,
    async open(page) {
      await panel(page, 'Product Orders')
      await page.locator('.MuiTablePagination-root [role=combobox]').click()
      await page.locator('[role=option][data-value="100"]').click()
    },
    // This range needs 100 rows on the page, so a table still at a smaller size doesn't pass.
    shows: (page) => page.getByText(/^1–100 of/),
    interactions: {
      'next page': nextPage,
      'sort by total': (page) => page.locator('th').getByText('Total').click(),
      search: search('mas'),
      'open an order': async (page) => {
        await orders(page).first().locator('button').first().click()
        // A heading inside the order, so the step lasts until its details are there.
        await page.getByText('Financials').waitFor()
      },
    },
  },
]
