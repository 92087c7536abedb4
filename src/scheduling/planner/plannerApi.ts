// The records and requests that only the one-employee planner has.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { allShiftQueries } from '../shared/shiftsApi'

/** Not the `ShiftTemplate` of the shift page: its days are names. */
export interface PlannerShiftTemplate {
  id: number
  name: string
  /**
   * Copied unchanged into the form's `startTime`, so it needs the same "HH:mm" shape.
   */
  start: string
  end: string
  days?: string[]
  /**
   * Null or missing becomes '' in the form, the role shown as "None".
   */
  role?: string | null
}

export interface PlannerAvailability {
  /** "Mon" to "Sun". */
  days?: string[]
  /** "09:00-17:00" */
  time?: string
}

export interface PlannerLeaveBlock {
  id: number
  /**
   * The planner matches leave to an employee by this name; a block without one is kept for whoever
   * is chosen.
   */
  employee_name?: string
  /**
   * May come with or without an offset; without one, the conflict checks read it on the planner's
   * zone.
   */
  from: string
  /**
   * Exclusive: a shift that starts at this very moment doesn't overlap.
   */
  to: string
}

interface ShiftAuditEntry {
  timestamp: string
  user: string
  action: string
}

const listAt = async <Item>(path: string, params?: Record<string, unknown>) =>
  toList((await apiClient.get<Item[] | null>(path, { params })).data)

export const plannerTemplatesQuery = queryOptions({
  queryKey: ['planner-templates'],
  queryFn: () => listAt<PlannerShiftTemplate>('/shift-templates'),
})

export const plannerAvailabilityQuery = queryOptions({
  queryKey: ['planner-availability'],
  // A null body becomes an empty record, so looking up an employee gives undefined, which the
  // conflict checks take as no limits on availability.
  queryFn: async () =>
    (await bodyOf(apiClient.get<Record<string, PlannerAvailability> | null>('/employee/availability/all'))) ?? {},
})

/**
 * Shares only the first part of its key with the pending list. Invalidating one doesn't touch the
 * other, so a decision has to name both.
 */
export const approvedLeaveQuery = queryOptions({
  queryKey: ['planner-leave', 'approved'],
  queryFn: () => listAt<PlannerLeaveBlock>('/employee/leaves/approved'),
})

export const pendingLeaveQuery = queryOptions({
  queryKey: ['planner-leave', 'pending'],
  queryFn: () => listAt<PlannerLeaveBlock>('/employee/leaves', { status: 'pending' }),
})

/** Loaded anew whenever the shifts are. */
export const shiftAuditQuery = (employeeId: number) =>
  queryOptions({
    queryKey: [...allShiftQueries.queryKey, 'audit', employeeId],
    // The back end calls the employee `recruiter_id` here, as it does on the shifts.
    queryFn: () => listAt<ShiftAuditEntry>('/shifts/audit-log', { recruiter_id: employeeId }),
  })

export const approveLeaveBlock = (id: number) => bodyOf(apiClient.post(`/employee/leaves/approve/${pathSegment(id)}`))

export const rejectLeaveBlock = (id: number) => bodyOf(apiClient.post(`/employee/leaves/reject/${pathSegment(id)}`))
