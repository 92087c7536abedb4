import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useSearchParams } from 'react-router'
import type { DateRange } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { useStateUnder } from '@/core/useStateUnder'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { departmentsNamedBy, type ListedEmployee, localToday, type TimeFilters, withDepartment } from './timeFilters'

export type EmployeesById = ReadonlyMap<number | undefined, ListedEmployee>

const NOBODY: ListedEmployee[] = []

/**
 * A page's filters with what they offer. They start on the address's employee and range, else on everybody and a range that
 * ends today and begins so many days before; another address starts them anew.
 */
export function useTimeFilters(daysBack = 0) {
  const [address] = useSearchParams()
  const asked = address.toString()
  const [value, setValue] = useStateUnder<TimeFilters>(asked, {
    departmentId: null,
    employeeId: Number(address.get('employee_id')) || null,
    range: { from: address.get('from') ?? addDays(localToday(), -daysBack), to: address.get('to') ?? localToday() },
  })
  // Whoever is asked for by the address may have left.
  const [includeArchived, setIncludeArchived] = useStateUnder(asked, address.has('employee_id'))
  const departments = useQuery(departmentsQuery).data
  const staff = useQuery(employeesQuery({ includeArchived }))
  const employees: ListedEmployee[] = useLastLoaded(staff.data).data ?? NOBODY
  const employeesById: EmployeesById = useMemo(() => new Map(employees.map((one) => [one.id, one])), [employees])
  if (staff.data && value.employeeId && !employeesById.has(value.employeeId)) setValue({ ...value, employeeId: null })

  return {
    value,
    employees,
    employeesById,
    departments: departments?.length ? departments : departmentsNamedBy(employees),
    includeArchived,
    setIncludeArchived,
    setRange: (range: DateRange) => setValue({ ...value, range }),
    setEmployee: (employeeId: number | null) => setValue({ ...value, employeeId }),
    setDepartment: (departmentId: number | null) => setValue(withDepartment(value, departmentId, employees)),
  }
}

export type TimeFilterState = ReturnType<typeof useTimeFilters>
