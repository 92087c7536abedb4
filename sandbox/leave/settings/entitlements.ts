// Granting a saved allowance: one calculation behind the preview and the apply.
import { daysBetween } from '@/core/dates/formatDate'
import { toList } from '@/core/toList'
import type {
  EntitlementApply,
  LeaveEntitlementApplyResult,
  LeaveEntitlementImpactType,
  LeaveEntitlementPreview,
} from '@/leave/settings/leaveEntitlementsApi'
import { accruesOverTime } from '@/leave/settings/policies/entitlementPolicy'
import { LEAVE_TYPES } from '@/leave/shared/leaveTypes'
import { addLedgerEntry, hoursIn } from '../../business/leaveLedger'
import { type EntitlementPolicy, eligibilityDateOf, leavePoliciesOf, policyStartOf } from '../../business/leavePolicies'
import type { StaffMember } from '../../business/staff'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { round, sum, within } from '../../core/lists'
import { refuse } from '../../core/session'
import { dayOf, iso, zoneDay } from '../../core/zoneDay'
import {
  type Account,
  accountRow,
  accountsIn,
  calendarDay,
  confirmedKey,
  leaveTypeOf,
  optionalDate,
  type Period,
  periodUntil,
} from './postingScope'

/**
 * Remembers the summary of each apply under its key, so that a repeated request can be answered
 * without posting again.
 */
declare module '../../core/store' {
  interface Tables {
    leave_entitlement_applies: OfTenant & LeaveEntitlementApplyResult & { idempotency_key: string }
  }
}

type Request = StaffRequest<EntitlementApply>

/**
 * Ledger sources that count as a grant when topping up. Entries from other sources, such as leave
 * taken, do not change how much of the allowance is still to be given.
 */
const GRANT_SOURCES = ['opening_balance', 'annual_front_load']

/**
 * An anniversary year without a hire date falls back to the calendar year, as does any other
 * basis.
 */
function yearStartOf(policy: EntitlementPolicy, hireDate: string) {
  if (policy.policy_year_basis === 'company_policy_year')
    return { month: policy.policy_year_start_month, day: policy.policy_year_start_day }
  return policy.policy_year_basis === 'anniversary_year' && hireDate ? calendarDay(hireDate) : { month: 1, day: 1 }
}

/**
 * Finds the policy year that contains the given day. With a start of 1 April and a day of 10
 * February 2024, the start in 2024 is still ahead, so the year runs from 2023-04-01 to 2024-03-31.
 * An anniversary on 29 February starts on the 28th in a common year.
 */
function policyYearOf(policy: EntitlementPolicy, hireDate: string, asOf: string): Period {
  const { month, day } = yearStartOf(policy, hireDate)
  // Counted from January, so that a day which the month lacks becomes its last.
  const startIn = (year: number) =>
    calendarDay(`${year}-01-01`)
      .set({ day })
      .plus({ months: month - 1 })
  const date = calendarDay(asOf)
  const year = startIn(date.year) <= date ? date.year : date.year - 1
  return periodUntil(startIn(year), startIn(year + 1))
}

/** The share of a policy year's allowance for somebody who starts on this day. */
function shareOf(policy: EntitlementPolicy, start: string, { period_start, period_end }: Period) {
  // Dates are compared as ISO text, which sorts like the calendar. Whoever started on or before
  // the first day gets the whole allowance, whatever the proration method.
  if (start <= period_start) return 1
  // A start after the period earns nothing in it. Under start_next_cycle the same holds for a
  // start within the period.
  if (start > period_end || policy.proration_method === 'start_next_cycle') return 0
  if (policy.proration_method === 'full_period') return 1
  // All or nothing by the day of the month: with a cutoff of 15, a start on the 15th gives 1 and
  // on the 16th gives 0. Without a cutoff, 31 lets every day through.
  if (policy.proration_method === 'cutoff_day')
    return Number(calendarDay(start).day <= (policy.proration_cutoff_day ?? 31))
  // Both ends count as days, hence the added ones. In a calendar year of 365 days, a start on 1
  // July leaves 184 days, a share of 184/365.
  return (daysBetween(start, period_end) + 1) / (daysBetween(period_start, period_end) + 1)
}

/**
 * Leaving out the hours means that nothing is proposed. A skip reason is what marks the row as
 * skipped, so a verdict with only a message is not.
 */
