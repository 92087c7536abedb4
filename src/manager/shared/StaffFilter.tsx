/*
 * Provides the fields for choosing employees, singly or several at once, and a filter that pairs a
 * department with an employee. Both employee fields get their options, loading state and failure
 * text from `useEmployeeChoice`, which turns the employee query into sorted choices. In
 * `StaffFilter` the caller holds the state: each change hands back a whole `StaffChoice`, and the
 * chosen department comes back in to narrow the employee list.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { fieldTexts } from '@/core/i18n/resources/en/kit.fields'
import { MultiSelect, SearchSelect, type SearchSelectBase } from '@/core/ui/form/SearchSelect'
import { DepartmentSelect, failureOf } from './DepartmentSelect'
import { employeeName, isArchived } from './employee'
import { employeesQuery } from './employeesQuery'

export { DepartmentSelect }

/**
 * `options` is left out because the hook works them out from the query.
 */
interface EmployeeChoice extends Omit<SearchSelectBase<number>, 'options'> {
  /** Offers only this department's employees. */
  departmentId?: number | null
  /**
   * Used twice: it goes to the back end, and without it archived employees are also dropped from
   * whatever comes back.
   */
  includeArchived?: boolean
  /** Asks the back end for active employees by name, where its default is not relied on. */
  activeOnly?: boolean
  failureText?: string
}

/** The whole list is asked for once, and narrowed here. */
function useEmployeeChoice(choice: EmployeeChoice) {
  const { archived, employeesFailed } = useReadyTexts(fieldTexts).staff
  // The hook's own settings are taken out here, so that `field` holds just what is passed on to
  // the select.
  const { departmentId, includeArchived, activeOnly, failureText = employeesFailed, ...field } = choice
  // The department is not part of this query, so changing it refilters the cached list, while
  // another `includeArchived` or `activeOnly` has a cache entry of its own. Below, `filter` makes
  // a new array, so the sort leaves the cached one untouched. The sort is stable and moves
  // archived employees to the end: Ana (archived), Ben, Cleo becomes Ben, Cleo, Ana.
  const employees = useQuery(employeesQuery({ includeArchived, activeOnly }))
  const options = useMemo(
    () =>
      (employees.data ?? [])
        .filter(
          (employee) =>
            (includeArchived || !isArchived(employee)) && (!departmentId || employee.department_id === departmentId),
        )
        .sort((one, other) => Number(isArchived(one)) - Number(isArchived(other)))
        .map((employee) => ({
          value: employee.id,
          label: employeeName(employee),
          detail: isArchived(employee) ? archived : employee.email,
        })),
    [employees.data, departmentId, includeArchived, archived],
  )
  // A failed load replaces the caller's own error and helper text. `isLoading` covers the first
  // fetch, not a refetch in the background with data already there.
  return { ...field, ...failureOf(employees, failureText), options, loading: employees.isLoading }
}

export function EmployeeSelect({
  value,
  onChange,
  ...choice
}: EmployeeChoice & { value: number | null; onChange: (id: number | null) => void }) {
  // The default label stands before the spread, so one given in `choice` wins, while `value` and
  // `onChange` come after it and cannot be replaced.
  return <SearchSelect label="Employee" {...useEmployeeChoice(choice)} value={value} onChange={onChange} />
}

export function EmployeeMultiSelect({
  value,
  onChange,
  ...choice
}: EmployeeChoice & { value: readonly number[]; onChange: (ids: number[]) => void }) {
  return <MultiSelect label="Employees" {...useEmployeeChoice(choice)} value={value} onChange={onChange} />
}

/**
 * `null` in either field means no narrowing by it.
 */
export interface StaffChoice {
  departmentId: number | null
  employeeId: number | null
}

export const EVERYBODY: StaffChoice = { departmentId: null, employeeId: null }

interface FilterProps {
  value: StaffChoice
  onChange: (choice: StaffChoice) => void
  includeArchived?: boolean
  /** Said under a field whose list failed to load. */
  failureText?: string
}

/** The two fields that most lists have, for a `FilterBar`. Another department clears the employee. */
export const StaffFilter = ({ value, onChange, includeArchived, failureText }: FilterProps) => (
  <>
    <DepartmentSelect
      failureText={failureText}
      value={value.departmentId}
      onChange={(departmentId) => onChange({ departmentId, employeeId: null })}
    />
    <EmployeeSelect
      {...{ includeArchived, failureText }}
      placeholder="All employees"
      departmentId={value.departmentId}
      value={value.employeeId}
      onChange={(employeeId) => onChange({ ...value, employeeId })}
    />
  </>
)
