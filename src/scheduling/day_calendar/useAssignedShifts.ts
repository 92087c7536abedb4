import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import type { ShownRange } from '@/core/ui/calendar/EventCalendar'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { joinShifts, useRangeShifts, useShiftsOutside } from '../calendar/useRangeShifts'
import { decorateShift } from '../common/decorateShift'
import type { Shift } from '../shared/shift'
import { defaultShiftZone } from '../shared/shiftTimes'

interface Filters {
  departmentId: number | null
  /** None means all, as with the statuses. */
  employeeIds: number[]
  statuses: string[]
  /** "yyyy-MM" */
  month: string
}

/** An offset would name the clock of the shift's own zone. */
const withoutOffset = (timestamp: Shift['clock_in']) => readTimestamp(timestamp)?.toISOString()

const onOwnClock = (shift: Shift) =>
  decorateShift({
    ...shift,
    clock_in: withoutOffset(shift.clock_in),
    clock_out: withoutOffset(shift.clock_out),
    timezone: defaultShiftZone,
  })

/** The month's shifts, and those of the days around it that the grid shows, on the viewer's own clock. */
export function useAssignedShifts(shown: ShownRange | undefined) {
  const [filters, setFilters] = useState<Filters>({
    departmentId: null,
    employeeIds: [],
    statuses: [],
    month: todayIn().slice(0, 7),
  })
  const { departmentId, employeeIds: chosenIds, statuses, month } = filters
  const employees = useQuery(employeesQuery({ departmentId }))
  const names = useMemo(
    () => new Map(employees.data?.map((employee) => [employee.id, employeeName(employee)])),
    [employees.data],
  )
  const ids = useMemo(() => (names.size && chosenIds.length ? chosenIds : [...names.keys()]), [names, chosenIds])

  const range = period('month')(`${month}-01`)
  const ofMonth = useRangeShifts(range, ids)
  const outside = useShiftsOutside(range, shown, ids)
  // Apart, since the days around the month change with every turn of the grid, and the month's thousands do not.
  const monthShifts = useMemo(() => (ofMonth.data ?? []).map(onOwnClock), [ofMonth.data])
  const loaded = useMemo(() => joinShifts(monthShifts, outside.shifts.map(onOwnClock)), [monthShifts, outside.shifts])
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
