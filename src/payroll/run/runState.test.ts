/*
 * Checks how the state of a payroll run moves from step to step: choosing a basis, typing, asking
 * for a calculation, taking in its answer or a profile, and emptying the record. The steps are
 * plain functions that take a state and return one, so the tests chain them without a store or a
 * server. A ticket taken from a state ties an answer to the run that asked for it. The fixtures
 * below are shared between tests, which holds only as long as no step changes the state it is
 * given. The last tables cover the place and the pay frequency that a choice falls back on.
 */
import { expect, test } from 'vitest'
import type { Employee } from '@/manager/shared/employee'
import { frequencyFor } from '../periods/payPeriods'
import { generateRequest, mergeCalculatedPayroll, previewRequest } from './calculationRequests'
import { choiceOf, type PayrollBasis, placeOf } from './payrollChoice'
import {
  asFinalized,
  changeBasis,
  editFields,
  emptyRecord,
  openRun,
  type RunState,
  receiveCalculation,
  receivePreview,
  receiveProfile,
  ticketOf,
  totalsStateOf,
  typedFields,
} from './runState'

/**
 * Ava has union dues in her profile and Ben has none, so dues of 10 that show up for Ben would be
 * left over from her.
 */
const ava: Employee = { id: 1, first_name: 'Ava', last_name: 'Roy', hourly_rate: 20, default_union_dues: 10 }
const ben: Employee = { id: 2, first_name: 'Ben', last_name: 'Fox', hourly_rate: 30 }
/**
 * In Ontario these 14 days give a biweekly run with 4 percent vacation pay, unless a test says
 * otherwise.
 */
const march: PayrollBasis = {
  employee: null,
  company: { province_code: 'ON' },
  picked: {},
  startDate: '2026-03-01',
  endDate: '2026-03-14',
  month: '2026-03',
}
const seeded = changeBasis(openRun(march), { employee: ava })

/**
 * Plays a whole preview: the generated record goes into the request, and the answer comes back
 * under a ticket that is still valid. The answer's id of 99 must lose to the generated 7. By
 * default the period counts as finalized, so tests in which a profile may still change the pay
 * pass false.
 */
function preview(state: RunState, finalized = true) {
  const sent = previewRequest(state.choice, state.record, { id: 7, hours_worked: 80, finalized })
  return receivePreview(state, ticketOf(state), sent, { id: 99, net_pay: 1300, pay_date: '2026-03-20' })
}
/**
 * Each value differs from its default, so a lost entry shows: dues of 0 waive the profile's 10,
 * the rate is 21 instead of 20, and the vacation percentage 5 instead of 4.
 */
const entered = editFields(seeded, { bonus: 50, union_dues: 0, rate: 21, vacation_percent: 5 })
const previewed = preview(entered)
/**
 * Marks the calculation as under way, as the store does before it sends one, and hands out the
 * ticket for the late answer.
 */
const awaiting = (state: RunState) => {
  const ticket = ticketOf(state)
  return [{ ...state, awaited: ticket }, ticket] as const
}

test('a preview keeps what was entered, a 0 too, and takes its id and hours from the generated record', () => {
  expect(previewed.record).toMatchObject({ id: 7, hours_worked: 80, bonus: 50, union_dues: 0, rate: 21, net_pay: 1300 })
  expect(totalsStateOf(previewed)).toBe('current')
})

test('a finalized period comes back as it was finalized, save for what was typed since', () => {
  const state = editFields(seeded, { tip: 5, vacation_pay: 90 })
  const { choice, record } = state
  const finalized = { finalized: true, bonus: 500, tip: 0, union_dues: 25, vacation_pay: 40 }
  const expected = { bonus: 500, tip: 5, union_dues: 25, vacation_pay: 90 }
  expect(previewRequest(choice, record, finalized, typedFields(state))).toMatchObject(expected)
  // While the period is not finalized, the generated bonus of 500 is ignored and the record's own
  // 0 stands.
  expect(previewRequest(choice, record, { ...finalized, finalized: false }).bonus).toBe(0)
})

