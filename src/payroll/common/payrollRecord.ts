// The pay of one employee for one period. The back end computes every figure; the screens merge, show and send them.
import type { PayrollRegion } from '../shared/payrollRegions'

export type PayFrequency = 'weekly' | 'biweekly' | 'semi-monthly' | 'monthly'

/** They start at 0 in every new run. */
export const PAYROLL_ONE_OFF_FIELDS = [
  'bonus',
  'attendance_bonus',
  'performance_bonus',
  'commission',
  'tip',
  'travel_allowance',
  'shift_premium',
  'parental_top_up',
  'parental_insurance',
  'family_bonus',
  'tax_credit',
  'non_taxable_reimbursement',
] as const

/** They start from the employee's `default_…` of the same name. */
export const RECURRING_DEDUCTION_FIELDS = [
  'garnishment',
  'union_dues',
  'medical_insurance',
  'dental_insurance',
  'life_insurance',
  'retirement_amount',
  'deduction',
] as const

/**
 * `as const` on the two lists keeps their entries as literal names; without it these types would
 * widen to `string`.
 */
type OneOffField = (typeof PAYROLL_ONE_OFF_FIELDS)[number]
type DeductionField = (typeof RECURRING_DEDUCTION_FIELDS)[number]
/**
 * A name added to either list above becomes a key here and, through `NumberKey`, a field of
 * `PayrollRecord` with no further edit.
 */
export type InputAmount = OneOffField | DeductionField | 'rate' | 'vacation_percent' | 'vacation_pay'

/** Each has an `…_amount` and a `…_percent`. */
export type Levy = `${'federal' | 'provincial' | 'state'}_tax` | 'cpp' | 'qpp' | 'ei' | 'rqap' | 'fica' | 'medicare'

/**
 * `hours_worked` is spelled out because it does not end in `_hours` like the rest.
 */
export type HoursField =
  | 'hours_worked'
  | `${'total' | 'regular' | 'overtime' | 'holiday' | 'parental_leave' | 'paid_leave' | 'unpaid_leave'}_hours`

/**
 * The templates multiply out: `cpp` gives `cpp_amount` and `cpp_percent`, and the empty string in
 * the third line gives `rrsp` beside `rrsp_employer`.
 */
export type ResultAmount =
  | `${'regular' | 'overtime' | 'holiday' | 'gross' | 'net'}_pay`
  | `${Levy}_${'amount' | 'percent'}`
  | `${'rrsp' | 'retirement'}${'' | '_employer'}`
  | `us_401k_${'employee' | 'employer'}_applied`
  | `taxable_wages_${'federal' | 'ss' | 'medicare'}`
  | keyof BasicPersonalAmount
  | 'total_deductions'
  | 'tax'

/**
 * A record may hold `totalHours` as well as `total_hours`, or a bare `fica` as well as
 * `fica_amount`. Code that reads one spelling does not see the other.
 */
type OtherSpelling = `${'total' | 'regular' | 'overtime' | 'holiday' | 'parentalLeave'}Hours` | 'fica' | 'medicare'

/**
 * In `PayrollRecord` each of these may be absent or null. `amountOf` turns both into 0, so sums
 * should go through it.
 */
export type NumberKey = InputAmount | HoursField | ResultAmount | OtherSpelling

export interface TaxBracket {
  /**
   * When absent, `bracketTexts` shows it as "$0.00".
   */
  from?: number
  /** Absent, null or 0 for the open top bracket. */
  to?: number | null
  /** A fraction: 0.15 is 15 %. */
  rate?: number
}

/**
 * These figures may stand on the record itself, through `ResultAmount`, or inside its `flags`.
 */
interface BasicPersonalAmount {
  bpa_annual?: number
  bpa_remaining?: number
  bpa_applied?: number
}

export interface RetirementCapWarning {
  desired?: number
  applied?: number
  remaining_cap?: number
}

export interface PayrollLeaveBlocker {
  reason_code?: string
  leave_id?: number | null
  leave_type?: string | null
  start_date?: string
  end_date?: string
  computed_hours?: number | null
  paid_flag?: boolean | null
}

/**
 * The ready hours have two spellings for paid and two for unpaid leave. Nothing in the type ties
 * the two together or promises that either is there.
 */
interface PayrollLeaveSummary {
  payroll_ready_leave_count?: number
  preview_only_leave_count?: number
  paid_leave_ready_hours?: number
  payroll_ready_paid_leave_hours?: number
  unpaid_leave_ready_hours?: number
  payroll_ready_unpaid_leave_hours?: number
  preview_paid_leave_hours?: number
  preview_unpaid_leave_hours?: number
  finalization_blocked?: boolean
}

