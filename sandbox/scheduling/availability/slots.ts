/*
 * Cuts a requested window of one day into stored slots and lists what else occupies the caller:
 * booked appointments and approved leave. Times of day become minutes since midnight for the
 * arithmetic and return to "HH:mm" text for storage. Validation comes before any row is added.
 */
import { isSoundRange } from '@/scheduling/shared/dayActions'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { only } from '../../core/lists'
import { refuse } from '../../core/session'
import { daysLater, iso, stated, zoneDay } from '../../core/zoneDay'
import { visibleDetails } from '../../settings/visibleDetails'

export const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5))
/**
 * Treats the minutes as an instant on the first UTC day, so 570 reads back as "09:30".
 */
export const clockOf = (minutes: number) => iso(minutes * 60_000).slice(11, 16)

export function windowOf(date: unknown, start: unknown, end: unknown) {
  // Joining the three values lets one pattern test them all; a missing value turns into the word
  // "undefined" and fails.
  const isReadable = /^\d{4}-\d\d-\d\d \d\d:\d\d \d\d:\d\d$/.test(`${date} ${start} ${end}`)
  if (!isReadable || !isSoundRange(String(start), String(end))) refuse(400, 'Start time must be earlier than end time.')
  return { date: String(date), start_time: String(start), end_time: String(end) }
}

/** Cuts the body's window into slots, around its break and the slots that exist. */
export function addSlots({ body, me, rows, add }: StaffRequest) {
  const { date, start_time, end_time } = windowOf(body.date ?? body.start_date, body.start_time, body.end_time)
  const end = minutesOf(end_time)
  // Without a duration the whole window becomes a single slot.
  const length = Number(body.duration ?? end - minutesOf(start_time))
  const cooling = Number(body.cooling_time ?? 0)
  // Written as a negation so that NaN, from a text that is no number, is refused as well. It also
  // keeps the loop's step positive.
  if (!(length >= 5 && cooling >= 0))
    refuse(400, 'A slot lasts at least 5 minutes, and cooling time cannot be negative.')
  const taken = [
    ...rows('availability_slots', (slot) => slot.recruiter_id === me.id && slot.date === date),
    { start_time: String(body.break_start_time ?? ''), end_time: String(body.break_end_time ?? '') },
  ]
  let count = 0
  // From 09:00 to 12:00 with 60 minutes and 15 of cooling, starts are 540 and 615; 690 would end
  // at 750, past 720, so two slots result.
  for (let start = minutesOf(start_time); start + length <= end; start += length + cooling) {
    // Slots may touch a taken span but not overlap it. A skipped candidate still uses up its full
    // step, so later slots keep to the same grid.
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

/** What fills the caller's time besides interviews. */
export const ownBlocks = (backend: Backend, { rows, me, company, now }: StaffRequest) => ({
  appointment_blocks: rows(
    'bookings',
    ({ provider_id, status, end }) =>
      provider_id === me.id && status === 'booked' && Date.parse(end) >= Date.parse(now),
  ).map((booking) => ({
    ...only(booking, ['id', 'status']),
    start: stated(booking.start, company.timezone),
    end: stated(booking.end, company.timezone),
    appointment_id: booking.id,
    timezone: company.timezone,
    ...visibleDetails(backend, me, booking),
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
