/*
 * Works out when a provider can be booked and why a wanted time must be refused. Published slots,
 * less leave, give the working times; bookings, unexpired holds, meetings and outside calendars
 * give the busy ranges, and a start is offered when no busy range stands in its way. `providerDay`
 * and `openTimes` list such starts for display, while `conflict` judges one appointment by the
 * same helpers. Comparisons are made in milliseconds, and wall-clock text is read and written
 * through the zone of the provider's company. Tables and clock are read afresh on each call, so
 * nothing found here reserves a time.
 */
import type { BookingConflict } from '@/booking/checkout/sending/directBooking'
import type { PublicAvailabilitySlot } from '@/booking/shared/slot_picker/slotRules'
import type { StoredService, WantedAppointment } from '../booking/data'
import type { Backend } from '../core/backend'
import type { OfTenant } from '../core/store'
import { dayOf, daysLater, iso, minutes, wallClock, type ZoneDay, zoneDay } from '../core/zoneDay'
import { calendarBusyTimes } from '../settings/calendarData'
import type { Booking } from './bookings'
import { type AvailabilitySlot, coversDate } from './schedule'
import { asGivenBy, serviceGiven } from './serviceTerms'
import type { StaffMember } from './staff'
import { isActive } from './staff'

/** New appointments start on the half hour, short ones also in between. */
const step = (service: StoredService) => minutes(service.duration <= 30 ? 15 : 30)
/**
 * Bounds only the list made by `openTimes`; `conflict` and `providerDay` set no such limit.
 */
const DAYS_AHEAD = 45

/** A time in milliseconds during which a provider cannot be booked. */
interface Busy {
  from: number
  until: number
  source: string
  /** Set for a class, which several clients share. */
  classOf?: number
}

/**
 * Ranges are half open, so neighbours do not collide: with 10:00 to 11:00 busy, an appointment
 * from 11:00 passes because 11:00 is not before 11:00.
 */
const overlaps = (from: number, until: number) => (busy: Busy) => from < busy.until && until > busy.from
const ids = (value: unknown) => (Array.isArray(value) ? value.map(Number) : [])

/** An appointment as requests state it: by date and time on the wall clock of the business. */
export function wantedFrom(line: Record<string, unknown>, zone: string): WantedAppointment {
  // Both fields are tested as one string, so a missing date or time fails as well. `start` then
  // stays empty, parses to NaN in `span`, and is answered by `conflict` with a request to choose a
  // date and a time.
  const isTime = /^\d{4}-\d\d-\d\d \d\d:\d\d$/.test(`${line.date} ${line.start_time}`)
  return {
    service_id: Number(line.service_id),
    provider_id: Number(line.artist_id),
    start: isTime ? iso(zoneDay(String(line.date), zone).at(String(line.start_time))) : '',
    addon_ids: ids(line.addon_ids),
    client_package_id: Number(line.client_package_id) || null,
    coupon_code: typeof line.coupon_code === 'string' ? line.coupon_code : null,
    tip: Math.max(0, Number(line.tip_amount) || 0),
  }
}

