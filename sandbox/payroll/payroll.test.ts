/*
 * Drives the payroll routes of a fresh sandbox over HTTP requests and checks the answers against
 * its store. Each test calls start, which fixes the date and returns the store with two helpers:
 * send for one request, and preview for a calculated record that can be posted to FINALIZE. Tests
 * change the store directly where they need a situation that the demo data lacks. Employees are
 * addressed by their demo ids, so a change to the demo data can move the expected results.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { JournalPreviewLine } from '@/payroll/accounting/accountingRecords'
import { workedHours } from '../business/schedule'
import { round, sum } from '../core/lists'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'

// Without this the fixed date would carry over into the next test.
afterEach(() => void vi.useRealTimers())

/**
 * Fourteen days that end before the fixed date of June 12, so the whole period is in the past.
 */
const OPEN = { start_date: '2026-05-21', end_date: '2026-06-03', pay_frequency: 'biweekly' }
const FINALIZE = 'POST /automation/payroll/finalize-and-export'

function start() {
  // The date is set before the sandbox is created, so that whatever reads the clock during
  // creation sees it too. Faking Date alone leaves real timers running, and awaited work can
  // finish.
  vi.useFakeTimers({ now: new Date('2026-06-12T15:00:00Z'), toFake: ['Date'] })
  const sandbox = createSandbox()
  // Takes the method and path as one string, split at the space. The token is issued for each
  // call, so one test can speak for several accounts.
  async function send(line: string, body?: object, as = 'manager@demo.test') {
    const [method, path] = line.split(' ')
    const account = sandbox.store.table('accounts').find(({ email }) => email === as)
    const headers = {
      Authorization: `Bearer ${account && issueToken(account, sandbox)}`,
      ...(body && { 'Content-Type': 'application/json' }),
    }
    // Without a body, JSON.stringify gives undefined and the request carries none, which GET
    // requires.
    const answer = await sandbox.fetch(
      new Request(sandbox.apiOrigin + path, { method, headers, body: JSON.stringify(body) }),
    )
    // An answer that is not JSON gives a null body instead of failing the test, so its status can
    // still be checked.
    return { status: answer.status, body: await answer.json().catch(() => null) }
  }
  // Generates a record and then calculates it, as two requests. The overrides go into both, and
  // the calculated values win over the generated ones. To post inputs that disagree with the
  // totals, a test must change the record afterwards.
  async function preview(recruiter_id: number, more: object = {}) {
    const { payroll } = (await send('POST /automation/payroll/generate', { recruiter_id, ...OPEN, ...more })).body
    return { ...payroll, ...(await send('POST /payroll/calculate', { ...payroll, ...more })).body }
  }
  return { store: sandbox.store, send, preview }
}

test('every demo payroll adds up to the cent', () => {
  const rows = start().store.table('finalized_payrolls').list()
  expect(rows.length).toBeGreaterThan(400)
  // The difference is rounded because subtracting decimal amounts can leave a binary remainder, as
  // 0.3 - 0.1 does.
  expect(rows.filter((row) => row.net_pay !== round(row.gross_pay - row.total_deductions) || row.net_pay <= 0)).toEqual(
    [],
  )
})

test('a finalize locks the shifts, a repeat adds nothing, and a correction takes the first one’s place', async () => {
  const { store, send, preview } = start()
  const yearToDate = async () => (await send('GET /payroll/ytd?recruiter_id=3&year=2026')).body.gross_pay
  const before = await yearToDate()
  const first = await preview(3)
  const corrected = await preview(3, { bonus: 100 })
  // The first post adds version 1, the second finds it unchanged and adds nothing, and the third
  // adds version 2 for the bonus. All three answer 200.
  for (const record of [first, first, corrected]) expect((await send(FINALIZE, record)).status).toBe(200)

  const rows = store.table('finalized_payrolls').list((row) => row.start_date === OPEN.start_date)
  expect(rows.map(({ version, is_latest }) => [version, is_latest])).toEqual([
    [1, false],
    [2, true],
  ])
  // The year grows by the corrected gross alone. If version 1 still counted, the first gross would
  // be in it twice.
  expect(round((await yearToDate()) - before)).toBe(round(first.gross_pay + 100))
  // The start date keeps shifts of earlier periods out, which may be locked for payrolls of their
  // own.
  const locked = store.table('shifts').list((shift) => shift.is_locked && shift.date >= OPEN.start_date)
  expect(new Set(locked.map(({ recruiter_id }) => recruiter_id))).toEqual(new Set([3]))
})

