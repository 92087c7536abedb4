// From the wall-clock texts of a request to a shift's instants, and the rules that every planned shift obeys.
import type { BreakPolicy } from '@/scheduling/shared/breakPolicy'
import type { ShiftBody } from '@/scheduling/shared/shiftsApi'
import { linkedShift } from '../business/leaveOverlaps'
import type { StoredLeave, StoredShift } from '../business/schedule'
import type { StaffMember } from '../business/staff'
import type { StaffRequest } from '../business/staffRoutes'
import { refuse } from '../core/session'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../core/zoneDay'

export type Span = Pick<StoredShift, 'date' | 'timezone' | 'start' | 'end'>
type Tenant = Pick<StaffRequest, 'rows'>

/** The "HH:mm" of a wall-clock text or of a time of day. */
const timeIn = (text: string | null | undefined) => text?.match(/(?:^|T)(\d\d:\d\d)/)?.[1]

export const clockOf = (instant: string, zone: string) => dayOf(Date.parse(instant), zone).clock(Date.parse(instant))

/** The hours of its own day that a shift takes. */
export function hoursOfDay({ start, end, timezone }: Pick<StoredShift, 'start' | 'end' | 'timezone'>) {
  const [start_time, until] = [clockOf(start, timezone), clockOf(end, timezone)]
  return { start_time, end_time: until > start_time ? until : '23:59' }
}

/** An end that is not after the start lies on the next day. */
export function spanOf(date: string | undefined, from: string | undefined, until: string | undefined, zone: string) {
  const [startTime, endTime] = [timeIn(from), timeIn(until)]
  if (!date || Number.isNaN(Date.parse(date)) || !startTime || !endTime)
    refuse(400, 'A shift needs a date, a start and an end.')
  const lastDay = zoneDay(endTime > startTime ? date : daysLater(date, 1), zone)
  return { date, timezone: zone, start: iso(zoneDay(date, zone).at(startTime)), end: iso(lastDay.at(endTime)) }
}

/** A shift is read on the clock of whoever works it, whichever zone it was asked for in. */
export const onClockOf = ({ timezone }: Pick<StaffMember, 'timezone'>, span: Span): Span => ({
  ...span,
  timezone,
  date: dayOf(Date.parse(span.start), timezone).date,
})

/** The hour in which clocks go back comes twice: a time that reads as before stays the instant that it was. */
export function keepIfSameClock<Stored extends string | null>(stored: Stored, wanted: Stored, zone: string): Stored {
  if (!stored || !wanted) return wanted
  const isNear = Math.abs(Date.parse(stored) - Date.parse(wanted)) <= minutes(60)
  return isNear && clockOf(stored, zone) === clockOf(wanted, zone) ? stored : wanted
}

/** The instant at which the clock shows a time during a shift; null when it does not. */
function instantWithin({ date, timezone, start, end }: Span, text: string | null | undefined): string | null {
  const time = timeIn(text)
  if (!time) return null
  const candidates = [date, daysLater(date, 1)].map((day) => iso(zoneDay(day, timezone).at(time)))
  return candidates.find((instant) => instant >= start && instant <= end) ?? null
}

/** The next free break slot of a day's window; they start over when the window is full. */
function staggeredSlot({ rows }: Tenant, span: Span, policy: BreakPolicy) {
  const opens = instantWithin(span, policy.window_start)
  const closes = instantWithin(span, policy.window_end)
  if (!opens || !closes || !policy.length_minutes) return null
  const length = minutes(policy.length_minutes)
  const slotCount = Math.max(1, Math.floor((Date.parse(closes) - Date.parse(opens)) / length))
  const before = rows('shifts', (other) => other.date === span.date && other.break_policy?.mode === 'stagger').length
  const rotation = policy.shuffle ? zoneDay(span.date, span.timezone).weekday : 0
  const start =
    Date.parse(opens) + ((Math.floor(before / (policy.max_simultaneous || 1)) + rotation) % slotCount) * length
  return { start: clockOf(iso(start), span.timezone), end: clockOf(iso(start + length), span.timezone) }
}

