/*
 * Runs the labor cost page against the sandbox back end, with the clock held at 6 May 2026 and one
 * employee paid 20 an hour. The data is laid out so that the default window and the year to date
 * give different totals, which shows that the filter reaches the calculation. Failures set for
 * single requests then check the error messages and the recovery.
 */
import { addLeave, addShift } from '@sandbox/business/schedule'
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { LaborCostOverview } from './LaborCostOverview'

const LISTS_FAILED = /Failed to load departments and employees for workforce filters/
const punch = (at: string) => ({ at, ip: '192.0.2.7', device: 'Safari on iPhone', place: null })

test('work, holidays and the days of a leave inside the window are paid for, and other filters get other figures', async () => {
  const { user, backend } = await renderControl(<LaborCostOverview />, {
    as: 'blank',
    now: '2026-05-06T20:00:00Z',
    prepare(sandbox) {
      const staff = sandbox.store.table('staff')
      const own = { company_id: 2, recruiter_id: staff.find(({ email }) => email === 'blank@demo.test')?.id ?? 0 }
      // The round rate makes the totals easy to check: each punched shift below lasts 4 hours, so
      // it costs 80 at the plain rate.
      staff.update(own.recruiter_id, { hourly_rate: 20 })
      const [start, end] = ['2026-05-06T13:00:00.000Z', '2026-05-06T17:00:00.000Z']
      const planned = { ...own, date: '2026-05-06', timezone: 'America/Toronto', start, end }
      addShift(sandbox, { ...planned, status: 'completed', punch_in: punch(start), punch_out: punch(end) })
      // The holiday shift has the same 4 hours, but the expected 120 is one and a half times the
      // plain 80.
      const newYear = ['2026-01-01T14:00:00.000Z', '2026-01-01T18:00:00.000Z'] as const
      addShift(sandbox, {
        ...{ ...planned, date: '2026-01-01', status: 'completed' },
        ...{ start: newYear[0], end: newYear[1], punch_in: punch(newYear[0]), punch_out: punch(newYear[1]) },
      })
      // 24 hours over three days are 8 a day. Only 1 May lies in the default window, so 160 of the
      // leave's 480 count there.
      const overMonthEnd = { start_date: '2026-04-29', end_date: '2026-05-01', requested_hours: 24 }
      addLeave(sandbox, { ...own, ...overMonthEnd, leave_type: 'vacation', status: 'approved' })
      // Fails once only, so the filter lists are missing at first while the figures still have to
      // load.
      sandbox.faults.failNext('GET /api/departments')
    },
  })
  // 80 for the shift of 6 May and 160 for one day of leave.
  expect(await screen.findByLabelText('Estimated Labor Cost')).toHaveTextContent('240.00')
  expect(screen.getByText('Time anomalies: 1')).toBeVisible()
  expect(screen.getByText(LISTS_FAILED)).toBeVisible()

  await user.click(screen.getByText('YTD'))
  // The old total must vanish as soon as the range changes, or it would stand under a range it
  // does not belong to.
  expect(screen.queryByLabelText('Estimated Labor Cost')).toBeNull()
  // 80 for the shift, 480 for the whole leave, 120 for the holiday.
  expect(await screen.findByLabelText('Estimated Labor Cost')).toHaveTextContent('680.00')

  backend.failNext('GET /api/manager/analytics/workforce')
  await user.click(screen.getByText('Refresh workforce'))
  expect(await screen.findByText('Failed to load workforce analytics')).toBeVisible()
  // After a failed refresh, the report gives way to the error instead of staying on with old
  // figures.
  expect(screen.queryByText('Labor Cost Overview')).toBeNull()
  // The same refresh also asks for the departments again, and this time they arrive.
  await waitFor(() => expect(screen.queryByText(LISTS_FAILED)).toBeNull())
})
