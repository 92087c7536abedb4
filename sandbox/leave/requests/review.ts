// The three things that a manager can do to a request.
import type { LeaveBookingConflict, LeaveReviewAnswer } from '@/leave/requests/review/leaveReviewApi'
import type { LeaveCancelPayload, LeaveReviewPayload } from '@/leave/requests/review/leaveReviewPayload'
import { LEAVE_TYPES } from '@/leave/shared/leaveTypes'
import { addLedgerEntry, approveLeave, takenAt } from '../../business/leaveLedger'
import { leaveOverlaps } from '../../business/leaveOverlaps'
import { leaveSettingsOf } from '../../business/leavePolicies'
import type { StoredLeave } from '../../business/schedule'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { round, sum } from '../../core/lists'
import { refuse } from '../../core/session'
import { wallClock } from '../../core/zoneDay'
import { recordChange, replaceByLeave } from '../../scheduling/shiftPlanning'
import { isInForce, managedViews, payrollsOver, restorationOf } from './requestView'

/**
 * Joins the fields of a review and of a cancellation. The action is widened to any string, since
 * it comes from outside, and carryOut refuses the unknown ones.
 */
type Body = Omit<LeaveReviewPayload, 'action'> & Omit<LeaveCancelPayload, 'action'> & { action: string }
export type ReviewRequest = StaffRequest<Body>

/**
 * Stops a cancellation once a finalized payroll has counted the leave. Pending leave passes, as
 * payrollsOver finds none that paid it.
 */
function refusePaid(request: ReviewRequest, leave: StoredLeave) {
  const { paid } = payrollsOver(request, leave)
  if (paid) refuse(409, `This leave lies in the finalized payroll of ${paid.start_date} to ${paid.end_date}.`)
}

/**
 * Approval stops while the employee has bookings during the leave. The 409 carries the bookings
 * themselves, so the manager can see which visits to move.
 */
function refuseBookings(request: ReviewRequest, leave: StoredLeave) {
  // Shows instants in the company's time zone. The end of a visit goes through the same function,
  // and its start_time is then used as end_time.
  const clock = (instant: string) => wallClock(Date.parse(instant), request.company.timezone)
  const bookings = leaveOverlaps(request, [leave])
    .bookings(leave)
    .map(({ id, client_name, service_id, start, end, status }) => ({
      booking_id: id,
      client_name,
      service: request.find('services', service_id).name,
      ...clock(start),
      end_time: clock(end).start_time,
      status,
    }))
  const conflict: LeaveBookingConflict = {
    message: `${request.find('staff', leave.recruiter_id).full_name} has booked visits during this leave.`,
    overlapping_booking_count: bookings.length,
    bookings,
  }
  if (bookings.length) refuse(409, { error: 'booking_conflict', ...conflict })
}

/** The terms of the approval; any that differ from the request need their reason. */
function termsOf({ body }: ReviewRequest, leave: StoredLeave) {
  const terms = {
    approved_hours: body.approved_hours ?? leave.requested_hours,
    is_paid_leave: body.is_paid_leave ?? leave.is_paid_leave,
    leave_type: body.leave_type ?? leave.leave_type,
    leave_subtype: body.leave_subtype ?? '',
  }
  // Written as a negation so that NaN is refused as well, which a test for "< 0" would let
  // through. Approving 0 hours is allowed.
  if (!(terms.approved_hours >= 0)) refuse(400, 'Approved hours cannot be negative.')
  // The request's own type is accepted even if the list lacks it, so such a request can be
  // approved as it stands.
  if (![...LEAVE_TYPES, leave.leave_type].includes(terms.leave_type)) refuse(400, 'Choose a leave type.')
  // Hours that the request left open are named, not changed.
  const hours = leave.requested_hours || terms.approved_hours
  // Compared by position with the terms above, so both must keep the same order, and a new term
  // needs its place in each. With 8 hours requested, approving 6 needs a reason; with 0 requested,
  // approving 8 does not.
  const asked = [hours, leave.is_paid_leave, leave.leave_type, leave.leave_subtype]
  const isChanged = Object.values(terms).some((term, index) => term !== asked[index])
  if (isChanged && !body.manager_adjust_reason?.trim())
    refuse(400, 'An adjustment reason is required when changing hours, pay, type, or subtype.')
  return terms
}

/**
 * Everything that can be refused here, terms and bookings, is checked before approveLeave runs, so
 * a refusal at these steps leaves the request undecided.
 */
