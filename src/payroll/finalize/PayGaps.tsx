import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { formatDate, todayIn } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { managerViewPath } from '@/manager/shared/managerViews'
import { timeEntriesQuery } from '@/time/shared/timeEntriesApi'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'

const NOT_APPROVED = ['in_progress', 'completed']

export const lacksWage = ({ rate }: PayrollRecord) => !amountOf(rate)

/** What this pay leaves out: hours that nobody has worked or approved yet, and all of them while the employee has no wage. */
export function PayGaps({ payroll }: { payroll: PayrollRecord }) {
  const { recruiter_id, start_date, end_date } = payroll
  const { is_manager, can_manage_shifts, can_manage_onboarding } = useCurrentUser().access
  const entries = useQuery({
    ...timeEntriesQuery({ start_date, end_date, recruiter_id }),
    // Payroll staff alone may not read them.
    enabled: (is_manager || can_manage_shifts) && Boolean(recruiter_id && start_date && end_date),
  })
  const waiting = (entries.data?.time_entries ?? []).filter(({ status }) => NOT_APPROVED.includes(status ?? ''))

  return (
    <>
      {end_date && end_date > todayIn() && (
        <Alert severity="warning">
          This period runs until {formatDate(end_date)}. Hours that are still to be worked are not in this pay.
        </Alert>
      )}
      {waiting.length > 0 && (
        <Alert severity="warning" action={<LinkButton to={managerViewPath('time-tracking')}>Approve hours</LinkButton>}>
          {countOf(waiting.length, 'worked shift')} of this period {waiting.length === 1 ? 'waits' : 'wait'} for
          approval. Until then the hours are not paid.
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

const LinkButton = ({ to, children }: { to: string; children: string }) => (
  <Button color="inherit" size="small" component={Link} to={to}>
    {children}
  </Button>
)
