/*
 * Plays the employee's clock page against a test back end, from punches and breaks to
 * attestations, sign-out and shifts left open. A test opens the page at a chosen moment, may
 * change the store or make a request fail, and then compares what the page says with what was
 * stored. Faults and changes that concern one punch are set after the page is ready, since
 * otherwise the first load would meet them. Most moments are given in UTC and read four hours
 * earlier in Toronto.
 */
import { act, screen, waitFor, within } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { keptFresh } from '@/core/http/keptFresh'
import { renderApp, type TestBackend } from '@/testing/renderApp'
import { typeOver } from '@/testing/typeOver'

const CLOCK_IN = 'POST /employee/shifts/*/clock-in'
/**
 * The request that loads the shifts. Dropping it after a punch leaves the page without a fresh
 * look at what was recorded.
 */
const CALENDAR = 'GET /recruiter/calendar'

/**
 * 14:02 UTC is 10:02 in Toronto, the time that the texts below expect. At a width of 360 the phone
 * layout applies, where both buttons stay in place and are disabled when they do not apply.
 */
const openMyTime = () =>
  renderApp('/employee/my-time', {
    as: 'employee',
    width: 360,
    now: '2026-05-06T14:02:00Z',
    timezone: 'America/Toronto',
  })

/**
 * Finding a button is not enough, because on a phone it is also there while disabled or busy. It
 * is looked up again after the wait, so that the caller gets the element that is on the page now.
 */
async function ready(name: string) {
  await waitFor(() => expect(screen.getByText(name)).toBeEnabled())
  return screen.getByText(name)
}

/**
 * Reads the store on each call; a row kept from before a punch might not show the change.
 */
const storedShift = (backend: TestBackend) => backend.store.table('shifts').get(1)

// The tests put their own `geolocation` on `navigator` and change the time; left in place, both
// would reach the next test.
afterEach(() => {
  Reflect.deleteProperty(navigator, 'geolocation')
  vi.useRealTimers()
})

test('a day without location: in, break, out, and an attestation that needs a comment', async () => {
  // The browser calls the second callback on failure, and code 1 means that permission was denied.
  const refuse = (_: unknown, fail: (error: { code: number }) => void) => fail({ code: 1 })
  // It must be configurable, or the clean-up could not delete it.
  Object.defineProperty(navigator, 'geolocation', { configurable: true, value: { getCurrentPosition: refuse } })
  const { user, backend } = await openMyTime()

  // A double click must make one punch: the comparison below lists the full set of requests, so a
  // second one would fail it.
  await user.dblClick(await ready('Clock In'))
  expect(await screen.findByText(/^Location permission denied\. Your punch was still recorded/)).toBeVisible()
  expect(backend.seen(CLOCK_IN).map(({ body }) => body)).toEqual([
    { location: { permission_state: 'denied', capture_delay_ms: 0 } },
  ])

  const startBreak = await ready('Start Break')
  // Measured from just before the tap until "End Break" can be pressed.
  const tappedAt = performance.now()
  await user.click(startBreak)
  const endBreak = await ready('End Break')
  // However quick the answer, the second half of a double tap must find the button disabled.
  expect(performance.now() - tappedAt).toBeGreaterThan(450)
  await user.click(endBreak)
  await user.click(await ready('Clock Out'))
  // The button has only opened the question so far; the shift must not end before it is confirmed.
  expect(storedShift(backend)?.status).toBe('in_progress')
  // Searched within the dialog, because the page has a button of the same name.
  await user.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Clock Out' }))

  async function answer(label: string, option: string) {
    await user.click(await screen.findByLabelText(label))
    await user.click(screen.getByText(option))
    await user.click(screen.getByText('Submit'))
  }
  expect(await screen.findByText('2 pending attestations remain for this shift.')).toBeVisible()
  await answer('Response', 'The work was done')
  // "No" needs a comment, so the first submit is held back and the same question stays open until
  // "Wrist" is entered.
  await answer('Confirmation', 'No')
  expect(await screen.findByText('A comment is required for this response.')).toBeVisible()
  await user.type(screen.getByLabelText('Comment'), 'Wrist')
  await user.click(screen.getByText('Submit'))

  expect(await screen.findByText('Attestation submitted.')).toBeVisible()
  expect(screen.getByText('Off shift')).toBeVisible()
  expect(screen.getByText(/^Your shift ended when you clocked out at 10:02\. .* ask your manager/)).toBeVisible()
  // The array must match in length too: exactly one break, and it has an end.
  expect(storedShift(backend)).toMatchObject({ status: 'completed', breaks: [{ end: expect.any(String) }] })
})

