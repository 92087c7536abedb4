/*
 * Tests what saving a moved shift does when the stored shift is no longer the one that the panel
 * was given. Each test renders the panel with the old copy `loaded` or a move made from it, then
 * puts a shift with the same id into the sandbox backend, and only then presses Save. The backend
 * comes from `renderControl`, so the stored shift can be added only after rendering, and it has to
 * be there before the click. The checks look at the requests sent, the stored rows and the
 * questions asked.
 */
import { addLeave, addShift } from '@sandbox/business/schedule'
import { screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { decorateShift } from '../common/decorateShift'
import { PendingShiftMovePanel } from './PendingShiftMovePanel'

/**
 * Shared by the loaded copy and the stored rows, so that both have the same id. In UTC the
 * wall-clock times of a move equal the stored timestamps.
 */
const shift = { id: 90_000, recruiter_id: 3, date: '2030-03-04', timezone: 'UTC' }

const times = { start: '2030-03-04T09:00:00.000Z', end: '2030-03-04T17:00:00.000Z' }
/**
 * The state before anything else happened: assigned, 09:00 to 17:00. Where a stored row differs
 * from this, someone changed it after loading.
 */
const loaded = decorateShift({ ...shift, status: 'assigned', clock_in: times.start, clock_out: times.end })

test('a move does not undo a clock-in that came after the shift was loaded, and its fixed break follows it', async () => {
  const onDone = vi.fn()
  const move = { shift: loaded, start: '2030-03-04T10:00', end: '2030-03-04T18:00' }
  const { user, backend } = await renderControl(
    <PendingShiftMovePanel name="Ada" move={move} onEdit={() => {}} onDone={onDone} />,
    {
      as: 'manager',
    },
  )
  // Clocked in since loading, with a fixed break at 12:00.
  addShift(backend, {
    ...shift,
    company_id: 1,
    status: 'in_progress',
    start: '2030-03-04T09:00:00.000Z',
    end: '2030-03-04T17:00:00.000Z',
    break_start: '2030-03-04T12:00:00.000Z',
    break_end: '2030-03-04T12:30:00.000Z',
    break_policy: { mode: 'fixed', start_time: '12:00', end_time: '12:30' },
  })

  // A double click, to show that a second press sends no second request.
  await user.dblClick(screen.getByText('Save'))
  await waitFor(() => expect(onDone).toHaveBeenCalled())
  // `toMatchObject` also compares an array's length, so this passes for exactly one request. Its
  // status has to be the stored one, not the `assigned` of the loaded copy.
  expect(backend.seen('PUT /automation/shifts/update/*')).toMatchObject([{ body: { status: 'in_progress' } }])
  // The shift starts an hour later, so the break goes from 12:00 to 13:00, both in its timestamp
  // and in its policy.
  expect(backend.store.table('shifts').get(shift.id)).toMatchObject({
    start: '2030-03-04T10:00:00.000Z',
    break_start: '2030-03-04T13:00:00.000Z',
    break_policy: { start_time: '13:00' },
  })
})

test('a move to another day whose answer was lost is found there, and said to be saved', async () => {
  const onDone = vi.fn()
  const move = { shift: loaded, start: '2030-03-06T09:00', end: '2030-03-06T17:00' }
  const { user, backend } = await renderControl(
    <PendingShiftMovePanel name="Ada" move={move} onEdit={() => {}} onDone={onDone} />,
    { as: 'manager' },
  )
  addShift(backend, { ...shift, ...times, company_id: 1, status: 'assigned' })
  // The panel gets no answer to its update, so `onDone` can be called only if it finds out in
  // another way that the move was saved.
  backend.loseAnswer('PUT /automation/shifts/update/*')
  await user.click(screen.getByText('Save'))
  await waitFor(() => expect(onDone).toHaveBeenCalled())
})

test('a move to another day keeps the hours that a colleague has changed meanwhile', async () => {
  const move = { shift: loaded, start: '2030-03-06T09:00', end: '2030-03-06T17:00' }
  const { user, backend } = await renderControl(
    <PendingShiftMovePanel name="Ada" move={move} onEdit={() => {}} onDone={() => {}} />,
    { as: 'manager' },
  )
  // `end` comes after `...times` and overrides it: a colleague has cut the shift to 09:00–13:00.
  addShift(backend, { ...shift, ...times, end: '2030-03-04T13:00:00.000Z', company_id: 1, status: 'assigned' })
  await user.click(screen.getByText('Save'))
  // The move changed only the day, so the new date is joined with the colleague's end of 13:00,
  // not the loaded 17:00.
  const moved = { start: '2030-03-06T09:00:00.000Z', end: '2030-03-06T13:00:00.000Z' }
  await waitFor(() => expect(backend.store.table('shifts').get(shift.id)).toMatchObject(moved))
})

test('a start and an end that two people have changed are not put together, and the later one is asked', async () => {
  // Only the start differs from the loaded copy. Joined with the colleague's end of 13:00 it would
  // give a shift from 14:00 to 13:00, so the two changes cannot be merged.
  const move = { shift: loaded, start: '2030-03-04T14:00', end: '2030-03-04T17:00' }
  const { user, backend } = await renderControl(
    <PendingShiftMovePanel name="Ada" move={move} onEdit={() => {}} onDone={() => {}} />,
    { as: 'manager' },
  )
  addShift(backend, { ...shift, ...times, end: '2030-03-04T13:00:00.000Z', company_id: 1, status: 'assigned' })
  await user.click(screen.getByText('Save'))
  await screen.findByText(/Theirs: 09:00, 13:00\s+Yours: 14:00, 17:00/)
  await user.click(screen.getByText('Save mine'))
  // Saving one's own version writes both of its times, so the colleague's 13:00 is replaced by
  // 17:00.
  const changed = { start: '2030-03-04T14:00:00.000Z', end: times.end }
  await waitFor(() => expect(backend.store.table('shifts').get(shift.id)).toMatchObject(changed))
})

test('a shift gets other hours only after a question when a visit is booked in those that it loses', async () => {
  // Going from 09:00–17:00 to 08:00–16:00 loses the hour from 16:00 to 17:00.
  const move = { shift: loaded, start: '2030-03-04T08:00', end: '2030-03-04T16:00' }
  const { user, backend } = await renderControl(
    <PendingShiftMovePanel name="Ada" move={move} onEdit={() => {}} onDone={() => {}} />,
    { as: 'manager' },
  )
  addShift(backend, { ...shift, ...times, company_id: 1, status: 'assigned' })
  const bookings = backend.store.table('bookings')
  // Borrows two bookings that the sandbox already has for this employee and moves them onto the
  // shift's day.
  const [kept, left] = bookings.list(({ provider_id, status }) => provider_id === 3 && status === 'booked')
  // The hour goes into the timestamp without padding, so it needs two digits.
  const bookAt = (id = 0, hour = 0) =>
    bookings.update(id, { start: `2030-03-04T${hour}:00:00.000Z`, end: `2030-03-04T${hour}:30:00.000Z` })
  bookAt(kept?.id, 12)
  bookAt(left?.id, 16)
  await user.click(screen.getByText('Save'))
  const question = await screen.findByRole('dialog', { name: 'Change the hours of this shift?' })
  // The visit at 12:00 is still inside the new hours and the one at 16:00 is not, so just one date
  // with a time may appear.
  expect(question.textContent?.match(/Mar 4, 2030, .*?M/g)).toHaveLength(1)
  await user.click(screen.getByText('Go back'))
  // Going back must leave the shift unsent.
  expect(backend.seen('PUT /automation/shifts/update/*')).toEqual([])
})

test('a shift takes clocked hours to another day, or goes onto approved leave, only after a question', async () => {
  const move = { shift: loaded, start: '2030-03-06T09:00', end: '2030-03-06T17:00' }
  const { user, backend } = await renderControl(
    <PendingShiftMovePanel name="Ada" move={move} onEdit={() => {}} onDone={() => {}} />,
    { as: 'manager' },
  )
  const away = { company_id: 1, recruiter_id: 3, leave_type: 'vacation', status: 'approved' as const }
  // The leave is on the day that the shift moves to, not on its present one.
  addLeave(backend, { ...away, start_date: '2030-03-06', requested_hours: 8 })
  // Since it was loaded.
  addShift(backend, { ...shift, ...times, company_id: 1, status: 'in_progress' })
  await user.click(screen.getByText('Save'))
  const question = await screen.findByRole('dialog', { name: 'Change the hours of this shift?' })
  expect(question).toHaveTextContent('Payroll will count them on Mar 6, 2030.')
  expect(question).toHaveTextContent('on approved leave')
  // The question is still open here, so nothing may have been sent yet.
  expect(backend.seen('PUT /automation/shifts/update/*')).toEqual([])
})
