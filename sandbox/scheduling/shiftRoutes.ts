/*
 * Lists, exports, creates, changes and deletes shifts, and tells a planner when an employee is
 * free. The range and the export share one selection, which also enforces whose shifts the caller
 * may see. Writes first look up their rows and refuse conflicts, then store the change and enter
 * it in the audit trail. Time and break arithmetic is left to the planning helpers, and all
 * lasting state is in the tenant's rows.
 */
import type { Hono } from 'hono'
import type { ShiftBody } from '@/scheduling/shared/shiftsApi'
import { leaveFinder } from '../business/leaveOverlaps'
import { addShift, type StoredShift, scheduledHours } from '../business/schedule'
import { isActive } from '../business/staff'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import { holidayCountry, isHoliday, WEEKLY_HOURS } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { csvAnswer } from '../core/fileAnswers'
import { byId, groupBy, only, within } from '../core/lists'
import { refuse } from '../core/session'
import { mondayOf } from '../core/zoneDay'
import { fragments, overlaps } from './availability/fragments'
import {
  breakOf,
  clockOf,
  keepIfSameClock,
  movedBreak,
  onClockOf,
  overlapping,
  recordChange,
  refuseLocked,
  type Span,
  spanOf,
} from './shiftPlanning'
import { shiftView } from './shiftView'

const SHIFTS = '/automation/shifts'
/**
 * The statuses that a request may set. The element type is unknown so that an unchecked value from
 * the body can be tested against the list.
 */
const PLANNED_STATUSES: readonly unknown[] = ['assigned', 'accepted', 'pending', 'rejected', 'cancelled']

/**
 * Instants are compared as text, giving 1, -1 or 0 for equal starts.
 */
const byStart = (a: StoredShift, b: StoredShift) => Number(a.start > b.start) - Number(a.start < b.start)

/** Shifts without an employee are listed when the whole team is asked for. */
function shiftsAskedFor({ query, rows, me }: StaffRequest): StoredShift[] {
  // Empty pieces are dropped before conversion, since they would turn into id 0: "4,,7" gives 4
  // and 7. A missing parameter gives an empty set.
  const ids = new Set(query.recruiter_ids?.split(',').filter(Boolean).map(Number))
  const mayPlan = me.is_manager || me.can_manage_shifts
  // Other employees must name exactly their own id; leaving the list out is refused too, not
  // narrowed to themselves.
  if (!mayPlan && (ids.size !== 1 || !ids.has(me.id))) refuse(403, 'You can see only your own shifts.')
  // Only active staff need to be named for the request to count as the whole team.
  const isWholeTeam = rows('staff', isActive).every(({ id }) => ids.has(id))
  return rows(
    'shifts',
    ({ date, recruiter_id }) =>
      within(date, query.start_date, query.end_date) && (recruiter_id ? ids.has(recruiter_id) : isWholeTeam),
  ).sort(byStart)
}

/** The shifts that take their employee past a week's regular hours, of which the range may hold only a part. Holidays do not count. */
function overtimeShiftIds({ rows }: StaffRequest, listed: StoredShift[]): Set<number> {
  // One key per employee and week, so a Wednesday and a Sunday shift of the same week fall into
  // one group.
  const weekOf = ({ recruiter_id, date }: StoredShift) => `${recruiter_id} ${mondayOf(date)}`
  const weeks = new Set(listed.map(weekOf))
  const staff = byId(rows('staff'))
  // Reads the table again instead of using the listed shifts: a range that starts on Thursday must
  // still count the hours from Monday.
  const active = rows(
    'shifts',
    (shift) =>
      Boolean(shift.recruiter_id) &&
      shift.status !== 'cancelled' &&
      weeks.has(weekOf(shift)) &&
      !isHoliday(holidayCountry(staff.get(shift.recruiter_id ?? 0)), shift),
  )
  const ids = new Set<number>()
  // Sorting comes before grouping, because hours have to add up in the order worked for the right
  // shift to be marked.
  for (const week of groupBy(active.sort(byStart), weekOf).values()) {
    let hours = 0
    for (const shift of week) {
      hours += scheduledHours(shift)
      // If the limit were 40, five shifts of 9 hours would add up to 45 and only the fifth would
      // be marked. Reaching the limit exactly is not overtime.
      if (hours > WEEKLY_HOURS) ids.add(shift.id)
    }
  }
  return ids
}