interface Verdict {
  impact_type: LeaveEntitlementImpactType
  hours?: number
  skip_reason?: string
  message?: string
}

/** An opening balance is given once; a front-load once in each policy year. */
function topUp(policy: EntitlementPolicy, { entries }: Account, due: number, period: Period): Verdict {
  // A manual adjustment with no grant beside it stops the top-up, since the ledger does not show
  // how much of the allowance it stands for. Once there is a grant, manual entries are ignored
  // here.
  const grants = entries.filter(({ source_type }) => GRANT_SOURCES.includes(source_type))
  if (!grants.length && entries.some(({ source_type }) => source_type === 'manual_adjustment'))
    return { impact_type: 'conflict_existing_manual_balance', skip_reason: 'manual_balance' }
  // Under the opening balance method all earlier grants count, whatever their year. Otherwise a
  // grant counts by its period start, or by the date part of its creation when it names no period.
  const counted = grants.filter(
    ({ period_start, created_at }) =>
      policy.grant_method === 'opening_balance' ||
      within(period_start ?? created_at.slice(0, 10), period.period_start, period.period_end),
  )
  // With 120 hours due and 80 granted, 40 are added. When more was granted than is due the result
  // is negative and becomes no change, so a top-up never takes hours away.
  const hours = round(due - hoursIn(counted))
  if (hours <= 0) return { impact_type: 'no_change', message: 'The allowance has been granted in full.' }
  return { impact_type: 'top_up', hours, message: 'Adds what has not been granted yet.' }
}

/**
 * Works out one employee's row for the preview, the apply and the new hire alike. It only
 * calculates; posting is left to grant.
 */
function entitlementRow(policy: EntitlementPolicy, account: Account, asOf: string, topsUp: boolean) {
  const { member, entries, hours } = account
  const period = policyYearOf(policy, member.hire_date, asOf)
  const due = round(policy.allowance_hours * shareOf(policy, policyStartOf(policy, member), period))
  const eligibility_date = eligibilityDateOf(policy, member)
  // A missing eligibility date becomes empty text, which sorts before every date and so means
  // eligible at once.
  const eligible_now = (eligibility_date ?? '') <= asOf

  // The first matching rule decides, so the order matters: a policy that is switched off or empty
  // comes before the waiting period, and the ledger is looked at only when hours are due.
  function verdict(): Verdict {
    if (!policy.paid_entitlement_enabled) return { impact_type: 'not_assigned', skip_reason: 'entitlement_disabled' }
    if (!policy.allowance_hours) return { impact_type: 'no_change', skip_reason: 'allowance_zero' }
    if (!eligible_now) return { impact_type: 'blocked_by_waiting_period', skip_reason: 'blocked_by_waiting_period' }
    if (accruesOverTime(policy.grant_method)) return { impact_type: 'would_create_first_accrual' }
    if (!due) return { impact_type: 'no_change', skip_reason: 'no_current_period_entitlement' }
    // Someone with any ledger entry is topped up only if the request asks for it; otherwise the
    // existing balance is left alone.
    if (entries.length && topsUp) return topUp(policy, account, due, period)
    if (entries.length) return { impact_type: 'skip_existing_balance', skip_reason: 'existing_balance' }
    if (due === policy.allowance_hours) return { impact_type: 'initialize', hours: due }
    return { impact_type: 'partial_initialize', hours: due, message: 'Prorated for the rest of the policy year.' }
  }

  // The hours are taken out of the verdict because the row carries them under another name, with 0
  // when the verdict gave none.
  const { hours: proposed = 0, ...outcome } = verdict()
  return {
    ...accountRow(account, policy.leave_type),
    ...period,
    ...outcome,
    hire_date: member.hire_date,
    eligibility_date,
    eligible_now,
    allowance_hours: policy.allowance_hours,
    grant_period_allowance_hours: due === policy.allowance_hours ? undefined : due,
    proposed_ledger_delta_hours: proposed,
    projected_balance_hours: round(hours + proposed),
    skipped: Boolean(outcome.skip_reason),
  }
}

/**
 * Recalculates everything from the ledger and the saved policy, so the apply never relies on hours
 * sent by the client. Rows without positive hours stay in the list but cannot be posted.
 */
