/*
 * Refunds a card payment in two parts and compares the amounts shown after each. `paidVisit` sets
 * up a fresh booking and charge through the API, and its booking number then finds the payment on
 * the manager's page. The amounts have to add up throughout: 77.62 is charged, 9.62 goes back
 * first, and 68.00 remains for the second refund.
 */
import { type APIRequestContext, expect, test } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'
import { enterAs, SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

const EMAIL = 'leila@clients.test'

/** Books a regular's cut on the first free day five weeks ahead, and charges her card 68.00 with a tip of 9.62. */
async function paidVisit(request: APIRequestContext): Promise<number> {
  const { token } = await demoSession(SANDBOX, 'manager@demo.test')
  const headers = { Authorization: `Bearer ${token}` }
  const get = async (path: string) => (await request.get(SANDBOX + path, { headers })).json()
  const post = (path: string, data: object) => request.post(SANDBOX + path, { headers, data })
  const cut = { artist_id: 5, service_id: 1, start_time: '14:00', client_name: 'Leila Karimi', client_email: EMAIL }

  // Tries up to twelve days in turn, from 33 to 44 days ahead, as earlier runs may have taken the
  // time. An answer without an appointment number means that the day did not work out, and the
  // next one is tried.
  for (let days = 33; days < 45; days++) {
    const date = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)
    const { appointment_id } = await (await post('/api/manager/book-client', { ...cut, date })).json()
    if (!appointment_id) continue
    const clients: { id: number; email: string }[] = (await get('/api/manager/clients')).items
    const client_id = clients.find(({ email }) => email === EMAIL)?.id
    const [card] = (await get(`/api/manager/clients/${client_id}/payment-methods`)).payment_methods
    // Amounts are in cents, and the total includes the tip: 6800 + 962 = 7762.
    const amounts = { amount_cents: 7762, tip_amount_cents: 962, currency: 'cad' }
    await expect(await post('/api/manager/charge', { ...amounts, appointment_id, payment_method_id: card.id })).toBeOK()
    return appointment_id
  }
  throw new Error('No day had a free time.')
}

test('the tip is refunded, then the rest, and the history has each movement to the cent', async ({ page, request }) => {
  const id = await paidVisit(request)
  await enterAs(page, 'manager', '/manager/payments')
  await page.getByPlaceholder('Search name, email, service, or #ID').fill(`#${id}`)
  // The exact match keeps booking #12 from also finding #123.
  const card = page.locator('li', { has: page.getByText(`Booking #${id}`, { exact: true }) })
  await expect(card).toContainText('Captured CA$77.62 (Tip CA$9.62)')

  await card.getByRole('button', { name: 'Refund' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('button', { name: 'Tips only' }).click()
  await expectSound(page)
  // The double click checks that an impatient second press does not refund twice; the 68.00 still
  // remaining below would show it.
  await dialog.getByRole('button', { name: 'Issue refund' }).dblclick()
  await expect(dialog).toBeHidden()
  await expect(card).toContainText('Partially Refunded')

  await card.getByRole('button', { name: 'Refund' }).click()
  await expect(dialog.getByRole('group', { name: 'Remaining (est.)' })).toContainText('CA$68.00')
  await dialog.getByRole('button', { name: 'Issue refund' }).click()
  await expect(dialog).toBeHidden()
  // Exact again, because 'Partially Refunded' contains the same word and would pass too early.
  await expect(card.getByText('Refunded', { exact: true })).toBeVisible()
  await expect(card).toContainText('Refunded CA$77.62')

  await card.getByRole('button', { name: 'View' }).click()
  // Given a list, `toHaveText` demands exactly four cards in this order, so a duplicate or missing
  // movement fails as well.
  await expect(dialog.locator('.MuiCard-root')).toHaveText([
    /^SERVICE.*CA\$68\.00/,
    /^TIP.*CA\$9\.62/,
    /^REFUND.*CA\$9\.62/,
    /^REFUND.*CA\$68\.00/,
  ])
})
