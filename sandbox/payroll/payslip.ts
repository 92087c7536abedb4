/*
 * Lays out a finalized payroll as a payslip, names its file and mails its link. payslipDocument
 * returns plain data that is rendered elsewhere, so the same layout serves a single download and a
 * bundle. mailPayslip sends a link and not the document, and records the time on the row.
 */
import { formatPayrollMoney } from '@/payroll/common/payrollFormat'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import type { PdfDocument } from '../core/tablePdf'
import { type Amount, currencyOf, type FinalizedPayroll, type Run } from './data'

type Lines = Partial<Record<Amount, string>>

/**
 * The order of the keys is the order of the lines on the payslip, here and in DEDUCTIONS.
 */
const EARNINGS: Lines = {
  regular_pay: 'Regular pay',
  overtime_pay: 'Overtime pay',
  holiday_pay: 'Holiday pay',
  bonus: 'Bonus',
  attendance_bonus: 'Attendance bonus',
  performance_bonus: 'Performance bonus',
  commission: 'Commission',
  tip: 'Tips',
  shift_premium: 'Shift premium',
  travel_allowance: 'Travel allowance',
  parental_top_up: 'Parental leave top-up',
  parental_insurance: 'Parental insurance',
  family_bonus: 'Family bonus',
}

const DEDUCTIONS: Lines = {
  federal_tax_amount: 'Federal tax',
  provincial_tax_amount: 'Provincial tax',
  state_tax_amount: 'State tax',
  cpp_amount: 'CPP',
  qpp_amount: 'QPP',
  ei_amount: 'EI',
  rqap_amount: 'RQAP',
  fica_amount: 'Social Security',
  medicare_amount: 'Medicare',
  rrsp: 'RRSP',
  retirement: '401(k)',
  retirement_amount: 'Retirement',
  medical_insurance: 'Medical insurance',
  dental_insurance: 'Dental insurance',
  life_insurance: 'Life insurance',
  union_dues: 'Union dues',
  garnishment: 'Garnishment',
  deduction: 'Other deduction',
}

/** For `pdfAnswer` or `tablePdf`. One table, so that all amounts stand in one column. */
export function payslipDocument(company: Company, payslip: FinalizedPayroll): PdfDocument {
  const line = (label: string, name: Amount) => [label, formatPayrollMoney(payslip[name])]
  // Leaves out amounts that are zero or missing. The totals call line directly and so appear even
  // at zero.
  const linesOf = (labels: Lines) =>
    (Object.entries(labels) as [Amount, string][])
      .filter(([name]) => payslip[name])
      .map(([name, label]) => line(label, name))
  // Vacation pay stands among the earnings when it is part of the gross, and below the net pay
  // when it is merely accrued. It appears in one place or the other, never in both, so that the
  // lines above a total explain it.
  const { employee_name, start_date, end_date, pay_date, version, include_vacation_in_gross: isPaidOut } = payslip
  return {
    title: 'Payslip',
    lines: [
      company.name,
      `Employee: ${employee_name}`,
      `Period: ${start_date} to ${end_date} (${payslip.pay_frequency}, ${payslip.province})`,
      `Pay date: ${pay_date}${version > 1 ? ` (corrected, version ${version})` : ''}`,
      `${payslip.hours_worked} hours at ${formatPayrollMoney(payslip.rate)}`,
    ],
    tables: [
      [
        ['Item', `Amount (${currencyOf(payslip)})`],
        ...linesOf({ ...EARNINGS, ...(isPaidOut && { vacation_pay: 'Vacation pay' }) }),
        line('GROSS PAY', 'gross_pay'),
        ...linesOf(DEDUCTIONS),
        line('TOTAL DEDUCTIONS', 'total_deductions'),
        ...linesOf({ non_taxable_reimbursement: 'Non-taxable reimbursement' }),
        line('NET PAY', 'net_pay'),
        ...linesOf(isPaidOut ? {} : { vacation_pay: 'Vacation pay accrued, not paid this period' }),
      ],
    ],
  }
}

/**
 * The version is not part of the name, so a correction has the same file name as the payslip it
 * replaces.
 */
export const payslipFileName = ({ employee_id, start_date, end_date }: Run) =>
  `payslip_${start_date}_${end_date}_${employee_id}.pdf`

export const payslipLink = ({ appOrigin }: Backend, { id }: FinalizedPayroll) => `${appOrigin}/payroll/download/${id}`

export function mailPayslip(backend: Backend, row: FinalizedPayroll) {
  const { store, outbox, now } = backend
  outbox.send({
    to: store.table('staff').get(row.employee_id)?.email ?? '',
    subject: `Your payslip for ${row.start_date} to ${row.end_date}`,
    text: `Hello ${row.employee_name},\n\nYour payslip is ready. Net pay: ${formatPayrollMoney(row.net_pay)}.`,
    links: [{ label: 'Download your payslip', href: payslipLink(backend, row) }],
  })
  // Set after the message is handed over, so a send that throws leaves the payslip marked as not
  // sent. A correction starts with null again and needs a mail of its own.
  store.table('finalized_payrolls').update(row.id, { sent_at: now().toISO() })
}
