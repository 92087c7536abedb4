// Whether a leave row (a leave time entry or a leave request) is ready for payroll, and the warnings on it.
import { humanizeCode } from '@/core/format'
import { toList } from '@/core/toList'
import { firstPresentValue, type Hours, toFiniteNumber } from './leaveNumbers'

/**
 * Either code may be filled; `leaveWarningCode` reads `code` first, then `reason_code`.
 */
export interface LeaveWarning {
  code?: string | null
  reason_code?: string | null
  message?: string | null
}

/** The back end names most of these in two or three ways, depending on the list that a row comes from. */
export interface LeaveReadinessRow {
  status?: string | null
  /**
   * Read only when `status` is missing or empty.
   */
  leave_status?: string | null
  is_paid_leave?: boolean | null
  paid_flag?: boolean | null
  payroll_ready?: boolean | null
  leave_payroll_ready?: boolean | null
  leave_approved_for_payroll?: boolean | null
  estimated?: boolean | null
  leave_hours_estimated?: boolean | null
  requested_hours?: Hours | null
  override_hours?: Hours | null
  approved_hours?: Hours | null
  computed_hours?: Hours | null
  paid_leave_hours?: Hours | null
  unpaid_leave_hours?: Hours | null
  hours_worked_rounded?: Hours | null
  hours_worked?: Hours | null
  hours_source?: string | null
  leave_hours_source?: string | null
  leave_preview_warnings?: LeaveWarning[] | null
  overlap_warnings?: LeaveWarning[] | null
  warnings?: LeaveWarning[] | null
  payroll_leave_warnings?: LeaveWarning[] | null
}

/** Such leave has no readiness any more: it is never paid. */
const CLOSED = ['rejected', 'cancelled', 'withdrawn']

/**
 * Both codes mean the same to the screens: they share one label, and either one sets
 * `hasWorkedOverlap`, which asks for action.
 */
const WORKED_OVERLAP_CODES = ['approved_leave_overlaps_worked_time', 'payroll_leave_worked_time_overlap']

const WARNING_LABELS: Record<string, string> = {
  non_payroll_ready_leave: 'Not ready for payroll',
  estimated_leave_hours: 'Estimated hours',
  leave_not_approved: 'Not approved',
  unpaid_leave_visibility: 'Unpaid leave visibility',
}

/**
 * Gives an empty text when there is no code, which `leaveWarningLabel` turns into its general
 * words and `warningsOf` leaves out.
 */
export const leaveWarningCode = (warning?: LeaveWarning | null): string => warning?.code || warning?.reason_code || ''

/**
 * The overlap codes are tested before the table, so an entry for one of them in `WARNING_LABELS`
 * would have no effect.
 */
export function leaveWarningLabel(code?: string | null): string {
  if (!code) return 'Leave warning'
  if (WORKED_OVERLAP_CODES.includes(code)) return 'Leave overlaps worked time'
  return WARNING_LABELS[code] ?? humanizeCode(code)
}

function hoursOf(row: LeaveReadinessRow) {
  const requestedHours = toFiniteNumber(firstPresentValue(row.requested_hours, row.override_hours))
  const approvedHours = toFiniteNumber(row.approved_hours)
  // The first present value wins, and 0 counts as present: a row that states 0 hours stays at 0
  // and does not fall back to its approved or requested hours.
  const stated = firstPresentValue(
    row.computed_hours,
    row.paid_leave_hours,
    row.unpaid_leave_hours,
    row.hours_worked_rounded,
    row.hours_worked,
  )
  // Without a stated figure, approved hours are used unless they are 0, then requested ones:
  // approved 0 and requested '7.5' give 7.5.
  return {
    requestedHours,
    approvedHours,
    computedHours: toFiniteNumber(stated ?? (approvedHours || requestedHours)),
    hoursSource: row.hours_source || row.leave_hours_source || '',
  }
}

function warningsOf(row: LeaveReadinessRow) {
  const lists = [row.leave_preview_warnings, row.overlap_warnings, row.warnings, row.payroll_leave_warnings]
  // Joined in this order, and a warning that stands in two lists is kept twice.
  const warnings = lists.flatMap((list) => toList(list))
  // A warning without a code stays in `warnings` but adds nothing here, so the two lists may
  // differ in length and must not be paired by index.
  const warningCodes = warnings.map(leaveWarningCode).filter(Boolean)
  return { warnings, warningCodes, hasWorkedOverlap: warningCodes.some((code) => WORKED_OVERLAP_CODES.includes(code)) }
}

/** For a time entry. A leave request has other defaults: see `summarizeLeaveRequestReadiness`. */
export function summarizeLeaveReadiness(row: LeaveReadinessRow = {}) {
  // Lower case, so that 'APPROVED' matches the comparisons below. A row with no status keeps an
  // empty text, which is neither closed, pending nor approved.
  const status = (row.status || row.leave_status || '').toLowerCase()
  // A false in the first field is an answer, so a true `paid_flag` does not override it; with
  // neither field, the leave is unpaid.
  const isPaid = Boolean(firstPresentValue(row.is_paid_leave, row.paid_flag))
  const payrollReady = Boolean(
    firstPresentValue(row.payroll_ready, row.leave_payroll_ready, row.leave_approved_for_payroll),
  )
  const estimated = Boolean(firstPresentValue(row.estimated, row.leave_hours_estimated))
  const warned = warningsOf(row)
  // Outranks the other reasons for `actionNeeded`: a rejected row with estimated hours or an
  // overlap asks for nothing.
  const isClosed = CLOSED.includes(status)
  return {
    status,
    isClosed,
    isPaid,
    payLabel: isPaid ? 'Paid leave' : 'Unpaid leave',
    payShortLabel: isPaid ? 'Paid PTO' : 'Unpaid TO',
    payrollReady,
    payrollLabel: payrollReady ? 'Ready for payroll' : 'Estimated for review',
    payrollColor: payrollReady ? ('success' as const) : ('warning' as const),
    estimated,
    ...hoursOf(row),
    ...warned,
    actionNeeded:
      !isClosed &&
      (status === 'pending' || estimated || warned.hasWorkedOverlap || (status === 'approved' && !payrollReady)),
  }
}

/**
 * Derived from the function, so a field added to its result appears here too. Requests share this
 * shape, because their variant only fills in defaults and then calls the same function.
 */
export type LeaveReadiness = ReturnType<typeof summarizeLeaveReadiness>

/** A request that does not say otherwise is paid and pending. */
export const summarizeLeaveRequestReadiness = (row: LeaveReadinessRow): LeaveReadiness =>
  summarizeLeaveReadiness({ ...row, paid_flag: row.paid_flag ?? true, leave_status: row.leave_status || 'pending' })