// The third column goes into the preview, the fourth is laid over its result. In the first row the
// bonus therefore arrives after the totals were calculated, and the recalculated gross is 100
// higher than the one sent.
test.each([
  ['totals that do not follow from the inputs', 3, {}, { bonus: 100 }, 409],
  ['leave that overlaps worked time', 5, {}, {}, 409],
  ['a state with an income tax', 12, { region: 'us', state: 'NY' }, {}, 422],
  ['dates that were paid already', 3, { start_date: '2026-05-15' }, {}, 409],
])('%s cannot be finalized', async (_, employee, run, changes, status) => {
  const { send, preview } = start()
  expect((await send(FINALIZE, { ...(await preview(employee, run)), ...changes })).status).toBe(status)
})

// Either change removes the overlap: cancelled leave no longer counts, and an hour from 05:00 to
// 06:00 lies outside the worked time.
test.each([{ status: 'cancelled' }, { duration_mode: 'partial_day', start_time: '05:00', end_time: '06:00' }] as const)(
  'a period can be finalized once the leave that blocked it has %o',
  async (change) => {
    const { store, send, preview } = start()
    const [{ leave_id }] = (await preview(5)).payroll_leave_blockers
    store.table('leave_requests').update(leave_id, change)
    // Loaded again, since the totals sent must match those calculated after the leave has changed.
    expect((await send(FINALIZE, await preview(5))).status).toBe(200)
  },
)

test('leave that was approved too late for a payroll without any work is paid by finalizing it again', async () => {
  const { store, send, preview } = start()
  const [shifts, requests] = [store.table('shifts'), store.table('leave_requests')]
  // With each shift cancelled the period holds no work. It can still be finalized, as a net pay of
  // zero is not below zero.
  for (const { id } of shifts.list(({ recruiter_id }) => recruiter_id === 3)) shifts.update(id, { status: 'cancelled' })
  expect((await send(FINALIZE, await preview(3))).status).toBe(200)
  const days = { start_date: OPEN.start_date, end_date: OPEN.start_date, requested_hours: 8, approved_hours: 8 }
  const request = requests.find(({ recruiter_id, status }) => recruiter_id === 3 && status === 'pending')
  requests.update(request?.id ?? 0, { ...days, status: 'approved', payroll_ready: true })

  const record = await preview(3)
  // The approved day is the only pay in the period: at a rate of 25, eight hours give 200.00, and
  // 4 % vacation pay on that is 8.00.
  expect(record.gross_pay).toBe(8 * record.rate)
  expect(record.vacation_pay).toBe(round(record.gross_pay * 0.04))
  expect((await send(FINALIZE, record)).status).toBe(200)
})

test('vacation pay follows the rate after a lost answer, and an amount of the manager’s own stands', async () => {
  const { send, preview } = start()
  // Dropping vacation_pay_calculated leaves a record that holds the vacation pay for a rate of 20
  // without the mark of what was calculated. Sent with a rate of 40, that old amount must not pass
  // for one the manager typed.
  const { vacation_pay_calculated: _, ...record } = await preview(3, { rate: 20 })
  const calculate = async (more: object) =>
    (await send('POST /payroll/calculate', { ...record, rate: 40, ...more })).body
  const lost = await calculate({})
  expect(lost.vacation_pay).toBeGreaterThan(record.vacation_pay)
  // The same body gives the same amount again, so a retry does not build on the answer before it.
  expect((await calculate({})).vacation_pay).toBe(lost.vacation_pay)
  expect((await calculate({ vacation_pay: 500 })).vacation_pay).toBe(500)
})

