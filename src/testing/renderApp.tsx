import type { Faults } from '@sandbox/core/faults'
import { issueToken } from '@sandbox/core/session'
import { createSandbox, type Sandbox } from '@sandbox/createSandbox'
import { render } from '@testing-library/react'
import userEvent, { type UserEvent } from '@testing-library/user-event'
import { afterEach, expect, vi } from 'vitest'
import { App } from '@/app/App'
import { browser } from '@/core/platform/browser'

const ACCOUNTS = {
  manager: 'manager@demo.test',
  employee: 'employee@demo.test',
  client: 'client@demo.test',
} as const

interface Options {
  /** Who is signed in: one of the demo accounts, or any address that the sandbox knows. Nobody when absent. */
  as?: keyof typeof ACCOUNTS | (string & {})
  /** The moment at which the test happens, for page and back end alike. */
  now?: string
  /** The browser's time zone. */
  timezone?: string
  /** The page's host, such as a tenant's own domain. */
  host?: string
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

let current: Sandbox | undefined

/** Opens the real application at a path, with a fresh back end in the same process. */
export async function renderApp(
  path: string,
  options: Options = {},
): Promise<{ user: UserEvent; backend: TestBackend }> {
  if (options.now) vi.useFakeTimers({ now: new Date(options.now), toFake: ['Date'] })
  if (options.timezone) setBrowserZone(options.timezone)
  const sandbox = createSandbox()
  current = sandbox
  options.prepare?.(sandbox)
  connect(sandbox)
  openAddress(path, options.host)
  signIn(sandbox, options.as)
  vi.spyOn(browser, 'open').mockImplementation(() => undefined)
  vi.spyOn(browser, 'reload').mockImplementation(() => undefined)
  render(<App />)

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

function openAddress(path: string, host = 'localhost:3000') {
  const { jsdom } = globalThis as unknown as { jsdom: { reconfigure(settings: { url: string }): void } }
  jsdom.reconfigure({ url: `http://${host}${path}` })
}

function signIn(sandbox: Sandbox, as: Options['as']) {
  if (!as) return
  const email = ACCOUNTS[as as keyof typeof ACCOUNTS] ?? as
  const account = sandbox.store.table('accounts').find((row) => row.email === email)
  if (!account) throw new Error(`The sandbox has no account ${email}`)
  localStorage.setItem('token', issueToken(account, sandbox))
  localStorage.setItem('role', account.role)
  if (account.company_id) localStorage.setItem('company_id', String(account.company_id))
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
  const { unanswered, broken } = current?.faults ?? { unanswered: [], broken: [] }
  current = undefined
  vi.unstubAllGlobals()
  if (zoneAtStart === undefined) delete process.env.TZ
  else process.env.TZ = zoneAtStart
  expect(unanswered, 'requests that the sandbox does not answer').toEqual([])
  expect(broken, 'failures inside the sandbox').toEqual([])
})
