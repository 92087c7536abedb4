/*
 * Drives the leave page through its tabs, fields and buttons against a sandbox back end, then
 * checks both the screen and what was stored or sent. Most tests open the page, sometimes as
 * another role or after a callback has rearranged the store, and then open a request by a pattern
 * on its name. failNext replaces the next answer of an endpoint, loseAnswer drops it, and seen
 * lists the calls that came in. Expected balances are worked out from a balance read beforehand,
 * and "today" is 2026-06-12.
 */
import { balanceOf } from '@sandbox/business/leaveLedger'
import { addLeave, type StoredLeave } from '@sandbox/business/schedule'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { addDays } from '@/core/dates/formatDate'
import { choose, fill, openLeavePage, openRequest, openTab } from '@/testing/leavePageSteps'
import type { TestBackend } from '@/testing/renderApp'

/**
 * The ids that stored rows use for these employees; on screen they are found by name.
 */
const [SOFIA, THEO, SAM] = [3, 7, 8]
/**
 * Approvals and cancellations both go to this endpoint, so the calls seen under it can be of
 * either kind.
 */
const REVIEW = 'POST /manager/leave-review'

// The columns are the role, its tabs in their order on screen, and which of the two buttons its
// dialog offers. The comparisons are exact, so an extra tab or button fails as well.
test.each([
  ['manager', ['Requests', 'Settings', 'Insights', 'Operations', 'Reports'], ['Approve', 'Save adjustment']],
  ['hr', ['Requests', 'Settings', 'Insights', 'Operations', 'Reports'], ['Approve', 'Save adjustment']],
  ['supervisor', ['Requests', 'Insights', 'Operations'], ['Approve']],
  ['payroll', ['Requests', 'Insights', 'Operations', 'Reports'], ['Save adjustment']],
])('%s gets their tabs and buttons', async (as, tabs, buttons) => {
  const { user } = await openLeavePage(as)
  const strip = within(await screen.findByRole('tablist', { name: 'Leave' }))
  expect(strip.getAllByRole('tab').map((tab) => tab.textContent)).toEqual(tabs.map((tab) => `Leave ${tab}`))
  const dialog = await openRequest(user, 'Sofia')
  // The anchors keep longer texts that merely contain these words out of the result, and queryAll
  // gives an empty list instead of throwing when a role has neither button.
  expect(dialog.queryAllByText(/^(Save adjustment|Approve)$/).map((button) => button.textContent)).toEqual(buttons)
  // Cancelling a request goes with the right to approve, so payroll gets neither.
  expect(Boolean(dialog.queryByText('Cancel request'))).toBe(buttons.includes('Approve'))
})

test('an adjustment renews the impact and keeps the form; the approval is sent once and lowers the balance', async () => {
  const { user, backend } = await openLeavePage()
  // Read before any change, so the sums below do not depend on the sandbox's starting balance.
  const before = balanceOf(backend, SOFIA, 'vacation')
  const dialog = await openRequest(user, 'Sofia')
  await fill(user, dialog.getByLabelText('Manager comment'), 'Enjoy')
  await fill(user, dialog.getByLabelText('Hours adjustment'), '+4')
  // Two fields carry this label; the second belongs to the adjustment of the balance.
  await fill(user, dialog.getAllByLabelText('Adjustment reason')[1], 'Worked a holiday')
  await waitFor(() => expect(dialog.getByText('Save adjustment')).toBeEnabled())
  await user.click(dialog.getByText('Save adjustment'))
  // The 4 added hours count at once, and the 24 requested hours are still only projected.
  await waitFor(() => expect(dialog.getByLabelText('Projected balance')).toHaveTextContent(`${before + 4 - 24}h`))

  // A double click stands for an impatient user. The list of bodies below must have exactly one
  // entry, so a second request would fail the test.
  await user.dblClick(dialog.getByText('Approve'))
  await waitFor(() => expect(balanceOf(backend, SOFIA, 'vacation')).toBe(before + 4 - 24))
  // The comment was typed before the adjustment was saved, so finding it here shows that the
  // renewal did not empty the form.
  expect(backend.seen(REVIEW).map(({ body }) => body)).toMatchObject([{ approved_hours: 24, comment: 'Enjoy' }])
  await waitFor(() => expect(screen.queryByLabelText(/^Details: Sofia/)).toBeNull())
})

