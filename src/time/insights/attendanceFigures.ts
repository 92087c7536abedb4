// The figures of the insights tab, from the entries and the roster that the page has loaded.
import { readTimestamp } from '@/core/dates/formatInZone'
import { summarizeLeaveReadiness } from '@/leave/shared/leaveReadiness'
import { hasAnomalyFlag, isLeaveEntry, isLocationEvidenceMissing, isMissingPunch } from '../common/timeEntryRules'
import { employeeOfEntry } from '../entries/entryEmployee'
import { countOnBreak, sumHours, timeOffHours, withStatus, workedEntries } from '../entries/entryFigures'
import type { EmployeesById } from '../filters/useTimeFilters'
import type { RosterEntry, TimeEntry } from '../shared/timeEntry'

type Entries = readonly TimeEntry[]

/**
 * Either sign is enough: the flag without minutes, or minutes above 0 without the flag. Absent
 * minutes count as 0.
 */
const hasBreakIssue = (entry: TimeEntry) => Boolean(entry.break_non_compliant) || (entry.break_missing_minutes ?? 0) > 0

/**
 * Groups come out in the order in which their keys first appear, and entries keep their order
 * within a group. The tuple type records that a group has at least one entry, which is why
 * employeeRows can read own[0] without a check.
 */
function groupsOf(entries: Entries, keyOf: (entry: TimeEntry) => string) {
  const groups = new Map<string, [TimeEntry, ...TimeEntry[]]>()
  for (const entry of entries) {
    const group = groups.get(keyOf(entry))
    if (group) group.push(entry)
    else groups.set(keyOf(entry), [entry])
  }
  return [...groups]
}

/**
 * An empty date falls through to date_label and then to "Unknown", because || skips empty strings.
 * The sort compares text, so it matches calendar order for dates written year first with padded
 * months and days; "Unknown" comes after those.
 */
export const dayRows = (entries: Entries) =>
  groupsOf(entries, (entry) => entry.date || entry.date_label || 'Unknown')
    .map(([date, ofDay]) => {
      // Leave is kept out of worked hours, approved hours and issues, but timeOffHours gets the
      // whole day. An entry with both an anomaly and a break issue adds 1 to issueCount here,
      // whereas attendanceTotals counts it under both headings.
      const shifts = ofDay.filter((entry) => !isLeaveEntry(entry))
      return {
        date,
        workedHours: sumHours(shifts),
        approvedHours: sumHours(withStatus(shifts, 'approved')),
        ptoHours: timeOffHours(ofDay),
        issueCount: shifts.filter((entry) => hasAnomalyFlag(entry) || hasBreakIssue(entry)).length,
      }
    })
    .sort((a, b) => a.date.localeCompare(b.date))

export type DayRow = ReturnType<typeof dayRows>[number]

/** Most hours first. */
export function employeeRows(entries: Entries, employees: EmployeesById) {
  // A name that is just "#" and the id is treated as no name: id 7 with the name "#7" becomes
  // "Employee 7". Without an id or a name the label is "Employee unknown".
  function labelOf(entry: TimeEntry) {
    const { id, name } = employeeOfEntry(entry, employees)
    return name && name !== `#${id}` ? name : `Employee ${id ?? 'unknown'}`
  }
  // Grouping by id keeps two employees with the same name apart. Entries without an id are grouped
  // by label instead, so those with equal labels share a row. The row's label is read from the
  // group's first entry.
  return groupsOf(workedEntries(entries), (entry) => String(entry.recruiter_id ?? labelOf(entry)))
    .map(([, own]) => ({
      label: labelOf(own[0]),
      totalHours: sumHours(own),
      approvedHours: sumHours(withStatus(own, 'approved')),
      pending: withStatus(own, 'completed').length,
      anomalyCount: own.filter(hasAnomalyFlag).length,
      breakIssues: own.filter(hasBreakIssue).length,
    }))
    .sort((a, b) => b.totalHours - a.totalHours)
}

export type EmployeeRow = ReturnType<typeof employeeRows>[number]

/**
 * Rounds to whole minutes, so 90 seconds give 2. A timestamp that yields no date is replaced by
 * now and gives 0.
 */
const minutesSince = (timestamp: RosterEntry['clock_in'], now: number) =>
  Math.round((now - (readTimestamp(timestamp)?.getTime() ?? now)) / 60_000)

/**
 * The current time is a parameter in milliseconds, so equal arguments measure sessions alike. Live
 * figures come from the roster and the others from the entries. Both maximums start from 0,
 * because Math.max of an empty list would be -Infinity; this also turns a clock-in later than now
 * into 0.
 */
export function attendanceTotals(entries: Entries, roster: readonly RosterEntry[], now: number) {
  const worked = workedEntries(entries)
  // Entries with the status "completed" are the ones that count as pending. Employees awaiting are
  // distinct ids among them: ids 4, 4 and 9 give 3 pending entries and 2 employees.
  const pending = withStatus(worked, 'completed')
  // Kept as a list because it gives both the count and the largest gap. An entry that is flagged
  // but has no minutes raises the count and adds 0 to the gap.
  const breakIssues = worked.filter(hasBreakIssue)
  const leave = entries.filter(isLeaveEntry).map((entry) => summarizeLeaveReadiness(entry))
  return {
    pending: pending.length,
    employeesAwaiting: new Set(pending.map((entry) => entry.recruiter_id)).size,
    workedHours: sumHours(worked),
    approvedHours: sumHours(withStatus(worked, 'approved')),
    ptoHours: timeOffHours(entries),
    leaveRows: leave.length,
    estimatedLeave: leave.filter((row) => row.estimated).length,
    overlappingLeave: leave.filter((row) => row.hasWorkedOverlap).length,
    breakIssues: breakIssues.length,
    largestMissingBreak: Math.max(0, ...breakIssues.map((entry) => entry.break_missing_minutes ?? 0)),
    anomalies: worked.filter(hasAnomalyFlag).length,
    withoutLocation: worked.filter(isLocationEvidenceMissing).length,
    missingPunches: entries.filter(isMissingPunch).length,
    active: roster.length,
    onBreak: countOnBreak(roster),
    longestSession: Math.max(0, ...roster.map((row) => minutesSince(row.clock_in, now))),
  }
}

export type AttendanceTotals = ReturnType<typeof attendanceTotals>
