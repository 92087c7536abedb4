import { queryOptions } from '@tanstack/react-query'
import { allAnalyticsQueries, analyticsQuery } from '@/analytics/shared/analyticsQuery'
import type { LaborBucket, WorkforceAnalytics } from '@/analytics/shared/workforce'
import { addDays } from '@/core/dates/formatDate'
import { resolveTimezone } from '@/core/dates/zones'
import { formatHours } from '@/core/format'
import { amountOf } from '../common/payrollRecord'
import { type FinalizedPayrollRow, periodLine } from '../ledger/finalizedPayrollRow'
import { LONGEST_PERIOD_DAYS } from '../ledger/ledgerApi'
import { findPayrollWithin, payrollsBeforeQuery } from './finalizedPayroll'

export const workforceQuery = (recruiter_id: number | undefined, from: string, to: string) =>
  analyticsQuery<WorkforceAnalytics>('analytics/workforce', {
    from,
    to,
    tz: resolveTimezone(),
    group: 'day',
    recruiter_id,
  })

/** A report may count the minutes that payroll rounds away. */
const LEEWAY_HOURS = 1

/** "Dec 3, 2026 → Dec 16, 2026 (8h)": the periods before this one of which no payroll has paid all hours. */
function underpaidPeriods(days: readonly LaborBucket[], payrolls: readonly FinalizedPayrollRow[]) {
  const daysOf = ({ start_date = '', end_date = '' }: FinalizedPayrollRow) =>
    days.filter(({ bucket_start = '' }) => start_date <= bucket_start && bucket_start <= end_date)
  const hoursOf = (some: readonly LaborBucket[]) =>
    some.reduce((sum, day) => sum + amountOf(day.worked_hours) + amountOf(day.paid_leave_hours), 0)
  const inPayroll = new Set(payrolls.flatMap(daysOf))
  const others = days.filter((day) => !inPayroll.has(day) && hoursOf([day]) > 0)
  const withoutPayroll = { start_date: others[0]?.bucket_start, end_date: others.at(-1)?.bucket_start }
  return [
    ...payrolls.map((row) => ({ row, hours: hoursOf(daysOf(row)) - amountOf(row.hours_worked) })),
    { row: withoutPayroll, hours: hoursOf(others) },
  ]
    .filter(({ hours }) => hours >= LEEWAY_HOURS)
    .map(({ row, hours }) => `${periodLine(row)} (${formatHours(hours)})`)
}

/** Where the first payroll of anybody within these days begins; the last day without any. The ledger names the latest first. */
async function firstPaidDay(from: string, until: string): Promise<string> {
  if (until <= from) return until
  const latest = await findPayrollWithin({ start_date: from, end_date: addDays(until, -1) })
  return latest?.start_date ? firstPaidDay(from, latest.start_date) : until
}

/**
 * The periods before a day with hours that are in no payroll. They begin with the first payroll here, be it only others': what
 * was worked before it, another system has paid.
 */
export const unpaidHoursQuery = (recruiter_id: number | undefined, before: string) =>
  queryOptions({
    queryKey: [...allAnalyticsQueries.queryKey, 'unpaid', recruiter_id, before],
    enabled: Boolean(recruiter_id && before),
    async queryFn({ client }) {
      const payrolls = await client.fetchQuery(payrollsBeforeQuery({ recruiter_id, start_date: before }))
      const from = await firstPaidDay(addDays(before, -2 * LONGEST_PERIOD_DAYS), payrolls[0]?.start_date ?? before)
      const worked = from < before && (await client.fetchQuery(workforceQuery(recruiter_id, from, addDays(before, -1))))
      return worked ? underpaidPeriods(worked.series ?? [], payrolls) : []
    },
  })
