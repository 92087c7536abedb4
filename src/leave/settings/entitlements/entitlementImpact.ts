// What the back end's verdict on each employee means to the manager.
import { toList } from '@/core/toList'
import type { StatusColor } from '@/core/ui/StatusChip'
import type {
  LeaveEntitlementImpactType,
  LeaveEntitlementPreview,
  LeaveEntitlementPreviewRow as Row,
} from '../leaveEntitlementsApi'
import { skipReasonLabel } from '../postings/postingRows'
import { labelledBy } from '../settingsFormats'

/**
 * The Record type demands a label for each impact type, so a new one in the API type fails to
 * compile until it is named here.
 */
const entitlementImpactLabels: Record<LeaveEntitlementImpactType, string> = {
  initialize: 'Needs initialization',
  partial_initialize: 'Partial initialization',
  top_up: 'Top up',
  skip_existing_balance: 'Already initialized',
  conflict_existing_manual_balance: 'Manual balance conflict',
  blocked_by_waiting_period: 'Eligibility pending',
  not_assigned: 'Not assigned',
  would_create_first_accrual: 'Accrual preview',
  no_change: 'No change',
}

export const impactLabel = labelledBy(entitlementImpactLabels, 'No change')

/**
 * Number accepts hours sent as text: '8.00' becomes 8 and passes. Null becomes 0 and undefined
 * becomes NaN, so both fail, as do negative hours.
 */
const isEligible = (row: Row) => !row.skipped && Number(row.proposed_ledger_delta_hours) > 0
/**
 * Either field is enough, so a row with another impact type still counts when its skip reason is
 * 'existing_balance'.
 */
const isInitialized = (row: Row) =>
  row.impact_type === 'skip_existing_balance' || row.skip_reason === 'existing_balance'
const isWaiting = (row: Row) => [row.impact_type, row.skip_reason].includes('blocked_by_waiting_period')

/**
 * Decides the dialog's count, whether anything can be posted and which employee ids are sent. A
 * change to isEligible therefore changes what is applied, not just what is displayed.
 */
export const eligibleEntitlementRows = ({ rows }: LeaveEntitlementPreview) => toList(rows).filter(isEligible)

/** A row may count in more than one. */
export function entitlementImpactCounts({ rows }: LeaveEntitlementPreview) {
  const count = (test: (row: Row) => boolean) => toList(rows).filter(test).length
  return {
    needsInitialization: count(isEligible),
    alreadyInitialized: count(isInitialized),
    eligibilityPending: count(isWaiting),
    manualConflicts: count((row) => row.impact_type === 'conflict_existing_manual_balance'),
    noAction: count((row) => row.impact_type === 'no_change'),
  }
}

const status = (label: string, color: StatusColor, detail: string) => ({ label, color, detail })

/**
 * The first matching case wins, so the order matters. A row blocked by a waiting period reads
 * 'Eligibility pending' even if it proposes 40 hours, because that test stands before the eligible
 * one.
 */
export function entitlementImpactStatus(row: Row) {
  const { impact_type, message, eligibility_date } = row
  if (impact_type === 'blocked_by_waiting_period') {
    // Used only when the row has no message; an empty message counts as none.
    const until = eligibility_date ? `Eligible on ${eligibility_date}` : 'Waiting period is active.'
    return status('Eligibility pending', 'warning', message || until)
  }
  if (isInitialized(row))
    return status('Already initialized', 'default', 'This employee already has a balance row for this leave type.')
  if (isEligible(row))
    return status('Needs initialization', 'success', message || 'Eligible for a ledger-backed balance entry.')
  if (impact_type === 'would_create_first_accrual') {
    const advice = 'Use Accrual preview / manual posting to create accrual ledger entries.'
    return status('Accrual preview only', 'primary', advice)
  }
  // Comes after the more specific cases, so a skipped row with an existing balance reads 'Already
  // initialized' instead of plain 'Skipped'.
  if (row.skipped) return status('Skipped', 'default', skipReasonLabel(row.skip_reason))
  // Left for unskipped rows without positive hours, such as 'no_change' with 0.
  return status('No action needed', 'default', message || 'No ledger-backed balance action is proposed.')
}

/**
 * Colors the second chip, the one for the impact type. The warning types are tested before
 * skipped, so a skipped manual conflict keeps its warning color instead of falling back to the
 * default.
 */
export function impactColor({ impact_type, skipped }: Row): StatusColor {
  if (impact_type === 'blocked_by_waiting_period' || impact_type === 'conflict_existing_manual_balance')
    return 'warning'
  if (skipped) return 'default'
  return impact_type === 'would_create_first_accrual' ? 'primary' : 'success'
}
