/*
 * Sums up the recent accrual runs in three figures and opens a drawer with the details. The card
 * owns the one query and hands it to the drawer, so both show the same runs, and a refetch from
 * either updates both. While nothing has loaded, the figures show a placeholder instead of
 * claiming that there are no runs.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { memo, useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { leaveAccrualRunsQuery } from '../../common/leaveAccrualsApi'
import { formatRunTime } from '../settingsFormats'
import { Note } from '../settingsParts'
import { HISTORY_FAILURE, HISTORY_TITLE, HOW_RUNS_COME, triggerTypeLabel } from './accrualRunLabels'
import { LeaveAccrualHistoryDrawer } from './LeaveAccrualHistoryDrawer'

export const LeaveAccrualHistoryCard = memo(() => {
  const runs = useQuery(leaveAccrualRunsQuery(25))
  const [isOpen, setIsOpen] = useState(false)
  // The first entry is taken as the latest, so this relies on the newest run coming first. It is
  // undefined both for an empty history and before the load.
  const latestRun = runs.data?.[0]
  /** A history that has not loaded is not an empty one. */
  const unknown = runs.isFetching ? '...' : NO_VALUE
  // Used where there is no latest run. With data loaded, the history really is empty and the text
  // is shown; otherwise it is '...' during a fetch and NO_VALUE after a failure.
  const whenEmpty = (text: string) => (runs.data ? text : unknown)

  function openHistory() {
    setIsOpen(true)
    // Opening asks for fresh runs while the drawer already shows those at hand. The promise can be
    // dropped, since a failure appears through the query in the alert below.
    void runs.refetch()
  }

  // During a refetch the count turns to '...', while the last run and its trigger keep their
  // loaded values.
  return (
    <SectionCard
      title={HISTORY_TITLE}
      description="A compact audit summary. Open the drawer for row-level history and linked ledger entries."
    >
      <Row justify="between">
        <Muted>View past manual posting runs and future scheduled automation runs in one place.</Muted>
        <Button variant="outlined" onClick={openHistory}>
          View history
        </Button>
      </Row>
      <StatGrid>
        <StatCard label="Recent runs loaded" value={runs.isFetching ? '...' : (runs.data?.length ?? unknown)} />
        <StatCard
          label="Last run"
          value={latestRun ? formatRunTime(latestRun.completed_at || latestRun.started_at) : whenEmpty('No runs yet')}
        />
        <StatCard
          label="Last trigger"
          value={latestRun ? triggerTypeLabel(latestRun.trigger_type) : whenEmpty('Not available')}
        />
      </StatGrid>
      {runs.isSuccess && !latestRun && <Note>No accrual posting runs yet. {HOW_RUNS_COME}</Note>}
      <FailureAlert of={runs} fallback={HISTORY_FAILURE} onRetry={runs.refetch} />
      {isOpen && <LeaveAccrualHistoryDrawer runs={runs} onClose={() => setIsOpen(false)} />}
    </SectionCard>
  )
})
