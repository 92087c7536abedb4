/*
 * Defines the planner's server reads as shared query options, so that components and operations
 * use the same cache entries. The keys are built as prefixes: invalidating `allRunQueries` reaches
 * every filter and page of the run list.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import type { SmartShiftRun } from '../shared/smartShiftRecords'
import { type RunFilter, smartShiftsApi } from '../shared/smartShiftsApi'

export const plannerApi = smartShiftsApi.manager

/** The employees who have a rule or an exception. */
export const availabilityOnFileQuery = queryOptions({
  queryKey: ['smart-shift', 'on-file'],
  // Both lists are needed, so one failed request fails the query instead of passing off half the
  // answer as complete. Ids become numbers because a set lookup does not match "7" with 7.
  async queryFn() {
    const answers = await Promise.all([plannerApi.listRules(), plannerApi.listExceptions()])
    const items = answers.flatMap(({ data }) => listIn<{ recruiter_id: number }>(data, 'items'))
    return new Set(items.map(({ recruiter_id }) => Number(recruiter_id)))
  },
})

export const allRunQueries = { queryKey: ['smart-shift', 'runs'] }

export const runsQuery = (filter: RunFilter) =>
  queryOptions({
    queryKey: [...allRunQueries.queryKey, filter],
    // The earlier rows stay visible while another page or filter loads, thanks to
    // `placeholderData`.
    async queryFn() {
      const { data } = await plannerApi.listRuns(filter)
      return { runs: listIn<SmartShiftRun>(data, 'items'), total: data?.paging?.total ?? 0 }
    },
    placeholderData: keepPreviousData,
  })

/** The policy and what the report says about access to it. */
export const allAccessQueries = { queryKey: ['smart-shift', 'access'] }

export const isTabHiddenQuery = queryOptions({
  queryKey: [...allAccessQueries.queryKey, 'policy'],
  // A missing answer or setting counts as not hidden.
  queryFn: async () => Boolean((await plannerApi.getPolicy()).data?.hide_employee_availability_tab),
})
