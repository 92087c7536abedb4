import type { Faults } from '@sandbox/core/faults'
import { createSandbox, type Sandbox } from '@sandbox/createSandbox'
import { storedSession } from '@sandbox/sign_in/storedSession'
import { cleanup } from '@testing-library/react'
import userEvent, { type UserEvent } from '@testing-library/user-event'
import { afterEach, expect, vi } from 'vitest'
import { setCurrentLanguage } from '@/core/i18n/currentLanguage'
import { rememberDisplayCurrency } from '@/core/money/currency'
import { browser } from '@/core/platform/browser'
import { pageSessions } from '@/core/session/pageSession'
import { openQuestion } from '@/core/ui/ask'
import { waitingNotices } from '@/core/ui/notify'
import { openAddress } from './page/address'
import { setWindowWidth } from './windowWidth'

export interface VisitOptions {
  /** Who is signed in: `manager` for manager@demo.test, or any address that the sandbox knows. Nobody when absent. */
  as?: string
  /** The moment at which the test happens, for page and back end alike. */
  now?: string
  /** The browser's time zone. */
  timezone?: string
  /** The page's host, such as a tenant's own domain. */
  host?: string
  /** The window's width in pixels, such as 360 for a phone. A desktop's when absent. */
  width?: number
  /** Prepares the back end before the page opens. */
  prepare?: (sandbox: Sandbox) => void
}

export interface TestBackend extends Sandbox {
  failNext: Faults['failNext']
  dropNext: Faults['dropNext']
  loseAnswer: Faults['loseAnswer']
  holdNext: Faults['holdNext']
  seen: Faults['seen']
}

export interface Visit {
  user: UserEvent
  backend: TestBackend
}

let current: Sandbox | undefined

/** Everything around a page: clock, address, session, and a fresh back end in the same process. */
export function beginVisit(path: string, options: VisitOptions): Visit {
  if (options.now) vi.useFakeTimers({ now: new Date(options.now), toFake: ['Date'] })
  if (options.timezone) setBrowserZone(options.timezone)
  if (options.width) setWindowWidth(options.width)
  const sandbox = createSandbox()
  current = sandbox
  options.prepare?.(sandbox)
  connect(sandbox)
  openAddress(path, options.host)
  signIn(sandbox, options.as)
  for (const session of pageSessions) session.restart()
  vi.spyOn(browser, 'open').mockImplementation(() => undefined)
  vi.spyOn(browser, 'replace').mockImplementation(() => undefined)
  vi.spyOn(browser, 'reload').mockImplementation(() => undefined)

  const { faults } = sandbox
  const backend: TestBackend = Object.assign(sandbox, {
    failNext: faults.failNext.bind(faults),
    dropNext: faults.dropNext.bind(faults),
    loseAnswer: faults.loseAnswer.bind(faults),
    holdNext: faults.holdNext.bind(faults),
    seen: faults.seen.bind(faults),
  })
  return { user: userEvent.setup(), backend }
}

function connect(sandbox: Sandbox) {
  vi.stubGlobal('fetch', async (input: RequestInfo | URL, init?: RequestInit) => {
    const address = input instanceof Request ? input : new URL(String(input), window.location.href)
    const request = new Request(address, init)
    if (!request.headers.has('X-Public-Host')) request.headers.set('X-Forwarded-Host', window.location.host)
    return sandbox.fetch(request)
  })
}

function signIn(sandbox: Sandbox, as: string | undefined) {
  if (!as) return
  const email = as.includes('@') ? as : `${as}@demo.test`
  const account = sandbox.store.table('accounts').find((row) => row.email === email)
  if (!account) throw new Error(`The sandbox has no account ${email}`)
  for (const [key, value] of Object.entries(storedSession(account, sandbox))) localStorage.setItem(key, value)
}

function setBrowserZone(zone: string) {
  const { resolvedOptions } = Intl.DateTimeFormat.prototype
  vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockImplementation(function (this: Intl.DateTimeFormat) {
    return { ...resolvedOptions.call(this), timeZone: zone }
  })
  process.env.TZ = zone
}

const zoneAtStart = process.env.TZ

afterEach(() => {
  cleanup()
  setCurrentLanguage('')
  rememberDisplayCurrency('USD')
  waitingNotices.take()
  openQuestion.dismiss()
  const { unanswered, broken } = current?.faults ?? { unanswered: [], broken: [] }
  current = undefined
  vi.unstubAllGlobals()
  if (zoneAtStart === undefined) delete process.env.TZ
  else process.env.TZ = zoneAtStart
  expect(unanswered, 'requests that the sandbox does not answer').toEqual([])
  expect(broken, 'failures inside the sandbox').toEqual([])
})
