import { expect, type Page } from '@playwright/test'
import axe from 'axe-core'

/** The rules that the page breaks, each with the elements that break it. Framed pages have journeys of their own. */
async function violationsOf(page: Page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source)
  return page.evaluate(async () => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({
      resultTypes: ['violations'],
      iframes: false,
    })
    return violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html.slice(0, 160))])
  })
}

/** What is still fading in has colors that nobody chose. */
const hasStoppedMoving = () =>
  document
    .getAnimations()
    .every(({ playState, effect }) => playState !== 'running' || Number(effect?.getComputedTiming().endTime) > 3000)

/** Nothing on the page bars somebody from using it, and nothing sticks out of the window. */
export async function expectSound(page: Page) {
  await page.waitForFunction(hasStoppedMoving)
  expect(await violationsOf(page)).toEqual([])
  const overflow = await page.evaluate(() => document.documentElement.scrollWidth - window.innerWidth)
  expect(overflow, 'pixels that stick out of the window').toBeLessThanOrEqual(0)
}
