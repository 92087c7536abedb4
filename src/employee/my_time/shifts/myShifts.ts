// The employee's shifts as the calendar sends them, and their times on the clock of their own zone.
import { DateTime } from 'luxon'
import type { DateRange } from '@/core/dates/dateRange'
import { addDays, dayIn } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { NO_VALUE } from '@/core/format'
import type { Shift } from '@/scheduling/shared/shift'

export interface ShiftEvent extends Omit<Shift, 'id' | 'clock_in' | 'clock_out' | 'recruiter'> {
  type: string
  shift_id: number
  start?: string | null
  end?: string | null
  employee_id?: number | null
  recruiter?: { id?: number } | null
}

function readShiftEvent({ type: _, shift_id, start, end, employee_id, recruiter, ...event }: ShiftEvent): Shift {
  const begin = readTimestamp(start)
  return {
    ...event,
    id: shift_id,
    recruiter_id: event.recruiter_id ?? employee_id ?? recruiter?.id ?? null,
    clock_in: start,
    clock_out: end,
    clock_source: event.clock_source || 'schedule',
    status: (event.status?.toLowerCase() || 'assigned') as Shift['status'],
    is_locked: Boolean(event.is_locked),
    date: event.date || (begin ? dayIn(begin) : undefined),
  }
}

const sortKey = ({ date, clock_in }: Shift) => `${date ?? ''} ${clock_in ?? ''}`

/** The shifts among a calendar's events, by date and start. */
export const readShiftEvents = (events: readonly ShiftEvent[]): Shift[] =>
  events
    .filter(({ type }) => type === 'shift')
    .map(readShiftEvent)
    .sort((a, b) => Number(sortKey(a) > sortKey(b)) - Number(sortKey(a) < sortKey(b)))

/** The days among which the current shift is looked for, and the drawer's first range. */
export const daysAround = (today: string): DateRange => ({ from: addDays(today, -7), to: addDays(today, 7) })

/** True too while either id is unknown. */
export const isOwnShift = ({ recruiter_id }: Shift, userId?: number) =>
  !recruiter_id || !userId || String(recruiter_id) === String(userId)

/** A timestamp or an instant on the clock of a shift's zone, else of the user's; null when it is none. */
export function toShiftZone(moment: string | number | null | undefined, zone?: string | null): DateTime | null {
  const instant = typeof moment === 'number' ? moment : readTimestamp(moment)?.getTime()
  if (instant === undefined) return null
  const zoned = DateTime.fromMillis(instant, { zone: resolveTimezone(zone) })
  return zoned.isValid ? zoned : DateTime.fromMillis(instant, { zone: resolveTimezone() })
}

export const formatShiftTime = (moment: string | number | null | undefined, zone?: string | null, pattern = 'HH:mm') =>
  toShiftZone(moment, zone)?.toFormat(pattern) ?? NO_VALUE

/** "09:00 – 17:00" */
export const shiftHoursLabel = ({ clock_in, clock_out, timezone }: Shift) =>
  `${formatShiftTime(clock_in, timezone)} – ${formatShiftTime(clock_out, timezone)}`

/** "Mon, Jan 5", of a calendar date. */
export const formatShiftDay = (date?: string | null) => formatShiftTime(date, 'UTC', 'EEE, MMM d')
