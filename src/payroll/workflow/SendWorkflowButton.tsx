/*
 * Sends a finalized payroll to the chosen workflow target and guards against paying twice. The
 * button stays disabled while the status is uncertain, a payment is under way or the target's
 * books hold the payroll. Otherwise a click runs a money action, which is given a question about
 * earlier pay, the request itself and a way to find out whether a request got through.
 */
import { useQueryClient } from '@tanstack/react-query'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { SendButton } from '@/core/money/SendButton'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { Muted } from '@/core/ui/Muted'
import { allPayrollQueries } from '../common/payrollQueries'
import { PAYROLL_NOTICE, say } from '../common/say'
import { useIsFinalizing } from '../finalize/useFinalizing'
import { earlierPayQuestion } from './earlierPay'
import { hasPaymentFailed, isPaymentUnderWay, sentText } from './payrollPayment'
import type { PaymentWorkflow } from './usePaymentWorkflow'
import { payrollPaymentQuery, requestPayrollPayment } from './workflowApi'

const REQUEST_FAILED = 'Payment request failed.'

const isJournal = (target: string) => target === 'xero' || target === 'quickbooks'

/** Key it by the finalized payroll. */
export function SendWorkflowButton({ workflow }: { workflow: PaymentWorkflow }) {
  const { finalized, payment, target } = workflow
  const queryClient = useQueryClient()
  const isFinalizing = useIsFinalizing()
  const sending = useMoneyAction({
    subject: `payroll-workflow:${finalized?.id}`,
    evidence: allPayrollQueries,
    mutationFn: requestPayrollPayment,
    // A journal takes the earlier one back by itself.
    questionBefore: async ({ partner }) => (finalized && !isJournal(partner) ? earlierPayQuestion(finalized) : null),
    // The status proves a request only if it names the same partner and differs from the one on
    // screen: a payment that already stood at zapier and has not changed says nothing about this
    // request. Comparing the JSON texts makes a change in any field count.
    async findDone({ finalized_payroll_id, partner }) {
      const now = await queryClient.fetchQuery(payrollPaymentQuery(finalized_payroll_id))
      return now.partner === partner && JSON.stringify(now) !== JSON.stringify(payment) && now
    },
    onSuccess(answer) {
      // A request that was answered can still carry a failed payment, so the payment's status
      // picks the message.
      if (hasPaymentFailed(answer)) say(answer.last_error || REQUEST_FAILED, 'error')
      else say(sentText(answer), 'success')
      // The books may hold it now, too.
      return queryClient.invalidateQueries(allPayrollQueries)
    },
    failureText: REQUEST_FAILED,
    notice: PAYROLL_NOTICE,
  })
  // Each flag counts only for its own target: a payroll in the Xero books is not held back here
  // from going to QuickBooks.
  const isInBooks =
    (target === 'xero' && finalized?.synced_xero) || (target === 'quickbooks' && finalized?.synced_quickbooks)
  // During a finalize and after a failed load the payroll may be an older version, or paid already.
  const mayHaveChanged = isFinalizing || workflow.isLoading || Boolean(workflow.failedLoad)

  function send() {
    if (finalized?.id) sending.run({ finalized_payroll_id: finalized.id, partner: target })
    else say('Finalize payroll first before requesting payment.', 'warning')
  }

  return (
    <>
      <SendButton
        action={sending}
        disabled={!target || mayHaveChanged || isPaymentUnderWay(payment) || Boolean(isInBooks)}
        onSend={send}
      >
        Send payroll workflow
      </SendButton>
      {isInBooks && <Muted>The books hold this payroll already.</Muted>}
      {sending.isUnknown && !sending.isPending && (
        <NoAnswerAlert action={sending}>
          This payroll may have been sent. Look at its status here and at the target before you send it again.
        </NoAnswerAlert>
      )}
    </>
  )
}
