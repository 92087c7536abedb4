/*
 * Drives the time tracking page through the rendered app against a sandbox backend and checks both
 * what the manager reads and what was stored or requested. A shared setup creates three shifts and
 * a leave, and returns helpers for row menus and stored shifts. Several tests then write to the
 * backend store behind the page's back, which stands for a colleague or employee acting meanwhile.
 * Where the page has to know of such a change first, the test presses Refresh; where it must find
 * out by itself, the test does not.
 */
import { addLeave, addShift, type StoredShift } from '@sandbox/business/schedule'
import { hire } from '@sandbox/business/staff'
import { saveTimePolicy } from '@sandbox/business/timeRecords'
import { blankTemplate } from '@sandbox/scheduling/templateRoutes'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { savedFiles } from '@/testing/savedFiles'
import { typeOver } from '@/testing/typeOver'

/**
 * Fixed ids let a test address a shift in the store and in a request path. In the row menus the
 * same three shifts are found at positions 0, 1 and 2.
 */
const [FIRST, SECOND, RUNNING] = [9001, 9002, 9003]
const punch = (at: string) => ({ at, ip: '203.0.113.10', device: 'Safari on iPhone', place: null })

/** Late on a Vancouver evening, when UTC is a day ahead; the shifts are Toronto's, and of three people. */
async function openEntries() {
  // The clock stands at 20:00 on May 6 in Vancouver and 23:00 on May 6 in Toronto, while UTC is
  // already at May 7. A date or time taken from the wrong zone therefore shows up as a different
  // value.
  const visit = await renderApp('/manager/time-tracking', {
    as: 'blank',
    now: '2026-05-07T03:00:00Z',
    timezone: 'America/Vancouver',
    prepare(backend) {
      saveTimePolicy(backend, 2, { enable_shift_attestations: true })
      const member = backend.store.table('staff').find(({ email }) => email === 'blank@demo.test')
      const own = { company_id: 2, recruiter_id: member?.id ?? 0 }
      // In Toronto this is 09:00 to 13:00, so the planned end is ten hours past when the page
      // opens.
      const [start, end] = ['2026-05-06T13:00:00.000Z', '2026-05-06T17:00:00.000Z']
      const planned = { ...own, date: '2026-05-06', timezone: 'America/Toronto', start, end }
      // From 13:22:51 to 17:00:00 UTC is 3.62 hours after rounding, and 7.24 for the two finished
      // shifts. The odd seconds also reveal a punch that was cut to the minute.
      const worked: Partial<StoredShift> = {
        status: 'completed',
        punch_in: punch('2026-05-06T13:22:51.000Z'),
        punch_out: punch(end),
      }
      addShift(backend, { ...planned, ...worked, id: FIRST })
      const [second, running] = ['Ada', 'Ben'].map((first_name) => {
        const person = { company_id: 2, first_name, last_name: 'Berg', email: `${first_name}@demo.test` }
        return { recruiter_id: hire(backend, person).id }
      })
      // The spread of the hired person must follow the planned fields, because it replaces the
      // recruiter id they carry.
      addShift(backend, { ...planned, ...worked, ...second, id: SECOND })
      addShift(backend, { ...planned, ...running, id: RUNNING, status: 'in_progress', punch_in: punch(start) })
      // An approved sick leave of eight hours supplies the 8.00h of time off. It is no shift, so
      // bulk selection passes over it.
      addLeave(backend, {
        ...own,
        leave_type: 'sick',
        duration_mode: 'hourly',
        start_date: '2026-05-06',
        requested_hours: 8,
        status: 'approved',
      })
    },
  })
  // The helpers look up row menus at once, so the table has to be there before the setup returns.
  await screen.findByLabelText('Time entries')
  async function act(row: number, item: string) {
    await visit.user.click(screen.getAllByLabelText(/^Row actions for /)[row] as HTMLElement)
    await visit.user.click(screen.getByText(item))
  }
  // Reads the stored shift at the moment of the call, not the one on screen, so a test can tell a
  // saved change from a merely displayed one.
  return { ...visit, act, shift: (id: number) => visit.backend.store.table('shifts').get(id) }
}

