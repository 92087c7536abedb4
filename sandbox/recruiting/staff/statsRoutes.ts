/*
 * Gives managers a view of one recruiter's work and lets them change that person's goals and
 * standing. Metrics, recent bookings and the chart are computed from stored rows on each request,
 * and the PDF reuses the first two, so its figures agree with the screen. Rows are tied to the
 * recruiter through recruiter_id. Promotions and new goals also leave an entry in the recruiter's
 * log, which the metrics return.
 */
import type { ActivityChart, GoalBody, RecruiterMetrics } from '@/recruiting/recruiter_stats/recruiterStatsApi'
import type { RecruiterBooking } from '@/recruiting/shared/recruiterBookings'
import { type StaffMember, updateStaff } from '../../business/staff'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { pdfAnswer } from '../../core/fileAnswers'
import { groupBy, only } from '../../core/lists'
import { refuse } from '../../core/session'
import { dayOf, daysLater } from '../../core/zoneDay'
import type { HiringRoutes } from './access'
import { latestFirst } from './bookingRoutes'
import { goalsOf } from './goals'

const RECRUITER = '/manager/recruiters/:id{[0-9]+}'
const STATS = '/manager/recruiter-stats/:id'
const CHART_DAYS = 14
const RECENT_BOOKINGS = 10

type Request = StaffRequest<unknown>

const memberIn = ({ find, params }: Request) => find('staff', params.id)

/**
 * Takes the employee first and returns a filter for rows, so one test serves candidates, bookings
 * and log entries. Rows without a recruiter do not match.
 */
const ownedBy =
  ({ id }: StaffMember) =>
  (row: { recruiter_id: number | null }) =>
    row.recruiter_id === id

/**
 * The entry is filed under the recruiter concerned, not under the manager who acted.
 */
const log = ({ add, now }: Request, recruiter_id: number, action: string) =>
  void add('recruiter_log', { recruiter_id, action, timestamp: now })

/**
 * A target below 1 is refused because progress is divided by it. The name is stored without
 * surrounding spaces, and a blank one is refused.
 */
function goalIn({ body: { goal_name, target } }: StaffRequest<GoalBody>) {
  if (!goal_name?.trim() || !target || target < 1) refuse(400, 'A goal needs a name and a target.')
  return { goal_name: goal_name.trim(), target }
}

/**
 * Also feeds the PDF export, which takes the name, role and goals from it. The log is returned in
 * the reverse of its table order.
 */
function metrics(request: Request): Required<RecruiterMetrics> {
  const member = memberIn(request)
  return {
    ...only(member, ['email', 'timezone']),
    name: member.full_name,
    role: member.is_manager ? 'manager' : 'recruiter',
    performance_goals: goalsOf(request, member.id),
    audit_logs: request.rows('recruiter_log', ownedBy(member)).reverse(),
  }
}

/** Every interview ahead, and the latest of the past. */
const recentBookings = (request: Request): RecruiterBooking[] =>
  request
    .rows('interview_bookings', ownedBy(memberIn(request)))
    .sort(latestFirst)
    .filter(({ date }, index) => index < RECENT_BOOKINGS || date >= request.today)
    .map((row) => ({
      ...only(row, ['candidate_name', 'date', 'start_time', 'end_time', 'status']),
      position: row.candidate_position,
    }))

export function statsRoutes({ manager }: HiringRoutes, backend: Backend) {
  manager.get(`${RECRUITER}/metrics`, metrics)
  manager.get(STATS, (request) => ({ recent_bookings: recentBookings(request) }))

  // Counts the candidates added on each of the last 14 days. Their timestamps are first turned
  // into days of the company's timezone, so one added late in the evening counts for the local
  // date.
  manager.get(`${STATS}/chart`, (request): ActivityChart => {
    const added = groupBy(
      request.rows('candidates', ownedBy(memberIn(request))),
      ({ created_at }) => dayOf(Date.parse(created_at), request.company.timezone).date,
    )
    // Index 0 gives 1 - 14 = -13 days and index 13 gives 0, so the list runs from oldest to newest
    // and ends today.
    const days = Array.from({ length: CHART_DAYS }, (_, index) => daysLater(request.today, index + 1 - CHART_DAYS))
    // Cutting five characters removes the year, so "2026-03-09" is labelled "03-09". Days without
    // new candidates count 0 rather than being left out.
    return { labels: days.map((day) => day.slice(5)), counts: days.map((day) => added.get(day)?.length ?? 0) }
  })

  // Progress is printed as goalsOf gives it, so a goal that was passed shows more than 100%: 12
  // candidates for a target of 10 make 120%.
  manager.get(`${STATS}/export-pdf`, (request) => {
    const { name, email, role, performance_goals } = metrics(request)
    return pdfAnswer('recruiter-report.pdf', {
      title: `Recruiter report: ${name}`,
      lines: [email, role],
      tables: [
        [
          ['Goal', 'Target', 'Progress'],
          ...performance_goals.map((goal) => [goal.goal_name, goal.target, `${goal.progress}%`]),
        ],
        [
          ['Candidate', 'Position', 'Date'],
          ...recentBookings(request).map((row) => [row.candidate_name, row.position, row.date]),
        ],
      ],
    })
  })

  // The promotion is logged after the update, with the name of the manager who made it.
  manager.patch(`${RECRUITER}/promote`, (request) => {
    const { id } = updateStaff(backend, memberIn(request), { is_manager: true })
    log(request, id, `Promoted to manager by ${request.me.full_name}`)
  })
  // Shifts, bookings and pay slips name the employee, so the record stays, archived.
  manager.delete(RECRUITER, (request) => {
    const member = memberIn(request)
    // Checked before the update, so managers cannot archive their own record.
    if (member.id === request.me.id) refuse(409, 'You cannot delete yourself.')
    updateStaff(backend, member, { status: 'inactive' })
  })

  // The goal belongs to the employee in the path. The log entry is written after the goal has been
  // checked and added.
  manager.post<GoalBody>(`${RECRUITER}/goals`, (request) => {
    const goal = request.add('recruiter_goals', { ...goalIn(request), recruiter_id: memberIn(request).id })
    log(request, goal.recruiter_id, `Goal added: ${goal.goal_name}`)
  })
  // Only the name and target are replaced, so the goal stays with its recruiter. Unlike adding a
  // goal, this writes no log entry.
  manager.put<GoalBody>('/manager/goals/:id', (request) =>
    request.change('recruiter_goals', request.params.id, goalIn(request)),
  )
  manager.delete('/manager/goals/:id', ({ remove, params }) => void remove('recruiter_goals', params.id))
}
