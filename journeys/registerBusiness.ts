import { randomUUID } from 'node:crypto'
import type { Page } from '@playwright/test'
import { SANDBOX } from './enterAs'

/** A business of its own, which has no site yet. Gives its manager's name for `enterAs`. */
export async function registerBusiness(page: Page): Promise<string> {
  const name = `owner-${randomUUID()}`
  const password = process.env.SANDBOX_PASSWORD || 'demo-password'
  const data = { email: `${name}@demo.test`, password, first_name: 'Noor', last_name: 'Haddad', agreed_to_terms: true }
  await page.request.post(`${SANDBOX}/register`, { data, failOnStatusCode: true })
  return name
}