test('a bulk approval tells what was done and what was not, also when an answer was lost', async () => {
  const { user, backend, shift } = await openEntries()
  expect(screen.getByText('Paid PTO')).toBeVisible()
  expect(screen.getByLabelText('PTO / time off')).toHaveTextContent('8.00h')

  await user.click(screen.getByLabelText('Select all'))
  // The running shift can be selected but has no clock-out to approve, hence three selected and
  // two approvable.
  expect(screen.getByText('3 selected · 2 approvable · 2 rejectable')).toBeVisible()
  // Refuses one of the two approvals. The other must still go through, and the refused entry stays
  // selected so that it can be tried again.
  backend.failNext(`POST /manager/time-entries/${SECOND}/approve`, 409, { error: 'Try later.' })
  await user.click(screen.getByText('Approve selected'))
  expect(await screen.findByText('1 entry was approved, 1 stays selected: Try later.')).toBeVisible()
  expect(await screen.findByText('Approved')).toBeVisible()
  expect(screen.getByText('1 selected')).toBeVisible()

  // Here the approval takes effect but its answer never arrives. The page has to find out that the
  // entry is approved instead of reporting a failure.
  backend.loseAnswer(`POST /manager/time-entries/${SECOND}/approve`)
  await user.click(screen.getByLabelText('Select all'))
  await user.dblClick(await screen.findByText('Approve selected'))
  expect(await screen.findByText(/^1 selected entry was approved\. 1 has no clock-out yet/)).toBeVisible()
  // Two requests came from the first round and one from the second. A fourth would mean that the
  // double click sent twice or that an approved entry was sent again.
  expect(backend.seen('POST /manager/time-entries/*/approve')).toHaveLength(3)
  expect([FIRST, SECOND, RUNNING].map((id) => shift(id)?.status)).toEqual(['approved', 'approved', 'in_progress'])
})

test('a bulk rejection asks first; what a colleague has corrected meanwhile is told before an approval', async () => {
  const { user, backend, shift } = await openEntries()
  await user.click(screen.getByLabelText('Select all'))
  await user.click(screen.getByText('Reject selected'))
  expect(await screen.findByText(/^7\.24h of 2 employees will not be paid/)).toBeVisible()
  await user.click(screen.getByText('Cancel'))
  expect(backend.seen('POST /manager/time-entries/*/reject')).toEqual([])

  // Moves the clock-out to exactly two hours after the clock-in. With the untouched 3.62 hours of
  // the other shift that makes 5.62 instead of 7.24. No refresh follows, so the page must notice
  // this itself.
  backend.store.table('shifts').update(FIRST, { punch_out: punch('2026-05-06T15:22:51.000Z') })
  await user.click(screen.getByText('Approve selected'))
  expect(
    await screen.findByText(/2 entries with 7\.24h\. Awaiting a decision by now: 2 entries with 5\.62h/),
  ).toBeVisible()
  // The page's own list, then the hours of the two people whom it is about.
  const people = [FIRST, SECOND].map((id) => String(shift(id)?.recruiter_id))
  expect(backend.seen('GET /manager/time-entries').map(({ query }) => query.recruiter_id)).toEqual([
    undefined,
    ...people,
  ])
})

test('an approval whose answer was lost is found to be done', async () => {
  const { act, backend } = await openEntries()
  // Only the answer is lost, so the success message can come only from checking the entry again.
  backend.loseAnswer('POST */approve')
  await act(0, 'Approve')
  expect(await screen.findByText(/^Time entry approved/)).toBeVisible()
})

test('a clock-out is forced while the shift is planned', async () => {
  const { user, backend, act } = await openEntries()
  const breaks = [{ start: '2026-05-06T16:30:00.000Z', end: null }]
  // Moves the planned end to 01:00 in Toronto, two hours ahead of the test clock. With an end
  // already past, the same menu item leads to the correction form instead. The break is left open
  // to show that a forced clock-out counts it.
  backend.store.table('shifts').update(RUNNING, { end: '2026-05-07T05:00:00.000Z', breaks })
  // The store was changed directly, so the page learns of the new planned end only by loading
  // again.
  await user.click(screen.getByText('Refresh'))
  await screen.findAllByText('In progress')
  await act(2, 'Force clock-out')
  expect(
    await screen.findByText(/^Clock-out forced\. The shift comes to .+ of work and \d+ minutes of break\.$/),
  ).toBeVisible()
  expect(await screen.findByText('No one is clocked in right now.')).toBeVisible()
  expect(await screen.findByText('Attestation pending')).toBeVisible()
})

