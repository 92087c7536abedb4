/*
 * Checks that the QuickBooks sales receipts come to the exported net revenue less shop sales, and
 * that a partial refund lowers both by the same amount. Requests go through the sandbox's own
 * fetch with a manager's token. The steps build on each other: the first batch is exported for
 * real before the refund, so the second holds just what changed.
 */
import { expect, test } from 'vitest'
import { moneyOf, shopSales } from '../../analytics/trade'
import { type Company, SUNRISE_ID } from '../../business/companies'
import { tenantTables } from '../../business/staffRoutes'
import { round, sum } from '../../core/lists'
import { issueToken } from '../../core/session'
import { createSandbox } from '../../createSandbox'

test('sales receipts come to what the month kept of visits and invoices, before and after a refund, and a manual invoice’s money counts', async () => {
  const sandbox = createSandbox()
  const { rows, change } = tenantTables(sandbox, SUNRISE_ID)
  // The seed connects and maps Xero, so its rows are moved to QuickBooks for these exports.
  for (const table of ['accounting_connections', 'account_mappings'] as const)
    for (const { id } of rows(table)) change(table, id, { provider: 'quickbooks' })
  const account = sandbox.store.table('accounts').find(({ email }) => email === 'manager@demo.test')
  const headers = {
    Authorization: `Bearer ${account && issueToken(account, sandbox)}`,
    'Content-Type': 'application/json',
  }
  async function post(path: string, body: object) {
    const request = new Request(sandbox.apiOrigin + path, { method: 'POST', headers, body: JSON.stringify(body) })
    return (await sandbox.fetch(request)).json()
  }
  const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString().slice(0, 10)
  const days = { start_date: day(-400), end_date: day(400) }
  const kept = async () =>
    (await post('/integrations/quickbooks/export-revenue', { ...days, dry_run: true })).summary.net_revenue
  // Sums the previews of a dry run, then sends the same request for real so that those documents
  // count as exported. A result without a preview adds 0.
  async function documents() {
    const asked = { ...days, doc_type: 'salesreceipt' }
    const { results } = await post('/integrations/quickbooks/export-invoices', { ...asked, dry_run: true })
    await post('/integrations/quickbooks/export-invoices', asked)
    return round(sum<{ preview?: { TotalAmt: number } }>(results, ({ preview }) => preview?.TotalAmt ?? 0))
  }

  const company = sandbox.store.table('companies').get(SUNRISE_ID) as Company
  const fromShop = moneyOf(shopSales({ rows, company })).net
  const before = await kept()
  expect(await documents()).toBe(round(before - fromShop))
  const [invoice] = rows('payment_links', ({ status, amount_cents }) => status === 'paid' && amount_cents === 15_000)
  await post(`/api/manager/manual-payments/${invoice?.id}/refund`, { amount_cents: 4000 })
  // The 4000 cents are 40 in these amounts: revenue falls by 40, and the second batch is -40
  // alone.
  expect([await kept(), await documents()]).toEqual([round(before - 40), -40])
})
