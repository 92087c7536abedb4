import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useCallback, useDeferredValue, useMemo } from 'react'
import { isCompleteRange, period } from '@/core/dates/dateRange'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { allTimeEntryQueries, timeEntriesQuery } from '@/time/shared/timeEntriesApi'
import { type RosterEntry, rowsByShiftId, type TimeEntry } from '@/time/shared/timeEntry'
import { managerTimeTrackingPolicyQuery } from '@/time/shared/timeTrackingPolicy'
import { useRangeShifts } from '../calendar/useRangeShifts'
import { decorateShift } from '../common/decorateShift'
import { useNamedTeam } from '../common/useNamedTeam'
import type { Shift } from '../shared/shift'
import { allShiftQueries } from '../shared/shiftsApi'
import { filterShifts, type ShiftFilters, startsWithin } from './shiftFilters'
import { type TeamById, teamQuery } from './teamQuery'
import { useShiftFilters } from './useShiftFilters'

const CLOCK_REFRESH_MS = 60_000
const NONE: never[] = []

/** Who has clocked what, by the text of the shift's id. */
export interface ClockData {
  entries: ReadonlyMap<string, TimeEntry>
  roster: ReadonlyMap<string, RosterEntry>
}

function useClockData({ range, employeeIds }: ShiftFilters) {
  const recruiter_id = employeeIds.length === 1 ? employeeIds[0] : undefined
  const query = useQuery({
    ...timeEntriesQuery({ start_date: range.from, end_date: range.to, recruiter_id }),
    enabled: isCompleteRange(range),
    refetchInterval: CLOCK_REFRESH_MS,
  })
  // An old answer would show somebody as clocked in who has long left.
  const answer = query.error ? undefined : query.data
  // The refresh comes unasked, so a key or a click goes before drawing it.
  const list = useDeferredValue(answer)
  const checkedAt = useDeferredValue(Math.max(query.dataUpdatedAt, query.errorUpdatedAt))
  const clock = useMemo<ClockData>(
    () => ({ entries: rowsByShiftId(list?.time_entries ?? []), roster: rowsByShiftId(list?.roster ?? []) }),
    [list],
  )
  return { clock, clockQuery: query, checkedAt }
}

/** The page's filters and all that is loaded for them. */
export function useShiftSchedule() {
  const queryClient = useQueryClient()
  const [filters, changeFilters] = useShiftFilters()
  const { departmentId, showArchived, employeeIds: chosenIds, range, status } = filters

  const departments = useQuery(departmentsQuery).data ?? NONE
  const policy = useQuery(managerTimeTrackingPolicyQuery).data
  const employeesQuery = useQuery(teamQuery(departmentId, showArchived))
  const employees = useNamedTeam(employeesQuery.data, chosenIds, teamQuery(null, true))
  const team = useMemo<TeamById>(() => new Map(employees.map((member) => [member.id, member])), [employees])
  const employeeIds = useMemo(
    () => (chosenIds.length ? chosenIds : employees.map(({ id }) => id)),
    [chosenIds, employees],
  )

  // A shift that names no zone is read in its employee's, so the employees come first.
  // Overtime is counted by whole weeks, wherever the range cuts them.
  const weeks = { from: period('week')(range.from).from, to: period('week')(range.to).to }
  const shiftsQuery = useRangeShifts(weeks, employeesQuery.data ? employeeIds : NONE)
  const stored = shiftsQuery.data ?? NONE
  const loaded = useMemo(() => stored.map((shift) => decorateShift(shift, employees)), [stored, employees])
  const shifts = useMemo(() => loaded.filter(startsWithin(range)), [loaded, range])
  const shownStatus = useDeferredValue(status)
  const applyFilters = useCallback(
    <Row extends Shift>(rows: readonly Row[]) => filterShifts(rows, shownStatus, chosenIds),
    [shownStatus, chosenIds],
  )
  const filteredShifts = useMemo(() => applyFilters(loaded), [loaded, applyFilters])
  const isLoading = employeesQuery.isLoading || shiftsQuery.isLoading

  return {
    filters,
    changeFilters,
    departments,
    /** Of the department, and whoever else is chosen. */
    employees,
    team,
    /** The chosen employees, else all that are loaded. */
    employeeIds,
    shifts,
    /** Also those of the weeks' other days. */
    filteredShifts,
    weeks,
    applyFilters,
    graceMinutes: Number(policy?.allow_late_clock_in_minutes) || 0,
    ...useClockData(filters),
    employeesQuery,
    shiftsQuery,
    isLoading,
    /** False while no shifts may only mean that they have not come. */
    hasShifts: Boolean(shiftsQuery.data) || !(isLoading || shiftsQuery.error || employeesQuery.error),
    reloadShifts: () => void queryClient.invalidateQueries(allShiftQueries),
    reloadClock: () => void queryClient.invalidateQueries(allTimeEntryQueries),
  }
}

export type ShiftSchedule = ReturnType<typeof useShiftSchedule>
