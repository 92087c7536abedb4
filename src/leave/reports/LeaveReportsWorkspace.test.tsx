/*
 * Walks through the reports tab as a payroll user and as an HR user against the sandbox back end.
 * The first test follows a carryover from preview through a failed try to a posting and a repeat;
 * the second covers exports, failed loads and the missing right to apply.
 */
import { addLedgerEntry, balanceOf } from '@sandbox/business/leaveLedger'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { choose, openLeavePage, openTab } from '@/testing/leavePageSteps'
import { savedFiles } from '@/testing/savedFiles'

const SOFIA = 3

/**
 * Waits for the table, so the first report is loaded before a test changes any filter.
 */
async function openReports(as: string) {
  const visit = await openLeavePage(as)
  await openTab(visit.user, 'Leave Reports')
  await screen.findByRole('table', { name: 'Report' })
  return visit
}

test('only the carryover that was previewed is applied, and only once', async () => {
  const { user, backend } = await openReports('payroll')
  // Brings the balance to exactly 15 whatever the sandbox starts with; from 12, for instance, the
  // entry would add 3.
  const delta_hours = 15 - balanceOf(backend, SOFIA, 'personal')
  const owner = { company_id: 1, recruiter_id: SOFIA, leave_type: 'personal' }
  addLedgerEntry(backend, { ...owner, delta_hours, reason: 'Correction', source_type: 'manual_adjustment' })

  await choose(user, 'Report type', 'Carryover preview')
  const apply = screen.getByText('Apply Carryover')
  // The type is chosen, but the loaded report is still the activity one, so there is no preview to
  // apply yet.
  expect(apply).toBeDisabled()
  expect(screen.getByText(/still those of “Activity”/)).toBeVisible()
  await choose(user, 'Leave type', 'Personal')
  await user.click(screen.getByText('Refresh'))
  await waitFor(() => expect(apply).toBeEnabled())
  expect(screen.queryByText(/still those of/)).toBeNull()
  await choose(user, 'Employee', /Sofia/)
  // Narrowing to one employee outdates the preview just loaded, and the button locks again until
  // the next refresh.
  expect(apply).toBeDisabled()
  await user.click(screen.getByText('Refresh'))
  await waitFor(() => expect(apply).toBeEnabled())

  await user.click(apply)
  const dialog = within(screen.getByRole('dialog'))
  expect(dialog.getByText(/2026-06-12 is not the last day of a calendar year/)).toBeVisible()
  // The 15 hours split into 10 carried over and 5 forfeited.
  expect(dialog.getByLabelText('Carryover')).toHaveTextContent('10 h')
  expect(dialog.getByLabelText('Forfeited')).toHaveTextContent('5 h')
  // The first try is refused. The dialog must stay open with the reason, so that the same button
  // can try again.
  backend.failNext('POST /manager/leave-carryover/apply', 409, { error: 'The books are closed' })
  await user.click(dialog.getByText('Apply carryover'))
  expect(await dialog.findByText('The books are closed')).toBeVisible()
  await user.click(dialog.getByText('Apply carryover'))
  expect(await screen.findByText(/Posted rows: 1; skipped rows: 0/)).toBeVisible()

  await waitFor(() => expect(apply).toBeEnabled())
  await user.click(apply)
  await user.click(screen.getByText('Apply carryover'))
  expect(await screen.findByText(/already applied for this exact scope/)).toBeVisible()
  // Still 10 after the second apply: the repeat took nothing more off.
  expect(balanceOf(backend, SOFIA, 'personal')).toBe(10)
})

test('HR exports what is chosen, keeps the table under a failure, and is offered no carryover', async () => {
  const { user, backend } = await openReports('hr')
  await choose(user, 'Report type', 'Balance')
  await user.click(screen.getByText('Download CSV'))
  // No refresh came before the download, so the file name shows that the export follows the chosen
  // type, not the loaded one.
  await waitFor(() => expect(savedFiles().map(({ name }) => name)).toEqual(['leave-balance-2026-06-12.csv']))

  backend.failNext('GET /manager/leave-accounting-report', 500, { error: 'Report service is down' })
  await user.click(screen.getByText('Refresh'))
  expect(await screen.findByText('Report service is down')).toBeVisible()
  expect(screen.getByLabelText('Leave rows')).toBeVisible()

  await choose(user, 'Report type', 'Accrual run rows')
  await user.click(screen.getByText('Refresh'))
  // Checked without waiting: with no run chosen, the hint takes the place of the old figures at
  // once.
  expect(screen.getByText('Select an accrual run before loading row-level accrual details.')).toBeVisible()
  expect(screen.queryByLabelText('Leave rows')).toBeNull()

  await choose(user, 'Report type', 'Carryover preview')
  // HR may see reports, but `canApplyCarryover` asks for manager or payroll.
  expect(screen.queryByText('Apply Carryover')).toBeNull()
})
