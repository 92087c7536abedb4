// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { lockExportsWarning } from '../accounting/settings/exportDefaults'
import { daysOfMonth } from '../attendance/attendanceCalendar'
import { markLatest } from '../audit/payrollAuditApi'
import { hasPreviewOnly } from '../ledger/ledgerApi'
import { deductionLines } from '../ledger/payrollDetails'
import { canSavePlan, methodChanges, planCountryOf, planFormOf } from '../retirement/planForm'
import { paidOtherwise, prefilledRoe, provincesOf } from '../year_end/roe/recordOfEmployment'
import { w2Body } from '../year_end/w2/w2Form'

// The rows sit on both sides of each limit: a date before today is an error, today and the seven
// days after it give a warning, and the eighth day gives none. Allowed backdating silences the
// error, and text that is no date gives nothing.
test.each([
  ['2026-06-11', false, 'error'],
  ['2026-06-12', false, 'warning'],
  ['2026-06-19', false, 'warning'],
  ['2026-06-20', false, undefined],
  ['2026-06-11', true, undefined],
  ['soon', false, undefined],
])('on June 12 the lock date %s, backdating %s, gives %s', (lock_exports_before, allow_backdated_exports, severity) => {
  expect(lockExportsWarning({ lock_exports_before, allow_backdated_exports }, '2026-06-12')?.severity).toBe(severity)
})

test('only the first entry of an employee, region and period is the latest', () => {
  const entry = { id: 1, employee_id: 3, region: 'ca', start_date: '2026-05-07', end_date: '2026-05-20' }
  // All entries share one id, so only their place in the list and the three keys can decide. The
  // entry without a region forms a group of its own; the third repeats the first and loses.
  const marked = markLatest([entry, { ...entry, region: undefined }, entry, { ...entry, employee_id: 4 }])
  expect(marked.map(({ isLatest }) => isLatest)).toEqual([true, true, false, true])
})

test('the drawer sums what shares a line, and shows negative amounts', () => {
  const row = {
    provincial_tax_amount: 0,
    state_tax_amount: 12,
    cpp_amount: 0,
    qpp_amount: 7.5,
    retirement_amount: 10.1,
    rrsp: 20.2,
    deduction: -3,
    ei_amount: 0,
  }
  // Each pair becomes one line, such as 10.1 and 20.2 as $30.3, and a pair with one zero shows the
  // other amount. The last two lines are not compared.
  expect(
    deductionLines(row)
      .map(({ label, value }) => `${label}: ${value}`)
      .slice(0, -2),
  ).toEqual(['Provincial/State tax: $12', 'CPP/QPP: $7.5', 'Retirement (employee): $30.3', 'Other deduction: $-3'])
})

test.each([
  ['us', 'tx', false],
  ['us', 'CA', true],
  ['us', '', false],
  ['ca', 'ON', false],
])('region %s, state "%s": preview only is %s', (region, province, expected) => {
  expect(hasPreviewOnly(region, { id: 1, province })).toBe(expected)
})

// A country that is neither of the two falls back to Canada and Ontario. A missing or empty
// province takes the company's, but the employee's own wins over it.
test.each([
  ['usa', undefined, undefined, 'USA', 'CA'],
  ['US', 'NV', 'BC', 'USA', 'NV'],
  ['Australia', undefined, undefined, 'Canada', 'ON'],
  ['Canada', '', 'BC', 'Canada', 'BC'],
])(
  'an employee from %s, %s of a company in %s starts an ROE in %s, %s',
  (from, place, ofCompany, country, province) => {
    const roe = prefilledRoe({ id: 1, country: from, province: place }, null, { province_code: ofCompany })
    expect(roe).toMatchObject({ country, province })
    // The prefilled province has to be among the options offered for its country.
    expect(provincesOf(roe.country, roe)).toContain(province)
  },
)

test('a W-2 box that is set to zero or emptied is stored as the empty text; an untouched zero stays', () => {
  const loaded = {
    employee_id: 1,
    year: 2026,
    state_localities: [],
    json_boxes: { box1: 5, box2: 5, box3: 0, box4: 5 },
  }
  // Against the loaded boxes, box1 goes from 5 to 0 and box2 from 5 to null, so both are cleared;
  // box3 was 0 before and is no change.
  const json_boxes = { box1: 0, box2: null, box3: 0, box4: 12.5 }
  expect(w2Body({ ...loaded, json_boxes }, loaded).json_boxes).toEqual({ box1: '', box2: '', box3: 0, box4: 12.5 })
})

test('a plan needs an amount or an id, and keeps only its method’s default', () => {
  const empty = planFormOf(null)
  // Switching to flat drops the 6 percent, which leaves this plan without an amount.
  const flat = { ...empty, ...methodChanges({ ...empty, employee_contrib_percent_default: 6 }, 'flat') }
  // An id makes an otherwise empty plan savable, but not one whose limit is NaN.
  const plans = [empty, flat, { ...empty, id: 1 }, { ...empty, id: 1, annual_employee_limit: Number.NaN }]
  expect(plans.map(canSavePlan)).toEqual([false, false, true, false])
  // Going back to percent brings the standard 5, not the 6 typed earlier.
  expect(methodChanges(flat, 'percent').employee_contrib_percent_default).toBe(5)
  expect(['CA', 'QC', 'US', 'OTHER', null].map(planCountryOf)).toEqual(['ca', 'ca', 'us', 'us', 'us'])
})

test('February has its leap day', () => {
  expect(['2026-02', '2028-02', '2026-12'].map((month) => daysOfMonth(month).length)).toEqual([28, 29, 31])
})

// Pay typed as text equals the same number. A last day one day into the second period counts that
// payslip whole: 80 + 40 hours and 1600.50 + 800. A last day before both payslips leaves nothing
// to compare.
test.each([
  ['2026-05-20', 80, '1600.5', ''],
  ['2026-05-20', 80, 1500.5, '80 hours and $1600.50'],
  ['2026-05-21', 80, 1600.5, '120 hours and $2400.50'],
  ['2026-05-01', 80, 1500.5, ''],
])('an ROE until %s of %s hours and %s differs from payroll by "%s"', (last_day, hours, pay, expected) => {
  const payslips = [
    { start_date: '2026-05-07', end_date: '2026-05-20', hours_worked: 80, gross_pay: 1600.5 },
    { start_date: '2026-05-21', end_date: '2026-06-03', hours_worked: 40, gross_pay: 800 },
  ]
  expect(paidOtherwise({ last_day, hours, pay }, payslips)).toBe(expected)
})