function evaluate(backend: Backend, request: Request) {
  const { body, company, today } = request
  const policy = leavePoliciesOf(backend, company.id, leaveTypeOf(body)).entitlement
  const asOf = optionalDate(body.as_of_date) ?? today
  const topsUp = body.action_mode === 'apply_selected_only'
  const rows = accountsIn(request).map((account) => entitlementRow(policy, account, asOf, topsUp))
  return { policy, rows, postable: rows.filter((row) => row.proposed_ledger_delta_hours > 0) }
}

type Row = ReturnType<typeof entitlementRow>

const totalOf = (rows: Row[]) => round(sum(rows, (row) => row.proposed_ledger_delta_hours))

/**
 * Writes nothing. The skipped count takes in every row that is not postable, including those that
 * carry no skip reason.
 */
function previewEntitlements(backend: Backend, request: Request): LeaveEntitlementPreview {
  const { policy, rows, postable } = evaluate(backend, request)
  const summary = {
    employees_postable: postable.length,
    employees_skipped: rows.length - postable.length,
    total_proposed_ledger_delta_hours: totalOf(postable),
  }
  return { policy, rows, summary }
}

/**
 * Writes one ledger entry. Its source is the grant method, which is how topUp recognises it later.
 * An effective date in the past also sets the creation time, at noon in the zone of the person
 * posting; today or a future date appears only in the reason.
 */
function grant(backend: Backend, policy: EntitlementPolicy, row: Row, by: StaffMember, effective: string) {
  const { recruiter_id, leave_type, period_start, period_end, proposed_ledger_delta_hours } = row
  const today = dayOf(backend.now().toMillis(), by.timezone).date
  addLedgerEntry(backend, {
    company_id: by.company_id,
    recruiter_id,
    leave_type,
    period_start,
    period_end,
    delta_hours: proposed_ledger_delta_hours,
    reason: `Allowance for ${period_start} to ${period_end}, effective ${effective}`,
    source_type: policy.grant_method,
    created_by: by.id,
    created_by_name: by.full_name,
    ...(effective < today && { created_at: iso(zoneDay(effective, by.timezone).at('12:00')) }),
  })
}

/** Gives somebody on their first day what the policies have for new hires. */
export function grantToNewHire(backend: Backend, member: StaffMember, by: StaffMember) {
  for (const leave_type of LEAVE_TYPES) {
    const policy = leavePoliciesOf(backend, member.company_id, leave_type).entitlement
    // A new hire is calculated from an empty ledger as of the hire date, so neither a top-up nor
    // an existing balance comes into play.
    const row = entitlementRow(policy, { member, entries: [], hours: 0 }, member.hire_date, false)
    if (policy.applies_to_new_hires && row.proposed_ledger_delta_hours > 0)
      grant(backend, policy, row, by, member.hire_date)
  }
}

function applyEntitlements(backend: Backend, request: Request): LeaveEntitlementApplyResult {
  const { body, me, today } = request
  const idempotency_key = confirmedKey(body)
  // The key is looked up before anything is calculated. A repeat gets the stored summary even if
  // balances or the policy have changed since.
  const [earlier] = request.rows('leave_entitlement_applies', (apply) => apply.idempotency_key === idempotency_key)
  if (earlier) return { idempotent_replay: true, summary: earlier.summary }

  const { policy, postable } = evaluate(backend, request)
  if (accruesOverTime(policy.grant_method)) refuse(400, 'A policy that accrues over time is preview-only here.')
  const effective = optionalDate(body.effective_date) ?? today
  // Selected employees whose row is not postable drop out without an error, and the summary counts
  // only those who were posted.
  const selected = postable.filter(({ recruiter_id }) => toList(body.selected_recruiter_ids).includes(recruiter_id))
  for (const row of selected) grant(backend, policy, row, me, effective)
  const summary = { total_posted_hours: totalOf(selected), employees_posted: selected.length }
  // Stored even when nobody was posted, so the same key then keeps answering with zero hours.
  request.add('leave_entitlement_applies', { idempotency_key, summary })
  return { idempotent_replay: false, summary }
}

export function entitlementRoutes(hr: StaffRoutes, backend: Backend) {
  hr.post('/manager/leave-entitlements/preview', (request: Request) => previewEntitlements(backend, request))
  hr.post('/manager/leave-entitlements/apply', (request: Request) => applyEntitlements(backend, request))
}
