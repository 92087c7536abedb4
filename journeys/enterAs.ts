import type { Page } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'

export const SANDBOX = process.env.SANDBOX_URL ?? ''

/** Stores the session of one of the demo accounts ("manager", "employee", …), in place of whoever was signed in. */
export async function signInAs(page: Page, name: string) {
  const session = await demoSession(SANDBOX, `${name}@demo.test`)
  await page.goto('/favicon.svg')
  await page.evaluate((entries) => {
    localStorage.clear()
    for (const [key, value] of entries) localStorage.setItem(key, value)
  }, Object.entries(session))
}

/** Opens a path as one of the demo accounts. */
export async function enterAs(page: Page, name: string, path: string) {
  await signInAs(page, name)
  await page.goto(path)
}
