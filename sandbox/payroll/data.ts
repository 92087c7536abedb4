import type {
  HoursField,
  InputAmount,
  PayFrequency,
  ResultAmount,
  RetirementCapWarning,
  TaxBracket,
} from '@/payroll/common/payrollRecord'
import type { PayrollRegion } from '@/payroll/shared/payrollRegions'
import type { PayrollPayment } from '@/payroll/workflow/payrollPayment'
import type { tenantTables } from '../business/staffRoutes'
import type { OfTenant } from '../core/store'

export type Tenant = ReturnType<typeof tenantTables>

/** Whose pay, where and for when. Employee, region and dates tell one run from another. */
export interface Run {
  employee_id: number
  employee_name: string
  region: PayrollRegion
  /** The province, or the state in the United States. */
  province: string
  start_date: string
  end_date: string
  pay_date?: string
  month: string
  pay_frequency: PayFrequency
}

export type Hours = Record<HoursField, number>

/** What a manager decides. Without `vacation_pay` it follows from `vacation_percent`. */
export type Inputs = Partial<Record<InputAmount, number>> & { include_vacation_in_gross: boolean }

export const EMPLOYER_TAXES = [
  'cpp_employer',
  'qpp_employer',
  'ei_employer',
  'rqap_employer',
  'fica_employer',
  'medicare_employer',
] as const

export type Amount =
  | InputAmount
  | HoursField
  | ResultAmount
  | (typeof EMPLOYER_TAXES)[number]
  | 'w2_box12_d'
  | `rrsp${'' | '_employer'}_percent`

export interface Figures extends Record<Amount, number> {
  include_vacation_in_gross: boolean
  /** What `vacation_percent` gives, whether or not the manager put another amount in its place. */
  vacation_pay_calculated: number
  federal_brackets: TaxBracket[]
  retirement_cap_warning: RetirementCapWarning | null
}

/** A run as it was last calculated. Its id is the `id` of the editor's record. */
export interface PayrollDraft extends OfTenant, Run, Figures {
  /** When the manager saved it; only then does the history list it. */
  saved_at: string | null
  /** The amounts of vacation pay that its calculations have given. */
  vacation_offers?: number[]
}

/** One finalization, never changed in its figures: a correction is a further row of the same run. */
export interface FinalizedPayroll extends OfTenant, Run, Figures {
  status: 'finalized'
  /** Counted from 1 within its run. */
  version: number
  /** The payroll of record. Historical and deleted rows are kept for the audit, and count in no sum. */
  is_latest: boolean
  /** The version that it corrected. */
  previous_id: number | null
  deleted_at: string | null
  pay_date: string
  created_at: string
  finalized_at: string
  finalized_by_id: number
  finalized_by_email: string
  /** When its payslip was last e-mailed. */
  sent_at: string | null
  payment_status: string
  payment: Omit<PayrollPayment, 'status' | 'external_employee_id'>
  synced_xero: boolean
  xero_manual_journal_id: string | null
  synced_quickbooks: boolean
  quickbooks_journal_id: string | null
}

/** One a tenant and country. */
export interface StoredRetirementPlan extends OfTenant {
  country: 'us' | 'ca'
  plan_type: string
  employee_contrib_method: 'percent' | 'flat'
  employee_contrib_percent_default: number | null
  employee_contrib_flat_default: number | null
  annual_employee_limit: number | null
  enable_ytd_caps: boolean
  employer_match_percent: number | null
}

/** One an employee. With neither a percent nor a flat amount, the plan's default holds. */
export interface StoredRetirementElection extends OfTenant {
  employee_id: number
  plan_id: number
  contrib_percent: number | null
  contrib_flat: number | null
  contrib_type: 'traditional' | 'roth'
  effective_start_date: string | null
}

declare module '../core/store' {
  interface Tables {
    payroll_drafts: PayrollDraft
    finalized_payrolls: FinalizedPayroll
    retirement_plans: StoredRetirementPlan
    retirement_elections: StoredRetirementElection
  }
}

type RunKey = Pick<Run, 'employee_id' | 'region' | 'start_date' | 'end_date'>

export const isSameRun = (one: RunKey, other: RunKey) =>
  one.employee_id === other.employee_id &&
  one.region === other.region &&
  one.start_date === other.start_date &&
  one.end_date === other.end_date

/** A payroll belongs to the tax year in which it is paid: on the slips, in the year to date and under the annual limits. */
export const yearOf = ({ pay_date, end_date }: Pick<Run, 'pay_date' | 'end_date'>) =>
  Number((pay_date || end_date).slice(0, 4))

export const currencyOf = ({ region }: Pick<Run, 'region'>) => (region === 'us' ? 'USD' : 'CAD')
