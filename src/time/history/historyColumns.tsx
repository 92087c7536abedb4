/*
 * Defines the columns of the history table and how each cell is drawn from an entry. The cells
 * tell apart three cases: leave, a shift that is only scheduled, and an ordinary shift with
 * punches. The leave summary is worked out by one helper, so the cells that need it agree on what
 * counts as leave.
 */
import { formatHours, NO_VALUE } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { summarizeLeaveReadiness } from '@/leave/shared/leaveReadiness'
import { entryHours, isLeaveEntry, isScheduledOnlyEntry, punchCorrectionReason } from '../common/timeEntryRules'
import { Caption, LeaveWarnings, Lines, NotClockedIn } from '../entries/table/cellParts'
import {
  estimatedHoursChip,
  hoursSourceText,
  leaveStateChips,
  scheduledHoursText,
  statusChips,
} from '../entries/table/rowChips'
import { formatShortPunchTime } from '../shared/punchTimes'
import type { TimeEntry } from '../shared/timeEntry'
import { anomalyChipsOf } from '../shared/timeEntryChips'

/**
 * The null doubles as the test for "not leave" in the cells below.
 */
const leaveOf = (entry: TimeEntry) => (isLeaveEntry(entry) ? summarizeLeaveReadiness(entry) : null)

function clocked(entry: TimeEntry) {
  // Tested before leave, so an entry that met both rules would be shown as not clocked in.
  if (isScheduledOnlyEntry(entry)) return <NotClockedIn entry={entry} />
  const leave = leaveOf(entry)
  return leave ? (
    <Lines isWide>
      <Chips chips={leaveStateChips(leave)} />
      <Caption>{entry.leave_label || 'Time off'}</Caption>
    </Lines>
  ) : (
    <>
      <div>{`In: ${formatShortPunchTime(entry.clock_in, entry.timezone)}`}</div>
      <div>{`Out: ${formatShortPunchTime(entry.clock_out, entry.timezone)}`}</div>
      <Caption>{entry.clock_in_ip && `IP: ${entry.clock_in_ip}`}</Caption>
    </>
  )
}

/**
 * An entry that is only scheduled shows a placeholder instead of hours, with its scheduled hours
 * in the caption. For leave the caption tells where the hours come from; for other entries it
 * stays empty.
 */
function hours(entry: TimeEntry) {
  const leave = leaveOf(entry)
  const isScheduledOnly = isScheduledOnlyEntry(entry)
  return (
    <Lines>
      {isScheduledOnly ? NO_VALUE : formatHours(entryHours(entry))}
      {leave?.estimated && <Chips chips={[estimatedHoursChip(leave)]} />}
      <Caption>{isScheduledOnly ? scheduledHoursText(entry) : leave && hoursSourceText(leave)}</Caption>
    </Lines>
  )
}

function deviation(entry: TimeEntry) {
  const minutes = entry.shift_deviation_minutes
  // Compared with null and undefined one by one because 0 is a real value: a shift without
  // deviation shows "0m", not the placeholder.
  if (isLeaveEntry(entry) || minutes === null || minutes === undefined) return NO_VALUE
  const color = minutes > 0 ? 'success' : 'warning'
  // 15 minutes gives the success colour, -15 the warning colour, and 0 the default.
  return <StatusChip label={`${minutes}m`} color={minutes ? color : 'default'} />
}

function breaks(entry: TimeEntry) {
  if (isLeaveEntry(entry)) return NO_VALUE
  // The caption depends on the missing minutes and the chip's colour on the non-compliance flag,
  // so either can appear without the other.
  const missing = entry.break_missing_minutes ?? 0
  return (
    <>
      <StatusChip label={`${entry.break_minutes ?? 0}m`} color={entry.break_non_compliant ? 'error' : 'default'} />
      <Caption tone="error">{missing > 0 && `Missing ${missing}m`}</Caption>
    </>
  )
}

function status(entry: TimeEntry) {
  const leave = leaveOf(entry)
  const reason = !leave && punchCorrectionReason(entry)
  // Leave shows its own warnings where other entries show anomaly chips.
  return (
    <Lines isWide>
      <Chips chips={statusChips(entry)} />
      <Caption>{entry.approved_by_name && `By ${entry.approved_by_name}`}</Caption>
      <Caption>{reason && `Correction: ${reason}`}</Caption>
      <Chips chips={leave ? [] : anomalyChipsOf(entry)}>{leave && <LeaveWarnings leave={leave} />}</Chips>
    </Lines>
  )
}

/**
 * The widths add up to 100%, so a new column has to take its share from the others.
 */
export const historyColumns: Column<TimeEntry>[] = [
  { label: 'Date', width: '13%', cell: (entry) => entry.date_label || entry.date },
  { label: 'Clocked', width: '24%', cell: clocked },
  { label: 'Hours', width: '12%', cell: hours },
  { label: 'Deviation', width: '11%', cell: deviation },
  { label: 'Breaks', width: '12%', cell: breaks },
  { label: 'Status', width: '28%', cell: status },
]
