/*
 * Drives the planner page as a user would, against a sandbox backend whose tables a test fills or
 * empties before the page opens. Requests are then checked through what the backend has seen,
 * including those it refused. Several tests fix the clock at 15:00 UTC on Sunday, June 14, 2026,
 * which is 11:00 in Toronto, the time zone of the shifts they add. Availability slots and the
 * expected clock times are local, while the start and end of an added shift are in UTC.
 */
import { addLeave, addShift } from '@sandbox/business/schedule'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { savedFiles } from '@/testing/savedFiles'
import { typeOver } from '@/testing/typeOver'

const CREATE = 'POST /automation/shifts/create'

test('a shift is created once, a refusal is said with its reason, and the shifts are exported', async () => {
  const { user, backend } = await renderApp('/manager/employee-shift-view?recruiterId=9', {
    as: 'manager',
    now: '2026-06-14T15:00:00Z',
    // The new shift takes its hours from this slot: the request checked below starts at 09:00.
    prepare({ store }) {
      const sunday = { date: '2026-06-14', start_time: '09:00', end_time: '17:00' }
      store.table('availability_slots').insert({ company_id: 1, recruiter_id: 9, ...sunday })
    },
  })
  await screen.findByText('No changes recorded yet.')
  await user.click(screen.getByText('➕ New Shift'))
  const form = within(await screen.findByRole('dialog'))
  // Refuses just the next request, so the same form can succeed on the second try.
  backend.failNext(CREATE, 409, { error: 'Taken' })
  await user.click(form.getByText('Create'))
  await form.findByText('Shift creation failed. Taken')
  // A double click must not create two shifts. With the refused request before it, the backend
  // sees two requests in all, not three.
  await user.dblClick(form.getByText('Create'))
  await screen.findByText('Jun 14, 2026, 11:00 AM – Maya Okafor – Created the shift of 2026-06-14')
  expect(backend.seen(CREATE)).toHaveLength(2)
  // Index 1 is the request that succeeded. Its time is the local one, without an offset.
  expect(backend.seen(CREATE)[1]?.body).toMatchObject({
    recruiter_id: '9',
    clock_in: '2026-06-14T09:00',
    status: 'pending',
  })

  await user.click(screen.getByText('Export to Excel'))
  await waitFor(() => expect(savedFiles()[0]?.name).toMatch(/^Shifts_\w+_\w+\.xlsx$/))
})

test('a recurring shift that fails half way says which days were created, and creates only the others next', async () => {
  const { user, backend } = await renderApp('/manager/employee-shift-view?recruiterId=9', {
    as: 'manager',
    now: '2026-06-14T15:00:00Z',
    prepare(sandbox) {
      const { store } = sandbox
      // Clears the employee's shifts, so that the one added below is the only one in the way.
      for (const { id } of store.table('shifts').list(({ recruiter_id }) => recruiter_id === 9))
        store.table('shifts').remove(id)
      for (const date of ['2026-06-14', '2026-06-15', '2026-06-16'])
        store
          .table('availability_slots')
          .insert({ company_id: 1, recruiter_id: 9, date, start_time: '09:00', end_time: '17:00' })
      // In Toronto this is 16:00 to 18:00 on Monday, which overlaps the last hour of that day's
      // slot and makes the backend refuse the day.
      const times = { start: '2026-06-15T20:00:00.000Z', end: '2026-06-15T22:00:00.000Z' }
      addShift(sandbox, { company_id: 1, recruiter_id: 9, date: '2026-06-15', timezone: 'America/Toronto', ...times })
    },
  })
  await screen.findByText('No changes recorded yet.')
  await user.click(screen.getByText('➕ New Shift'))
  const form = within(await screen.findByRole('dialog'))
  await user.click(form.getByLabelText('Recurring Shift'))
  // Monday is not clicked because it is already ticked: it turns up among the missing days below.
  for (const day of ['Sun', 'Tue']) await user.click(form.getByLabelText(day))
  await user.click(form.getByText('Create'))
  // Creation stops at the first refusal, so Tuesday is reported missing without having been sent.
  await form.findByText(/^Shift creation failed\. .+ Created: Sun, Jun 14\. Missing: Mon, Jun 15; Tue, Jun 16\.$/)
  // Unticks the day that cannot be created.
  await user.click(form.getByLabelText('Mon'))
  await user.click(form.getByText('Create'))
  await screen.findByText('Shift created.')
  // The first round sent the 14th and the refused 15th, the second just the 16th. A second '14'
  // would mean that a created day was sent again.
  expect(backend.seen(CREATE).map(({ body }) => (body as { date: string }).date.slice(8))).toEqual(['14', '15', '16'])
})

test('the days of a week that lie before the shown range count towards its hours', async () => {
  const { user, backend } = await renderApp('/manager/employee-shift-view?recruiterId=9', {
    as: 'manager',
    now: '2026-06-14T15:00:00Z',
    prepare({ store }) {
      for (const { id } of store.table('shifts').list(({ recruiter_id }) => recruiter_id === 9))
        store.table('shifts').remove(id)
      const sunday = { date: '2026-06-14', start_time: '09:00', end_time: '17:00' }
      store.table('availability_slots').insert({ company_id: 1, recruiter_id: 9, ...sunday })
    },
  })
  // Five shifts from 09:00 to 16:00 local time make 35 hours from Monday to Friday. The slot on
  // Sunday, which ends the same week, is 8 hours long and takes the week over the limit.
  for (const day of ['08', '09', '10', '11', '12'])
    addShift(backend, {
      company_id: 1,
      recruiter_id: 9,
      date: `2026-06-${day}`,
      timezone: 'America/Toronto',
      start: `2026-06-${day}T13:00:00.000Z`,
      end: `2026-06-${day}T20:00:00.000Z`,
    })
  await screen.findByText('No changes recorded yet.')
  await user.click(screen.getByText('➕ New Shift'))
  const form = within(await screen.findByRole('dialog'))
  await user.click(form.getByText('Create'))
  await form.findByText('⚠️ Weekly hour limit exceeded.')
  // The warning comes before anything is sent.
  expect(backend.seen(CREATE)).toEqual([])
})

