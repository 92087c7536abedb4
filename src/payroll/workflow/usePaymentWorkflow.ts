import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import type { PayrollRecord } from '../common/payrollRecord'
import { useIsFinalizing } from '../finalize/useFinalizing'
import { say } from '../run/say'
import { hasPaymentFailed, isPaymentUnderWay } from './payrollPayment'
import {
  finalizedPayrollIdQuery,
  payrollPaymentQuery,
  requestEmployeeProviderMapping,
  requestPayrollPayment,
} from './workflowApi'

const REQUEST_FAILED = 'Payment request failed.'
const complain = (error: unknown, fallback: string) => say(errorMessage(error, fallback, ['error']), 'error')

/** The finalized payroll behind a record, how far its workflow has come, and the two requests. */
export function usePaymentWorkflow(payroll: PayrollRecord, company?: CompanyProfile) {
  const queryClient = useQueryClient()
  const lookup = useQuery(finalizedPayrollIdQuery(payroll))
  const finalizedId =
    lookup.data || payroll.finalized_payroll_id || payroll.finalized_id || payroll.finalized_payroll?.id
  const status = useQuery(payrollPaymentQuery(finalizedId))
  const payment = status.data
  const [chosenTarget, chooseTarget] = useState('')
  const target = chosenTarget || payment?.partner || company?.payroll_payment_provider || ''

  const sending = useAction({
    mutationFn: requestPayrollPayment,
    onSuccess(answer, { finalized_payroll_id }) {
      queryClient.setQueryData(payrollPaymentQuery(finalized_payroll_id).queryKey, answer)
      if (hasPaymentFailed(answer)) say(answer.last_error || REQUEST_FAILED, 'error')
      else say('Payment request sent via Zapier.', 'success')
    },
    onError(error, { finalized_payroll_id }) {
      // Its answer may have been lost, or somebody else may have sent it: only the status can tell.
      void queryClient.invalidateQueries({ queryKey: payrollPaymentQuery(finalized_payroll_id).queryKey })
      complain(error, REQUEST_FAILED)
    },
  })
  const mapping = useAction({
    mutationFn: requestEmployeeProviderMapping,
    invalidates: [payrollPaymentQuery(finalizedId)],
    onSuccess: () => say('Mapping sync requested via Zapier.', 'success'),
    onError: (error) => complain(error, 'Mapping request failed.'),
  })

  const isFinalizing = useIsFinalizing()
  const failedLoad = [lookup, status].find(({ error }) => error)
  const isBusy = lookup.isFetching || status.isFetching || sending.isPending
  return {
    isFinalized: Boolean(finalizedId || payroll.finalized || payroll.finalized_at),
    payment,
    target,
    chooseTarget,
    failedLoad,
    isBusy,
    // During a finalize and after a failed load the payroll may be an older version, or paid already.
    canSend: !isBusy && !isFinalizing && !failedLoad && !isPaymentUnderWay(payment),
    isMapping: mapping.isPending,
    send() {
      if (finalizedId) sending.run({ finalized_payroll_id: finalizedId, partner: target || undefined })
      else say('Finalize payroll first before requesting payment.', 'warning')
    },
    requestMapping() {
      if (payroll.recruiter_id) mapping.run({ employee_id: payroll.recruiter_id, provider: target || 'zapier' })
      else say('Select an employee first.', 'warning')
    },
  }
}

export type PaymentWorkflow = ReturnType<typeof usePaymentWorkflow>
