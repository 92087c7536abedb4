/*
 * Drives the shift management screen as a manager would, against a sandbox back end, and checks
 * both the messages shown and what was sent or stored. Most tests seed one night shift, open the
 * page by URL and then change the store directly, as a colleague would in the meantime. Queued
 * failures and lost answers check that retries neither repeat nor lose work. Expected times are
 * those of the business in Toronto, although the browser is set to Vancouver. One test skips the
 * page and runs the team query alone.
 */
import { addLeave, addShift, type StoredShift } from '@sandbox/business/schedule'
import { hire } from '@sandbox/business/staff'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { renderControl } from '@/testing/renderControl'
import { listTimeEntries } from '@/time/shared/timeEntriesApi'
import { teamQuery } from './teamQuery'

/**
 * This is 11:00 in Toronto on June 10, so the autumn shifts lie ahead, and "Next month" in the
 * last test means July.
 */
const NOW = '2026-06-10T15:00:00Z'
const ID = 90_000
const UPDATE = `PUT /automation/shifts/update/${ID}`
const CREATE = 'POST /automation/shifts/create'

/** From 22:00 to 06:00 in Toronto, in the night in which its clocks go back; the break is in the second 01:15. */
const nightShift = {
  id: ID,
  company_id: 1,
  recruiter_id: 3,
  timezone: 'America/Toronto',
  date: '2026-10-31',
  start: '2026-11-01T02:00:00.000Z',
  end: '2026-11-01T11:00:00.000Z',
  break_start: '2026-11-01T06:15:00.000Z',
  break_end: '2026-11-01T06:45:00.000Z',
  break_minutes: 30,
}

/**
 * The URL picks employee 3, the owner of the seeded shift, so that assigning is possible at once.
 * Fields in "more" replace those of the night shift. The browser's zone differs from the shift's
 * on purpose: a time converted with the wrong one would come out three hours off.
 */
const open = (query: string, more: Partial<StoredShift> = {}) =>
  renderApp(`/manager/team?recruiter=3&${query}`, {
    as: 'manager',
    now: NOW,
    timezone: 'America/Vancouver',
    // Seeded before the page renders, so the first load already contains the shift. The void drops
    // addShift's result.
    prepare: (sandbox) => void addShift(sandbox, { ...nightShift, ...more }),
  })

/**
 * Waits for the dialog and limits later queries to it, so the same words on the page behind do not
 * match.
 */
const dialog = async () => within(await screen.findByRole('dialog'))

test('saving a night shift untouched from another zone moves nothing, and keeps what others changed meanwhile', async () => {
  const { user, backend } = await open(`shift_date=2026-10-31&shift_id=${ID}`)
  const shifts = backend.store.table('shifts')
  const form = await dialog()
  // Changed behind the open form, which still holds the older status and no note.
  shifts.update(ID, { status: 'approved', note: 'Bring the keys' })

  // The first save fails, and the form has to stay open with its alert so that the user can try
  // again.
  backend.failNext(UPDATE, 500, {})
  await user.click(form.getByText('Update Shift'))
  expect(await form.findByRole('alert')).toBeVisible()
  // A double click has to count as one save.
  await user.dblClick(form.getByText('Update Shift'))
  await screen.findByText('Shift updated successfully.')

  // One request failed and one came from the double click; a third would mean that the second
  // press was sent too.
  expect(backend.seen(UPDATE)).toHaveLength(2)
  // The retry is the one to inspect, since it is the one that reached the store. It has to carry
  // the colleague's status, not the one the form was opened with.
  const { body } = backend.seen(UPDATE)[1] ?? {}
  expect(body).toMatchObject({ status: 'approved' })
  // The back end knows the times better than a browser with other rules for the zone.
  expect(Object.keys(body as object)).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/date|clock|_start|_end/)]),
  )
  // The stored instants are still those of the seed, including the break in the repeated hour, and
  // the colleague's note has survived.
  expect(shifts.get(ID)).toMatchObject({ ...nightShift, status: 'approved', note: 'Bring the keys' })
})