test('deleting a saved period spares the finalized one that lies within it', async () => {
  const { send, preview } = start()
  const month = '2026-06'
  await send(FINALIZE, await preview(3, { month }))
  // The saved period runs to June 10 and so encloses the finalized one, which ends on June 3. Both
  // share the month, so a deletion that went by month or by dates within the range would reach the
  // finalized one as well.
  await send('POST /automation/payroll/save', await preview(3, { month, end_date: '2026-06-10' }))
  const entry = `recruiter_id=3&region=ca&month=${month}&start_date=${OPEN.start_date}&end_date=2026-06-10`
  await send(`DELETE /payroll/delete?${entry}`)
  // An array in toMatchObject must match in length too, so this also proves that the saved period
  // is gone.
  expect((await send(`GET /payroll/history?${entry}`)).body).toMatchObject([
    { end_date: OPEN.end_date, finalized: true },
  ])
})

test('only payroll staff of the employee’s own company may calculate', async () => {
  const { send } = start()
  const statusAs = async (name: string) =>
    (await send('POST /payroll/calculate', { recruiter_id: 3, ...OPEN }, `${name}@demo.test`)).status
  // Promise.all keeps the order of the names. The last account gets 404 instead of 403, as
  // employee 3 does not exist for it.
  expect(await Promise.all(['payroll', 'employee', 'blank'].map(statusAs))).toEqual([200, 403, 404])
})

test('an election takes the place of the plan’s default, up to the annual limit', async () => {
  const { store, preview } = start()
  // A rate of 0 leaves the bonus as the whole gross of 2000, which makes the percentages easy to
  // follow: the plan's default of 100 is 5 %.
  const florida = { region: 'us', state: 'FL', rate: 0, bonus: 2000 }
  expect((await preview(12, florida)).retirement).toBe(100)
  const election = { contrib_percent: 6, contrib_flat: null, contrib_type: 'traditional' } as const
  store
    .table('retirement_elections')
    .insert({ ...election, company_id: 1, employee_id: 12, plan_id: 1, effective_start_date: null })
  // Six percent of 2000 is 120. A traditional contribution lowers the federal taxable wages to
  // 1880, while the Social Security wages stay at 2000.
  expect(await preview(12, florida)).toMatchObject({
    retirement: 120,
    taxable_wages_federal: 1880,
    taxable_wages_ss: 2000,
  })
  // With a limit of 1 nothing remains for this payroll: the warning still tells the 120 that was
  // wanted, and 0 is applied.
  store.table('retirement_plans').update(1, { annual_employee_limit: 1 })
  expect((await preview(12, florida)).retirement_cap_warning).toEqual({ desired: 120, applied: 0, remaining_cap: 0 })
})

test('a journal balances, and every sync is logged with its outcome', async () => {
  const { store, send, preview } = start()
  const record = await preview(3, {
    tip: 33.33,
    union_dues: 20,
    non_taxable_reimbursement: 12,
    include_vacation_in_gross: true,
  })
  const asked = { payroll_id: record.id }
  // The record is calculated but not yet finalized, so there is nothing to export.
  expect((await send('POST /integrations/xero/export-payroll', asked)).status).toBe(409)
  await send(FINALIZE, record)

  const lines: JournalPreviewLine[] = (await send('POST /integrations/xero/export-preview', asked)).body.journal_lines
  const sides = (['Debit', 'Credit'] as const).map((side) => round(sum(lines, (line) => line[side] ?? 0)))
  // The reimbursement of 12 lies outside the gross pay, so it adds to both sides on top of it.
  expect(sides).toEqual([round(record.gross_pay + 12), round(record.gross_pay + 12)])
  for (const provider of ['xero', 'quickbooks']) await send(`POST /integrations/${provider}/export-payroll`, asked)
  // The last two entries belong to the loop above, in its order. A failed sync must leave an entry
  // as well, here that of QuickBooks.
  expect(store.table('integration_activity').list().slice(-2)).toMatchObject([
    { provider: 'xero', status: 'success' },
    { provider: 'quickbooks', status: 'error' },
  ])
})

