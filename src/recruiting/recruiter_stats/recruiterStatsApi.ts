/*
 * Holds the requests and query options behind a recruiter's statistics. Reads and exports use the
 * `recruiter-stats` path except for the metrics, which sit under `recruiters` like promotion,
 * removal and new goals. Existing goals are addressed by their own id, without the recruiter's.
 */
import { queryOptions } from '@tanstack/react-query'
import { saveFile } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'

export interface GoalBody {
  goal_name: string
  target: number | null
}

export interface PerformanceGoal extends GoalBody {
  id: number
  /** A percentage, which may pass 100. */
  progress?: number
}

export interface AuditEntry {
  action: string
  timestamp: string
}

export interface RecruiterMetrics {
  name: string
  email: string
  role: string
  timezone: string
  performance_goals?: PerformanceGoal[]
  audit_logs?: AuditEntry[]
}

export interface ActivityChart {
  labels?: string[]
  counts?: number[]
}

const recruiter = (id: string) => `/manager/recruiters/${pathSegment(id)}`
const stats = (id: string) => `/manager/recruiter-stats/${pathSegment(id)}`
const goal = (id: number) => `/manager/goals/${pathSegment(id)}`

export const recruiterStatsApi = {
  promote: (id: string) => apiClient.patch(`${recruiter(id)}/promote`, {}),
  remove: (id: string) => apiClient.delete(recruiter(id)),
  // Asks for a blob, since a PDF read as text would be damaged, and saves it under the id: "9"
  // gives `Recruiter_Report_9.pdf`.
  async savePdf(id: string) {
    const report = await bodyOf(apiClient.get<Blob>(`${stats(id)}/export-pdf`, { responseType: 'blob' }))
    saveFile(report, `Recruiter_Report_${id}.pdf`)
  },
  addGoal: (id: string, body: GoalBody) => apiClient.post(`${recruiter(id)}/goals`, body),
  updateGoal: (changed: PerformanceGoal) => apiClient.put(goal(changed.id), changed),
  removeGoal: (id: number) => apiClient.delete(goal(id)),
}

/**
 * A prefix of the two keys below. TanStack Query matches keys by prefix, so invalidating it
 * reaches the metrics and the chart of any recruiter; a key that doesn't begin with it is
 * untouched.
 */
export const allStatsQueries = { queryKey: ['recruiter-stats'] }

export const metricsQuery = (id: string) =>
  queryOptions({
    queryKey: [...allStatsQueries.queryKey, id, 'metrics'],
    queryFn: () => bodyOf(apiClient.get<RecruiterMetrics>(`${recruiter(id)}/metrics`)),
  })

export const activityChartQuery = (id: string) =>
  queryOptions({
    queryKey: [...allStatsQueries.queryKey, id, 'chart'],
    queryFn: () => bodyOf(apiClient.get<ActivityChart>(`${stats(id)}/chart`)),
  })
