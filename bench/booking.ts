/*
 * Measures a client's long list of bookings: opening one in a dialog, closing it and scrolling.
 * The order matters, since closing needs the dialog that the first interaction opened.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const bookings = (page: Page) => page.locator('[aria-label^="View booking"]')

export const cases: BenchCase[] = [
  {
    name: 'a client’s 2,000 bookings',
    as: 'regular@demo.test',
    path: '/client/bookings?site=sunrise-studio',
    shows: bookings,
    interactions: {
      'open a booking': async (page) => {
        await bookings(page).first().click()
        await page.locator('[role=dialog]').waitFor()
      },
      'close it': async (page) => {
        await page.keyboard.press('Escape')
        // Waits for the dialog to leave the DOM; one that is merely hidden doesn't count as
        // closed.
        await page.locator('[role=dialog]').waitFor({ state: 'detached' })
      },
      scroll: (page) => page.mouse.wheel(0, 5000),
    },
  },
]