test('a shift assigned within the range leaves the range of the list, the figures and the export as it is', async () => {
  const { user } = await open('shift_date=2026-11-02')
  await user.click(await screen.findByText('Assign Shift'))
  await user.click((await dialog()).getByText('Submit Shift'))
  await screen.findByText(/1 shift\(s\) assigned successfully/)

  // The export message names the filter's range, so it shows whether assigning has altered it.
  await user.click(screen.getByText('Export'))
  expect(await screen.findByText('Exported: Nov 2, 2026 – Nov 9, 2026.')).toBeVisible()
})

test('some hours of leave, without their time, leave room for a shift on their day', async () => {
  const { user, backend } = await open('shift_date=2026-11-02')
  const leave = { company_id: 1, recruiter_id: 3, leave_type: 'personal', status: 'approved' } as const
  // Two hours on November 2 must leave the day open, while a full day on November 3 must close it.
  const [hourly, whole] = [
    { requested_hours: 2, duration_mode: 'hourly', start_date: '2026-11-02' },
    { requested_hours: 8, duration_mode: 'full_day', start_date: '2026-11-03' },
  ] as const
  for (const days of [hourly, whole]) addLeave(backend, { ...leave, ...days })
  await user.click(await screen.findByLabelText('Shift Template'))
  await user.click(await screen.findByText('Opening'))
  await user.click(screen.getByText('Assign Shift'))
  await user.click((await dialog()).getByText('Submit Shift'))
  // Both days are listed, but only the second is refused: the first shift is created and merely
  // comes with a warning.
  expect((await screen.findByText(/Some issues/)).textContent).toBe(
    'Some issues occurred:\n🟡 Assigned, with hours of leave on that day - Sofia Marin on 2026-11-02\n🟡 Conflict - Sofia Marin on 2026-11-03 (approved leave)',
  )
})

test('a night shift that began before the loaded range is a conflict, and the other days are created', async () => {
  // This shift runs from 22:00 on November 1 to 09:00 on November 2 in Toronto. It is dated one
  // day before the range, yet overlaps the template's 08:00 start by an hour.
  const { user, backend } = await open('shift_date=2026-11-02', {
    date: '2026-11-01',
    start: '2026-11-02T03:00:00.000Z',
    end: '2026-11-02T14:00:00.000Z',
  })
  await user.click(await screen.findByLabelText('Shift Template'))
  await user.click(await screen.findByText('Opening'))
  await user.click(screen.getByText('Assign Shift'))
  // November 2 is refused as a conflict, so the failure falls on November 3. The days after it
  // must still be tried.
  backend.failNext(CREATE)
  await user.click((await dialog()).getByText('Submit Shift'))

  // November 2 to 13 holds ten weekdays. Less one conflict and one error, eight are left, from
  // November 4 to 13.
  await screen.findByText('✅ 8 shift(s) assigned successfully. Nov 4, 2026 – Nov 13, 2026')
  expect(screen.getByText(/Some issues/).textContent).toBe(
    'Some issues occurred:\n🟡 Conflict - Sofia Marin on 2026-11-02\n🔴 Error - Sofia Marin on 2026-11-03',
  )
  // Times are sent as the clock in the business shows them, without an offset.
  expect(backend.seen(CREATE).at(-1)?.body).toMatchObject({
    recruiter_id: 3,
    clock_in: '2026-11-13T08:00',
    break_start: '2026-11-13T12:00',
    break_policy: { mode: 'fixed', start_time: '12:00' },
  })
})

