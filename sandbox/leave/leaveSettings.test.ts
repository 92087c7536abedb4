/*
 * Drives the leave endpoints from request to ledger. Each test calls `start()`, which freezes the
 * date, creates a new sandbox and hands back helpers; the test then changes settings or rows,
 * sends requests as a demo account, and checks the answer, the stored rows or the balance. Nothing
 * is shared between tests but the faked clock, which is reset after each one. Many expected hours
 * follow from the seeded data and the frozen date, so a change to either moves them.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { SUNRISE_ID } from '../business/companies'
import { balanceOf } from '../business/leaveLedger'
import { addLeave } from '../business/schedule'
import { tenantTables } from '../business/staffRoutes'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'
import { spanOf } from '../scheduling/shiftPlanning'
import { availabilityIn } from '../scheduling/smart_shift/availability'

// `start()` leaves `Date` faked, and this puts it back even when a test fails halfway.
afterEach(() => void vi.useRealTimers())

/**
 * Staff ids in the seeded Sunrise tenant. The tests rely on Sofia having a pending request and on
 * both having shifts.
 */
const [SOFIA, SAM] = [3, 8]

function start() {
  // Only `Date` is faked, so real timers keep running and awaited requests can finish. 15:00 UTC
  // is 11:00 in Toronto, which keeps the calendar day the same in both zones.
  vi.useFakeTimers({ now: new Date('2026-06-12T15:00:00Z'), toFake: ['Date'] })
  const sandbox = createSandbox()
  // `line` is a method and a path, as in "PUT leave-settings". A relative path lands under
  // `/manager/`, while one that starts with a slash, such as `/leave/request`, replaces that
  // prefix. `as` is the part of a demo account's email before the @.
  async function send(line: string, body?: object, as = 'hr') {
    const [method, path] = line.split(' ')
    const account = sandbox.store.table('accounts').find(({ email }) => email === `${as}@demo.test`)
    const headers = {
      Authorization: `Bearer ${account && issueToken(account, sandbox)}`,
      ...(body && { 'Content-Type': 'application/json' }),
    }
    // Without a body `JSON.stringify` returns undefined, so a GET is sent with none, as `Request`
    // demands.
    const answer = await sandbox.fetch(
      new Request(new URL(path ?? '', `${sandbox.apiOrigin}/manager/`), {
        method,
        headers,
        body: JSON.stringify(body),
      }),
    )
    return { status: answer.status, body: await answer.json() }
  }
  const savePolicy = (kind: string, leave_type: string, changes: object) =>
    send(`PUT leave-${kind}-policies`, { policies: [{ leave_type, ...changes }] })
  const tables = tenantTables(sandbox, SUNRISE_ID)
  // The cast hides a missing row from the compiler: if the seeds held no pending request for
  // Sofia, the tests would break only where they use `pending`.
  const [pending] = tables.rows('leave_requests', (leave) => leave.recruiter_id === SOFIA && leave.status === 'pending')
  return { sandbox, send, savePolicy, tables, pending: pending as NonNullable<typeof pending> }
}

// Each row gives the mode, the response status, the hours stored as approved and the balance left.
// Approving 24 against 10 leaves 10 - 24 = -14 where the balance may go negative, and 0 where only
// the covered 10 hours are paid.
test.each([
  ['warn', 200, 24, -14],
  ['allow_negative', 200, 24, -14],
  ['block', 409, null, 10],
  ['split_to_unpaid', 200, 10, 0],
])('24 hours asked of a balance of 10, under "%s"', async (insufficient_balance_mode, status, approved, left) => {
  const { sandbox, send, savePolicy, tables, pending } = start()
  await savePolicy('balance', 'vacation', { insufficient_balance_mode })
  // The adjustment is worked out from the current balance, so the test starts at exactly 10
  // whatever the seeds grant.
  const delta_hours = 10 - balanceOf(sandbox, SOFIA, 'vacation')
  await send(`POST recruiters/${SOFIA}/leave-balances/adjust`, { leave_type: 'vacation', delta_hours, reason: 'Test' })

  const answer = await send('POST leave-review', { request_id: pending.id, action: 'approve', approved_hours: 24 })
  expect(answer.status).toBe(status)
  expect(tables.find('leave_requests', pending.id).approved_hours).toBe(approved)
  expect(balanceOf(sandbox, SOFIA, 'vacation')).toBe(left)

  // Cancelling must return what was really taken: 24 hours from -14, or 10 hours from 0. Under
  // "block" nothing was taken, so the balance simply stays at 10.
  await send('POST leave-review', { request_id: pending.id, action: 'cancel', cancel_reason: 'Test' })
  expect(balanceOf(sandbox, SOFIA, 'vacation')).toBe(10)
})

