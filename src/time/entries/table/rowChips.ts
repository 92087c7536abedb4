// The chips of a time entry's row, in the approvals table and in the history.
import { humanizeCode } from '@/core/format'
import type { ChipFacts, MaybeChip } from '@/core/ui/Chips'
import { type LeaveReadiness, summarizeLeaveReadiness } from '@/leave/shared/leaveReadiness'
import { isLeaveEntry, isScheduledOnlyEntry, punchCorrectionReason } from '../../common/timeEntryRules'
import type { RosterEntry, TimeEntry } from '../../shared/timeEntry'
import { attestationChipOf, scheduledOnlyChips, timeEntryStatusColor } from '../../shared/timeEntryChips'
import { onBreakLabel } from '../rosterChips'

/** Leave that was refused or taken back has a status in its place. */
const payrollChip = (leave: LeaveReadiness): ChipFacts =>
  leave.isClosed ? { label: humanizeCode(leave.status) } : { label: leave.payrollLabel, color: leave.payrollColor }

/**
 * The pay chip comes first, then the payroll state, then warnings that apply. A flag that is off
 * leaves a falsy item in its place, which MaybeChip allows. For closed leave, payrollChip puts the
 * leave's own status where the payroll label would be.
 */
export const leaveStateChips = (leave: LeaveReadiness): MaybeChip[] => [
  { label: leave.payShortLabel, color: leave.isPaid ? 'success' : 'warning' },
  payrollChip(leave),
  leave.estimated && {
    label: 'Estimated',
    color: 'warning',
    hint: 'Leave hours are estimated and should be manager-confirmed before finalized payroll use.',
  },
  leave.hasWorkedOverlap && {
    label: 'Overlap warning',
    color: 'error',
    hint: 'Approved leave overlaps worked time. Resolve before finalizing payroll.',
  },
]

/**
 * Carries the same label as the chip in leaveStateChips but another hint: this one stands beside
 * the hours and tells where the figure came from, the other asks for confirmation.
 */
export const estimatedHoursChip = ({ estimated }: LeaveReadiness): MaybeChip =>
  estimated && {
    label: 'Estimated',
    color: 'warning',
    hint: 'No override hours or linked shift duration was available, so this uses the report estimate.',
  }

/**
 * A source "a_b_c" reads "Source: a b c"; replace with a string pattern would change the first
 * underscore alone. An empty source is returned as it is, so the caller can leave the chip out.
 */
export const hoursSourceText = ({ hoursSource }: LeaveReadiness) =>
  hoursSource && `Source: ${hoursSource.replaceAll('_', ' ')}`

/**
 * Number takes numeric text as well as numbers: "7.5" gives "Scheduled 7.50h", and null or
 * undefined gives "Scheduled 0.00h".
 */
export const scheduledHoursText = (entry: TimeEntry) => `Scheduled ${Number(entry.scheduled_hours ?? 0).toFixed(2)}h`

function takenBreakChip(entry: TimeEntry): MaybeChip {
  // A missing break outranks a taken one: with 20 minutes taken and 10 missing, the row says
  // "Break missing 10m" and does not mention the 20.
  if (entry.break_non_compliant) return { label: `Break missing ${entry.break_missing_minutes ?? 0}m`, color: 'error' }
  // Zero minutes taken is falsy and yields no chip, not a green "Break 0m".
  return entry.break_taken_minutes ? { label: `Break ${entry.break_taken_minutes}m`, color: 'success' } : null
}

/**
 * The plan comes before what happened: planned time, limit, break taken, automatic break. A limit
 * of 0 is treated like none.
 */
export function breakChips(entry: TimeEntry): MaybeChip[] {
  const { break_schedule_label: planned, break_plan_max_simultaneous: most, break_auto_reason: reason } = entry
  return [
    planned ? { label: `Break planned ${planned}`, color: 'info' } : null,
    most ? { label: `Max ${most} on break` } : null,
    takenBreakChip(entry),
    entry.break_auto_enforced && {
      label: reason ? `Auto break · ${reason}` : 'Auto break enforced',
      color: 'warning',
      hint: reason || 'Break auto-enforced',
    },
  ]
}

/** `clockedIn` is the entry's row of the roster, where the caller knows it. */
export function statusChips(entry: TimeEntry, clockedIn?: RosterEntry): MaybeChip[] {
  // Leave returns here with a single chip, so the correction, payroll and attestation chips below
  // are never added to it.
  if (isLeaveEntry(entry)) return [payrollChip(summarizeLeaveReadiness(entry))]
  return [
    entry.status
      ? { label: humanizeCode(entry.status), color: timeEntryStatusColor(entry.status), hint: entry.reason }
      : null,
    ...(isScheduledOnlyEntry(entry) ? scheduledOnlyChips : []),
    clockedIn?.break_in_progress && { label: onBreakLabel(clockedIn), color: 'warning' },
    entry.is_corrected && {
      label: 'Corrected',
      color: 'info',
      hint: punchCorrectionReason(entry) || 'Manager corrected this punch.',
    },
    entry.is_locked && {
      label: 'In payroll',
      hint: 'Its payroll is finalized. To correct these hours, delete that payroll under “Payroll”, “History” first, and finalize it again afterwards.',
    },
    attestationChipOf(entry),
  ]
}
