/*
 * Measures the dashboard of 500 employee cards and the operations overview. The dashboard's steps
 * form a chain: a card is opened, an access granted, the list narrowed to a department and then
 * restored. The number of cards, not a single element, tells when the list has filled or a filter
 * has taken effect.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const cards = (page: Page) => page.locator('main h3 > button')
/**
 * Polls inside the page until the comparison holds. `test` is pasted into the expression as source
 * text, so '> 450' gives "length > 450"; it has to be an operator with a number.
 */
const cardsCounted = (page: Page, test: string) =>
  page.waitForFunction(`document.querySelectorAll('main h3 > button').length ${test}`)

export const cases: BenchCase[] = [
  {
    name: '500 employee cards',
    path: '/manager/dashboard',
    shows: cards,
    interactions: {
      'open a card': async (page) => {
        // Waits for nearly all of the 500 cards, so the click doesn't land in a list that is still
        // filling.
        await cardsCounted(page, '> 450')
        await cards(page).nth(3).click()
        await page.getByText('Payroll access').waitFor()
      },
      'grant an access': async (page) => {
        await page.getByText('Collect payments (self only)').click()
        await page.getByText('Payment access updated.').waitFor()
      },
      'choose a department': async (page) => {
        await page.locator('main [role=combobox]').first().click()
        await page.locator('[role=option]').nth(2).click()
        // Fewer than 100 cards rules out the full list without tying the step to the exact size of
        // a department.
        await cardsCounted(page, '< 100')
      },
      'clear the filter': async (page) => {
        await page.getByText('Clear filter').click()
        await cardsCounted(page, '> 450')
      },
      scroll: (page) => page.mouse.wheel(0, 5000),
    },
  },
  {
    name: 'the operations overview',
    path: '/manager/overview',
    shows: (page) => page.getByText('Live Workforce'),
    interactions: {
      'show the week': async (page) => {
        await page.getByText('This Week').click()
        await page.getByText('Week range').waitFor()
      },
      'choose among 500 employees': async (page) => {
        await page.getByText('Compare Employees').click()
        await page.getByLabel('Select Employees').click()
        await page.locator('[role=option]').first().click()
      },
    },
  },
]
