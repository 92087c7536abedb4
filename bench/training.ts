/*
 * Measures training from both sides: the manager's library, quiz editor and resource audience, and
 * the employee taking a quiz. The manager's cases start on one path and differ by the tab they
 * open. Several steps lean on the one before, such as typing in a dialog that was just opened or
 * choosing from options that a search brought up.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const openTab = (page: Page, name: string) => page.locator(`[role=tab]:text-is("${name}")`).click()
const cards = (page: Page) => page.locator('main article')
const dialog = (page: Page) => page.locator('[role=dialog]')

export const cases: BenchCase[] = [
  {
    name: 'a training library of 500 assets',
    path: '/manager/training',
    open: (page) => openTab(page, 'Library'),
    shows: cards,
    interactions: {
      'next page': async (page) => {
        await page.locator('[aria-label="Go to next page"]').click()
        await page.getByText('Showing page 2 of').waitFor()
      },
      'narrow by typing': async (page) => {
        await page.locator('main input[type=search]').pressSequentially('safety')
        // Index 3 is the fourth card, so the step ends when the search has left three cards or
        // fewer.
        await cards(page).nth(3).waitFor({ state: 'detached' })
      },
    },
  },
  {
    name: 'editing a training quiz of 50 questions',
    path: '/manager/training',
    async open(page) {
      await openTab(page, 'Quizzes')
      await page.getByText('Annual certification').click()
    },
    // The last of the 50 questions stands for the whole list.
    shows: (page) => page.locator('[aria-label="Edit question 50"]'),
    interactions: {
      'open a question': async (page) => {
        await page.locator('[aria-label="Edit question 1"]').click()
        await dialog(page).waitFor()
      },
      // Types in the dialog that opening a question has left on screen.
      type: (page) => dialog(page).locator('input[type=text]').first().pressSequentially(' first'),
    },
  },
  {
    name: 'taking a training quiz of 50 questions',
    path: '/employee/my-training',
    // Either wording will do, so the case also runs for an employee who is offered another
    // attempt.
    open: (page) => page.getByText(/^(Start|Retry) quiz$/).click(),
    // Index 49 is the fiftieth question, so the quiz must be there in full.
    shows: (page) => dialog(page).locator('fieldset').nth(49),
    interactions: { answer: (page) => dialog(page).locator('input[type=radio]').first().check() },
  },
  {
    name: 'a training resource’s audience among 500 employees',
    path: '/manager/training',
    async open(page) {
      await openTab(page, 'Learning Resources')
      // Waits until the tab has loaded its list. The case counts on a list that is still empty.
      await page.getByText('No learning resources shared yet.').waitFor()
      await page.getByText('Share resource').click()
    },
    shows: (page) => page.getByLabel('Add individual employees'),
    interactions: {
      search: async (page) => {
        await page.getByLabel('Add individual employees').pressSequentially('an')
        // Leaves the options open for the next step, which picks the first.
        await page.locator('[role=option]').first().waitFor()
      },
      choose: async (page) => {
        await page.locator('[role=option]').first().click()
        // The count confirms that the choice has joined the audience.
        await page.getByText('1 individual employee(s)').waitFor()
      },
    },
  },
]
