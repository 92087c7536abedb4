// The employee's shifts as the calendar sends them, and their times on the clock of their own zone.
import type { DateRange } from '@/core/dates/dateRange'
import { addDays, dayIn, formatDate } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { statedWallTime } from '@/core/dates/statedTime'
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

/** Neither cancelled nor replaced by leave. */
export const isPlanned = ({ on_leave, status }: Shift) => !on_leave && status !== 'cancelled'

type Moment = string | number | null | undefined

/** "yyyy-MM-ddTHH:mm" of a timestamp or an instant on the clock of a shift's zone, else of the user's. */
function shiftClock(moment: Moment, zone?: string | null): string | undefined {
  const timestamp = typeof moment === 'number' ? new Date(moment).toISOString() : moment
  return statedWallTime(timestamp, resolveTimezone(zone)) || statedWallTime(timestamp, resolveTimezone()) || undefined
}

export const shiftDateOf = (moment: Moment, zone?: string | null) => shiftClock(moment, zone)?.slice(0, 10)

/** "17:00" */
export const formatShiftTime = (moment: Moment, zone?: string | null) => shiftClock(moment, zone)?.slice(11) ?? NO_VALUE

/** The same clock's reading in another form. */
export const formatShiftMoment = (
  moment: Moment,
  zone: string | null | undefined,
  format: Intl.DateTimeFormatOptions,
) => formatDate(shiftClock(moment, zone), 'UTC', format)

/** "09:00 – 17:00", with the shift's zone where the reader's clock shows another time. */
export function shiftHoursLabel({
  clock_in,
  clock_out,
  timezone,
}: Pick<Shift, 'clock_in' | 'clock_out' | 'timezone'>): string {
  const start = formatShiftTime(clock_in, timezone)
  const hours = `${start} – ${formatShiftTime(clock_out, timezone)}`
  return start === formatShiftTime(clock_in) ? hours : `${hours} (${timezone})`
}

/** "Mon, Jan 5", of a calendar date. */
export const formatShiftDay = (date?: string | null) =>
  formatDate(date, 'UTC', { weekday: 'short', month: 'short', day: 'numeric' })
