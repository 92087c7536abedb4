import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium'

const port = Number(process.env.PORT ?? 3100)
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 5100)
process.env.SANDBOX_URL = `http://localhost:${sandboxPort}`

/** Journeys run against the production build, with a sandbox of their own. */
export default defineConfig({
  testDir: 'journeys',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  timeout: 120_000,
  expect: { timeout: 20_000 },
  // One more try in CI, where a busy machine may take longer than any sensible wait; the list names what needed it.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list']],
  use: {
    baseURL: `http://localhost:${port}`,
    launchOptions: {
      executablePath: findChromium(),
      // A tenant's own domain leads to this machine, as the hosts file would do it.
      args: ['--host-resolver-rules=MAP *.test 127.0.0.1', '--disable-background-networking'],
    },
    locale: 'en-CA',
    timezoneId: 'America/Toronto',
    reducedMotion: 'reduce',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'npx tsx scripts/serveBuild.ts',
    url: `http://localhost:${port}/login`,
    env: { PORT: String(port), SANDBOX_PORT: String(sandboxPort) },
    reuseExistingServer: false,
  },
})
