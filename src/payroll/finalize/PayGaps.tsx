import Alert from '@mui/material/Alert'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { allAnalyticsQueries, analyticsQuery } from '@/analytics/shared/analyticsQuery'
import type { LaborBucket, WorkforceAnalytics } from '@/analytics/shared/workforce'
import { addDays, formatDate, todayIn } from '@/core/dates/formatDate'
import { resolveTimezone } from '@/core/dates/zones'
import { countOf, formatHours, shortList } from '@/core/format'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { managerViewPath } from '@/manager/shared/managerViews'
import { allTimeEntryQueries, timeEntriesQuery } from '@/time/shared/timeEntriesApi'
import type { TimeEntry } from '@/time/shared/timeEntry'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { type FinalizedPayrollRow, periodLine } from '../ledger/finalizedPayrollRow'
import { LONGEST_PERIOD_DAYS } from '../ledger/ledgerApi'
import { payrollRegionOptions } from '../shared/payrollRegions'
import { finalizedPayrollQuery, payrollsBeforeQuery } from './finalizedPayroll'
import { LinkButton } from './LinkButton'

/** Not approved yet, or never clocked: by somebody who forgot to, or did not come. */
const isOpen = ({ status, missing_punch }: TimeEntry) =>
  status === 'in_progress' || status === 'completed' || Boolean(missing_punch)

export const lacksWage = ({ rate }: PayrollRecord) => !amountOf(rate)

/**
 * The days of approved shifts that no payroll has paid, in the month before a period. It locks those that it pays; where it never
 * does, nobody can tell.
 */
function unpaidDays(earlier: readonly TimeEntry[], periodStart: string) {
  const approved = earlier.filter(({ entry_type, status }) => entry_type !== 'leave' && status === 'approved')
  const unpaid = approved.some(({ is_locked }) => is_locked) ? approved.filter(({ is_locked }) => !is_locked) : []
  const days = new Set(unpaid.map(({ date = '' }) => date))
  return [...days].filter((day) => day >= addDays(periodStart, -LONGEST_PERIOD_DAYS)).sort()
}

const workforceQuery = (recruiter_id: number | undefined, from: string, to: string) =>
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

/** For those who may not read time entries. */
function useUnderpaidPeriods({ recruiter_id, start_date = '' }: PayrollRecord, isNeeded: boolean) {
  const payrolls = useQuery(payrollsBeforeQuery({ recruiter_id, start_date })).data ?? []
  const from = payrolls[0]?.start_date ?? ''
  const worked = useQuery({
    ...workforceQuery(recruiter_id, from, start_date && addDays(start_date, -1)),
    enabled: isNeeded && Boolean(from),
  })
  return underpaidPeriods(worked.data?.series ?? [], payrolls)
}

/**
 * What this pay leaves out, or pays twice: hours that nobody has worked or approved yet, or that were approved too late for
 * the period before, all of them while the employee has no wage, and a period that was finalized under another region.
 */
export function PayGaps({ payroll }: { payroll: PayrollRecord }) {
  const { recruiter_id, start_date = '', end_date, hours_worked } = payroll
  const { is_manager, can_manage_shifts, can_manage_onboarding } = useCurrentUser().access
  const readsEntries = is_manager || can_manage_shifts
  const isRun = Boolean(recruiter_id && start_date && end_date)
  const entries = useQuery({
    ...timeEntriesQuery({
      // The last payroll may have been the one before that month.
      start_date: start_date && addDays(start_date, -2 * LONGEST_PERIOD_DAYS),
      end_date,
      recruiter_id,
    }),
    enabled: readsEntries && isRun,
  })
  // Payroll staff alone may not read them, but how many wait.
  const figures = useQuery({
    ...workforceQuery(recruiter_id, start_date, end_date ?? ''),
    enabled: !readsEntries && isRun,
  })
  const underpaid = useUnderpaidPeriods(payroll, !readsEntries && isRun)
  // A preview with other hours has found some approved since.
  const queryClient = useQueryClient()
  useEffect(() => {
    if (!hours_worked) return
    void queryClient.invalidateQueries(allTimeEntryQueries)
    void queryClient.invalidateQueries(allAnalyticsQueries)
  }, [queryClient, hours_worked])
  // Somebody who has moved since was paid under another region.
  const paid = useQuery(finalizedPayrollQuery({ recruiter_id, start_date, end_date })).data
  const paidIn = payrollRegionOptions.find(({ value }) => value === paid?.region && value !== payroll.region)
  const all = entries.data?.time_entries ?? []
  const isEarlier = ({ date }: TimeEntry) => Boolean(date && date < start_date)
  const waiting = readsEntries
    ? all.filter((entry) => !isEarlier(entry) && isOpen(entry)).length
    : Number(figures.data?.payroll_readiness?.pending_time_approvals ?? 0)
  const unpaid = unpaidDays(all.filter(isEarlier), start_date)

  return (
    <>
      {paidIn && (
        <Alert severity="warning">
          This period was finalized under “{paidIn.label}”. Choose that region above to correct it, or to delete it
          under “History” if the region was wrong: finalized here as well, it would be paid twice.
        </Alert>
      )}
      {end_date && end_date > todayIn() && (
        <Alert severity="warning">
          This period runs until {formatDate(end_date)}. Hours that are still to be worked are not in this pay.
        </Alert>
      )}
      {waiting > 0 && (
        <Alert
          severity="warning"
          action={
            readsEntries && (
              <LinkButton
                to={`${managerViewPath('time-tracking')}?employee_id=${recruiter_id}&from=${start_date}&to=${end_date}`}
              >
                Approve hours
              </LinkButton>
            )
          }
        >
          {countOf(waiting, 'shift')} of this period {waiting === 1 ? 'waits' : 'wait'} for approval or a missing punch.
          Hours that are approved later are paid only once this period is finalized again.
        </Alert>
      )}
      {unpaid.length > 0 && (
        <Alert severity="warning">
          Approved hours from before this period are in no payroll yet:{' '}
          {shortList(unpaid.map((day) => formatDate(day)))}. Choose their period above and finalize it to pay them.
        </Alert>
      )}
      {underpaid.length > 0 && (
        <Alert severity="warning">
          Hours from before this period are in no payroll yet: {shortList(underpaid)}. They were approved too late or
          still wait, or their period has no payroll. Choose it above and finalize it to pay them.
        </Alert>
      )}
      {lacksWage(payroll) && (
        <Alert
          severity="warning"
          action={
            (is_manager || can_manage_onboarding) && (
              <LinkButton to={`${managerViewPath('employee-profiles')}?employee_id=${recruiter_id}`}>
                Open the profile
              </LinkButton>
            )
          }
        >
          No hourly rate yet. Worked hours are paid at $0.00.
        </Alert>
      )}
    </>
  )
}