// The flags say whether the employee signs out while the position is awaited, and whether the
// clock-out reaches the back end.
test.each([
  ['the phone goes into a pocket', false, true],
  ['somebody signs out', true, true],
  ['somebody signs out, who is asked when the line breaks', true, false],
])('a clock-out does not wait for a position when %s', async (_, isSignOut, isRecorded) => {
  const { user, backend } = await openMyTime()
  await user.click(await ready('Clock In'))
  const clockOut = await ready('Clock Out')
  // This position never answers, neither with a place nor with an error. It is set once the
  // clock-in is through, so it holds up the clock-out alone.
  Object.defineProperty(navigator, 'geolocation', { configurable: true, value: { getCurrentPosition: () => {} } })
  await user.click(clockOut)
  await user.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Clock Out' }))
  await screen.findByText('Getting location evidence...')
  if (!isRecorded) backend.dropNext('POST /employee/shifts/*/clock-out')

  // Signing out and hiding the page are the two events that must send the waiting punch without
  // its position.
  if (isSignOut) await user.click(screen.getByText('Logout'))
  else act(() => void document.dispatchEvent(new Event('visibilitychange')))
  // The punch failed, so signing out now would lose it; the page asks first, and "Stay" keeps the
  // session.
  if (!isRecorded) {
    const question = within(await screen.findByRole('dialog', { name: 'Log out all the same?' }))
    expect(question.getByText(/Nothing was recorded/)).toBeVisible()
    await user.click(question.getByText('Stay'))
  }
  await screen.findByText(isRecorded ? 'Clock-out recorded.' : /Nothing was recorded/)
  expect(storedShift(backend)?.status).toBe(isRecorded ? 'completed' : 'in_progress')
  // The token goes in just one of the three cases: a sign-out whose clock-out was recorded.
  await waitFor(() => expect(Boolean(localStorage.getItem('token'))).toBe(!isSignOut || !isRecorded))
})

// A lost answer means that the punch was stored but the page never heard so; a dropped request
// never arrived. Both look like a broken line to the page, yet the first must end in "recorded"
// and the second in "Nothing was recorded".
test.each<[string, (backend: TestBackend) => void, string | RegExp, boolean]>([
  ['the answer is lost', (backend) => backend.loseAnswer(CLOCK_IN), 'Clock-in recorded.', true],
  ['the reload fails', (backend) => backend.dropNext(CALENDAR), 'Clock-in recorded.', true],
  ['the request is lost', (backend) => backend.dropNext(CLOCK_IN), /Nothing was recorded/, false],
  ['it is refused', (backend) => backend.failNext(CLOCK_IN, 400, { error: 'Too early.' }), 'Too early.', false],
])('when %s, the page says what happened and offers the next step', async (_, fault, said, isRecorded) => {
  const { user, backend } = await openMyTime()
  const clockIn = await ready('Clock In')
  // Set after the first load, because the calendar fault would otherwise hit that load instead of
  // the one after the punch.
  fault(backend)
  await user.click(clockIn)

  expect(await screen.findByText(said)).toBeVisible()
  // The enabled button must fit the store: after a recorded punch "Clock Out", after a failed one
  // "Clock In" again.
  await ready(isRecorded ? 'Clock Out' : 'Clock In')
  expect(Boolean(storedShift(backend)?.punch_in)).toBe(isRecorded)
})

