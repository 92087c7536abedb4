/*
 * Runs the analytics page against a sandbox backend with a fixed clock. The tests change records
 * or make requests fail behind the page, act as a manager would, and read the figures, files and
 * requests that result. One of them skips the page and compares two endpoints directly.
 */
import { recordPayment } from '@sandbox/business/bookings'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { shownPaymentStatus } from '@/services/common/bookingPayment'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import { choose } from '@/testing/leavePageSteps'
import { renderApp } from '@/testing/renderApp'
import { renderControl } from '@/testing/renderControl'
import { savedFiles } from '@/testing/savedFiles'
import type { AnalyticsSummary } from '../bookings/bookingAnalytics'

/**
 * The expected dates below hang on this moment: the month so far ends up as 2026-03-01 to
 * 2026-03-18, and "YTD" starts at 2026-01-01.
 */
const now = '2026-03-18T16:00:00Z'
/**
 * Waits for the label and keeps only digits and dots, so "$1,234.50" becomes 1234.5. A minus sign
 * is dropped as well, which makes this fit for amounts of zero or more.
 */
const figure = async (label: string) =>
  Number((await screen.findByLabelText(label)).textContent?.replace(/[^\d.]/g, ''))
/**
 * Looks inside the tab list only, because the same words may appear elsewhere on the page. It does
 * not wait, so the page must be there already.
 */
const tab = (name: string) => within(screen.getByRole('tablist')).getByText(name)

test('a payment raises the revenue by its amount after "Refresh", on the overview and among the clients', async () => {
  const { user, backend } = await renderApp('/manager/analytics', { as: 'manager', now })
  const before = await figure('Gross Balance')
  const booking = backend.store
    .table('bookings')
    .find(({ payment_status, status }) => payment_status === 'unpaid' && status === 'booked')
  // The check narrows the type. If no booking matched, nothing would be paid, the figure would not
  // rise and the test would fail further down.
  if (booking) recordPayment(backend, booking, { type: 'service', amount_cents: 8250 })

  await user.click(screen.getByText('Refresh'))
  // The new figure arrives some time after the click, hence the retries. 8250 cents are 82.5 in
  // the unit shown, and the comparison is approximate because the sums are floating-point numbers.
  await waitFor(async () => expect(await figure('Gross Balance')).toBeCloseTo(before + 82.5))
  await user.click(tab('Clients • Summary'))
  // A string label has to match in full, so this does not pick up "Gross Balance".
  expect(await figure('Gross')).toBeCloseTo(before + 82.5)
})

test('the unpaid bookings and those with a card on file are counted as the list of bookings names them', async () => {
  // The page plays no part here; an empty element is enough to set up the session for the requests
  // below.
  await renderControl(<div />, { as: 'manager', now })
  // The list is fetched without a range, so this one has to be wide enough to take in each booking
  // that is counted from it.
  const params = { from: '2025-01-01', to: '2026-12-31' }
  const { kpis } = await bodyOf(apiClient.get<AnalyticsSummary>('/api/manager/analytics/summary', { params }))
  const listed = await bodyOf(apiClient.get<ManagerBooking[]>('/api/manager/bookings'))
  const count = (status: string) => listed.filter((booking) => shownPaymentStatus(booking) === status).length
  // With no booking of one kind, the comparison below could pass as zero against zero and prove
  // nothing.
  expect(Math.min(count('card_on_file'), count('unpaid'))).toBeGreaterThan(0)
  expect(kpis).toMatchObject({ card_on_file_count: count('card_on_file'), unpaid_count: count('unpaid') })
})

