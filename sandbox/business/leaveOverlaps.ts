// What else stands in the calendar of an employee while they are, or want to be, on leave.
import { groupBy, sum, within } from '../core/lists'
import { iso, minutes, zoneDay } from '../core/zoneDay'
import { coversDate, type StoredLeave, type StoredShift } from './schedule'
import type { StaffRequest } from './staffRoutes'

function once<Value>(make: () => Value) {
  let made: Value | undefined
  return () => {
    made ??= make()
    return made
  }
}

/** Tells the approved leave that keeps somebody from a shift: it was asked for this one, or for all of its day. */
export function leaveFinder({ rows }: Pick<StaffRequest, 'rows'>) {
  const approved = groupBy(
    rows('leave_requests', ({ status }) => status === 'approved'),
    ({ recruiter_id }) => recruiter_id,
  )
  return ({ recruiter_id, leave_id, date, status, punch_in }: StoredShift) =>
    approved
      .get(recruiter_id ?? 0)
      ?.find(
        (leave) =>
          leave.id === leave_id ||
          (leave.duration_mode === 'full_day' && coversDate(leave, date) && status !== 'cancelled' && !punch_in),
      )
}

/** Nobody clocks out to the minute, and payroll rounds such minutes away. */
const LEEWAY = minutes(15)

/** Who is away in the middle of a shift clocks that as a break. */
export function isWorkedDuring(leave: StoredLeave, { date, timezone, end, punch_in, punch_out, breaks }: StoredShift) {
  if (!punch_in || !coversDate(leave, date)) return false
  if (!leave.start_time || !leave.end_time) return leave.duration_mode === 'full_day'
  const day = zoneDay(date, timezone)
  const [start, finish] = [day.at(leave.start_time), day.at(leave.end_time)]
  const duringLeave = (from: string, until: string) =>
    Math.max(0, Math.min(Date.parse(until), finish) - Math.max(Date.parse(from), start))
  const clockOut = punch_out?.at ?? end
  const away = sum(breaks, (pause) => duringLeave(pause.start, pause.end ?? clockOut))
  return duringLeave(punch_in.at, clockOut) - away > LEEWAY
}

/** Reads each table at most once for all of these requests. */
export function leaveOverlaps(
  { rows, company, now }: Pick<StaffRequest, 'rows' | 'company' | 'now'>,
  leaves: StoredLeave[],
) {
  const day = (date: string) => zoneDay(date, company.timezone)
  const byEmployee = groupBy(leaves, ({ recruiter_id }) => recruiter_id)

  /** Some hours of a day, without a time, could lie anywhere in it, so nothing is known to overlap them. */
  function covers(leave: StoredLeave, from: string, until: string) {
    const { start_date, end_date, start_time, end_time } = leave
    if (start_time && end_time)
      return from < iso(day(end_date).at(end_time)) && until > iso(day(start_date).at(start_time))
    return leave.duration_mode === 'full_day' && from < iso(day(end_date).end) && until > iso(day(start_date).start)
  }

  const isOnLeave = (employee: number | null, date: string) =>
    byEmployee.get(employee ?? 0)?.some(({ start_date, end_date }) => within(date, start_date, end_date))

  const shifts = once(() =>
    groupBy(
      rows('shifts', (shift) => shift.status !== 'cancelled' && isOnLeave(shift.recruiter_id, shift.date)),
      ({ recruiter_id }) => recruiter_id,
    ),
  )
  const slots = once(() =>
    groupBy(
      rows('availability_slots', (slot) => isOnLeave(slot.recruiter_id, slot.date)),
      ({ recruiter_id }) => recruiter_id,
    ),
  )
  const bookings = once(() =>
    groupBy(
      rows('bookings', ({ provider_id, status }) => status === 'booked' && byEmployee.has(provider_id)),
      ({ provider_id }) => provider_id,
    ),
  )

  const slotsDuring = (leave: StoredLeave) =>
    (slots().get(leave.recruiter_id) ?? []).filter(({ date, start_time, end_time }) =>
      covers(leave, iso(day(date).at(start_time)), iso(day(date).at(end_time))),
    )

  return {
    shifts: (leave: StoredLeave) =>
      (shifts().get(leave.recruiter_id) ?? []).filter(({ start, end }) => covers(leave, start, end)),
    slots: (leave: StoredLeave) => slotsDuring(leave).filter(({ booked }) => !booked),
    /** Interviews and team meetings. */
    meetings: (leave: StoredLeave) => slotsDuring(leave).filter(({ booked }) => booked),
    /** A visit that is over waits for nobody, also when it was never completed. */
    bookings: (leave: StoredLeave) =>
      (bookings().get(leave.recruiter_id) ?? [])
        .filter(({ start, end }) => Date.parse(end) > Date.parse(now) && covers(leave, start, end))
        .sort((a, b) => a.start.localeCompare(b.start)),
  }
}

export type LeaveOverlaps = ReturnType<typeof leaveOverlaps>
