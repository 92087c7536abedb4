/*
 * Turns an assigned shift into approved leave for the person who was to work it. The request is
 * checked and shaped into a leave record, and its effect on the leave balance is worked out. A dry
 * run stops there and returns the effect as a preview; otherwise the leave is stored and approved,
 * and the shift is cancelled with a link to it.
 */
import type { Hono } from 'hono'
import type { TimeOffAnswer, TimeOffRequest } from '@/scheduling/shared/timeOffApi'
import { approveLeave, balanceImpactOf } from '../business/leaveLedger'
import { addLeave } from '../business/schedule'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { missedPayrollNote } from '../leave/requests/requestView'
import { hoursOfDay, recordChange, refuseLocked } from './shiftPlanning'

type MarkRequest = StaffRequest<TimeOffRequest & { dry_run: boolean }>

function leaveAskedFor({ find, params, body, company }: MarkRequest) {
  const shift = find('shifts', params.id)
  refuseLocked(shift)
  if (!shift.recruiter_id) refuse(400, 'Nobody is assigned to this shift.')
  if (shift.punch_in) refuse(409, 'The employee has already clocked in for this shift.')
  // A leave_id alone does not block: a shift whose linked request is not approved can be marked
  // again.
  if (shift.leave_id && find('leave_requests', shift.leave_id).status === 'approved')
    refuse(409, 'This shift is already marked as time off.')
  const requested_hours = Number(body.approved_hours)
  // Written as a negated range so that NaN, from missing or non-numeric hours, is refused too: 0
  // and 24.5 fail, 0.5 and 24 pass.
  if (!(requested_hours > 0 && requested_hours <= 24)) refuse(400, 'Approved hours must be above 0 and at most 24.')
  const leave = {
    company_id: company.id,
    recruiter_id: shift.recruiter_id,
    shift_id: shift.id,
    leave_type: body.leave_type ?? refuse(400, 'Choose a leave type.'),
    reason: body.note ?? '',
    duration_mode: 'shift_linked' as const,
    start_date: shift.date,
    requested_hours,
    is_paid_leave: Boolean(body.is_paid_leave),
  }
  return { shift, leave }
}

function markTimeOff(backend: Backend, request: MarkRequest): TimeOffAnswer {
  const { shift, leave } = leaveAskedFor(request)
  const impact = balanceImpactOf(backend, leave)
  // Comes before the blocking check, so a preview can show an impact for which the real request
  // would be refused.
  if (request.body.dry_run) {
    const outcome = impact.deduction_hours ? 'The balance holds these hours.' : 'No balance is deducted.'
    return {
      preview: {
        is_paid_leave: leave.is_paid_leave,
        balance_impact: { ...impact, message: impact.message ?? outcome },
      },
    }
  }
  if (impact.blocking) refuse(409, impact.message ?? 'The balance does not hold these hours.')

  const { start_time, end_time } = hoursOfDay(shift)
  const stored = addLeave(backend, { ...leave, start_time, end_time })
  approveLeave(backend, stored, request.me)
  // The leave must be stored first, because the shift takes its id. That link is what
  // leaveAskedFor later reads to refuse a second marking.
  request.change('shifts', shift.id, { status: 'cancelled', leave_id: stored.id })
  recordChange(request, shift, 'Marked as time off')
  const notes = [impact.message, missedPayrollNote(request, stored)].filter(Boolean)
  return { message: notes.length ? ['Shift marked as time off.', ...notes].join(' ') : undefined }
}

export function timeOffRoutes(app: Hono, backend: Backend) {
  staffRoutes(app, backend, 'can_manage_shifts').post('/manager/shifts/:id/mark-time-off', (request: MarkRequest) =>
    markTimeOff(backend, request),
  )
}