// Ten days of 8 hours make 80. Under the calendar year, April 1 to December 31 is 275 of 365 days,
// and 80 × 275 / 365 = 60.27. An anniversary year starts on the hire date, and a policy year from
// May starts after it, so both give the full 80. A wait of 90 days runs until June 30, past the
// frozen June 12.
test.each([
  [{}, 'partial_initialize', 60.27],
  [{ proration_method: 'full_period' }, 'initialize', 80],
  [{ proration_method: 'start_next_cycle' }, 'no_change', 0],
  [{ policy_year_basis: 'anniversary_year' }, 'initialize', 80],
  [{ policy_year_basis: 'company_policy_year', policy_year_start_month: 5 }, 'initialize', 80],
  [{ waiting_period_days: 90 }, 'blocked_by_waiting_period', 0],
  [{ grant_method: 'monthly_accrual' }, 'would_create_first_accrual', 0],
])('10 days for somebody hired on April 1, with %o', async (rules, impact_type, hours) => {
  const { send, savePolicy, tables } = start()
  tables.change('staff', SOFIA, { hire_date: '2026-04-01' })
  const allowance = { paid_entitlement_enabled: true, allowance_amount: 10, allowance_unit: 'days' }
  await savePolicy('entitlement', 'family', { ...allowance, ...rules })
  const { body } = await send('POST leave-entitlements/preview', { leave_type: 'family', recruiter_ids: [SOFIA] })
  expect(body.rows).toMatchObject([{ impact_type, proposed_ledger_delta_hours: hours }])
})

// The colleague is created on the frozen June 12, which leaves 203 of the year's 365 days: 120
// hours × 203 / 365 = 66.74.
test.each([
  [true, 66.74],
  [false, 0],
])(
  'a new colleague’s allowance comes by itself only where the policy says so: %s',
  async (applies_to_new_hires, hours) => {
    const { sandbox, send, savePolicy } = start()
    await savePolicy('entitlement', 'vacation', { applies_to_new_hires })
    const password = 'Demo-password1!'
    const consent = { password, password_confirm: password, agreed_to_terms: true }
    const person = { first_name: 'Ada', last_name: 'Stone', email: 'ada@demo.test', role: 'recruiter', ...consent }
    const { body } = await send('POST recruiters', person, 'manager')
    expect(balanceOf(sandbox, body.id, 'vacation')).toBe(hours)
  },
)

test('a month is earned once under whatever key, and the demo runs agree with the ledger', async () => {
  const { sandbox, send, savePolicy } = start()
  const { runs } = (await send('GET leave-balance-accruals/runs')).body
  // `toMatchObject` compares arrays by length and position, so this also fixes the number and the
  // order of the demo runs.
  expect(runs).toMatchObject(['skipped', 'failed', 'partial', 'posted'].map((status) => ({ status })))
  expect(balanceOf(sandbox, SAM, 'vacation')).toBe(124)

  // The cap is lifted first, because a capped accrual could hide a second posting.
  await savePolicy('balance', 'vacation', { max_balance_hours: null })
  const posting = { leave_type: 'vacation', confirm: true }
  await send('POST leave-balance-accruals/post', { ...posting, recruiter_ids: [SAM], idempotency_key: 'one' })
  // This run names nobody and so takes in Sam again, under a new key. His balance may rise only
  // once, from 124 to 132, which shows that the guard goes by the month and not only by the
  // idempotency key.
  await send('POST leave-balance-accruals/post', { ...posting, idempotency_key: 'all' })
  expect(balanceOf(sandbox, SAM, 'vacation')).toBe(132)
})

test('Smart Shift treats pending leave as the settings say', async () => {
  const { send, tables, pending } = start()
  const span = spanOf(pending.start_date, '09:00', '17:00', 'America/Toronto')
  // Gives one flag for each conflict found: `[false]` is a conflict that only warns, `[true]` one
  // that blocks, and an empty list means that the pending leave is not reported at all.
  async function blockingUnder(pending_leave_smart_shift_mode: string) {
    await send('PUT leave-settings', { pending_leave_smart_shift_mode })
    // Availability is built anew after each save, so no result can come from the previous setting.
    const conflicts = availabilityIn(tables)(tables.find('staff', SOFIA)).leaveConflicts(span)
    return conflicts.map(({ blocking }) => blocking)
  }
  expect(await blockingUnder('warn')).toEqual([false])
  expect(await blockingUnder('block')).toEqual([true])
  expect(await blockingUnder('ignore')).toEqual([])
})

