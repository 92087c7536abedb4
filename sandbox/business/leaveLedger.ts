// The one ledger of leave hours: every balance, projection and impact is summed from it.
import type { InsufficientBalanceMode } from '@/leave/settings/policies/balancePolicy'
import type { LeaveBalance, LeaveBalanceSummary } from '@/leave/shared/leaveBalances'
import type { PlannedLeaveParams } from '@/leave/shared/leaveBalancesApi'
import type { LeaveBalanceImpact, LeaveRequestRow } from '@/leave/shared/leaveRequest'
import { LEAVE_TYPES, type LeaveType, leaveTypeLabel } from '@/leave/shared/leaveTypes'
import type { Backend } from '../core/backend'
import { round, sum } from '../core/lists'
import { refuse } from '../core/session'
import type { OfTenant } from '../core/store'
import { dayOf, iso, zoneDay } from '../core/zoneDay'
import { eligibilityDateOf, leavePoliciesOf } from './leavePolicies'
import type { StoredLeave } from './schedule'
import type { StaffMember } from './staff'

/**
 * One movement of leave hours. No running total is stored here: a balance is the rounded sum of
 * the deltas, so an opening 120 and a deduction of -24 make 96.
 */
export interface StoredLedgerEntry extends OfTenant {
  recruiter_id: number
  leave_type: string
  /** Positive adds, negative deducts. */
  delta_hours: number
  reason: string
  /** "opening_balance", "manual_adjustment", "leave_approval", "accrual", … */
  source_type: string
  /** The request whose approval or cancellation it records. */
  leave_id: number | null
  /**
   * Null, with an empty name beside it, when the caller names nobody.
   */
  created_by: number | null
  created_by_name: string
  /**
   * The moment the entry counts from, which can lie before it was written. The ledger is sorted by
   * it.
   */
  created_at: string
}

/**
 * Merges the table into the store's own type, so that table('leave_ledger') is known and its rows
 * are typed.
 */
declare module '../core/store' {
  interface Tables {
    leave_ledger: StoredLedgerEntry
  }
}

declare module './schedule' {
  interface StoredLeave {
    withdrawn_at?: string
  }
}

type Owner = Pick<StoredLedgerEntry, 'company_id' | 'recruiter_id' | 'leave_type'>

/**
 * Defaults come first and the caller's fields replace them. The time is settled last, so a
 * created_at passed as undefined still becomes the present.
 */
export const addLedgerEntry = (
  { store, now }: Backend,
  fields: Owner & Pick<StoredLedgerEntry, 'delta_hours' | 'reason' | 'source_type'> & Partial<StoredLedgerEntry>,
) =>
  store.table('leave_ledger').insert({
    leave_id: null,
    created_by: null,
    created_by_name: '',
    ...fields,
    created_at: fields.created_at ?? now().toISO() ?? '',
  })

const entriesOf = ({ store }: Backend, recruiter_id: number) =>
  store.table('leave_ledger').list((entry) => entry.recruiter_id === recruiter_id)

/**
 * Adds first and rounds once, so small rounding errors do not pile up over many entries.
 */
export const hoursIn = (entries: StoredLedgerEntry[]) => round(sum(entries, ({ delta_hours }) => delta_hours))

/** The hours of one type that an employee has left. */
export const balanceOf = (backend: Backend, recruiter_id: number, leave_type: string) =>
  hoursIn(entriesOf(backend, recruiter_id).filter((entry) => entry.leave_type === leave_type))

/** The allowances of the demo tenants. */
export const YEARLY_HOURS: Record<string, number> = { vacation: 120, sick: 40, personal: 24 }

/** What approvals, balances and the carryover need of a leave type's two policies. */
export function leaveRulesOf(backend: Backend, company_id: number, leave_type: string) {
  // A null grant method means that paid entitlement is switched off, whatever method the policy
  // still holds.
  const { balance, entitlement } = leavePoliciesOf(backend, company_id, leave_type)
  return {
    balance_managed: balance.balance_managed,
    insufficient_balance_mode: balance.insufficient_balance_mode,
    grant_method: entitlement.paid_entitlement_enabled ? entitlement.grant_method : null,
    workday_hours: entitlement.workday_hours,
    carryover_enabled: entitlement.carryover_enabled,
    /** Null for no cap. */
    carryover_limit_hours: entitlement.carryover_limit_hours,
  }
}

