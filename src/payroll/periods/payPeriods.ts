import { addDays } from '@/core/dates/formatDate'
import type { PayFrequency } from '../common/payrollRecord'

export const PAY_FREQUENCY_LABELS: Record<PayFrequency, string> = {
  weekly: 'Weekly',
  biweekly: 'Bi-weekly',
  'semi-monthly': 'Semi-monthly',
  monthly: 'Monthly',
}

export interface PayPeriod {
  label: string
  start: string
  end: string
}

/** Of a date or a "yyyy-MM". */
export function lastDayOfMonth(month: string): string {
  const inNextMonth = addDays(`${month.slice(0, 7)}-01`, 31)
  return addDays(`${inNextMonth.slice(0, 7)}-01`, -1)
}

const PERIOD_ENDS: Record<PayFrequency, (start: string) => string> = {
  weekly: (start) => addDays(start, 6),
  biweekly: (start) => addDays(start, 13),
  'semi-monthly': (start) => (start.endsWith('-01') ? addDays(start, 14) : lastDayOfMonth(start)),
  monthly: lastDayOfMonth,
}

const dayFormat = new Intl.DateTimeFormat('en-US', { month: 'short', day: 'numeric', timeZone: 'UTC' })
const dayLabel = (date: string) => dayFormat.format(Date.parse(date))

/** The periods that fit into a calendar year, from its first day on. */
export function generatePayPeriods(frequency: PayFrequency, year = new Date().getFullYear()): PayPeriod[] {
  if (!Object.hasOwn(PERIOD_ENDS, frequency)) return []
  const periods: PayPeriod[] = []
  let start = `${year}-01-01`
  let end = PERIOD_ENDS[frequency](start)
  while (end <= `${year}-12-31`) {
    periods.push({ label: `${dayLabel(start)} – ${dayLabel(end)}`, start, end })
    start = addDays(end, 1)
    end = PERIOD_ENDS[frequency](start)
  }
  return periods
}
