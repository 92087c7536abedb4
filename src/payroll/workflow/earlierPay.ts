import type { Question } from '@/core/ui/ask'
import { finalizationsDuring } from '../audit/payrollAuditApi'
import { formatPayrollMoney } from '../common/payrollFormat'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'

/**
 * A correction goes out whole, and knows nothing of what was paid on the payroll that it replaced: that may also have had other
 * dates or another region.
 */
export async function earlierPayQuestion(payroll: FinalizedPayrollRow): Promise<Question | null> {
  const { employee_id, employee_name, start_date, net_pay } = payroll
  if (!employee_id || !start_date) return null
  const [, ...earlier] = await finalizationsDuring(payroll)
  if (!earlier.length) return null
  const amounts = earlier.flatMap((one) => one.net_pay ?? [])
  const netPay = amounts.length
    ? `, with a net pay of ${[...new Set(amounts.map(formatPayrollMoney))].join(' and ')}`
    : ''
  return {
    title: 'Send the whole pay?',
    text: `${employee_name}’s pay for these days was finalized before${netPay}. If any of that has been paid, only the difference is owed, and not the ${formatPayrollMoney(net_pay)} that would be sent now.`,
    confirmLabel: 'Send it whole',
  }
}
