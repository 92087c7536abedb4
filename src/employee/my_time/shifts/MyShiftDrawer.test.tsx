/*
 * Drives the employee's shift drawer through the rendered app against a sandbox backend, covering
 * leave, time off, photos and swaps. Tests open the drawer at a fixed time, act as a user would,
 * then check both what the screen says and what the backend received or stored. Several make a
 * request fail or lose its answer, to show that nothing is sent twice and that work already done
 * is not reported as failed.
 */
import { addLeave } from '@sandbox/business/schedule'
import { act, screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { typeOver } from '@/testing/typeOver'
import type { VisitOptions } from '@/testing/visit'

/**
 * The clock stands at 10:02 on Wednesday, May 6 in Toronto. Options are spread last, so a test can
 * replace the time. Waiting for the balances makes sure that the drawer's content is there before
 * a test goes on.
 */
async function openDrawer(options?: VisitOptions) {
  const today = { now: '2026-05-06T14:02:00Z', timezone: 'America/Toronto' }
  const visit = await renderApp('/employee/my-time', { as: 'employee', ...today, ...options })
  await visit.user.click(await screen.findByText('My Shift'))
  await screen.findByText('My leave balances')
  return visit
}

/**
 * Finds a card by the start of its label, such as its day. It looks anew on each call, so a card
 * rendered again after a change is not held as a stale element.
 */
const card = (name: RegExp) => within(screen.getByLabelText(name))

test('leave for a shift shows its projection, and is sent once', async () => {
  const { user, backend } = await openDrawer()
  await user.click(card(/^Thu, May 7/).getByText('Request Leave'))
  await waitFor(() => expect(screen.getByText('Projected remaining').nextSibling).toHaveTextContent('24h'))

  // The refusal comes with status 200, so the error in the body alone must be enough to show it
  // and keep the form open.
  backend.failNext('POST /employee/leave-request', 200, { error: 'Payroll is closed.' })
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText('Payroll is closed.')).toBeVisible()
  // The double click must add one request, not two.
  await user.dblClick(screen.getByText('Submit'))

  expect(await card(/^Thu, May 7/).findByText('Leave: sick (pending)')).toBeVisible()
  const sent = backend.seen('POST /employee/leave-request')
  // One is the refused request, the other the accepted one.
  expect(sent).toHaveLength(2)
  // The leave carries the shift's own start with Toronto's offset, not a time in UTC.
  expect(sent[1]?.body).toMatchObject({ duration_mode: 'shift_linked', start: '2026-05-07T11:00:00.000-04:00' })
})

test('Back closes the drawer, and the page stays', async () => {
  const { user } = await openDrawer()
  window.history.back()
  await waitFor(() => expect(screen.queryByText('My leave balances')).toBeNull())
  // Taken before the drawer opens, so that both taps reach the same button within one act, before
  // React has rendered the drawer.
  const button = screen.getByText('My Shift')
  // On a slow phone a second tap comes before the drawer.
  act(() => {
    button.click()
    button.click()
  })
  await user.click(await screen.findByLabelText('Close panel'))
  await waitFor(() => expect(screen.queryByText('My leave balances')).toBeNull())
  // A single close must be enough after the double tap, with nothing of the drawer left in the
  // address.
  expect(window.location.search).toBe('')
})

test('a page that lay open for days lists the shifts and the history of the new day', async () => {
  const { backend } = await openDrawer()
  // May 18 is 12 days ahead of May 6 and outside the list; from May 14 it is 4 days ahead and
  // comes into it.
  expect(screen.queryByLabelText(/^Mon, May 18/)).toBeNull()
  // Moving the clock triggers nothing by itself. The visibility event below stands for the user
  // coming back to the page.
  vi.setSystemTime('2026-05-14T14:02:00Z')
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  expect(await screen.findByLabelText(/^Mon, May 18/)).toBeVisible()
  const today = { start_date: '2026-05-14', end_date: '2026-05-14' }
  // The latest request is checked, since earlier ones rightly asked for the old day.
  await waitFor(() => expect(backend.seen('GET /employee/time-history').at(-1)?.query).toEqual(today))
})

