// Takes pictures of pages of a running pair of servers:
//   npx tsx scripts/look.ts [--as client@demo.test] [--width 360,1440] [--host sunrise-studio.test] [--full]
//                           [--theme dark] [--lang fa] [--out folder] /path [/path …]
// PORT and SANDBOX_PORT choose the pair; the pictures land in .screens/.
import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { chromium } from '@playwright/test'
import { findChromium } from './chromium'
import { demoSession } from './demoSession'

/**
 * The positionals are the paths to visit. An unknown option throws before a browser starts.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    width: { type: 'string', default: '360,1440' },
    host: { type: 'string', default: 'localhost' },
    wait: { type: 'string', default: '600' },
    lang: { type: 'string' },
    theme: { type: 'string' },
    out: { type: 'string', default: '.screens' },
    full: { type: 'boolean', default: false },
  },
})
const port = process.env.PORT ?? '3000'
const api = `http://localhost:${process.env.SANDBOX_PORT ?? 5000}`
/**
 * Entries for the browser's storage. Theme and language come after the sign-in, so they win over
 * equal keys from it; options left out add nothing.
 */
const session = {
  ...(values.as ? await demoSession(api, values.as) : {}),
  ...(values.theme && { theme: values.theme }),
  ...(values.lang && { korvanta_lang: values.lang }),
}

/**
 * Hosts ending in `.test` lead to this machine, so a tenant's domain needs no entry in the
 * system's hosts file. Where `findChromium` gives undefined, Playwright looks for its own browser.
 */
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--host-resolver-rules=MAP *.test 127.0.0.1', '--disable-background-networking'],
})
mkdirSync(values.out, { recursive: true })
for (const width of values.width.split(',').map(Number)) {
  // A context for each width starts with empty storage, so nothing carries over from the width
  // before.
  const context = await browser.newContext({
    viewport: { width, height: width < 600 ? 780 : 900 },
    reducedMotion: 'reduce',
  })
  // Runs before the page's own scripts on every load. Keys already present are kept, so what the
  // application has stored lasts through the later paths of this width.
  await context.addInitScript((entries) => {
    for (const [key, value] of entries) if (!localStorage.getItem(key)) localStorage.setItem(key, value)
  }, Object.entries(session))
  for (const path of positionals) {
    const page = await context.newPage()
    page.on(
      'console',
      (message) => message.type() === 'error' && console.log(`  console: ${message.text().slice(0, 400)}`),
    )
    page.on('pageerror', (error) => console.log(`  page error: ${error.message}`))
    await page.goto(`http://${values.host}:${port}${path}`, { waitUntil: 'networkidle' })
    // Network silence does not mean the screen is drawn, so this also waits for skeletons and
    // spinners to go. After the time limit it says so and takes the picture anyway.
    await page
      .waitForFunction(() => !document.querySelector('.MuiSkeleton-root, .MuiCircularProgress-indeterminate'), null, {
        timeout: 20_000,
      })
      .catch(() => console.log('  still loading after 20 s'))
    await page.waitForTimeout(Number(values.wait))
    // `/a/b?c=1` at 360 gives `a-b-c-1-360.png`, and `/` gives `home-360.png`.
    const name = `${path.replace(/[^a-z0-9]+/gi, '-').replace(/^-|-$/g, '') || 'home'}-${width}.png`
    await page.screenshot({ path: `${values.out}/${name}`, fullPage: values.full })
    // Content 400 px wide in a 360 px window gives 40, which is reported beside the picture's
    // name.
    const overflow = await page.evaluate(
      () => document.documentElement.scrollWidth - document.documentElement.clientWidth,
    )
    console.log(
      `${values.out}/${name}  ${page.url()}${overflow > 0 ? `  wider than the window by ${overflow} px` : ''}`,
    )
    await page.close()
  }
  await context.close()
}
await browser.close()
