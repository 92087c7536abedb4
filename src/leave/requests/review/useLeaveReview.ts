import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { describeAvailabilityWarning } from '@/scheduling/shared/availabilityWarning'
import { changedByLeave, useReloadInDoubt } from '../../page/leaveChanges'
import { employeeLeaveBalancesQuery } from '../../shared/leaveBalancesApi'
import { firstPresentValue, numberOrNull } from '../../shared/leaveNumbers'
import type { LinkedShiftRestoration, ManagedLeave } from '../managedLeave'
import { bookingConflictOf, type LeaveReviewAnswer, postLeaveReview } from './leaveReviewApi'
import {
  buildLeaveReviewPayload,
  type LeaveReviewAction,
  type LeaveReviewForm,
  type LeaveReviewPayload,
} from './leaveReviewPayload'

export interface ReviewedLeave {
  /** The row as it stood when the dialog opened. */
  opened: ManagedLeave
  /** The same request as the list holds it now, if it still does. */
  listed?: ManagedLeave
  onClose: () => void
}

function useRequestBalances(request: ManagedLeave) {
  const planned = {
    leave_start_date: request.start_date || undefined,
    leave_type: request.leave_type || undefined,
    requested_hours: numberOrNull(firstPresentValue(request.requested_hours, request.approved_hours)) ?? undefined,
  }
  const employeeId = request.recruiter_id ?? 0
  return useQuery({ ...employeeLeaveBalancesQuery(employeeId, planned), enabled: Boolean(employeeId) })
}

/** The open request, its employee's balances, and the decision about it. */
export function useLeaveReview({ opened, listed, onClose }: ReviewedLeave) {
  const [known, setKnown] = useState(opened)
  // An adjustment outdates the impact that came with the request: the reloaded list has the new one.
  const [isImpactOutdated, setIsImpactOutdated] = useState(false)
  const request = isImpactOutdated ? { ...known, balance_impact: listed?.balance_impact } : known
  const balances = useRequestBalances(request)

  function replaceRequest(next: ManagedLeave) {
    setKnown(next)
    setIsImpactOutdated(false)
  }

  const decision = useAction({
    mutationFn: (payload: LeaveReviewPayload) => postLeaveReview(payload),
    invalidates: changedByLeave,
    once: true,
    onError: useReloadInDoubt(),
  })

  function afterDecision(answer: LeaveReviewAnswer, action: LeaveReviewAction) {
    const warning = describeAvailabilityWarning(answer)
    if (warning) {
      notify(warning, { variant: 'warning' })
      if (answer.request) replaceRequest(answer.request)
      return
    }
    notify(answer.message || (action === 'approve' ? 'Leave approved.' : 'Leave rejected.'), { variant: 'success' })
    onClose()
  }

  return {
    request,
    balances,
    /** The balance of the request's own type; absent until it has loaded. */
    balance: balances.error
      ? undefined
      : balances.data?.balances.find(({ leave_type }) => leave_type === request.leave_type),
    decision,
    conflict: bookingConflictOf(decision.error),
    openAvailability: decision.data?.availability_warning ? decision.data : undefined,
    submitLeaveReview(action: LeaveReviewAction, form: LeaveReviewForm) {
      const payload = buildLeaveReviewPayload(request, form, action)
      decision.run(payload, { onSuccess: (answer) => afterDecision(answer, action) })
    },
    onAdjusted: () => setIsImpactOutdated(true),
    onCancelled(cancelled?: ManagedLeave | null) {
      decision.reset()
      if (cancelled) replaceRequest(cancelled)
      else onClose()
    },
    onRestorationChange: (shift_restoration: LinkedShiftRestoration) =>
      setKnown((before) => ({ ...before, shift_restoration })),
  }
}

export type LeaveReview = ReturnType<typeof useLeaveReview>
