/*
 * Lets employees ask for leave, follow and withdraw their requests, and attach a document to them.
 * A new request is first turned into an extent, taken from one shift or from a range of dates,
 * which holds its days, times and hours. The extent is then checked against the company's rules
 * and the employee's other leave before it is stored. Later routes find the request through
 * ownRequest, and its status decides what may still be changed.
 */
import { daysBetween, isCalendarDate } from '@/core/dates/formatDate'
import { hoursBetween } from '@/leave/shared/leaveNumbers'
import type { LeaveRequestPayload } from '@/leave/shared/leaveRequestForm'
import { LEAVE_TYPES } from '@/leave/shared/leaveTypes'
import { storedFileAnswer, storeUpload, uploadedFile } from '../business/files'
import { balanceSummaryOf, leaveRequestView, leaveRulesOf } from '../business/leaveLedger'
import { leaveSettingsOf, refuseUnsupportedLeave } from '../business/leavePolicies'
import { addLeave, type StoredLeave, scheduledHours } from '../business/schedule'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { refuse } from '../core/session'
import { daysLater, isWeekday } from '../core/zoneDay'
import { hoursOfDay } from '../scheduling/shiftPlanning'
import { ownShift, ownShifts } from './ownShifts'

const ONE = '/employee/leave-requests/:id'
const DOCUMENT_NAME = /\.(pdf|docx?|png|jpe?g)$/i
const MOST_BYTES = 10 * 1024 ** 2
/**
 * Counted in calendar days, with the first and the last included. It also bounds the list of dates
 * that hoursOfDays builds.
 */
const MOST_DAYS = 550

type Extent = Pick<StoredLeave, 'start_date' | 'end_date' | 'start_time' | 'end_time' | 'requested_hours' | 'shift_id'>

/**
 * Pending and approved leave blocks its dates for other requests and can take a document. Any
 * other status, such as withdrawn, does neither.
 */
const isInForce = ({ status }: StoredLeave) => status === 'pending' || status === 'approved'

/**
 * Newest first; requests created at the same moment are ordered by the higher id, so the order
 * stays the same from one answer to the next.
 */
