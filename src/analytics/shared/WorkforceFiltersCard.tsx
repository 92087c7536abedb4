/*
 * Shows the workforce filters in a card together with the loading and failure state of the report
 * they ask for. It holds no filter state: each control sends a partial change to `onChange`, and
 * the owner passes new `filters` and `workforce` back down. The two must belong together, or the
 * progress bar and the alert would speak of another report than the fields do.
 */
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import { useQueryClient } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { allEmployeeQueries } from '@/manager/shared/employeesQuery'
import { StaffFilter } from '@/manager/shared/StaffFilter'
import type { AnalyticsRangePreset, Grouping } from './analyticsRange'
import { PresetButtons, RangeFields } from './RangeFields'
import type { Workforce, WorkforceFilters } from './workforce'

/**
 * The words that a screen may replace. `groups` needs a text for every grouping because its
 * entries become the options of the select, while a preset left out of `presets` keeps its short
 * label.
 */
export interface FilterWording {
  group: string
  groups: Record<Grouping, string>
  presets?: Partial<Record<AnalyticsRangePreset, string>>
}

interface Props {
  title: string
  description: string
  refreshLabel: string
  failureText?: string
  wording?: FilterWording
  filters: WorkforceFilters
  onChange: (changes: Partial<WorkforceFilters>) => void
  workforce: Workforce
}

/**
 * Used whole when a screen passes no wording; a passed one is not merged with it.
 */
const USUAL_WORDING: FilterWording = { group: 'Group', groups: { day: 'Daily', week: 'Weekly', month: 'Monthly' } }

/** The filters of every screen that shows workforce figures. */
export function WorkforceFiltersCard({
  refreshLabel,
  failureText = 'Failed to load workforce analytics',
  wording = USUAL_WORDING,
  filters,
  onChange,
  workforce,
  ...card
}: Props) {
  const { query } = workforce
  const queryClient = useQueryClient()

  // Serves both the button and the alert's retry, so either one also renews the staff lists. Query
  // keys match by their beginning, so one short key can reach several employee lists. Invalidating
  // refetches the lists in use on the screen and marks the others as stale for their next use.
  function refresh() {
    workforce.refresh()
    for (const { queryKey } of [departmentsQuery, allEmployeeQueries]) void queryClient.invalidateQueries({ queryKey })
  }

  return (
    <SectionCard {...card}>
      <FilterBar
        actions={
          <>
            <PresetButtons
              presets={['TODAY', 'WTD', 'MTD', 'QTD', 'YTD']}
              labels={wording.presets}
              onChange={onChange}
            />
            <Button variant="contained" onClick={refresh}>
              {refreshLabel}
            </Button>
          </>
        }
      >
        <RangeFields value={filters} onChange={onChange} />
        <SelectField
          label={wording.group}
          options={optionsOf(wording.groups)}
          value={filters.group}
          onChange={(group) => onChange({ group })}
        />
        <StaffFilter
          value={{ departmentId: filters.departmentId, employeeId: filters.employeeId }}
          onChange={onChange}
          failureText="Failed to load departments and employees for workforce filters."
        />
      </FilterBar>
      {query.isFetching && <LinearProgress aria-label="Loading workforce analytics" />}
      <FailureAlert of={query} fallback={failureText} onRetry={refresh} />
    </SectionCard>
  )
}
