/*
 * Lets a payroll screen narrow its staff by department, employee and archive status. The parent
 * owns the choice: each control hands a complete new one to onChange, and nothing is stored here.
 * The directory is read with the same includeArchived as the employee field, so that the chosen
 * person can be looked up when the switch changes.
 */
import { useQuery } from '@tanstack/react-query'
import { type ComponentProps, useMemo } from 'react'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { type Employee, isArchived } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentSelect, EmployeeSelect, EVERYBODY, type StaffChoice } from '@/manager/shared/StaffFilter'

export interface PayrollStaffChoice extends StaffChoice {
  includeArchived: boolean
}

export const ALL_STAFF: PayrollStaffChoice = { ...EVERYBODY, includeArchived: false }

/** The employees that `StaffFields` offers before a department narrows them, by id. */
export function useEmployeeDirectory({ includeArchived }: PayrollStaffChoice) {
  const query = useQuery(employeesQuery({ includeArchived }))
  // Keys are numbers, so a lookup has to convert its id first. The map is empty until the query
  // has data.
  const directory = useMemo(
    (): ReadonlyMap<number, Employee> => new Map(query.data?.map((employee) => [Number(employee.id), employee])),
    [query.data],
  )
  return { directory, query }
}

interface Props extends Pick<ComponentProps<typeof EmployeeSelect>, 'required' | 'helperText' | 'failureText'> {
  value: PayrollStaffChoice
  onChange: (choice: PayrollStaffChoice) => void
  /** What the two fields say while nothing is chosen. */
  allDepartments?: string
  allEmployees: string
}

/** Department, employee and the archive switch, for a `FilterBar`. An employee who is no longer offered is cleared. */
export function StaffFields(props: Props) {
  const { value, onChange, allDepartments = 'All Departments', allEmployees, ...employeeField } = props
  const { directory } = useEmployeeDirectory(value)

  function showArchived(includeArchived: boolean) {
    const chosen = directory.get(Number(value.employeeId))
    // The directory still follows the old setting here, so an archived person can be found while
    // being switched off. Somebody it does not hold, as before loading, stays chosen.
    const isGone = !includeArchived && chosen && isArchived(chosen)
    onChange({ ...value, includeArchived, employeeId: isGone ? null : value.employeeId })
  }

  // A new department clears the employee, who might not belong to it.
  return (
    <>
      <DepartmentSelect
        emptyLabel={allDepartments}
        value={value.departmentId}
        onChange={(departmentId) => onChange({ ...value, departmentId, employeeId: null })}
      />
      <EmployeeSelect
        placeholder={allEmployees}
        failureText="Failed to load recruiters."
        {...employeeField}
        departmentId={value.departmentId}
        includeArchived={value.includeArchived}
        value={value.employeeId}
        onChange={(employeeId) => onChange({ ...value, employeeId })}
      />
      <SwitchField checkbox label="Show archived employees" value={value.includeArchived} onChange={showArchived} />
    </>
  )
}
