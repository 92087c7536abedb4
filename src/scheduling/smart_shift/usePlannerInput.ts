/*
 * Collects what a planning request is made of: range, target, coverage rows and the pool of
 * employees. From the pool it derives, step by step, the department's people, the candidates and
 * the selection, which falls back to all candidates if nobody is chosen. The server reads for
 * names, availability and shifts feed the name lookup, the availability filter and the health
 * figures. Nothing is sent from here; the planner hook reads this object when it starts an
 * operation.
 */
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { useCallback, useMemo, useState } from 'react'
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import type { Department } from '@/manager/shared/departmentsQuery'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { useRangeShifts } from '../calendar/useRangeShifts'
import { useBusinessZone } from '../shared/businessClock'
import type { PlanningRange } from '../shared/smartShiftRecords'
import { smartShiftDefaultCoverageRow } from './coverage'
import type { NameOf } from './notices'
import { daysOf } from './planningRange'
import { rangeHealth } from './rangeHealth'
import { availabilityOnFileQuery } from './smartShiftQueries'

/**
 * The people and departments the page currently shows, which may be fewer than a loaded run refers
 * to.
 */
export interface Team {
  recruiters: readonly Employee[]
  departments: readonly Department[]
}

/**
 * The filters on employees. Their effect is derived on each render, so just these settings are
 * stored.
 */
interface Pool {
  departmentId: number | null
  includesManagers: boolean
  needsAvailability: boolean
  /** Empty for all candidates. */
  chosenIds: number[]
}

const idsOf = (employees: readonly Employee[]) => employees.map(({ id }) => id)

/**
 * No department means no filter, so everyone's id is returned.
 */
export const inDepartment = (recruiters: readonly Employee[], departmentId: number | null) =>
  idsOf(recruiters.filter(({ department_id }) => !departmentId || department_id === departmentId))

/** What the manager asks of the planner: when, with whom, and what cover. */
export function usePlannerInput({ recruiters, departments }: Team) {
  // Coverage is meant on the business's clock, wherever the manager is.
  const detectedZone = useBusinessZone()
  // The initial value is worked out on the first render: the week that contains today in the
  // business's zone, which can be another date than on the manager's device.
  const [range, setRange] = useState((): PlanningRange => {
    const { from, to } = period('week')(todayIn(detectedZone))
    return { start_date: from, end_date: to, timezone: detectedZone }
  })
  const [target, setTarget] = useState<number | null>(1)
  const [rows, setRows] = useState(() => [smartShiftDefaultCoverageRow(detectedZone)])
  const [pool, setPool] = useState<Pool>({
    departmentId: null,
    includesManagers: false,
    needsAvailability: false,
    chosenIds: [],
  })
  const { departmentId, includesManagers } = pool

  // The key type admits undefined so that an optional id can be looked up without a check.
  const byId = useMemo(
    () => new Map<number | undefined, Employee>(recruiters.map((one) => [one.id, one])),
    [recruiters],
  )
  // A run may hold people of another department than the page shows.
  const everybody = useQuery(employeesQuery({ includeArchived: true })).data
  // Looks among the page's people first, then among all employees, archived ones included. The
  // fallback text is built from prefix and id, such as "#12".
  const nameOf = useCallback<NameOf>(
    (id, prefix = '#') => employeeName(byId.get(id) ?? everybody?.find((one) => one.id === id), `${prefix}${id}`),
    [byId, everybody],
  )
  // An id that the page does not hold counts as no manager.
  const isManager = useCallback((id: number) => Boolean(byId.get(id)?.is_manager), [byId])

  const departmentIds = useMemo(() => inDepartment(recruiters, departmentId), [recruiters, departmentId])
  const nonManagerIds = useMemo(() => departmentIds.filter((id) => !isManager(id)), [departmentIds, isManager])
  const candidateIds = includesManagers ? departmentIds : nonManagerIds
  // The page may show another department by now: nobody is planned whom it leaves out.
  const chosenIds = pool.chosenIds.filter((id) => byId.has(id))
  // An empty choice means everybody who passes the filters, so later code never has to tell the
  // two cases apart.
  const selectedIds = chosenIds.length ? chosenIds : candidateIds

  const onFile = useQuery(availabilityOnFileQuery)
  // False for everyone until the list has loaded.
  const hasAvailability = (id: number) => Boolean(onFile.data?.has(id))
  // With the availability filter on, an id must be a candidate and have something on file; with it
  // off, the list passes unchanged.
  const includeList = (ids: number[]) =>
    pool.needsAvailability ? ids.filter((id) => candidateIds.includes(id) && hasAvailability(id)) : ids

  // A range without days asks for nobody's shifts.
  const shifts = useRangeShifts(
    { from: range.start_date, to: range.end_date },
    daysOf(range).length ? candidateIds : [],
  )
  // A target that is empty, zero or negative counts as 1, because a target of 0 would be met by
  // people without any shift.
  const health = useMemo(
    () => rangeHealth(candidateIds, shifts.data ?? [], range, Math.max(1, target || 1)),
    [candidateIds, shifts.data, range, target],
  )

  /** Whoever the new filters leave out is no longer chosen. */
  const changePool = useEventCallback((changes: Partial<Pool>) => {
    // Reads the latest pool although the function keeps its identity between renders, which is
    // what `useEventCallback` provides.
    const next = { ...pool, ...changes }
    // Tests against the change, not the whole pool. Switching managers off turns a choice of
    // employee 4 and manager 7 into just 4; switching them on, or going back to all departments,
    // removes nobody. If nobody is left, the empty list means all candidates again.
    const isKept = (id: number) =>
      !(changes.includesManagers === false && isManager(id)) &&
      !(changes.departmentId && byId.get(id)?.department_id !== changes.departmentId)
    setPool({ ...next, chosenIds: next.chosenIds.filter(isKept) })
  })

  return {
    recruiters,
    departments,
    nameOf,
    isManager,
    detectedZone,
    zone: range.timezone || detectedZone,
    range,
    setRange,
    target,
    setTarget,
    rows,
    setRows,
    pool,
    changePool,
    departmentIds,
    nonManagerIds,
    candidateIds,
    selectedIds,
    includeList,
    hasAvailability,
    onFile,
    shifts,
    /** Undefined while nobody can tell who has shifts. */
    health: shifts.isLoading || shifts.error ? undefined : health,
  }
}

/**
 * Derived from the hook, so a field added to its result reaches the planner's operations without a
 * second declaration.
 */
export type PlannerInput = ReturnType<typeof usePlannerInput>
