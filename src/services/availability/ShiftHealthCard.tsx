/*
 * Loads one employee's shifts from today to the end of the outlook and shows the counts that
 * shiftHealth derives from them. The query's state decides what is on screen: a loading row while
 * a fetch runs, figures once it has settled with data. The button fetches the same range again,
 * and the first figure leads to the team view with this employee in the address.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useNavigate } from 'react-router'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { managerViewPath } from '@/manager/shared/managerViews'
import { shiftsQuery } from '@/scheduling/shared/shiftsApi'
import { OUTLOOK_DAYS, shiftHealth } from './shiftHealth'

/**
 * A single shift is enough for the warning tone; zero stays neutral.
 */
const riskTone = (count: number) => (count ? 'warning' : 'default')

export function ShiftHealthCard({ employee }: { employee: Employee }) {
  const navigate = useNavigate()
  const today = todayIn()
  // The range follows the current day: on 10 June, with 21 days, it ends on 1 July.
  const shifts = useQuery(
    shiftsQuery({ start_date: today, end_date: addDays(today, OUTLOOK_DAYS), recruiter_ids: [employee.id] }),
  )
  // Figures are withheld during a refetch, so that the loading row takes their place. The value
  // may be false or undefined, and then no grid is rendered.
  const health = shifts.data && !shifts.isFetching && shiftHealth(shifts.data)

  return (
    <SectionCard
      title="Shift health snapshot"
      description={`Upcoming ${OUTLOOK_DAYS}-day outlook for ${employeeName(employee, 'this employee')}.`}
      actions={
        <Button size="small" variant="outlined" disabled={shifts.isFetching} onClick={() => shifts.refetch()}>
          Refresh metrics
        </Button>
      }
    >
      {shifts.isFetching && <LoadingRows label="Calculating shift metrics…" rows={1} height={100} />}
      <FailureAlert of={shifts} fallback="Failed to load shifts." onRetry={shifts.refetch} />
      {health && (
        <StatGrid>
          <StatCard
            label={`Shifts scheduled next ${OUTLOOK_DAYS} days`}
            value={health.scheduled}
            hint="Open shift manager ↗"
            onClick={() => navigate(`${managerViewPath('team')}?recruiter=${employee.id}`)}
          />
          <StatCard label="Currently in progress" value={health.inProgress} />
          <StatCard label="Overtime risk (9h+ shifts)" value={health.overtime} tone={riskTone(health.overtime)} />
          <StatCard
            label="Shifts lacking break defaults"
            value={health.withoutBreak}
            tone={riskTone(health.withoutBreak)}
          />
        </StatGrid>
      )}
    </SectionCard>
  )
}
