/*
 * Plays whole working days against a sandbox in memory and checks that the employee's history, the
 * weekly summary, the manager's entries and the payroll agree about the hours. Each test gets its
 * own sandbox from startDay, with a clock that moves only when a punch sets it. Punches are given
 * in minutes after the start of the shift and must be sent in the order of the day. Requests go
 * through the sandbox's fetch, so routes, sessions and rules are tested together.
 */
import { expect, test } from 'vitest'
import { entryHours } from '@/time/common/timeEntryRules'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { SUNRISE_ID } from '../business/companies'
import { saveTimePolicy } from '../business/timeRecords'
import { issueToken } from '../core/session'
import { minutes } from '../core/zoneDay'
import { createSandbox } from '../createSandbox'

/** A Monday; the demo employee's shift, of eight hours, begins with the sandbox. */
const START = Date.parse('2026-05-04T13:00:00Z')
const DAY = { start_date: '2026-05-04', end_date: '2026-05-04' }
const OF_ELIAS = new URLSearchParams({ ...DAY, recruiter_id: '2' })

/**
 * Opens a sandbox at the start of the shift, under the given policy. The sandbox reads now through
 * a function, so changing the variable later moves its time as well.
 */
function startDay(policy: Partial<TimeTrackingPolicy>) {
  let now = START
  const sandbox = createSandbox({ now: () => now })
  saveTimePolicy(sandbox, SUNRISE_ID, policy)

  // Sends a request as a demo account, named by the part of its address before the @. A body makes
  // it a POST, even an empty object; without one it is a GET, which may not carry a body. The
  // status is not checked, so a refusal comes back as its JSON and can be examined by the test.
  async function send(as: string, path: string, body?: object) {
    const account = sandbox.store.table('accounts').find(({ email }) => email === `${as}@demo.test`)
    const headers = {
      Authorization: `Bearer ${account && issueToken(account, sandbox)}`,
      ...(body && { 'Content-Type': 'application/json' }),
    }
    const request = { method: body ? 'POST' : 'GET', headers, body: JSON.stringify(body) }
    return (await sandbox.fetch(new Request(sandbox.apiOrigin + path, request))).json()
  }
  // Sets the clock before sending, because the route stamps the punch with the sandbox's time. The
  // clock stays there for the requests that follow.
  function punch(step: string, minute: number) {
    now = START + minutes(minute)
    return send('employee', `/employee/shifts/1/${step}`, {})
  }
  /** The shift's hours wherever they are told. */
  async function figures() {
    const own = await send('employee', `/employee/time-history?${OF_ELIAS}`)
    const week = await send('employee', '/employee/time-summary')
    const { time_entries } = await send('manager', `/manager/time-entries?${OF_ELIAS}`)
    // The order is history entry, history summary, weekly summary, manager's entry. The tests
    // compare all four with one number.
    return [entryHours(own.entries[0]), own.summary.hours_worked, week.hours.worked, entryHours(time_entries[0])]
  }
  async function paidHours() {
    const { payroll } = await send('manager', '/automation/payroll/generate', { ...DAY, recruiter_id: 2 })
    return payroll.hours_worked
  }
  return { sandbox, send, punch, figures, paidHours }
}

