// Takes the block library's preview pictures from the renderers, on a running pair of servers:
//   npx tsx scripts/blockPreviews.ts
// PORT and SANDBOX_PORT choose the pair. The blocks are published on blank-studio, which a restart empties again.
import { chromium } from '@playwright/test'
import { newLibraryBlock } from '@/builder/library/blockLibrary'
import { picturedBlocks, previewPath } from '@/builder/library/blockPreviews'
import { findChromium } from './chromium'
import { demoSession } from './demoSession'

const api = `http://localhost:${process.env.SANDBOX_PORT ?? 5000}`
const { token } = await demoSession(api, 'blank@demo.test')
const browser = await chromium.launch({ executablePath: findChromium() })
const page = await browser.newPage({
  baseURL: `http://localhost:${process.env.PORT ?? 3000}`,
  viewport: { width: 1200, height: 800 },
  deviceScaleFactor: 0.7,
  reducedMotion: 'reduce',
})

const post = (path: string, data: object) =>
  page.request.post(`${api}${path}`, { data, headers: { Authorization: `Bearer ${token}` }, failOnStatusCode: true })

const slug = `blocks-${Date.now()}`
const sections = picturedBlocks.map((key) => ({ id: key, ...newLibraryBlock(key) }))
await post('/api/website/pages', { slug, content: { sections } })
await post('/admin/website/publish', {})

await page.goto(`/blank-studio?page=${slug}`)
// Nothing that sticks to the window may lie over a picture, and a flat block gets room around it.
await page.addStyleTag({
  content: `header, button[aria-label^=Chat] { display: none !important }
    .page-scope > div > section { position: static !important; display: grid; align-content: center; min-height: 784px; padding: 24px 0 !important }`,
})
for (const key of picturedBlocks) {
  const section = page.locator(`section#${key}`)
  await section.scrollIntoViewIfNeeded()
  await page.waitForLoadState('networkidle')
  await page.waitForTimeout(400)
  await section.screenshot({ path: `public${previewPath(key)}` })
}
await browser.close()
