import { serve } from '@hono/node-server'
import { test as base, expect } from '@playwright/test'
import { createSandbox, type Sandbox } from '@sandbox/createSandbox'
import { SANDBOX } from './enterAs'

const sharedPort = Number(new URL(SANDBOX).port)
const ownPort = sharedPort + 1

/** Sets the time of the back end and of the browser; both run on from there. */
type TravelTo = (moment: string) => Promise<void>

/**
 * For the one journey that needs time to pass: its browser finds a fresh sandbox at the shared one's address, and
 * `travelTo` moves the clock of both.
 */
export const test = base.extend<{ travelTo: TravelTo; sandbox: Sandbox; clock: { ahead: number } }>({
  launchOptions: ({ launchOptions }, use) =>
    use({
      ...launchOptions,
      args: [
        `--host-resolver-rules=MAP localhost:${sharedPort} 127.0.0.1:${ownPort}`,
        '--disable-background-networking',
      ],
    }),
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads a fixture's needs from this pattern
  clock: ({}, use) => use({ ahead: 0 }),
  sandbox: async ({ baseURL, clock }, use) => {
    const sandbox = createSandbox({ now: () => Date.now() + clock.ahead, appOrigin: baseURL, apiOrigin: SANDBOX })
    const server = serve({ fetch: sandbox.fetch, port: ownPort, hostname: '127.0.0.1', overrideGlobalObjects: false })
    await use(sandbox)
    server.close()
    expect([...sandbox.faults.unanswered, ...sandbox.faults.broken]).toEqual([])
  },
  travelTo: ({ context, clock }, use) =>
    use(async (moment) => {
      clock.ahead = Date.parse(moment) - Date.now()
      await context.clock.setSystemTime(moment)
    }),
})
