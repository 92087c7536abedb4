/*
 * Turns the outcome of generating and applying shift suggestions into text for the manager. Leave
 * conflicts found in either step are worded by `describeConflicts`, so they read the same in both
 * notices. The two notice builders collect optional parts and join them with `sentences`, which
 * drops the empty ones; a run with nothing to tell gives an empty string. No state is kept here,
 * and employee names come from the `nameOf` that the caller passes in.
 */
import { formatDate } from '@/core/dates/formatDate'
import { countOf, humanizeCode } from '@/core/format'
import { listIn } from '@/core/http/listIn'
import type {
  LeaveConflict,
  ShiftSuggestion,
  SmartShiftApplyResult,
  SuggestionWarning,
} from '../shared/smartShiftRecords'
import type { seatEstimate } from './coverage'

export type NameOf = (id: number | undefined, prefix?: string) => string

/**
 * Falsy parts vanish, so callers can write `condition && text` inline. The type admits 0 because
 * `list.length && text` yields 0, not false, for an empty list: `sentences('A.', 0, '', 'B.')`
 * gives "A. B.".
 */
const sentences = (...parts: (string | false | 0 | undefined)[]) => parts.filter(Boolean).join(' ')

export function describeLeaveConflict(conflict: LeaveConflict = {}): string {
  // A missing or non-numeric overlap becomes NaN and then 0, which leaves the bracketed hours out
  // below.
  const minutes = Number(conflict.overlap_minutes) || 0
  // Whole hours are shown without decimals and others with two: 120 minutes give "2h", 90 give
  // "1.50h".
  const overlap = minutes > 0 ? ` (${(minutes / 60).toFixed(minutes % 60 ? 2 : 0)}h overlap)` : ''
  const leave = `${conflict.leave_type?.replaceAll('_', ' ') || 'leave'} ${conflict.leave_status || 'leave'}`
  // A message that came with the conflict wins over the sentence built from `reason`. The full-day
  // remark is added in either case.
  return sentences(
    `${conflict.blocking ? 'Blocked' : 'Warning'}: ${leave}${overlap}.`,
    conflict.message ||
      `${conflict.reason === 'pending_leave_warning' ? 'Pending leave' : 'Leave'} overlaps this shift window.`,
    conflict.time_unspecified && 'Time was not specified, so Smart Shift treats the full day as unavailable.',
  )
}

/**
 * An empty list gives an empty string. Callers rely on that being falsy, to fall back to another
 * text or to leave the part out.
 */
export const describeConflicts = (conflicts: unknown) =>
  listIn<LeaveConflict>(conflicts).map(describeLeaveConflict).join(' ')

/**
 * Without leave conflicts the warning's own message or reason is used, and the result may be
 * undefined; `generateNotices` filters such lines out. With conflicts the line names the employee
 * and the time first, as in "Ann (2025-01-06 09:00-17:00): Blocked: ...".
 */
function warningLine(warning: SuggestionWarning, nameOf: NameOf) {
  const conflicts = describeConflicts(warning.leave_conflicts)
  if (!conflicts) return warning.message || warning.reason
  // Times appear only when both ends are known. With neither date nor times this is empty, and the
  // brackets are dropped as well.
  const when = sentences(
    warning.date,
    warning.start_time && warning.end_time && `${warning.start_time}-${warning.end_time}`,
  )
  return `${sentences(nameOf(warning.recruiter_id, 'employee #'), when && `(${when})`)}: ${conflicts}`
}

/**
 * The cut-off is recognised by its message text alone, in upper or lower case. If that wording
 * changes, the warning turns into an ordinary line and the notice about the limit is lost.
 */
const isCutShort = ({ message }: SuggestionWarning) => /max_suggestions reached/i.test(message ?? '')

/**
 * The result of one run next to the figures of the request behind it, so that `shortfall` can
 * compare what was asked for with what came out.
 */
export interface Generated {
  suggestions: ShiftSuggestion[]
  warnings: SuggestionWarning[]
  isLong: boolean
  /**
   * Derived from the function's return type, so the import stays type-only and the shape follows
   * `seatEstimate`.
   */
  estimate: ReturnType<typeof seatEstimate>
  /** How many employees the request named. */
  asked: number
  /** How many of the selected employees have, and have not, availability on file. */
  onFile: number
  notOnFile: number
}

/**
 * Gives false once there are as many suggestions as seats. Otherwise it adds the likely causes:
 * with a largest headcount of 4 and 3 employees asked, the headcount sentence appears. Employees
 * without availability take precedence over the count of those who have it, so at most one of
 * these two sentences is shown.
 */
