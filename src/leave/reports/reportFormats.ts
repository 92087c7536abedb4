/*
 * Turns raw report values into amounts, status labels with their chip colors, and cell texts. The
 * back end decides the columns, so the functions take unknown values and choose the fallback
 * themselves. Label and color of a status are read from one table, which keeps the two in step.
 */
import { getDisplayCurrency } from '@/core/money/currency'
import { formatMoney } from '@/core/money/formatMoney'
import type { StatusColor } from '@/core/ui/StatusChip'
import { formatReportNumber, toFiniteNumber } from '../shared/leaveNumbers'

/**
 * In US dollars a whole amount shows no cents: 12 gives $12 and 7.5 gives $7.50.
 */
export const formatReportAmount = (value: unknown) =>
  getDisplayCurrency() === 'USD' ? `$${formatReportNumber(value)}` : formatMoney(toFiniteNumber(value))

const STATUSES: Record<string, [label: string, color: StatusColor]> = {
  posted: ['Posted', 'success'],
  partial: ['Partial', 'warning'],
  skipped: ['Skipped', 'warning'],
  failed: ['Failed', 'error'],
  pending: ['Pending', 'warning'],
  approved: ['Approved', 'success'],
  rejected: ['Rejected', 'error'],
  cancelled: ['Cancelled', 'default'],
  no_adjustment_needed: ['No adjustment needed', 'default'],
  skipped_not_balance_managed: ['Skipped: not balance-managed', 'warning'],
  skipped_no_positive_balance: ['Skipped: no positive balance', 'warning'],
}

/**
 * A status without an entry stays readable: "in_review" becomes "in review", with the default
 * color.
 */
export const reportStatusLabel = (status: unknown): string =>
  status ? (STATUSES[String(status)]?.[0] ?? String(status).replaceAll('_', ' ')) : '-'

export const reportStatusColor = (status: unknown): StatusColor => STATUSES[String(status)]?.[1] ?? 'default'

export function reportCellText(value: unknown): string {
  if (typeof value === 'boolean') return value ? 'Yes' : 'No'
  // Zero becomes the non-empty text "0" and is kept; null, undefined and an empty string become a
  // dash.
  return String(value ?? '') || '-'
}
