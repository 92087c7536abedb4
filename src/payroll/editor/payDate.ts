import { addDays, isCalendarDate } from '@/core/dates/formatDate'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'

export interface PayDateSettings {
  payroll_pay_date_rule?: string | null
  payroll_pay_date_offset_days?: number | string | null
}

export const LONGEST_OFFSET = 14

/** The stored pay date, else what the company's rule makes of the period's end; empty without an end. */
export function computePayDate(
  { end_date, pay_date }: Pick<PayrollRecord, 'end_date' | 'pay_date'>,
  company: PayDateSettings = {},
): string {
  if (!end_date) return ''
  if (pay_date) return pay_date.slice(0, 10)
  const end = end_date.slice(0, 10)
  if (company.payroll_pay_date_rule !== 'offset_days' || !isCalendarDate(end) || Number.isNaN(Date.parse(end)))
    return end
  return addDays(end, Math.min(LONGEST_OFFSET, Math.max(0, amountOf(company.payroll_pay_date_offset_days))))
}
