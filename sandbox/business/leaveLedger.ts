// The one ledger of leave hours: every balance, projection and impact is summed from it.
import type { LeaveBalance, LeaveBalanceSummary } from '@/leave/shared/leaveBalances'
import type { PlannedLeaveParams } from '@/leave/shared/leaveBalancesApi'
import type { LeaveBalanceImpact, LeaveRequestRow } from '@/leave/shared/leaveRequest'
import { LEAVE_TYPES, type LeaveType, leaveTypeLabel } from '@/leave/shared/leaveTypes'
import type { Backend } from '../core/backend'
import { round, sum } from '../core/lists'
import type { OfTenant } from '../core/store'
import { BLANK_ID } from './companies'
import type { StoredLeave } from './schedule'
import type { StaffMember } from './staff'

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
  created_by: number | null
  created_by_name: string
  created_at: string
}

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

const hoursIn = (entries: StoredLedgerEntry[]) => round(sum(entries, ({ delta_hours }) => delta_hours))

/** The hours of one type that an employee has left. */
export const balanceOf = (backend: Backend, recruiter_id: number, leave_type: string) =>
  hoursIn(entriesOf(backend, recruiter_id).filter((entry) => entry.leave_type === leave_type))

export const YEARLY_HOURS: Record<string, number> = { vacation: 120, sick: 40, personal: 24 }

const CARRYOVER_CAPS: Record<string, number> = { vacation: 80, personal: 10 }

/** The rules of a leave type at a tenant. */
export function leaveRulesOf(_backend: Backend, company_id: number, leave_type: string) {
  const balance_managed = company_id !== BLANK_ID && leave_type in YEARLY_HOURS
  return {
    balance_managed,
    grant_method: balance_managed ? 'annual_front_load' : null,
    workday_hours: 8,
    carryover_enabled: leave_type in CARRYOVER_CAPS,
    /** Null for no cap. */
    carryover_limit_hours: CARRYOVER_CAPS[leave_type] ?? null,
  }
}

type Asked = Owner & Pick<StoredLeave, 'requested_hours' | 'is_paid_leave'> & Partial<StoredLeave>

/** What a request does to the balance; for an approved one, as if its hours had not been taken off yet. */
export function balanceImpactOf(backend: Backend, leave: Asked): LeaveBalanceImpact {
  const { balance_managed } = leaveRulesOf(backend, leave.company_id, leave.leave_type)
  const requested_hours = leave.approved_hours ?? leave.requested_hours
  const current = hoursIn(
    entriesOf(backend, leave.recruiter_id).filter(
      ({ leave_type, leave_id }) => leave_type === leave.leave_type && leave_id !== leave.id,
    ),
  )
  const deduction_hours = balance_managed && leave.is_paid_leave ? requested_hours : 0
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
  if (!leave.is_paid_leave) return { ...figures, policy_action: 'unpaid_no_deduction' }
  if (!balance_managed) return { ...figures, policy_action: 'not_balance_managed' }
  if (!insufficient_hours) return { ...figures, policy_action: 'within_balance' }
  const message = `This request is ${insufficient_hours} hours more than the balance holds.`
  return { ...figures, policy_action: 'insufficient_warn', message }
}

/** An employee's balances and ledger, newest entry first; a planned request's type carries its projection. */
export function balanceSummaryOf(
  backend: Backend,
  { id, company_id }: StaffMember,
  planned: { [Key in keyof PlannedLeaveParams]?: string | number } = {},
): LeaveBalanceSummary {
  function balance(leave_type: LeaveType): LeaveBalance {
    const { balance_managed, ...policy_summary } = leaveRulesOf(backend, company_id, leave_type)
    const hours = balanceOf(backend, id, leave_type)
    const remaining = round(hours - (balance_managed ? Number(planned.requested_hours) || 0 : 0))
    const projection = {
      usable_now_hours: hours,
      available_on_leave_start_hours: hours,
      projected_remaining_hours: remaining,
      shortage_hours: Math.max(0, -remaining),
      eligible_now: true,
      eligible_on_leave_start: true,
    }
    return {
      leave_type,
      label: leaveTypeLabel(leave_type),
      balance_hours: hours,
      current_balance_hours: hours,
      balance_managed,
      days_equivalent: balance_managed ? round(hours / policy_summary.workday_hours) : null,
      next_expected_accrual_hours: null,
      next_expected_accrual_date: null,
      eligibility_date: null,
      eligible_now: true,
      policy_summary: balance_managed ? policy_summary : null,
      future_balance: planned.leave_type === leave_type ? projection : null,
    }
  }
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
  const { company_id: _, file_id, ...row } = leave
  const file = file_id ? backend.store.table('stored_files').get(file_id) : undefined
  const isInForce = leave.status === 'pending' || leave.status === 'approved'
  return {
    ...row,
    attachment: { present: Boolean(file), file_name: file?.name ?? null, content_type: file?.content_type ?? null },
    balance_impact: isInForce ? balanceImpactOf(backend, leave) : null,
  }
}
