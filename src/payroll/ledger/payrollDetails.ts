// The lines of the ledger's drawer. Amounts stand as they were sent, after a plain "$".
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { NO_VALUE } from '@/core/format'
import { type FinalizedPayrollRow, type LedgerAmount, periodLine, sharedAmount } from './finalizedPayrollRow'

export interface DetailLine {
  label: string
  value: string
  isTotal?: boolean
}

/**
 * A label and the fields that are added up into its one line.
 */
type AmountLines = [label: string, ...names: LedgerAmount[]][]

/**
 * Vacation pay is not listed, because its place and its label depend on whether it is part of the
 * gross; earningsLines adds it.
 */
const EARNINGS: AmountLines = [
  ['Regular pay', 'regular_pay'],
  ['Overtime pay', 'overtime_pay'],
  ['Holiday pay', 'holiday_pay'],
  ['Bonus', 'bonus'],
  ['Commission', 'commission'],
  ['Tips', 'tip'],
  ['Shift premium', 'shift_premium'],
  ['Travel allowance', 'travel_allowance'],
  ['Parental leave top-up', 'parental_top_up'],
  ['Tax credit', 'tax_credit'],
  ['Family bonus', 'family_bonus'],
  ['Parental insurance', 'parental_insurance'],
  ['Non-taxable reimbursement', 'non_taxable_reimbursement'],
]

const DEDUCTIONS: AmountLines = [
  ['Federal tax', 'federal_tax_amount'],
  ['Provincial/State tax', 'provincial_tax_amount', 'state_tax_amount'],
  ['CPP/QPP', 'cpp_amount', 'qpp_amount'],
  ['EI', 'ei_amount'],
  ['RQAP', 'rqap_amount'],
  ['FICA', 'fica_amount'],
  ['Medicare', 'medicare_amount'],
  ['401k (employee applied)', 'us_401k_employee_applied'],
  ['401k (employer applied)', 'us_401k_employer_applied'],
  ['Health insurance', 'medical_insurance'],
  ['Dental insurance', 'dental_insurance'],
  ['Life insurance', 'life_insurance'],
  ['Retirement (employee)', 'retirement_amount', 'rrsp'],
  ['Union dues', 'union_dues'],
  ['Garnishment', 'garnishment'],
  ['Other deduction', 'deduction'],
]

const EMPLOYER_COSTS: AmountLines = [
  ['CPP employer', 'cpp_employer'],
  ['QPP employer', 'qpp_employer'],
  ['EI employer', 'ei_employer'],
  ['RQAP employer', 'rqap_employer'],
  ['FICA employer', 'fica_employer'],
  ['Medicare employer', 'medicare_employer'],
  ['Retirement (employer)', 'retirement_employer', 'rrsp_employer'],
  ['401k (employer applied)', 'us_401k_employer_applied'],
]

/**
 * Only null and undefined count as no value: 0 becomes "$0", and 1234.5 becomes "$1234.5" without
 * padding or grouping.
 */
const dollars = (amount: unknown) => (amount === null || amount === undefined ? NO_VALUE : `$${amount}`)
const line = (label: string, value: string): DetailLine => ({ label, value })
const total = (label: string, amount: unknown): DetailLine => ({ label, value: dollars(amount), isTotal: true })
const yesOrNo = (flag: unknown) => (flag ? 'Yes' : 'No')
const timestamp = (value: unknown) => formatInZone(value, resolveTimezone()) || '-'
/**
 * The journal's id is shown whatever the flag says, so a row with an id but no flag reads "No
 * (id)".
 */
const synced = (flag: unknown, journalId: unknown) => (journalId ? `${yesOrNo(flag)} (${journalId})` : yesOrNo(flag))

const nonZeroLines = (row: FinalizedPayrollRow, lines: AmountLines) =>
  lines.flatMap(([label, ...names]) => {
    // Fields that share a line are added first and tested after, so a provincial tax of 0 with a
    // state tax of 85.25 gives one line, "$85.25". Number turns the undefined of absent fields
    // into NaN, which drops the line just as 0 does; a negative sum stays.
    const amount = sharedAmount(names.map((name) => row[name]))
    return Number(amount) ? [line(label, dollars(amount))] : []
  })

