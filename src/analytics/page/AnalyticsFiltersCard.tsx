/*
 * Draws the controls for range and grouping over state that it is handed, and keeps none of its
 * own. Each control reports only what it changes through `change`, while the button calls
 * `refresh`. The summary and the advanced report each have their own failure message and retry.
 */
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { PresetButtons, RangeFields } from '../shared/RangeFields'
import type { AnalyticsState } from './useEnterpriseAnalytics'

/**
 * The keys are the values stored in `filters.group`.
 */
const GROUPS = optionsOf({ day: 'Day', week: 'Week', month: 'Month' })

/**
 * The progress bar follows `isFetching`, which is also true when figures already on the page are
 * loaded again, so a refresh shows it too. Tips and workforce are part of the same state but get
 * no bar or failure message here.
 */
export function AnalyticsFiltersCard({ filters, change, refresh, summary, advanced }: AnalyticsState) {
  return (
    <SectionCard title="Filters" description="Choose a range, timezone, and grouping. Click Refresh to reload.">
      <FilterBar
        actions={
          <>
            <PresetButtons presets={['MTD', 'WTD', '30D', 'QTD', 'YTD']} onChange={change} />
            <Button variant="contained" onClick={refresh}>
              Refresh
            </Button>
          </>
        }
      >
        <RangeFields value={filters} onChange={change} />
        <SelectField label="Group" options={GROUPS} value={filters.group} onChange={(group) => change({ group })} />
      </FilterBar>
      {(summary.isFetching || advanced.isFetching) && <LinearProgress aria-label="Loading analytics" />}
      <FailureAlert of={summary} fallback="Failed to load analytics" onRetry={summary.refetch} />
      <FailureAlert of={advanced} fallback="Failed to load advanced analytics" onRetry={advanced.refetch} />
    </SectionCard>
  )
}
