/*
 * Warns before a first finalize when the payroll differs from the one before it in wage or place,
 * when its province differs from the profile's, or when recurring deductions were already taken
 * within the same pay period. The latest earlier payroll is the measure for all but the profile's
 * province. The warnings are independent and can appear together; once this period is finalized,
 * none is shown.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { humanizeCode, shortList } from '@/core/format'
import { toCents } from '@/core/money/cents'
import { formatPayrollMoney } from '../common/payrollFormat'
import { amountOf, type PayrollRecord, RECURRING_DEDUCTION_FIELDS } from '../common/payrollRecord'
import { type FinalizedPayrollRow, periodLine } from '../ledger/finalizedPayrollRow'
import { fitsOnePeriod } from '../periods/payPeriods'
import { isElsewhere } from './finalizeApi'
import { payrollsBeforeQuery, useFinalizedPayroll } from './finalizedPayroll'

/** What is due once a pay period, and was taken already with the pay of its first days. */
function takenAlready({ pay_frequency, end_date, ...payroll }: PayrollRecord, before: FinalizedPayrollRow) {
  // Asks whether both payrolls together fit in one pay period: with one from 1 to 7 June and this
  // one from 8 to 14 June, the span tested is 1 to 14 June. A missing frequency or date counts as
  // no.
  const isSamePeriod =
    pay_frequency && before.start_date && end_date && fitsOnePeriod(pay_frequency, before.start_date, end_date)
  if (!isSamePeriod) return []
  // A deduction counts only if both payrolls have it above 0, so setting it to 0 here removes it
  // from the warning.
  return RECURRING_DEDUCTION_FIELDS.filter((name) => amountOf(before[name]) > 0 && amountOf(payroll[name]) > 0)
}

interface Props {
  payroll: PayrollRecord
  /** The province or state of the employee's profile. */
  home?: string
}

/** The profile knows only today's wage and place, which may have changed since the days that are paid here. */
export function ChangedTerms({ payroll, home }: Props) {
  // The last row is taken as the payroll before. While loading, or without one, the empty object
  // has no rate and no dates, so neither wage nor deductions raise a warning.
  const before: FinalizedPayrollRow = useQuery(payrollsBeforeQuery(payroll)).data?.at(-1) ?? {}
  const isFinalized = Boolean(useFinalizedPayroll(payroll))
  if (isFinalized) return null
  // An earlier payroll without a rate, or with 0, gives nothing to compare.
  const isOtherRate = amountOf(before.rate) > 0 && toCents(before.rate) !== toCents(payroll.rate)
  const isOtherPlace = isElsewhere(payroll, before)
  const taken = takenAlready(payroll, before)
  // Names just the terms that differ, and is used for both payrolls so that the two halves of the
  // sentence match: "at $20.00 an hour" against "at $22.00 an hour".
  const termsOf = ({ rate, province }: Pick<PayrollRecord, 'rate' | 'province'>) =>
    [isOtherRate && `at ${formatPayrollMoney(rate)} an hour`, isOtherPlace && `in ${province}`]
      .filter(Boolean)
      .join(' ')
  return (
    <>
      {(isOtherRate || isOtherPlace) && (
        <Alert severity="warning">
          The payroll before this one was paid {termsOf(before)}. This whole period is paid {termsOf(payroll)}. If the
          change came later, correct it above; if it came within the period, finalize the days before it by themselves.
        </Alert>
      )}
      {isElsewhere(payroll, { province: home }) && (
        <Alert severity="warning">
          This period is paid in {payroll.province}, and the employee’s profile says {home}. Choose the region and the
          province above, unless these days were worked in {payroll.province}.
        </Alert>
      )}
      {taken.length > 0 && (
        <Alert severity="warning">
          The payroll of {periodLine(before)} has taken this pay period’s deductions already:{' '}
          {shortList(taken.map((name) => humanizeCode(name)))}. Set them to 0 above, unless they are due twice.
        </Alert>
      )}
    </>
  )
}
