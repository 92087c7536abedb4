/*
 * Measures three views of 10,000 bookings: a table, the payments and the checkout calendar. The
 * first two share the paging and search steps, whose locators fit either page. In the calendar the
 * steps build on one another: a booking is opened, a tip chosen and the dialog closed before the
 * month is turned.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const rows = (page: Page) => page.locator('table[aria-label="Manager Bookings"] tbody tr')
const cards = (page: Page) => page.locator('ul[aria-label=Payments] > li')
/**
 * Leaves out lines that are in the DOM but not displayed, so the first match can be clicked.
 */
const events = (page: Page) => page.locator('.line:visible')
/**
 * Takes the last search input, as a page may hold more than one. The three letters arrive as
 * separate key presses, so the page reacts to each of them.
 */
const search = (page: Page) => page.locator('input[type=search]').last().pressSequentially('mas')
const nextPage = (page: Page) => page.locator('[aria-label="Go to next page"]').click()

export const cases: BenchCase[] = [
  {
    name: 'the table of 10,000 bookings',
    path: '/manager/advanced-management',
    open: (page) => page.locator('button', { hasText: 'Manager Bookings' }).click(),
    shows: rows,
    interactions: {
      'next page': nextPage,
      'sort by time': (page) => page.locator('th').getByText('When (local)').click(),
      search,
      "open a row's menu": async (page) => {
        await rows(page).first().locator('button').click()
        await page.locator('[role=menu]').waitFor()
      },
    },
  },
  {
    name: 'the payments of 10,000 bookings',
    path: '/manager/payments',
    shows: cards,
    interactions: {
      'next page': nextPage,
      'filter by status': (page) => page.getByText(/^Paid: /).click(),
      search,
      'open a history': async (page) => {
        await cards(page).first().getByText('View').click()
        // Waits for a line of the history itself, so the step covers its content too.
        await page.getByText('Ref: ').first().waitFor()
      },
    },
  },
  {
    name: 'the checkout calendar of 10,000 bookings',
    path: '/manager/booking-checkout',
    shows: events,
    interactions: {
      'open a booking': async (page) => {
        await events(page).first().click()
        await page.locator('[role=dialog]').waitFor()
      },
      'choose a tip': (page) => page.getByText('15%', { exact: true }).click(),
      'close it': async (page) => {
        await page.keyboard.press('Escape')
        // Lasts until the dialog has left the DOM, so the month isn't turned with it still open.
        await page.locator('[role=dialog]').waitFor({ state: 'detached' })
      },
      'next month': (page) => page.locator('[aria-label=Next]').click(),
    },
  },
]