test('a ranking computed from summaries says when somebody is missing, and exports what it shows', async () => {
  const { user, backend } = await renderApp('/manager/analytics', { as: 'manager', now })
  await screen.findByLabelText('Gross Balance')
  // Queued after the first load, so that opening the tab meets the failures and not the page's own
  // first requests. The ranking's endpoint fails first, and then one of the summaries it is
  // computed from instead.
  backend.failNext('GET /api/manager/providers/top10')
  backend.failNext('GET /api/manager/analytics/summary')
  await user.click(tab('Advanced'))
  expect(await screen.findByText('Failed to load Top-10')).toBeVisible()

  await user.click(screen.getByText('Export CSV'))
  const [file] = savedFiles()
  expect(file?.name).toBe('top10_revenue_2026-03-01_2026-03-18.csv')
  const lines = (await file?.blob.text())?.split('\n')
  expect(lines).toHaveLength(11)
  // The first data row: rank 1, a numeric id, two quoted texts, an amount and two whole numbers,
  // then two cells left empty.
  expect(lines?.[1]).toMatch(/^1,\d+,"[^"]+","[^"]+",[\d.]+,\d+,\d+,,$/)

  // Whom another department has taken out does not come back with it.
  await choose(user, 'Employee', /^Elias Berg/)
  // The selection has to be seen first, or its absence at the end would prove nothing.
  await screen.findByText(/Selected: Elias Berg/)
  await choose(user, 'Department', 'Front desk')
  await choose(user, 'Department', 'All Departments')
  expect(screen.getByText(/^Directory: /)).not.toHaveTextContent('Selected')
})

test('the client reports name the employee that a chosen client narrows them to', async () => {
  const { user, backend } = await renderApp('/manager/analytics', { as: 'manager', now })
  await screen.findByLabelText('Gross Balance')
  await user.click(tab('Clients 360'))
  await user.type(screen.getByLabelText('Search client (name, email, phone)'), 'client@demo')
  await user.click(await screen.findByText('Clara Novak'))
  // Waits until the chosen client's figures are there before leaving the tab, since the choice
  // made here is what narrows the other reports.
  await screen.findByLabelText('LTV (All-time)')

  await user.click(tab('Clients • Top'))
  expect(await screen.findByText(/Department: .* • Employee: \w+ \w+$/)).toBeVisible()
  await user.click(screen.getByText('Clear selection'))
  // Exactly two requests are expected: the first names an employee, and the one after clearing
  // leaves the parameter out altogether instead of sending it empty.
  await waitFor(() =>
    expect(backend.seen('GET */analytics/top').map(({ query }) => 'employee_id' in query)).toEqual([true, false]),
  )
})

test('an address typed into the client panel outlasts a change of the page’s range', async () => {
  const { user } = await renderApp('/manager/analytics', { as: 'manager', now })
  await screen.findByLabelText('Gross Balance')
  await user.click(tab('Clients 360'))
  await user.click(screen.getByLabelText('Client Email'))
  await user.paste('client@demo.test')
  await user.click(screen.getByText('YTD'))
  // The field must keep its text through the new range, and the client must still be found by it.
  expect(screen.getByLabelText('Client Email')).toHaveValue('client@demo.test')
  expect(await screen.findByText('Clara Novak')).toBeVisible()
  await user.click(tab('Overview'))
  // Shows that the range did change, so the address outlasted a real change and not a click
  // without effect.
  expect(await screen.findByText('2026-01-01 → 2026-03-18 (month)')).toBeVisible()
})

test('a business without records shows empty states and no NaN', async () => {
  const { user } = await renderApp('/manager/analytics', { as: 'blank', now })
  // The text to wait for on each tab, visited in this order. "Median LTV" is the label of a figure
  // and not an empty message: that tab still shows its figures when there are no records.
  const tabs = {
    Overview: 'No data in range.',
    Advanced: 'No provider data.',
    'Workforce Cost': 'No overtime risk in the selected range.',
    'Leave Readiness': 'No leave requests in this range.',
    'Clients • Summary': 'Median LTV',
  }
  await screen.findByLabelText('Gross Balance')
  for (const [name, empty] of Object.entries(tabs)) {
    await user.click(tab(name))
    await screen.findByText(empty)
    // Checked over the whole page, and only after the tab's own text has appeared, so that a tab
    // still loading cannot pass.
    expect(document.body).not.toHaveTextContent(/NaN|undefined|Infinity/)
  }
})