test('a pending request takes a document, and is withdrawn', async () => {
  const request = { company_id: 1, recruiter_id: 2, leave_type: 'family', start_date: '2026-07-01', requested_hours: 8 }
  // The request is stored before the page loads, so the list shows it from the start.
  const { user, backend } = await openDrawer({ prepare: (sandbox) => addLeave(sandbox, request) })
  await user.click(screen.getByText('Leave requests'))
  await user.click(card(/^Family/).getByText('Details'))

  const note = new File(['%PDF'], 'note.pdf', { type: 'application/pdf' })
  // Fails the next upload alone; the same file is then accepted on the second try.
  backend.failNext('POST /employee/leave-requests/*/attachment', 413, { error: 'file_too_large' })
  await user.upload(screen.getByLabelText('Upload document'), note)
  expect(await screen.findByText(/^This file is too large/)).toBeVisible()
  await user.upload(screen.getByLabelText('Upload document'), note)
  expect(await screen.findByText('Remove document')).toBeVisible()

  await user.click(screen.getByText('Withdraw request'))
  expect(await card(/^Family/).findByText('Withdrawn')).toBeVisible()
  expect(card(/^Family/).getByText('note.pdf')).toBeVisible()
  // Withdrawing closes the details, while the request stays in the list with its document.
  expect(screen.queryByText('Leave request details')).toBeNull()
})

test('one day off stays one day while its date is corrected', async () => {
  const { user } = await openDrawer()
  await user.click(screen.getByText('Request time off'))
  const start = await screen.findByLabelText('Start date')
  // The second date is earlier than the first. An end date that merely moved forward when the
  // start passed it would stay on June 20 instead of following back to June 12.
  for (const day of ['06/20/2026', '06/12/2026']) {
    await typeOver(user, start, day)
    await user.tab()
    expect(screen.getByLabelText('End date')).toHaveValue(day)
  }
})

test('time off whose answer is lost is asked for once', async () => {
  const { user, backend } = await openDrawer()
  await user.click(screen.getByText('Request time off'))
  await screen.findByText('Projected remaining')
  // The request reaches the backend but its answer does not come back, so success has to be found
  // out without sending it again.
  backend.loseAnswer('POST /leave/request')
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText('Leave request submitted. It takes 8h.')).toBeVisible()
  expect(backend.seen('POST /leave/request')).toHaveLength(1)
})

test('time off that the browser has sent twice by itself is not told as refused', async () => {
  const { user, backend } = await openDrawer()
  await user.click(screen.getByText('Request time off'))
  await screen.findByText('Projected remaining')
  const today = { start_date: '2026-05-06', end_date: '2026-05-06' }
  // Puts the same leave into the store after the form has opened, as if a first copy of the
  // request had already arrived. The submission then meets its own twin, and has to be told as
  // submitted, not as a conflict.
  addLeave(backend, { company_id: 1, recruiter_id: 2, leave_type: 'sick', requested_hours: 8, ...today })
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText(/^Leave request submitted\./)).toBeVisible()
})

