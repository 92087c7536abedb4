import { useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import type { LeaveRequest } from '@/leave/shared/leaveRequest'
import { saySuccess } from '../../frame/messages'
import { afterLeaveChange, leaveDetailsQuery, withdrawLeaveRequest } from './myLeaveApi'

export const WITHDRAWAL_FAILED = 'Could not withdraw leave request.'

/** For one request: its button stays asleep after the success, until the reload takes it away. */
export function useLeaveWithdrawal() {
  const client = useQueryClient()
  return useAction({
    mutationFn: async (id: LeaveRequest['id']) => void (await withdrawLeaveRequest(id)),
    invalidates: afterLeaveChange,
    once: true,
    findDone: async (id) => (await client.fetchQuery(leaveDetailsQuery(id)))?.status === 'withdrawn',
    onSuccess: () => saySuccess('Leave request withdrawn.'),
  })
}