// Whether the request asks for no hours or for 16, an emptied field must stop the approval, not
// fall back to a number.
test.each([0, 16])('leave that asks for %s hours is not approved without any', async (hours) => {
  const { user, backend } = await openLeavePage()
  const before = balanceOf(backend, SOFIA, 'vacation')
  const requests = backend.store.table('leave_requests')
  const pending = requests.find(({ recruiter_id, status }) => recruiter_id === SOFIA && status === 'pending')
  // The row changes after the page has loaded, so the list has to be refreshed, and its new text
  // awaited, before the dialog is opened.
  requests.update(pending?.id ?? 0, { requested_hours: hours })
  await user.click(screen.getByText('Refresh'))
  await screen.findAllByText(new RegExp(`Requested: ${hours}h`))

  const dialog = await openRequest(user, 'Sofia')
  await user.clear(dialog.getByRole('textbox', { name: 'Approved hours' }))
  await user.click(dialog.getByText('Approve'))
  expect(await dialog.findByText('Enter the hours that you approve.')).toBeVisible()
  // The refusal comes from the form itself: nothing may have reached the back end.
  expect(backend.seen(REVIEW)).toEqual([])
  await fill(user, dialog.getByRole('textbox', { name: 'Approved hours' }), '16')
  await user.click(dialog.getByText('Approve'))
  // The typed 16 hours are taken in both cases, also where 0 were requested.
  await waitFor(() => expect(balanceOf(backend, SOFIA, 'vacation')).toBe(before - 16))
})

// The warning shows before the decision, and pressing Approve anyway brings up the number of
// overlapping bookings.
test('booked appointments stop an approval until they are gone', async () => {
  const { user, backend } = await openLeavePage()
  const dialog = await openRequest(user, 'Th')
  expect(await dialog.findByText(/can be approved once they are moved/)).toBeVisible()
  await user.click(dialog.getByText('Approve'))
  expect(await dialog.findByText(/^\d+ overlapping bookings?$/)).toBeVisible()

  // Changes the store behind the page's back, without a refresh. The second press must succeed on
  // the back end's current state and clear the earlier warnings.
  callOffVisits(backend.store)
  await user.click(dialog.getByText('Approve'))
  await screen.findByText(/Leave approved\./)
  expect(screen.queryByText(/still|once they are moved/)).toBeNull()
})

test('an approval after which clients can still book the employee warns of it', async () => {
  const { user, backend } = await openLeavePage()
  // Despite its name, failNext also serves a canned success: status 200 here, with a warning in
  // the body.
  backend.failNext(REVIEW, 200, { availability_warning: true, overlapping_availability_count: 2 })
  const dialog = await openRequest(user, 'Sofia')
  await user.click(dialog.getByText('Approve'))
  expect(await dialog.findByText('2 overlapping availability slots')).toBeVisible()
  // The dialog stays open to show the warning, but the leave is already approved, so the button
  // must be gone.
  expect(dialog.queryByText('Approve')).toBeNull()
})

type Store = TestBackend['store']

const leaveOfTheo = (store: Store) =>
  store.table('leave_requests').find(({ recruiter_id, status }) => recruiter_id === THEO && status === 'pending')
/**
 * Finds an assigned shift later than the given day, by default later than today. The dates are ISO
 * text, so comparing them as strings gives their order in time.
 */
const shiftOfTheo = (store: Store, after = '2026-06-12') =>
  store
    .table('shifts')
    .find(({ recruiter_id, status, date }) => recruiter_id === THEO && status === 'assigned' && date > after)

/**
 * Takes Theo's visits out of the way, so that a test can approve his leave or show a warning with
 * another cause.
 */
function callOffVisits(store: Store) {
  const bookings = store.table('bookings')
  for (const { id } of bookings.list(({ provider_id }) => provider_id === THEO))
    bookings.update(id, { status: 'cancelled' })
}

