import { addDays } from '@/core/dates/formatDate'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import type { PayFrequency } from '../common/payrollRecord'

export const PAY_FREQUENCY_LABELS: Record<PayFrequency, string> = {
  weekly: 'Weekly',
  biweekly: 'Bi-weekly',
  'semi-monthly': 'Semi-monthly',
  monthly: 'Monthly',
}

interface PayPeriod {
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

/** The periods of a calendar year. The last one takes along the days that would make no whole period. */
export function generatePayPeriods(frequency: PayFrequency, year: number): PayPeriod[] {
  if (!Object.hasOwn(PERIOD_ENDS, frequency)) return []
  const endOf = PERIOD_ENDS[frequency]
  const lastDay = `${year}-12-31`
  const yearMark = year === new Date().getFullYear() ? '' : `, ${year}`
  const periods: PayPeriod[] = []
  for (let start = `${year}-01-01`; start <= lastDay; ) {
    const next = addDays(endOf(start), 1)
    const end = endOf(next) > lastDay ? lastDay : addDays(next, -1)
    periods.push({ label: `${dayLabel(start)} – ${dayLabel(end)}${yearMark}`, start, end })
    start = addDays(end, 1)
  }
  return periods
}

/** This year's periods, after the last two of the year before, which are paid in January. */
export function offeredPayPeriods(frequency: PayFrequency): PayPeriod[] {
  const year = new Date().getFullYear()
  return [...generatePayPeriods(frequency, year - 1).slice(-2), ...generatePayPeriods(frequency, year)]
}

const DAYS: Record<string, number[]> = {
  weekly: [7, 7],
  biweekly: [14, 14],
  'semi-monthly': [13, 16],
  monthly: [28, 31],
}

/** The company's, unless the days are a whole period of another one. Other days go on as the employee was paid before. */
export function frequencyFor(start: string, end: string, company?: CompanyProfile, before?: string) {
  const usual = company?.default_pay_frequency || company?.company_default_pay_frequency || ''
  const isHalfMonth = /-(01|16)$/.test(start) && PERIOD_ENDS['semi-monthly'](start) === end
  const days = 1 + (Date.parse(end) - Date.parse(start)) / 86_400_000
  const daysTakenAlong = end.endsWith('-12-31') ? 2 : 0
  const whole = [usual, isHalfMonth ? 'semi-monthly' : '', 'weekly', 'biweekly', 'monthly'].find((frequency) => {
    const [fewest = Infinity, most = 0] = DAYS[frequency] ?? []
    return days >= fewest && days <= most + daysTakenAlong
  })
  return (whole || before || usual || 'biweekly') as PayFrequency
}
