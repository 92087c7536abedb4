/*
 * Times how long a throttled browser takes to show a given text on a first visit, and judges each
 * page by its ratio to a bare React page's time. The app is built first, then the bare page into
 * the same output folder, and both are served next to a sandbox on a second port. Each run opens a
 * new page, in which an injected watcher notes the moment of the text for the bench to read. The
 * sandbox that answers the pages also supplies the accounts for their sessions.
 */
import { execFileSync } from 'node:child_process'
import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { createSecureServer } from 'node:http2'
import { extname, join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { serve } from '@hono/node-server'
import { type Browser, chromium } from '@playwright/test'
import { createSandbox } from '@sandbox/createSandbox'
import { storedSession } from '@sandbox/sign_in/storedSession'
import { build } from 'vite'
import { ensureChromium } from './chromium'
import { type SlowPhonePage, slowPhonePages } from './slowPhonePages'

const PRODUCT_HOME: SlowPhonePage = { path: '/', shows: 'Grow faster', limit: 1 }
/**
 * The yardstick: its time is what the others are divided by, and its own limit is never compared.
 */
const BARE: SlowPhonePage = { path: '/bare/index.html', shows: 'A bare page', limit: 1 }
/**
 * Throughput is in bytes per second, hence the division: 1.6 Mbit/s is 200,000 bytes.
 */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 }
const RUNS = Number(process.env.RUNS ?? 5)
const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.json': 'application/json',
}

async function buildBarePage(folder: string, outDir: string) {
  mkdirSync(folder, { recursive: true })
  // A script renders the text, so the yardstick includes loading and starting React.
  const code = `import { createRoot } from 'react-dom/client'; createRoot(document.getElementById('root')).render('${BARE.shows}')`
  writeFileSync(
    join(folder, 'index.html'),
    `<!doctype html><div id="root"></div><script type="module">${code}</script>`,
  )
  // Without the app's own config, nothing of its plugins gets into the yardstick. The output path
  // is absolute because Vite would resolve a relative one against the root.
  await build({
    configFile: false,
    root: folder,
    base: '/bare/',
    logLevel: 'error',
    build: { outDir: join(process.cwd(), outDir, 'bare'), emptyOutDir: true },
  })
}

