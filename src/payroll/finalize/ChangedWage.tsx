/*
 * Shows one note when the wage of this payroll differs from another known wage. Before finalizing,
 * the other wage is that of the previous payroll and the note is a warning; afterwards it is the
 * profile's present wage and the note is informative. Both queries are set up on every draw, since
 * hooks may not depend on the outcome.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { toCents } from '@/core/money/cents'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { PAY_FREQUENCY_LABELS } from '../periods/payPeriods'
import { employeeRecordQuery } from '../run/payrollApi'
import { payrollsBeforeQuery, useFinalizedPayroll } from './finalizedPayroll'

/** The profile knows only today's wage, which may have changed since the days that are paid here. */
export function ChangedWage({ payroll }: { payroll: PayrollRecord }) {
  const before = useQuery(payrollsBeforeQuery(payroll)).data?.at(-1)?.rate
  const today = useQuery(employeeRecordQuery(payroll.recruiter_id)).data?.hourly_rate
  const isFinalized = Boolean(useFinalizedPayroll(payroll))
  const other = isFinalized ? today : before
  // Covers a wage that is still loading, missing or 0 as well as an equal one.
  if (!amountOf(other) || toCents(other) === toCents(payroll.rate)) return null
  const [wage, otherWage] = [payroll.rate, other].map(formatPayrollMoney)
  // A split period needs a shorter frequency for its parts: monthly suggests the biweekly label,
  // and any other frequency the weekly one.
  const shorter = PAY_FREQUENCY_LABELS[payroll.pay_frequency === 'monthly' ? 'biweekly' : 'weekly']
  return (
    <Alert severity={isFinalized ? 'info' : 'warning'}>
      {isFinalized
        ? `This period is paid at ${wage} an hour, and the employee’s profile has ${otherWage} by now. If that was the wage in this period already, correct it above and finalize again.`
        : `The payroll before this one was paid at ${otherWage} an hour, and this whole period is paid at ${wage}. If the change came later, correct it above. If it came within the period, finalize the days before it by themselves: choose “${shorter}” for both parts, so that the tax allowance is not taken twice, and set the deductions in one of them to 0.`}
    </Alert>
  )
}
