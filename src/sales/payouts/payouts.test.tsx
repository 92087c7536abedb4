/*
 * Walks through the payout pages in the rendered app: one batch from generation to payment, the
 * run for all reps, the filters, and payments whose answer is lost or which a colleague has
 * overtaken. Each test renders the app at its own address, on 10 March 2026, which makes February
 * the last full month. The `backend` handle makes requests fail, changes stored rows and tells
 * which requests were seen.
 */
import { screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { choose, press } from '@/testing/salesSteps'
import { savedFiles } from '@/testing/savedFiles'

const visit = { as: 'admin', now: '2026-03-10T15:00:00Z' }
const dialog = (name: string) => within(screen.getByRole('dialog', { name }))

test('a month’s batch is generated, approved and paid, to the cent', async () => {
  const { user, backend } = await renderApp('/admin/sales/reps/1', visit)
  // March is still running, so the page asks first, and Cancel has to stop the generation.
  // February then goes through without the question.
  await choose(user, 'Month', '3')
  await press(user, 'Generate batch')
  await screen.findByText('This month is not over yet')
  await press(user, 'Cancel')
  await choose(user, 'Month', '2')
  await press(user, 'Generate batch')
  // A fifth of 119.99, less a correction of 2.50; the disputed entry stays behind.
  expect(await screen.findByText('Total: $21.50 USD')).toBeVisible()
  await screen.findByText(/^Remy Castillo/, { selector: 'h2' })
  await user.click(screen.getByText('Export CSV (entries)'))
  // 2400 less 250 cents makes the 2150 of the total. The exact list also proves that no third
  // entry was exported.
  expect((await savedFiles()[0]?.blob.text())?.split('\n')).toEqual([
    'entry_id,deal_id,company_id,stripe_invoice_id,type,amount_cents,currency,created_at',
    expect.stringContaining('"recurring","2400","usd"'),
    expect.stringContaining('"adjustment","-250","usd"'),
  ])

  await user.click(screen.getByText('Approve'))
  // Void goes away with the approval, so its absence tells that the step has gone through.
  await waitFor(() => expect(screen.queryByText('Void')).toBeNull())
  await user.click(screen.getByText('Mark Paid'))
  await user.type(screen.getByLabelText('Reference'), 'TRF-9')
  // The first attempt fails. The second types nothing again, so the reference found at the end
  // proves that the dialog kept it.
  backend.failNext('POST */mark-paid')
  async function save() {
    await user.click(screen.getByText('Save'))
    await user.click(await screen.findByText('Mark paid'))
  }
  await save()
  await waitFor(() => expect(dialog('Mark batch paid').getByText('Failed to mark paid')).toBeVisible())
  await save()
  expect(await screen.findByText('Reference: TRF-9')).toBeVisible()
  expect(screen.queryByText('Mark Paid')).toBeNull()
})

test('the run for all reps needs a period, and counts each refusal', async () => {
  const { user, backend } = await renderApp('/admin/sales/payouts', visit)
  async function run() {
    await waitFor(() => expect(screen.getByText('Generate for all active reps')).toBeEnabled())
    await user.click(screen.getByText('Generate for all active reps'))
  }
  await user.clear(await screen.findByLabelText('Month'))
  await run()
  expect(await screen.findByText('Enter a month from 1 to 12.')).toBeVisible()
  // An empty month must be caught before the first request, not refused by the back end.
  expect(backend.seen('POST */generate')).toEqual([])

  await user.type(screen.getByLabelText('Month'), '2')
  await run()
  // Each of the three reps ends differently. Outcomes at 0 are listed, but there is no line for
  // missing answers.
  expect((await screen.findByText('Processed reps: 3')).parentElement).toHaveTextContent(
    'Created: 1Batch exists: 1No payable entries: 1Net non‑positive: 0Errors: 0',
  )
})

test('a linked rep and the last full month go over the stored ones, until all filters are cleared', async () => {
  // The stored rep gives way to the linked one, the stored year and month to February 2026, and
  // the status is dropped because it is neither text nor a number.
  const filters = { repId: '1', year: 2025, month: '7', status: {} }
  localStorage.setItem('admin_payout_filters', JSON.stringify({ filters }))
  const { user, backend } = await renderApp('/admin/sales/payouts?rep_id=4', visit)
  expect(await screen.findByDisplayValue('Walter Brandt — walter@demo.test (id:4)')).toBeVisible()
  expect(backend.seen('GET */payouts').map(({ query }) => query)).toEqual([{ rep_id: '4', year: '2026', month: '2' }])
  expect(localStorage.getItem('admin_payout_filters')).toContain('"repId":"4"')
  await user.click(screen.getByText('Clear filters'))
  // Empty filters are left out of the query altogether, not sent as empty texts.
  await waitFor(() => expect(backend.seen('GET */payouts').at(-1)?.query).toEqual({}))

  await user.click(await screen.findByText(/^Batch #7/))
  await press(user, 'Back to payouts')
  await screen.findByText('Generate for all active reps')
  // The address still names rep 4 and a fresh view would start with February, yet the cleared
  // filters must win over both.
  expect(backend.seen('GET */payouts').at(-1)?.query).toEqual({})
})

/**
 * The page's button, the dialog's submit button and the confirmation, in this order; the first and
 * the last differ only in one capital.
 */
async function markPaid(user: UserEvent) {
  for (const text of ['Mark Paid', 'Save', 'Mark paid']) await press(user, text)
}

test('a payment whose answer was lost is shown as paid, and one that never arrived may be sent again', async () => {
  const { user, backend } = await renderApp('/admin/sales/payouts/7', visit)
  // This request never reaches the back end, so the batch stays unpaid and the payment may be
  // repeated.
  backend.dropNext('POST */mark-paid')
  await markPaid(user)
  await screen.findByText(/^No answer came/)

  // This time the payment goes through and just its answer is lost, so the page has to find out
  // from the batch itself.
  backend.loseAnswer('POST */mark-paid')
  for (const text of ['Save', 'Mark paid', 'Do it again']) await press(user, text)
  await screen.findByText('paid')
  expect(screen.queryByText(/^No answer came/)).toBeNull()
})

test('a batch that a colleague has paid meanwhile is read anew, and "Back to payouts" works from a link', async () => {
  const { user, backend } = await renderApp('/admin/sales/payouts/7', visit)
  await screen.findByText('draft')
  // Changes the stored batch behind the page, which still shows a draft and offers the payment.
  backend.store.table('payout_batches').update(7, { status: 'paid', reference: 'TRF-1' })
  await markPaid(user)
  await screen.findByText('This batch is already paid.')
  await screen.findByText('Reference: TRF-1')

  // The batch was opened directly, with no list visited before it, and the button must lead to the
  // list all the same.
  for (const text of ['Cancel', 'Back to payouts']) await press(user, text)
  expect(await screen.findByText('Generate for all active reps')).toBeInTheDocument()
})