test.each<[string, Partial<PayrollBasis>, object]>([
  ['employee', { employee: ben }, { recruiter_id: 2, name: 'Ben Fox', rate: 30, union_dues: 0, vacation_percent: 4 }],
  [
    'region',
    { picked: { region: 'us', code: 'TX' } },
    { state: 'TX', vacation_percent: 0, include_vacation_in_gross: true },
  ],
  ['start', { startDate: '2026-03-02' }, { start_date: '2026-03-02', rate: 20, union_dues: 10, vacation_percent: 4 }],
  ['end', { endDate: '2026-03-15' }, { end_date: '2026-03-15' }],
  ['pay frequency', { picked: { payFrequency: 'weekly' } }, { pay_frequency: 'weekly' }],
])('another %s leaves nothing of the earlier run, and takes none of its late answers', (_, changes, expected) => {
  // Starts from a previewed run, whose bonus of 50 belongs to that pay and must not go along.
  const [before, ticket] = awaiting(previewed)
  const next = changeBasis(before, changes)
  expect(next.record).toMatchObject({ ...expected, bonus: 0 })
  for (const name of ['id', 'hours_worked', 'net_pay', 'pay_date', 'finalized'])
    expect(next.record).not.toHaveProperty(name)
  expect(totalsStateOf(next)).toBe('unpreviewed')
  // The very same object has to come back, not merely an equal one.
  expect(receiveCalculation(next, ticket, { net_pay: 1 })).toBe(next)
  expect(receivePreview(next, ticket, {}, { net_pay: 1 })).toBe(next)
})

test('an answer does not overwrite what was typed after it was asked for, and its totals do not count', () => {
  const [asked, ticket] = awaiting(previewed)
  // The net pay of 1310 was reckoned with the bonus of 50, so with 75 typed since, another
  // calculation is owed.
  const next = receiveCalculation(editFields(asked, { bonus: 75 }), ticket, { bonus: 50, net_pay: 1310 })
  expect(next.record?.bonus).toBe(75)
  expect(totalsStateOf(next)).toBe('owed')
})

test('what is entered before any preview goes along to what is then chosen, and outlasts a profile', () => {
  const next = changeBasis(entered, { startDate: '2026-03-02' })
  const typed = { bonus: 50, union_dues: 0, rate: 21 }
  expect(receiveProfile(next, { ...ava, hourly_rate: 22 }).record).toMatchObject({ ...typed, vacation_percent: 5 })
  const toQuebec = changeBasis(entered, { picked: { region: 'qc' } })
  // The vacation percentage is the exception: the 5 typed for Ontario gives way to Quebec's 6,
  // while the amounts go along.
  expect(toQuebec.record).toMatchObject({ ...typed, vacation_percent: 6 })
  // A rate that is not a number does not count as typed, so the profile's 20 returns.
  const mistyped = changeBasis(editFields(seeded, { rate: Number.NaN }), { startDate: '2026-03-02' })
  expect(mistyped.record?.rate).toBe(20)
})

test('a profile fills in what nobody has typed, and only for its own employee', () => {
  const profile = { id: 1, hourly_rate: 22, default_union_dues: 12, default_garnishment: 40 }
  const open = preview(entered, false)
  const next = receiveProfile(open, profile)
  expect(next.record).toMatchObject({ rate: 21, union_dues: 0, garnishment: 40 })
  // The garnishment of 40 is new to the record, and the totals were reckoned without it.
  expect(totalsStateOf(next)).toBe('owed')
  expect(receiveProfile(open, { ...profile, id: 2 })).toBe(open)
  expect(receiveProfile(seeded, profile).record?.rate).toBe(22)
})

test('a profile changes nothing of a finalized period, whenever it arrives', () => {
  const profile = { id: 1, hourly_rate: 22, default_union_dues: 12 }
  const paid = { finalized: true, rate: 20, union_dues: 10 }
  const early = receiveProfile(seeded, profile)
  const request = previewRequest(early.choice, early.record, paid, typedFields(early))
  // The ticket is older than the profile, as when a profile arrives during a preview. The answer
  // is still accepted, and the finalized rate of 20 replaces the 22 that the profile had filled
  // in.
  const during = receivePreview(early, ticketOf(seeded), request, {})
  for (const state of [during, receiveProfile(during, { ...profile, hourly_rate: 23 })])
    expect(state.record).toMatchObject(paid)
})

