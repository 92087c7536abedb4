/*
 * Checks the availability page through its visible controls and a simulated backend. One test
 * follows which times survive a change of employee. The other saves a range that runs into leave,
 * then repeats the save after the leave is cancelled and once more, counting requests and stored
 * dates each time.
 */
import { addLeave } from '@sandbox/business/schedule'
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { typeOver } from '@/testing/typeOver'
import { EmployeeAvailabilityManagement } from './EmployeeAvailabilityManagement'

test('times that were filled in for one employee do not stay for the next, but typed ones do', async () => {
  const { user } = await renderControl(<EmployeeAvailabilityManagement />, {
    as: 'manager',
    now: '2026-06-10T15:00:00Z',
  })
  // Both inputs are looked up once, so the test also relies on them staying mounted while the
  // employee changes.
  const [start, end] = ['Start Time', 'End Time'].map((label) => screen.getByLabelText(label))
  async function choose(name: string) {
    await user.click(screen.getByLabelText('Employee'))
    await user.click(await screen.findByText(name))
  }
  await choose('Elias Berg')
  // The end time is filled in after the choice, not with it. Typing sooner could mix up filled and
  // typed values.
  await waitFor(() => expect(end).not.toHaveValue(''))
  await typeOver(user, start as HTMLElement, '1:00 PM')
  await choose('Paul Adeyemi')
  // Nobody typed the end time, so it is cleared with the employee it came from; the typed start
  // stays.
  expect(end).toHaveValue('')
  expect(start).toHaveValue('01:00 PM')
})

test('a range stops at approved leave, keeps the days before it, and can be saved again without doubles', async () => {
  const { user, backend } = await renderControl(<EmployeeAvailabilityManagement />, {
    as: 'manager',
    now: '2026-06-10T15:00:00Z',
  })
  // The payroll clerk gives no services, and so has no slots yet.
  const clerk = backend.store.table('staff').get(10)
  // June 12 is the third day of the range, which starts on Wednesday, June 10. Eight hours are the
  // 480 minutes the message shows later.
  const leave = addLeave(backend, {
    company_id: 1,
    recruiter_id: 10,
    leave_type: 'vacation',
    start_date: '2026-06-12',
    requested_hours: 8,
    status: 'approved',
  })
  // Reads the store anew on each call, so it can be compared before and after a save.
  const storedDates = () =>
    backend.store
      .table('availability_slots')
      .list(({ recruiter_id }) => recruiter_id === 10)
      .map(({ date }) => date)

  await user.click(await screen.findByLabelText('Employee'))
  await user.click(await screen.findByText(String(clerk?.full_name)))
  await user.click(screen.getByLabelText('Recurring'))
  await user.type(screen.getByLabelText('Number of weeks'), '{Backspace}2')
  await user.click(screen.getByText('None (manual input)'))
  await user.click(await screen.findByText(/^Opening \(/))
  // Holding the first request keeps the save pending during the double click, so a second click
  // would show up as extra requests.
  const release = backend.holdNext('POST /set-daily-availability')
  await user.dblClick(screen.getByText('Save Availability'))
  release()
  await screen.findByText(`Leave #${leave.id} · vacation · approved · 480 min overlap`)
  await screen.findByText('The days before Fri, Jun 12 are saved.')
  // One request per day: June 10, June 11, and the refused June 12, after which the run stops.
  expect(backend.seen('POST /set-daily-availability')).toHaveLength(3)
  expect(storedDates()).toEqual(['2026-06-10', '2026-06-11'])

  backend.store.table('leave_requests').update(leave.id, { status: 'cancelled' })
  await user.click(screen.getByText('Save Availability'))
  await screen.findByText(/^Bookable hours saved for 8 day\(s\)\. 2 other .* Last day: Jun 23, 2026\.$/)
  // The two days saved earlier are not stored again: 2 + 8 new ones make 10.
  expect(storedDates()).toHaveLength(10)
  await user.click(screen.getByText('Save Availability'))
  await screen.findByText(/^Nothing was changed/)
  await user.click(screen.getByText('Service Slot Assignment'))
  // The table shows ten rows to a page, so all ten fit and a double would have to displace one of
  // them.
  await waitFor(() => expect(screen.getAllByText('General availability')).toHaveLength(10))
})
