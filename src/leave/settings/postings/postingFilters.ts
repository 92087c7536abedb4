// The filters of the two postings, the bodies made of them, and the keys under which each is written only once.
import type { AccrualScope } from '../../common/leaveAccrualsApi'
import type { LeaveType } from '../../shared/leaveTypes'
import type { EntitlementApplyMode, EntitlementScope, LeaveEntitlementPreviewRow } from '../leaveEntitlementsApi'
import type { PostingRow, PostingScope } from './postings'

/**
 * A null id sets no limit, and an empty string is a date not chosen. `usePreviewedPosting` fills
 * an empty `as_of_date` with today before it previews or posts, so these initial values can stay
 * empty.
 */
export interface PostingFilters {
  leave_type: LeaveType
  department_id: number | null
  recruiter_id: number | null
  as_of_date: string
}

export interface EntitlementPreviewFilters extends PostingFilters {
  effective_date: string
  action_mode: EntitlementApplyMode
}

export interface AccrualFilters extends PostingFilters {
  period_start: string
  period_end: string
}

const INITIAL: PostingFilters = { leave_type: 'vacation', department_id: null, recruiter_id: null, as_of_date: '' }

export const INITIAL_ENTITLEMENT_FILTERS: EntitlementPreviewFilters = {
  ...INITIAL,
  effective_date: '',
  action_mode: 'initialize_missing_only',
}

export const INITIAL_ACCRUAL_FILTERS: AccrualFilters = { ...INITIAL, period_start: '', period_end: '' }

/**
 * Turns "not chosen" into undefined, which JSON leaves out of a body. Employee 7 without a
 * department gives `recruiter_ids: [7]` and no `department_id`.
 */
const scopeOf = ({ leave_type, recruiter_id, department_id, as_of_date }: PostingFilters): PostingScope => ({
  leave_type,
  recruiter_ids: recruiter_id ? [recruiter_id] : undefined,
  department_id: department_id ?? undefined,
  as_of_date: as_of_date || undefined,
})

export const buildEntitlementPreviewPayload = (filters: EntitlementPreviewFilters): EntitlementScope => ({
  ...scopeOf(filters),
  action_mode: filters.action_mode,
  effective_date: filters.effective_date || undefined,
})

export const buildAccrualPayload = (filters: AccrualFilters): AccrualScope => ({
  ...scopeOf(filters),
  period_start: filters.period_start || undefined,
  period_end: filters.period_end || undefined,
})

/**
 * The placeholders keep department and employee apart in the key: department 5 gives "5,
 * all-employees" and employee 5 gives "all-departments, 5". If empty parts were dropped, both
 * would read the same.
 */
const scopeKeyParts = ({ leave_type, department_id, recruiter_id }: PostingFilters) => [
  leave_type,
  department_id ?? 'all-departments',
  recruiter_id ?? 'all-employees',
]

/**
 * Folds a text of whatever length into one 32-bit number, so a key stays short for many employees.
 * `Math.imul` keeps the product within 32 bits but signed, and `>>> 0` makes it non-negative.
 * Order counts: the same rows in another order give another key.
 */
const digest = (text: string) =>
  [...text].reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16_777_619), 2_166_136_261) >>> 0

/** Also names what is due to whom: next year's allowance, or a new colleague's, is not the grant of before once more. */
export function entitlementApplyKey(filters: EntitlementPreviewFilters, due: readonly LeaveEntitlementPreviewRow[]) {
  const dates = [filters.as_of_date || 'asof-default', filters.effective_date || 'effective-default']
  // Commas part the fields and semicolons the rows. A changed balance or amount changes the
  // digest, so 80 hours due at a balance of 0 and at a balance of 10 have different keys.
  const grants = due.map(({ recruiter_id, period_start, current_balance_hours, proposed_ledger_delta_hours }) =>
    [recruiter_id, period_start, current_balance_hours, proposed_ledger_delta_hours].join(),
  )
  return ['entitlement', ...scopeKeyParts(filters), ...dates, digest(grants.join(';'))].join('-')
}

/** Names who is due, but not their balances: the same people's period is never posted twice. */
export function accrualPostingKey(filters: AccrualFilters, due: readonly PostingRow[]) {
  // The as-of date counts only when no period start is chosen. With a chosen start, posting on
  // another day gives the same key for the same scope, period end and people.
  const dates = [filters.period_start || filters.as_of_date || 'no-start', filters.period_end || 'no-end']
  const people = due.map(({ recruiter_id }) => recruiter_id)
  return ['manual-accrual', ...scopeKeyParts(filters), ...dates, digest(people.join())].join(':')
}
