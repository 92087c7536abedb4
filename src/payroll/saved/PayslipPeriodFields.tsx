/*
 * Month and date range inputs for a payslip filter whose value the parent holds.
 */
import { DateRangeField } from '@/core/dates/DateRangeField'
import { MonthField } from '@/core/dates/MonthField'
import type { PayslipFilter } from './savedPayslipsApi'

export const ANY_PERIOD: PayslipFilter = { month: '', from: '', to: '' }

interface Props {
  value: PayslipFilter
  onChange: (period: PayslipFilter) => void
}

/**
 * Each change hands up a whole new filter: setting the month keeps the range, and setting the
 * range keeps the month.
 */
export const PayslipPeriodFields = ({ value, onChange }: Props) => (
  <>
    <MonthField
      size="small"
      value={value.month}
      onChange={({ target }) => onChange({ ...value, month: target.value })}
    />
    <DateRangeField
      fromLabel="Start Date"
      toLabel="End Date"
      value={value}
      onChange={(range) => onChange({ ...value, ...range })}
    />
  </>
)