test('a clock-out names the break that still runs, and an answered question is not asked again when its answer is lost', async () => {
  const { user, backend } = await openMyTime()
  await user.click(await ready('Clock In'))
  await user.click(await ready('Start Break'))
  await ready('End Break')
  await user.click(await ready('Clock Out'))
  const question = await screen.findByRole('dialog')
  expect(question).toHaveTextContent(/still on the break that began at 10:02/)
  await user.click(within(question).getByRole('button', { name: 'Clock Out' }))

  await user.click(await screen.findByLabelText('Response'))
  await user.click(screen.getByText('The work was done'))
  // The answer is stored although its reply is lost, so the page has to move on to the second
  // question instead of repeating the first.
  backend.loseAnswer('POST /employee/shift-attestations/*/submit')
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByLabelText('Confirmation')).toBeVisible()
})

// At 10:02 a window from 09:30 to 12:30 is open and the break button can be recommended; one from
// 12:00 is not, so the advice is to tell the manager.
test.each([
  ['once it is open', '09:30', /For lunch, press “Start Break” instead\./],
  ['not before it opens', '12:00', /For lunch, stay clocked in and tell your manager\./],
])('the question before a clock-out leads to the break, but %s', async (_, start_time, advice) => {
  const { user } = await renderApp('/employee/my-time', {
    as: 'employee',
    now: '2026-05-06T14:02:00Z',
    timezone: 'America/Toronto',
    // Replaces the whole policy before the page loads, so that no other pair of times can take
    // precedence over the fixed one.
    prepare: ({ store }) =>
      void store.table('shifts').update(1, { break_policy: { mode: 'fixed', start_time, end_time: '12:30' } }),
  })
  await user.click(await ready('Clock In'))
  await user.click(await ready('Clock Out'))
  expect(await screen.findByRole('dialog')).toHaveTextContent(advice)
})

test('a punch that could not be confirmed is safe to try again', async () => {
  const { user, backend } = await openMyTime()
  const clockIn = await ready('Clock In')
  backend.loseAnswer(CLOCK_IN)
  // With the reload gone as well, the page has no way to find out whether the punch was stored,
  // and may claim neither.
  backend.dropNext(CALENDAR)
  await user.click(clockIn)
  expect(await screen.findByText(/it will not be recorded twice/)).toBeVisible()

  // The second try meets a punch that is already stored. It must lead on to "Clock Out" without a
  // complaint about being clocked in.
  await user.click(await ready('Clock In'))
  await ready('Clock Out')
  expect(screen.queryByText(/it will not be recorded twice|already clocked in/)).toBeNull()
})

test('"try again" is taken back once a later load shows the punch', async () => {
  // Faked before the page opens, so that its refresh interval is created on the fake timer.
  // Timeouts stay real, because waiting for elements depends on them.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  const { user, backend } = await renderApp('/employee/my-time', { as: 'employee', width: 360 })
  const clockIn = await ready('Clock In')
  backend.loseAnswer(CLOCK_IN)
  backend.dropNext(CALENDAR)
  await user.click(clockIn)
  expect(await screen.findByText(/Please try again/)).toBeVisible()

  // One full interval brings the next regular load, which now succeeds and shows the stored punch.
  act(() => void vi.advanceTimersByTime(keptFresh.refetchInterval))
  await ready('Clock Out')
  expect(screen.queryByText(/Please try again/)).toBeNull()
})

test('a shift that was worked and closed elsewhere is not clocked into, and is gone once the phone wakes up', async () => {
  const { user, backend } = await openMyTime()
  const clockIn = await ready('Clock In')
  const punch = { at: '2026-05-06T13:00:00.000Z', ip: '', device: '', place: null }
  const worked = {
    status: 'completed',
    punch_in: punch,
    punch_out: { ...punch, at: '2026-05-06T14:00:00.000Z' },
  } as const
  // Changes the store behind the page, which still offers "Clock In" from its earlier load. The
  // click must then be refused, not reported as a success.
  backend.store.table('shifts').update(1, worked)
  await user.click(clockIn)
  expect(await screen.findByText('You have already clocked in for this shift.')).toBeVisible()
  expect(screen.queryByText('Clock-in recorded.')).toBeNull()

  // Waking up is played by the event on `window`; the page loads again and drops the finished
  // shift.
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  expect(await screen.findByText('Off shift')).toBeVisible()
})

