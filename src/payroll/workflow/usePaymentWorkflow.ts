/*
 * Gathers the state behind one payroll's payment workflow into a single object for the section and
 * its send button. The finalized payroll comes first, because the payment status is asked for by
 * its id.
 */
import { useQuery } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { useStateUnder } from '@/core/useStateUnder'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import type { PayrollRecord } from '../common/payrollRecord'
import { PAYROLL_NOTICE, say } from '../common/say'
import { finalizedPayrollQuery, useFinalizedPayroll } from '../finalize/finalizedPayroll'
import { runKeyOf } from '../finalize/useFinalizing'
import { payrollPaymentQuery, requestEmployeeProviderMapping } from './workflowApi'

/** The finalized payroll behind a record, how far its workflow has come, and where it is to go. */
export function usePaymentWorkflow(payroll: PayrollRecord, company?: CompanyProfile) {
  const lookup = useQuery(finalizedPayrollQuery(payroll))
  const finalized = useFinalizedPayroll(payroll)
  // Without a finalized payroll the id is undefined, which keeps this query disabled.
  const status = useQuery(payrollPaymentQuery(finalized?.id))
  const payment = status.data
  const [chosenTarget, chooseTarget] = useStateUnder(runKeyOf(payroll), '')
  // The user's choice wins, then the partner of the existing payment, then the company's provider.
  // An empty text falls through, so with no choice made and a payment to xero the target is xero.
  const target = chosenTarget || payment?.partner || company?.payroll_payment_provider || ''

  const mapping = useAction({
    mutationFn: requestEmployeeProviderMapping,
    invalidates: [payrollPaymentQuery(finalized?.id)],
    successText: 'Mapping sync requested via Zapier.',
    failureText: 'Mapping request failed.',
    notice: PAYROLL_NOTICE,
  })

  return {
    finalized,
    payment,
    target,
    chooseTarget,
    failedLoad: [lookup, status].find(({ error }) => error),
    isLoading: lookup.isFetching || status.isFetching,
    isMapping: mapping.isPending,
    requestMapping() {
      // The record's recruiter_id is what the request calls employee_id.
      if (payroll.recruiter_id) mapping.run({ employee_id: payroll.recruiter_id, provider: target || 'zapier' })
      else say('Select an employee first.', 'warning')
    },
  }
}

export type PaymentWorkflow = ReturnType<typeof usePaymentWorkflow>