interface PayrollLeaveVisibility {
  summary?: PayrollLeaveSummary
  finalization_blockers?: PayrollLeaveBlocker[]
}

export interface DebugShift {
  date?: string
  clock_in?: string
  clock_out?: string
  duration_hours?: number
}

/** Money in major units, `…_percent` from 0 to 100. Whatever else the back end puts in stays, and is sent back. */
export interface PayrollRecord extends Partial<Record<NumberKey, number | null>> {
  id?: number
  payroll_id?: number
  recruiter_id?: number
  recruiter_name?: string
  employee_name?: string
  name?: string
  region?: PayrollRegion
  state?: string
  province?: string
  start_date?: string
  end_date?: string
  month?: string
  pay_frequency?: PayFrequency
  pay_date?: string | null
  include_vacation_in_gross?: boolean | number | string | null

  federal_brackets?: TaxBracket[] | null
  provincial_brackets?: TaxBracket[] | null
  state_brackets?: TaxBracket[] | null
  flags?: BasicPersonalAmount | null
  /**
   * The same warning may come here or inside `deductions_json`, so a reader has to look in both
   * places.
   */
  retirement_cap_warning?: RetirementCapWarning | null
  deductions_json?: { retirement_cap_warning?: RetirementCapWarning | null } | null

  payroll_mode?: string
  state_withholding_supported?: boolean
  warnings?: string[]

  on_parental_leave?: boolean
  /**
   * Blockers have four possible places: directly in this preview, in its `visibility`, in
   * `payroll_leave_visibility` and in `payroll_leave_blockers`. An empty list in one says nothing
   * about the others.
   */
  payroll_leave_preview?: PayrollLeaveVisibility & {
    rows?: unknown[]
    warnings?: unknown[]
    visibility?: PayrollLeaveVisibility
  }
  payroll_leave_visibility?: PayrollLeaveVisibility
  payroll_leave_blockers?: PayrollLeaveBlocker[]

  finalized?: boolean
  finalized_at?: string | null
  /**
   * An ID alone does not make a record finalized: `isFinalized` looks only at the two fields
   * above.
   */
  finalized_payroll_id?: number | null
  finalized_id?: number | null
  finalized_payroll?: { id?: number } | null

  /**
   * Each accounting export has its own status, error and journal ID, so one can fail while the
   * other stands.
   */
  xero_export_status?: string | null
  xero_export_error?: string | null
  xero_journal_id?: string | null
  qb_export_status?: string | null
  qb_export_error?: string | null
  qb_journal_id?: string | null
  /**
   * The same ID may also come inside `employee`, and either may be null.
   */
  external_payroll_employee_id?: string | null
  employee?: { external_payroll_employee_id?: string | null } | null

  ai_explanation?: string | null
  debug_shifts?: DebugShift[]
  debug_logs?: string[]
}

/** A number as a record may hold it; 0 for anything else. */
export const amountOf = (value: unknown): number => (Number.isFinite(Number(value)) ? Number(value) : 0)

/** One value for each of the names. */
export const mapFields = <Name extends string, Value>(names: readonly Name[], valueFor: (name: Name) => Value) =>
  Object.fromEntries(names.map((name) => [name, valueFor(name)])) as Record<Name, Value>

/**
 * Either mark is enough. A null or empty `finalized_at` counts as none.
 */
export const isFinalized = ({ finalized, finalized_at }: PayrollRecord) => Boolean(finalized || finalized_at)

/** A preview for a state whose withholding is not calculated: it can be exported, never finalized. */
export const isRawPayrollMode = (record: PayrollRecord | null) =>
  record?.payroll_mode === 'raw' || record?.state_withholding_supported === false

/**
 * Gives the first warning, or the fixed sentence when there is none or it is empty. The array
 * check matters because index 0 of a plain string would be just its first letter.
 */
export const rawModeReason = ({ warnings }: PayrollRecord): string =>
  (Array.isArray(warnings) && warnings[0]) ||
  'U.S. payroll finalize is supported only in AK, FL, NV, SD, TX, WA, WY, TN, NH.'

/**
 * A plain truth test would take the string 'false' for a yes. Only these three values count, so
 * '1' and 'True' mean no, as do null and an absent flag.
 */
export const isVacationInGross = ({ include_vacation_in_gross: flag }: PayrollRecord) =>
  flag === true || flag === 1 || flag === 'true'