test('a save needs the right and sound values, and stays with its tenant', async () => {
  const { send, savePolicy } = start()
  expect((await send('PUT leave-settings', { count_weekends: true }, 'payroll')).status).toBe(403)
  expect((await savePolicy('entitlement', 'sick', { workday_hours: 0 })).status).toBe(400)
  await send('PUT leave-settings', { count_weekends: true })
  // The `blank` account reads its own tenant's settings, where the value that `hr` has just saved
  // must not appear.
  expect((await send('GET leave-settings', undefined, 'blank')).body.settings.count_weekends).toBe(false)
})

test('a shift marked as time off under "split_to_unpaid" is paid as far as the balance goes, and says so', async () => {
  const { sandbox, send, savePolicy, tables } = start()
  await savePolicy('balance', 'sick', { insufficient_balance_mode: 'split_to_unpaid' })
  // Brings the sick balance to exactly 3 hours, so that a shift of 8 splits into 3 paid and 5
  // unpaid.
  const delta_hours = 3 - balanceOf(sandbox, SOFIA, 'sick')
  await send(`POST recruiters/${SOFIA}/leave-balances/adjust`, { leave_type: 'sick', delta_hours, reason: 'Test' })
  const [shift] = tables.rows('shifts', ({ recruiter_id, date }) => recruiter_id === SOFIA && date > '2026-06-12')
  const timeOff = { leave_type: 'sick', is_paid_leave: true, approved_hours: 8 }
  const { body } = await send(`POST shifts/${shift?.id}/mark-time-off`, timeOff, 'manager')
  expect(body.message).toContain('Only 3 hours are approved as paid leave.')
  const [leave] = tables.rows('leave_requests', ({ shift_id }) => shift_id === shift?.id)
  // The request keeps the 8 hours that were asked for; only the approved part shrinks to what the
  // balance covers.
  expect(leave).toMatchObject({ status: 'approved', requested_hours: 8, approved_hours: 3 })
  expect(balanceOf(sandbox, SOFIA, 'sick')).toBe(0)

  // The cancellation returns the 3 hours that were deducted, not the 8 that were requested.
  await send('POST leave-review', { request_id: leave?.id, action: 'cancel', cancel_reason: 'Test' })
  expect(balanceOf(sandbox, SOFIA, 'sick')).toBe(3)
})

test.each([
  ['swapped', { recruiter_id: SOFIA }],
  ['moved to another day', { date: '2026-12-24' }],
])('leave for a shift that was %s since leaves that shift on the schedule', async (_, change) => {
  const { sandbox, send, tables } = start()
  const shift = tables.rows('shifts', ({ recruiter_id }) => recruiter_id === SAM).at(-1)
  // The day is copied from the shift before the shift changes, so the leave still names the old
  // date and Sam as the owner.
  const day = { start_date: shift?.date ?? '', shift_id: shift?.id, requested_hours: 8 }
  const leave = addLeave(sandbox, { company_id: SUNRISE_ID, recruiter_id: SAM, leave_type: 'sick', ...day })
  tables.change('shifts', shift?.id, change)
  const approval = { request_id: leave.id, action: 'approve', approved_hours: 8 }
  const { body } = await send('POST leave-review', approval)
  // The approval itself goes through. `shift_restoration` is null because no shift was taken off
  // the schedule, which leaves nothing to put back later.
  expect(body).toMatchObject({ request: { status: 'approved', shift_restoration: null } })
  expect(tables.find('shifts', shift?.id).status).toBe(shift?.status)
})

test('within the waiting period leave is approved only without pay', async () => {
  const { send, savePolicy, tables, pending } = start()
  tables.change('staff', SOFIA, { hire_date: '2026-06-01' })
  await savePolicy('entitlement', 'vacation', { waiting_period_days: 90 })
  const approval = { request_id: pending.id, action: 'approve', manager_adjust_reason: 'Still new' }
  // June 1 plus 90 days is August 30. The refusal must leave the request pending, or the unpaid
  // approval that follows could not succeed.
  expect((await send('POST leave-review', approval)).body.error).toContain('ends on 2026-08-30')
  expect((await send('POST leave-review', { ...approval, is_paid_leave: false })).status).toBe(200)
})

