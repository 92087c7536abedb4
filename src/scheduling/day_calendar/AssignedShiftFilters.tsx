/*
 * Renders the filter bar above the assigned shifts. It keeps no state of its own: values come from
 * the shared assigned object, and changes go back through changeFilters as partial updates, so
 * that the other filters stay. With nobody chosen, the employee field's placeholder lists all the
 * names.
 */
import { useMemo } from 'react'
import { MonthField } from '@/core/dates/MonthField'
import { humanizeCode } from '@/core/format'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { CheckboxSelect } from '../fields/CheckboxSelect'
import type { AssignedShifts } from './useAssignedShifts'

interface Props {
  assigned: AssignedShifts
  /**
   * Apart from changeFilters, because the calendar must move its grid and its selected day along
   * with the month. A cleared month field is not reported, since a day is built from the value by
   * adding "-01".
   */
  onMonth: (month: string) => void
}

export function AssignedShiftFilters({ assigned, onMonth }: Props) {
  const { filters, changeFilters, names, employees, offeredStatuses } = assigned
  // The names also hold chosen people whom the department's list leaves out, so a choice keeps its
  // label when the department changes.
  const options = useMemo(() => [...names].map(([value, label]) => ({ value, label })), [names])
  return (
    <FilterBar>
      <DepartmentSelect
        emptyLabel="All"
        value={filters.departmentId}
        onChange={(departmentId) => changeFilters({ departmentId })}
      />
      <MultiSelect
        label="Select Employees"
        placeholder={filters.employeeIds.length ? undefined : [...names.values()].join(', ')}
        options={options}
        loading={employees.isLoading}
        value={filters.employeeIds}
        onChange={(employeeIds) => changeFilters({ employeeIds })}
        sx={{ '&&': { flex: '3 1 240px', maxWidth: 'none' } }}
      />
      <CheckboxSelect
        label="Shift Status"
        noChoiceText="All"
        emptyText="No statuses"
        options={offeredStatuses.map((value) => ({ value, label: humanizeCode(value) }))}
        value={filters.statuses}
        onChange={(statuses) => changeFilters({ statuses })}
      />
      <MonthField
        value={filters.month}
        onChange={({ target }) => target.value && onMonth(target.value)}
        sx={{ minWidth: 180 }}
      />
    </FilterBar>
  )
}