test('an employee reads their own payslips and nobody else’s', async () => {
  const { send } = start()
  const { results } = (await send('GET /main/payroll_portal_list?limit=100', undefined, 'employee@demo.test')).body
  expect(new Set(results.map((row: { recruiter_name: string }) => row.recruiter_name)).size).toBe(1)
  // A colleague gets the same 404 as for an id that does not exist, so the answer does not tell
  // that the payslip is there.
  const asColleague = await send(`GET /main/payroll_portal_metadata/${results[0].id}`, undefined, 'colleague@demo.test')
  expect(asColleague.status).toBe(404)
})

test('a T4 is the year to date, and a W-2 leaves the 401(k) out of box 1 alone', async () => {
  const { send, store } = start()
  const [slip] = (await send('GET /yearend/t4/list?year=2026&employee_id=3')).body
  expect(slip.json_boxes.box14).toBe((await send('GET /payroll/ytd?recruiter_id=3&year=2026')).body.gross_pay)
  const american = store.table('staff').find(({ country }) => country === 'USA')
  const { box1, box3, box12_d } = (await send(`GET /yearend/w2/summary/${american?.id}?year=2026`)).body.box_summary
  expect(box12_d).toBeGreaterThan(0)
  // The deferral is missing from box 1 but not from box 3, so adding it back must make the two
  // equal.
  expect(round(box1 + box12_d)).toBe(box3)
})

test('a payroll is billed on one invoice only', async () => {
  const { send } = start()
  const period = { period_start: '2026-05-07', period_end: '2026-05-20' }
  const invoice = { ...period, billing_recipient_id: 1, auto_from_payroll: true, recruiter_ids: [3], status: 'draft' }
  const create = async (more = {}) =>
    (await send('POST /manager/payroll-billing-invoices', { ...invoice, ...more })).status
  // The elements are awaited in order, so each invoice exists before the next is asked for. The
  // second names no employees and still collides with the first, while employee 4 is not yet
  // billed and passes.
  expect([await create(), await create({ recruiter_ids: [] }), await create({ recruiter_ids: [4] })]).toEqual([
    200, 409, 200,
  ])
})

test('a 6 % election takes the plan’s place in the preview, and reaches the W-2 once finalized', async () => {
  const { send, store, preview } = start()
  const { id: employee_id = 0 } = store.table('staff').find(({ country }) => country === 'USA') ?? {}
  const deferred = async () => (await send(`GET /yearend/w2/summary/${employee_id}?year=2026`)).body.box_summary.box12_d
  // The demo payrolls of the year already hold deferrals, so the test measures the growth and not
  // the total.
  const before = await deferred()
  const election = {
    contrib_percent: 6,
    contrib_flat: null,
    contrib_type: 'traditional',
    effective_start_date: null,
  } as const
  store.table('retirement_elections').insert({ ...election, company_id: 1, plan_id: 1, employee_id })
  const record = await preview(employee_id, { region: 'us', state: 'FL', bonus: 100 })
  expect(record.us_401k_employee_applied).toBe(round(record.gross_pay * 0.06))
  await send(FINALIZE, record)
  expect(await deferred()).toBe(round(before + record.us_401k_employee_applied))
})

