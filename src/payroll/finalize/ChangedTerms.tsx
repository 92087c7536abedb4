import Alert from '@mui/material/Alert'
import { queryOptions, useQuery } from '@tanstack/react-query'
import { addDays } from '@/core/dates/formatDate'
import { toCents } from '@/core/money/cents'
import { formatPayrollMoney } from '../common/payrollFormat'
import { allPayrollQueries } from '../common/payrollQueries'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { LONGEST_PERIOD_DAYS, payslipsEndingIn } from '../ledger/ledgerApi'
import { isElsewhere } from './finalizeApi'
import { useFinalizedPayroll } from './finalizedPayroll'

/** The employee's last payroll before this period. */
const payrollBeforeQuery = ({ recruiter_id, start_date = '' }: PayrollRecord) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'before', recruiter_id, start_date],
    enabled: Boolean(recruiter_id && start_date),
    async queryFn() {
      const [from, to] = [addDays(start_date, -LONGEST_PERIOD_DAYS), addDays(start_date, -1)]
      const payslips = await payslipsEndingIn(from, to, recruiter_id)
      return payslips.sort((one, other) => (one.end_date ?? '').localeCompare(other.end_date ?? '')).at(-1) ?? null
    },
  })

/** The profile knows only today's wage and place, which may have changed since the days that are paid here. */
export function ChangedTerms({ payroll }: { payroll: PayrollRecord }) {
  const before = useQuery(payrollBeforeQuery(payroll)).data
  const isFinalized = Boolean(useFinalizedPayroll(payroll))
  if (!before || isFinalized) return null
  const isOtherRate = amountOf(before.rate) > 0 && toCents(before.rate) !== toCents(payroll.rate)
  const isOtherPlace = isElsewhere(payroll, before)
  if (!isOtherRate && !isOtherPlace) return null
  const termsOf = ({ rate, province }: Pick<PayrollRecord, 'rate' | 'province'>) =>
    [isOtherRate && `at ${formatPayrollMoney(rate)} an hour`, isOtherPlace && `in ${province}`]
      .filter(Boolean)
      .join(' ')
  return (
    <Alert severity="warning">
      The payroll before this one was paid {termsOf(before)}. This whole period is paid {termsOf(payroll)}. If the
      change came later, correct it above; if it came within the period, finalize the days before it by themselves.
    </Alert>
  )
}