// A request whose first and last day are the same counts as a single day, so it is accepted while
// multi-day leave is off.
test('a kind of request that is turned off is refused', async () => {
  const { send } = start()
  await send('PUT leave-settings', { allow_multi_day_leave: false })
  const askUntil = (end_date: string) =>
    send('POST /leave/request', { leave_type: 'sick', duration_mode: 'full_day', start_date: '2027-03-01', end_date })
  expect((await askUntil('2027-03-02')).status).toBe(400)
  expect((await askUntil('2027-03-01')).status).toBe(201)
})

test('leave may be asked for both halves of a day, but not twice for the same hours', async () => {
  const { send } = start()
  const day = { leave_type: 'sick', duration_mode: 'partial_day', start_date: '2027-03-01', end_date: '2027-03-01' }
  const askFor = async (start_time: string, end_time: string) =>
    (await send('POST /leave/request', { ...day, start_time, end_time })).status
  // The calls are awaited from left to right, so the third one meets the first two. Ranges that
  // only touch at 12:00 do not clash, but 11:00 to 13:00 overlaps both.
  expect([await askFor('09:00', '12:00'), await askFor('12:00', '17:00'), await askFor('11:00', '13:00')]).toEqual([
    201, 201, 409,
  ])
})

// Three hours cover only part of the shift, so it stays assigned. Without hours the leave takes
// the whole shift, which is cancelled, and both approval endpoints must agree on that.
test.each([
  [3, 'assigned', 'leave-review'],
  [undefined, 'cancelled', 'leave-review'],
  [undefined, 'cancelled', '/employee/leaves/approve/:id'],
])('of a shift, leave for %s hours leaves it %s, approved by %s', async (requested_hours, status, path) => {
  const { send, tables } = start()
  const [shift] = tables.rows('shifts', ({ recruiter_id, date }) => recruiter_id === SAM && date > '2026-06-22')
  const asked = { leave_type: 'personal', duration_mode: 'shift_linked', shift_id: shift?.id, requested_hours }
  const { body } = await send('POST /employee/leave-request', asked, 'supervisor')
  const approval = { request_id: body.request.id, action: 'approve' }
  // `leave-review` has no `:id` to replace and finds the request through the body; the employee
  // path carries the id itself.
  await send(`POST ${path.replace(':id', body.request.id)}`, approval, 'manager')
  expect(tables.find('shifts', shift?.id).status).toBe(status)
})

// March 5 to 8, 2027 runs from Friday to Monday. Two working days of 8 hours make 16, all four
// days make 32, and a strategy that takes only explicit hours finds none in a full-day request.
test.each([
  [{}, 16],
  [{ count_weekends: true }, 32],
  [{ default_day_count_strategy: 'calendar_days' }, 32],
  [{ default_day_count_strategy: 'explicit_hours_only' }, 0],
])('Friday to Monday, counted by %j, is %i hours', async (settings, hours) => {
  const { send } = start()
  await send('PUT leave-settings', settings)
  const days = { start_date: '2027-03-05', end_date: '2027-03-08' }
  const { body } = await send('POST /leave/request', { leave_type: 'sick', duration_mode: 'full_day', ...days })
  expect(body.request.requested_hours).toBe(hours)
})

test('December’s accrual that is posted in January belongs to the year that closes', async () => {
  const { sandbox, send } = start()
  // The clock moves to January while both calls name December 31. Were the accrual dated by the
  // clock, the carryover would leave it out of the closing balance, and it would come on top of
  // the 80 hours.
  vi.setSystemTime('2027-01-04T15:00:00Z')
  const accrual = { leave_type: 'vacation', recruiter_ids: [SOFIA], as_of_date: '2026-12-31' }
  await send('POST leave-balance-accruals/post', { ...accrual, confirm: true, idempotency_key: 'December' })
  await send('POST leave-carryover/apply', { as_of_date: '2026-12-31', leave_type: 'vacation' }, 'payroll')
  expect(balanceOf(sandbox, SOFIA, 'vacation')).toBe(80)
})

