/*
 * Gives staff their routes for leave: the list of requests, an attachment, an employee's balances,
 * the review of a request and the adjustment of a balance. The list narrows the stored rows step
 * by step, by team, dates and fields first and by warnings after that, then sorts, cuts out one
 * page and builds the full views for that page alone. An adjustment does not overwrite a balance
 * but adds a ledger entry, and the answer is read from the ledger afterwards. Reviews are passed
 * on to reviewLeave.
 */
import type { Hono } from 'hono'
import type { LeaveBalanceAdjustment } from '@/leave/balances/balanceAdjustment'
import type { LeaveRequestsAnswer } from '@/leave/requests/leaveRequestsApi'
import { LEAVE_TYPES } from '@/leave/shared/leaveTypes'
import { teamOf } from '../../analytics/team'
import { storedFileAnswer } from '../../business/files'
import { addLedgerEntry, balanceSummaryOf } from '../../business/leaveLedger'
import { leaveOverlaps } from '../../business/leaveOverlaps'
import type { StoredLeave } from '../../business/schedule'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { pageOf } from '../../core/lists'
import { refuse } from '../../core/session'
import { admits, touchesRange } from '../queryFilters'
import { managedViews, warningsOf } from './requestView'
import { type ReviewRequest, reviewLeave } from './review'

/**
 * Warnings are not stored but worked out from shifts, meetings and payrolls, so this step is
 * skipped unless the query asks for it. The overlaps are built once for the whole list rather than
 * per leave.
 */
function withAskedWarnings(request: StaffRequest, leaves: StoredLeave[]) {
  const { has_warnings, warning_code } = request.query
  if (!has_warnings && !warning_code) return leaves
  const overlaps = leaveOverlaps(request, leaves)
  return leaves.filter((leave) => {
    const codes = warningsOf(request, leave, overlaps).map(({ code }) => code)
    // Both conditions must hold. A code includes the status of the leave, so
    // pending_leave_overlaps_shift does not find approved leave with the same clash.
    return admits(has_warnings, codes.length > 0) && (!warning_code || codes.includes(warning_code))
  })
}

/** Pending requests with the soonest first, all others with the latest. */
function listRequests(backend: Backend, request: StaffRequest): LeaveRequestsAnswer {
  const { query } = request
  const { staff } = teamOf(request)
  // These names are the same in the query and in the stored leave. A further filter of this kind
  // needs just its name here.
  const fields = ['status', 'leave_type', 'is_paid_leave', 'payroll_ready', 'duration_mode'] as const
  const found = request.rows(
    'leave_requests',
    (leave) =>
      staff.has(leave.recruiter_id) &&
      touchesRange(query, leave.start_date, leave.end_date) &&
      fields.every((field) => admits(query[field], leave[field])),
  )
  // Depends on the status asked for, not on that of each row: without one, pending requests too
  // are listed with the latest first. Of leave on 1 and 5 March, the pending list begins with the
  // 1st, any other with the 5th.
  const direction = query.status === 'pending' ? 1 : -1
  const sorted = withAskedWarnings(request, found).sort((a, b) => direction * a.start_date.localeCompare(b.start_date))
  // Paging comes after the warnings filter, so that the pages count only what is shown.
  const { items, pagination } = pageOf(sorted, query)
  return { requests: managedViews(backend, request, items), pagination }
}

/**
 * The checks stand inside the argument, so a refusal comes before addLedgerEntry is called and
 * nothing is written. Hours may be negative, as "-2.5" is, but 0 and text that is no number are
 * both falsy after Number() and refused. A reason of nothing but spaces is refused too.
 */
function adjustBalance(backend: Backend, { find, params, body, me }: StaffRequest<LeaveBalanceAdjustment>) {
  const member = find('staff', params.id)
  addLedgerEntry(backend, {
    company_id: member.company_id,
    recruiter_id: member.id,
    leave_type: LEAVE_TYPES.find((type) => type === body.leave_type) ?? refuse(400, 'Choose a supported leave type.'),
    delta_hours: Number(body.delta_hours) || refuse(400, 'Enter the hours to add or subtract.'),
    reason: body.reason?.trim() || refuse(400, 'Adjustment reason is required.'),
    source_type: 'manual_adjustment',
    created_by: me.id,
    created_by_name: me.full_name,
  })
  // Read after the entry was added, so the answer includes it.
  return { summary: balanceSummaryOf(backend, member) }
}

export function requestRoutes(app: Hono, backend: Backend) {
  // Three groups with different permissions: the payroll one is not named for deciding requests,
  // and the shifts one is not named for adjusting balances.
  const readers = staffRoutes(app, backend, 'can_manage_shifts', 'can_manage_onboarding', 'can_manage_payroll')
  const reviewers = staffRoutes(app, backend, 'can_manage_shifts', 'can_manage_onboarding')
  const adjusters = staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_payroll')

  readers.get('/manager/leave-requests', (request) => {
    // Demo leave and a linked shift come with the payrolls, and must not turn up only after the first decision.
    backend.store.table('finalized_payrolls').get(0)
    return listRequests(backend, request)
  })
  // The address carries the id of the leave, not of the file: the leave is found first, and its
  // file_id leads to the file.
  readers.get('/manager/leave-requests/:id/attachment', ({ find, params }) =>
    storedFileAnswer(backend, find('stored_files', find('leave_requests', params.id).file_id)),
  )
  readers.get('/manager/recruiters/:id/leave-balances', ({ find, params, query }) =>
    balanceSummaryOf(backend, find('staff', params.id), query),
  )
  reviewers.post('/manager/leave-review', (request: ReviewRequest) => reviewLeave(backend, request))
  adjusters.post<LeaveBalanceAdjustment>('/manager/recruiters/:id/leave-balances/adjust', (request) =>
    adjustBalance(backend, request),
  )
}