test('who clocks out while their clock-in is corrected is not said to work on', async () => {
  const { user, backend, act } = await openEntries()
  // The clock-in is 22:00 on May 5 in Toronto. The roster has to name the day, as the shift began
  // on an earlier date than today's.
  const night = { end: '2026-05-07T05:00:00.000Z', punch_in: punch('2026-05-06T02:00:00.000Z') }
  backend.store.table('shifts').update(RUNNING, night)
  await user.click(screen.getByText('Refresh'))
  expect(await screen.findByText('Clocked in May 5, 22:00')).toBeVisible()
  await act(2, 'Correct punch')
  const ended = { status: 'completed', punch_out: punch('2026-05-06T17:00:00.000Z') } as const
  // Happens while the correction form is open, so the form still holds an entry without a
  // clock-out. The message has to use the stored one: 02:00 to 17:00 UTC is 15 hours.
  backend.store.table('shifts').update(RUNNING, ended)
  await user.click(screen.getByLabelText(/Manager reason/))
  await user.paste('Checked')
  await user.click(screen.getByText('Save correction'))
  expect(await screen.findByText('Punch corrected. The shift comes to 15h of work.')).toBeVisible()
})

test('a clock-out that was forgotten is corrected to the planned end, on the clock of the shift', async () => {
  const { user, backend, act, shift } = await openEntries()
  const breaks = [{ start: '2026-05-06T16:30:00.000Z', end: null }]
  backend.store.table('shifts').update(RUNNING, { breaks })
  // The planned end is past, so this opens a correction with that end filled in and sends no
  // forced clock-out.
  await act(2, 'Force clock-out')
  await user.click(await screen.findByText('Save correction'))
  expect(await screen.findByText('Manager reason is required.')).toBeVisible()
  expect(screen.getByLabelText(/Manager reason \/ note/)).toHaveFocus()
  // Paste goes to the focused field, so this relies on the failed save having moved the focus to
  // the reason. The outer spaces must be gone from the request.
  await user.paste(' Forgot to clock out ')
  await user.click(screen.getByText('Save correction'))
  expect(await screen.findByText('Corrected')).toBeVisible()
  // Four hours from 09:00 to 13:00, less the break that was open since 12:30 and closes with the
  // shift, leave 3.5.
  expect(await screen.findByText(/The shift comes to 3\.5h of work and 30 minutes of break\.$/)).toBeVisible()
  expect(backend.seen('POST /manager/time-entries/*/force-clock-out')).toEqual([])
  // The time is sent as wall time of the shift's zone, 13:00 in Toronto, where the browser's zone
  // would give 10:00. The clock-in is left out because nobody changed it.
  expect(backend.seen('POST /manager/time-entries/*/correct-punch').map(({ body }) => body)).toEqual([
    { clock_out: '2026-05-06T13:00', manager_note: 'Forgot to clock out' },
  ])
  expect(shift(RUNNING)?.punch_out?.at).toBe('2026-05-06T17:00:00.000Z')

  await act(2, 'View history')
  expect(await screen.findByText('Correction: Forgot to clock out')).toBeVisible()
  // A successful answer without a file must be told as an empty export and save nothing; the count
  // of one saved file below belongs to the CSV alone.
  backend.failNext('GET /manager/time-entries/history', 200, { entries: [] })
  await user.click(screen.getByText('Download PDF'))
  expect(await screen.findByText('PDF export returned an empty file.')).toBeVisible()
  await user.click(screen.getByText('Download CSV'))
  await waitFor(() => expect(savedFiles()).toHaveLength(1))
  const lines = (await savedFiles()[0]?.blob.text())?.split('\n')
  expect(lines?.[0]).toBe('Summary,,,,,,,,,,,')
  // The times are quoted because they contain a comma, which would otherwise split them into two
  // columns.
  expect(lines?.at(-1)).toContain(',shift,2026-05-06,"May 6, 09:00","May 6, 13:00",America/Toronto,3.5,')
})