/**
 * Both lines are always there: an absent frequency reads as biweekly, an absent status as
 * finalized.
 */
export const periodLines = (row: FinalizedPayrollRow) => [
  line('Period', `${periodLine(row)} (${row.pay_frequency || 'biweekly'})`),
  line('Status', row.status || 'finalized'),
]

function hoursLines(row: FinalizedPayrollRow) {
  // Absent hours read as 0, so that the split names its three parts in any case.
  const hours = (name: LedgerAmount) => row[name] ?? 0
  const split = `Reg ${hours('regular_hours')} / OT ${hours('overtime_hours')} / Hol ${hours('holiday_hours')}`
  const [paid, unpaid] = [hours('paid_leave_hours'), hours('unpaid_leave_hours')]
  const leave = `paid ${paid} / unpaid ${unpaid}. Paid leave hours are already represented in finalized payroll totals when payroll-ready.`
  // The leave line appears as soon as one kind of leave is above 0, and then states both.
  return [
    line('Hours', `${hours('hours_worked')} (${split})`),
    ...(paid > 0 || unpaid > 0 ? [line('Leave hours', leave)] : []),
  ]
}

/**
 * Vacation pay stands in one of two places: above the gross when it is included there, or below
 * it, labelled as accrued, when it is not. Reading down to the gross therefore shows only what
 * belongs to it.
 */
export function earningsLines(row: FinalizedPayrollRow) {
  // Kept in the order federal, social security, Medicare, to match the label. The line depends on
  // the federal base alone; another base that is absent keeps its place with the mark for no
  // value.
  const wageBases = [row.taxable_wages_federal, row.taxable_wages_ss, row.taxable_wages_medicare].map(dollars)
  return [
    line('Rate', dollars(row.rate)),
    ...hoursLines(row),
    ...nonZeroLines(row, EARNINGS),
    ...(row.include_vacation_in_gross ? nonZeroLines(row, [['Vacation pay', 'vacation_pay']]) : []),
    total('Gross', row.gross_pay),
    ...(row.include_vacation_in_gross
      ? []
      : nonZeroLines(row, [['Vacation pay (accrued, not paid this period)', 'vacation_pay']])),
    line('Vacation taxable?', yesOrNo(row.include_vacation_in_gross)),
    ...(row.taxable_wages_federal ? [line('Taxable wages (Fed/SS/Med)', wageBases.join(' / '))] : []),
    ...nonZeroLines(row, [['W-2 Box 12 (D)', 'w2_box12_d']]),
  ]
}

/**
 * The totals come from the row and are not worked out from the lines above. They stay even when
 * they are 0 or absent, unlike the single deductions.
 */
export const deductionLines = (row: FinalizedPayrollRow) => [
  ...nonZeroLines(row, DEDUCTIONS),
  total('Total deductions', row.total_deductions),
  total('Net pay', row.net_pay),
]

/**
 * Comes back empty when no employer amount differs from 0.
 */
export const employerLines = (row: FinalizedPayrollRow) => nonZeroLines(row, EMPLOYER_COSTS)

/**
 * These lines do not depend on the row's content: an absent id, amount or time gets a placeholder,
 * and an absent sync flag reads "No".
 */
export const syncLines = (row: FinalizedPayrollRow) => [
  line('Payroll ID', String(row.id ?? NO_VALUE)),
  line('BPA applied', dollars(row.bpa_applied)),
  line('BPA remaining', dollars(row.bpa_remaining)),
  line('Created at', timestamp(row.created_at)),
  line('Finalized at', timestamp(row.finalized_at)),
  line('QuickBooks synced', synced(row.synced_quickbooks, row.quickbooks_journal_id)),
  line('Xero synced', synced(row.synced_xero, row.xero_manual_journal_id)),
]
