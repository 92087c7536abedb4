/*
 * Holds two cases on the site builder with a page of 40 sections: showing it, and typing one
 * letter into a heading after many edits. The second does its long typing beforehand, so the
 * interaction itself holds a single keystroke.
 */
import type { Page } from '@playwright/test'
import type { BenchCase } from '../scripts/benchCase'

const UNDO_STEPS = 100
const firstFrame = (page: Page) => page.locator('[data-canvas-section-idx="0"]')
/**
 * Sections count from 0, so index 39 is the fortieth.
 */
const lastSection = (page: Page) => page.locator('[data-canvas-section-idx="39"] section')

/** Opens the hero's heading in the inspector's "Advanced" tab, whose fields write at once, and fills the history. */
async function prepareTyping(page: Page) {
  await lastSection(page).waitFor()
  await page.getByLabel('Simple mode', { exact: true }).uncheck()
  await firstFrame(page).locator('button[aria-pressed]').click()
  await page.locator('#inspector-block [role=tab]', { hasText: 'Advanced' }).click()
  const heading = page.locator('#inspector-block').getByLabel('Heading', { exact: true })
  await heading.fill('')
  // The text has five characters, so 100 / 5 = 20 repeats give 100 separate key presses, where
  // `fill` would write them in one go. The trailing space is what lets the next letter read as
  // "calm Q".
  await heading.pressSequentially('calm '.repeat(UNDO_STEPS / 5))
}

export const cases: BenchCase[] = [
  { name: 'the site builder on a page of 40 sections', path: '/manage/website/builder', shows: lastSection },
  {
    name: 'a keystroke in the site builder, with 40 sections and 100 undo steps',
    path: '/manage/website/builder',
    shows: lastSection,
    open: prepareTyping,
    interactionLimit: 50,
    interactions: {
      'type a letter': async (page) => {
        await page.keyboard.press('Q')
        // The key goes to the inspector's field, but the step ends when the canvas shows the
        // letter.
        await firstFrame(page).getByText('calm Q').waitFor()
      },
    },
  },
]
