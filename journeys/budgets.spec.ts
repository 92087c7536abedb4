import { readFileSync } from 'node:fs'
import { gzipSync } from 'node:zlib'
import { expect, type Response, test } from '@playwright/test'
import { enterAsClient } from './enterAsClient'

interface Budget {
  page: string
  /** What counts as the page's content, as a Playwright selector. */
  shows: string
  /** JavaScript asked for until the content shows, in kilobytes after gzip. */
  maxScriptKb: number
  /** How much the layout may jump while the page loads. */
  maxLayoutShift?: number
  host?: string
  /** Opens the page as a signed-in client. */
  asClient?: boolean
}

const budgets = JSON.parse(readFileSync('budgets.json', 'utf8')) as Budget[]

for (const { page: path, shows, maxScriptKb, maxLayoutShift, host = 'localhost', asClient } of budgets)
  test(`${host}${path} shows its content with at most ${maxScriptKb} KB of scripts`, async ({ page, baseURL }) => {
    const scripts: Response[] = []
    page.on('response', (response) => response.request().resourceType() === 'script' && scripts.push(response))
    await page.addInitScript(() => {
      const totals = window as unknown as { layoutShift: number }
      totals.layoutShift = 0
      new PerformanceObserver((list) => {
        for (const entry of list.getEntries() as (PerformanceEntry & { value: number; hadRecentInput: boolean })[])
          if (!entry.hadRecentInput) totals.layoutShift += entry.value
      }).observe({ type: 'layout-shift', buffered: true })
    })
    if (asClient) await enterAsClient(page)
    const address = new URL(path, baseURL)
    address.hostname = host
    await page.goto(address.href, { waitUntil: 'commit' })
    await page.locator(shows).first().waitFor()
    const loaded = [...scripts]
    const sizes = await Promise.all(
      loaded.map(async (script) => ({ name: script.url(), kb: gzipSync(await script.body()).length / 1024 })),
    )
    const total = sizes.reduce((sum, { kb }) => sum + kb, 0)
    const largest = sizes.sort((a, b) => b.kb - a.kb).map(({ name, kb }) => `${kb.toFixed(1)} ${name.split('/').pop()}`)
    console.log(`${path}: ${total.toFixed(0)} KB`)
    expect(total, largest.join('\n')).toBeLessThanOrEqual(maxScriptKb)

    if (maxLayoutShift === undefined) return
    await page.waitForLoadState('networkidle')
    const shift = await page.evaluate(() => (window as unknown as { layoutShift: number }).layoutShift)
    expect(shift).toBeLessThanOrEqual(maxLayoutShift)
  })
