/*
 * Describes the workforce report and loads it for a set of filters. The filters pass through a
 * debounce before they become the query's parameters, so a run of quick edits need not send a
 * request each. The report's parts are nearly all optional, which leaves it to the readers to
 * handle a missing list or figure.
 */
import { useQuery } from '@tanstack/react-query'
import { isCompleteRange } from '@/core/dates/dateRange'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import type { Figures } from './analyticsFormats'
import { analyticsQuery } from './analyticsQuery'
import type { AnalyticsRange } from './analyticsRange'
import type { LeaveOperationList, LeaveOperationRow } from './leaveOperationRow'

interface OfEmployee {
  recruiter_id?: number
  employee?: string
  department_name?: string | null
}

interface OfDepartment {
  department_id?: number | null
  department_name?: string | null
}

/**
 * Shared by the counts, the attention rows and the summary, so that paid and unpaid hours have the
 * same names in all three.
 */
type LeaveHours = Figures<'paid_leave_hours' | 'unpaid_leave_hours'>
export type LeaveCounts = LeaveHours & Figures<'approved' | 'pending' | 'payroll_ready' | 'preview_only' | 'blocked'>

/** An employee whose leave needs looking at. */
export interface LeaveAttention extends OfEmployee, LeaveHours, Figures<'blocked' | 'computed_hours'> {
  attention_reasons?: string[]
  /** The older name of the field above. */
  reason_codes?: string[]
  leave_type?: string
}

/** How the leave of a window stands for payroll. */
export interface LeaveReadiness extends Partial<Record<LeaveOperationList, LeaveOperationRow[]>> {
  summary?: LeaveHours &
    Figures<
      | 'pending_leave_requests'
      | 'approved_leave_requests'
      | 'payroll_ready_leave_requests'
      | 'preview_only_estimated_leave_requests'
      | 'leave_blockers_count'
      | 'cancelled_leave_count'
      | 'booking_conflict_count'
      | 'availability_still_open_count'
      | 'blocked_availability_count'
    >
  trend?: (LeaveCounts & Figures<'cancelled'> & { bucket: string })[]
  /**
   * The intersection narrows `leave_id`, which other leave rows may lack or hold as null, to a
   * number that is present on every blocker.
   */
  blockers?: (LeaveOperationRow & {
    leave_id: number
    department_name?: string | null
    warning?: { message?: string }
    computed_hours?: number
  })[]
  department_breakdown?: (OfDepartment & LeaveCounts)[]
  employee_attention?: LeaveAttention[]
}

/**
 * Only `bucket` is certain to be there; `bucket_start` and the figures need a fallback.
 */
export type LaborBucket = { bucket_start?: string; bucket: string } & Figures<
  'labor_cost' | 'worked_hours' | 'overtime_hours' | 'paid_leave_hours' | 'worked_shifts'
>

/** What the workforce cost in a window. Money is in major units. */
export interface WorkforceAnalytics {
  kpis?: Figures<
    | 'estimated_labor_cost'
    | 'worked_hours'
    | 'worked_shifts'
    | 'overtime_hours'
    | 'paid_leave_cost'
    | 'paid_leave_hours'
    | 'employees_worked'
    | 'regular_pay'
    | 'overtime_pay'
  >
  payroll_readiness?: Figures<'pending_time_approvals' | 'pending_leave_requests' | 'anomaly_count'>
  series?: LaborBucket[]
  overtime_risk?: (OfEmployee & { week?: string; status?: string } & Figures<'hours' | 'threshold'>)[]
  department_breakdown?: (OfDepartment & Figures<'employees' | 'worked_hours' | 'overtime_hours' | 'total_cost'>)[]
  employee_breakdown?: (OfEmployee &
    Figures<
      | 'worked_hours'
      | 'overtime_hours'
      | 'hourly_rate'
      | 'regular_pay'
      | 'overtime_pay'
      | 'paid_leave_cost'
      | 'total_cost'
    >)[]
  leave_readiness?: LeaveReadiness
}

/**
 * The shape that `useRangeFilters(EVERYBODY)` yields: a range, its grouping and the choice of
 * staff.
 */
export type WorkforceFilters = AnalyticsRange & StaffChoice

/** The workforce figures of the filters. Theirs alone: none while others are still shown or loading. */
export function useWorkforce(filters: WorkforceFilters) {
  // `asked` lags behind `filters` while the user is still editing. The request and the check for a
  // complete range both use `asked`, so a half-typed range is not fetched by itself.
  const asked = useDebouncedValue(filters)
  const { from, to, tz, group, departmentId, employeeId } = asked
  const query = useQuery({
    ...analyticsQuery<WorkforceAnalytics>('analytics/workforce', {
      from,
      to,
      tz,
      group,
      department_id: departmentId,
      recruiter_id: employeeId,
    }),
    enabled: isCompleteRange(asked),
  })
  // `data` compares the two by identity, not by content. Choosing another department makes a new
  // `filters` object, so the old figures vanish at once and return only when `asked` has caught
  // up. Callers must therefore pass the same object while nothing changes, as the memo in
  // `useRangeFilters` does; a fresh object on each render would keep the figures hidden. An error
  // hides them too, because the query can keep earlier data after a failed refetch.
  return {
    query,
    refresh: () => void query.refetch(),
    data: query.error || asked !== filters ? undefined : query.data,
  }
}

export type Workforce = ReturnType<typeof useWorkforce>
