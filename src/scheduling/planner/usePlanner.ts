/*
 * Gathers what the planner's views share: the employee, the date range, shifts, leave, zone and
 * supporting lists. The employee is settled first, because the shift query, the zone and the leave
 * filter all depend on it; while there is none, the query is given no ids. The views receive the
 * result whole, as `Planner`, and change it through `choose`, `setRange` and `reload`.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useSearchParams } from 'react-router'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { roleAudience } from '@/core/session/roles'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { localStore } from '@/core/storage'
import { useStateUnder } from '@/core/useStateUnder'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { useRangeShifts } from '../calendar/useRangeShifts'
import { decorateShift } from '../common/decorateShift'
import { allShiftQueries } from '../shared/shiftsApi'
import { defaultShiftZone } from '../shared/shiftTimes'
import { approvedLeaveQuery, plannerAvailabilityQuery, plannerTemplatesQuery } from './plannerApi'

interface Choice {
  employeeId: number | null
  /**
   * Narrows the list already loaded, whereas `showArchived` is part of the query and asks for
   * another list.
   */
  departmentId: number | null
  showArchived: boolean
}

/** Whose shifts are planned: the manager's choice, an employee's own, or those of the only one who is listed. */
function usePlannedEmployee() {
  const audience = roleAudience(localStore.get('role'))
  const isManager = audience === 'manager'
  const { user } = useCurrentUser()
  // A missing parameter gives 0 and a malformed one NaN. Both are falsy, so the choice then starts
  // at null; for anyone but a manager the link is ignored.
  const linkedId = Number(useSearchParams()[0].get('recruiterId'))
  const [choice, setChoice] = useStateUnder<Choice>(linkedId, {
    employeeId: (isManager && linkedId) || null,
    departmentId: null,
    showArchived: false,
  })
  const employees = useQuery(employeesQuery({ includeArchived: choice.showArchived }))
  const listed = useMemo(
    () =>
      (employees.data ?? []).filter(
        ({ department_id }) => !choice.departmentId || department_id === choice.departmentId,
      ),
    [employees.data, choice.departmentId],
  )
  // An employee's own id wins over any choice. It is still looked up among those listed, so
  // someone outside the chosen department isn't found and `employee` is undefined.
  const wantedId = audience === 'employee' ? user?.id : choice.employeeId
  return {
    isManager,
    choice,
    /** Another department, or another list, lets go of the employee. */
    choose: (fields: Partial<Choice>) => setChoice({ ...choice, employeeId: null, ...fields }),
    employees,
    listed,
    employee: listed.length === 1 ? listed[0] : listed.find(({ id }) => id === wantedId),
  }
}

export function usePlanner() {
  const queryClient = useQueryClient()
  const people = usePlannedEmployee()
  const { employee } = people
  // Starts with today and reaches to the date 30 days later; computed once, so it doesn't move on
  // at midnight.
  const [range, setRange] = useState(() => ({ from: todayIn(), to: addDays(todayIn(), 30) }))
  const departments = useQuery(departmentsQuery)
  const availability = useQuery(plannerAvailabilityQuery)
  const approvedLeave = useQuery(approvedLeaveQuery)
  const templates = useQuery(plannerTemplatesQuery)
  const shiftsQuery = useRangeShifts(range, employee ? [employee.id] : [])

  // Ids are compared as text, so 7 and "7" match. The memo keeps the decorated shifts the same
  // objects between renders, on which the calendar's own memos rely.
  const shifts = useMemo(
    () =>
      (shiftsQuery.data ?? [])
        .filter(({ recruiter_id }) => String(recruiter_id) === String(employee?.id))
        .map((shift) => decorateShift(shift, employee && [employee])),
    [shiftsQuery.data, employee],
  )
  // Must be spelled exactly as the leave records spell it, or the employee's leave drops out of
  // both the shading and the conflict checks.
  const name = employeeName(employee)
  // Leave tells whose it is only by name.
  const leave = useMemo(
    () => (approvedLeave.data ?? []).filter(({ employee_name }) => !employee_name || employee_name === name),
    [approvedLeave.data, name],
  )

  return {
    ...people,
    range,
    setRange,
    zone: employee?.timezone || defaultShiftZone,
    shifts,
    leave,
    availability,
    approvedLeave,
    templates,
    shiftsQuery,
    // Undefined for a missing id and until the departments have loaded.
    departmentOf: (id?: number | null) => departments.data?.find((department) => department.id === id)?.name,
    // Neither promise is awaited; progress and failures show in the state of the queries.
    // Invalidating by the shifts' key reaches the audit trail too, as its key begins with the same
    // parts.
    reload() {
      void people.employees.refetch()
      void queryClient.invalidateQueries(allShiftQueries)
    },
  }
}

export type Planner = ReturnType<typeof usePlanner>
