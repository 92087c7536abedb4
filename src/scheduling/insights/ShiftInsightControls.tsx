/*
 * Edits the shared schedule filters and reloads the data behind the insights. Each control turns
 * its input into a partial change for `changeFilters`, and the new filters come back through
 * `schedule`, so nothing is held here. The summary puts the same filters into words, with a phrase
 * for each one that is not narrowed.
 */
import Button from '@mui/material/Button'
import { todayIn } from '@/core/dates/formatDate'
import { MonthField } from '@/core/dates/MonthField'
import { countOf } from '@/core/format'
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { useBusinessZone } from '../shared/businessClock'
import { FilterSummary, RangePresets } from '../shared/InsightWidgets'
import { monthText } from '../shared/insightTexts'
import { monthChange, rangeChange, rangePresets, resetFilters, statusFilterLabels } from '../shifts/shiftFilters'
import { TeamSelect } from '../shifts/TeamSelect'
import type { ShiftSchedule } from '../shifts/useShiftSchedule'

/** The page's own filters, which act on the Schedule tab too. */
export function ShiftInsightControls({ schedule }: { schedule: ShiftSchedule }) {
  const { filters, changeFilters, departments } = schedule
  // Month and range go through `monthChange` and `rangeChange` instead of being set directly like
  // department and status. `employeeIds` is read here for the summary alone; `TeamSelect` gets the
  // whole schedule.
  const { month, range, departmentId, employeeIds, status } = filters
  // Needed for the reset, so that today is the business's day and not that of the device.
  const zone = useBusinessZone()
  // The shift insights are computed from the shifts and the clock data together, so both are
  // reloaded; renewing one alone would set new figures against old ones. The filters stay as they
  // are.
  function refresh() {
    schedule.reloadShifts()
    schedule.reloadClock()
  }
  // The range is left out of the summary unless both ends are set, whereas the cost filters print
  // a placeholder for an open end. The department is looked up by its id to get a name, and the
  // status 'all' is worded separately because it stands for no restriction.
  return (
    <SectionCard
      title="Shift insight controls"
      description="Shared schedule filters for analytics, coverage health, and exception reporting."
      actions={
        <>
          <Button variant="outlined" onClick={refresh}>
            Refresh
          </Button>
          <Button onClick={() => changeFilters(resetFilters(todayIn(zone)))}>Reset filters</Button>
        </>
      }
    >
      <RangePresets presets={rangePresets} range={range} onChange={(next) => changeFilters(rangeChange(next))} />
      <FilterBar>
        <MonthField
          value={month}
          onChange={({ target }) => changeFilters(monthChange(target.value))}
          sx={{ minWidth: 180 }}
        />
        <DepartmentSelect
          failureText="Failed to fetch departments."
          value={departmentId}
          onChange={(id) => changeFilters({ departmentId: id })}
        />
        <TeamSelect label="Employee" schedule={schedule} />
        <SelectField<string>
          label="Status"
          options={optionsOf(statusFilterLabels)}
          value={status}
          onChange={(next) => changeFilters({ status: next })}
        />
      </FilterBar>
      <FilterSummary
        texts={[
          monthText(month),
          range.from && range.to && `${range.from} to ${range.to}`,
          departments.find(({ id }) => id === departmentId)?.name ?? 'All departments',
          employeeIds.length ? `${countOf(employeeIds.length, 'employee')} selected` : 'All employees',
          status === 'all' ? 'All statuses' : `${titleCaseSnake(status)} only`,
        ]}
      />
    </SectionCard>
  )
}