/** What a shortage rule makes of a paid request that is `short` hours more than the balance holds. */
function shortageOutcome(mode: InsufficientBalanceMode, current: number, short: number): LeaveBalanceImpact {
  const message = `This request is ${short} hours more than the balance holds.`
  if (mode === 'block') return { policy_action: 'insufficient_block', blocking: true, message }
  if (mode === 'allow_negative') return { policy_action: 'allow_negative', message }
  if (mode === 'warn') return { policy_action: 'insufficient_warn', message }
  // The remaining mode splits the request. With a balance of 10 and 24 hours asked, 10 are paid
  // and deducted, 14 are unpaid, and 0 remain. A negative balance pays nothing and stays as it is.
  const paid = Math.max(0, current)
  return {
    policy_action: 'split_to_unpaid',
    deduction_hours: paid,
    projected_balance_hours: round(current - paid),
    paid_hours_suggested: paid,
    unpaid_hours_suggested: short,
    message: `${message} Only ${paid} hours are approved as paid leave.`,
  }
}

/**
 * The id and status are optional, so an impact can be worked out for a request that has not been
 * stored yet.
 */
type Asked = Owner & Pick<StoredLeave, 'start_date' | 'requested_hours' | 'is_paid_leave'> & Partial<StoredLeave>

/** Why paid leave cannot start on a day yet; null when it can. */
function waitingPeriodMessage(backend: Backend, { company_id, recruiter_id, leave_type }: Owner, start_date: string) {
  const member = backend.store.table('staff').get(recruiter_id)
  const eligible = member && eligibilityDateOf(leavePoliciesOf(backend, company_id, leave_type).entitlement, member)
  // ISO dates sort as text, so a plain comparison is enough. Leave may start on the eligibility
  // date itself, and with no member or no such date nothing holds it back.
  return eligible && start_date < eligible ? `The waiting period for this paid leave ends on ${eligible}.` : null
}

/** What a request does to the balance; for an approved one, as if its hours had not been taken off yet. */
export function balanceImpactOf(backend: Backend, leave: Asked): LeaveBalanceImpact {
  const { balance_managed, insufficient_balance_mode } = leaveRulesOf(backend, leave.company_id, leave.leave_type)
  // Once approved, the granted hours count and not those asked for, which differ after a split.
  const requested_hours = leave.approved_hours ?? leave.requested_hours
  // Leaves out the request's own entries, or an approved one would be charged twice: 120 hours
  // less 24 already taken still reads 120 here. Entries without a request carry null, which never
  // equals a missing id, so they stay in.
  const current = hoursIn(
    entriesOf(backend, leave.recruiter_id).filter(
      ({ leave_type, leave_id }) => leave_type === leave.leave_type && leave_id !== leave.id,
    ),
  )
  const deduction_hours = balance_managed && leave.is_paid_leave ? requested_hours : 0
  // A balance below zero counts as empty and does not enlarge the shortage: at -8, a request for
  // 16 hours is 16 short, not 24.
  const insufficient_hours = round(Math.max(0, deduction_hours - Math.max(0, current)))
  const figures = {
    balance_managed,
    blocking: false,
    warning: insufficient_hours > 0,
    current_balance_hours: current,
    requested_hours,
    deduction_hours,
    projected_balance_hours: round(current - deduction_hours),
    insufficient_hours,
  }
  // The first matching case decides, so the order matters: unpaid leave and unmanaged types return
  // before the waiting period or the balance can block them.
  if (!leave.is_paid_leave) return { ...figures, policy_action: 'unpaid_no_deduction' }
  if (!balance_managed) return { ...figures, policy_action: 'not_balance_managed' }
  // Skipped for approved leave, so a request already granted is not reported as blocked
  // afterwards.
  const waiting = leave.status !== 'approved' && waitingPeriodMessage(backend, leave, leave.start_date)
  if (waiting) return { ...figures, policy_action: 'block', blocking: true, message: waiting }
  if (!insufficient_hours) return { ...figures, policy_action: 'within_balance' }
  // The outcome is spread over the figures on purpose: a split replaces the deduction and the
  // projected balance with its smaller ones, and a block overrides `blocking`.
  return { ...figures, ...shortageOutcome(insufficient_balance_mode, current, insufficient_hours) }
}

/** December's leave that is entered, or cancelled, in January counts before the year closed. */
export const takenAt = ({ now }: Backend, { start_date }: StoredLeave, { timezone }: StaffMember) =>
  iso(Math.min(now().toMillis(), zoneDay(start_date, timezone).at('12:00')))

