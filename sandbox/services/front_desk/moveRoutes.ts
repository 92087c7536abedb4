/*
 * Changes a booking's time, service or employee and lists the services an employee gives. A patch
 * first builds the changed booking in memory, with its new end and prices, then checks it against
 * the employee's other bookings, meetings and published slots, and stores it last, so a refusal
 * leaves the booking as it was. Reassigning shares the conflict check but looks at neither prices
 * nor slots.
 */
import type { Hono } from 'hono'
import type { BookingChange } from '@/services/shared/managerBookingsApi'
import type { StoredService } from '../../booking/data'
import { bookingMails } from '../../booking/mails'
import type { Booking } from '../../business/bookings'
import { calendar } from '../../business/calendar'
import { asGivenBy } from '../../business/serviceTerms'
import { isActive } from '../../business/staff'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { round } from '../../core/lists'
import { refuse } from '../../core/session'
import { dayOf, iso, minutes, zoneDay } from '../../core/zoneDay'
import { statusOfPaid } from './bookingViews'
import { deskBooking } from './desk'

type Tenant = Pick<StaffRequest, 'rows' | 'find' | 'company'>

/** Refuses a booking that its employee cannot take. Unlike a client, the desk may also put one into the past. */
function checkFree(backend: Backend, { rows, find }: Tenant, booking: Booking, before: Booking) {
  const provider = find('staff', booking.provider_id)
  const service = find('services', booking.service_id)
  if (booking.status === 'cancelled') refuse(409, 'This booking is cancelled.')
  // A visit stays with its employee when new ones no longer go there.
  const isKept = booking.provider_id === before.provider_id && booking.service_id === before.service_id
  if (!isActive(provider) || !(isKept || provider.service_ids.includes(service.id)))
    refuse(409, `${provider.full_name} does not offer ${service.name}.`)
  // People in a group class share its service and start, so their overlap is no conflict. For any
  // other service this is false, and a single overlap refuses the booking.
  const isClassmate = (other: Booking) =>
    service.booking_mode === 'group' && other.service_id === service.id && other.start === booking.start
  // Touching times do not overlap: a booking that is busy until 11:00 leaves room for one that
  // starts at 11:00. The booking itself is left out, or its old time would block a small shift.
  const beside = rows(
    'bookings',
    (other) =>
      other.id !== booking.id &&
      other.provider_id === provider.id &&
      other.status !== 'cancelled' &&
      other.start < booking.busy_until &&
      other.busy_until > booking.start,
  )
  if (!beside.every(isClassmate)) refuse(409, `${provider.full_name} has another booking at this time.`)
  // The booking is not among those beside it: in a class for eight, seven others still let it in
  // and eight do not.
  if (beside.length && beside.length >= service.default_capacity) refuse(409, 'This class is full.')
  if (calendar(backend).isInMeeting(provider, booking.start, booking.busy_until))
    refuse(409, `${provider.full_name} has a meeting or an interview at this time.`)
}

/** The booking's time as an availability slot, and whether published slots cover it. */
function availabilityFor({ rows, company }: Tenant, booking: Booking) {
  const day = dayOf(Date.parse(booking.start), company.timezone)
  const [start_time, end_time] = [day.clock(Date.parse(booking.start)), day.clock(Date.parse(booking.end))]
  // Joins slots that touch or overlap, which needs them sorted by start. For a visit from 11:00 to
  // 13:00, slots 10:00–12:00 and 12:00–14:00 carry the end from 11:00 to 12:00 to 14:00, so it is
  // covered; if the second began at 12:30, it would stop at 12:00. The cooling time after the
  // visit need not be covered.
  const coveredUntil = rows('availability_slots', (slot) => slot.recruiter_id === booking.provider_id)
    .filter(({ date, booked }) => date === day.date && !booked)
    .sort((a, b) => a.start_time.localeCompare(b.start_time))
    .reduce((until, slot) => (slot.start_time <= until && slot.end_time > until ? slot.end_time : until), start_time)
  return { slot: { date: day.date, start_time, end_time }, isCovered: coveredUntil >= end_time }
}