test('a rejected entry goes back to review by a correction, which moves no punch that was left alone', async () => {
  const { user, backend, act, shift } = await openEntries()
  const { punch_in, punch_out } = shift(FIRST) ?? {}
  await act(0, 'Reject')
  await user.paste('You came late.')
  await user.click(screen.getByText('Reject entry'))
  expect(await screen.findByText('Rejected')).toBeVisible()
  expect(backend.outbox.to('blank@demo.test')[0]?.text).toContain('You came late.')

  await act(0, 'Correct punch')
  await user.click(screen.getByLabelText(/Manager reason \/ note/))
  await user.paste('Agreed beforehand')
  await user.click(screen.getByText('Save correction'))
  expect(await screen.findByText('Corrected')).toBeVisible()
  // Compares the whole punches, including 13:22:51. The form works in minutes, so sending an
  // untouched time back would store 13:22:00.
  expect(shift(FIRST)).toMatchObject({ status: 'completed', punch_in, punch_out })
})

test('who went home on approved time off is not clocked out at the planned end unawares', async () => {
  const { user, backend, act, shift } = await openEntries()
  const { company_id = 0, recruiter_id } = shift(RUNNING) ?? {}
  // From 11:00 to 13:00 in Toronto, the last two hours of the planned shift. The proposed
  // clock-out at 13:00 would count them as work as well as time off.
  addLeave(backend, {
    company_id,
    recruiter_id: recruiter_id ?? 0,
    leave_type: 'sick',
    duration_mode: 'partial_day',
    start_date: '2026-05-06',
    start_time: '11:00',
    end_time: '13:00',
    requested_hours: 2,
    status: 'approved',
  })
  await act(2, 'Correct punch')
  await user.click(screen.getByLabelText(/Manager reason/))
  await user.paste('Forgot to clock out')
  await user.click(screen.getByText('Save correction'))
  expect(await screen.findByText(/^11:00 - 13:00 is approved time off/)).toBeVisible()
  await user.click(screen.getByText('Go back'))
  expect(shift(RUNNING)?.status).toBe('in_progress')

  // 11:00 in Toronto is 15:00 UTC, exactly where the leave begins. Touching it is no overlap, so
  // this save goes through without a question.
  await typeOver(user, screen.getByLabelText('Clock out time'), '11:00 AM')
  await user.click(screen.getByText('Save correction'))
  await screen.findByText('Corrected')
  expect(shift(RUNNING)?.punch_out?.at).toBe('2026-05-06T15:00:00.000Z')
})

