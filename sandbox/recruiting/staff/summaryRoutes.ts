/*
 * Builds the figures about recruiters that managers read, and stores the notes that recruiters log
 * about candidates. The reports share one method: rows are grouped by recruiter_id, and then the
 * staff list is walked with a lookup in those groups. Nothing is kept between requests, so the
 * numbers are counted afresh from the tables. The manager routes hang on the hr router, and
 * logging feedback hangs on the employee router.
 */
import type {
  CandidateFeedback,
  RecruiterAvailability,
  RecruiterPerformance,
  TeamActivity,
} from '@/recruiting/widgets/widgetsApi'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { groupBy, round, sum, within } from '../../core/lists'
import { refuse } from '../../core/session'
import { daysLater, wallClock } from '../../core/zoneDay'
import { inDays } from '../candidates'
import type { HiringRoutes } from './access'

/**
 * Sets both the length of the window and the divisor of the weekly average, so the two stay in
 * step when it changes.
 */
const PERFORMANCE_WEEKS = 4

/**
 * Groups once and returns a lookup, so the staff loop needs no new scan per person. Somebody
 * without rows gets an empty list. Rows whose recruiter_id is null land in a group that no numeric
 * id reaches, so they count for nobody.
 */
const byRecruiter = <Row extends { recruiter_id: number | null }>(rows: Row[]) => {
  const groups = groupBy(rows, ({ recruiter_id }) => recruiter_id)
  return (id: number) => groups.get(id) ?? []
}

export const standingInterviews = ({ rows }: StaffRequest<unknown>) =>
  rows('interview_bookings', ({ status }) => status === 'booked')

/** The slots of the coming four weeks, for everybody who offers any. */
export function availabilityByRecruiter({ rows, today }: StaffRequest): RecruiterAvailability[] {
  // Counting today as the first date, 27 days later is the 28th.
  const lastDay = daysLater(today, 27)
  const slotsOf = byRecruiter(rows('availability_slots', ({ date }) => within(date, today, lastDay)))
  // Staff with no slots drop out here, which also keeps total_slots above zero for the division
  // below.
  return rows('staff', ({ id }) => slotsOf(id).length).map(({ id, full_name }) => {
    const [total_slots, booked_slots] = [slotsOf(id).length, slotsOf(id).filter(({ booked }) => booked).length]
    // With 3 of 8 slots booked this is 100 * 3 / 8 = 37.5.
    const percentage_booked = round((100 * booked_slots) / total_slots, 1)
    return {
      recruiter: full_name,
      total_slots,
      booked_slots,
      available_slots: total_slots - booked_slots,
      percentage_booked,
    }
  })
}

/**
 * Lists staff who have at least one candidate. Only the weekly rate is limited to the recent
 * window; the waits and the ratio use the recruiter's whole stock of candidates and booked
 * interviews.
 */
function performance(backend: Backend, request: StaffRequest): RecruiterPerformance[] {
  const candidatesOf = byRecruiter(request.rows('candidates'))
  const interviewsOf = byRecruiter(standingInterviews(request))
  const since = inDays(backend, -7 * PERFORMANCE_WEEKS)
  return request
    .rows('staff', ({ id }) => candidatesOf(id).length)
    .map(({ id, full_name }) => {
      const [candidates, interviews] = [candidatesOf(id), interviewsOf(id)]
      // Keyed by email, because that is what an interview is matched on. If two candidates of one
      // recruiter share an address, the later row's time wins.
      const addedAt = new Map(candidates.map(({ email, created_at }) => [email, Date.parse(created_at)]))
      // Seconds from adding the candidate to making the booking, so two hours give 7200. An email
      // that is not among this recruiter's candidates yields NaN, which fails the test for zero or
      // more just as a negative wait does. With no waits left the average is null rather than a
      // division by zero.
      const waits = interviews
        .map(
          ({ candidate_email, created_at }) => (Date.parse(created_at) - Number(addedAt.get(candidate_email))) / 1000,
        )
        .filter((seconds) => seconds >= 0)
      // Both statuses count as an offer. Two such candidates over eight booked interviews give a
      // ratio of 0.25.
      const offers = candidates.filter(({ status }) => status === 'Offered' || status === 'Placed')
      return {
        recruiter: full_name,
        candidates_per_week: round(
          candidates.filter(({ created_at }) => created_at >= since).length / PERFORMANCE_WEEKS,
        ),
        avg_time_to_schedule: waits.length > 0 ? sum(waits, (seconds) => seconds) / waits.length : null,
        interview_to_offer_ratio: interviews.length > 0 ? offers.length / interviews.length : null,
      }
    })
}

export function summaryRoutes({ employee, hr }: HiringRoutes, backend: Backend) {
  hr.get('/manager/performance', (request) => ({ performance: performance(backend, request) }))

  hr.get('/manager/activity-summary', ({ rows }): TeamActivity[] => {
    const since = inDays(backend, -7)
    // Compares timestamps as text, which follows time only while both sides share one ISO format.
    const isRecent = ({ created_at }: { created_at: string }) => created_at >= since
    const interviewsOf = byRecruiter(rows('interview_bookings', isRecent))
    const candidatesOf = byRecruiter(rows('candidates', isRecent))
    const feedbackOf = byRecruiter(rows('candidate_feedback', isRecent))
    // Starts from the full staff list and removes people whose three counts are all zero, so one
    // logged note is enough to appear.
    return rows('staff')
      .map(({ id, full_name }) => ({
        recruiter: full_name,
        interviews_scheduled: interviewsOf(id).length,
        candidates_added: candidatesOf(id).length,
        feedback_logged: feedbackOf(id).length,
      }))
      .filter((row) => row.interviews_scheduled || row.candidates_added || row.feedback_logged)
  })

  hr.get('/manager/candidate-feedback', ({ rows, find, company }) => ({
    feedback: rows('candidate_feedback')
      .reverse()
      .map(({ id, candidate_id, note, created_at, recruiter_id }): CandidateFeedback => {
        // The stored instant is turned into the company's local date and time, so the shown day
        // can differ from the one in created_at.
        const { date, start_time: time } = wallClock(Date.parse(created_at), company.timezone)
        return {
          id,
          candidate_id,
          note,
          timestamp: `${date} ${time}`,
          recruiter: find('staff', recruiter_id).full_name,
        }
      }),
  }))
  // The id is taken from the candidate that was found, not from the request body. A note of blanks
  // trims to an empty string and is refused like a missing one.
  employee.post<{ candidate_id: string; note: string }>('/recruiter/candidate-feedback', ({ body, find, add, me }) =>
    add('candidate_feedback', {
      candidate_id: find('candidates', body.candidate_id).id,
      note: body.note?.trim() || refuse(400, 'A note is required.'),
      recruiter_id: me.id,
      created_at: inDays(backend),
    }),
  )
}
