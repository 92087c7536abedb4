// Runs before every test file. Files share a process, so that packages load once; our own modules start anew, so that
// no file finds what another left in them (language, currency, caches) and their hooks are set for each file.
import { afterAll, afterEach, beforeEach, vi } from 'vitest'

/** An ordinary Wednesday, 10 a.m. in Toronto. TEST_NOW runs all tests at another moment, such as the year's last hour. */
const NOW = process.env.TEST_NOW ?? '2026-09-16T14:00:00Z'

/** No test depends on the day on which it runs; one that needs a certain moment sets its own. */
const startClock = () => vi.useFakeTimers({ now: new Date(NOW), toFake: ['Date'], shouldAdvanceTime: true })

startClock()
beforeEach(() => void startClock())
vi.unstubAllGlobals()
vi.unstubAllEnvs()
vi.resetModules()

afterEach(({ task }) => {
  vi.useRealTimers()
  if (typeof window !== 'undefined') return
  for (const error of task.result?.errors ?? [])
    if (/^(window|document|\w+Storage|jsdom) is not defined/.test(error.message))
      error.message += ' (a *.test.ts file gets a page by the first line "// @vitest-environment" followed by "jsdom")'
})
// A screen's code that is still on its way would arrive in the middle of the next file.
afterAll(() => vi.dynamicImportSettled())
