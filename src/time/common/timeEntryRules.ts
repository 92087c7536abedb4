// What a time entry is, how many hours it holds, and what a manager may do with it.
import { readTimestamp } from '@/core/dates/formatInZone'
import type { TimeEntry } from '../shared/timeEntry'

type Entry = Partial<TimeEntry>
type MaybeEntry = Entry | null | undefined

export const isLeaveEntry = (entry: MaybeEntry) => entry?.entry_type === 'leave'

const isShiftEntry = (entry: MaybeEntry): entry is Entry => Boolean(entry) && !isLeaveEntry(entry)

export const isScheduledOnlyEntry = (entry: MaybeEntry) => isShiftEntry(entry) && Boolean(entry.is_scheduled_only)

export const isMissingPunch = (entry: Entry) =>
  isScheduledOnlyEntry(entry) && Boolean(entry.missing_punch || entry.missing_clock_in)

/** For bulk actions. */
export const canSelectEntry = (entry: MaybeEntry) => isShiftEntry(entry) && !entry.is_scheduled_only

export const canDeleteEntry = (entry: MaybeEntry) => isShiftEntry(entry) && !entry.is_locked

export const canForceClockOut = (entry: MaybeEntry) =>
  isShiftEntry(entry) && !entry.is_locked && entry.status === 'in_progress'

export function isPlannedEndPast({ scheduled_end }: Entry) {
  const end = readTimestamp(scheduled_end)
  return end !== null && end.getTime() <= Date.now()
}

/** A scheduled-only entry qualifies: that is how a forgotten clock-in is entered. */
export const canCorrectPunch = (entry: MaybeEntry) =>
  isShiftEntry(entry) && !entry.is_locked && !entry.deleted && !entry.deleted_at && entry.status !== 'approved'

export const canApproveEntry = (entry: MaybeEntry) =>
  canSelectEntry(entry) && canCorrectPunch(entry) && entry?.status === 'completed'

export const canRejectEntry = canApproveEntry

/** Hours that were rounded to 0 stay 0. */
export const entryHours = (entry: Entry) => Number(entry.hours_worked_rounded ?? entry.hours_worked ?? 0)

/** An unpaid leave row has 0 paid hours, so a zero falls through to the next field. */
export const leaveEntryHours = (entry: Entry) =>
  Number(entry.paid_leave_hours || entry.unpaid_leave_hours || entry.hours_worked_rounded || 0)

const ANOMALY_FLAGS = [
  'device_new',
  'location_new',
  'multi_ip_same_day',
  'outside_trusted',
  'clock_in_unusual',
  'clock_out_unusual',
] as const

export const hasAnomalyFlag = (entry: Entry) => ANOMALY_FLAGS.some((flag) => entry[flag])

const NO_LOCATION_FLAGS = [
  'location_missing',
  'missing_location_evidence',
  'clock_in_location_missing',
  'clock_out_location_missing',
] as const

export const isLocationEvidenceMissing = (entry: Entry) => NO_LOCATION_FLAGS.some((flag) => entry[flag])

export const punchCorrectionReason = (entry: Entry): string => entry.punch_correction?.reason || ''