test('an election counts from its first day, and a correction keeps the RRSP rate of the payroll that it replaces', async () => {
  const { send, store, preview } = start()
  const florida = { region: 'us', state: 'FL' }
  const election = { company_id: 1, plan_id: 1, employee_id: 12, contrib_flat: null, contrib_type: 'roth' } as const
  // The period ends on June 3, before the second election begins on July 1. The rate must
  // therefore be 8 %, although the 10 % election was inserted last.
  for (const [contrib_percent, effective_start_date] of [
    [8, '2026-01-01'],
    [10, '2026-07-01'],
  ] as const)
    store.table('retirement_elections').insert({ ...election, contrib_percent, effective_start_date })
  const american = await preview(12, florida)
  expect(american.retirement).toBe(round(american.gross_pay * 0.08))

  const paid = await preview(4)
  await send(FINALIZE, paid)
  const { profile = {} } = store.table('staff').get(4) ?? {}
  // The profile changes after the payroll was finalized. A new preview of that period must still
  // use the earlier rate, or a correction would alter net pay for a reason that nobody entered.
  store.table('staff').update(4, { profile: { ...profile, rrsp_percent: 9 } })
  expect((await preview(4)).net_pay).toBe(paid.net_pay)
})

test('overtime is counted by the week, also when a period cuts through it', async () => {
  const { store, preview } = start()
  const shifts = store.table('shifts')
  // Monday to Sunday. It is read anew at each call, so the sum further down sees the lengthened
  // shifts.
  const week = () =>
    shifts.list(({ recruiter_id, date }) => recruiter_id === 3 && date >= '2026-05-25' && date <= '2026-05-31')
  // 7,200,000 milliseconds are two hours, enough to lift the week above 40 hours.
  const twoHoursOn = (at: string) => new Date(Date.parse(at) + 7_200_000).toISOString()
  for (const { id, punch_out } of week())
    if (punch_out) shifts.update(id, { punch_out: { ...punch_out, at: twoHoursOn(punch_out.at) } })
  const overtimeOf = async (start_date: string, end_date: string) =>
    (await preview(3, { start_date, end_date })).overtime_hours
  // The week is cut after Thursday. With five shifts of ten hours, the first part would reach 40
  // hours and hold no overtime, and the second would hold all 10. Counting each part by itself
  // would find none in either.
  const parts = [await overtimeOf('2026-05-25', '2026-05-28'), await overtimeOf('2026-05-29', '2026-05-31')]
  const overtime = round(sum(week(), workedHours) - 40)
  expect(overtime).toBeGreaterThan(0)
  expect(round(sum(parts, (part) => part))).toBe(overtime)
})

test('a payroll counts in the year in which it is paid', async () => {
  const { send, store } = start()
  const december = store
    .table('finalized_payrolls')
    .find((row) => row.employee_id === 3 && row.end_date === '2025-12-31')
  async function incomeOf2026() {
    // The slips are generated again before they are read, so that they follow the changed pay
    // date.
    await send('POST /yearend/t4/generate', { year: 2026 })
    const [slip] = (await send('GET /yearend/t4/list?year=2026&employee_id=3')).body
    return [slip.json_boxes.box14, (await send('GET /payroll/ytd?recruiter_id=3&year=2026')).body.gross_pay]
  }
  const before = await incomeOf2026()
  // The work stays in December 2025 and the payment alone moves to January 8, which must bring the
  // whole gross into 2026 on the slip and in the year to date.
  store.table('finalized_payrolls').update(Number(december?.id), { pay_date: '2026-01-08' })
  expect(await incomeOf2026()).toEqual(before.map((income) => round(income + Number(december?.gross_pay))))
})

test('a correction keeps the pay date, whatever the company’s rule is by now', async () => {
  const { send, preview, store } = start()
  await send(FINALIZE, await preview(3))
  // The rule changes between the first version and its correction: from now on, pay day is five
  // days after the end of the period.
  await send('POST /admin/company-profile', {
    payroll_pay_date_rule: 'offset_days',
    payroll_pay_date_offset_days: 5,
  })
  const corrected = await preview(3, { bonus: 100 })
  await send(FINALIZE, corrected)
  const stored = store.table('finalized_payrolls').find((row) => row.bonus === 100 && row.employee_id === 3)
  const dates = [corrected.pay_date, stored?.pay_date, (await preview(4)).pay_date]
  // Employee 3 keeps June 3 in the preview and in the stored correction. Employee 4 has no
  // finalized version for the period, so the new rule applies: June 3 plus five days is June 8.
  expect(dates).toEqual([OPEN.end_date, OPEN.end_date, '2026-06-08'])
})

