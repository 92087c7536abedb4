/*
 * Measures payroll pages for 500 employees: typing in the editor, paging through T4 slips and
 * scrolling two long tables to their end. The tables share helpers that are built from a table's
 * label. In the editor, the enabled send button is the sign of rest, both after loading the
 * preview and after typing.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const bonus = (page: Page) => page.locator('input[name=bonus]')
/**
 * Presence isn't enough: the button must also be enabled, so the wait lasts as long as the page
 * keeps it disabled.
 */
const settled = (page: Page) => page.locator('button:has-text("Send to Employee"):enabled').waitFor()

const firstCell = (label: string) => (page: Page) => page.locator(`table[aria-label="${label}"] tbody td`).first()

const scrollToEnd = (label: string) => async (page: Page) => {
  // A table may be split into several bodies, and the last one holds its end.
  const lastBlock = page.locator(`table[aria-label="${label}"] tbody`).last()
  await lastBlock.scrollIntoViewIfNeeded()
  // `td + td` needs a cell that follows another one, so a body with a single placeholder cell
  // doesn't count as filled.
  await lastBlock.locator('td + td').first().waitFor()
}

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
        // Selecting the old bonus makes the typing replace it.
        await bonus(page).selectText()
        // Seven keys 80 ms apart take a little over half a second, so the page may react between
        // them.
        await bonus(page).pressSequentially('1250.75', { delay: 80 })
        await settled(page)
      },
    },
  },
  {
    name: '500 T4 slips',
    path: '/manager/T4',
    shows: firstCell('T4 slips'),
    interactions: {
      'turn the page': async (page) => {
        await page.locator('[aria-label="Go to next page"]').click()
        await page.getByText(/^26–50 of/).waitFor()
      },
      'open a row’s menu': async (page) => {
        await page.locator('[aria-label^="More for T4"]').first().click()
        await page.locator('[role=menu]').waitFor()
      },
    },
  },
  {
    name: 'attendance of 500 employees over a month',
    path: '/manager/attendance',
    shows: firstCell('Attendance'),
    interactions: { 'scroll to the end': scrollToEnd('Attendance') },
  },
  {
    name: 'an edit history of 5,000 rows',
    path: '/manager/audit',
    shows: firstCell('Audit history'),
    interactions: { 'scroll to the end': scrollToEnd('Audit history') },
  },
]