// Each case changes the store, then returns what to change in Theo's pending leave and the pattern
// that the review must show.
test.each<[string, (store: Store) => { change: Partial<StoredLeave>; words: string | undefined }]>([
  [
    'candidates are expected',
    (store) => {
      // With the visits gone, only the interview inserted below can cause the warning.
      callOffVisits(store)
      // It falls on the first day of the leave, and its start of 10:00 must appear as "10:00 AM".
      const interview = {
        date: leaveOfTheo(store)?.start_date ?? '',
        start_time: '10:00',
        end_time: '10:30',
        booked: true,
      }
      store.table('availability_slots').insert({ company_id: 1, recruiter_id: THEO, ...interview })
      return { change: {}, words: 'visits are booked during.* 10:00 AM' }
    },
  ],
  [
    'its hours, without a time of day, may meet visits',
    (store) => {
      // Takes a booked visit that starts after 2026-06-13 began, so that the leave can be moved
      // onto its day.
      const [visit] = store
        .table('bookings')
        .list(({ provider_id, status, start }) => provider_id === THEO && status === 'booked' && start > '2026-06-13')
      const date = visit?.start.slice(0, 10)
      // Two hours on the day of the visit, with no start time: whether they meet cannot be told,
      // so the review has to mention it.
      return {
        change: { duration_mode: 'hourly', requested_hours: 2, start_date: date, end_date: date },
        words: 'visits are booked during that day',
      }
    },
  ],
  [
    'a client comes after the shift that it is for',
    (store) => {
      callOffVisits(store)
      const { id, date, end = '' } = shiftOfTheo(store) ?? {}
      // 1,800,000 ms are 30 minutes. The visit starts at the very moment the shift ends, so it
      // lies outside the shift but on the same day.
      const later = new Date(Date.parse(end) + 1_800_000).toISOString()
      // Reuses booking 1 instead of adding one; it becomes the only booked visit of Theo, since
      // the others were called off above.
      store.table('bookings').update(1, { provider_id: THEO, status: 'booked', start: end, end: later })
      return {
        change: { duration_mode: 'shift_linked', shift_id: id, start_date: date, end_date: date },
        words: 'visits are booked during that day',
      }
    },
  ],
  [
    'its shift was moved',
    (store) => {
      callOffVisits(store)
      // A shift after the end of the leave, while the leave keeps its own dates. The mismatch is
      // what a moved shift looks like.
      const moved = shiftOfTheo(store, leaveOfTheo(store)?.end_date)
      return { change: { duration_mode: 'shift_linked', shift_id: moved?.id }, words: 'was moved, swapped or deleted' }
    },
  ],
])('before any decision the review says that %s', async (_, arrange) => {
  // Filled inside the callback below, because the store to arrange exists only once the page is
  // being opened.
  const expected = { id: 0, words: '' }
  const { user, backend } = await openLeavePage('manager', ({ store }) => {
    // The default makes a case without words fail loudly: "?" alone is not a valid pattern, so new
    // RegExp throws, whereas an empty one would match any text.
    const { change, words = '?' } = arrange(store)
    const { id = 0 } = leaveOfTheo(store) ?? {}
    store.table('leave_requests').update(id, change)
    Object.assign(expected, { id, words })
  })
  const dialog = await openRequest(user, 'Th')
  expect(await dialog.findByText(new RegExp(expected.words))).toBeVisible()
  // The words inform but do not block: in each of these cases the approval still goes through.
  await user.click(dialog.getByText('Approve'))
  await waitFor(() => expect(backend.store.table('leave_requests').get(expected.id)?.status).toBe('approved'))
})

