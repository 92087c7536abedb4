/*
 * Measures what one press costs on a throttled line: requests to the API, kilobytes received and
 * seconds until the screen confirms it. Each press gets a new signed-in page that is opened and
 * settled before the measuring starts. The openings run first, because the store is filled with
 * older bookings when the first daily press comes up and stays so. The store passed in has to be
 * the one behind the API.
 */
import type { Browser, Page } from '@playwright/test'
import { SUNRISE_ID } from '@sandbox/business/companies'
import type { Store } from '@sandbox/core/store'
import { type DailyPress, dailyPresses, openings } from './dailyPresses'
import { demoSession } from './demoSession'

const LINE = { offline: false, latency: 60, downloadThroughput: 10_000_000 / 8, uploadThroughput: 10_000_000 / 8 }
const LIMITS = { seconds: 2, kilobytes: 300 }
/**
 * 52 whole weeks, so a copied booking keeps its weekday.
 */
const YEAR_MS = 364 * 86_400_000
/** By then a screen has begun to read what it shows anew. */
const QUIET_MS = 1000

/** The salon has been open for ten times as long. */
function addEarlierYears(store: Store) {
  const bookings = store.table('bookings')
  // Read before the loop inserts anything. Years 1 to 9 then add nine copies to each original: 100
  // bookings become 1000.
  const known = bookings.list(({ company_id }) => company_id === SUNRISE_ID)
  const earlier = (instant: string, years: number) => new Date(Date.parse(instant) - years * YEAR_MS).toISOString()
  for (let years = 1; years < 10; years++)
    for (const { id: _, created_at, start, end, busy_until, status, ...booking } of known)
      bookings.insert({
        ...booking,
        created_at: earlier(created_at, years),
        start: earlier(start, years),
        end: earlier(end, years),
        busy_until: earlier(busy_until, years),
        status: status === 'booked' ? 'completed' : status,
      })
}

/** Until the screen says that it is done; with all that it reads again after that. */
async function costOf(page: Page, { press, says }: DailyPress, api: string) {
  // The line slows down only here, so opening the screen runs at full speed.
  const line = await page.context().newCDPSession(page)
  await line.send('Network.enable')
  await line.send('Network.emulateNetworkConditions', LINE)
  const asked = new Set<string>()
  let bytes = 0
  let lastAt = 0
  // Preflights are left out. A request that fails later still counts here but adds no bytes.
  line.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (request.url.startsWith(api) && request.method !== 'OPTIONS') asked.add(requestId)
  })
  // As sent: hosts compress.
  line.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (!asked.has(requestId)) return
    bytes += encodedDataLength
    lastAt = Date.now()
  })
  const start = Date.now()
  await press(page)
  await page.getByText(says).last().waitFor()
  // Taken before the quiet wait, which adds to requests and bytes but not to the time.
  const seconds = (Date.now() - start) / 1000
  // Ends once a full second has passed since the last answer. If one ends 700 ms into the wait,
  // the check at 1000 ms finds only 300 ms of quiet and waits another round.
  do await page.waitForTimeout(QUIET_MS)
  while (Date.now() - lastAt < QUIET_MS)
  return { requests: asked.size, kilobytes: bytes / 1024, seconds }
}

/** Prints what presses of daily work cost on an ordinary line, and tells whether all keep their limits. */
export async function benchPresses(browser: Browser, { app, api }: { app: string; api: string }, store: Store) {
  console.log('\nPresses at 10 Mbit/s and 60 ms; all but the first with ten times the bookings')
  let isAllWell = true
  for (const daily of [...openings, ...dailyPresses]) {
    if (daily === dailyPresses[0]) addEarlierYears(store)
    const session = await demoSession(api, daily.as ?? 'manager@demo.test')
    const localStorage = Object.entries(session).map(([name, value]) => ({ name, value }))
    const page = await browser.newPage({
      baseURL: app,
      viewport: { width: 1440, height: 900 },
      locale: 'en-CA',
      timezoneId: 'America/Toronto',
      storageState: { cookies: [], origins: [{ origin: app, localStorage }] },
    })
    try {
      await page.goto(daily.path)
      await daily.open(page)
      // Requests still running from the opening would otherwise compete with the press for the
      // line.
      await page.waitForLoadState('networkidle')
      const { requests, kilobytes, seconds } = await costOf(page, daily, api)
      // A press may override either limit and keeps the default for the other.
      const limits = { ...LIMITS, ...daily.limits }
      // Compared unrounded: 300.4 KB prints as 300 and is still over.
      const isOver = kilobytes > limits.kilobytes || seconds > limits.seconds
      isAllWell &&= !isOver
      const cells = [`${requests} requests`, `${Math.round(kilobytes)} KB`, `${seconds.toFixed(1)} s`]
      console.log(daily.name.padEnd(26), ...cells.map((cell) => cell.padStart(12)), isOver ? '!' : '')
    } catch (failure) {
      // A press that throws fails the whole bench, yet the remaining ones still run.
      isAllWell = false
      console.log(`${daily.name} FAILED: ${failure instanceof Error ? failure.message : failure}`)
      if (process.env.DETAIL) await page.screenshot({ path: `.bench/${daily.name}.png` })
    } finally {
      await page.close()
    }
  }
  return isAllWell
}
