import type { Browser, Locator, Page } from '@playwright/test'
import type { BenchCase } from './benchCase'
import { demoSession } from './demoSession'

export interface Figures {
  /** Milliseconds from the back end's last answer, or from the last input if that came later, to the content. */
  content: number
  /** Milliseconds from an input to the next paint, of each interaction's slowest input. */
  interactions: [name: string, duration: number][]
  /** Megabytes that stay after garbage collection. */
  heap: number
}

interface Probe {
  lastInput: number
  inputDurations: number[]
}

declare const benchProbe: Probe

/** Runs in the page before its own scripts. */
function installProbe(session: Record<string, string>) {
  for (const [key, value] of Object.entries(session)) if (!localStorage.getItem(key)) localStorage.setItem(key, value)
  const probe: Probe = { lastInput: 0, inputDurations: [] }
  Object.assign(window, { benchProbe: probe })
  performance.setResourceTimingBufferSize(10_000)
  for (const type of ['click', 'keydown'])
    addEventListener(type, ({ timeStamp }) => Object.assign(probe, { lastInput: timeStamp }), true)
  // Event Timing leaves out what a script sets off, which is how `selectOption` works, and the wheel. What it does tell is
  // not timed twice: a timer waits until all keys of a burst are done, long after the first one's paint.
  for (const type of ['input', 'change', 'wheel'])
    addEventListener(
      type,
      ({ timeStamp, isTrusted }) => {
        if (isTrusted && type !== 'wheel') return
        requestAnimationFrame(() => setTimeout(() => probe.inputDurations.push(performance.now() - timeStamp)))
      },
      { capture: true, passive: true },
    )
  new PerformanceObserver((list) => {
    probe.inputDurations.push(...list.getEntries().map(({ duration }) => duration))
  }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit)
}

async function timeToContent(content: Locator, api: string): Promise<number> {
  // A locator's own waiting looks ever more seldom, at last twice a second, which would be part of the figure.
  const deadline = Date.now() + 60_000
  while (!(await content.isVisible())) {
    if (Date.now() > deadline) throw new Error(`The content did not show within a minute: ${content}`)
    await content.page().waitForTimeout(20)
  }
  return content.page().evaluate(async (api) => {
    const seen = performance.now()
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)))
    const answers = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name, responseEnd }) => name.startsWith(api) && responseEnd <= seen)
      .filter(({ initiatorType }) => initiatorType === 'fetch')
    return performance.now() - Math.max(benchProbe.lastInput, ...answers.map(({ responseEnd }) => responseEnd))
  }, api)
}

/** The browser reports an input only after the paint that follows it. */
async function takeSlowestInput(page: Page): Promise<number> {
  await page.evaluate(() => new Promise((settled) => requestAnimationFrame(() => setTimeout(settled, 300))))
  return page.evaluate(() => Math.max(0, ...benchProbe.inputDurations.splice(0)))
}

async function heapMegabytes(page: Page): Promise<number> {
  const tools = await page.context().newCDPSession(page)
  await tools.send('HeapProfiler.collectGarbage')
  return (await tools.send('Runtime.getHeapUsage')).usedSize / 1024 ** 2
}

// An account signs in once: the back end limits how often it sends a code.
const sessions = new Map<string, Record<string, string>>()

export async function measure(browser: Browser, origins: { app: string; api: string }, benchCase: BenchCase) {
  const { as = 'chain@demo.test', path, open, shows, interactions = {} } = benchCase
  const session = sessions.get(as) ?? (await demoSession(origins.api, as))
  sessions.set(as, session)
  const page = await browser.newPage({
    baseURL: origins.app,
    viewport: { width: 1440, height: 900 },
    locale: 'en-CA',
    timezoneId: 'America/Toronto',
  })
  try {
    await page.addInitScript(installProbe, session)
    await page.goto(path, { waitUntil: 'commit' })
    await open?.(page)
    const content = await timeToContent(shows(page).first(), origins.api)
    await takeSlowestInput(page)
    const durations: Figures['interactions'] = []
    for (const [name, interact] of Object.entries(interactions)) {
      await interact(page)
      durations.push([name, await takeSlowestInput(page)])
    }
    return { content, interactions: durations, heap: await heapMegabytes(page) } satisfies Figures
  } finally {
    await page.close()
  }
}