test('a payroll pays the leave that it found: what is approved later waits for its next version', async () => {
  const { send, tables, pending } = start()
  const [payroll] = tables.rows('finalized_payrolls', ({ employee_id }) => employee_id === SOFIA)
  const days = { start_date: payroll?.start_date, end_date: payroll?.start_date }
  // Moves the leave onto the first day of the finalized payroll, so that the two overlap.
  tables.change('leave_requests', pending.id, days)
  const approved = await send('POST leave-review', { request_id: pending.id, action: 'approve' })
  expect(approved.status).toBe(200)
  const code = 'approved_leave_not_in_payroll'
  expect(approved.body.request.overlap_warnings).toContainEqual(expect.objectContaining({ code }))

  const cancel = { request_id: pending.id, action: 'cancel', cancel_reason: 'Test' }
  // Finalized a day after the approval, the payroll has included this leave, so it can no longer
  // be cancelled. With the date set before the approval, the payroll never held the leave and the
  // cancellation passes.
  tables.change('finalized_payrolls', payroll?.id, { finalized_at: '2026-06-13T15:00:00Z' })
  expect((await send('POST leave-review', cancel)).status).toBe(409)
  tables.change('finalized_payrolls', payroll?.id, { finalized_at: '2026-06-11T15:00:00Z' })
  expect((await send('POST leave-review', cancel)).status).toBe(200)
})

// The run for June 30 comes first and is entered at the frozen June 12. For June 10 that entry
// lies after the cutoff, so the run must count it as already forfeited, or the same hours would go
// twice.
test('hours above the cap are forfeited once, in whatever order the dates are applied', async () => {
  const { sandbox, send } = start()
  for (const as_of_date of ['2026-06-30', '2026-06-10'])
    await send('POST leave-carryover/apply', { as_of_date, leave_type: 'personal' }, 'payroll')
  expect(balanceOf(sandbox, SOFIA, 'personal')).toBe(10)
})

test.each([
  { isTaken: true, carried: 4 },
  { isTaken: false, carried: 10 },
])(
  'a year closes with the leave that was taken in it, and without the allowance of the next: $carried hours',
  async ({ isTaken, carried }) => {
    const { sandbox, send } = start()
    const [leave_type, recruiter_id] = ['personal', SAM]
    const before = balanceOf(sandbox, SAM, leave_type)
    // The 2027 allowance is granted while 2026 is still open. The current balance rises by 24 at
    // once, but the liability as of December 31 must still show only `before`.
    vi.setSystemTime('2026-12-28T15:00:00Z')
    const grant = {
      leave_type,
      as_of_date: '2027-01-01',
      action_mode: 'apply_selected_only',
      selected_recruiter_ids: [SAM],
    }
    await send('POST leave-entitlements/apply', { ...grant, confirm: true, idempotency_key: '2027' })
    expect(balanceOf(sandbox, SAM, leave_type)).toBe(before + 24)
    const filters = { report_type: 'liability', as_of_date: '2026-12-31', leave_type, recruiter_id: String(SAM) }
    const liability = await send(`GET leave-accounting-report?${new URLSearchParams(filters)}`)
    expect(liability.body.summary.total_payable_balance_hours).toBe(before)

    // The leave of December 30 is approved in January and has to reduce the balance of 2026. Using
    // `before - 4` hours leaves 4 to carry; once it is cancelled, the closing balance is cut to 10
    // instead.
    vi.setSystemTime('2027-01-04T15:00:00Z')
    const leave = {
      company_id: SUNRISE_ID,
      recruiter_id,
      leave_type,
      start_date: '2026-12-30',
      requested_hours: before - 4,
    }
    const request_id = addLeave(sandbox, leave).id
    await send('POST leave-review', { request_id, action: 'approve' })
    if (!isTaken) await send('POST leave-review', { request_id, action: 'cancel', cancel_reason: 'Worked after all' })
    await send('POST leave-carryover/apply', { as_of_date: '2026-12-31', leave_type }, 'payroll')
    // The 24 hours of the new year come on top of what was carried and are never cut by the
    // closing of the old one.
    expect(balanceOf(sandbox, SAM, leave_type)).toBe(carried + 24)
  },
)

// December 31, 2026 is a Thursday and January 8 a Friday, with seven weekdays between them
// inclusive: 7 × 8 = 56 hours, of which 8 fall in December and 48 in January.
test.each([
  ['2026-12-01', '2026-12-31', 8],
  ['2027-01-01', '2027-01-31', 48],
])('the report of %s to %s holds only its own hours of a leave over New Year', async (start_date, end_date, hours) => {
  const { sandbox, send } = start()
  const leave = { company_id: SUNRISE_ID, recruiter_id: SAM, leave_type: 'family', requested_hours: 56 }
  addLeave(sandbox, { ...leave, start_date: '2026-12-31', end_date: '2027-01-08' })
  const filters = { report_type: 'activity', leave_type: 'family', start_date, end_date }
  const { body } = await send(`GET leave-accounting-report?${new URLSearchParams(filters)}`)
  expect(body.rows).toMatchObject([{ hours }])
})