test('time off is previewed without a trace, then taken off the balance and listed in time tracking', async () => {
  const { user, backend } = await open(`shift_date=2026-10-31&shift_id=${ID}`)
  // Finds the ledger entries by the shift's date in their reason; the list is read anew on each
  // call.
  const entries = () => backend.store.table('leave_ledger').list(({ reason }) => reason.includes('2026-10-31'))
  const form = await dialog()
  await user.click(form.getByText('Mark as time off'))
  // Whoever picks the wrong type first must not leave a sick day unpaid.
  for (const type of ['Unpaid day off', 'Sick']) {
    await user.click(form.getByLabelText('Leave type'))
    await user.click(await screen.findByText(type, { selector: '[role=option]' }))
  }
  await user.click(form.getByText('Preview balance impact'))
  // From 22:00 to 06:00 is nine hours in this night, because one hour is repeated. Less the 30
  // minutes of break, 8.5 remain.
  expect(await form.findByLabelText('Hours to deduct')).toHaveTextContent('8.5h')
  // The preview must not have written anything to the ledger.
  expect(entries()).toEqual([])

  await user.clear(form.getByLabelText('Approved hours'))
  await user.type(form.getByLabelText('Approved hours'), '8')
  // The figure belonged to 8.5 hours. Once the hours are edited it has to go, or the user would
  // confirm a number that no longer applies.
  expect(form.queryByText('Hours to deduct')).toBeNull()
  // Here the answer gets lost, not the work: the page must still report success, and the balance
  // must be charged once.
  backend.loseAnswer('POST /manager/shifts/*/mark-time-off')
  await user.click(form.getByText('Mark as time off', { selector: '[type=submit]' }))
  await screen.findByText('Shift marked as time off.')
  // The array has to match in length too, so a second deduction would fail here. The entry has the
  // type chosen last and the 8 hours typed, not the 8.5 suggested.
  expect(entries()).toMatchObject([{ leave_type: 'sick', delta_hours: -8 }])
  // Asks the API that time tracking uses, to see that the leave arrived there as paid hours.
  expect(
    (await listTimeEntries({ start_date: '2026-10-31', end_date: '2026-10-31', recruiter_id: 3 })).time_entries,
  ).toMatchObject([{ entry_type: 'leave', paid_leave_hours: 8 }])
})

test('time off on a day of leave, or over a booked visit, is taken only after a question', async () => {
  const { user, backend } = await open(`shift_date=2026-10-31&shift_id=${ID}`)
  const leave = { company_id: 1, recruiter_id: 3, leave_type: 'vacation', start_date: '2026-10-31', requested_hours: 8 }
  addLeave(backend, { ...leave, status: 'approved' })
  // Takes a booked visit of the same employee from the sandbox's data instead of creating one.
  const [visit] = backend.store
    .table('bookings')
    .list(({ provider_id, status }) => provider_id === 3 && status === 'booked')
  // Moves the visit to 22:00–23:00 in Toronto, the first hour of the shift.
  backend.store.table('bookings').update(visit?.id ?? 0, { start: nightShift.start, end: '2026-11-01T03:00:00.000Z' })

  const form = await dialog()
  await user.click(form.getByText('Mark as time off'))
  // The button that opens this part and the one that submits it share their words, so the selector
  // picks the submit button.
  await user.click(form.getByText('Mark as time off', { selector: '[type=submit]' }))
  const question = within(await screen.findByRole('dialog', { name: 'Mark this shift as time off?' }))
  // The visit is shown at 10:00 PM, Toronto's time; in the browser's own zone it would read 7:00
  // PM.
  expect(question.getByText(/Vacation, Oct 31, 2026 \(approved\)/)).toHaveTextContent('Oct 31, 2026, 10:00 PM')
  await user.click(question.getByText('Go back'))
  // Going back must send nothing at all, not even a request that is undone later.
  expect(backend.seen('POST /manager/shifts/*/mark-time-off')).toEqual([])
})

test('who is off for a shift may have clients in the rest of the day', async () => {
  const { user, backend } = await open(`shift_date=2026-10-31&shift_id=${ID}`)
  const bookings = backend.store.table('bookings')
  const [visit] = bookings.list(({ provider_id, status }) => provider_id === 3 && status === 'booked')
  // 10:00 to 11:00 in Toronto: the same date as the shift, but eleven hours before its end of day
  // turn at 22:00 and 23:00 has begun to matter.
  bookings.update(visit?.id ?? 0, { start: '2026-10-31T14:00:00.000Z', end: '2026-10-31T15:00:00.000Z' })
  const form = await dialog()
  await user.click(form.getByText('Mark as time off'))
  await user.click(form.getByText('Mark as time off', { selector: '[type=submit]' }))
  const question = within(await screen.findByRole('dialog', { name: 'Mark this shift as time off?' }))
  // The visit is mentioned as one of that day, so the manager learns of it without being told that
  // it clashes with the shift.
  expect(question.getByText(/booked during that day/)).toHaveTextContent('Oct 31, 2026, 10:00 AM')
})