/** The build and a sandbox as a real host serves them: over HTTP/2, with gzip. */
function serveBoth(folder: string, outDir: string, port: number, apiPort: number) {
  const [key, cert] = [join(folder, 'key.pem'), join(folder, 'cert.pem')]
  // Browsers speak HTTP/2 only over TLS. The certificate is self-signed, so the browser has to be
  // launched with certificate errors ignored.
  execFileSync(
    'openssl',
    ['req', '-x509', '-newkey', 'rsa:2048', '-nodes', '-subj', '/CN=localhost', '-keyout', key, '-out', cert],
    { stdio: 'ignore' },
  )
  const sandbox = createSandbox({ appOrigin: `https://localhost:${port}`, apiOrigin: `https://localhost:${apiPort}` })

  function page(request: Request) {
    const { hostname, pathname } = new URL(request.url)
    // Comes before the file lookup, whose fallback to index.html would otherwise answer these
    // paths with the app's page.
    if (pathname === '/public/tenant' || pathname.startsWith('/api/')) return sandbox.fetch(request)
    // Pages built ahead exist for localhost alone: "/" becomes pages/index.html and "/a/b" becomes
    // pages/a/b.html.
    const finished = hostname === 'localhost' ? [`pages${pathname === '/' ? '/index' : pathname}.html`] : []
    // The first existing file wins, and index.html catches the app's routes. The isFile check
    // matters for "/", which names the output folder itself.
    const file =
      [...finished, pathname, 'index.html']
        .map((name) => join(outDir, name))
        .find((name) => existsSync(name) && statSync(name).isFile()) ?? ''
    return new Response(readFileSync(file), {
      headers: { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' },
    })
  }

  const listen = (at: number, answer: (request: Request) => Response | Promise<Response>) =>
    serve({
      port: at,
      hostname: '127.0.0.1',
      createServer: createSecureServer,
      serverOptions: { key: readFileSync(key), cert: readFileSync(cert) },
      async fetch(request) {
        const plain = await answer(request)
        // An answer without a body, such as a 204, has nothing to compress.
        if (!plain.body) return plain
        const headers = { ...Object.fromEntries(plain.headers), 'Content-Encoding': 'gzip' }
        return new Response(gzipSync(await plain.arrayBuffer()), { status: plain.status, headers })
      },
    })
  listen(port, page)
  listen(apiPort, sandbox.fetch)
  return sandbox
}

/**
 * Playwright sends this function to the page as text, so it can use its argument and browser
 * globals but nothing from this module. The session has to be stored before the app's scripts look
 * for it.
 */
function watchFor([text, session]: [string, Record<string, string>]) {
  for (const [key, value] of Object.entries(session)) localStorage.setItem(key, value)
  new MutationObserver((_, observer) => {
    if (!document.querySelector('#prerendered, #root')?.textContent?.includes(text)) return
    observer.disconnect()
    // The page's clock starts with its navigation, so this reading is already the duration.
    requestAnimationFrame(() => Object.assign(window, { shownAt: performance.now() }))
  }).observe(document, { childList: true, subtree: true, characterData: true })
}

async function timeToContent(
  browser: Browser,
  address: string,
  { shows, width = 360 }: SlowPhonePage,
  session: Record<string, string>,
) {
  // A page opened straight from the browser gets its own context, with empty cache and storage,
  // which makes each run a first visit.
  const page = await browser.newPage({ viewport: { width, height: 780 } })
  const tools = await page.context().newCDPSession(page)
  await tools.send('Network.emulateNetworkConditions', SLOW_LINE)
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.addInitScript(watchFor, [shows, session] as [string, Record<string, string>])
  await page.goto(address, { waitUntil: 'commit' })
  // Polling delays only the reading, not the figure, which the page has noted itself. At this pace
  // it also takes little of the throttled processor.
  const shownAt = Number(await (await page.waitForFunction('window.shownAt', null, { polling: 250 })).jsonValue())
  if (process.env.WATERFALL)
    for (const { name, startTime, duration } of await page.evaluate(() =>
      performance.getEntriesByType('resource').map((entry) => entry.toJSON()),
    ))
      if (startTime < shownAt)
        console.log(
          `  ${Math.round(startTime)}-${Math.round(startTime + duration)} ${name.replace(/^.*?:\d+(\/assets\/)?/, '')}`,
        )
  await page.close()
  return shownAt
}

/** Prints how long first loads take on a slow phone, and tells whether all keep their limits. WATERFALL=1 lists their requests. */
export async function benchFirstLoads(
  port: number,
  apiPort: number,
  buildFor: (app: string, api: string, outDir: string) => void,
) {
  const folder = `.bench/first-loads-${port}`
  const outDir = `${folder}/site`
  buildFor(`https://localhost:${port}`, `https://localhost:${apiPort}`, outDir)
  await buildBarePage(`${folder}/bare`, outDir)
  const sandbox = serveBoth(folder, outDir, port, apiPort)
  // Tenant hosts ending in .test have to lead to this machine, where the server listens.
  const args = [
    '--ignore-certificate-errors',
    '--host-resolver-rules=MAP *.test 127.0.0.1',
    '--disable-background-networking',
  ]
  const browser = await chromium.launch({ executablePath: ensureChromium(), args })

  async function median(load: SlowPhonePage) {
    const { path, host = 'localhost', as } = load
    // Without a matching account the session stays empty and the page is opened signed out.
    const account = sandbox.store.table('accounts').find(({ email }) => email === as)
    const times: number[] = []
    for (let run = 0; run < RUNS; run++)
      times.push(
        await timeToContent(
          browser,
          `https://${host}:${port}${path}`,
          load,
          account ? storedSession(account, sandbox) : {},
        ),
      )
    // Numbers need the comparison, as the default sort would put 1000 before 900. Five runs give
    // index 2, the middle; an even number gives the upper of the two middle ones.
    return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0
  }

  const bare = await median(BARE)
  console.log(
    `\nFirst loads at 1.6 Mbit/s, 150 ms and a quarter of the processor; a bare React page takes ${Math.round(bare)} ms`,
  )
  let isAllWell = true
  for (const load of [...slowPhonePages, PRODUCT_HOME]) {
    // A page that fails or never shows its text counts as infinitely slow: it breaks its limit,
    // and the rest are still measured.
    const time = await median(load).catch(() => Number.POSITIVE_INFINITY)
    // The ratio is rounded to a tenth first: with a bare page of 2000 ms and a limit of 3, 6080 ms
    // gives 3.0 and passes, 6200 ms gives 3.1 and does not.
    const isOver = Math.round((time / bare) * 10) / 10 > load.limit
    isAllWell &&= !isOver
    console.log(
      `${(load.host ?? '') + load.path}${load.width ? ` at ${load.width} px` : ''}`.padEnd(38),
      `${Math.round(time)} ms`.padStart(9),
      `${(time / bare).toFixed(1)} of at most ${load.limit}${isOver ? ' !' : ''}`,
    )
  }
  await browser.close()
  return isAllWell
}
