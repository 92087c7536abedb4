// What else stands in the calendar of an employee while they are, or want to be, on leave.
import { groupBy, sum, within } from '../core/lists'
import { daysLater, iso, minutes, zoneDay } from '../core/zoneDay'
import { coversDate, type StoredLeave, type StoredShift, scheduledHours, workedHours } from './schedule'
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

const WORKDAY_HOURS = 8

/** Some hours of a day, without a time, could lie anywhere in it, until there is no room for them beside those worked. */
function exceedsDay({ approved_hours, requested_hours }: StoredLeave, shift: StoredShift) {
  const paid = workedHours(shift) + (approved_hours ?? requested_hours)
  return minutes(60 * (paid - Math.max(scheduledHours(shift), WORKDAY_HOURS))) > LEEWAY
}

/** Who is away in the middle of a shift clocks that as a break. */
export function isWorkedDuring(leave: StoredLeave, shift: StoredShift) {
  const { date, timezone, end, punch_in, punch_out, breaks } = shift
  if (!punch_in || !coversDate(leave, date)) return false
  if (!leave.start_time || !leave.end_time) return leave.duration_mode === 'full_day' || exceedsDay(leave, shift)
  const day = zoneDay(date, timezone)
  const [start, finish] = [day.at(leave.start_time), day.at(leave.end_time)]
  const duringLeave = (from: string, until: string) =>
    Math.max(0, Math.min(Date.parse(until), finish) - Math.max(Date.parse(from), start))
  const clockOut = punch_out?.at ?? end
  const away = sum(breaks, (pause) => duringLeave(pause.start, pause.end ?? clockOut))
  return duringLeave(punch_in.at, clockOut) - away > LEEWAY
}

/** The shift that the leave was asked for, unless it was swapped or moved to another day since. */
export function linkedShift({ rows }: Pick<StaffRequest, 'rows'>, { shift_id, recruiter_id, start_date }: StoredLeave) {
  if (!shift_id) return undefined
  const [shift] = rows('shifts', ({ id }) => id === shift_id)
  return shift?.recruiter_id === recruiter_id && shift.date === start_date ? shift : undefined
}

/** Reads each table at most once for all of these requests, except to find the shifts that they were made for. */
export function leaveOverlaps(
  { rows, company, now }: Pick<StaffRequest, 'rows' | 'company' | 'now'>,
  leaves: StoredLeave[],
) {
  const day = (date: string) => zoneDay(date, company.timezone)
  const byEmployee = groupBy(leaves, ({ recruiter_id }) => recruiter_id)

  /** Hours without a time have none. */
  function spanOf(leave: StoredLeave): [from: string, until: string] | undefined {
    // A shift may end on the next day, and is told on its employee's own clock.
    const shift = linkedShift({ rows }, leave)
    if (shift) return [shift.start, shift.end]
    const [first, last] = [day(leave.start_date), day(leave.end_date)]
    const { start_time, end_time, duration_mode } = leave
    if (start_time && end_time) return [iso(first.at(start_time)), iso(last.at(end_time))]
    return duration_mode === 'full_day' ? [iso(first.start), iso(last.end)] : undefined
  }
  const spans = new Map(leaves.map((leave) => [leave.id, spanOf(leave)]))
  function covers({ id }: StoredLeave, from: string, until: string) {
    const [start, end] = spans.get(id) ?? []
    return Boolean(start && end && from < end && until > start)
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
      // A night's leave reaches into the next day.
      rows('availability_slots', ({ recruiter_id, date }) =>
        [date, daysLater(date, -1)].some((each) => isOnLeave(recruiter_id, each)),
      ),
      ({ recruiter_id }) => recruiter_id,
    ),
  )
  const bookings = once(() =>
    groupBy(
      rows('bookings', ({ provider_id, status }) => status === 'booked' && byEmployee.has(provider_id)),
      ({ provider_id }) => provider_id,
    ),
  )

  const shiftsOf = (leave: StoredLeave) => shifts().get(leave.recruiter_id) ?? []
  const slotsDuring = (leave: StoredLeave) =>
    (slots().get(leave.recruiter_id) ?? []).filter(({ date, start_time, end_time }) =>
      covers(leave, iso(day(date).at(start_time)), iso(day(date).at(end_time))),
    )

  return {
    shifts: (leave: StoredLeave) => shiftsOf(leave).filter(({ start, end }) => covers(leave, start, end)),
    /** A shift whose hours would be paid twice. */
    worked: (leave: StoredLeave) => shiftsOf(leave).find((shift) => isWorkedDuring(leave, shift)),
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
