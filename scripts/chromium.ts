import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The browser for journeys: the one of the setting CHROMIUM, one on the PATH, or Playwright's own. */
export function findChromium(): string | undefined {
  const set = process.env.CHROMIUM
  if (set) return set
  for (const folder of (process.env.PATH ?? '').split(delimiter))
    for (const name of NAMES) if (existsSync(join(folder, name))) return join(folder, name)
  const own = chromium.executablePath()
  return existsSync(own) ? own : undefined
}

/** Finds a browser, or installs one: Playwright's, else Debian's package where this runs as root. */
export function ensureChromium(): string {
  const found = findChromium()
  if (found) return found
  const attempts: [string, string[]][] = [['npx', ['playwright', 'install', 'chromium']]]
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get'))
    attempts.push(['apt-get', ['update', '-qq']], ['apt-get', ['install', '-y', '-qq', 'chromium']])
  for (const [command, parameters] of attempts) {
    try {
      console.log(`Installing a browser for the journeys: ${command} ${parameters.join(' ')}`)
      execFileSync(command, parameters, {
        stdio: 'inherit',
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      })
    } catch {
      // The next way may work.
    }
    const installed = findChromium()
    if (installed) return installed
  }
  throw new Error('No Chromium was found. Install one, or name its path in the setting CHROMIUM.')
}
