import { formatDate } from '@/core/dates/formatDate'
import { toCents } from '@/core/money/cents'
import type { HoursField, InputAmount, ResultAmount, RetirementCapWarning } from '../common/payrollRecord'

export type Contribution = 'cpp' | 'qpp' | 'ei' | 'rqap' | 'fica' | 'medicare'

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
  pay_date?: string | null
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
  `${formatDate(start_date)} → ${formatDate(end_date)}`

/** What amounts that share a column come to, such as CPP and QPP; nothing when none of them is there. */
export function sharedAmount(amounts: readonly (number | null | undefined)[]): number | undefined {
  const present = amounts.filter((amount) => amount !== null && amount !== undefined)
  return present.length ? present.reduce((cents, amount) => cents + toCents(amount), 0) / 100 : undefined
}