/** What was booked keeps its price, whatever the service costs by now; another service changes it by what that costs more. */
function repriced(booking: Booking, former: StoredService, service: StoredService): Partial<Booking> {
  // A booking that has no service_price stored is taken to have cost what its former service costs
  // now.
  const { service_price = former.base_price } = booking
  if (service.id === booking.service_id || booking.client_package_id) return { service_price }
  // Only the difference between the services is applied, so extras sold with the visit survive: a
  // price of 90 with a service of 80, moved to one of 100, becomes 110.
  const price = Math.max(0, booking.price + service.base_price - service_price)
  const discount = Math.min(booking.discount, price)
  const taxed = booking.price - booking.discount
  // The tax keeps its share of the discounted price: 8 on 80 becomes 10 on 100. When nothing was
  // taxed, the result is 0 and the division is skipped.
  const tax = taxed && round(((booking.tax ?? 0) * (price - discount)) / taxed)
  const prices = { price, discount, tax, service_price: service.base_price }
  if (price === booking.price) return prices
  if (booking.paid) return { ...prices, payment_status: statusOfPaid({ ...booking, ...prices }) }
  // A free visit that was booked with paid ones is stored as paid, too.
  const isNoLongerFree = booking.payment_status === 'paid' && price > booking.price
  return isNoLongerFree ? { ...prices, payment_status: 'unpaid' } : prices
}

/** Moving a booking to another time, service or employee. */
export function moveRoutes(app: Hono, backend: Backend) {
  const scheduler = staffRoutes(app, backend, 'can_manage_shifts')
  const mails = bookingMails(backend)
  const { span, conflict } = calendar(backend)

  function changed(request: StaffRequest<BookingChange>, booking: Booking): Booking {
    const { date = '', start_time = '', end_time = '', service_id, auto_adjust } = request.body
    // A missing field defaults to an empty string and fails the pattern, so one test covers
    // presence and format of all three.
    if (!/^\d{4}-\d\d-\d\d \d\d:\d\d \d\d:\d\d$/.test(`${date} ${start_time} ${end_time}`))
      refuse(400, 'A date, a start and an end are required.')
    const day = zoneDay(date, request.company.timezone)
    const provider = backend.store.table('staff').get(booking.provider_id)
    // The former and the new service both go through the same employee's terms, so repriced
    // compares like with like.
    const given = (id: number) => asGivenBy(request.find('services', id), provider)
    const service = given(service_id ?? booking.service_id)
    const moved = { ...booking, service_id: service.id, start: iso(day.at(start_time)) }
    const isOtherService = service.id !== booking.service_id
    // With auto_adjust the calendar sets the end for the new service; the end_time sent along is
    // required but not used.
    const end = isOtherService && auto_adjust ? span(moved).end : day.at(end_time)
    if (end <= day.at(start_time)) refuse(400, 'The end must be after the start.')
    // repriced needs the booking as it was. Given the moved one, it would find the service already
    // equal and never change the price.
    return {
      ...moved,
      end: iso(end),
      busy_until: iso(end + minutes(service.cooling_time ?? 0)),
      ...repriced(booking, given(booking.service_id), service),
      manager_note: request.body.manager_note ?? booking.manager_note,
    }
  }

  scheduler.patch<BookingChange>('/api/manager/bookings/:id', (request) => {
    const before = deskBooking(request)
    const booking = changed(request, before)
    // An edit of the note alone skips the checks and the mail, so it also works on a booking that
    // would no longer pass them.
    const isMoved = (['start', 'end', 'service_id'] as const).some((field) => booking[field] !== before[field])
    const { slot, isCovered } = availabilityFor(request, booking)
    if (isMoved) checkFree(backend, request, booking, before)
    // The first attempt is answered with the slot that is lacking; sending the request again with
    // ensure_availability adds exactly that slot.
    if (isMoved && !isCovered) {
      if (!request.body.ensure_availability)
        refuse(409, {
          error: "This time is outside the employee's availability.",
          error_code: 'OUTSIDE_AVAILABILITY',
          provider_timezone: request.company.timezone,
          suggested_availability: slot,
        })
      request.add('availability_slots', { ...slot, recruiter_id: booking.provider_id, created_by_manager: true })
    }
    request.change('bookings', booking.id, booking)
    if (isMoved) mails.moved(booking)
    // isCovered dates from before a slot was added. A moved booking that got this far is covered
    // either way.
    return { id: booking.id, visible_in_available_slots: isMoved || isCovered }
  })

  scheduler.post('/api/manager/bookings/:id/reassign', (request) => {
    const before = deskBooking(request)
    const booking = { ...before, provider_id: Number(request.body.recruiter_id) }
    checkFree(backend, request, booking, before)
    mails.moved(request.change('bookings', booking.id, booking))
    // Asked after the change is stored, with the former employee still in the old copy, so the
    // moved booking no longer stands in its own way there.
    return { visible_in_available_slots: !conflict(before) }
  })

  scheduler.get('/api/manager/recruiters/:id/services', ({ find, rows, params }) => {
    const { service_ids } = find('staff', params.id)
    return rows('services', ({ id, is_active }) => is_active !== false && service_ids.includes(id)).map(
      ({ id, name }) => ({ id, name }),
    )
  })
}
