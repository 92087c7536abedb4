import { readFileSync } from 'node:fs'
import { gzipSync } from 'node:zlib'
import { expect, type Page, type Response, test } from '@playwright/test'
import { signInAs } from './enterAs'
import { enterAsClient } from './enterAsClient'

interface Budget {
  page: string
  /** A text that stands in the page's content. */
  shows: string
  /** JavaScript asked for until the content shows, in kilobytes after gzip. */
  maxScriptKb: number
  /** How much the layout may jump while the page loads. */
  maxLayoutShift?: number
  host?: string
  /** Opens the page as a signed-in client. */
  asClient?: boolean
  /** Opens the page as one of the staff's demo accounts, such as "manager". */
  as?: string
}

const budgets = JSON.parse(readFileSync('budgets.json', 'utf8')) as Budget[]

interface Measures {
  /** When the text was first on the page, on the page's own clock: this test may hear of it much later. */
  shownAt: number
  layoutShift: number
}

const measures = (page: Page) => page.evaluate(() => (window as unknown as { measures: Measures }).measures)

function measure(text: string) {
  const found: Measures = { shownAt: 0, layoutShift: 0 }
  Object.assign(window, { measures: found })
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & { value: number; hadRecentInput: boolean })[])
      if (!entry.hadRecentInput) found.layoutShift += entry.value
  }).observe({ type: 'layout-shift', buffered: true })
  new MutationObserver((_, observer) => {
    // biome-ignore lint/performance/useDomNodeTextContent: hidden text does not count as shown
    if (!document.getElementById('root')?.innerText.includes(text)) return
    found.shownAt = performance.now()
    observer.disconnect()
  }).observe(document, { childList: true, subtree: true, characterData: true })
}

for (const { page: path, shows, maxScriptKb, maxLayoutShift, host = 'localhost', asClient, as } of budgets)
  test(`${host}${path} shows its content with at most ${maxScriptKb} KB of scripts`, async ({ page, baseURL }) => {
    const scripts: Response[] = []
    page.on('response', (response) => response.request().resourceType() === 'script' && scripts.push(response))
    if (asClient) await enterAsClient(page)
    if (as) await signInAs(page, as)
    await page.addInitScript(measure, shows)
    const address = new URL(path, baseURL)
    address.hostname = host
    await page.goto(address.href)
    await expect.poll(async () => (await measures(page)).shownAt).toBeGreaterThan(0)
    await page.waitForLoadState('networkidle')

    const early = await page.evaluate(() => {
      const { shownAt } = (window as unknown as { measures: Measures }).measures
      const resources = performance.getEntriesByType('resource')
      return resources.filter(({ startTime }) => startTime <= shownAt).map(({ name }) => name)
    })
    const sizes = await Promise.all(
      scripts
        .filter((script) => early.includes(script.url()))
        .map(async (script) => ({ name: script.url(), kb: gzipSync(await script.body()).length / 1024 })),
    )
    const total = sizes.reduce((sum, { kb }) => sum + kb, 0)
    const largest = sizes.sort((a, b) => b.kb - a.kb).map(({ name, kb }) => `${kb.toFixed(1)} ${name.split('/').pop()}`)
    console.log(`${path}: ${total.toFixed(0)} KB`)
    expect(total).toBeGreaterThan(100)
    expect(total, largest.join('\n')).toBeLessThanOrEqual(maxScriptKb)
    if (maxLayoutShift !== undefined) expect((await measures(page)).layoutShift).toBeLessThanOrEqual(maxLayoutShift)
  })
