import { NO_VALUE } from '@/core/format'
import { formatPayrollMoney } from '../common/payrollFormat'

/** An amount that is not known must not read as nothing paid. */
export const payslipAmount = (amount: number | null | undefined) =>
  amount === null || amount === undefined ? NO_VALUE : formatPayrollMoney(amount)
