// The rows of the insights tab's rankings.
import { countOf } from '@/core/format'
import type { Bar } from '@/core/ui/figures/BarList'
import { hoursText } from '@/scheduling/shared/insightTexts'
import { workedEntries } from '../entries/entryFigures'
import type { TimeEntry } from '../shared/timeEntry'
import type { AttendanceTotals, EmployeeRow } from './attendanceFigures'

/**
 * The value stays a plain number for the bar, while text carries the formatted hours.
 */
const hoursBar = (label: string, value: number, hint: string): Bar => ({ label, value, text: hoursText(value), hint })

/**
 * The second row adds signals, not entries: 2 break issues and 3 anomalies give 5, even when one
 * entry has both. The first two rows are counts and the last is hours, so only the last carries a
 * formatted text.
 */
export const approvalBars = (totals: AttendanceTotals): Bar[] => [
  {
    label: 'Pending approvals',
    value: totals.pending,
    hint: `${countOf(totals.employeesAwaiting, 'employee')} awaiting review`,
  },
  {
    label: 'Entries needing attention',
    value: totals.breakIssues + totals.anomalies,
    hint: 'Break and anomaly signals combined',
  },
  hoursBar('Approved hours', totals.approvedHours, 'Confirmed for payroll input'),
]

/**
 * The session length is in minutes and shares the list with two head counts, so its text adds the
 * unit: 95 is written "95m".
 */
export const rosterBars = ({ active, onBreak, longestSession }: AttendanceTotals): Bar[] => [
  { label: 'Active now', value: active, hint: 'Clocked in right now' },
  { label: 'On break now', value: onBreak, hint: 'Break currently in progress' },
  {
    label: 'Longest active session',
    value: longestSession,
    text: `${longestSession}m`,
    hint: 'Minutes since clock-in',
  },
]

export const leaveBars = (totals: AttendanceTotals): Bar[] => [
  hoursBar('PTO / time off hours', totals.ptoHours, countOf(totals.leaveRows, 'leave row')),
  {
    label: 'Estimated leave rows',
    value: totals.estimatedLeave,
    hint: 'Needs manager confirmation when pay-impacting',
  },
  { label: 'Worked-time overlap', value: totals.overlappingLeave, hint: 'Requires payroll attention' },
]

/**
 * Employees without a break issue are dropped, and the rest keep the order of the rows passed in.
 * The value is the issue count; hours appear just in the hint.
 */
export const breakBars = (rows: readonly EmployeeRow[]): Bar[] =>
  rows
    .filter(({ breakIssues }) => breakIssues > 0)
    .map(({ label, breakIssues, totalHours }) => ({
      label,
      value: breakIssues,
      hint: `${hoursText(totalHours)} worked`,
    }))

/**
 * Keeps the incoming order too, which employeeRows sets to most hours first.
 */
export const employeeBars = (rows: readonly EmployeeRow[]): Bar[] =>
  rows.map(({ label, totalHours, approvedHours, pending, anomalyCount, breakIssues }) =>
    hoursBar(
      label,
      totalHours,
      `${hoursText(approvedHours)} approved · ${pending} pending · ${anomalyCount} anomalies · ${breakIssues} break issues`,
    ),
  )

/**
 * Each flag is the name of a TimeEntry field. "as const" keeps these names as literal types, which
 * lets riskBars index an entry with them and have the compiler check the names.
 */
const RISKS = [
  { flag: 'device_new', label: 'New device', hint: 'Clock events from new devices.' },
  { flag: 'location_new', label: 'New location', hint: 'Clock events from new locations.' },
  { flag: 'multi_ip_same_day', label: 'Multiple IPs', hint: 'Same-day multi-IP signals.' },
  { flag: 'outside_trusted', label: 'Outside trusted IP', hint: 'Outside trusted location/IP controls.' },
] as const

/**
 * An entry with several flags counts once in each matching bar, so the values can add up to more
 * than the number of entries.
 */
export function riskBars(entries: readonly TimeEntry[]): Bar[] {
  const worked = workedEntries(entries)
  // Taking flag out of the object leaves label and hint, which together with the count make up a
  // Bar.
  const bars = RISKS.map(({ flag, ...texts }) => ({ ...texts, value: worked.filter((entry) => entry[flag]).length }))
  // Risks with no entry are removed, so the result is an empty list when nothing is flagged.
  return bars.filter(({ value }) => value > 0)
}
