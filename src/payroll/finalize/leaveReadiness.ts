/*
 * Gathers what a payroll record says about leave into one flat summary, and words a single blocker
 * for display. The same facts may sit on the record, in its preview or in its visibility part, so
 * each is looked up in a fixed order. Missing parts end as zeros and empty lists, so callers need
 * no checks of their own.
 */
import { leaveName } from '@/leave/shared/leaveTypes'
import { twoDecimals } from '../common/payrollFormat'
import { amountOf, type PayrollLeaveBlocker, type PayrollRecord } from '../common/payrollRecord'
import { leaveBlockerLabel } from './leaveBlockerLabel'

/**
 * The first array wins even when it is empty: `[]` on the record itself hides blockers listed in
 * the preview.
 */
const firstList = <Item>(...lists: (Item[] | undefined)[]): Item[] => lists.find(Array.isArray) ?? []

/** What a record says about the leave in its period, wherever the back end has put it. */
export function summarizePayrollLeaveReadiness(record: PayrollRecord) {
  const preview = record.payroll_leave_preview
  const visibility = record.payroll_leave_visibility ?? preview?.visibility
  const summary = visibility?.summary ?? preview?.summary ?? {}
  const blockers = firstList(
    record.payroll_leave_blockers,
    preview?.finalization_blockers,
    visibility?.finalization_blockers,
  )
  // Two of the hours can come under either of two names; `??` keeps a 0 under the first instead of
  // going on to the second.
  const figures = {
    payrollReadyLeaveCount: amountOf(summary.payroll_ready_leave_count),
    previewOnlyLeaveCount: amountOf(summary.preview_only_leave_count),
    paidLeaveReadyHours: amountOf(summary.paid_leave_ready_hours ?? summary.payroll_ready_paid_leave_hours),
    unpaidLeaveReadyHours: amountOf(summary.unpaid_leave_ready_hours ?? summary.payroll_ready_unpaid_leave_hours),
    previewPaidLeaveHours: amountOf(summary.preview_paid_leave_hours),
    previewUnpaidLeaveHours: amountOf(summary.preview_unpaid_leave_hours),
  }
  // Either sign is enough: a flag without any listed blocker blocks, and so does a listed blocker
  // without the flag.
  const finalizationBlocked = Boolean(summary.finalization_blocked) || blockers.length > 0
  return {
    ...figures,
    blockers,
    finalizationBlocked,
    finalizationBlockReason: finalizationBlocked ? 'Resolve payroll leave blockers before finalizing.' : '',
    hasLeaveData:
      finalizationBlocked || firstList(preview?.rows).length > 0 || Object.values(figures).some((value) => value > 0),
  }
}

export type PayrollLeaveReadiness = ReturnType<typeof summarizePayrollLeaveReadiness>

export const hoursText = (hours: unknown) => `${twoDecimals(hours)}h`

export function blockerLine(blocker: PayrollLeaveBlocker) {
  const { reason_code, computed_hours, paid_flag } = blocker
  // Only null and undefined are left out: 0 hours are still shown, and a `paid_flag` of false
  // reads "unpaid".
  const parts = [
    leaveBlockerLabel(reason_code),
    leaveName(blocker),
    (computed_hours ?? null) !== null && hoursText(computed_hours),
    (paid_flag ?? null) !== null && (paid_flag ? 'paid' : 'unpaid'),
  ]
  return parts.filter(Boolean).join(' · ')
}
