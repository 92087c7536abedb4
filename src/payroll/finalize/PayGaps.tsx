import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { formatDate, todayIn } from '@/core/dates/formatDate'
import { countOf, shortList } from '@/core/format'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { managerViewPath } from '@/manager/shared/managerViews'
import { timeEntriesQuery } from '@/time/shared/timeEntriesApi'
import type { TimeEntry } from '@/time/shared/timeEntry'
import { amountOf, type PayrollRecord } from '../common/payrollRecord'
import { periodLine } from '../ledger/finalizedPayrollRow'
import { payrollRegionOptions } from '../shared/payrollRegions'
import { payrollsAroundQuery } from './finalizedPayroll'
import { LinkButton } from './LinkButton'
import { unpaidHoursQuery, workforceQuery } from './unpaidHours'

export const lacksWage = ({ rate }: PayrollRecord) => !amountOf(rate)

/** Not approved yet, or never clocked: by somebody who forgot to, or did not come. */
const isOpen = ({ status, missing_punch }: TimeEntry) =>
  status === 'in_progress' || status === 'completed' || Boolean(missing_punch)

function WaitingShifts({ payroll }: { payroll: PayrollRecord }) {
  const { recruiter_id, start_date = '', end_date = '' } = payroll
  const isRun = Boolean(recruiter_id && start_date && end_date)
  const { is_manager, can_manage_shifts } = useCurrentUser().access
  const readsEntries = is_manager || can_manage_shifts
  const entries = useQuery({
    ...timeEntriesQuery({ start_date, end_date, recruiter_id }),
    enabled: readsEntries && isRun,
  })
  // Payroll staff alone may not read them, but how many wait.
  const figures = useQuery({ ...workforceQuery(recruiter_id, start_date, end_date), enabled: !readsEntries && isRun })
  const waiting = readsEntries
    ? (entries.data?.time_entries.filter(isOpen).length ?? 0)
    : Number(figures.data?.payroll_readiness?.pending_time_approvals ?? 0)
  if (!waiting) return null
  const toApprove = `${managerViewPath('time-tracking')}?employee_id=${recruiter_id}&from=${start_date}&to=${end_date}`
  return (
    <Alert severity="warning" action={readsEntries && <LinkButton to={toApprove}>Approve hours</LinkButton>}>
      {countOf(waiting, 'shift')} of this period {waiting === 1 ? 'waits' : 'wait'} for approval or a missing punch.
      Hours that are approved later are paid only once this period is finalized again.
    </Alert>
  )
}

function MissingWage({ recruiter_id }: PayrollRecord) {
  const { is_manager, can_manage_onboarding } = useCurrentUser().access
  const profile = `${managerViewPath('employee-profiles')}?employee_id=${recruiter_id}`
  return (
    <Alert
      severity="warning"
      action={(is_manager || can_manage_onboarding) && <LinkButton to={profile}>Open the profile</LinkButton>}
    >
      No hourly rate yet. Worked hours are paid at $0.00.
    </Alert>
  )
}

/** Another payroll has paid days of this one: as a part of the period, or under another region. */
function PaidAlready({ payroll }: { payroll: PayrollRecord }) {
  const { region, start_date = '', end_date = '' } = payroll
  const paid = useQuery(payrollsAroundQuery(payroll)).data?.find(
    (one) =>
      (one.start_date ?? '') <= end_date &&
      (one.end_date ?? '') >= start_date &&
      ((one.region ?? region) !== region || one.start_date !== start_date || one.end_date !== end_date),
  )
  // Until its preview, a run may still take over the region of then.
  if (!paid || payroll.gross_pay === undefined) return null
  const paidIn = payrollRegionOptions.find(({ value }) => value === paid.region)
  return (
    <Alert severity="warning">
      {periodLine(paid)} was finalized already{paidIn && `, under “${paidIn.label}”`}. Choose those dates and that
      region above to correct it, or to delete it under “History” if they were wrong: finalized here as well, it would
      be paid twice.
    </Alert>
  )
}

/**
 * What this pay leaves out, or pays twice: hours that nobody has worked or approved yet, or that were approved too late for
 * the period before, all of them while the employee has no wage, and days that another payroll has paid.
 */
export function PayGaps({ payroll }: { payroll: PayrollRecord }) {
  const { recruiter_id, start_date = '', end_date = '' } = payroll
  const unpaid = useQuery(unpaidHoursQuery(recruiter_id, start_date)).data ?? []
  return (
    <>
      <PaidAlready payroll={payroll} />
      {end_date >= todayIn() && (
        <Alert severity="warning">
          This period runs until {formatDate(end_date)}. Hours that are still to be worked are not in this pay.
        </Alert>
      )}
      <WaitingShifts payroll={payroll} />
      {unpaid.length > 0 && (
        <Alert severity="warning">
          Hours from before this period are in no payroll yet: {shortList(unpaid)}. They were approved too late or still
          wait, or their period has no payroll. Choose it above and finalize it to pay them.
        </Alert>
      )}
      {lacksWage(payroll) && <MissingWage recruiter_id={recruiter_id} />}
    </>
  )
}
