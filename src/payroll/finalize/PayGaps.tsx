import Alert from '@mui/material/Alert'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { allAnalyticsQueries } from '@/analytics/shared/analyticsQuery'
import { formatDate, todayIn } from '@/core/dates/formatDate'
import { countOf, shortList } from '@/core/format'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { managerViewPath } from '@/manager/shared/managerViews'
import { allTimeEntryQueries, timeEntriesQuery } from '@/time/shared/timeEntriesApi'
import type { TimeEntry } from '@/time/shared/timeEntry'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { payrollRegionOptions } from '../shared/payrollRegions'
import { finalizedPayrollQuery } from './finalizedPayroll'
import { LinkButton } from './LinkButton'
import { unpaidHoursQuery, workforceQuery } from './unpaidHours'

/** Not approved yet, or never clocked: by somebody who forgot to, or did not come. */
const isOpen = ({ status, missing_punch }: TimeEntry) =>
  status === 'in_progress' || status === 'completed' || Boolean(missing_punch)

export const lacksWage = ({ rate }: PayrollRecord) => !amountOf(rate)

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
    ...timeEntriesQuery({ start_date, end_date, recruiter_id }),
    enabled: readsEntries && isRun,
  })
  // Payroll staff alone may not read them, but how many wait.
  const figures = useQuery({
    ...workforceQuery(recruiter_id, start_date, end_date ?? ''),
    enabled: !readsEntries && isRun,
  })
  const unpaid = useQuery(unpaidHoursQuery(recruiter_id, start_date)).data ?? []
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
  const waiting = readsEntries
    ? (entries.data?.time_entries.filter(isOpen).length ?? 0)
    : Number(figures.data?.payroll_readiness?.pending_time_approvals ?? 0)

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
          Hours from before this period are in no payroll yet: {shortList(unpaid)}. They were approved too late or still
          wait, or their period has no payroll. Choose it above and finalize it to pay them.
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
