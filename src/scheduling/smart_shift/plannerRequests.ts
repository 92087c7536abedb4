// What the planner sends for the manager's input.
import { errorBody, errorStatus, UserError } from '@/core/http/errorMessage'
import { employeeZone, type ZonedEmployee } from '../shared/shiftTimes'
import type { SmartShiftSuggestRequest } from '../shared/smartShiftRecords'
import { coverageRequest, WORKWEEK } from './coverage'
import { LONGEST_RANGE_DAYS, planningDayCount } from './planningRange'
import { plannerApi } from './smartShiftQueries'
import type { PlannerInput } from './usePlannerInput'

/**
 * Sent unchanged with every suggest request; only the list of employees beside it varies.
 */
const FILTERS = {
  respect_leaves: true,
  respect_existing_shifts: true,
  respect_break_policy: true,
  allow_overtime: false,
  max_weekly_hours_default: 40,
  min_rest_hours_default: 11,
}

export const APPLY_OPTIONS = {
  dry_run: false,
  on_conflict: 'skip',
  enforce_overlap_checks: true,
  enforce_leave_conflicts: true,
}

/** Throws what is missing. */
export function suggestRequest(
  { range, rows, zone }: PlannerInput,
  include_recruiter_ids: number[],
): SmartShiftSuggestRequest {
  // The checks below run in a fixed order and stop at the first failure, so the manager is told of
  // one problem at a time: range, length, coverage, then employees.
  const days = planningDayCount(range)
  const coverage = coverageRequest(rows, zone)
  if (days === null) throw new UserError('Choose a valid planning range.')
  if (days > LONGEST_RANGE_DAYS) throw new UserError('Planning range cannot exceed 366 days.')
  // One row with an unreadable break refuses the whole request, even if other rows are valid. NaN
  // must not get through, since JSON would turn it into null.
  if (!coverage.length || rows.some(({ break_minutes }) => Number.isNaN(break_minutes)))
    throw new UserError('Add at least one valid coverage row.')
  if (!include_recruiter_ids.length) throw new UserError('No eligible employees in current filter.')
  return {
    range,
    coverage,
    filters: { include_recruiter_ids, ...FILTERS },
    options: { mode: 'preview', max_suggestions: 500 },
  }
}

/** A workweek on each employee's own clock. One request at a time; a rule that is there already is skipped. */
export async function createDefaultRules(employeeIds: number[], employees: readonly ZonedEmployee[]) {
  // The days drive the inner loop, and what is left of the workweek goes into each rule as it is.
  // Two employees and five days make ten requests.
  const { days_of_week, ...times } = WORKWEEK
  const count = { created: 0, skipped: 0 }
  for (const recruiter_id of employeeIds)
    for (const day_of_week of days_of_week)
      try {
        await plannerApi.createRule({
          recruiter_id,
          day_of_week,
          ...times,
          timezone: employeeZone(recruiter_id, employees),
          location_id: null,
          status: 'active',
        })
        count.created++
      } catch (failure) {
        // Either sign of a duplicate is enough to skip: the 409 status or the error code. Any
        // other failure ends the loop and reaches the caller without the counts, while rules
        // created before it stay. Running it again then skips those as duplicates.
        if (errorStatus(failure) !== 409 && errorBody(failure).error !== 'duplicate_rule') throw failure
        count.skipped++
      }
  return count
}