const ownRequests = ({ rows, me }: StaffRequest<unknown>) =>
  rows('leave_requests', ({ recruiter_id }) => recruiter_id === me.id).sort(
    (a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id,
  )

/**
 * Finds the request named in the path and answers "Not found." when it belongs to somebody else.
 * The routes for a single request rely on this as their check of ownership.
 */
function ownRequest({ find, params, me }: StaffRequest<unknown>) {
  const leave = find('leave_requests', params.id)
  return leave.recruiter_id === me.id ? leave : refuse(404, 'Not found.')
}

/**
 * Takes the dates and hours of leave from one of the employee's own shifts. For a shift of 8
 * hours, a request for 4 is a part and keeps no link to the shift; a request for 8, or one that
 * names no hours, takes the whole shift with its times and id.
 */
function extentOfShift(request: StaffRequest<LeaveRequestPayload>): Extent {
  const shift = ownShift(request, request.body.shift_id)
  const requested_hours = scheduledHours(shift)
  const day = { start_date: shift.date, end_date: shift.date, requested_hours }
  // Who asks for less works the rest of the shift, which therefore stays on the schedule.
  const isPart = (request.body.requested_hours ?? requested_hours) < requested_hours
  return isPart
    ? { ...day, start_time: null, end_time: null, shift_id: null }
    : { ...day, ...hoursOfDay(shift), shift_id: shift.id }
}

/** The hours of whole days of leave, by the company's way of counting them. */
function hoursOfDays(request: StaffRequest<unknown>, from: string, days: number, workdayHours: number): number {
  const { default_day_count_strategy: strategy, count_weekends } = leaveSettingsOf(request)
  if (strategy === 'explicit_hours_only') return 0
  // The last day is included, hence days - 1. Days without a shift add nothing, so a range that is
  // not scheduled yet gives 0.
  if (strategy === 'shift_days_only') return sum(ownShifts(request, from, daysLater(from, days - 1)), scheduledHours)
  const dates = Array.from({ length: days }, (_, offset) => daysLater(from, offset))
  // From a Friday to the Monday after it there are 4 dates. With a workday of 8 hours, calendar
  // days give 32 hours, and so do counted weekends; otherwise Friday and Monday alone give 16.
  return dates.filter((date) => strategy === 'calendar_days' || count_weekends || isWeekday(date)).length * workdayHours
}

/**
 * Takes the extent from the dates in the request. Full days are counted by the company's strategy,
 * while other durations are measured between two times on the start date.
 */
function extentOfDates(request: StaffRequest<LeaveRequestPayload>, workdayHours: number): Extent {
  const { start_date, end_date, start_time, end_time, duration_mode } = request.body
  if (!isCalendarDate(start_date) || !isCalendarDate(end_date)) refuse(400, 'Choose a start date and an end date.')
  // Both ends count, so the same start and end date make 1 day.
  const days = daysBetween(start_date, end_date) + 1
  // Written as a negation so that NaN is refused too, since every comparison with it is false.
  if (!(days >= 1 && days <= MOST_DAYS)) refuse(400, 'Check the dates of this request.')
  const requested_hours =
    duration_mode === 'full_day'
      ? hoursOfDays(request, start_date, days, workdayHours)
      : hoursBetween(`${start_date}T${start_time}`, `${start_date}T${end_time}`)
  const times = { start_time: start_time ?? null, end_time: end_time ?? null }
  return { start_date, end_date, ...times, requested_hours, shift_id: null }
}

/** Two parts of one day, such as two shifts. */
const isApart = (one: Extent, other: Extent) =>
  [
    [one.end_time, other.start_time],
    [other.end_time, one.start_time],
  ].some(([end, start]) => end && start && end <= start)

export function leaveRoutes(employee: StaffRoutes, backend: Backend) {
  const view = (leave: StoredLeave) => leaveRequestView(backend, leave)

  employee.get('/employee/leave-requests', (request) => ({ requests: ownRequests(request).map(view) }))
  employee.get('/leave/all', (request) => ownRequests(request).map(view))
  employee.get(ONE, (request) => ({ request: view(ownRequest(request)) }))
  employee.get('/employee/leave-balances', ({ me, query }) => balanceSummaryOf(backend, me, query))

  employee.post<LeaveRequestPayload>(['/leave/request', '/employee/leave-request'], (request) => {
    const { body, me, company } = request
    const leave_type = LEAVE_TYPES.find((type) => type === body.leave_type) ?? refuse(400, 'Choose a leave type.')
    const { workday_hours } = leaveRulesOf(backend, company.id, leave_type)
    const extent = body.shift_id ? extentOfShift(request) : extentOfDates(request, workday_hours)
    refuseUnsupportedLeave(request, { ...extent, duration_mode: body.duration_mode })
    // Hours named by the employee go before the computed ones, also in the stored leave, where
    // they are set after the extent is spread.
    const requested_hours = body.requested_hours ?? extent.requested_hours
    // The schedule may not reach as far yet as the leave.
    const mayBeOpen = ['explicit_hours_only', 'shift_days_only'].includes(
      leaveSettingsOf(request).default_day_count_strategy,
    )
    // Zero hours pass only under the two strategies that can truly yield none yet. Negative hours
    // and NaN are refused under every strategy.
    if (!(requested_hours > 0 || (mayBeOpen && requested_hours === 0)))
      refuse(400, 'By your company’s rules, no hours of leave fall on these dates.')
    // Two ranges of dates meet when each begins no later than the other ends. Times can still part
    // them: leave until 12:00 and leave from 12:00 on one day do not collide, but without times
    // they do.
    const overlaps = (other: StoredLeave) =>
      other.start_date <= extent.end_date && extent.start_date <= other.end_date && !isApart(other, extent)
    // This must come before addLeave, or the new request would be found among the employee's own
    // and collide with itself.
    if (ownRequests(request).filter(isInForce).some(overlaps)) refuse(409, 'You already have leave on these dates.')
    const leave = addLeave(backend, {
      ...extent,
      company_id: company.id,
      recruiter_id: me.id,
      leave_type,
      leave_subtype: body.leave_subtype ?? '',
      reason: body.reason ?? '',
      duration_mode: body.duration_mode ?? 'full_day',
      is_paid_leave: body.is_paid_leave ?? true,
      requested_hours,
    })
    return Response.json({ request: view(leave) }, { status: 201 })
  })

  // Withdrawing keeps the request and its history, but ends its hold on the dates, since it is no
  // longer in force.
  employee.post(`${ONE}/withdraw`, (request) => {
    const { id, status } = ownRequest(request)
    if (status !== 'pending') refuse(409, 'Only a pending request can be withdrawn.')
    return { request: view(request.change('leave_requests', id, { status: 'withdrawn', withdrawn_at: request.now })) }
  })

  employee.get(`${ONE}/attachment`, (request) =>
    storedFileAnswer(backend, request.find('stored_files', ownRequest(request).file_id)),
  )

  // The status is checked before the upload is read, and name and size before it is stored, so a
  // refused document leaves nothing behind. The request gets its file_id last, once the file
  // exists.
  employee.post(`${ONE}/attachment`, async (request) => {
    const leave = ownRequest(request)
    if (!isInForce(leave)) refuse(409, 'leave_attachment_locked')
    const upload = await uploadedFile(request.context)
    if (!DOCUMENT_NAME.test(upload.name)) refuse(415, 'file_type_not_allowed')
    // 10 * 1024 * 1024 is 10,485,760 bytes; a file of exactly that size is accepted.
    if (upload.size > MOST_BYTES) refuse(413, 'file_too_large')
    const file = await storeUpload(backend, request.company.id, upload, 0)
    return { request: view(request.change('leave_requests', leave.id, { file_id: file.id })) }
  })

  // Stricter than adding a document: approved leave can still get one or have it replaced, but
  // only a pending request can go back to having none.
  employee.delete(`${ONE}/attachment`, (request) => {
    const { id, status } = ownRequest(request)
    if (status !== 'pending') refuse(409, 'leave_attachment_delete_locked')
    return { request: view(request.change('leave_requests', id, { file_id: null })) }
  })
}
