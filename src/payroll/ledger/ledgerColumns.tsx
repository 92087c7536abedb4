/*
 * Defines the ledger table: who was paid, where, for which period, and then a long run of figures.
 * Small builders turn a label and field names into a column, either with the value as the row
 * holds it or as money in the row's currency. Columns that name several fields add them up through
 * sharedAmount. The caller supplies only what happens when an employee's name is clicked.
 */
import Link from '@mui/material/Link'
import { formatMoney } from '@/core/money/formatMoney'
import type { Column } from '@/core/ui/table/DataTable'
import {
  type Contribution,
  employeeLine,
  type FinalizedPayrollRow,
  type LedgerAmount,
  periodLine,
  sharedAmount,
} from './finalizedPayrollRow'

type LedgerColumn = Column<FinalizedPayrollRow>

const figure = (label: string, cell: LedgerColumn['cell']): LedgerColumn => ({ label, cell, numeric: true })
const asSent = (label: string, name: LedgerAmount) => figure(label, (row) => row[name])
/**
 * Each contribution is read by its amount field first, and by its bare name when that is absent or
 * 0. The ones found are then added: a cpp_amount of 51.2 with no QPP shows 51.2.
 */
const contribution = (label: string, ...names: Contribution[]) =>
  figure(label, (row) => sharedAmount(names.map((name) => row[`${name}_amount`] || row[name])))

/**
 * 'N/A' means that none of the fields is there; a 0 is still formatted as money. Any region but
 * 'us', a missing one too, counts as Canadian dollars.
 */
function moneyOf(row: FinalizedPayrollRow, ...names: LedgerAmount[]): string {
  const amount = sharedAmount(names.map((name) => row[name]))
  return amount === undefined ? 'N/A' : formatMoney(amount, row.region === 'us' ? 'USD' : 'CAD')
}
const money = (label: string, ...names: LedgerAmount[]) => figure(label, (row) => moneyOf(row, ...names))

/**
 * The order here is the order on screen. These columns need nothing from the caller, so they are
 * built once.
 */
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
  figure('Ret (Emp)', (row) => sharedAmount([row.retirement_amount, row.rrsp])),
  asSent('Union Dues', 'union_dues'),
  asSent('Garnishment', 'garnishment'),
  asSent('Reimb. (Non-tax)', 'non_taxable_reimbursement'),
  asSent('Other Deduction', 'deduction'),
  money('Gross', 'gross_pay'),
  money('Vacation', 'vacation_pay'),
  money('Fed Tax', 'federal_tax_amount'),
  money('Prov/State Tax', 'provincial_tax_amount', 'state_tax_amount'),
  contribution('CPP/QPP', 'cpp', 'qpp'),
  contribution('EI/RQAP', 'ei', 'rqap'),
  contribution('FICA', 'fica'),
  contribution('Medicare', 'medicare'),
  money('Total Deductions', 'total_deductions'),
  figure('Net Pay', (row) => <strong>{moneyOf(row, 'net_pay')}</strong>),
  figure('Payment Status', (row) => (row.payment_status || 'not_requested').replaceAll('_', ' ')),
]

export const ledgerColumns = (open: (row: FinalizedPayrollRow) => void): LedgerColumn[] => [
  {
    label: 'Employee',
    // nameSx is declared further down, which works because a cell is drawn only after the module
    // has loaded.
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
