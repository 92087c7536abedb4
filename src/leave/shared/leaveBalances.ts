// One employee's leave balances with their ledger, and the caption and tone of a balance card.
import { toList } from '@/core/toList'
import { positiveNumberOrZero, toFiniteNumber } from './leaveNumbers'
import { LEAVE_TYPES, type LeaveType, leaveTypeLabel, readLeaveTypeCode } from './leaveTypes'

/** The back end's projection for a planned request. */
interface FutureLeaveBalance {
  usable_now_hours?: number | null
  expected_before_leave_start_hours?: number | null
  /** The older name of the field above; read both through `expectedAccrualBeforeLeave`. */
  expected_accrual_before_leave_start?: number | null
  next_expected_accrual_date?: string | null
  available_on_leave_start_hours?: number | null
  projected_remaining_hours?: number | null
  shortage_hours?: number | null
  eligible_now?: boolean
  eligible_on_leave_start?: boolean
  eligibility_date?: string | null
  waiting_period_blocking?: boolean
  waiting_period_message?: string | null
}

export interface LeaveBalance {
  leave_type: LeaveType
  label: string
  /** What remains. */
  balance_hours: number
  /**
   * Equals `balance_hours` when the row does not state it.
   */
  current_balance_hours: number
  /** Tracked for checks and deductions at approval. */
  balance_managed: boolean
  /**
   * Passed on as sent, never worked out here; null means that it was not stated, while 0 is kept.
   */
  days_equivalent: number | null
  next_expected_accrual_hours: number | null
  next_expected_accrual_date: string | null
  eligibility_date: string | null
  /**
   * True unless the row says false, so a type without a row counts as eligible.
   */
  eligible_now: boolean
  policy_summary: { grant_method?: string | null; workday_hours?: number | null } | null
  future_balance: FutureLeaveBalance | null
}

export interface LeaveLedgerEntry {
  id: number | undefined
  /**
   * A code as `readLeaveTypeCode` gives it, typed wider than `LeaveType`; entries whose code is
   * empty or `unpaid` are left out of a summary.
   */
  leave_type: string
  label: string
  /** Positive adds, negative deducts. */
  delta_hours: number
  reason: string
  source_type: string
  created_by_name: string
  created_at: string | null
}

export interface LeaveBalanceSummary {
  company_id: number | null
  recruiter_id: number | null
  payroll_truth: boolean
  source: string
  /** One for each of `LEAVE_TYPES`, in that order. */
  balances: LeaveBalance[]
  ledger: LeaveLedgerEntry[]
}

/**
 * A balance as it arrives: any field may be missing, and the type is still raw text that has to be
 * read before it can match one of `LEAVE_TYPES`.
 */
type BalanceRow = Partial<Omit<LeaveBalance, 'leave_type'>> & { leave_type?: string | null }

/** An answer holds the summary itself, or holds it under `balances`. */
export interface LeaveBalancesAnswer extends Partial<Omit<LeaveBalanceSummary, 'balances' | 'ledger'>> {
  /**
   * The type allows nesting to any depth, but `normalizeLeaveBalances` unwraps one level only.
   */
  balances?: BalanceRow[] | LeaveBalancesAnswer | null
  ledger?: Partial<LeaveLedgerEntry>[] | null
}

/**
 * The spread has to come first, so that the defaults below it replace what was sent. Numbers and
 * flags fall back with `??`, which keeps 0 and false; dates use `||`, so an empty text becomes
 * null as well.
 */
const readBalance = (type: LeaveType, row: BalanceRow = {}): LeaveBalance => ({
  ...row,
  leave_type: type,
  label: leaveTypeLabel(type),
  balance_hours: toFiniteNumber(row.balance_hours),
  current_balance_hours: toFiniteNumber(row.current_balance_hours ?? row.balance_hours),
  balance_managed: Boolean(row.balance_managed),
  days_equivalent: row.days_equivalent ?? null,
  next_expected_accrual_hours: row.next_expected_accrual_hours ?? null,
  next_expected_accrual_date: row.next_expected_accrual_date || null,
  eligibility_date: row.eligibility_date || null,
  eligible_now: row.eligible_now ?? true,
  policy_summary: row.policy_summary || null,
  future_balance: row.future_balance || null,
})

