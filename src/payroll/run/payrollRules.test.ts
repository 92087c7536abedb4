/*
 * Pins down the payroll rules around a calculation: how a year is split into pay periods, when a
 * period is paid, what a finalize request sends, when leave blocks it, and what a payslip or a
 * list of blocked employees prints. The tests hand plain values to exported functions and compare
 * what comes back. Only the test of the offered periods depends on today's date, and it sets the
 * clock for itself.
 */
import { expect, test, vi } from 'vitest'
import { addDays } from '@/core/dates/formatDate'
import { computePayDate } from '../editor/payDate'
import { blockedLines } from '../exports/blockedEmployees'
import { finalizeRequest } from '../finalize/finalizeApi'
import { summarizePayrollLeaveReadiness } from '../finalize/leaveReadiness'
import { bpaLines, payslipSections } from '../payslip/payslipLines'
import { generatePayPeriods, offeredPayPeriods } from '../periods/payPeriods'

/**
 * Goes through JSON as a request body does, which drops the keys whose value is undefined.
 */
const asSent = (body: unknown) => JSON.parse(JSON.stringify(body))

// The last period takes in the days left over: 51 weeks from 1 January 2026 end on 23 December and
// leave 8 days, and 25 fortnights of the leap year 2028 leave 16.
test.each([
  ['weekly', 2026, 52, '2026-12-24'],
  ['biweekly', 2028, 26, '2028-12-16'],
  ['semi-monthly', 2026, 24, '2026-12-16'],
  ['monthly', 2028, 12, '2028-12-01'],
] as const)(
  '%s pay has in %d %d periods without a gap, the last from %s to the year’s end',
  (frequency, year, count, start) => {
    const periods = generatePayPeriods(frequency, year)
    expect(periods).toHaveLength(count)
    expect(periods.at(-1)).toMatchObject({ start, end: `${year}-12-31` })
    expect(periods.slice(1).map((period) => period.start)).toEqual(
      periods.slice(0, -1).map(({ end }) => addDays(end, 1)),
    )
  },
)

test('in January the last two periods of the year before are offered first, with their year', () => {
  vi.useFakeTimers({ now: new Date('2027-01-04T15:00:00Z'), toFake: ['Date'] })
  const labels = offeredPayPeriods('biweekly').map(({ label }) => label)
  // Put back before the expectation, so that a failed one cannot leave the later tests in 2027.
  vi.useRealTimers()
  expect(labels.slice(0, 3)).toEqual(['Dec 3 – Dec 16, 2026', 'Dec 17 – Dec 31, 2026', 'Jan 1 – Jan 14'])
})

// Counted from the end date, an offset of 30 comes out as 14 days and one of -2 as none. A pay
// date on the record wins over the offset, but gives nothing without an end date.
test.each([
  [{ end_date: '2025-03-28' }, 3, '2025-03-31'],
  [{ end_date: '2025-03-28' }, 30, '2025-04-11'],
  [{ end_date: '2025-03-28' }, -2, '2025-03-28'],
  [{ end_date: '2025-03-28', pay_date: '2025-04-04T00:00:00' }, 3, '2025-04-04'],
  [{ end_date: '2025-13-45' }, 3, '2025-13-45'],
  [{ pay_date: '2025-04-04' }, 3, ''],
])('%o with an offset of %d is paid on "%s"', (record, days, payDate) => {
  const company = { payroll_pay_date_rule: 'offset_days', payroll_pay_date_offset_days: days }
  expect(computePayDate(record, company)).toBe(payDate)
})

test('a history row without dates is finalized for its own month, and sends no amounts', () => {
  expect(asSent(finalizeRequest({ recruiter_id: 3, region: 'ca', month: '2024-02' }))).toEqual({
    recruiter_id: 3,
    region: 'ca',
    month: '2024-02',
    start_date: '2024-02-01',
    end_date: '2024-02-29',
  })
})

test('a finalize sends totals of 0 but no inputs of 0, the vacation switch either way, and a state only in the US', () => {
  const record = {
    bonus: 0,
    tip: 5,
    net_pay: 0,
    include_vacation_in_gross: false,
    province: 'TX',
    start_date: '2025-02-16',
  }
  const sent = asSent(finalizeRequest({ ...record, region: 'us' }))
  expect(sent).toMatchObject({ tip: 5, net_pay: 0, include_vacation_in_gross: false, state: 'TX', month: '2025-02' })
  // Checked apart, since toMatchObject overlooks extra keys.
  expect([sent.bonus, sent.province]).toEqual([undefined, undefined])
})

// In the last case the empty list on the record itself outweighs the blocker in its preview.
test.each([
  [{}, false],
  [{ payroll_leave_visibility: { summary: { finalization_blocked: true } } }, true],
  [{ payroll_leave_preview: { visibility: { finalization_blockers: [{ leave_id: 4 }] } } }, true],
  [{ payroll_leave_blockers: [], payroll_leave_preview: { finalization_blockers: [{ leave_id: 4 }] } }, false],
])('leave %j blocks: %s', (record, isBlocked) => {
  expect(summarizePayrollLeaveReadiness(record).finalizationBlocked).toBe(isBlocked)
})

test('a payslip shows only the lines that have an amount, and a rate only for income tax', () => {
  // The bonus is less than a cent and so gets no line.
  const record = { bonus: 0.0001, federal_tax_amount: 150, federal_tax_percent: 12.5, cpp_amount: 9, cpp_percent: 5.95 }
  const hours = { regular_hours: 24, paid_leave_hours: 16, holiday_hours: 7, holiday_pay: 210 }
  expect(payslipSections({ ...record, ...hours, garnishment: -12.5 }).flatMap(({ lines }) => lines)).toEqual([
    ['Holiday Pay', '$210.00'],
    ['Regular Hours', '24'],
    ['Holiday Hours', '7'],
    ['Paid Leave Hours (among the regular hours)', '16'],
    ['Federal Tax', '$150.00 (12.500%)'],
    ['CPP', '$9.00'],
    ['Garnishment', '$-12.50'],
  ])
  const vacation = { gross_pay: 100, regular_pay: 100, vacation_pay: 4 }
  const titles = (include_vacation_in_gross: boolean) =>
    payslipSections({ ...vacation, include_vacation_in_gross }).map(({ title, lines }) => [title, lines.length])
  expect(titles(true)).toEqual([['Earnings', 3]])
  expect(titles(false)).toEqual([
    ['Earnings', 2],
    ['Accrued, not paid this period', 1],
  ])
  expect(bpaLines({ bpa_annual: 600 })).toEqual([['BPA Annual', '$600.00']])
})

test('a long list of blocked employees is cut off after ten', () => {
  const lines = blockedLines(
    Array.from({ length: 15 }, (_, id) => ({ employee_id: id, gross_pay: 9, sum_earnings: 0 })),
  )
  expect([lines[3], ...lines.slice(10)]).toEqual(['Employee #3 — gross 9, earnings sum 0', '…and 5 more'])
})
