// A manager publishes an employee's bookable time, and reads it with the leave that blocks it.

import { daysBetween } from '@/core/dates/formatDate'
import type { RecurringAvailability, ServiceSlot } from '@/services/availability/availabilityApi'
import type { AvailabilityRow } from '@/services/availability/availabilityRow'
import { LEAVE_OVERLAP_CODE } from '@/services/availability/leaveConflict'
import { type AvailabilitySlot, coversDate, type StoredLeave } from '../../business/schedule'
import { asGivenBy } from '../../business/serviceTerms'
import { isActive, type StaffMember } from '../../business/staff'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import { byId, groupBy } from '../../core/lists'
import { refuse } from '../../core/session'
import { daysLater, iso, zoneDay } from '../../core/zoneDay'
import { clockOf, minutesOf, windowOf } from './slots'

type Tenant = Pick<StaffRequest, 'rows' | 'add'>
type Times = Pick<AvailabilitySlot, 'start_time' | 'end_time'>
type DayWindow = ReturnType<typeof windowOf>
/** Minutes of a day. */
type Span = [from: number, until: number]

/**
 * In minutes. It is both the least duration a request may ask for and the smallest remainder that
 * `uncovered` keeps.
 */
const SHORTEST_SLOT = 5
/**
 * Both ends of a range count, so this admits a full leap year.
 */
const LONGEST_RANGE_DAYS = 366
const WHOLE_DAY: Span = [0, 24 * 60]

const spanOf = ({ start_time, end_time }: Times): Span => [minutesOf(start_time), minutesOf(end_time)]
/**
 * Shared minutes of two spans: 540–600 and 570–660 share 30. Spans that only touch share 0, and
 * the outer maximum keeps separate ones from going negative.
 */
const overlap = (a: Span, b: Span) => Math.max(0, Math.min(a[1], b[1]) - Math.max(a[0], b[0]))

const approvedLeave = ({ rows }: Tenant, member: StaffMember) =>
  rows('leave_requests', ({ recruiter_id, status }) => recruiter_id === member.id && status === 'approved')

/**
 * Gives one entry for each leave that takes at least a minute of the window, and an empty list
 * when nothing does.
 */
function leaveDuring(leaves: StoredLeave[], window: DayWindow) {
  return leaves.flatMap((leave) => {
    const { id, leave_type, status, start_time, end_time } = leave
    // Leave with both times is away for those hours on each day it covers; if either is missing,
    // the whole day counts. Leave from 12:00 to 13:00 takes 60 minutes of a window from 09:00 to
    // 17:00.
    const away = start_time && end_time ? spanOf({ start_time, end_time }) : WHOLE_DAY
    const overlap_minutes = coversDate(leave, window.date) ? overlap(away, spanOf(window)) : 0
    return overlap_minutes ? [{ leave_id: id, leave_type, leave_status: status, overlap_minutes }] : []
  })
}

/**
 * Has to run before anything is stored, since it refuses by throwing. A single minute of approved
 * leave blocks its window; the message names the first such date, while `leave_conflicts` lists
 * them all.
 */
function requireAvailable(tenant: Tenant, member: StaffMember, windows: DayWindow[]) {
  if (!isActive(member)) refuse(409, `${member.full_name} is archived.`)
  const leaves = approvedLeave(tenant, member)
  const blocked = windows.filter((window) => leaveDuring(leaves, window).length)
  if (!blocked[0]) return
  refuse(409, {
    error_code: LEAVE_OVERLAP_CODE,
    message: `${member.full_name} has approved time off on ${blocked[0].date}.`,
    leave_conflicts: blocked.flatMap((window) => leaveDuring(leaves, window)),
  })
}

/** What is left of a span beside the others. */
function uncovered(span: Span, others: Span[]): Span[] {
  // Each piece is split into what lies before and after the taken span: 540–600 without 560–580
  // leaves 540–560 and 580–600. A span that lies elsewhere changes nothing, because one of the two
  // halves is then the whole piece and the other has a negative length and is filtered out.
  const without = (pieces: Span[], [from, until]: Span) =>
    pieces
      .flatMap(([start, end]): Span[] => [
        [start, Math.min(end, from)],
        [Math.max(start, until), end],
      ])
      // At once: what is left over would double with each of the others.
      .filter(([start, end]) => end - start >= SHORTEST_SLOT)
  return others.reduce(without, [span])
}

/** The body's slots within a window; after a break they begin anew. */
function cut(window: DayWindow, body: Partial<RecurringAvailability>): Span[] {
  const [length, cooling] = [Number(body.duration), Number(body.cooling_time ?? 0)]
  // A missing duration is NaN by now and fails here. The lower bounds also guarantee that the loop
  // below moves forward with each step.
  if (!(Number.isInteger(length + cooling) && length >= SHORTEST_SLOT && cooling >= 0))
    refuse(400, 'A slot lasts at least 5 whole minutes, and cooling time cannot be negative.')
  const { break_start_time: pauseStart, break_end_time: pauseEnd } = body
  if (Boolean(pauseStart) !== Boolean(pauseEnd)) refuse(400, 'A break needs a start and an end.')
  const pauses = pauseStart ? [spanOf(windowOf(window.date, pauseStart, pauseEnd))] : []

  // From 09:00 to 12:00 with a break from 10:00 to 10:30, slots of 30 minutes and 10 of cooling
  // begin at 09:00, 10:30 and 11:10. Cooling only separates slots: the last one of a stretch may
  // end right at its edge.
  const slots: Span[] = []
  for (const [from, until] of uncovered(spanOf(window), pauses))
    for (let start = from; start + length <= until; start += length + cooling) slots.push([start, start + length])
  return slots.length ? slots : refuse(400, 'No slot of this length fits into this time.')
}

