// The report's rows as groups of work: one for each kind of work, employee and leave record.
import type { LeaveOperationRow } from '@/analytics/shared/leaveOperationRow'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { compareNames } from '@/core/i18n/compareNames'
import { toList } from '@/core/toList'

/**
 * What a group shows and how it is ranked. Each value comes from the group's first row, else from
 * the caller's defaults, else from a fixed fallback in groupOf.
 */
interface GroupAttributes {
  type: string
  label: string
  tone: string
  /** The page that its action opens: "leave", "payroll" or "availability". */
  target: string
  /** The smaller, the more urgent. */
  priority: number
}

/**
 * The representative is the first row that was met, so the order of the input decides which row
 * speaks for the group.
 */
export interface LeaveOperationGroup extends GroupAttributes {
  key: string
  employeeName: string
  representative: LeaveOperationRow
  rows: LeaveOperationRow[]
  /** The availability slots that its rows stand for. */
  slots: number
}

const NO_DATE = 'Date not set'

/**
 * A ready-made date_range wins. Otherwise the Set merges a start and an end on the same day into
 * one date, and missing days are dropped, so a row with only an end date still gets a label.
 */
export function leaveRowDateLabel({ date_range, start_date, date, end_date }: LeaveOperationRow): string {
  const days = [...new Set([start_date || date, end_date])].filter(Boolean)
  return date_range || days.map((day) => formatDate(day)).join(' to ') || NO_DATE
}

/**
 * Equal labels count once: three rows of which two share a day read as the first day "+ 1 more".
 */
export function operationGroupDateLabel({ rows }: LeaveOperationGroup): string {
  const [first = NO_DATE, ...others] = new Set(rows.map(leaveRowDateLabel))
  return others.length ? `${first} + ${others.length} more` : first
}

/**
 * The || skips zeros as well as missing fields, so a row stands for at least one slot when its
 * counts are 0 or absent. Number turns counts that arrive as text into numbers, which keeps the
 * later sum from joining strings.
 */
const slotsOf = (row: LeaveOperationRow) =>
  Number(row.availability_count || row.availability_slots_count || row.slot_count || row.open_slot_count || 1)

/**
 * Rows of these kinds merge for an employee even if nothing else identifies them.
 */
const SLOT_KINDS = ['availability_open', 'blocked_availability', 'booking_conflict']
/**
 * For these kinds, as for the slot kinds, a reason or status does not split or join groups; they
 * go by leave record, then by date.
 */
const RECORD_KINDS = ['pending_leave', 'estimated_review', 'ready_for_payroll']

/**
 * Rows with equal keys form one group. The leave record decides first, then the reason for kinds
 * outside both lists, then the date. If all are missing, slot rows share an empty part, while
 * others take their index and stay single: two bare pending rows of employee 1 give
 * "pending_leave|1|0" and "pending_leave|1|1".
 */
function groupKey(type: string, row: LeaveOperationRow, index: number): string {
  const employee =
    row.employee_id || row.recruiter_id || row.client_id || row.employee_name || row.employee || row.client_name
  const leave = row.leave_id || row.request_id || row.linked_leave_id
  const isOfSlots = SLOT_KINDS.includes(type)
  // This is false for the listed kinds, so the key falls through to the date.
  const reason = !isOfSlots && !RECORD_KINDS.includes(type) && (row.reason_code || row.error_code || row.status)
  const date = row.start_date || row.date || row.end_date
  return [type, employee || 'unknown', leave || reason || date || (isOfSlots ? '' : index)].join('|')
}

/** Its first row's own attributes win over the defaults. */
function groupOf(key: string, rows: LeaveOperationRow[], defaults: Partial<GroupAttributes>): LeaveOperationGroup {
  // Rows from groupLeaveOperationItems are never empty; the default covers an empty list with the
  // fallbacks below.
  const [first = {}] = rows
  return {
    key,
    rows,
    type: first.type || defaults.type || 'operation',
    label: first.label || defaults.label || 'Operation item',
    tone: first.tone || defaults.tone || 'default',
    target: first.target || defaults.target || 'leave',
    priority: Number(first.priority || defaults.priority || 99),
    employeeName: first.employee_name || first.employee || first.client_name || first.recruiter_name || 'Unknown',
    representative: first,
    slots: rows.reduce((sum, row) => sum + slotsOf(row), 0),
  }
}

/** The most urgent group comes first. */
export function groupLeaveOperationItems(
  rows: LeaveOperationRow[] | undefined,
  defaults: Partial<GroupAttributes> = {},
): LeaveOperationGroup[] {
  // A Map keeps the order of insertion, and the sort below is stable, so groups equal in priority
  // and name stay in the order in which they were met.
  const groups = new Map<string, LeaveOperationRow[]>()
  for (const [index, row] of toList(rows).entries()) {
    // The type falls back in the same order as in groupOf. If the two differed, a group could be
    // shown as another kind than the one it was keyed by.
    const key = groupKey(row.type || defaults.type || 'operation', row, index)
    const group = groups.get(key)
    if (group) group.push(row)
    else groups.set(key, [row])
  }
  return [...groups]
    .map(([key, ofGroup]) => groupOf(key, ofGroup, defaults))
    .sort((a, b) => a.priority - b.priority || compareNames(a.employeeName, b.employeeName))
}

/**
 * Builds the sentences for the known types and picks one by the group's type. Another type falls
 * back to its first row's message.
 */
export function describeLeaveOperationGroup(group: LeaveOperationGroup): string {
  const { rows, slots, representative } = group
  const count = rows.length
  // Rows without a leave_id add nothing, and equal ids count once: two open days of leave 7 read
  // as "1 approved leave record with 2 open availability slots."
  const records = new Set(rows.flatMap(({ leave_id }) => leave_id || [])).size
  const leave = records ? countOf(records, 'approved leave record') : 'approved leave'
  const sentences: Record<string, string> = {
    availability_open: `${leave} with ${countOf(slots, 'open availability slot')}.`,
    blocked_availability: `${countOf(slots, 'blocked availability row')} kept for audit.`,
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
] as const

/**
 * Rows without a start or date give an empty string, which sorts before dated rows.
 */
const startOf = (row: LeaveOperationRow) => row.start_date || row.date || ''

/**
 * The spread comes first so that the list's attributes replace whatever the row says of itself.
 * The position in ATTENTION_LISTS becomes the priority, from 1 to 4, so moving an entry changes
 * the ranking. Sorting by start makes the earliest row the representative of its group.
 */
export const attentionQueueRows = (readiness: LeaveReadiness): LeaveOperationRow[] =>
  ATTENTION_LISTS.flatMap(([list, type, label, tone, target], rank) =>
    toList<LeaveOperationRow>(readiness[list])
      .map((row) => ({ ...row, type, label, tone, target, priority: rank + 1 }))
      .sort((a, b) => startOf(a).localeCompare(startOf(b))),
  )