test('worked hours are not deleted with their shift, and any other shift only after a question', async () => {
  const { user, backend } = await open(`shift_date=2026-10-31&shift_id=${ID}`)
  const shifts = backend.store.table('shifts')
  const form = await dialog()
  await user.click(form.getByText('Delete shift only', { selector: 'button.MuiButton-root' }))
  const question = within(await screen.findByRole('dialog', { name: 'Delete this shift?' }))
  // Opening the question alone must not delete.
  expect(backend.seen('DELETE *')).toEqual([])
  // Work starts while the question is already open, so the status known to the form is out of date
  // when Delete is pressed.
  shifts.update(ID, { status: 'in_progress' })
  await user.click(question.getByText('Delete'))
  expect(await question.findByText(/^Hours were clocked/)).toBeVisible()
  // The refusal comes before a delete request is sent, not as the back end's answer to one.
  expect(backend.seen('DELETE *')).toEqual([])

  // With the status set back, the same open question has to work again.
  shifts.update(ID, { status: 'assigned' })
  backend.loseAnswer(`DELETE /automation/shifts/delete/${ID}`)
  await user.click(question.getByText('Delete'))
  await screen.findByText('Shift deleted successfully.')
  expect(shifts.get(ID)).toBeUndefined()
  // Success closes the question and the form beneath it.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
})

test('a shift that a colleague has swapped away is neither turned into time off nor deleted', async () => {
  const { user, backend } = await open(`shift_date=2026-10-31&shift_id=${ID}`)
  const form = await dialog()
  // The shift now belongs to employee 2, while the open form still shows employee 3.
  backend.store.table('shifts').update(ID, { recruiter_id: 2 })
  await user.click(form.getByText('Mark as time off'))
  await user.click(form.getByText('Mark as time off', { selector: '[type=submit]' }))
  expect(await form.findByText(/^This shift has been moved, swapped or deleted/)).toBeVisible()

  await user.click(form.getByText('Delete shift only', { selector: 'button.MuiButton-root' }))
  const question = within(await screen.findByRole('dialog', { name: 'Delete this shift?' }))
  await user.click(question.getByText('Delete'))
  expect(await question.findByText(/^This shift has been moved, swapped or deleted/)).toBeVisible()
  // Both actions have to notice the new owner before they send a request that changes something.
  expect([...backend.seen('POST /manager/shifts/*'), ...backend.seen('DELETE *')]).toEqual([])
})

test('a bulk delete leaves the shifts that a colleague has moved since they were chosen', async () => {
  const { user, backend } = await open('shift_date=2026-10-31')
  // In November these hours are 09:00 to 15:00 in Toronto, so the date is the same in both zones.
  const on = (date: string) => ({ date, start: `${date}T14:00:00.000Z`, end: `${date}T20:00:00.000Z` })
  for (const date of ['2026-11-02', '2026-11-06'])
    addShift(backend, { company_id: 1, recruiter_id: 3, timezone: 'America/Toronto', ...on(date) })
  const shifts = backend.store.table('shifts')
  // The two shifts were added after the page was opened, so the list needs a reload to show three.
  await user.click(await screen.findByText('Refresh'))
  await screen.findByText('3 shifts')
  await user.click(screen.getByLabelText('Select all shifts on this page'))
  const moved = shifts.find(({ date }) => date === '2026-11-02')?.id ?? 0
  // Moved after it was selected: the selection still refers to November 2, so this shift has to be
  // spared.
  shifts.update(moved, on('2026-11-04'))
  await user.click(screen.getByText('Delete Selected'))
  await user.click((await dialog()).getByText('Delete'))
  await screen.findByText('2 shift(s) deleted.')
  expect(shifts.get(moved)).toMatchObject({ date: '2026-11-04' })

  await screen.findByText('1 shifts')
  await user.click(screen.getByLabelText('Select all shifts on this page'))
  await user.click(screen.getByText('Delete Selected'))
  // Now the only selected shift moves, which leaves nothing that may be deleted.
  shifts.update(moved, on('2026-11-05'))
  const question = await dialog()
  // The second press matters: having refused once, the question must not accept the shift's new
  // place and delete it after all.
  for (const _press of [1, 2]) await user.click(question.getByText('Delete'))
  expect(await question.findByText(/^These shifts have been moved/)).toBeVisible()
  expect(shifts.get(moved)).toBeDefined()
})

