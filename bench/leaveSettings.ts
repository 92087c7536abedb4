/*
 * Measures a settings page with two busy parts: a paged preview of 500 employees and the policy
 * form beside it. The allowance is typed while the preview stands on the page, so the cost of that
 * neighbour is part of the result.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const preview = (page: Page) => page.locator('[aria-label="Preview employee balance impact"]')
const vacation = (page: Page) => page.locator('[aria-label="Vacation policy"]')

export const cases: BenchCase[] = [
  {
    name: 'leave settings: a preview of 500 employees, and typing in a policy beside it',
    path: '/manager/leaves',
    async open(page) {
      await page.locator('[role=tab]', { hasText: 'Leave Settings' }).click()
      await page.locator('button:text("Preview balance impact")').click()
    },
    shows: (page) => preview(page).locator('tbody td').first(),
    interactions: {
      'turn the page': async (page) => {
        await preview(page).locator('[aria-label="Go to next page"]').click()
        // A page holds 25 employees, so the second runs from 26 to 50.
        await preview(page).getByText('26–50 of 500').waitFor()
      },
      'type an allowance': async (page) => {
        const amount = vacation(page).locator('input[inputmode=decimal]').first()
        // With the old amount selected, the first key replaces it; otherwise the digits would be
        // added to it.
        await amount.selectText()
        await amount.pressSequentially('17.25', { delay: 80 })
        // The policy repeats its amount as text, and the full figure appears there once the last
        // digit has been handled.
        await vacation(page).getByText('17.25 days', { exact: true }).waitFor()
      },
    },
  },
]