test('a shift of another day that was looked at does not hide the next day’s', async () => {
  const { user } = await openMyTime()
  await user.click(await screen.findByText('This week'))
  await user.click(await screen.findByLabelText('Show the shift of 2026-05-08'))
  expect(await screen.findByText(/^Fri, May 8 · /)).toBeVisible()
  // The next morning, at 10:55 in Toronto. The shift of the 8th was only looked at and must give
  // way to that of the 7th.
  vi.setSystemTime('2026-05-07T14:55:00Z')
  act(() => void window.dispatchEvent(new Event('visibilitychange')))
  expect(await screen.findByText(/^Thu, May 7 · /)).toBeVisible()
})

/** Today's shift may run already. */
const openAfterForgetting = (clockedInToday?: string) =>
  renderApp('/employee/my-time', {
    as: 'employee',
    width: 360,
    now: '2026-05-06T12:50:00Z',
    timezone: 'America/Toronto',
    // 12:50 UTC is 08:50 in Toronto. Yesterday's shift is found through the owner of shift 1, so
    // both belong to the same employee.
    prepare({ store }) {
      const own = store.table('shifts').get(1)
      const yesterday = store
        .table('shifts')
        .find((one) => one.recruiter_id === own?.recruiter_id && one.date === '2026-05-05')
      // Leaves a shift running from `at`, with no punch out. The defaults merely satisfy the
      // types, as the caller's values may be undefined.
      const run = (id = 0, at = '') =>
        store.table('shifts').update(id, {
          status: 'in_progress',
          punch_in: { at, ip: '', device: '', place: null },
          punch_out: null,
        })
      run(yesterday?.id, yesterday?.start)
      if (clockedInToday) run(own?.id, clockedInToday)
    },
  })

test('who forgot to clock out yesterday can clock in today, and still clock out of yesterday', async () => {
  const { user } = await openAfterForgetting()
  // The pattern ends right after the hours, so it also proves that the advice to ask a manager is
  // not there yet.
  expect(
    await screen.findByText(/^You are still clocked in for your shift of Tue, May 5, \d\d:\d\d – \d\d:\d\d\.$/),
  ).toBeVisible()
  await user.click(screen.getByText('Clock Out'))
  await user.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Clock Out' }))
  // The back end refuses so late a clock-out. From then on the notice gives the advice in place of
  // its button, and today's clock-in is still possible.
  expect(await screen.findByText(/too late to clock out/)).toBeVisible()
  expect(screen.getByText(/Ask your manager to clock you out/)).toBeVisible()
  expect(screen.queryByText('Clock Out')).toBeNull()
  await user.click(await ready('Clock In'))
  expect(await screen.findByText('Clock-in recorded.')).toBeVisible()
})

// At 12:50 the next shift has been running for ten minutes in the first case and for two in the
// second. One button is the current shift's own; the second is that of the notice, which the
// advice replaces.
test.each([
  ['2026-05-06T12:40:00.000Z', 'only a manager', 1],
  ['2026-05-06T12:48:00.000Z', 'still the employee', 2],
])('on the next shift since %s, %s ends the one before, so that no time is paid twice', async (since, _, buttons) => {
  await openAfterForgetting(since)
  expect(await screen.findByText(/You are still clocked in for your shift of Tue, May 5/)).toBeVisible()
  expect(screen.getAllByText('Clock Out')).toHaveLength(buttons)
  // Button and advice exclude each other: one button goes with one advice, two buttons with none.
  expect(screen.queryAllByText(/Ask your manager to clock you out/)).toHaveLength(2 - buttons)
})

test('a break cannot end after a manager has ended the shift, and is not said to have', async () => {
  const { user, backend } = await openMyTime()
  await user.click(await ready('Clock In'))
  await user.click(await ready('Start Break'))
  const endBreak = await ready('End Break')
  const { punch_in, breaks = [] } = storedShift(backend) ?? {}
  // The manager's version closes the break at the moment it began, while the page still shows it
  // running.
  const ended = breaks.map(({ start }) => ({ start, end: start }))
  backend.store.table('shifts').update(1, { status: 'completed', punch_out: punch_in, breaks: ended })
  await user.click(endBreak)
  expect(await screen.findByText('You are not on a break.')).toBeVisible()
  expect(screen.queryByText('Break ended.')).toBeNull()
})

