import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { toCents } from '@/core/money/cents'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { payrollsBeforeQuery, useFinalizedPayroll } from './finalizedPayroll'

/** The profile knows only today's wage, which may have changed since the days that are paid here. */
export function ChangedWage({ payroll }: { payroll: PayrollRecord }) {
  const before = useQuery(payrollsBeforeQuery(payroll)).data?.at(-1)?.rate
  const isFinalized = Boolean(useFinalizedPayroll(payroll))
  if (isFinalized || !amountOf(before) || toCents(before) === toCents(payroll.rate)) return null
  return (
    <Alert severity="warning">
      The payroll before this one was paid at {formatPayrollMoney(before)} an hour, and this whole period is paid at{' '}
      {formatPayrollMoney(payroll.rate)}. If the change came later, correct it above. If it came within the period,
      finalize the days before it by themselves, and set the deductions in one of the two to 0.
    </Alert>
  )
}
