/*
 * Checks what a manager reads on the payroll, invoice and audit pages when payrolls are finalized,
 * missing, sent or replaced. A test opens one route with `renderApp`, giving it a role, a fixed
 * time and, where the tables need changing first, a `prepare` step. It then acts through `user`
 * and waits for texts to come or go. The first two tests share `withTwoFinalized`; the others work
 * on the rows as they are or change them on their own.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { typeOver } from '@/testing/typeOver'

/**
 * Nine days after June 3, so the period from May 21 to June 3 is over in the tests that use it.
 */
const JUNE = { as: 'manager', now: '2026-06-12T15:00:00Z' }
/**
 * Matches the whole text, on `button` elements only. It does not wait and throws when there is
 * none or more than one.
 */
const button = (text: string) => screen.getByText(text, { selector: 'button' })

/** Theo and Nora are the first whose latest period is finalized. */
const withTwoFinalized: NonNullable<Parameters<typeof renderApp>[1]> = {
  ...JUNE,
  // Copies the two payrolls of May 7 into the next period. The `id` is left off so that a copy
  // does not carry the key of its source row.
  prepare({ store }) {
    const payrolls = store.table('finalized_payrolls')
    const before = payrolls.list((row) => row.start_date === '2026-05-07' && [7, 11].includes(row.employee_id))
    for (const { id, ...row } of before) payrolls.insert({ ...row, start_date: '2026-05-21', end_date: '2026-06-03' })
    // The tests look for this name: staff member 4 gets no copy above and so stays unpaid for the
    // later period.
    store.table('staff').update(4, { first_name: 'Maya', last_name: 'Okafor', full_name: 'Maya Okafor' })
  },
}

async function choose(user: Awaited<ReturnType<typeof renderApp>>['user'], label: string, option: string | RegExp) {
  await user.click(await screen.findByLabelText(label, { selector: '[role=combobox]' }))
  // An option's text may stand in the option itself or in a span directly inside it.
  await user.click(await screen.findByText(option, { selector: '[role=option], [role=option] > span' }))
}

test('an export names whom it leaves out, and whose ID it misses for its own period alone', async () => {
  const { user } = await renderApp('/manager/payroll?employee_id=7&from=2026-05-21&to=2026-06-03', withTwoFinalized)
  await user.click(await screen.findByText('Advanced: Exports'))
  // The pattern needs the name twice within one element's text, so a single mention fails.
  const leftOut = await screen.findByText(/^Left out, .*Maya Okafor.*Maya Okafor/)
  expect(leftOut).not.toHaveTextContent(/Theo Laurent|Nora Feld|Dana Brooks/)

  await user.click(button('Download provider import CSV'))
  await user.click(await screen.findByText('Export without them'))
  await screen.findByText('The file was made without Nora Feld.')
  // Brings the offer up again before the period changes. Without this, the check that it has gone
  // would pass with nothing to remove.
  await user.click(button('Download provider import CSV'))
  await screen.findByText('Export without them')
  await choose(user, 'Pay Period', 'May 7 – May 20')
  expect(screen.queryByText('Export without them')).toBeNull()
  // The names come from a query keyed by the dates, so this text is given time to go, while the
  // offer must be gone at once.
  await waitFor(() => expect(screen.queryByText(/^Left out/)).toBeNull())
})

test('an invoice for a month names whose last period it leaves out', async () => {
  const { user } = await renderApp('/manager/invoices', withTwoFinalized)
  await user.click(await screen.findByText('New payroll billing invoice'))
  // Only Theo was lent to the hotel.
  await choose(user, 'Recipient', 'Northlight Film Studio')
  await typeOver(user, await screen.findByLabelText('Period start'), '5/1/26')
  // With May 31 as the end, the period from May 21 to June 3 would end outside the range and not
  // be looked at.
  await typeOver(user, screen.getByLabelText('Period end'), '6/5/26')
  await user.tab()
  expect(await screen.findByText(/^Left out, .*Maya Okafor/)).not.toHaveTextContent(/Theo Laurent|Nora Feld/)
})

