/*
 * Builds the query behind the KPI ranking. It asks the ranking endpoint first; if that gives no
 * rows and the metric allows a fallback, it fetches a summary for each employee in question, has
 * kpiValueFromSummary read the metric from it and ranks the results with topTen. Both ways end in
 * the same shape, rows and isIncomplete, so the caller need not know which one answered.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { Employee } from '@/manager/shared/employee'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import type { AnalyticsSummary } from '../bookings/bookingAnalytics'
import { type AnalyticsRange, windowOf } from '../shared/analyticsRange'
import type { KpiMetric } from './kpiMetrics'
import { type KpiRankingRow, kpiValueFromSummary, topTen } from './kpiRanking'

export type KpiQuestion = AnalyticsRange & StaffChoice & { metric: KpiMetric }

const BATCH = 5

/** One summary an employee, five at a time. Whoever's summary fails is missing, and the ranking says so. */
async function rankBySummaries(question: KpiQuestion, ids: number[], signal: AbortSignal) {
  const rows: KpiRankingRow[] = []
  async function add(provider_id: number) {
    // The window is the question's own, so the figures cover the same days as the back end's
    // ranking would.
    const params = { ...windowOf(question), group: 'day', provider_id }
    const summary = await bodyOf(apiClient.get<AnalyticsSummary>('/api/manager/analytics/summary', { params, signal }))
    return { provider_id, ...kpiValueFromSummary(question.metric.key, summary || {}) }
  }
  // A batch starts only when the one before has settled, so 12 employees go out as 5, 5 and 2. An
  // abort is noticed between batches and stops the rest.
  for (let first = 0; first < ids.length && !signal.aborted; first += BATCH)
    for (const answer of await Promise.allSettled(ids.slice(first, first + BATCH).map(add)))
      if (answer.status === 'fulfilled') rows.push(answer.value)
  // The count is compared before topTen cuts the list: 12 employees with one failed summary give
  // 11 rows, which is incomplete, although ten are shown.
  return { rows: topTen(rows), isIncomplete: rows.length < ids.length }
}

/** The back end's ranking, else one computed here where the metric allows it. */
export function kpiRankingQuery(question: KpiQuestion, employees: readonly Employee[]) {
  const { metric, departmentId, employeeId } = question
  const params = { metric: metric.key, ...windowOf(question), department_id: departmentId, provider_id: employeeId }
  // A chosen employee wins over the department; without either, the whole staff is ranked.
  const ids = employeeId
    ? [employeeId]
    : employees.filter(({ department_id }) => !departmentId || department_id === departmentId).map(({ id }) => id)
  return queryOptions({
    queryKey: ['analytics', 'top10', params, ids],
    // A failed request becomes null and then counts as an empty ranking, so it leads to the
    // fallback rather than to an error. For a metric without one, the result is an empty list that
    // counts as complete.
    async queryFn({ signal }) {
      const answer = await apiClient.get('/api/manager/providers/top10', { params, signal }).catch(() => null)
      const rows = listIn<KpiRankingRow>(answer?.data, 'rows')
      return rows.length || !metric.fallback ? { rows, isIncomplete: false } : rankBySummaries(question, ids, signal)
    },
  })
}