/**
 * A shift that moves passes its own id so that it does not clash with itself. Without an employee
 * nothing can overlap.
 */
function refuseOverlap(request: StaffRequest<ShiftBody>, recruiter_id: number | null, span: Span, exceptId?: number) {
  if (overlapping(request, recruiter_id, span, exceptId).length)
    refuse(409, 'The employee already has a shift at this time.')
}

const textsOf = ({ location, note, role }: ShiftBody) =>
  only({ location: location ?? undefined, note: note ?? undefined, role: role ?? undefined }, [
    'location',
    'note',
    'role',
  ])

/**
 * A missing or unlisted status yields an empty object, so spreading it sets nothing and the
 * caller's fallback stays in force.
 */
const statusOf = ({ status }: ShiftBody) =>
  PLANNED_STATUSES.includes(status) ? { status: status as StoredShift['status'] } : {}

function create(backend: Backend, request: StaffRequest<ShiftBody>) {
  const { body, find, company } = request
  const member = find('staff', body.recruiter_id)
  const slot = body.availability_id ? find('availability_slots', body.availability_id) : undefined
  if (slot && slot.recruiter_id !== member.id) refuse(400, 'This slot belongs to another employee.')
  // Slot hours are on the company's clock, typed hours on the employee's. A slot at 23:00 becomes
  // a shift at 00:00 on the next date for someone one hour ahead.
  const span = slot
    ? onClockOf(member, spanOf(slot.date, slot.start_time, slot.end_time, company.timezone))
    : spanOf(body.date, body.clock_in, body.clock_out, member.timezone)
  refuseOverlap(request, member.id, span)
  // No stored shift is passed for the break, so it comes from the body alone.
  const shift = addShift(backend, {
    company_id: company.id,
    recruiter_id: member.id,
    availability_id: slot?.id,
    ...span,
    ...textsOf(body),
    ...statusOf(body),
    ...breakOf(request, span, body),
  })
  recordChange(request, shift, 'Created')
  return Response.json({ shift: shiftView(backend, shift) }, { status: 201 })
}

/**
 * Refusals come first, then the new span is worked out and checked, and one change stores
 * everything.
 */
function update(request: StaffRequest<ShiftBody>): StoredShift {
  const { body, find, change, params } = request
  const shift = find('shifts', params.id)
  refuseLocked(shift)
  // The link to the leave alone does not block editing; only leave that is still approved does.
  if (shift.leave_id && find('leave_requests', shift.leave_id).status === 'approved')
    refuse(409, 'This shift was replaced by time off.')
  // The result is not needed: the lookup makes an unknown slot id fail before anything is stored.
  if (body.availability_id) find('availability_slots', body.availability_id)
  // A time that is not sent reads as before.
  const wanted = spanOf(
    body.date ?? body.clock_in?.slice(0, 10) ?? shift.date,
    body.clock_in ?? clockOf(shift.start, shift.timezone),
    body.clock_out ?? clockOf(shift.end, shift.timezone),
    shift.timezone,
  )
  // On the night when clocks go back, 02:30 can mean two instants. An unchanged clock time keeps
  // the stored one, so editing a note does not shift the hours.
  const span = {
    ...wanted,
    start: keepIfSameClock(shift.start, wanted.start, shift.timezone),
    end: keepIfSameClock(shift.end, wanted.end, shift.timezone),
  }
  // Checked only when the hours change, so a shift that already overlaps can still get a new note
  // or status.
  if (span.start !== shift.start || span.end !== shift.end) refuseOverlap(request, shift.recruiter_id, span, shift.id)
  // Once it is punched, the clock and the review decide its status.
  const { status = shift.status } = (shift.recruiter_id && !shift.punch_in && statusOf(body)) || {}
  // An absent break_paid means that the body says nothing of breaks, so the stored break moves
  // along: a start moved from 09:00 to 10:00 takes a 12:00 break to 13:00. If it is present, the
  // break is worked out anew from the body and the stored shift.
  const saved = change('shifts', shift.id, {
    ...span,
    ...textsOf(body),
    ...only(body, ['availability_id']),
    status,
    // Back on the schedule, it has nothing to do with the leave that was cancelled.
    ...(status !== 'cancelled' && { leave_id: null }),
    ...(body.break_paid === undefined ? movedBreak(shift, span) : breakOf(request, span, body, shift)),
  })
  // Uses the saved row, so the trail names the date that the shift has now.
  recordChange(request, saved, 'Updated')
  return saved
}

