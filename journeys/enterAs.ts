import type { Page } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'

export const SANDBOX = process.env.SANDBOX_URL ?? ''

/** Stores a session in place of whoever was signed in. */
export async function storeSession(page: Page, session: Record<string, string>) {
  await page.goto('/favicon.svg')
  await page.evaluate((entries) => {
    localStorage.clear()
    for (const [key, value] of entries) localStorage.setItem(key, value)
  }, Object.entries(session))
}

/** Signs in one of the demo accounts: "manager", "employee", … */
export async function signInAs(page: Page, name: string) {
  await storeSession(page, await demoSession(SANDBOX, `${name}@demo.test`))
}

/** Opens a path as one of the demo accounts. */
export async function enterAs(page: Page, name: string, path: string) {
  await signInAs(page, name)
  await page.goto(path)
}