test('a journal files its costs under the department’s tracking option, else under the default one', async () => {
  const { send, store } = start()
  const payroll_id = store.table('finalized_payrolls').find((row) => row.employee_id === 3)?.id
  const wages = async () =>
    (await send('POST /integrations/xero/export-preview', { payroll_id })).body.journal_lines[0].Description
  // No department is mapped yet, so the default option names the line. The mapping added below
  // then takes precedence over it.
  await send('POST /integrations/xero/settings', { default_tracking_option_id: 'site-2' })
  expect(await wages()).toBe('Wages (Uptown)')
  const local_id = store.table('staff').get(3)?.department_id
  await send('POST /integrations/xero/tracking-map', { local_id, tracking_option_id: 'team-1' })
  expect(await wages()).toBe('Wages (Services)')
})

test('the raw ledger pays what the editor pays, and a finalized period as it was finalized', async () => {
  const { store, send, preview } = start()
  const ledgerRow = async () => {
    const { start_date, end_date } = OPEN
    const query = new URLSearchParams({ start_date, end_date, recruiter_id: '3' })
    return (await send(`GET /automation/payroll/raw-preview?${query}`)).body.rows[0]
  }
  const { profile = {} } = store.table('staff').get(3) ?? {}
  // The raw ledger is given no pay frequency, so it has to find the weekly one in the profile. The
  // previews name it outright.
  store.table('staff').update(3, { profile: { ...profile, default_pay_frequency: 'weekly' } })
  const before = await ledgerRow()
  const corrected = await preview(3, { pay_frequency: 'weekly', bonus: 100 })
  expect(before.net_pay).toBe((await preview(3, { pay_frequency: 'weekly' })).net_pay)
  await send(FINALIZE, corrected)
  // The bonus exists in the finalized record alone. A row calculated again from shifts and profile
  // would lack it and show another net pay.
  expect(await ledgerRow()).toMatchObject({ net_pay: corrected.net_pay, status: 'finalized' })
})

test('the raw ledger holds the last hours of whoever has left, and nobody who left before', async () => {
  const { store, send } = start()
  async function isInLedger(start: string, end: string) {
    const path = `/automation/payroll/raw-preview?recruiter_id=3&start_date=${start}&end_date=${end}`
    return (await send(`GET ${path}`)).body.rows.length > 0
  }
  // Inactive staff stay in the ledger for a period in which they worked, but not for one a year
  // later.
  store.table('staff').update(3, { status: 'inactive' })
  expect(await isInLedger(OPEN.start_date, OPEN.end_date)).toBe(true)
  expect(await isInLedger('2027-05-21', '2027-06-03')).toBe(false)
})

test('the journal of a correction takes the first one back, so that the books hold the new wages alone', async () => {
  const { send, preview } = start()
  const wages = async (payroll_id: number) => {
    const { journal_lines } = (await send('POST /integrations/xero/export-preview', { payroll_id })).body
    await send('POST /integrations/xero/export-payroll', { payroll_id })
    // A credit counts against the debits, so wages that are taken back lower the sum.
    const ofWages = journal_lines.filter((line: JournalPreviewLine) => line.AccountCode === '6000')
    return sum(ofWages, (line: JournalPreviewLine) => (line.Debit ?? 0) - (line.Credit ?? 0))
  }
  let booked = 0
  // The bonus falls and rises again. After the first journal, the second must come to -500 and the
  // third to +120, so that the running sum equals the gross of the newest version each time.
  for (const bonus of [500, 0, 120]) {
    const record = await preview(3, { bonus })
    await send(FINALIZE, record)
    booked += await wages(record.id)
    expect(round(booked)).toBe(record.gross_pay)
  }
})
