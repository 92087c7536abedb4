import type { QueryClient } from '@tanstack/react-query'
import type { Question } from '@/core/ui/ask'
import { payrollAuditQuery } from '../audit/payrollAuditApi'
import { formatPayrollMoney } from '../common/payrollFormat'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'

/** A correction goes out whole, and knows nothing of what was paid on the payroll that it replaced. */
export async function earlierPayQuestion(
  queryClient: QueryClient,
  { employee_id, employee_name, region = '', start_date = '', end_date = '', net_pay }: FinalizedPayrollRow,
): Promise<Question | null> {
  if (!employee_id || !start_date) return null
  const filter = { employeeId: employee_id, region, from: start_date, to: end_date, overwritesOnly: false }
  const { rows } = await queryClient.fetchQuery(payrollAuditQuery(filter, { page: 1, page_size: 50 }))
  const [, ...earlier] = rows.filter((entry) => entry.start_date === start_date && entry.end_date === end_date)
  if (!earlier.length) return null
  const amounts = earlier.flatMap(({ snapshot_json }) => (snapshot_json as FinalizedPayrollRow | null)?.net_pay ?? [])
  const netPay = amounts.length
    ? `, with a net pay of ${[...new Set(amounts.map(formatPayrollMoney))].join(' and ')}`
    : ''
  return {
    title: 'Send the whole pay?',
    text: `${employee_name}’s pay for this period was finalized before${netPay}. If any of that has been paid, only the difference is owed, and not the ${formatPayrollMoney(net_pay)} that would be sent now.`,
    confirmLabel: 'Send it whole',
  }
}
