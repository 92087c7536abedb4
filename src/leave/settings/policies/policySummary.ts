// A leave type's two policies in a sentence and in six chips.
import type { StatusColor } from '@/core/ui/StatusChip'
import { formatLeaveHours, numberOrNull, toFiniteNumber } from '../../shared/leaveNumbers'
import type { InsufficientBalanceMode, LeaveBalancePolicy } from './balancePolicy'
import type { LeaveEntitlementPolicy } from './entitlementPolicy'

/**
 * Typed by mode, so a new mode does not compile until it has a label. The select in the guardrail
 * group uses the same texts.
 */
export const insufficientBalanceModeLabels: Record<InsufficientBalanceMode, string> = {
  warn: 'Warn manager',
  block: 'Block approval',
  split_to_unpaid: 'Approve available paid hours only',
  allow_negative: 'Allow negative balance',
}

export const DEDUCT_ON_APPROVAL_LABEL = 'On approval'

interface SummaryChip {
  label: string
  color: StatusColor
}

/**
 * An off chip is always in the default colour. Without an `offLabel` the text stays the same and
 * only the colour tells the two states apart.
 */
const chip = (isOn: boolean, color: StatusColor, onLabel: string, offLabel = onLabel): SummaryChip =>
  isOn ? { label: onLabel, color } : { label: offLabel, color: 'default' }

/**
 * An amount of 5 in days gives "5 days"; zero gives the missing text.
 */
function allowanceSummary({ allowance_amount, allowance_unit }: LeaveEntitlementPolicy) {
  const amount = toFiniteNumber(allowance_amount)
  return amount > 0 ? `${amount} ${allowance_unit}` : 'Allowance amount missing'
}

export function carryoverChip({ carryover_enabled, carryover_limit_hours }: LeaveEntitlementPolicy) {
  // An empty cap is null, which `Number.isFinite` rejects just as it does NaN, so both read plain
  // "Carryover on" and no bogus maximum appears.
  const cap = numberOrNull(carryover_limit_hours)
  const label = Number.isFinite(cap) ? `Carryover on: max ${formatLeaveHours(cap)}` : 'Carryover on'
  return chip(carryover_enabled, 'success', label, 'Carryover off')
}

/**
 * Without a paid entitlement the numbers are left out, and the sentence depends on whether the
 * balance is tracked. Otherwise 5 days, an 8-hour workday and no waiting give "5 days/year · 8h
 * standard workday · no waiting period". A workday that comes out as 0 is shown as 8h.
 */
export function leavePolicySummaryLine(entitlement: LeaveEntitlementPolicy, balance: LeaveBalancePolicy) {
  if (!entitlement.paid_entitlement_enabled)
    return balance.balance_managed
      ? 'No company allowance is configured. Balance tracking is still enabled below.'
      : 'Manual leave type. No paid entitlement is configured.'
  const waitingDays = toFiniteNumber(entitlement.waiting_period_days)
  return [
    `${toFiniteNumber(entitlement.allowance_amount)} ${entitlement.allowance_unit}/year`,
    `${toFiniteNumber(entitlement.workday_hours) || 8}h standard workday`,
    waitingDays ? `${waitingDays} day waiting period` : 'no waiting period',
  ].join(' · ')
}

/**
 * Always returns the same six chips in the same order; only labels and colours vary. The card
 * relies on this when it keys them by index.
 */
export function leavePolicySummaryChips(entitlement: LeaveEntitlementPolicy, balance: LeaveBalancePolicy) {
  const isPaid = entitlement.paid_entitlement_enabled
  // Paid with an amount of 0 is not enough for the success colour: the chip stays in the default
  // one and reads "Allowance amount missing".
  const hasAllowance = isPaid && toFiniteNumber(entitlement.allowance_amount) > 0
  const waitingDays = toFiniteNumber(entitlement.waiting_period_days)
  // Only `block` is highlighted. The other modes show their label uncoloured, and a mode without a
  // label falls back to the one for `warn`.
  const shortage = balance.insufficient_balance_mode
  return [
    chip(hasAllowance, 'success', isPaid ? allowanceSummary(entitlement) : 'No paid allowance'),
    chip(balance.balance_managed, 'primary', 'Balance tracking on', 'Balance tracking off'),
    chip(waitingDays !== 0, 'warning', `${waitingDays} day waiting period`, 'No waiting period'),
    chip(entitlement.applies_to_new_hires, 'primary', 'Auto-applies to new hires', 'New hires manual'),
    chip(
      shortage === 'block',
      'warning',
      insufficientBalanceModeLabels[shortage] ?? insufficientBalanceModeLabels.warn,
    ),
    carryoverChip(entitlement),
  ]
}
