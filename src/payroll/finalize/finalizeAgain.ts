/*
 * Decides whether someone must confirm before a payroll is finalized, and words the question. The
 * caller brings the finalized payroll of the period, if there is one, and a later payroll that
 * begins in the same week. Changed amounts lead to a question about replacing, unchanged ones only
 * to a question before another e-mail. Null means that the step can go ahead unasked.
 */
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { shortList } from '@/core/format'
import type { Question } from '@/core/ui/ask'
import { formatPayrollMoney } from '../common/payrollFormat'
import type { PayrollRecord } from '../common/payrollRecord'
import { type FinalizedPayrollRow, periodLine } from '../ledger/finalizedPayrollRow'
import { isPaymentSent } from '../workflow/payrollPayment'
import { changedAmounts, paysOtherwise } from './finalizeApi'

/** What a finalize does with the payslip. */
export type FinalizeStep = 'download' | 'mail' | 'save'

/** "This period was finalized on Jun 12, 2026, 3:00 PM, with a net pay of $1200.00." */
export function finalizedLine({ finalized_at, net_pay }: FinalizedPayrollRow): string {
  const when = formatInZone(finalized_at, resolveTimezone(), { dateStyle: 'medium', timeStyle: 'short' })
  // A net pay of 0 is still named; a row known only from the marks on a record has none, and the
  // sentence ends without it.
  const amount = typeof net_pay === 'number' ? `, with a net pay of ${formatPayrollMoney(net_pay)}` : ''
  return `This period ${when ? `was finalized on ${when}` : 'has been finalized'}${amount}.`
}

/** What to ask before a period is finalized; nothing when the same payslip is only handed out once more. */
export function finalizeAgainQuestion(
  step: FinalizeStep,
  payroll: PayrollRecord,
  finalized: FinalizedPayrollRow | null,
  sameWeek: FinalizedPayrollRow | null,
): Question | null {
  const overtime = sameWeek
    ? `The payroll of ${periodLine(sameWeek)} begins in the same week: its overtime may change, so look at it afterwards.`
    : ''
  if (!finalized) return overtime ? { title: 'Finalize this payroll?', text: overtime, confirmLabel: 'Finalize' } : null
  // Comes before the look at `step`, since other amounts replace the finalized ones whatever is
  // done with the payslip. With 1200 finalized and 1250 now, even a download asks.
  if (paysOtherwise(payroll, finalized)) {
    const change = `Finalizing it again replaces that payroll: the net pay becomes ${formatPayrollMoney(payroll.net_pay)}.`
    const amounts = shortList(changedAmounts(payroll, finalized))
    const payment =
      isPaymentSent({ status: finalized.payment_status }) &&
      'Its payment has been sent already, so that only the difference is still owed.'
    const mail = step === 'mail' && 'The employee is e-mailed the new payslip.'
    // Parts that don't apply are false or empty and drop out, so the text has no gaps.
    return {
      title: 'Replace the finalized payroll?',
      text: [finalizedLine(finalized), change, amounts && `${amounts}.`, payment, mail, overtime]
        .filter(Boolean)
        .join(' '),
      confirmLabel: 'Replace',
    }
  }
  // With the same amounts, a download or a save to the portal may be repeated without a question.
  if (step !== 'mail') return null
  return {
    title: 'E-mail the payslip again?',
    text: `${finalizedLine(finalized)} The employee may have been e-mailed this payslip already.`,
    confirmLabel: 'E-mail again',
  }
}
