// What only the one-employee planner asks for. Employees get their own part of each list.
import type { Hono } from 'hono'
import { weekdayShortNames } from '@/core/dates/weekdays'
import type { PlannerAvailability, PlannerLeaveBlock, PlannerShiftTemplate } from '@/scheduling/planner/plannerApi'
import { linkedShift } from '../business/leaveOverlaps'
import type { AvailabilitySlot, StoredShift } from '../business/schedule'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { byId, groupBy, within } from '../core/lists'
import { daysLater, stated, zoneDay } from '../core/zoneDay'
import { reviewLeave } from '../leave/requests/review'

/**
 * A shift planner or manager sees all rows. A null id matches no caller, so rows without an
 * employee stay hidden from everyone else.
 */
const maySee = ({ me }: StaffRequest, recruiter_id: number | null) =>
  me.is_manager || me.can_manage_shifts || me.id === recruiter_id

/**
 * The remainder lets 7 stand for the same day as 0.
 */
const dayName = (day: number) => weekdayShortNames[day % 7] ?? 'Sun'

/** The weekdays and hours that an employee's slots span. */
function windowOf(slots: AvailabilitySlot[]): PlannerAvailability {
  // Zero-padded times sort correctly as text. Slots of 09:00-12:00 and 14:00-17:00 give
  // 09:00-17:00; the gap is not shown.
  const times = slots.flatMap(({ start_time, end_time }) => [start_time.slice(0, 5), end_time.slice(0, 5)]).sort()
  // A slot's date is a plain calendar day, so reading it in UTC keeps its weekday whatever the
  // tenant's zone.
  const days = new Set(slots.map(({ date }) => dayName(zoneDay(date, 'UTC').weekday)))
  return { days: [...days], time: `${times[0]}-${times.at(-1)}` }
}

const wallTime = (instant: string, { timezone }: StoredShift) => stated(instant, timezone).slice(0, 16)

/**
 * Without a status, leave of every status is listed, still limited to what the caller may see.
 */
function leaveBlocks(request: StaffRequest, status: string | undefined): PlannerLeaveBlock[] {
  const staff = byId(request.rows('staff'))
  return request
    .rows('leave_requests', (leave) => (!status || leave.status === status) && maySee(request, leave.recruiter_id))
    .map((leave) => {
      // Leave asked for in place of a shift shows that shift's hours on the shift's own clock.
      // Other leave uses its dates, and missing times widen it to 00:00 and 23:59.
      const shift = linkedShift(request, leave)
      return {
        id: leave.id,
        employee_name: staff.get(leave.recruiter_id)?.full_name,
        from: shift ? wallTime(shift.start, shift) : `${leave.start_date}T${leave.start_time ?? '00:00'}`,
        to: shift ? wallTime(shift.end, shift) : `${leave.end_date}T${leave.end_time ?? '23:59'}`,
      }
    })
}

export function plannerRoutes(app: Hono, backend: Backend) {
  const employee = staffRoutes(app, backend, 'employee')
  const planner = staffRoutes(app, backend, 'can_manage_shifts')

  employee.get('/shift-templates', ({ rows }): PlannerShiftTemplate[] =>
    rows('shift_templates').map(({ id, name, start_time, end_time, days, role }) => ({
      id,
      name,
      start: start_time,
      end: end_time,
      days: days.map(dayName),
      role,
    })),
  )
  employee.get('/shifts/audit-log', (request) => {
    // A missing id becomes NaN, which equals nothing, so the answer is an empty list.
    const id = Number(request.query.recruiter_id)
    return request.rows('shift_audit', ({ recruiter_id }) => recruiter_id === id && maySee(request, id)).reverse()
  })
  employee.get('/employee/availability/all', (request) => {
    // Today plus 27 days makes four weeks when both ends count.
    const last = daysLater(request.today, 27)
    const slots = request.rows(
      'availability_slots',
      ({ date, recruiter_id }) => within(date, request.today, last) && maySee(request, recruiter_id),
    )
    // Groups exist only for employees with at least one slot, which the span calculation needs to
    // find a first and a last time.
    const byEmployee = groupBy(slots, ({ recruiter_id }) => recruiter_id)
    return Object.fromEntries([...byEmployee].map(([id, own]) => [id, windowOf(own)]))
  })
  employee.get('/employee/leaves/approved', (request) => leaveBlocks(request, 'approved'))
  employee.get('/employee/leaves', (request) => leaveBlocks(request, request.query.status))
  for (const action of ['approve', 'reject'])
    planner.post(`/employee/leaves/${action}/:id`, (request) => {
      // The stored subtype is handed on, so a decision made here carries the one that was asked
      // for.
      const { id, leave_subtype } = request.find('leave_requests', request.params.id)
      // The review takes its decision from the body, so the request is copied with a body built
      // from the path; whatever the caller sent as a body is not used.
      reviewLeave(backend, { ...request, body: { action, request_id: id, leave_subtype } })
    })
}
