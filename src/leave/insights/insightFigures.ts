// The figures that the dashboard works out of the report's lists.
import type { LeaveAttention, LeaveReadiness } from '@/analytics/shared/workforce'
import { toList } from '@/core/toList'

export type SummaryField = keyof NonNullable<LeaveReadiness['summary']>

export const summaryFigure = (readiness: LeaveReadiness, field: SummaryField) => readiness.summary?.[field] ?? 0

export const allLeaveHours = (row: Pick<LeaveAttention, 'paid_leave_hours' | 'unpaid_leave_hours'>) =>
  (row.paid_leave_hours ?? 0) + (row.unpaid_leave_hours ?? 0)

/** Counts employees, not leave records. */
export const employeesWithReason = ({ employee_attention }: LeaveReadiness, code: string) =>
  toList(employee_attention).filter((row) => toList(row.attention_reasons ?? row.reason_codes).includes(code)).length

/** What a full bar of the risk section stands for. */
export const riskBase = (readiness: LeaveReadiness) =>
  Math.max(
    1,
    summaryFigure(readiness, 'pending_leave_requests') +
      summaryFigure(readiness, 'preview_only_estimated_leave_requests') +
      summaryFigure(readiness, 'leave_blockers_count') +
      toList(readiness.employee_attention).length,
  )

/** The eight leave types that attention and blocker rows name most often. */
export function leaveTypeDistribution({ employee_attention, blockers }: LeaveReadiness) {
  const types = new Map<string, { type: string; count: number; hours: number }>()
  for (const row of [...toList(employee_attention), ...toList(blockers)]) {
    const type = row.leave_type || 'unknown'
    const { count = 0, hours = 0 } = types.get(type) ?? {}
    types.set(type, { type, count: count + 1, hours: hours + (row.computed_hours ?? 0) })
  }
  return [...types.values()].sort((a, b) => b.count - a.count).slice(0, 8)
}