function approve(backend: Backend, request: ReviewRequest, leave: StoredLeave): LeaveReviewAnswer {
  const { body, change, me } = request
  const terms = termsOf(request, leave)
  refuseBookings(request, leave)
  const needsConfirmedHours = leaveSettingsOf(request).require_manager_confirmed_hours_for_payroll_ready

  // Gets a copy with the agreed terms laid over the request, so that it reckons with these and not
  // with what was asked for.
  const impact = approveLeave(backend, { ...leave, ...terms }, me)
  // Hours suggested by the impact go before the agreed ones, even when they are 0. Where the
  // settings demand confirmed hours, the leave is payroll ready only if the manager sent
  // approved_hours; approving without them leaves it estimated.
  change('leave_requests', leave.id, {
    ...terms,
    approved_hours: impact.paid_hours_suggested ?? terms.approved_hours,
    payroll_ready: body.approved_hours !== undefined || !needsConfirmedHours,
    review_comment: body.comment ?? '',
    manager_adjust_reason: body.manager_adjust_reason,
  })
  replaceByLeave(request, leave)

  return { message: impact.message ? `Leave approved. ${impact.message}` : 'Leave approved.' }
}

/**
 * Writes to the request alone: pending leave has taken no hours to give back here, and the
 * schedule is not touched.
 */
function reject({ change, me, now, body }: ReviewRequest, leave: StoredLeave): LeaveReviewAnswer {
  const review = { reviewer_name: me.full_name, reviewed_at: now, review_comment: body.comment ?? '' }
  change('leave_requests', leave.id, { status: 'rejected', ...review })
  return { message: 'Leave rejected.' }
}

/** Gives back exactly what the approval took. */
function reverseDeduction(backend: Backend, { rows, me }: ReviewRequest, leave: StoredLeave) {
  // Sums the ledger entries of this leave instead of trusting its approved hours. Entries of -6
  // and -2 make -8, and so +8 is added. Pending leave without entries sums to 0 and adds nothing,
  // and neither would a second reversal, since -8 and +8 cancel out.
  const entries = rows('leave_ledger', ({ leave_id }) => leave_id === leave.id)
  const taken = round(sum(entries, ({ delta_hours }) => delta_hours))
  if (!taken) return
  addLedgerEntry(backend, {
    company_id: leave.company_id,
    recruiter_id: leave.recruiter_id,
    leave_type: leave.leave_type,
    leave_id: leave.id,
    delta_hours: -taken,
    reason: `Cancelled time off on ${leave.start_date}`,
    source_type: 'leave_cancellation',
    created_by: me.id,
    created_by_name: me.full_name,
    created_at: takenAt(backend, leave, me),
  })
}

/**
 * Every check comes before the first write: the reason, the state of the leave, the payroll and,
 * if asked for, the shift. A refusal therefore leaves ledger, request and schedule as they were.
 */
function cancel(backend: Backend, request: ReviewRequest, leave: StoredLeave): LeaveReviewAnswer {
  const { body, change, me, now } = request
  const cancel_reason = body.cancel_reason?.trim() || refuse(400, 'Cancellation reason is required.')
  if (!isInForce(leave)) refuse(409, 'Only pending or approved leave can be cancelled.')
  refusePaid(request, leave)
  const shift_restored = Boolean(body.restore_linked_shift)
  // Must be read while the leave is still in force; once it is cancelled, restorationOf no longer
  // offers the shift.
  const shift_restoration = restorationOf(request, leave)
  // A shift that cannot come back refuses the whole cancellation, not just the restoration. The
  // answer includes the blockers, and the manager can cancel again without asking for the shift.
  if (shift_restored && !shift_restoration?.restorable)
    refuse(409, {
      error: 'shift_not_restorable',
      message: 'The original shift can no longer be restored.',
      shift_restoration,
    })

  reverseDeduction(backend, request, leave)
  const cancellation = { cancelled_at: now, cancelled_by_name: me.full_name, cancel_reason, shift_restored }
  // Clears payroll_ready along with the status, and keeps shift_restored, by which later views
  // know that the shift went back.
  change('leave_requests', leave.id, { status: 'cancelled', payroll_ready: false, ...cancellation })
  if (!shift_restored) return { message: 'Leave request cancelled.' }
  // Clearing leave_id undoes the shift's side of the link, so it no longer counts as removed by
  // this leave.
  recordChange(request, change('shifts', leave.shift_id, { status: 'assigned', leave_id: null }), 'Restored')
  return { message: 'Leave request cancelled and the original shift restored.' }
}

/**
 * Cancelling comes before the test for pending, because approved leave can be cancelled too.
 * Approving and rejecting need a pending request, so a second decision gets a 409.
 */
function carryOut(backend: Backend, request: ReviewRequest, leave: StoredLeave): LeaveReviewAnswer {
  const { action } = request.body
  if (action === 'cancel') return cancel(backend, request, leave)
  if (leave.status !== 'pending') refuse(409, 'This request has already been decided.')
  if (action === 'reject') return reject(request, leave)
  return action === 'approve' ? approve(backend, request, leave) : refuse(400, 'Choose approve, reject or cancel.')
}

export function reviewLeave(backend: Backend, request: ReviewRequest): LeaveReviewAnswer {
  // A function, not a value, because the request is looked up twice: once to decide on it, and
  // again afterwards so that the answer shows its new state.
  const stored = () => request.find('leave_requests', request.body.request_id)
  const answer = carryOut(backend, request, stored())
  return { ...answer, request: managedViews(backend, request, [stored()])[0] }
}