/** Adds only what is not published yet, so that a range can be saved again after one of its dates was refused. */
function publish(tenant: Tenant, member: StaffMember, dates: string[], body: Partial<RecurringAvailability>) {
  const windows = dates.map((date) => windowOf(date, body.start_time, body.end_time))
  // All dates are judged together, so leave on one of them refuses the whole range before any slot
  // is added.
  requireAvailable(tenant, member, windows)
  // Grouped once, so that a year's range does not search all slots again for each date. Booked
  // slots and meetings are included and count as taken too.
  const stored = groupBy(
    tenant.rows('availability_slots', ({ recruiter_id }) => recruiter_id === member.id),
    ({ date }) => date,
  )
  // The slots are cut from the window first and reduced by what is stored afterwards, so existing
  // time does not shift the grid. With 09:00–09:30 stored, a new 09:00–10:00 becomes 09:30–10:00;
  // publishing the same range twice creates 0 the second time. The list is complete before the
  // first `add`, so a refusal from `cut` stores nothing.
  const slots = windows.flatMap((window) => {
    const taken = stored.get(window.date)?.map(spanOf) ?? []
    return cut(window, body)
      .flatMap((span) => uncovered(span, taken))
      .map(([from, until]) => ({ date: window.date, start_time: clockOf(from), end_time: clockOf(until) }))
  })
  for (const slot of slots)
    tenant.add('availability_slots', { ...slot, recruiter_id: member.id, created_by_manager: true })
  return { created: slots.length }
}

/** The daily request, when it names its employee. */
export function publishDay(request: StaffRequest) {
  const { body, me, find } = request
  const member = find('staff', body.recruiter_id)
  // Managers may publish for anybody, others only for themselves.
  if (!me.is_manager && member.id !== me.id) refuse(403, 'You are not allowed to do this.')
  return publish(request, member, [String(body.date)], body)
}

function upcomingRows(request: StaffRequest): AvailabilityRow[] {
  const { rows, find, params, today, company } = request
  const member = find('staff', params.id)
  const leaves = approvedLeave(request, member)
  const services = byId(rows('services'))
  // Keyed by the instant at which a booking begins, so the count below takes in only bookings that
  // start exactly with the slot, not those that start later within it.
  const bookingsAt = groupBy(
    rows('bookings', ({ provider_id, status }) => provider_id === member.id && status === 'booked'),
    ({ start }) => start,
  )
  return rows('availability_slots', ({ recruiter_id, date }) => recruiter_id === member.id && date >= today)
    .sort((a, b) => a.date.localeCompare(b.date) || a.start_time.localeCompare(b.start_time))
    .map((slot) => {
      // A row has room for one leave; if several overlap the slot, the first one found is shown
      // with its own minutes.
      const [leave] = leaveDuring(leaves, slot)
      // The slot has wall time and bookings have instants. It is converted by the company's zone
      // and formatted with `iso`, since the map finds only identical text.
      const start = iso(zoneDay(slot.date, company.timezone).at(slot.start_time))
      return {
        ...slot,
        service: slot.meeting_title,
        capacity: services.get(slot.service_id ?? 0)?.default_capacity,
        booked_count: bookingsAt.get(start)?.length ?? 0,
        blocked_by_leave: Boolean(leave),
        leave_id: leave?.leave_id,
        leave_type: leave?.leave_type,
        leave_overlap_minutes: leave?.overlap_minutes,
      }
    })
}

function addServiceSlot(request: StaffRequest<ServiceSlot>) {
  const { body, params, find, rows, add } = request
  const member = find('staff', params.id)
  // The duration and booking mode used below are the service's terms for this member, which need
  // not be those of the service itself.
  const service = asGivenBy(find('services', body.service_id), member)
  // Checked before the next line does arithmetic with the start.
  if (!/^\d\d:\d\d$/.test(body.start_time ?? '')) refuse(400, 'A slot needs a date and a start.')
  // The end follows from the service: 09:30 with 45 minutes is 570 + 45 = 615, so 10:15.
  const window = windowOf(body.date, body.start_time, clockOf(minutesOf(String(body.start_time)) + service.duration))
  requireAvailable(request, member, [window])

  const slot = { ...window, recruiter_id: member.id, service_id: service.id }
  // A different service at the same start is no duplicate, so an employee can offer several
  // services for one time.
  const isSame = (other: AvailabilitySlot) =>
    other.recruiter_id === member.id &&
    other.service_id === service.id &&
    other.date === slot.date &&
    other.start_time === slot.start_time
  if (rows('availability_slots', isSame).length) refuse(409, 'This slot exists already.')
  // The mode is copied to the slot, where 'group' makes `fragments` treat it as a class that is
  // never split.
  return add('availability_slots', { ...slot, mode: service.booking_mode, created_by_manager: true })
}

export function publishingRoutes(manager: StaffRoutes) {
  const employee = '/api/manager/employees/:id'
  manager.get(`${employee}/availability`, upcomingRows)
  manager.post<ServiceSlot>(`${employee}/add-service-slot`, addServiceSlot)
  manager.post<RecurringAvailability>(`${employee}/set-recurring-availability`, (request) => {
    const { start_date = '', end_date = '' } = request.body
    // Both days count: the 1st to the 7th is a difference of 6 and a length of 7.
    const length = daysBetween(start_date, end_date) + 1
    // Written as a negation so that NaN is refused as well; `length < 1` would let it through.
    if (!(length >= 1)) refuse(400, 'The end date must not be before the start date.')
    if (length > LONGEST_RANGE_DAYS) refuse(400, 'A pattern covers a year at most.')
    const dates = Array.from({ length }, (_, day) => daysLater(start_date, day))
    return publish(request, request.find('staff', request.params.id), dates, request.body)
  })
}