test('family leave starts unpaid, and leave on a weekend is asked for from the shift itself', async () => {
  const { user, backend } = await openDrawer({
    now: '2026-05-09T11:00:00Z',
    prepare: ({ store }) => {
      const shifts = store.table('shifts')
      // Moves the employee's shift of Tuesday, May 12 to Saturday, May 9, the day on which this
      // test opens the page.
      const { id = 0 } = shifts.find(({ recruiter_id, date }) => recruiter_id === 2 && date === '2026-05-12') ?? {}
      // Hours must have two digits to give a valid time. 13 and 17 in UTC are 09:00 and 13:00 in
      // Toronto, which without a break makes the 4h expected below.
      const at = (hour: number) => `2026-05-09T${hour}:00:00.000Z`
      shifts.update(id, { date: '2026-05-09', start: at(13), end: at(17), break_minutes: 0 })
    },
  })
  await user.click(screen.getByText('Request time off'))
  const isPaid = await screen.findByLabelText('Paid Leave')
  // Going from family to vacation shows that the switch follows the type in both directions, not
  // just at first.
  for (const [type, paid] of [
    ['Family / Parental', false],
    ['Vacation', true],
  ] as const) {
    await user.click(screen.getByRole('combobox', { name: 'Leave Type' }))
    await user.click(await screen.findByRole('option', { name: type }))
    expect((isPaid as HTMLInputElement).checked).toBe(paid)
  }
  await user.click(await screen.findByText('Request leave for Sat, May 9, 09:00 – 13:00'))
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText('Leave request submitted. It takes 4h.')).toBeVisible()
  // Taking up the offered shift turns the plain time off into leave linked to that shift.
  expect(backend.seen('POST /employee/leave-request')[0]?.body).toMatchObject({ duration_mode: 'shift_linked' })
})

test('a photo that fails stays in the dialog with the note, and only it is sent again', async () => {
  const { user, backend } = await openDrawer()
  // A fixed lastModified gives a photo of the same name the same fileKey: door.png is
  // "door.png,1,1" both times. Left to the clock, the keys could differ and the second pick would
  // be added.
  const photo = (name: string) => new File(['x'], name, { type: 'image/png', lastModified: 1 })
  await user.click(card(/^Wed, May 6/).getByText('Upload Photos'))
  const picker = await screen.findByLabelText('Take photos or choose from gallery')
  await user.upload(picker, [photo('door.png'), photo('floor.png')])
  // Picked again, door.png is left out, which is why the button below says "Upload 2".
  await user.upload(picker, photo('door.png'))
  await user.type(screen.getByLabelText('Note (optional)'), 'Done')

  // The first photo sent, door.png, is refused with a reason, and floor.png must still go through.
  backend.failNext('POST /employee/shifts/1/field-photos', 503, { error: 'Storage is busy.' })
  await user.click(screen.getByText('Upload 2'))
  // The summary has a line break before door.png; the text matcher reads it as a space.
  expect(
    await screen.findByText('1 photo uploaded. 1 photo could not be uploaded. door.png: Storage is busy.'),
  ).toBeVisible()
  // Now the retry is stored but its answer is lost. One photo was there before and two are found,
  // so it counts as uploaded.
  backend.loseAnswer('POST /employee/shifts/1/field-photos')
  await user.click(screen.getByText('Upload'))

  expect(await card(/^Wed, May 6/).findByText('2 photos uploaded')).toBeVisible()
  const stored = { note: 'Done', location: { permission_state: 'unsupported' } }
  // Exactly two records, both with the note, show that floor.png was not sent again and that the
  // note outlived the failure.
  expect(backend.store.table('field_photos').list(({ shift_id }) => shift_id === 1)).toMatchObject([stored, stored])
})

test('a swap whose answer is lost is made once, and can be cancelled', async () => {
  const { user, backend } = await openDrawer()
  await user.click(card(/^Fri, May 8/).getByText('Request Swap'))
  // The choice of shifts is disabled at first, and a click before it is ready would open nothing.
  await waitFor(() => expect(screen.getByLabelText('Swap With Shift')).not.toHaveAttribute('aria-disabled'))
  await user.click(screen.getByLabelText('Swap With Shift'))
  await user.click(screen.getByText('May 8 09:00 – 17:30 (Sofia Marin)'))

  backend.loseAnswer('POST /shift-swap-requests')
  await user.click(screen.getByText('Submit Swap'))
  expect(await card(/^Fri, May 8/).findByText('Swap: Pending')).toBeVisible()
  // One mail to the colleague shows that the lost answer did not lead to a second swap.
  expect(backend.outbox.to('colleague@demo.test')).toHaveLength(1)

  await user.click(screen.getByText('My swap requests'))
  expect(screen.getByText(/Fri, May 8, 09:00 – 17:30/)).toBeVisible()
  await user.click(await screen.findByText('Cancel'))
  await user.click(screen.getByText('Shifts'))
  // Cancelling frees the shift for a new request.
  await waitFor(() => expect(card(/^Fri, May 8/).getByText('Request Swap')).toBeEnabled())
})

