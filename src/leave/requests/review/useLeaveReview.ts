import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { errorBody } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { describeAvailabilityWarning } from '@/scheduling/shared/availabilityWarning'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { changedByLeave } from '../../page/leaveChanges'
import { useLeaveRights } from '../../page/leaveRights'
import { employeeLeaveBalancesQuery } from '../../shared/leaveBalancesApi'
import { firstPresentValue, numberOrNull } from '../../shared/leaveNumbers'
import { isWithdrawableLeave, type LeaveRequestStatus } from '../../shared/leaveRequest'
import { findLeaveRequest } from '../leaveRequestsApi'
import { leaveDateRangeLabel, leaveRequestEmployeeName, type ManagedLeave } from '../managedLeave'
import { leaveClashesQuery } from './leaveClashes'
import { bookingConflictOf, type LeaveReviewAnswer, postLeaveReview } from './leaveReviewApi'
import {
  buildLeaveReviewPayload,
  type LeaveReviewAction,
  type LeaveReviewForm,
  type LeaveReviewPayload,
} from './leaveReviewPayload'
import { uncoveredShiftsText } from './reviewTexts'

export interface ReviewedLeave {
  /** The row as it stood when the dialog opened. */
  opened: ManagedLeave
  /** The same request as the list holds it now, if it still does. */
  listed?: ManagedLeave
  onClose: () => void
}

/** With what the request would leave of them, until it is decided: an approval has taken its hours already. */
function useRequestBalances(request: ManagedLeave) {
  const planned = isWithdrawableLeave(request)
    ? {
        leave_start_date: request.start_date || undefined,
        leave_type: request.leave_type || undefined,
        requested_hours: numberOrNull(firstPresentValue(request.requested_hours, request.approved_hours)) ?? undefined,
      }
    : {}
  const employeeId = request.recruiter_id ?? 0
  return useQuery({ ...employeeLeaveBalancesQuery(employeeId, planned), enabled: Boolean(employeeId) })
}

/** The open request, its employee's balances, and the decision about it. */
export function useLeaveReview({ opened, listed, onClose }: ReviewedLeave) {
  /** As the last answer told it: a decision's, or the list's. */
  const [request, setRequest] = useState(opened)
  const [seen, setSeen] = useState(listed)
  if (listed !== seen) {
    setSeen(listed)
    if (listed) setRequest(listed)
  }
  /** The answer of a step that was lost, if the request now stands as the step would have it. */
  async function findAs(status: LeaveRequestStatus) {
    const found = await findLeaveRequest(opened, status)
    return found && { request: found }
  }
  const balances = useRequestBalances(request)
  const { canSeeVisits } = useLeaveRights()
  const isUndecided = isWithdrawableLeave(request)
  const clashes = useQuery({
    ...leaveClashesQuery(request, useBusinessZone()),
    enabled: canSeeVisits && isUndecided,
  })

  const decision = useAction({
    mutationFn: (payload: LeaveReviewPayload) => postLeaveReview(payload),
    findDone: ({ action }) => findAs(action === 'approve' ? 'approved' : 'rejected'),
    invalidates: changedByLeave,
    once: true,
    isRepeatable: true,
  })

  function afterDecision(answer: LeaveReviewAnswer, action: LeaveReviewAction) {
    const decided = answer.request ?? request
    const uncovered = action === 'approve' ? uncoveredShiftsText(decided) : ''
    const whose = `${leaveRequestEmployeeName(request)}, ${leaveDateRangeLabel(request)}:`
    const say = (text: string, isWarning: boolean) =>
      notify([whose, text, uncovered].filter(Boolean).join(' '), {
        variant: isWarning || uncovered ? 'warning' : 'success',
      })
    const warning = describeAvailabilityWarning(answer)
    if (warning) {
      say(warning, true)
      if (answer.request) setRequest(answer.request)
      return
    }
    say(answer.message || (action === 'approve' ? 'Leave approved.' : 'Leave rejected.'), false)
    onClose()
  }

  return {
    request,
    isUndecided,
    /** Once it is decided, the balance itself says what the request has taken. */
    impact: isUndecided ? request.balance_impact : undefined,
    balances,
    /** The balance of the request's own type; absent until it has loaded. */
    balance: balances.error
      ? undefined
      : balances.data?.balances.find(({ leave_type }) => leave_type === request.leave_type),
    decision,
    clashes: isUndecided ? clashes.data : undefined,
    conflict: bookingConflictOf(decision.error),
    openAvailability: decision.data?.availability_warning ? decision.data : undefined,
    submitLeaveReview(action: LeaveReviewAction, form: LeaveReviewForm) {
      const payload = buildLeaveReviewPayload(request, form, action)
      decision.run(payload, { onSuccess: (answer) => afterDecision(answer, action) })
    },
    findCancelled: () => findAs('cancelled'),
    /** The refusal may tell that the original shift can no longer come back, and why. */
    onCancelRefused(refusal: unknown) {
      const told = errorBody(refusal).shift_restoration as ManagedLeave['shift_restoration']
      if (!told) return
      setRequest((current) => ({ ...current, shift_restoration: { ...current.shift_restoration, ...told } }))
    },
    onCancelled(cancelled?: ManagedLeave | null) {
      decision.reset()
      if (cancelled) setRequest(cancelled)
      else onClose()
    },
  }
}

export type LeaveReview = ReturnType<typeof useLeaveReview>
