import { useQuery } from '@tanstack/react-query'
import { useCallback, useMemo, useState } from 'react'
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import type { ShownRange } from '@/core/ui/calendar/EventCalendar'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { joinShifts, useRangeShifts, useShiftsOutside } from '../calendar/useRangeShifts'
import { decorateShift } from '../common/decorateShift'
import { useNamedTeam } from '../common/useNamedTeam'
import type { Shift } from '../shared/shift'

interface Filters {
  departmentId: number | null
  /** None means all, as with the statuses. */
  employeeIds: number[]
  statuses: string[]
  /** "yyyy-MM" */
  month: string
}

/** The month's shifts, and those of the days around it that the grid shows. */
export function useAssignedShifts(shown: ShownRange | undefined) {
  const [filters, setFilters] = useState<Filters>({
    departmentId: null,
    employeeIds: [],
    statuses: [],
    month: todayIn().slice(0, 7),
  })
  const { departmentId, employeeIds: chosenIds, statuses, month } = filters
  const employees = useQuery(employeesQuery({ departmentId }))
  const team = useNamedTeam(employees.data, chosenIds, employeesQuery({ includeArchived: true }))
  const names = useMemo(() => new Map(team.map((employee) => [employee.id, employeeName(employee)])), [team])
  const ids = useMemo(() => {
    const listed = employees.data?.map(({ id }) => id) ?? []
    return listed.length && chosenIds.length ? chosenIds : listed
  }, [employees.data, chosenIds])

  const range = period('month')(`${month}-01`)
  const ofMonth = useRangeShifts(range, ids)
  const outside = useShiftsOutside(range, shown, ids)
  // Apart, since the days around the month change with every turn of the grid, and the month's thousands do not.
  const decorate = useCallback((shift: Shift) => decorateShift(shift, team), [team])
  const monthShifts = useMemo(() => (ofMonth.data ?? []).map(decorate), [ofMonth.data, decorate])
  const loaded = useMemo(
    () => joinShifts(monthShifts, outside.shifts.map(decorate)),
    [monthShifts, outside.shifts, decorate],
  )
  const shifts = useMemo(
    () => (statuses.length ? loaded.filter(({ status }) => statuses.includes(status ?? '')) : loaded),
    [loaded, statuses],
  )
  // A chosen status stays on offer when no shift has it any more, so that it can be unticked.
  const offeredStatuses = useMemo(
    () => [...new Set([...loaded.flatMap(({ status }) => status || []), ...statuses])],
    [loaded, statuses],
  )

  return {
    filters,
    changeFilters: (fields: Partial<Filters>) => setFilters((current) => ({ ...current, ...fields })),
    employees,
    names,
    shownIds: ids,
    shifts,
    offeredStatuses,
    error: ofMonth.error ?? outside.error,
    isFetching: employees.isLoading || ofMonth.isFetching || outside.isFetching,
  }
}

export type AssignedShifts = ReturnType<typeof useAssignedShifts>
