/*
 * Follows one ticket through three accounts: a manager writes it, an admin assigns it, and an
 * agent replies and asks for access to the website. The manager approves by the mailed link, after
 * which the agent's session opens the site's pages until it is ended. Two browser contexts run
 * side by side, page for the manager and desk for support, and the ticket's topic ties together
 * its row, its mail and its audit entries.
 */
import { expect, type Page, test } from '@playwright/test'
import { enterAs, SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

async function choose(page: Page, field: string, option: string | RegExp) {
  await page.getByRole('combobox', { name: field }).click()
  await page.getByRole('option', { name: option }).click()
}

test('a manager’s ticket leads to a support session that works until it is ended', async ({
  page,
  browser,
  baseURL,
}) => {
  // The time keeps the topic unique, since rows and mails are found by it alone.
  const topic = `Opening hours ${Date.now()}`
  await enterAs(page, 'manager', '/manager/tickets')
  await page.getByLabel('Sub subject (optional)').fill(topic)
  await page.getByLabel('Describe the issue').fill('The footer shows our old opening hours.')
  await page.getByRole('button', { name: 'Create Ticket' }).click()
  await expect(page.getByRole('log')).toContainText('old opening hours')

  const desk = await (await browser.newContext({ baseURL })).newPage()
  await enterAs(desk, 'admin', '/admin/tickets')
  await desk.getByRole('row', { name: topic }).getByRole('link').click()
  await expect(desk.getByRole('heading', { name: topic })).toBeVisible()
  await choose(desk, 'Assign', /^agent@demo.test/)
  await expect(desk.getByText(/^Assigned to agent@/)).toBeVisible()

  // The same context changes from admin to agent and returns to the ticket it has open.
  await enterAs(desk, 'agent', desk.url())
  await desk.getByLabel('Reply').fill('May I correct them for you?')
  await desk.getByRole('button', { name: 'Send reply' }).click()
  await desk.getByRole('button', { name: 'Request website access' }).click()
  await expect(desk.getByRole('button', { name: 'Awaiting manager approval' })).toBeDisabled()
  // The manager's page is not reloaded, so the reply has to arrive with the thread's own refresh.
  await expect(page.getByRole('log')).toContainText('May I correct them', { timeout: 15_000 })

  await page.goto(`${SANDBOX}/outbox`)
  await page.getByRole('article').filter({ hasText: topic }).getByRole('link').click()
  await page.getByLabel('I agree and approve temporary support access.').check()
  await expectSound(page)
  await page.getByRole('button', { name: 'Approve access' }).click()
  await expect(page.getByText('Approved. You can close this page.')).toBeVisible()

  // The approval reaches the agent with the thread's next refresh.
  await desk.getByRole('button', { name: 'Start support session' }).click({ timeout: 15_000 })
  const tool = await desk.getByRole('link', { name: 'Open Website Manager' }).getAttribute('href')
  // Takes the number out of the link: '/manager/website?support_session=7&company_id=1' gives '7'.
  // A link of another form leaves it empty.
  const [, session = ''] = tool?.match(/^\/manager\/website\?support_session=(\d+)&company_id=1$/) ?? []
  // Returns the bare status, because a refusal is an expected answer here: the same request gets
  // 200 during the session and 403 after it.
  const readSite = async () =>
    (await desk.request.get(`${SANDBOX}/api/website/pages`, { headers: { 'X-Support-Session': session } })).status()
  expect(await readSite()).toBe(200)

  await desk.getByRole('button', { name: 'End session' }).click()
  await expect(desk.getByText('Ended', { exact: true })).toBeVisible()
  expect(await readSite()).toBe(403)

  await desk.getByRole('link', { name: 'Audit Logs' }).click()
  await desk.getByLabel('Search by action, email, or target').fill('support_session')
  // A list of patterns demands exactly four rows in this order, the latest action first.
  await expect(desk.getByRole('row', { name: topic })).toHaveText([/\.end/, /\.start/, /\.approve/, /\.request/])
  await desk.context().close()
})