test('a period that ends today may still have hours, and the company’s report holds what is finalized beside it', async () => {
  const { user } = await renderApp('/manager/payroll?employee_id=7&from=2026-05-21&to=2026-06-03', {
    as: 'manager',
    now: '2026-06-03T15:00:00Z',
  })
  await user.click(await screen.findByText('Load Preview'))
  await screen.findByText(/^This period runs until Jun 3, 2026\./)
  await user.click(screen.getByText('Company Payroll Reports'))
  await user.click(await screen.findByText('Generate report'))
  // Reads the page afresh at each call, so it can be polled: "Rows: 12" gives 12.
  const rows = async () => Number((await screen.findByText(/^Rows: /)).textContent?.match(/\d+/))
  const before = await rows()
  await waitFor(() => expect(button('Finalize + Download Employee Payslip')).toBeEnabled())
  await user.click(button('Finalize + Download Employee Payslip'))
  // The report is not generated again here: the finalized payroll has to add its row to the one
  // already shown.
  await waitFor(async () => expect(await rows()).toBe(before + 1))
})

test('a workflow target is one payroll’s, and somebody else’s request is not one’s own', async () => {
  const { user, backend } = await renderApp('/manager/payroll?employee_id=3&from=2026-05-07&to=2026-05-20', JUNE)
  await user.click(await screen.findByText('Load Preview'))
  await user.click(await screen.findByText('Advanced: Send payroll workflow'))
  await choose(user, 'Workflow target', /^QuickBooks/)
  await choose(user, 'Employee', 'Theo Laurent')
  await user.click(button('Load Preview'))
  // The target was chosen for employee 3, so it must be asked for again once the employee is Theo.
  await screen.findByText('Choose where this payroll is to go.')

  await choose(user, 'Workflow target', 'Manual / Other')
  await waitFor(() => expect(button('Send payroll workflow')).toBeEnabled())
  const payrolls = backend.store.table('finalized_payrolls')
  const theos = payrolls.find((row) => row.employee_id === 7 && row.start_date === '2026-05-07' && row.is_latest)
  // Theo's payroll now carries a request made by another route. When the send below fails, that
  // request must not be reported as this one's success.
  payrolls.update(Number(theos?.id), { payment_status: 'requested', payment: { partner: 'approval' } })
  backend.failNext('POST /automation/payroll/payment/request', 502)
  await user.click(button('Send payroll workflow'))
  await screen.findByText(/This payroll may have been sent/)
  expect(screen.queryByText(/^Payment request sent/)).toBeNull()
})

test('a payroll that was replaced long after is historical on its later page of the audit, too', async () => {
  const { user } = await renderApp('/manager/payroll/audit', {
    ...JUNE,
    prepare({ store }) {
      const payrolls = store.table('finalized_payrolls')
      // ISO times in one format sort as text in order of time, so the first row is the oldest.
      const [oldest] = payrolls
        .list((row) => row.company_id === 1)
        .sort((one, other) => one.finalized_at.localeCompare(other.finalized_at))
      if (!oldest) throw new Error('There is no payroll to replace')
      const { id, ...row } = oldest
      // Finalized an hour before the test's present, and so far in time from the row it replaces
      // that the two fall on different pages.
      payrolls.insert({ ...row, previous_id: id, finalized_at: '2026-06-12T14:00:00Z' })
    },
  })
  await screen.findByText(/^Showing 1-50 of/)
  await user.click(screen.getByLabelText('Go to last page'))
  // Waits for the last page to take over, because `getAllByText` below reads the page only once.
  await waitFor(() => expect(screen.queryByText('Overwrite')).toBeNull())
  expect(screen.getAllByText('Historical')).toHaveLength(1)
})
