/*
 * Logs in through the sandbox's API and puts the answer into local storage by an init script, so a
 * page already open stays signed out until it loads again.
 */
import type { Page } from '@playwright/test'

/** Signs a client of the demo tenant in before the first page opens. */
export async function enterAsClient(page: Page, email = 'client@demo.test') {
  const answer = await page.request.post(`${process.env.SANDBOX_URL}/login`, {
    data: {
      email,
      password: process.env.SANDBOX_PASSWORD || 'demo-password',
      role: 'client',
      company_slug: 'sunrise-studio',
    },
  })
  const { access_token: token, company_id } = await answer.json()
  const session = { token, role: 'client', company_id: String(company_id), site: 'sunrise-studio' }
  // Runs at each later load, so a session that the page removes returns with the next one.
  await page.addInitScript((entries) => {
    for (const [key, value] of entries) localStorage.setItem(key, value)
  }, Object.entries(session))
}