test('who asked for a swap still finds it when it was declined', async () => {
  const { user } = await openDrawer()
  await user.click(screen.getByText('My swap requests'))
  expect(await screen.findByText('Denied')).toBeVisible()

  await user.click(screen.getByText('Shifts'))
  await user.click(card(/^Fri, May 8/).getByText('Request Swap'))
  await screen.findByText('Show swap history')
  // A declined swap belongs to the history, and must not bring up the list of pending ones.
  expect(screen.queryByText('My Pending Swaps')).toBeNull()
})

test('a manager who works shifts answers the swaps asked of them, and sees there no others', async () => {
  const { user, backend } = await renderApp('/employee/my-time?open=swaps', {
    as: 'manager',
    prepare({ store }) {
      const swaps = store.table('shift_swaps')
      // Redirects the pending swap to the manager, so that there is one to answer.
      swaps.update(swaps.find(({ status }) => status === 'pending')?.id ?? 0, { target_id: 1 })
    },
  })
  await user.click(await screen.findByLabelText('Show history'))
  // With the history shown, the list is asked for without a filter. Waiting for that request keeps
  // the counts below from being checked against the earlier, shorter list.
  await waitFor(() => expect(backend.seen('GET /shift-swap-requests').at(-1)?.query).toEqual({}))
  expect(await screen.findAllByText('Accept')).toHaveLength(1)
  // One requester means that swaps between other people are left out, although a manager may see
  // them elsewhere.
  expect(screen.getAllByText('Requester:')).toHaveLength(1)
})

test('a manager’s approval names the visits outside the new hours, and exchanges the two shifts', async () => {
  const { user, backend } = await renderApp('/employee/my-time', { as: 'manager' })
  await user.click(await screen.findByText('Show Swap Approvals'))
  const approve = await screen.findByText('Approve')
  const { store } = backend
  const [asked] = store.table('shift_swaps').list(({ status }) => status === 'peer_accepted')
  const start = store.table('shifts').get(asked?.from_shift_id)?.start ?? ''
  // The colleague's shift is made to begin an hour after the requester's, and the requester's
  // visit fills exactly that hour. Once the shifts are exchanged, the visit lies before the new
  // start.
  const end = new Date(Date.parse(start) + 60 * 60_000).toISOString()
  store.table('shifts').update(asked?.target_shift_id ?? 0, { start: end })
  const visit = store
    .table('bookings')
    .find((one) => one.provider_id === asked?.requester_id && one.status === 'booked')
  store.table('bookings').update(visit?.id ?? 0, { start, end, busy_until: end })
  await user.dblClick(approve)
  expect(await screen.findByText(/outside the new hours.*: \w+ \d+, 2026, \d+:00 [AP]M/)).toBeVisible()
  backend.loseAnswer('PUT /shift-swap-requests/*/manager-decision')
  await user.click(screen.getByText('Approve anyway'))

  expect(await screen.findByText('Swapped')).toBeVisible()
  // The double click, the warning and the lost answer together may lead to one decision, no more.
  const [decision, ...more] = backend.seen('PUT /shift-swap-requests/*/manager-decision')
  expect(more).toEqual([])
  // The path begins with a slash, so its first part is empty and the swap's id is the third.
  const swap = backend.store.table('shift_swaps').get(decision?.path.split('/')[2])
  const holders = [swap?.from_shift_id, swap?.target_shift_id].map(
    (id) => backend.store.table('shifts').get(id)?.recruiter_id,
  )
  // The holders have changed places: the colleague has the requester's shift, and the requester
  // has the colleague's.
  expect(holders).toEqual([swap?.target_id, swap?.requester_id])
})
