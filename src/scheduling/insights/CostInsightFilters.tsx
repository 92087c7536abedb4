/*
 * Edits two separate sets of state from one card: the shared schedule filters, for the date range,
 * and the cost settings, for grouping, slice and view. Both are owned by the caller and come back
 * as props after a change. The summary at the bottom is worded from those same props, so it shows
 * what is in force.
 */
import Button from '@mui/material/Button'
import { DateRangeField } from '@/core/dates/DateRangeField'
import type { DateRange } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useBusinessZone } from '../shared/businessClock'
import { FilterSummary, RangePresets } from '../shared/InsightWidgets'
import { monthText } from '../shared/insightTexts'
import { rangeChange, rangePresets, resetFilters, todayPreset } from '../shifts/shiftFilters'
import type { ShiftSchedule } from '../shifts/useShiftSchedule'
import { type CostSettings, costGroupings, costSliceOptions, costViews, defaultCostSettings } from './costSettings'

export interface CostTabProps {
  schedule: ShiftSchedule
  settings: CostSettings
  onSettings: (settings: CostSettings) => void
}

/**
 * Built once outside the component, so the array stays the same between renders.
 */
const PRESETS = [todayPreset, ...rangePresets]

export function CostInsightFilters({ schedule: { filters, changeFilters }, settings, onSettings }: CostTabProps) {
  const { month, range } = filters
  const { groupBy, costSlice, viewBy } = settings
  const zone = useBusinessZone()
  // `onSettings` takes the whole settings object, so the changed field is laid over the current
  // ones; handing on the bare field would lose the others.
  const change = (fields: Partial<CostSettings>) => onSettings({ ...settings, ...fields })
  // Presets and the date field share this path, so a range changes the filters in the same way
  // however it was picked.
  const setRange = (next: DateRange) => changeFilters(rangeChange(next))
  // Both sets of state go back together. Today is worked out at the click and in the business's
  // zone, so a page left open past midnight resets to the new day.
  function reset() {
    onSettings(defaultCostSettings)
    changeFilters(resetFilters(todayIn(zone)))
  }
  // `stressed` is false for the 'all' slice and the slice's label otherwise. An open end of the
  // range is printed as `NO_VALUE`, so the range text is present in every case.
  return (
    <SectionCard
      title="Cost insight filters"
      description="These controls affect the schedule-based cost estimate only."
      actions={<Button onClick={reset}>Reset</Button>}
    >
      <RangePresets presets={PRESETS} range={range} onChange={setRange} />
      <FilterBar>
        <DateRangeField value={range} onChange={setRange} />
        <SelectField
          label="Group by"
          options={optionsOf(costGroupings)}
          value={groupBy}
          onChange={(next) => change({ groupBy: next })}
        />
        <SelectField
          label="Cost slice"
          options={optionsOf(costSliceOptions)}
          value={costSlice}
          onChange={(next) => change({ costSlice: next })}
        />
        <SelectField
          label="View by"
          options={optionsOf(costViews)}
          value={viewBy}
          onChange={(next) => change({ viewBy: next })}
        />
      </FilterBar>
      <FilterSummary
        stressed={costSlice !== 'all' && costSliceOptions[costSlice]}
        texts={[
          monthText(month),
          `${range.from || NO_VALUE} to ${range.to || NO_VALUE}`,
          costSliceOptions[costSlice],
          `Grouped by ${costGroupings[groupBy]}`,
          `View by ${costViews[viewBy]}`,
        ]}
      />
    </SectionCard>
  )
}
