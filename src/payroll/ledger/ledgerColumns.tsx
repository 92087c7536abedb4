import Link from '@mui/material/Link'
import { formatMoney } from '@/core/money/formatMoney'
import type { Column } from '@/core/ui/table/DataTable'
import {
  employeeLine,
  type FinalizedPayrollRow,
  firstAmount,
  type LedgerAmount,
  periodLine,
} from './finalizedPayrollRow'

type LedgerColumn = Column<FinalizedPayrollRow>

export function ledgerMoney(row: FinalizedPayrollRow, ...names: LedgerAmount[]): string {
  const amount = firstAmount(row, names)
  return amount === null || amount === undefined ? 'N/A' : formatMoney(amount, row.region === 'us' ? 'USD' : 'CAD')
}

const figure = (label: string, cell: LedgerColumn['cell']): LedgerColumn => ({ label, cell, numeric: true })
const asSent = (label: string, name: LedgerAmount) => figure(label, (row) => row[name])
/** The first that is not 0 of a contribution's names, else the last one as it was sent. */
const contribution = (label: string, ...names: LedgerAmount[]) =>
  figure(label, (row) =>
    names.map((name) => row[name]).find((amount, index) => Number(amount) || index === names.length - 1),
  )
const money = (label: string, ...names: LedgerAmount[]) => figure(label, (row) => ledgerMoney(row, ...names))

const FIGURES = [
  asSent('Rate', 'rate'),
  asSent('Hours', 'hours_worked'),
  asSent('Reg Hrs', 'regular_hours'),
  asSent('OT Hrs', 'overtime_hours'),
  figure('Paid Leave Hrs', (row) => row.paid_leave_hours ?? 0),
  figure('Unpaid Leave Hrs', (row) => row.unpaid_leave_hours ?? 0),
  money('Regular Pay', 'regular_pay'),
  money('OT Pay', 'overtime_pay'),
  asSent('Holiday Pay', 'holiday_pay'),
  asSent('Bonus', 'bonus'),
  asSent('Commission', 'commission'),
  asSent('Tip', 'tip'),
  asSent('Shift Prem.', 'shift_premium'),
  asSent('Travel Allow.', 'travel_allowance'),
  asSent('Parental Top-up', 'parental_top_up'),
  asSent('Tax Credit', 'tax_credit'),
  asSent('Family Bonus', 'family_bonus'),
  asSent('Parental Ins.', 'parental_insurance'),
  asSent('Medical Ins.', 'medical_insurance'),
  asSent('Dental Ins.', 'dental_insurance'),
  asSent('Life Ins.', 'life_insurance'),
  asSent('401k Emp', 'us_401k_employee_applied'),
  asSent('401k Match', 'us_401k_employer_applied'),
  asSent('Fed Wages', 'taxable_wages_federal'),
  asSent('Ret (Emp)', 'retirement_amount'),
  asSent('Union Dues', 'union_dues'),
  asSent('Garnishment', 'garnishment'),
  asSent('Reimb. (Non-tax)', 'non_taxable_reimbursement'),
  asSent('Other Deduction', 'deduction'),
  money('Gross', 'gross_pay'),
  money('Vacation', 'vacation_pay'),
  money('Fed Tax', 'federal_tax_amount'),
  money('Prov/State Tax', 'provincial_tax_amount', 'state_tax_amount'),
  contribution('CPP/QPP', 'cpp_amount', 'qpp_amount', 'cpp', 'qpp'),
  contribution('EI/RQAP', 'ei_amount', 'rqap_amount', 'ei', 'rqap'),
  contribution('FICA', 'fica_amount', 'fica'),
  contribution('Medicare', 'medicare_amount', 'medicare'),
  money('Total Deductions', 'total_deductions'),
  figure('Net Pay', (row) => <strong>{ledgerMoney(row, 'net_pay')}</strong>),
  figure('Payment Status', (row) => (row.payment_status || 'not_requested').replaceAll('_', ' ')),
]

export const ledgerColumns = (open: (row: FinalizedPayrollRow) => void): LedgerColumn[] => [
  {
    label: 'Employee',
    cell: (row) => (
      <Link component="button" type="button" underline="hover" sx={nameSx} onClick={() => open(row)}>
        {employeeLine(row)}
      </Link>
    ),
  },
  { label: 'Region', cell: (row) => row.region?.toUpperCase() },
  { label: 'Period', noWrap: true, cell: periodLine },
  ...FIGURES,
]

const nameSx = { font: 'inherit', textAlign: 'start', whiteSpace: { sm: 'nowrap' } }