/**
 * Each check runs over the whole list before the first removal, so one locked or clocked shift
 * keeps all of them in place.
 */
function removeAll(request: Omit<StaffRequest, 'body'>, ids: readonly unknown[]) {
  const shifts = ids.map((id) => request.find('shifts', id))
  shifts.forEach(refuseLocked)
  if (shifts.some(({ punch_in }) => punch_in)) refuse(409, 'Hours were clocked on this shift, so it stays.')
  for (const shift of shifts) {
    request.remove('shifts', shift.id)
    // The row is gone by now, but the copy held here still supplies the employee and date for the
    // trail.
    recordChange(request, shift, 'Deleted')
  }
  return { message: `${shifts.length} shift(s) deleted.` }
}

function exportRows(request: StaffRequest) {
  const staff = byId(request.rows('staff'))
  const leaveOf = leaveFinder(request)
  // The cells of each row must stay in the order of the headings. Cancelled shifts and those
  // covered by leave are exported with zero paid hours.
  return [
    ['Employee', 'Date', 'Start', 'End', 'Time zone', 'Break minutes', 'Paid hours', 'Status', 'Location', 'Note'],
    ...shiftsAskedFor(request).map((shift) => [
      staff.get(shift.recruiter_id ?? 0)?.full_name ?? 'Unassigned',
      shift.date,
      clockOf(shift.start, shift.timezone),
      clockOf(shift.end, shift.timezone),
      shift.timezone,
      shift.break_minutes,
      shift.status === 'cancelled' || leaveOf(shift) ? 0 : scheduledHours(shift),
      leaveOf(shift) ? 'on leave' : shift.status,
      shift.location,
      shift.note,
    ]),
  ]
}

export function shiftRoutes(app: Hono, backend: Backend) {
  const planner = staffRoutes(app, backend, 'can_manage_shifts')

  staffRoutes(app, backend, 'employee').get(`${SHIFTS}/range`, (request) => {
    // Comes first because it also refuses callers who ask for others' shifts.
    const shifts = shiftsAskedFor(request)
    const overtime = overtimeShiftIds(request, shifts)
    // Built once for the request and then asked for each shift.
    const leaveOf = leaveFinder(request)
    return {
      shifts: shifts.map((shift) => ({
        ...shiftView(backend, shift, leaveOf(shift)),
        overtime_risk: overtime.has(shift.id),
      })),
    }
  })
  planner.get('/manager/recruiters/:id/availability', (request) => {
    const { id: employeeId } = request.find('staff', request.params.id)
    const { start_date: from = '2000-01-01', end_date: to } = request.query
    const { open, held, reserved } = fragments(request, { employeeId, from, to })
    // The free part's fields replace the slot's own while its id is kept. Entries with nothing
    // free are dropped here but serve below to match visits.
    const free = open.flatMap(({ slot, free }) => (free ? { ...slot, ...free } : []))
    // A visit has the slot that it fills; one that fills none has no slot to link.
    const visits = reserved.map(({ bookings: [{ id }], ...visit }) => {
      // Only a slot with no free time left can count as filled, and it must share the visit's date
      // and overlap its hours.
      const filled = open.find(({ slot, free }) => !free && slot.date === visit.date && overlaps(slot, visit))
      // Booking 12 without such a slot gets the id -12, which cannot be mistaken for a positive
      // slot id.
      return { ...visit, id: filled?.slot.id ?? -id, booked: true }
    })
    const slots = [...held, ...free, ...visits]
    // Date and time are joined into one text, which sorts by day first and then by start.
    return { availability: slots.sort((a, b) => (a.date + a.start_time).localeCompare(b.date + b.start_time)) }
  })
  planner.get(`${SHIFTS}/export`, (request) => csvAnswer('shifts.csv', exportRows(request)))
  planner.post<ShiftBody>(`${SHIFTS}/create`, (request) => create(backend, request))
  planner.put<ShiftBody>(`${SHIFTS}/update/:id`, (request) => ({ shift: shiftView(backend, update(request)) }))
  planner.delete(`${SHIFTS}/delete/:id`, (request) => removeAll(request, [request.params.id]))
  // Without a list nothing is deleted, and the message reports 0.
  planner.post<{ shift_ids: number[] }>(`${SHIFTS}/delete-bulk`, (request) =>
    removeAll(request, request.body.shift_ids ?? []),
  )
}