test('whoever was chosen before the department was changed is said to be outside of it, and not planned by Smart Shift', async () => {
  const { user, backend } = await open('shift_date=2026-10-31')
  await user.click(await screen.findByLabelText('Department'))
  // The new department does not include Sofia Marin, but she stays selected from before.
  await user.click(await screen.findByText('Treatment rooms'))
  await user.click(screen.getByText('Assign Shift'))
  const form = await dialog()
  expect(await form.findByText('Not in Treatment rooms, but selected too: Sofia Marin')).toBeVisible()

  await user.click(form.getByText('Cancel'))
  await user.click(screen.getByText('Smart Shift'))
  await user.click(await screen.findByText('Generate Suggestions'))
  await screen.findByText(/^Generated \d/)
  // Smart Shift plans for the department's own team, so the id of the selected outsider must not
  // be in the request.
  const planned = { include_recruiter_ids: expect.not.arrayContaining([nightShift.recruiter_id]) }
  expect(backend.seen('POST */suggest')[0]?.body).toMatchObject({ filters: planned })
})

test('a team of more than one answer holds is planned whole', async () => {
  // The rendered element is irrelevant; the helper is used for a signed-in query client.
  const { queryClient } = await renderControl(<p />, {
    as: 'manager',
    prepare(sandbox) {
      // These 500 come on top of the sandbox's own staff, so the complete team is larger than 500.
      for (let n = 0; n < 500; n++)
        hire(sandbox, { company_id: 1, first_name: 'Ada', last_name: `No. ${n}`, email: `${n}@team.test` })
    },
  })
  const team = await queryClient.fetchQuery(teamQuery(null, false))
  expect(team.length).toBeGreaterThan(500)
  // Equal counts show that no one appears twice where the parts of the list are put together.
  expect(new Set(team.map(({ id }) => id)).size).toBe(team.length)
})

test('a failed load is no empty list; a bulk delete says what stays booked, and keeps the selection when refused', async () => {
  const { user, backend } = await open('shift_date=2026-10-31')
  await screen.findByText('1 shifts')
  await user.click(screen.getByLabelText('Select all shifts on this page'))
  await user.click(screen.getByText('Delete Selected'))
  // The refusal's own text has to be shown, and the same question must remain usable for the next
  // try.
  backend.failNext('POST /automation/shifts/delete-bulk', 409, { error: 'Locked' })
  const question = await dialog()
  expect(question.getByText(/^1 selected: Sofia Marin \(1\) Visits in these hours stay booked/)).toBeVisible()
  await user.click(question.getByText('Delete'))
  await question.findByText('Locked')
  backend.loseAnswer('POST /automation/shifts/delete-bulk')
  await user.click(question.getByText('Delete'))
  await screen.findByText('Shifts deleted successfully.')
  await screen.findByText('No shifts match your filters.')
  // The answer was lost, yet the shift is gone and the page has said so.
  expect(backend.store.table('shifts').get(ID)).toBeUndefined()

  // The next queued failure hits whichever range request comes first, so reloads still under way
  // have to finish before it is set.
  await waitFor(() => expect(screen.queryByLabelText('Loading shifts')).toBeNull())
  await user.click(screen.getByText('Shift Insights'))
  await screen.findByText('No open shifts')
  backend.failNext('GET /automation/shifts/range', 500, { error: 'Shifts are down' })
  await user.click(screen.getByText('Next month'))
  await screen.findByText('Shifts are down')
  expect(screen.getByText('2026-07-01 to 2026-07-31')).toBeVisible()
  // A failed load must not pass for a month without open shifts.
  expect(screen.queryByText('No open shifts')).toBeNull()
})