/** Who is free when, by the published slots, approved leave, what is booked, and what others are just paying for. */
export function calendar(backend: Backend) {
  const { store, now } = backend
  // Falls back to UTC when the company is not found or has no time zone.
  const zoneOf = ({ company_id }: Pick<OfTenant, 'company_id'>) =>
    store.table('companies').get(company_id)?.timezone ?? 'UTC'
  const serviceOf = (id: number) => store.table('services').get(id)
  // Undefined for anything but a class. `isClassmate` and the `booked` list of `providerDay` both
  // rely on that difference.
  const classOf = (id: number) => (serviceOf(id)?.booking_mode === 'group' ? id : undefined)

  // An unknown add-on counts as zero minutes, and one listed twice counts twice.
  const addonMinutes = (addonIds: number[]) =>
    addonIds.reduce((total, id) => total + (store.table('service_addons').get(id)?.duration ?? 0), 0)

  /** When an appointment takes place, and until when its provider is then busy. */
  function span(wanted: Pick<WantedAppointment, 'service_id' | 'provider_id' | 'start' | 'addon_ids'>) {
    // `end` is when the client leaves, `busyUntil` when the provider is free again. A service of
    // 45 minutes with a 15-minute add-on and 10 minutes of cooling, starting at 10:00, ends at
    // 11:00 and blocks until 11:10.
    const service = serviceGiven(backend, wanted)
    const start = Date.parse(wanted.start)
    const end = start + minutes((service?.duration ?? 0) + addonMinutes(wanted.addon_ids))
    return { start, end, busyUntil: end + minutes(service?.cooling_time ?? 0) }
  }

  const asBusy = (wanted: WantedAppointment, source: string): Busy => {
    // An unreadable start gives NaN on both sides; comparisons with NaN are false, so such an
    // entry blocks nothing.
    const { start, busyUntil } = span(wanted)
    return { from: start, until: busyUntil, source, classOf: classOf(wanted.service_id) }
  }

  /** What others are just paying for. */
  const heldAppointments = () =>
    store
      .table('pending_checkouts')
      .list(({ status, held_until }) => status === 'open' && Date.parse(held_until) > now().toMillis())
      .flatMap(({ appointments }) => appointments)

  /** A meeting may lie across slots that are still published. */
  const meetingTimes = (provider: StaffMember): Busy[] =>
    store
      .table('availability_slots')
      .list(({ recruiter_id, booked }) => booked && recruiter_id === provider.id)
      .map(({ date, start_time, end_time }) => {
        const day = zoneDay(date, zoneOf(provider))
        return { from: day.at(start_time), until: day.at(end_time), source: 'meeting' }
      })

  /** What keeps a provider busy between two moments. */
  function busyTimes(provider: StaffMember, from: number, until: number, without?: number): Busy[] {
    // The stored times are compared as text, which matches their order in time only while `start`
    // and `busy_until` are kept in the same format that `iso` writes.
    const [first, last] = [iso(from), iso(until)]
    // `without` leaves out the booking that is being moved, which would otherwise block the times
    // around its own.
    const booked = store
      .table('bookings')
      .list(
        ({ id, provider_id, status, start, busy_until }) =>
          provider_id === provider.id && status !== 'cancelled' && id !== without && start < last && busy_until > first,
      )
      .map(({ start, busy_until, service_id }) => ({
        from: Date.parse(start),
        until: Date.parse(busy_until),
        source: 'booking',
        classOf: classOf(service_id),
      }))
    // Holds past their `held_until` are already gone here, so a lapsed checkout frees its time
    // even if its status still says open.
    const held = heldAppointments().filter(({ provider_id }) => provider_id === provider.id)
    const outside = calendarBusyTimes(backend, provider, from, until)
    // `meetingTimes` returns the meetings of every date, so they are narrowed to the range here.
    const meetings = meetingTimes(provider).filter(overlaps(from, until))
    return [
      ...booked,
      ...meetings,
      ...outside,
      ...held.map((wanted) => asBusy(wanted, 'hold')).filter(overlaps(from, until)),
    ]
  }

  const slotsOn = (provider: StaffMember, day: ZoneDay) =>
    store
      .table('availability_slots')
      .list(({ recruiter_id, date }) => recruiter_id === provider.id && date === day.date)

  /** The slots of a day in which a service can be given; none on leave, none of somebody who has left. */
  function openSlots(service: StoredService, provider: StaffMember, day: ZoneDay) {
    const leave = store
      .table('leave_requests')
      .list((one) => one.recruiter_id === provider.id && one.status === 'approved' && coversDate(one, day.date))
    // Leave lacking a start or end time takes the whole day. Timed leave removes each slot it
    // overlaps entirely: leave from 12:00 to 14:00 hides a slot from 09:00 to 13:00, morning
    // included. The times are compared as text, so they need the same zero-padded form.
    const isAway = (slot: AvailabilitySlot) =>
      leave.some(
        ({ start_time, end_time }) =>
          !start_time || !end_time || (slot.start_time < end_time && slot.end_time > start_time),
      )
    // A slot without a `service_id` serves any service. The order by start time is needed by
    // `workingTimes`, which compares a slot only with the range before it.
    return slotsOn(provider, day)
      .filter(
        (slot) => isActive(provider) && !slot.booked && (slot.service_id ?? service.id) === service.id && !isAway(slot),
      )
      .sort((a, b) => a.start_time.localeCompare(b.start_time))
  }

  /** The open slots, those that touch joined into one. */
  function workingTimes(service: StoredService, provider: StaffMember, day: ZoneDay) {
    const times: [from: number, until: number][] = []
    for (const slot of openSlots(service, provider, day)) {
      const [from, until] = [day.at(slot.start_time), day.at(slot.end_time)]
      const last = times.at(-1)
      // Slots of 09:00 to 11:00 and 11:00 to 13:00 become 09:00 to 13:00, so an appointment may
      // cross 11:00. The maximum keeps a slot lying inside the range from shortening it.
      if (last && from <= last[1]) last[1] = Math.max(last[1], until)
      else times.push([from, until])
    }
    return times
  }

  function startsOn(service: StoredService, provider: StaffMember, day: ZoneDay): number[] {
    // A class starts only where an open slot starts, once per slot, and slots that touch stay
    // separate.
    if (service.booking_mode === 'group')
      return openSlots(service, provider, day).map(({ start_time }) => day.at(start_time))
    return workingTimes(service, provider, day).flatMap(([from, until]) => {
      const starts: number[] = []
      // Steps are counted from the start of the range, not from the full hour. For 60 minutes
      // within 09:00 to 11:00 the starts are 09:00, 09:30 and 10:00; 10:30 would end too late.
      // Cooling time is not counted, so it may run past the working time.
      for (let start = from; start + minutes(service.duration) <= until; start += step(service)) starts.push(start)
      return starts
    })
  }

  // The start must match exactly: a session of the same class at another, overlapping time still
  // blocks the provider.
  const isClassmate = (service: StoredService, start: number) => (one: Busy) =>
    one.classOf === service.id && one.from === start

  /** What stands in the way of an appointment; those of the same class do not. */
  const inTheWay = (service: StoredService, start: number, until: number, busy: Busy[]) =>
    busy.filter((one) => overlaps(start, until)(one) && !isClassmate(service, start)(one))

  /** A start time as visitors see it; nothing when it is taken. */
  function slotAt(service: StoredService, start: number, day: ZoneDay, busy: Busy[]): PublicAvailabilitySlot[] {
    const end = start + minutes(service.duration)
    const times = {
      id: `${service.id}-${iso(start)}`,
      date: day.date,
      start_time: day.clock(start),
      end_time: day.clock(end),
      timezone: day.zone,
      start_utc: iso(start),
      end_utc: iso(end),
      service_id: service.id,
    }
    // Cooling time counts when looking for clashes, though the `end_time` shown to visitors leaves
    // it out.
    if (inTheWay(service, start, end + minutes(service.cooling_time ?? 0), busy).length) return []
    if (service.booking_mode === 'group') {
      const capacity = service.default_capacity
      // Holds and basket entries take seats like bookings do, one each. With a capacity of 8, six
      // bookings and one hold leave 1 seat; a full class is still returned, but as `booked`.
      const booked_count = busy.filter(isClassmate(service, start)).length
      const seats_left = Math.max(0, capacity - booked_count)
      return [
        { ...times, mode: 'group', capacity, booked_count, seats_left, type: seats_left ? 'available' : 'booked' },
      ]
    }
    return [{ ...times, mode: 'one_to_one', type: 'available' }]
  }

  const isAhead = (start: number) => start > now().toMillis()

  /** A provider's free times on one day, and the ranges that are taken; for an appointment that moves, those of its length. */
  function providerDay(
    listed: StoredService,
    provider: StaffMember,
    date: string,
    held: WantedAppointment[] = [],
    moving?: Booking,
  ) {
    const given = asGivenBy(listed, provider)
    // A booking that moves keeps its add-ons, so the new time must have room for them too.
    const service = { ...given, duration: given.duration + addonMinutes(moving?.addon_ids ?? []) }
    if (!/^\d{4}-\d\d-\d\d$/.test(date) || !provider.service_ids.includes(service.id)) return { slots: [], booked: [] }
    const day = zoneDay(date, zoneOf(provider))
    const busy = busyTimes(provider, day.start, day.end, moving?.id)
    // The visitor's own basket removes starts from `slots`, but is not reported among the `booked`
    // ranges below.
    const own = held.map((wanted) => asBusy(wanted, 'basket'))
    const slots = startsOn(service, provider, day)
      .filter(isAhead)
      .flatMap((start) => slotAt(service, start, day, [...busy, ...own]))
    if (service.booking_mode === 'group') return { slots, booked: [] }
    // A range that began earlier but is still running stays in the list, because its end is what
    // must lie ahead. Classes are left out, and the source of a range is not passed on.
    const booked = busy
      .filter((one) => one.classOf === undefined && isAhead(one.until))
      .map(({ from, until }) => ({
        date,
        start_time: day.clock(from),
        timezone: day.zone,
        start_utc: iso(from),
        end_utc: iso(until),
        type: 'booked',
      }))
    return { slots, booked }
  }

  /** Everything that can still be booked of these services with this provider. */
  function openTimes(services: StoredService[], provider: StaffMember): PublicAvailabilitySlot[] {
    const zone = zoneOf(provider)
    const today = dayOf(now().toMillis(), zone)
    // Busy times are gathered once for the whole period and then narrowed for each day, instead of
    // searching the tables again for every day and service.
    const busy = busyTimes(provider, today.start, today.start + DAYS_AHEAD * minutes(24 * 60))
    const offered = services
      .filter(({ id, is_active }) => is_active !== false && provider.service_ids.includes(id))
      .map((service) => asGivenBy(service, provider))
    return Array.from({ length: DAYS_AHEAD }, (_, days) => zoneDay(daysLater(today.date, days), zone)).flatMap(
      (day) => {
        const ofDay = busy.filter(overlaps(day.start, day.end))
        const slotsOf = (service: StoredService) =>
          startsOn(service, provider, day)
            .filter(isAhead)
            .flatMap((start) => slotAt(service, start, day, ofDay))
        return offered.flatMap(slotsOf)
      },
    )
  }

  /** Why an appointment cannot be made; null when it can. `beside` are others of the same request. */
  function conflict(
    wanted: WantedAppointment,
    beside: WantedAppointment[] = [],
    without?: number,
  ): BookingConflict | null {
    const service = serviceGiven(backend, wanted)
    const provider = store.table('staff').get(wanted.provider_id)
    if (!service || !provider?.service_ids.includes(service.id))
      return { error: 'This provider does not offer the service.' }
    // What is booked already may still be moved.
    if (service.is_active === false && !without) return { error: `${service.name} is no longer offered.` }
    const { start, end, busyUntil } = span(wanted)
    // This must come before `dayOf` and the later comparisons, since NaN belongs to no day.
    if (Number.isNaN(start)) return { error: 'Please choose a date and a time.' }
    const day = dayOf(start, zoneOf(provider))
    const local = (instant: number) => {
      const { date, start_time } = wallClock(instant, day.zone)
      return `${date} ${start_time}`
    }
    // The requested end includes cooling time: 60 minutes from 10:00 with 10 of cooling is
    // reported as ending at 11:10, and `cooling_minutes_applied` explains the difference.
    const refusal = (error: string, conflicts?: BookingConflict['conflicts']): BookingConflict => ({
      error,
      requested_start_local: local(start),
      requested_end_local: local(busyUntil),
      cooling_minutes_applied: service.cooling_time ?? 0,
      conflicts,
    })
    if (!isAhead(start)) return refusal('This time has already passed.')

    // Only appointments with the same provider compete; two of one request may run at the same
    // time with different providers.
    const others = beside.filter(({ provider_id }) => provider_id === provider.id)
    const busy = [
      ...busyTimes(provider, day.start, day.end, without),
      ...others.map((other) => asBusy(other, 'your other appointment')),
    ]
    // Classmates are not clashes, so a full class gets past this point and is refused by the seat
    // count below.
    const clashes = inTheWay(service, start, busyUntil, busy).map(({ source, from, until }) => ({
      source,
      busy_start_local: local(from),
      busy_end_local: local(until),
    }))
    if (clashes.length) return refusal('Selected time is no longer available.', clashes)
    if (service.booking_mode === 'group') {
      if (!startsOn(service, provider, day).includes(start)) return refusal('There is no class at this time.')
      // Places wanted in the same request count as well: with 8 seats and 6 booked, one more
      // beside this one makes 7 and still fits, two make 8 and are refused.
      const seatsTaken = busy.filter(isClassmate(service, start)).length
      return seatsTaken < service.default_capacity ? null : refusal('This class is full.')
    }
    // The whole appointment must lie within one joined range, measured to `end` and not to
    // `busyUntil`. The start need not be one that `startsOn` lists, so 10:10 is accepted if it is
    // free.
    const isWorking = workingTimes(service, provider, day).some(([from, until]) => start >= from && end <= until)
    return isWorking ? null : refusal('The provider does not work at this time.')
  }

  /** Whether a provider is in a meeting or an interview at some time between two moments. */
  const isInMeeting = (provider: StaffMember, from: string, until: string) =>
    meetingTimes(provider).some(overlaps(Date.parse(from), Date.parse(until)))

  return { zoneOf, span, providerDay, openTimes, conflict, isInMeeting }
}
