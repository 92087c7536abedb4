/*
 * Runs the analytics page against a sandbox back end to check what reaches the accounting books.
 * The first two tests follow the revenue export through a lost answer, a repeated send and later
 * visits; the third follows payments exported as documents. With QuickBooks the page has two send
 * buttons of the same text, so the tests pick by position: revenue first, documents second.
 */
import { SUNRISE_ID } from '@sandbox/business/companies'
import { tenantTables } from '@sandbox/business/staffRoutes'
import type { Sandbox } from '@sandbox/createSandbox'
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { typeOver } from '@/testing/typeOver'

const now = '2026-03-18T16:00:00Z'

/**
 * Moves the sandbox company's connections and account mappings over to QuickBooks; passed as
 * prepare to renderApp.
 */
function keepsQuickBooks(backend: Sandbox) {
  const { rows, change } = tenantTables(backend, SUNRISE_ID)
  for (const table of ['accounting_connections', 'account_mappings'] as const)
    for (const { id } of rows(table)) change(table, id, { provider: 'quickbooks' })
}

test('the month up to the business’s yesterday reaches the books, and once more only after a question, also after a lost answer', async () => {
  // At this moment it is already April 1 in Tokyo, yet the test expects a range up to March 30.
  // The business's day is still March 31, so a range built from the visitor's zone would fail
  // here.
  const visit = { as: 'manager', now: '2026-04-01T02:00:00Z', timezone: 'Asia/Tokyo' }
  const { user, backend } = await renderApp('/analytics', visit)
  await waitFor(() => expect(screen.getByText('Send to Xero')).toBeEnabled())
  await waitFor(() => expect(screen.queryByText(/QuickBooks/)).toBeNull())
  // Counts what the back end recorded, which shows whether a request arrived even when the page
  // got no answer.
  const synced = () =>
    backend.store.table('integration_activity').list(({ object_type }) => object_type === 'revenue').length
  const before = synced()
  // The export is carried out and only its answer is lost, which is why the count below has risen
  // by one although the page reports doubt.
  backend.loseAnswer('POST /integrations/xero/export-revenue')
  await user.click(screen.getByText('Send to Xero'))
  await screen.findByText(/The export may have reached Xero/)
  expect(screen.getByText('Send to Xero')).toBeDisabled()
  await user.click(screen.getByText('I have checked'))

  // A double click must end in a single question and send nothing, so the count stays at one above
  // the start until the user confirms.
  await user.dblClick(screen.getByText('Send to Xero'))
  await screen.findByText('Send these days again?')
  screen.getAllByText(/the revenue of Mar 1, 2026 – Mar 30, 2026 may have been sent to Xero/)
  expect(synced()).toBe(before + 1)
  await user.click(screen.getByText('Send again'))
  await screen.findByText('Revenue summary sent to Xero')
  screen.getByText('Mar 1, 2026 – Mar 30, 2026')
  expect(synced()).toBe(before + 2)

  // April 15 lies past the business's yesterday, so leaving the field must bring back March 30 and
  // say why.
  await typeOver(user, screen.getByLabelText('End date'), '4/15/26')
  await user.tab()
  await screen.findByText(/^Revenue is sent up to yesterday/)
  expect(screen.getByLabelText('End date')).toHaveValue('03/30/2026')
  await user.click(screen.getByText('Send to Xero'))
  // The last export was answered, so the question now says "was sent" where it said "may have been
  // sent" before.
  await screen.findByText(/ was sent to Xero\.$/)
})

test('the next export begins after the last day sent, in each of the books and in new ones', async () => {
  const visit = { as: 'manager', timezone: 'America/Toronto' }
  // Reads the start dates in page order: revenue, then documents where the page has them.
  const start = () => screen.getAllByLabelText('Start date').map((field) => (field as HTMLInputElement).value)
  await renderApp('/analytics', { ...visit, now: '2026-04-29T16:00:00Z' })
  await waitFor(() => expect(screen.getByText('Send to Xero')).toBeEnabled())
  fireEvent.click(screen.getByText('Send to Xero'))
  await screen.findByText('Apr 1, 2026 – Apr 28, 2026')

  cleanup()
  // A month later the company keeps other books. Revenue still starts on April 29, the day after
  // the last one sent to Xero, so the change of books repeats no days.
  await renderApp('/analytics', { ...visit, now: '2026-05-29T16:00:00Z', prepare: keepsQuickBooks })
  await waitFor(() => expect(screen.getAllByText('Send to QuickBooks')[0]).toBeEnabled())
  // The documents, which are skipped where the books have them, go further back.
  expect(start()).toEqual(['04/29/2026', '04/01/2026'])
  fireEvent.click(screen.getAllByText('Send to QuickBooks')[0] as HTMLElement)
  await screen.findByText('Apr 29, 2026 – May 28, 2026')

  cleanup()
  await renderApp('/analytics', { ...visit, now: '2026-06-29T16:00:00Z', prepare: keepsQuickBooks })
  // Revenue goes on after May 28, the end of the second export, while the documents start at the
  // first of the previous month again.
  await waitFor(() => expect(start()).toEqual(['05/29/2026', '05/01/2026']))
})

test('a dry run posts no document, a payment becomes a document once, and is then no revenue to send', async () => {
  const { user } = await renderApp('/analytics', { as: 'manager', now, prepare: keepsQuickBooks })
  await waitFor(() => expect(screen.queryByText('Send to Xero')).toBeNull())
  const send = () => user.click(screen.getAllByText('Send to QuickBooks')[1] as HTMLElement)
  const dryRun = screen.getAllByLabelText(/^Preview only/)[1] as HTMLElement

  await user.click(dryRun)
  await send()
  // The match is an array, but in the text below it turns into its one number, so the real export
  // must report the same count as the dry run.
  const ready = (await screen.findByText(/sales receipts ready to sync/)).textContent?.match(/\d+/)
  await user.click(dryRun)
  await send()
  await screen.findByText(`Exported ${ready} sales receipts`)
  // No revenue was sent in this test, yet the question appears, because the receipts just exported
  // already cover payments of these days.
  await user.click(screen.getAllByText('Send to QuickBooks')[0] as HTMLElement)
  await screen.findByText('Send these days again?')
  await user.click(screen.getByText('Go back'))
  // Back to a dry run over the same range: the payments already became documents, so none may be
  // eligible a second time.
  await user.click(dryRun)
  await send()
  expect(await screen.findByText('Preview finished — nothing eligible for this range.')).toBeVisible()
})
