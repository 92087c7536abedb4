/*
 * Turns a requested window of time into availability slots, closes slots in bulk, and lists what
 * fills an employee's calendar. Slots hold a local date with clock times, whereas bookings hold
 * instants, so the two are compared only after the slot's times are placed in the company's time
 * zone. Cutting a window works in minutes since midnight and goes back to clock text at the end.
 * Reserved slots survive bulk closing and are counted instead.
 */
import { type DayActionMode, isSoundRange, removesSlot } from '@/scheduling/shared/dayActions'
import type { AvailabilitySlot } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { refuse } from '../core/session'
import { daysLater, iso, zoneDay } from '../core/zoneDay'

/**
 * "09:30" becomes 570. The positions are fixed, so hours need two digits.
 */
const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5))
/**
 * Treats the minutes as time since the epoch and cuts the clock out of the ISO text: 570 gives
 * "09:30". This holds as long as iso writes UTC.
 */
const clockOf = (minutes: number) => iso(minutes * 60_000).slice(11, 16)

export function windowOf(date: unknown, start: unknown, end: unknown) {
  // Joining the three values lets one pattern check them all, and a missing one fails as the word
  // "undefined". Only the shape is tested here; the order of the times is left to isSoundRange.
  const isReadable = /^\d{4}-\d\d-\d\d \d\d:\d\d \d\d:\d\d$/.test(`${date} ${start} ${end}`)
  if (!isReadable || !isSoundRange(String(start), String(end))) refuse(400, 'Start time must be earlier than end time.')
  return { date: String(date), start_time: String(start), end_time: String(end) }
}

/** Cuts the body's window into slots, around its break and the slots that exist. */
export function addSlots({ body, me, rows, add }: StaffRequest) {
  const { date, start_time, end_time } = windowOf(body.date ?? body.start_date, body.start_time, body.end_time)
  const end = minutesOf(end_time)
  // Without a duration the whole window becomes one slot.
  const length = Number(body.duration ?? end - minutesOf(start_time))
  const cooling = Number(body.cooling_time ?? 0)
  // Written as a negation so that NaN from an unreadable number is refused too.
  if (!(length >= 5 && cooling >= 0))
    refuse(400, 'A slot lasts at least 5 minutes, and cooling time cannot be negative.')
  // The break counts as one more taken time.
  const taken = [
    ...rows('availability_slots', (slot) => slot.recruiter_id === me.id && slot.date === date),
    { start_time: String(body.break_start_time ?? ''), end_time: String(body.break_end_time ?? '') },
  ]
  let count = 0
  // From 09:00 to 11:00 with 30 minutes and 10 of cooling, slots start at 09:00, 09:40 and 10:20;
  // one at 11:00 would pass the end.
  for (let start = minutesOf(start_time); start + length <= end; start += length + cooling) {
    // A blocked step is skipped without shifting the later ones. Times that merely touch do not
    // overlap.
    if (taken.some((one) => minutesOf(one.start_time) < start + length && start < minutesOf(one.end_time))) continue
    add('availability_slots', {
      recruiter_id: me.id,
      date,
      start_time: clockOf(start),
      end_time: clockOf(start + length),
    })
    count += 1
  }
  return count
}

export const holdsBooking = ({ rows, company }: StaffRequest, slot: AvailabilitySlot) => {
  const day = zoneDay(slot.date, company.timezone)
  // Both comparisons are strict, so a booking that starts at 10:00 leaves a slot ending at 10:00
  // free.
  const overlapping = rows(
    'bookings',
    ({ provider_id, status, start, end }) =>
      provider_id === slot.recruiter_id &&
      status === 'booked' &&
      Date.parse(start) < day.at(slot.end_time) &&
      Date.parse(end) > day.at(slot.start_time),
  )
  return overlapping.length > 0
}

export function closeSlots(request: StaffRequest, mode: DayActionMode, employeeId: number) {
  const { body, rows, remove } = request
  // The modes send their time under different names; the first one present is used.
  const action = {
    mode,
    first: String(body.until_time ?? body.from_time ?? body.start_time ?? ''),
    second: String(body.end_time ?? ''),
  }
  if (mode !== 'close-day' && !action.first) refuse(400, 'A time is required.')
  const matching = rows(
    'availability_slots',
    (slot) => slot.recruiter_id === employeeId && slot.date === body.date && removesSlot(action, slot.start_time),
  )
  // With five matching slots and two reserved, the answer is 3 deleted and 2 skipped.
  const free = matching.filter((slot) => !slot.booked && !holdsBooking(request, slot))
  for (const { id } of free) remove('availability_slots', id)
  return { deleted: free.length, skipped_booked: matching.length - free.length }
}

export const ownSlotEvents = ({ rows, me, company }: StaffRequest) =>
  rows('availability_slots', ({ recruiter_id }) => recruiter_id === me.id).map((slot) => ({
    ...slot,
    type: 'availability',
    timezone: company.timezone,
  }))

/** What fills the caller's time besides interviews. */
export const ownBlocks = ({ rows, me, company, now }: StaffRequest) => ({
  appointment_blocks: rows(
    'bookings',
    ({ provider_id, status, end }) =>
      provider_id === me.id && status === 'booked' && Date.parse(end) >= Date.parse(now),
  ).map(({ id, start, end, status, payment_status, ...booking }) => ({
    ...{ id, start, end, status, payment_status },
    timezone: company.timezone,
    service_name: rows('services', (service) => service.id === booking.service_id)[0]?.name,
    candidate_name: booking.client_name,
    candidate_email: booking.client_email,
  })),
  leave_blocks: rows(
    'leave_requests',
    ({ recruiter_id, status }) => recruiter_id === me.id && status === 'approved',
  ).map((leave) => ({
    id: leave.id,
    type: leave.leave_type,
    start: iso(zoneDay(leave.start_date, company.timezone).at(leave.start_time ?? '00:00')),
    end: iso(
      zoneDay(daysLater(leave.end_date, leave.end_time ? 0 : 1), company.timezone).at(leave.end_time ?? '00:00'),
    ),
  })),
})
