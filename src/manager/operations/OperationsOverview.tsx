/*
 * Lays out the overview page: the period switch, the onboarding list, a failure notice, the
 * headline and the panels. One query brings the signals, and Figures turns them into metrics for
 * the chosen period and hands these to the parts below it. The onboarding list appears in one of
 * two places, above the figures or among them, depending on the plan as first loaded. Its card and
 * the attendance card get the same refresh interval as the overview.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { memo, type ReactNode, useDeferredValue, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Loaded } from '@/core/ui/Loaded'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { AttendanceSummaryCard } from '../attendance_summaries/AttendanceSummaryCard'
import { OnboardingChecklistCard } from '../onboarding/OnboardingChecklistCard'
import { onboardingPlanQuery } from '../onboarding/onboardingApi'
import { isPlanDone } from '../onboarding/onboardingPlan'
import { QuickActionsPanel, RecentActivityPanel } from './ActivityPanels'
import { OverviewHeadline } from './OverviewHeadline'
import { OverviewPanels } from './OverviewPanels'
import { hasWeekFigures, overviewMetrics, type Period } from './overviewMetrics'
import { hasFailedSignal, type OverviewSignals, overviewQuery, REFRESH_INTERVAL } from './overviewSignals'

/** The business at a glance, read anew every two minutes. `children` continue the page below it. */
export function OperationsOverview({ children }: { children?: ReactNode }) {
  const overview = useQuery(overviewQuery)
  const [period, setPeriod] = useState<Period>('today')
  // The choice is painted before the panels are drawn anew.
  const shownPeriod = useDeferredValue(period)
  const availability = overview.data?.availability
  const hasWeek = hasWeekFigures(availability)
  // Setting state while rendering makes React render again at once, before the children; it cannot
  // loop because 'today' no longer meets the condition. If a refresh loses the week figures, the
  // choice falls back to today and stays there when they return.
  if (period === 'week' && !hasWeek) setPeriod('today')
  const plan = useQuery(onboardingPlanQuery)
  // Stays where it was found: the last tick must not take the list away from under the finger.
  const [beginsWithPlan, setBeginsWithPlan] = useState<boolean>()
  // The undefined check makes this run once, for the first plan that arrives. An unfinished plan
  // puts the list on top; until a plan has loaded, hasPlan below is true and the list sits among
  // the panels.
  if (plan.data !== undefined && beginsWithPlan === undefined) setBeginsWithPlan(!isPlanDone(plan.data))

  return (
    <WorkspacePageHero
      title="Operations Overview"
      subtitle="Executive view of workforce, compliance, payroll readiness, and service operations."
      headerActions={
        <>
          <SegmentedControl<Period>
            label="Period"
            value={period}
            onChange={setPeriod}
            options={[
              { value: 'today', label: 'Today' },
              { value: 'week', label: 'This Week', disabled: !hasWeek },
            ]}
          />
          {overview.data && !hasWeek && (
            <Muted variant="caption">
              {availability?.week_is_placeholder ? 'Week view coming soon.' : 'Week metrics not available yet.'}
            </Muted>
          )}
        </>
      }
      disableContentCard
    >
      <Stack useFlexGap spacing={2}>
        {beginsWithPlan && <OnboardingChecklistCard refetchInterval={REFRESH_INTERVAL} />}
        <FailureAlert
          error={overview.data && hasFailedSignal(overview.data)}
          fallback="Some figures could not be loaded."
          onRetry={overview.refetch}
        />
        <Loaded query={overview} what="dashboard data" rows={12}>
          {(signals) => (
            <Figures signals={signals} period={hasWeek ? shownPeriod : 'today'} hasPlan={!beginsWithPlan} />
          )}
        </Loaded>
        {children}
      </Stack>
    </WorkspacePageHero>
  )
}

const panelsSx = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(12, minmax(0, 1fr))' },
}
/**
 * The span starts at the same breakpoint as the twelve columns; in the single column below it, a
 * span of 6 would create extra columns.
 */
const halfSx = { gridColumn: { md: 'span 6' } }

interface FiguresProps {
  signals: OverviewSignals
  period: Period
  hasPlan: boolean
}

/**
 * memo is what makes the deferred period useful: in the urgent render signals and period are
 * unchanged, so the panels are skipped and the switch can be painted first.
 */
const Figures = memo(function Figures({ signals, period, hasPlan }: FiguresProps) {
  const metrics = overviewMetrics(signals, period)
  return (
    <>
      <OverviewHeadline metrics={metrics} />
      <Box sx={panelsSx}>
        <OverviewPanels metrics={metrics} />
        {hasPlan && <OnboardingChecklistCard refetchInterval={REFRESH_INTERVAL} sx={halfSx} />}
        <AttendanceSummaryCard refetchInterval={REFRESH_INTERVAL} sx={halfSx} />
        <RecentActivityPanel items={signals.activity} />
        <QuickActionsPanel />
      </Box>
    </>
  )
})