test('who works on after a manager has ended the shift is told when it ended', async () => {
  const { user, backend } = await openMyTime()
  await user.click(await ready('Clock In'))
  const clockOut = await ready('Clock Out')
  const { punch_in } = storedShift(backend) ?? {}
  // The manager ends the shift at 11:00 in Toronto, and the employee presses "Clock Out" at 13:00.
  // The page must name 11:00, the time that is stored, and must not claim that the later punch was
  // recorded.
  const punch_out = punch_in && { ...punch_in, at: '2026-05-06T15:00:00.000Z' }
  backend.store.table('shifts').update(1, { status: 'completed', punch_out })
  vi.setSystemTime('2026-05-06T17:00:00Z')
  await user.click(clockOut)
  await user.click(within(await screen.findByRole('dialog')).getByRole('button', { name: 'Clock Out' }))
  expect(await screen.findByText(/^Your shift ended when you clocked out at 11:00\. .* ask your manager/)).toBeVisible()
  expect(screen.queryByText('Clock-out recorded.')).toBeNull()
})

test.each([
  ['was worked yesterday evening', { date: '2026-05-05', status: 'completed' }, /^No shift scheduled today/],
  [
    'was cancelled today',
    { date: '2026-05-06', status: 'cancelled' },
    /^Your shift today, 10:00 – 19:38, was cancelled/,
  ],
] as const)('without a shift today, one that %s is told as it is', async (_, { date, status }, text) => {
  await renderApp('/employee/my-time', {
    as: 'employee',
    now: '2026-05-06T11:00:00Z',
    timezone: 'America/Toronto',
    prepare({ store }) {
      const shifts = store.table('shifts')
      const own = shifts.get(1)
      // The employee's other shifts are removed, or one of them could become the current shift and
      // the text for an empty day would not appear.
      for (const { id } of shifts.list((one) => one.recruiter_id === own?.recruiter_id)) if (id !== 1) shifts.remove(id)
      // In Toronto these are 10:00 and 19:38, the hours that the cancelled case expects. The page
      // opens at 07:00 on the 6th, so the completed shift ended on the day before.
      const [start, end] = [`${date}T14:00:00.000Z`, `${date}T23:38:00.000Z`]
      // A cancelled shift was never worked, so it gets no punches.
      const punch = (at: string) => (status === 'completed' ? { at, ip: '', device: '', place: null } : null)
      shifts.update(1, { date, status, start, end, punch_in: punch(start), punch_out: punch(end) })
    },
  })
  expect(await screen.findByText(text)).toBeVisible()
})

test('an expired session leads to the sign-in', async () => {
  const { user, backend } = await openMyTime()
  const clockIn = await ready('Clock In')
  // Changed after the page has loaded, so the punch is the request that carries a token the back
  // end no longer accepts.
  localStorage.setItem('token', `${localStorage.getItem('token')}-expired`)
  await user.click(clockIn)
  const [signIn] = await screen.findAllByText('Sign in')
  expect(signIn).toHaveAttribute('href', expect.stringContaining('/login'))
  expect(storedShift(backend)?.punch_in).toBeNull()
})

test('the clock keeps its shift when leave cannot be loaded and the drawer shows other days', async () => {
  const { user } = await renderApp('/employee/my-time', {
    as: 'employee',
    // Makes the next request for leave and availability fail, to show that the clock does not
    // depend on them.
    prepare({ faults }) {
      for (const path of ['/employee/leave-requests', '/leave/all', '/my-availability']) faults.failNext(`GET ${path}`)
    },
  })
  await user.click(await screen.findByText('My Shift'))
  expect(await screen.findByText('Leave could not be loaded.')).toBeVisible()
  // A date this far ahead empties the drawer's list. The clock must keep today's shift and not
  // follow the dates chosen there.
  await typeOver(user, screen.getByRole('textbox', { name: 'From' }), '1/1/2099')

  expect(await screen.findByText('No shifts on these dates.')).toBeVisible()
  expect(screen.getByText('Clock In')).toBeEnabled()
})
