/*
 * Measures two workplaces of the sales staff: the administrator's lead list at 100 rows a page,
 * and a representative's queue with a call connected. The note comes before hanging up, because
 * that step ends the call.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const leads = (page: Page) => page.locator('table[aria-label=Leads]')
/**
 * The whole text must match, so a longer label isn't taken by mistake, and a click waits until the
 * button is enabled.
 */
const button = (page: Page, text: string) => page.locator(`button:text-is("${text}"):enabled`)

export const cases: BenchCase[] = [
  {
    name: 'searching the sales leads, 100 a page',
    as: 'admin@demo.test',
    path: '/admin/sales/crm',
    async open(page) {
      await page.locator('.MuiTablePagination-root [role=combobox]').click()
      await page.locator('[role=option]:text-is("100")').click()
    },
    shows: (page) => page.locator('text=Showing 100 of'),
    interactions: {
      'tick a lead': async (page) => {
        await leads(page).locator('tbody input').first().check()
        // The tick counts once the page itself reports the selection.
        await page.locator('text=1 lead selected.').waitFor()
      },
      'type a search': async (page) => {
        await page.locator('input[type=search]').pressSequentially('willow', { delay: 120 })
        // The search leaves ten leads, so the line changes from 100 shown to 10.
        await page.locator('text=Showing 10 of 10').waitFor()
      },
    },
  },
  {
    name: 'the sales lead queue during a call',
    as: 'rep@demo.test',
    path: '/sales/leads',
    async open(page) {
      // The clicks must follow in this order, one at a time: a button may appear or become enabled
      // through the one before, and each click waits for its own.
      for (const text of ['Next Lead', 'Enable calling', 'Call via Twilio']) await button(page, text).click()
    },
    shows: (page) => page.locator('b:text-is("Call connected.")'),
    interactions: {
      'type a note': (page) =>
        page.locator('textarea:not([aria-hidden])').pressSequentially('Asks for a demo on Friday', { delay: 60 }),
      'hang up': async (page) => {
        await button(page, 'Hang up').click()
        await page.locator('text=Call completed.').waitFor()
      },
    },
  },
]