export type BreakRequest = { [Key in keyof ShiftBody as Extract<Key, `break_${string}`>]?: ShiftBody[Key] | null }

const isSameWindow = (policy: BreakPolicy, stored: StoredShift['break_policy'] | undefined) =>
  (['mode', 'window_start', 'window_end', 'length_minutes'] as const).every((key) => policy[key] === stored?.[key])

export function breakOf(tenant: Tenant, span: Span, asked: BreakRequest, stored?: StoredShift) {
  const policy = asked.break_policy
  function at(key: 'break_start' | 'break_end') {
    const before = stored?.[key] ?? null
    if (asked[key] === undefined) return before && before >= span.start && before <= span.end ? before : null
    return keepIfSameClock(before, instantWithin(span, asked[key]), span.timezone)
  }
  const [break_start, break_end] = [at('break_start'), at('break_end')]
  const between = break_start && break_end ? (Date.parse(break_end) - Date.parse(break_start)) / minutes(1) : 0
  const slotOf = (rule: BreakPolicy) =>
    isSameWindow(rule, stored?.break_policy) ? stored?.break_policy?.generated_slot : staggeredSlot(tenant, span, rule)
  return {
    break_start,
    break_end,
    break_minutes: Math.max(0, asked.break_minutes ?? policy?.length_minutes ?? between),
    break_paid: Boolean(asked.break_paid),
    break_policy: policy ? { ...policy, ...(policy.mode === 'stagger' && { generated_slot: slotOf(policy) }) } : null,
  }
}

/** The planned break of a shift that moves, as far from its new start as it was from the old. A fixed rule follows it. */
export function movedBreak(shift: StoredShift, span: Span): Partial<StoredShift> {
  if (!shift.break_start || !shift.break_end) return {}
  const move = (instant: string) => iso(Date.parse(instant) + Date.parse(span.start) - Date.parse(shift.start))
  const [break_start, break_end] = [move(shift.break_start), move(shift.break_end)]
  const rule = shift.break_policy?.mode === 'fixed' && shift.break_policy
  if (break_end > span.end) return { break_start: null, break_end: null, ...(rule && { break_policy: null }) }
  const times = { start_time: clockOf(break_start, span.timezone), end_time: clockOf(break_end, span.timezone) }
  return { break_start, break_end, ...(rule && { break_policy: { ...rule, ...times } }) }
}

/** An employee's shifts that stand in the way of a span. */
export const overlapping = ({ rows }: Tenant, recruiter_id: number | null, span: Span, exceptId?: number) =>
  rows(
    'shifts',
    (other) =>
      recruiter_id !== null &&
      other.recruiter_id === recruiter_id &&
      other.id !== exceptId &&
      other.status !== 'cancelled' &&
      other.start < span.end &&
      other.end > span.start,
  )

export function refuseLocked(shift: StoredShift) {
  if (shift.is_locked) refuse(423, 'This shift is part of a finalized payroll.')
}

/** Enters a change into the employee's audit trail. */
export function recordChange(request: Pick<StaffRequest, 'add' | 'me' | 'now'>, shift: StoredShift, what: string) {
  const { add, me, now } = request
  const timestamp = `${dayOf(Date.parse(now), shift.timezone).date} ${clockOf(now, shift.timezone)}`
  const action = `${what} the shift of ${shift.date}`
  add('shift_audit', { recruiter_id: shift.recruiter_id, timestamp, user: me.full_name, action })
}

/** Approved leave takes the place of the shift that it was asked for, unless that has begun. */
export function replaceByLeave(request: Omit<StaffRequest, 'body'>, leave: StoredLeave) {
  const shift = linkedShift(request, leave)
  if (!shift || shift.punch_in) return
  request.change('shifts', shift.id, { status: 'cancelled', leave_id: leave.id })
  recordChange(request, shift, 'Approved leave for')
}
