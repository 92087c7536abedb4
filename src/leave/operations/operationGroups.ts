// The report's rows as groups of work: one for each kind of work, employee and leave record.
import type { LeaveOperationRow } from '@/analytics/shared/leaveOperationRow'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { countOf } from '@/core/format'
import { toList } from '@/core/toList'

interface GroupAttributes {
  type: string
  label: string
  tone: string
  /** The page that its action opens: "leave", "payroll" or "availability". */
  target: string
  /** The smaller, the more urgent. */
  priority: number
}

export interface LeaveOperationGroup extends GroupAttributes {
  key: string
  employeeName: string
  representative: LeaveOperationRow
  rows: LeaveOperationRow[]
  count: number
  /** The availability slots that its rows stand for. */
  unitCount: number
  dateLabels: string[]
  leaveIds: number[]
}

const NO_DATE = 'Date not set'

export function leaveRowDateLabel({ date_range, start_date, date, end_date }: LeaveOperationRow): string {
  const start = start_date || date
  if (date_range) return date_range
  return start && end_date && start !== end_date ? `${start} to ${end_date}` : start || end_date || NO_DATE
}

export function operationGroupDateLabel({ dateLabels: [first = NO_DATE, ...others] }: LeaveOperationGroup): string {
  return others.length ? `${first} + ${others.length} more` : first
}

const slotsOf = (row: LeaveOperationRow) =>
  Number(row.availability_count || row.availability_slots_count || row.slot_count || row.open_slot_count || 1)

function groupKey(type: string, row: LeaveOperationRow, index: number): string {
  const employee =
    row.employee_id || row.recruiter_id || row.client_id || row.employee_name || row.employee || row.client_name
  const leave = row.leave_id || row.request_id || row.linked_leave_id
  const date = row.start_date || row.date || row.end_date
  const reason = row.reason_code || row.error_code || row.status
  const prefix = `${type}|${employee || 'unknown'}|`
  if (['availability_open', 'blocked_availability', 'booking_conflict'].includes(type))
    return prefix + (leave || date || '')
  if (['pending_leave', 'estimated_review', 'ready_for_payroll'].includes(type))
    return prefix + (leave || date || index)
  return prefix + (leave || reason || date || index)
}

/** A row's own attributes win over the defaults. The most urgent group comes first. */
export function groupLeaveOperationItems(
  rows: LeaveOperationRow[] | undefined,
  defaults: Partial<GroupAttributes> = {},
): LeaveOperationGroup[] {
  const groups = new Map<string, LeaveOperationGroup>()
  for (const [index, row] of toList(rows).entries()) {
    const type = row.type || defaults.type || 'operation'
    const key = groupKey(type, row, index)
    const group = groups.get(key) ?? {
      key,
      type,
      label: row.label || defaults.label || 'Operation item',
      tone: row.tone || defaults.tone || 'default',
      target: row.target || defaults.target || 'leave',
      priority: Number(row.priority || defaults.priority || 99),
      employeeName: row.employee_name || row.employee || row.client_name || row.recruiter_name || 'Unknown',
      representative: row,
      rows: [],
      count: 0,
      unitCount: 0,
      dateLabels: [],
      leaveIds: [],
    }
    groups.set(key, group)
    group.rows.push(row)
    group.count += 1
    group.unitCount += slotsOf(row)
    const dateLabel = leaveRowDateLabel(row)
    if (!group.dateLabels.includes(dateLabel)) group.dateLabels.push(dateLabel)
    if (row.leave_id && !group.leaveIds.includes(row.leave_id)) group.leaveIds.push(row.leave_id)
  }
  return [...groups.values()].sort((a, b) => a.priority - b.priority || a.employeeName.localeCompare(b.employeeName))
}

export function describeLeaveOperationGroup(group: LeaveOperationGroup): string {
  const { count, unitCount, leaveIds, representative } = group
  const leave = leaveIds.length ? countOf(leaveIds.length, 'approved leave record') : 'approved leave'
  const sentences: Record<string, string> = {
    availability_open: `${leave} with ${countOf(unitCount, 'open availability slot')}.`,
    blocked_availability: `${countOf(unitCount, 'blocked availability row')} kept for audit.`,
    booking_conflict: `${countOf(count, 'booked appointment conflict')} must be resolved before approval.`,
    payroll_blocker: `${countOf(count, 'payroll blocker')} before payroll close.`,
    pending_leave: `${countOf(count, 'pending leave request')} needs manager decision.`,
    estimated_review: `${countOf(count, 'estimated record')} needs confirmation.`,
    ready_for_payroll: `${countOf(count, 'ready-for-payroll record')} in this range.`,
  }
  return (
    sentences[group.type] || representative.message || representative.leave_message || 'Review this operation item.'
  )
}

/** The most urgent first. */
const ATTENTION_LISTS = [
  ['booking_conflicts', 'booking_conflict', 'Booked appointment conflict', 'danger', 'leave'],
  ['blockers', 'payroll_blocker', 'Payroll blocker', 'danger', 'payroll'],
  ['pending_leave', 'pending_leave', 'Pending leave', 'warning', 'leave'],
  ['availability_still_open', 'availability_open', 'Availability still open', 'warning', 'availability'],
  ['blocked_availability', 'blocked_availability', 'Blocked availability', 'warning', 'availability'],
] as const

const startOf = (row: LeaveOperationRow) => row.start_date || row.date || ''

export const attentionQueueRows = (readiness: LeaveReadiness): LeaveOperationRow[] =>
  ATTENTION_LISTS.flatMap(([list, type, label, tone, target], rank) =>
    toList<LeaveOperationRow>(readiness[list])
      .map((row) => ({ ...row, type, label, tone, target, priority: rank + 1 }))
      .sort((a, b) => startOf(a).localeCompare(startOf(b))),
  )
