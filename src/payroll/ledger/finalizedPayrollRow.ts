import type { HoursField, InputAmount, ResultAmount, RetirementCapWarning } from '../common/payrollRecord'

type Contribution = 'cpp' | 'qpp' | 'ei' | 'rqap' | 'fica' | 'medicare'

/** A contribution's bare name is another spelling of its `…_amount`. */
export type LedgerAmount =
  InputAmount | HoursField | ResultAmount | Contribution | `${Contribution}_employer` | 'w2_box12_d'

/** One employee's pay for one period, as the ledger lists it. Any field may be absent. */
export interface FinalizedPayrollRow extends Partial<Record<LedgerAmount, number | null>> {
  id?: number | null
  employee_id?: number
  employee_name?: string
  region?: string
  province?: string
  start_date?: string
  end_date?: string
  pay_frequency?: string
  status?: string
  payment_status?: string
  created_at?: string | null
  finalized_at?: string | null
  include_vacation_in_gross?: boolean
  retirement_cap_warning?: RetirementCapWarning | null
  synced_quickbooks?: boolean
  quickbooks_journal_id?: string | null
  synced_xero?: boolean
  xero_manual_journal_id?: string | null
}

export const employeeLine = ({ employee_name = '', employee_id }: FinalizedPayrollRow) =>
  employee_id ? `${employee_name} ( #${employee_id})` : employee_name

export const periodLine = ({ start_date, end_date }: Pick<FinalizedPayrollRow, 'start_date' | 'end_date'>) =>
  `${start_date ?? ''} → ${end_date ?? ''}`

/** Of amounts that stand for each other, such as CPP and QPP, the first that is not 0; else the first that is there. */
export function firstAmount(row: FinalizedPayrollRow, names: readonly LedgerAmount[]) {
  const amounts = names.map((name) => row[name])
  return amounts.find(Number) ?? amounts.find((amount) => amount !== null && amount !== undefined)
}