test('the hours of the planned shifts are taken with one press, and their reason with them', async () => {
  // Booked visits would stop the approval at the end, so they are called off first.
  const { user, backend } = await openLeavePage('manager', ({ store }) => callOffVisits(store))
  const dialog = await openRequest(user, 'Th')
  const planned = await dialog.findByText(/^Requested: 32h · Planned: /)
  // The planned hours are read from the screen, so the test checks that the same number is sent
  // without fixing what it is.
  const hours = Number(planned.textContent?.match(/Planned: ([\d.]+)h/)?.[1])
  // This press fills in both the hours and the reason; the test types neither.
  await user.click(dialog.getByText(/^Take /))
  await user.click(dialog.getByText('Approve'))
  await waitFor(() => expect(backend.seen(REVIEW)).toHaveLength(1))
  expect(backend.seen(REVIEW)[0]?.body).toMatchObject({
    approved_hours: hours,
    manager_adjust_reason: 'The hours of the planned shifts',
  })
})

// The columns are where the schedule ends, the text expected for it and how many "Take" buttons
// are offered. Planned hours may be taken over only if the schedule reaches the last day of the
// leave.
test.each([
  ['before', /^Requested: 32h · Shifts are planned only until /, 0],
  ['on', /^Requested: 32h · Planned: /, 1],
])('where the schedule ends %s the last day of the leave', async (when, words, offers) => {
  const { user } = await openLeavePage('manager', ({ store }) => {
    const [requests, shifts] = [store.table('leave_requests'), store.table('shifts')]
    const asked = requests.find((row) => row.recruiter_id === THEO && row.status === 'pending')
    const own = shifts.list(({ recruiter_id }) => recruiter_id === THEO)
    // Only days before the end of the leave, so the last of them can serve as the end of a
    // schedule that stops too early.
    const dates = own.map(({ date }) => date).filter((date) => date < (asked?.end_date ?? ''))
    const lastShift = dates.sort().at(-1) ?? ''
    // Removes each later shift, which leaves lastShift as the final planned day in both cases.
    for (const { id, date } of own) if (date > lastShift) shifts.remove(id)
    // Here the leave is shortened to end on the last shift, so the same schedule now covers all of
    // it. The requested hours stay at 32.
    if (when === 'on') requests.update(asked?.id ?? 0, { end_date: lastShift })
  })
  const dialog = await openRequest(user, 'Th')
  await dialog.findByText(words)
  expect(dialog.queryAllByText(/^Take /)).toHaveLength(offers)
})

// Goes through three tries: without a reason, with the shift's return refused by the back end, and
// without the shift.
test('a cancellation gives back the hours, also without the shift that can no longer return', async () => {
  const { user, backend } = await openLeavePage()
  await choose(user, 'Status', 'Approved')
  const dialog = await openRequest(user, 'Sam.*2026-06-18')
  const before = balanceOf(backend, SAM, 'personal')
  // Its hours have been taken already.
  await waitFor(() => expect(dialog.getByLabelText('Current balance')).toHaveTextContent(`${before}h`))
  // Approved leave is already in the current balance, so a projection would count it twice.
  expect(dialog.queryByText(/^Projected/)).toBeNull()
  await user.click(dialog.getByText('Cancel approved leave'))
  const question = within(await screen.findByRole('dialog', { name: 'Cancel approved leave' }))
  // Turning the switch on asks for the linked shift back and changes the wording of the confirming
  // button.
  await user.click(question.getByRole('switch'))
  await user.click(question.getByText('Cancel leave and restore shift'))
  expect(question.getByText('Cancellation reason is required.')).toBeVisible()

  // The canned refusal says that the shift cannot return and why. The page must show the reason
  // and turn the switch off by itself, so that the next press cancels the leave alone.
  const shift_restoration = { has_linked_shift: true, restorable: false, blockers: [{ message: 'Taken by another.' }] }
  backend.failNext(REVIEW, 409, { message: 'Not restorable.', shift_restoration })
  await fill(user, question.getByLabelText('Cancellation reason'), ' Test moved ')
  await user.click(question.getByText('Cancel leave and restore shift'))
  expect(await question.findByText('Not restorable.')).toBeVisible()
  // The reason stands in two places on the screen, so a single match would not do.
  expect(screen.getAllByText('Taken by another.')).toHaveLength(2)
  expect(question.getByRole('switch')).not.toBeChecked()
  await user.click(question.getByRole('button', { name: 'Cancel approved leave' }))
  expect(await dialog.findByText('Test moved')).toBeVisible()
  expect(dialog.queryByText('Payroll readiness')).toBeNull()
  // The calls count from 0, so this is the second one, after the refusal. The field must be
  // absent, not merely false.
  expect(backend.seen(REVIEW)[1]?.body).not.toHaveProperty('restore_linked_shift')
  // The leave was for 8 hours, and they come back although the shift does not.
  expect(balanceOf(backend, SAM, 'personal')).toBe(before + 8)
})