const shortfall = ({ suggestions, estimate: { seats, slots, largest }, asked, onFile, notOnFile }: Generated) =>
  suggestions.length < seats &&
  sentences(
    `Requested ${countOf(seats, 'seat')} across ${countOf(slots, 'matching slot')}, but Smart Shift generated ${suggestions.length}.`,
    'Headcount is a per-slot seat target, not a duplicate assignment count. Smart Shift fills each seat only when a selected employee passes availability, overlap, leave, and weekly-hours checks.',
    asked < largest &&
      `Largest slot headcount is ${largest}, but only ${countOf(asked, 'employee')} are in the current planner filter.`,
    notOnFile
      ? `${countOf(notOnFile, 'selected employee')} do not have Smart Shift availability rules or exceptions on file.`
      : onFile && `${countOf(onFile, 'selected employee')} currently have Smart Shift availability on file.`,
  )

/** Why a run is smaller or more one-sided than the manager may expect. */
export function generateNotices(generated: Generated, nameOf: NameOf): string {
  const { suggestions, warnings, isLong } = generated
  // One distinct owner triggers the one-sided notice below. A run without suggestions has no owner
  // and does not trigger it.
  const owners = [...new Set(suggestions.map(({ recruiter_id }) => recruiter_id))]
  // The cut-off warning is taken out because it gets a sentence of its own, and warnings without
  // text are dropped.
  const lines = warnings
    .filter((warning) => !isCutShort(warning))
    .map((warning) => warningLine(warning, nameOf))
    .filter(Boolean)
  // The limit sentence replaces the advice on long ranges, so the two are never shown together.
  // Only the first five warning lines are kept, to bound the length of the notice.
  return sentences(
    warnings.some(isCutShort)
      ? 'Preview limited to the first 500 suggestions for this run. Narrow the planning range, employee filter, or coverage rows for a more focused result.'
      : isLong &&
          'Long planning ranges run in preview mode first. If the result is broader than expected, tighten the date window or department filter before applying shifts.',
    shortfall(generated),
    owners.length === 1 &&
      `All generated suggestions currently belong to ${nameOf(owners[0])}. No other selected employees qualified for this run. If that was not intended, leave managers excluded and verify Smart Shift availability for the rest of the team.`,
    lines.length && `Leave conflicts: ${lines.slice(0, 5).join(' ')}`,
  )
}

/** Why some suggestions did not become shifts, and what stands against those that did. */
export function applyNotices({ applied, failed }: SmartShiftApplyResult, nameOf: NameOf): string {
  const failures = listIn<NonNullable<typeof failed>[number]>(failed)
  // A list of conflicts marks a leave failure even when the code says something else, and so does
  // an empty list.
  const isLeave = ({ error_code, leave_conflicts }: (typeof failures)[number]) =>
    error_code === 'leave_conflict' || Array.isArray(leave_conflicts)
  // The most specific text wins: conflicts, then message, then reason. An empty conflict list
  // therefore still ends in a readable sentence.
  const blocked = failures
    .filter(isLeave)
    .map(
      ({ leave_conflicts, message, reason }) =>
        describeConflicts(leave_conflicts) || message || reason || 'Leave conflict blocked this suggestion.',
    )
  // The same test negated, so each failure lands in exactly one of the two lists.
  const refused = failures
    .filter((failure) => !isLeave(failure))
    .map(({ recruiter_id, date, message, reason, error_code }) => {
      // Built from whichever of name and date is known. If both are missing, the colon after it is
      // left out too.
      const whose = sentences(recruiter_id && nameOf(recruiter_id), date && `(${formatDate(date)})`)
      return sentences(whose && `${whose}:`, message || reason || humanizeCode(error_code) || 'No reason was given.')
    })
  // These shifts were made despite a leave warning; the warnings of all of them are merged into
  // one list before they are worded.
  const warned = describeConflicts(
    listIn<NonNullable<typeof applied>[number]>(applied).flatMap(({ leave_warnings }) => leave_warnings ?? []),
  )
  return sentences(
    blocked.length && `Blocked by leave: ${blocked.join(' ')}`,
    refused.length && `Not applied: ${refused.join(' ')}`,
    warned && `Leave warnings applied: ${warned}`,
  )
}

/**
 * Only words the block; the decision that a run is manager-only is the caller's. One name gives
 * "manager candidate (Ann)", two give "manager candidates (Ann, Bo)".
 */
export function managerBlockTexts(managers: string[]) {
  const names = managers.join(', ')
  return {
    error: `Blocked apply: all selected suggestions belong to manager candidate${managers.length === 1 ? '' : 's'} (${names}) while manager inclusion is turned off. Re-generate suggestions with non-manager employees only or explicitly enable managers.`,
    warning: `Apply stopped because 100% of the selected suggestions belong to ${names}. Smart Shift should not apply a manager-only run unless you explicitly allow managers in the candidate pool.`,
    managerBlock: `Manager-only run blocked for ${names}. Re-generate with non-manager employees only.`,
  }
}
