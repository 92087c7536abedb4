// What a payslip shows of a record: only the lines whose amounts are not 0, and only the sections that have any.
import { formatPayrollMoney, formatRatePercent, isNonZeroAmount, LEVY_LABELS } from '../common/payrollFormat'
import { isVacationInGross, type Levy, type NumberKey, type PayrollRecord } from '../common/payrollRecord'

export type PayslipLine = [label: string, value: string]
/**
 * The order of the keys is the order of the lines on the payslip.
 */
type Labels = Partial<Record<NumberKey, string>>

interface PayslipSection {
  title: string
  notice?: string
  /** Its labels stand without a colon. */
  isTable?: boolean
  lines: PayslipLine[]
}

/**
 * Vacation pay is kept apart, since it belongs either to the earnings or to the accrued section.
 */
const EARNINGS: Labels = {
  gross_pay: 'Gross Pay',
  regular_pay: 'Regular Pay',
  overtime_pay: 'Overtime Pay',
  holiday_pay: 'Holiday Pay',
  bonus: 'Bonus',
  commission: 'Commission',
  tip: 'Tip',
  travel_allowance: 'Travel Allowance',
  parental_top_up: 'Parental Leave Top-Up',
  shift_premium: 'Shift Premium',
  non_taxable_reimbursement: 'Non-taxable Reimbursement',
}
const VACATION: Labels = { vacation_pay: 'Vacation Pay' }
const HOURS: Labels = {
  regular_hours: 'Regular Hours',
  overtime_hours: 'Overtime Hours',
  holiday_hours: 'Holiday Hours',
  paid_leave_hours: 'Paid Leave Hours (among the regular hours)',
  unpaid_leave_hours: 'Unpaid Leave Hours',
}
const BENEFITS: Labels = {
  retirement_amount: 'Retirement Contribution',
  medical_insurance: 'Medical Insurance',
  dental_insurance: 'Dental Insurance',
  life_insurance: 'Life Insurance',
  family_bonus: 'Family Bonus',
  parental_insurance: 'Parental Insurance',
  tax_credit: 'Tax Credit',
  rrsp: 'RRSP',
  retirement: '401(k)',
  deduction: 'Other Deduction',
}
const LEAVE_NOTICE =
  'Leave hours are shown for transparency. Paid leave is included only when payroll-ready; unpaid leave is informational and does not add paid wages.'

/**
 * Takes the labels in the order they were written and skips those whose amount is 0. Hours are
 * passed with String as the format, so that they do not read as money.
 */
const linesOf = (record: PayrollRecord, labels: Labels, format = formatPayrollMoney): PayslipLine[] =>
  (Object.entries(labels) as [NumberKey, string][])
    .filter(([name]) => isNonZeroAmount(record[name]))
    .map(([name, label]) => [label, format(record[name])])

function levyLines(record: PayrollRecord): PayslipLine[] {
  const withheld = (Object.keys(LEVY_LABELS) as Levy[]).filter((levy) => isNonZeroAmount(record[`${levy}_amount`]))
  return withheld.map((levy) => {
    // Only levies whose names end in "_tax" have their percent looked up. The others get 0, which
    // leaves the rate out, so they show the amount alone.
    const percent = levy.endsWith('_tax') ? record[`${levy}_percent`] : 0
    const rate = isNonZeroAmount(percent) ? ` (${formatRatePercent(percent)})` : ''
    return [LEVY_LABELS[levy], formatPayrollMoney(record[`${levy}_amount`]) + rate]
  })
}

/**
 * The first line needs no amount, so the section appears for anybody on leave, even with no leave
 * hours or top-up.
 */
const parentalLines = (record: PayrollRecord): PayslipLine[] => [
  ['On Parental Leave', 'Yes'],
  ...linesOf(record, { parental_leave_hours: 'Leave Hours' }, String),
  ...linesOf(record, { parental_top_up: 'Employer Top-up' }),
]

/** The basic personal amount, and how much of it is used. */
export function bpaFigures(record: PayrollRecord): [amount: unknown, ...PayslipLine][] {
  // The amount used is not a field of the record but the annual amount less what remains: 16000
  // with 12000 remaining gives 4000. Each entry starts with the bare number, so that a caller can
  // test it without reading the formatted text.
  const { bpa_annual, bpa_remaining, bpa_applied, pay_frequency } = record
  const used = Number(bpa_annual) - Number(bpa_remaining)
  return [
    [bpa_annual, 'BPA Annual', formatPayrollMoney(bpa_annual)],
    [used, 'BPA Used', `${formatPayrollMoney(used)} / ${formatPayrollMoney(bpa_annual)}`],
    [bpa_applied, 'BPA Applied This Period', `${formatPayrollMoney(bpa_applied)} (${pay_frequency})`],
    [bpa_remaining, 'BPA Remaining', formatPayrollMoney(bpa_remaining)],
  ]
}

/**
 * Drops the leading number once it has been tested, which leaves the label and value of a payslip
 * line.
 */
export const bpaLines = (record: PayrollRecord) =>
  bpaFigures(record).flatMap(([amount, ...line]): PayslipLine[] => (isNonZeroAmount(amount) ? [line] : []))

export function payslipSections(record: PayrollRecord): PayslipSection[] {
  const hasLeave = [record.paid_leave_hours, record.unpaid_leave_hours].some(isNonZeroAmount)
  // Decides where vacation pay goes. When it is in the gross it joins the earnings and the accrued
  // section stays empty; otherwise the other way round, so it is never listed twice.
  const isPaidOut = isVacationInGross(record)
  // Sections that do not apply are given no lines instead of being left out here, which keeps the
  // order readable in one place. Spreading a false isPaidOut adds nothing to the labels.
  const sections: PayslipSection[] = [
    { title: 'Earnings', isTable: true, lines: linesOf(record, { ...EARNINGS, ...(isPaidOut && VACATION) }) },
    { title: 'Parental Leave', isTable: true, lines: record.on_parental_leave ? parentalLines(record) : [] },
    { title: 'Hours', notice: hasLeave ? LEAVE_NOTICE : undefined, lines: linesOf(record, HOURS, String) },
    { title: 'Taxes & Contributions', lines: levyLines(record) },
    { title: 'Benefits / Manager Overrides', lines: linesOf(record, BENEFITS) },
    { title: 'Legal Deductions', lines: linesOf(record, { union_dues: 'Union Dues', garnishment: 'Garnishment' }) },
    { title: 'Accrued, not paid this period', isTable: true, lines: isPaidOut ? [] : linesOf(record, VACATION) },
  ]
  // Removes a section along with its title and notice when it has no lines.
  return sections.filter(({ lines }) => lines.length > 0)
}
