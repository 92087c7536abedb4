/*
 * Decides whether finalizing a period again needs a question, and asks it. whyAsk compares the
 * payroll with the finalized one, and the dialog uses the same answer for its title, button and
 * text, so the question and its reason cannot drift apart. An empty answer means that no question
 * is needed.
 */
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { formatPayrollMoney } from '../common/payrollFormat'
import type { PayrollRecord } from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { paysOtherwise } from './finalizeApi'
import type { FinalizeStep } from './useFinalizing'

/** "This period was finalized on Jun 12, 2026, 3:00 PM, with a net pay of $1200.00." */
export function finalizedLine({ finalized_at, net_pay }: FinalizedPayrollRow): string {
  const when = formatInZone(finalized_at, resolveTimezone(), { dateStyle: 'medium', timeStyle: 'short' })
  // A net pay of 0 is still stated; null or undefined drops the clause.
  const amount = typeof net_pay === 'number' ? `, with a net pay of ${formatPayrollMoney(net_pay)}` : ''
  return `This period ${when ? `was finalized on ${when}` : 'has been finalized'}${amount}.`
}

/** What a second finalize would do unasked; nothing when it only hands the same payslip out again. */
export function whyAsk(step: FinalizeStep, payroll: PayrollRecord, finalized: FinalizedPayrollRow | null) {
  if (!finalized) return ''
  // Tested before the step, so mailing a changed payroll asks about the replacement, and the
  // dialog adds that the new payslip is mailed.
  if (paysOtherwise(payroll, finalized)) return 'replaces'
  return step === 'mail' ? 'mails' : ''
}

interface Props {
  step: FinalizeStep
  payroll: PayrollRecord
  finalized: FinalizedPayrollRow | null
  onConfirm: () => void
  onClose: () => void
}

export function FinalizeAgainDialog({ step, payroll, finalized, onConfirm, onClose }: Props) {
  // When this is false the texts speak of mailing again, so the dialog is meant to be opened only
  // when whyAsk gives a reason.
  const replaces = whyAsk(step, payroll, finalized) === 'replaces'
  // Parts that do not apply are falsy and are filtered out before joining. Mailing an unchanged
  // payroll gives the finalized line and the note that the payslip may have been mailed already.
  const sentences = [
    finalized && finalizedLine(finalized),
    replaces &&
      `Finalizing it again replaces that payroll: the net pay becomes ${formatPayrollMoney(payroll.net_pay)}.`,
    step === 'mail' &&
      (replaces
        ? 'The employee is e-mailed the new payslip.'
        : 'The employee may have been e-mailed this payslip already.'),
  ]
  return (
    <ConfirmDialog
      open
      title={replaces ? 'Replace the finalized payroll?' : 'E-mail the payslip again?'}
      confirmLabel={replaces ? 'Replace' : 'E-mail again'}
      onConfirm={() => {
        // Closes before confirming, so the dialog does not wait for the work that onConfirm
        // starts.
        onClose()
        onConfirm()
      }}
      onClose={onClose}
    >
      {sentences.filter(Boolean).join(' ')}
    </ConfirmDialog>
  )
}
