/*
 * Adds up what finalized payrolls cost the company, for the rows that the request's filter lets
 * through. `expenseReport` picks the payrolls of record, groups them by region or currency and has
 * `expensesOf` sum each group. The answer is either a CSV with a line for each region or an object
 * with totals by currency.
 */
import { type PayrollExpenseReport, SEVERAL_CURRENCIES } from '@/payroll/exports/expenseReport'
import type { StaffRequest } from '../business/staffRoutes'
import { csvAnswer } from '../core/fileAnswers'
import { groupBy, round } from '../core/lists'
import { currencyOf, EMPLOYER_TAXES, type FinalizedPayroll } from './data'
import { latestPayrolls, payrollFilter, totalOf } from './ledger'

/**
 * Withholdings are already part of gross pay, so they are shown but not added to the cost: 2,000
 * gross, 165 taxes and 40 benefits cost 2,205.
 */
function expensesOf(rows: readonly FinalizedPayroll[]) {
  const gross_pay = totalOf(rows, 'gross_pay')
  const employer_taxes = totalOf(rows, ...EMPLOYER_TAXES)
  const employer_benefits = totalOf(rows, 'rrsp_employer', 'retirement_employer')
  return {
    gross_pay,
    employer_taxes,
    employer_benefits,
    employee_withholdings: totalOf(rows, 'total_deductions'),
    total_company_cost: round(gross_pay + employer_taxes + employer_benefits),
    finalized_rows: rows.length,
  }
}

const byRegion = (rows: readonly FinalizedPayroll[]) => [...groupBy(rows, ({ region }) => region)]

export function expenseReport(request: StaffRequest): PayrollExpenseReport | Response {
  const isAsked = payrollFilter(request, request.context)
  // A payroll belongs to the range in which its period ends, so that none falls between two ranges.
  const rows = latestPayrolls(request, (row) => isAsked({ ...row, start_date: row.end_date }))
  if (request.query.format === 'csv')
    return csvAnswer('company_payroll_expense.csv', [
      ['currency', 'region', ...Object.keys(expensesOf([]))],
      ...byRegion(rows).map(([region, own]) => [currencyOf({ region }), region, ...Object.values(expensesOf(own))]),
    ])
  // Currency comes first because amounts in different currencies cannot be summed; regions that
  // share one are added together.
  const currencies = [...groupBy(rows, currencyOf)].map(([currency, own]) => {
    const regions = byRegion(own).map(([region, part]) => [region, expensesOf(part)])
    return [currency, { totals: expensesOf(own), breakdown_by_region: Object.fromEntries(regions) }]
  })
  return {
    warnings: currencies.length > 1 ? [SEVERAL_CURRENCIES] : [],
    counts: { finalized_rows: rows.length, unique_employees: new Set(rows.map((row) => row.employee_id)).size },
    by_currency: Object.fromEntries(currencies),
  }
}
