/*
 * Counts break problems and anomalies among an employee's entries and presents them as chips,
 * together with the totals of the loaded summary. The CSV export uses the same counts, so the
 * dialog and the file agree. Leave entries are left out of these counts.
 */
import type { MaybeChip } from '@/core/ui/Chips'
import { isLeaveEntry } from '../common/timeEntryRules'
import type { TimeEntry, TimeHistory } from '../shared/timeEntry'

/**
 * A compliance of exactly 90 still counts as good.
 */
const GOOD_COMPLIANCE = 90

export function historyStatistics(entries: readonly TimeEntry[]) {
  const shifts = entries.filter((entry) => !isLeaveEntry(entry))
  const nonCompliant = shifts.filter((entry) => entry.break_non_compliant).length
  // A shift counts once, even if both of its punches are unusual.
  const unusualAddresses = shifts.filter((entry) => entry.clock_in_unusual || entry.clock_out_unusual).length
  const rejected = shifts.filter(({ status }) => status === 'rejected').length
  // One shift can add up to three anomalies, as the three counts overlap. With 8 shifts and 1
  // non-compliant, compliance is 87.5, rounded to 88. The leading 0 keeps the maximum at 0 when
  // there are no shifts.
  return {
    unusualAddresses,
    anomalies: nonCompliant + unusualAddresses + rejected,
    /** In percent; null without a shift. */
    compliance: shifts.length ? Math.round(((shifts.length - nonCompliant) * 100) / shifts.length) : null,
    largestBreakMissing: Math.max(0, ...shifts.map((entry) => entry.break_missing_minutes ?? 0)),
  }
}

export function historyChips({ entries, summary }: TimeHistory): MaybeChip[] {
  const { compliance, anomalies, unusualAddresses, largestBreakMissing } = historyStatistics(entries)
  const { hours_worked, overtime_hours, break_minutes, missed_breaks } = summary ?? {}
  return [
    { label: `Hours: ${hours_worked ?? 0}`, color: 'primary' },
    { label: `Overtime: ${overtime_hours ?? 0}`, color: overtime_hours ? 'warning' : 'default' },
    { label: `Break minutes: ${break_minutes ?? 0}` },
    { label: `Missed breaks: ${missed_breaks ?? 0}`, color: missed_breaks ? 'error' : 'default' },
    compliance !== null && {
      label: `Break compliance: ${compliance}%`,
      color: compliance < GOOD_COMPLIANCE ? 'warning' : 'success',
    },
    { label: `Anomalies: ${anomalies}`, color: anomalies ? 'error' : 'default' },
    unusualAddresses > 0 && { label: `Unusual IPs: ${unusualAddresses}`, color: 'warning' },
    largestBreakMissing > 0 && { label: `Max break missing: ${largestBreakMissing}m`, color: 'error' },
  ]
}
