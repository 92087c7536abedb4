/*
 * Copies both embed snippets from the manager's settings and tries them in a page served from
 * another origin. pasteElsewhere replaces the settings page, so both snippets are read before the
 * first is pasted.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, type Page, test } from '@playwright/test'
import { enterAs } from './enterAs'

const COLOR = '#aa0055'

/** Opens somebody else's website, into which a snippet was pasted. */
async function pasteElsewhere(page: Page, snippet: string) {
  const site = createServer((_request, answer) =>
    answer
      .setHeader('Content-Type', 'text/html')
      .end(`<!doctype html><title>My shop</title><h1>My shop</h1>${snippet}`),
  )
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((listening) => site.listen(0, '127.0.0.1', listening))
  await page.goto(`http://127.0.0.1:${(site.address() as AddressInfo).port}/`)
  // The page has loaded by now, so the server is no longer needed.
  site.close()
}

async function expectBookingInColor(page: Page) {
  const booking = page.frameLocator('iframe')
  await expect(booking.getByRole('heading', { name: 'Morning Pilates' })).toBeVisible()
  const colorsInUse = () =>
    booking
      .locator('a, button')
      .evaluateAll((controls) => controls.map((control) => getComputedStyle(control).backgroundColor))
  // Browsers report colors as rgb: aa is 170, 00 is 0 and 55 is 85. Polling gives the frame time
  // to take the color on.
  await expect.poll(colorsInUse).toContain('rgb(170, 0, 85)')
}

test('both embed snippets, pasted into another page, show the booking in the chosen color', async ({ page }) => {
  test.slow()
  await enterAs(page, 'manager', '/manager/settings?tab=embed')
  await page.getByLabel('Primary color').fill(COLOR)
  const script = await page.getByLabel('Script snippet (paste into your page)').inputValue()
  // The iframe snippet is read after this choice, the script snippet before it.
  await page.getByLabel('Inline embed').check()
  const iframe = await page.getByLabel('Iframe snippet (paste into your page)').inputValue()

  await pasteElsewhere(page, iframe)
  await expectBookingInColor(page)

  await pasteElsewhere(page, script)
  const button = page.getByRole('button', { name: 'Book Now' })
  await expect(button).toHaveCSS('background-color', 'rgb(170, 0, 85)')
  await button.click()
  await expectBookingInColor(page)
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
})
