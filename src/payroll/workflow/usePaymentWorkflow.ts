import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import type { PayrollRecord } from '../shared/payrollRecord'
import { hasPaymentFailed, isPaymentUnderWay } from './payrollPayment'
import {
  finalizedPayrollIdQuery,
  payrollPaymentQuery,
  requestEmployeeProviderMapping,
  requestPayrollPayment,
} from './workflowApi'

const REQUEST_FAILED = 'Payment request failed.'
const complainOf = (fallback: string) => (error: unknown) =>
  notify(errorMessage(error, fallback, ['error']), { variant: 'error' })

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
      if (hasPaymentFailed(answer)) notify(answer.last_error || REQUEST_FAILED, { variant: 'error' })
      else notify('Payment request sent via Zapier.', { variant: 'success' })
    },
    onError: complainOf(REQUEST_FAILED),
  })
  const mapping = useAction({
    mutationFn: requestEmployeeProviderMapping,
    invalidates: [payrollPaymentQuery(finalizedId)],
    successText: 'Mapping sync requested via Zapier.',
    onError: complainOf('Mapping request failed.'),
  })

  const failedLoad = [lookup, status].find(({ error }) => error)
  const isBusy = lookup.isFetching || status.isFetching || sending.isPending
  return {
    isFinalized: Boolean(finalizedId || payroll.finalized || payroll.finalized_at),
    payment,
    target,
    chooseTarget,
    failedLoad,
    isBusy,
    // After a failed load the payroll may be an older version, or paid already.
    canSend: !isBusy && !failedLoad && !isPaymentUnderWay(payment),
    isMapping: mapping.isPending,
    send() {
      if (finalizedId) sending.run({ finalized_payroll_id: finalizedId, partner: target || undefined })
      else notify('Finalize payroll first before requesting payment.', { variant: 'warning' })
    },
    requestMapping() {
      if (payroll.recruiter_id) mapping.run({ employee_id: payroll.recruiter_id, provider: target || 'zapier' })
      else notify('Select an employee first.', { variant: 'warning' })
    },
  }
}

export type PaymentWorkflow = ReturnType<typeof usePaymentWorkflow>
