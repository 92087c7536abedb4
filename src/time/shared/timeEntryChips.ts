// The labels and colors of a time entry's status, anomalies and attestations, as props for `StatusChip`.
import type { StatusColor } from '@/core/ui/StatusChip'
import type { TimeEntry, TimeEntryStatus } from './timeEntry'

export interface EntryChip {
  label: string
  color: StatusColor
}

/**
 * The `Record` over `TimeEntryStatus` makes the compiler demand a color for each status that is
 * added to the type.
 */
export const timeEntryStatusColors: Record<TimeEntryStatus, StatusColor> = {
  assigned: 'default',
  in_progress: 'default',
  completed: 'info',
  approved: 'success',
  rejected: 'error',
}

/**
 * The cast checks nothing at run time: a leave row can carry a status from outside the table. Such
 * a status, like null or undefined, finds no color and becomes `default`.
 */
export const timeEntryStatusColor = (status?: string | null): StatusColor =>
  timeEntryStatusColors[status as TimeEntryStatus] ?? 'default'

/** The statuses that a history can be filtered by. */
export const historyStatusOptions = [
  { value: 'completed', label: 'Completed' },
  { value: 'approved', label: 'Approved' },
  { value: 'rejected', label: 'Rejected' },
  { value: 'in_progress', label: 'In progress' },
] as const

/** The same for the approvals table. */
export const approvalStatusOptions = historyStatusOptions.map(({ value, label }) => ({
  value,
  label: value === 'completed' ? 'Completed (awaiting approval)' : label,
}))

/**
 * Chips appear in this order. `as const` keeps each flag a literal key, which lets `entry[flag]`
 * pass the type check.
 */
const ANOMALIES = [
  { flag: 'device_new', label: 'New device', color: 'info' },
  { flag: 'location_new', label: 'New location', color: 'warning' },
  { flag: 'multi_ip_same_day', label: 'Multiple IPs', color: 'primary' },
  { flag: 'outside_trusted', label: 'Outside trusted IPs', color: 'error' },
] as const

/**
 * An absent flag counts as false. An entry with `device_new` and `outside_trusted` gives "New
 * device" and then "Outside trusted IPs", and one without flags gives an empty list.
 */
export const anomalyChipsOf = (entry: Partial<TimeEntry>): EntryChip[] =>
  ANOMALIES.filter(({ flag }) => entry[flag]).map(({ label, color }) => ({ label, color }))

/**
 * A fixed set that reads nothing from the entry, so the caller decides when it applies.
 */
export const scheduledOnlyChips: readonly EntryChip[] = [
  { label: 'Missing punch', color: 'warning' },
  { label: 'Scheduled only', color: 'default' },
  { label: 'Not payroll-ready', color: 'default' },
]

const ATTESTATION_LABELS: Record<string, string> = {
  pending: 'Attestation pending',
  submitted: 'Attestation submitted',
  reviewed: 'Attestation reviewed',
}

/**
 * The lookup ignores case, so "Submitted" finds "Attestation submitted". A null status looks up
 * the empty text, finds nothing and leaves the fallback, then the bare word.
 */
const attestationStatusLabel = (status?: string | null, fallback?: string | null): string =>
  ATTESTATION_LABELS[status?.toLowerCase() ?? ''] || fallback || 'Attestation'

export function attestationStatusColor(status?: string | null): StatusColor {
  if (status === 'pending') return 'warning'
  // Whatever is neither pending nor submitted turns out as success, which covers `reviewed` and
  // `waived` but also a missing status.
  return status === 'submitted' ? 'info' : 'success'
}

/** Null for a shift without attestations. */
export function attestationChipOf(entry: Partial<TimeEntry>): EntryChip | null {
  // The empty object lets the destructuring work when the summary is null or absent.
  const { badge_status, badge_label } = entry.attestation_summary ?? {}
  // The label decides whether there is a chip, not the status: `{ badge_status: 'pending' }` alone
  // gives null.
  if (!badge_label) return null
  return { label: attestationStatusLabel(badge_status, badge_label), color: attestationStatusColor(badge_status) }
}
