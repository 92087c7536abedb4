/*
 * Follows a new sales rep from the invitation mail to a finished call, while checking that the
 * lead's full number stays out of the browser. `inviteRep` prepares the rep and the lead through
 * the admin API and returns the password link from the outbox. From then on the test works in the
 * page and records the back end's responses, which it searches at the end.
 */
import { type APIRequestContext, expect, type Page, test } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'
import { SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

const PASSWORD = 'a-long-password'

/** A new rep who owns one lead, and the link by which the rep chooses a password. */
async function inviteRep(request: APIRequestContext, email: string, phone: string) {
  const { platformAdminToken } = await demoSession(SANDBOX, 'admin@demo.test')
  const headers = { Authorization: `Bearer ${platformAdminToken}` }
  const post = async (path: string, data = {}) =>
    (await request.post(`${SANDBOX}/platform-admin${path}`, { headers, data })).json()

  const rep = await post('/sales/reps', { full_name: 'Robin Vale', email })
  await post('/sales/leads', { company_name: `Salon of ${email}`, phone, assigned_rep_id: rep.id })
  // The reset is what sends the mail with the link, so it has to come before the outbox is read.
  await post(`/sales/reps/${rep.id}/reset-password`)
  const mails: { to: string; links: { href: string }[] }[] = await (await request.get(`${SANDBOX}/outbox.json`)).json()
  return mails.find(({ to }) => to === email)?.links[0]?.href ?? ''
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

test('a new rep accepts the agreement, calls a lead whose number never reaches the page, and books a callback', async ({
  page,
  request,
}) => {
  // The time in the address makes it new for each run, so the search of the outbox cannot find an
  // older run's mail.
  const email = `rep-${Date.now()}@journey.test`
  const traffic: Promise<string>[] = []
  // Listening starts before the first page opens, so that no response is missed. Bodies are
  // requested at once, and one that cannot be read, as with a redirect, counts as empty text
  // instead of failing the test. Calls made through `request` do not pass here, so the number sent
  // by `inviteRep` is not in the record.
  page.on('response', (response) => response.url().startsWith(SANDBOX) && traffic.push(response.text().catch(() => '')))

  await page.goto(await inviteRep(request, email, '+14165557342'))
  await page.getByLabel('New password').fill(PASSWORD)
  await page.getByLabel('Confirm password').fill(PASSWORD)
  await press(page, 'Reset password')
  await expect(page.getByText('Password reset. You can now log in.')).toBeVisible()

  await page.goto('/sales/leads')
  // A visitor without a session is sent to the login, which keeps the wanted path, encoded, in
  // `next`.
  await expect(page).toHaveURL('/sales/login?next=%2Fsales%2Fleads')
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password').fill(PASSWORD)
  await press(page, 'Login')
  await page.getByLabel('I have read and agree').check()
  await press(page, 'Accept and Continue')
  await page.getByRole('link', { name: 'Lead Queue' }).click()

  await press(page, 'Next Lead')
  // Just the last two digits of the number ending in 7342 are shown.
  await expect(page.getByText('•••• 42')).toBeVisible()
  await press(page, 'Enable calling')
  await press(page, 'Call via Twilio')
  await expect(page.getByText('Call connected.', { exact: true })).toBeVisible()
  await expectSound(page)
  // With the second one, whoever is on a phone means to close the question.
  for (let count = 0; count < 2; count++) await page.goBack({ timeout: 1000 }).catch(() => {})
  // Going back during the call must bring up a question instead of leaving the page. The button
  // being there, and hanging up afterwards, show that the call outlived both attempts.
  await press(page, 'Stay in the call')
  await press(page, 'Hang up')
  await expect(page.getByText('Call completed.')).toBeVisible()

  await page.getByRole('combobox', { name: 'Outcome' }).click()
  await page.getByRole('option', { name: 'Call back later' }).click()
  await page.getByLabel('Callback time').fill('2040-03-05T10:30')
  await press(page, 'Submit Outcome')
  await expect(page.getByText(/^Callback .*2040.*10:30/)).toBeVisible()
  await expect(page.getByText('No lead is currently locked for you.')).toBeVisible()

  const received = (await Promise.all(traffic)).join()
  // Proves that lead data was in fact recorded; with an empty record the next check would pass for
  // nothing.
  expect(received).toContain('phone_masked')
  // The last seven digits suffice to catch the number with or without its country and area code.
  expect(received).not.toContain('5557342')
})