/** Approves a request as far as its balance policy allows, and takes its hours off the balance. */
export function approveLeave(backend: Backend, leave: StoredLeave, reviewer: StaffMember): LeaveBalanceImpact {
  // Worked out while the request still has its old status, so that the waiting period is checked.
  // A refusal ends the call before either table changes.
  const impact = balanceImpactOf(backend, leave)
  if (impact.blocking) refuse(409, impact.message ?? 'The balance does not hold these hours.')
  // Only a split suggests paid hours; then just that part is approved, for instance 10 of 24. In
  // the other cases the full request is.
  backend.store.table('leave_requests').update(leave.id, {
    status: 'approved',
    approved_hours: impact.paid_hours_suggested ?? impact.requested_hours,
    payroll_ready: true,
    reviewer_name: reviewer.full_name,
    reviewed_at: backend.now().toISO(),
  })
  // Nothing is written for a deduction of zero, as with unpaid leave, unmanaged types or a split
  // that finds no hours left. The entry carries the request's id, which balanceImpactOf needs to
  // leave it out again.
  if (impact.deduction_hours)
    addLedgerEntry(backend, {
      company_id: leave.company_id,
      recruiter_id: leave.recruiter_id,
      leave_type: leave.leave_type,
      leave_id: leave.id,
      delta_hours: -impact.deduction_hours,
      reason: `Time off on ${leave.start_date}`,
      source_type: 'leave_approval',
      created_by: reviewer.id,
      created_by_name: reviewer.full_name,
      created_at: takenAt(backend, leave, reviewer),
    })
  return impact
}

/** An employee's balances and ledger, newest entry first; a planned request's type carries its projection. */
export function balanceSummaryOf(
  backend: Backend,
  member: StaffMember,
  planned: { [Key in keyof PlannedLeaveParams]?: string | number } = {},
): LeaveBalanceSummary {
  const { id, company_id, timezone } = member
  // The employee's own date, which may differ from the server's around midnight.
  const today = dayOf(backend.now().toMillis(), timezone).date

  function balance(leave_type: LeaveType): LeaveBalance {
    const { balance_managed, ...policy_summary } = leaveRulesOf(backend, company_id, leave_type)
    const hours = balanceOf(backend, id, leave_type)
    const eligibility_date = eligibilityDateOf(leavePoliciesOf(backend, company_id, leave_type).entitlement, member)
    // Without an eligibility date the empty text sorts before every date, so the employee is
    // eligible at once.
    const isEligibleOn = (date: string) => (eligibility_date ?? '') <= date
    const eligibility = { eligibility_date, eligible_now: isEligibleOn(today) }
    // Missing or unreadable hours count as zero, and types without a managed balance are not
    // reduced.
    const remaining = round(hours - (balance_managed ? Number(planned.requested_hours) || 0 : 0))
    const start = String(planned.leave_start_date ?? today)
    const waiting = balance_managed
      ? waitingPeriodMessage(backend, { company_id, recruiter_id: id, leave_type }, start)
      : null
    // Worked out for each type, but handed over only for the planned one. With 40 hours left and
    // 48 planned, -8 remain and the shortage is 8.
    const projection = {
      usable_now_hours: hours,
      available_on_leave_start_hours: hours,
      projected_remaining_hours: remaining,
      shortage_hours: Math.max(0, -remaining),
      ...eligibility,
      eligible_on_leave_start: isEligibleOn(start),
      waiting_period_blocking: Boolean(waiting),
      waiting_period_message: waiting,
    }
    // Types without a managed balance still show their summed hours, but no days and no policy.
    // 120 hours at an 8-hour workday are 15 days.
    return {
      leave_type,
      label: leaveTypeLabel(leave_type),
      balance_hours: hours,
      current_balance_hours: hours,
      balance_managed,
      days_equivalent: balance_managed ? round(hours / policy_summary.workday_hours) : null,
      next_expected_accrual_hours: null,
      next_expected_accrual_date: null,
      ...eligibility,
      policy_summary: balance_managed ? policy_summary : null,
      future_balance: planned.leave_type === leave_type ? projection : null,
    }
  }
  // Each known leave type gets a balance, even one without entries. Ledger entries of the same
  // moment are ordered by id, so the one added later stands first.
  return {
    company_id,
    recruiter_id: id,
    payroll_truth: false,
    source: 'manual_ledger',
    balances: LEAVE_TYPES.map(balance),
    ledger: entriesOf(backend, id)
      .map((entry) => ({ ...entry, label: leaveTypeLabel(entry.leave_type) }))
      .sort((a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id),
  }
}

/** A request as employee and manager read it: with its document and, while it is in force, its impact. */
export function leaveRequestView(backend: Backend, leave: StoredLeave): LeaveRequestRow {
  // Keeps the company and the raw file id out of the answer; the attachment below stands in for
  // the latter, and reads as absent if the file cannot be found.
  const { company_id: _, file_id, ...row } = leave
  const file = file_id ? backend.store.table('stored_files').get(file_id) : undefined
  // Rejected and withdrawn requests get a null impact, since they take nothing from the balance.
  const isInForce = leave.status === 'pending' || leave.status === 'approved'
  return {
    ...row,
    attachment: { present: Boolean(file), file_name: file?.name ?? null, content_type: file?.content_type ?? null },
    balance_impact: isInForce ? balanceImpactOf(backend, leave) : null,
  }
}