// The form accepts the reason, but the back end refuses, and the dialog must stay open to say so.
test('leave inside a finalized payroll cannot be cancelled', async () => {
  const { user } = await openLeavePage()
  await choose(user, 'Status', 'Approved')
  await user.click((await openRequest(user, 'Elias.*2026-05-03')).getByText('Cancel approved leave'))
  const question = within(await screen.findByRole('dialog', { name: 'Cancel approved leave' }))
  await fill(user, question.getByLabelText('Cancellation reason'), 'Entered by mistake')
  await user.click(question.getByRole('button', { name: 'Cancel approved leave' }))
  expect(await question.findByText(/finalized payroll of/)).toBeVisible()
})

// Leave that begins today counts as partly taken, so the middle case belongs with the week that is
// over.
test.each([
  ['is over', '2026-05-25', true],
  ['begins today', '2026-06-12', true],
  ['lies ahead', '2026-06-15', false],
])('the cancellation of a week that %s says whether days that were taken go with it', async (_, start_date, isSaid) => {
  const { user } = await openLeavePage('manager', (sandbox) => {
    // Four days after the start makes a span of five days, 40 hours at 8 a day.
    const week = { start_date, end_date: addDays(start_date, 4), requested_hours: 40 }
    addLeave(sandbox, { company_id: 1, recruiter_id: SAM, leave_type: 'sick', status: 'approved', ...week })
  })
  await choose(user, 'Status', 'Approved')
  await user.click((await openRequest(user, `Sam.*${start_date}`)).getByText('Cancel approved leave'))
  const question = within(await screen.findByRole('dialog', { name: 'Cancel approved leave' }))
  // Number turns the expected yes or no into 1 or 0 matches.
  expect(question.queryAllByText(/also the days that were already taken/)).toHaveLength(Number(isSaid))
})

// The added leave lies at the end of May, before the current month, and must still be counted
// among those that wait.
test('the operations hold the undecided requests of the month that is paid now', async () => {
  const { user } = await openLeavePage('manager', (sandbox) => {
    const days = { start_date: '2026-05-28', end_date: '2026-05-29', requested_hours: 16 }
    addLeave(sandbox, { company_id: 1, recruiter_id: SAM, leave_type: 'sick', ...days })
  })
  await openTab(user, 'Leave Operations')
  // The figure and its hint are joined without a space in the text content. The sandbox holds 5
  // undecided requests, as the next test shows, and the added one makes 6.
  expect(await screen.findByLabelText('Pending leave')).toHaveTextContent('6Needs decision')
})

test('the dashboard shows no zeros for a failure, serves both tabs with one answer, and follows a decision', async () => {
  const { user, backend } = await openLeavePage()
  const WORKFORCE = 'GET /api/manager/analytics/workforce'
  backend.failNext(WORKFORCE, 500, { error: 'Analytics are down' })
  await openTab(user, 'Leave Insights')
  expect(await screen.findByText('Analytics are down')).toBeVisible()
  // A failed report must not look like a report of zeros, so no metric card may be there.
  expect(screen.queryByLabelText('Pending actions')).toBeNull()

  await user.click(screen.getByText('Refresh insights'))
  await user.click(await screen.findByText('Open Leave Operations'))
  expect(screen.getByLabelText('Pending leave')).toHaveTextContent('5Needs decision')
  // One call failed and one came from the refresh. Opening the operations tab must not have caused
  // a third, since both tabs share the answer.
  expect(backend.seen(WORKFORCE)).toHaveLength(2)

  // The last three stand under all that waits, what is to be confirmed, and the conflicts.
  await user.click(screen.getAllByText('Open leave requests').at(-3) as HTMLElement)
  await user.click((await openRequest(user, 'Paul')).getByText('Reject request'))
  await openTab(user, 'Leave Operations')
  // The rejection has to renew the report without a press of "Refresh insights": 5 becomes 4.
  await waitFor(() => expect(screen.getByLabelText('Pending leave')).toHaveTextContent('4Needs decision'))
})

