import { expect, type Page, test } from '@playwright/test'
import { SANDBOX, signInAs } from '../enterAs'
import { expectSound } from '../expectSound'
import { stops } from './stops'

/** Collects what must never happen on a screen. A refusal is an answer, and the browser's line about it is no fault. */
function watchForFaults(page: Page): string[] {
  const faults: string[] = []
  page.on('pageerror', ({ message }) => faults.push(message))
  page.on('console', (message) => {
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) faults.push(message.text())
  })
  page.on('response', (response) => {
    if (response.status() >= 500 || response.headers()['x-sandbox'] === 'no-such-address')
      faults.push(`${response.status()} ${response.request().method()} ${response.url().replace(SANDBOX, '')}`)
  })
  return faults
}

async function settled(page: Page) {
  await page.waitForLoadState('networkidle')
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))))
  await expect(page.locator('.MuiSkeleton-root:visible, .MuiCircularProgress-indeterminate:visible')).toHaveCount(0, {
    timeout: 30_000,
  })
}

// Recording a trace takes as long as the stop itself, and a failure names its address.
test.use({ trace: 'off' })
test.describe.configure({ timeout: 120_000 })

for (const { screen, path, as, opener } of stops)
  test(`${screen} is sound on a desk and on a phone`, async ({ page }) => {
    const faults = watchForFaults(page)
    if (as) await signInAs(page, as)

    await page.setViewportSize({ width: 1440, height: 900 })
    await page.goto(path)
    if (opener) await page.getByRole('main').getByText(opener, { exact: true }).click()

    for (const width of [1440, 360]) {
      await page.setViewportSize({ width, height: 900 })
      await settled(page)
      await expect(page.locator('#root')).not.toContainText('Page Not Found')
      expect(faults, `${path} at ${width} px`).toEqual([])
      // A screen may still be drawing itself for the new width, or leading on to another.
      await expect(() => expectSound(page)).toPass({ timeout: 20_000 })
    }
  })