// The first shift is 476 - 30 = 446 minutes, or 7.43 hours, approved as 7.5; with rounding at 0 it
// stays 7.43. In the third, 480 - 10 = 470 minutes are 7.83 hours, yet 7.5 are approved, as if the
// pause had been 30 minutes. The last is exactly 6 hours without a pause and loses nothing.
test.each([
  { policy: {}, pause: 30, out: 476, clocked: 7.43, approved: 7.5 },
  { policy: { rounding_minutes: 0 }, pause: 30, out: 476, clocked: 7.43, approved: 7.43 },
  { policy: {}, pause: 10, out: 480, clocked: 7.83, approved: 7.5 },
  { policy: {}, pause: 0, out: 360, clocked: 6, approved: 6 },
])('a shift clocked as $clocked hours is told and paid as $approved once approved', async (day) => {
  const { sandbox, send, punch, figures, paidHours } = startDay(day.policy)
  await punch('clock-in', 0)
  await punch('break-start', 200)
  await punch('break-end', 200 + day.pause)
  await punch('clock-out', day.out)
  // Before the approval, all four places tell the clocked hours.
  expect(await figures()).toEqual(Array(4).fill(day.clocked))

  await send('manager', '/manager/time-entries/1/approve', {})
  // A later policy changes nothing that was approved.
  saveTimePolicy(sandbox, SUNRISE_ID, { rounding_minutes: 60, unpaid_break_minutes_over_6h: 90 })
  // The payroll joins as a fifth figure. Under the new policy the hours would come out differently
  // if they were worked out again, so equal numbers show that the approved ones were kept.
  expect([...(await figures()), await paidHours()]).toEqual(Array(5).fill(day.approved))
})

test('where no approval is required, the clock-out puts the hours into the payroll', async () => {
  const { punch, paidHours } = startDay({ require_manager_approval: false })
  await punch('clock-in', 0)
  await punch('clock-out', 238)
  // 238 minutes are 3.97 hours, paid as 4. No manager acts in this test, so the clock-out alone
  // must have approved them.
  expect(await paidHours()).toBe(4)
})

test('hours that were sent back count no longer, and the employee reads why', async () => {
  const { send, punch } = startDay({})
  await punch('clock-in', 0)
  await punch('clock-out', 240)
  await send('manager', '/manager/time-entries/1/reject', { reason: 'You came late.' })
  expect((await send('employee', '/employee/time-summary')).hours.worked).toBe(0)
  const { entries } = await send('employee', `/employee/time-history?${OF_ELIAS}`)
  expect(entries[0]).toMatchObject({ status: 'rejected', reason: 'You came late.' })
})

test('an answer that comes after the manager’s review is still heard', async () => {
  const { send, punch } = startDay({ enable_shift_attestations: true, require_injury_free_attestation: true })
  await punch('clock-in', 0)
  const { pending_attestations } = await punch('clock-out', 478)
  // The clock-out answers with the questions it has just asked; the last of them is used here.
  const { id } = pending_attestations.at(-1)
  // The review deliberately comes before the answer. The submit route looks at submitted_at and
  // not at the status, so it must still store the response and set the status to "submitted".
  await send('manager', `/manager/time-entries/attestations/${id}/review`, {})
  const answer = { response_value: 'no', comment: 'I cut my hand.' }
  await send('employee', `/employee/shift-attestations/${id}/submit`, answer)
  const { items } = await send('manager', `/manager/time-entries/attestations?${OF_ELIAS}`)
  expect(items).toContainEqual(expect.objectContaining({ id, ...answer, status: 'submitted' }))
})

test('a clock-out after the grace period is left to the manager', async () => {
  const { punch } = startDay({ allow_late_clock_out_minutes: 20 })
  await punch('clock-in', 0)
  // The shift lasts 480 minutes, and 20 more are allowed: minute 500 would still pass, and 501 is
  // the first to be refused.
  expect(await punch('clock-out', 501)).toMatchObject({ error: expect.stringContaining('too late') })
})

test('overtime counts the whole week, however little of it is listed', async () => {
  const { send } = startDay({})
  // Saturday and Sunday of the week that begins on Monday 2026-05-04, each with a shift from 06:00
  // to 22:00, or 16 hours.
  for (const date of ['2026-05-09', '2026-05-10'])
    await send('manager', '/automation/shifts/create', {
      recruiter_id: 2,
      date,
      clock_in: `${date}T06:00`,
      clock_out: `${date}T22:00`,
    })
  // Only the Sunday is listed, so the rest of the week has to be taken into account without being
  // asked for.
  const sunday = '/automation/shifts/range?start_date=2026-05-10&end_date=2026-05-10&recruiter_ids=2'
  expect((await send('manager', sunday)).shifts).toMatchObject([{ overtime_risk: true }])
})
