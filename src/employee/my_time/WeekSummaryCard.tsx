/*
 * Shows the employee's week in three tiles: hours against a target, breaks and shifts. The card
 * takes a query result from its caller and handles loading, failure and the empty case, while the
 * tiles deal with the figures and put a default in place of a missing one.
 */
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import type { UseQueryResult } from '@tanstack/react-query'
import { formatHours } from '@/core/format'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Meter } from '@/core/ui/figures/BarList'
import { StatCard } from '@/core/ui/figures/StatCard'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { TimeSummary } from './timeClockApi'

/**
 * Also replaces a target of 0, so the share of worked hours is not divided by zero.
 */
const DEFAULT_TARGET_HOURS = 40

const oneDecimal = (hours: number) => formatHours(hours, { digits: 1, fixed: true })

/**
 * The first tile spans both columns, and the other two share the row below.
 */
const tilesSx = {
  display: 'grid',
  gap: 1.5,
  gridTemplateColumns: '1fr 1fr',
  '& > :first-of-type': { gridColumn: '1 / -1' },
}

function WeekTiles({ policy, hours, breaks, shifts }: TimeSummary) {
  const target = policy?.target_weekly_hours || DEFAULT_TARGET_HOURS
  const worked = hours?.worked ?? 0
  const overtime = hours?.overtime ?? 0
  // Overtime is taken as reported and not worked out here, and it goes before the remainder. With
  // a target of 40 and 32.5 worked, 7.5 remain and the meter gets 0.8125. With 42 worked and no
  // overtime reported, the remainder stops at 0 instead of going negative.
  const standing =
    overtime > 0 ? `${oneDecimal(overtime)} overtime` : `${oneDecimal(Math.max(0, target - worked))} remaining`
  const progress = (
    <Box sx={{ display: 'grid', gap: 0.75 }}>
      {standing}
      <Meter share={worked / target} />
    </Box>
  )
  return (
    <Box sx={tilesSx}>
      <StatCard label="Hours this week" value={oneDecimal(worked)} hint={progress} />
      <StatCard label="Breaks" value={breaks?.taken ?? 0} hint={`${breaks?.missed ?? 0} missed`} />
      <StatCard label="Shifts tracked" value={shifts?.count ?? 0} hint={`${breaks?.minutes ?? 0} break mins`} />
    </Box>
  )
}

export function WeekSummaryCard({ summary }: { summary: UseQueryResult<TimeSummary> }) {
  // A refetch that fails leaves the earlier data in the query, so the alert can stand above the
  // older figures. The muted text needs both data and error to be missing.
  const { data, error, isFetching, refetch } = summary
  return (
    <SectionCard
      title="This week at a glance"
      actions={isFetching && <CircularProgress size={16} aria-label="Updating your week" />}
    >
      <FailureAlert error={error} fallback="Failed to load your week." onRetry={refetch} />
      {data && <WeekTiles {...data} />}
      {!data && !error && <Muted>{isFetching ? 'Calculating your week...' : 'No tracked hours yet this week.'}</Muted>}
    </SectionCard>
  )
}
