import { expect, test } from 'vitest'
import type { Employee } from '@/manager/shared/employee'
import { generateRequest, mergeCalculatedPayroll, previewRequest } from './calculationRequests'
import { type PayrollChoice, placeOf } from './payrollChoice'
import {
  chooseCode,
  editFields,
  emptyRecord,
  openRun,
  type RunState,
  receiveCalculation,
  receivePreview,
  receiveProfile,
  resetPayrollRunFields,
  ticketOf,
  totalsStateOf,
} from './runState'

const ava: Employee = { id: 1, first_name: 'Ava', last_name: 'Roy', hourly_rate: 20, default_union_dues: 10 }
const ben: Employee = { id: 2, first_name: 'Ben', last_name: 'Fox', hourly_rate: 30 }
const march: PayrollChoice = {
  employee: null,
  region: 'ca',
  code: 'ON',
  startDate: '2026-03-01',
  endDate: '2026-03-14',
  payFrequency: 'biweekly',
  month: '2026-03',
}
const seeded = resetPayrollRunFields(openRun(march), { employee: ava })

function preview(state: RunState) {
  const sent = previewRequest(state.choice, state.record, { id: 7, hours_worked: 80, finalized: true })
  return receivePreview(state, ticketOf(state), sent, { id: 99, net_pay: 1300, pay_date: '2026-03-20' })
}
const previewed = preview(editFields(seeded, { bonus: 50, union_dues: 0, rate: 21, vacation_percent: 5 }))
const awaiting = (state: RunState) => {
  const ticket = ticketOf(state)
  return [{ ...state, awaited: ticket }, ticket] as const
}

test('a preview keeps what was entered, a 0 too, and takes its id and hours from the generated record', () => {
  expect(previewed.record).toMatchObject({ id: 7, hours_worked: 80, bonus: 50, union_dues: 0, rate: 21, net_pay: 1300 })
  expect(totalsStateOf(previewed)).toBe('current')
})

test('a finalized period comes back as it was finalized, save for what was typed since', () => {
  const { choice, record, editedIn } = editFields(seeded, { tip: 5, vacation_pay: 90 })
  const finalized = { finalized: true, bonus: 500, tip: 0, union_dues: 25, vacation_pay: 40 }
  const expected = { bonus: 500, tip: 5, union_dues: 25, vacation_pay: 90 }
  expect(previewRequest(choice, record, finalized, editedIn)).toMatchObject(expected)
  expect(previewRequest(choice, record, { ...finalized, finalized: false }).bonus).toBe(0)
})

test.each<[string, Partial<PayrollChoice>, object]>([
  ['employee', { employee: ben }, { recruiter_id: 2, name: 'Ben Fox', rate: 30, union_dues: 0, vacation_percent: 4 }],
  ['region', { region: 'us', code: 'TX' }, { state: 'TX', vacation_percent: 0, include_vacation_in_gross: true }],
  ['start', { startDate: '2026-03-02' }, { start_date: '2026-03-02', rate: 21, union_dues: 10, vacation_percent: 5 }],
  ['end', { endDate: '2026-03-15' }, { end_date: '2026-03-15' }],
  ['pay frequency', { payFrequency: 'weekly' }, { pay_frequency: 'weekly' }],
])('another %s leaves nothing of the earlier run, and takes none of its late answers', (_, changes, expected) => {
  const [before, ticket] = awaiting(previewed)
  const next = resetPayrollRunFields(before, changes)
  expect(next.record).toMatchObject({ ...expected, bonus: 0 })
  for (const name of ['id', 'hours_worked', 'net_pay', 'pay_date', 'finalized'])
    expect(next.record).not.toHaveProperty(name)
  expect(totalsStateOf(next)).toBe('unpreviewed')
  expect(receiveCalculation(next, ticket, { net_pay: 1 })).toBe(next)
  expect(receivePreview(next, ticket, {}, { net_pay: 1 })).toBe(next)
})

test('an answer does not overwrite what was typed after it was asked for, and its totals do not count', () => {
  const [asked, ticket] = awaiting(previewed)
  const next = receiveCalculation(editFields(asked, { bonus: 75 }), ticket, { bonus: 50, net_pay: 1310 })
  expect(next.record?.bonus).toBe(75)
  expect(totalsStateOf(next)).toBe('owed')
})

test('a profile fills in the deductions that nobody has typed, and only for its own employee', () => {
  const profile = { id: 1, default_union_dues: 12, default_garnishment: 40, default_parental_insurance: 9 }
  const next = receiveProfile(previewed, profile)
  expect(next.record).toMatchObject({ union_dues: 0, garnishment: 40, parental_insurance: 0 })
  expect(totalsStateOf(next)).toBe('owed')
  expect(receiveProfile(previewed, { ...profile, id: 2 })).toBe(previewed)
})

test('an emptied record is previewed for the state on screen, with its region’s vacation defaults', () => {
  const { choice, record } = emptyRecord(chooseCode(resetPayrollRunFields(seeded, { region: 'us', code: 'CA' }), 'TX'))
  expect(generateRequest(choice)).toMatchObject({ region: 'us', state: 'TX' })
  expect(generateRequest(choice)).not.toHaveProperty('province')
  expect(previewRequest(choice, record, { rate: 25 })).toMatchObject({ rate: 25, vacation_percent: 0, union_dues: 10 })
})

test('an answer without a total of hours has them summed, and one without flags empties them', () => {
  const answer = { hours_worked: 0, regular_hours: 30, overtimeHours: 2 }
  const merged = mergeCalculatedPayroll({ parental_leave_hours: 8, flags: { bpa_annual: 1 } }, answer)
  expect([merged.hours_worked, merged.flags]).toEqual([40, {}])
})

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
