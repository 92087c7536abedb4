/*
 * Turns stored slots, bookings and interviews into calendar events. Both the team's calendar and
 * the caller's own start from `fragments`, which sorts time into `open`, `reserved` and `held`;
 * each of these is then given an id, a type and a title. Reading is not free of writes, since
 * `fragments` stores a slot as several once a booking splits it. The details endpoint is separate
 * and decides by the caller's role how much of a booking to tell.
 */
import type { Hono } from 'hono'
import type { StoredSlot } from '@/employee/dashboard/ownCalendar'
import type { MasterEvent } from '@/recruiting/widgets/widgetsApi'
import type { CalendarEntry } from '@/scheduling/availability/calendarEntries'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { byId, only } from '../../core/lists'
import { refuse } from '../../core/session'
import { daysLater, iso, zoneDay } from '../../core/zoneDay'
import { bookingViews } from '../../services/front_desk/bookingViews'
import { handles } from '../../services/front_desk/desk'
import { clientMeetingLink } from '../../settings/data'
import { visibleDetails } from '../../settings/visibleDetails'
import { fragments, freeEntries, type Reservation, type WallTimes } from './fragments'

/** How far back each calendar reaches. */
const PAST_DAYS = { team: 31, own: 366 }

/**
 * Keeps only whose time it is and when, so that the other columns of an interview or slot do not
 * end up in the event.
 */
const wallTimesOf = (row: WallTimes) => only(row, ['recruiter_id', 'date', 'start_time', 'end_time'])

type TeamEntry = WallTimes & CalendarEntry & Pick<MasterEvent, 'title' | 'type'>

function teamEntries(request: StaffRequest): TeamEntry[] {
  const { rows, today } = request
  const services = byId(rows('services'))
  // No employee and no end are given, so this covers everybody and everything to come. Interviews
  // are read from their own table and are not bound to this range.
  const { open, reserved, held } = fragments(request, { from: daysLater(today, -PAST_DAYS.team) })
  const interviews = rows('interview_bookings', ({ status }) => status === 'booked')
  const startOf = ({ recruiter_id, date, start_time }: WallTimes) => `${recruiter_id} ${date} ${start_time}`
  // `open` also lists slots of which nothing is free, so a fully booked slot still counts as
  // existing. Only a start whose slot was removed or is held is missing here.
  const openStarts = new Set(open.map(({ slot }) => startOf(slot)))
  // An interview can point to a slot that is itself held. These ids keep it from being listed a
  // second time as a meeting.
  const interviewSlots = new Set(interviews.map(({ availability_id }) => availability_id))

  function bookingEntry({ bookings, ...times }: Reservation): TeamEntry {
    const service = services.get(bookings[0].service_id)
    // A class that was closed is still given to those who have booked it.
    const capacity = openStarts.has(startOf(times)) ? service?.default_capacity : bookings.length
    // With three bookings, a class of ten that is still open shows 3 of 10; once closed it shows 3
    // of 3, so no seat seems free.
    const seats = { mode: 'group', capacity, booked_count: bookings.length }
    return {
      ...times,
      ...(service?.booking_mode === 'group' && seats),
      id: `appointment-${bookings[0].id}`,
      type: 'Booking',
      title: service?.name,
      booked: true,
      appointment_ids: bookings.map(({ id }) => id),
      service_name: service?.name,
    }
  }
  // The id prefixes keep entries apart that come from different tables with the same number:
  // booking 5 and interview 5 are both in this list.
  return [
    ...freeEntries(open, services).map((entry) => ({ ...entry, type: 'Available' })),
    ...reserved.map(bookingEntry),
    ...interviews.map((interview) => ({
      ...wallTimesOf(interview),
      ...only(interview, ['candidate_name', 'meeting_link']),
      id: `interview-${interview.id}`,
      type: 'Interview',
      title: `Interview with ${interview.candidate_name}`,
      booked: true,
      booking_ids: [interview.id],
    })),
    ...held
      .filter(({ id }) => !interviewSlots.has(id))
      .map((slot) => ({
        ...wallTimesOf(slot),
        id: `meeting-${slot.id}`,
        type: 'Meeting',
        title: slot.meeting_title,
        booked: true,
        meeting_link: slot.meeting_link,
      })),
  ]
}

/** Everybody's free and booked time, as the availability calendar and the master calendar both read it. */
function teamEvents(request: StaffRequest): (CalendarEntry & MasterEvent)[] {
  const staff = byId(request.rows('staff'))
  return teamEntries(request).map((entry) => {
    // Wall times become instants by the entry's own date, because the offset changes with daylight
    // saving: 09:00 in Toronto is 13:00 UTC in July and 14:00 UTC in January.
    const day = zoneDay(entry.date, request.company.timezone)
    // An entry whose employee is not found stays in the calendar, only without a name and
    // department.
    const { full_name, department_id } = staff.get(entry.recruiter_id) ?? {}
    const [start, end] = [iso(day.at(entry.start_time)), iso(day.at(entry.end_time))]
    return { ...entry, start, end, recruiter: full_name, recruiter_label: full_name, department_id }
  })
}

/** The caller's slots, cut where they are booked. */
export function ownSlotEvents(backend: Backend, request: StaffRequest): StoredSlot[] {
  const { rows, me, today, company } = request
  const services = byId(rows('services'))
  const { open, reserved, held } = fragments(request, { employeeId: me.id, from: daysLater(today, -PAST_DAYS.own) })
  // Bookings that begin together become one event, which takes its id and service name from the
  // first of them. The name passes through `visibleDetails`, so it is what this employee may see.
  const booked = reserved.map(({ bookings: [booking], ...times }) => ({
    ...times,
    id: `appointment-${booking.id}`,
    booked: true,
    service_name: visibleDetails(backend, me, booking).service_name,
  }))
  // Held slots are passed on as stored, under their plain numeric id, while free and booked ones
  // carry a prefixed text id.
  return [...freeEntries(open, services), ...booked, ...held].map((slot) => ({
    ...slot,
    type: 'availability',
    timezone: company.timezone,
  }))
}

/** The desk is told everything; the booking's own employee what the tenant lets them see. */
function appointmentDetails(backend: Backend, request: StaffRequest): Partial<ManagerBooking> {
  const { me, find, params } = request
  const booking = find('bookings', params.id)
  // Somebody else's booking is answered as not found rather than as forbidden.
  if (!handles(me, booking)) refuse(404, 'Not found.')
  if (me.is_manager || me.can_manage_shifts)
    return { ...bookingViews(backend, request)(booking), meeting_link: clientMeetingLink(backend, booking) }
  // Everything below is read from `shown` and not from `booking`; taking a field from the booking
  // directly would bypass what the tenant has set.
  const shown = visibleDetails(backend, me, booking)
  return {
    client: { full_name: shown.candidate_name, email: shown.candidate_email },
    service: { name: shown.service_name },
    payment_status: shown.payment_status,
    meeting_link: shown.meeting_link,
    manager_note: shown.notes,
  }
}

export function calendarRoutes(app: Hono, backend: Backend) {
  const planners = staffRoutes(
    app,
    backend,
    'can_manage_shifts',
    'can_manage_onboarding',
    'can_manage_onboarding_limited',
  )
  planners.get('/manager/calendar', (request) => ({ events: teamEvents(request) }))
  // Open to employees and not just planners, because `appointmentDetails` itself checks whose
  // booking it is.
  staffRoutes(app, backend, 'employee').get('/api/appointments/:id/details', (request) =>
    appointmentDetails(backend, request),
  )
}