test('“Open leave requests” lists what it stands beside, whatever the list was narrowed to before', async () => {
  const { user } = await openLeavePage()
  // Starts from a filter that fits neither case, so a leftover of it would hide the expected
  // request.
  await choose(user, 'Status', 'Rejected')
  // Each entry is the button's position, the status it must set and the one employee left in the
  // list. Position 0 is the most urgent group's button, which narrows to its employee; -2 belongs
  // to the estimated queue, which asks for approved leave that is not ready for payroll.
  for (const [button, status, name] of [
    [0, 'Pending', 'Theo Laurent'],
    [-2, 'Approved', 'Hana Petrova'],
  ] as const) {
    await openTab(user, 'Leave Operations')
    await user.click((await screen.findAllByText('Open leave requests')).at(button) as HTMLElement)
    // The list must hold exactly one request, so filters that are too wide fail as well as wrong
    // ones.
    await waitFor(() =>
      expect(screen.getAllByLabelText(/^Details: /).map((one) => one.getAttribute('aria-label'))).toEqual([
        expect.stringContaining(name),
      ]),
    )
    expect(screen.getByRole('combobox', { name: 'Status' })).toHaveTextContent(status)
  }
})

test('writes whose answers were lost show up all the same, so that nobody enters them twice', async () => {
  const { user, backend } = await openLeavePage()
  const before = balanceOf(backend, SOFIA, 'vacation')
  const dialog = await openRequest(user, 'Sofia')
  await fill(user, dialog.getByLabelText('Hours adjustment'), '4')
  await fill(user, dialog.getAllByLabelText('Adjustment reason')[1], 'Worked a holiday')
  await waitFor(() => expect(dialog.getByText('Save adjustment')).toBeEnabled())
  // The back end carries out the write and only its answer is lost, which is why the new balance
  // can appear below.
  backend.loseAnswer(`POST /manager/recruiters/${SOFIA}/leave-balances/adjust`)
  await user.click(dialog.getByText('Save adjustment'))
  // The page cannot know the outcome, so it must say that instead of reporting a failure.
  expect(await dialog.findByText(/may or may not have been done/)).toBeVisible()
  // The balance is read anew after the lost answer, so the user sees that the 4 hours are in.
  await waitFor(() => expect(dialog.getByLabelText('Current balance')).toHaveTextContent(`${before + 4}h`))

  backend.loseAnswer(REVIEW)
  await user.click(dialog.getByText('Approve'))
  // The same holds for the approval: the request leaves the pending list although no answer
  // arrived.
  await waitFor(() => expect(screen.queryByLabelText(/^Details: Sofia/)).toBeNull())
})

test('“Reset” also takes a date that is half typed', async () => {
  const { user } = await openLeavePage('manager')
  await user.click(await screen.findByText('More filters'))
  await user.type(screen.getByLabelText('Start date'), '2/15')
  // Leaving the field must not discard the unfinished text, which the next line makes sure of.
  // Otherwise the check after "Reset" would prove nothing.
  await user.tab()
  expect(screen.getByLabelText('Start date')).toHaveValue('2/15')
  await user.click(screen.getByText('Reset'))
  expect(screen.getByLabelText('Start date')).toHaveValue('')
})

test('a supervisor is led neither to the payroll nor to the opening hours', async () => {
  const { user } = await openLeavePage('supervisor')
  await openTab(user, 'Leave Operations')
  const [review] = await screen.findAllByText('Review availability')
  // This role may not set hours, so TargetButton swaps the opening hours for the available slots.
  expect(review).toHaveAttribute('href', '/manager/available-slots')
  // Without the right to open payroll the button is left out, both in the queue card and beside
  // payroll blockers.
  expect(screen.queryByText('Open payroll')).toBeNull()
})
