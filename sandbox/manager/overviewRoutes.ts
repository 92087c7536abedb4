/*
 * Answers the manager's overview: who is at work, pending leaves, how well the schedule is
 * covered, and the latest bookings. The handlers compute their answers from the tenant's rows on
 * each request and store nothing. Coverage is worked out by one function that runs twice, for
 * today and for the whole week, so both sets of figures follow the same rules.
 */
import type { AvailabilitySummary } from '@/manager/operations/overviewSignals'
import type { RecentBooking } from '@/manager/views/recentBookings'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { byId, groupBy, sum, within } from '../core/lists'
import { daysLater, mondayOf, zoneDay } from '../core/zoneDay'
import { availabilityByRecruiter } from '../recruiting/staff/summaryRoutes'
import { attendanceSummaries, teamStatus } from './attendance'

/** From this share of booked time on, a provider's day is low on availability. */
const NEARLY_FULL = 0.75
const FEED_LENGTH = 10

/** Counts the providers' days that still have room and those that have little, and the shifts that nobody has taken. */
function coverage({ rows, company }: StaffRequest, from: string, to: string) {
  const slots = rows('availability_slots', ({ date, booked }) => !booked && within(date, from, to))
  // Bookings hold instants while slots hold local dates, so the range is turned into instants in
  // the company's timezone. It is half-open: a booking that starts exactly at end belongs to the
  // next day.
  const [begin, end] = [zoneDay(from, company.timezone).start, zoneDay(to, company.timezone).end]
  const bookings = groupBy(
    rows(
      'bookings',
      ({ status, start }) => status !== 'cancelled' && Date.parse(start) >= begin && Date.parse(start) < end,
    ),
    ({ provider_id }) => provider_id,
  )
  // One group for a provider and date, with a key such as "7 2025-03-04". A day without an
  // unbooked slot forms no group, so it counts neither as ok nor as low.
  const days = [...groupBy(slots, ({ recruiter_id, date }) => `${recruiter_id} ${date}`).values()]
  const low = days.filter(([first, ...others]) => {
    if (!first) return false
    const day = zoneDay(first.date, company.timezone)
    const offered = sum([first, ...others], (slot) => day.at(slot.end_time) - day.at(slot.start_time))
    // A booking counts towards the day on which it starts, with its full length up to busy_until.
    const booked = sum(bookings.get(first.recruiter_id) ?? [], (booking) => {
      const start = Date.parse(booking.start)
      return start >= day.start && start < day.end ? Date.parse(booking.busy_until) - start : 0
    })
    // With 8 hours offered the limit is 8 × 0.75 = 6, so 6 booked hours already make the day low,
    // while 5.5 do not.
    return booked >= offered * NEARLY_FULL
  }).length
  const understaffed = rows('shifts', ({ date, status }) => status === 'open' && within(date, from, to)).length
  return { ok: days.length - low, low, understaffed }
}

export function overviewRoutes(manager: StaffRoutes) {
  manager.get('/team/status/today', teamStatus)
  manager.get('/api/reports/attendance-summaries', attendanceSummaries)
  manager.get('/leaves/pending', ({ rows }) => rows('leave_requests', ({ status }) => status === 'pending'))

  manager.get('/manager/availability-summary', (request): AvailabilitySummary & { availability_summary: unknown[] } => {
    const { today } = request
    // Monday to Sunday of the week that holds today, so days already past count too.
    const week = coverage(request, mondayOf(today), daysLater(mondayOf(today), 6))
    return {
      ...coverage(request, today, today),
      week_ok: week.ok,
      week_gaps: week.low,
      week_understaffed: week.understaffed,
      availability_summary: availabilityByRecruiter(request),
    }
  })

  manager.get('/manager/activity-feed', ({ rows }) => {
    const staff = byId(rows('staff'))
    // Newest first by created_at, compared as text, and cut to the feed's length before the
    // recruiters' names are looked up. The invitation token is taken out of what is sent.
    const recent_bookings = rows('interview_bookings', ({ status }) => status === 'booked')
      .sort((a, b) => b.created_at.localeCompare(a.created_at))
      .slice(0, FEED_LENGTH)
      .map(
        ({ invitation_token: _, ...booking }): RecentBooking => ({
          ...booking,
          recruiter: staff.get(booking.recruiter_id)?.full_name,
        }),
      )
    return { recent_bookings }
  })
}