test('a shift can be shortened in a week that is too long', async () => {
  const { user, backend } = await renderApp('/manager/employee-shift-view?recruiterId=9', {
    as: 'manager',
    now: '2026-06-14T15:00:00Z',
    prepare(sandbox) {
      const { store } = sandbox
      for (const { id } of store.table('shifts').list(({ recruiter_id }) => recruiter_id === 9))
        store.table('shifts').remove(id)
      // Six shifts of 10 hours, 09:00 to 19:00 local time, make a week of 60 hours.
      for (const day of ['08', '09', '10', '11', '12', '14'])
        addShift(sandbox, {
          company_id: 1,
          recruiter_id: 9,
          date: `2026-06-${day}`,
          timezone: 'America/Toronto',
          start: `2026-06-${day}T13:00:00.000Z`,
          end: `2026-06-${day}T23:00:00.000Z`,
        })
      const bookable = { date: '2026-06-14', start_time: '09:00', end_time: '19:00' }
      store.table('availability_slots').insert({ company_id: 1, recruiter_id: 9, ...bookable })
    },
  })
  // The last match is the shift of the 14th, as the request checked at the end shows.
  await user.click((await screen.findAllByText(/\(assigned\)$/)).at(-1) as HTMLElement)
  const form = within(screen.getByRole('dialog'))
  // Takes 2 hours off and leaves the week at 58, still too long. Saving must work all the same, or
  // an overlong week could not be reduced step by step.
  await typeOver(user, form.getByLabelText('End Time'), '5:00 PM')
  backend.failNext('PUT /automation/shifts/update/*', 409, { error: 'Locked' })
  await user.click(form.getByText('Save'))
  await form.findByText('Shift update failed. Locked')
  // The note on bookable hours belongs to a saved change, so a refused one must not bring it up.
  expect(screen.queryByText(/^Hours that clients can book stay open/)).toBeNull()
  await user.click(form.getByText('Save'))
  await screen.findByText('Shift updated.')
  await screen.findByText(/^Hours that clients can book stay open/)
  // Index 0 is the refused request: the new end was already right on the first try.
  expect(backend.seen('PUT /automation/shifts/update/*')[0]?.body).toMatchObject({ clock_out: '2026-06-14T17:00' })
})

test('an employee gets their own shifts and no picker, whatever the address says', async () => {
  const { backend } = await renderApp('/manager/employee-shift-view?recruiterId=3', { as: 'employee' })
  await screen.findByText(/📋 Elias/)
  // Waits for a count above zero, so that the shifts have been requested before the requests are
  // checked; otherwise the last check could pass on an empty list.
  await screen.findByText(/Total Shifts: [1-9]/)
  expect(screen.queryByLabelText('Select Employee')).toBeNull()
  expect(backend.seen('GET /automation/shifts/range').map(({ query }) => query.recruiter_ids)).not.toContain('3')
})

test('an address that names no employee leaves the choice to the manager', async () => {
  await renderApp('/manager/employee-shift-view?recruiterId=abc', { as: 'manager' })
  expect(await screen.findByLabelText('Select Employee')).toBeVisible()
})

test('leave during booked visits is not approved here either, and the page says why', async () => {
  const { user } = await renderApp('/manager/employee-shift-view?recruiterId=2', {
    as: 'manager',
    now: '2026-06-14T15:00:00Z',
    prepare(sandbox) {
      const { store } = sandbox
      // Leaves the request added below as the only one, because findByText fails when several
      // buttons match.
      for (const { id } of store.table('leave_requests').list()) store.table('leave_requests').remove(id)
      const [visit] = store
        .table('bookings')
        .list(({ provider_id, status, start }) => provider_id === 2 && status === 'booked' && start > '2026-06-16')
      // The leave starts on the very day of a booked visit, which makes the two collide.
      const start_date = String(visit?.start.slice(0, 10))
      addLeave(sandbox, { company_id: 1, recruiter_id: 2, leave_type: 'sick', start_date, requested_hours: 8 })
    },
  })
  await user.click(await screen.findByText('✅ Approve'))
  await screen.findByText('Elias Berg has booked visits during this leave.')
  // The button is looked up again and must still work, since the refused request stays undecided.
  expect(await screen.findByText('✅ Approve')).toBeEnabled()
})

test('the planner does not decide hours that are approved', async () => {
  const { user } = await renderApp('/manager/employee-shift-view?recruiterId=2', {
    as: 'manager',
    prepare(sandbox) {
      const shifts = sandbox.store.table('shifts')
      // With the other shifts gone, the text '(approved)' matches a single shift.
      for (const { id } of shifts.list(({ recruiter_id }) => recruiter_id === 2)) shifts.remove(id)
      const times = { start: '2026-09-16T11:00:00.000Z', end: '2026-09-16T13:00:00.000Z' }
      const shift = { company_id: 1, recruiter_id: 2, date: '2026-09-16', timezone: 'America/Toronto', ...times }
      addShift(sandbox, { ...shift, status: 'approved' })
    },
  })
  await user.click(await screen.findByText(/\(approved\)$/))
  // The shift still opens, but its status cannot be changed.
  expect(screen.getByRole('combobox', { name: 'Status' })).toHaveAttribute('aria-disabled', 'true')
})