test('a finalized period shows its own place and pay frequency, which the next run does not take over', () => {
  const moved = openRun({ ...march, employee: { ...ava, province: 'ON' } })
  const finalized = { province: 'BC', pay_frequency: 'monthly' }
  const corrected = preview(asFinalized(moved, { paid: finalized }))
  expect(corrected.record).toMatchObject(finalized)
  for (const next of [changeBasis(corrected, { startDate: '2026-03-15' }), emptyRecord(corrected)])
    expect(next.choice).toMatchObject({ code: 'ON', payFrequency: 'biweekly' })
  // Shows the order of precedence: the weekly picked by hand beats the finalized monthly, and the
  // finalized BC beats the profile's ON.
  const { choice } = asFinalized(changeBasis(corrected, { picked: { payFrequency: 'weekly' } }), { paid: finalized })
  expect(choice).toMatchObject({ code: 'BC', payFrequency: 'weekly' })
})

test('what is chosen by hand ends with the employee and the period, also after a look at the history', () => {
  const part = changeBasis(seeded, {
    picked: { region: 'ca', code: 'BC', payFrequency: 'weekly' },
    endDate: '2026-03-05',
  })
  expect(part.choice).toMatchObject({ code: 'BC', payFrequency: 'weekly' })
  const whole = { startDate: '2026-03-15', endDate: '2026-03-28' }
  const own = { code: 'ON', payFrequency: 'biweekly' }
  expect(changeBasis(part, { employee: ben }).choice).toMatchObject(own)
  // Picked before there was an employee: the first one chosen ends the region but keeps the pay
  // frequency.
  const early = openRun({ ...march, picked: { region: 'qc', payFrequency: 'weekly' } })
  expect(changeBasis(early, { employee: ben }).choice).toMatchObject({ code: 'ON', payFrequency: 'weekly' })
  // After a reload, whose address this is has yet to come.
  const reloaded = openRun({ ...march, picked: { payFrequency: 'weekly', isForDays: true } })
  expect(changeBasis(reloaded, { employee: ben }).choice).toMatchObject(own)
  const shown = preview(part)
  const reopened = openRun({ ...part.basis, picked: { ...part.basis.picked, isForDays: true } })
  // The picks have served their days in each of these: after a preview, after the record was
  // emptied, and when an address brought them along with the days.
  for (const left of [shown, emptyRecord(shown), reopened]) {
    expect(changeBasis(left, whole).choice).toMatchObject(own)
    // The rest of a period goes on as its first part was paid.
    const before = { paidBefore: { pay_frequency: 'weekly' } }
    // These 9 days fit no usual period, so the frequency paid before decides. The 14 days of the
    // next one speak for themselves and are biweekly again.
    const rest = asFinalized(changeBasis(left, { startDate: '2026-03-06', endDate: '2026-03-14' }), before)
    expect(rest.choice).toMatchObject({ code: 'ON', payFrequency: 'weekly' })
    expect(asFinalized(changeBasis(rest, whole), before).choice.payFrequency).toBe('biweekly')
  }
  // Picked after the preview, so it is meant for what comes next and outlasts the change of days.
  const chosenAhead = changeBasis(shown, { picked: { payFrequency: 'monthly' } })
  expect(changeBasis(chosenAhead, { endDate: '2026-03-04' }).choice.payFrequency).toBe('monthly')
})

