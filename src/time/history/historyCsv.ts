// An employee's history as the rows of a CSV file: a summary, an empty row, then the entries.
import type { DateRange } from '@/core/dates/dateRange'
import type { Cell } from '@/core/files/csv'
import { isLeaveEntry } from '../common/timeEntryRules'
import { formatShortPunchTime } from '../shared/punchTimes'
import type { TimeEntry, TimeHistory } from '../shared/timeEntry'
import { historyStatistics } from './historyStatistics'

/**
 * An absent flag is written as 0, so the file does not tell it apart from one that is false.
 */
const bit = (flag?: boolean) => (flag ? 1 : 0)
const yesOrNo = (flag?: boolean | null) => (flag ? 'yes' : 'no')

/**
 * Both the header and the cells of an entry are read from this object, so a column added here
 * appears in both at the same position. The order of the keys is the order in the file; the
 * employee's name is put in front by historyCsvRows.
 */
const COLUMNS: Record<string, (entry: TimeEntry) => Cell> = {
  'Entry Type': (entry) => entry.entry_type || 'shift',
  Date: (entry) => entry.date_label || entry.date,
  'Clock In': (entry) => formatShortPunchTime(entry.clock_in, entry.timezone),
  'Clock Out': (entry) => formatShortPunchTime(entry.clock_out, entry.timezone),
  Timezone: (entry) => entry.timezone,
  // Only a missing rounded value falls back to the exact hours; a rounded 0 is kept.
  Hours: (entry) => entry.hours_worked_rounded ?? entry.hours_worked,
  'Leave Type': (entry) => entry.leave_label,
  'Paid Leave': (entry) => (isLeaveEntry(entry) ? yesOrNo(entry.is_paid_leave) : ''),
  'Leave Hours Source': (entry) => entry.leave_hours_source,
  'Break minutes': (entry) => entry.break_minutes ?? 0,
  'Break required': (entry) => entry.break_required_minutes ?? 0,
  'Break missing': (entry) => entry.break_missing_minutes ?? 0,
  'Shift deviation (m)': (entry) => entry.shift_deviation_minutes,
  Status: (entry) => entry.status,
  'Device new': (entry) => bit(entry.device_new),
  'New location': (entry) => bit(entry.location_new),
  'Multi IP (day)': (entry) => bit(entry.multi_ip_same_day),
  'Outside trusted': (entry) => bit(entry.outside_trusted),
  'Approved by': (entry) => entry.approved_by_name,
  'Clock-in IP': (entry) => entry.clock_in_ip,
  'Clock-out IP': (entry) => entry.clock_out_ip,
}

/** The summary's rows have fixed widths, on which whatever reads these files may rely. */
const padded = (width: number, ...cells: Cell[]): Cell[] => Array.from({ length: width }, (_, at) => cells[at] ?? '')

/**
 * Hours, overtime and breaks are taken from the loaded summary, or 0 without one, while compliance
 * and anomalies are counted from the entries. Short rows are filled with empty cells: a width of
 * 11 with a label and a value leaves nine empty.
 */
export function historyCsvRows(employee: string, { from, to }: DateRange, { entries, summary }: TimeHistory): Cell[][] {
  const { compliance, anomalies, unusualAddresses, largestBreakMissing } = historyStatistics(entries)
  // The rows for compliance and the largest missing break are false when they do not apply, and
  // the filter at the end removes them. The entries therefore do not start at a fixed row.
  // Compliance is compared with null because 0% must still be written.
  return [
    padded(12, 'Summary'),
    padded(11, 'Employee', employee),
    padded(11, 'Range', `${from} to ${to}`),
    padded(11, 'Hours', summary?.hours_worked ?? 0),
    padded(11, 'Overtime', summary?.overtime_hours ?? 0),
    padded(14, 'Break minutes', summary?.break_minutes ?? 0),
    padded(14, 'Missed breaks', summary?.missed_breaks ?? 0),
    compliance !== null && padded(14, 'Break compliance', `${compliance}%`),
    padded(14, 'Anomalies', anomalies),
    padded(14, 'Unusual IPs', unusualAddresses),
    largestBreakMissing > 0 && padded(14, 'Max break missing', `${largestBreakMissing}m`),
    padded(18),
    ['Employee', ...Object.keys(COLUMNS)],
    ...entries.map((entry) => [employee, ...Object.values(COLUMNS).map((cell) => cell(entry))]),
  ].filter((row) => row !== false)
}