/**
 * Code and label are both read from the raw type, so they belong together however it was spelled.
 */
const readLedgerEntry = (row: Partial<LeaveLedgerEntry>): LeaveLedgerEntry => ({
  id: row.id,
  leave_type: readLeaveTypeCode(row.leave_type),
  label: leaveTypeLabel(row.leave_type),
  delta_hours: toFiniteNumber(row.delta_hours),
  reason: row.reason || '',
  source_type: row.source_type || 'manual_adjustment',
  created_by_name: row.created_by_name || '',
  created_at: row.created_at || null,
})

/**
 * Takes null or nothing too: the result then has a zero balance for each leave type and an empty
 * ledger.
 */
export function normalizeLeaveBalances(answer?: LeaveBalancesAnswer | null): LeaveBalanceSummary {
  const inner = answer?.balances
  // An array under `balances` means that the answer is itself the summary; an object there is the
  // summary, and the outer fields are ignored.
  const summary: LeaveBalancesAnswer = inner && !Array.isArray(inner) ? inner : (answer ?? {})
  const rows = Array.isArray(summary.balances) ? summary.balances : []
  // Keyed by the code that was read, so ' Vacation ' is found as vacation. Of two rows with the
  // same code the later one wins, and a row whose code is not in `LEAVE_TYPES` is never looked up.
  const rowsByType = new Map(rows.map((row) => [readLeaveTypeCode(row.leave_type), row]))
  return {
    company_id: summary.company_id ?? null,
    recruiter_id: summary.recruiter_id ?? null,
    payroll_truth: Boolean(summary.payroll_truth),
    source: summary.source || 'manual_ledger',
    balances: LEAVE_TYPES.map((type) => readBalance(type, rowsByType.get(type))),
    ledger: toList(summary.ledger)
      .map(readLedgerEntry)
      .filter(({ leave_type }) => leave_type && leave_type !== 'unpaid'),
  }
}

/**
 * Null means that neither name was sent. An expected accrual of 0 is an answer and stops the
 * fallback.
 */
export const expectedAccrualBeforeLeave = (future?: FutureLeaveBalance | null): number | null =>
  future?.expected_before_leave_start_hours ?? future?.expected_accrual_before_leave_start ?? null

/**
 * A missing, unreadable, zero or negative workday turns into 0 first, and 0 then gives way to 8
 * hours, so a caller may divide by the result.
 */
export const workdayHours = (balance?: LeaveBalance) =>
  positiveNumberOrZero(balance?.policy_summary?.workday_hours) || 8

/**
 * An annual_front_load grant with 7.5 hours, balance-managed, reads 'annual front load · 7.5h
 * standard workday · balance-managed'.
 */
export function balancePolicyCaption({ policy_summary: policy, balance_managed }: Partial<LeaveBalance>): string {
  const facts = [
    policy?.grant_method?.replaceAll('_', ' '),
    policy?.workday_hours && `${policy.workday_hours}h standard workday`,
    balance_managed && 'balance-managed',
  ]
  // Drops each fact that is missing, false or 0, so no separator is left dangling; with none left,
  // the fallback words are used.
  return facts.filter(Boolean).join(' · ') || 'Manual or not balance-managed'
}

export function balanceStatusTone(balance: Partial<LeaveBalance>): 'success' | 'warning' | 'default' {
  // Has to come first: an unmanaged balance often has 0 hours, which would otherwise count as a
  // warning.
  if (!balance.balance_managed) return 'default'
  return balance.eligible_now === false || (balance.balance_hours ?? 0) <= 0 ? 'warning' : 'success'
}
