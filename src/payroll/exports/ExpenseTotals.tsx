/*
 * Shows a payroll expense report as one card per currency, with a table by region inside where
 * there are several. Amounts of different currencies are never added up; a notice says so when the
 * report carries the matching warning. Most parts of the report may be missing: absent counts read
 * 0, and without any currencies no cards are drawn.
 */
import Alert from '@mui/material/Alert'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { twoDecimals } from '../common/payrollFormat'
import { type CurrencyExpenses, type PayrollExpenseReport, SEVERAL_CURRENCIES } from './expenseReport'

/**
 * Each row gives the field of the totals, its label and its hint, in the order on screen. The
 * const assertion keeps the names literal, so that they can index the totals with type checking.
 */
const TOTALS = [
  ['total_company_cost', 'Total company cost', 'Gross + employer taxes + employer benefits'],
  ['gross_pay', 'Gross wages (finalized)', ''],
  ['employer_taxes', 'Employer taxes', 'FICA/Medicare/CPP/QPP/EI/RQAP (if stored)'],
  ['employer_benefits', 'Employer benefits', 'RRSP/401(k) employer contributions (if stored)'],
  ['employee_withholdings', 'Employee withholdings', 'Total deductions withheld from employees'],
] as const

/**
 * The columns of the region table. Its names must exist on the figures of a region, not just on
 * the totals.
 */
const BREAKDOWN = [
  ['gross_pay', 'Gross'],
  ['employer_taxes', 'Employer taxes'],
  ['employer_benefits', 'Employer benefits'],
  ['employee_withholdings', 'Withholdings'],
] as const

export const ExpenseTotals = ({ report: { warnings, counts, by_currency } }: { report: PayrollExpenseReport }) => (
  <>
    {warnings?.includes(SEVERAL_CURRENCIES) && (
      <Alert severity="warning">
        Multiple currencies detected. Totals are shown per currency and are not summed into a single number.
      </Alert>
    )}
    <Muted>
      Rows: {counts?.finalized_rows ?? 0} • Employees: {counts?.unique_employees ?? 0}
    </Muted>
    {Object.entries(by_currency ?? {}).map(([currency, expenses]) => (
      <ExpenseTotalsCard key={currency} currency={currency} expenses={expenses} />
    ))}
  </>
)

/**
 * One currency's card. The columns are built in here because their cells need the money function,
 * which carries this currency.
 */
function ExpenseTotalsCard({ currency, expenses }: { currency: string; expenses: CurrencyExpenses }) {
  // The amount is optional because a total or a region may lack the figure.
  const money = (amount?: number) => `${currency} ${twoDecimals(amount)}`
  // The region's code becomes the row's id: { qc: { gross_pay: 500 } } turns into { gross_pay:
  // 500, id: 'qc' }, shown as QC. The id is written after the spread, so it wins over any id among
  // the figures.
  const regions = Object.entries(expenses.breakdown_by_region ?? {}).map(([id, figures]) => ({ ...figures, id }))
  type Region = (typeof regions)[number]
  const columns: Column<Region>[] = [
    { label: 'Region', cell: ({ id }) => id.toUpperCase() },
    ...BREAKDOWN.map(([name, label]) => ({ label, numeric: true, cell: (region: Region) => money(region[name]) })),
    { label: 'Rows', numeric: true, cell: ({ finalized_rows }) => finalized_rows ?? 0 },
  ]
  // The table needs at least two regions; with a single one, its row would have nothing to be
  // compared with.
  return (
    <SectionCard title={`${currency} totals`}>
      <StatGrid min={280}>
        {TOTALS.map(([name, label, hint]) => (
          <StatCard key={name} label={label} value={money(expenses.totals?.[name])} hint={hint} />
        ))}
      </StatGrid>
      {regions.length > 1 && (
        <Section title="Breakdown by region">
          <DataTable label={`${currency} by region`} columns={columns} rows={regions} emptyText="" />
        </Section>
      )}
    </SectionCard>
  )
}
