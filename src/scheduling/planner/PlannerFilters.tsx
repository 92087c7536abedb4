/*
 * Draws the planner's filters and keeps almost nothing itself: the date range and the choice of
 * people go to the planner, the status goes up through `onStatus`, and only the region is held
 * here. Managers also get the archive switch, the employee search and the load button.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { plannerStatuses } from './plannerForm'
import type { Planner } from './usePlanner'

const REGIONS = optionsOf({
  all: 'All Regions',
  east: 'East',
  west: 'West',
  ontario: 'Ontario',
  bc: 'British Columbia',
})
/**
 * `all` is added for filtering only; the shift form builds its options from `plannerStatuses`
 * alone, so a shift can't be given it.
 */
const STATUSES = optionsOf({ all: 'All', ...plannerStatuses })

interface Props {
  planner: Planner
  status: string
  onStatus: (status: string) => void
}

export function PlannerFilters({ planner, status, onStatus }: Props) {
  const { isManager, choice, choose, employee, listed, employees, departmentOf, reload } = planner
  // The back end knows no regions: choosing one only loads anew.
  const [region, setRegion] = useState('all')
  function chooseRegion(next: string) {
    setRegion(next)
    reload()
  }
  // `departmentOf` gives nothing while the departments load or when no id matches, and the label
  // is then the name alone. The email tells apart employees who share a name.
  function optionOf(one: Employee) {
    const department = departmentOf(one.department_id)
    const label = department ? `${employeeName(one)} (${department})` : employeeName(one)
    return { value: one.id, label, detail: one.email }
  }
  // `choose` lets go of the employee unless `employeeId` is among its fields, so the department
  // and archive controls clear the selection and the search sets it. The search shows
  // `employee?.id`, not `choice.employeeId`: when a department lists one person, that person
  // appears as selected though nobody was picked.
  return (
    <SectionCard>
      <FilterBar>
        <DateRangeField fromLabel="Start Date" toLabel="End Date" value={planner.range} onChange={planner.setRange} />
        <DepartmentSelect
          emptyLabel="All Departments"
          failureText="Failed to fetch departments."
          value={choice.departmentId}
          onChange={(departmentId) => choose({ departmentId })}
        />
        {isManager && (
          <SwitchField
            checkbox
            label="Show archived employees"
            value={choice.showArchived}
            onChange={(showArchived) => choose({ showArchived })}
          />
        )}
      </FilterBar>
      <FilterBar
        actions={
          isManager && (
            <Button variant="outlined" disabled={!employee} onClick={reload}>
              Load Shifts
            </Button>
          )
        }
      >
        {isManager && (
          <SearchSelect
            label="Select Employee"
            options={listed.map(optionOf)}
            loading={employees.isLoading}
            value={employee?.id ?? null}
            onChange={(employeeId) => choose({ employeeId })}
            sx={{ '&&': { flex: '2 1 260px', maxWidth: { sm: 380 } } }}
          />
        )}
        <SelectField<string> label="Region" options={REGIONS} value={region} onChange={chooseRegion} />
        <SelectField<string> label="Status" options={STATUSES} value={status} onChange={onStatus} />
      </FilterBar>
    </SectionCard>
  )
}
