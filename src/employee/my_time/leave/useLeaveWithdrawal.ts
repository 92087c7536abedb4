import { useAction } from '@/core/http/useAction'
import { saySuccess } from '../../frame/messages'
import { afterLeaveChange, withdrawLeaveRequest } from './myLeaveApi'

export const WITHDRAWAL_FAILED = 'Could not withdraw leave request.'

/** For one request: its button stays asleep after the success, until the reload takes it away. */
export const useLeaveWithdrawal = () =>
  useAction({
    mutationFn: withdrawLeaveRequest,
    invalidates: afterLeaveChange,
    once: true,
    onSuccess: () => saySuccess('Leave request withdrawn.'),
  })
