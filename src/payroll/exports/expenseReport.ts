/**
 * Shapes of the company expense report: figures are grouped by currency and, within a currency, by
 * region, and nearly everything is optional, so readers must cope with missing parts.
 */
interface ExpenseFigures {
  gross_pay?: number
  employer_taxes?: number
  employer_benefits?: number
  employee_withholdings?: number
}

export interface CurrencyExpenses {
  totals?: ExpenseFigures & { total_company_cost?: number }
  breakdown_by_region?: Record<string, ExpenseFigures & { finalized_rows?: number }>
}

/** What finalized payroll cost over a range of dates. */
export interface PayrollExpenseReport {
  warnings?: string[]
  counts?: { finalized_rows?: number; unique_employees?: number }
  by_currency?: Record<string, CurrencyExpenses>
}

export const SEVERAL_CURRENCIES = 'multiple_currencies_present_totals_are_reported_per_currency_not_summed'
