// The hourly rate that a shift's cost is computed with.
import { positiveNumberOrZero } from '@/leave/shared/leaveNumbers'

const RATE_FIELDS = ['hourly_rate', 'pay_rate', 'rate', 'base_rate', 'default_hourly_rate', 'default_rate'] as const

type RatedEmployee = Partial<Record<(typeof RATE_FIELDS)[number], number | string | null>>

/** The first field that is present counts, even when it is empty; 0 stands for no rate. */
export function employeeHourlyRate(employee?: RatedEmployee | null): number {
  const rates = RATE_FIELDS.map((field) => employee?.[field])
  return positiveNumberOrZero(rates.find((rate) => rate !== null && rate !== undefined))
}