test('another province in the profile counts at once, and costs nothing that was typed', () => {
  const open = preview(entered, false)
  const moved = receiveProfile(open, { ...ava, province: 'BC' })
  expect([moved.choice.code, moved.record?.province, totalsStateOf(moved)]).toEqual(['BC', 'BC', 'owed'])
  // Quebec is a region of its own, so this begins another run, whereas the move to BC stayed
  // within the open one.
  const toQuebec = receiveProfile(open, { ...ava, province: 'QC' })
  expect(toQuebec.record).toMatchObject({ region: 'qc', province: 'QC', bonus: 50, rate: 21, union_dues: 0 })
  expect(totalsStateOf(toQuebec)).toBe('unpreviewed')
  const paid = asFinalized(open, { paid: { region: 'ca', province: 'ON' } })
  expect(receiveProfile(paid, { ...ava, province: 'QC' }).choice).toMatchObject({ region: 'ca', code: 'ON' })
  // An address may hold anything: an unknown region or frequency is skipped, and TX is no province
  // of the region that results.
  const picked = { region: 'xx', code: 'TX', payFrequency: 'daily' }
  expect(choiceOf({ ...march, picked })).toMatchObject({ region: 'ca', code: 'ON', payFrequency: 'biweekly' })
})

test('an emptied record is previewed for the state on screen, with its region’s vacation defaults', () => {
  const { choice, record } = emptyRecord(changeBasis(seeded, { picked: { region: 'us', code: 'TX' } }))
  expect(generateRequest(choice)).toMatchObject({ region: 'us', state: 'TX' })
  expect(generateRequest(choice)).not.toHaveProperty('province')
  // The generated rate of 25 is taken over, and the dues of 10 still come from Ava's profile.
  expect(previewRequest(choice, record, { rate: 25 })).toMatchObject({ rate: 25, vacation_percent: 0, union_dues: 10 })
})

test('an answer without a total of hours has them summed, and one without flags empties them', () => {
  const answer = { hours_worked: 0, regular_hours: 30, overtimeHours: 2 }
  const merged = mergeCalculatedPayroll({ parental_leave_hours: 8, flags: { bpa_annual: 1 } }, answer)
  // 30 regular, 2 overtime and the 8 hours of parental leave already on the record make 40; the
  // reported 0 counts as no total.
  expect([merged.hours_worked, merged.flags]).toEqual([40, {}])
})

// The company's province helps out only where it lies in the employee's region: BC is no state, so
// the code stays empty, while WA is one. Australia must not pass for the US because of the letters
// in it.
test.each([
  ['usa', 'TX', 'BC', 'us', 'TX'],
  ['US', '', 'BC', 'us', ''],
  ['US', '', 'WA', 'us', 'WA'],
  ['Australia', '', 'BC', 'ca', 'BC'],
  ['Canada', '', 'QC', 'qc', 'QC'],
  ['Canada', '', '', 'ca', ''],
  ['Canada', 'QC', 'BC', 'qc', 'QC'],
])(
  'an employee in %s, "%s" of a company in "%s" is paid in %s, "%s"',
  (country, province, province_code, region, code) => {
    expect(placeOf({ id: 1, country, province }, { province_code })).toEqual({ region, code })
  },
)

// The days decide first, also for the longer periods at the year's end: 8 days from 24 December
// are still weekly. The company's own frequency settles what the days leave open, such as 10 days,
// and keeps 1 to 14 March semi-monthly, but a full week stays weekly even where the company pays
// biweekly.
test.each([
  ['', '2026-03-02', '2026-03-08', 'weekly'],
  ['', '2026-12-24', '2026-12-31', 'weekly'],
  ['', '2026-12-17', '2026-12-31', 'biweekly'],
  ['', '2026-03-01', '2026-03-15', 'semi-monthly'],
  ['', '2026-02-16', '2026-02-28', 'semi-monthly'],
  ['', '2026-02-01', '2026-02-28', 'monthly'],
  ['', '2026-03-02', '', 'biweekly'],
  ['biweekly', '2026-03-01', '2026-03-07', 'weekly'],
  ['biweekly', '2026-03-01', '2026-03-10', 'biweekly'],
  ['semi-monthly', '2026-02-11', '2026-02-25', 'semi-monthly'],
  ['semi-monthly', '2026-03-01', '2026-03-14', 'semi-monthly'],
  ['monthly', '2026-03-10', '2026-03-31', 'monthly'],
])('a company that pays "%s" pays %s to %s as %s', (default_pay_frequency, start, end, frequency) => {
  expect(frequencyFor(start, end, { default_pay_frequency })).toBe(frequency)
})
