import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const bonus = (page: Page) => page.locator('input[name=bonus]')
const settled = (page: Page) => page.locator('button:has-text("Send to Employee"):enabled').waitFor()

export const cases: BenchCase[] = [
  {
    name: 'typing in the payroll editor, among 500 employees',
    path: '/manager/payroll',
    async open(page) {
      await page.locator('[aria-label="Set both dates to today"]').click()
      await page.locator('input[placeholder="— None —"]').click()
      await page.locator('[role=option]').nth(5).click()
      await page.locator('button:text("Load Preview")').click()
      await settled(page)
    },
    shows: bonus,
    interactions: {
      'type a bonus': async (page) => {
        await bonus(page).selectText()
        await bonus(page).pressSequentially('1250.75', { delay: 80 })
        await settled(page)
      },
    },
  },
]