test('hours that another shift of the employee holds are neither entered nor approved unawares', async () => {
  const { user, backend, act, shift } = await openEntries()
  const { recruiter_id } = shift(FIRST) ?? {}
  // Gives the running shift to the employee of the first one, so that two shifts of one person
  // cover the same morning.
  backend.store.table('shifts').update(RUNNING, { recruiter_id })
  await user.click(screen.getByText('Refresh'))
  // The old name leaving the page is the sign that the new list is rendered; acting earlier would
  // use the former owner.
  await waitFor(() => expect(screen.queryByText(/Ben Berg/)).toBeNull())
  await act(2, 'Correct punch')
  await user.click(screen.getByLabelText(/Manager reason/))
  await user.paste('Forgot to clock out')
  await user.click(screen.getByText('Save correction'))
  // The overlap starts at the later clock-in, 09:22, not at 09:00 when the running shift began.
  // The manager may still save, but the approval below has to raise it again.
  expect(await screen.findByText(/^May 6, 09:22 - May 6, 13:00 is recorded on another shift/)).toBeVisible()
  await user.click(screen.getByText('Save my correction'))
  await screen.findByText('Corrected')

  await user.click(screen.getByLabelText('Select all'))
  await user.click(screen.getByText('Approve selected'))
  expect(
    await screen.findByText(/^Two shifts of the same employee hold them: Bruno Weiss \(May 6, 09:22/),
  ).toBeVisible()
  expect(backend.seen('POST /manager/time-entries/*/approve')).toEqual([])
})

test('an untouched correction keeps a clock-out in the second of the two hours when clocks go back', async () => {
  const { user, backend, act, shift } = await openEntries()
  // Toronto's clocks go back at 06:00 UTC that night, so 01:30 comes twice, at 05:30 and 06:30
  // UTC. This clock-out is in the second hour; reading it back from wall time alone could move it
  // an hour earlier.
  const night = { punch_in: punch('2025-11-02T01:58:59.000Z'), punch_out: punch('2025-11-02T06:30:40.000Z') }
  backend.store.table('shifts').update(FIRST, night)
  await user.click(screen.getByText('Refresh'))
  await screen.findByText(/Nov 2, 2025, 01:30:40/)
  await act(0, 'Correct punch')
  await user.click(screen.getByLabelText(/Manager reason \/ note/))
  await user.paste('Checked')
  await user.click(screen.getByText('Save correction'))
  await screen.findByText('Corrected')
  expect(shift(FIRST)).toMatchObject(night)
})

test('a failed load does not claim that nobody is at work', async () => {
  const { user, backend } = await openEntries()
  // The first load has succeeded, so earlier figures exist. After the failure a dash must replace
  // them, because a 0 or an old number would be a claim about now.
  backend.failNext('GET /manager/time-entries')
  await user.click(screen.getByText('Refresh'))
  expect(await screen.findByText('Failed to load time entries.')).toBeVisible()
  expect(screen.getByText('Failed to load the roster.')).toBeVisible()
  expect(screen.queryByText('No one is clocked in right now.')).toBeNull()
  expect(screen.getByLabelText('Clocked in now')).toHaveTextContent('—')
})

test('a deleted entry leaves the list without a reload; a template brings whether its break is paid, and what it does to the hours', async () => {
  const { user, backend, act, shift } = await openEntries()
  const template = { id: 1, name: 'Lunch', break_paid: false }
  await user.click(screen.getByLabelText('Select all'))
  await act(0, 'Delete')
  await user.click(within(screen.getByRole('dialog')).getByText('Delete'))
  // The deleted entry must also leave the selection, or the next bulk action would still include
  // it.
  expect(await screen.findByText(/^2 selected/)).toBeVisible()
  expect(shift(FIRST)).toBeUndefined()
  // The second has looked whether the entry was still as shown.
  expect(backend.seen('GET /manager/time-entries')).toHaveLength(2)

  // Status 200 makes this a prepared answer, not a failure. The failure on the next line is for
  // the update itself, so that its request can be examined and the dialog used again.
  backend.failNext('GET /api/shift-templates', 200, { templates: [template] })
  backend.failNext('POST /manager/time-entries/bulk-adjust')
  await user.click(screen.getByText('Apply template'))
  await user.click(screen.getByText('No template'))
  await user.click(await screen.findByText('Lunch'))
  // Zero is a real override and has to be sent as 0. Treated as an empty field it would vanish
  // from the request.
  await user.type(screen.getByLabelText('Break minutes override'), '0{Enter}')
  expect(await screen.findByText('Bulk update failed.')).toBeVisible()
  expect(backend.seen('POST /manager/time-entries/bulk-adjust')[0]?.body).toEqual({
    shift_ids: [SECOND, RUNNING],
    template_id: 1,
    break_minutes: 0,
    break_paid: false,
  })

  await user.click(screen.getByText('Lunch'))
  await user.click(await screen.findByText('No template'))
  await user.type(screen.getByLabelText('Break minutes override'), '30{Enter}')
  expect(await screen.findByText(/^Template applied to selected entries\. Their hours add up to/)).toHaveTextContent(
    /by now, instead of/,
  )
})

test('visits that are booked in a shift are named before it ends early, and before it leaves the schedule', async () => {
  const { user, backend, act, shift } = await openEntries()
  const recruiter_id = shift(RUNNING)?.recruiter_id ?? 0
  // The visit at half past midnight lies after the test clock's 23:00 in Toronto and before the
  // planned end at 02:00, which is set further down. Ending the shift now would leave it
  // uncovered.
  const visit = { recruiter_id, date: '2026-05-07', start_time: '00:30', end_time: '01:00', booked: true }
  backend.store.table('availability_slots').insert({ company_id: 2, ...visit })
  // Reloads, starts the step on the running shift, waits for the question about the visit and
  // backs out. The optional callback fills in a form that comes before the question.
  async function ask(step: string, proceed = async () => {}) {
    await user.click(screen.getByText('Refresh'))
    await act(2, step)
    await proceed()
    const question = await screen.findByText(/booked during .* shift:/)
    expect(question).toHaveTextContent('May 7, 2026, 12:30 AM')
    // The question can lie over an open form with a Cancel of its own. The last match in the
    // document belongs to the question.
    await user.click(screen.getAllByText(/^(Cancel|Go back)$/).at(-1) as HTMLElement)
    return question.textContent
  }
  const planned = { start: '2026-05-07T02:30:00.000Z', end: '2026-05-07T06:00:00.000Z' }
  backend.store.table('shifts').update(RUNNING, planned)
  await ask('Force clock-out')
  await ask('Correct punch', async () => {
    await typeOver(user, screen.getByLabelText('Clock out date'), '5/6/2026')
    await typeOver(user, screen.getByLabelText('Clock out time'), '10:45 PM')
    await user.click(screen.getByLabelText(/Manager reason/))
    await user.paste('Went home')
    await user.click(screen.getByText('Save correction'))
  })
  // Backing out of the question leaves the correction form open, so it needs closing before the
  // next row action.
  await user.click(screen.getByText('Cancel'))
  expect(shift(RUNNING)?.status).toBe('in_progress')

  // Without a punch it is only a planned shift, so deletion is described as a change to the
  // schedule and not as lost hours.
  backend.store.table('shifts').update(RUNNING, { status: 'assigned', punch_in: null })
  expect(await ask('Delete')).toContain('the planned shift leaves the schedule')
  expect(shift(RUNNING)).toBeDefined()
})

test('whoever clocks in while a deletion is asked about does not lose those hours unnoticed', async () => {
  const { user, backend, act, shift } = await openEntries()
  const { status, punch_in } = shift(RUNNING) ?? {}
  backend.store.table('shifts').update(RUNNING, { status: 'assigned', punch_in: null })
  await user.click(screen.getByText('Refresh'))
  await screen.findByText('No clock-in recorded')
  await act(2, 'Delete')
  expect(await screen.findByText(/Nobody has clocked in/)).toBeVisible()

  // Puts the clock-in back after the dialog has said that nobody clocked in. Confirming must
  // therefore lead to a second question naming the punches, not to a deletion.
  backend.store.table('shifts').update(RUNNING, { status, punch_in })
  await user.click(within(screen.getByRole('dialog')).getByText('Delete'))
  const question = within(await screen.findByRole('dialog', { name: 'This has changed meanwhile' }))
  expect(question.getByText(/Its punches go with it: May 6, 09:00 - —/)).toBeVisible()
  await user.click(question.getByText('Go back'))
  expect(shift(RUNNING)).toBeDefined()
})

test('an answer that came since the list was loaded is shown before it counts as seen', async () => {
  const { user, backend, shift } = await openEntries()
  const attestations = backend.store.table('shift_attestations')
  // Inserted before the tab is opened, because the tab loads its list then and has to show the
  // attestation as unanswered.
  const { id } = attestations.insert({
    company_id: 2,
    shift_id: FIRST,
    recruiter_id: shift(FIRST)?.recruiter_id ?? 0,
    trigger_type: 'injury_free',
    status: 'pending',
    response_value: null,
    comment: '',
    created_at: '2026-05-06T17:00:00.000Z',
    submitted_at: null,
  })
  await user.click(screen.getByText('Attestations'))
  const review = await screen.findByText('Mark reviewed')
  const answer = { response_value: 'no', comment: 'I cut my hand.', submitted_at: '2026-05-06T18:00:00.000Z' }
  attestations.update(id, { ...answer, status: 'submitted' })
  await user.click(review)
  expect(await screen.findByText('no. I cut my hand.')).toBeVisible()
  // The first click has only raised the question. The stored status changes after the second, in
  // the dialog, whose button has the same label as the one in the table and comes last.
  expect(attestations.get(id)?.status).toBe('submitted')
  await user.click(screen.getAllByText('Mark reviewed').at(-1) as HTMLElement)
  expect(await screen.findByText('Attestation reviewed.')).toBeVisible()
})

test('new breaks reach approved hours only after a question, and stay paid or unpaid as they are', async () => {
  const { user, backend } = await openEntries()
  // A locked shift can still be selected, so its absence from the requests below shows that the
  // bulk update leaves it out.
  backend.store.table('shifts').update(SECOND, { is_locked: true })
  backend.store.table('shifts').update(RUNNING, { break_paid: true })
  await user.click(screen.getByText('Refresh'))
  // Waits for the second load so that it cannot pick up the approval written next. That one has to
  // stay unknown to the page.
  await waitFor(() => expect(backend.seen('GET /manager/time-entries')).toHaveLength(2))
  // By a colleague, since this page was loaded.
  backend.store.table('shifts').update(FIRST, { status: 'approved' })
  await user.click(screen.getByLabelText('Select all'))
  await user.click(screen.getByText('Apply template'))
  await user.type(screen.getByLabelText('Break minutes override'), '30{Enter}')
  expect(await screen.findByText(/^Already approved: 1 entry with/)).toBeVisible()
  expect(backend.seen('POST /manager/time-entries/bulk-adjust')).toEqual([])

  await user.click(screen.getAllByText('Apply').at(-1) as HTMLElement)
  await screen.findByText(/^Template applied to selected entries/)
  const sent = backend.seen('POST /manager/time-entries/bulk-adjust').map(({ body }) => body)
  // One request carries one paid or unpaid setting for its shifts, so shifts that differ in it are
  // sent apart. The approved shift is included only because the question was confirmed.
  expect(sent).toEqual([
    { shift_ids: [RUNNING], break_minutes: 30, break_paid: true },
    { shift_ids: [FIRST], break_minutes: 30, break_paid: false },
  ])
})

test('a template without a break leaves the one that was taken', async () => {
  const { user, backend, shift } = await openEntries()
  const breaks = [{ start: '2026-05-06T15:00:00.000Z', end: '2026-05-06T15:30:00.000Z' }]
  backend.store.table('shifts').update(FIRST, { breaks })
  backend.store.table('shift_templates').insert({ ...blankTemplate, company_id: 2, name: 'Weekend' })
  await user.click(screen.getByLabelText('Select all'))
  await user.click(screen.getByText('Apply template'))
  await user.click(screen.getByText('No template'))
  await user.click(await screen.findByText('Weekend'))
  await user.click(screen.getByText('Apply'))
  await screen.findByText(/^Template applied to selected entries/)
  // The template brings no break minutes, which must mean no change and not a break of zero.
  expect(shift(FIRST)?.breaks).toEqual(breaks)
})

test('the address opens the hours of one employee, even of one who has left, and the menu those of all', async () => {
  const { user, backend } = await renderApp('/manager/time-tracking?employee_id=4&from=2026-05-04&to=2026-05-10', {
    as: 'manager',
    // Makes the employee inactive before the page opens, so the name has to be found although that
    // person has left.
    prepare: ({ store }) => void store.table('staff').update(4, { status: 'inactive' }),
  })
  expect(await screen.findByDisplayValue('Amira Haddad')).toBeVisible()
  const asked = backend.seen('GET /manager/time-entries').map(({ query }) => query)
  // Exactly one request, already narrowed to the employee and range, shows that no unfiltered list
  // was loaded first.
  expect(asked).toEqual([{ recruiter_id: '4', start_date: '2026-05-04', end_date: '2026-05-10' }])

  await user.click(screen.getByRole('link', { name: 'Time Tracking' }))
  // The menu link carries no employee, so the parameter has to be missing altogether, not sent
  // empty.
  await waitFor(() =>
    expect(backend.seen('GET /manager/time-entries').at(-1)?.query).not.toHaveProperty('recruiter_id'),
  )
  expect(screen.queryByDisplayValue('Amira Haddad')).toBeNull()
})
