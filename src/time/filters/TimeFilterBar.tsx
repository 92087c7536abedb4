/*
 * Lays out the filters shared by time tracking pages in two rows: department and employee with the
 * page's own fields, then the dates with an optional switch for archived employees. It holds no
 * filter state; values come from the filters passed in, and each choice goes back through their
 * setters. Employees are narrowed here to the chosen department, while the setter for the
 * department decides whether the chosen employee stays.
 */
import Stack from '@mui/material/Stack'
import { type ReactNode, useMemo } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { getBrowserTimezone } from '@/core/dates/zones'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { employeeName, isArchived } from '@/manager/shared/employee'
import { weekPresets } from '../shared/weekPresets'
import { belongsTo } from './timeFilters'
import type { TimeFilterState } from './useTimeFilters'

/**
 * Repeating the ampersand raises the specificity of the selector, so these sizes win over rules
 * that use the class once.
 */
const EXPLAINED_EMPLOYEE_FIELD = {
  placeholder: 'All employees (show everyone)',
  helperText: 'Choose one employee or leave as All employees to see everyone.',
  sx: { '&&&': { flexBasis: 290, maxWidth: { sm: 420 } } },
}

interface Props {
  filters: TimeFilterState
  /** The page's own fields, before and after department and employee. */
  before?: ReactNode
  after?: ReactNode
  /** Offers archived employees, behind a switch of this name. */
  archivedLabel?: string
  /** Leaves out the explanation of the employee field. */
  isTerse?: boolean
}

export function TimeFilterBar({ filters, before, after, archivedLabel, isTerse }: Props) {
  const { value, employees, departments } = filters
  // Works on the employees already loaded, so a change of department needs no request for this
  // list. Without a department everyone is offered. An employee with id 12 gets "#12" as the
  // fallback for the name.
  const employeeOptions = useMemo(
    () =>
      employees
        .filter((employee) => belongsTo(employee, value.departmentId))
        .map((employee) => ({
          value: employee.id,
          label: employeeName(employee, `#${employee.id}`),
          detail: isArchived(employee) ? 'Archived' : employee.email,
        })),
    [employees, value.departmentId],
  )
  // The select uses an empty string for all departments but the filters hold null, so the value is
  // converted in both directions.
  return (
    <Stack spacing={1.5}>
      <FilterBar>
        {before}
        <SelectField<number | ''>
          label="Department"
          value={value.departmentId ?? ''}
          onChange={(id) => filters.setDepartment(id || null)}
          options={[
            { value: '', label: 'All departments' },
            ...departments.map(({ id, name }) => ({ value: id, label: name })),
          ]}
        />
        <SearchSelect
          label="Employee"
          {...(isTerse ? { placeholder: 'All employees' } : EXPLAINED_EMPLOYEE_FIELD)}
          options={employeeOptions}
          value={value.employeeId}
          onChange={filters.setEmployee}
        />
        {after}
      </FilterBar>
      <FilterBar
        actions={
          archivedLabel && (
            <SwitchField label={archivedLabel} value={filters.includeArchived} onChange={filters.setIncludeArchived} />
          )
        }
      >
        <DateRangeField
          value={value.range}
          onChange={filters.setRange}
          presets={weekPresets}
          zone={getBrowserTimezone()}
        />
      </FilterBar>
    </Stack>
  )
}
